using Engine;

namespace Game;

/// <summary>Lets the label on its object follow the language of the services. What is written there is the key.</summary>
public sealed class I18nElement : Component
{
    string _key = "";

    static I18nManager? Texts => VTManager.Instance?.i18nManager;

    protected override void OnCreate()
    {
        _key = Object.Get<Label>()?.Text ?? "";
        Refresh();
        Texts?.AddElement(this);
    }

    protected override void OnDestroy() => Texts?.DelElement(this);

    public void Refresh() => Object.Get<Label>()?.Text = Texts?.GetString(_key) ?? _key;
}
