using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>
/// Plays what a file says, as a player would: lines of "seconds event". Seconds are unscaled and count from the start
/// of the run; positions are units of the virtual screen. Others add events of their own to <see cref="Commands"/>.
/// </summary>
public sealed class Script
{
    readonly List<(double At, string[] Words, int Line)> steps = [];
    TextReader? more;
    int next, lines;

    /// <summary>Events by their first word, with the words that follow it.</summary>
    public static Dictionary<string, Action<string[]>> Commands { get; } = [];

    static Script() => Run.OnEnd(Commands.Clear);

    public static Script Parse(IEnumerable<string> lines)
    {
        var script = new Script();
        foreach (var line in lines) script.Add(line);
        // Lines of the same moment stay in their order.
        var sorted = script.steps.OrderBy(step => step.At).ToList();
        script.steps.Clear();
        script.steps.AddRange(sorted);
        return script;
    }

    /// <summary>Plays lines as they are typed, in the order of their times. The game stands still until it knows what comes next.</summary>
    public static Script Follow(TextReader lines) => new() { more = lines };

    void Add(string line)
    {
        lines++;
        var words = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        if (words.Length == 0) return;
        if (words.Length < 2 || !double.TryParse(words[0], NumberStyles.Float, CultureInfo.InvariantCulture, out double at))
            throw new FormatException($"line {lines} of the script is not \"seconds event\": {line}");
        steps.Add((at, words[1..], lines));
    }

    bool HasNext()
    {
        while (next == steps.Count && more?.ReadLine() is { } line) Add(line);
        return next < steps.Count;
    }

    /// <summary>Sends the events that are due before the next frame.</summary>
    public void Play()
    {
        // Whoever typed "quit" types no more.
        while (!Run.IsQuitting && HasNext() && steps[next].At <= Time.UnscaledSeconds + 1e-6)
        {
            var (_, words, line) = steps[next++];
            string fault = "unknown or incomplete";
            try
            {
                if (TryPlay(words)) continue;
            }
            catch (Exception error) when (error is FormatException or ArgumentException or OverflowException or IndexOutOfRangeException) { fault = error.Message; }
            throw new FormatException($"line {line} of the script, {string.Join(' ', words)}: {fault}");
        }
    }

    static bool TryPlay(string[] words)
    {
        switch (words)
        {
            case ["key", var name, "down" or "up"]: Input.Send(InputEvent.Key(name, words[2] == "down")); return true;
            case ["pointer", var index, "down" or "up", var x, var y]:
                Input.Send(InputEvent.Pointer(Whole(index), words[2] == "down", Point(x, y)));
                return true;
            case ["pointer", var index, "move", var x, var y]: Input.Send(InputEvent.Move(Whole(index), Point(x, y))); return true;
            // The held mouse, pushed to the right and up.
            case ["look", var x, var y]: Input.Send(InputEvent.Move(0, Point(x, y))); return true;
            case ["wheel", var turns]: Input.Send(InputEvent.Wheel(Number(turns))); return true;
            // "pad left shoulder down" has a button of two words.
            case ["pad", .. var button, "down" or "up"]: Input.Send(InputEvent.PadButton(string.Join(' ', button), words[^1] == "down")); return true;
            case ["pad", "left" or "right", var x, var y]: Input.Send(InputEvent.Stick(words[1] == "left" ? 0 : 1, Point(x, y))); return true;
            case ["pad", "gone"]: Input.Send(new(InputKind.PadGone)); return true;
            case ["text", ..]: Input.Send(InputEvent.Text(string.Join(' ', words[1..]))); return true;
            case ["focus", "on" or "off"]: Input.Send(InputEvent.Focus(words[1] == "on")); return true;
            case ["minimise", "on" or "off"]: Input.Send(InputEvent.Minimise(words[1] == "on")); return true;
            case ["resize", var width, var height]: Input.Send(InputEvent.Resize(Whole(width), Whole(height))); return true;
            case ["close"]: Input.Send(new(InputKind.Close)); return true;
            case ["quit"]: Run.Quit(); return true;
            case ["away", var seconds]:
                var clock = Time.UtcClock;
                double away = Number(seconds);
                Time.UtcClock = () => clock().AddSeconds(away);
                return true;
            // Place, heading and how far down it looks.
            case ["camera", var x, var y, var z, var heading, var tilt]:
                Camera.Visit(new(Number(x), Number(y), Number(z)), Number(heading), Number(tilt));
                return true;
            case ["scene", var name]: Scenes.Load(name); return true;
            case ["evening", var part]: Daylight.Evening = Number(part); return true;
            case ["quality", var level]: Quality.Level = Whole(level); return true;
            // Presses and lifts on the middle of a shown element.
            case ["tap", .. var name]:
                if (Scenes.FindNamed(string.Join(' ', name))?.Rectangle is not { } area) throw new FormatException($"nothing shown is called {string.Join(' ', name)}");
                var middle = new Vector2(area.Centre.X, area.Centre.Y);
                Input.Send(InputEvent.Pointer(0, true, middle));
                Input.Send(InputEvent.Pointer(0, false, middle));
                return true;
            case ["state", var path]: File.WriteAllText(path, Scenes.Describe()); return true;
            default:
                if (!Commands.TryGetValue(words[0], out var command)) return false;
                command(words[1..]);
                return true;
        }
    }

    public static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
    static int Whole(string word) => int.Parse(word, CultureInfo.InvariantCulture);
    static Vector2 Point(string x, string y) => new(Number(x), Number(y));
}
