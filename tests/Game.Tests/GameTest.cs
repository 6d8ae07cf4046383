using System.Globalization;
using Engine;

namespace Game.Tests;

/// <summary>
/// Each test has a run of its own, which begins as the program does: with the keys, the content and the services of the game, and in the scene that
/// the test names. A caught error fails it.
/// </summary>
public abstract class GameTest : IDisposable
{
    protected const float Frame = 1 / 60f;
    protected static readonly DateTime Start = new(2026, 1, 5, 8, 0, 0, DateTimeKind.Utc);

    /// <summary>Another one, in GAME_SEED, sends other guests with other wishes: a test that needs luck shows then.</summary>
    static int _Seed => int.TryParse(Environment.GetEnvironmentVariable("GAME_SEED"), CultureInfo.InvariantCulture, out int seed) ? seed : 1;

    protected GameTest(string? scene = null, bool withServices = true) =>
        Begin(new RunOptions(Directory.CreateTempSubdirectory("game-test-").FullName, _Seed, Start), scene, withServices);

    static void Begin(RunOptions options, string? scene, bool withServices = true)
    {
        Run.Start(options);
        Log.Throws = true;
        Buttons.Bind();
        GameContent.Register();
        if (withServices) GameContent.BuildServices();
        if (scene is not null) Scenes.Load(scene);
        // The first frame gives a new player the first menu.
        Run.Step(0);
    }

    /// <summary>The power fails, unless the game has ended before, and the next run begins on the same files.</summary>
    protected static void Restart(string? scene = null) => Begin(Run.IsOn ? Run.Options with { Utc = Time.UtcNow } : Run.Options, scene);

    public void Dispose()
    {
        string folder = Storage.Folder;
        Run.End();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected static void Frames(int count, float seconds = Frame)
    {
        for (int i = 0; i < count; i++) Run.Step(seconds);
    }

    /// <summary>Plays lines of "seconds event", counted from now, until the given second.</summary>
    protected static void Play(double until, int fps, string script)
    {
        double start = Time.UnscaledSeconds;
        var lines = script.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(line =>
        {
            var words = line.Split(' ', 2);
            return string.Create(CultureInfo.InvariantCulture, $"{start + double.Parse(words[0], CultureInfo.InvariantCulture)} {words[1]}");
        });
        var played = Script.Parse(lines);
        for (int frame = (int)Math.Round(until * fps); frame > 0; frame--)
        {
            played.Play();
            Run.Step(1f / fps);
        }
    }

    protected static T Pop<T>(QVObjectPoolItemType type) where T : QVObjectPoolItemBase => Pool.PopupObject<T>(type, null)!;

    /// <summary>Passes over all goals before the next one of this kind, for this thing if one is named.</summary>
    protected static void GoTo(QVTaskType.QVType kind, QVEntityTypeContainer thing = default)
    {
        while (Design.TaskInfo.TaskOf(Saves.PlayerTask.GetCurrentWorkingTaskIndex())! is var goal
            && (goal.TaskType != kind || thing.HasValue() && thing != goal.TargetEntityType1 && thing != goal.TargetEntityType2))
            Saves.PlayerTask.SetCurrentTaskComplete(false);
    }
}
