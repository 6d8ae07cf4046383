/*
 * Plays the workbench menu with simulated drags, clicks and keys, and checks the outcome against
 * the counts in CityRecord. The constructor opens pan 0 and keeps its menu in bench, which the
 * helpers share. A dish is queued by Cook or Click, completed by Finish and moved into the pantry
 * by Sweep, in that order. The waits between steps let the scene catch up before the next input or
 * check.
 */
using Engine;

namespace Game.Tests;

/// <summary>What goes into a machine by hand comes out of it, and nothing is lost on the way.</summary>
public sealed class WorkbenchTests : GameTest
{
    static readonly QVEntityTypeContainer egg = QVFarmProduceType.QVType.Dairy_Egg;

    readonly Hands hands = new();
    readonly QVPfUIActionMenusForProcessing bench;

    public WorkbenchTests() : base(WorkbenchGallery.Scene)
    {
        // The scene runs for a moment before the command, and the menu is looked up only after it
        // has had time to open.
        hands.Wait(1);
        Script.Commands["work"](["Pan", "0"]);
        hands.Wait(0.5f);
        bench = Scenes.Find<QVPfUIActionMenusForProcessing>()!;
    }

    static int Eggs => CityRecord.Silo_GetIngredientQuantity(egg);
    static int Dishes => CityRecord.Pantry_GetAllMenuQuantityTotal();
    /// <summary>
    /// Sums the waiting items of all machines in the record, not just those of the open one.
    /// </summary>
    static int Queued => CityRecord.ProcessingData.GetAllProcessingData().Values.Sum(static queue => queue.GetAllWaitingItems().Count);

    /// <summary>
    /// The number is a position in the menu's list of dishes, so it means another dish once a
    /// different machine is open.
    /// </summary>
    void Cook(int dish) => hands.Drag(bench._processingTargetManager!.GetItemAt(dish)!.Object, bench._dropReceiver[0].Object);

    void Click(int dish) => hands.Click(bench._processingTargetManager!.GetItemAt(dish)!.Object);

    void Finish()
    {
        Script.Commands["finish"]([]);
        hands.Wait(1.5f);
    }

    /// <summary>
    /// One drag collects the finished slots it passes over, so 0 to 2 empties three. Equal ends
    /// collect a single slot.
    /// </summary>
    void Sweep(int from, int to) => hands.Drag(bench._completeManager!.GetItemAt(from)!.Object, bench._completeManager.GetItemAt(to)!.Object);

    [Fact]
    public void A_dish_takes_its_ingredients_once_and_ends_in_the_serving_station()
    {
        int eggs = Eggs;
        // The second one has no licence yet.
        Cook(1);
        Assert.Equal((eggs, 0), (Eggs, Queued));
        // There is room for three, dragged or clicked.
        Click(0);
        // With the clicks before and after, this makes five attempts. Three are accepted at one
        // egg apiece, and the refused ones must not cost any.
        for (int i = 0; i < 3; i++) Cook(0);
        Click(0);
        Assert.Equal((eggs - 3, 3), (Eggs, Queued));
        Finish();
        Assert.Equal((0, 0), (Queued, Dishes));
        Sweep(0, 2);
        Assert.Equal(3, Dishes);
        // The slots are empty by now, so a second pass must not add the same dishes again.
        Sweep(0, 2);
        Assert.Equal(3, Dishes);
    }

    [Fact]
    public void The_hand_shows_how_to_bake_only_while_all_that_it_takes_is_there()
    {
        // A goal that has switched its other hands off.
        QVEntityTypeContainer bread = QVMenuType.QVType.CornBread;
        GoTo(QVTaskType.QVType.Task_ProcessProcessingUnit, bread);
        Script.Commands["work"](["Oven", "0"]);
        hands.Wait(0.5f);
        Assert.NotNull(Scenes.Find<QVPfUITutorialDrag>());
        while (CityRecord.Silo_HasAllIngredient(Design.Util_AllIngredientFor(bread)!)) CityRecord.Silo_ConsumeIngredients(Design.Util_AllIngredientFor(bread)!, false);
        // The machine is opened again after the ingredients are used up, so that the menu decides
        // anew whether to show the hand.
        Script.Commands["work"](["Oven", "0"]);
        hands.Wait(0.5f);
        Assert.Null(Scenes.Find<QVPfUITutorialDrag>());
    }

    [Fact]
    public void A_recipe_that_is_bought_at_the_machine_loses_its_lock()
    {
        var dish = bench._processingTargetManager!.GetItemAt(1)!;
        Assert.Equal((true, true), (dish._imgLock!.Enabled, dish._imgIcon!.IsGrey));
        // The licence is granted in the save while the menu stays open, so the entry has to
        // refresh itself.
        Saves.MenuPrice.AcquireMenu(dish.EntityType.MenuType, false);
        hands.Wait(0.1f);
        Assert.Equal((false, false), (dish._imgLock.Enabled, dish._imgIcon.IsGrey));
    }

    [Fact]
    public void What_the_full_store_refuses_stays_in_the_machine()
    {
        for (int i = 0; i < 3; i++) Cook(0);
        Finish();
        int most = Stock.ServingStation_Util_GetMaxCountForAllServingStation();
        // Leaves exactly two places free. Of the three finished dishes two fit, and the third must
        // end up in slot 0 with slot 1 empty.
        for (int i = 0; i < most - 2; i++) Assert.True(CityRecord.Pantry_AddMenuAuto(QVMenuType.QVType.FriedEgg, 1, false));
        Sweep(0, 2);
        Assert.Equal(most, Dishes);
        hands.Wait(1);
        Assert.Equal((true, false), (bench._completeManager!.GetItemAt(0)!.HasItem(), bench._completeManager.GetItemAt(1)!.HasItem()));
    }

    [Fact]
    public void A_machine_without_room_for_another_dish_stands_still_and_says_so()
    {
        // Nothing is swept between rounds, so the finished dishes pile up to the limit.
        for (int dishes = 0; dishes < Define.ProcessingUnit_MaxCompletedCapacity; dishes++)
        {
            Cook(0);
            Finish();
        }
        // The order is still accepted into the queue; only the work on it is held back.
        Cook(0);
        var title = bench._textWorkingTitle!;
        Assert.Equal(("Machine_Full", 1), (title.Term, Queued));
        Sweep(0, Define.ProcessingUnit_MaxCompletedCapacity - 1);
        Assert.Equal(QVLocaleHandler.TextCooking, title.Term);
        // Finish is not called here: the queue must empty through ordinary cooking time, which
        // proves that the machine resumed by itself.
        hands.Wait(Design.Util_GetProcessingDurationFor(QVMenuType.QVType.FriedEgg) + 1);
        Assert.Equal(0, Queued);
    }

    [Fact]
    public void A_greeting_card_fills_the_queue_without_wheat_and_another_doubles_the_speed()
    {
        QVEntityTypeContainer wheat = QVFarmProduceType.QVType.Crops_Wheat, mill = QVInteractableType.QVType.FarmProcessUnit_Mill;
        // Removes the whole stock of wheat, so that the ordinary drag below queues nothing.
        CityRecord.Silo_ConsumeIngredients([new(wheat, CityRecord.Silo_GetIngredientQuantity(wheat))], false);
        // Enough for both offers: filling the queue leaves 1, the boost leaves 0.
        Wallet.VideoTicket = 2;
        // The menu is not looked up again, so bench has to remain the same object when another
        // machine is opened.
        Script.Commands["work"](["Mill", "0"]);
        hands.Wait(1.5f);
        Cook(0);
        Assert.Equal(0, Queued);
        hands.Wait(1);
        bench._uiFillQueueByRV!._btnFillQueueByRV!._btnNormal!.Click();
        Assert.Equal((3, 1), (Queued, Wallet.VideoTicket));
        bench._uiRVButton!._btnApplyBoostByRV!._btnNormal!.Click();
        Assert.Equal((2, 0), (CityRecord.ProcessingData.Util_GetBoosterMultiplier(mill), Wallet.VideoTicket));
        hands.Wait(1);
        Assert.False(bench._uiRVButton.Object.IsActive);
    }

    [Fact]
    public void An_offer_that_waits_for_the_next_greeting_card_says_how_long()
    {
        Script.Commands["work"](["Mill", "0"]);
        hands.Wait(1.5f);
        var (offer, time) = (bench._uiRVButton!._btnApplyBoostByRV!, bench._uiRVButton.Object.Get<QVPfUIADLoadChecker>()!._textRemainedTime!);
        Assert.Equal((true, ""), (offer._textMainTitle!.Enabled, time.Text));
        // A different reward is shown here, yet the boost offer has to wait too: the pause is not
        // tied to one kind of reward.
        Managers.Instance!.ShowRewardADWrapper(QVRewardElement.QVRewardADType.BuyFertilizer, null, static (_, _, _, _) => { });
        hands.Wait(1);
        hands.Key("E");
        hands.Wait(1);
        Assert.False(offer._textMainTitle.Enabled);
        // Accepts 00:50 to 00:59, so the countdown must have started and still be near its
        // beginning.
        Assert.StartsWith("00:5", time.Text);
    }

    [Fact]
    public void A_full_station_takes_what_is_ordered_and_gives_out_for_it_what_nobody_wants()
    {
        CityRecord.PantryChanged = Stock.ServingStation_RefreshVisual;
        // Adding returns false once no place is left, which ends the loop and makes the count
        // below the full capacity.
        while (CityRecord.Pantry_AddMenuAuto(QVMenuType.QVType.TomatoSoup, 1, false)) { }
        int places = Dishes;
        Cook(0);
        Finish();
        Sweep(0, 0);
        Assert.Equal(0, CityRecord.Pantry_GetMenuQuantityTotal(QVMenuType.QVType.FriedEgg));
        CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(
            QVInteractableType.QVType.MenuServeTable_Front, 1, 2, DescriptorElement.QVCustomerType.Customer1, 8, 0, 0, [QVMenuType.QVType.FriedEgg], false);
        // The same sweep that was refused now succeeds because a customer waits for the dish. One
        // soup moves out into slot 0, so the total stays at capacity.
        Sweep(0, 0);
        hands.Wait(0.5f);
        Assert.True(CityRecord.CustomerWaitingMenu.IsReady(1));
        Assert.Equal((places, QVMenuType.QVType.TomatoSoup), (Dishes, bench._completeManager!.GetItemAt(0)!.EntityType.MenuType));
    }

    [Fact]
    public void What_the_silo_holds_is_told_in_the_new_language_at_once()
    {
        Script.Commands["silo"]([]);
        // The label is fetched once and read again after the switch, so the open list itself must
        // change its text.
        var row = Scenes.Find<QVPfUIAimUISilo>()!._many[0]._textName!;
        string before = row.Text;
        QVLocaleHandler.Instance.ChangeLocale(QVLocaleHandler.QVLanguageType.Japanese);
        hands.Wait(0.3f);
        Assert.NotEqual(before, row.Text);
    }

    [Fact]
    public void A_lost_window_lets_go_of_the_dish()
    {
        int eggs = Eggs;
        var dish = bench._processingTargetManager!.GetItemAt(0)!.Object.Rectangle!.Centre;
        Input.Send(InputEvent.Pointer(0, true, new(dish.X, dish.Y)));
        hands.Wait(0.1f);
        // Moves far enough from the pressed point to start a drag. No release is ever sent, so
        // losing the focus alone has to end it without queueing the dish.
        Input.Send(InputEvent.Move(0, new(dish.X, dish.Y - 150)));
        hands.Wait(0.1f);
        Assert.True(bench._itemToDrag!.Object.IsActive);
        Input.Send(InputEvent.Focus(false));
        hands.Wait(0.5f);
        Input.Send(InputEvent.Focus(true));
        hands.Wait(0.5f);
        Assert.Equal((false, eggs, 0), (bench._itemToDrag.Object.IsActive, Eggs, Queued));
    }
}
