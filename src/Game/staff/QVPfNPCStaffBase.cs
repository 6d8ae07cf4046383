using Engine;
using static Game.QVStaffType;

namespace Game;

/// <summary>Somebody who works in the store: the body that walks, his trade, how he is hired and how fast he is.</summary>
public abstract partial class QVPfNPCStaffBase : QVPfNPCBase
{
    public QVKind _staffRole;

    QVAnimStaff? _anim;
    QVPfStaffRemainedTime? _uiRemainedTime;
    Collider? _collider;
    QVNPCAnimType _movement, _arms;
    float _workSpeedMultiplier = 1, _moveSpeedMultiplier = 1;
    bool _isWorkStarted;

    public QVKind StaffRole => _staffRole;
    public QVTaskMyGameMain? ParentTask { get; set; }
    /// <summary>Where he appears in the morning and goes when he is done.</summary>
    public SceneObject? SpawnPointRef { get; private set; }
    public QVStaffReadyPoints? ReadyPointsRef { get; private set; }

    public QVHiringStatus HiringStatus
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value == QVHiringStatus.JobSeeking) InvokeAnim(QVNPCAnimType.Staff_Common_IdleReadyToHire);
            _UpdateVisualHiringStatus();
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (_anim, _navAgent, _stepsAside) = (Object.Get<QVAnimStaff>(), Object.Get<WalkAgent>(), Object.Get<StepsAside>());
        _collider = Object.Get<Collider>();
        _uiRemainedTime = Object.FindOwn("_uiRemainedTime")?.Get<QVPfStaffRemainedTime>();
        _UpdateVisualHiringStatus();
    }

    public bool IsStaffHired() => HiringStatus is QVHiringStatus.HiredPermanantly or QVHiringStatus.HiredTemporarily;

    /// <summary>Only who looks for a job can be aimed at; only who was hired for some hours has a countdown.</summary>
    void _UpdateVisualHiringStatus()
    {
        SetStaffInteractable(HiringStatus == QVHiringStatus.JobSeeking);
        bool counts = HiringStatus == QVHiringStatus.HiredTemporarily;
        if (counts) _uiRemainedTime?.SetStaffWorkingTimeInfo(Saves.Staff.GetHiredStartGameTime(NPC_ID), Saves.Staff.GetTemporarilyStaffHiredDuration(NPC_ID));
        _uiRemainedTime?.ShowObject(counts);
    }

    public void SetPointInfo(SceneObject? spawnPoint, QVStaffReadyPoints? readyPoints) =>
        (SpawnPointRef, ReadyPointsRef) = (spawnPoint, readyPoints);

    /// <summary>The speed of his hands; his movements keep up with it.</summary>
    public void SetActionSpeedMultiplier(float multiplier)
    {
        _workSpeedMultiplier = MathF.Max(multiplier, 0.01f);
        _anim?.AnimSetSpeed(QVNPCAnimType.Staff_Chef_Work, _workSpeedMultiplier);
    }

    public float GetActionSpeedMultiplier() => _workSpeedMultiplier;

    public void SetMoveSpeedMultiplier(float multiplier)
    {
        _moveSpeedMultiplier = MathF.Max(multiplier, 0.01f);
        _navAgent?.Speed = Design.StaffInfo.GetStaffBaseMoveSpeed(_staffRole) * _moveSpeedMultiplier;
    }

    /// <summary>Body and arms each remember what they do, so it may be asked for in every frame.</summary>
    public override void InvokeAnim(QVNPCAnimType animType)
    {
        ref var last = ref _movement;
        if (animType >= QVNPCAnimType.Staff_Upper_None) last = ref _arms;
        if (last == animType) return;
        last = animType;
        _anim?.InvokeAnim(animType);
        if (_isWorkStarted) Audio.PlaySfxStaffWork(animType, Position);
    }

    protected void _Nod() => _anim?.Nod();

    public void SetStaffInteractable(bool on) => _collider?.Enabled = on;

    public virtual void StartWork() => _isWorkStarted = true;

    public virtual void StopWork()
    {
        TryToUnoccupySelf();
        _isWorkStarted = false;
    }

    public bool IsWorkStarted() => _isWorkStarted;
    /// <summary>Steps back at once from the thing that the player wants to use.</summary>
    public virtual void YieldToPlayer() { }
    public virtual void TryToUnoccupySelf() { }

    public override void Cleanup()
    {
        _StopStaff();
        HiringStatus = QVHiringStatus.None;
        ParentTask = null;
        SetActionSpeedMultiplier(1);
        SetMoveSpeedMultiplier(1);
        (_isWorkStarted, _movement, _arms) = (false, QVNPCAnimType.None, QVNPCAnimType.None);
        base.Cleanup();
    }
}
