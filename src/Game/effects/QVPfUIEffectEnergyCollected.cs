/*
 * Pops up one icon with the amount above it, then moves the icon to the destination while it
 * shrinks to its normal size. Without a destination the icon stays large where it is.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Energy that pops up large and flies to its counter.</summary>
public sealed class QVPfUIEffectEnergyCollected : CurrencyFlight
{
    const float Growing = 0.25f, Resting = 0.35f, Large = 2, _textRise = 256;

    protected override IEnumerator<Wait> _Fly(Vector3? destination, bool showsText, int most, float money)
    {
        yield return Wait.Seconds(Settled);
        _ShowImages(1, money);
        // The cast drops the fraction: 5.9 shows as +5.
        if (showsText) _ShowAmount(string.Create(CultureInfo.InvariantCulture, $"+{(int)money}"), _textRise);
        var icon = _allImages[0];
        icon.ScaleTo(Large, Growing).From(0).With(Ease.OutBack);
        // Growing takes 0.25 of these 0.35 seconds, so the icon stands large for a moment.
        yield return Wait.Seconds(Resting);
        if (destination is { } counter)
        {
            Tweens.StopOf(icon);
            icon.MoveTo(counter, DurationMove);
            icon.ScaleTo(1, DurationMove);
        }
        yield return Wait.Seconds(DurationMove + Landing);
    }
}
