/*
 * Draws the values of its base class as the fill of two images, the second of which may be left
 * out.
 */
using Engine;

namespace Game;

/// <summary>A bar whose images fill.</summary>
public sealed class QVPfUIProgressBarEx() : ProgressBar(damping: 12, dampingSecond: 12)
{
    public Image? _imageFill, _imageFillSecond;

    protected override Image? Filler => _imageFill;
    protected override bool HasSecond => _imageFillSecond is not null;
    protected override void Draw(float value, bool isSecond) => (isSecond ? _imageFillSecond : _imageFill)!.Fill = value;
}
