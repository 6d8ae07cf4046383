/*
 * Holds compile-time constants, so the members here keep no state and need no order of calls.
 * Managers._Initialize hands the two virtual-level save names, the two level folder names and the
 * level file name to LevelManager before it starts the services, and UtilShowMessageBox takes
 * TextButtonCaptionOK when there is no locale handler. A save-file name is riskier to change than
 * a number: what was stored under the old name is not found under a new one.
 */
namespace Game;

/// <summary>Fixed names, numbers and texts that the program goes by. Prices, recipes and durations are design data.</summary>
public static partial class Define
{
    // Names of the save files
    public const string FileNameArchiveAppInfo = "abadata_m_appinfo", FileNameArchiveBoosterStatus = "abadata_m_bs";
    public const string FileNameArchiveID = "abadata_m_id", FileNameArchiveStatus = "abadata_m_st", FileNameArchiveOption = "abadata_m_opt";
    /// <summary>
    /// Statistics end in "_stat", status in "_st" and staff in "_stf"; they are easily mixed up,
    /// and two equal names would put two kinds of data in one file.
    /// </summary>
    public const string FileNameArchiveStatistics = "abadata_m_stat", FileNameArchiveItems = "abadata_m_itm";
    public const string FileNameArchivePlayerTask = "abadata_m_ptask", FileNameArchiveGlobalItems = "abadata_m_glb_itm";
    public const string FileNameArchiveRVStatus = "abadata_m_rv", FileNameArchiveMenuPrice = "abadata_m_menu_p";
    public const string FileNameArchiveUnlockStatus = "abadata_m_ulocks", FileNameArchiveDayAndNight = "abadata_m_daytime";
    public const string FileNameArchiveDailyReport = "abadata_m_dailyr", FileNameArchiveWorkSpeed = "abadata_m_work_s";
    public const string FileNameArchiveAchievements = "abadata_m_achieve", FileNameArchiveStaff = "abadata_m_stf";
    public const string FileNameArchiveTutorial = "abadata_m_tutorial", FileNameArchiveLevelClearStatus = "abadata_m_lvlc";
    public const string FileNameArchiveLevelLog = "abadata_m_lvllog", FileNameArchiveLifeHeart = "abadata_m_lh";
    public const string FileNameArchiveNotification = "abadata_m_noti", FileNameArchiveCharacters = "abadata_m_ch";
    public const string FileNameArchiveCityData = "abadata_city", FileNameArchiveVirtualLevelOrder = "abadata_vl01";
    public const string FileNameArchiveVirtualLevelStatus = "abadata_vl02";

    // Levels and their data
    public const string LevelFileFolderName = "Levels", LevelBonusFolderName = "BonusLevels", LevelFileFileName = "Level";
    public const string LevelDataAssetFolderNameNormal = "LevelAssetData", LevelAssetDataFileName = "LevelAsset_";
    /// <summary>
    /// The extension brings its own dot and the prefix above ends in its underscore, so joining
    /// them needs neither added.
    /// </summary>
    public const string LevelAssetDataFileExtension = ".json";

    // What a new player starts with
    public const float DefaultMoneyAtGameInstall = 500;
    /// <summary>
    /// Energy is whole, as in Messages.EnergyChanged, and money is a float, as in MoneyChanged;
    /// gems start as a whole number although GemChanged carries a float.
    /// </summary>
    public const int DefaultEnergyAtGameInstall = 120, DefaultGemAtGameInstall = 0, DefaultFishingNetAtGameIntall = 1, DefaultCity = 101;

    // What postcards give
    public const float XPMultiplierOnBoost = 1.5f, RV_FreeCashInBank = 20;
    public const int RV_FreeEnergyInBank = 10, RV_MinDayToShowXPBoostByRVButton = 2, RV_MinDayToShowHireStaffByRV = 2;
    public const int RV_MaxTimeToShowHireStaffByRV = 13, RV_MinDayToShowProcessingUnitBoostByRV = 2;
    public const int RV_MinDayToShowProcessingUnitFillQueueByRV = 2;
    public const float RV_FarmProcessingUnitBoosterDuration = 300, RV_FarmProcessingUnitBoosterMultiplier = 2;
    /// <summary>
    /// Cookers have the same 300 and 2 as the processing units above, but in constants of their
    /// own, so tuning one leaves the other alone.
    /// </summary>
    public const float RV_CookerBoosterDuration = 300, RV_CookerBoosterMultiplier = 2, RV_HireStaffByRVDuration = 90;

    // Store and world
    public const float MaxAimDistance = 5;
    public const int DefaultStockCountInDefaultBox = 4;
    public const float SellBackRate = 0.5f;
    public const int ProcessingUnit_MaxCompletedCapacity = 7, ServingStationSlotCount = 8;

    // Seconds
    public const float TimeAvataInitialNoCheckGravity = 1.5f, TimeForInvokeCallToAction = 3;

    // How often hints are shown
    public const int TutorialCountForPayment = 3, TutorialCountForPayment_UIHand = 3, TutorialCountForCheckout_Cash = 3;
    public const int TutorialCountForCheckout_Card = 3, TutorialCountForMenuServeButton = 3, TutorialCountForFishing_FishingRod = 2;

    // Texts of the level screens, not translated
    public const string TextButtonCaptionOK = "OK";
}
