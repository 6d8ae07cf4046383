using Engine;
using static Game.Shortcuts;

namespace Game.Tests;

public sealed class FisherTests : GameTest
{
    const QVInteractableType.QVType First = QVInteractableType.QVType.FishingZone_1;

    public FisherTests() : base(withServices: false)
    {
        GameContent.Register();
        Scenes.Load(GameContent.FirstScene);
        Frames(300);
    }

    static int Saved => CityRecord.StockFishProduce.FishingBasket_GetCount(First);

    [Fact]
    public void A_fisher_fills_the_basket_and_waits_until_somebody_takes_a_fish()
    {
        var pier = QVGameManager.Instance!.City!.FishingZone_Get(First)!;
        Script.Parse(["0 piers 1", "0 hire Fisher 2", "0 train Fisher 6"]).Play();
        int room = pier.FishBasket_Get()!.Util_GetTotalPointCount();
        for (int seconds = 0; Saved < room && seconds < 400; seconds++) Frames(20, 1 / 20f);
        Assert.Equal(room, Saved);
        Frames(600, 1 / 20f);
        Assert.Equal(room, Saved);
        Assert.Null(Stock.Util_FindBest_FishingPoint_Fishing(default));

        var fish = pier.FishBasket_TryToPopup()!;
        CityRecord.StockFishProduce.FishingBasket_Remove(First, fish.EntityID, true);
        fish.DestroySelf();
        // He stands there, but makes way for the player.
        Assert.True(pier.FishingPoint!.Occupier_IsOccupiedByStaff(QVStaffPointType.Working));
        Assert.Same(pier.FishingPoint, Stock.Util_FindBest_FishingPoint_Fishing(default));
        Frames(600, 1 / 20f);
        Assert.Equal(room, Saved);
    }

    [Fact]
    public void Who_was_hired_for_some_hours_goes_home_from_a_full_basket_too()
    {
        var pier = Hub.City!.FishingZone_Get(First)!;
        Script.Parse(["0 piers 1", "0 hire Fisher 1 hours"]).Play();
        for (int seconds = 0; !pier.FishingPoint!.Occupier_IsOccupiedByStaff(QVStaffPointType.Working) && seconds < 90; seconds++) Frames(20, 1 / 20f);
        while (pier.FishBasket_TryToCatch(QVFarmProduceType.QVType.Fish_Salmon, Saves.ID.GetNextCommonID(), default, 0, 0)) { }
        Frames(600, 1 / 20f);
        Script.Parse(["0 expire"]).Play();
        Frames(200, 1 / 20f);
        Assert.False(pier.FishingPoint.Occupier_IsOccupiedByStaff(QVStaffPointType.Working));
    }

    [Fact]
    public void He_makes_way_for_the_player_who_comes_up_behind_him()
    {
        Buttons.Bind();
        var spot = Hub.City!.FishingZone_Get(First)!.FishingPoint!;
        Script.Parse(["0 piers 1", "0 hire Fisher 1", "0 task 103"]).Play();
        for (int seconds = 0; !spot.Occupier_IsOccupiedByStaff(QVStaffPointType.Working) && seconds < 90; seconds++) Frames(20, 1 / 20f);
        Scenes.Find<QVPfUIInitialIntroductionScreen>()?.Object.SetActive(false);
        Scenes.Find<QVPfCharacterPlayer>()!.EnableInputSimulator(true);
        Script.Parse(["0 face FishingPoint 2.4"]).Play();
        Frames(60);
        Assert.True(spot.Occupier_IsOccupiedByStaff(QVStaffPointType.Working));
        Input.Send(InputEvent.Key("E", true));
        Frames(5);
        Input.Send(InputEvent.Key("E", false));
        Frames(30);
        Assert.Equal((true, false), (spot.Occupier_IsOccupiedByPlayer(), spot.Occupier_IsOccupiedByStaff(QVStaffPointType.Working)));
    }
}
