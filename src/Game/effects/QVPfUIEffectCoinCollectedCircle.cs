/*
 * Spreads the shown coins evenly on a circle, waits until they stand there and sends them all to
 * the destination at once. Without a destination they stay on the circle while the same time
 * passes.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Coins that spread in a circle and fly to their counter together.</summary>
public sealed class QVPfUIEffectCoinCollectedCircle : CurrencyFlight
{
    const float Spreading = 0.5f, _moveCircleRadius = 160, _grown = 1.25f;

    protected override IEnumerator<Wait> _Fly(Vector3? destination, bool showsText, int most, float money)
    {
        yield return Wait.Seconds(Settled);
        int count = _ShowImages(most, money);
        for (int i = 0; i < count && count > 1; i++)
        {
            // Of 4 coins the second gets a quarter turn and goes to (0, 160). A single coin stays
            // in the middle.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            _allImages[i].MoveLocallyTo(new Vector3(cos, sin, 0) * _moveCircleRadius, Spreading);
        }
        if (showsText) _ShowAmount(money);
        if (count > 1) yield return Wait.Seconds(Spreading + Landing);
        for (int i = 0; i < count && destination is not null; i++)
        {
            Tweens.StopOf(_allImages[i]);
            _allImages[i].MoveTo(destination.Value, DurationMove);
            // Two swings of half the flight: it grows to 1.25 on the way and is back when it
            // lands.
            _allImages[i].ScaleTo(_grown, DurationMove / 2).Repeat(2, swing: true);
        }
        yield return Wait.Seconds(DurationMove + Landing);
    }
}
