using System.Numerics;
using Engine;

namespace Game;

/// <summary>Somebody who works in the store: the body that walks, his trade, how he is hired and how fast he is.</summary>
public abstract class QVPfNPCStaffBase : QVPfNPCBase
{
    public QVStaffType.QVKind _staffRole;
    public QVPfStaffRemainedTime? _uiRemainedTime;
    public VirtualCamera? _cmFreeLookForPlayer;

    float _workSpeedMultiplier = 1, _moveSpeedMultiplier = 1;

    public QVStaffType.QVKind StaffRole => _staffRole;
    public QVStaffLocomotionState LocomotionState { get; protected set; }
    public QVStaffType.QVHiringStatus HiringStatus { get; set; }
    public QVTaskMyGameMain? ParentTask { get; set; }
    /// <summary>Where he appears in the morning and goes when he is done.</summary>
    public SceneObject? SpawnPointRef { get; private set; }
    public QVStaffReadyPoints? ReadyPointsRef { get; private set; }

    public bool IsStaffHired() =>
        HiringStatus is QVStaffType.QVHiringStatus.HiredPermanantly or QVStaffType.QVHiringStatus.HiredTemporarily;

    public void SetPointInfo(SceneObject? spawnPoint, QVStaffReadyPoints? readyPoints) =>
        (SpawnPointRef, ReadyPointsRef) = (spawnPoint, readyPoints);
    public void SetPosition(Vector3 position) => Position = position;
    public void SetAgentAvoidancePriority(int priority) { }
    public void EnableMovable(bool enable) { }

    public void SetActionSpeedMultiplier(float multiplier) => _workSpeedMultiplier = MathF.Max(multiplier, 0.01f);
    public float GetActionSpeedMultiplier() => _workSpeedMultiplier;
    public void SetMoveSpeedMultiplier(float multiplier) => _moveSpeedMultiplier = MathF.Max(multiplier, 0.01f);
    public float GetMoveSpeedMultiplier() => _moveSpeedMultiplier;

    public void ShowStaffOutline(bool show) { }
    public void SetStaffInteractable(bool on) { }
    public VirtualCamera? GetVirtualCameraForPlayer() => _cmFreeLookForPlayer;

    public virtual void StartWork() { }
    public virtual void StopWork() { }
    public virtual bool IsWorkStarted() => false;
    public virtual void GoHome() => StopWork();
    /// <summary>Steps back at once from the thing that the player wants to use.</summary>
    public virtual void YieldToPlayer() { }
    public virtual void TryToUnoccupySelf() { }
    public virtual void NotifyPaymentComplement() { }
}
