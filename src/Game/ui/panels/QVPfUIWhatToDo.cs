using Engine;

namespace Game;

/// <summary>Says in a line what the thing under the aim is, or what to do with it. There is one for the whole run.</summary>
public sealed class QVPfUIWhatToDo : Component
{
    public SceneObject? _pivot;
    public Image? _imgFrameBackground;
    public Label? _textWhatToDo;
    /// <summary>Seconds until it goes by itself; with 0 it stays.</summary>
    public float _durationShowing = 5;
    public float _alphaForHide, _alphaForShow = 0.75f, _fadeInDuration = 0.25f, _fadeOutDuration = 0.5f;

    bool _flagPendingHide;
    float _remainedTimeToHide;

    static QVPfUIWhatToDo() => Run.OnEnd(static () => Instance = null);

    public static QVPfUIWhatToDo? Instance { get; private set; }
    public static bool HasInstance() => Instance.IsAlive();

    protected override void OnCreate()
    {
        if (HasInstance())
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        Object.Keep();
        _DoFade(_alphaForHide, 0, hideOnComplete: true);
    }

    protected override void OnFrame()
    {
        if (!_flagPendingHide) return;
        _remainedTimeToHide -= Time.Delta;
        if (_remainedTimeToHide <= 0) HideWhatToDo(_fadeOutDuration);
    }

    public void ShowWhatToDo(string text)
    {
        _textWhatToDo?.Text = text;
        _pivot?.SetActive(true);
        _DoFade(_alphaForShow, _fadeInDuration, hideOnComplete: false);
        (_flagPendingHide, _remainedTimeToHide) = (_durationShowing > 0, _durationShowing);
    }

    /// <summary>An empty text leaves what is there.</summary>
    public void TryToShowWhatToDo(string? text)
    {
        if (!string.IsNullOrWhiteSpace(text)) ShowWhatToDo(text);
    }

    /// <summary>It is still true.</summary>
    public void KeepWhatToDo() => _remainedTimeToHide = _durationShowing;

    /// <summary>Fades out in so many seconds.</summary>
    public void HideWhatToDo(float duration)
    {
        _flagPendingHide = false;
        _DoFade(_alphaForHide, duration, hideOnComplete: true);
    }

    void _DoFade(float targetAlpha, float duration, bool hideOnComplete)
    {
        if (_imgFrameBackground is not { } frame || _textWhatToDo is not { } text) return;
        Tweens.StopOf(frame.Object);
        Tweens.StopOf(text.Object);
        // The letters are read, the frame only carries them.
        float lettersAlpha = targetAlpha == _alphaForHide ? targetAlpha : 1;
        if (duration > 0)
        {
            text.CoverTo(lettersAlpha, duration);
            frame.CoverTo(targetAlpha, duration).Then(() => _pivot?.SetActive(!hideOnComplete));
            return;
        }
        (frame.Colour, text.Colour) = (frame.Colour.WithCover(targetAlpha), text.Colour.WithCover(lettersAlpha));
        if (hideOnComplete) _pivot?.SetActive(false);
    }
}
