using System.Text.Json;
using Engine;

namespace Game;

/// <summary>The services' own texts by the code of their language, then by key.</summary>
public sealed class I18nResourcesManager
{
    const string _folder = "I18n", _baseFolder = "I18nBase";

    readonly Dictionary<string, Dictionary<string, string>> _i18ns;

    public I18nResourcesManager()
    {
        _i18ns = _Load(_folder);
        // What the game does not say in its own words.
        foreach (var (code, texts) in _Load(_baseFolder))
            if (_i18ns.TryGetValue(code, out var own))
                foreach (var (key, text) in texts) own.TryAdd(key, text);
    }

    static Dictionary<string, Dictionary<string, string>> _Load(string folder)
    {
        var loaded = new Dictionary<string, Dictionary<string, string>>();
        foreach (var (code, text) in AResourcesManager.LoadDictionary(folder))
            try { loaded[code] = JsonSerializer.Deserialize<Dictionary<string, string>>(text) ?? []; }
            catch (JsonException error) { Log.Write($"{folder}/{code} not read: {error.Message}"); }
        return loaded;
    }

    public IReadOnlyCollection<string> Languages => _i18ns.Keys;

    public IReadOnlyDictionary<string, string>? GetStrings(string lang) => _i18ns.GetValueOrDefault(lang);

    /// <summary>The key itself when there is no text.</summary>
    public string GetString(string key, string lang)
    {
        if (GetStrings(lang) is not { Count: > 0 } texts) return key;
        if (!texts.TryGetValue(key, out var text)) Log.Write($"[VTManager.i18nManager] Couldn't find the {lang} text of {key}");
        return text is { Length: > 0 } ? text : key;
    }
}
