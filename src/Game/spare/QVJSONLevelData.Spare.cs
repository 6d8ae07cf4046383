/*
 * Loads level data from UTF-8 bytes or a text file through JsonToObject, and turns it back into
 * JSON.
 */
using System.Text;
using System.Text.Json;

namespace Game;

public sealed partial class QVJSONLevelData
{
    public int GetRealLevelIndex() => _realLevelIndex;

    public static QVJSONLevelData? LoadFromJsonData(byte[]? bytes) => bytes is null ? null : JsonToObject(Encoding.UTF8.GetString(bytes));

    /// <summary>None when the file is missing.</summary>
    public static QVJSONLevelData? LoadFromJsonFile(string filePath) => File.Exists(filePath) ? JsonToObject(File.ReadAllText(filePath)) : null;

    /// <summary>
    /// Writes the text as given, replacing an existing file; the caller makes it first, for example
    /// with ObjectToJSON.
    /// </summary>
    public static void SaveToJsonFile(string filePath, string jsonData) => File.WriteAllText(filePath, jsonData);

    public string ObjectToJSON() => JsonSerializer.Serialize(this, Readable.Default.QVJSONLevelData);
}
