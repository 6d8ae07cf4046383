/*
 * Names the keys of the game's texts and turns kinds, roles, tabs and reasons into text in the
 * current language. Most methods choose a key with a switch and hand it to GetLocalizedString; the
 * level theme's name is looked up in GameTexts directly, with the locale's number. Cases without a
 * text of their own end in an empty key or an empty string. LoopLocale moves on to another
 * language through ChangeLocale, and later lookups depend on the locale that is current then.
 */
namespace Game;

public sealed partial class QVLocaleHandler
{
    /// <summary>
    /// Each constant holds its own name, so TextFree is the string "TextFree". The name is
    /// therefore part of the data: renaming a constant changes the key that is looked up, and the
    /// text must be stored under the new name as well. The compiler finds a misspelt constant, but
    /// it can't tell whether a text exists for it. Being constants, they can also stand in switch
    /// cases and attributes.
    /// </summary>
    public const string
        TextEmpty = nameof(TextEmpty), TextNotEnoughGold = nameof(TextNotEnoughGold), TextFree = nameof(TextFree), TextMAX = nameof(TextMAX),
        TextCONTINUE = nameof(TextCONTINUE), TextUPGRADE = nameof(TextUPGRADE), TextMaxCustomerCapacity = nameof(TextMaxCustomerCapacity),
        TextCOMINGSOON = nameof(TextCOMINGSOON), TextClaim = nameof(TextClaim), TextENERGY = nameof(TextENERGY), TextMONEY = nameof(TextMONEY),
        MessageCantDropBoxCloseWall = nameof(MessageCantDropBoxCloseWall),
        MessageCantReplaceTableDueToCustomer = nameof(MessageCantReplaceTableDueToCustomer),
        MessageCantReplaceTableDueToBusser = nameof(MessageCantReplaceTableDueToBusser), TextUnlockAt = nameof(TextUnlockAt),
        TextTutorialTaskIntroductionDesc = nameof(TextTutorialTaskIntroductionDesc),
        TextTutorialTapTaskIntroductionDesc = nameof(TextTutorialTapTaskIntroductionDesc),
        TextTutorialMenuButtonOrderApp = nameof(TextTutorialMenuButtonOrderApp), TextVisitorRate = nameof(TextVisitorRate),
        WhatToDoTapToOpenStore = nameof(WhatToDoTapToOpenStore), WhatToDoTapToCloseStore = nameof(WhatToDoTapToCloseStore),
        MessageNoEnergyReasonHire = nameof(MessageNoEnergyReasonHire), TextTotalTip = nameof(TextTotalTip), TextTotalSum = nameof(TextTotalSum),
        TextRVXPBoostDesc = nameof(TextRVXPBoostDesc), FarmZone_Locked = nameof(FarmZone_Locked),
        FarmZone_BuyDesc_Normal = nameof(FarmZone_BuyDesc_Normal), FarmZone_BuyDesc_Fishing = nameof(FarmZone_BuyDesc_Fishing),
        FarmZone_BuyDesc_Table = nameof(FarmZone_BuyDesc_Table), FishingZoneLocked = nameof(FishingZoneLocked),
        CollectingBox_UseWoodenBox = nameof(CollectingBox_UseWoodenBox), CollectingBox_OnlyOneType = nameof(CollectingBox_OnlyOneType),
        BuyCountDescOnUnlocked = nameof(BuyCountDescOnUnlocked), BuyCountDescOnLocked = nameof(BuyCountDescOnLocked),
        AimUIField_SourceTitle_Crop = nameof(AimUIField_SourceTitle_Crop), AimUIField_SourceTitle_Animal = nameof(AimUIField_SourceTitle_Animal),
        AimUIField_ProduceTitle_Crop = nameof(AimUIField_ProduceTitle_Crop), AimUIField_ProduceTitle_Animal = nameof(AimUIField_ProduceTitle_Animal),
        Locale_ChangeUI_Title = nameof(Locale_ChangeUI_Title), Locale_ChangeUI_Body = nameof(Locale_ChangeUI_Body),
        Locale_ChangeUI_YesBtn = nameof(Locale_ChangeUI_YesBtn), Locale_ChangeUI_NoBtn = nameof(Locale_ChangeUI_NoBtn),
        TitleConfirm = nameof(TitleConfirm), TextNotEnoughCoin = nameof(TextNotEnoughCoin), TextTRAIN = nameof(TextTRAIN),
        TextSHOP = nameof(TextSHOP), TextCLEARED = nameof(TextCLEARED), TextNOTCLEARED = nameof(TextNOTCLEARED), TextVolume = nameof(TextVolume),
        MessageInvalidTargetPrepTrayFormat2 = nameof(MessageInvalidTargetPrepTrayFormat2),
        MessageTargetPrepTrayFull = nameof(MessageTargetPrepTrayFull), MessageNoStorageSpaceFormat = nameof(MessageNoStorageSpaceFormat),
        MessageNoPrepTraySpace = nameof(MessageNoPrepTraySpace), MessageTapFoodWrapperFirstFormat = nameof(MessageTapFoodWrapperFirstFormat),
        MessageAddIngredientFormat = nameof(MessageAddIngredientFormat), TextHIRESTAFF = nameof(TextHIRESTAFF),
        TextTIMETOPROMOTE = nameof(TextTIMETOPROMOTE), TextINVESTMENTOFFER = nameof(TextINVESTMENTOFFER),
        MessageNoStockInBox = nameof(MessageNoStockInBox), MessageCantRepackMachine = nameof(MessageCantRepackMachine),
        MessageCantReplaceBeverageMachine = nameof(MessageCantReplaceBeverageMachine), MessageNoAvailableMachine = nameof(MessageNoAvailableMachine),
        MessageNoUnlockItem = nameof(MessageNoUnlockItem), MessageNewServiceAvailable = nameof(MessageNewServiceAvailable),
        MessageNoOrderInDeliveryDesk = nameof(MessageNoOrderInDeliveryDesk),
        MessageNoOrderInDeliveryDeskCafeClose = nameof(MessageNoOrderInDeliveryDeskCafeClose),
        MessageNoOrderInDeliveryDeskNoStock = nameof(MessageNoOrderInDeliveryDeskNoStock),
        MessageDeliveryWaitLineFull = nameof(MessageDeliveryWaitLineFull), MessageCantAcceptDeliveryOrder = nameof(MessageCantAcceptDeliveryOrder),
        MessageFillTraySuccess = nameof(MessageFillTraySuccess), TextDiscardIngredient = nameof(TextDiscardIngredient),
        EmptyDlgTitleDiscardIngredient = nameof(EmptyDlgTitleDiscardIngredient), MessageEmptyGrill = nameof(MessageEmptyGrill),
        MessageEmptyFryer = nameof(MessageEmptyFryer), TextAcquireMenuFirst = nameof(TextAcquireMenuFirst),
        TextUnlockSectionAt = nameof(TextUnlockSectionAt), TextLevelUpReward = nameof(TextLevelUpReward), TextNEWUNLOCK = nameof(TextNEWUNLOCK),
        TextBox = nameof(TextBox), TextProduct = nameof(TextProduct), TextExpansionPack = nameof(TextExpansionPack),
        TextAdditionalTipColon = nameof(TextAdditionalTipColon), TextNewItemsUnlockedFormat = nameof(TextNewItemsUnlockedFormat),
        TextRequireStoreLevelFormat = nameof(TextRequireStoreLevelFormat), Task_OpenCafe = nameof(Task_OpenCafe),
        Task_OrderInventory_OW_OutOfStock = nameof(Task_OrderInventory_OW_OutOfStock), TextName = nameof(TextName),
        TextHirePermanantlyFormat = nameof(TextHirePermanantlyFormat), TextNewIndoorTrashCan = nameof(TextNewIndoorTrashCan),
        TextOrder = nameof(TextOrder), TextWorkPlace = nameof(TextWorkPlace), TextUnlockAdditionalCounter = nameof(TextUnlockAdditionalCounter),
        TextPurchaseAdditionalCookingStation = nameof(TextPurchaseAdditionalCookingStation), TextNewGiftArrived = nameof(TextNewGiftArrived),
        TextTutorialButtonCloseBranchByTime = nameof(TextTutorialButtonCloseBranchByTime),
        TextTutorialButtonCloseBranchByNoStock = nameof(TextTutorialButtonCloseBranchByNoStock),
        TextTutorialButtonAchievement = nameof(TextTutorialButtonAchievement), TextGoToStockUp = nameof(TextGoToStockUp),
        TextNotEnoughIngredient = nameof(TextNotEnoughIngredient), TextNotEnoughIngredientMsg = nameof(TextNotEnoughIngredientMsg),
        ChatRVPRStaff = nameof(ChatRVPRStaff), ChatRVInvestor = nameof(ChatRVInvestor), WhatToDoTapToHireStaff = nameof(WhatToDoTapToHireStaff),
        WhatToDoTapToCollectTip = nameof(WhatToDoTapToCollectTip), MessageCanTapObjectInCenter = nameof(MessageCanTapObjectInCenter),
        MessageNoEnergyReasonService = nameof(MessageNoEnergyReasonService), MessageRVPRStaffDescFormat = nameof(MessageRVPRStaffDescFormat),
        MessageRVInvestorDescFormat = nameof(MessageRVInvestorDescFormat), TextPrice = nameof(TextPrice),
        TextMaxFoodTruckCrew = nameof(TextMaxFoodTruckCrew), TextMaxBusser = nameof(TextMaxBusser),
        TextStaffAssignLimit = nameof(TextStaffAssignLimit), TextHireNewStaff = nameof(TextHireNewStaff),
        TextAvailableStaff = nameof(TextAvailableStaff), TextGoToFormat = nameof(TextGoToFormat),
        TextStaffLimitReached = nameof(TextStaffLimitReached), TextLoanMessage = nameof(TextLoanMessage),
        TextNotEnoughIngredients = nameof(TextNotEnoughIngredients);

    /// <summary>
    /// Two steps: KeyOfEntityDescription makes the key from the entity's type, and the current
    /// language decides the text.
    /// </summary>
    public string DescriptionOfEntity(QVEntityTypeContainer type) => GetLocalizedString(KeyOfEntityDescription(type));

    /// <summary>
    /// The keys are written out because they don't follow the enum: MainFood becomes
    /// "MenuKind_Main", not "MenuKind_MainFood". A kind that is not listed gives an empty key, so a
    /// new kind needs its line here before it can have a name.
    /// </summary>
    public static string KeyOfMenuKind(QVMenuType.QVKind kind) => kind switch
    {
        QVMenuType.QVKind.MainFood => "MenuKind_Main",
        QVMenuType.QVKind.Beverages => "MenuKind_Beverages",
        _ => "",
    };

    /// <summary>
    /// A kind without a key is still looked up, with the empty key, so its result is whatever
    /// GetLocalizedString makes of that.
    /// </summary>
    public string NameOfMenuKind(QVMenuType.QVKind kind) => GetLocalizedString(KeyOfMenuKind(kind));
    /// <summary>
    /// Only the cashier has a name here. Other roles get an empty string at once, without a lookup,
    /// so a caller can test for "" to see that there is nothing to show. The key ends in 1, unlike
    /// the one for the description.
    /// </summary>
    public string StaffNameOf(QVStaffType.QVKind role) => role == QVStaffType.QVKind.Cashier ? GetLocalizedString("StaffName_Cashier1") : "";
    /// <summary>
    /// Covers the same single role as StaffNameOf, so a role that is added to one needs adding to
    /// the other, or it shows up with half its texts.
    /// </summary>
    public string StaffDescriptionOf(QVStaffType.QVKind role) => role == QVStaffType.QVKind.Cashier ? GetLocalizedString("StaffKind_Cashier_Desc") : "";

    /// <summary>
    /// The key follows the app's name and not the tab's: Play_Bank leads to "OrderAppNameBank".
    /// Tabs other than these four go through the lookup with an empty key.
    /// </summary>
    public string AppNameOf(QVTabMenuItemType type) => GetLocalizedString(type switch
    {
        QVTabMenuItemType.Play_Store => "OrderAppNameStore",
        QVTabMenuItemType.Play_Manage => "OrderAppNameManage",
        QVTabMenuItemType.Play_Staff => "OrderAppNameStaff",
        QVTabMenuItemType.Play_Bank => "OrderAppNameBank",
        _ => "",
    });

    /// <summary>Empty while the level's theme has no name.</summary>
    public string GetLocalizedLevelThemeName(int level) => GameTexts.Find($"LevelName_{level}", (int)_currentLocale) ?? "";

    /// <summary>
    /// The brief form of the reason why selling can't start. CanStartReason_GetReason has the long
    /// form for the same two reasons, so both switches have to grow together.
    /// </summary>
    public string CanStartReason_GetShortReason(DescriptorElement.QVCanStartSellingReasonType type) => GetLocalizedString(type switch
    {
        DescriptorElement.QVCanStartSellingReasonType.UnassignedTruck => "TextUnassignedTruck",
        DescriptorElement.QVCanStartSellingReasonType.NoCrewTruck => "TextNoCrewTruck",
        _ => "",
    });

    /// <summary>
    /// The long form. Its keys are not the short ones with a prefix: NoCrewTruck is
    /// "TextNoCrewTruck" there and "TextCantStartSelling_NotCrewTruck" here, so neither can be
    /// derived from the other.
    /// </summary>
    public string CanStartReason_GetReason(DescriptorElement.QVCanStartSellingReasonType type) => GetLocalizedString(type switch
    {
        DescriptorElement.QVCanStartSellingReasonType.UnassignedTruck => "TextCantStartSelling_NotAssignedTruck",
        DescriptorElement.QVCanStartSellingReasonType.NoCrewTruck => "TextCantStartSelling_NotCrewTruck",
        _ => "",
    });

    /// <summary>On to the next language, round and round.</summary>
    public void LoopLocale()
    {
        // The locale's number serves as an index into Languages, so both must keep the same order.
        // The remainder leads from the last back to the first: with 3 languages, 1 becomes 2, and
        // 2 becomes 3 % 3 = 0. Without the check an empty list would mean a division by zero.
        if (GameTexts.Languages.Count > 0) ChangeLocale(((int)_currentLocale + 1) % GameTexts.Languages.Count);
    }
}
