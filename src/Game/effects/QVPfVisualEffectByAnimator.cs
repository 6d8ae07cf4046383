using Engine;

namespace Game;

/// <summary>Plays one movement of a thing, such as the tipping of a watering can.</summary>
public sealed class QVPfVisualEffectByAnimator : PassingEffect
{
    /// <summary>The state that is played; it lasts as long as the clip of the same name.</summary>
    public string _state = "";
    public Animator? _animator;
    /// <summary>Seconds that it takes when its animator stands still.</summary>
    public float _duration = 2;

    /// <summary>Seconds until it is gone; 0 when it plays already.</summary>
    public float StartVisualEffect()
    {
        if (_animator is null || IsReturning) return 0;
        _animator.Play(_state);
        _animator.Evaluate(0);
        float seconds = _animator.Speed > 0 ? _animator.SecondsOf(_state) / _animator.Speed : _duration;
        ReturnAfter(seconds);
        return seconds;
    }
}
