/*
 * Keeps at most one pooled fish on the float, and ignores another until RemoveCurrentFish has let
 * go of the first.
 */
using Engine;

namespace Game;

/// <summary>The float, on which the caught fish hangs.</summary>
public sealed partial class QVPfVRToolFishingRodBobber : BehaviourProperty
{
    public SceneObject? _parentFish;

    QVPfFarmProduceFishBase? _fish;

    public void AddFish(QVFarmProduceType.QVType fishType)
    {
        if (_fish is not null || Pool.PopupEntity<QVPfFarmProduceFishBase>(fishType, _parentFish) is not { } fish) return;
        _fish = fish;
        // By its mouth, with the tail down.
        fish.LocalRotation = Maths.Euler(-90, 180, 0);
        // The mouth offset is turned by the rotation set just above, then negated, which brings
        // the mouth to the parent's origin.
        fish.LocalPosition = -System.Numerics.Vector3.Transform(fish.GetOffsetToMouthPoint(), fish.LocalRotation);
        fish.Anim_Flopping();
    }

    public void RemoveCurrentFish()
    {
        if (_fish.IsAlive()) _fish.DestroySelf();
        _fish = null;
    }

    public void AnimCurrentFish_Flopping() => _fish?.Anim_Flopping();
}
