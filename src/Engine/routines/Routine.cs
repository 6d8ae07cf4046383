namespace Engine;

/// <summary>Steps that spread over frames. It belongs to a scene object and ends for good when that one goes inactive.</summary>
public sealed class Routine
{
    readonly Stack<IEnumerator<Wait>> steps = new();
    Wait wait;
    double dueAt;
    long askedIn;
    bool isStepping;

    internal Routine(SceneObject owner, Component? starter, IEnumerator<Wait> first)
    {
        (Owner, Starter) = (owner, starter);
        steps.Push(first);
    }

    internal SceneObject Owner { get; }
    internal Component? Starter { get; }
    public bool IsRunning { get; private set; } = true;

    internal bool WaitsForEnded => IsRunning && !isStepping && wait is { For: Wait.Kind.Routine, Subject: Routine { IsRunning: false } };

    internal bool IsDue(bool endOfFrame) => IsRunning && !isStepping && wait.For switch
    {
        Wait.Kind.EndOfFrame => endOfFrame && askedIn < Routines.EndOfFrameRound,
        // Two clocks that were summed differently may disagree by a hair; a wait must not cost a frame for it.
        Wait.Kind.Seconds => !endOfFrame && askedIn < Time.Frame && Time.Seconds >= dueAt - 1e-5,
        Wait.Kind.Condition => !endOfFrame && askedIn < Time.Frame && ((Func<bool>)wait.Subject!)(),
        Wait.Kind.Routine => WaitsForEnded,
        _ => !endOfFrame && askedIn < Time.Frame,
    };

    internal void Step()
    {
        isStepping = true;
        bool waits = false;
        try { waits = GoToNextWait(); }
        catch (Exception error) { Log.Caught(error, $"routine of {Owner.Name}"); }
        finally { isStepping = false; }
        if (!waits || !IsRunning) End();
    }

    bool GoToNextWait()
    {
        while (IsRunning && steps.TryPeek(out var current))
        {
            if (!current.MoveNext())
            {
                steps.Pop().Dispose();
                continue;
            }
            wait = current.Current;
            if (wait.For == Wait.Kind.Steps) steps.Push((IEnumerator<Wait>)wait.Subject!);
            else if (wait.For != Wait.Kind.Routine || ((Routine)wait.Subject!).IsRunning)
            {
                askedIn = wait.For == Wait.Kind.EndOfFrame ? Routines.EndOfFrameRound : Time.Frame;
                dueAt = Time.Seconds + wait.Length;
                return true;
            }
        }
        return false;
    }

    /// <summary>Ends it where it stands; what it has in finally blocks still runs.</summary>
    public void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        if (!isStepping) End();
    }

    void End()
    {
        IsRunning = false;
        while (steps.TryPop(out var left))
            try { left.Dispose(); }
            catch (Exception error) { Log.Caught(error, $"routine of {Owner.Name}"); }
        Routines.NoteEnded();
    }
}
