using Engine;

namespace Game;

/// <summary>A sentence on a panel, as high on the screen as its owner wants it.</summary>
public sealed class QVPfUITutorialDescription : Component
{
    public SceneObject? _posFrame;
    public Label? _textDescription;

    public void SetDescription(string text) => _textDescription?.Text = text;

    /// <summary>0 is the lower edge of the screen, 1 the upper.</summary>
    public void SetYPosRatio(float yRatio)
    {
        if (_posFrame?.Rectangle is { } frame) frame.Offset = frame.Offset with { Y = (Math.Clamp(yRatio, 0, 1) - 0.5f) * Screen.Height };
    }

    public void ShowShowupEffect()
    {
        if (_posFrame is null) return;
        Tweens.StopOf(_posFrame);
        _posFrame.ScaleTo(1, 0.5f).From(0).With(Ease.OutBack).Unscaled();
    }
}
