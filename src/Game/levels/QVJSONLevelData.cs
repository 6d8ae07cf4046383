using System.Text.Json;
using System.Text.Json.Serialization;

namespace Game;

/// <summary>What a level's data text says.</summary>
public sealed partial class QVJSONLevelData
{
    // Generated reading code: the first look at a city would wait while the types are looked up.
    [JsonSourceGenerationOptions(IncludeFields = true, ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true)]
    [JsonSerializable(typeof(QVJSONLevelData))]
    sealed partial class Readable : JsonSerializerContext;

    int _realLevelIndex;

    public DescriptorElement.QVLevelDifficulty LevelDifficulty = DescriptorElement.QVLevelDifficulty.Normal;

    public void SetRealLevelIndex(int index) => _realLevelIndex = index;

    /// <summary>None for a missing text or one that is no level.</summary>
    public static QVJSONLevelData? JsonToObject(string? json)
    {
        if (string.IsNullOrWhiteSpace(json)) return null;
        try { return JsonSerializer.Deserialize(json, Readable.Default.QVJSONLevelData); }
        catch (JsonException error)
        {
            Engine.Log.Write($"a level's data can't be read: {error.Message}");
            return null;
        }
    }
}
