/*
 * Hangs an arrow at a scene object and turns, scales and bobs it in each frame. The setters only
 * store the target, offset and direction; OnFrame then places the object and derives size and
 * bobbing from the camera's distance. Direction is the exception: it turns _pivot at once through
 * _Orient, and OnFrame moves the arrow along whatever axis that gave. CleanupObjectPool puts back
 * the defaults for the next user.
 */
using System.Numerics;
using Engine;
using static Game.QVDirectionType;

namespace Game;

/// <summary>The arrow that hangs at the target of a task.</summary>
public sealed class QVPfTargetIndicator : QVObjectPoolItemBase
{
    public SceneObject? _pivot;
    SceneObject? _target;
    Vector3 _targetOffset;
    QVDirection _currentDirection = QVDirection.Down;

    protected override void OnCreate() => _Orient();

    public void SetTarget(SceneObject? target) => _target = target;
    public void SetTargetOffset(Vector3 offset) => _targetOffset = offset;

    public void SetTargetDirection(QVDirection direction)
    {
        if (direction == _currentDirection) return;
        _currentDirection = direction;
        _Orient();
    }

    void _Orient()
    {
        // None keeps the rotation that _pivot had before.
        if (_pivot is null || _currentDirection == QVDirection.None) return;
        _pivot.LocalEuler = _currentDirection switch
        {
            QVDirection.Up => new(0, 0, 180),
            QVDirection.Left => new(0, 0, -90),
            QVDirection.Right => new(0, 0, 90),
            QVDirection.Forward => new(-90, 0, 0),
            QVDirection.Backward => new(90, 0, 0),
            _ => Vector3.Zero,
        };
    }

    protected override void OnFrame()
    {
        const float Height = 0.06f, Pace = 5, FullSizeUntil = 4, Largest = 3, GoneWithin = 1.2f, WholeBeyond = 1.8f;
        // Without a living target the arrow stays at its last position and goes on bobbing there.
        if (_target.IsAlive()) Position = _target.Position + _targetOffset;
        if (_pivot is null || MyHelper.GetCamera() is not { } eye) return;
        // It is seen from across the square too.
        float size = Math.Clamp(Vector3.Distance(eye.Object.Position, Position) / FullSizeUntil, 1, Largest);
        // Who stands before the target wants to see it, not the arrow.
        var way = eye.Object.Position - Position;
        // Only the distance on the ground counts here: 1.5 away gives (1.5 - 1.2) / 0.6, so half
        // the size. The lower limit keeps the scale just above zero.
        size *= Math.Clamp((new Vector2(way.X, way.Z).Length() - GoneWithin) / (WholeBeyond - GoneWithin), 0.001f, 1);
        _pivot.LocalScale = new(size);
        // Bobs along its own shaft, and never into the target.
        _pivot.Position = Position + _pivot.Up * (size * Height * (1 + MathF.Sin((float)Time.Seconds * Pace)));
    }

    public override void ShowObject(bool bShow, bool withEffect = false) => (_pivot ?? Object).SetActive(bShow);

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        (_target, _targetOffset) = (null, Vector3.Zero);
        ShowObject(true);
        SetTargetDirection(QVDirection.Down);
    }
}
