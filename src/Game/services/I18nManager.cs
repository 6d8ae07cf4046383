using Engine;

namespace Game;

/// <summary>The language of the services' own windows.</summary>
public sealed class I18nManager : Component
{
    const string _language = "LANGUAGE", _english = "EN";

    readonly List<I18nElement> _elements = [];
    I18nResourcesManager? _texts;

    /// <summary>Read when somebody asks: the game has texts of its own.</summary>
    public I18nResourcesManager i18NResourcesManager => _texts ??= new();

    public Action? onChange { get; set; }

    public string GetString(string key) => i18NResourcesManager.GetString(key, GetLanguage());

    /// <summary>What was chosen, else that of the system, as far as there are texts.</summary>
    public string GetLanguage()
    {
        string code = ADataManager.GetString(_language, _CodeOf(Run.Options.Languages.FirstOrDefault("")));
        return i18NResourcesManager.GetStrings(code) is null ? _english : code;
    }

    public void SetLanguage(string lang)
    {
        ADataManager.SetString(_language, lang);
        foreach (var element in _elements) element.Refresh();
        onChange?.Invoke();
    }

    public void AddElement(I18nElement element) => _elements.Add(element);
    public void DelElement(I18nElement element) => _elements.Remove(element);

    /// <summary>Some have older codes, and some speakers read a neighbour's language.</summary>
    internal static string _CodeOf(string system) => system switch
    {
        "eu" or "ca" => "ES",
        "be" or "uk" => "RU",
        "he" => "IW",
        "id" => "IN",
        "nb" or "nn" => "NO",
        "bs" or "hr" or "sr" => "SH",
        _ => system.ToUpperInvariant(),
    };
}
