/*
 * Turns the values of its base class into padding of a mask, so that the image below is cut off
 * rather than stretched. The second mask is optional.
 */
using Engine;

namespace Game;

/// <summary>A bar whose full images are uncovered from one side; they may have any shape.</summary>
public sealed class QVPfUIProgressBarMaskFill() : ProgressBar(damping: 8, dampingSecond: 24)
{
    public enum _QVProgressBarType { LeftToRight = 0, RightToLeft = 1, BottomToTop = 2, TopToBottom = 3 }

    public readonly record struct _QVMaskFillData(RectangleMask maskFill, Image imageFill);

    public _QVMaskFillData? _maskFill, _maskFillSecond;
    public _QVProgressBarType _barType;

    protected override Image? Filler => _maskFill?.imageFill;
    protected override bool HasSecond => _maskFillSecond is not null;

    // A screen opens with its bars where they belong.
    protected override void OnFirstFrame()
    {
        SetValue(GetValue(), false);
        SetSecondValue(GetSecondValue(), false);
    }

    /// <summary>
    /// The padding is an absolute length taken from the size of the bar, so a new size needs a new
    /// padding.
    /// </summary>
    protected override void OnRectangleResized() => Redraw();

    protected override void Draw(float value, bool isSecond)
    {
        if ((isSecond ? _maskFillSecond : _maskFill) is not { maskFill: var mask } || Object.Rectangle is not { } area) return;
        // At 0.25 a bar 200 wide hides 150; LeftToRight takes that off the right end, RightToLeft
        // off the left.
        var hidden = (1 - value) * area.Size;
        mask.Padding = _barType switch
        {
            _QVProgressBarType.LeftToRight => new(0, 0, hidden.X, 0),
            _QVProgressBarType.RightToLeft => new(hidden.X, 0, 0, 0),
            _QVProgressBarType.BottomToTop => new(0, 0, 0, hidden.Y),
            _ => new(0, hidden.Y, 0, 0),
        };
    }
}
