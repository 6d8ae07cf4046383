using System.Numerics;
using Engine;

namespace Game;

/// <summary>A hand that shows a movement of several strokes.</summary>
public sealed class QVPfUITutorialMoveHandMultiplePoint : QVTutorialBase
{
    /// <summary>A stroke, in parts of the screen.</summary>
    public readonly record struct HandMovement(Vector2 from, Vector2 to);

    public HandMovement[] _movement = [];
    public float _durationForEachMovement = 1, _pauseTimeBetweenIteration = 0.5f, _pauseTimeBetwwnEachMovement = 0.2f;
    public int _iterationCount = 3;
    public SceneObject? _moveRoot;

    int _iterated, _currentMovementIndex;
    float _elapsedTimeForEachMovement, _remainedTimeForNextIteration;

    protected override void _MyUpdate()
    {
        if (_movement.Length == 0 || _iterated >= _iterationCount) return;
        if (_remainedTimeForNextIteration > 0)
        {
            _remainedTimeForNextIteration -= Time.UnscaledDelta;
            return;
        }
        _elapsedTimeForEachMovement += Time.UnscaledDelta;
        var (from, to) = _movement[_currentMovementIndex];
        var at = Vector2.Lerp(from, to, Math.Clamp(_elapsedTimeForEachMovement / _durationForEachMovement, 0, 1)) * new Vector2(Screen.Width, Screen.Height);
        _moveRoot?.Position = new(at, 0);
        float whole = _durationForEachMovement + _pauseTimeBetwwnEachMovement;
        if (_elapsedTimeForEachMovement <= whole) return;
        _elapsedTimeForEachMovement -= whole;
        if (++_currentMovementIndex < _movement.Length) return;
        (_currentMovementIndex, _remainedTimeForNextIteration) = (0, _pauseTimeBetweenIteration);
        if (++_iterated >= _iterationCount) Object.SetActive(false);
    }
}
