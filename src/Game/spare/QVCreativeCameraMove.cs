/*
 * Advances a share from 0 to 1 in each late frame and places the main camera that far between two
 * marks. Clearing _move only pauses the glide; once the share is 1 it is over.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Lets the view glide from one mark to another, for films of the game.</summary>
public sealed class QVCreativeCameraMove : Component
{
    public SceneObject? _cameraMoveFrom, _cameraMoveTo;
    public Curve? _movePattern = new(new(0, 0), new(1, 1));
    public bool _applyMove = true, _applyRotation = true, _move;
    public float _moveDuration = 2;

    float _part;

    protected override void OnLateFrame()
    {
        if (!_move || _part >= 1 || _cameraMoveFrom is null || _cameraMoveTo is null || Camera.Main?.Object is not { } eye) return;
        // With a duration of 2, a frame of 0.1 seconds adds 0.05. A duration of zero or less jumps
        // to the end.
        _part = _moveDuration > 0 ? MathF.Min(_part + Time.Delta / _moveDuration, 1) : 1;
        float way = Math.Clamp(_movePattern?.At(_part) ?? _part, 0, 1);
        if (_applyMove) eye.Position = Vector3.Lerp(_cameraMoveFrom.Position, _cameraMoveTo.Position, way);
        if (_applyRotation) eye.Rotation = Maths.Blend(_cameraMoveFrom.Rotation, _cameraMoveTo.Rotation, way);
    }
}
