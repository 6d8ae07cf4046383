/*
 * Decides which actions the player is offered and carries out the one he picks.
 * _GetActionMenusForCurrentPlayerStatus builds the list from what he occupies, installs, holds and
 * aims at; RefreshActionMenusForExplorer hands it to the panel, and _OnTapObject takes the
 * first-hand action from a freshly built one. Chosen actions go through
 * _OnUIAction_Explorer_InvokeMenuActions to their handlers. The list is not stored, so code that
 * changes the hands, the aim or the aimed field has to refresh for the buttons to follow. A
 * pending tutorial action is looked at again in each refresh.
 */
using Engine;
using Act = Game.QVActionMenuType.QVType;

namespace Game;

/// <summary>What the player can do now, and what happens when he does it.</summary>
public sealed partial class QVPfCharacterPlayer
{
    // The action at whose button a hand shall point.
    Act _pendingTaskExplorerTutorialHand;

    /// <summary>What comes first gets the button: the place where he stands, what he places, what he holds, and then what he aims at.</summary>
    ActionMenus _GetActionMenusForCurrentPlayerStatus()
    {
        ActionMenus actions = [];
        var aimed = _playerInteractables.CurrentAimingTarget;
        var held = _playerInteractables.CurrentHoldingBox;
        // These three exclude one another: a player who occupies a counter is offered leaving it,
        // not the actions of a box he holds. The aimed thing's actions are appended after
        // whichever applied.
        if (IsOccupyingSomething()) actions.Add((Act.Entity_Unoccupy, default));
        else if (_playerInteractables.CurrentInstallingObject is not null) actions.Add((Act.PlaceFurniture_Place, default));
        else if (held?.GetActionMenusForHolding(aimed) is { Count: > 0 } withBox) actions.AddRange(withBox);
        if (aimed?.GetActionMenusForAimingTarget(_vrToolBox, held) is { } ofTarget) actions.AddRange(ofTarget);
        return actions;
    }

    /// <summary>Shows the buttons anew after something has changed.</summary>
    public void RefreshActionMenusForExplorer()
    {
        if (_uiActionMenusModeHandler?.Explore is not { } panel) return;
        var actions = _GetActionMenusForCurrentPlayerStatus();
        var placed = _playerInteractables.CurrentInstallingObject?.EntityType ?? default;
        panel.SetInteractableButtons(actions, true, Design.EntityWrapper.IsRotatable(placed),
            _playerInteractables.CurrentInstallingObject_IsOriginalPositionSnapped() && CanBeSold(placed));
        // The swap below changes just the local copy. With Farm_Place_FarmSource pending and a box
        // that must first be opened, the hand points at BoxOpen; the pending action stays, so a
        // refresh after the opening can point at placing.
        var (deed, held) = (_pendingTaskExplorerTutorialHand, GetHoldingContainerBox());
        if (deed is Act.Farm_Place_FarmSource or Act.BoxPlaceItem && held?.MustBeOpenedFor(_playerInteractables.CurrentAimingTarget) == true)
            deed = Act.BoxOpen;
        // The hand needs both: the action is among those offered, and the aimed place suits the
        // goal. BoxOpen has no case in _IsWrongPlaceFor and so passes that test.
        if (actions.Exists(offered => offered.Item1 == deed) && !_IsWrongPlaceFor(deed)) panel.ShowTutorialForActionMenu(deed);
    }

    /// <summary>
    /// A field takes its own kind of plants or animals, and no others once it is kept for one. Only the animal, the place or the kind
    /// of land that the goal means helps now.
    /// </summary>
    bool _IsWrongPlaceFor(Act deed) => deed switch
    {
        Act.Farm_Place_FarmSource => _playerInteractables.CurrentAimingTarget is not QVPfFarmFieldBase bed
            || GetHoldingContainerBox()?.PeekItemTypeInBox() is not { } source || !Design.EntityWrapper.CanPlaceInStorage(source, bed.EntityType)
            || bed.DesignatedFarmSource_Get() is var kept && kept.HasValue() && kept != source && !CityRecord.Util_HasWitheredFarmSource(bed.EntityID),
        Act.Farm_Animal_Slaughter => Design.TaskInfo.TaskOf(Saves.PlayerTask.GetCurrentWorkingTaskIndex())?.TargetEntityType1
            != _playerInteractables.CurrentAimingTarget?.EntityType,
        Act.Farm_FarmProcessUnit_Occupy or Act.Counter_Occupy or Act.MenuServeTable_Occupy =>
            ParentTask?.GuidedTo != _playerInteractables.CurrentAimingTarget,
        Act.Farm_Buy_Zone => ParentTask?.GuidedTo is QVPfZoneBase wanted && wanted.GetType() != _playerInteractables.CurrentAimingTarget?.GetType(),
        _ => false,
    };

    /// <summary>A hand points at the action's button whenever it is there and would do something.</summary>
    public void SetPendingTutorialForExplorerActionMenu(Act actionType)
    {
        // Setting an action draws nothing yet; the hand appears in the next refresh that offers
        // it. None takes the hand away at once.
        _pendingTaskExplorerTutorialHand = actionType;
        if (actionType == Act.None) _uiActionMenusModeHandler?.Explore?.TryToClearTutorialForActionMenu();
    }

    public void ClearPendingTutorialForExplorerActionMenu() => SetPendingTutorialForExplorerActionMenu(Act.None);

    /// <summary>A tap on the aimed thing does what the first hand's button would do.</summary>
    void _OnTapObject(QVPfEntityBase tapObject)
    {
        // While something is occupied or being placed a tap does nothing here, so leaving and
        // placing need their buttons.
        if (_automaticInputFlag || IsOccupyingSomething() || _playerInteractables.CurrentInstallingObject is not null) return;
        // The tap is translated the way the aim is: with seeds in the hands, a tap on the field's
        // sign counts as a tap on the field. Untranslated, the sign would not equal the target.
        if (_MeantBy(tapObject) != _playerInteractables.CurrentAimingTarget) return;
        // The list is built at the moment of the tap, so it fits the present hands and aim, not
        // those of the last refresh.
        var (action, param) = QVActionMenuType.FindFirstActionForActionButton(_GetActionMenusForCurrentPlayerStatus(), QVActionMenuType.QVActionButtonKind.FirstHand);
        // The button hears the held mouse by itself where it repeats.
        if (QVActionMenuType.CanUseContinuousClick(action) && Input.IsMouseHeld && Input.Device != InputDevice.Finger) return;
        _OnUIAction_Explorer_InvokeMenuActions(action, param);
        // None matches no case in the switch and makes no click either.
        if (action != Act.None && !QVActionMenuType.HasOwnSound(action)) Audio.PlaySfxButtonClick();
    }

    void _OnFarmFieldStatusChanged(IReadOnlySet<ulong> changedFarmFieldIDs)
    {
        // Changes to fields he is not aiming at cause no refresh, which spares rebuilding the
        // list.
        if (_AimedField is { } field && changedFarmFieldIDs.Contains(field.EntityID)) RefreshActionMenusForExplorer();
    }

    /// <summary>
    /// Without a ParentTask the report is dropped. The two types may be left out for tasks that
    /// need no detail.
    /// </summary>
    void _Report(QVTaskType.QVType task, QVEntityTypeContainer first = default, QVEntityTypeContainer second = default) =>
        ParentTask?.UserTask_ProcessComplete(task, first, second);

    void _OnUIAction_Explorer_InvokeMenuActions(Act type, QVActionMenuTypeParam param)
    {
        // There is no default branch: a type without a case does nothing and gives no error. A new
        // action needs a case here as well as a source that offers it.
        switch (type)
        {
            case Act.CommonPickUp: _HandleActionMenu_PickUp(); break;
            case Act.CommonDrop: _HandleActionMenu_Drop(); break;
            case Act.BoxOpen: _HandleActionMenu_BoxOpen(); break;
            case Act.BoxClose: _HandleActionMenu_BoxClose(); break;
            case Act.BoxPlaceItem: _HandleActionMenu_BoxPlaceItem(); break;
            case Act.BoxThrowAway: _HandleActionMenu_BoxThrowAway(); break;
            case Act.BoxPlaceAtShelf: _HandleActionMenu_BoxPlaceAtShelf(); break;

            case Act.PlaceFurniture_Place: _HandleActionMenu_Place_InstallableObject(); break;
            case Act.PlaceFurniture_RotateNormal: _HandleActionMenu_Place_InstallableObject_RotateNormal(); break;
            case Act.PlaceFurniture_RotateInverse: _HandleActionMenu_Place_InstallableObject_RotateInverse(); break;
            case Act.PlaceFurniture_Cancel: _HandleActionMenu_Place_InstallableObject_Cancel(); break;
            case Act.Furniture_Sell: _HandleActionMenu_Furniture_Sell(); break;
            case Act.Farm_Choose_FarmFieldToInstall: _HandleActionMenu_Farm_ChooseFarmFieldToInstall(); break;

            case Act.Counter_Occupy: _HandleActionMenu_CounterOccupy(); break;
            case Act.MenuServeTable_Occupy: _HandleActionMenu_MenuServeTableOccupy(); break;
            // Both actions share one handler, and this is the one case that passes param on.
            case Act.Farm_FarmProcessUnit_Occupy or Act.Store_Cooker_Occupy: _HandleActionMenu_Entity_Occupy(param); break;
            case Act.Farm_Animal_Cow_Milking: _HandleActionMenu_Cow_Milking(); break;
            case Act.Farm_FishingPoint_Occupy: _HandleActionMenu_Fishing_Occupy(); break;
            // The buttons differ by what is occupied, but the way out is the same method.
            case Act.Entity_Unoccupy or Act.Farm_Animal_Cow_Unoccupy or Act.Farm_FishingPoint_Unoccupy:
                TryToLeaveOccupiedEntity();
                break;

            case Act.MenuTag_SetPrice: _HandleActionMenu_MenuTag_SetPrice(); break;
            case Act.Trash_CleanUpTable: _HandleActionMenu_Trash_CleanUpTable(); break;
            case Act.TipBox_Collect: _HandleActionMenu_TipBox_Collect(); break;
            case Act.ServingStation_DiscardMenu: _HandleActionMenu_ServingStation_DiscardMenu(); break;
            case Act.Farm_FishingShop: _HandleActionMenu_FishingShop(); break;

            case Act.Farm_Buy_Zone: _HandleActionMenu_Farm_BuyZone(); break;
            case Act.Farm_Place_FarmSource: _HandleActionMenu_Place_FarmSource(); break;
            case Act.Farm_Crop_Watering or Act.Farm_Animal_Feed: _HandleActionMenu_Watering_Or_Feeding(); break;
            case Act.Farm_Crop_Fertilizing or Act.Farm_Animal_SpecialFeed: _HandleActionMenu_Fertilizing_Or_SpecialFeed(); break;
            case Act.Farm_Change_PlantingSource: _HandleActionMenu_Change_PlantingSource(); break;
            case Act.Farm_Harvest_CropOrFruit: _HandleActionMenu_Harvest_CropOrFruits(); break;
            case Act.Farm_Collect_FarmProduce: _HandleActionMenu_Collect_FarmProduce(); break;
            case Act.Farm_DigUp_CropOrFruits: _HandleActionMenu_DigUp_CropOrFruits(); break;
            case Act.Farm_Animal_Slaughter: _HandleActionMenu_Animal_Slaughter(); break;
        }
    }
}
