/*
 * Handles the player's menu actions on zones and farm fields. Each handler takes the aimed target,
 * returns early when a condition fails, and otherwise changes the field or zone, usually ending
 * with RefreshActionMenusForExplorer so that the buttons match the new state. State is split
 * between the scene objects and CityRecord, and a change of planting source has to update both.
 * Where a popup asks first, the work continues in its callback, which checks that the zone or
 * field is still alive, since it may vanish while the question is open.
 */
using Engine;
using static Game.QVEntityTypeContainer;

namespace Game;

/// <summary>Buying plots, sowing, watering, feeding and fertilising.</summary>
public sealed partial class QVPfCharacterPlayer
{
    // Seconds in which the same field is not filled again.
    const float _wateringCoolTime = 2, _feedingCoolTime = 0.1f;

    /// <summary>
    /// Time of the last successful fill, in seconds, by the field's entity ID. Only
    /// _HandleActionMenu_Watering_Or_Feeding reads and writes it.
    /// </summary>
    readonly Dictionary<ulong, double> _feedingCoolTimes = [];

    static void _Tell(string key) => Managers.Instance!.UtilShowInformMessageWithLocalizedKey(key, 1);

    void _HandleActionMenu_Farm_BuyZone()
    {
        if (_playerInteractables.CurrentAimingTarget is not QVPfZoneBase zone) return;
        var type = zone.EntityType.InteractableType;
        var bought = CityRecord.GlobalItems;
        // The zone may be of any of three kinds, each with its own purchase record, so all three
        // are asked before a purchase is offered.
        if (bought.FarmZone_IsPurchased(type) || bought.FishingZone_IsPurchased(type) || bought.TableZone_IsPurchased(type)) return;
        if (QVInteractableType.IsTypeZoneFarm(type) && _IsFarmZoneIsolated(type))
        {
            _Tell(QVLocaleHandler.FarmZoneCantBuyNoPath);
            return;
        }
        Pool.PopupObject<QVPfUIQueryBuyEntity>(QVObjectPoolItemType.QVPfUIQueryBuyEntity, null)?.ShowDialogBox(zone.EntityType, true, (isBought, isTooDear, entity) =>
        {
            if (isBought && zone.IsAlive()) _OnZoneBought(zone);
            else if (isTooDear) _ShowNotAffordableAndGuide(entity, Design.EntityWrapper.PriceConditionOf(entity));
        });
    }

    void _OnZoneBought(QVPfZoneBase zone)
    {
        Audio.PlaySfxUpgraded();
        Managers.Instance!.Haptic.PlayShort();
        _ShowEffect(QVObjectPoolItemType.QVPfEffectPurchaseSuccess, zone.Position);
        zone.SetPurchased(true);
        var bought = CityRecord.GlobalItems;
        // The task receives the total number of purchased zones of this kind, not a step of one.
        // Anything that is neither a farm nor a fishing zone counts as a table zone.
        var (task, count) = zone switch
        {
            QVPfZoneFarm => (QVTaskType.QVType.Task_Buy_FarmZone, bought.FarmZone_GetPurchasedCount()),
            QVPfZoneFishing => (QVTaskType.QVType.Task_Buy_FishingZone, bought.FishingZone_GetPurchasedCount()),
            _ => (QVTaskType.QVType.Task_Buy_TableZone, bought.TableZone_GetPurchasedCount()),
        };
        ParentTask?.City?.FarmZoneFence_OnPurchasedStateChanged();
        if (zone is QVPfZoneFarm farm) ParentTask?.RegisterInstallableAreaOfFarmZone(farm);
        else if (zone is QVPfZoneTable terrace) ParentTask?.RegisterInstallableAreaOfTableZone(terrace);
        RefreshActionMenusForExplorer();
        ParentTask?.UserTask_ProcessComplete(task, param4: count);
    }

    static void _ShowEffect(QVObjectPoolItemType type, System.Numerics.Vector3 place)
    {
        if (Pool.PopupObject<QVPfEffectParticleAutoDestroy>(type, null) is not { } effect) return;
        effect.Position = place;
        effect.StartEffect();
    }

    void _HandleActionMenu_Place_FarmSource()
    {
        if (_playerInteractables.CurrentAimingTarget is not { } ground) return;
        // With empty hands there is nothing to sow, so the order app opens at the farm sources
        // instead.
        if (_playerInteractables.CurrentHoldingBox is not { } box)
        {
            ParentTask?.LaunchOrderApp(QVTabMenuItemType.Play_Store, QVTabMenuItemType.Play_Store_FarmSource);
            return;
        }
        var source = box.PeekItemTypeInBox();
        if (source.Category != QVEntityTypeContainerCategory.FarmSourceType) return;
        var accepting = Design.EntityWrapper.CanBeAcceptedIn(source);
        // A source with no accepting field type passes this check; only a known, different type is
        // refused with a message.
        if (accepting.HasValue() && accepting != ground.EntityType)
        {
            Managers.Instance!.UtilShowInformMessage_FarmSourceNotAcceptable(source, accepting);
            return;
        }
        if (ground is not QVPfFarmFieldBase field) return;
        var farm = CityRecord.StockFarmProduce;
        List<ulong> withered = [];
        // Withered plants still count in the record, so they are subtracted: 6 recorded with 2
        // withered leaves 4 alive.
        int alive = farm.FarmSource_GetCurrentCount(field.EntityID) - CityRecord.Util_CollectWitheredFarmSourceIDs(field.EntityID, withered, out var witheredType);
        QVEntityTypeContainer designated = farm.DesignatedFarmSource_Get(field.EntityID);
        // The designated source binds only while something is alive. A field that is empty or
        // wholly withered takes another kind.
        if (designated.HasValue() && designated != source && alive > 0)
        {
            Managers.Instance!.UtilShowInformMessage_FarmFieldDesignatedForSpecificFarmSource(field.EntityType, designated);
            return;
        }
        // Sows what the box holds or what fits, whichever is less. With a box of 10, a maximum of
        // 8 and 4 alive, that is 4.
        int count = Math.Min(box.GetItemCountInBox(), field.FarmSource_GetMaximumCount() - alive);
        if (count <= 0)
        {
            _Tell(QVLocaleHandler.TextNoSpace);
            _uiActionMenusModeHandler?.ResetAllContinuousButtonWorking();
            return;
        }
        // The count above treats withered places as free, so they must be dug up before sowing. It
        // waits until here so that a refused attempt leaves them untouched.
        if (withered.Count > 0) _Process_DigUp_CropOrFruits(field, withered, witheredType);
        _Sow(field, box, source, count);
    }

    void _Sow(QVPfFarmFieldBase field, QVPfContainerBoxBase box, QVEntityTypeContainer type, int count)
    {
        // The field reports how many it really took. The box's number is refreshed even when that
        // is 0, but sound and menu refresh need at least one.
        int sown = field.Sow(box, count, ParentTask);
        _TryToCreateOrUpdateUIContainerBoxItemCountFor(box);
        if (sown == 0) return;
        switch (type.FarmSourceType)
        {
            case QVFarmSourceType.QVType.Animal_Pig: Audio.PlaySfxAnimalPlacePig(); break;
            case QVFarmSourceType.QVType.Animal_Cow: Audio.PlaySfxAnimalPlaceCow(); break;
            case QVFarmSourceType.QVType.Animal_Chicken: Audio.PlaySfxAnimalPlaceChicken(); break;
            default: Audio.PlaySfxFarmingPlant(); break;
        }
        RefreshActionMenusForExplorer();
    }

    /// <summary>The field itself, or the one whose trough is aimed at.</summary>
    QVPfFarmFieldBase? _AimedField => _playerInteractables.CurrentAimingTarget is QVPfFarmFeedBinBase bin ? bin.ParentFarmFieldRef
        : _playerInteractables.CurrentAimingTarget as QVPfFarmFieldBase;

    void _HandleActionMenu_Watering_Or_Feeding()
    {
        // An entity ID of 0 is refused, because the stored amount and the cool time are both
        // looked up by ID.
        if (_AimedField is not { EntityID: not 0 and var id } field) return;
        float space = Design.EntityWrapper.Util_GetMaxFeedAmountSpace(field.EntityType);
        if (space <= 0) return;
        bool isCage = QVInteractableType.IsTypeFarmFieldAnimal(field.EntityType.InteractableType);
        if (space <= CityRecord.StockFarmProduce.FarmField_GetResourceCurrentAmount(id))
        {
            if (isCage) _Tell(QVLocaleHandler.TextFeedBinIsFull);
            else Managers.Instance!.UtilShowInformMessage_FeedWaterIsFull(field.EntityType);
            return;
        }
        // A repeat within the cool time is dropped without a message: after a fill at second 100,
        // watering works again from 102 and feeding from 100.1.
        if (_feedingCoolTimes.TryGetValue(id, out double last) && Time.Seconds - last < (isCage ? _feedingCoolTime : _wateringCoolTime)) return;
        // A failed fill returns before the time is stored, so it starts no cool time and can be
        // tried again at once.
        if (!field.FillUp(QVWorkedByType.ByPlayer, Object, ParentTask)) return;
        _feedingCoolTimes[id] = Time.Seconds;
        if (isCage) Audio.PlaySfxFarmingFeed();
        else Audio.PlaySfxFarmingWatering();
        RefreshActionMenusForExplorer();
    }

    void _HandleActionMenu_Fertilizing_Or_SpecialFeed()
    {
        if (_AimedField is not { } field || !field.Fertilizer_CanApply()) return;
        var type = Design.EntityWrapper.Util_GetPossibleFertilizer(field.EntityType);
        if (type == QVFertilizerType.QVType.None) return;
        if (Wallet.GetFertilizerCount(type) > 0)
        {
            field.Fertilise(type, QVWorkedByType.ByPlayer);
            RefreshActionMenusForExplorer();
            return;
        }
        // With none in stock, the player is offered a purchase, and what he buys goes straight
        // onto this field. If the field has vanished meanwhile, only the message and the menu
        // refresh remain.
        Pool.PopupObject<QVPfUIQueryBuyFertilzier>(QVObjectPoolItemType.QVPfUIQueryBuyFertilzier, null)?.ShowDialogBox(type, true, (isBought, isTooDear, bought) =>
        {
            QVEntityTypeContainer entity = new(bought);
            if (isBought && bought != QVFertilizerType.QVType.None)
            {
                Managers.Instance!.UtilShowInformMessage_FertilizerBought(entity);
                if (field.IsAlive()) field.Fertilise(bought, QVWorkedByType.ByPlayer);
                RefreshActionMenusForExplorer();
            }
            else if (isTooDear) _ShowNotAffordableAndGuide(entity, Design.FarmFertilizer.PriceConditionOf(entity));
        });
    }

    void _HandleActionMenu_Change_PlantingSource()
    {
        if (_playerInteractables.CurrentAimingTarget is not QVPfFarmFieldSourceSign { ParentFarmFieldRef: { } field }) return;
        if (Design.EntityWrapper.Util_GetAllEntitiesWithCanBeAccepted(field.EntityType, QVEntityTypeContainerCategory.FarmSourceType) is not { } candidates) return;
        Pool.PopupObject<QVPfUIQueryEntityToChange>(QVObjectPoolItemType.QVPfUIQueryEntityToChange, null)?.ShowDialogBox(candidates, true, (isChosen, source) =>
        {
            if (isChosen && field.IsAlive()) _TryTo_Change_DesignatedFarmSourceFor(field, source);
        });
    }

    void _TryTo_Change_DesignatedFarmSourceFor(QVPfFarmFieldBase field, QVEntityTypeContainer source)
    {
        // The source must be a farm source, and its accepting type must be exactly this field's
        // type.
        if (source.FarmSourceType == 0 || Design.EntityWrapper.CanBeAcceptedIn(source) != field.EntityType) return;
        if (field.DesignatedFarmSource_Get() == source) return;
        var record = CityRecord.StockFarmProduce.FarmField_Get(field.EntityID);
        // Adds up growing sources, loose produce and the contents of all baskets. With 0 growing,
        // 2 loose and baskets of 3 and 1 the sum is 6, so the player is asked; with no record or a
        // sum of 0 nothing would be lost and the change is made at once.
        if (record is null || record.FarmSource_GetCurrentCount() + record.FarmProduce_GetAll().Count + record.FarmProduceBasket_GetAll().Values.Sum(static basket => basket.Count) == 0)
        {
            Change();
            return;
        }
        _AskYesNo(QVLocaleHandler.ChangePlantingSourceConfirmTitle, QVLocaleHandler.ChangePlantingSourceConfirmMessage, QVLocaleHandler.TextCONFIRM, () =>
        {
            if (field.IsAlive()) Change();
        });

        void Change()
        {
            _Process_Change_DesignatedFarmSourceFor(field, source);
            RefreshActionMenusForExplorer();
        }
    }

    /// <summary>What grows and lies there is lost.</summary>
    static void _Process_Change_DesignatedFarmSourceFor(QVPfFarmFieldBase field, QVEntityTypeContainer source)
    {
        // First the objects in the scene go, then the matching records. Both sides also get the
        // new source; leaving one out would make field and record disagree.
        field.FarmSource_TryToDestroyAll();
        field.FarmProduce_TryToDestroyAll();
        field.FarmProduceBasket_TryToDestroyAll();
        field.DesignatedFarmSource_Set(source);
        var farm = CityRecord.StockFarmProduce;
        farm.FarmSource_SafelyRemoveAll(field.EntityID, false);
        farm.FarmProduce_RemoveAll(field.EntityID, false);
        farm.FarmProduceBasket_RemoveAll(field.EntityID, false);
        farm.DesignatedFarmSource_Set(field.EntityID, source.FarmSourceType, true);
    }

    /// <summary>Calls back only when the answer is yes. The message may name what it is about.</summary>
    static void _AskYesNo(string titleKey, string messageKey, string yesKey, Action onYes, string? about = null)
    {
        // If the pool gives no popup, onYes is not run, so a missing dialog never counts as
        // consent.
        if (Pool.PopupObject<QVPfUIAskYesNo>(QVObjectPoolItemType.QVPfUIAskYesNo, null) is not { } question) return;
        var texts = QVLocaleHandler.Instance;
        question.SetTitle(texts.GetLocalizedString(titleKey));
        question.SetMessage(texts.GetLocalizedString(messageKey, about));
        question.SetButtonTextYes(texts.GetLocalizedString(yesKey));
        question.SetButtonTextNo(texts.GetLocalizedString(QVLocaleHandler.TextCANCEL));
        question.ShowDialogBox(true, isYes =>
        {
            if (isYes) onYes();
        });
    }
}
