/*
 * Makes a fish stiff or lets it flap, and tells where its mouth is. Initialize leaves it stiff, so
 * who wants it to move calls Anim_Flopping afterwards. Without a mouth point the offset is zero.
 */
using System.Numerics;
using Engine;

namespace Game;

public sealed partial class QVPfFarmProduceFishBase : QVPfFarmProduceBase
{
    QVAnimationFish? _anim;
    SceneObject? _pointMouth;

    protected override void _SetUp()
    {
        base._SetUp();
        (_anim, _pointMouth) = (Object.Get<QVAnimationFish>(), Object.FindOwn("_pointMouth"));
    }

    public override void Initialize()
    {
        base.Initialize();
        Anim_Stop();
    }

    public void Anim_Stop() => _anim?.AnimStop();
    public void Anim_Flopping() => _anim?.AnimFlopping();
    /// <summary>It hangs on the hook by its mouth.</summary>
    public Vector3 GetOffsetToMouthPoint() => _pointMouth is null ? default : Object.ToLocal(_pointMouth.Position);
}
