namespace Engine;

/// <summary>The files that come with the program, by their path below its content folder. They are only read.</summary>
public static class ContentFiles
{
    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "content");

    public static string PathOf(string path) => Path.Combine(folder, path);

    public static bool Exists(string path) => File.Exists(PathOf(path));

    /// <summary>The paths of the files in a folder, not in those below it, in the order of the alphabet; none without the folder.</summary>
    public static IReadOnlyList<string> In(string path)
    {
        if (!Directory.Exists(PathOf(path))) return [];
        string[] names = [.. Directory.GetFiles(PathOf(path)).Select(file => $"{path}/{Path.GetFileName(file)}")];
        Array.Sort(names, StringComparer.Ordinal);
        return names;
    }

    /// <summary>None when there is no such file.</summary>
    public static string? ReadText(string path) => Exists(path) ? File.ReadAllText(PathOf(path)) : null;
}
