using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

static partial class Screens
{
    static QVPfUIHireStaffByRV HireOffer(SceneObject parent)
    {
        var (pivotShow, pivotMove, watch) = Offer(parent, "_uiHireStaffByRV", new(-140, -210), new(480, 122));
        var icon = pivotMove.Icon("_iconStaff", Look.Left, new(8, 0), 108);
        var text = pivotMove.Write("_textStaffRoleNameParam", Look.TopLeft, new(122, -12), new(236, 62), 24, Look.Ink).Wrapped().Key("Hire_Offer");
        pivotMove.Icon("Clock", Look.BottomLeft, new(120, 8), 36, Icons.Of(Icons.Sign.Clock));
        var time = pivotMove.Write("_textRemainedTime", Look.BottomLeft, new(162, 8), new(120, 36), 28, Look.SoftInk);
        return pivotShow.Parent!.Add<QVPfUIHireStaffByRV>(offer =>
        {
            (offer._pivotShow, offer._pivotMove, offer._btnFillTrayByRV) = (pivotShow, pivotMove, watch.ForKey("Video"));
            (offer._iconStaff, offer._textStaffRoleNameParam, offer._textRemainedTime) = (icon, Param(text), time);
        });
    }

    static QVPfUIXPBoostByRV BoostOffer(SceneObject parent)
    {
        var (pivotShow, pivotMove, watch) = Offer(parent, "_uiXPBoostByRV", new(-28, -210), new(420, 112));
        pivotMove.Icon("Star", Look.Left, new(10, 0), 92, Icons.Of(Icons.Sign.Star));
        var times = pivotMove.Write("Times", Look.Left, new(108, 0), new(180, 70), 46, Look.Gold);
        times.Text = string.Create(CultureInfo.InvariantCulture, $"{Define.XPMultiplierOnBoost}x XP");
        return pivotShow.Parent!.Add<QVPfUIXPBoostByRV>(offer =>
            (offer._pivotShow, offer._pivotMove, offer._btnApplyXPBoost) = (pivotShow, pivotMove, watch));
    }

    /// <summary>A slip of paper with a button for a video at its right end.</summary>
    static (SceneObject PivotShow, SceneObject PivotMove, QVPfUISimpleButton Watch) Offer(SceneObject parent, string name, Vector2 offset, Vector2 size)
    {
        var root = parent.Area(name, Look.TopRight, offset, size);
        var pivotShow = root.Over("_pivotShow");
        var pivotMove = pivotShow.Panel("_pivotMove", Look.Middle, default, size, 30);
        var watch = pivotMove.Button("Watch", Look.Royal, Look.Right, new(-16, 4), new(96, 84), icon: Icons.Of(QVPurchaseMethodType.QVType.ByAD));
        return (pivotShow, pivotMove, watch);
    }
}
