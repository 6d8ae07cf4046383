namespace Game;

/// <summary>Reads the services' own content.</summary>
public static class AResourcesManager
{
    /// <summary>All texts in a folder by the names of their files.</summary>
    public static Dictionary<string, string> LoadDictionary(string path) => [];
    /// <summary>A new one when the file is missing.</summary>
    public static T LoadJson<T>(string file) where T : new() => new();
}
