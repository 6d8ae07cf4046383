/*
 * Flies all the images of the heap, in shuffled order, each starting 0.02 seconds after the one
 * before. A coin pops in, rests until 0.45 seconds after its start, moves and is hidden shortly
 * after it lands.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A heap of coins that fly to their counter one after another.</summary>
public class QVPfUIEffectCoinCollected : CurrencyFlight
{
    const float _interval = 0.02f, _popIn = 0.3f, _rest = 0.45f;

    protected override IEnumerator<Wait> _Fly(Vector3? destination, bool showsText, int most, float money)
    {
        yield return Wait.Seconds(Settled);
        if (showsText) _ShowAmount(money);
        foreach (int i in UtilShuffler.GetShuffledListInt(0, _allImages.Length, 5))
        {
            var image = _allImages[i];
            image.SetActive(true);
            image.ScaleTo(1, _popIn).From(0);
            // Without a destination the coin only rises from its own place.
            image.MoveTo(destination ?? image.Position + new Vector3(0, Rise, 0), DurationMove).After(_rest)
                .Then(() => Tweens.Later(image, Landing, () => image.SetActive(false)));
            yield return Wait.Seconds(_interval);
        }
        yield return Wait.Seconds(_interval);
        // Counted from the start of the last coin, so the steps do not end before it has arrived.
        yield return Wait.Seconds(DurationMove + _rest);
    }
}
