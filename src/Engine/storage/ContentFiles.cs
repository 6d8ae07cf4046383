namespace Engine;

/// <summary>The files that come with the program, by their path below its content folder. They are only read.</summary>
public static class ContentFiles
{
    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "content");

    public static string PathOf(string path) => Path.Combine(folder, path);

    public static bool Exists(string path) => File.Exists(PathOf(path));

    /// <summary>None when there is no such file.</summary>
    public static string? ReadText(string path) => Exists(path) ? File.ReadAllText(PathOf(path)) : null;
}
