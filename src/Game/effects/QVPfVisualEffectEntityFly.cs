using System.Numerics;
using Engine;

namespace Game;

/// <summary>A copy of a thing that flies to its place, such as goods into the silo.</summary>
public sealed class QVPfVisualEffectEntityFly : PassingEffect
{
    QVPfEntityBase? _entity;

    /// <summary>It comes out of the player's hands, which may reach into a wall.</summary>
    public bool IsInFront { get; set; }

    /// <summary>It sets out from where the effect is. The curves bend the straight way along each axis.</summary>
    public void StartVisualEffect(
        QVEntityTypeContainer entityType, SceneObject target, float flyDuration, Curve? curveX, Curve? curveY, Curve? curveZ)
    {
        _entity = Pool.PopupEntity<QVPfEntityBase>(entityType, Object);
        if (_entity is null)
        {
            ReturnNow();
            return;
        }
        _entity.TryToSetInteractable(false);
        if (IsInFront) _entity.Object.ShowInFront(true);
        (_entity.LocalPosition, _entity.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        // Whatever is sold or turned meanwhile, it goes on to where it was thrown.
        var (from, turn, to, turnThere) = (Position, Rotation, target.Position, target.Rotation);
        Tweens.Value(Object, 0, 1, flyDuration, part =>
        {
            var bend = new Vector3(curveX?.At(part) ?? 0, curveY?.At(part) ?? 0, curveZ?.At(part) ?? 0);
            Object.SetPose(Vector3.Lerp(from, to, part) + bend, Maths.Blend(turn, turnThere, part));
        }).With(Ease.Linear).Then(ReturnNow);
    }

    protected override void Reset()
    {
        Tweens.StopOf(Object);
        if (_entity.IsAlive())
        {
            if (IsInFront) _entity.Object.ShowInFront(false);
            _entity.DestroySelf();
        }
        (_entity, IsInFront) = (null, false);
        base.Reset();
    }
}
