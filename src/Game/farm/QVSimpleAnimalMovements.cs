/*
 * Moves one animal through a small state machine inside a rectangular pen. StartWorkingInPen sets
 * the pen, the floor and the first delay; until then OnFrame only feeds the animation. In each
 * working frame _Live chooses the state, _Wander or _Brake sets the speed, and _Move turns
 * direction and speed into one step of the character controller, with the fall and the way back
 * from the fence added. Idle leads to looking around or to wandering, and both lead back to idle.
 * An animal outside its pen is sent wandering from any of these three.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Lets an animal stroll about in its pen: it keeps off the walls and the others, and comes back when it got out.</summary>
public sealed class QVSimpleAnimalMovements : Component
{
    public enum QVAnimalState { None = 0, ReadyToWork = 1, Idle = 2, Wander = 3, LookAround = 4 }

    const float _accel = 6, _turnSpeed = 6, _reachDist = 0.25f, _lookAhead = 0.6f, _avoidStrength = 1.3f, _lookAroundChance = 0.35f;
    const float _separationStrength = 2, _maxSeparationForce = 2.5f;
    const int _tries = 12;
    // Of its length.
    const float _width = 0.45f;
    // Metres a second.
    const float _fallSpeed = 9.81f;
    // Metres over its floor at which it stands on it.
    const float _onFloor = 0.01f;

    // Seconds, from the shortest to the longest.
    public Vector2 _idleTime = new(2, 5), _lookTime = new(1, 2), _wanderTime = new(1, 3), _wanderTimeForRecovery = new(0.6f, 1.2f);
    /// <summary>Metres a second.</summary>
    public float _speed = 1;
    /// <summary>Metres: how far it goes at once, what its middle keeps to a fence before its nose or behind its tail, and to the others.</summary>
    public float _wanderRadius = 2, _wallMargine = 0.25f, _separationRadius = 0.6f;
    public int _obstacleMask, _animalMask;

    /// <summary>
    /// Shared by _IsFree and _AwayFromOthers; each reads it right after its own query, so nothing
    /// may be kept in it between calls.
    /// </summary>
    readonly List<Collider> _separationColliders = new(32);
    CharacterController? _chareacterController;
    QVAnimationAnimals? _animControl;
    bool _isWorking, _isPaused;
    float _yFloor, _curSpeed;
    Bounds _penBounds;
    QVAnimalState _state;
    /// <summary>
    /// A moment on the clock of Time.Seconds, not a duration.
    /// </summary>
    double _stateEndTime;
    Vector3 _target, _moveDir;

    protected override void OnCreate() => (_chareacterController, _animControl) = (Object.Get<CharacterController>(), Object.Get<QVAnimationAnimals>());

    /// <summary>After a delay, so that it can land first.</summary>
    public void StartWorkingInPen(Bounds penBound, float cageFloorY, float delay)
    {
        // A second start while it works changes neither pen nor delay; a new pen goes through
        // ResetWorkingPen.
        if (_isWorking) return;
        (_isWorking, _penBounds, _yFloor, _moveDir) = (true, penBound, cageFloorY, Object.Forward);
        // OnFrame skips _Live as long as the state is None, so this is what sets the animal going.
        _Enter(QVAnimalState.ReadyToWork, delay);
        _animControl?.Cleanup();
    }

    public void ResetWorkingPen(Bounds penBound, float cageFloorY)
    {
        // The goal in hand is not touched. One that now lies outside is dropped early only when
        // the animal is outside too; otherwise it holds until the stroll ends.
        if (_isWorking) (_penBounds, _yFloor) = (penBound, cageFloorY);
    }

    /// <summary>
    /// The state and its end time stay as they are. A state whose time runs out during the pause
    /// therefore ends on the first frame after resuming.
    /// </summary>
    public void PauseWorking()
    {
        (_isPaused, _curSpeed) = (true, 0);
        _animControl?.NotifyPause();
    }

    public void ResumeWorking()
    {
        _isPaused = false;
        _animControl?.NotifyResume();
    }

    public void StopWorking()
    {
        (_isWorking, _isPaused, _state, _curSpeed) = (false, false, QVAnimalState.None, 0);
        _animControl?.Cleanup();
    }

    void _Enter(QVAnimalState state, float seconds) => (_state, _stateEndTime) = (state, Time.Seconds + seconds);
    static float _Between(Vector2 range) => RandomGenerator.Instance.GetRange(range.X, range.Y);

    void _EnterIdle()
    {
        _Enter(QVAnimalState.Idle, _Between(_idleTime));
        _animControl?.NotifyEnterIdle(true);
    }

    void _EnterWander(Vector2 time)
    {
        _target = _PickNearbyTarget();
        _Enter(QVAnimalState.Wander, _Between(time));
    }

    protected override void OnFrame()
    {
        float dt = Time.Delta;
        if (_chareacterController is { IsRunning: true } && _isWorking && !_isPaused && _state != QVAnimalState.None) _Live(dt);
        // Called also while paused or stopped, when _curSpeed is 0, so that the animation still
        // learns of the halt.
        _animControl?.UpdateLocomotionSpeed(_curSpeed, _isWorking, _isPaused, dt);
    }

    void _Live(float dt)
    {
        bool isOver = Time.Seconds >= _stateEndTime;
        // During the delay _Move is not reached, so nothing here moves the animal, neither walk
        // nor fall nor the push from the fence.
        if (_state == QVAnimalState.ReadyToWork)
        {
            if (isOver) _EnterIdle();
            return;
        }
        // Once on its way back it keeps to its goal.
        if (!_IsInPen(Object.Position) && (_state != QVAnimalState.Wander || isOver || !_IsInPen(_target))) _EnterWander(_wanderTimeForRecovery);
        switch (_state)
        {
            case QVAnimalState.Wander:
                _Wander(dt);
                // Within 0.25 m as seen from above is near enough. The time limit ends a stroll
                // whose goal cannot be reached.
                if (isOver || _Flat(_target - Object.Position).Length() <= _reachDist) _EnterIdle();
                break;
            case QVAnimalState.LookAround:
                _Brake(dt);
                // The rate of turning follows a sine with a period of 2π / 1.2, about 5.2 seconds,
                // so the gaze swings to one side and back.
                _moveDir = Vector3.Transform(_moveDir, Maths.Euler(0, MathF.Sin((float)Time.Seconds * 1.2f) * 30 * dt, 0));
                // _Move turns the body only while the animal walks, so one that stands has to be
                // turned here.
                Object.Rotation = Maths.BlendOnSphere(Object.Rotation, Maths.LookRotation(_moveDir), 2 * dt);
                if (isOver) _EnterIdle();
                break;
            // Only Idle gets here: OnFrame holds back None, and ReadyToWork has returned above.
            default:
                _Brake(dt);
                if (!isOver) break;
                if (RandomGenerator.Instance.value < _lookAroundChance) _Enter(QVAnimalState.LookAround, _Between(_lookTime));
                else _EnterWander(_wanderTime);
                break;
        }
        _Move(dt);
    }

    void _Brake(float dt) => _curSpeed = MathF.Max(_curSpeed - _accel * dt, 0);

    void _Move(float dt)
    {
        // A steady fall that gathers no speed: at a dt of 0.02 it is 0.196 m a frame. Within 0.01
        // m of the floor it counts as standing.
        float fall = Object.Position.Y > _yFloor + _onFloor ? -_fallSpeed * dt : 0;
        // Who turns round at the fence steps back from it.
        var back = _WithinFence(Object.Position, Object.Forward) - Object.Position;
        // One that stands still, on the floor and clear of the fence, needs no step. The limit is
        // compared with a square, so 0.0001 means 0.01 m.
        if (fall == 0 && _curSpeed == 0 && back.LengthSquared() < 0.0001f) return;
        // Capped at one frame's walk, so that an animal outside is drawn in at _speed and does not
        // jump to the fence.
        if (back.Length() > _speed * dt) back = Maths.Normalised(back) * (_speed * dt);
        _chareacterController!.Move(_moveDir * (_curSpeed * dt) + back + new Vector3(0, fall, 0));
        if (_curSpeed > 0.05f) Object.Rotation = Maths.BlendOnSphere(Object.Rotation, Maths.LookRotation(_moveDir), _turnSpeed * dt);
    }

    bool _IsInPen(Vector3 place) => IsIn(_penBounds, place);

    /// <summary>As seen from above.</summary>
    public static bool IsIn(Bounds pen, Vector3 place) => place.X >= pen.Low.X && place.X <= pen.High.X && place.Z >= pen.Low.Z && place.Z <= pen.High.Z;

    /// <summary>The nearest place where neither nose nor tail sticks out of the pen while it looks that way.</summary>
    Vector3 _WithinFence(Vector3 place, Vector3 way)
    {
        // The room it needs along each axis depends on where it looks. Facing along X with a
        // margin of 0.25 it keeps 0.25 m in X and 0.25 * 0.45 = 0.1125 m in Z. The signs are
        // dropped because nose and tail need the same room.
        var (x, z) = (MathF.Abs(way.X), MathF.Abs(way.Z));
        return place with
        {
            X = Within(place.X, _penBounds.Low.X, _penBounds.High.X, _wallMargine * (x + z * _width)),
            Z = Within(place.Z, _penBounds.Low.Z, _penBounds.High.Z, _wallMargine * (z + x * _width)),
        };

        // With low 0, high 1 and half 0.25 a place at 0.1 becomes 0.25. A pen too narrow for both
        // margins gives its middle, as Math.Clamp throws when the lower bound is above the upper.
        static float Within(float at, float low, float high, float half) =>
            high - low > 2 * half ? Math.Clamp(at, low + half, high - half) : (low + high) / 2;
    }

    Vector3 _PickNearbyTarget()
    {
        var random = RandomGenerator.Instance;
        // _WithinFence draws each throw into the pen, so an animal that got out gets a goal just
        // inside the fence. The first six throws must also be free of others, the last six need
        // not be.
        for (int i = 0; i < _tries; i++)
        {
            // Even over the disc.
            float turn = random.value * MathF.Tau, far = _wanderRadius * MathF.Sqrt(random.value);
            var (sin, cos) = MathF.SinCos(turn);
            var way = new Vector3(sin, 0, cos);
            var goal = _WithinFence(Object.Position + way * far, way) with { Y = _yFloor };
            // Where another one stands only when there is no better place.
            if (_IsInPen(goal) && (i >= _tries / 2 || _IsFree(goal))) return goal;
        }
        return _penBounds.Centre with { Y = _yFloor };
    }

    bool _IsFree(Vector3 place)
    {
        Physics.OverlapSphere(place, _separationRadius, _separationColliders, _animalMask, triggers: false);
        // Its own colliders can be among those found and must not count, or the animal would bar
        // itself from places close by.
        foreach (var other in _separationColliders)
            if (!other.Object.IsWithin(Object)) return false;
        return true;
    }

    static Vector3 _Flat(Vector3 way) => way with { Y = 0 };

    void _Wander(float dt)
    {
        // On top of its goal there is no direction left to normalise, so it goes straight on.
        var desired = Maths.Normalised(_Flat(_target - Object.Position) is var way && way.LengthSquared() < 0.0001f ? _Flat(Object.Forward) : way);
        // Three pulls add up: the goal with 1, a wall ahead with 1.3 and the others with up to 2,
        // so close company can outweigh the goal.
        var steering = desired + _AlongWall(desired) * _avoidStrength + _AwayFromOthers();
        // Pulls that cancel each other out leave no direction; then the goal alone decides.
        if (steering.LengthSquared() < 0.0001f) steering = desired;
        // By the angle, which has an answer also for the opposite direction.
        float heading = Maths.Heading(_moveDir), turn = Maths.DeltaAngle(heading, Maths.Heading(steering));
        // Each frame takes a part of the angle that is left: at a dt of 0.02 it is 0.12, so a
        // difference of 50 shrinks to 44. The clamp keeps a long frame from overshooting. Built
        // from the heading alone, _moveDir stays level and of length 1.
        _moveDir = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, heading + turn * Math.Clamp(_turnSpeed * dt, 0, 1), 0));
        _curSpeed = MathF.Min(_curSpeed + _accel * dt, _speed);
    }

    /// <summary>
    /// Pulls along the wall, at a right angle to its normal, and not back from it. The side follows
    /// from the normal alone: one of (0, 0, -1) gives (-1, 0, 0), from whatever angle the animal
    /// comes.
    /// </summary>
    Vector3 _AlongWall(Vector3 way)
    {
        if (!Physics.Ray(Object.Position + new Vector3(0, 0.2f, 0), way, _lookAhead, out var wall, _obstacleMask, triggers: false)) return default;
        var normal = _Flat(wall.Normal);
        // A hit on level ground has a normal straight up, of which nothing is left once flattened;
        // it does not steer.
        return normal.LengthSquared() < 0.0001f ? default : Vector3.Cross(Vector3.UnitY, Maths.Normalised(normal));
    }

    /// <summary>
    /// Averages a push from each neighbour that fades to nothing at _separationRadius. At 0.15 m
    /// with a radius of 0.6 its weight is 0.75, and a single such neighbour gives 0.75 * 2 = 1.5.
    /// Through the division by count a crowd pushes no harder than one that is close.
    /// </summary>
    Vector3 _AwayFromOthers()
    {
        Physics.OverlapSphere(Object.Position, _separationRadius, _separationColliders, _animalMask, triggers: false);
        var (push, count) = (Vector3.Zero, 0);
        foreach (var other in _separationColliders)
        {
            if (other.Object.IsWithin(Object)) continue;
            var away = _Flat(Object.Position - other.Object.Position);
            float apart = away.Length();
            if (apart <= 0.0001f)
            {
                // On the same spot any direction is as good as another.
                var (sin, cos) = MathF.SinCos(RandomGenerator.Instance.value * MathF.Tau);
                (away, apart) = (new(sin * 0.01f, 0, cos * 0.01f), 0.01f);
            }
            // The query goes by colliders, but this distance by the object's position, which may
            // lie beyond the radius. Its weight would be negative and pull the animal closer.
            if (apart > _separationRadius) continue;
            push += away / apart * (1 - apart / _separationRadius);
            count++;
        }
        if (count == 0) return default;
        push *= _separationStrength / count;
        return push.Length() > _maxSeparationForce ? Maths.Normalised(push) * _maxSeparationForce : push;
    }
}
