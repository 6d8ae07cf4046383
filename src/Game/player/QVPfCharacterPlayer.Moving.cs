using System.Numerics;
using Engine;

namespace Game;

/// <summary>Walking, standing on safe ground and coming back from a fall.</summary>
public sealed partial class QVPfCharacterPlayer
{
    const float _MoveDirectionNomalizeFactor = 0.70710653f;
    const float _StickRest = 0.08f;
    // The pull down is measured in frames of this length, or nobody would fall alike on two machines.
    const float _GravityFrame = 1 / 60f;

    /// <summary>Metres a second.</summary>
    public float _moveSpeed = 5;
    public float _gravity = -9.8f, _groundedStickGravity = -0.05f;
    /// <summary>How fast the first steps reach the full speed, a second.</summary>
    public float _accelaration = 10;
    /// <summary>Somebody else moves the body: the controller stays off until the player is put somewhere.</summary>
    public bool _moveByNavMesh = true;
    public int _characterGroundLayerMask = Physics.DefaultLayers;
    public float _groundSnapRayStartHeight = 2, _groundSnapMaxDistance = 6, _groundSnapOffset = 0.03f;
    /// <summary>Metres below the last safe ground that count as a fall.</summary>
    public float _fallRecoverDistance = 3;

    Vector2 _inputMove;
    float _currentSpeed;
    double _suppressGravityUntilTime;
    Vector3? _lastSafeGroundedPosition;

    public Vector3 GetPosition() => Object.Position;

    /// <summary>Puts the player on the ground under, or a little above, the point; into the air when there is none.</summary>
    public void SetPosition(Vector3 position)
    {
        _characterController ??= Object.Get<CharacterController>();
        _TryGetSafeGroundPosition(position, out var safe);
        _PutAt(safe);
        _lastSafeGroundedPosition = safe;
    }

    void _PutAt(Vector3 place)
    {
        EnableCharacterController(false);
        Object.Position = place;
        EnableCharacterController(true);
        // The city may still be building the ground.
        _suppressGravityUntilTime = Time.Seconds + Define.TimeAvataInitialNoCheckGravity;
        _ForgetSteps();
    }

    bool _TryGetSafeGroundPosition(Vector3 source, out Vector3 safe)
    {
        var from = source + new Vector3(0, _groundSnapRayStartHeight, 0);
        bool found = Physics.Ray(from, -Vector3.UnitY, _groundSnapRayStartHeight + _groundSnapMaxDistance, out var ground, _characterGroundLayerMask, triggers: false);
        safe = found ? source with { Y = ground.Point.Y + _groundSnapOffset } : source;
        return found;
    }

    void _UpdateForMove(float dt)
    {
        _inputMove = new(_inputSimulator!.GetJoystickHorizontal(), _inputSimulator.GetJoystickVertical());
        if (_inputMove.LengthSquared() < _StickRest * _StickRest) _inputMove = Vector2.Zero;
        // Runs up even while the player stands: only the first steps of a day are slow.
        _currentSpeed += (_moveSpeed - _currentSpeed) * Math.Clamp(_accelaration * dt, 0, 1);
        _currentSpeed = MathF.Round(_currentSpeed * 1000) / 1000;

        _TryToUpdateLastSafeGroundedPosition();
        _TryToRecoverFromUnexpectedFall();

        var way = Object.Right * _inputMove.X + Object.Forward * _inputMove.Y + new Vector3(0, _GetCurrentGravityForCharacterController() * _GravityFrame, 0);
        _characterController!.Move(way * (_MoveDirectionNomalizeFactor * _currentSpeed * dt));
    }

    bool _StandsOnGround => _characterController is { IsRunning: true, IsGrounded: true };

    float _GetCurrentGravityForCharacterController() =>
        Time.Seconds < _suppressGravityUntilTime ? 0 : _StandsOnGround ? _groundedStickGravity : _gravity;

    void _TryToUpdateLastSafeGroundedPosition()
    {
        if (_StandsOnGround) _lastSafeGroundedPosition = Object.Position;
    }

    void _TryToRecoverFromUnexpectedFall()
    {
        if (_characterController is not { IsRunning: true, IsGrounded: false } || _lastSafeGroundedPosition is not { } safe) return;
        if (Object.Position.Y < safe.Y - _fallRecoverDistance) _PutAt(safe);
    }
}
