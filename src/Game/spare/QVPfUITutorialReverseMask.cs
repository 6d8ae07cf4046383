using System.Numerics;
using Engine;

namespace Game;

/// <summary>Darkens the screen except for one hole, in which lies the button to press.</summary>
public sealed class QVPfUITutorialReverseMask : QVTutorialBase
{
    public enum QVMaskType { Circle = 0, Rectangle = 1 }

    const float ZoomFrom = 5, ZoomSeconds = 1, CornerRadius = 24;

    /// <summary>The button in the hole; the hole follows its place and size.</summary>
    public QVPfUISimpleButton? _tutorialButton;
    public SceneObject? _imageHandFrame;
    public Label? _textDescription;
    public Cover? _cover;

    Action? _onStop;
    QVMaskType _maskType;
    bool _isFlipHorizontal, _isFlipVertical;

    public Action? OnTutorialButtonClicked { get; set; }

    Rectangle? Hole => _tutorialButton?.Object.Rectangle;

    protected override void OnCreate()
    {
        base.OnCreate();
        _imageHandFrame?.SetActive(false);
        _tutorialButton?.OnButtonClicked = _ =>
        {
            OnTutorialButtonClicked?.Invoke();
            Object.Destroy();
        };
    }

    public void SetUnmaskPositionInWorld(Vector3 posInWorld) => SetUnmaskPositionInCanvas(MyHelper.WorldToScreenPoint(posInWorld) with { Z = 0 });
    public void SetUnmaskPositionInCanvas(Vector3 pos) => Hole?.Object.Position = pos;
    public void SetUnmaskSize(Vector2 size) => Hole?.Size = size;
    public void SetMaskType(QVMaskType type) => _maskType = type;
    public void SetTutorialDescription(string text) => _textDescription?.Text = text;
    public void SetOnTutorialStop(Action? onStop) => _onStop = onStop;

    public void SetHandFlipHorizontal(bool flip)
    {
        _isFlipHorizontal = flip;
        _Flip();
    }

    public void SetHandFlipVertical(bool flip)
    {
        _isFlipVertical = flip;
        _Flip();
    }

    void _Flip() => _imageHandFrame?.LocalEuler = new(_isFlipVertical ? 180 : 0, _isFlipHorizontal ? 180 : 0, 0);

    /// <summary>At once, whatever the delay: the hole closes round the button.</summary>
    public override void StartTutorial(float delayTime)
    {
        if (IsStarted || Hole is not { } hole) return;
        base.StartTutorial(0);
        Tweens.StopOf(hole.Object);
        hole.Object.ScaleTo(1, ZoomSeconds).From(new Vector3(ZoomFrom)).Unscaled().Then(() => _imageHandFrame?.SetActive(true));
    }

    public override void StopTutorial()
    {
        if (!IsStarted) return;
        base.StopTutorial();
        _Stop();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _Stop();
    }

    /// <summary>Tells once, however it ends.</summary>
    void _Stop()
    {
        var tell = _onStop;
        _onStop = null;
        tell?.Invoke();
    }

    protected override void _MyUpdate()
    {
        if (_cover is null || Hole is not { } hole) return;
        var centre = _cover.Object.ToLocal(hole.Centre);
        (_cover.HoleCentre, _cover.HoleSize) = (new(centre.X, centre.Y), hole.Size * hole.Object.LocalScale.X);
        _cover.Radius = _maskType == QVMaskType.Circle ? _cover.HoleSize.Y / 2 : CornerRadius;
    }

    public override void Cleanup()
    {
        (_onStop, OnTutorialButtonClicked, _maskType, _isFlipHorizontal, _isFlipVertical) = (null, null, QVMaskType.Circle, false, false);
        base.Cleanup();
        _Flip();
        SetTutorialDescription("");
        _imageHandFrame?.SetActive(false);
        if (Hole is not { } hole) return;
        Tweens.StopOf(hole.Object);
        hole.Object.LocalScale = Vector3.One;
    }
}
