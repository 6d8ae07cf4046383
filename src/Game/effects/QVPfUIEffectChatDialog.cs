/*
 * Shows a speech bubble for a while and then gives it back. Setting Message fits the frame to the
 * text and places the arrow; StartEffect then runs the routine _Show, which waits, fades in,
 * rests, fades out, calls the caller back and returns the effect. Setting FontSize does not
 * measure the frame again, so it has to come before Message.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A speech bubble at an element or a thing. It is as large as its text.</summary>
public sealed partial class QVPfUIEffectChatDialog : PassingEffect
{
    public const float DefaultFontSize = 40;

    const float Appearing = 0.1f, Gone = 0.1f;
    static readonly Vector2 _padding = new(48);

    public SceneObject? _pivotMove, _imageChatFrame, _imageChatFrameArrow;
    public Label? _text;
    public Fade? _fade;

    string _message = "";
    float _chatArrowPositionRatio = 0.5f, _durationShow = 1, _durationFadeOut = 0.5f;

    public string Message
    {
        get => _message;
        set
        {
            _message = value;
            _Layout();
        }
    }

    public float FontSize
    {
        get => _text?.FontSize ?? DefaultFontSize;
        set
        {
            // A negative size is ignored and the old one stays.
            if (value >= 0) _text?.FontSize = value;
        }
    }

    public Colour TextColor { get => _text?.Colour ?? Colour.White; set => _text?.Colour = value; }

    public void SetPositionInCanvas(Vector3 position) => _pivotMove?.Position = position;

    /// <summary>
    /// Text 300 wide gives a frame of 348 and a track of 252, so a ratio of 0 puts the arrow at
    /// -126, 0.5 in the middle and 1 at 126. A bubble narrower than twice the padding has no track,
    /// and its arrow stays in the middle.
    /// </summary>
    void _Layout()
    {
        if (_text is null || _imageChatFrame?.Rectangle is not { } frame) return;
        _text.Text = _message;
        frame.SizeDelta = _text.TextSize + _padding;
        // It keeps off the round corners.
        float track = MathF.Max(frame.SizeDelta.X - _padding.X * 2, 0);
        _imageChatFrameArrow?.Rectangle?.Offset = new((Math.Clamp(_chatArrowPositionRatio, 0, 1) - 0.5f) * track, 0);
    }

    public void StartEffect(float delay, Action? onComplete)
    {
        StopEffect();
        StartRoutine(_Show(delay, onComplete));
    }

    IEnumerator<Wait> _Show(float delay, Action? onComplete)
    {
        _fade?.Cover = 0;
        if (delay > 0) yield return Wait.Seconds(delay);
        _fade?.CoverTo(1, Appearing);
        yield return Wait.Seconds(Appearing + _durationShow);
        // Ends what is left of the fade in, so that two tweens do not drive the same cover.
        StopEffect();
        _fade?.CoverTo(0, _durationFadeOut);
        yield return Wait.Seconds(_durationFadeOut + Gone);
        onComplete?.Invoke();
        ReturnNow();
    }

    public void StopEffect()
    {
        if (_fade is not null) Tweens.StopOf(_fade.Object);
    }

    protected override void Reset()
    {
        base.Reset();
        StopEffect();
        (FontSize, TextColor, _durationShow, _chatArrowPositionRatio) = (DefaultFontSize, Colour.White, 1, 0.5f);
    }
}
