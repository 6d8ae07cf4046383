/*
 * Static shortcuts that put a button or a text entry into the debug window found through
 * Publisher; the manager and the window must exist by then, or the call throws.
 */
namespace Game;

public sealed partial class SettingsDebugWindow
{
    public static QVPfUISimpleButton AddDirectCustomDebug(string buttonTitle, Action onClick) =>
        Publisher.settingManager!.settingsWindow.debugWindow!._Add(buttonTitle, onClick);

    /// <summary>Asks for a text, beginning with the current one.</summary>
    public static QVPfUISimpleButton AddInputCustomDebug(string buttonTitle, Action<string> onValidate, string currentValue) =>
        Publisher.settingManager!.settingsWindow.debugWindow!._AddInput(buttonTitle, () => currentValue, onValidate);
}
