using System.Diagnostics;
using System.Globalization;
using Engine;
using Engine.Desktop;
using Game;

/// <summary>
/// Plays again what FARM_SCRIPT holds, as the program would, and names each long frame with the last key, click or note. A busy machine adds
/// frames of its own: those that come again in each run count.
/// </summary>
static class FirstHour
{
    const float Frame = 1 / 60f;
    const double Long = 5, SecondsToGetReady = 20;

    public static void Run()
    {
        if (Environment.GetEnvironmentVariable("FARM_SCRIPT") is not { Length: > 0 } file) return;
        Console.WriteLine($"Frames of more than {Long} ms, without the driver's part");
        ReadyCode.WarmAfter(GameContent.Warm());
        Engine.Run.Start(new RunOptions(Utc: new(2026, 1, 5, 8, 0, 0, DateTimeKind.Utc)));
        Buttons.Bind();
        GameContent.Register();
        GameContent.BuildServices();
        Scenes.Load(GameContent.FirstScene);
        // Like a player's machine it goes on while meshes are built.
        Quality.LongestFrame = 2 * Frame;
        var painter = new FramePainter(IdleDriver.Open());
        string[] lines = File.ReadAllLines(file);
        var script = Script.Parse(lines);
        // Read ahead: what this loop allocates would fill the memory of the game's day.
        double[] times = [.. lines.Select(static line => line.StartsWith('#') ? 0 : double.Parse(line.Split(' ')[0], CultureInfo.InvariantCulture))];
        string lastDeed = "";
        int next = 0;
        for (var whole = Stopwatch.StartNew(); next < lines.Length;)
        {
            double at = Time.UnscaledSeconds;
            for (; next < lines.Length && times[next] <= at; next++)
                if (lines[next].StartsWith('#') || lines[next].Contains(" down")) lastDeed = lines[next];
            long start = Stopwatch.GetTimestamp();
            script.Play();
            Engine.Run.Step(Frame);
            painter.Draw(Screen.PixelWidth, Screen.PixelHeight);
            double took = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            // What comes before his first deed is the loading screen.
            if (took > Long && lastDeed != "") Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {took,6:F1} ms at {at,7:F2} s, after {lastDeed}"));
            // Code is compiled beside the first seconds, which must last as long as for a player.
            if (at < SecondsToGetReady && whole.Elapsed.TotalSeconds < at) Thread.Sleep(TimeSpan.FromSeconds(at - whole.Elapsed.TotalSeconds));
        }
        Engine.Run.End();
    }
}
