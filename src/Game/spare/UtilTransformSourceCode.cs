/*
 * Turns its object a step each frame until it nearly faces the target, the target is gone, or both
 * stand on one spot.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Turns its object towards another one.</summary>
public sealed class UtilTransformSourceCode : Component
{
    const float CloseEnough = 1, RadiansPerSecond = 2;

    public void TurnToLookAtTarget(SceneObject target) => StartRoutine(_TurnToLookAtTarget(target));

    IEnumerator<Wait> _TurnToLookAtTarget(SceneObject target)
    {
        while (target.IsAlive())
        {
            var way = target.Position - Object.Position;
            if (way == Vector3.Zero) yield break;
            Quaternion from = Maths.LookRotation(Object.Forward), goal = Maths.LookRotation(way);
            float angle = Maths.Angle(from, goal);
            if (angle < CloseEnough) yield break;
            // The step divided by the angle left gives an even speed: about 2.3 degrees in 0.02
            // seconds, so 0.05 of the way when 46 are left.
            Object.Rotation = Maths.BlendOnSphere(from, goal, Maths.ToDegrees(RadiansPerSecond * Time.Delta) / angle);
            yield return Wait.Frame;
        }
    }
}
