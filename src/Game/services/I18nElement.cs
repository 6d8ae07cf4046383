using Engine;

namespace Game;

/// <summary>A label that follows the language of the services.</summary>
public sealed class I18nElement : Component
{
    public string _key = "";
    public Label? _text;
}
