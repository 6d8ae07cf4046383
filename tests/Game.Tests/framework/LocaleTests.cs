/*
 * Checks how the game finds its texts: which language is chosen and kept, what is shown when a
 * text is missing, and how names, goals, achievements and reviews are worded. The handler is
 * reached through Texts, while GameTexts is asked directly about the table, the filling of
 * placeholders and the reading of a file. One test walks through the types that the game names and
 * lists the keys without a text.
 */
using Engine;
using static Game.QVLocaleHandler;

namespace Game.Tests.Framework;

public class LocaleTests : GameTest
{
    /// <summary>
    /// Asked anew at each use and not kept in a field: once the handler is destroyed, the next read
    /// brings up a new one.
    /// </summary>
    static QVLocaleHandler Texts => QVLocaleHandler.Instance;

    [Fact]
    public void A_language_chosen_in_the_settings_changes_every_text_and_lasts()
    {
        string heard = "";
        // Adds a word at each event, so "EVET" heard once proves both that the event came once and
        // that the texts were already Turkish by then.
        Texts.OnLocaleChanged += () => heard += Texts.GetLocalizedString(TextYES);

        Assert.True(Texts.ChangeLocale(QVLanguageType.Turkish));
        Assert.Equal(QVLanguageType.Turkish, Texts.GetCurrentLocale());
        Assert.Equal("EVET", heard);

        // A refused language returns false and must not raise the event, so what was heard stays
        // the same.
        Assert.False(Texts.ChangeLocale(10));
        Assert.False(Texts.ChangeLocale(QVLanguageType.None));
        Assert.Equal("EVET", heard);

        // The next start of the program.
        Texts.Object.Destroy();
        Frames(1);
        // Has to come before Texts is read again, since that read creates the handler. The new one
        // can know Turkish only from what was stored.
        Assert.False(HasInstance());
        Assert.Equal(QVLanguageType.Turkish, Texts.GetCurrentLocale());
    }

    /// <summary>
    /// The list is tried in order: nl is passed over and de taken. With nl and fi, or with no
    /// language, English is the fallback.
    /// </summary>
    [Theory]
    [InlineData(QVLanguageType.German, "nl", "de", "fr")]
    [InlineData(QVLanguageType.English, "nl", "fi")]
    [InlineData(QVLanguageType.English)]
    public void The_first_start_speaks_the_systems_best_known_language(QVLanguageType expected, params string[] system)
    {
        string folder = Storage.Folder;
        // Starts again in the same folder with the languages of the case; no language has been
        // chosen in this test, so the system's list decides.
        Run.Start(new RunOptions(folder) { Languages = system });
        Assert.Equal(expected, Texts.GetCurrentLocale());
    }

    [Fact]
    public void A_key_without_a_text_shows_itself()
    {
        // What is missing shows differently by kind: an unknown key comes back itself, a level
        // theme stays empty and a language without a name is "Unknown".
        Assert.Equal("", Texts.GetLocalizedString(""));
        Assert.Equal("NoSuchKey", Texts.GetLocalizedString("NoSuchKey"));
        Assert.Equal("", Texts.GetLocalizedLevelThemeName(1));
        Assert.Equal("Unknown", Texts.GetLanguageName(QVLanguageType.None));
    }

    /// <summary>
    /// There is one value, 5, for place 0. The next three texts ask for a place that does not
    /// exist, lack a brace or name no number; string.Format would throw on each.
    /// </summary>
    [Theory]
    [InlineData("You received {0}", "You received 5")]
    [InlineData("Only {1} here", "Only {1} here")]
    [InlineData("Broken {0", "Broken {0")]
    [InlineData("{P_1}", "{P_1}")]
    [InlineData("Nothing to fill", "Nothing to fill")]
    public void A_text_with_wrong_placeholders_is_shown_as_it_is(string text, string shown) => Assert.Equal(shown, GameTexts.Fill(text, 5));

    /// <summary>What exists must have a name in the table; what the player can buy or meet also says what it is.</summary>
    [Fact]
    public void Every_name_and_line_that_the_game_can_ask_for_is_in_the_table()
    {
        // Gaps are collected and asserted on at the end, so that one run names them all.
        var missing = new List<string>();
        void Need(string key, string what)
        {
            if (GameTexts.Find(key, 0) is null) missing.Add($"{what}: {key}");
        }

        // Takes the public constants of QVLocaleHandler as keys. They must all be strings, or the
        // cast throws.
        foreach (var key in typeof(QVLocaleHandler).GetFields().Where(field => field.IsLiteral).Select(field => (string)field.GetRawConstantValue()!)) Need(key, "constant");
        foreach (var type in TypesOf<QVFarmSourceType.QVType>(QVFarmSourceType.QVType.Crops_Wheat)) { Need(KeyOfEntityType(type), $"{type}"); Need(KeyOfEntityDescription(type), $"{type}"); }
        foreach (var type in TypesOf<QVFarmProduceType.QVType>(QVFarmProduceType.QVType.Crops_Wheat)) Need(KeyOfEntityType(type), $"{type}");
        foreach (var type in QVFarmProcessedType.GetAllTypes()) { Need(KeyOfEntityType(type), $"{type}"); Need(KeyOfEntityDescription(type), $"{type}"); }
        foreach (var type in QVMenuType.GetAllMenuTypes()) Need(KeyOfMenu(type), $"{type}");
        foreach (var type in QVInteractableType.Furniture_GetAllTypes().Concat(QVInteractableType.Decorator_GetAllTypes()).Concat(QVInteractableType.FarmField_GetAllTypes()))
        {
            Need(KeyOfEntityType(type), $"{type}");
            Need(KeyOfEntityDescription(type), $"{type}");
        }
        // Starts at 0 and so covers the whole enum; types with an empty key have no name to show
        // and are left out.
        foreach (var type in TypesOf<QVInteractableType.QVType>(default).Where(type => KeyOfEntityType(type) != "")) Need(KeyOfEntityType(type), $"{type}");
        foreach (var role in QVStaffType.GetAllStaffKinds()) { Need(KeyOfStaffRole(role), $"{role}"); Need(KeyOfStaffRoleDescription(role), $"{role}"); }
        foreach (var type in Enum.GetValues<QVAchievementType.QVType>().Where(type => type != 0)) Need($"Achieve_{type}", "achievement");
        for (int stars = 1; stars <= 5; stars++)
            for (int line = 1; line <= 5; line++) Need($"ReviewNPCChat{stars}_{line}", "review");
        // A goal without a text comes back as its own key, such as "Task_…", and is then looked up
        // and reported. A proper sentence is replaced by TextOK, a key that surely exists.
        foreach (var task in GoalsOfAllKinds()) Need(Texts.DescriptionOfTask(task) is var text && text.StartsWith("Task_", StringComparison.Ordinal) ? text : TextOK, $"{task.TaskType}");
        foreach (var task in Design.TaskInfo._tasks.Where(static task => task!.OverrideDescription != "")) Need(task!.OverrideDescription, $"{task.TaskType}");
        Assert.Empty(missing);
    }

    /// <summary>
    /// Values from the given one upward, without the _Begin and _End members, which mark ranges and
    /// are no types of their own.
    /// </summary>
    static IEnumerable<T> TypesOf<T>(T first) where T : struct, Enum =>
        Enum.GetValues<T>().Where(type => Convert.ToInt32(type) >= Convert.ToInt32(first) && !type.ToString().EndsWith("_Begin") && !type.ToString().EndsWith("_End"));

    /// <summary>
    /// Pairs each task type with each of the four targets, because the wording of a goal can depend
    /// on its target.
    /// </summary>
    static IEnumerable<QVStaticDataTaskInfo.QVStaticTaskInfoData> GoalsOfAllKinds() =>
        from type in Enum.GetValues<QVTaskType.QVType>()
        from target in new[] { QVInteractableType.QVType.FarmField_Crop, QVInteractableType.QVType.FarmField_CageCow, QVInteractableType.QVType.Cooker_Pan, QVInteractableType.QVType.FarmProcessUnit_Mill }
        select new QVStaticDataTaskInfo.QVStaticTaskInfoData { TaskType = type, TargetEntityType1 = target };

    [Fact]
    public void Names_follow_the_irregular_keys()
    {
        Assert.Equal("Beef Steak", Texts.NameOfMenu(QVMenuType.QVType.BeafSteak));
        Assert.Equal("Apple", Texts.NameOfEntityType(QVFarmProduceType.QVType.Fruits_Apple));
        // Fish share one description key, so the kind of fish does not appear in it; a menu has no
        // description key at all.
        Assert.Equal("FarmProduceDesc_Fish", KeyOfEntityDescription(QVFarmProduceType.QVType.Fish_Tuna));
        Assert.Equal("", KeyOfEntityDescription(QVMenuType.QVType.Bread));
        Assert.Equal("Section 3", Texts.NameOfStoreSection(3));
    }

    [Fact]
    public void Goals_say_what_to_do_with_what()
    {
        static string Goal(QVTaskType.QVType type, QVEntityTypeContainer first = default, QVEntityTypeContainer second = default, int count = 0, string instead = "") =>
            QVTaskType.DescriptionOfTask(new() { TaskType = type, TargetEntityType1 = first, TargetEntityType2 = second, TargetInt = count, OverrideDescription = instead });

        // Goal goes through the static QVTaskType and not through Texts, so the handler is brought
        // up here first.
        _ = Texts;
        Assert.Equal("Crop Field: plant Wheat",
            Goal(QVTaskType.QVType.Task_PlaceFarmSource, QVInteractableType.QVType.FarmField_Crop, QVFarmSourceType.QVType.Crops_Wheat));
        Assert.Equal("Take orders at the checkout", Goal(QVTaskType.QVType.Task_CheckoutCustomer, QVInteractableType.QVType.Counter_FrontDesk1));
        // The same task as above: naming a second entity changes the sentence from taking orders
        // to selling that dish.
        Assert.Equal("Sell at the checkout: Bread", Goal(QVTaskType.QVType.Task_CheckoutCustomer, QVInteractableType.QVType.Counter_FrontDesk1, QVMenuType.QVType.Bread));
        Assert.Equal("Collect: Fish", Goal(QVTaskType.QVType.Task_CollectFarmProduce, QVFarmProduceType.QVType.Fish_Cod));
        Assert.Equal("Buy farm plots (1/3)", Goal(QVTaskType.QVType.Task_Buy_FarmZone, count: 3));
        Assert.Equal("", Goal(QVTaskType.QVType.Task_Feed, QVInteractableType.QVType.TrashCan_TrashCan));
        // An override key wins over the task type, so a table-cleaning task speaks of fishing
        // here.
        Assert.Equal("Catch fish with a rod", Goal(QVTaskType.QVType.Task_CleanTable, instead: "Goal_CatchFish"));
        Assert.Equal("", QVTaskType.DescriptionOfTask(null));
    }

    [Fact]
    public void Achievements_say_money_as_a_price_and_counts_as_whole_numbers()
    {
        Assert.Equal("Earn $1,500", Texts.GetAchievementDescription(QVAchievementType.QVType.EarnMoney, 1500, 0));
        // The fraction is cut off and not rounded: 12.9 gives 12, as level 13 is not meant.
        Assert.Equal("Reach store level 12", Texts.GetAchievementDescription(QVAchievementType.QVType.StoreLevel, 12.9f, 0));
        Assert.Equal("Sell Pizza: 50", Texts.GetAchievementDescription(QVAchievementType.QVType.SellMenus, 50, QVMenuType.QVType.Pizza));
        Assert.Equal("7", Texts.GetAchievementDescription((QVAchievementType.QVType)7, 1, 0));
    }

    [Fact]
    public void Guests_review_a_day_by_its_stars()
    {
        string[] LinesOf(int stars) => [.. Enumerable.Range(1, 5).Select(line => Texts.GetLocalizedString($"ReviewNPCChat{stars}_{line}"))];
        // One of five lines may come, hence Contains. Stars outside 1 to 5 are pulled to the
        // nearest end: 0 reads as 1 and 7 as 5.
        Assert.Contains(Texts.DailyReportCharacterChatOf(0), LinesOf(1));
        Assert.Contains(Texts.DailyReportCharacterChatOf(3), LinesOf(3));
        Assert.Contains(Texts.DailyReportCharacterChatOf(7), LinesOf(5));
        Assert.Equal("Nothing I like on the menu. My poor heart!", Texts.CustomerTalkOf(DescriptorElement.QVCustomerTalkType.NoIngredient1));
        Assert.Equal("", Texts.CustomerTalkOf(DescriptorElement.QVCustomerTalkType.NoIngredient_Random));
    }

    [Fact]
    public void The_table_may_come_back_from_a_spreadsheet()
    {
        // Cells are parted by tabs, and a quoted cell writes a quote as two. Key, Place and Note
        // are not languages, the blank line adds nothing, and the short row B gets an empty Korean
        // text.
        var (languages, texts) = GameTexts.Read("Key\tPlace\tEnglish\tKorean\tNote\r\nA\tToast\t\"Say \"\"hello\"\"\"\t안녕\t\r\nB\tname\tShort\r\n\r\n");
        Assert.Equal(["English", "Korean"], languages);
        Assert.Equal("Say \"hello\"", texts["A"].Languages[0]);
        Assert.Equal(["Short", ""], texts["B"].Languages);
    }
}
