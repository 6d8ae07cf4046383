/*
 * Shows an arrow that swings beside a target. StartTutorial waits briefly and then lets _Bob
 * place, turn and move the pivot; cleanup stops both steps and readies the arrow for another
 * start.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>An arrow that bobs towards the spot at which it is put.</summary>
public sealed class QVPfUITutorialArrowIndicator : QVObjectPoolItemBase
{
    /// <summary>The way in which it points.</summary>
    public enum QVArrowDirection { Left = 0, Right = 1, Top = 2, Bottom = 3 }

    const float _moveDeltaFrom = 64, _moveDeltaTo = 16, _moveDuration = 1, StartDelay = 0.05f;

    /// <summary>Points up as it is drawn.</summary>
    public SceneObject? _pivot;

    /// <summary>
    /// Set from the first request until cleanup, so further requests change nothing, not even the
    /// direction.
    /// </summary>
    bool _isAsked;

    protected override void OnCreate() => _pivot?.SetActive(false);

    public void StartTutorial(QVArrowDirection direction)
    {
        if (_isAsked) return;
        _isAsked = true;
        Object.LocalPosition = Vector3.Zero;
        // The wait belongs to Object and the swing to _pivot, which is why cleanup stops the
        // tweens of both.
        Tweens.Later(Object, StartDelay, () => _Bob(direction)).Unscaled();
    }

    void _Bob(QVArrowDirection direction)
    {
        if (_pivot is null) return;
        // The arrow stands on the side opposite to its direction. For Left it swings between x =
        // 64 and x = 16, turned by 90 degrees because it is drawn pointing up.
        var (away, turn) = direction switch
        {
            QVArrowDirection.Left => (Vector3.UnitX, 90),
            QVArrowDirection.Right => (-Vector3.UnitX, 270),
            QVArrowDirection.Top => (-Vector3.UnitY, 0),
            _ => (Vector3.UnitY, 180),
        };
        _pivot.SetActive(true);
        (_pivot.LocalPosition, _pivot.LocalEuler) = (away * _moveDeltaFrom, new(0, 0, turn));
        _pivot.MoveLocallyTo(away * _moveDeltaTo, _moveDuration).Repeat(-1, swing: true);
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        _isAsked = false;
        Tweens.StopOf(Object);
        if (_pivot is null) return;
        Tweens.StopOf(_pivot);
        _pivot.SetActive(false);
    }
}
