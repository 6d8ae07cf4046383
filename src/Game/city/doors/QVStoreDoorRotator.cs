using System.Numerics;
using Engine;

namespace Game;

/// <summary>A leaf of a store door.</summary>
public sealed class QVStoreDoorRotator : Component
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
        _Apply(_angleClosed);
    }

    void _Apply(Vector3 angle)
    {
        _currentAngle = angle;
        if (_doorRoot.IsAlive()) _doorRoot.LocalEuler = angle;
    }

    public void OpenDoor(bool withAnimation) => _Turn(_angleOpened, withAnimation);
    public void CloseDoor(bool withAnimation) => _Turn(_angleClosed, withAnimation);

    void _Turn(Vector3 to, bool withAnimation)
    {
        _VerifyAwake();
        (_angleBegin, _angleEnd, _elapsed, _flagRotate) = (_currentAngle, to, 0, withAnimation);
        _duration = _rotateSpeed > 0 ? Maths.Angle(Maths.Euler(_currentAngle), Maths.Euler(to)) / _rotateSpeed : 0;
        if (!withAnimation) _Apply(to);
    }

    protected override void OnFrame()
    {
        if (!_flagRotate) return;
        _elapsed += Time.Delta;
        _flagRotate = _elapsed < _duration;
        // A little too far, and back.
        _Apply(_flagRotate ? _angleBegin + (_angleEnd - _angleBegin) * Easing.At(Ease.OutBack, _elapsed / _duration) : _angleEnd);
    }
}
