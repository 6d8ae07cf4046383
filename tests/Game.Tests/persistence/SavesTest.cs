using Engine;

namespace Game.Tests;

/// <summary>A run whose saves can be left and taken up again.</summary>
public abstract class SavesTest : GameTest
{
    protected static readonly DateTime Start = new(2026, 1, 5, 8, 0, 0, DateTimeKind.Utc);

    // The first frame gives a new player the first menu.
    protected SavesTest() => Run.Step(0);

    protected static ArchiveCityWrapper City => CityRecord;

    /// <summary>Ends the game and begins it again on the same files.</summary>
    protected static void Restart()
    {
        string folder = Storage.Folder;
        Run.End();
        Begin(folder);
    }

    protected static void Begin(string folder)
    {
        Run.Start(new RunOptions(folder, Utc: Start));
        Log.Throws = true;
        SceneStart.BuildServices();
        Run.Step(0);
    }
}
