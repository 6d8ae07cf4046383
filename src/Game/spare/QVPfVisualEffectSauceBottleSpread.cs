using System.Numerics;
using Engine;

namespace Game;

/// <summary>A bottle that comes over a dish and draws a line of sauce on it.</summary>
public sealed class QVPfVisualEffectSauceBottleSpread : KitchenEffect
{
    const float _spread = 0.5f, _rest = 0.1f;

    public SceneObject? _pivot;
    /// <summary>How much higher than the straight way it comes.</summary>
    public Curve? _movePattern;
    public QVRotatingDoor? _lid;
    /// <summary>Metres.</summary>
    public float _spreadSauceLength = 0.07f;
    /// <summary>How the body tilts while it spreads, in degrees.</summary>
    public Curve? _rotateAtSpreadPatternX, _rotateAtSpreadPatternY, _rotateAtSpreadPatternZ;

    public void StartVisualEffect(Vector3 posFrom, Vector3 posTo, Quaternion rotFrom, Quaternion rotTo, Vector3 direction, float delay, float duration)
    {
        Object.SetPose(posFrom, rotFrom);
        Begin(_Spread(posFrom, posTo, rotFrom, rotTo, Maths.Normalised(direction) * _spreadSauceLength / 2, delay, duration));
    }

    IEnumerator<Wait> _Spread(Vector3 from, Vector3 to, Quaternion turnFrom, Quaternion turnTo, Vector3 half, float delay, float duration)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        _lid?.OpenDoor(true);
        yield return Wait.Until(Over(duration, part => Object.SetPose(
            Vector3.Lerp(from, to - half, part) + new Vector3(0, _movePattern?.At(part) ?? 0, 0), Maths.Blend(turnFrom, turnTo, part))));
        yield return Wait.Until(Over(_spread * duration, part =>
        {
            Position = Vector3.Lerp(to - half, to + half, part);
            _pivot?.LocalEuler = At(_rotateAtSpreadPatternX, _rotateAtSpreadPatternY, _rotateAtSpreadPatternZ, part);
        }));
        yield return Wait.Seconds(_rest);
    }

    protected override void Reset()
    {
        base.Reset();
        _lid?.CloseDoor(false);
        _pivot?.LocalEuler = Vector3.Zero;
    }
}
