namespace Engine;

/// <summary>The one folder of the player's own data. Files are replaced whole, so that a crash leaves the old one.</summary>
public static class Storage
{
    public static string Folder { get; private set; } = "";

    public static string PathOf(string name) => Path.Combine(Folder, name);

    public static bool Exists(string name) => File.Exists(PathOf(name));

    /// <summary>None when the file is missing; errors of reading reach the caller.</summary>
    public static byte[]? Read(string name) => Exists(name) ? File.ReadAllBytes(PathOf(name)) : null;

    public static void Write(string name, ReadOnlySpan<byte> bytes)
    {
        string path = PathOf(name), beside = path + ".new";
        using (var file = new FileStream(beside, FileMode.Create, FileAccess.Write, FileShare.None, 1)) file.Write(bytes);
        File.Move(beside, path, overwrite: true);
    }

    public static void Delete(string name) => File.Delete(PathOf(name));

    internal static void Open(string? folder)
    {
        Folder = folder ?? Directory.CreateTempSubdirectory("farm-to-table-").FullName;
        Directory.CreateDirectory(Folder);
    }
}
