/*
 * Builds the workbench and the ingredient panel as trees of scene objects. Workbench stacks three
 * rows on a bench, lets Targets, Queue and Outputs fill them, and gives the finished parts to the
 * managers in the callbacks of Add. WorkbenchTarget and IngredientRow each build a single entry on
 * a root they are given. The booster panel, both offers and the dragged picture hang on the pivot
 * beside the bench, not in it.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// The workbench lies along the lower edge, so that the machine shows above it: what it can make, its queue, and what is
/// finished with the store at its end.
/// </summary>
static partial class Screens
{
    /// <summary>From the edges of the screen; the offers stand on the right of it.</summary>
    public const float WorkbenchLeft = 28, WorkbenchRight = 360;

    /// <summary>
    /// The rows fill the bench exactly: 146 + 184 + 122, two gaps of 8 and two margins of 12 make
    /// 492. A row that grows needs BenchHeight to grow too, or the lowest one sinks into the
    /// margin.
    /// </summary>
    const float BenchHeight = 492, BenchMargin = 12, RowGap = 8, HeadWidth = 158, Picture = 100;
    internal const float TargetNameSize = 24, SmallestTargetName = 14;
    const float TargetsHeight = 146, QueueHeight = 184, DoneHeight = 122;
    /// <summary>The part of the queue that the working slot takes.</summary>
    const float WorkingShare = 0.28f;
    const int QueueSlots = 6;

    public static QVPfUIActionMenusForProcessing Workbench(SceneObject player)
    {
        var root = new SceneObject("_uiActionMenusForProcessing", player).Screen(Look.Actions);
        var pivot = root.Over("_pivot");
        pivot.Add<FreeCursor>();
        var bench = pivot.Panel("Bench", Look.BottomLeft, new(WorkbenchLeft, 28), new(1532, BenchHeight), 36);
        var targets = BenchRow(bench, "Targets", 0, TargetsHeight);
        var queue = BenchRow(bench, "Queue", TargetsHeight + RowGap, QueueHeight);
        var done = BenchRow(bench, "Done", TargetsHeight + QueueHeight + 2 * RowGap, DoneHeight);

        var unit = targets.Area("Unit", Look.Left, default, new(HeadWidth, TargetsHeight));
        unit.Over("Plate").Plate(Look.Tell, 24, 3);
        var glow = queue.Over("Glow", -6, -6, -6, -6).Add<Image>(image => (image.Colour, image.Radius, image.Softness, image.Enabled) = (Look.Gold, 30, 10, false));
        queue.Over("Well").Plate(Look.Well, 24, 3, isTouchable: true);
        var drop = queue.Add<QVDropRelay>();
        done.Over("Well").Plate(Look.Well, 24, 3);
        done.Write("Title", Look.Left, new(10, 0), new(HeadWidth - 20, 60), 32, Look.SoftInk).Key("Machine_Done").Side = Look.Middle;
        var store = done.Area("Store", Look.Right, default, new(HeadWidth, DoneHeight));
        var storeIcon = store.Icon("_imgStore", Look.Middle, default, DoneHeight - 12);

        var list = Targets(targets);
        var (slots, working) = Queue(queue);
        return root.Add<QVPfUIActionMenusForProcessing>(it =>
        {
            (it._pivot, it._bench, it._imgStore, it._dropGlow, it._dropReceiver) = (pivot, bench, storeIcon, glow, [drop]);
            it._imgUnit = unit.Icon("_imgUnit", Look.Top, new(0, -4), 98);
            it._textTitle = unit.Name("_textTitle", 36, Look.White).Outlined(2.5f, Colour.Of(Look.Tell.Edge)).Object.Get<QVLocalizeWithParam>();
            (it._processingTargetManager, it._textWorkingTitle) = (list, working);
            // The booster panel belongs to the queue's manager but is built on the pivot, because
            // its place is counted from the corner of the screen.
            it._processingManager = queue.Add<QVPfUIActionMenusForProcessingProcessingManager>(row =>
                (row._itemSlots, row._uiBoosterWorking) = (slots, BoosterWorking(pivot)));
            it._completeManager = done.Add<QVPfUIActionMenusForProcessingCompleteManager>(row =>
                (row._completedItems, row.VisualTargetForCollectedItem) = (Outputs(done), storeIcon.Object));
            (it._uiRVButton, it._uiFillQueueByRV) = (BoostOffer(pivot), FillOffer(pivot));
            it._itemToDrag = DragItem(pivot);
        });
    }

    /// <summary>
    /// Turns a distance from the bench's top into insets from its edges. The queue, 154 down and
    /// 184 high, gets 492 - 12 - 154 - 184 = 142 below and 166 above.
    /// </summary>
    static SceneObject BenchRow(SceneObject bench, string name, float top, float height) =>
        bench.Over(name, BenchMargin, BenchHeight - BenchMargin - top - height, BenchMargin, BenchMargin + top);

    /// <summary>The name of something along the lower edge of its card.</summary>
    static Label Name(this SceneObject card, string name, float height, Colour colour) => card.Over(name, 6, 5, 6, card.Rectangle!.SizeDelta.Y - height - 5)
        .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (TargetNameSize, SmallestTargetName, Look.Middle, colour))
        .Key("");

    static QVPfUIActionMenusForProcessingTargetManager Targets(SceneObject row)
    {
        // The window keeps 1340 of the row's 1508, room for ten dishes of 133 before the view has
        // to scroll.
        var window = row.Over("_scrollRect", HeadWidth + 10);
        window.Fill(Colour.Clear, isTouchable: true);
        window.Add<RectangleMask>();
        var content = new SceneObject("Content", window);
        // Pinned to the window's left edge and as high as the window, with the pivot on the left,
        // so that it grows to the right. FitContent later replaces the zero width by that of the
        // dishes.
        content.Add<Rectangle>(area => (area.AnchorLow, area.AnchorHigh, area.Pivot, area.SizeDelta, area.Offset) = (Vector2.Zero, new(0, 1), new(0, 0.5f), Vector2.Zero, Vector2.Zero));
        content.Add<LineLayout>();
        content.Add<FitContent>(fit => fit.Width = true);
        // A drag must not scroll, since it is there to lift a dish; the two buttons below serve to
        // move the view.
        var view = window.Add<ScrollView>(scroll => (scroll.Content, scroll.Horizontal, scroll.Vertical, scroll.IsDragged) = (content, true, false, false));
        return row.Add<QVPfUIActionMenusForProcessingTargetManager>(it =>
        {
            it._scrollRect = view;
            it._btnBack = row.Button("_btnBack", Look.Tell, Look.Left, new(HeadWidth + 4, 0), new(52, 84), icon: Icons.ArrowLeft);
            it._btnForward = row.Button("_btnForward", Look.Tell, Look.Right, new(4, 0), new(52, 84), icon: Icons.ArrowRight);
        });
    }

    /// <summary>A dish to drag: it stands out from the bench, unlike the slots.</summary>
    public static void WorkbenchTarget(SceneObject root)
    {
        root.Add<Rectangle>(area => area.At(Look.Middle, default, new(133, TargetsHeight)));
        // Without gaps, so that every drag in the row takes a dish.
        root.Fill(Colour.Clear, isTouchable: true);
        var card = root.Over("Card", 4, 7, 4, 1);
        card.Shadow(20, 4, 8, 0.2f);
        card.Over("Plate").Plate(Look.Card, 20, 3);
        var icon = card.Icon("_imgIcon", Look.Top, new(0, -3), 88);
        root.Add<QVPfUIActionMenusForProcessingTargetItem>(it =>
        {
            (it._imgIcon, it._imgLock) = (icon, card.Icon("_imgLock", Look.Top, new(36, -4), 46, Icons.Lock));
            it._imgLock.Colour = Look.Ink;
            // Hangs on the root, not on the card: Name takes SizeDelta.Y for the height, which
            // holds for the root's fixed 146 but not for something stretched by Over. The root's
            // rectangle must therefore exist first.
            it._textName = root.Name("_textName", 52, Look.Ink).Wrapped(0.85f).Object.Get<QVLocalizeWithParam>();
            it._posIngredientListDialog = root.Area("_posIngredientListDialog", Look.Top, new(0, 18), default);
        });
    }

    static (QVPfUIActionMenusForProcessingQueueItem[], QVLocalizeWithParam) Queue(SceneObject row)
    {
        // Both start out as wide as the row; the anchors then part them at 0.28, about 422 of
        // 1508. The left inset of the waiting part leaves 8 between them.
        var (first, waiting) = (row.Over("_itemSlots_0", 8, 8, 0, 8), row.Over("Waiting", 8, 8, 8, 8));
        (first.Rectangle!.AnchorHigh, waiting.Rectangle!.AnchorLow) = (new(WorkingShare, 1), new(WorkingShare, 0));
        // The layout shares out the width, so the 120 given to a waiting slot is only a start:
        // 1070 less four gaps of 6 leaves about 209 for each.
        waiting.Add<LineLayout>(it => (it.Gap, it.Shares, it.Stretches) = (new(6), true, true));
        var slots = new QVPfUIActionMenusForProcessingQueueItem[QueueSlots];
        // Only a slot built with works: true has a progress bar, and the title below needs that
        // bar.
        slots[0] = QueueSlot(first, works: true);
        for (int i = 1; i < slots.Length; i++) slots[i] = QueueSlot(waiting.Area($"_itemSlots_{i}", Look.Middle, default, new(120)), works: false);
        // Hangs on the bar and so comes and goes with it. The bar starts 148 from the slot's left;
        // -130 brings the title back to 18, in line with the picture, and 92 sets it just above
        // the time.
        var title = slots[0]._progress!.Object.Over("_textWorkingTitle", -Picture - 30, 92, 30, -124)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (28, 16, Look.Left, Look.SoftInk)).Key("");
        return (slots, title.Object.Get<QVLocalizeWithParam>()!);
    }

    /// <summary>
    /// The roots for bought, for sale and locked lie over each other, and the item gets all three
    /// to switch between. A waiting slot has neither progress nor hint, so users of _progress and
    /// _rootEmpty must expect null there.
    /// </summary>
    static QVPfUIActionMenusForProcessingQueueItem QueueSlot(SceneObject slot, bool works)
    {
        var (bought, forSale, locked) = (slot.Over("_rootPurchased"), slot.Over("_rootNotPurchased"), slot.Over("_rootLocked"));
        bought.Over("Plate").Plate(works ? Look.Paper : Look.Card, 18, 3);
        var progress = works ? WorkProgress(bought) : null;
        var hint = works ? bought.Over("_rootEmpty", 24, 10, 24, 10)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (32, 20, Look.Middle, Look.SoftInk)).Wrapped().Key("Machine_Drag") : null;
        locked.Over("Plate").Plate(Look.Off, 18, 3);
        locked.Icon("Lock", Look.Top, new(0, -6), 66, Icons.Lock);
        var condition = locked.Over("_textUnlockCondition", 8, 6, 8, 68).Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (19, 12, Look.Middle, Look.White)).Wrapped(0.95f);
        condition.Outlined(2, Colour.Of(Look.Off.Edge)).Key("Common_UnlocksAtLevel");
        forSale.Over("Plate").Fill(Look.White.WithCover(0.35f), 18);
        forSale.Icon("Plus", Look.Top, new(0, 0), 64, Icons.Plus).Colour = Look.SoftInk;
        return slot.Add<QVPfUIActionMenusForProcessingQueueItem>(it =>
        {
            (it._rootPurchased, it._rootNotPurchased, it._rootLocked, it._progress, it._rootEmpty) = (bought, forSale, locked, progress, hint?.Object);
            // The working picture spans 18 to 132 from the left, which leaves 16 before the bar; a
            // waiting one is centred.
            it._picture = works ? bought.PictureIn(Look.Left, new(18, -16), Picture + 14) : bought.PictureIn(Look.Middle, default, Picture);
            it._btnRemove = bought.CanButton();
            it._btnBuy = forSale.Button("_btnBuy", Look.Buy, Look.Bottom, new(0, 8), new(118, 58), fontSize: 28);
            it._textUnlockCondition = condition.Object.Get<QVLocalizeWithParam>();
            it._pntEffect = slot.Area("_pntEffect", Look.Middle, new(0, 190), default);
        });
    }

    /// <summary>The time that is left, over its bar; both stand beside the picture.</summary>
    static QVPfUIProgressBarEx WorkProgress(SceneObject slot)
    {
        var bar = slot.Bar("_progress", Look.Go, Look.Middle, default, new(100, 34));
        // One colour, which a booster changes.
        (bar._imageFill!.Colour, bar._imageFill.LowColour) = (Colour.Of(Look.Go.Low), null);
        // The slot is 184 - 2 * 8 = 168 high, so 20 below and 114 above leave 34 for the bar.
        bar.Object.Rectangle!.Fill(Picture + 48, 20, 20, QueueHeight - 70);
        // Insets count from the bar, and a negative one reaches beyond it: the label runs from 36
        // to 34 + 58 = 92 above the bar's lower edge.
        bar._textCustom = bar.Object.Over("_textCustom", 0, 36, 0, -58)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (46, 20, Look.Left, Look.Ink));
        bar._showCustomText1 = true;
        return bar;
    }

    /// <summary>
    /// The ghost sits on the image's own object, so that SlotMoves, which works with this type,
    /// moves the picture and not the slot.
    /// </summary>
    static QVPfUIActionMenusForProcessingGhostForAnimation PictureIn(this SceneObject slot, Vector2 place, Vector2 offset, float size)
    {
        var image = slot.Icon("_picture", place, offset, size);
        return image.Object.Add<QVPfUIActionMenusForProcessingGhostForAnimation>(picture => picture._itemImage = image);
    }

    static QVPfUISimpleButton CanButton(this SceneObject slot)
    {
        var button = slot.Button("_btnRemove", Look.Back, Look.TopRight, new(3, 3), new(46), icon: Icons.Can);
        button._icon!.Colour = Look.Ink;
        return button;
    }

    /// <summary>No gaps between them, so that one sweep takes all.</summary>
    static QVPfUIActionMenusForProcessingCompleteItem[] Outputs(SceneObject row)
    {
        // The left inset clears the title, the right one the store with 8 to spare; 1184 of 1508
        // is left to share.
        var line = row.Over("Slots", HeadWidth, 4, HeadWidth + 8, 4);
        line.Add<LineLayout>(it => (it.Shares, it.Stretches) = (true, true));
        var slots = new QVPfUIActionMenusForProcessingCompleteItem[Define.ProcessingUnit_MaxCompletedCapacity];
        for (int i = 0; i < slots.Length; i++)
        {
            var slot = line.Area($"_completedItems_{i}", Look.Middle, default, new(100));
            // Covers the whole slot while the plate stays 3 inside it, so gaps are seen but a
            // sweep does not fall into them.
            slot.Fill(Colour.Clear, isTouchable: true);
            slot.Over("Plate", 3, 3, 3, 3).Fill(Look.White.WithCover(0.45f), 16);
            slots[i] = slot.Add<QVPfUIActionMenusForProcessingCompleteItem>(it => (it._picture, it._btnRemove) = (slot.PictureIn(Look.Middle, default, Picture - 4), slot.CanButton()));
        }
        return slots;
    }

    static QVPfUIActionMenusForProcessingDragItem DragItem(SceneObject pivot)
    {
        var item = pivot.Area("_itemToDrag", Look.Middle, default, new(94));
        item.Over("Shadow", 10, -12, 10, 40).Add<Image>(image => (image.Colour, image.Radius, image.Softness) = (Colour.Of(0x4a3222, 0.4f), 24, 18));
        var icon = item.Over("_imgIcon").Add<Image>();
        // Nothing is dragged at first; whoever starts a drag has to switch this on.
        item.SetActive(false);
        return item.Add<QVPfUIActionMenusForProcessingDragItem>(it => it._imgIcon = icon);
    }

    /// <summary>
    /// Takes the same corner, offset and size as BoostOffer, so only one of the two should show at
    /// a time. The component lives on the root and hides just _pivot, so it stays active to hear of
    /// new time.
    /// </summary>
    static QVPfUIProcessingUnitBoosterWorking BoosterWorking(SceneObject screen)
    {
        var root = screen.Area("_uiBoosterWorking", Look.BottomRight, new(-28, 390), new(312, 130));
        var pivot = root.Over("_pivot");
        pivot.Shadow(30);
        pivot.Over("Plate").Plate(Look.Royal, 30, 4);
        // Loops until StopEffect. At 5 a second and 0.9 seconds of life at most, about five are
        // alive at once, below the cap of 12.
        var rise = pivot.Area("_effectImageUp", Look.Bottom, new(0, 40), new(10)).Add<InterfaceParticles>(it => it.Settings = new()
        {
            Loops = true, Rate = 5, Life = (0.65f, 0.9f), Speed = (70, 110), Size = (18, 30), Spread = 8, Radius = 120, Gravity = 0, Most = 12,
            Picture = Dots.Star, Tints = [Colour.Of(Palette.Sun), Look.White],
        });
        var speed = pivot.Write("_textSpeedMultiplier", Look.Left, new(34, 4), new(110, 100), 64, Look.White).Outlined(4, Colour.Of(Look.Royal.Edge));
        var time = pivot.Write("_textRemainingTime", Look.Right, new(-30, 2), new(140, 80), 44, Look.White).Outlined(3, Colour.Of(Look.Royal.Edge));
        return root.Add<QVPfUIProcessingUnitBoosterWorking>(it =>
        {
            (it._pivot, it._textSpeedMultiplier, it._textRemainingTime) = (pivot, speed, time);
            it._effectImageUp = [rise.Object.Add<QVPfUIEffectImageUp>(effect => effect._particles = rise)];
        });
    }

    static QVPfUIProcessingUnitBoostByRV BoostOffer(SceneObject screen)
    {
        var (button, texts) = screen.VideoOffer("_uiRVButton", 390, "Boost_Minutes", 23, under: 8, right: 12, over: 62);
        button._textMainTitle!.Wrapped(0.9f);
        // The cast comes before the division, so whole minutes are shown: 150 seconds would give
        // 2.
        button._textMainTitle!.Object.Get<QVLocalizeWithParam>()!.SetParamString((int)Define.RV_FarmProcessingUnitBoosterDuration / 60);
        texts.Write("Speed", Look.TopLeft, new(0, -18), new(186, 48), 34, Look.Gold)
            .Key("Boost_Speed").Object.Get<QVLocalizeWithParam>()!.SetParamString((int)Define.RV_FarmProcessingUnitBoosterMultiplier);
        return button.Object.Add<QVPfUIProcessingUnitBoostByRV>(it => (it._slide, it._btnApplyBoostByRV) = (button.Object.Get<SlideIn>(), button));
    }

    static QVPfUIProcessingUnitFillQueueByRV FillOffer(SceneObject screen)
    {
        // Ends at 240 + 130 = 370, which is 20 below the booster's place at 390. The right inset
        // of 94 keeps the title off the picture, which is 84 wide.
        var (button, texts) = screen.VideoOffer("_uiFillQueueByRV", 240, "Boost_FillQueue", 24, under: 13, right: 94, over: 13);
        button._textMainTitle!.Wrapped(0.95f);
        var icon = texts.Icon("_imgIconToFill", Look.Right, new(6, 2), 84);
        return button.Object.Add<QVPfUIProcessingUnitFillQueueByRV>(it => (it._slide, it._btnFillQueueByRV, it._imgIconToFill) = (button.Object.Get<SlideIn>(), button, icon));
    }

    /// <summary>
    /// A button that slides in from the right: the sign of the postcard, and room for what it gives. Until there is a postcard, the time
    /// stands where the title does.
    /// </summary>
    static (QVPfUISimpleButton Button, SceneObject Texts) VideoOffer(this SceneObject screen, string name, float low, string key, float fontSize, float under, float right, float over)
    {
        const float BesideSign = 106;
        var button = screen.Button(name, Look.Post, Look.BottomRight, new(-28, low), new(312, 130), key, Icons.Of(QVPurchaseMethodType.QVType.ByAD), fontSize);
        button._icon!.Object.Rectangle!.At(Look.Left, new(8, 0), new(92));
        // The button must already carry a QVPfUIADLoadChecker at this point, for nothing here adds
        // one.
        foreach (var line in new[] { button._textMainTitle!, button.Object.Get<QVPfUIADLoadChecker>()!._textRemainedTime! })
        {
            line.Object.Rectangle!.Fill(BesideSign, under, right, over);
            line.Side = Look.Left;
        }
        // The button reaches 28 + 312 = 340 in from the screen's edge, so 400 takes it fully
        // outside.
        button.Object.Add<SlideIn>(slide => slide._away = new(400, 0));
        return (button, button.GetCenterPoint().Over("Texts", BesideSign, 0, 12));
    }

    static void IngredientList(SceneObject root)
    {
        root.Screen(Look.Hints);
        var panel = root.Area("_pivotMove", Look.Middle, default, new(360, 100));
        // The position now means the middle of the lower edge, and the panel grows upwards with
        // its rows. SetPositionInCanvas counts on this when it keeps half a width free at the
        // sides and the whole height at the top.
        panel.Rectangle!.Pivot = Look.Bottom;
        // The panel is itself a column, so shadow and plate must stay out of its layout, or they
        // would be placed like rows.
        panel.Shadow(26).Rectangle!.IgnoresLayout = true;
        var plate = panel.Over("Plate");
        plate.Plate(Look.Paper, 26, 4);
        plate.Rectangle!.IgnoresLayout = true;
        panel.Add<LineLayout>(column => (column.IsColumn, column.Stretches, column.Left, column.Right, column.Low, column.High) = (true, true, 20, 20, 14, 12));
        panel.Add<FitContent>(fit => fit.Height = true);
        var title = panel.Write("_textTargetName", Look.Middle, default, new(320, 46), 32, Look.Ink).Key("");
        // The panel is both what moves and where rows hang, so rows added later join the column
        // after the title.
        root.Add<QVPfUIIngredientList>(list => (list._pivotMove, list._parentRows, list._textTargetName) = (panel, panel, title.Object.Get<QVLocalizeWithParam>()));
    }

    public static void IngredientRow(SceneObject row)
    {
        // 320 is the panel's 360 less 20 on each side. The name ends at 214 and the count begins
        // at 220.
        row.Add<Rectangle>(area => area.At(Look.Middle, default, new(320, 58)));
        var icon = row.Icon("_imageIcon", Look.Left, default, 54);
        var name = row.Write("_textName", Look.Left, new(64, 0), new(150, 50), 26, Look.Ink).Key("");
        var count = row.Write("_textCount", Look.Right, default, new(100, 50), 30, Look.Good);
        row.Add<QVPfUIIngredientListItem>(it => (it._imageIcon, it._textName, it._textCount) = (icon, name.Object.Get<QVLocalizeWithParam>(), count));
    }
}
