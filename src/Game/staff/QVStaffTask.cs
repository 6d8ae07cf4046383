using Engine;

namespace Game;

/// <summary>A job that a role hands over to be done. Roles fill their tasks once and use them again, job after job.</summary>
public sealed partial class QVStaffTask
{
    public QVStaffTaskType TaskType;
    /// <summary>What is taken before the walk begins; without one nothing is.</summary>
    public QVIWorkTarget? Target;
    public QVStaffPointType OccupyPointType = QVStaffPointType.Working;
    public float RetryDelaySec = 0.5f, ArriveDistance = 0.2f;
    /// <summary>0 or less leaves it to the walker.</summary>
    public float MoveOverrideStoppingDistance = -1;
    public bool RotateOnArrival = true;

    /// <summary>False gives the job up at any moment.</summary>
    public Func<QVPfNPCStaffAgent, QVStaffContext, bool>? Preconditions;
    /// <summary>None means to work on the spot.</summary>
    public Func<QVPfNPCStaffAgent, QVStaffContext, SceneObject?>? GetMoveTarget;
    /// <summary>Called with the time since the last call until it answers true.</summary>
    public Func<QVPfNPCStaffAgent, float, QVStaffContext, bool>? Execute;
    public Action<QVPfNPCStaffAgent, QVStaffContext>? OnReserved, OnCompleted;
    /// <summary>Brings the world back to what a new attempt expects; gets the reason.</summary>
    public Action<QVPfNPCStaffAgent, QVStaffContext, string>? OnAborted;
}
