/*
 * Moves a KeyframeWalk through _frame while IsStarted is set and hands the current step and its
 * part to _Show, where the subclass makes it visible. During the delay, or without steps, _Show
 * isn't called and the last look stays.
 */
using Engine;

namespace Game;

/// <summary>Goes through steps that can be changed meanwhile.</summary>
public abstract partial class KeyframeAnimator<TKey> : Component where TKey : struct, IKeyframe
{
    public bool _startAtAwake = true, _isPingPongLoop = true;
    public float _delayTime;
    public TKey[] _frame = [];

    readonly KeyframeWalk _walk = new();

    public bool IsStarted { get; protected set; }

    protected override void OnCreate() => IsStarted |= _startAtAwake && _frame.Length > 0;

    protected override void OnFrame()
    {
        if (IsStarted) _GoOn(Time.Delta, _delayTime);
    }

    void _GoOn(float seconds, float delay)
    {
        if (_walk.GoOn(seconds, delay, _frame, _isPingPongLoop)) _Show(_frame[_walk.Index], _walk.Part);
    }

    protected abstract void _Show(TKey step, float part);

    /// <summary>Shows the beginning, and waits again before it goes on.</summary>
    protected void _ShowFirst()
    {
        // Restart puts the index at -1, so going on by 0 seconds without a delay enters the first
        // step at its beginning.
        _walk.Restart();
        _GoOn(0, 0);
        _walk.RestartDelay();
    }
}
