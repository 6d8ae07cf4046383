/*
 * Builds the objects of the HUD in code and gives them to the components that run them. Hud lays
 * out three layers, has a helper build each group on one of them, and ties the results together in
 * QVPfUIMenuPlaying. Each helper works alike: first the objects, then the component, whose fields
 * are filled in the function given to Add. Places are reckoned from the constants above, which
 * name where a card ends, minus the card's own size.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What stays on the screen while the player walks about.</summary>
static partial class Screens
{
    /// <summary>How far from the edge of the screen the cards in the upper corners end. Another number moves the card, and what keeps off it.</summary>
    public const float BesideClock = 428, BelowClock = 178, BesideGoal = 560, BelowGoal = 320, BelowDelivery = 442, BesideEnergy = 700, BelowTip = 180, BelowButtons = 406;

    public static QVPfUIMenuPlaying Hud(SceneObject parent)
    {
        var root = parent.Over("_menuPlaying");
        // Each layer spans the whole root; the name tells only which edge its contents hang on.
        // ShowAllUI switches them one by one.
        var (top, left, right) = (root.Over("_layoutTop"), root.Over("_layoutLeft"), root.Over("_layoutRight"));
        // Places count downward from 0, 98 apart, which leaves 14 between buttons of 84. Place 0
        // lies at 378 - 406 = -28 and place 3 at -322, so the fourth button ends 406 below the
        // top, at BelowButtons. A fifth would need a larger constant and a larger 378.
        QVPfUISimpleButton Corner(string name, Shade shade, int place, Sprite? icon) =>
            right.Button(name, shade, Look.TopRight, new(-28, 378 - BelowButtons - place * 98), new(84), icon: icon);
        var (money, energy) = MoneyAndEnergy(right, hasPlus: true);
        // Hiring comes first: both offers have the same key.
        var hire = HireOffer(right);
        // The fields must be filled in this function: OnCreate uses the buttons and counters
        // without a null check.
        return root.Add<QVPfUIMenuPlaying>(hud =>
        {
            (hud._layoutTop, hud._layoutLeft, hud._layoutRight, hud._uiMoney, hud._uiEnergy, hud._uiHireStaffByRV) = (top, left, right, money, energy, hire);
            hud._btnSettings = Corner("_btnSettings", Look.Back, 0, Icons.Gear);
            hud._btnSettings._icon!.Colour = Look.Ink;
            hud._btnPhoneForOrder = Corner("_btnPhoneForOrder", Look.Tell, 1, Icons.Of(Icons.Sign.Phone)).ForKey("Phone", restsWhilePointing: false);
            hud._btnCustomerOrder = Corner("_btnCustomerOrder", Look.Buy, 2, Icons.Of(Icons.Sign.Ticket)).ForKey("Orders", restsWhilePointing: false);
            // Some guests always wait: that is no alarm.
            hud._btnCustomerOrder._badge!._plate!.Paint(Look.Tell);
            hud._btnAchievement = Corner("_btnAchievement", Look.Back, 3, Icons.Of(Icons.Sign.Trophy)).ForKey("Goals", restsWhilePointing: false);
            (hud._uiDayAndTime, hud._uiNextTask, hud._uiCurrentOrder, hud._uiGameTip) = (DayAndTime(left), NextTask(left), CurrentOrder(left), GameTip(top));
        });
    }

    /// <summary>The phone has its own at the same place.</summary>
    static (QVPfUIMoney Money, QVPfUIMoney Energy) MoneyAndEnergy(SceneObject parent, bool hasPlus) =>
    (
        parent.Counter("_uiMoney", Look.TopRight, new(-136, -28), 290, QVPurchaseMethodType.QVType.ByMoney, hasPlus, floatsAt: 60),
        parent.Counter("_uiEnergy", Look.TopRight, new(250 - BesideEnergy, -28), 250, QVPurchaseMethodType.QVType.ByEnergy, hasPlus, floatsAt: -112)
    );

    static QVPfUIDayAndTime DayAndTime(SceneObject parent)
    {
        // The offset is 428 - 400 = 28 and 150 - 178 = -28, so the card ends at BesideClock and
        // BelowClock. Change the size here and in the offset together.
        var panel = parent.Panel("_uiDayAndTime", Look.TopLeft, new(BesideClock - 400, 150 - BelowClock), new(400, 150), 34);
        // What the component keeps of this label is its QVLocalizeWithParam, fetched below; it
        // passes in only the number, and the keyed text supplies the words. The level is done the
        // same way.
        var day = panel.Write("_textDay", Look.TopLeft, new(28, -14), new(150, 56), 34, Look.SoftInk).Key("Hud_Day");
        var time = panel.Write("_textTime", Look.TopRight, new(-82, -14), new(140, 56), 44, Look.Ink);
        var half = panel.Write("_textTimeAmPm", Look.TopRight, new(-26, -18), new(52, 48), 24, Look.SoftInk);
        panel.Icon("Star", Look.BottomLeft, new(18, 12), 66, Icons.Of(Icons.Sign.Star));
        var bar = panel.Bar("_progressCafeLevel", Look.Buy, Look.BottomRight, new(-26, 24), new(194, 36));
        var level = panel.Write("_textStoreLevelParam", Look.BottomLeft, new(86, 16), new(90, 52), 32, Look.Ink)
            .Key("Common_Level");
        // Beside the panel, where it hides neither the clock nor the bar.
        var gain = panel.Write("_textAdditionalXP", Look.Right, new(190, 30), new(180, 50), 36, Look.Good).Outlined(4, Colour.White);
        // Hung by its right edge: 142 - 132 puts its left edge 10 beyond the panel, as 190 - 180
        // does for the gain. The gain sits 30 above the middle and this 38 below it, so they do
        // not overlap.
        var boost = panel.Area("_rootXPBoostIcon", Look.Right, new(142, -38), new(132, 48));
        boost.Plate(Look.Royal, 24, 4);
        boost.Over("Text").Add<Label>(label => (label.Text, label.FontSize, label.Side) = (TimesExperience, 28, Look.Middle)).Outlined(2.5f, Colour.Of(Look.Royal.Edge));
        return panel.Add<QVPfUIDayAndTime>(it =>
        {
            // Whether the icon shows is settled in the component's first frame by
            // StoreLevel_RefreshXPBoostStatus.
            it._rootXPBoostIcon = boost;
            (it._pivot, it._textTime, it._textTimeAmPm, it._textAdditionalXP, it._progressCafeLevel) = (panel, time, half, gain, bar);
            (it._textDay, it._textStoreLevelParam) = (day.Object.Get<QVLocalizeWithParam>(), level.Object.Get<QVLocalizeWithParam>());
        });
    }

    /// <summary>The sheet on which the next task stands. The greeting of the first day has it too, and lays it in its place here.</summary>
    public static SceneObject TaskPanel(SceneObject parent, string name, Vector2 place, Vector2 offset)
    {
        // The sign takes 20 to 92 from the left; the text areas in NextTask start at 112 to stay
        // clear of it.
        var panel = parent.Panel(name, place, offset, new(532, 120), 30);
        var sign = panel.Area("Sign", Look.Left, new(20, 0), new(72));
        sign.Plate(Look.Buy, 36, 4);
        sign.Icon("Arrow", Look.Middle, default, 54, Icons.ArrowRight).PointsOn = true;
        return panel;
    }

    static QVPfUINextTask NextTask(SceneObject parent)
    {
        // Ends at BesideGoal and BelowGoal: 560 - 532 = 28 from the left, and from 200 to 320
        // below the top, 22 under the clock's card.
        var root = parent.Area("_uiNextTask", Look.TopLeft, new(BesideGoal - 532, 120 - BelowGoal), new(532, 120));
        // ShowObject switches this one, so the component on the root stays enabled.
        var pivot = root.Over("_pivot");
        // Reaches 16 beyond the card on each side and starts fully clear; only
        // ShowTaskCompleteEffect makes it visible.
        var glow = pivot.Over("_imgEffect", -16, -16, -16, -16)
            .Add<Image>(image => (image.Colour, image.Radius, image.Softness) = (Look.Gold.WithCover(0), 46, 20));
        var panel = TaskPanel(pivot, "Panel", Look.Middle, default);
        // The second number lifts the lower edge of the text: 32 in the counted form keeps it off
        // the bar, which is 30 high, and 0 gives the plain form the whole area.
        Label Text(SceneObject area, float low) => area.Over("Text", 0, low, 0, 0)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (34, 20, Look.Left, Look.Ink)).Wrapped(0.9f);
        // Both forms lie in the same place, since _ShowCounted has just one of them on at a time.
        var (plain, counted) = (panel.Over("_rootNoProgress", 112, 14, 24, 14), panel.Over("_rootWithProgress", 112, 12, 24, 8));
        var bar = counted.Bar("_progress", Look.Go, Look.Bottom, default, new(396, 30), 4);
        // RefreshUI writes the count here through SetCustomText, such as 2 / 5.
        bar._textCustom = bar.Object.Over("_textCustom").Add<Label>(label => (label.FontSize, label.Side, label.Colour) = (24, Look.Middle, Look.Ink)).Outlined(2.5f, Look.White);
        bar._showCustomText1 = true;
        // Lies over the arrow of the sign. The name must match the one given in TaskPanel, or
        // nothing is found.
        var done = panel.Find("Sign")!.Over("_rootDone");
        done.Plate(Look.Go, 36, 4);
        done.Icon("Tick", Look.Middle, default, 54, Icons.Tick);
        // Must start off: the component takes a visible tick to mean that the goal was just
        // reached, and would hold back new tasks.
        done.SetActive(false);
        return root.Add<QVPfUINextTask>(it =>
        {
            it._rootDone = done;
            (it._pivot, it._rootNoProgress, it._rootWithProgress, it._progress, it._imgEffect) = (pivot, plain, counted, bar, glow);
            (it._textTaskNoProgress, it._textTaskWithProgress, it._btnTask) = (Text(plain, 0), Text(counted, 32), panel.TouchArea("_btnTask").ForKey("Show way", restsWhilePointing: false));
        });
    }

    static QVPfUICurrentOrder CurrentOrder(SceneObject parent)
    {
        // It looks for deliveries while its panel is away.
        var root = parent.Over("_uiCurrentOrder");
        // Stands from 332 to 442 below the top, 12 under the goal's card, and ends at 28 + 448 =
        // 476 from the left.
        var panel = root.Panel("_pivot", Look.TopLeft, new(28, 110 - BelowDelivery), new(448, 110), 30);
        // The box is only a first picture; _Refresh puts the goods in its place.
        var box = panel.Icon("_iconBox", Look.Left, new(10, 0), 92, Icons.Of(QVInteractableType.QVType.ContainerBox_Furniture));
        var time = panel.Write("_textRemainedTime", Look.Left, new(106, 0), new(108, 60), 38, Look.Ink);
        panel.Write("Now", Look.TopRight, new(-18, -8), new(206, 32), 24, Look.SoftInk).Key("Delivery_Now").Side = Look.Middle;
        // Starts 150 from the right because the paying button takes 16 to 140, which leaves 10
        // between them. The title above, from 18 to 224, spans both.
        var watch = panel.Button("_btnSpeedUpByAD", Look.Post, Look.BottomRight, new(-150, 8), new(78, 64), icon: Icons.Of(QVPurchaseMethodType.QVType.ByAD))
            .ForKey("Video", restsWhilePointing: false);
        var pay = panel.Button("_btnSpeedUp", Look.Go, Look.BottomRight, new(-16, 8), new(124, 64),
            icon: Icons.Of(QVPurchaseMethodType.QVType.ByEnergy), hasTitle: true)
            .ForKey("Deliver now", restsWhilePointing: false);
        // The card ends 476 from the left edge, so -504 puts it wholly off the screen. A wider
        // card needs a larger number.
        var slide = panel.Add<SlideIn>(it => (it._away, it._comes, it._goes) = (new(-504, 0), Ease.OutBack, Ease.InBack));
        return root.Add<QVPfUICurrentOrder>(it =>
            (it._slide, it._iconBox, it._textRemainedTime, it._btnSpeedUp, it._btnSpeedUpByAD) = (slide, box, time, pay, watch));
    }

    /// <summary>
    /// With an offset of 68 - 180 = -112 the tip starts 112 below the top and ends at BelowTip.
    /// </summary>
    static QVPfUIGameTip GameTip(SceneObject parent)
    {
        // Below the purse, where there is room for it on a narrow screen, too. What energy and money change by floats on its left and right.
        var root = parent.Area("_uiGameTip", Look.TopRight, new(-312, 68 - BelowTip), new(320, 68));
        // The tip is hidden by switching this object, while the component on the root stays
        // enabled and can bring it back.
        var pivot = root.Over("_pivot");
        pivot.Shadow(28, 4, 10, 0.2f);
        pivot.Over("Plate").Plate(Look.Tell, 28, 4);
        // A long translation wraps and may shrink from 28 to 18, as the plate does not grow with
        // it.
        var text = pivot.Over("_textGameTip", 16, 2, 16, 2)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side) = (28, 18, Look.Middle)).Wrapped(0.85f).Outlined(2.5f, Colour.Of(Look.Tell.Edge));
        return root.Add<QVPfUIGameTip>(it => (it._pivot, it._textGameTip) = (pivot, text));
    }
}
