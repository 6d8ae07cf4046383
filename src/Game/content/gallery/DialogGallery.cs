/*
 * Puts up a screen with one button for each dialog, message or screen effect, so that each can be
 * opened by hand. A table pairs a name with an action; Build turns every row into a button, and a
 * click runs the action. Most actions take a popup from the pool through Pop and show it with
 * sample values and callbacks that do nothing. Some first write sample data into the records or
 * saves. That data is not taken back afterwards, so earlier clicks can affect what a later dialog
 * shows.
 */
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>Opens the dialogs and messages one by one.</summary>
static class DialogGallery
{
    public const string Scene = "gallery_dialogs";

    /// <summary>
    /// Buttons in one column before the next column begins.
    /// </summary>
    const int Column = 13;

    public static void Build()
    {
        // Services are built before the buttons, since the actions reach for the managers, the
        // pool, the records and the saves.
        SceneStart.BuildServices();
        ShapeGallery.Build();
        // The buttons depend on an event system in the scene to receive their clicks.
        new SceneObject("Events").Add<EventSystem>();
        var screen = new SceneObject("Screen").Screen(Look.Hud, needsPointer: true);
        (string Name, Action Open)[] rows =
        [
            ("Banner", static () => Managers.Instance!.UtilShowInformMessage_NotEnoughMoney()),
            ("LongBanner", static () => Managers.Instance!.UtilShowInformMessage_FarmSourceNotAcceptable(
                QVFarmSourceType.QVType.Fruits_Apple, QVInteractableType.QVType.FarmField_Fruits)),
            ("Upgraded", static () => Managers.Instance!.Util_Effect_ShowUpgradedInCanvas(new(Screen.Width / 2, Screen.Height / 2, 0), true, false)),
            ("Confetti", static () => Pop<QVPfUIEffectUIParticleAutoDestroy>(Key.QVPfUIEffectConfetti)
                .StartEffect()),
            ("Box", static () => Managers.Instance!.UtilShowMessageBox(
                "Hello", "The store is open. Customers will come soon, so have some bread ready.", null)),
            ("Question", static () => Pop<QVPfUIDialogQueryCloseBranch>(Key.QVPfUIDialogQueryCloseBranch)
                .ShowDialogBox(true, null)),
            ("NoMoney", static () => Pop<QVPfUIGuideNotEnoughEnergy>(Key.QVPfUIGuideNotEnoughEnergy)
                .ShowDialogBox(false, true, static _ => { })),
            ("Settings", static () => Pop<QVPfUISetting>(Key.QVPfUISetting).ShowUI(true, true, null)),
            ("Land", static () => Pop<QVPfUIQueryBuyEntity>(Key.QVPfUIQueryBuyEntity)
                .ShowDialogBox(QVInteractableType.QVType.FarmZone_2, true, static (_, _, _) => { })),
            ("Counter", static () => Pop<QVPfUIQueryBuyCounter>(Key.QVPfUIQueryBuyCounter)
                .ShowDialogBox(QVInteractableType.QVType.Counter_FrontDesk2, true, static (_, _, _) => { })),
            ("Fertiliser", static () => Pop<QVPfUIQueryBuyFertilzier>(Key.QVPfUIQueryBuyFertilzier)
                .ShowDialogBox(QVFertilizerType.QVType.SpecialFertilizer, true, static (_, _, _) => { })),
            ("Nets", static () => Pop<QVPfUIQueryBuyFishingNetPass>(Key.QVPfUIQueryBuyFishingNetPass).ShowDialogBox(true, static (_, _) => { })),
            ("Sell", static () => Pop<QVPfUIQuerySellBack>(Key.QVPfUIQuerySellBack)
                .ShowDialog(true, QVInteractableType.QVType.Cooker_Oven, [new(QVPurchaseMethodType.QVType.ByMoney, 125)], static _ => { })),
            ("Tips", static () => Pop<QVPfUIQueryCollectTipBox>(Key.QVPfUIQueryCollectTipBox).ShowDialogBox(34.5f, 100, null!, true, static (_, _) => { })),
            ("Crops", static () => Pop<QVPfUIQueryEntityToChange>(Key.QVPfUIQueryEntityToChange)
                .ShowDialogBox(Design.EntityWrapper.Util_GetAllEntitiesWithCanBeAccepted(QVInteractableType.QVType.FarmField_Crop, 0),
                    true, static (_, _) => { })),
            ("Fields", static () => Pop<QVPfUIQueryFarmFieldToInstall>(Key.QVPfUIQueryFarmFieldToInstall).ShowDialogBox(true, default, static (_, _) => { })),
            ("Orders", static () =>
            {
                // Each order takes the first dishes of this list, so their sequence decides what
                // the short orders contain.
                QVMenuType.QVType[] menus = [QVMenuType.QVType.Bread, QVMenuType.QVType.Bread, QVMenuType.QVType.Pizza];
                // The remainder varies the length: orders 1 to 4 get 2, 3, 1 and 2 dishes. Only
                // order 2 reaches the pizza. The number serves as both ids of the entry, and
                // another click sends the same ids again.
                for (ulong order = 1; order < 5; order++)
                    CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(QVInteractableType.QVType.MenuServeTable_Front, order, order,
                        DescriptorElement.QVCustomerType.Customer1, 10, 0, 0, menus[..(int)(order % 3 + 1)], false);
                // Opened only after the orders are recorded, so that they are there when the
                // dialog is filled.
                Pop<QVPfUIDialogCustomerOrder>(Key.QVPfUIDialogCustomerOrder).ShowDialogBox(true, null);
            }),
            ("LevelUp", static () => Pop<QVPfUIStoreLevelUpgraded>(Key.QVPfUIStoreLevelUpgraded).ShowDialogBox(6, 3, 250, true, static _ => { })),
            ("Goals", static () =>
            {
                // Gives two goals a progress of 30 before the list opens, so it has something to
                // show besides untouched goals.
                foreach (var type in (QVAchievementType.QVType[])[QVAchievementType.QVType.ServeCustomers, QVAchievementType.QVType.HarvestCrops])
                    Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByPlayer, type, false, 30, null, true, false);
                // The money display is looked up at the click, not while the table is built, when
                // the screen's counter does not exist yet.
                Pop<QVPfUIAchievements>(Key.QVPfUIAchievements).ShowDialogBox(true, Scenes.Find<QVPfUIMoney>(), null);
            }),
            ("Tasks", static () => Pool.CreateObject<QVPfUIInitialIntroductionTaskScreen>(Key.QVPfUIInitialIntroductionTaskScreen, null)!
                .ShowScreen(new(294, 820, 0), static () => { })),
            ("Hire", static () =>
            {
                // Three farmers, with ids 1 to 3, are hired for the time being before the dialog
                // for that same kind of staff opens.
                for (ulong id = 1; id < 4; id++) Saves.Staff.HireStaffTemporarily(id, QVStaffType.QVKind.Farmer, true, false);
                Pop<QVPfUIQueryHireStaff>(Key.QVPfUIQueryHireStaff).ShowDialogBox(QVStaffType.QVKind.Farmer, true, null, null, static _ => { }, null);
            }),
            ("Boost", static () => Pop<QVPfUIQueryXPBoost>(Key.QVPfUIQueryXPBoost).ShowDialogBox(true, static (_, _) => { })),
            ("Price", static () => Pop<QVPfUIQueryRecipePrice>(Key.QVPfUIQueryRecipePrice).ShowDialogBox(QVMenuType.QVType.Bread, false, true, static (_, _, _) => { })),
            ("Recipe", static () => Pop<QVPfUIQueryRecipePrice>(Key.QVPfUIQueryRecipePrice).ShowDialogBox(QVMenuType.QVType.Pizza, false, true, static (_, _, _) => { })),
            ("Prize", static () =>
            {
                // Texts are filled in before ShowUI, so the window appears with them already in
                // place.
                var prize = Pop<QVPfUIConfirmCollect>(Key.QVPfUIConfirmCollect);
                prize.SetTitle("Well done!");
                prize.SetDescription("You found $50 under the counter.");
                prize.ShowUI(static () => { });
            }),
            ("Rating", static () => Pool.CreateObject<QVPfUIRateMyApp>(Key.QVPfUIRateMyApp, null)!.ShowDialogBox(true, static (_, _) => QVRateMyApp.AskForNativeReviewNow())),
            ("Report", static () =>
            {
                // The figures go to the current city, in the day's real report. Opening this row
                // again adds them a second time.
                var (day, city) = (Saves.DailyReport, Saves.GlobalItems.CurrentCity);
                // The count has no amount to pass, so it is called once for each of the 34
                // customers.
                for (int i = 0; i < 34; i++) day.AddCustomerCount(city, false);
                day.AddIncomeForSales(city, 1286.5f, false);
                day.AddExpenseForIngredients(city, 312.25f, false);
                // With this, the two expenses come to 1562.25 against sales of 1286.50, so the
                // sample day spends 275.75 more than it sells for.
                day.AddExpenseForExpandSection(city, 1250, false);
                day.AddChangeOverpaidInfo(city, [QVMenuType.QVType.Bread], default, 4.5f, false);
                // Must follow the entries above, as the report is meant to show them.
                Pop<QVPfUIDailyReport>(Key.QVPfUIDailyReport).ShowDialogBox(3, Scenes.Find<QVPfUIMoney>(), static _ => { });
            }),
        ];
        // Sits at the top right, clear of the button columns, which grow from the left.
        screen.Counter("Energy", Look.TopRight, new(-420, -28), 220, QVPurchaseMethodType.QVType.ByEnergy, hasPlus: true);
        for (int i = 0; i < rows.Length; i++)
        {
            // A variable declared inside the loop is new in each round, so every click handler
            // keeps its own row.
            var row = rows[i];
            // Whole-number division gives the column, 260 apart, and the remainder the line, 74
            // apart. Row 14, "Crops", lands at (300, -114). With 27 rows the third column holds
            // just "Report". The button size leaves gaps of 20 across and 10 down.
            var button = screen.Button("Open" + row.Name, Look.Buy, Look.TopLeft, new(40 + i / Column * 260, -40 - i % Column * 74), new(240, 64), fontSize: 28);
            button.MainTitle = row.Name;
            button.OnButtonClicked = _ => row.Open();
        }
    }

    /// <summary>
    /// T must be the component that belongs to the key, as nothing ties the two together at compile
    /// time. The exclamation mark only silences the null warning: if the pool gives nothing, the
    /// caller's next call throws.
    /// </summary>
    static T Pop<T>(Key type) where T : QVObjectPoolItemBase => Pool.PopupObject<T>(type, null)!;
}
