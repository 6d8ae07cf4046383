/*
 * Runs the whole game to check what the player is told before a purchase and which window gets a
 * key press. The constructor registers the content, loads the first scene and waits 300 frames, so
 * that the tests find a city with stock, piers and windows. They change it by script or by direct
 * calls and then read lists, texts or counters.
 */
using Engine;
using static Game.Shortcuts;

namespace Game.Tests;

/// <summary>What the player is told before he pays, and what his keys mean meanwhile, in the running city.</summary>
public sealed class AskedTests : GameTest
{
    public AskedTests() : base(withServices: false)
    {
        GameContent.Register();
        Scenes.Load(GameContent.FirstScene);
        Frames(300);
    }

    [Fact]
    public void A_recipe_names_all_that_the_store_has_to_get_for_it()
    {
        QVEntityTypeContainer egg = QVMenuType.QVType.FriedEgg, pan = QVInteractableType.QVType.Cooker_Pan;
        Assert.Empty(Stock.ListMissingFor(QVMenuType.QVType.Bread));
        // The list is compared in order: land first, then the cage, the animal and at last the
        // cooker.
        Assert.Equal([QVInteractableType.QVType.FarmZone_1, QVInteractableType.QVType.FarmField_CageChicken, QVFarmSourceType.QVType.Animal_Chicken, pan], Stock.ListMissingFor(egg));
        // A pen with hens settles land, cage and animal at once, even at a growth of 0.1. The pan
        // remains.
        var pen = FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageChicken, CityPlan.FarmZone(3), QVFarmSourceType.QVType.Animal_Chicken, 2, growth: 0.1f, water: 9);
        Assert.Equal([pan], Stock.ListMissingFor(egg));
        Script.Parse(["0 buy Cooker_Pan 1", "0 deliver"]).Play();
        Frames(5);
        Assert.Empty(Stock.ListMissingFor(egg));
        // For fish the missing thing is the pier's land.
        Assert.Equal([QVInteractableType.QVType.FishingZone_1], Stock.ListMissingFor(QVFarmProduceType.QVType.Fish_Random));
    }

    [Fact]
    public void Who_buys_nets_hears_that_no_basket_has_room()
    {
        Script.Parse(["0 piers 2"]).Play();
        var dialog = Pool.PopupObject<QVPfUIQueryBuyFishingNetPass>(QVObjectPoolItemType.QVPfUIQueryBuyFishingNetPass, null)!;
        dialog.ShowDialogBox(true, static (_, _) => { });
        string described = Text();
        // With two piers the text must stay the same until both baskets are full. The check at the
        // start of the second round proves that one full basket is not enough.
        foreach (var type in Hub.City!.FishingZone_GetAllTypes().Take(2))
        {
            Assert.Equal(described, Text());
            var pier = Hub.City.FishingZone_Get(type)!;
            // TryToCatch returns false once the basket is full, which ends the loop.
            while (pier.FishBasket_TryToCatch(QVFarmProduceType.QVType.Fish_SeaBream, Saves.ID.GetNextCommonID(), default, 0, 0)) { }
            Frames(70);
        }
        Assert.NotEqual(described, Text());

        // Reads the label anew at each call, since the dialog rewrites it while it is open.
        string Text() => dialog._textDescParam!.Object.Get<Label>()!.Text;
    }

    [Fact]
    public void The_key_that_closes_the_store_belongs_to_the_till_while_a_guest_pays()
    {
        // Both actions share one key, so the window in front has to decide who gets the press.
        Input.Bind("Close store", "Return");
        Input.Bind("Till confirm", "Return");
        Scenes.Find<QVPfUIInitialIntroductionScreen>()?.Object.SetActive(false);
        int closed = 0;
        var close = Pool.PopupObject<QVPfUIQueryCloseStore>(QVObjectPoolItemType.QVPfUIQueryCloseStore, null)!;
        close.OnButtonCloseStore = () => closed++;
        close.ShowDialogBox();
        var till = Pool.PopupObject<QVPfUICheckoutCard>(QVObjectPoolItemType.QVPfUICheckoutCard, null)!;
        // The till opens above the waiting dialog. While it is up, a press must not reach the
        // close button.
        till.StartCheckout(null, null, default);
        Frames(90);
        Press();
        Assert.Equal(0, closed);
        till.DestroySelf();
        Frames(5);
        // With the till back in the pool, the same key closes the store, once.
        Press();
        Assert.Equal(1, closed);

        static void Press()
        {
            Input.Send(InputEvent.Key("Return", true));
            Frames(1);
            Input.Send(InputEvent.Key("Return", false));
            Frames(5);
        }
    }
}
