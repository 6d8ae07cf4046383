/*
 * Keeps the settings in memory and writes the whole set as JSON through Storage after each real
 * change. Load replaces what is in memory, so it belongs before the first Set.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>Small settings by key, kept across runs.</summary>
public static partial class Preferences
{
    const string File = "preferences.json";
    static Dictionary<string, string> values = [];
    /// <summary>
    /// Carries a failed Load to the next Save, which then has the unreadable file renamed instead
    /// of overwritten.
    /// </summary>
    static bool isFileUnread;

    // Generated code: looking the types up takes a while, and every start reads this.
    [JsonSerializable(typeof(Dictionary<string, string>), TypeInfoPropertyName = "Values")]
    sealed partial class Text : JsonSerializerContext;

    public static string Get(string key, string otherwise = "") => values.GetValueOrDefault(key, otherwise);

    public static bool Has(string key) => values.ContainsKey(key);

    public static void Set(string key, string value)
    {
        if (values.TryGetValue(key, out var old) && old == value) return;
        values[key] = value;
        Save();
    }

    public static void Remove(string key)
    {
        if (values.Remove(key)) Save();
    }

    public static void Clear()
    {
        if (values.Count == 0) return;
        values.Clear();
        Save();
    }

    static void Save()
    {
        // A second save in the same frame replaces this one, but FileWriter carries keepsOld over,
        // so the flag can be cleared at once.
        Storage.Write(File, JsonSerializer.SerializeToUtf8Bytes(values, Text.Default.Values), keepsOld: isFileUnread);
        isFileUnread = false;
    }

    internal static void Load()
    {
        (values, isFileUnread) = ([], false);
        try
        {
            // A missing file leaves the set empty without counting as unread; a JSON null gives an
            // empty set too.
            if (Storage.Read(File) is { } bytes) values = JsonSerializer.Deserialize(bytes, Text.Default.Values) ?? [];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            isFileUnread = true;
            Log.Write($"preferences not read: {error.Message}");
        }
    }
}
