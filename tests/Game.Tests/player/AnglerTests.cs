/*
 * Plays the fishing at the pier by key and pointer and compares the saved catch and the saved
 * casts of the net. The constructor already takes the player to the fishing point, so a test
 * begins with the rod at hand and has to press Escape if it wants him elsewhere. E works the rod
 * and R the net, and a script line with bite comes before the pull that is to succeed.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>The player at his pier, with rod and net.</summary>
public sealed class AnglerTests : YardTest
{
    static readonly QVEntityTypeContainer pier = QVInteractableType.QVType.FishingZone_1, net = new(QVFishingToolType.QVType.FishingNet_Normal);

    /// <summary>
    /// Read from the saves at each use, so a test that compares has to keep the earlier number
    /// itself.
    /// </summary>
    static int Fish => CityRecord.StockFishProduce.FishingBasket_GetCount(pier);
    static int Casts => Saves.GlobalItems.FishingNet_GetPurchasedCount(net);

    public AnglerTests() : base("gallery_fishing")
    {
        Frames(5);
        Press("E", 1, "face FishingPoint 1.5");
    }

    /// <summary>
    /// The key goes up at 0.5, so the seconds count from its release: 2 plays 2.5 in all. The first
    /// line of the script runs 0.4 s before the key.
    /// </summary>
    void Press(string key, double seconds, string first = "focus on") => Play(seconds + 0.5, 60, $"0 {first}\n0.4 key {key} down\n0.5 key {key} up");

    [Fact]
    public void The_rod_catches_one_fish_when_it_is_pulled_in_time_and_the_net_costs_one_cast()
    {
        int casts = Casts;
        // He looks over the water.
        Assert.True(VirtualCamera.Live!.Object.Forward.X < -0.9f);
        Press("E", 2);
        // Nothing has bitten yet.
        Press("E", 0.5);
        // The same key that cast the rod now pulls it. The rod leaves the casts of the net as they
        // were.
        Press("E", 4, "bite");
        Assert.Equal((1, casts), (Fish, Casts));
        // The key with which he fishes puts the fish away, and casts again only when it is pressed again.
        Assert.NotNull(Scenes.Find<QVPfUICaughtFishList>());
        Press("E", 1);
        Assert.Null(Scenes.Find<QVPfUICaughtFishList>());
        Assert.True(Scenes.Find<QVPfUIActionMenusForFishing>()!._btnCastFishingRod!.GetEnabled());

        Press("R", 2.5);
        Play(5, 60, "0 bite");
        // One fish is from the rod, so the net brought four or five.
        Assert.InRange(Fish, 5, 6);
        Assert.Equal(casts - 1, Casts);
        Play(1, 60, "0 pointer 0 down 960 400\n0.1 pointer 0 up 960 400");
        Assert.Null(Scenes.Find<QVPfUICaughtFishList>());
    }

    /// <summary>From the mat, in metres.</summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(-0.5f, 1, 1.55f)]   // the rod that leans there
    [InlineData(-3, 0, 0.5f)]   // the water
    public void Whoever_looks_about_on_the_pier_can_fish_there(float x, float y, float z)
    {
        // The constructor left him fishing; he has to stop before the pier can be aimed at again.
        Press("Escape", 1);
        var spot = QVGameManager.Instance!.City!.FishingZone_Get(QVInteractableType.QVType.FishingZone_1)!.FishingPoint!;
        var eye = Camera.Main!.Object;
        eye.Position = spot.Position + new Vector3(2.4f, 1.65f, 0.6f);
        eye.Rotation = Maths.LookRotation(spot.Position + new Vector3(x, y, z) - eye.Position);
        Assert.Same(spot, QVPfUIAim.FindAt(new(960, 540), QVPfUIAim.EverythingAimable, []));
    }

    [Fact]
    public void Who_has_no_cast_of_the_net_left_buys_some_and_throws_it_again()
    {
        // Takes away as many casts as there are, which leaves none.
        Saves.GlobalItems.FishingNet_ConsumePurchasedCount(net, Casts, false);
        Wallet.ChangeMoney(100);
        float money = Wallet.Money;
        // Instead of the throw he gets an offer, and buys from it.
        Press("R", 1);
        Assert.NotNull(Scenes.Find<QVPfUIQueryBuyFishingNetPass>());
        Press("Return", 1);
        // One purchase gives three casts, and the offer stays open after it.
        Assert.Equal(3, Casts);
        Assert.True(Wallet.Money < money);
        // While the offer is open nothing is thrown behind it.
        Press("R", 1);
        Press("E", 1);
        // Had E cast the rod behind the offer, this button would be disabled now.
        Assert.True(Scenes.Find<QVPfUIActionMenusForFishing>()!._btnCastFishingRod!.GetEnabled());
        Press("Escape", 1);
        Assert.Equal("x3", Scenes.Find<QVPfUIActionMenusForFishing>()!._btnCastFishingNet!.Description1);
        Press("R", 2.5);
        Play(5, 60, "0 bite");
        Assert.Equal(2, Casts);
        Assert.InRange(Fish, 4, 5);
    }

    [Fact]
    public void Who_buys_nets_until_his_money_is_gone_sees_how_many_he_has()
    {
        Saves.GlobalItems.FishingNet_ConsumePurchasedCount(net, Casts, false);
        Wallet.Money = 100;
        Press("R", 1);
        // Buys until the offer closes by itself; the limit of 20 keeps a dialog that never closes
        // from hanging the test.
        for (int i = 0; i < 20 && Scenes.Find<QVPfUIQueryBuyFishingNetPass>() is not null; i++) Press("Return", 1);
        Assert.Null(Scenes.Find<QVPfUIQueryBuyFishingNetPass>());
        Assert.True(Casts > 0);
        // Compared with the saved count, not a fixed number, so the test does not depend on the
        // price.
        Assert.Equal($"x{Casts}", Scenes.Find<QVPfUIActionMenusForFishing>()!._btnCastFishingNet!.Description1);
    }

    [Fact]
    public void Who_leaves_in_the_middle_of_a_cast_has_caught_nothing_and_can_cast_again()
    {
        Press("E", 2);
        // Pulls at a bite but leaves about half a second later, before the catch is done.
        Press("E", 0.5, "bite");
        Press("Escape", 6);
        Assert.Equal((0, false, Player.GetCharacterCamera()), (Fish, Player.IsOccupyingSomething(), VirtualCamera.Live));
        // Leaving took him out of the fishing place, so he has to enter it again as the
        // constructor did.
        Press("E", 1, "face FishingPoint 1.5");
        Press("E", 2);
        Press("E", 4, "bite");
        // Exactly one: the catch he broke off has not been added later.
        Assert.Equal(1, Fish);
    }
}
