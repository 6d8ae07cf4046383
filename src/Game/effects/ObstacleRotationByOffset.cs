/*
 * Turns an object by working out its angles anew each frame: the angles it began with, plus the
 * whole turn of each step passed, plus the part of the current one. A KeyframeWalk supplies step,
 * part and rounds. StopRotation only halts it, and StartRotation then goes on from the same place.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Turns and shakes.</summary>
public sealed partial class ObstacleRotationByOffset : Component
{
    public readonly record struct RotationKeyOffset(Vector3 rotationAnglePerSecond, float duration = 1, Curve? pattern = null) : IKeyframe;

    public bool _autoStart, _useUnscaledTime, _rotateOnce, _rotateInWorldSpace, _rotationFrameIsPingPongLoop = true;
    public float _rotationFrameDelayTime;
    public RotationKeyOffset[] _rotationFrame = [];

    readonly KeyframeWalk _walk = new();
    Vector3 _firstAngles;

    public float Speed { get; set; } = 1;
    public bool IsPlaying { get; private set; }

    protected override void OnFirstFrame() => IsPlaying |= _autoStart;

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        // The index is -1 until the first step is entered, so the starting angles are read again
        // during the delay and after a restart.
        if (_walk.Index < 0) _firstAngles = _Angles;
        if (!_walk.GoOn((_useUnscaledTime ? Time.UnscaledDelta : Time.Delta) * Speed, _rotationFrameDelayTime, _rotationFrame, _rotationFrameIsPingPongLoop)) return;
        if (_rotateOnce && _walk.Rounds > 0)
        {
            // Leaves before the angles are set, so the object stays as the last frame turned it.
            // After the restart the next run takes that as its beginning.
            StopRotation();
            _walk.Restart();
            return;
        }
        Vector3 turned = default, round = default;
        for (int i = 0; i < _rotationFrame.Length; i++)
        {
            // 90 degrees a second for 2 seconds make a way of 180; at part 0.5 it adds 90.
            var way = _rotationFrame[i].rotationAnglePerSecond * _rotationFrame[i].duration;
            round += way;
            if (i <= _walk.Index) turned += i < _walk.Index ? way : way * _walk.Part;
        }
        // Back and forth it comes back to where it began.
        if (!_rotationFrameIsPingPongLoop) turned += new Vector3(Turned(round.X), Turned(round.Y), Turned(round.Z));
        _Angles = _firstAngles + turned;

        // Adds the rounds already made, less full turns: 100 degrees a round after 4 rounds is
        // 400, which leaves 40.
        float Turned(float way) => (float)((double)way * _walk.Rounds % 360);
    }

    Vector3 _Angles
    {
        get => _rotateInWorldSpace ? Object.Euler : Object.LocalEuler;
        set
        {
            if (_rotateInWorldSpace) Object.Euler = value;
            else Object.LocalEuler = value;
        }
    }

    public void StartRotation() => IsPlaying = true;
    public void StopRotation() => IsPlaying = false;
}
