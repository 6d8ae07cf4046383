/*
 * Holds constants in groups: asset paths, payouts, timings, hint counts, interface values, texts
 * and developer switches. Nothing here runs or keeps state. The compiler copies a constant into
 * the code that uses it, so another assembly built against this one keeps the old value until it
 * is rebuilt. Where several names share a declaration, the type at its head holds for all of them.
 */
namespace Game;

/// <summary>What nothing in the game goes by.</summary>
public static partial class Define
{
    // Names of the save files
    public const string FileNameArchiveWeapons = "abadata_m_wp";

    // Where designers keep levels that the game does not load
    public const string LevelDataAssetFolderNameForEdit = "_MyAssets/CustomAssets/[AssetData]/LevelDataEdit";
    public const string EDITOR_LEVELDATA_FOLDERNAME = "_LevelData";
    /// <summary>
    /// The spaces inside the second pair of brackets belong to the path, unlike in [AssetData]
    /// above.
    /// </summary>
    public const string LevelDataAssetFolderNameForCreative = "_MyAssets/CustomAssets/[ CREATIVES ]/CreativeLevels";
    /// <summary>
    /// Ends in an underscore, so a number or name can follow directly.
    /// </summary>
    public const string LevelAssetDataCreativeFileName = "LevelAssetCreative_";
    public const int LevelNumberToPlayDirectlyWithoutMainScene = 1;

    // What finishing a level pays
    public const int MinCoinForLevelComplete = 50, MaxCoinForLevelComplete = 100;
    /// <summary>
    /// A float, so its product with the integer coins above is a float too and needs a cast before
    /// it is stored as an int: 50 gives 150 and 100 gives 300.
    /// </summary>
    public const float CoinMultiplierForSpecialLevel = 3;
    public const int VideoRewardForCompleteLevel = 3;
    /// <summary>
    /// DefaultCollectedCoins is a float, unlike MinCoinForLevelComplete, which has the same value
    /// as an int.
    /// </summary>
    public const float ADRewardValueSpecialLevel = 2, DefaultCollectedCoins = 50;

    // What postcards give
    public const int GoldPackRVPeriodInMinute = 60, CoinPackRVPeriodInMinute = 60;

    // Store and world
    public const float TimePeriodMoneyCollect = 3, InitialGainMoney = 1, PlayingSpeedNormal = 1, PlayingSpeedFast = 2;
    public const int DrinkVolumePerOneGlass = 10;
    /// <summary>
    /// 86400 seconds are 24 hours of 3600, whereas the pack periods above are in minutes. A grid
    /// cell is square only as long as width and depth are equal.
    /// </summary>
    public const float MapGridWidth = 0.8f, MapGridDepth = 0.8f, DailyShopResetPeriod = 86400;
    public const int StoreRatingRewardStarMin = 1, StoreRatingRewardStarMax = 5, CheckoutCountForNotUsingInStoreLevelUpgrade = 0;
    public const float BoxPickupApproachDistance = 1;
    public const int SectionLevelOpenAll = 99999;
    /// <summary>
    /// The interest is a fraction, not a percentage: 0.2 of 1000 is 200. The multiplier beside it
    /// is a plain factor.
    /// </summary>
    public const float InterestOnLoanFromBank = 0.2f, Boost_Growth_Multiplier = 2;

    // Seconds
    public const float DurationInteractableObjectDisappear = 0.5f, DurationObjectFadeOut = 0.5f, DurationPlaceObject = 0.5f;
    /// <summary>
    /// As periods, 0.2 makes 5 placements a second and 0.05 makes 20 collections.
    /// </summary>
    public const float DurationContinuousPlacePeriod = 0.2f, DurationContinuousCollectPeriod = 0.05f, DurationObjectPopup = 0.25f;
    public const float TimeForShowingDragAndDropTutorial = 3, TimeToShowSkipButtonInAskUI = 2, TimeTutorialTouchTimeShort = 0.25f;
    /// <summary>
    /// The touch times rise from 0.25, on the line above, through 1 to 3.
    /// </summary>
    public const float TimeTutorialTouchTimeMidium = 1, TimeTutorialTouchTimeLong = 3, TimeDurationSpeedSlow = 0.5f;
    public const float TimeIgnoreSubsequentCollision = 0.25f, TimeToolAppear = 0.5f, TimeProgressCompleteFadeout = 0.3f;
    public const float TotalWaitingTimeForResumePlay = 10, TimeEffectUIDisappear = 0.5f, TimeEffectUIAppear = 0.2f;
    public const float TimeChatBubbleShowing = 1, TimeMoveDragObjectInstall = 0.3f, TimeShowToDoList = 0.2f;

    // How often hints are shown
    public const float TutorialAutoScrollDuration = 0.5f, TutorialTapInitialInvisibleTime = 0.3f;
    /// <summary>
    /// Each hint has its own constant, so one count can change without moving others that happen to
    /// be equal.
    /// </summary>
    public const int TutorialCountForLever = 3, TutorialCountForLever_UIHand = 3, TutorialCountForTapDrinkToDeliver_UIHand = 3;
    public const int TutorialCountForTapToCompleteOrder_UIHand = 3, TutorialCountForHotDog_CookMenu = 2, TutorialCountForHotDog_Grill = 4;
    public const int TutorialCountForHotDog_Grill_Tap = 2, TutorialCountForFryer_CookMenu = 1, TutorialCountForFryer_Grill = 1;
    public const int TutorialCountForAchievement_ClaimReward = 1;

    // Interface
    public const float EPSILON = 0.0001f, CanvasWidth = 1920, CanvasHeight = 1080, FontSizeNotEnoughMoney = 48, FontSizeNoAD = 48;
    /// <summary>
    /// Blend shapes go up to 100, so a share between 0 and 1 has to be multiplied first: 0.25
    /// becomes 25.
    /// </summary>
    public const float FontSizeNotification = 48, BlendShapeMaxValue = 100;
    public const int QualityLevelLow = 0, QualityLevelMedium = 1, QualityLevelHigh = 2;
    /// <summary>
    /// Rich text tags: one of these goes before the words and TextTag_ColorEnd after them. Without
    /// the end tag the colour runs on through the rest of the text.
    /// </summary>
    public const string TextTag_ColorWhite = "<#ffffff>", TextTag_ColorGreen = "<#00ff00>", TextTag_ColorYellow = "<#ffff00>";
    public const string TextTag_ColorRed = "<#ff0000>", TextTag_ColorGray = "<#808080>", TextTag_ColorEnd = "</color>";

    // Texts of the level screens, not translated
    public const string TextTitleSuccess = "Success", TextTitleError = "Error", TextNotEnoughMoney = "Not enough money";
    /// <summary>
    /// The second text speaks of gold although its name says gem; TextNotEnoughGold below is a
    /// separate one in capitals.
    /// </summary>
    public const string TextButtonCaptionMainMission = "MAIN MISSION", TextNotEnoughGem = "Not enough gold";
    public const string TextButtonCaptionContinue = "CONTINUE", TextButtonCaptionCancel = "CANCEL";
    public const string TextButtonCaptionNo = "No", TextButtonCaptionYes = "YES";
    public const string TextMsgFailedToLoadVideoAD = "Failed to show AD. Check your internet connection";
    public const string TextButtonCaptionNoThanks = "NO THANKS", TextMsgFailedToShowVideoAD = "Failed to show AD. Try it later";
    /// <summary>
    /// The {0} is a place for string.Format: 3 gives "3 Levels Left". Shown without formatting, the
    /// braces stay visible.
    /// </summary>
    public const string TextRemainedLevelsToUnlock = "{0} Levels Left";
    public const string TextMsgNoMoreStages = "You have cleared all stages in the game. New stages will be updated soon";
    public const string TextSelect = "SELECT", TextMoreLevelToComplete = "YOU HAVE {0} MORE STAGES", TextEquipped = "EQUIPPED";
    public const string TextNoMoreLevelsToComplete = "COMPLETED ALL STAGES", TextPurchase = "PURCHASE";
    public const string TextTotalLevelCountForHouse = "TOTAL STAGES: {0}";
    /// <summary>
    /// Takes two values in this order, what was cleared and then the gold. Formatting it with only
    /// one throws a FormatException.
    /// </summary>
    public const string TextClearDefenseMapBonusDescription = "Cleared {0} successfully. {1} gold will be rewarded";
    public const string TextNoMoreSpace = "NO MORE SPACE", TextCongratulation = "CONGRATULATIONS!!", TextLocked = "Locked";
    public const string TextTitleConfirm = "Confirm", TextTutorialHintDescription = "Show hint for free";
    public const string TextNotEnoughGold = "NOT ENOUGH GOLD", TextTutorialFreeUpgradeIncomeLevel = "Boost income level for free";
    public const string TextLootBoxTapToSkip = "Tap to skip", TextShopItemGoldPackDescription = "{0} Gold";
    public const string TextLootBoxTapToContinue = "Tap to continue", TextClaim = "Claim", TextCollectedTitleGold = "{0} GOLDS";
    public const string TextFree = "FREE", TextCollectedTitleCoin = "{0} COINS", TextMax = "MAX";
    public const string TextConfirmRetryLevel = "Do you really want to retry?";

    // Switches for developers
    public const bool DebugIgnoreAdvertisementBanner = true, DebugIgnoreAdvertisementInterstital = false;
    /// <summary>
    /// As constants these are settled when compiling: code behind a false one is left out of the
    /// build, so a switch cannot be turned while the game runs.
    /// </summary>
    public const bool DebugIgnoreAdvertisementReward = false, DebugMakeCreatives = false, DebugIgnoreTutorial = false;
    public const bool DebugShowFPSDisplay = false, DebugIgnoreQuickOutline = false, DebugShowTaskNumber = false, DebugShowTestFeature = false;
}
