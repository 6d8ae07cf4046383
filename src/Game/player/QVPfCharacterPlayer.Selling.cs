/*
 * Sells the object the player is currently moving, after a popup has shown the refund. The handler
 * refuses things that cannot be sold or still hold goods; _TryToSell then removes the record,
 * cleans up caches, stock and the scene object, and pays last. The refund is worked out once
 * before the popup, and that same list is what gets paid.
 */
using Method = Game.QVPurchaseMethodType.QVType;

namespace Game;

/// <summary>Selling what is being moved.</summary>
public sealed partial class QVPfCharacterPlayer
{
    /// <summary>Not what the shop does not offer yet: without his serving station a beginner could never serve again.</summary>
    internal static bool CanBeSold(QVEntityTypeContainer type) => Design.EntityWrapper.Util_IsResellable(type)
        && Design.EntityWrapper.UnlockConditionOf(type)?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) != false;

    void _HandleActionMenu_Furniture_Sell()
    {
        if (_playerInteractables.CurrentInstallingObject is not { } thing || !CanBeSold(thing.EntityType)) return;
        if (CityRecord.Util_PeekGoodsIn(thing.EntityID) is var goods && goods.HasValue())
        {
            var texts = QVLocaleHandler.Instance;
            Managers.Instance!.UtilShowInformMessage(texts.GetLocalizedString(nameof(QVTaskType.QVType.Task_CollectProcessingUnit),
                texts.NameOfEntityType(thing.EntityType), texts.NameOfEntityType(goods)));
            return;
        }
        // A missing price becomes an empty list, so the sale can still go through but pays
        // nothing.
        var refund = CityRecord.Util_GetTotalSellingPriceForFurniture(thing) ?? [];
        Pool.PopupObject<QVPfUIQuerySellBack>(QVObjectPoolItemType.QVPfUIQuerySellBack, null)?.ShowDialog(true, thing.EntityType, refund, isSold =>
        {
            // The answer comes later, so the sale goes on only if the player is still moving this
            // very thing.
            if (!isSold || _playerInteractables.CurrentInstallingObject != thing || !_TryToSell(thing, refund)) return;
            _ForgetInstallingObject();
            RefreshActionMenusForExplorer();
        });
    }

    /// <summary>Half of what it and its contents have cost. Boxes go with their shelf.</summary>
    bool _TryToSell(QVPfInstallableObjectBase thing, List<QVPurchaseMethodAmount> refund)
    {
        bool isField = thing is QVPfFarmFieldBase;
        // Zone and tips are read first, since both come from the city's records and the next step
        // takes the thing out of them.
        var zone = isField ? CityRecord.StockFarmProduce.FarmField_GetParentZoneType(thing.EntityID) : CityRecord.StockEtcInCity.StockOf(thing.EntityID)?.ParentZoneType ?? default;
        float tips = CityRecord.TrashInTable.TrashesDataOfTable(thing.EntityID)?.Values.Sum(static left => left.CashTip) ?? 0;
        // When the record cannot be removed, the sale stops here with nothing paid and the object
        // left standing.
        if (!CityRecord.Util_RemoveInstallingObject(thing, true)) return false;
        // Whoever sells a table has taken the tips off it first.
        if (tips > 0) Wallet.ChangeMoney(tips);
        var city = Hub.City;
        city?.FarmZoneInstalledCountCache_Remove(thing.EntityType, zone);
        if (thing is QVPfBoxShelf shelf)
            for (int i = 0; i < shelf.GetStorageCount(); i++)
                if (shelf.GetStorageOf(i)?.PeekBox() is { } box) Stock.RemoveInteractableObject(box.EntityID, 0, true);
        if (isField)
        {
            city?.FarmZone_Get(zone.InteractableType)?.RemoveFarmField(thing.EntityID);
            Stock.FarmField_Unregister(thing.EntityID);
        }
        else Stock.RemoveInteractableObject(thing.EntityID, 0, false);
        thing.DestroySelf();
        foreach (var (method, amount) in refund)
            switch (method)
            {
                case Method.ByMoney: Wallet.ChangeMoney(amount); break;
                // Energy and gems are paid in whole units, so an amount of 7.5 gives 7.
                case Method.ByEnergy: Wallet.ChangeEnergy((int)amount); break;
                case Method.ByGem: Wallet.ChangeGem((int)amount); break;
            }
        return true;
    }
}
