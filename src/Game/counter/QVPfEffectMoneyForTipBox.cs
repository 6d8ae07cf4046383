/*
 * Flies money to a destination along a raised path, then calls back; a new flight or the pool's
 * cleanup stops the tween.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Money on its way into a tip box.</summary>
public sealed class QVPfEffectMoneyForTipBox : QVObjectPoolItemBase
{
    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool() => Tweens.StopOf(Object);

    /// <param name="curve">Metres above the straight way.</param>
    public void DOMoveTo(SceneObject destination, Curve curve, float duration, Action onExit)
    {
        Tweens.StopOf(Object);
        var (from, turn) = (Position, Rotation);
        // The start is fixed, but the destination is read at each step, so a moving box is still
        // hit.
        Tweens.Value(Object, 0, 1, duration, part => Object.SetPose(
            Vector3.Lerp(from, destination.Position, part) + curve.At(part) * Vector3.UnitY,
            Maths.Blend(turn, destination.Rotation, part))).Then(onExit);
    }
}
