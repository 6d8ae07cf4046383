/*
 * Puts the lookups that staff, guests and the guide make to a running city and checks that a
 * repeated lookup allocates no managed memory on the calling thread. The base class gets a gallery
 * scene and a frame count of 900, and the questions then go through the stock, the city and the
 * city record. Each question is asked twice in a row: the first run may build whatever is built
 * only once, and the second is measured by the thread's allocation counter.
 */
using System.Numerics;
using static Game.QVInteractableType.QVType;

namespace Game.Tests;

/// <summary>Staff, guests and the guide ask all day long what is free, ripe or dirty.</summary>
public sealed class QuestionTests : RunningCityTest
{
    public QuestionTests() : base(LateGallery.Scene, frames: 900) { }

    [Fact]
    public void A_full_city_answers_at_once_and_makes_nothing_anew()
    {
        var (stock, city, here) = (Stock, QVGameManager.Instance!.City!, new Vector3(3, 0, 2));
        // One list serves both runs of the question about paying guests, so the test itself adds
        // no new list to the measured run.
        List<QVPfCounterBase> counters = [];
        (string Question, Action Ask)[] questions =
        [
            ("a bed to sow", () => stock.Util_FindBest_FarmField_PlacingFarmSource(here, FarmField_Crop, QVFarmSourceType.QVType.Crops_Wheat)),
            ("a dry bed", () => stock.Util_FindBest_FarmField_Feed(here, FarmField_Crop, QVFeedType.QVType.Water)),
            ("a ripe bed", () => stock.Util_FindBest_FarmField_Harvest(here, FarmField_Crop, QVFarmSourceType.QVType.Crops_Wheat)),
            ("eggs", () => stock.Util_FindBest_FarmField_CollectFarmProduce(here, QVFarmProduceType.QVType.Dairy_Egg)),
            ("a cow", () => stock.Util_FindBest_FarmField_Milking(here, out _)),
            ("a pig", () => stock.Util_FindBest_FarmField_Slaughter(here, QVFarmSourceType.QVType.Animal_Pig, out _)),
            ("a pier", () => stock.Util_FindBest_FishingPoint_Fishing(here)),
            ("fish", () => stock.Util_FindBest_FishingBasket_CollectFarmProduce(here, QVFarmProduceType.QVType.Fish_Cod)),
            ("withered plants", () => stock.Util_FindBest_FarmField_DigUpWithered(here)),
            ("the silo", () => stock.Util_FindBest_SiloToStore(here, QVFarmProduceType.QVType.Crops_Wheat)),
            ("a free cooker", () => stock.Util_FindBest_ToProcessInProcessingUnit(here, Cooker_Oven, QVMenuType.QVType.Bread)),
            ("ready bread", () => stock.FindReady(here, QVMenuType.QVType.Bread)),
            ("an empty chair", () => stock.HasEmptyTableChairForCustomer(false)),
            ("a dirty table", () => stock.FindTableToClean(null, out _, out _)),
            ("a trash can", () => stock.FindNearestTrashCan(here, true, true)),
            ("who waits to pay", () => stock.Counter_FillPendingCustomer(counters)),
            ("a place for a box", () => QVGameManager.Instance!.City_GetNearestBoxDropPoint(here)),
            ("room for a pen", () => city.FarmZone_GetLeastInstalled(FarmField_CageCow)),
            ("what an order lacks", () => CityRecord.CustomerWaitingMenu.TryGetMissingMenu(out _)),
            ("what all orders need", () => CityRecord.Needs_LookRound()),
            ("what the store lacks for them", () => CityRecord.Needs_ListLacking()),
        ];
        foreach (var (question, ask) in questions)
        {
            // This run is not measured, so one-time costs such as compiling a method on its first
            // call fall here and not into the comparison.
            ask();
            long before = GC.GetAllocatedBytesForCurrentThread();
            ask();
            // The counter is read before the assertion does its work, and one byte more is enough
            // to fail; the question is the message, so a failure names the lookup.
            Assert.True(GC.GetAllocatedBytesForCurrentThread() == before, question);
        }
    }
}
