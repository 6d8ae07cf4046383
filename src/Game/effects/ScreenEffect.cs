using Engine;

namespace Game;

/// <summary>
/// An effect on the screen that somebody places, starts and forgets, or waits for. All its steps run on the effect itself:
/// whoever goes first leaves nothing behind. At the end the caller hears of it, then the effect goes back to the pool.
/// </summary>
public abstract class ScreenEffect : PassingEffect
{
    protected const float ShortestDuration = 0.01f;

    Routine? _showing;

    protected bool IsShowing => _showing is { IsRunning: true };

    /// <summary>A second start while it is still showing is ignored.</summary>
    protected void Show(IEnumerator<Wait> steps, Action? onComplete)
    {
        if (!IsShowing) _showing = StartRoutine(_Show(steps, onComplete));
    }

    /// <summary>The same for who waits for its end.</summary>
    protected IEnumerator<Wait> ShowAndWait(IEnumerator<Wait> steps, Action? onComplete)
    {
        if (IsShowing) yield break;
        Show(steps, onComplete);
        if (_showing is not null) yield return Wait.Until(_showing);
    }

    IEnumerator<Wait> _Show(IEnumerator<Wait> steps, Action? onComplete)
    {
        yield return Wait.Until(steps);
        onComplete?.Invoke();
        ReturnNow();
    }
}
