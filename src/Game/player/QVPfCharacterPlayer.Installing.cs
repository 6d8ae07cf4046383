/*
 * Takes an installable object from the hand to its place on the ground. _BeginPlacing puts it into
 * _playerInteractables, whether it comes out of a box, was chosen for a farm plot or was lifted
 * from where it stood. _UpdateForAimingForInstallableArea then picks the ground, and
 * _UpdateForPositionOfInstallableObject moves the thing there and shows whether it fits. Placing
 * judges the fit again, saves the record, and only then takes the item from the box or the price
 * from the player. _PutBack returns a moved thing or destroys a new one, and like placing it ends
 * in _ForgetInstallingObject.
 */
using System.Numerics;
using Engine;
using Mode = Game.QVPfInteractableObjectBase.QVRendererVisualMode;

namespace Game;

/// <summary>
/// Putting things up and moving them. The thing floats before the player, snaps onto the ground that he aims at and shows
/// whether it fits there. A new one comes out of an open box or is paid for when it stands.
/// </summary>
public sealed partial class QVPfCharacterPlayer
{
    /// <summary>Metres before the player while he aims at no ground that takes the thing.</summary>
    public float _furnitureDefaultDistance = 8;

    // Metres: so far away one still sees which ground is marked.
    const float _farthestMarkedGround = 20;

    /// <summary>
    /// Ground that takes the thing but lies beyond normal reach. The thing is shown on it as not
    /// fitting, and placing ignores it because that needs CurrentInstallableArea. Aiming sets at
    /// most one of the two.
    /// </summary>
    QVPfInstallableArea? _groundOutOfReach;

    public bool IsPlacing => _playerInteractables.CurrentInstallingObject is not null;

    /// <summary>None for a price means that it is paid or costs nothing.</summary>
    void _BeginPlacing(QVPfInstallableObjectBase thing, QVPriceCondition? price)
    {
        _playerInteractables.CurrentInstallingObject_Set(thing, price);
        thing.ShowAllStorages(false);
        // Stays true until the thing is placed or has glided back.
        thing.IsRelocating = true;
        thing.SetRenderVisualMode(Mode.IsNotInstallable);
        (_whyItDoesNotFit, _secondsWithoutFit) = (null, 0);
        QVPfUIWhatToDo.Instance?.HideWhatToDo(_hintFade);
        Stock.InstallArea_ShowFor(thing.EntityType.InteractableType);
    }

    /// <summary>
    /// Does nothing to the thing itself, so the caller must have placed, restored or destroyed it
    /// before.
    /// </summary>
    void _ForgetInstallingObject()
    {
        _playerInteractables.CurrentInstallingObject_Set(null, null);
        _playerInteractables.CurrentInstallableArea_Set(null);
        QVPfUIWhatToDo.Instance?.HideWhatToDo(_hintFade);
        Stock.InstallArea_Hide();
    }

    /// <summary>A new thing before the player, with an id of its own; false when there is no such thing.</summary>
    bool _TryToBeginPlacingNew(QVEntityTypeContainer type, QVPriceCondition? price)
    {
        if (Pool.PopupEntity<QVPfInstallableObjectBase>(type, Stock.RootInteractableObject) is not { } thing) return false;
        // Saving looks for a record by this id, and finding none is how _TryToSaveFurniture knows
        // a new thing.
        thing.EntityID = Saves.ID.GetNextCommonID();
        thing.RotationType = QVDirectionType.QVRotation.Rotation0;
        thing.Position = Object.Position + Object.Forward * _furnitureDefaultDistance;
        // No original position is snapped for it, and by just that placing and cancelling tell a
        // new thing from a moved one.
        _BeginPlacing(thing, price);
        RefreshActionMenusForExplorer();
        return true;
    }

    void _UpdateForAimingForInstallableArea()
    {
        if (_inputSimulator?.GetEnabled() != true) return;
        // An open box brings out its next piece whenever nothing is being placed, so after one is
        // put down another follows by itself. If the piece can't be made the box is closed, or
        // this would be tried again at each update.
        if (_playerInteractables.CurrentInstallingObject is null && _GetInstallableFurnitureInContainerBox() is var boxed && boxed.HasValue() && !_TryToBeginPlacingNew(boxed, null))
            _HandleActionMenu_BoxClose();
        QVPfInstallableArea? area = null;
        _groundOutOfReach = null;
        if (_playerInteractables.CurrentInstallingObject is { } thing)
        {
            var (type, halfSize) = (thing.EntityType.InteractableType, thing.GetInstallAreaBounds().HalfSize);
            area = _aim!.GetInstallableAreaToPlace(type, halfSize);
            // The longer search runs only when nothing within reach takes the thing.
            if (area is null) _groundOutOfReach = _aim.GetInstallableAreaToPlace(type, halfSize, _farthestMarkedGround);
        }
        else if (_playerInteractables.CurrentInstallableArea is not null) RefreshActionMenusForExplorer();
        _playerInteractables.CurrentInstallableArea_Set(area);
    }

    void _UpdateForPositionOfInstallableObject()
    {
        if (_playerInteractables.CurrentInstallingObject is not { } thing) return;
        if (Input.IsMouseHeld && Input.Wheel != 0) _TurnInstallingObject(Input.Wheel > 0);
        bool isFree = false;
        // _TryToPutAt must stand first in the condition: it moves the thing onto distant ground
        // too, though the second half then makes the answer false.
        if ((_playerInteractables.CurrentInstallableArea ?? _groundOutOfReach) is { } area)
            isFree = _TryToPutAt(thing, area, area.GetInstallablePointInWorld(true)) && _groundOutOfReach is null;
        else
        {
            // That was said of the last ground.
            _isInPeoplesWay = false;
            var halfSize = thing.GetInstallAreaBounds().HalfSize;
            thing.SetTargetPosition(_KeepOffPlayer(thing, _aim!.GetPlaceToStand(halfSize, _furnitureDefaultDistance), halfSize), true);
            thing.SetTargetRotation(QVDirectionType.RotationOf(Quaternion.Identity, thing.RotationType), false);
        }
        // He has walked into it, or it was about to glide through him.
        var (ground, way) = (thing.GetInstallAreaBounds(), thing.GetOffsetFromTargetPosition());
        // The bounds are shifted by the offset that still separates the thing from its target. If
        // the player is inside them, it jumps to the target instead of gliding on.
        if (_IsAroundPlayer(thing, new(ground.Low - way, ground.High - way))) thing.SyncTargetPositionAndRotation();
        thing.SetRenderVisualMode(isFree ? Mode.IsInstallable : Mode.IsNotInstallable);
        _TellWhyItDoesNotFit(thing, isFree);
        if (_uiActionMenusModeHandler?.Explore is not { } panel) return;
        panel.ShowWhetherItFits(isFree);
        // The tutorial hand is touched only if it points at the Place button, and it shows only
        // while a press would find the thing fitting.
        if (panel.GetCurrentActionMenuForTutorialHand() == QVActionMenuType.QVType.PlaceFurniture_Place) panel.ShowTutorialHandClick(isFree);
    }

    void _HandleActionMenu_Place_InstallableObject()
    {
        if (_playerInteractables.CurrentInstallingObject is not { } thing || _playerInteractables.CurrentInstallableArea is not { } area) return;
        var price = _playerInteractables.CurrentInstallingObjectPriceCondition;
        // A moved thing skips the check of the price, the box, the task report and the
        // achievement.
        bool isNew = !_playerInteractables.CurrentInstallingObject_IsOriginalPositionSnapped();
        if (isNew && price.IsValid() && !price.Util_IsAffordable(thing.EntityType, 1))
        {
            _ShowNotAffordableAndGuide(thing.EntityType, price);
            return;
        }
        area.LookRound(Object.Position);
        // The fit is judged anew at the press, not taken from the colour, which dates from the
        // last position update.
        if (!_IsInstallingObjectInstallable(thing, area) || _IsAroundPlayer(thing, thing.GetInstallAreaBounds()))
        {
            // Somebody may have put something down there meanwhile.
            _looked = default;
            Audio.PlaySfxFailedToPlaceFurniture();
            Haptic.PlayShort();
            return;
        }
        var field = thing as QVPfFarmFieldBase;
        // A field needs a farm plot as the parent of its ground. If that is missing or saving
        // fails, the thing stays in hand and nothing has been paid.
        if (!(field is null ? _TryToSaveFurniture(thing, area) : area.ParentZoneRef is QVPfZoneFarm plot && _TryToSaveField(plot, field))) return;

        // The saved pose is the target, and the thing may still be gliding towards it; this makes
        // the two agree.
        thing.SyncTargetPositionAndRotation();
        thing.SetFacilityOpened(true);
        // The item leaves the box first, and the box's saved stock follows only if a valid item
        // came out.
        if (GetHoldingContainerBox() is { } box && isNew && box.TryToPopupBoxItem().IsEntityValid()) CityRecord.StockContainerBox.PopupStockID(box.EntityID, true);
        // Things from a box and moved things carry no price, so nothing is charged for them.
        if (price.IsValid()) price.Util_Consume(thing.EntityType, 1);
        thing.SetRenderVisualMode(Mode.Normal);
        thing.ShowOutline(false, false);
        thing.ShowAllStorages(true);
        thing.IsRelocating = false;
        if (field is not null) Stock.FarmField_Register(field);
        else Stock.AddOrUpdateInstallableInventoryItem(thing, true, true);
        Audio.PlaySfxPlaceStock();
        // This clears the held thing and its price, so what follows relies on the locals taken at
        // the top.
        _ForgetInstallingObject();
        _TryToCreateOrUpdateUIContainerBoxItemCountFor(GetHoldingContainerBox());
        RefreshActionMenusForExplorer();
        if (!isNew) return;
        _Report(QVTaskType.QVType.Task_InstallFacility, thing.EntityType);
        Saves.Achievements.Util_TryToUpdate_ObjectInstalled(QVWorkedByType.ByPlayer, thing.EntityType, true, 1, true, true);
    }

    bool _TryToSaveFurniture(QVPfInstallableObjectBase thing, QVPfInstallableArea area)
    {
        // The former zone is read before info is filled, because info may be the old record
        // itself.
        var (old, zone) = (CityRecord.StockEtcInCity.StockOf(thing.EntityID), area.ParentZoneRef?.EntityType ?? default);
        var (hadZone, oldZone) = (old?.ParentZoneType.HasValue() == true, old?.ParentZoneType ?? default);
        var info = old ?? new QVDataTypeInteractableInfo { ItemID = thing.EntityID, SelfType = thing.EntityType };
        // A moved thing keeps its own count; a default below 0 sets none.
        if (old is null && Design.EntityWrapper.Util_GetDefaultProcessingQueueCount(thing.EntityType) is var slots and >= 0) info.ProcessingQueueCount = slots;
        (info.ParentZoneType, info.RotationType) = (zone, thing.RotationType);
        // The target pose is saved, since the thing may not have arrived there yet.
        info.TransformValue = new() { OriginalPosition = thing.GetTargetPosition(), OriginalRotation = thing.GetTargetRotation(), OriginalScale = thing.LocalScale };
        if (!CityRecord.StockEtcInCity.AddOrUpdateStock(info, false)) return false;
        if (QVInteractableType.IsTypeServingStation(thing.EntityType.InteractableType)) CityRecord.Pantry_Ensure(thing.EntityID, true);
        CityRecord.StockEtcInCity.Save();
        // Moving from one zone to another shifts the count; a thing whose record had no zone is
        // added like a new one.
        _CountInZone(thing.EntityType, hadZone, oldZone, zone);
        return true;
    }

    bool _TryToSaveField(QVPfZoneFarm plot, QVPfFarmFieldBase field)
    {
        var record = CityRecord.StockFarmProduce;
        // Both are read before the update below, which writes the new plot under the same id.
        var (isKnown, oldPlot) = (record.FarmField_IsExist(field.EntityID), record.FarmField_GetParentZoneType(field.EntityID));
        var pose = new QVTransformValue { OriginalPosition = field.GetTargetPosition(), OriginalRotation = field.GetTargetRotation() };
        if (!record.FarmField_AddOrUpdate(plot.EntityType, field.EntityID, field.EntityType.InteractableType, pose, field.RotationType, true)) return false;
        // It leaves the old plot before it joins the new one, so a move within one plot takes it
        // out and puts it in again.
        if (isKnown) Hub.City?.FarmZone_Get(oldPlot.InteractableType)?.RemoveFarmField(field.EntityID);
        plot.AddFarmField(field);
        _CountInZone(field.EntityType, isKnown, oldPlot, plot.EntityType);
        return true;
    }

    static void _CountInZone(QVEntityTypeContainer type, bool isMoved, QVEntityTypeContainer from, QVEntityTypeContainer to)
    {
        if (Hub.City is not { } city) return;
        if (isMoved) city.FarmZoneInstalledCountCache_Move(type, from, to);
        else city.FarmZoneInstalledCountCache_Add(type, to);
    }

    /// <summary>
    /// With a box in hand, cancelling means closing the box; otherwise the thing is put back.
    /// </summary>
    void _HandleActionMenu_Place_InstallableObject_Cancel()
    {
        if (GetHoldingContainerBox() is not null)
        {
            _HandleActionMenu_BoxClose();
            return;
        }
        _PutBack();
        RefreshActionMenusForExplorer();
    }

    /// <summary>What was moved glides back to where it stood; a new thing has never been there.</summary>
    void _PutBack()
    {
        if (_playerInteractables.CurrentInstallingObject is not { } thing) return;
        if (_playerInteractables.CurrentInstallingObject_IsOriginalPositionSnapped())
        {
            // People walk round it again only where it has arrived.
            _playerInteractables.CurrentInstallingObject_TryToRestore(() => thing.IsRelocating = false);
            thing.TryToSetInteractable(true);
            thing.ShowAllStorages(true);
            thing.SetRenderVisualMode(Mode.Normal);
        }
        else thing.DestroySelf();
        // This comes last, because the restore above works on the object still held in
        // _playerInteractables.
        _ForgetInstallingObject();
    }

    void _HandleActionMenu_Place_InstallableObject_RotateNormal() => _TurnInstallingObject(true);
    void _HandleActionMenu_Place_InstallableObject_RotateInverse() => _TurnInstallingObject(false);

    void _TurnInstallingObject(bool clockwise)
    {
        if (_playerInteractables.CurrentInstallingObject is not { } thing || !Design.EntityWrapper.IsRotatable(thing.EntityType)) return;
        if (clockwise) thing.RotateRotateType();
        else thing.RotateRotateInverseType();
    }

    /// <summary>
    /// Only a purchased plot opens the dialog. If the current task is to install a field, its type
    /// is passed along; a task for other furniture passes default.
    /// </summary>
    void _HandleActionMenu_Farm_ChooseFarmFieldToInstall()
    {
        if (_playerInteractables.CurrentAimingTarget is not QVPfZoneFarm plot || !CityRecord.GlobalItems.FarmZone_IsPurchased(plot.EntityType.InteractableType)) return;
        var wanted = Design.TaskInfo.TaskOf(Saves.PlayerTask.GetCurrentWorkingTaskIndex()) is { TaskType: QVTaskType.QVType.Task_InstallFacility } task ? task.TargetEntityType1 : default;
        Pool.PopupObject<QVPfUIQueryFarmFieldToInstall>(QVObjectPoolItemType.QVPfUIQueryFarmFieldToInstall, null)?.ShowDialogBox(true,
            QVInteractableType.IsTypeFarmField(wanted.InteractableType) ? wanted : default, (isChosen, type) =>
            {
                if (isChosen && type.HasValue()) _BuyAndPlace(type);
            });
    }

    void _BuyAndPlace(QVEntityTypeContainer type)
    {
        var price = Design.EntityWrapper.PriceConditionOf(type);
        // Without a price the comparison yields null, not false, so the thing goes straight to
        // placing. Nothing is paid here: the price travels with the thing and is checked again
        // when it is put down.
        if (price?.Util_IsAffordable(type, 1) == false) _ShowNotAffordableAndGuide(type, price);
        else _TryToBeginPlacingNew(type, price);
    }
}
