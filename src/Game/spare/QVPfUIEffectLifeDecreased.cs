/*
 * Shows an amount at a point of the world, lets it rise and fade, and then returns itself.
 * StartEffect clears what the last showing left, writes colour and number, and starts the routine
 * that times the rest. The label must be assigned before any of it is used.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A number that rises from a point of the world and fades.</summary>
public sealed class QVPfUIEffectLifeDecreased : PassingEffect
{
    public const float DEFAULT_FONT_SIZE = 48;

    const float _durationMove = 1.5f, _readable = 0.3f, _fade = 1.2f, Gone = 0.1f;
    /// <summary>A fiftieth of the screen's height.</summary>
    const float Way = 21.6f;

    public Label? _text;

    public float FontSize { get => _text!.FontSize; set => _text!.FontSize = value; }

    public void StartEffect(Colour colour, float amount, Vector3 place)
    {
        StopEffect();
        (_text!.Colour, _text.Text) = (colour, amount.ToString("0.#", CultureInfo.InvariantCulture));
        StartRoutine(_Show(OnScreen(place)));
    }

    IEnumerator<Wait> _Show(Vector3 from)
    {
        var text = _text!.Object;
        text.SetActive(true);
        text.Position = from;
        text.MoveTo(from + new Vector3(0, Way, 0), _durationMove).With(Ease.OutSine);
        yield return Wait.Seconds(_readable);
        _text.CoverTo(0, _fade);
        // The fade starts at 0.3 s and lasts 1.2 s, so it ends with the rise at 1.5 s; the extra
        // 0.1 s lets both finish before the return.
        yield return Wait.Seconds(_fade + Gone);
        ReturnNow();
    }

    public void StopEffect()
    {
        Tweens.StopOf(_text!.Object);
        _text.Object.SetActive(false);
    }

    protected override void Reset()
    {
        base.Reset();
        FontSize = DEFAULT_FONT_SIZE;
        StopEffect();
    }
}
