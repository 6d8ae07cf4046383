/*
 * Drives the Animator of a fish through one integer and its speed. AnimStop leaves the speed at 0,
 * so _Play has to set it back to 1 or the tail would not beat.
 */
using Engine;

namespace Game;

/// <summary>A fish hangs quietly, or beats with its tail.</summary>
public sealed partial class QVAnimationFish : Component
{
    const string _animValue = "AnimValue", _idleStateName = "Idle(0)";

    Animator? _animator;

    protected override void OnCreate() => _animator = Object.Get<Animator>();

    public void AnimFlopping() => _Play(1);

    void _Play(int value)
    {
        if (_animator is null) return;
        _animator.Speed = 1;
        _animator.SetInteger(_animValue, value);
    }

    /// <summary>Stiff.</summary>
    public void AnimStop()
    {
        if (_animator is null) return;
        _animator.SetInteger(_animValue, 0);
        _animator.Play(_idleStateName);
        // Applies the idle pose now, before the speed of 0 holds it.
        _animator.Evaluate(0);
        _animator.Speed = 0;
    }
}
