using Engine;

namespace Game;

/// <summary>One step of a movement. Without a pattern it begins and ends softly.</summary>
public interface IKeyframe
{
    float duration { get; }
    Curve? pattern { get; }
}

/// <summary>Goes through the steps of a movement, round and round or back and forth.</summary>
sealed class KeyframeWalk
{
    float _currentElapsed, _timerElapsed;

    /// <summary>-1 before it has begun.</summary>
    public int Index { get; private set; } = -1;
    bool IsBackward { get; set; }
    /// <summary>How often it has been through all of it.</summary>
    public int Rounds { get; private set; }
    /// <summary>How much of the current step's way is behind it, whichever way it goes.</summary>
    public float Part { get; private set; }

    public void Restart() => (Index, IsBackward, Rounds) = (-1, false, 0);
    public void RestartDelay() => _timerElapsed = 0;

    /// <summary>Goes on by some seconds, and to the next step at most. False as long as it waits or has no steps.</summary>
    public bool GoOn<T>(float seconds, float delay, T[] steps, bool isPingPong) where T : IKeyframe
    {
        _timerElapsed += seconds;
        if (_timerElapsed < delay || steps.Length == 0) return false;
        // Steps may have been taken away.
        if ((uint)Index >= steps.Length) (Index, IsBackward, _currentElapsed) = (0, false, 0);
        _currentElapsed += seconds;
        if (_currentElapsed > steps[Index].duration)
        {
            _currentElapsed -= steps[Index].duration;
            _Pass(steps.Length, isPingPong);
        }
        float part = steps[Index].duration > 0 ? MathF.Min(_currentElapsed / steps[Index].duration, 1) : 1;
        part = Math.Clamp(steps[Index].pattern?.At(part) ?? part * part * (3 - 2 * part), 0, 1);
        Part = IsBackward ? 1 - part : part;
        return true;
    }

    void _Pass(int count, bool isPingPong)
    {
        if (IsBackward ? Index == 0 : !isPingPong && Index == count - 1) Rounds++;
        if (!isPingPong) Index = (Index + 1) % count;
        // At both ends the same step is played once more, the other way round.
        else if (Index == (IsBackward ? 0 : count - 1)) IsBackward = !IsBackward;
        else Index += IsBackward ? -1 : 1;
    }
}
