using System.Text.Json;
using Engine;

namespace Game;

/// <summary>Files with numbers in their names, and what was loaded.</summary>
public static partial class AResourcesManager
{
    /// <summary>"hint1", "hint2" and so on, until the first that is missing.</summary>
    public static string[] LoadIterator(string path, int startIndex)
    {
        List<string> found = [];
        while (ContentFiles.ReadText($"{path}{startIndex + found.Count}") is { } text) found.Add(text);
        DebugLog($"[{path}] : {found.Count} loaded");
        return [.. found];
    }

    /// <summary>Only for who wants to read of it.</summary>
    public static void DebugLog(string message)
    {
        if (VTManager.Instance?.Config.activeLogs.HasFlag(VTConfig.VTLogCategories.ResourceLoading) == true) Log.Write(message);
    }

    public static void UnloadUnusedAssets() => GC.Collect();

    static readonly JsonSerializerOptions _options = new() { IncludeFields = true, ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// <summary>A new one when the file is missing.</summary>
    public static T LoadJson<T>(string file) where T : new()
    {
        if (ContentFiles.ReadText(file) is { } text) return JsonSerializer.Deserialize<T>(text, _options) ?? new();
        Log.Write($"[JSON]: {file} not found !");
        return new();
    }
}
