namespace Game;

/// <summary>Fixed names, numbers and texts of the whole program.</summary>
public static class Define
{
    // Names of the save files
    public const string FileNameArchiveAppInfo = "abadata_m_appinfo", FileNameArchiveBoosterStatus = "abadata_m_bs", FileNameArchiveID = "abadata_m_id";
    public const string FileNameArchiveStatus = "abadata_m_st", FileNameArchiveOption = "abadata_m_opt", FileNameArchiveStatistics = "abadata_m_stat";
    public const string FileNameArchiveItems = "abadata_m_itm", FileNameArchivePlayerTask = "abadata_m_ptask";
    public const string FileNameArchiveGlobalItems = "abadata_m_glb_itm", FileNameArchiveRVStatus = "abadata_m_rv";
    public const string FileNameArchiveMenuPrice = "abadata_m_menu_p", FileNameArchiveUnlockStatus = "abadata_m_ulocks";
    public const string FileNameArchiveDayAndNight = "abadata_m_daytime", FileNameArchiveDailyReport = "abadata_m_dailyr";
    public const string FileNameArchiveWorkSpeed = "abadata_m_work_s", FileNameArchiveAchievements = "abadata_m_achieve";
    public const string FileNameArchiveStaff = "abadata_m_stf", FileNameArchiveTutorial = "abadata_m_tutorial";
    public const string FileNameArchiveLevelClearStatus = "abadata_m_lvlc", FileNameArchiveLevelLog = "abadata_m_lvllog";
    public const string FileNameArchiveLifeHeart = "abadata_m_lh", FileNameArchiveNotification = "abadata_m_noti";
    public const string FileNameArchiveCharacters = "abadata_m_ch", FileNameArchiveCityData = "abadata_city", FileNameArchiveWeapons = "abadata_m_wp";
    public const string FileNameArchiveVirtualLevelOrder = "abadata_vl01", FileNameArchiveVirtualLevelStatus = "abadata_vl02";

    // Levels and their data
    public const string LevelFileFolderName = "Levels", LevelBonusFolderName = "BonusLevels", LevelFileFileName = "Level";
    public const string LevelDataAssetFolderNameNormal = "LevelAssetData", LevelAssetDataFileName = "LevelAsset_", LevelAssetDataFileExtension = ".json";
    // Where designers keep levels that the game does not load
    public const string LevelDataAssetFolderNameForEdit = "_MyAssets/CustomAssets/[AssetData]/LevelDataEdit", EDITOR_LEVELDATA_FOLDERNAME = "_LevelData";
    public const string LevelDataAssetFolderNameForCreative = "_MyAssets/CustomAssets/[ CREATIVES ]/CreativeLevels", LevelAssetDataCreativeFileName = "LevelAssetCreative_";
    public const int LevelNumberToPlayDirectlyWithoutMainScene = 1;

    // What finishing a level pays
    public const int MinCoinForLevelComplete = 50, MaxCoinForLevelComplete = 100;
    public const float CoinMultiplierForSpecialLevel = 3;
    public const int VideoRewardForCompleteLevel = 3;
    public const float ADRewardValueSpecialLevel = 2, DefaultCollectedCoins = 50;

    // What a new player starts with
    public const float DefaultMoneyAtGameInstall = 500;
    public const int DefaultEnergyAtGameInstall = 120, DefaultGemAtGameInstall = 0, DefaultFishingNetAtGameIntall = 1, DefaultCity = 101;

    // What postcards give
    public const float XPMultiplierOnBoost = 1.5f;
    public const float RV_FreeCashInBank = 20;
    public const int RV_FreeEnergyInBank = 10, RV_MinDayToShowXPBoostByRVButton = 2, RV_MinDayToShowHireStaffByRV = 2;
    public const int RV_MaxTimeToShowHireStaffByRV = 13, RV_MinDayToShowProcessingUnitBoostByRV = 2, RV_MinDayToShowProcessingUnitFillQueueByRV = 2;
    public const float RV_FarmProcessingUnitBoosterDuration = 300, RV_FarmProcessingUnitBoosterMultiplier = 2, RV_CookerBoosterDuration = 300;
    public const float RV_CookerBoosterMultiplier = 2, RV_HireStaffByRVDuration = 90;
    public const int GoldPackRVPeriodInMinute = 60, CoinPackRVPeriodInMinute = 60;

    // Store and world
    public const float TimePeriodMoneyCollect = 3, InitialGainMoney = 1, PlayingSpeedNormal = 1, PlayingSpeedFast = 2;
    public const int DrinkVolumePerOneGlass = 10;
    public const float MapGridWidth = 0.8f, MapGridDepth = 0.8f, DailyShopResetPeriod = 86400;
    public const int StoreRatingRewardStarMin = 1, StoreRatingRewardStarMax = 5, CheckoutCountForNotUsingInStoreLevelUpgrade = 0;
    public const float MaxAimDistance = 5;
    public const int DefaultStockCountInDefaultBox = 4;
    public const float BoxPickupApproachDistance = 1;
    public const int SectionLevelOpenAll = 99999;
    public const float InterestOnLoanFromBank = 0.2f, SellBackRate = 0.5f, Boost_Growth_Multiplier = 2;
    public const int ProcessingUnit_MaxCompletedCapacity = 7, ServingStationSlotCount = 8;

    // Seconds
    public const float DurationInteractableObjectDisappear = 0.5f, DurationObjectFadeOut = 0.5f, DurationPlaceObject = 0.5f;
    public const float DurationContinuousPlacePeriod = 0.2f, DurationContinuousCollectPeriod = 0.05f, DurationObjectPopup = 0.25f;
    public const float TimeForShowingDragAndDropTutorial = 3, TimeToShowSkipButtonInAskUI = 2, TimeTutorialTouchTimeShort = 0.25f;
    public const float TimeTutorialTouchTimeMidium = 1, TimeTutorialTouchTimeLong = 3, TimeDurationSpeedSlow = 0.5f;
    public const float TimeIgnoreSubsequentCollision = 0.25f, TimeAvataInitialNoCheckGravity = 1.5f, TimeToolAppear = 0.5f;
    public const float TimeProgressCompleteFadeout = 0.3f, TotalWaitingTimeForResumePlay = 10, TimeEffectUIDisappear = 0.5f, TimeEffectUIAppear = 0.2f;
    public const float TimeChatBubbleShowing = 1, TimeMoveDragObjectInstall = 0.3f, TimeShowToDoList = 0.2f, TimeForInvokeCallToAction = 3;

    // How often hints are shown
    public const float TutorialAutoScrollDuration = 0.5f, TutorialTapInitialInvisibleTime = 0.3f;
    public const int TutorialCountForLever = 3, TutorialCountForLever_UIHand = 3, TutorialCountForTapDrinkToDeliver_UIHand = 3;
    public const int TutorialCountForPayment = 3, TutorialCountForPayment_UIHand = 3, TutorialCountForTapToCompleteOrder_UIHand = 3;
    public const int TutorialCountForCheckout_Cash = 3, TutorialCountForCheckout_Card = 3, TutorialCountForHotDog_CookMenu = 2;
    public const int TutorialCountForHotDog_Grill = 4, TutorialCountForHotDog_Grill_Tap = 2, TutorialCountForFryer_CookMenu = 1;
    public const int TutorialCountForFryer_Grill = 1, TutorialCountForMenuServeButton = 3, TutorialCountForAchievement_ClaimReward = 1;
    public const int TutorialCountForFishing_FishingRod = 2;

    // Interface
    public const float EPSILON = 0.0001f, CanvasWidth = 1920, CanvasHeight = 1080, FontSizeNotEnoughMoney = 48, FontSizeNoAD = 48;
    public const float FontSizeNotification = 48, BlendShapeMaxValue = 100;
    public const int QualityLevelLow = 0, QualityLevelMedium = 1, QualityLevelHigh = 2;
    public const string TextTag_ColorWhite = "<#ffffff>", TextTag_ColorGreen = "<#00ff00>", TextTag_ColorYellow = "<#ffff00>";
    public const string TextTag_ColorRed = "<#ff0000>", TextTag_ColorGray = "<#808080>", TextTag_ColorEnd = "</color>";

    // Texts of the level screens, not translated
    public const string TextTitleSuccess = "Success", TextButtonCaptionCancel = "CANCEL", TextTitleError = "Error", TextButtonCaptionNo = "No";
    public const string TextNotEnoughMoney = "Not enough money", TextButtonCaptionMainMission = "MAIN MISSION", TextNotEnoughGem = "Not enough gold";
    public const string TextButtonCaptionContinue = "CONTINUE", TextMsgFailedToLoadVideoAD = "Failed to show AD. Check your internet connection";
    public const string TextButtonCaptionNoThanks = "NO THANKS", TextMsgFailedToShowVideoAD = "Failed to show AD. Try it later";
    public const string TextRemainedLevelsToUnlock = "{0} Levels Left";
    public const string TextMsgNoMoreStages = "You have cleared all stages in the game. New stages will be updated soon", TextSelect = "SELECT";
    public const string TextMoreLevelToComplete = "YOU HAVE {0} MORE STAGES", TextEquipped = "EQUIPPED";
    public const string TextNoMoreLevelsToComplete = "COMPLETED ALL STAGES", TextPurchase = "PURCHASE";
    public const string TextTotalLevelCountForHouse = "TOTAL STAGES: {0}";
    public const string TextClearDefenseMapBonusDescription = "Cleared {0} successfully. {1} gold will be rewarded", TextNoMoreSpace = "NO MORE SPACE";
    public const string TextCongratulation = "CONGRATULATIONS!!", TextLocked = "Locked", TextTitleConfirm = "Confirm";
    public const string TextTutorialHintDescription = "Show hint for free", TextNotEnoughGold = "NOT ENOUGH GOLD";
    public const string TextTutorialFreeUpgradeIncomeLevel = "Boost income level for free", TextLootBoxTapToSkip = "Tap to skip";
    public const string TextShopItemGoldPackDescription = "{0} Gold", TextLootBoxTapToContinue = "Tap to continue", TextClaim = "Claim";
    public const string TextCollectedTitleGold = "{0} GOLDS", TextFree = "FREE", TextCollectedTitleCoin = "{0} COINS", TextMax = "MAX";
    public const string TextConfirmRetryLevel = "Do you really want to retry?", TextButtonCaptionOK = "OK", TextButtonCaptionYes = "YES";

    // Switches for developers
    public const bool DebugIgnoreAdvertisementBanner = true, DebugIgnoreAdvertisementInterstital = false, DebugIgnoreAdvertisementReward = false;
    public const bool DebugMakeCreatives = false, DebugIgnoreTutorial = false, DebugShowFPSDisplay = false, DebugIgnoreQuickOutline = false;
    public const bool DebugShowTaskNumber = false, DebugShowTestFeature = false;
}
