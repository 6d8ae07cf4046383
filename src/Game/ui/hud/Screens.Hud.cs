using System.Numerics;
using Engine;

namespace Game;

/// <summary>What stays on the screen while the player walks about.</summary>
static partial class Screens
{
    public static QVPfUIMenuPlaying Hud(SceneObject parent)
    {
        var root = parent.Over("_menuPlaying");
        var (top, left, right) = (root.Over("_layoutTop"), root.Over("_layoutLeft"), root.Over("_layoutRight"));
        var gear = right.Button("_btnSettings", Look.Back, Look.TopRight, new(-28, -28), new(84), icon: Icons.Gear);
        gear._icon!.Colour = Look.Ink;
        var (money, energy) = MoneyAndEnergy(right);
        var phone = right.Button("_btnPhoneForOrder", Look.Tell, Look.TopRight, new(-28, -128), new(84), icon: Icons.Of(Icons.Sign.Phone)).ForKey("Phone");
        var hire = HireOffer(right);
        var (day, task, tip) = (DayAndTime(left), NextTask(left), GameTip(top));
        return root.Add<QVPfUIMenuPlaying>(hud =>
        {
            (hud._layoutTop, hud._layoutLeft, hud._layoutRight, hud._btnSettings, hud._uiMoney, hud._uiEnergy) = (top, left, right, gear, money, energy);
            (hud._uiDayAndTime, hud._uiNextTask, hud._uiGameTip, hud._btnPhoneForOrder, hud._uiHireStaffByRV) = (day, task, tip, phone, hire);
        });
    }

    /// <summary>The phone has its own at the same place.</summary>
    static (QVPfUIMoney Money, QVPfUIMoney Energy) MoneyAndEnergy(SceneObject parent) =>
    (
        parent.Counter("_uiMoney", Look.TopRight, new(-136, -28), 260, QVPurchaseMethodType.QVType.ByMoney),
        parent.Counter("_uiEnergy", Look.TopRight, new(-420, -28), 220, QVPurchaseMethodType.QVType.ByEnergy)
    );

    static QVPfUIDayAndTime DayAndTime(SceneObject parent)
    {
        var panel = parent.Panel("_uiDayAndTime", Look.TopLeft, new(28, -28), new(400, 150), 34);
        var day = panel.Write("_textDay", Look.TopLeft, new(28, -14), new(150, 56), 34, Look.SoftInk).Key("Hud_Day");
        var time = panel.Write("_textTime", Look.TopRight, new(-82, -14), new(140, 56), 44, Look.Ink);
        var half = panel.Write("_textTimeAmPm", Look.TopRight, new(-26, -18), new(52, 48), 24, Look.SoftInk);
        panel.Icon("Star", Look.BottomLeft, new(18, 12), 66, Icons.Of(Icons.Sign.Star));
        var bar = panel.Bar("_progressCafeLevel", Look.Buy, Look.BottomRight, new(-26, 24), new(194, 36));
        var level = panel.Write("_textStoreLevelParam", Look.BottomLeft, new(86, 16), new(90, 52), 32, Look.Ink)
            .Key("Common_Level");
        var gain = panel.Write("_textAdditionalXP", Look.BottomRight, new(-40, 70), new(160, 46), 32, Look.Good);
        return panel.Add<QVPfUIDayAndTime>(it =>
        {
            (it._pivot, it._textTime, it._textTimeAmPm, it._textAdditionalXP, it._progressCafeLevel) = (panel, time, half, gain, bar);
            (it._textDay, it._textStoreLevelParam) = (day.Object.Get<QVLocalizeWithParam>(), level.Object.Get<QVLocalizeWithParam>());
        });
    }

    /// <summary>The sheet on which the next task stands. The greeting of the first day has it too, and lays it in its place here.</summary>
    public static SceneObject TaskPanel(SceneObject parent, string name, Vector2 place, Vector2 offset)
    {
        var panel = parent.Panel(name, place, offset, new(532, 120), 30);
        var sign = panel.Area("Sign", Look.Left, new(20, 0), new(72));
        sign.Plate(Look.Buy, 36, 4);
        sign.Icon("Arrow", Look.Middle, default, 54, Icons.ArrowRight);
        return panel;
    }

    static QVPfUINextTask NextTask(SceneObject parent)
    {
        var root = parent.Area("_uiNextTask", Look.TopLeft, new(28, -200), new(532, 120));
        var pivot = root.Over("_pivot");
        var glow = pivot.Over("_imgEffect", -16, -16, -16, -16)
            .Add<Image>(image => (image.Colour, image.Radius, image.Softness) = (Look.Gold.WithCover(0), 46, 20));
        var panel = TaskPanel(pivot, "Panel", Look.Middle, default);
        Label Text(SceneObject area, float low) => area.Over("Text", 0, low, 0, 0)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (34, 20, Look.Left, Look.Ink)).Wrapped(0.9f);
        var (plain, counted) = (panel.Over("_rootNoProgress", 112, 14, 24, 14), panel.Over("_rootWithProgress", 112, 14, 24, 10));
        var bar = counted.Bar("_progress", Look.Go, Look.Bottom, default, new(396, 34));
        bar._textCustom = bar.Object.Over("_textCustom").Add<Label>(label => (label.FontSize, label.Side) = (26, Look.Middle)).Outlined(2.5f, Colour.Of(Look.Go.Edge));
        bar._showCustomText1 = true;
        return root.Add<QVPfUINextTask>(it =>
        {
            (it._pivot, it._rootNoProgress, it._rootWithProgress, it._progress, it._imgEffect) = (pivot, plain, counted, bar, glow);
            (it._textTaskNoProgress, it._textTaskWithProgress, it._btnTask) = (Text(plain, 0), Text(counted, 38), panel.TouchArea("_btnTask", Colour.Clear));
        });
    }

    static QVPfUIGameTip GameTip(SceneObject parent)
    {
        var root = parent.Area("_uiGameTip", Look.Top, new(0, -118), new(560, 56));
        var pivot = root.Over("_pivot");
        pivot.Shadow(28, 4, 10, 0.2f);
        pivot.Over("Plate").Plate(Look.Tell, 28, 4);
        var text = pivot.Over("_textGameTip", 24, 2, 24, 2)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side) = (32, 18, Look.Middle)).Outlined(2.5f, Colour.Of(Look.Tell.Edge));
        return root.Add<QVPfUIGameTip>(it => (it._pivot, it._textGameTip) = (pivot, text));
    }
}
