/*
 * Keeps small values as text in the engine's preferences, each under a key with the version
 * appended. Whole numbers are written in the invariant culture and truth values as 1 or 0, so
 * every getter ends in GetString and every setter in SetString.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>The preferences of the services; their keys have a version. What cannot be read counts as missing.</summary>
public static partial class ADataManager
{
    const int _version = 1;

    /// <summary>
    /// With version 1, "score" is stored as "score1". Another version would leave the old entries
    /// in place but no longer find them.
    /// </summary>
    static string _Key(string key) => string.Create(CultureInfo.InvariantCulture, $"{key}{_version}");

    public static bool HasKey(string key) => Preferences.Has(_Key(key));
    public static void DeleteKey(string key) => Preferences.Remove(_Key(key));

    public static string GetString(string key, string fallback) => Preferences.Get(_Key(key), fallback);
    public static void SetString(string key, string value) => Preferences.Set(_Key(key), value);

    public static int GetInt(string key, int fallback) =>
        int.TryParse(GetString(key, ""), NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : fallback;
    public static void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// Only a stored 1 reads as true: 2 gives false, while missing or unreadable text gives the
    /// fallback.
    /// </summary>
    public static bool GetBool(string key, bool fallback) => GetInt(key, fallback ? 1 : 0) == 1;
    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    /// <summary>Takes the game's own preferences along.</summary>
    public static void DeleteAll(bool forceDeletion)
    {
        if (forceDeletion) Preferences.Clear();
    }
}
