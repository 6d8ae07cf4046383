/*
 * Connects the keys of pooled screens and messages with the functions that build them, and holds
 * the skeleton that dialogs can share. Register passes the builders on as delegates and runs none
 * of them itself. A builder receives a SceneObject and fills it in place. For a dialog, Frame lays
 * out the screen, the border and the panel and stores them in the Dialog, after which the builder
 * adds its contents to the returned panel.
 */
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>What the screens and messages look like.</summary>
static partial class Screens
{
    /// <summary>
    /// Must run before the pool is asked for one of these keys. A new screen needs its key, a
    /// builder that takes the root object, and a line here that joins them.
    /// </summary>
    public static void Register()
    {
        Add(Key.QVPfUIEffectToastMessage, Toast);
        Add(Key.QVPfUIEffectInformMessage, InformMessage);
        Add(Key.QVPfUIEffectUpgraded, Upgraded);
        // Both confetti keys share one builder and differ only in the number passed, 60 here and
        // 150 below. The lambda is there to supply that second argument.
        Add(Key.QVPfUIEffectConfetti, static root => Confetti(root, 60));
        Add(Key.QVPfUIEffectConfetti2, static root => Confetti(root, 150));
        Add(Key.QVPfUIAskYesNo, AskYesNo);
        Add(Key.QVPfUIDialogQueryCloseBranch, QueryCloseBranch);
        Add(Key.QVPfUIGuideNotEnoughEnergy, NotEnough);
        Add(Key.QVPfUIPendingCircle, PendingCircle);
        Add(Key.QVPfUIQueryBuyEntity, BuyLand);
        Add(Key.QVPfUIQueryBuyCounter, BuyCounter);
        Add(Key.QVPfUIQueryBuyFertilzier, BuyFertiliser);
        Add(Key.QVPfUIQueryBuyFishingNetPass, BuyNets);
        Add(Key.QVPfUIQuerySellBack, SellBack);
        Add(Key.QVPfUIQueryCollectTipBox, CollectTips);
        Add(Key.QVPfUIQueryEntityToChange, ChooseCrop);
        Add(Key.QVPfUIQueryFarmFieldToInstall, ChooseField);
        Add(Key.QVPfUIDialogCustomerOrder, CustomerOrders);
        Add(Key.QVPfUIStoreLevelUpgraded, LevelUp);
        Add(Key.QVPfUIAchievements, Goals);
        Add(Key.QVPfUIQueryXPBoost, BoostExperience);
        Add(Key.QVPfUIRateMyApp, RateMyApp);
        Add(Key.QVPfUIQueryHireStaff, HireStaff);
        Add(Key.QVPfUIEffectEnergyCollected, EnergyFlight);
        Add(Key.QVPfUIEffectCoinCollectedCircle, CoinFlight);
        Add(Key.QVPfUIEffectChatDialog, SpeechBubble);
        // One builder serves this key and the next; the object passed in makes the difference. It
        // is created inside the lambda, so each run of the builder gets its own and no two screens
        // share one.
        Add(Key.QVPfUIInitialIntroductionTaskScreen, static root => TaskIntroduction(root, new()));
        Add(Key.QVPfUIInitialIntroductionTapTask, static root => TaskIntroduction(root, new QVPfUIInitialIntroductionTapTask()));
        Add(Key.QVPfUISetting, Settings);
        Add(Key.QVPfUIQueryLanguage, Languages);
        Add(Key.QVPfUIInitialIntroductionScreen, Introduction);
        Add(Key.QVPfUITutorialTap, TapHand);
        Add(Key.QVPfUITutorialDrag, DragHand);
        Add(Key.QVPfUIHandClick, HandAtButton);
        Add(Key.QVPfUITutorialDirectionToTarget, LineToTarget);
        Add(Key.QVPfUITargetIndicator, ArrowAtBorder);
        Add(Key.QVPfUITutorialCheckoutChatDialog, CheckoutBubble);
        Add(Key.QVPfUITutorialMenuButton, NewButton);
        Add(Key.QVPfUITutorialInputControlRotate, LookLesson);
        Add(Key.QVPfUITutorialInputControlMove, WalkLesson);
        Add(Key.QVPfUIQueryCloseStore, CloseStore);
        Add(Key.QVPfUIQueryCloseStoreWithRefund, CloseStoreWithRefund);
        Add(Key.QVPfUIDailyReport, DailyReport);
        Add(Key.QVPfUIQueryExitEntity, QueryExitEntity);
        Add(Key.QVPfUIContainerBoxContents, ContainerBoxContents);
        Add(Key.QVPfUITipBoxContents, TipBoxContents);
        Add(Key.QVPfUIAimUIFarmField, AimUIFarmField);
        Add(Key.QVPfUIAimUISilo, AimUISilo);
        Add(Key.QVPfUIContainerBoxItemCount, ContainerBoxItemCount);
        Add(Key.QVPfUICaughtFishList, CaughtFishList);
        Add(Key.QVPfUIOrderApp, OrderApp);
        Add(Key.QVPfUIOrderAppFilter, OrderAppFilter);
        AddAppCards();
        // Goes to Templates directly, under the key of Spots, while Add takes a
        // QVObjectPoolItemType and hands it to the ObjectPoolManager.
        Templates.Register(Spots.Template, Spot);
        Add(Key.QVPfUICheckoutCard, CheckoutCard);
        Add(Key.QVPfUICheckoutCash, CheckoutCash);
        Add(Key.QVPfUIMenuServeTableApp, MenuServeTableApp);
        Add(Key.QVPfUIMenuServeTableAppItem, MenuServeTableTicket);
        Add(Key.QVPfUIMenuServeTableAppItemOneMenu, MenuServeTableTicketRow);
        Add(Key.QVPfUIEffectCoinCollected, HeapOfCoins);
        Add(Key.QVPfUIEffectGemCollected, HeapOfGems);
        Add(Key.QVPfUIEffectCoinCollectedBend, CoinsInAnArc);
        Add(Key.QVPfUIEffectTextCount, RisingCount);
        Add(Key.QVPfUIEffectLifeDecreased, RisingNumber);
        Add(Key.QVPfUIConfirmDialogBox, ConfirmBox);
        Add(Key.QVPfUIConfirmCollect, ConfirmCollect);
        Add(Key.QVPfUIQueryRecipePrice, PriceOfOne);
        Add(Key.QVPfUITutorialArrowIndicator, BobbingArrow);
        Add(Key.QVPfUITutorialReverseMask, HoleInTheDark);
        RegisterRows();
        Add(Key.QVPfUIIngredientList, IngredientList);
        Add(Key.QVPfUIEffectMoneyEarningText, FloatingAmount);
        Add(Key.QVPfUIEffectEntityCollectedBend, EntityCollected);
        Add(Key.QVPfUIEffectProcessingObjectAdded, ProcessingObjectAdded);
        Add(Key.QVPfUIEffectItemRemoved, ItemRemoved);
        Add(Key.QVPfUIEffectPunchOnCollectedItemArrive, ItemArrived);
    }

    /// <summary>
    /// A builder returns nothing, because its result is what it has hung on the object it was
    /// given.
    /// </summary>
    static void Add(Key type, Action<SceneObject> build) => ObjectPoolManager.RegisterTemplate(type, build);

    /// <summary>Dims the game and closes the dialog when it is touched beside the panel.</summary>
    static QVPfUISimpleButton Border(SceneObject pivot)
    {
        // No click is connected here. The button is returned so that Frame can store it in the
        // dialog as _btnExitForBorder.
        var border = pivot.TouchArea("Border");
        border.Object.Add<Veil>();
        return border;
    }

    /// <summary>A dialog's screen: its pivot, the dim border and the panel with title and cross.</summary>
    static (SceneObject Panel, Label Title) Frame(SceneObject root, Dialog dialog, Shade shade, string key, System.Numerics.Vector2 size)
    {
        // The dialog component must exist already, since its fields are filled below. The close
        // button is made last, within that assignment.
        root.Screen(Look.Dialogs, needsPointer: true);
        var pivot = root.Over("_pivot");
        // Border and panel are siblings under the pivot. Scaling the panel, which becomes
        // _rootScale, therefore leaves the dimmed area alone, while hiding the pivot hides both.
        var border = Border(pivot);
        var panel = pivot.Panel("_rootScale", Look.Middle, default, size);
        var title = panel.Header(shade, key);
        (dialog._pivot, dialog._rootScale, dialog._btnExitForBorder, dialog._btnExit) = (pivot, panel, border, panel.CloseButton());
        // The caller needs the panel to hang its contents on and the title to change its text; the
        // other pieces can be reached through the dialog's fields.
        return (panel, title);
    }
}
