using Engine;

namespace Game;

/// <summary>The language of the services' own windows.</summary>
public sealed class I18nManager : Component
{
    public Action? onChange { get; set; }

    public string GetString(string key) => key;
    public string GetLanguage() => "EN";
    public void SetLanguage(string lang) { }
    public void AddElement(I18nElement element) { }
    public void DelElement(I18nElement element) { }
}
