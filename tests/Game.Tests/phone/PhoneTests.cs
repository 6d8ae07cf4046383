/*
 * Drives the order phone as a player would, by pointer, key and passing frames, and checks what it
 * charges, saves, shows and reports. The constructor fills the wallet, makes a Listener and takes
 * the phone from the pool; Open then shows a page with that Listener as the receiver, and Tap
 * presses buttons by name. Tests compare the Listener's list, the wallet and the saved records
 * afterwards. Screens need frames to settle, so the waits between the steps belong to the tests.
 */
using Engine;
using Page = Game.QVTabMenuItemType;

namespace Game.Tests;

public sealed class PhoneTests : GameTest
{
    /// <summary>Hears what the main task would hear.</summary>
    sealed class Listener : Component, IQVUIManagingAppEvents
    {
        /// <summary>
        /// Keeps the calls in the order they came. Tests mostly compare the whole list, so one
        /// report too many fails them as well as a missing one. OnApp_MoveToMainTab and
        /// OnApp_OnPageHide add nothing and so appear in no expected list.
        /// </summary>
        public readonly List<string> Heard = [];

        public void OnApp_Closed() => Heard.Add("closed");
        public void OnApp_MoveToMainTab(Page mainTabType, Page subTabType) { }
        /// <summary>
        /// Pages are noted by their enum number, so renumbering QVTabMenuItemType changes the
        /// expected texts.
        /// </summary>
        public void OnApp_OnPageShow(Page mainTabType) => Heard.Add($"page {(int)mainTabType}");
        public void OnApp_OnPageHide(Page mainTabType) { }
        public void OnApp_Store_InventoryOrdered(QVEntityTypeContainer stockType, int orderedCount) =>
            Heard.Add($"{orderedCount} x {stockType}");
        public void OnApp_Manage_MenuLicense_MenuLicenseAcquired(QVMenuType.QVType menuType) => Heard.Add($"recipe {menuType}");
        public void OnApp_Manage_MenuPrice_MenuPriceSet(QVMenuType.QVType menuType, float newPrice) =>
            Heard.Add(FormattableString.Invariant($"{menuType} {newPrice}"));
        public void OnApp_Manage_Growth_SectionAcquired(int sectionLevel) => Heard.Add($"section {sectionLevel}");
        public void OnApp_Staff_StaffHired(QVStaffType.QVKind staffRole, ulong staffID, QVStaffType.QVHiringStatus hiringStatus,
            QVPurchaseMethodType.QVType purchaseMethod) =>
            Heard.Add($"hired {staffRole}");
        public void OnApp_Staff_StaffUpgradeCompleted(QVStaffType.QVKind staffRole, int newLevel) =>
            Heard.Add($"{staffRole} level {newLevel}");
    }

    readonly Listener listener;
    readonly QVPfUIOrderApp phone;

    public PhoneTests()
    {
        new SceneObject("Events").Add<EventSystem>();
        // The wallet is changed by the difference, which gives exactly 500 money and 50 energy
        // whatever a new game begins with. Expected sums below start from these two numbers.
        Wallet.ChangeMoney(500 - Wallet.Money);
        Wallet.ChangeEnergy(50 - Wallet.Energy);
        listener = new SceneObject("Main task").Add<Listener>();
        phone = Pool.PopupObject<QVPfUIOrderApp>(QVObjectPoolItemType.QVPfUIOrderApp, null)!;
    }

    /// <summary>
    /// The page is chosen before the dialog shows. Opening reports pages too, so the list is
    /// emptied after 40 frames and a test hears only what its own steps cause.
    /// </summary>
    void Open(Page main, Page sub)
    {
        phone.SetActiveTabMenu(main, sub);
        phone.ShowDialog(listener.Object);
        Frames(40);
        listener.Heard.Clear();
    }

    /// <summary>
    /// Presses and lets go at the middle of the named object, with a frame between so that the game
    /// sees both states. The click goes through the screen, so something lying above the button
    /// would catch it. A name that isn't there ends in an exception.
    /// </summary>
    static void Tap(string name)
    {
        var place = Scenes.FindNamed(name)!.Rectangle!.Centre;
        Input.Send(InputEvent.Pointer(0, true, new(place.X, place.Y)));
        Frames(1);
        Input.Send(InputEvent.Pointer(0, false, new(place.X, place.Y)));
        Frames(2);
    }

    /// <summary>
    /// The price runs evenly from lowest to highest: half of the way from 1 to 8 is 4.5, and a
    /// seventh is 2, the usual price, which costs nothing. With a profit of 1 for each energy, 8
    /// costs 8 - 2 = 6.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 4.5f, 3)]    // 2.5 above the usual price: two steps and a rest
    [InlineData(0.142857f, 2, 0)]
    [InlineData(0, 1, 0)]
    [InlineData(1, 8, 6)]
    public void Only_what_is_above_the_usual_price_costs_energy(float part, float price, int energy)
    {
        Design.EnergyPriceInfo._globalProfitPerOneEnergy = 1;
        var range = new PriceRange(Cost: 1, Lowest: 1, Highest: 8, Usual: 2);
        Assert.Equal(price, range.PriceAt(part));
        // The way back from price to part must land on the same price, or the slider and the price
        // would drift apart.
        Assert.Equal(price, range.PriceAt(range.PartOf(price)));
        Assert.Equal(energy, range.EnergyFor(QVMenuType.QVType.Pizza, price));
        Saves.MenuPrice.AddPaidEnergyOf(QVMenuType.QVType.Pizza, 3, false);
        // Energy paid earlier counts towards a later price: after 3 paid, the price 8 costs 3 more
        // and 4.5 costs nothing. It never falls below zero.
        Assert.Equal(Math.Max(energy - 3, 0), range.EnergyFor(QVMenuType.QVType.Pizza, price));
    }

    [Fact]
    public void A_price_is_paid_once_and_reported()
    {
        var range = PriceRange.Of(QVMenuType.QVType.Bread);
        // The expected price is worked out before the phone opens, three steps up from the price
        // in the saves, to match the three taps on plus.
        float price = range.Step(Saves.MenuPrice.GetPriceOf(QVMenuType.QVType.Bread), 3);
        int energy = range.EnergyFor(QVMenuType.QVType.Bread, price);
        // Without a cost the check of the wallet below would prove nothing.
        Assert.True(energy > 0);
        Open(Page.Play_Manage, Page.Play_Manage_MenuPrice);
        // To confirm an unchanged price reports nothing.
        Tap("_btnConfirm");
        Assert.Empty(listener.Heard);
        for (int i = 0; i < 3; i++) Tap("_btnPlus");
        Tap("_btnConfirm");
        Tap("_btnConfirm");
        string told = FormattableString.Invariant($"Bread {price}");
        // The second confirmation is reported again, but the energy is taken only once, as the
        // next check shows.
        Assert.Equal([told, told], listener.Heard);
        Assert.Equal((price, 50 - energy), (Saves.MenuPrice.GetPriceOf(QVMenuType.QVType.Bread), Wallet.Energy));
    }

    [Fact]
    public void What_was_bought_in_one_visit_is_there_after_a_restart()
    {
        // Level, money and energy are raised so that everything bought below is within reach.
        Saves.Status.BusinessLevel_SetCurrentLevel(8, true);
        Wallet.ChangeMoney(5000 - Wallet.Money);
        Wallet.ChangeEnergy(500);
        Open(Page.Play_Manage, Page.Play_Manage_License);
        Tap("_btnAcquire");
        Tap("Play_Manage_StoreExpansion");
        Frames(30);
        Tap("_btnBuy");
        Tap("Play_Staff");
        Frames(30);
        Tap("_btnItem");
        Frames(40);
        Tap("_btnHirePermanently");
        // Goes straight to the page for work speed while the window for hiring is still open, then
        // removes that window, so that the tap on upgrade isn't caught by it.
        phone.OnApp_MoveToMainTab(Page.Play_Staff, Page.Play_Staff_WorkSpeed);
        Scenes.Find<QVPfUIQueryHireStaff>()!.DestroySelf();
        Frames(30);
        Tap("_btnUpgrade");
        // A main tab reports itself and then the page below it, as 300 and 301 show. The upgrade
        // of the speed reports nothing here, so only the money and the saved level prove it.
        Assert.Equal(["recipe CornBread", "page 204", "section 1", "page 300", "page 301", "hired Farmer", "page 302"], listener.Heard);
        float left = Wallet.Money;
        float recipe = Design.MenuInfo.MenuInfoOf(QVMenuType.QVType.CornBread)!.AcquiringPrice!.Price_Money;
        float section = Design.StoreSection.PriceConditionOf(1)!.Price_Money;
        float speed = Design.WorkingSpeed.PriceForUpgrade(DescriptorElement.QVWorkSpeedType.MovingSpeed, 2);
        // Hiring takes no money here, so three prices make up the difference.
        Assert.Equal(5000 - recipe - section - speed, left, 0.01f);
        // The daily report counts the recipe and the section as expenses, but not the speed.
        Assert.Equal(recipe + section, Saves.DailyReport.GetTotalExpense(Saves.GlobalItems.CurrentCity), 0.01f);

        Restart();
        Assert.Equal((left, 1, 2), (Wallet.Money, CityRecord.GlobalData.GetCurrentStoreSectionLevel(),
            Saves.WorkSpeed.GetWorkSpeedLevel(DescriptorElement.QVWorkSpeedType.MovingSpeed)));
        Assert.True(Saves.MenuPrice.IsMenuAcquired(QVMenuType.QVType.CornBread));
        Assert.True(Saves.Staff.HasStaffHiredPermanantly(QVStaffType.QVKind.Farmer));
    }

    [Fact]
    public void The_phone_stays_open_for_who_has_bought_a_section()
    {
        Saves.Status.BusinessLevel_SetCurrentLevel(7, true);
        Open(Page.Play_Manage, Page.Play_Manage_StoreExpansion);
        Tap("_btnBuy");
        // Waits well beyond the time the phone needs to open, so that a late closing would still
        // be heard as "closed".
        Frames(120);
        Assert.Equal(["section 1"], listener.Heard);
    }

    [Fact]
    public void A_cart_is_paid_once_and_comes_as_one_delivery()
    {
        Open(Page.Play_Store, Page.Play_Store_FarmSource);
        Tap("_btnAddToCart");
        Tap("_btnPlus");
        Tap("Play_Store_Furniture");
        Frames(30);
        Tap("_btnAddToCart");
        // The change of tab has reported pages, which don't belong to the purchase.
        listener.Heard.Clear();
        Tap("_btnBuy");
        Frames(5);
        // The phone is already closing but its button can still be hit. A second payment would
        // show in the wallet, the list and the count of orders.
        Tap("_btnBuy");
        Assert.Equal(["2 x FarmSourceType,Crops_Wheat", "1 x InteractableType,Table_TableAnd2Chair_1", "closed"], listener.Heard);
        QVEntityTypeContainer wheat = QVFarmSourceType.QVType.Crops_Wheat, table = QVInteractableType.QVType.Table_TableAnd2Chair_1;
        float price = 2 * QVEntityTypeContainerUtility.GetBoxPrice(wheat) + QVEntityTypeContainerUtility.GetBoxPrice(table);
        Assert.Equal((500 - price, price), (Wallet.Money, Saves.DailyReport.GetTotalExpense(Saves.GlobalItems.CurrentCity)));
        // An order holds one entry for each box, so two of wheat stand there twice.
        Assert.Equal([wheat, wheat, table], CityRecord.Order.GetFirstDeliveryOrder()!.OrderItems);
        Assert.Equal(1, CityRecord.Order.GetPendingOrderCount());
    }

    [Fact]
    public void One_press_puts_one_box_into_the_cart_also_for_whoever_is_sent_for_it()
    {
        QVEntityTypeContainer wheat = QVFarmSourceType.QVType.Crops_Wheat;
        // The bed waiting for wheat and the tutorial's wish must stand before the phone opens, as
        // they make the case in which a press might count twice.
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_Crop, default, wheat.FarmSourceType, 0, growth: 0, water: 1).DesignatedFarmSource_Set(wheat);
        GameState.TempTutorial_OrderApp_IngredientToOrder = wheat;
        Open(Page.Play_Store, Page.Play_Store_FarmSource);
        CardOf("Wheat")!._btnAddToCart!._btnNormal!.Click();
        Assert.Equal(1, Scenes.Find<QVPfUIOrderAppCart>()!.GetTotalCountInCart(wheat));
    }

    /// <summary>
    /// Finds a card by the text it shows, so the name has to be in the language of the test. Gives
    /// null if no card has it and throws if several do.
    /// </summary>
    QVPfUIOrderAppStoreInventoryItem? CardOf(string name) => phone.Object.GetAllBelow<QVPfUIOrderAppStoreInventoryItem>()
        .SingleOrDefault(card => card._textItemNameParam!.Object.Get<Label>()!.Text == name);

    [Fact]
    public void Whoever_opens_it_again_finds_the_page_where_he_left_it_from_its_top()
    {
        Open(Page.Play_Store, Page.Play_Store_Furniture);
        var list = phone.Object.GetAllBelow<QVPfUIOrderAppPageStoreInventoryItemBase>().Single(static page => page.Object.IsActive && page._pivotShow!.IsActive)._listViewInventory!.View!;
        // Scrolls down at once, so that a return to the top can be told from a list that never
        // moved.
        list.GlideTo(new(0, 400), 0);
        phone.HideDialog();
        Frames(60);
        Assert.False(list.Object.IsActive);
        // The pool must hand out the same phone again, as the remembered page lives in it. This
        // also takes it out of the pool for the next Open.
        Assert.Same(phone, Pool.PopupObject<QVPfUIOrderApp>(QVObjectPoolItemType.QVPfUIOrderApp, null));
        // With Page.None the phone chooses the page below the tab itself, which has to be the one
        // for furniture.
        Open(Page.Play_Store, Page.None);
        Assert.Equal((true, 0), (list.Object.IsActive, list.Moved.Y));
    }

    /// <summary>A recipe is got behind two tabs; fish are caught on the street.</summary>
    [Fact]
    public void The_goal_above_the_phone_leads_to_its_page_or_out_of_the_phone()
    {
        GameState.IsGamePlaying = true;
        GoTo(QVTaskType.QVType.Task_AcquireLicence);
        Open(Page.Play_Store, Page.Play_Store_Furniture);
        Tap("_btnTask");
        Frames(40);
        Assert.Equal(["page 200", "page 201"], listener.Heard);
        GoTo(QVTaskType.QVType.Task_Buy_FishingZone);
        phone.NotifyGoalChanged();
        // For this goal the way leads out of the phone, so the pointing hand must sit on the exit
        // button.
        Assert.Contains(phone.Object.GetAllBelow<QVPfUIHandClick>(), hand => hand.Object.IsWithin(phone._btnExit!.Object));
        GoTo(QVTaskType.QVType.Task_Fishing);
        Tap("_btnTask");
        Assert.Contains("closed", listener.Heard);
    }

    [Fact]
    public void Who_cannot_pay_keeps_money_and_cart()
    {
        // One cent less than the box costs, so the smallest shortage must already stop the
        // purchase.
        float money = AfxGlobal.RoundMoney(QVEntityTypeContainerUtility.GetBoxPrice(QVFarmSourceType.QVType.Crops_Wheat) - 0.01f);
        Wallet.Money = money;
        Open(Page.Play_Store, Page.Play_Store_FarmSource);
        Tap("_btnAddToCart");
        Tap("_btnBuy");
        Frames(40);
        Assert.Equal((money, 0), (Wallet.Money, CityRecord.Order.GetPendingOrderCount()));
        // The way to the bank.
        Tap("_btnMoveToBank");
        Frames(40);
        Assert.True(phone._tabPages[^1].Object.IsActive);
        // The cart isn't filled again: the order at the end proves that it outlived the refusal
        // and the visit to the bank.
        phone.SetActiveTabMenu(Page.Play_Store);
        Frames(40);
        Wallet.ChangeMoney(0.01f);
        Tap("_btnBuy");
        // Rounded, because adding a cent to a float may leave a tiny remainder.
        Assert.Equal((0, 1), (AfxGlobal.RoundMoney(Wallet.Money), CityRecord.Order.GetPendingOrderCount()));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Whatever_is_clicked_in_whatever_haste_one_page_shows_and_each_box_is_paid_once(int seed)
    {
        // Buttons such as _btnAcquire and _btnUpgrade are left out: money spent on anything but
        // boxes would upset the sum at the end.
        string[] buttons =
        [
            "Play_Store", "Play_Manage", "Play_Staff", "Play_Bank", "Play_Store_FarmSource", "Play_Store_Furniture", "Play_Store_Decorator",
            "Play_Manage_License", "Play_Manage_MenuPrice", "Play_Manage_StoreExpansion", "_btnAddToCart", "_btnPlus", "_btnMinus",
            "_btnFilter", "Filter 2", "_btnRemoveAll", "_btnBuy", "_btnNo", "_btnExit",
        ];
        var chance = new Random(seed);
        for (int i = 0; i < 500; i++)
        {
            if (chance.Next(8) == 0) PressKey();
            else if (buttons[chance.Next(buttons.Length)] is var name && Scenes.FindNamed(name) is not null) Tap(name);
            // Waits between 0 and 14 frames, often too few for a movement to end, so that the next
            // tap falls into the middle of it.
            Frames(chance.Next(15));
        }
        // The last tap may have closed the phone, so it is brought up once more and left to settle
        // before the pages are counted.
        PressKey();
        Frames(60);

        Assert.Same(phone, Assert.Single(Scenes.Current.Roots.SelectMany(static root => root.GetAllBelow<QVPfUIOrderApp>())));
        var page = OnlyPage(phone);
        if (page._tabPages.Length > 0) OnlyPage(page);
        float paid = 0;
        // Removing each order brings up the next one and ends the loop. The boxes in all orders
        // together must cost what the wallet has lost.
        while (CityRecord.Order.GetFirstDeliveryOrder() is { } order)
        {
            paid += order.OrderItems.Sum(QVEntityTypeContainerUtility.GetBoxPrice);
            CityRecord.Order.RemoveOrder(order.OrderID, false);
        }
        Assert.Equal(500 - paid, Wallet.Money, 0.01f);

        // As the main task does it: the phone that is on its way down comes up again.
        void PressKey()
        {
            // Only a phone that went back to the pool is taken out again; one still in view just
            // gets another ShowDialog.
            if (phone.IsObjectPooled()) Assert.Same(phone, Pool.PopupObject<QVPfUIOrderApp>(QVObjectPoolItemType.QVPfUIOrderApp, null));
            phone.ShowDialog(listener.Object);
        }

        static QVPfUIOrderAppPageBase OnlyPage(QVPfUIOrderAppPageBase above)
        {
            var shown = Assert.Single(above._tabPages, static page => page.Object.IsActive);
            // The page must also stand in the middle of its parent, as one stuck halfway through a
            // slide would be active too.
            Assert.Equal(above.Object.Rectangle!.Centre.X, shown.Object.Rectangle!.Centre.X, 1f);
            return shown;
        }
    }

    [Fact]
    public void Odd_records_cost_no_more_than_their_own_cards()
    {
        // Sets a recipe, a section and a speed far outside the usual values before the phone
        // opens, so that the pages have to be built from them.
        Saves.MenuPrice.AcquireMenu((QVMenuType.QVType)4242, false);
        CityRecord.GlobalData.SetCurrentStoreSectionLevel(99, false);
        Saves.WorkSpeed.SetWorkSpeedLevel(DescriptorElement.QVWorkSpeedType.CookingSpeed, 99, false);
        Open(Page.Play_Manage, Page.Play_Manage_MenuPrice);
        // The odd recipe gets no card, and the one for bread is still there.
        var price = Assert.Single(phone.Object.GetAllBelow<QVPfUIOrderAppPageManageMenuPriceItem>());
        Assert.Equal(QVMenuType.QVType.Bread, price.MenuType);
        // Any error in these would fail the test.
        foreach (string tab in (string[])["Play_Manage_StoreExpansion", "Play_Manage_License", "Play_Staff", "Play_Staff_WorkSpeed", "Play_Bank"])
        {
            Tap(tab);
            Frames(30);
        }
    }

    [Fact]
    public void Its_key_closes_what_lies_over_it_first()
    {
        // With too little money the tap on buy brings up a window over the phone, which the first
        // key press has to close.
        Wallet.Money = 1;
        Open(Page.Play_Store, Page.Play_Store_FarmSource);
        Tap("_btnAddToCart");
        Tap("_btnBuy");
        Frames(40);
        Press();
        Assert.Empty(listener.Heard);
        Press();
        Assert.Equal(["closed"], listener.Heard);

        static void Press()
        {
            // The key is held for two frames and released, then 40 frames let the closing end
            // before the next press.
            Input.Send(InputEvent.Key("Tab", true));
            Frames(2);
            Input.Send(InputEvent.Key("Tab", false));
            Frames(40);
        }
    }

    [Fact]
    public void The_time_of_an_offer_runs_only_while_it_shows()
    {
        var hud = Screens.Hud(new SceneObject("Hud").Screen(Look.Hud));
        hud.ShowAllUI(true);
        var offer = hud.UIHireStaffByRV!;
        offer.TryToShow(withEffect: true);
        // Without a role and a time the offer doesn't show, even when asked to.
        Assert.False(offer.Object.IsActive);
        offer.SetStaffRole(QVStaffType.QVKind.Cashier);
        offer.EnableRV(90);
        offer.TryToShow(withEffect: true);
        // Of the 90 seconds, 30 pass in view here. The next 60 pass hidden and mustn't count, or
        // the offer would be over before it shows again.
        Frames(300, 0.1f);
        offer.TryToHide(withEffect: true);
        Frames(600, 0.1f);
        offer.TryToShow(withEffect: true);
        // Another 59 seconds make 89, so it still shows; the 3 seconds after that take it past 90,
        // and it can't be shown again.
        Frames(590, 0.1f);
        Assert.True(offer.Object.IsActive);
        Frames(30, 0.1f);
        offer.TryToShow(withEffect: true);
        Assert.False(offer.Object.IsActive);
    }
}
