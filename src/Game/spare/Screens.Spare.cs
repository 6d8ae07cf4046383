/*
 * Furnishes given roots as dialogs, hints, toasts and effects. The usual path is to choose a
 * screen layer, build the parts from the outside in, and add the component last with its fields
 * filled in the callback. Dialogs built with Frame turn this round: the dialog object comes first,
 * Frame gives it a panel and a title, the other parts go straight into its fields, and only then
 * is it added to the root. Later siblings lie above earlier ones, so the order of the building
 * lines matters for what covers what.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The looks of hints and boxes that no screen needs yet.</summary>
static partial class Screens
{
    static void ConfirmBox(SceneObject root)
    {
        // Frame takes the dialog, so it has to exist before its panel. It joins the root at the
        // very end, when its fields are filled.
        var dialog = new QVPfUIConfirmDialogBox();
        (var panel, dialog._textTitle) = Frame(root, dialog, Look.Tell, "", new(900, 560));
        // It is answered by its buttons alone.
        panel.Find("Close")!.SetActive(false);
        // The label gets no words here, and the title is passed empty, so both wait for whoever
        // opens the box.
        dialog._textDescription = panel.Over("_textDescription", 60, 170, 60, 120)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (40, 24, Look.Middle, Look.Ink)).Wrapped();
        var buttons = panel.Area("Buttons", Look.Bottom, new(0, 44), new(800, 104));
        buttons.Add<LineLayout>(line => (line.Gap, line.Side) = (new(36), Look.Middle));
        // Of the two buttons only this one is tied to the main key.
        dialog._btnOK = buttons.Button("_btnOK", Look.Go, Look.Middle, default, new(340, 104)).ForMainKey();
        dialog._btnCancel = buttons.Button("_btnCancel", Look.Back, Look.Middle, default, new(340, 104));
        root.Add(dialog, null);
    }

    public static void Banner(SceneObject root)
    {
        root.Screen(Look.Hud);
        var strip = root.Area("Strip", Look.Bottom, new(0, 12), new(860, 84));
        strip.Over("Ground").Plate(Look.Paper, 24, 3);
        strip.Icon("Store", Look.Left, new(16, 0), 72, Icons.Of(Icons.Sign.Store5));
        // The area hangs at the right edge but its words start at its left, beside the icon: the
        // icon ends at 16 + 72 = 88 and the text begins at 860 - 24 - 730 = 106.
        strip.Write("Greeting", Look.Right, new(-24, 0), new(730, 72), 30, Look.Ink).Wrapped().Key("Spot_Greeting").Side = Look.Left;
    }

    static void ConfirmCollect(SceneObject root)
    {
        var dialog = new QVPfUIConfirmCollect();
        (var panel, dialog._textTitle) = Frame(root, dialog, Look.Royal, "", new(SaleWidth, 700));
        // Relies on Frame having made a child named Close; without it this line throws.
        panel.Find("Close")!.SetActive(false);
        // Coin and gold lie on the same spot and are both on at first. The dialog gets their
        // objects, not the icons.
        dialog._rootCoinIcon = panel.Icon("_rootCoinIcon", Look.Top, new(0, -125), 230, Icons.Of(QVPurchaseMethodType.QVType.ByMoney)).Object;
        dialog._rootGoldIcon = panel.Icon("_rootGoldIcon", Look.Top, new(0, -125), 230, Icons.Of(QVPurchaseMethodType.QVType.ByGem)).Object;
        // The icons reach from 125 to 355 below the top, so a start at 375 leaves 20 between
        // picture and text.
        dialog._textDescription = panel.Write("_textDescription", Look.Top, new(0, -375), new(SaleWidth - 110, 120), 40, Look.Ink).Wrapped();
        dialog._btnCollect = panel.Button("_btnCollect", Look.Go, Look.Bottom, new(0, 56), new(440, 110), "TipBox_Collect", fontSize: 44).ForMainKey();
        root.Add(dialog, null);
    }

    static void PriceOfOne(SceneObject root)
    {
        var dialog = new QVPfUIQueryRecipePrice();
        (var panel, dialog._textTitle) = Frame(root, dialog, Look.Buy, "", new(560, 560));
        // The card takes its size from ThirdWidth and the height of the price rows, so a change of
        // either reaches this dialog too.
        dialog._menuPriceItem = PriceCard<QVPfUIOrderAppPageManageMenuPriceItem>(
            panel.Card("_menuPriceItem", Look.Middle, new(0, -40), new(ThirdWidth, AppCardRows.Prices.Height)));
        // Made for three beside each other.
        dialog._menuPriceItem.Object.LocalScale = new(1.25f);
        // Covers the whole panel, the card included, because it is made after it; icon, name and
        // buying button hang below it and come and go with it.
        var locked = dialog._rootLocked = panel.Over("_rootLocked");
        dialog._imgeMenuIcon = locked.Icon("_imgeMenuIcon", Look.Top, new(0, -120), 200);
        dialog._textMenuName = locked.Write("_textMenuName", Look.Top, new(0, -326), new(480, 60), 42, Look.Ink);
        dialog._btnAcquire = locked.PriceButton("_btnAcquire", Look.Bottom, new(0, 60), new(340, 100)).ForMainKey();
        root.Add(dialog, null);
    }

    static void BobbingArrow(SceneObject root)
    {
        // Without a size, left out of layouts and drawn last, the arrow can be hung on another
        // thing without pushing its children about or vanishing behind them.
        root.Add<Rectangle>(area => (area.SizeDelta, area.IgnoresLayout, area.IsDrawnLast) = (default, true, true));
        var pivot = root.Area("_pivot", Look.Middle, default, default);
        var arrow = pivot.Icon("Arrow", Look.Middle, default, 104, Icons.BorderArrow).Object;
        // Drawn to the right; here it points up with its tip on the spot.
        (arrow.Rectangle!.Pivot, arrow.LocalEuler) = (Icons.BorderArrowTip, new(0, 0, 90));
        // The component gets the pivot and not the arrow, so the turn and tip set above are left
        // alone when the pivot moves.
        root.Add<QVPfUITutorialArrowIndicator>(hint => hint._pivot = pivot);
    }

    static void HoleInTheDark(SceneObject root)
    {
        root.Screen(Look.Hints, needsPointer: true);
        var pivot = root.Over("_pivot");
        // The cover takes the presses beside the hole. The hole is made later and so lies above
        // it, which lets its button get the press first.
        var cover = pivot.Over("Cover").Add<Cover>(cover => (cover.Colour, cover.IsTouchable) = (Look.Dim, true));
        var hole = pivot.Area("_tutorialButton", Look.Middle, default, new(220));
        var (normal, disabled) = (hole.Over("Normal"), hole.Over("Disabled"));
        // Clear fills show nothing but are touchable, and so give both button states an area that
        // can be pressed.
        normal.Fill(Colour.Clear, isTouchable: true);
        disabled.Fill(Colour.Clear, isTouchable: true);
        var button = hole.Add<QVPfUISimpleButton>(it => (it._pivot, it._btnNormal, it._btnDisabled) = (hole, normal.Add<Button>(), disabled.Add<Button>()));
        // The square of 220 holds a circle of radius 110, whose edge at 45 degrees is about 78
        // from the middle; that is 32 in from the corner, where the hand is put.
        var (hand, _) = hole.Hand("_imageHandFrame");
        // At the edge of the round hole.
        hand.Rectangle!.At(Look.BottomRight, new(-32, 32), default);
        var text = pivot.Write("_textDescription", Look.Bottom, new(0, 150), new(1200, 140), 46, Look.White).Wrapped().Outlined(4, Look.Ink);
        root.Add<QVPfUITutorialReverseMask>(hint =>
        {
            (hint._pivot, hint._cover, hint._tutorialButton, hint._imageHandFrame, hint._textDescription) = (pivot, cover, button, hand, text);
            // The press belongs to the button in the hole.
            hint.DestroyOnMouseTouch = false;
        });
    }

    /// <summary>
    /// Flight does the building; only the effect, the payment type and the number handed on are
    /// chosen here.
    /// </summary>
    static void CoinsInAnArc(SceneObject root) => Flight(root, new QVPfUIEffectCoinCollectedBend(), QVPurchaseMethodType.QVType.ByMoney, 15);

    static void RisingCount(SceneObject root)
    {
        root.Screen(Look.Toasts);
        var pivot = root.Area("_pivot", Look.Middle, default, new(300, 90));
        var text = pivot.Over("_text").Add<Label>(label => (label.FontSize, label.Side, label.Colour) = (64, Look.Middle, Look.Good)).Outlined(4, Look.White);
        // Pivot and text are handed over separately, so the text can be changed without touching
        // the area that carries it.
        root.Add<QVPfUIEffectTextCount>(effect => (effect._pivot, effect._text) = (pivot, text));
    }

    static void RisingNumber(SceneObject root)
    {
        root.Screen(Look.Toasts);
        // The font size comes from the effect's own constant, so a change there reaches this label
        // too.
        var text = root.Write("_text", Look.Middle, default, new(300, 90), QVPfUIEffectLifeDecreased.DEFAULT_FONT_SIZE, Look.Bad).Outlined(4, Look.White);
        root.Add<QVPfUIEffectLifeDecreased>(effect => effect._text = text);
    }

    public static void Rewards(SceneObject root)
    {
        root.Screen(Look.Toasts);
        // A point without size: the frame hangs on it and stands 16 above it.
        var place = root.Area("_pivotMove", Look.Middle, default, default);
        var frame = place.Area("_imageChatFrame", Look.Bottom, new(0, 16), new(300, 90));
        // A square of 34 turned by 45 degrees and centred on the lower edge of the frame. The
        // plate is made after it and hides the upper half, so a tip of about 24 shows below.
        var tail = frame.Area("_imageChatFrameArrow", Look.Bottom, default, new(34));
        (tail.Rectangle!.Pivot, tail.LocalEuler) = (Look.Middle, new(0, 0, 45));
        tail.Fill(Colour.Of(Look.Royal.Low), 6);
        frame.Over("Plate").Plate(Look.Royal, 28);
        var list = frame.Area("_layout", Look.Middle, default, default);
        QVPfUIDialogRewardInfoItem[] rows = [.. Enumerable.Range(0, 6).Select(i =>
        {
            var row = list.Area($"Reward {i + 1}", Look.Middle, default, new(110, 130));
            var icon = row.Icon("_imgIcon", Look.Top, default, 84);
            var text = row.Write("_textValue", Look.Bottom, default, new(110, 44), 34, Look.White).Outlined(3, Colour.Of(Look.Royal.Edge));
            return row.Add<QVPfUIDialogRewardInfoItem>(it => (it._imgIcon, it._textValue) = (icon, text));
        })];
        // The item size has to match the 110 by 130 of the entries above. Six entries at three per
        // line fill two lines.
        var grid = list.Add<QVUILayoutGrid>(it => (it._countPerLine, it._sizeOfItem, it._layoutAtStart, it._verticalAlignment) = (3, new(110, 130), false, QVUILayoutGrid._QVLayoutVerticalAlign.Center));
        root.Add<QVPfUIDialogRewardInfo>(bubble => (bubble._pivotMove, bubble._imageChatFrame, bubble._imageChatFrameArrow, bubble._fade, bubble._layout, bubble._rewardItems) =
            (place, frame, tail, place.Add<Fade>(), grid, rows));
    }

    public static void Emoji(SceneObject root)
    {
        root.Screen(Look.Toasts);
        var pivot = root.Over("_pivot");
        var place = pivot.Area("_moveObject", Look.Middle, default, new(160));
        // Both faces are put on the same spot, and each object is named after its emotion.
        SceneObject Face(DescriptorElement.QVNPCEmotionType face) => place.Icon(face.ToString(), Look.Middle, default, 160, Icons.Of(face)).Object;
        var bubble = place.Area("_textChatBubble", Look.Top, new(0, 90), new(260, 76)).Plate(Look.Paper, 34, 3);
        var word = bubble.Object.Write("_textEmojiText", Look.Middle, default, new(230, 60), 34, Look.Ink);
        root.Add<QVPfUIEffectEmoji>(emoji =>
        {
            (emoji._pivot, emoji._moveObject, emoji._textChatBubble, emoji._textEmojiText) = (pivot, place, bubble, word);
            // Ties each emoji type to its face, Smile to the happy one; a further type needs an
            // entry of its own here.
            emoji._allEmojis = [new(QVPfUIEffectEmoji.QVEmojiType.Smile, Face(DescriptorElement.QVNPCEmotionType.Happy)), new(QVPfUIEffectEmoji.QVEmojiType.Angry, Face(DescriptorElement.QVNPCEmotionType.Angry))];
        });
    }

    public static void Rings(SceneObject root)
    {
        root.Screen(Look.Toasts);
        var rings = root.Area("_rootCircleEffect", Look.Middle, default, new(200));
        // With the effect's default burst of 0.15 seconds the fourth ring sets out 0.45 seconds
        // after the first, well within the round of 2 seconds.
        for (int i = 0; i < 4; i++) rings.Icon($"Ring {i + 1}", Look.Middle, default, 200, Icons.Ring).Colour = Look.Gold;
        // The effect collects the images below the given root and leaves out the root itself, so
        // the rings have to be its children.
        root.Add<QVUICircleEffect>(it => (it._rootCircleEffect, it._autoStart) = (rings, true));
    }

    /// <summary>A sign at the upper edge, where it hides nothing that the player works at.</summary>
    public static void BreakCountdown(SceneObject root)
    {
        root.Screen(Look.Toasts);
        var pivot = root.Panel("_pivot", Look.Top, new(0, -28), new(520, 76), 38);
        // The insets of 24 keep the words off the ends of the panel, and a long text may shrink
        // from 34 to 20.
        var text = pivot.Over("_textRemainedTime", 24, 0, 24, 0).Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (34, 20, Look.Middle, Look.Ink));
        root.Add<QVPfUIAutomaticADDisplay>(display => (display._pivot, display._textRemainedTime) = (pivot, text));
    }

    public static void Offline(SceneObject root)
    {
        root.Screen(Look.Spot);
        var pivot = root.Over("_pivot");
        // The free cursor, the dimming and the panel all belong to the pivot, so switching it off
        // ends all three at once.
        pivot.Add<FreeCursor>();
        // Touchable, so that presses beside the panel end here and do not reach what lies behind.
        pivot.Over("Dim").Fill(Look.Dim, isTouchable: true);
        var panel = pivot.Panel("Panel", Look.Middle, default, new(760, 400));
        // These words are written out in place and not looked up by a key, as those of
        // QueryCloseBranch are.
        panel.Write("Title", Look.Top, new(0, -50), new(660, 70), 46, Look.Ink, "No network");
        panel.Write("Message", Look.Top, new(0, -130), new(660, 110), 34, Look.SoftInk, "Please check your connection. The game goes on by itself as soon as it is back.").Wrapped();
        var again = panel.Button("_btnTryAgain", Look.Go, Look.Bottom, new(0, 40), new(340, 96), hasTitle: true);
        again.MainTitle = "Try again";
        root.Add<QVPfUIInternetChecker>(checker => (checker._pivot, checker._btnTryAgain) = (pivot, again));
    }

    static void Toast(SceneObject root)
    {
        root.Screen(Look.Toasts);
        var text = root.Write("_text", Look.Middle, default, new(1500, 300), QVPfUIEffectToastMessage.DefaultFontSize, Look.White)
            .Wrapped()
            .Outlined(5, Look.Ink);
        root.Add<QVPfUIEffectToastMessage>(toast => toast._text = text);
    }

    static void QueryCloseBranch(SceneObject root)
    {
        // Question has to set both label fields, since the next two lines use them without a
        // check.
        var dialog = Question<QVPfUIDialogQueryCloseBranch>(root);
        dialog._textTitle!.Key("CloseStore_Title");
        dialog._textMessage!.Key("CloseStore_Message");
    }

    static void PendingCircle(SceneObject root)
    {
        root.Screen(Look.Dialogs);
        root.Over("Dim").Veil();
        var ring = root.Area("Ring", Look.Middle, default, new(120));
        for (int i = 0; i < 8; i++)
        {
            // Sine comes first, so dot 0 is at the top and the others follow clockwise: dot 2 lies
            // at (48, 0).
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            // The cover grows from 0.25 at the first dot to 0.95 at the eighth, which makes the
            // turning visible.
            ring.Area("Dot", Look.Middle, new Vector2(sin, cos) * 48, new(22)).Fill(Look.White.WithCover(0.25f + i * 0.1f), 11);
        }
        // Turning sits on the ring alone; the text hangs on the root and stays upright.
        ring.Add<Turning>();
        var text = root.Write("_textDescription", Look.Middle, new(0, -130), new(1200, 80), 40, Look.White);
        root.Add<QVPfUIPendingCircle>(circle => circle._textDescription = text);
    }
}
