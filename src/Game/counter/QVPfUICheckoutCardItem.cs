/*
 * Hands itself over when its button is pressed, so that one handler can serve the pad and read
 * _digitType.
 */
using Engine;

namespace Game;

/// <summary>A key of the card pad.</summary>
public sealed class QVPfUICheckoutCardItem : Component
{
    public enum QVPfUICheckoutCardItemButonType
    {
        /// <summary>
        /// Each digit equals its number, as the pad casts between them; Dot lies outside 0 to 9.
        /// </summary>
        Dot = -2, Digit0 = 0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    }

    public QVPfUICheckoutCardItemButonType _digitType;

    public Action<QVPfUICheckoutCardItem>? OnDigitButtonClicked;

    public QVPfUISimpleButton Button => field ??= Object.Get<QVPfUISimpleButton>()!;

    protected override void OnCreate() => Button.OnButtonClicked = _ => OnDigitButtonClicked?.Invoke(this);
}
