using System.Globalization;
using Engine;

namespace Game.Tests;

/// <summary>Each test has a run of its own with the framework's services; a caught error fails the test.</summary>
public abstract class GameTest : IDisposable
{
    protected const float Frame = 1 / 60f;

    /// <summary>Another one, in GAME_SEED, sends other guests with other wishes: a test that needs luck shows then.</summary>
    static int _Seed => int.TryParse(Environment.GetEnvironmentVariable("GAME_SEED"), CultureInfo.InvariantCulture, out int seed) ? seed : 1;

    protected GameTest(bool withServices = true)
    {
        Run.Start(new RunOptions(Directory.CreateTempSubdirectory("game-test-").FullName, _Seed, new DateTime(2026, 1, 5, 8, 0, 0, DateTimeKind.Utc)));
        Log.Throws = true;
        if (withServices) SceneStart.BuildServices();
    }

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
}
