/*
 * Lays out six cards on one screen, each filled with one family of interface controls in several
 * states. Build prepares the services, the event system and the screen, then gives each card
 * method an inner room to fill. Most settings are made while the controls are created. Badges,
 * prices, stars and choices are set through Tweens.Later with a delay of zero instead of directly
 * in the building method.
 */
using System.Numerics;
using Engine;
using Method = Game.QVPurchaseMethodType.QVType;
using Page = Game.QVTabMenuItemType;

namespace Game;

/// <summary>Every control in every state, a card for each kind.</summary>
static class ControlsGallery
{
    public const string Scene = "gallery_controls";

    public static void Build()
    {
        SceneStart.BuildServices();
        ShapeGallery.Build();
        new SceneObject("Events").Add<EventSystem>();
        var screen = new SceneObject("Screen").Screen(Look.Hud, needsPointer: true);
        // The order here is the order on screen, left to right and then down. The method's name
        // becomes part of the card's name, so renaming a method renames its card.
        Action<SceneObject>[] cards = [Buttons, Prices, Tabs, Bars, Counters, Rows];
        for (int i = 0; i < cards.Length; i++)
        {
            // The remainder gives the column, at X -350 or 350, and the whole-number division
            // gives the row, at Y 348, 0 or -348. Card 3 lands at (350, 0).
            var card = screen.Panel("Card " + cards[i].Method.Name, Look.Middle, new((i % 2 - 0.5f) * 700, (1 - i / 2) * 348), new(680, 330));
            cards[i](card.Over("Room", 30, 26, 30, 26));
        }
    }

    static void Buttons(SceneObject room)
    {
        // Shades and names are matched by index, so both arrays must keep the same order and
        // length.
        Shade[] shades = [Look.Go, Look.Buy, Look.Tell, Look.Back, Look.Warn, Look.Post];
        string[] names = ["Go", "Buy", "Tell", "Back", "Warn", "Post"];
        // Three buttons a row, 210 apart, with 92 between rows: button 4, "Warn", lies at (210,
        // -92).
        for (int i = 0; i < shades.Length; i++)
            room.Button(names[i], shades[i], Look.TopLeft, new(i % 3 * 210, i / 3 * -92), new(196, 80), fontSize: 34).MainTitle = names[i];
        room.Button("Off", Look.Go, Look.BottomLeft, default, new(196, 80), "TextUPGRADE").SetEnabled(false);
        var phone = room.Button("Phone", Look.Back, Look.Bottom, new(-20, 0), new(84), icon: Icons.Of(Icons.Sign.Phone));
        room.RepeatingButton("Repeating", Look.Tell, Look.BottomRight, new(-110, 0), new(84), icon: Icons.Plus).ForKey("First hand", restsWhilePointing: false);
        room.CloseButton();
        // Only the calls on the phone's badge wait; the button itself is made at once and captured
        // here.
        Tweens.Later(room, 0, () =>
        {
            phone.SetBadgeCount(12);
            phone.ShowBadge(true);
        });
    }

    static void Prices(SceneObject room)
    {
        var cheap = room.PriceButton("Cheap", Look.TopLeft, new(0, 10), new(290, 80));
        var dear = room.PriceButton("Dear", Look.TopRight, new(0, 10), new(290, 80));
        var energy = room.PriceButton("Energy", Look.Left, new(0, 18), new(290, 80));
        // The wallet is filled before the prices are shown, so they meet known amounts: 120 money
        // covers 25 but not 1250, and 8 energy does not cover 12. These are the game's own wallet
        // values, not copies.
        Tweens.Later(room, 0, () =>
        {
            (Wallet.Money, Wallet.Energy) = (120, 8);
            cheap.ShowPrice(new(Method.ByMoney, 25), 3);
            dear.ShowPrice(new(Method.ByMoney, 1250));
            energy.ShowPrice(new(Method.ByEnergy, 12));
        });
        var video = room.VideoButton("Video", Look.Right, new(0, 18), new(290, 80));
        video.Description1 = "x1";
        room.Locked("_rootLocked", Look.Bottom, default, new(620, 70)).SetParamString(5);
    }

    static void Tabs(SceneObject room)
    {
        // The active item is chosen by its position, so 1 means Play_Manage, while locks, badges
        // and upgrade texts are addressed by page. Reordering the pages moves only the selection.
        var main = room.Tabs("Main", Look.Top, new(0, -14), new(620, 92), Page.Play_Store, Page.Play_Manage, Page.Play_Staff, Page.Play_Bank);
        main.SetActiveMenuItem(1, withChangeEffect: false);
        main.LockTabMenuItem(Page.Play_Bank, true);
        room.Tabs("Sub", Look.Middle, new(0, -24), new(620, 64), Page.Play_Store_FarmSource, Page.Play_Store_Furniture, Page.Play_Store_Decorator)
            .SetActiveMenuItem(0, withChangeEffect: false);
        // No item is made active here, which leaves the row in its resting state.
        room.Tabs("Resting", Look.Bottom, default, new(620, 64), Page.Play_Manage_License, Page.Play_Manage_MenuPrice, Page.Play_Manage_StoreExpansion);
        Tweens.Later(room, 0, () =>
        {
            main.GetTabMenuItem(Page.Play_Store)!.SetBadgeCount(3);
            main.ShowTabMenuItemBadge(Page.Play_Store, true);
            main.ShowTabMenuItemUpgradeText(Page.Play_Staff, true);
        });
    }

    static void Bars(SceneObject room)
    {
        room.Bar("Bar", Look.Go, Look.TopLeft, default, new(300, 40)).SetValue(0.65f, true);
        // A bar with two values, the second ahead of the first. The text is set by hand and does
        // not follow the value; "4 / 10" merely agrees with 0.4.
        var ahead = room.MaskBar("Ahead", Look.Go, Look.TopRight, default, new(300, 40), Look.Buy);
        ahead.SetValue(0.4f, true);
        ahead.SetSecondValue(0.7f, true);
        ahead.ShowCustomText1 = true;
        ahead.SetCustomText("4 / 10");
        // Reading the enum gives every fill type a bar, including types added later.
        QVPfUIProgressBarMaskFill._QVProgressBarType[] ways = [.. Enum.GetValues<QVPfUIProgressBarMaskFill._QVProgressBarType>()];
        for (int i = 0; i < ways.Length; i++)
        {
            // The shape goes by position in the enum: the first two bars are wide, the rest
            // upright. A new value placed at the front would shift which types get the wide form.
            var bar = room.MaskBar(ways[i].ToString(), Look.Tell, Look.TopLeft, new(i * 158, -62), i < 2 ? new(140, 40) : new(40, 120));
            bar._barType = ways[i];
            // The value comes after the type, so it is applied to a bar that already has its final
            // way of filling.
            bar.SetValue(0.7f, false);
        }
        var stars = room.Stars("Stars", Look.BottomLeft, default, 84);
        Tweens.Later(room, 0, () => stars.ShowProgress(3.5f, 0.3f));
        room.Slider("Slider", Look.BottomRight, default, 180).Value = 0.4f;
    }

    static void Counters(SceneObject room)
    {
        // Money carries the amount whatever the method is, so energy and gems are set through it
        // as well.
        room.Counter("Money", Look.TopLeft, new(10, 0), 290, Method.ByMoney, hasPlus: true).Money = 1234567;
        room.Counter("Energy", Look.TopRight, default, 250, Method.ByEnergy).Money = 42;
        room.Counter("Gem", Look.Left, new(10, 10), 250, Method.ByGem).Money = 7;
        // Nothing switches this one on: it shows the state a new toggle has, and only its
        // neighbour is changed.
        room.Toggle("On", Look.Right, new(-150, 10));
        room.Toggle("Off", Look.Right, new(0, 10)).ToggleOn = false;
        var grid = room.Area("Grid", Look.Bottom, default, new(620, 80)).Add<QVUILayoutGrid>(it => (it._sizeOfItem, it._countPerLine) = (new(72), 7));
        // Dishes without an icon are left out. Seven are taken because the grid holds seven in a
        // line, which keeps them in one row.
        foreach (var dish in Enum.GetValues<QVMenuType.QVType>().Where(static dish => Icons.Of(dish) is not null).Take(7))
            grid.Object.Card("Cell", Look.Middle, default, new(72), 16).Icon("Dish", Look.Middle, default, 60, Icons.Of(dish));
    }

    static void Rows(SceneObject room)
    {
        // The reserved 190 keeps the right end free for the button below, which needs 170 plus its
        // margin of 16.
        var (card, picture, title, line) = room.PictureRow("Row", Look.Top, default, new(620, 120), reserved: 190);
        picture.Show(Icons.Of(QVMenuType.QVType.Bread));
        title.Key("Menu_Bread");
        line.Key("Machine_Drag");
        card.Button("Buy", Look.Go, Look.Right, new(-16, 0), new(170, 76), "Common_Buy");

        room.CheckButton("Checked", Look.Left, new(0, -26), new(300, 62)).SetButtonText("Music");
        room.CheckButton("Unchecked", Look.Right, new(0, -26), new(300, 62)).SetButtonText("Sounds");
        var size = new Vector2(180, 62);
        // The template must be registered before Choices is given its name. Both receive the same
        // size, so the buttons fit the places laid out for them.
        Templates.Register("gallery choice", root => Widgets.Choice(root, size));
        var group = room.Choices("Group", Look.Bottom, new(0, -8), new(620, 78), size, "gallery choice");
        Tweens.Later(room, 0, () =>
        {
            // No name is given, so the search order decides which button is found; "Checked" is
            // made before "Unchecked" for that reason.
            room.GetBelow<QVPfUICheckButton>()!.SetChecked(true);
            // The count comes first because texts and selection address buttons by index. Index 1
            // selects "No. 2".
            group.SetTotalRadioButtonCount(3, showPlusButton: false);
            for (int i = 0; i < 3; i++) group.SetRadioButtonText(i, $"No. {i + 1}");
            group.SetSelectedButtonIndex(1, withEffect: false);
        });
    }
}
