/*
 * Turns the offsets into a chain of places in OnCreate, beginning where the object stands, and
 * while started sets the position between two neighbours as a KeyframeWalk goes on. Later changes
 * to the offsets or _moveScale don't shift the places, but durations and patterns are read as it
 * goes.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Moves step by step from where it stands.</summary>
public sealed partial class ObstacleMoveByOffset : Component
{
    public readonly record struct MovingFrameKeyOffset(Vector3 offset, float duration = 1, Curve? pattern = null) : IKeyframe;

    public bool _useUnscaledTime, _beginAtAwake = true, _isPingPongLoop = true;
    public float _moveScale = 1, _delayTime;
    public Vector3 _initialLocalPositionOffset;
    public MovingFrameKeyOffset[] _frameOffset = [];

    readonly KeyframeWalk _walk = new();
    Vector3[] _places = [];
    bool _started;

    protected override void OnCreate()
    {
        _places = new Vector3[_frameOffset.Length + 1];
        _places[0] = Object.LocalPosition;
        // Step i leads from place i to place i + 1. From x = 2 with scale 2, offsets 3 and -1 give
        // 2, 8 and 6.
        for (int i = 0; i < _frameOffset.Length; i++) _places[i + 1] = _places[i] + _moveScale * _frameOffset[i].offset;
        _started |= _beginAtAwake;
    }

    protected override void OnFrame()
    {
        if (_started) _Show(_useUnscaledTime ? Time.UnscaledDelta : Time.Delta);
    }

    void _Show(float seconds)
    {
        if (_walk.GoOn(seconds, _delayTime, _frameOffset, _isPingPongLoop))
            Object.LocalPosition = _initialLocalPositionOffset + Vector3.Lerp(_places[_walk.Index], _places[_walk.Index + 1], _walk.Part);
    }

    public void StartMove() => _started = true;
    public void StopMove() => _started = false;

    public void ResetMove(bool moveInstantly)
    {
        _walk.Restart();
        // Restart leaves the delay's timer alone, so this shows the first place only if the delay
        // has already run out.
        if (moveInstantly) _Show(0);
    }
}
