/*
 * Drives an animal's animator from the ground speed it is given. While the animal stands, a roll
 * now and then may trigger an idle variant, drawn by weight. One timer, _nextIdleVariantTime,
 * spaces the rolls, and each roll sets it anew whether or not a variant plays.
 */
using Engine;

namespace Game;

/// <summary>Plays an animal's walk, and now and then something that it does for itself.</summary>
public sealed class QVAnimationAnimals : Component
{
    const string _speed = "Speed", _idleVariant = "IdleVariant", _doIdle = "DoIdle", _move = "Move";
    const int _sleep = 3;
    const float _speedDamp = 0.15f, _movingThreshold = 0.08f, _idleVariantChance = 0.35f, _shortestCooldown = 3, _longestCooldown = 8;

    /// <summary>Metres a second at which it runs.</summary>
    public float _maxSpeedForRun = 2;
    /// <summary>How often it looks about, eats, plays and sleeps. In the evening it sleeps more.</summary>
    public float[] _idleVariantWeights = [1, 1, 1, 1];

    Animator? _animator;
    double _nextIdleVariantTime;
    bool _wasMovingLastFrame;

    protected override void OnCreate()
    {
        _animator = Object.Get<Animator>();
        _ScheduleNextIdleVariant();
    }

    void _ScheduleNextIdleVariant() => _nextIdleVariantTime = Time.Seconds + RandomGenerator.Instance.GetRange(_shortestCooldown, _longestCooldown);

    public void UpdateLocomotionSpeed(float flatSpeed, bool isWorking, bool isPaused, float deltaTime)
    {
        if (_animator is null) return;
        // Returns before _wasMovingLastFrame is written, so an animal halted in its stride still
        // counts as having moved when it works again.
        if (!isWorking || isPaused)
        {
            _animator.SetFloat(_speed, 0, _speedDamp, deltaTime);
            return;
        }
        float speed = Math.Clamp(flatSpeed / _maxSpeedForRun, 0, 1);
        _animator.SetFloat(_speed, speed);
        // With a run speed of 2, 0.1 m/s gives 0.05 and counts as standing; 0.2 m/s gives 0.1 and
        // counts as moving.
        bool isMoving = speed > _movingThreshold;
        // Coming to a halt rolls at once; after that the timer must run out first.
        if (!isMoving && (_wasMovingLastFrame || Time.Seconds >= _nextIdleVariantTime)) _TryIdleVariant();
        _wasMovingLastFrame = isMoving;
    }

    void _TryIdleVariant()
    {
        if (RandomGenerator.Instance.value <= _idleVariantChance)
        {
            _animator?.SetInteger(_idleVariant, _PickVariant());
            _animator?.SetTrigger(_doIdle);
        }
        _ScheduleNextIdleVariant();
    }

    int _PickVariant()
    {
        float total = 0;
        for (int i = 0; i < _idleVariantWeights.Length; i++) total += WeightOf(i);
        // With weights of 1 and Evening at 0, sleep weighs 0.3 and the total is 3.3. A value of
        // 0.5 draws 1.65; less 1 leaves 0.65, less 1 again falls below zero, so variant 1 is
        // picked.
        float drawn = RandomGenerator.Instance.value * total;
        for (int i = 0; i < _idleVariantWeights.Length; i++)
            if ((drawn -= WeightOf(i)) <= 0) return i;
        return 0;

        float WeightOf(int variant) => _idleVariantWeights[variant] * (variant == _sleep ? 0.3f + 4 * Daylight.Evening : 1);
    }

    public void NotifyEnterIdle(bool tryVariantImmediately)
    {
        if (tryVariantImmediately) _TryIdleVariant();
        else _ScheduleNextIdleVariant();
    }

    /// <summary>It stands up and keeps still.</summary>
    public void NotifyPause() => _animator?.Play(_move);

    public void NotifyResume() => _ScheduleNextIdleVariant();

    public void Cleanup()
    {
        _animator?.Rebind();
        _animator?.Evaluate(0);
        // Otherwise the next standing update would count as a halt and roll at once.
        _wasMovingLastFrame = false;
        _ScheduleNextIdleVariant();
    }
}
