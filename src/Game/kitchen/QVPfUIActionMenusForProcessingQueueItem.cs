using Engine;

namespace Game;

/// <summary>One slot of a machine's queue.</summary>
public sealed class QVPfUIActionMenusForProcessingQueueItem : Component
{
    public enum QVSlotPurchaseState { Locked = 0, UnlockedPurchased = 1, UnlockedNotPurchased = 2 }

    public int ItemIndex { get; set; } = -1;
    public Action<QVPfUIActionMenusForProcessingQueueItem>? OnButtonClickRemoveItem { get; set; }
    public Action<QVPfUIActionMenusForProcessingQueueItem>? OnButtonClickBuy { get; set; }

    public bool HasProcessingItem() => false;
    public SceneObject GetEffectPoint() => Object;
    public void Cleanup() { }
}
