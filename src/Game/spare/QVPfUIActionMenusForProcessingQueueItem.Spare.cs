/*
 * Answers from the item shown now; only an unlocked slot not yet purchased is purchasable.
 */
namespace Game;

public sealed partial class QVPfUIActionMenusForProcessingQueueItem
{
    public QVEntityTypeContainer EntityType => _shown.EntityType;
    public bool IsPurchasable() => _shown.PurchaseState == QVSlotPurchaseState.UnlockedNotPurchased;
}
