using System.Diagnostics;
using System.Globalization;

/// <summary>Prints medians, so that one slow moment of the machine does not count.</summary>
static class Measure
{
    public static void Median(string what, int rounds, Action act, int timesInARound = 1, Action? before = null)
    {
        var times = new double[rounds];
        long allocated = 0;
        int quiet = 0;
        var warmUp = Stopwatch.StartNew();
        for (int i = 0; i < rounds; i++)
        {
            // The runtime takes some tenths of a second to see what is worth its best code.
            if (i == 1 && warmUp.ElapsedMilliseconds < 400) i = 0;
            before?.Invoke();
            long bytes = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            for (int j = 0; j < timesInARound; j++) act();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMicroseconds / timesInARound;
            bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
            if (i > 0) allocated += bytes;
            if (i > 0 && bytes == 0) quiet++;
        }
        Array.Sort(times);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"  {what,-62} {times[rounds / 2],9:F2} us   19 of 20 under {times[rounds * 19 / 20],9:F2} us   {allocated / rounds / timesInARound,6} bytes, none in {100 * quiet / (rounds - 1)} %"));
    }

    /// <summary>The longest frame after something that happens once.</summary>
    public static void Longest(string what, int frames, Action begin, Action step)
    {
        double longest = 0;
        for (int i = 0; i < frames; i++)
        {
            long start = Stopwatch.GetTimestamp();
            if (i == 0) begin();
            step();
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {what,-62} {longest,9:F2} ms at most in a frame"));
    }
}
