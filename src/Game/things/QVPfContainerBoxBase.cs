using System.Numerics;

namespace Game;

/// <summary>A delivery box: carried, opened, emptied, shelved and thrown away.</summary>
public partial class QVPfContainerBoxBase : QVPfInteractableObjectBase
{
    public enum QVContainerBoxClaimState { None = 0, ReservedByStaff = 1, HeldByPlayer = 2, HeldByStaff = 3 }

    /// <summary>How it lies in the player's hand and in the arms of the staff; turns in degrees.</summary>
    public Vector3 LocalOffsetPosInFrontOfCamera, LocalOffsetRotateInFrontOfCamera, StaffOffsetPos, StaffOffsetRotate;

    public QVContainerBoxClaimState ClaimState { get; protected set; }
    public bool IsHeld => IsHeldByPlayer || IsHeldByStaff;
    public bool IsHeldByPlayer => ClaimState == QVContainerBoxClaimState.HeldByPlayer;
    public bool IsHeldByStaff => ClaimState == QVContainerBoxClaimState.HeldByStaff;
    public bool IsReservedByStaff => ClaimState == QVContainerBoxClaimState.ReservedByStaff;
    /// <summary>Dropped or thrown, and has not touched anything yet.</summary>
    public bool IsFlying { get; set; }
    /// <summary>The place on a shelf where it stands.</summary>
    public QVPfBoxShelfStorageBase? BoxShelfStorageRef { get; set; }

    public bool TryReserveForStaff() => false;
    public void ReleaseReserveForStaff() { }

    /// <summary>Saves where it lies as soon as it has come to rest.</summary>
    public void StartTrackingTransform() { }
    public void StopTrackingTransform() { }

    public virtual bool HasCover() => false;
    public virtual bool IsBoxOpened() => false;
    public virtual void OpenBox(bool withAnimation) { }
    public virtual void CloseBox(bool withAnimation) { }
}
