/*
 * Builds the postcard window that SpotCard runs. All postcards are laid over each other in one
 * picture, each with its own greeting, and SpotCard.Show leaves one pair active. The card and its
 * button hang below one pivot, so that moving the pivot slides them together, while the dimmed
 * ground stays.
 */
using Engine;

namespace Game;

static partial class Screens
{
    /// <summary>Two places, something to eat or to see, and two who send their greetings.</summary>
    sealed record Postcard(string Greeting, Sprite? Far, Sprite? Near, Sprite? Beside, QVStaffType.QVKind First, QVStaffType.QVKind Second);

    /// <summary>
    /// The order here is the order of the turns. SpotCard takes the turn modulo the count: with
    /// three cards, turn 7 shows index 1, the farm.
    /// </summary>
    static IEnumerable<Postcard> Postcards() =>
    [
        new("Spot_Greeting", Icons.Of(Icons.Sign.City), Icons.Of(Icons.Sign.Store5), Icons.Of(QVMenuType.QVType.Bread), QVStaffType.QVKind.Server, QVStaffType.QVKind.Chef),
        new("Spot_GreetingFarm", Icons.Of(Icons.Sign.FarmZone), Icons.Of(QVInteractableType.QVType.FarmField_CageCow), Icons.Of(QVInteractableType.QVType.FarmSilo_Silo),
            QVStaffType.QVKind.Farmer, QVStaffType.QVKind.RanchKeeper),
        new("Spot_GreetingPier", Icons.Of(Icons.Sign.TableZone), Icons.Of(Icons.Sign.FishingZone), Icons.Of(Icons.Sign.CollectFish),
            QVStaffType.QVKind.Cashier, QVStaffType.QVKind.Fisher),
    ];

    /// <summary>A postcard with a greeting, and the gift beside it.</summary>
    static void Spot(SceneObject root)
    {
        root.Screen(Look.Spot, needsPointer: true);
        // SpotCard looks for the Fade on its own object when it leaves, so it belongs on root.
        root.Add<Fade>();
        root.Over("Dim").Fill(Look.Dim, isTouchable: true);
        // This offset is where the card comes to rest: SpotCard reads it as the goal and starts
        // below it.
        var pivot = root.Area("_pivotMove", Look.Middle, new(0, 50), new(1080, 720));
        var card = pivot.Panel("Card", Look.Middle, default, new(1080, 720), 20);

        var picture = card.Area("Picture", Look.Top, new(0, -30), new(1020, 440));
        picture.Plate(new(0x8fd6ff, 0xe9f8ff, 0xd6c6a8), 14, 0);
        // The hills are larger than the picture and must be cut at its edge. The far one reaches
        // from -750 to 250 across, but the picture begins at -510.
        picture.Add<RectangleMask>();
        // A radius of 55 is half of the size 110, which makes the square a disc.
        picture.Area("Sun", Look.TopRight, new(-190, -46), new(110))
            .Add<Image>(sun => (sun.Colour, sun.Radius, sun.Softness) = (Colour.Of(0xfff2a8), 55, 16));
        picture.Area("Far hill", Look.Bottom, new(-250, -240), new(1000, 440)).Plate(new(0xa9dd8a, 0x8cc96f, 0), 220);
        picture.Area("Near hill", Look.Bottom, new(260, -280), new(1200, 470)).Plate(new(0x8fd06a, 0x6fb552, 0), 235);
        // ToArray builds the views once, here; the bare query would build them again at each pass.
        var fronts = Postcards().Select(postcard =>
        {
            var view = picture.Over("View");
            view.Icon("Far", Look.Bottom, new(-340, 40), 260, postcard.Far);
            view.Icon("Near", Look.Bottom, new(20, -6), 400, postcard.Near);
            view.Icon("Beside", Look.Bottom, new(330, 14), 170, postcard.Beside);
            view.Icon("First", Look.Bottom, new(-190, 0), 120, Icons.Of(postcard.First));
            view.Icon("Second", Look.Bottom, new(232, 10), 130, Icons.Of(postcard.Second));
            // The greeting hangs on the card, below the picture and outside its mask. Hiding the
            // view does not hide it, so both are handed on as a pair.
            return (view, card.Write("Greeting", Look.BottomLeft, new(50, 34), new(740, 190), 44, Look.Ink).Wrapped().Key(postcard.Greeting).Object);
        }).ToArray();

        var stamp = card.Area("Stamp", Look.TopRight, new(-52, -52), new(116, 136));
        stamp.Plate(new(0xffffff, 0xfff3dc, 0xe0503c), 8, 6);
        stamp.Icon("Star", Look.Middle, default, 84, Icons.Of(Icons.Sign.Star));
        stamp.LocalEuler = new(0, 0, 4);

        // Stays without a sprite here; SpotCard.Show puts the gift in.
        var icon = card.Icon("_iconGift", Look.BottomRight, new(-70, 48), 160);
        // Without a gift there is nothing to thank for, and SpotCard.Show changes this text to
        // Common_Close.
        var thank = pivot.Button("_btnClose", Look.Go, Look.Bottom, new(0, -126), new(420, 104), "Spot_Thank", fontSize: 42).ForBackKey().ForAnyHand();
        root.Add<SpotCard>(spot => (spot._pivotMove, spot._fronts, spot._iconGift, spot._btnClose) = (pivot, fronts, icon, thank));
    }
}
