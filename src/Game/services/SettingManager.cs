using Engine;

namespace Game;

/// <summary>Has the services' own settings. The game never shows them, so they are made when somebody asks.</summary>
public sealed class SettingManager : Component
{
    SettingsWindow? _settingsWindow;

    public SettingsWindow settingsWindow =>
        _settingsWindow ??= SceneObject.Build("SettingsWindow", Object, Screens.ServiceSettings).Get<SettingsWindow>()!;

    public void Show() => settingsWindow.Show();
}
