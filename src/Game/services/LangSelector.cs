/*
 * Ties a language code to its object's button, so that SettingsWindow knows what a click chose.
 */
using Engine;

namespace Game;

/// <summary>A language to choose.</summary>
public sealed class LangSelector : Component
{
    public string _lang = "";

    public QVPfUISimpleButton? Button => Object.Get<QVPfUISimpleButton>();
}
