using Engine;

namespace Game;

/// <summary>A delivery box: the one that he is on the way to, and then the one in his arms.</summary>
public sealed partial class QVPfNPCStaffAgent
{
    QVPfContainerBoxBase? _claimedBox;

    /// <summary>None when somebody else has taken it meanwhile.</summary>
    public QVPfContainerBoxBase? Box => CarriedBox ?? (_claimedBox.IsAlive() && _claimedBox.ReservedFor == this ? _claimedBox : null);
    public QVPfContainerBoxBase? CarriedBox => Carried as QVPfContainerBoxBase;

    /// <summary>Where he takes it: before its shelf, or at the box itself.</summary>
    public SceneObject? BoxPoint => Box is not { } box ? null : box.BoxShelfStorageRef?.BoxShelfRef?.Occupier_GetStaffPoint(QVStaffPointType.Working) ?? box.Object;

    /// <summary>Nobody else of the staff goes for it now. The player still may.</summary>
    public bool TryToClaimBox(QVPfContainerBoxBase box)
    {
        if (box.ReservedFor != this && !box.TryReserveForStaff(this)) return false;
        _claimedBox = box;
        return true;
    }

    public bool PickUpBox()
    {
        if (CarriedBox is not null) return true;
        if (Box is not { } box || Carried is not null) return false;
        box.Lift(Object, isByPlayer: false);
        return TryToCarry(box);
    }

    /// <summary>On the ground before him, or free for others when he has not taken it yet.</summary>
    public void LeaveBox()
    {
        if (Box is not { } box) return;
        _claimedBox = null;
        if (CarriedBox is null)
        {
            box.ReleaseReserveForStaff();
            return;
        }
        _PutBoxAway(box);
        box.TryToSetInteractable(true);
        box.EnableGravity(true);
        box.IsFlying = true;
        // At once: the day may end before it lies still.
        CityRecord.StockContainerBox.SetTransformValue(box.EntityID, box.GetCurrentTransformValue() with { OriginalPosition = box.Position with { Y = Position.Y } }, true);
        box.StartTrackingTransform();
    }

    /// <summary>Also with all that is in it.</summary>
    public void ThrowBoxInto(QVPfTrashCanBase can)
    {
        if (CarriedBox is not { } box) return;
        CityRecord.StockContainerBox.RemoveBox(box.EntityID, true);
        _PutBoxAway(box);
        Stock.RemoveInteractableObject(box.EntityID, 0, false);
        can.ThrowEntity(box);
    }

    public bool StoreBoxIn(QVPfBoxShelfStorageBase place)
    {
        if (CarriedBox is not { } box || place.IsFull()) return false;
        _PutBoxAway(box);
        return place.Store(box, isByPlayer: false);
    }

    /// <summary>Also saves it.</summary>
    public void OpenBox()
    {
        if (CarriedBox is not { } box || !box.HasCover() || box.IsBoxOpened()) return;
        box.OpenBox(true);
        CityRecord.StockContainerBox.SetIsOpened(box.EntityID, true, true);
    }

    void _PutBoxAway(QVPfContainerBoxBase box)
    {
        PutAway(Stock.RootInteractableObject);
        box.OnDrop(false);
    }
}
