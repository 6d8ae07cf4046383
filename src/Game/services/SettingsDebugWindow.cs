using Engine;

namespace Game;

/// <summary>Tools for who builds the game, behind a code.</summary>
public sealed class SettingsDebugWindow : Component
{
    public static void AddDirectCustomDebug(string buttonTitle, Action onClick) { }
    public static void AddInputCustomDebug(string buttonTitle, Action<string> onValidate, string currentValue) { }
}
