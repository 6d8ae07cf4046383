/*
 * Plays a flight of coins: they pop up scattered, rest, then leave one after another for the
 * counter in shuffled order. _Fly is the routine that sets the pace by its waits, and _Bend starts
 * the tween of one coin, whose end hides it, plays a sound and makes the counter jump.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Coins that pop up in a heap and run to their counter in an arc, each with a sound and a jump of its own.</summary>
public sealed class QVPfUIEffectCoinCollectedBend : CurrencyFlight
{
    const float _popIn = 0.5f, _interval = 0.05f, _coinSpawnRangeExtent = 80;
    const float _bezierControlPointPosX = 0.25f, _bezierControlPointPosYSizeRatio = 0.5f;

    /// <summary>The counter that jumps.</summary>
    public QVPfUIMoney? EffectOnArrive { get; set; }

    protected override IEnumerator<Wait> _Fly(Vector3? destination, bool showsText, int most, float money)
    {
        yield return Wait.Seconds(Settled);
        int count = _ShowImages(most, money);
        for (int i = 0; i < count; i++)
        {
            // A lone coin is not scattered; several land up to 80 from the middle on both axes.
            if (count > 1) _allImages[i].LocalPosition = new(_Spot(), _Spot(), 0);
            _allImages[i].ScaleTo(1, _popIn).From(0).With(Ease.OutBack);
        }
        if (showsText) _ShowAmount(money);
        yield return Wait.Seconds(_popIn + Landing);
        // With nowhere to fly to, one sound is played and the coins stay for the time the flight
        // would take.
        if (destination is not { } counter)
        {
            Audio.PlaySfxMoneyObtained();
            yield return Wait.Seconds(DurationMove);
            yield break;
        }
        var order = UtilShuffler.GetShuffledListInt(0, count, 5);
        for (int i = 0; i < count; i++) _Bend(_allImages[order[i]], counter, i);
        // Covers the last coin with one interval to spare: of 10 coins it leaves after 0.45
        // seconds, and the wait is 0.5 plus DurationMove.
        yield return Wait.Seconds(count * _interval + DurationMove);
    }

    static float _Spot() => RandomGenerator.Instance.GetRange(-_coinSpawnRangeExtent, _coinSpawnRangeExtent);

    void _Bend(SceneObject coin, Vector3 to, int place)
    {
        var from = coin.Position;
        // A quarter of the way across but half of the way up, which bends the path: from (0, 0) to
        // (400, 200) the control point is (100, 100), above the straight line's (100, 50).
        var control = from + (to - from) * new Vector3(_bezierControlPointPosX, _bezierControlPointPosYSizeRatio, _bezierControlPointPosX);
        Tweens.Value(coin, 0, 1, DurationMove, t => coin.Position = AfxGlobal.Bezier_GetPositionAt(from, to, control, t))
            .With(Ease.Linear).After(place * _interval).Then(() =>
            {
                coin.SetActive(false);
                Audio.PlaySfxMoneyObtained(place);
                EffectOnArrive?.ShowMoneyEarningEffect();
            });
    }

    protected override void Reset()
    {
        base.Reset();
        // Dropped so that the next flight does not make an old counter jump.
        EffectOnArrive = null;
    }
}
