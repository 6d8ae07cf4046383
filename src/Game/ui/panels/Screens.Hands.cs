/*
 * Builds the buttons for hands, placing and fishing, and the small panels that go with them.
 * ActionButtons and FishingButtons make their own root under the player and return the component
 * that runs them; the other builders fill a root that they are given. Buttons are made first, get
 * their keys through ForKey or ForBackKey, and are then put into the fields of the component.
 * Offsets count from the named corner to the same corner of the element.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What the player sees of his hands: the buttons for what they can do, and what the thing before him is.</summary>
static partial class Screens
{
    // Each kind of button keeps its place, the first hand nearest to the middle.
    const float HandSize = 152, OtherSize = 120, HandStep = 136;

    public static QVPfUIActionMenusForExplorer ActionButtons(SceneObject player)
    {
        var root = new SceneObject("_uiActionMenusForExplore", player).Screen(Look.Actions).KeepsSides();
        var pivot = root.Over("_pivot");
        // Both menus lie over the whole pivot and use the same corner and some of the same keys,
        // for instance the first hand for picking and for installing.
        var (normal, placing) = (pivot.Over("_rootNormalMenu"), pivot.Over("_rootInstallFurnitureMenu"));
        QVPfUISimpleContinuousButton Hand(SceneObject menu, string name, Shade shade, int place, Sprite? icon = null)
        {
            bool isFirst = place == 0;
            // Place 4 ends 28 from the right side and each lower place 136 further in, so place 1
            // ends at -436. With a width of 120 that leaves gaps of 16. Place 0 is larger and has
            // its own spot at -588, 32 beside the next.
            var button = menu.RepeatingButton(name, shade, Look.BottomRight, new(isFirst ? -588 : -28 - (4 - place) * HandStep, 28),
                new(isFirst ? HandSize : OtherSize), icon: icon ?? Icons.Of(Icons.Sign.Hand));
            // It is of the repeating kind, but starts with the repeating switched off.
            button._enableContinuousClick = false;
            return button;
        }

        var pick = Hand(normal, "_btnPick", Look.Go, 0).ForKey("First hand");
        pick._showEffectOnDisableClick = false;
        // The fade sits on the pivot, which carries shadow, faces and key cap, so all of them fade
        // as one.
        var fade = pick._pivot!.Add<Fade>();
        var turns = (Left: Hand(placing, "_btnFurnitureRotateCounterClockwise", Look.Tell, 1, Icons.TurnLeft).ForKey("Turn left"),
            Right: Hand(placing, "_btnFurnitureRotateClockwise", Look.Tell, 2, Icons.TurnRight).ForKey("Turn right"));
        var cancel = Hand(placing, "_btnFurnitureCancel", Look.Back, 4, Icons.Cross);
        // On a pale button only the title is made dark by itself. The icon has to be coloured
        // here, and likewise on the other buttons in this shade.
        cancel._icon!.Colour = Look.Ink;
        // Named only draws the key cap and ForBackKey only listens. ForKey does both at once.
        cancel.Named("Back").ForBackKey();
        return root.Add<QVPfUIActionMenusForExplorer>(it =>
        {
            (it._pivot, it._parentTutorialHand, it._rootNormalMenu, it._rootInstallFurnitureMenu) = (pivot, pivot.Over("_parentTutorialHand"), normal, placing);
            (it._btnPick, it._fadePick) = (pick, fade);
            (it._iconBoxOpen, it._iconBoxClose) = (Icons.BoxOpen, Icons.BoxClosed);
            it._btnSecondHand = Hand(normal, "_btnSecondHand", Look.Buy, 1).ForKey("Other hand");
            it._btnThirdHand = Hand(normal, "_btnThirdHand", Look.Warn, 2).ForKey("Other hand");
            it._btnOpenClose = Hand(normal, "_btnOpenClose", Look.Tell, 3, Icons.BoxOpen).ForKey("Open or close");
            it._btnDrop = Hand(normal, "_btnDrop", Look.Back, 4, Icons.PutDown).ForKey("Drop");
            it._btnDrop._icon!.Colour = Look.Ink;
            // While he places something, the held mouse may install it too; no other button here
            // takes that.
            it._btnFurnitureInstall = Hand(placing, "_btnFurnitureInstall", Look.Go, 0, Icons.Tick).ForKey("First hand", takesHeldMouse: true);
            (it._btnFurnitureRotateCounterClockwise, it._btnFurnitureRotateClockwise) = turns;
            it._btnFurnitureSell = Hand(placing, "_btnFurnitureSell", Look.Buy, 3, Icons.Of(QVPurchaseMethodType.QVType.ByMoney)).ForKey("Sell");
            it._btnFurnitureCancel = cancel;
            // What he places is in the lower half of the screen, so its buttons stand in a column at the edge. The one for selling comes only with
            // what has stood somewhere: it stays beside them.
            QVPfUISimpleButton[] column = [cancel, turns.Right, turns.Left, it._btnFurnitureInstall];
            // The column is listed from the bottom up, cancel in the corner and install on top.
            // This replaces the offsets that Hand gave them. Their lower edges are at 28, 164, 300
            // and 436.
            for (int place = 0; place < column.Length; place++)
            {
                var button = column[place].Object.Rectangle!;
                // A button has its pivot in its middle, so half its size is added, to the left and
                // upwards. Cancel with 120 gets (-88, 88) and install with 152 gets (-104, 512);
                // both end 28 from the side.
                button.Offset = new Vector2(-28, 28 + place * HandStep) + (Look.Middle - Look.BottomRight) * button.Size;
            }
        });
    }

    /// <summary>Rod and net in the place of the hands, and the call to pull while a fish bites.</summary>
    public static QVPfUIActionMenusForFishing FishingButtons(SceneObject player)
    {
        var root = new SceneObject("_uiActionMenusForFishing", player).Screen(Look.Actions).KeepsSides();
        var pivot = root.Over("_pivot");
        // Both tools have the full size of a hand. Their keys go on working while the mouse is
        // free, unlike those of the hands.
        QVPfUISimpleButton Tool(string name, Shade shade, float x, QVFishingToolType.QVType tool, string key) =>
            pivot.Button(name, shade, Look.BottomRight, new(x, 28), new(HandSize), icon: Icons.Of(tool)).ForKey(key, restsWhilePointing: false);
        var (rod, net) = (Tool("_btnCastFishingRod", Look.Go, -588, QVFishingToolType.QVType.FishingRod_Normal, "First hand"),
            Tool("_btnCastFishingNet", Look.Tell, -408, QVFishingToolType.QVType.FishingNet_Normal, "Other hand"));
        // Only the net has this second text, in the lower right corner of its face, outlined in
        // the edge colour of the button.
        net._textDescription1 = net._pivot!.Write("_textDescription1", Look.BottomRight, new(-14, 14), new(90, 44), 36, Look.White).Outlined(3, net._titleEdge);
        // A disc, 190 wide with a radius of 95. Its middle is 190 above that of the screen, so its
        // lower edge stays 95 above the reticle.
        var bite = pivot.Area("_rootForFishHitByRod", Look.Middle, new(0, 190), new(190));
        bite.Fill(Look.White.WithCover(0.9f), 95);
        // Only its shape: nobody knows yet what has bitten.
        bite.Icon("Icon", Look.Middle, default, 150, Icons.Of(new QVEntityTypeContainer(QVFarmProduceType.QVType.Fish_SeaBream))).Colour = Colour.Black.WithCover(0.5f);
        bite.SetActive(false);
        // The component holds the pulse and not the disc, and reaches the hidden object through
        // it. The pulse does not begin by itself.
        var pulse = bite.Add<ObstacleScaleByOffset>(it => (it._beginAtAwake, it._frameOffset) = (false, [new(new(0.18f), 0.22f)]));
        return root.Add<QVPfUIActionMenusForFishing>(it =>
            (it._pivot, it._btnCastFishingRod, it._btnCastFishingNet, it._rootForFishHitByRod) = (pivot, rod, net, pulse));
    }

    static void CaughtFishList(SceneObject root)
    {
        const int MostFish = 5;
        // The dialog is created before it belongs to an object, because Frame and the lines below
        // fill its fields. It is added to the root at the very end, when they are complete.
        var dialog = new QVPfUICaughtFishList();
        var (panel, _) = Frame(root, dialog, Look.Tell, "CaughtFish_Title", new(1060, 470));
        // The next cast waits.
        var exit = dialog._btnExit!.ForAnyHand().Object.Get<ActionKey>()!;
        (exit._takesAnyTouch, exit._deafFor) = (true, 0.4f);
        // Five cards of 180 take 900 of the 1000, which leaves 100 for the space between them.
        var grid = panel.Area("_layoutGrid", Look.Middle, new(0, -40), new(1000, 240));
        dialog._layoutGrid = grid.Add<QVUILayoutGrid>(it => (it._countPerLine, it._sizeOfItem, it._verticalAlignment) =
            (MostFish, new(180, 230), QVUILayoutGrid._QVLayoutVerticalAlign.Center));
        // All five cards are made ahead, so a catch of more kinds than MostFish would need more of
        // them and a wider panel.
        dialog._items = [.. Enumerable.Range(0, MostFish).Select(i =>
        {
            var card = grid.Card($"_items_{i}", Look.Middle, default, new(180, 230));
            var icon = card.Icon("_imgEntityIcon", Look.Top, new(0, -14), 150);
            var name = card.Write("_textEntityName", Look.Bottom, new(0, 12), new(160, 46), 30, Look.Ink).Object.Add<QVLocalizeWithParam>();
            return card.Add<QVPfUIEntityItemInList>(it => (it._imgEntityIcon, it._textEntityName) = (icon, name));
        })];
        root.Add(dialog, null);
    }

    static void QueryExitEntity(SceneObject root)
    {
        root.Screen(Look.Actions);
        var pivot = root.Over("_pivot");
        var slide = pivot.Over("_slide");
        // It hangs 140 from the right and 210 below the top, which leaves the corner itself free.
        var button = slide.Button("_btnExitFacility", Look.Back, Look.TopRight, new(-140, -210), new(230, 100), "Facility_Leave", Icons.Leave, fontSize: 34);
        button._icon!.Colour = Look.Ink;
        button.Named("Back").ForBackKey();
        root.Add<QVPfUIQueryExitEntity>(it => (it._pivot, it._slide, it._btnExitFacility) = (pivot, slide, button));
    }

    public static void WhatToDo(SceneObject root)
    {
        // The line to a target runs below it.
        root.Screen(Look.Markers + 1);
        // The component sits on the root and switches only this pivot off. On the pivot it would
        // switch itself off and no longer count its time.
        var pivot = root.Area("_pivot", Look.Bottom, new(0, 240), new(600, 60));
        // Frame and text are neighbours and not parent and child, because the component fades them
        // to different values: the frame to 0.75, the letters to 1.
        var frame = pivot.Over("_imgFrameBackground").Fill(Look.Ink, 30);
        var text = pivot.Over("_textWhatToDo", 28, 2, 28, 2).Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side) = (32, 18, Look.Middle));
        root.Add<QVPfUIWhatToDo>(it => (it._pivot, it._imgFrameBackground, it._textWhatToDo) = (pivot, frame, text));
    }

    static void ContainerBoxItemCount(SceneObject root)
    {
        // On the other side of the middle from the buttons.
        root.Screen(Look.Actions).KeepsSides();
        var panel = root.Panel("_pivot", Look.BottomLeft, new(420, 40), new(300, 84), 26);
        panel.Rectangle!.FollowsReading = true;
        var icon = panel.Icon("_imgIcon", Look.Left, new(8, 0), 68);
        // Both lines take the same place beside the icon, 300 - 82 - 16 = 202 wide, so only one of
        // them can be read at a time. The one with contents is handed over as a localizer, since
        // it takes values; the other is a plain label.
        Label Line(string name, string key) => panel.Over(name, 82, 4, 16, 4)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (28, 14, Look.Left, Look.Ink)).Wrapped(0.95f).Key(key);
        var (contents, empty) = (Line("_textContentsParam", "Box_Contents"), Line("_textNoItemInBox", "Box_Empty"));
        root.Add<QVPfUIContainerBoxItemCount>(it => (it._imgIcon, it._textContentsParam, it._textNoItemInBox) = (icon, contents.Object.Get<QVLocalizeWithParam>(), empty));
    }
}
