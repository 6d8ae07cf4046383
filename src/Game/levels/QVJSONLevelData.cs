using System.Text;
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

    public int GetRealLevelIndex() => _realLevelIndex;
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

    public static QVJSONLevelData? LoadFromJsonData(byte[]? bytes) => bytes is null ? null : JsonToObject(Encoding.UTF8.GetString(bytes));

    /// <summary>None when the file is missing.</summary>
    public static QVJSONLevelData? LoadFromJsonFile(string filePath) => File.Exists(filePath) ? JsonToObject(File.ReadAllText(filePath)) : null;

    public static void SaveToJsonFile(string filePath, string jsonData) => File.WriteAllText(filePath, jsonData);

    public string ObjectToJSON() => JsonSerializer.Serialize(this, Readable.Default.QVJSONLevelData);
}
