/*
 * Gives the purchase dialog what it needs to sell a zone: the key of the description and the
 * record of the sale. Both branch on the kind worked out from the interactable type of ToBuy, so a
 * new kind of land needs a case in each switch.
 */
namespace Game;

/// <summary>Sells a piece of land.</summary>
public sealed class QVPfUIQueryBuyEntity : PurchaseDialog
{
    QVInteractableType.QVKind Kind => QVInteractableType.KindOf(ToBuy.InteractableType);

    /// <summary>Answers whether it was bought, whether the money was short, and what it is about.</summary>
    public void ShowDialogBox(QVEntityTypeContainer entityTypeToBuy, bool withEffect, Action<bool, bool, QVEntityTypeContainer>? onExit) =>
        Offer(entityTypeToBuy, withEffect, onExit);

    /// <summary>
    /// Being locked wins over the kind. An unlocked thing of another kind gets an empty key.
    /// </summary>
    protected override string KeyOfDescription(bool isUnlocked) => !isUnlocked ? "FarmZone_Locked" : Kind switch
    {
        QVInteractableType.QVKind.FarmZone => "FarmZone_BuyDesc_Normal",
        QVInteractableType.QVKind.FishingZone => "FarmZone_BuyDesc_Fishing",
        QVInteractableType.QVKind.TableZone => "FarmZone_BuyDesc_Table",
        _ => "",
    };

    protected override void Record(int count)
    {
        var owned = CityRecord.GlobalItems;
        switch (Kind)
        {
            case QVInteractableType.QVKind.FarmZone:
                // Of the three kinds, farm zones alone also report to the achievements, by 1 for
                // each purchase.
                Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByPlayer, QVAchievementType.QVType.OpenFarmZone, true, 1, null, true, true);
                owned.FarmZone_SetPurchase(ToBuy.InteractableType, true);
                break;
            case QVInteractableType.QVKind.FishingZone:
                owned.FishingZone_SetPurchased(ToBuy.InteractableType, true);
                break;
            case QVInteractableType.QVKind.TableZone:
                owned.TableZone_SetPurchased(ToBuy.InteractableType, true);
                break;
        }
    }
}
