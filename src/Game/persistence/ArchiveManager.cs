using System.Reflection;
using Engine;

namespace Game;

using City = DescriptorElement.QVCityType;

/// <summary>
/// Owns every save record for the whole run: the player's profile and one bundle for each city. What can't be loaded is
/// written with its defaults, so that files and memory agree from then on.
/// </summary>
public sealed class ArchiveManager : Component, IGameManager
{
    const float SecondsBetweenAppInfoSaves = 5;

    static readonly QVInteractableType.QVType[] defaultFarmZones = [QVInteractableType.QVType.FarmZone_1];
    static readonly QVEntityTypeContainer defaultCounter = new(QVInteractableType.QVType.Counter_FrontDesk1);
    static readonly QVEntityTypeContainer defaultServeTable = new(QVInteractableType.QVType.MenuServeTable_Front);

    readonly Dictionary<City, ArchiveCityWrapper> _archiveCityData = [];
    readonly List<FileArchiveBase> _records = [];
    float _elapsedFromLastAppInfoSaving;
    DateTime _lastUtc = Time.UtcNow;
    bool _isFailureTold;

    public ManagerStatus status { get; private set; }

    public ArchiveAppInfo AppInfo { get; } = new();
    public ArchiveID ID { get; } = new();
    public ArchiveItems Items { get; } = new();
    public ArchiveGlobalItems GlobalItems { get; } = new();
    public ArchiveMenuPrice MenuPrice { get; } = new();
    public ArchiveGlobalDayAndNight DayAndNight { get; } = new();
    public ArchiveGlobalWorkSpeed WorkSpeed { get; } = new();
    public ArchiveGlobalStaff Staff { get; } = new();
    public ArchiveLevelClearStatus LevelClearStatus { get; } = new();
    public ArchiveLifeHeart LifeHeart { get; } = new();
    public ArchiveCharacters Characters { get; } = new();
    public ArchiveBoosterStatus BoosterStatus { get; } = new();
    public ArchiveOption Option { get; } = new();
    public ArchiveStatus Status { get; } = new();
    public ArchiveStatictics Statictics { get; } = new();
    public ArchivePlayerTask PlayerTask { get; } = new();
    public ArchiveRVStatus RVStatus { get; } = new();
    public ArchiveUnlockStatus UnlockStatus { get; } = new();
    public ArchiveGlobalDailyReport DailyReport { get; } = new();
    public ArchiveAchievements Achievements { get; } = new();
    public ArchiveTutorial Tutorial { get; } = new();
    public ArchiveLevelLog LevelLog { get; } = new();
    public ArchiveNotification Notification { get; } = new();

    /// <summary>The business day by the running clock or, between two cities, by the saved one.</summary>
    public static int CurrentBusinessDay =>
        QVGameManager.Instance?.DayAndNight._runtimeGameTime.Day ?? Saves.DayAndNight.GetCurrentGameTime().Day;

    public ArchiveCityWrapper? CityDataOf(City cityType) => _archiveCityData.GetValueOrDefault(cityType);

    public ArchiveCityWrapper? CurrentCityData() => CityDataOf(GlobalItems.CurrentCity);

    public IReadOnlyList<QVMenuType.QVType> Util_GetAllAcquiredMenus() => MenuPrice.GetAllAcquiredMenus();

    /// <summary>The share by which tip boxes raise tips; none does yet.</summary>
    public float Util_TipBox_GetAdditionalTipPercentage() => 0;

    /// <summary>Up to the end of the day that the postcard was for.</summary>
    public bool Util_IsXPBoostActive() => RVStatus.DayToApplyXPBoost >= CurrentBusinessDay;

    public float Util_GetXPBoostMultiplier() => Util_IsXPBoostActive() ? Define.XPMultiplierOnBoost : 1;

    public void Initialize()
    {
        _LoadProfile();
        foreach (var city in DescriptorElement.GetAllCityTypes()) _archiveCityData[city] = _LoadCity(city);
        ID.ContinueAbove(FileArchiveBase.HighestLoadedID);
        status = ManagerStatus.Started;
    }

    void _LoadProfile()
    {
        // Saved when all are read: whoever reads waits until everything is written.
        var created = new List<FileArchiveBase>();
        Load(AppInfo, Define.FileNameArchiveAppInfo, () => (AppInfo.InstallDate, AppInfo.AppVersion) = (Time.UtcNow, Version));
        Load(ID, Define.FileNameArchiveID);
        Load(Items, Define.FileNameArchiveItems, () =>
        {
            (Items.Money, Items.Energy, Items.Gem) = (Define.DefaultMoneyAtGameInstall, Define.DefaultEnergyAtGameInstall, Define.DefaultGemAtGameInstall);
            Items.SetItemSpeedUpCount(1);
        });
        Load(GlobalItems, Define.FileNameArchiveGlobalItems, () =>
            GlobalItems.FishingNet_AddPurchasedCount(new(QVFishingToolType.QVType.FishingNet_Normal), Define.DefaultFishingNetAtGameIntall, false));
        Load(MenuPrice, Define.FileNameArchiveMenuPrice);
        Load(DayAndNight, Define.FileNameArchiveDayAndNight);
        Load(WorkSpeed, Define.FileNameArchiveWorkSpeed);
        Load(Staff, Define.FileNameArchiveStaff);
        Load(LevelClearStatus, Define.FileNameArchiveLevelClearStatus);
        Load(Characters, Define.FileNameArchiveCharacters, () =>
        {
            Characters.AddCharacter(DescriptorElement.QVCharacterType.PlayerCharacter1, 1);
            Characters.CurrentPlayerCharacterType = DescriptorElement.QVCharacterType.PlayerCharacter1;
        });
        Load(BoosterStatus, Define.FileNameArchiveBoosterStatus);
        Load(Option, Define.FileNameArchiveOption);
        Load(Status, Define.FileNameArchiveStatus);
        Load(Statictics, Define.FileNameArchiveStatistics);
        Load(PlayerTask, Define.FileNameArchivePlayerTask);
        Load(RVStatus, Define.FileNameArchiveRVStatus);
        Load(UnlockStatus, Define.FileNameArchiveUnlockStatus);
        Load(DailyReport, Define.FileNameArchiveDailyReport);
        Load(Achievements, Define.FileNameArchiveAchievements);
        Load(Tutorial, Define.FileNameArchiveTutorial);
        Load(LevelLog, Define.FileNameArchiveLevelLog);
        Load(Notification, Define.FileNameArchiveNotification);
        Load(LifeHeart, Define.FileNameArchiveLifeHeart, () => LifeHeart.AddRemainedHeart(ArchiveLifeHeart.MAX_HEART_COUNT, true));
        created.ForEach(static record => record.Save());
        // A damaged number must not send the player to a city that does not exist.
        if (!DescriptorElement.GetAllCityTypes().Contains(GlobalItems.CurrentCity)) GlobalItems.SetCurrentCity((City)Define.DefaultCity, true);
        GlobalItems.AddRetainedCity(GlobalItems.CurrentCity, true);

        void Load(FileArchiveBase record, string file, Action? setFirstRunValues = null)
        {
            _records.Add(record);
            if (record.Load(file)) return;
            setFirstRunValues?.Invoke();
            created.Add(record);
        }
    }

    static string Version => Assembly.GetExecutingAssembly().GetName().Version!.ToString(3);

    /// <summary>Every city has a field zone, a counter and a hand-off table from the start.</summary>
    static ArchiveCityWrapper _LoadCity(City cityType)
    {
        var city = new ArchiveCityWrapper();
        bool isComplete = city.Load(FormattableString.Invariant($"{Define.FileNameArchiveCityData}_{(int)cityType}"))
            && defaultFarmZones.All(city.GlobalItems.FarmZone_IsPurchased)
            && city.GlobalData.Counter_IsOpened(defaultCounter) && city.GlobalData.MenuServeTable_IsOpened(defaultServeTable);
        if (isComplete) return city;
        foreach (var zone in defaultFarmZones) city.GlobalItems.FarmZone_SetPurchase(zone, false);
        city.GlobalData.Counter_SetOpened(defaultCounter, true, false);
        city.GlobalData.MenuServeTable_SetOpened(defaultServeTable, true, false);
        city.Save();
        return city;
    }

    // By now the design data is there too.
    protected override void OnFirstFrame()
    {
        MenuPrice.UtilTryUnlockAllDefaultMenu(true);
        // A new player has reached level 1, and what the goals know of it may be lost.
        if (Achievements.IsBehind(QVAchievementType.QVType.StoreLevel, Status.BusinessLevel_GetCurrentLevel())) Status.ReportLevel(QVWorkedByType.ByPlayer);
    }

    protected override void OnFrame()
    {
        if (status != ManagerStatus.Started) return;
        _elapsedFromLastAppInfoSaving += Time.Delta;
        AppInfo.TotalSecondsSinceAppInstall += Time.Delta;
        if (_elapsedFromLastAppInfoSaving >= SecondsBetweenAppInfoSaves)
        {
            AppInfo.Save();
            _elapsedFromLastAppInfoSaving = 0;
        }
        _FollowDeviceClock();
        _TellOfFailure();
    }

    // Set back by the player or the network, it would stop machines, deliveries and hearts for as long.
    void _FollowDeviceClock()
    {
        var now = Time.UtcNow;
        if (now < _lastUtc)
        {
            LifeHeart.PullBackTo(now);
            foreach (var city in _archiveCityData.Values) city.PullBackTo(now);
        }
        _lastUtc = now;
    }

    // Better now than after hours of play that nobody keeps.
    void _TellOfFailure()
    {
        if (_isFailureTold || !Storage.HasFailed || GameState.gameState != GameState.State.Playing) return;
        _isFailureTold = true;
        Managers.Instance?.UtilShowInformMessageWithLocalizedKey("TextSavingFailed", 5);
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (paused) SaveMarked();
    }

    protected override void OnApplicationQuit()
    {
        AppInfo.Save();
        SaveMarked();
    }

    /// <summary>Growth and boosters change all the time and are only marked until then.</summary>
    public void SaveMarked()
    {
        foreach (var record in _records)
            if (record.GetDirty()) record.Save();
        foreach (var city in _archiveCityData.Values) city.SaveDirty();
    }
}
