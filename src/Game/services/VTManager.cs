using Engine;

namespace Game;

/// <summary>Brings the services together. There is one for the whole run.</summary>
public sealed class VTManager : Component
{
    public static VTManager? Instance { get; private set; }
    public static bool HasInstance() => Instance.IsAlive();

    public VTConfig Config { get; set; } = new();
    public AdsManager? adsManager;
    public AnalyticsManager? analyticsManager;
    public ABTestingManager? abTestingManager;
    public MmpManager? mmpManager;
    public RequestManager? requestManager;
    public SettingManager? settingManager;
    public I18nManager? i18nManager;
    public VTDataManager? dataManager;

    protected override void OnCreate() => Instance ??= this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    public void OnGameStarted(int level) { }
    public void OnGameFinished(bool win) { }
    public bool IsFirstTimeAppLaunched() => false;
}
