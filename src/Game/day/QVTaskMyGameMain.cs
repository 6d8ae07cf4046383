using Engine;

namespace Game;

/// <summary>
/// The spine of a business day: brings the city and the player, lets the day run, and takes both away at its end. Each
/// day begins with a new scene and a new task.
/// </summary>
public sealed partial class QVTaskMyGameMain : QVTaskBase
{
    QVLevelMapMyGame? _parentLevel;
    QVPfCity? _city;
    QVPfCharacterPlayer? _mainCharacter;

    public QVPfCity? City => _city;

    // The managers outlive the day, the task does not.
    protected override void OnEnable() => QVGameManager.Instance?.Order.OnHandleOrder = _OnHandleOrder;
    protected override void OnDisable() => QVGameManager.Instance?.Order.OnHandleOrder = null;

    public override void TaskAwake() => _parentLevel = ParentStage?.ParentLevel as QVLevelMapMyGame;

    public override IEnumerator<Wait> CoroutinePrepareTask()
    {
        if (Managers.Instance is not { } managers || QVGameManager.Instance is not { } hub || _parentLevel?.MapRoot is not { } map) yield break;
        managers.ObjectPool.PopupObject<QVPfUISceneFadeInOut>(QVObjectPoolItemType.QVPfUISceneFadeInOut, null)?.StartEffect(autoDestroy: true);
        _parentLevel._controller?.UI?.OpenCurtain();
        yield return Wait.Until(base.CoroutinePrepareTask());

        _city = managers.ObjectPool.CreateCity<QVPfCity>(managers.Archive.GlobalItems.CurrentCity, map);
        if (_city is null) yield break;
        Navigation.RemoveAll();
        Navigation.Add(_city.Object);
        hub.City_Register(_city);
        if (managers.Archive.CurrentCityData() is not { } archiveCity) yield break;
        _RestoreCity(archiveCity);
        _mainCharacter = _CreatePlayer(managers.ObjectPool, map);
        if (_mainCharacter is null) yield break;
        hub.DayAndNight.ResetGameTimeWith(managers.Archive.DayAndNight.GetCurrentGameTime());
        // Before the first frame: where he is made, he would open the door.
        _mainCharacter.SetPosition(_city.GetCharacterStartingPosition());
        _mainCharacter.SetHorizontalRotateAngle(_city.GetCharacterStartingRotationAngle());
        yield return Wait.Frame;
    }

    QVPfCharacterPlayer? _CreatePlayer(ObjectPoolManager pool, SceneObject map)
    {
        if (pool.CreatePlayerCharacter<QVPfCharacterPlayer>(DescriptorElement.QVCharacterType.PlayerCharacter1, map) is not { } player) return null;
        player.ParentTask = this;
        if (_parentLevel?._controller is not { } controller) return player;
        controller.MainPlayerRef = player;
        player.CameraManager = controller.MyCameraManager;
        player.CameraManager?.ActivateNewCamera(player.GetCharacterCamera());
        player.SetParentHand(controller.ParentHand, controller.ParentHand?.GetBelow<QVPfVRToolBox>(inactive: true));
        return player;
    }

    public override IEnumerator<Wait> CoroutineStartTask()
    {
        yield return Wait.Until(base.CoroutineStartTask());
        // Beside the start chain, which ends here: what follows waits for the player.
        StartRoutine(_CoroutinePlay());
    }

    IEnumerator<Wait> _CoroutinePlay()
    {
        _parentLevel?.MenuPlaying?.ShowAllUI(true);
        if (QVGameManager.Instance is { } hub)
        {
            hub.StartGame();
            hub.DayAndNight.Resume();
        }
        GameState.IsGamePlaying = true;
        yield return Wait.Until(_CoroutineIntroduction());
        _EnableAllInput(true);
        QVGameManager.Instance?.Order.ResumeOrderProcessing();
    }

    /// <summary>On the very first day the player is greeted before anything else.</summary>
    static IEnumerator<Wait> _CoroutineIntroduction()
    {
        const QVTutorialID.TutorialID Greeting = QVTutorialID.TutorialID.InitialIntroductionGameScreen;
        if (Managers.Instance is not { } managers || managers.Archive.Tutorial.GetTutorialShowCountForTutorialID(Greeting) > 0) yield break;
        if (managers.ObjectPool.CreateObject<QVPfUIInitialIntroductionScreen>(QVObjectPoolItemType.QVPfUIInitialIntroductionScreen, null) is not { } screen) yield break;
        bool isOver = false;
        // Not before the city has come into view.
        screen.ShowScreen(0.7f, () => isOver = true);
        managers.Archive.Tutorial.AddTutorialShowCountForTutorialID(Greeting, 1, true);
        yield return Wait.Until(() => isOver);
    }

    void _EnableAllInput(bool bEnable)
    {
        if (_mainCharacter.IsAlive()) _mainCharacter.EnableInputSimulator(bEnable);
    }

    public override IEnumerator<Wait> CoroutineCompleteTask(bool bTaskSuccess)
    {
        _EnableAllInput(false);
        GameState.IsGamePlaying = false;
        Time.Scale = 1;
        yield return Wait.Until(base.CoroutineCompleteTask(bTaskSuccess));
    }

    public override void CleanupByLevelComplete()
    {
        base.CleanupByLevelComplete();
        _city?.DestroySelf();
        _city = null;
        _RemovePlayer();
    }

    void _RemovePlayer()
    {
        if (_mainCharacter.IsAlive()) _mainCharacter.DestroySelf();
        _mainCharacter = null;
    }

    protected override void OnDestroy() => GameState.IsGamePlaying = false;

    /// <summary>Ends the day's scene; the next one begins with what was saved.</summary>
    public void NotifyReloadScene()
    {
        _RemovePlayer();
        QVGameManager.Instance?.Cleanup();
        QVSceneManager.LoadPlay();
    }
}
