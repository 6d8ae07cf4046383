/*
 * Checks the game's design data: prices, levels, guided tasks, and the reading of its files.
 * Several tests first damage the loaded data on purpose and then expect DesignCheck to name that
 * very problem, which works because the unchanged data has none. Others compare balancing formulas
 * with fixed numbers or follow a purchase through the wallet and its messages. The data is the
 * shared instance taken in the constructor, so a change made by a test is seen by whatever reads
 * that instance afterwards.
 */
using Engine;
using Xunit.Abstractions;

namespace Game.Tests;

public sealed class DesignDataTests : GameTest
{
    readonly QVStaticData data;

    readonly ITestOutputHelper output;

    public DesignDataTests(ITestOutputHelper output) => (data, this.output) = (QVStaticData.Instance!, output);

    [Fact]
    public void The_balance_report_knows_what_each_level_brings()
    {
        for (int level = 2; level <= 24; level++) Assert.NotEmpty(BalanceReport.NewAt(data, level));
        // A level beyond the tested range is compared exactly, so an extra entry at level 29 fails
        // as well as a lacking one.
        Assert.Equal(["terrace 9"], BalanceReport.NewAt(data, 29));
        string report = BalanceReport.Of(data);
        output.WriteLine(report);
        Assert.Contains("Bread", report);
    }

    /// <summary>
    /// These are handed to the check as what the player has from the start, so a task that needs
    /// one of them does not count as impossible.
    /// </summary>
    static readonly QVEntityTypeContainer[] firstThings =
    [
        QVInteractableType.QVType.FarmField_Crop, QVInteractableType.QVType.FarmSilo_Silo, QVInteractableType.QVType.FarmProcessUnit_Mill,
        QVInteractableType.QVType.Cooker_Oven,
    ];

    List<string> Problems() => DesignCheck.Problems(data, firstThings);

    [Fact]
    public void A_level_without_a_gift_and_a_counter_without_a_price_are_named()
    {
        // The empty list comes first, so that both problems below are known to come from the two
        // changes. Moving the soup to level 18 takes from level 19 what it brought.
        Assert.Empty(Problems());
        data.MenuInfo.MenuInfoOf(QVMenuType.QVType.MushroomSoup)!.UnlockCondition!.UnlockBusinessLevel = 18;
        data.EntityWrapper.EntityInfoItemOf(QVInteractableType.QVType.Counter_FrontDesk2)!.PriceCondition = null;
        Assert.Equal(["level 19 brings nothing new", "Counter_FrontDesk2 has no price and can never be opened"], Problems());
    }

    [Theory]
    [InlineData(22, "Crops_Corn was not ordered")]                     // the order of the seeds is left out
    [InlineData(26, "has no licence for MenuType,CornBread")]
    [InlineData(8, "no customer comes before a task has led to the phone")]
    [InlineData(36, "there is no InteractableType,Cooker_CookingPot yet")]
    [InlineData(63, "there is no place to fish yet")]
    public void A_guided_task_that_a_player_could_not_do_is_named(int leftOut, string problem)
    {
        // The numbers of the tasks count from 1 and the list from 0, so 22 removes the entry at
        // index 21. A task left out can spoil several later ones, so only one fitting problem is
        // asked for.
        data.TaskInfo._tasks.RemoveAt(leftOut - 1);
        Assert.Contains(Problems(), found => found.StartsWith("guided task", StringComparison.Ordinal) && found.Contains(problem, StringComparison.Ordinal));
    }

    [Fact]
    public void A_goal_that_keeps_the_player_waiting_for_days_is_named()
    {
        // The dish now unlocks at level 30, while its goal comes when the player is at 11; the gap
        // itself is the problem.
        data.MenuInfo.MenuInfoOf(QVMenuType.QVType.FishSteak)!.UnlockCondition!.UnlockBusinessLevel = 30;
        Assert.Contains(Problems(), static found => found.EndsWith("needs level 30, but the player is at 11", StringComparison.Ordinal));
    }

    [Fact]
    public void Only_what_has_a_record_has_an_icon()
    {
        QVEntityTypeContainer[] known = [QVMenuType.QVType.Bread, QVFeedType.QVType.Water, QVFertilizerType.QVType.SpecialFeed, QVInteractableType.QVType.Cooker_Oven];
        Assert.All(known, thing => Assert.NotNull(data.Util_IconOf(thing)));
        Assert.Null(data.Util_IconOf(QVFarmProduceType.QVType.Dummy_Dairy_MilkBasket));
    }

    [Theory]
    [InlineData("{ \"Menus\": [\n { \"MenuType\": \"Braed\" } ] }", 2, "MenuType")]
    [InlineData("{ \"Menus\": [\n {\n \"Ingredients\": [\"FarmProduceType,Wheat\"] } ] }", 3, "Ingredients")]
    [InlineData("{ \"Menus\": [\n { \"AcquiringPrice\": \"ByMoney -5\" } ] }", 2, "AcquiringPrice")]
    [InlineData("{ \"Menus\": [\n { \"Price\": 5 } ] }", 2, "Price")]
    [InlineData("{ \"Menus\": [\n { \"CookingDuration\": 1e99 } ] }", 2, "CookingDuration")]
    [InlineData("{ \"Menus\": [\n { \"MenuType\": \"Bread\" }\n }", 3, "Menus")]
    public void A_mistake_names_its_file_line_and_field(string text, int line, string field)
    {
        var error = Assert.Throws<InvalidDataException>(() => DesignFiles.Parse<QVStaticDataMenuInfo>("TPX_MenuInfo", text));
        Assert.StartsWith($"TPX_MenuInfo.json, line {line}, ", error.Message);
        Assert.Contains(field, error.Message);
    }

    [Fact]
    public void Zones_cost_more_the_more_one_has()
    {
        QVEntityTypeContainer farm = QVInteractableType.QVType.FarmZone_2, table = QVInteractableType.QVType.TableZone_1;
        var wrapper = data.EntityWrapper;
        Assert.Equal((100, 3), (wrapper.PriceConditionOf(farm)!.Price_Money, wrapper.UnlockLevelOf(farm)));
        Assert.Equal((200, 5), (wrapper.PriceConditionOf(table)!.Price_Money, wrapper.UnlockLevelOf(table)));
        // The same zone is asked about before and after, yet its price goes from 100 to 200 and
        // its level from 3 to 4. The answer therefore depends on how many zones are owned.
        CityRecord.GlobalItems.FarmZone_SetPurchase(QVInteractableType.QVType.FarmZone_2, true);
        Assert.Equal((200, 4), (wrapper.PriceConditionOf(farm)!.Price_Money, wrapper.UnlockLevelOf(farm)));
    }

    [Fact]
    public void A_bought_level_speeds_up_work_that_is_going_on()
    {
        var work = Saves.WorkSpeed;
        // The pace is fetched before the level is bought, as by work already under way, and must
        // still give the new speed.
        var pace = work.GetWorkSpeedObject();
        work.SetWorkSpeedLevel(DescriptorElement.QVWorkSpeedType.CookingSpeed, 2, true);
        Assert.Equal(data.WorkingSpeed.GetWorkSpeedMultiplier(DescriptorElement.QVWorkSpeedType.CookingSpeed, 2), pace.GetWorkSpeedMultiplier(DescriptorElement.QVWorkSpeedType.CookingSpeed));
    }

    [Fact]
    public void Paying_saves_the_wallet_and_tells_the_new_total_before_the_cost()
    {
        var told = new List<float>();
        Messages.MoneyChanged.Listen(told.Add);
        Messages.MoneyEarningEffect.Listen(told.Add);
        var price = new QVPriceCondition(QVPurchaseMethodType.QVType.ByMoney, 120);
        Assert.True(price.Util_IsAffordable(default, 4));
        Assert.False(price.Util_IsAffordable(default, 5));
        price.Util_Consume(default, 2);
        // Two pieces at 120 cost 240 and leave 260 of 500. The new total is heard first and the
        // cost, as a negative number, after it.
        Assert.Equal([260, -240], told);
        // This is about 0.00003 short of the price, the kind of gap that adding floats leaves, and
        // it must not stop the purchase.
        Wallet.Money = 502.59998f;
        Assert.True(new QVPriceCondition(priceAmount: 502.6f).Util_IsAffordable(default, 1));
    }

    /// <summary>
    /// The steps are uneven at first. From level 7 to level 40 the value rises by 3300 over 33
    /// levels, which is 100 a level on average.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 300)]
    [InlineData(3, 400)]
    [InlineData(5, 800)]
    [InlineData(6, 1000)]
    [InlineData(7, 1100)]
    [InlineData(40, 4400)]
    public void Each_level_asks_for_more_experience(int level, float experience) => Assert.Equal(experience, AfxNumberBalancing.StoreLevel_GetExpToStoreUpgrade(level));

    /// <summary>
    /// A fifth of 12.34 is 2.468, rounded to 2.47 on the table, and the counter gets half of that,
    /// 1.235. Bills of 0 and 4.99 both end at 1 and 0.5.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0.5f)]
    [InlineData(4.99f, 1, 0.5f)]
    [InlineData(12.34f, 2.47f, 1.235f)]
    public void Customers_tip_a_fifth_and_at_least_a_dollar(float bill, float table, float counter) =>
        Assert.Equal((table, counter), (AfxNumberBalancing.GetTipOnTable(bill), AfxNumberBalancing.GetTipOnCashierDeak(bill)));

    [Fact]
    public void A_later_scene_that_brings_the_data_again_changes_nothing()
    {
        var second = QVStaticData.Build();
        // One frame passes because the second instance need not be gone until then; the first must
        // remain the shared one.
        Frames(1);
        Assert.Same(data, QVStaticData.Instance);
        Assert.False(second.IsAlive());
    }
}
