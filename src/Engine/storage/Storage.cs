namespace Engine;

/// <summary>The one folder of the player's own data. Files are replaced whole, so that a crash leaves the old one.</summary>
public static class Storage
{
    const int Attempts = 10, MillisecondsBetween = 10;
    const long LongestLog = 1 << 20;
    const int MostLinesOfRun = 1000;

    static readonly HashSet<string> unflushed = [];
    static FileStream? ownership;
    static string lastLine = "";
    static int linesOfRun;
    static bool isTemporary;

    public static string Folder { get; private set; } = "";

    public static string PathOf(string name) => Path.Combine(Folder, name);

    public static bool Exists(string name) => File.Exists(PathOf(name));

    /// <summary>None when the file is missing; errors of reading reach the caller.</summary>
    public static byte[]? Read(string name)
    {
        string path = PathOf(name);
        return File.Exists(path) ? Patiently(() => File.ReadAllBytes(path)) : null;
    }

    /// <summary>The file holds all of the bytes or stays as it was. Errors reach the caller.</summary>
    public static void Write(string name, ReadOnlySpan<byte> bytes)
    {
        string path = PathOf(name), beside = path + ".new";
        using (var file = File.OpenHandle(beside, FileMode.Create, FileAccess.Write, FileShare.None)) RandomAccess.Write(file, bytes, 0);
        Replace(beside, path);
        unflushed.Add(name);
    }

    /// <summary>Renames a file that could not be read, so that what takes its place destroys nothing.</summary>
    public static void SetAside(string name)
    {
        if (!Exists(name)) return;
        // The first one most likely holds the most play: later ones only replace each other.
        string kept = name + ".kept";
        Replace(PathOf(name), PathOf(Exists(kept) ? kept + "2" : kept));
    }

    public static void Delete(string name)
    {
        unflushed.Remove(name);
        File.Delete(PathOf(name));
    }

    /// <summary>Brings what was written onto the disk itself, so that a power cut can't take it. Slow: for the ends of play.</summary>
    public static void Flush()
    {
        foreach (string name in unflushed)
            try
            {
                using var file = File.OpenHandle(PathOf(name), FileMode.Open, FileAccess.ReadWrite);
                RandomAccess.FlushToDisk(file);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Write($"{name} not flushed: {error.Message}"); }
        unflushed.Clear();
    }

    /// <summary>Takes the folder for this program alone: two running copies would overwrite each other's saves.</summary>
    internal static void Open(string? folder)
    {
        isTemporary = folder is null;
        Folder = folder ?? Directory.CreateTempSubdirectory("farm-to-table-").FullName;
        Directory.CreateDirectory(Folder);
        try { ownership = new FileStream(PathOf("in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose); }
        catch (IOException error) when (IsTakenByOther(error)) { throw new IOException("The game is already running.", error); }
        // Without the right to write the game can still be played; the player hears of it at the first save.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Write($"{Folder}: {error.Message}"); }
        Log.Sink = AddToLog;
    }

    internal static void Close()
    {
        ownership?.Dispose();
        ownership = null;
        unflushed.Clear();
        (lastLine, linesOfRun) = ("", 0);
        // What went wrong in a run that nobody plays can still be read.
        if (!isTemporary || Exists("log.txt")) return;
        isTemporary = false;
        try { Directory.Delete(Folder, recursive: true); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { /* Left to the system's own tidying. */ }
    }

    static void Replace(string from, string to) => Patiently(() =>
    {
        File.Move(from, to, overwrite: true);
        return true;
    });

    // Virus scanners and backups hold a file for a moment.
    static T Patiently<T>(Func<T> work)
    {
        for (int attempt = 1; ; attempt++)
            try { return work(); }
            catch (Exception error) when (attempt < Attempts && IsTakenByOther(error)) { Thread.Sleep(MillisecondsBetween); }
    }

    // The numbers for sharing and lock violations on Windows, then for a lock on Linux and macOS.
    // Windows also denies access when it should replace a file that somebody reads.
    static bool IsTakenByOther(Exception error) =>
        error is IOException && error.HResult is unchecked((int)0x80070020) or unchecked((int)0x80070021) or 11 or 35
        || error is UnauthorizedAccessException && OperatingSystem.IsWindows();

    // An error that comes back every frame may not fill the disk.
    static void AddToLog(string line)
    {
        if (line == lastLine || ++linesOfRun > MostLinesOfRun) return;
        lastLine = line;
        string path = PathOf("log.txt");
        try
        {
            if (linesOfRun == 1 && new FileInfo(path) is { Exists: true, Length: > LongestLog }) File.Delete(path);
            File.AppendAllText(path, FormattableString.Invariant($"{DateTime.UtcNow:yyyy-MM-dd HH:mm:ss} {line}\n"));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { /* There is nowhere left to say it. */ }
    }
}
