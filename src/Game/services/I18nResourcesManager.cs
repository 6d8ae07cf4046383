namespace Game;

/// <summary>The services' own texts by language and key.</summary>
public sealed class I18nResourcesManager
{
    public IReadOnlyDictionary<string, string>? GetStrings(string lang) => null;
    public string GetString(string key, string lang) => key;
}
