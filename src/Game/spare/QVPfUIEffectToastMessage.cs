/*
 * Shows a message that starts a little above its place, drifts on by TextMoveOffset, fades and
 * destroys itself. InitializeObjectPool brings text, look, timing and place back to their
 * defaults, so callers set their own values after it and then call StartEffect. Without a label
 * the text setters do nothing and the routine ends at once.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A text that drifts up from its place and fades.</summary>
public sealed class QVPfUIEffectToastMessage : QVObjectPoolItemBase
{
    const float _fadingPart = 0.4f, _rise = 0.05f;

    public static float DefaultFontSize { get; set; } = 128;

    public Label? _text;

    public float TextShowingTime { get; set; } = 2.5f;
    public Vector3 TextMoveOffset { get; set; } = new(0, 108, 0);

    public string Message { get => _text?.Text ?? ""; set { if (_text is not null) _text.Text = value; } }
    /// <summary>
    /// A negative size is ignored, and without a label the size reads as 0.
    /// </summary>
    public float FontSize { get => _text?.FontSize ?? 0; set { if (_text is not null && value >= 0) _text.FontSize = value; } }
    public Colour TextColor { get => _text?.Colour ?? Colour.White; set { if (_text is not null) _text.Colour = value; } }

    protected override void OnDestroy() => StopEffect();

    public override void InitializeObjectPool()
    {
        StopEffect();
        (FontSize, TextColor, Message) = (DefaultFontSize, Colour.White, "");
        (TextShowingTime, TextMoveOffset) = (2.5f, new(0, 108, 0));
        SetPositionInCanvas(Vector3.Zero);
    }

    public override void CleanupObjectPool() { }

    public void SetPositionInWorld(Vector3 worldPoint) => _text?.Object.Position = MyHelper.WorldToScreenPoint(worldPoint);

    public void SetPositionInScreen(Vector3 screenPoint)
    {
        if (_text is null) return;
        _text.Object.LocalPosition = MyHelper.ScreenToCanvasPoint(_text.Object, screenPoint);
    }

    public void SetPositionInCanvas(Vector3 canvasPoint) => _text?.Object.LocalPosition = canvasPoint;

    public void SetPositionToCenter() => SetPositionInScreen(Vector3.Zero);

    public void StartEffect(float delay) => StartRoutine(_Show(delay));

    public void StopEffect()
    {
        // OnDestroy comes here too, when the label may already be gone.
        if (_text is { } text && text.IsAlive()) Tweens.StopOf(text.Object);
    }

    IEnumerator<Wait> _Show(float delay)
    {
        if (_text is not { } text) yield break;
        StopEffect();
        if (delay > 0)
        {
            // Cover 0 hides the text during the delay without switching its object off.
            text.Colour = text.Colour.WithCover(0);
            yield return Wait.Seconds(delay);
        }
        // On a screen 2000 high it starts 100 above its place.
        var from = text.Object.LocalPosition + new Vector3(0, _rise * Screen.Height, 0);
        text.Object.MoveLocallyTo(from + TextMoveOffset, TextShowingTime).From(from).With(Ease.OutSine);
        text.Colour = text.Colour.WithCover(1);
        // With 2.5 s the text stays full for 1.5 s and fades during the last 1 s.
        text.CoverTo(0, _fadingPart * TextShowingTime).After((1 - _fadingPart) * TextShowingTime);
        yield return Wait.Seconds(TextShowingTime + 0.1f);
        DestroySelf();
    }
}
