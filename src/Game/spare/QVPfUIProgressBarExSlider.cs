using Engine;

namespace Game;

/// <summary>A bar that is drawn by a slider.</summary>
public sealed class QVPfUIProgressBarExSlider() : ProgressBar(damping: 12, dampingSecond: 12)
{
    public Slider? _slider;

    protected override Image? Filler => _slider!.FillImage;
    protected override bool HasSecond => false;
    protected override void Draw(float value, bool isSecond) => _slider!.SetQuietly(value);
}
