using System.Numerics;
using Engine;

namespace Game;

/// <summary>What stays on the screen while the player walks about.</summary>
static partial class Screens
{
    public static QVPfUIMenuPlaying Hud(SceneObject parent)
    {
        var root = parent.Over("_menuPlaying");
        var (left, right) = (root.Over("_layoutLeft"), root.Over("_layoutRight"));
        var gear = right.Button("_btnSettings", Look.Back, Look.TopRight, new(-28, -28), new(84), icon: Icons.Gear);
        gear._icon!.Colour = Look.Ink;
        var (money, energy) = MoneyAndEnergy(right);
        var phone = right.Button("_btnPhoneForOrder", Look.Tell, Look.TopRight, new(-28, -128), new(84), icon: Icons.Of(Icons.Sign.Phone)).ForKey("Phone");
        var hire = HireOffer(right);
        var day = DayAndTime(left);
        return root.Add<QVPfUIMenuPlaying>(hud =>
        {
            (hud._layoutLeft, hud._layoutRight, hud._btnSettings, hud._uiDayAndTime, hud._uiMoney, hud._uiEnergy) = (left, right, gear, day, money, energy);
            (hud._btnPhoneForOrder, hud._uiHireStaffByRV) = (phone, hire);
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
}
