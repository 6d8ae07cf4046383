/*
 * Runs the settings window, which switches between a row with the current language and a grid of
 * all languages. A choice goes to the I18nManager, which refreshes the labels, and then the row
 * comes back. SettingManager builds the window when it is first asked for; closing only hides it,
 * so Show must set the page again.
 */
using System.Diagnostics;
using Engine;

namespace Game;

/// <summary>The services' own settings: the language and the version. Two quick clicks on the version open the developers' tools.</summary>
public sealed class SettingsWindow : Dialog
{
    const float _doubleClick = 0.3f;
    const string _sdkVersion = "2.18.0";

    public SceneObject? buttonsParent, langsContent;
    public QVPfUISimpleButton? _btnLanguage, _btnVersion;
    public LangSelector[] langSelectors = [];
    public SettingsDebugWindow? debugWindow;

    /// <summary>
    /// So far back that the first click cannot pass for a second one.
    /// </summary>
    double _versionLastClick = double.MinValue;

    static VTManager Publisher => VTManager.Instance!;

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnLanguage!.OnButtonClicked = _ => _ShowLanguages(true);
        _btnVersion!.OnButtonClicked = _ => _OnVersion();
        foreach (var selector in langSelectors) selector.Button!.OnButtonClicked = _ => _Choose(selector._lang);
        string sample = Publisher.abTestingManager!.GetPlayerSample();
        _btnVersion.MainTitle = $"v{Saves.AppInfo.AppVersion}  sdk{_sdkVersion}" + (sample == "" ? "" : $" ({sample})");
    }

    public void Show()
    {
        _ShowLanguages(false);
        _ShowUI(true, true);
    }

    protected override void _OnButtonExit() => _ShowUI(false, false);

    void _ShowLanguages(bool show)
    {
        langsContent!.SetActive(show);
        // With one language there is nothing to choose.
        buttonsParent!.SetActive(!show && langSelectors.Length > 1);
        // Read anew at each switch, so _Choose must set the language before it comes here.
        _btnLanguage!.MainTitle = Publisher.i18nManager!.GetLanguage();
    }

    void _Choose(string language)
    {
        Publisher.i18nManager!.SetLanguage(language);
        _ShowLanguages(false);
    }

    void _OnVersion()
    {
        // Clicks at 10.0 and 10.2 seconds are 0.2 apart and open the tools; at 10.0 and 10.4 they
        // do not. Unscaled time keeps this true when the game's time runs faster or slower.
        if (Time.UnscaledSeconds - _versionLastClick <= _doubleClick) _ShowTools();
        _versionLastClick = Time.UnscaledSeconds;
    }

    /// <summary>
    /// Without DEBUG the compiler leaves out the call in _OnVersion, and two clicks do nothing.
    /// </summary>
    [Conditional("DEBUG")]
    void _ShowTools()
    {
        _OnButtonExit();
        debugWindow!.Show();
    }
}
