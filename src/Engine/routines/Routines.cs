/*
 * Keeps the started routines in one list and steps those whose wait is over, once in Run and once
 * in RunEndOfFrame. Ended routines only raise a flag; GoOnAfterEnded then wakes their waiters and
 * drops them from the list. Loops go by index because a step may start further routines.
 */
namespace Engine;

/// <summary>All step routines, carried on in the order in which they were started.</summary>
public static class Routines
{
    static readonly List<Routine> all = [];
    static bool someEnded;

    internal static long EndOfFrameRound { get; private set; }

    /// <summary>Runs at once to the first wait. On an inactive object none can start.</summary>
    public static Routine Start(SceneObject owner, Component? starter, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, starter, steps);
        if (!owner.IsActive)
        {
            // Disposes the steps unrun, so whoever waits for this routine goes straight on.
            routine.Stop();
            return routine;
        }
        all.Add(routine);
        routine.Step();
        return routine;
    }

    public static void StopOf(SceneObject owner)
    {
        for (int i = 0; i < all.Count; i++)
            if (all[i].Owner == owner) all[i].Stop();
    }

    public static void StopOf(Component starter)
    {
        for (int i = 0; i < all.Count; i++)
            if (all[i].Starter == starter) all[i].Stop();
    }

    internal static void Run()
    {
        Step(endOfFrame: false);
        GoOnAfterEnded();
    }

    internal static void RunEndOfFrame()
    {
        // Raised before stepping: a wait asked in round 4 is due in 5, and one asked during 5
        // holds until 6.
        EndOfFrameRound++;
        Step(endOfFrame: true);
        GoOnAfterEnded();
    }

    /// <summary>Who waited for a routine that has just ended goes on in the same frame.</summary>
    internal static void GoOnAfterEnded()
    {
        while (someEnded)
        {
            // Cleared first, so that a waiter ending in this pass causes another, which wakes
            // those waiting for it even if they stand earlier in the list.
            someEnded = false;
            for (int i = 0; i < all.Count; i++)
                if (all[i].WaitsForEnded) all[i].Step();
            all.RemoveAll(static routine => !routine.IsRunning);
        }
    }

    static void Step(bool endOfFrame)
    {
        for (int i = 0; i < all.Count; i++)
            if (IsDue(all[i], endOfFrame)) all[i].Step();
    }

    static bool IsDue(Routine routine, bool endOfFrame)
    {
        // A condition that throws ends only its own routine.
        try { return routine.IsDue(endOfFrame); }
        catch (Exception error)
        {
            routine.Stop();
            Log.Caught(error, $"routine of {routine.Owner.Name}");
            return false;
        }
    }

    internal static void NoteEnded() => someEnded = true;

    internal static void Reset()
    {
        // A copy, since finally blocks run by Stop may start routines.
        foreach (var routine in all.ToArray()) routine.Stop();
        all.Clear();
        (someEnded, EndOfFrameRound) = (false, 0);
    }
}
