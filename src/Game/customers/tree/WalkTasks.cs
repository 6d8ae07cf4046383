/*
 * Two ways to bring somebody to a point. The first task lets a WalkAgent find the way, and helps
 * him when it finds none; the second moves him in a straight line by itself. Both copy the goal's
 * position in OnStart, so a goal that moves later is not followed, though its rotation is read
 * until the end. Each then has a second phase, marked by _isTurning, in which he turns as the
 * point does before the task succeeds. Both fail once the goal is gone.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Finds a way to a point, and looks there as the point does. Where anybody may stand, he stops beside who came first.</summary>
public sealed class QVBTMoveToTransform(Shared<SceneObject?> targetDestination, bool isForAnybody = false, WalkOptions? options = null) : TreeTask
{
    const float TurnDuration = 0.2f, Near = 0.01f;
    // Seconds until somebody who finds no way is helped, and how far the next ground may be.
    const float Patience = 3, RescueReach = 30;

    readonly WalkOptions _how = options ?? WalkOptions.Usual;
    WalkAgent? _agent;
    QVPfNPCBase? _npc;
    StepsAside? _stepsAside;
    Vector3 _destination, _glideFrom, _glideTo;
    Quaternion _turnFrom;
    float _turnDuration, _aside;
    /// <summary>
    /// Start of the present attempt to find a way, and later the start of the turn.
    /// </summary>
    double _since;
    bool _isOnWay, _isTurning;

    protected override void OnBuild() =>
        (_agent, _npc, _stepsAside) = (Object.Get<WalkAgent>(), Object.Get<QVPfNPCBase>(), Object.Get<StepsAside>());

    protected override void OnStart()
    {
        (_isOnWay, _isTurning, _since) = (false, false, Seconds);
        // Nothing is set up here without an agent or goal; the same test in OnTick then reports
        // the failure.
        if (_agent is null || targetDestination.Value is not { } target || !target.IsAlive()) return;
        (_agent.Enabled, _agent.StoppingDistance) = (true, _how.StopDistance);
        // Taken at his own height, so that a raised goal does not count as farther away.
        _destination = target.Position with { Y = Object.Position.Y };
        _SetOff();
    }

    protected override TaskResult OnTick()
    {
        // It has vanished on his way.
        if (_agent is null || targetDestination.Value is not { } target || !target.IsAlive()) return TaskResult.Failure;
        if (_isTurning) return _Turn(target);
        // Without a way he tries again on each tick. After 3 seconds the rescue changes the goal
        // first, and restarts the wait.
        if (!_isOnWay)
        {
            if (Seconds - _since > Patience) _Rescue(target);
            _SetOff();
        }
        else if (!(isForAnybody && _stepsAside?.TryToGoBeside(ref _destination) == true) && _agent is { IsPending: false, HasPath: false })
            _BeginToTurn(target);
        return TaskResult.Running;
    }

    void _SetOff()
    {
        // Somebody already there asks for no path and plays no walk. With a StopDistance of 0.5,
        // that means nearer than 0.51.
        bool isThere = Vector3.Distance(Object.Position, _destination) < Near + _how.StopDistance;
        _isOnWay = isThere || _agent!.SetDestination(_destination);
        if (_isOnWay && !isThere) _how.Animate(_npc, isWalking: true);
    }

    /// <summary>Puts him on the nearest ground, and his goal too when there is none around it.</summary>
    void _Rescue(SceneObject target)
    {
        if (!_agent!.IsOnSurface && Navigation.Nearest(Object.Position, RescueReach, out var ground)) _agent.Warp(ground);
        // With no ground near the goal, his own position becomes the goal, so the next _SetOff
        // counts him as arrived.
        if (!Navigation.Nearest(_destination, RescueReach, out var near)) near = Object.Position;
        Log.Write($"There is no ground at {MyHelper.NameWithRoot(target)}, {_destination}: {Object.Name} goes to {near}.");
        (_destination, _since) = (near, Seconds);
    }

    void _BeginToTurn(SceneObject target)
    {
        (_isTurning, _since, _turnFrom, _turnDuration, _aside) = (true, Seconds, Object.Rotation, TurnDuration, 0);
        if (_how.LookForwardRandomAngleRange is var range && range != default) _aside = RandomGenerator.Instance.GetRange(range.X, range.Y);
        if (!_how.PlaceInExactPosition) return;
        (_glideFrom, _glideTo) = (Object.Position, target.Position);
        if (_how.PlaceInExactPositionIgnoreY) _glideTo.Y = _glideFrom.Y;
        // The glide keeps his walking speed: 0.5 metres at 2 metres a second take 0.25 seconds.
        // With no speed, the usual turn time stays.
        if (_agent!.Speed > 0) _turnDuration = Vector3.Distance(_glideFrom, _glideTo) / _agent.Speed;
    }

    TaskResult _Turn(SceneObject target)
    {
        // A glide of no length has no duration; it counts as finished instead of dividing by zero.
        float part = _turnDuration > 0 ? MathF.Min((float)(Seconds - _since) / _turnDuration, 1) : 1;
        if (_how.LookForwardOnArrival) Object.Rotation = Maths.Blend(_turnFrom, target.Rotation * Maths.Euler(0, _aside, 0), part);
        if (_how.PlaceInExactPosition) Object.Position = Vector3.Lerp(_glideFrom, _glideTo, part);
        // With neither a turn nor a glide to show, there is nothing to wait for.
        if (part < 1 && (_how.LookForwardOnArrival || _how.PlaceInExactPosition)) return TaskResult.Running;
        _how.Animate(_npc, isWalking: false);
        // OnStart enables the agent again for the next walk.
        if (_how.DisableNavMeshAgentOnArrival) _agent!.Enabled = false;
        return TaskResult.Success;
    }
}

/// <summary>Straight to a point, also where nobody finds a way, such as between a table and its chair.</summary>
public sealed class QVBTMoveByTransform(Shared<SceneObject?> targetDestination, float moveSpeed, WalkOptions? options = null) : TreeTask
{
    const float TurnDuration = 0.2f, StopDistance = 0.05f;

    /// <summary>
    /// Of these, only the animations, StopDistance and LookForwardOnArrival have an effect here.
    /// </summary>
    readonly WalkOptions _how = options ?? WalkOptions.Usual;
    QVPfNPCBase? _npc;
    Vector3 _destination;
    Quaternion _turnFrom;
    double _before, _turnSince;
    bool _isTurning;

    protected override void OnBuild() => _npc = Object.Get<QVPfNPCBase>();

    protected override void OnStart()
    {
        (_isTurning, _before) = (false, Seconds);
        if (targetDestination.Value is not { } target || !target.IsAlive()) return;
        // Keeps the goal's height, so he can also move up or down.
        _destination = target.Position;
        _how.Animate(_npc, isWalking: true);
    }

    protected override TaskResult OnTick()
    {
        if (targetDestination.Value is not { } target || !target.IsAlive()) return TaskResult.Failure;
        if (!_isTurning)
        {
            _Step();
            if (Vector3.Distance(Object.Position, _destination) > MathF.Max(StopDistance, _how.StopDistance)) return TaskResult.Running;
            (_isTurning, _turnSince, _turnFrom) = (true, Seconds, Object.Rotation);
            return TaskResult.Running;
        }
        float part = (float)(Seconds - _turnSince) / TurnDuration;
        if (_how.LookForwardOnArrival) Object.Rotation = Maths.Blend(_turnFrom, target.Rotation, MathF.Min(part, 1));
        if (part < 1 && _how.LookForwardOnArrival) return TaskResult.Running;
        _how.Animate(_npc, isWalking: false);
        return TaskResult.Success;
    }

    void _Step()
    {
        var way = _destination - Object.Position;
        // Time since the last step sets its length: 1.5 metres a second over 0.1 seconds give 0.15
        // metres. If only 0.1 remain, he lands on the goal without passing it.
        float length = way.Length(), step = moveSpeed * (float)(Seconds - _before);
        _before = Seconds;
        Object.Position = step >= length ? _destination : Object.Position + way * (step / length);
        // Close to the goal, or straight above or below it, the level direction is too short to
        // turn by, and he keeps his rotation.
        if ((way with { Y = 0 }).Length() > StopDistance) Object.Rotation = Maths.LookRotation(way with { Y = 0 });
    }
}
