using System.Text;
using System.Text.Json;

namespace Game;

/// <summary>What a level's data text says.</summary>
public sealed class QVJSONLevelData
{
    static readonly JsonSerializerOptions readable = new() { IncludeFields = true, ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    int _realLevelIndex;

    public DescriptorElement.QVLevelDifficulty LevelDifficulty = DescriptorElement.QVLevelDifficulty.Normal;

    public int GetRealLevelIndex() => _realLevelIndex;
    public void SetRealLevelIndex(int index) => _realLevelIndex = index;

    /// <summary>None for a missing text or one that is no level.</summary>
    public static QVJSONLevelData? JsonToObject(string? json)
    {
        if (string.IsNullOrWhiteSpace(json)) return null;
        try { return JsonSerializer.Deserialize<QVJSONLevelData>(json, readable); }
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

    public string ObjectToJSON() => JsonSerializer.Serialize(this, readable);
}
