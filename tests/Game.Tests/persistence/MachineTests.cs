/*
 * Moves the device's clock to chosen moments and checks what the cooking queue, the orders and the
 * hearts make of the time that passed. Queue fills the one oven that the constructor sets up;
 * FinishedAt sets the clock and lets the queue catch up. Times are seconds from Start, and each
 * look goes on from what the earlier looks left behind.
 */
using Engine;

namespace Game.Tests;

/// <summary>Machines and deliveries go on by the device's clock, whether the game runs or not.</summary>
public sealed class MachineTests : GameTest
{
    static readonly QVEntityTypeContainer oven = QVInteractableType.QVType.Cooker_Oven, bread = QVMenuType.QVType.Bread;
    const ulong Oven = 2001;

    /// <summary>
    /// The clock reads this field anew on each call, so an assignment moves the time at once.
    /// </summary>
    DateTime now = Start;

    public MachineTests()
    {
        Time.UtcClock = () => now;
        CityRecord.StockEtcInCity.AddNewStock(new() { ItemID = Oven, SelfType = oven }, false);
    }

    /// <summary>
    /// The ID is raised before use, so the first dish is 3001 and the next 3002.
    /// </summary>
    void Queue(params float[] seconds)
    {
        ulong id = 3000;
        foreach (float work in seconds) CityRecord.ProcessingData.Util_AddQueueItem(Oven, oven, ++id, bread, work, false);
    }

    /// <summary>
    /// Sets the clock to a moment counted from Start, not from the last look. Null means that
    /// nothing was finished.
    /// </summary>
    List<ulong>? FinishedAt(double seconds)
    {
        now = Start.AddSeconds(seconds);
        return CityRecord.ProcessingData.Util_CatchUpProcessingItems(Oven, oven, false)?.ConvertAll(item => item.EntityID);
    }

    [Fact]
    public void One_dish_follows_the_other_without_a_gap()
    {
        Queue(4, 10);
        // The first dish takes 4 s, so at 10 s the second has had 6 of its 10.
        Assert.Equal([3001], FinishedAt(10)!);
        Assert.Equal(4, CityRecord.ProcessingData.GetProcessingDataOf(Oven)!.GetCurrentItem()!.RemainingBaseSeconds);
        Assert.Null(FinishedAt(13.9));
        Assert.Equal([3002], FinishedAt(14)!);
    }

    [Theory]
    [InlineData(0.01)]
    [InlineData(1.5)]
    [InlineData(1000)]
    public void It_does_not_matter_how_often_somebody_looks(double step)
    {
        // The work adds up to 34.5 s, with the dish of 0 s included. The last one may be noticed
        // up to one step late.
        Queue(4, 10.5f, 0, 20);
        var finished = new List<(ulong, double)>();
        for (double seconds = 0; finished.Count < 4; seconds += step)
            foreach (ulong id in FinishedAt(seconds) ?? []) finished.Add((id, seconds));
        Assert.Equal([3001, 3002, 3003, 3004], finished.Select(item => item.Item1));
        Assert.InRange(finished[^1].Item2, 34.5, 34.5 + step + 0.01);
    }

    [Fact]
    public void A_booster_doubles_the_speed_from_the_moment_it_begins()
    {
        Queue(10, 10);
        now = Start.AddSeconds(5);
        // Of 20 s of work 5 are done; the other 15 take 7.5 s at double speed and end at 12.5. The
        // first dish is ready at 7.5.
        CityRecord.ProcessingData.Util_ApplyCookerBooster(false);
        Assert.Equal(300, CityRecord.ProcessingData.Util_GetBoosterRemainingSeconds(oven));
        Assert.Null(FinishedAt(7.4));
        Assert.Equal([3001, 3002], FinishedAt(12.5)!);
    }

    [Fact]
    public void The_speed_changes_where_the_booster_ends()
    {
        var queue = new QVArchiveTypeProcessingData();
        queue.AddQueueItem(1, bread, 12, Start, 1, default);
        // 5 s at double speed, then 2 s at normal speed.
        Assert.Null(queue.Catchup(Start.AddSeconds(6.9), 2, Start.AddSeconds(5)));
        // The time up to 6.9 s is already counted, as 11.9 s of work, so only the last 0.1 s is
        // added here at normal speed.
        Assert.NotNull(queue.Catchup(Start.AddSeconds(7), 1, default));
    }

    [Fact]
    public void A_full_machine_stands_still_until_somebody_collects()
    {
        Queue([.. Enumerable.Repeat(1f, 9)]);
        // Seven finished dishes fill the machine. The eighth starts at 200 s, when one is taken
        // away, and gains nothing from the wait.
        Assert.Equal(7, FinishedAt(100)!.Count);
        Assert.Null(FinishedAt(200));
        CityRecord.ProcessingData.Util_CollectCompletedDataByID(Oven, 3001, false);
        Assert.Null(FinishedAt(200.9));
        Assert.Equal([3008], FinishedAt(201)!);
    }

    [Fact]
    public void A_clock_that_is_set_back_stops_neither_machines_nor_deliveries_nor_hearts()
    {
        Run.Step(0.1f);
        Saves.LifeHeart.ConsumeHeart(2);
        Queue(10);
        CityRecord.Order.AddNewOrder(new() { OrderID = 1, OrderItems = [oven], DeliveryBaseTime = now, DeliveryDuration = 30 }, false);
        now = Start.AddHours(-5);
        Run.Step(0.1f);
        // The dish is ready 10 s after the moment the clock was set back to, not five hours later.
        Assert.Equal([3001], FinishedAt(-5 * 3600 + 10)!);
        now = Start.AddHours(-5).AddSeconds(30);
        Assert.Equal(1ul, CityRecord.Order.PeekFirstOrderToDelivery());
        now = Start.AddHours(-5).AddSeconds(ArchiveLifeHeart.REFILL_PERIOD);
        Assert.Equal(29, Saves.LifeHeart.GetRemainedHeartCount(true));
    }

    [Fact]
    public void Boxes_of_an_order_come_one_by_one_and_the_next_order_follows()
    {
        // The second order counts from the end of the first, so it is due at 10 + 20 = 30 s. An ID
        // of 0 means that none is due.
        Order(1, 10, boxes: 2);
        Order(2, 20, boxes: 1);
        Assert.Equal(3, CityRecord.Order.LogOrderCount_Get(oven));
        Assert.Equal(0ul, DueAt(9.9));
        Assert.Equal(1ul, DueAt(10));
        CityRecord.Order.ProcessCurrentOrder(1, false);
        // The second box is there too.
        Assert.Equal(1ul, DueAt(10));
        CityRecord.Order.ProcessCurrentOrder(1, false);
        Assert.Null(CityRecord.Order.OrderOf(1));
        Assert.Equal(0ul, DueAt(29.9));
        Assert.Equal(2ul, DueAt(30));

        void Order(ulong id, float seconds, int boxes) => Assert.True(CityRecord.Order.AddNewOrder(new()
        {
            OrderID = id,
            OrderItems = [.. Enumerable.Repeat(oven, boxes)],
            DeliveryBaseTime = CityRecord.Order.GetNewOrderDeliveryBaseTime(),
            DeliveryDuration = seconds,
        }, false));

        ulong DueAt(double seconds)
        {
            now = Start.AddSeconds(seconds);
            return CityRecord.Order.PeekFirstOrderToDelivery();
        }
    }
}
