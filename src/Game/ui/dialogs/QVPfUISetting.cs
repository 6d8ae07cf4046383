/*
 * Shows the stored options and writes each change back to them. OnEnable draws them and, if
 * _pauseTime is set, remembers the game state and holds play; _RestorePreviousSetting undoes this
 * once, from _Leave or from OnDisable, whichever comes first. The toggles flip their option and
 * save through _Changed, while the slider saves when it is let go. Resume, home and privacy all
 * close the screen through _Leave.
 */
using Engine;

namespace Game;

/// <summary>The player's settings. Each change is kept at once; play stands still while the screen is open.</summary>
public sealed partial class QVPfUISetting : QVObjectPoolItemBase
{
    public SceneObject? _pivotScale, _rootMainMode, _rootPlayMode;
    public QVUISimpleToggle? _toggleSFX, _toggleBGM, _toggleVibration;
    public QVUtilObjectOnOff? _iconSFX, _iconBGM, _iconVibration;
    public QVUISimpleTrippleToggle? _trippleToggleQuality;
    public Slider? _sliderSensitivity;
    public QVPfUILanguageButton? _buttonLanguage;
    public QVPfUISimpleButton? _btnResume, _btnHome, _btnPrivacy, _btnTest;
    /// <summary>
    /// _pauseTime is read both when play is held and when it is released, so changing it while the
    /// screen is open would put the two out of step.
    /// </summary>
    public bool _showLanguageButton = true, _pauseTime = true;

    public Action? OnButtonClickHome { get; set; }
    public Action? OnSettingExit { get; set; }
    public Action? OnButtonTest { get; set; }

    GameState.State _oldState;
    /// <summary>
    /// _restored limits the release to one for each opening; OnEnable sets it back.
    /// </summary>
    bool _isMainMode = true, _restored;

    static ArchiveOption Option => Saves.Option;

    protected override void OnCreate()
    {
        // If one of these parts is missing nothing is wired, the toggles and the slider included.
        if (_pivotScale is null || _rootMainMode is null || _rootPlayMode is null || _buttonLanguage is null || _btnResume is null || _btnHome is null || _btnPrivacy is null) return;
        _buttonLanguage.OnLanguageButtonClicked = _ => _OnButtonLanguage();
        _buttonLanguage.Object.SetActive(_showLanguageButton);
        _btnResume.OnButtonClicked = _ => _Leave(null);
        _btnHome.OnButtonClicked = _ => _Leave(OnButtonClickHome);
        _btnPrivacy.OnButtonClicked = _ => _Leave(null);
        _btnTest?.OnButtonClicked = _ => OnButtonTest?.Invoke();
        _toggleSFX?.OnToggleClick = _ => _OnToggleSFX();
        _toggleBGM?.OnToggleClick = _ => _OnToggleBGM();
        _toggleVibration?.OnToggleClick = _ => _OnToggleVibration();
        _trippleToggleQuality?.OnToggleClick = _OnToggleQuality;
        _sliderSensitivity?.OnChanged = _OnSensitiviyChanged;
        _sliderSensitivity?.OnLetGo = static () => Option.Save();
    }

    protected override void OnFirstFrame() => _RefreshMainMode();

    protected override void OnEnable()
    {
        _Draw();
        QVLocaleHandler.Instance.OnLocaleChanged += _DrawLanguage;
        _btnTest?.Object.SetActive(false);
        _restored = false;
        if (!_pauseTime) return;
        // Has to be read before Pause is written, or leaving would restore the pause itself.
        _oldState = GameState.gameState;
        GameState.gameState = GameState.State.Pause;
        Pause.Hold(this);
    }

    protected override void OnDisable()
    {
        // The opener may take it away without a button.
        _RestorePreviousSetting();
        // Asks first whether there is a handler, so that Instance is not touched when it is gone.
        if (QVLocaleHandler.HasInstance()) QVLocaleHandler.Instance.OnLocaleChanged -= _DrawLanguage;
        _KillTween();
    }

    void _Draw()
    {
        var option = Option;
        _toggleSFX?.ToggleOn = option.Sfx;
        _toggleBGM?.ToggleOn = option.Music;
        _toggleVibration?.ToggleOn = option.Vibration;
        _iconSFX?.IsOn = option.Sfx;
        _iconBGM?.IsOn = option.Music;
        _iconVibration?.IsOn = option.Vibration;
        _sliderSensitivity?.SetQuietly(option.Sensitivity);
        _DrawLanguage();
    }

    /// <summary>
    /// Runs on a change of locale too. The quality level is drawn here as well, because its label
    /// is translated.
    /// </summary>
    void _DrawLanguage()
    {
        _buttonLanguage?.LanguageType = QVLocaleHandler.Instance.GetCurrentLocale();
        if (_trippleToggleQuality is null) return;
        _trippleToggleQuality.ToggleNumber = Option.QualityLevelIndex;
        _trippleToggleQuality.SetCustomText(_QualityLevelToText(Option.QualityLevelIndex));
    }

    static string _QualityLevelToText(int level) => level switch
    {
        0 => QVLocaleHandler.Instance.GetLocalizedString("Settings_QualityLow"),
        1 => QVLocaleHandler.Instance.GetLocalizedString("Settings_QualityMedium"),
        2 => QVLocaleHandler.Instance.GetLocalizedString("Settings_QualityHigh"),
        _ => "",
    };

    public void ShowUI(bool bShow, bool withEffect, Action? onExit)
    {
        // Stored before the screen is shown, so a press on any button already finds it.
        OnSettingExit = onExit;
        ShowObject(bShow);
        if (!bShow || !withEffect || _pivotScale is null) return;
        // Ends a tween that is still running, so that two do not work on the same scale.
        _KillTween();
        _pivotScale.ScaleTo(1, 0.5f).From(System.Numerics.Vector3.Zero).With(Ease.OutBack).Unscaled();
    }

    public void SetModeMain() => _SetMode(true);
    public void SetModePlay() => _SetMode(false);

    void _SetMode(bool isMain)
    {
        _isMainMode = isMain;
        _RefreshMainMode();
    }

    /// <summary>
    /// Also called on the first frame, so a mode chosen before then is drawn again.
    /// </summary>
    void _RefreshMainMode()
    {
        _rootMainMode?.SetActive(_isMainMode);
        _rootPlayMode?.SetActive(!_isMainMode);
        _btnResume?.Object.GetBelow<QVLocalizeWithParam>()?.Term = _isMainMode ? "Settings_Resume" : "Settings_Back";
        // Without the way home below it the button moves into the middle of the free space.
        if (_btnResume?.Object.Rectangle is { } place) place.Offset = place.Offset with { Y = _isMainMode ? 180 : 130 };
    }

    static void _Changed()
    {
        Option.Save();
        Audio.PlaySfxButtonClick();
    }

    void _OnToggleSFX()
    {
        Option.Sfx = !Option.Sfx;
        _iconSFX?.IsOn = Option.Sfx;
        _Changed();
    }

    void _OnToggleBGM()
    {
        Option.Music = !Option.Music;
        // The option is already flipped, so this tests the new value: going from off to on starts
        // the music.
        if (Option.Music) Audio.PlayBackgroundMusicMain();
        else Audio.StopBackgroundMusic();
        _iconBGM?.IsOn = Option.Music;
        _Changed();
    }

    void _OnToggleVibration()
    {
        Option.Vibration = !Option.Vibration;
        _iconVibration?.IsOn = Option.Vibration;
        _Changed();
    }

    void _OnToggleQuality()
    {
        // Steps 0, 1, 2 and back to 0; a stored level above 2 also goes to 0. The new level is
        // then stored, marked as overridden and applied to the running game together.
        int next = Option.QualityLevelIndex >= 2 ? 0 : Option.QualityLevelIndex + 1;
        (Option.QualityLevelIndex, Option.QualityLevelOverriden, Quality.Level) = (next, true, next);
        _DrawLanguage();
        _Changed();
    }

    // Written when the player lets go, not at each step on the way.
    static void _OnSensitiviyChanged(float value) => Option.Sensitivity = value;

    void _OnButtonLanguage()
    {
        if (Pool.PopupObject<QVPfUIQueryLanguage>(QVObjectPoolItemType.QVPfUIQueryLanguage, null) is not { } dialog) return;
        dialog.ShowUI(true, true, static (change, language) =>
        {
            // Leaving without a choice, or picking the current language, changes nothing. The
            // language button needs no redraw here, since _DrawLanguage listens to
            // OnLocaleChanged.
            if (change && language != QVLocaleHandler.Instance.GetCurrentLocale()) QVLocaleHandler.Instance.ChangeLocale(language);
        });
    }

    void _RestorePreviousSetting()
    {
        // After _Leave, OnDisable calls this again. Without the flag the second call would put the
        // old state over one set in between, for instance by the home callback.
        if (_restored || !_pauseTime) return;
        _restored = true;
        GameState.gameState = _oldState;
        Pause.Release(this);
    }

    void _Leave(Action? first)
    {
        // Play is restored before the callbacks run, so a state they set is not overwritten. They
        // in turn run before DestroySelf, because cleanup clears them.
        _RestorePreviousSetting();
        first?.Invoke();
        OnSettingExit?.Invoke();
        DestroySelf();
    }

    void _KillTween()
    {
        if (!_pivotScale.IsAlive()) return;
        Tweens.StopOf(_pivotScale);
        // A tween stopped halfway would leave the screen at part of its size, so the scale goes
        // back to 1.
        _pivotScale.LocalScale = System.Numerics.Vector3.One;
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        // The next opening starts in main mode unless the opener calls SetModePlay.
        _isMainMode = true;
        (OnButtonClickHome, OnSettingExit, OnButtonTest) = (null, null, null);
        _KillTween();
    }
}
