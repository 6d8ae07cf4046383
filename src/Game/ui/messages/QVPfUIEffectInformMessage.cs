using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// A banner with a short message: it pops up, stays, rises and is gone. One that follows too soon is left out, a later one takes its place.
/// It has the gap before the wallet for itself: beside the clock, or beside the goal while that stands above the phone.
/// </summary>
public sealed partial class QVPfUIEffectInformMessage : QVObjectPoolItemBase
{
    const double _shortestPause = 0.5;
    const float _shortest = 0.01f, _defaultShowing = 1, _defaultMoveUp = 1.5f, _defaultOffset = 256, _fadingPart = 0.3f;
    // What is lower hangs into the phone or over the title of a high window.
    const float _highestText = 126, _smallestFont = 26, _gap = 10;
    // Of text as wide as it is high.
    const float _secondsToRead = 0.08f;
    static readonly Vector2 _margin = new(36, 12);

    // The program's own clock: the device's may be set back.
    static double _lastShowingTime = double.NegativeInfinity;
    static QVPfUIEffectInformMessage? _shown;

    static QVPfUIEffectInformMessage() => Run.OnEnd(static () => (_lastShowingTime, _shown) = (double.NegativeInfinity, null));

    public static float DefaultFontSize { get; set; } = 44;

    public SceneObject? _posFrom, _imageFrame;
    public Label? _text;

    float _showingDuration = _defaultShowing, _moveUpDuration = _defaultMoveUp, _fontSize = DefaultFontSize;
    string _message = "";
    Colour _textColor = Colour.White;

    public float ShowingDuration { get => _showingDuration; set => _showingDuration = MathF.Max(value, _shortest); }
    public float MoveUpOffset { get; set; } = _defaultOffset;

    public string Message
    {
        get => _message;
        set
        {
            _message = value;
            _text?.Text = value;
        }
    }

    public float FontSize
    {
        get => _fontSize;
        set
        {
            if (value < 0) return;
            _fontSize = value;
            _text?.FontSize = value;
        }
    }

    public Colour TextColor
    {
        get => _textColor;
        set
        {
            _textColor = value;
            _text?.Colour = value;
        }
    }

    protected override void OnCreate() => _imageFrame?.SetActive(false);
    protected override void OnDestroy() => StopEffect();

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => Cleanup();

    public void StartEffect(float delay)
    {
        if (_posFrom is null || _imageFrame is null || _text is null || Time.UnscaledSeconds - _lastShowingTime < _shortestPause)
        {
            DestroySelf();
            return;
        }
        _lastShowingTime = Time.UnscaledSeconds;
        if (_shown.IsAlive()) _shown.DestroySelf();
        _shown = this;
        float from = (Scenes.Find<QVPfUIOrderApp>()?.EndOfGoal ?? Screens.BesideClock) + _gap, to = Screen.Width - Screens.BesideEnergy - _gap;
        var place = _posFrom.Parent!;
        place.Rectangle!.Offset = place.Rectangle.Offset with { X = (from + to - Screen.Width) / 2 };
        _Fit(_text, _imageFrame, (to - from) / place.LocalScale.X - 2 * _margin.X);
        var size = _text.TextSize / _text.FontSize;
        _showingDuration = MathF.Max(_showingDuration, size.X * size.Y * _secondsToRead);
        StartRoutine(_Show(_posFrom, _imageFrame));
    }

    public void StopEffect()
    {
        if (_imageFrame.IsAlive()) Tweens.StopOf(_imageFrame);
    }

    /// <summary>The frame is as wide as the text; a long one is written smaller.</summary>
    static void _Fit(Label text, SceneObject frame, float widest)
    {
        text.Wraps = false;
        float width = MathF.Min(text.TextSize.X + 2, widest);
        text.Wraps = width == widest;
        frame.Rectangle!.Size = new Vector2(width, 0) + 2 * _margin;
        while (text.Wraps && text.TextSize.Y > _highestText && text.FontSize > _smallestFont) text.FontSize -= 2;
        frame.Rectangle.Size = text.TextSize + new Vector2(2, 0) + 2 * _margin;
    }

    /// <summary>Also while a dialog holds the game: it would stand in front of it until then.</summary>
    IEnumerator<Wait> _Show(SceneObject from, SceneObject frame)
    {
        const float PopUp = 0.25f;
        StopEffect();
        yield return Wait.Frame;
        frame.SetActive(true);
        frame.Position = from.Position;
        frame.ScaleTo(1, PopUp).From(0).With(Ease.OutBack).Unscaled();
        yield return _Unscaled(PopUp + _showingDuration);
        frame.MoveLocallyTo(frame.LocalPosition + new Vector3(0, MoveUpOffset, 0), _moveUpDuration).Unscaled();
        frame.Get<Fade>()?.CoverTo(0, _fadingPart * _moveUpDuration).Unscaled();
        yield return _Unscaled(_moveUpDuration);
        DestroySelf();
    }

    static Wait _Unscaled(float seconds)
    {
        double end = Time.UnscaledSeconds + seconds;
        return Wait.Until(() => Time.UnscaledSeconds >= end);
    }

    void Cleanup()
    {
        StopEffect();
        if (_shown == this) _shown = null;
        FontSize = DefaultFontSize;
        (TextColor, Message) = (Colour.White, "");
        (MoveUpOffset, _showingDuration, _moveUpDuration) = (_defaultOffset, _defaultShowing, _defaultMoveUp);
        if (_imageFrame?.Get<Fade>() is { } fade) fade.Cover = 1;
        _imageFrame?.SetActive(false);
    }
}
