using System.Numerics;

namespace Game;

/// <summary>A coin or note that flies onto the counter.</summary>
public sealed class QVPfCashItem : QVObjectPoolItemBase
{
    public DescriptorElement.QVCashType CashType { get; set; }
    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
    public void DoMoveCash(Vector3 position, float duration) { }
}
