/*
 * Swings a door leaf between two local angles at a steady speed. OpenDoor and CloseDoor go through
 * _Turn, which starts from the angle that the leaf has now, so it can turn back halfway. OnFrame
 * blends the angles until _Arrive sets the end angle and tells whoever waits. IsOpened compares
 * the angle that the leaf heads for, so it is true as soon as opening begins.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A leaf of a store door.</summary>
public sealed class QVStoreDoorRotator : QVDoorBase
{
    public SceneObject? _doorRoot;
    public Vector3 _angleClosed, _angleOpened = new(0, 120, 0);
    /// <summary>Degrees a second.</summary>
    public float _rotateSpeed = 360;

    Vector3 _angleBegin, _angleEnd, _currentAngle;
    bool _awakeVerified, _flagRotate;
    float _elapsed, _duration;

    protected override void OnCreate() => _VerifyAwake();

    void _VerifyAwake()
    {
        if (_awakeVerified) return;
        _awakeVerified = true;
        _doorRoot ??= Object;
        _Apply(_angleEnd = _angleClosed);
    }

    void _Apply(Vector3 angle)
    {
        _currentAngle = angle;
        if (_doorRoot.IsAlive()) _doorRoot.LocalEuler = angle;
    }

    public override bool IsOpened() => _angleEnd == _angleOpened;
    public override void OpenDoor(bool withAnimation, Action? onComplete = null) => _Turn(_angleOpened, withAnimation, onComplete);
    public override void CloseDoor(bool withAnimation, Action? onComplete = null) => _Turn(_angleClosed, withAnimation, onComplete);

    void _Turn(Vector3 to, bool withAnimation, Action? onComplete)
    {
        _VerifyAwake();
        _Tell();
        _onComplete = onComplete;
        (_angleBegin, _angleEnd, _elapsed, _flagRotate) = (_currentAngle, to, 0, withAnimation);
        // The time follows the angle still to go: at 360 degrees a second, 120 degrees take a
        // third of a second and 60 a sixth. A speed of zero gives no time, and the first frame
        // arrives.
        _duration = _rotateSpeed > 0 ? Maths.Angle(Maths.Euler(_currentAngle), Maths.Euler(to)) / _rotateSpeed : 0;
        if (!withAnimation) _Arrive();
    }

    void _Arrive()
    {
        _flagRotate = false;
        _Apply(_angleEnd);
        _Tell();
    }

    protected override void OnFrame()
    {
        if (!_flagRotate) return;
        _elapsed += Time.Delta;
        if (_elapsed >= _duration) _Arrive();
        else _Apply(Vector3.Lerp(_angleBegin, _angleEnd, _elapsed / _duration));
    }
}
