/*
 * Times an action and prints one line for it. Median warms the action up until its speed settles,
 * then runs it round by round and prints the middle time, the time that 19 of 20 rounds stay
 * under, and the bytes allocated. Longest does without warm-up, because the first call is just
 * what it is after.
 */
using System.Diagnostics;
using System.Globalization;

/// <summary>Prints medians, so that one slow moment of the machine does not count.</summary>
static class Measure
{
    /// <summary>
    /// The action before runs ahead of each round, outside the time and the byte count, also during
    /// the warm-up. Rounds must be at least 1.
    /// </summary>
    public static void Median(string what, int rounds, Action act, int timesInARound = 1, Action? before = null)
    {
        WarmUp(act, before);
        var times = new double[rounds];
        long allocated = 0;
        int quiet = 0;
        for (int i = 0; i < rounds; i++)
        {
            before?.Invoke();
            // Counts this thread only; what other threads allocate meanwhile does not show.
            long bytes = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            for (int j = 0; j < timesInARound; j++) act();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMicroseconds / timesInARound;
            bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
            allocated += bytes;
            if (bytes == 0) quiet++;
        }
        Array.Sort(times);
        // After sorting, 900 rounds give entry 450 as the median and entry 855 as the limit for 19
        // of 20.
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"  {what,-62} {times[rounds / 2],9:F2} us   19 of 20 under {times[rounds * 19 / 20],9:F2} us   {allocated / rounds / timesInARound,6} bytes, none in {100 * quiet / rounds} %"));
    }

    /// <summary>The runtime gives its best code to what is called often, step by step: it goes on until that no longer shows.</summary>
    static void WarmUp(Action act, Action? before)
    {
        // Milliseconds: the least length of one part, and the time after which no further part is
        // begun.
        const int Least = 400, Longest = 8000;
        var times = new List<double>();
        double last = double.MaxValue;
        for (var whole = Stopwatch.StartNew(); whole.ElapsedMilliseconds < Longest;)
        {
            times.Clear();
            for (var part = Stopwatch.StartNew(); part.ElapsedMilliseconds < Least;)
            {
                before?.Invoke();
                long start = Stopwatch.GetTimestamp();
                act();
                times.Add(Stopwatch.GetElapsedTime(start).TotalMicroseconds);
            }
            times.Sort();
            // Ends when a part is less than 3 % faster than the one before: after 100 us, 98 ends
            // it and 96 goes on. The first part is compared with the largest double, so at least
            // two are run unless time is up.
            if (times[times.Count / 2] > last * 0.97) return;
            last = times[times.Count / 2];
        }
    }

    /// <summary>The longest frame after something that happens once.</summary>
    public static void Longest(string what, int frames, Action begin, Action step)
    {
        double longest = 0;
        for (int i = 0; i < frames; i++)
        {
            long start = Stopwatch.GetTimestamp();
            // The beginning counts as part of the first frame, since a player would feel both as
            // one.
            if (i == 0) begin();
            step();
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {what,-62} {longest,9:F2} ms at most in a frame"));
    }
}
