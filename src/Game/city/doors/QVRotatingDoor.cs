/*
 * Moves one scene object between an open and a closed offset, each added to the pose that it had
 * on waking. OpenDoor and CloseDoor share _Turn, which notes where the lid is now and either
 * finishes at once or leaves it to OnFrame to blend towards _End. Both ways finish in _Complete,
 * which sets the exact end pose and tells whoever waits. _VerifyAwake has to record the pose
 * before the first turn, so _Turn calls it too.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A lid on a hinge: it turns, moves or grows between two offsets from the pose in which it was made.</summary>
public sealed partial class QVRotatingDoor : QVDoorBase
{
    public SceneObject? _doorRoot;
    public bool _hideAtOpen, _rotateOnOpenClose = true, _moveOnOpenClose, _scaleOnOpenClose;
    public Vector3 _angleOpened, _localPosOpened, _localScaleOpened, _angleClosed, _localPosClosed, _localScaleClosed;
    public Curve? _curvePatternOpen, _curvePatternClose;

    /// <summary>Seconds.</summary>
    public float DurationOpen { get; set; } = 0.5f;
    public float DurationClose { get; set; } = 0.5f;

    readonly record struct Offset(Vector3 Angle, Vector3 Position, Vector3 Scale);

    Offset _original, _current, _begin;
    bool _awakeVerified, _isOpened, _flagRotate;
    float _elapsed;

    Offset _End => _isOpened ? new(_angleOpened, _localPosOpened, _localScaleOpened) : new(_angleClosed, _localPosClosed, _localScaleClosed);

    protected override void OnCreate() => _VerifyAwake();

    void _VerifyAwake()
    {
        if (_awakeVerified) return;
        _awakeVerified = true;
        _doorRoot ??= Object;
        _original = new(_doorRoot.LocalEuler, _doorRoot.LocalPosition, _doorRoot.LocalScale);
        _Apply(_End);
    }

    void _Apply(Offset offset)
    {
        _current = offset;
        if (!_doorRoot.IsAlive()) return;
        if (_rotateOnOpenClose) _doorRoot.LocalEuler = _original.Angle + offset.Angle;
        if (_moveOnOpenClose) _doorRoot.LocalPosition = _original.Position + offset.Position;
        if (_scaleOnOpenClose) _doorRoot.LocalScale = _original.Scale + offset.Scale;
    }

    public override bool IsOpened() => _isOpened;
    public override void OpenDoor(bool withAnimation, Action? onComplete = null) => _Turn(true, withAnimation, onComplete);
    public override void CloseDoor(bool withAnimation, Action? onComplete = null) => _Turn(false, withAnimation, onComplete);

    void _Turn(bool open, bool withAnimation, Action? onComplete)
    {
        _VerifyAwake();
        // A request for the state that it already has or heads for does nothing, and its
        // onComplete is neither kept nor called.
        if (_isOpened == open) return;
        _isOpened = open;
        _doorRoot?.SetActive(true);
        // Whoever waited for the turn that is cut short is told before the new callback takes the
        // place of the old one.
        _Tell();
        _onComplete = onComplete;
        (_begin, _elapsed, _flagRotate) = (_current, 0, withAnimation);
        if (!withAnimation) _Complete();
    }

    void _Complete()
    {
        _flagRotate = false;
        _Apply(_End);
        _Tell();
        // Hidden only at the very end; _Turn shows it again before the next movement.
        if (_hideAtOpen && _isOpened) _doorRoot?.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (!_flagRotate) return;
        _elapsed += Time.Delta;
        float duration = _isOpened ? DurationOpen : DurationClose;
        // A duration of zero ends here on the first frame, so the division below does not meet it.
        if (_elapsed >= duration)
        {
            _Complete();
            return;
        }
        var curve = _isOpened ? _curvePatternOpen : _curvePatternClose;
        // Without a curve, 0.125 of 0.5 seconds gives 0.25, and an angle going from 0 to 80 stands
        // at 20. A curve that overshoots is cut off at 0 and 1.
        float part = Math.Clamp(curve?.At(_elapsed / duration) ?? _elapsed / duration, 0, 1);
        var end = _End;
        _Apply(new(Vector3.Lerp(_begin.Angle, end.Angle, part), Vector3.Lerp(_begin.Position, end.Position, part), Vector3.Lerp(_begin.Scale, end.Scale, part)));
    }
}
