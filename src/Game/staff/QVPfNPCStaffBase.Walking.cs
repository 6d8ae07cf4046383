using System.Numerics;
using Engine;

namespace Game;

/// <summary>One walk at a time: a new one forgets the old, and each ends with a turn to what he came for.</summary>
public abstract partial class QVPfNPCStaffBase
{
    const float TurnSeconds = 0.2f, GroundReach = 0.25f, NearPoint = 0.25f, BesideThing = 0.8f;
    // Metres between the end of his way and his goal: so far something stands on it, or it is cut off altogether.
    const float Beside = 0.3f, CutOff = 1.25f;

    WalkAgent? _navAgent;
    StepsAside? _stepsAside;
    SceneObject? _destination, _lookAt;
    // From there to where he really stops.
    Vector3 _aside;
    bool _turnsOnArrival, _isTurning;
    float _moveElapsed;
    Quaternion _moveRotateBegin, _moveRotateEnd;

    public QVStaffLocomotionState LocomotionState { get; protected set; }

    public void SetPosition(Vector3 position) => AfxGlobal.NavMesh_SetAgentPosition(_navAgent, position, GroundReach);
    /// <summary>Not inside somebody who has come at the same moment.</summary>
    public void StandBesideOthers() => SetPosition(StepsAside.RoomNear(Position, _stepsAside));
    /// <summary>Of two who meet, the one with the higher number goes round.</summary>
    public void SetAgentAvoidancePriority(int priority) => _stepsAside?.Priority = priority;

    /// <summary>Measured along the ground.</summary>
    public bool IsNearTarget(SceneObject? target, float distance) =>
        target.IsAlive() && _AlongGround(target.Position - Position) <= MathF.Max(distance, 0.01f);

    static float _AlongGround(Vector3 way) => (way with { Y = 0 }).Length();

    /// <summary>The walk ends as Arrived or as Stuck. A stopping distance of 0 or less leads right to the destination.</summary>
    protected void _MoveStaffTo(SceneObject destination, bool lookForwardOnArrival, SceneObject? overrideLookAtTarget, float overrideStoppingDistance)
    {
        (_destination, _turnsOnArrival, _lookAt, _aside, _isTurning) = (destination, lookForwardOnArrival, overrideLookAtTarget, default, false);
        _navAgent?.StoppingDistance = MathF.Max(overrideStoppingDistance, 0);
        bool hasWay = _navAgent?.SetDestination(destination.Position) == true;
        LocomotionState = hasWay ? QVStaffLocomotionState.Moving : QVStaffLocomotionState.Stuck;
        InvokeAnim(hasWay ? QVNPCAnimType.Staff_Walk : QVNPCAnimType.Staff_IdleNormal);
    }

    /// <summary>
    /// For jobs that lead to several places: asked each time, it goes there once. True when he is there, false when there is
    /// no way, none while he walks.
    /// </summary>
    public bool? WalkTo(SceneObject destination)
    {
        bool isThing = destination.Get<QVPfEntityBase>() is not null;
        if (destination != _destination || LocomotionState == QVStaffLocomotionState.Idle)
        {
            if (IsNearTarget(destination, isThing ? BesideThing : NearPoint)) return true;
            _MoveStaffTo(destination, true, isThing ? destination : null, isThing ? BesideThing : -1);
        }
        return LocomotionState switch
        {
            QVStaffLocomotionState.Arrived => true,
            QVStaffLocomotionState.Stuck => false,
            _ => null,
        };
    }

    public void _StopStaff()
    {
        _navAgent?.ClearPath();
        (LocomotionState, _destination, _lookAt, _isTurning) = (QVStaffLocomotionState.Idle, null, null, false);
        InvokeAnim(QVNPCAnimType.Staff_IdleNormal);
    }

    protected void _UpdateForMove(float dt)
    {
        if (LocomotionState != QVStaffLocomotionState.Moving) return;
        if (!_isTurning)
        {
            if (!_GoesBesideOthers() && _navAgent is { IsPending: false, HasPath: false }) _EndWalk(_navAgent.StoppingDistance);
            return;
        }
        _moveElapsed += dt;
        Rotation = Quaternion.Slerp(_moveRotateBegin, _moveRotateEnd, MathF.Min(_moveElapsed / TurnSeconds, 1));
        if (_moveElapsed >= TurnSeconds) LocomotionState = QVStaffLocomotionState.Arrived;
    }

    /// <summary>Nobody else gets this place; at all others he stops beside who came first.</summary>
    protected virtual bool _IsHisAlone(SceneObject place) => false;

    bool _GoesBesideOthers()
    {
        if (!_destination.IsAlive() || _IsHisAlone(_destination)) return false;
        var place = _destination.Position + _aside;
        if (_stepsAside?.TryToGoBeside(ref place) != true) return false;
        _aside = place - _destination.Position;
        return true;
    }

    /// <summary>Who only waits leaves his place to whoever needs it, and stays beside it.</summary>
    public void MakeRoom()
    {
        if (LocomotionState == QVStaffLocomotionState.Moving || !_destination.IsAlive() || _stepsAside?.TryToMakeRoom(out var room) != true) return;
        (LocomotionState, _aside, _isTurning) = (QVStaffLocomotionState.Moving, room - _destination.Position, false);
        InvokeAnim(QVNPCAnimType.Staff_Walk);
    }

    void _EndWalk(float stoppingDistance)
    {
        InvokeAnim(QVNPCAnimType.Staff_IdleNormal);
        float left = _destination.IsAlive() ? _AlongGround(_destination.Position + _aside - Position) - stoppingDistance : float.MaxValue;
        if (left > CutOff)
        {
            LocomotionState = QVStaffLocomotionState.Stuck;
            return;
        }
        _TurnTo(_turnsOnArrival ? _FacingAtGoal(_destination!, isBeside: left > Beside || _aside != default) : Rotation);
    }

    void _TurnTo(Quaternion facing) =>
        (LocomotionState, _isTurning, _moveElapsed, _moveRotateBegin, _moveRotateEnd) = (QVStaffLocomotionState.Moving, true, 0, Rotation, facing);

    protected void _TurnTo(Vector3 place) => _TurnTo(_Towards(place));

    /// <summary>He is at that point already, but may look elsewhere.</summary>
    public void TurnAt(SceneObject point)
    {
        (_destination, _lookAt, _aside) = (point, null, default);
        _TurnTo(point.Rotation);
    }

    /// <summary>As the point says; from beside it he turns to the thing itself.</summary>
    Quaternion _FacingAtGoal(SceneObject destination, bool isBeside)
    {
        var thing = _lookAt ?? (isBeside ? destination.GetAbove<QVPfEntityBase>()?.Object : null);
        return thing is null ? destination.Rotation : _Towards(thing.Position);
    }

    Quaternion _Towards(Vector3 place)
    {
        var way = (place - Position) with { Y = 0 };
        return way.LengthSquared() > 0.0001f ? Maths.LookRotation(way) : Rotation;
    }
}
