using Engine;

namespace Game.Tests;

public sealed class ManyDaysTests : RunningCityTest
{
    /// <summary>Busy days with everybody hired: whatever grows from day to day would end a game that is played for weeks.</summary>
    [Fact]
    public void Nothing_grows_from_day_to_day()
    {
        Saves.Tutorial.AddTutorialShowCountForTutorialID(QVTutorialID.TutorialID.MenuButton_OrderApp, 1, true);
        Do("level 12", "silo Crops_Wheat 400");
        foreach (string role in (string[])["Cashier", "Server", "Cleaner", "Chef", "FoodProcessingWorker", "Farmer", "Hauler", "Fisher"]) Do($"hire {role} 1");

        var (objects, bytes, money) = (0, 0L, 0f);
        for (int day = 1; day <= 12; day++)
        {
            Frames(60 * 60);
            // By then everything has been needed once and lies in the pool.
            if (day == 7) (objects, bytes, money) = Size();
            Do("nextday");
            Frames(300);
        }
        var end = Size();
        Assert.InRange(end.Objects, 0, objects * 1.05f);
        // What is seen for the first time brings up to 3 MB that serve from then on; a day that stays in memory brings more than all of them.
        Assert.InRange(end.Bytes, 0, bytes + 16_000_000);
        Assert.True(end.Money > money, "nobody earned anything");

        static (int Objects, long Bytes, float Money) Size() =>
            (Scenes.Describe().Count(static letter => letter == '\n'), GC.GetTotalMemory(forceFullCollection: true), Wallet.Money);
    }
}
