using Engine;

namespace Game.Tests;

/// <summary>A run with the registry of services, which loads and keeps the saves of a folder. The device's clock begins on a Monday at eight.</summary>
public abstract class SavesTest : IDisposable
{
    protected static readonly DateTime Start = new(2026, 1, 5, 8, 0, 0, DateTimeKind.Utc);

    protected SavesTest() => Begin(null);

    protected ArchiveManager Saves { get; private set; } = null!;

    protected ArchiveCityWrapper City => Saves.CurrentCityData()!;

    protected void Begin(string? folder)
    {
        Run.Start(new RunOptions(folder, Utc: Start));
        Log.Throws = true;
        Managers.Build();
        Saves = Managers.Instance!.Archive;
        Run.Step(0);
    }

    /// <summary>Ends the game and begins it again on the same files.</summary>
    protected void Restart()
    {
        string folder = Storage.Folder;
        Run.End();
        Begin(folder);
    }

    public void Dispose()
    {
        string folder = Storage.Folder;
        Run.End();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }
}
