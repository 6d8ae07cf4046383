using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>
/// The spine of a business day: brings the city and the player, lets the day run, and takes both away at its end. Each
/// day begins with a new scene and a new task.
/// </summary>
public sealed partial class QVTaskMyGameMain : QVTaskBase
{
    const int PassersByInTheMorning = 12;
    /// <summary>Bytes. A day of the first weeks needs about a quarter of them, mostly for small things, and a new wing of the store another half.</summary>
    const long MemoryOfADay = 128 << 20, ForLargeThings = 16 << 20;

    QVLevelMapMyGame? _parentLevel;
    QVPfCity? _city;
    QVPfCharacterPlayer? _mainCharacter;

    public QVPfCity? City => _city;

    /// <summary>The screen of the day.</summary>
    QVPfUIMenuPlaying? _Hud => _parentLevel?.MenuPlaying;

    // The managers outlive the day, the task does not.
    protected override void OnEnable() => QVGameManager.Instance?.Order.OnHandleOrder = _OnHandleOrder;
    protected override void OnDisable() => QVGameManager.Instance?.Order.OnHandleOrder = null;
    protected override void OnDestroy() => GameState.IsGamePlaying = false;

    public override void TaskAwake()
    {
        _parentLevel = ParentStage?.ParentLevel as QVLevelMapMyGame;
        _RegisterUIMenuButtonHandler();
    }

    public override IEnumerator<Wait> CoroutinePrepareTask()
    {
        if (QVGameManager.Instance is null || _parentLevel?.MapRoot is not { } map) yield break;
        _Hud?.ButtonPhoneForOrder?.ShowObject(Saves.Tutorial.HasShownPhone);
        yield return Wait.Until(base.CoroutinePrepareTask());

        _city = Pool.CreateCity<QVPfCity>(Saves.GlobalItems.CurrentCity, map);
        if (_city is null) yield break;
        Navigation.RemoveAll();
        Navigation.Add(_city.Object);
        Hub.City_Register(_city);
        _SetUpCity(_city);
        _mainCharacter = _CreatePlayer(map);
        if (_mainCharacter is null) yield break;
        Clock.ResetGameTimeWith(Saves.DayAndNight.GetCurrentGameTime());
        // Before the first frame: where he is made, he would open the door.
        _mainCharacter.SetPosition(_city.GetCharacterStartingPosition());
        _mainCharacter.SetHorizontalRotateAngle(_city.GetCharacterStartingRotationAngle());
        yield return Wait.Frame;

        _TryToRemoveTemporaryHiredStaff();
        _RefreshStoreSection();
        StartRoutine(_LoadHiredStaff());
        _LoadAllStuff_MenuServeTableOrders();
        _LoadWaitingCustomers();
        Hub.Customer.FillStreets(PassersByInTheMorning, _mainCharacter.GetPosition());
        StartRoutine(_OfferStaffForVideo());
        _OpenCurtain();
    }

    /// <summary>Everything is in its place and can be seen.</summary>
    void _OpenCurtain()
    {
        // The memory is tidied now, and then not before the day has filled its share: that would interrupt a deed.
        GC.Collect();
        try { GC.TryStartNoGCRegion(MemoryOfADay, ForLargeThings); }
        // A 32 bit machine may not grant so much at once; then it tidies when it must.
        catch (ArgumentOutOfRangeException) { }
        Pool.PopupObject<QVPfUISceneFadeInOut>(Key.QVPfUISceneFadeInOut, null)?.StartEffect(autoDestroy: true);
        _parentLevel?._controller?.UI?.OpenCurtain();
    }

    QVPfCharacterPlayer? _CreatePlayer(SceneObject map)
    {
        if (Pool.CreatePlayerCharacter<QVPfCharacterPlayer>(DescriptorElement.QVCharacterType.PlayerCharacter1, map) is not { } player)
            return null;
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
        _Hud?.ShowAllUI(true);
        _Hud?.UINextTask?.ShowObject(false);
        Hub.StartGame();
        _city?.Store?.OpenSign?.SetOpened(!Clock.IsTimeStoreClosed(), true);
        Clock.Resume();
        GameState.IsGamePlaying = true;
        yield return Wait.Until(_CoroutineIntroduction());
        yield return Wait.Until(_CoroutineTaskIntroduction());
        _BeginUserTasks();
        _EnableAllInput(true);
        Hub.Order.ResumeOrderProcessing();
        StartRoutine(_TellWhatOrdersLack());
        StartRoutine(_RoutineTryToShowTutorialForOrderAppButton());
    }

    static bool _HasSeen(QVTutorialID.TutorialID hint) => Saves.Tutorial.GetTutorialShowCountForTutorialID(hint) > 0;

    /// <summary>On the very first day the player is greeted before anything else.</summary>
    static IEnumerator<Wait> _CoroutineIntroduction()
    {
        const QVTutorialID.TutorialID Greeting = QVTutorialID.TutorialID.InitialIntroductionGameScreen;
        if (_HasSeen(Greeting)) yield break;
        if (Pool.CreateObject<QVPfUIInitialIntroductionScreen>(Key.QVPfUIInitialIntroductionScreen, null) is not { } screen) yield break;
        bool isOver = false;
        // Not before the city has come into view.
        screen.ShowScreen(0.7f, () => isOver = true);
        Saves.Tutorial.AddTutorialShowCountForTutorialID(Greeting, 1, true);
        yield return Wait.Until(() => isOver);
    }

    IEnumerator<Wait> _CoroutineTaskIntroduction()
    {
        const QVTutorialID.TutorialID Tasks = QVTutorialID.TutorialID.InitialIntroductionTaskScreen;
        if (_HasSeen(Tasks)) yield break;
        yield return Wait.Frame;
        if (Pool.CreateObject<QVPfUIInitialIntroductionTaskScreen>(Key.QVPfUIInitialIntroductionTaskScreen, null) is not { } screen)
            yield break;
        bool isOver = false;
        screen.ShowScreen(_Hud?.UINextTask?.GetPosition() ?? default, () => isOver = true);
        Saves.Tutorial.AddTutorialShowCountForTutorialID(Tasks, 1, true);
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
        if (_uiOrderApp.IsAlive()) _uiOrderApp.HideDialog();
        Scenes.Find<QVPfUIGuideNotEnoughEnergy>()?.DestroySelf();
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

    /// <summary>Ends the day's scene; the next one begins with what was saved.</summary>
    public void NotifyReloadScene()
    {
        _RemovePlayer();
        Hub.Cleanup();
        QVSceneManager.LoadPlay();
    }
}
