using System.Numerics;
using Engine;

namespace Game;

/// <summary>The flow of a level: loads it, readies it, starts it and answers its end.</summary>
public sealed partial class ControllerGame : Component
{
    /// <summary>Where the level is put.</summary>
    public SceneObject? _mapRoot;
    /// <summary>Where the player's hand holds things.</summary>
    public SceneObject? _parentHand;
    /// <summary>Sleeps while the scene is built, so that no click gets lost in it.</summary>
    public SceneObject? _eventSystemForLateActive;

    public SceneObject? ParentHand => _parentHand;
    public QVLevelMapMyGame? CurrentLevel { get; private set; }
    public ControllerCameraManager? MyCameraManager { get; private set; }
    public ControllerUI? UI { get; private set; }
    public QVPfCharacterPlayer? MainPlayerRef { get; set; }

    protected override void OnCreate()
    {
        MyCameraManager = Object.Get<ControllerCameraManager>();
        UI = Object.Get<ControllerUI>();
    }

    protected override void OnDestroy() => AfxGlobal.ForgetControllerGame();

    protected override void OnFirstFrame()
    {
        _eventSystemForLateActive?.SetActive(true);
        StartRoutine(_PrepareNextFrame());
    }

    // While anything is open the mouse is free, and the key closes that; it also ends the placing of a thing.
    protected override void OnFrame()
    {
        if (GameState.IsGamePlaying && Input.IsMouseHeld && !BackKey.IsWaited && Input.Take("Menu")) OnButtonSettingFromPlay();
    }

    QVPfUISetting? _uiSetting;

    public void OnButtonSettingFromPlay()
    {
        if (_uiSetting.IsAlive() || Pool.PopupObject<QVPfUISetting>(QVObjectPoolItemType.QVPfUISetting, null) is not { } setting) return;
        _uiSetting = setting;
        setting.OnButtonClickHome = QVSceneManager.LoadMain;
        setting.SetModeMain();
        setting.ShowUI(true, true, () => _uiSetting = null);
    }

    IEnumerator<Wait> _PrepareNextFrame()
    {
        yield return Wait.Frame;
        PrepareGame();
    }

    public static void SetLightRotation(Vector3 euler) => Daylight.SetSun(euler);

    /// <summary>Brings in the current level and starts it. Without one nothing happens.</summary>
    public void PrepareGame()
    {
        if (Managers.Instance is not { } managers) return;
        managers.Haptic.HapticStopAll();
        managers.Audio.StopLoopSfxAll();
        CurrentLevel = _LoadLevel(managers);
        if (CurrentLevel is null) return;
        CurrentLevel._controller = this;
        UI?.SetController(this);
        GameState.CurrentVirtualLevelIndex = managers.Level.GetCurrentVirtualLevelIndex(LevelManager.QVVirtualLevelType.MainPlay);
        CurrentLevel.PrepareLevel();
        StartGame();
    }

    QVLevelMapMyGame? _LoadLevel(Managers managers)
    {
        if (_mapRoot is null || managers.Level.LoadCurrentLevelAndInstall<QVLevelMapMyGame>(LevelManager.QVVirtualLevelType.MainPlay, _mapRoot) is not { } level) return null;
        if (level._overrideLight) SetLightRotation(level._directionalLightAngle);
        level.LevelData = managers.LevelDataAsset.GetLevelDataAssetByRealLevelIndex(GameState.GameMode, GameState.CurrentRealLevelIndex);
        if (level.LevelData is not null) return level;
        level.Object.Destroy();
        return null;
    }

    /// <summary>False when there is no level, or when it starts or runs already.</summary>
    public bool StartGame()
    {
        if (CurrentLevel is null || CurrentLevel.IsLevelStarted() || GameState.gameState == GameState.State.BeforePlaying) return false;
        GameState.gameState = GameState.State.BeforePlaying;
        StartRoutine(_CoroutineStartGame(CurrentLevel));
        return true;
    }

    public void OnButtonPlay() => StartGame();

    IEnumerator<Wait> _CoroutineStartGame(QVLevelMapMyGame level)
    {
        UI?.SetUIMode(ControllerUI.UIMode.Playing);
        yield return Wait.Until(level.CoroutineStartLevel());
        GameState.gameState = GameState.State.Playing;
    }

    void _CleanupCurrentLevel()
    {
        if (CurrentLevel is null) return;
        CurrentLevel.Cleanup();
        CurrentLevel.Object.Destroy();
        CurrentLevel = null;
    }
}
