/*
 * Shows a payment message that pops up, stays for DurationShowing seconds and fades out. The first
 * instance created keeps itself in _instance and later ones destroy their own object, so callers
 * go through Instance, which is null once that object is gone. ShowErrorMessage starts the
 * countdown, OnFrame runs it down and HideErrorMessage ends it.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Says what is wrong with a payment. There is one for the whole run.</summary>
public sealed class QVPfUIPaymentErrorMessage : Component
{
    const float DurationShowing = 5, AlphaForShow = 0.9f, FadeInDuration = 0.1f, FadeOutDuration = 0.5f, PopUpDuration = 0.5f;

    public SceneObject? _pivot, _frame;
    public Fade? _fade;
    public Label? _textErrorMessage;

    static QVPfUIPaymentErrorMessage? _instance;
    float _remainedTimeToHide;

    static QVPfUIPaymentErrorMessage() => Run.OnEnd(static () => _instance = null);

    public static QVPfUIPaymentErrorMessage? Instance => _instance.IsAlive() ? _instance : null;

    protected override void OnCreate()
    {
        if (Instance is not null)
        {
            Object.Destroy();
            return;
        }
        _instance = this;
        Object.Keep();
        _pivot?.SetActive(false);
    }

    public void ShowErrorMessage(string str, bool isGoodNews = false)
    {
        _StopTweens();
        _pivot?.SetActive(true);
        _textErrorMessage?.Text = str;
        _textErrorMessage?.Colour = isGoodNews ? Look.Good : Look.Bad;
        _frame?.ScaleTo(1, PopUpDuration).From(Vector3.Zero).With(Ease.OutBack);
        _fade?.CoverTo(AlphaForShow, FadeInDuration);
        _remainedTimeToHide = DurationShowing;
    }

    public void HideErrorMessage(float duration)
    {
        _StopTweens();
        // With the countdown at zero OnFrame leaves the message alone, so a hide asked for early
        // is not followed by a second one.
        _remainedTimeToHide = 0;
        if (duration <= 0) _pivot?.SetActive(false);
        else _fade?.CoverTo(0, duration).Then(() => _pivot?.SetActive(false));
    }

    protected override void OnFrame()
    {
        if (_remainedTimeToHide > 0 && (_remainedTimeToHide -= Time.Delta) <= 0) HideErrorMessage(FadeOutDuration);
    }

    void _StopTweens()
    {
        if (_frame.IsAlive()) Tweens.StopOf(_frame);
        if (_fade.IsAlive()) Tweens.StopOf(_fade.Object);
        // A pop-up stopped halfway would leave the frame at, say, 0.4 of its size, and a hide
        // would then fade it out that small.
        _frame?.LocalScale = Vector3.One;
    }
}
