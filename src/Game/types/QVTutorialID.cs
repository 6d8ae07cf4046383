/*
 * Gives the hints of the tutorial their fixed numbers. These do not follow the order of the list:
 * Machine_HotDog_ChooseMenuToCook has 10001 but stands after Machine_Fryer_Grill with 11011, so
 * look for a free number by value and not by position.
 */
namespace Game;

public static class QVTutorialID
{
    /// <summary>The hints that are shown only a few times; how often is saved under these numbers.</summary>
    public enum TutorialID
    {
        /// <summary>
        /// A new hint needs an unused number and an old one must keep its own, or a saved count
        /// would be taken for that of another hint. A name with _UIHand has a number of its own,
        /// such as 132 beside 131, so the two are counted apart.
        /// </summary>
        Unknown = 0, InitialIntroductionGameScreen = 1, InitialIntroductionTaskScreen = 2, InitialIntroductionOnTapTaskScreen = 3,
        SetPriceDragSlider = 21, SetPriceConfirmButton = 22, OrderApp_Exit = 41, TaskOpenStore = 51, MenuButton_OrderApp = 61,
        MenuButton_CloseCity = 62, MenuButton_Achievement = 63, TapDrinkToDeliver = 131, TapDrinkToDeliver_UIHand = 132,
        TapRecipeToCompleteOrder = 201, TapRecipeToCompleteOrder_UIHand = 202, TapPaymentMethod = 301, TapPaymentMethod_UIHand = 302,
        TapStoreOpenSign = 401, TapTryTrash = 402, TrashCleanUpTable = 403, CloseStore_CloseButton = 1001, DailyReport_CloseButton = 1002,
        CurrentOrder_SpeedUpButton = 1101, Checkout_Cash = 3001, Checkout_Card = 3002, PickUpContainerBox = 4001, OpenContainerBox = 4002,
        Counter_ExitButton = 4101, IngredientStorage_PickUp = 4201, CookingMachine_PrepTray_Place = 4202, MenuServeTable_ServeButton = 5001,
        MenuServeTable_ExitButton = 5002, ProcessingUI_PushInQueue = 5101, ProcessingUI_CollectCompleteItem = 5102, ProcessingUI_ExitButton = 5103,
        CookerUI_PushInQueue = 5111, CookerUI_CollectCompleteItem = 5112, CookerUI_ExitButton = 5113, Machine_Fryer_CookMenu = 11001,
        Machine_Fryer_Grill = 11011, Machine_HotDog_ChooseMenuToCook = 10001, Machine_HotDog_Grill = 20011, Machine_HotDog_Grill_Tap = 20012,
        Achievement_ClaimReward = 30001, Achievement_ExitUI = 30002, FishingUI_CastFishingRod = 31001,
    }
}
