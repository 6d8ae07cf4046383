/*
 * Joins the role brain of one staff member to his body, his arms and his tools. The brain is
 * chosen once on creation; after that the base class calls _OnTick in frames where he is at work
 * and not waving, nodding, stepping back or going home. _OnTick passes the brain this agent, the
 * shared Context and the time gathered since its last turn. _ResetBrain clears brain, arms and
 * tools, and the base class runs it both when work starts and when it ends.
 */
using Engine;
using static Game.QVPfNPCBodyPointManager;
using static Game.QVStaffType;

namespace Game;

/// <summary>A hired person at work.</summary>
public sealed partial class QVPfNPCStaffAgent : QVPfNPCStaffBaseORV
{
    QVPfStaffToolObjectManager? _staffToolManager;
    QVStaffWorkState _lastTickWorkState;
    float _brainTickElapsed;

    public QVIStaffRoleBrain? Brain { get; private set; }
    public QVStaffContext Context { get; } = new();
    public bool IsWaitingForWork => WorkState == QVStaffWorkState.Execute && CurrentTask?.TaskType == QVStaffTaskType.WaitAtReadyPoint;

    protected override void OnCreate()
    {
        base.OnCreate();
        _staffToolManager = Object.GetBelow<QVPfStaffToolObjectManager>();
        // The role is read only here, so a later change of _staffRole leaves the old brain in
        // place. A role without a brain gives null: he can still be walked about, but decides
        // nothing.
        Brain = _CreateBrainForRole(_staffRole);
    }

    internal static QVIStaffRoleBrain? _CreateBrainForRole(QVKind role) => role switch
    {
        QVKind.Farmer => new QVStaffRole_FarmerBrain(),
        QVKind.RanchKeeper => new QVStaffRole_RanchKeeperBrain(),
        QVKind.Fisher => new QVStaffRole_FisherBrain(),
        QVKind.Hauler => new QVStaffRole_HaulerBrain(),
        QVKind.FoodProcessingWorker => new QVStaffRole_FoodProcessingWorkerBrain(),
        QVKind.Chef => new QVStaffRole_ChefBrain(),
        QVKind.Cashier => new QVStaffRole_CashierBrain(),
        QVKind.Server => new QVStaffRole_ServerBrain(),
        QVKind.Cleaner => new QVStaffRole_CleanerBrain(),
        _ => null,
    };

    // Who waits thinks less often, in seconds; the time in between is not lost.
    static float _TickIntervalOf(QVStaffWorkState state) => state switch
    {
        QVStaffWorkState.Idle or QVStaffWorkState.FindTask or QVStaffWorkState.RetryWait => 0.2f,
        QVStaffWorkState.ReserveTarget or QVStaffWorkState.Complete => 0.05f,
        _ => 0,
    };

    protected override void _OnTick(float dt)
    {
        // A new state starts from zero, so time spent waiting in the old one is not counted in it.
        if (WorkState != _lastTickWorkState) (_lastTickWorkState, _brainTickElapsed) = (WorkState, 0);
        _brainTickElapsed += dt;
        if (_brainTickElapsed < _TickIntervalOf(WorkState)) return;
        // The brain gets the whole gathered time, not the last frame. In Idle with frames of 0.06
        // s, three calls return early and the fourth passes on 0.24.
        dt = _brainTickElapsed;
        _brainTickElapsed = 0;
        Brain?.Tick(this, Context, dt);
    }

    protected override void _ResetBrain()
    {
        Brain?.ResetRuntimeState(this);
        LeaveBox();
        BodyPointManager?.Cleanup();
        _staffToolManager?.HideAllTools();
    }

    /// <summary>What he has in his arms.</summary>
    public QVPfTweenObjectBase? Carried => BodyPointManager?.PeekObject(QVBodyPointType.Waist);

    /// <summary>Takes it into his arms, which stay up until it is put away. False when there is something in them.</summary>
    public bool TryToCarry(QVPfTweenObjectBase thing)
    {
        // Comparing with true also catches a missing BodyPointManager; on failure the arms keep
        // their pose.
        if (BodyPointManager?.PushObject(QVBodyPointType.Waist, thing, withEffect: true) != true) return false;
        InvokeAnim(thing is QVPfContainerBoxBase ? QVNPCAnimType.Staff_Upper_Holding_Box : QVNPCAnimType.Staff_Upper_Holding_Tray);
        return true;
    }

    /// <summary>Gives what he carries to a new parent, where it stays as it is.</summary>
    public QVPfTweenObjectBase? PutAway(SceneObject? parent)
    {
        // The arms go down even when there was nothing to give, and the result is then null.
        InvokeAnim(QVNPCAnimType.Staff_Upper_None);
        return BodyPointManager?.PopupObject(QVBodyPointType.Waist, parent);
    }

    public void StaffTool_SetVisible(QVStaffToolType toolType, bool visible) => _staffToolManager?.ShowTool(toolType, visible);
    /// <summary>
    /// With no tool in hand this is false, even when asked for None.
    /// </summary>
    public bool StaffTool_IsToolVisible(QVStaffToolType toolType) => _staffToolManager?.IsToolVisible(toolType) ?? false;

    /// <summary>
    /// Reaches only the tool that shows now, so StaffTool_SetVisible has to come first; otherwise
    /// the call is dropped.
    /// </summary>
    public void StaffTool_RunVisual(QVPfVRToolBase.QVShowVisualType visualType, List<QVFarmProduceType.QVType>? fish,
        QVWorkedByType workedBy) =>
        _staffToolManager?.GetCurrentTool()?.RunVisual(visualType, fish, workedBy);
    public void StaffTool_Fishing_BindPoint(QVPfFishingPointBase? point) => _staffToolManager?.GetCurrentTool()?.BindFishingPoint(point);
    public void StaffTool_Fishing_ApplyTiming(QVPfVRToolFishingTimingData timing) =>
        _staffToolManager?.GetCurrentTool()?.ApplyFishingVisualTiming(timing);
}
