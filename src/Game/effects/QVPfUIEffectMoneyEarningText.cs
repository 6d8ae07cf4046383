/*
 * Moves a text 54 units up to a place or down from it, fades it out and returns the effect to the
 * pool. StartEffect sets the text and colour and starts _Float, which first waits for Delay, so
 * Delay is to be set before the start. The label has to be there: it is used without a check.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>An amount that rises to its place below a counter, or falls away from there.</summary>
public sealed class QVPfUIEffectMoneyEarningText : PassingEffect
{
    const float _durationMove = 1, _durationFadeOut = 0.2f, Gone = 0.1f;
    /// <summary>A twentieth of the screen's height.</summary>
    const float Way = 54;

    public Label? _text;

    /// <summary>Seconds before it shows.</summary>
    public float Delay { get; set; }

    public void StartEffect(string text, Colour colour, Vector3 position, bool moveDown)
    {
        // Hides the text as well, so that nothing shows during the delay.
        StopEffect();
        (_text!.Text, _text.Colour) = (text, colour);
        StartRoutine(_Float(position, moveDown));
    }

    IEnumerator<Wait> _Float(Vector3 place, bool moveDown)
    {
        if (Delay > 0) yield return Wait.Seconds(Delay);
        var text = _text!.Object;
        text.SetActive(true);
        var low = place - new Vector3(0, Way, 0);
        // For a place at a height of 500 it falls from 500 to 446, or rises from 446 to 500.
        text.Position = moveDown ? place : low;
        text.MoveTo(moveDown ? low : place, _durationMove).With(Ease.OutSine);
        yield return Wait.Seconds(_durationMove);
        _text.CoverTo(0, _durationFadeOut);
        yield return Wait.Seconds(_durationFadeOut + Gone);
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
        Delay = 0;
        StopEffect();
    }
}
