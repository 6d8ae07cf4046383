/*
 * Builds the hub object that carries the service components and passes the start and end of games
 * on to them. Build returns the living hub or has _Make create one, with each service added to the
 * same root and most of them kept in a field of the hub. OnGameStarted and OnGameFinished form a
 * pair, with HasGameStarted as the guard between them.
 */
using Engine;

namespace Game;

/// <summary>Brings the services together. There is one for the whole run.</summary>
public sealed partial class VTManager : Component
{
    const int _launchMilestone = 20;

    static VTManager? _instance;

    /// <summary>
    /// A static field would outlive the run, so the reference is dropped when the run ends.
    /// </summary>
    static VTManager() => Run.OnEnd(static () => _instance = null);

    int _currentLevel;

    public static VTManager? Instance => HasInstance() ? _instance : null;
    public static bool HasInstance() => _instance.IsAlive();

    public VTConfig Config { get; set; } = new();
    public bool HasGameStarted { get; private set; }
    public AdsManager? adsManager;
    public AnalyticsManager? analyticsManager;
    public ABTestingManager? abTestingManager;
    public MmpManager? mmpManager;
    public RequestManager? requestManager;
    public SettingManager? settingManager;
    public I18nManager? i18nManager;
    public VTDataManager? dataManager;

    /// <summary>Whoever needs the services first brings them.</summary>
    public static VTManager Build(VTConfig? config = null) => Instance ?? _Make(config);

    static VTManager _Make(VTConfig? config) => SceneObject.Build("VTManager", null, root => root.Add<VTManager>(hub =>
    {
        // Set before the first service is added, so none of them is added while the hub still
        // holds the default config.
        if (config is not null) hub.Config = config;
        hub.dataManager = root.Add<VTDataManager>();
        hub.mmpManager = root.Add<MmpManager>();
        hub.analyticsManager = root.Add<AnalyticsManager>();
        root.Add<AnalyticsWrapper>();
        hub.abTestingManager = root.Add<ABTestingManager>();
        hub.requestManager = root.Add<RequestManager>();
        hub.i18nManager = root.Add<I18nManager>();
        hub.settingManager = root.Add<SettingManager>();
        hub.adsManager = root.Add<AdsManager>(ads => ads.Spots = root.Add<Spots>());
    })).Get<VTManager>()!;

    protected override void OnCreate()
    {
        // A second hub removes its own object and returns early, which leaves _instance on the
        // first one.
        if (HasInstance())
        {
            Object.Destroy();
            return;
        }
        _instance = this;
        Object.Keep();
    }

    protected override void OnFirstFrame()
    {
        // The count grows by one per call, so the equality holds for the twentieth launch alone.
        if (dataManager!.IncrementLaunches() == _launchMilestone) mmpManager!.SendEvent("20_game_launch");
    }

    public void OnGameStarted(int level)
    {
        // A second start without a finish in between is ignored, so the level stays and the game
        // counts once.
        if (HasGameStarted) return;
        (HasGameStarted, _currentLevel) = (true, level);
        analyticsManager!.OnGameStarted(level);
        dataManager!.IncrementGames();
    }

    public void OnGameFinished(bool win) => _EndGame(win, "{}");

    void _EndGame(bool win, string data)
    {
        if (!HasGameStarted) return;
        // Cleared before the services are told, so a repeated finish stops at the guard above.
        HasGameStarted = false;
        analyticsManager!.OnGameFinished(win, data);
        dataManager!.IncrementLevelPlayed(_currentLevel, win);
    }

    /// <summary>
    /// Ask only after OnFirstFrame, which raises the count from 0 to 1 in a first run.
    /// </summary>
    public bool IsFirstTimeAppLaunched() => dataManager!.LaunchCount == 1;
}
