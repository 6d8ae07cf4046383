using Engine;

namespace Game;

/// <summary>Answers the buttons of the title screen.</summary>
public sealed class ControllerTitle : Component
{
    const float Leaving = 0.35f;

    public QVPfUISimpleButton? _btnContinue, _btnSettings, _btnQuit;
    /// <summary>Covers the screen on the way in and out.</summary>
    public Image? _cover;

    protected override void OnCreate()
    {
        _btnContinue?.OnButtonClicked = _ => _OnButtonContinue();
        _btnSettings?.OnButtonClicked = static _ => _OnButtonSettings();
        _btnQuit?.OnButtonClicked = static _ => Run.Quit();
    }

    protected override void OnFirstFrame() => _cover?.CoverTo(0, 0.8f).With(Ease.InOutSine);

    static void _OnButtonSettings()
    {
        if (Pool.PopupObject<QVPfUISetting>(QVObjectPoolItemType.QVPfUISetting, null) is not { } setting) return;
        // Without the way to the main menu: the player is there.
        setting.SetModePlay();
        setting.ShowUI(true, true, null);
    }

    void _OnButtonContinue()
    {
        if (_cover is null || _cover.IsTouchable) return;
        // A second press must not find a button.
        _cover.IsTouchable = true;
        _cover.CoverTo(1, Leaving).Then(QVSceneManager.LoadPlay);
    }
}
