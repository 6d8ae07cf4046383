/*
 * Opens and closes a door by tweening one blend shape weight. Both directions go through _Turn,
 * which changes the state first and then starts the tween, so IsOpened names the goal and not the
 * finished movement.
 */
using Engine;

namespace Game;

/// <summary>A lid that is a shape of its mesh.</summary>
public sealed class QVBlendShapeDoor : QVDoorBase
{
    public int _blendShapeIndex = -1;
    /// <summary>Weights from 0 to 100.</summary>
    public float _blendShapeValOpened = 100, _blendShapeValClosed;
    /// <summary>Seconds.</summary>
    public float DurationOpen { get; set; } = 0.5f;
    public float DurationClose { get; set; } = 0.5f;

    Tween? _turning;
    bool _isOpened;

    MeshRenderer? _Renderer => field ??= Object.Get<MeshRenderer>();

    protected override void OnCreate() => _Renderer?.SetWeight(_blendShapeIndex, _isOpened ? _blendShapeValOpened : _blendShapeValClosed);

    public override bool IsOpened() => _isOpened;
    public override void OpenDoor(bool withAnimation, Action? onComplete = null) => _Turn(true, withAnimation ? DurationOpen : 0, onComplete);
    public override void CloseDoor(bool withAnimation, Action? onComplete = null) => _Turn(false, withAnimation ? DurationClose : 0, onComplete);

    void _Turn(bool open, float seconds, Action? onComplete)
    {
        if (_isOpened == open) return;
        _isOpened = open;
        _turning?.Stop();
        // Comes before the new callback is stored, so it can only concern the one left from the
        // former turn.
        _Tell();
        _onComplete = onComplete;
        // Starts from the present weight, so a door reversed at 40 runs on from 40 without a jump.
        float from = _Renderer?.WeightOf(_blendShapeIndex) ?? 0, to = open ? _blendShapeValOpened : _blendShapeValClosed;
        _turning = Tweens.Value(Object, from, to, seconds, weight => _Renderer?.SetWeight(_blendShapeIndex, weight)).With(Ease.Linear).Then(_Tell);
        // Without animation the tween is brought to its end within this call.
        if (seconds <= 0) _turning.Finish();
    }
}
