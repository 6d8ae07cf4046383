using System.Numerics;

namespace Game;

public sealed class QVPfFarmProduceFishBase : QVPfFarmProduceBase
{
    public void Anim_Stop() { }
    public void Anim_Idle() { }
    public void Anim_Flopping() { }
    /// <summary>It hangs on the hook by its mouth.</summary>
    public Vector3 GetOffsetToMouthPoint() => default;
}
