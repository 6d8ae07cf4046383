/*
 * Keeps who has a claim on a box, whether its lid is open and which shelf place it stands on, and
 * offers the actions that fit. A box goes from free, or reserved by staff, to held through Lift,
 * which frees its shelf place and ends the watching for rest before OnPickUp sets the claim;
 * OnDrop makes it free again. The units themselves lie in _containerBoxSpace. Opening and closing
 * change the scene only, so callers write that to the city's record.
 */
using System.Numerics;
using Engine;
using static Game.QVInteractableType;
using Act = Game.QVActionMenuType.QVType;

namespace Game;

/// <summary>A delivery box: carried, opened, emptied, shelved and thrown away.</summary>
public partial class QVPfContainerBoxBase : QVPfInteractableObjectBase
{
    /// <summary>
    /// One value holds the whole claim, so a box cannot be reserved and held at once. A reservation
    /// does not count as held, which is why the player may still take such a box.
    /// </summary>
    public enum QVContainerBoxClaimState { None = 0, ReservedByStaff = 1, HeldByPlayer = 2, HeldByStaff = 3 }

    /// <summary>How it lies in the player's hand; the turn in degrees.</summary>
    public Vector3 LocalOffsetPosInFrontOfCamera, LocalOffsetRotateInFrontOfCamera;
    public bool _hideContentsOnClose = true;

    QVDoorBase[] _door = [];
    /// <summary>
    /// Not cleared when a reservation ends; read it through ReservedFor, which checks the state
    /// first.
    /// </summary>
    QVPfNPCStaffAgent? _claimedBy;
    bool _isBoxOpened;

    public QVContainerBoxClaimState ClaimState { get; private set; }
    public bool IsHeld => IsHeldByPlayer || IsHeldByStaff;
    public bool IsHeldByPlayer => ClaimState == QVContainerBoxClaimState.HeldByPlayer;
    public bool IsHeldByStaff => ClaimState == QVContainerBoxClaimState.HeldByStaff;
    /// <summary>Who of the staff is on the way to it.</summary>
    public QVPfNPCStaffAgent? ReservedFor => ClaimState == QVContainerBoxClaimState.ReservedByStaff ? _claimedBy : null;
    /// <summary>Dropped or thrown, and has not touched anything yet.</summary>
    public bool IsFlying { get; set; }
    /// <summary>The place on a shelf where it stands.</summary>
    public QVPfBoxShelfStorageBase? BoxShelfStorageRef { get; set; }

    protected override void _SetUp()
    {
        base._SetUp();
        _containerBoxSpace = Object.FindOwn("_containerBoxSpace")?.Get<QVPfContainerBoxSpace>();
        _door = [.. Object.FindOwnRow("_door").Select(static lid => lid.Get<QVDoorBase>()!)];
        _body = Object.FindOwn("Body")?.Get<MeshRenderer>();
        // CloseBox does nothing on a box that counts as closed. Set to open first, the call really
        // shuts the lids and hides the contents.
        _isBoxOpened = true;
        CloseBox(false);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        _containerBoxSpace?.Cleanup();
        Object.Get<QVPfContainerBoxEffect>()?.Cleanup();
        foreach (var lid in _door) lid.Cleanup();
        CloseBox(false);
        // Must come before the claim is reset, since IsHeldByPlayer is read from it.
        if (IsHeldByPlayer) Object.ShowInFront(false);
        (ClaimState, IsFlying, BoxShelfStorageRef) = (QVContainerBoxClaimState.None, false, null);
    }

    /// <summary>The player may take what the staff has only reserved. What stands on a shelf that is carried away is out of reach.</summary>
    public override bool CanPickUp(bool isByPlayer) => Object.IsActive && (isByPlayer ? !IsHeld : ClaimState == QVContainerBoxClaimState.None);

    public override void OnPickUp(bool isByPlayer)
    {
        ClaimState = isByPlayer ? QVContainerBoxClaimState.HeldByPlayer : QVContainerBoxClaimState.HeldByStaff;
        if (isByPlayer) Object.ShowInFront(true);
    }

    public override void OnDrop(bool isByPlayer)
    {
        if (IsHeldByPlayer) Object.ShowInFront(false);
        ClaimState = QVContainerBoxClaimState.None;
    }

    public bool TryReserveForStaff(QVPfNPCStaffAgent staff)
    {
        // Refuses a box with any claim on it, so a second call fails even for the same member of
        // staff.
        if (!CanPickUp(false)) return false;
        (ClaimState, _claimedBy) = (QVContainerBoxClaimState.ReservedByStaff, staff);
        return true;
    }

    public void ReleaseReserveForStaff()
    {
        // A held box keeps its claim, so a shelf can call this for each of its boxes without
        // checking.
        if (ClaimState == QVContainerBoxClaimState.ReservedByStaff) ClaimState = QVContainerBoxClaimState.None;
    }

    /// <summary>Off the ground or off its shelf, for whoever carries it now.</summary>
    public void Lift(SceneObject? carrier, bool isByPlayer)
    {
        // The carrier matters only for a box from a shelf: PopupBox hangs it there. A box from the
        // ground keeps its parent here, and attaching it is left to the caller.
        if (BoxShelfStorageRef is { } place)
        {
            place.PopupBox(carrier);
            BoxShelfStorageRef = null;
            CityRecord.BoxShelf.TryToRemoveBoxFromShelf(EntityID, true);
            // Or it would stand inside the shelf when the day ends in his hands.
            if (carrier is not null) CityRecord.StockContainerBox.SetTransformValue(EntityID, GetCurrentTransformValue() with { OriginalPosition = carrier.Position }, true);
        }
        TryToSetInteractable(false);
        EnableGravity(false);
        ShowOutline(false, false);
        // Otherwise OnFrame would go on watching the carried box and save a place wherever the
        // carrier stands still.
        StopTrackingTransform();
        OnPickUp(isByPlayer);
    }

    public virtual bool HasCover()
    {
        _VerifyAwake();
        return _door.Length > 0;
    }

    public virtual bool IsBoxOpened() => _isBoxOpened;

    /// <summary>The saved record is the caller's.</summary>
    public virtual void OpenBox(bool withAnimation)
    {
        _VerifyAwake();
        if (_isBoxOpened) return;
        foreach (var lid in _door) lid.OpenDoor(withAnimation);
        _isBoxOpened = true;
        _containerBoxSpace?.ShowObject(true);
    }

    public virtual void CloseBox(bool withAnimation)
    {
        _VerifyAwake();
        if (!_isBoxOpened) return;
        foreach (var lid in _door) lid.CloseDoor(withAnimation);
        // Hides the object only. The units stay in the list, so counting and peeking work on a
        // closed box too.
        if (_hideContentsOnClose) _containerBoxSpace?.ShowObject(false);
        _isBoxOpened = false;
    }

    /// <summary>Its contents belong there, but the lid is closed.</summary>
    public bool MustBeOpenedFor(QVPfEntityBase? target) =>
        target is not null && HasCover() && !IsBoxOpened() && Design.EntityWrapper.CanPlaceInStorage(PeekItemTypeInBox(), target.EntityType);

    /// <summary>
    /// Builds the list from what is aimed at and the state of the lid. A closed box aimed at a
    /// shelf place gives BoxPlaceAtShelf, BoxOpen and CommonDrop. With no target the type is
    /// default, which leaves the lid action, if there is a cover, and the drop.
    /// </summary>
    public override ActionMenus? GetActionMenusForHolding(QVPfEntityBase? aimingTarget)
    {
        ActionMenus actions = [];
        var target = aimingTarget?.EntityType ?? default;
        if (IsTypeBoxShelfStorage(target.InteractableType)) actions.Add((Act.BoxPlaceAtShelf, default));
        if (IsBoxOpened() && aimingTarget is not null)
        {
            if (IsTypeFarmField(target.InteractableType))
            {
                // Over a field a harvest crate only collects, even when empty, while another box
                // only places and needs something in it.
                if (IsTypeContainerBoxForFarmProduce(EntityType.InteractableType)) actions.Add((Act.Farm_Collect_FarmProduce, new(target)));
                else if (!IsBoxEmpty()) actions.Add((Act.Farm_Place_FarmSource, new(target)));
            }
            else if (Design.EntityWrapper.CanPlaceInStorage(PeekItemTypeInBox(), target)) actions.Add((Act.BoxPlaceItem, default));
        }
        if (HasCover()) actions.Add((IsBoxOpened() ? Act.BoxClose : Act.BoxOpen, default));
        actions.Add((IsTypeTrashCan(target.InteractableType) ? Act.BoxThrowAway : Act.CommonDrop, default));
        return actions;
    }

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        VRToolBox?.IsAnyToolActive() == true || holdingBox is not null || !CanPickUp(true) ? null : [(Act.CommonPickUp, default)];
}
