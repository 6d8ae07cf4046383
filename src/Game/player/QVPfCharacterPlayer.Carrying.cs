/*
 * Handles a box from lifting to letting go: dropping, opening, closing, emptying into a silo,
 * throwing away and storing on a shelf. The held box lives in _playerInteractables; _TakeInHand
 * sets it and _ForgetHeldBox clears it, and both keep the item count label in step. Handlers check
 * the hands, and where needed the aimed target, and return quietly when these do not fit.
 * Afterwards they refresh the buttons if the choice of actions has changed, and some also write to
 * the city record or report to the current task.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A box in the hands.</summary>
public sealed partial class QVPfCharacterPlayer
{
    const float _dropForce = 300;
    // Metres before the player and above his feet: a box that is let go nearer would fall into him or into the ground.
    const float _nearestDrop = 0.7f, _lowestDrop = 0.15f;

    public float _durationPickupItem = 0.5f;
    /// <summary>The room before the player that must be free of walls to let a box go.</summary>
    public Vector3 _virtualBoxOffset = new(0, 1, 0.35f), _virtualBoxExtents = new(0.25f, 0.25f, 0.7f);

    // Also where the player himself gets through.
    static readonly int _whatStopsBoxes = 1 << TagName.LayerOf("LayerFence") | 1 << TagName.LayerOf(TagName.LayerIgnoreWithPlayer);

    /// <summary>
    /// Buffer for the overlap query in _IsBoxTooCloseToWall, kept so that a drop need not allocate
    /// a list.
    /// </summary>
    readonly List<Collider> _found = [];
    SceneObject? _parentHand;
    QVPfVRToolBox? _vrToolBox;
    QVPfUIContainerBoxItemCount? _uiContainerBoxItemCountOnHolding;

    /// <summary>Where held things hang, with the tools.</summary>
    public void SetParentHand(SceneObject? parentHand, QVPfVRToolBox? VRToolBox) => (_parentHand, _vrToolBox) = (parentHand, VRToolBox);

    public QVPfContainerBoxBase? GetHoldingContainerBox() => _playerInteractables.CurrentHoldingBox;

    void _HandleActionMenu_PickUp()
    {
        if (GetHoldingContainerBox() is not null || _playerInteractables.CurrentAimingTarget is not QVPfContainerBoxBase box || !box.CanPickUp(true)) return;
        Take(box);
        _Report(QVTaskType.QVType.Task_ContainerBox_PickUp, box.PeekItemTypeInBox());
        // The guiding line returns unless it leads to this very box, which the player now has.
        if (_tutorialDirectionToTarget?.GetTargetObject() != box) _tutorialDirectionToTarget?.SetCanShow(true);
        _NoteHint(QVTutorialID.TutorialID.PickUpContainerBox);
        ParentTask?.NotifyInteractableObjectPickedUp(box);
        RefreshActionMenusForExplorer();
    }

    internal void Take(QVPfContainerBoxBase box)
    {
        Audio.PlaySfxPickupBox();
        _TakeInHand(box);
        _playerInteractables.CurrentAimingTarget_Set(null);
        // The box hangs on the hand already, so this local move brings it to its own offset before
        // the camera within _durationPickupItem, 0.5 seconds unless changed.
        box.DO_LocalMove(null, 0, _durationPickupItem, true, box.LocalOffsetPosInFrontOfCamera, true, Maths.Euler(box.LocalOffsetRotateInFrontOfCamera), false, default);
    }

    /// <summary>From wherever the box is, a shelf included.</summary>
    void _TakeInHand(QVPfContainerBoxBase box)
    {
        Haptic.PlayShort();
        box.Lift(_parentHand, isByPlayer: true);
        box.SetObjectParent(_parentHand);
        _playerInteractables.CurrentHoldingBox_Set(box);
        _TryToCreateOrUpdateUIContainerBoxItemCountFor(box);
    }

    /// <summary>The hands are free again, and may lift what is still aimed at.</summary>
    void _ForgetHeldBox()
    {
        // Cleared first, because the refresh at the end reads the held box and would otherwise
        // offer its actions again.
        _playerInteractables.CurrentHoldingBox_Set(null);
        _TryToCreateOrUpdateUIContainerBoxItemCountFor(null);
        var aimed = _playerInteractables.CurrentAimingTarget;
        // The aim has entered this target already, and _OnAimTargetEnter does not run again while
        // it rests there, so watching for a hold is started here.
        if (aimed is not null && _CanHoldInteractable(aimed.EntityType)) _inputSimulator?.StartMonitoringHold();
        RefreshActionMenusForExplorer();
    }

    void _HandleActionMenu_Drop()
    {
        if (GetHoldingContainerBox() is not { } box) return;
        // A refused drop returns before anything is touched, so the box stays in the hands.
        if (_IsBoxTooCloseToWall())
        {
            Managers.Instance!.UtilShowInformMessageWithLocalizedKey("MessageCantDropBoxCloseWall", 1);
            return;
        }
        _tutorialDirectionToTarget?.SetCanShow(false);
        Audio.PlaySfxDropBox();
        Haptic.PlayShort();
        box.IsFlying = true;
        _DropInteractableItemTo(box, _GetDropForce());
        box.StartTrackingTransform();
        box.OnDrop(true);
        _ForgetHeldBox();
        ParentTask?.NotifyInteractableObjectDropped(box);
    }

    /// <summary>Where the player looks, and a little up and forward.</summary>
    Vector3 _GetDropForce() =>
        Maths.Normalised((_aim?.GetRay().Direction ?? Object.Forward) + (Object.Forward + Vector3.UnitY) / 2) * _dropForce;

    /// <summary>
    /// Places the thing in the world, then pushes it. Measured from the player, a box at height 0.1
    /// and 0.5 ahead is first moved to height 0.15 and 0.7 ahead.
    /// </summary>
    void _DropInteractableItemTo(QVPfEntityBase thing, Vector3 force)
    {
        var place = Object.ToLocal(thing.Position);
        // Half the box's depth is added to the ray and taken off again at a hit, so the box stops
        // that much short of the fence. A fence 0.6 metres away gives 0.6 minus that half, which
        // is less than _nearestDrop: the fence wins.
        float far = MathF.Max(place.Z, _nearestDrop), half = Goods.BoxSize.Z / 2;
        // He reaches over a fence, but must not let it go behind there.
        if (Physics.Ray(Object.Position + Vector3.UnitY, Object.Forward, far + half, out var fence, _whatStopsBoxes, triggers: false)) far = fence.Distance - half;
        thing.Position = Object.ToWorld(place with { Y = MathF.Max(place.Y, _lowestDrop), Z = far });
        thing.SetObjectParent(Stock.RootInteractableObject);
        thing.TryToSetInteractable(true);
        thing.EnableGravity(true);
        thing.AddForce(force);
    }

    /// <summary>
    /// Only colliders with the wall tag count, in a space that turns with the player. Fences are
    /// left to _DropInteractableItemTo, which shortens the distance instead of refusing.
    /// </summary>
    bool _IsBoxTooCloseToWall()
    {
        Physics.OverlapBox(Object.ToWorld(_virtualBoxOffset), _virtualBoxExtents, Object.Rotation, _found);
        return _found.Exists(static found => found.Object.Tag == TagName.TagWall);
    }

    internal void _HandleActionMenu_BoxOpen()
    {
        if (GetHoldingContainerBox() is not { } box) return;
        Audio.PlaySfxBoxOpened();
        box.OpenBox(true);
        _NoteHint(QVTutorialID.TutorialID.OpenContainerBox);
        CityRecord.StockContainerBox.SetIsOpened(box.EntityID, true, true);
        _Report(QVTaskType.QVType.Task_ContainerBox_Open, box.PeekItemTypeInBox());
        RefreshActionMenusForExplorer();
    }

    /// <summary>Furniture that floats before an open box goes back into it.</summary>
    void _HandleActionMenu_BoxClose()
    {
        if (GetHoldingContainerBox() is not { } box) return;
        box.CloseBox(true);
        _PutBack();
        CityRecord.StockContainerBox.SetIsOpened(box.EntityID, false, true);
        RefreshActionMenusForExplorer();
    }

    /// <summary>One unit flies into the silo; the button repeats it.</summary>
    void _HandleActionMenu_BoxPlaceItem()
    {
        // An empty box has no type and ends here; past this line type is set and has a value.
        if (GetHoldingContainerBox() is not { } box || _playerInteractables.CurrentAimingTarget is not QVPfFarmSiloBase silo || box.PeekItemTypeInBox() is var type && !type.HasValue()) return;
        // Room is asked for the kind of goods, not for the aimed silo. When there is none the
        // repeating button is stopped, or the message would come again with each repeat.
        if (!QVPfFarmSiloBase.HasRoomFor(type))
        {
            Managers.Instance!.UtilShowInformMessage_SiloIsFull(type);
            _uiActionMenusModeHandler?.ResetAllContinuousButtonWorking();
            return;
        }
        if (!silo.StoreFrom(box, ParentTask)) return;
        _TryToCreateOrUpdateUIContainerBoxItemCountFor(box);
        Audio.PlaySfxPlaceStock();
        Haptic.PlayShort();
        // Earlier units change just the count on the label; the last one changes what can be done
        // with the box, so the buttons are rebuilt then.
        if (box.IsBoxEmpty()) RefreshActionMenusForExplorer();
    }

    /// <summary>A box that still holds something goes only when more can be ordered.</summary>
    bool _MayThrowAway(QVPfContainerBoxBase box) => box.IsBoxEmpty() || ParentTask?.UIOrderButton_IsVisible() != false;

    /// <summary>Who may not hears what he still needs it for.</summary>
    void _HandleActionMenu_BoxThrowAway()
    {
        if (GetHoldingContainerBox() is not { } box || _playerInteractables.CurrentAimingTarget is not QVPfTrashCanBase can) return;
        // An empty box goes without a question. Otherwise _ThrowAway runs from the dialog's
        // answer, when the hands may hold something else, which is why it checks them again.
        if (box.IsBoxEmpty()) _ThrowAway(box, can);
        else if (_MayThrowAway(box))
            _AskYesNo(QVLocaleHandler.DiscardBoxConfirmTitle, QVLocaleHandler.DiscardBoxConfirmMessage, QVLocaleHandler.TextDiscard,
                () => _ThrowAway(box, can), QVLocaleHandler.Instance.NameOfEntityType(box.PeekItemTypeInBox()));
        else Managers.Instance!.UtilShowInformMessage(QVTaskType.DescriptionOfTask(Design.TaskInfo.TaskOf(Saves.PlayerTask.GetCurrentWorkingTaskIndex())));
    }

    void _ThrowAway(QVPfContainerBoxBase box, QVPfTrashCanBase can)
    {
        // The hands are compared first, so the record is asked to remove the box only while it is
        // still the one held. If the record refuses, nothing else is changed.
        if (GetHoldingContainerBox() != box || !CityRecord.StockContainerBox.RemoveBox(box.EntityID, true)) return;
        box.OnDrop(true);
        Stock.RemoveInteractableObject(box.EntityID, 0, false);
        _tutorialDirectionToTarget?.SetCanShow(false);
        Audio.PlaySfxTrashBox();
        can.ThrowEntity(box);
        _ForgetHeldBox();
        _Report(QVTaskType.QVType.Task_TrashEmptyContainerBox);
    }

    void _HandleActionMenu_BoxPlaceAtShelf()
    {
        if (GetHoldingContainerBox() is not { } box || _playerInteractables.CurrentAimingTarget is not QVPfBoxShelfStorageBase place) return;
        if (!place.Store(box, isByPlayer: true))
        {
            _Tell(QVLocaleHandler.TextNoSpace);
            return;
        }
        Audio.PlaySfxPlaceStock();
        _ForgetHeldBox();
    }

    /// <summary>Shows how much is in the box, or nothing without one.</summary>
    void _TryToCreateOrUpdateUIContainerBoxItemCountFor(QVPfContainerBoxBase? box)
    {
        if (box is null)
        {
            if (_uiContainerBoxItemCountOnHolding.IsAlive()) _uiContainerBoxItemCountOnHolding.DestroySelf();
            _uiContainerBoxItemCountOnHolding = null;
            return;
        }
        // Tested with IsAlive, not just for null, so a label destroyed elsewhere is replaced. A
        // living one is reused for the next box or count.
        if (!_uiContainerBoxItemCountOnHolding.IsAlive())
            _uiContainerBoxItemCountOnHolding = Pool.PopupObject<QVPfUIContainerBoxItemCount>(QVObjectPoolItemType.QVPfUIContainerBoxItemCount, Object);
        _uiContainerBoxItemCountOnHolding?.SetContentCount(box.PeekItemTypeInBox(), box.GetItemCountInBox(), box.EntityType.InteractableType);
    }

    /// <summary>Whether this harvest may go into the box; the player is told why not.</summary>
    static bool _CheckDeliverItemInBox(QVPfContainerBoxBase box, QVEntityTypeContainer designatedDeliverBoxtype, QVEntityTypeContainer produceType)
    {
        // A missing type is refused without a message. Next the kind of box is judged, then its
        // contents: an empty box of the right kind will do, a filled one only if its goods may lie
        // together with this harvest.
        if (!designatedDeliverBoxtype.HasValue() || !produceType.HasValue()) return false;
        string? refusal = box.EntityType != designatedDeliverBoxtype ? "CollectingBox_UseWoodenBox"
            : !box.IsBoxEmpty() && !QVEntityTypeContainer.CanStoreTogetherInContainerBox(box.PeekItemTypeInBox(), produceType) ? "CollectingBox_OnlyOneType"
            : null;
        if (refusal is not null) Managers.Instance!.UtilShowInformMessageWithLocalizedKey(refusal, 1);
        return refusal is null;
    }

    /// <summary>What an open box of furniture holds; none for everything else.</summary>
    QVEntityTypeContainer _GetInstallableFurnitureInContainerBox() =>
        GetHoldingContainerBox() is { } box && box.IsBoxOpened() && box.PeekItemTypeInBox() is var type && QVInteractableType.CanInstallInteractableTypeAtPlace(type) ? type : default;

    /// <summary>The player knows it by now.</summary>
    static void _NoteHint(QVTutorialID.TutorialID hint)
    {
        // The count goes from 0 to 1 here; once it is above 0, later calls leave it alone and save
        // nothing.
        if (Saves.Tutorial.GetTutorialShowCountForTutorialID(hint) == 0) Saves.Tutorial.AddTutorialShowCountForTutorialID(hint, 1, true);
    }
}
