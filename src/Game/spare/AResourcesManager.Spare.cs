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
}
