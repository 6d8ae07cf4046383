/*
 * Follows orders from their placing to the boxes that come out of them, also over a restart. Open
 * builds the manager anew and hooks in a handler that accepts each box and notes it in arrived,
 * which belongs to the test and so outlives Restart.
 */
using Engine;

namespace Game.Tests;

public sealed class DeliveryTests : GameTest
{
    readonly List<QVEntityTypeContainer> arrived = [];

    void Open()
    {
        QVStaticData.Build();
        QVGameManager.Build();
        QVGameManager.Instance!.StartGame();
        QVGameManager.Instance.Order.ResumeOrderProcessing();
        QVGameManager.Instance.Order.OnHandleOrder = order =>
        {
            arrived.Add(order.OrderItems[order.OrderProcessedCount]);
            return true;
        };
    }

    [Fact]
    public void Boxes_come_one_a_second_also_those_that_became_due_while_the_game_was_closed()
    {
        Open();
        var orders = QVGameManager.Instance!.Order;
        QVEntityTypeContainer table = QVInteractableType.QVType.Table_TableAnd2Chair_1, seeds = QVFarmSourceType.QVType.Crops_Corn;
        Assert.True(orders.AddNewOrder([table, table, seeds], true, 60));
        Assert.True(orders.AddNewOrder(seeds, 1, true, 10));
        // The second order needs only 10 seconds, yet it has to wait behind the first.
        Frames(30, 1);
        Assert.Empty(arrived);

        // Only the first order is on its way, and it can be had at once.
        ulong first = CityRecord.Order.GetFirstDeliveryOrder()!.OrderID;
        Assert.False(orders.HandleOrderRightNow(first + 1));
        Assert.True(orders.HandleOrderRightNow(first));
        // Only the first box of the three comes at once.
        Assert.Equal([table], arrived);

        Restart();
        Open();
        Time.UtcClock = static () => Start.AddHours(1);
        // Half a second and four quarters are 1.5 seconds: time for one box, though an hour has
        // gone by.
        Frames(1, 0.5f);
        Frames(4, 0.25f);
        Assert.Equal([table, table], arrived);
        Frames(4, 1);
        Assert.Equal([table, table, seeds, seeds], arrived);
        Assert.Equal(0, CityRecord.Order.GetPendingOrderCount());
    }
}
