/*
 * Puts a hired fisher on the pier of the running city and checks when he takes, keeps and gives up
 * its FishingPoint. The tests set the scene with text commands, wait with Comes until a state is
 * reached, and let time pass before they look again. Fish are counted in CityRecord as well as
 * held in the pier's basket, so a test that takes one out by hand has to change both.
 */
using Engine;
using static Game.Shortcuts;

namespace Game.Tests;

public sealed class FisherTests : RunningCityTest
{
    const QVInteractableType.QVType First = QVInteractableType.QVType.FishingZone_1;

    static int Saved => CityRecord.StockFishProduce.FishingBasket_GetCount(First);

    [Fact]
    public void A_fisher_fills_the_basket_and_waits_until_somebody_takes_a_fish()
    {
        var pier = QVGameManager.Instance!.City!.FishingZone_Get(First)!;
        Do("piers 1", "hire Fisher 2", "train Fisher 6");
        int room = pier.FishBasket_Get()!.Util_GetTotalPointCount();
        Comes(() => Saved == room, 400);
        // The count must stand still at room, so he gets time in which he could catch one too
        // many.
        Play(30);
        Assert.Equal(room, Saved);
        Assert.Null(Stock.Util_FindBest_FishingPoint_Fishing(default));

        var fish = pier.FishBasket_TryToPopup()!;
        // Popping up the fish leaves the record to the caller, so its entry goes by the same
        // EntityID.
        CityRecord.StockFishProduce.FishingBasket_Remove(First, fish.EntityID, true);
        fish.DestroySelf();
        // He stands there, but makes way for the player.
        Assert.True(pier.FishingPoint!.Occupier_IsOccupiedByStaff(QVStaffPointType.Working));
        Assert.Same(pier.FishingPoint, Stock.Util_FindBest_FishingPoint_Fishing(default));
        // One place is free now, and he has to fill just that one.
        Play(30);
        Assert.Equal(room, Saved);
    }

    [Fact]
    public void Who_was_hired_for_some_hours_goes_home_from_a_full_basket_too()
    {
        var pier = Hub.City!.FishingZone_Get(First)!;
        Do("piers 1", "hire Fisher 1 hours");
        Comes(() => pier.FishingPoint!.Occupier_IsOccupiedByStaff(QVStaffPointType.Working), 90);
        // Fills the basket by hand until it refuses a fish; each needs an ID of its own.
        while (pier.FishBasket_TryToCatch(QVFarmProduceType.QVType.Fish_Salmon, Saves.ID.GetNextCommonID(), default, 0, 0)) { }
        Play(30);
        Do("expire");
        Play(10);
        Assert.False(pier.FishingPoint!.Occupier_IsOccupiedByStaff(QVStaffPointType.Working));
    }

    [Fact]
    public void He_makes_way_for_the_player_who_comes_up_behind_him()
    {
        var spot = Hub.City!.FishingZone_Get(First)!.FishingPoint!;
        Do("piers 1", "hire Fisher 1", "task 103");
        Comes(() => spot.Occupier_IsOccupiedByStaff(QVStaffPointType.Working), 90);
        ReadGreetings();
        Do("face FishingPoint 2.4");
        // Standing near does not drive him off; the key below does.
        Frames(60);
        Assert.True(spot.Occupier_IsOccupiedByStaff(QVStaffPointType.Working));
        Input.Send(InputEvent.Key("E", true));
        Frames(5);
        Input.Send(InputEvent.Key("E", false));
        Frames(30);
        Assert.Equal((true, false), (spot.Occupier_IsOccupiedByPlayer(), spot.Occupier_IsOccupiedByStaff(QVStaffPointType.Working)));
    }
}
