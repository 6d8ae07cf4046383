namespace Engine;

/// <summary>The one folder of the player's own data. Files are replaced whole, so that a crash leaves the old one.</summary>
public static class Storage
{
    // Reading waits longer: a file that can't be read at the start costs what it holds.
    const int MillisecondsToRead = 5000, MillisecondsToReplace = 200, MillisecondsBetween = 10;
    // A copy whose window was just closed may still be saving.
    const int MillisecondsToOpen = 3000;
    const string Unfinished = ".new";
    const long LongestLog = 1 << 20;
    const int MostLinesOfRun = 1000;

    static FileStream? ownership;
    static string lastLine = "";
    static int linesOfRun;
    static bool isTemporary;

    public static string Folder { get; private set; } = "";

    public static string PathOf(string name) => Path.Combine(Folder, name);

    /// <summary>A file was refused again when it was tried anew: the disk is full or protected.</summary>
    public static bool HasFailed => FileWriter.HasFailed;

    public static bool Exists(string name)
    {
        WaitUntilWritten();
        return FileWriter.Refused(name) is not null || File.Exists(PathOf(name));
    }

    /// <summary>What was saved last; none when the file is missing. Errors of reading reach the caller.</summary>
    public static byte[]? Read(string name)
    {
        WaitUntilWritten();
        if (FileWriter.Refused(name) is { } refused) return refused;
        return File.Exists(PathOf(name)) ? Patiently(MillisecondsToRead, IsTakenByOther, () => File.ReadAllBytes(PathOf(name))) : null;
    }

    /// <summary>
    /// Returns at once: a thread writes what each frame has saved. A game that is killed finds all files of a frame as they were
    /// saved, or none of them. What the disk refuses is tried again with the next frame and with each flush.
    /// </summary>
    /// <param name="keepsOld">The old file could not be read: it is renamed, so that nothing is destroyed.</param>
    public static void Write(string name, ReadOnlySpan<byte> bytes, bool keepsOld = false) => FileWriter.Write(name, bytes, keepsOld);

    public static void Delete(string name)
    {
        WaitUntilWritten();
        File.Delete(PathOf(name));
    }

    /// <summary>Until the files hold all that was handed over: from then on only a power cut can take it.</summary>
    public static void WaitUntilWritten() => FileWriter.WaitForAll();

    /// <summary>Brings what was written onto the disk itself, so that a power cut can't take it, while the game goes on.</summary>
    public static void FlushSoon() => FileWriter.Flush();

    /// <summary>The same, and waits for it: for the ends of play.</summary>
    public static void Flush()
    {
        FlushSoon();
        WaitUntilWritten();
    }

    /// <summary>Takes the folder for this program alone: two running copies would overwrite each other's saves.</summary>
    internal static void Open(string? folder)
    {
        isTemporary = folder is null;
        Folder = folder ?? Directory.CreateTempSubdirectory("farm-to-table-").FullName;
        Directory.CreateDirectory(Folder);
        try
        {
            ownership = Patiently(MillisecondsToOpen, IsTakenByOther, static () =>
                new FileStream(PathOf("in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose));
        }
        catch (IOException error) when (IsTakenByOther(error)) { throw new IOException("The game is already running.", error); }
        // Without the right to write the game can still be played; the player hears of it at the first save.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Write($"{Folder}: {error.Message}"); }
        Log.Sink = AddToLog;
        // A game that was killed while it wrote left half a file.
        foreach (string half in Directory.GetFiles(Folder, "*" + Unfinished)) TryToDelete(half);
        try { FileWriter.Recover(); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Write($"the last moment is lost: {error.Message}"); }
    }

    internal static void Close()
    {
        FileWriter.Reset();
        ownership?.Dispose();
        ownership = null;
        (lastLine, linesOfRun) = ("", 0);
        // What went wrong in a run that nobody plays can still be read.
        if (!isTemporary || Exists("log.txt")) return;
        isTemporary = false;
        try { Directory.Delete(Folder, recursive: true); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { /* Left to the system's own tidying. */ }
    }

    /// <summary>Writes the file beside the old one and lets it take its place. Only for the writing thread.</summary>
    internal static void Replace(string name, ReadOnlySpan<byte> bytes, bool keepsOld)
    {
        string path = PathOf(name), beside = path + Unfinished;
        try
        {
            using (var file = File.OpenHandle(beside, FileMode.Create, FileAccess.Write, FileShare.None)) RandomAccess.Write(file, bytes, 0);
            if (keepsOld && File.Exists(path)) Move(path, PathToKeep(path));
            Move(beside, path);
        }
        catch
        {
            // On a full disk it would be in the way of the next attempt.
            TryToDelete(beside);
            throw;
        }
    }

    internal static void FlushFile(string name)
    {
        try
        {
            using var file = File.OpenHandle(PathOf(name), FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite);
            RandomAccess.FlushToDisk(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Write($"{name} not flushed: {error.Message}"); }
    }

    // The first one most likely holds the most play: later ones only replace each other.
    static string PathToKeep(string path) => File.Exists(path + ".kept") ? path + ".kept2" : path + ".kept";

    static void Move(string from, string to) => Patiently(MillisecondsToReplace, IsReadByOther, () =>
    {
        File.Move(from, to, overwrite: true);
        return true;
    });

    internal static void TryToDelete(string path)
    {
        try { File.Delete(path); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { /* The next write takes its place. */ }
    }

    // Virus scanners and backups hold a file for a moment.
    static T Patiently<T>(int milliseconds, Func<Exception, bool> isPassing, Func<T> work)
    {
        for (int waited = 0; ; waited += MillisecondsBetween)
            try { return work(); }
            catch (Exception error) when (waited < milliseconds && isPassing(error)) { Thread.Sleep(MillisecondsBetween); }
    }

    // The numbers for sharing and lock violations on Windows, then for a lock on Linux and macOS.
    static bool IsTakenByOther(Exception error) => error is IOException && error.HResult is unchecked((int)0x80070020) or unchecked((int)0x80070021) or 11 or 35;

    // Windows denies access when it should replace a file that somebody reads.
    static bool IsReadByOther(Exception error) => IsTakenByOther(error) || error is UnauthorizedAccessException && OperatingSystem.IsWindows();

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
