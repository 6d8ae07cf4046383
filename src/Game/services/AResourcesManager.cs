using Engine;

namespace Game;

/// <summary>Reads the services' own content.</summary>
public static partial class AResourcesManager
{
    /// <summary>All texts in a folder by the names of their files.</summary>
    public static Dictionary<string, string> LoadDictionary(string path) =>
        ContentFiles.In(path)
            .ToDictionary(static file => Path.GetFileNameWithoutExtension(file), static file => ContentFiles.ReadText(file)!);
}
