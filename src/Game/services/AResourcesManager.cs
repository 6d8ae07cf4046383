using Engine;

namespace Game;

/// <summary>Reads the services' own content.</summary>
public static partial class AResourcesManager
{
    /// <summary>All texts in a folder by the names of their files; of two with one name the later counts.</summary>
    public static Dictionary<string, string> LoadDictionary(string path)
    {
        Dictionary<string, string> found = [];
        foreach (string file in ContentFiles.In(path)) found[Path.GetFileNameWithoutExtension(file)] = ContentFiles.ReadText(file)!;
        return found;
    }
}
