/*
 * Drives one field by played time and checks growth, water, fertiliser, saving and harvest. The
 * constructor opens the city with known wheat values and adds the field. A test then plants, lets
 * time pass with Run.Step and calls Util_UpdateFeeding, which brings growth and water up to date.
 * Bed and Growth look their records up anew at each use, so they can still be used after a
 * restart.
 */
using Engine;

namespace Game.Tests;

using Source = QVFarmSourceType.QVType;
using Status = QVFarmFieldStatus.QVType;

/// <summary>Crops grow by the seconds played, as long as they have water.</summary>
public sealed class FarmTests : GameTest
{
    const ulong Field = 2001;
    const float Duration = 60, WaterPerSecond = 0.1f;

    public FarmTests()
    {
        OpenCity();
        CityRecord.StockFarmProduce.FarmField_AddOrUpdate(QVInteractableType.QVType.FarmZone_1, Field, QVInteractableType.QVType.FarmField_Crop, default, QVDirectionType.QVRotation.Rotation0, false);
    }

    static void OpenCity()
    {
        // One played second is 60 world seconds, and growth is counted in those. Wheat that needs
        // 60 played seconds is therefore ripe at 3600.
        Design.StoreOption.TimeSpeedForStore = 60;
        var wheat = Design.EntityWrapper.EntityInfoItemOf(Source.Crops_Wheat)!;
        (wheat.GrowingDurationInWorldTime, wheat.FeedConsumptionRateInWorldTime, wheat.MaximumHarvestCount) = (Duration, WaterPerSecond, 3);
        QVGameManager.Instance!.StartGame();
    }

    QVArchiveTypeFarmField Bed => CityRecord.StockFarmProduce.FarmField_Get(Field)!;

    float Growth(ulong id) => CityRecord.StockFarmProduce.FarmSource_Get(Field, id)!.CurrentGrowthSeconds;

    void Plant(int count)
    {
        for (ulong id = 1; id <= (ulong)count; id++) Assert.True(CityRecord.StockFarmProduce.FarmSource_SafelyAdd(Field, id, Source.Crops_Wheat, false));
    }

    // How long until the first moment at which all is ripe.
    double PlayUntilRipe(float frame)
    {
        double seconds = 0;
        // The step runs after the body, so the frame in which the crop ripens is counted too. If
        // it never ripens, the limit ends the loop and the caller's range check fails.
        for (bool isRipe = false; !isRipe && seconds < 1000; seconds += frame)
        {
            Run.Step(frame);
            CityRecord.StockFarmProduce.Util_UpdateFeeding(Field, out isRipe);
        }
        return seconds;
    }

    [Theory]
    [InlineData(1 / 240f)]
    [InlineData(1 / 60f)]
    [InlineData(1 / 30f)]
    [InlineData(7)]
    [InlineData(500)]
    public void Wheat_is_ripe_after_its_time_at_any_frame_rate(float frame)
    {
        Plant(3);
        Bed.SafelyAddResourceAmount(100);
        // Half a per cent, 0.3 seconds, allows for rounding over many small frames. The extra
        // frame is needed because ripeness shows only at a frame's end: frames of 7 seconds give
        // 63, within 67.3.
        Assert.InRange(PlayUntilRipe(frame), Duration * 0.995, Duration * 1.005 + frame);
        Assert.Equal(Status.Crop_ReadyToHarvest, CityRecord.StockFarmProduce.FarmField_GetStatus(Field));
        // Each plant drank its share and no more.
        Assert.Equal(100 - 3 * Duration * WaterPerSecond, Bed.GetCurrentResourceAmount(), 0.1);
    }

    [Fact]
    public void Growth_ends_with_the_water_and_goes_on_with_new_water()
    {
        Plant(2);
        // Two plants drink 0.2 a second, so 2 units last for 10 of the 30 seconds, and 10 * 60 =
        // 600.
        Bed.SafelyAddResourceAmount(2);
        Run.Step(30);
        CityRecord.StockFarmProduce.Util_UpdateFeeding(Field, out _);
        Assert.Equal((600f, 0f), (Growth(1), Bed.GetCurrentResourceAmount()));

        // These dry seconds must not be made up for when water is added afterwards.
        Run.Step(500);
        Bed.SafelyAddResourceAmount(100);
        Assert.Equal(600, Growth(1));
        Run.Step(10);
        CityRecord.StockFarmProduce.Util_UpdateFeeding(Field, out _);
        Assert.Equal(1200, Growth(1), 0.1);
    }

    [Fact]
    public void Fertiliser_makes_it_grow_faster_without_water_until_it_is_used_up()
    {
        Plant(1);
        CityRecord.StockFarmProduce.FarmField_ApplyGrowthBoost(Field, 10, 3, false);
        // The second dose adds its 5 seconds to the 10, and its factor 2 replaces the 3. The 30
        // seconds played below outlast these 15, and without water nothing more grows.
        CityRecord.StockFarmProduce.FarmField_ApplyGrowthBoost(Field, 5, 2, false);
        for (int i = 0; i < 300; i++)
        {
            Run.Step(0.1f);
            CityRecord.StockFarmProduce.Util_UpdateFeeding(Field, out _);
        }
        Assert.Equal(0, CityRecord.StockFarmProduce.FarmField_GetGrowthBoostWorldSeconds(Field));
        Assert.Equal(15 * 2 * 60, Growth(1), 15f);
    }

    [Fact]
    public void The_field_waits_while_the_game_is_closed_and_not_while_the_player_is_elsewhere()
    {
        Plant(1);
        Bed.SafelyAddResourceAmount(100);
        Run.Step(10);
        // The clock is saved beside the field, and the first update after the restart must show
        // just the 10 seconds played, 600.
        Saves.DayAndNight.SetTotalPlayedWorldSeconds(Clock._runtimeTotalPlayedWorldSeconds, true);
        CityRecord.StockFarmProduce.Save();
        Restart();
        OpenCity();
        CityRecord.StockFarmProduce.Util_UpdateFeeding(Field, out _);
        Assert.Equal(600, Growth(1), 0.1);
        // Twenty seconds pass without an update in between and are caught up in one go: 600 +
        // 1200.
        Run.Step(20);
        CityRecord.StockFarmProduce.Util_UpdateFeeding(Field, out _);
        Assert.Equal(1800, Growth(1), 0.1);
    }

    [Fact]
    public void The_last_harvest_leaves_a_withered_plant()
    {
        Plant(1);
        for (int harvest = 1; harvest <= 3; harvest++)
        {
            Assert.True(CityRecord.StockFarmProduce.FarmSource_AddCurrentHarvestedCount(Field, 1, 1, out bool isLast, out bool withered, false));
            Assert.Equal((harvest == 3, harvest == 3), (isLast, withered));
        }
        Assert.Equal(Status.Crop_Withered, CityRecord.StockFarmProduce.FarmField_GetStatus(Field));
        List<ulong> found = [];
        Assert.Equal(1, CityRecord.Util_CollectWitheredFarmSourceIDs(Field, found, out var kind));
        Assert.Equal(Source.Crops_Wheat, kind.FarmSourceType);
        Assert.Equal(1, CityRecord.StockFarmProduce.FarmSource_SafelyRemoveMany(Field, found, false));
        Assert.Equal(Status.None, CityRecord.StockFarmProduce.FarmField_GetStatus(Field));
    }
}
