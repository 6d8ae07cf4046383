/*
 * Puts floats and whole objects on top of the string store, floats as culture-independent text and
 * objects as JSON. Unreadable text gives the caller's fallback in both cases.
 */
using System.Globalization;
using System.Text.Json;
using Engine;

namespace Game;

public static partial class ADataManager
{
    public static float GetFloat(string key, float fallback) =>
        float.TryParse(GetString(key, ""), CultureInfo.InvariantCulture, out float value) ? value : fallback;
    public static void SetFloat(string key, float value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// The serializer skips public fields by default. Reading and writing share these options, so
    /// both see the same members.
    /// </summary>
    static readonly JsonSerializerOptions _options = new() { IncludeFields = true };

    public static T GetObject<T>(string key, T fallback)
    {
        // Text that is no valid JSON for T ends in the catch; a stored JSON null takes the ??
        // branch.
        try { return JsonSerializer.Deserialize<T>(GetString(key, ""), _options) ?? fallback; }
        catch (JsonException) { return fallback; }
    }

    public static void SetObject<T>(string key, T value) => SetString(key, JsonSerializer.Serialize(value, _options));

    public static void ForceSave() => Storage.Flush();
}
