/*
 * Carries out the menu commands for harvesting, collecting into a box, digging up and slaughtering
 * whatever the player aims at. Each command reads the aiming target afresh and does nothing if it
 * has the wrong type. Collecting goes from the target to a ProduceSource, then to a type of
 * produce, then to a box with room for it. Digging up and slaughtering may ask first, so their
 * second half runs later and checks again that the field, cage or animal is still there.
 * Slaughtering is a routine kept in _slaughter, so that a new press does nothing while it runs.
 */
using Engine;
using static Game.QVEntityTypeContainer;

namespace Game;

/// <summary>Harvesting, collecting, digging up and slaughtering.</summary>
public sealed partial class QVPfCharacterPlayer
{
    // Of the cutting the player sees so much before the meat comes; without it there is a short wait.
    const float _slaughterPart = 0.75f, _slaughterWait = 0.375f;

    /// <summary>
    /// A finished routine stays here, so ask IsRunning and not whether it is null.
    /// </summary>
    Routine? _slaughter;

    void _HandleActionMenu_Harvest_CropOrFruits() => _TryToHarvest(_playerInteractables.CurrentAimingTarget as QVPfFarmFieldBase);

    /// <summary>
    /// Null, or a field whose Harvest does not return true, gives false, with no sound and no
    /// refresh of the menus.
    /// </summary>
    bool _TryToHarvest(QVPfFarmFieldBase? field)
    {
        if (field?.Harvest(QVWorkedByType.ByPlayer, ParentTask) != true) return false;
        if (QVInteractableType.IsTypeFarmFieldCrop(field.EntityType.InteractableType)) Audio.PlaySfxFarmingHarvestCrops();
        else Audio.PlaySfxFarmingHarvestFruits();
        RefreshActionMenusForExplorer();
        return true;
    }

    /// <summary>
    /// The first arm that fits wins, so the arm for pens must stay above the one for fields in
    /// general. A pen with no produce to peek at is returned with its basket; one that has some
    /// falls through to the plain field arm, without a basket.
    /// </summary>
    static ProduceSource? _SourceOf(QVPfEntityBase? target) => target switch
    {
        QVPfFarmProduceBasketBase { ParentEntityRef: QVPfFarmFieldBase field } basket => new(field, basket, null),
        QVPfFarmProduceBasketBase { ParentEntityRef: QVPfZoneFishing pier } basket => new(null, basket, pier),
        QVPfFarmProduceBase { ParentFarmFieldRef: { } field } => new(field, null, null),
        QVPfFarmFieldAnimal pen when pen.FarmProduce_Peek() is null => new(pen, pen.FarmProduceBasket_Get(), null),
        QVPfFarmFieldBase field => new(field, null, null),
        _ => null,
    };

    /// <summary>What lies there, or else what would after the harvest.</summary>
    static QVEntityTypeContainer _WhatToCollectFrom(ProduceSource source) =>
        source.Next is var next && next.HasValue() || source.Field is not QVPfFarmFieldCropAndFruitsBase bed ? next
            : bed.FarmSources_GetFullyGrown()?.Find(static plant => !plant.IsWithered()) is { } ripe ? Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(ripe.EntityType) : default;

    /// <summary>
    /// The checks come before the harvest, so a full box or one with other goods leaves the ripe
    /// plants standing. A box that was fetched on the way stays in his hand even if a later check
    /// ends the command.
    /// </summary>
    void _HandleActionMenu_Collect_FarmProduce()
    {
        if (_SourceOf(_playerInteractables.CurrentAimingTarget) is not { } source) return;
        var type = _WhatToCollectFrom(source);
        if (!type.HasValue())
        {
            _Tell(QVLocaleHandler.TextNoIngredientToCollect);
            return;
        }
        var boxType = QVEntityTypeContainerUtility.GetDeliveryBoxType(type);
        if (_playerInteractables.CurrentHoldingBox is { } held && !_CheckDeliverItemInBox(held, boxType, type)) return;
        if ((_playerInteractables.CurrentHoldingBox ?? _TakeBoxInHand(boxType)) is not { } box) return;
        // If such a box holds 8 units and 5 are inside, a room of 3 goes on to CollectInto.
        int room = Design.ContainerBox.UnitCountInBox(boxType.InteractableType) - box.GetItemCountInBox();
        if (room <= 0)
        {
            _Tell(QVLocaleHandler.TextContainerBoxFull);
            return;
        }
        var inside = box.PeekItemTypeInBox();
        // An empty box passes, because inside has no value then; a box for mixed goods skips the
        // comparison.
        if (!box.CanContainDifferentType() && inside.HasValue() && !CanStoreTogetherInContainerBox(inside, type))
        {
            _Tell(QVLocaleHandler.TextContainerBoxOnlySameType);
            return;
        }
        // Who comes with a crate cuts what is ripe right into it.
        if (!source.Next.HasValue()) _TryToHarvest(source.Field);
        source.CollectInto(box, room, Object, ParentTask);
        Audio.PlaySfxProduceGathered();
        _TryToCreateOrUpdateUIContainerBoxItemCountFor(box);
        RefreshActionMenusForExplorer();
    }

    /// <summary>An empty one that lies about close by, else a new one: they would pile up.</summary>
    QVPfContainerBoxBase? _TakeBoxInHand(QVEntityTypeContainer boxType)
    {
        if (_parentHand is not { } hand) return null;
        var old = Stock.ContainerBox_FindEmptyNear(boxType, GetPosition(), Define.MaxAimDistance);
        if ((old ?? Stock.CreateEmptyContainerBox(boxType, hand.Position, hand.Rotation)) is not { } box) return null;
        _TakeInHand(box);
        // A box from the ground takes _durationPickupItem to reach the hand; a new one was created
        // at the hand and needs no time.
        box.DO_LocalMove(null, 0, old is null ? 0 : _durationPickupItem, true, box.LocalOffsetPosInFrontOfCamera, true, Maths.Euler(box.LocalOffsetRotateInFrontOfCamera), false, default);
        return box;
    }

    /// <summary>
    /// Withered plants go first and without a question. With 2 withered among 6, the first press
    /// digs up those 2, and the next one asks about the other 4.
    /// </summary>
    void _HandleActionMenu_DigUp_CropOrFruits()
    {
        if (_playerInteractables.CurrentAimingTarget is not QVPfFarmFieldCropAndFruitsBase { EntityID: not 0 and var id } field) return;
        List<ulong> withered = [];
        if (CityRecord.Util_CollectWitheredFarmSourceIDs(id, withered, out var firstWithered) > 0)
        {
            _Process_DigUp_CropOrFruits(field, withered, firstWithered);
            return;
        }
        if (CityRecord.StockFarmProduce.FarmSource_GetAll(id) is not { Count: > 0 } healthy) return;
        // The ids are read from healthy when he agrees, not when he is asked.
        _AskYesNo(QVLocaleHandler.DigUpConfirmTitle, QVLocaleHandler.DigUpConfirmMessage, QVLocaleHandler.TextRemoveCrop,
            () => _Process_DigUp_CropOrFruits(field, [.. healthy.Keys], QVEntityTypeContainer.None));
    }

    void _Process_DigUp_CropOrFruits(QVPfFarmFieldBase field, List<ulong> sources, QVEntityTypeContainer witheredType)
    {
        // The field may have gone while the question was open.
        if (!field.IsAlive() || field.EntityID == 0) return;
        if (field.DigUp(sources, witheredType.HasValue(), QVWorkedByType.ByPlayer, ParentTask))
        {
            Audio.PlaySfxDigUpWitheredCrop();
            Managers.Instance!.Haptic.PlayShort();
        }
        RefreshActionMenusForExplorer();
    }

    void _HandleActionMenu_Animal_Slaughter()
    {
        if (_playerInteractables.CurrentAimingTarget is not QVPfFarmSourceAnimalBase { ParentFarmFieldRef: QVPfFarmFieldAnimal cage } animal) return;
        // A second press in haste means the same animal, not the one behind it.
        if (_slaughter is { IsRunning: true }) return;
        if (!animal.IsFullyGrown())
        {
            _Tell(QVLocaleHandler.TextCantSlaughterBabyAnimal);
            return;
        }
        // The id is taken before any question. Begin and the routine look it up in the cage and go
        // on only if it still leads to this same animal.
        ulong id = animal.EntityID;
        // At 0 the slaughter begins without a question; otherwise the question names what the
        // animal still gives.
        if (animal.StillGives is not 0 and var produce)
            _AskYesNo(QVLocaleHandler.SlaughterConfirmTitle, QVLocaleHandler.SlaughterConfirmMessage, QVLocaleHandler.TextYES, Begin,
                QVLocaleHandler.Instance.NameOfEntityType(produce));
        else Begin();

        void Begin()
        {
            if (cage.IsAlive() && cage.FarmSource_Get(id) == animal) _slaughter = StartRoutine(_Slaughter(cage, animal, id));
        }
    }

    IEnumerator<Wait> _Slaughter(QVPfFarmFieldAnimal cage, QVPfFarmSourceAnimalBase animal, ulong animalID)
    {
        // Work, indicator and interaction are switched off before the wait, so that they stay off
        // while the effect plays.
        animal.PauseWorking();
        animal.ShowSlaughterIndicator(false);
        animal.TryToSetInteractable(false);
        RefreshActionMenusForExplorer();
        float seconds = _slaughterWait;
        if (Pool.PopupObject<QVPfVisualEffectByAnimator>(QVObjectPoolItemType.QVPfVisualEffectSlaughterAnimal, null) is { } cutting)
        {
            cutting.Object.SetPose(animal.GetIndicatorPoint().Position, Object.Rotation);
            // An effect of 2 seconds brings the meat after 1.5; a length of 0 skips the wait.
            seconds = cutting.StartVisualEffect() * _slaughterPart;
        }
        if (seconds > 0) yield return Wait.Seconds(seconds);
        // The cage may have been sold, or the animal taken by the staff.
        if (!cage.IsAlive() || cage.FarmSource_Get(animalID) != animal) yield break;
        cage.Slaughter(animal, QVWorkedByType.ByPlayer, ParentTask);
        RefreshActionMenusForExplorer();
    }
}
