using System.Text.Json;
using Engine;

namespace Game;

/// <summary>Reads the services' own content.</summary>
public static partial class AResourcesManager
{
    static readonly JsonSerializerOptions _options = new() { ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// <summary>All texts in a folder by the names of their files.</summary>
    public static Dictionary<string, string> LoadDictionary(string path) =>
        ContentFiles.In(path)
            .ToDictionary(static file => Path.GetFileNameWithoutExtension(file), static file => ContentFiles.ReadText(file)!);

    /// <summary>A new one when the file is missing.</summary>
    public static T LoadJson<T>(string file) where T : new()
    {
        if (ContentFiles.ReadText(file) is { } text) return JsonSerializer.Deserialize<T>(text, _options) ?? new();
        Log.Write($"[JSON]: {file} not found !");
        return new();
    }
}
