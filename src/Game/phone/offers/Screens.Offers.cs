/*
 * Builds the two offer slips that hang at the right edge. Both builders start from OfferSlip,
 * which makes the panel, its SlideIn and the button at its end, and then add their own icons and
 * texts. The offer component goes on last and gets its parts in the callback of Add, because its
 * OnCreate needs the button and its base class needs the slide.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

static partial class Screens
{
    /// <summary>
    /// The invariant culture keeps the decimal point in each language: a multiplier of 1.5 would
    /// read "1.5x XP".
    /// </summary>
    static string TimesExperience => string.Create(CultureInfo.InvariantCulture, $"{Define.XPMultiplierOnBoost}x XP");

    static QVPfUIHireStaffByRV HireOffer(SceneObject parent)
    {
        var (slip, watch) = OfferSlip(parent, "_uiHireStaffByRV", new(-140, -210), new(480, 122));
        var icon = slip.Icon("_iconStaff", Look.Left, new(8, 0), 108);
        var text = slip.Write("_textStaffRoleNameParam", Look.TopLeft, new(122, -12), new(236, 62), 24, Look.Ink).Wrapped().Key("Hire_Offer");
        slip.Icon("Clock", Look.BottomLeft, new(120, 8), 36, Icons.Of(Icons.Sign.Clock));
        var time = slip.Write("_textRemainedTime", Look.BottomLeft, new(162, 8), new(120, 36), 28, Look.SoftInk);
        return slip.Add<QVPfUIHireStaffByRV>(offer =>
        {
            (offer._slide, offer._btnFillTrayByRV) = (slip.Get<SlideIn>(), watch.ForKey("Helper's video"));
            (offer._iconStaff, offer._textStaffRoleNameParam, offer._textRemainedTime) = (icon, Param(text), time);
        });
    }

    static QVPfUIXPBoostByRV ExperienceOffer(SceneObject parent)
    {
        // Below the buttons at the edge.
        var (slip, watch) = OfferSlip(parent, "_uiXPBoostByRV", new(-28, -424), new(420, 112));
        slip.Icon("Star", Look.Left, new(10, 0), 92, Icons.Of(Icons.Sign.Star));
        slip.Write("Times", Look.Left, new(108, 0), new(180, 70), 46, Look.Gold, TimesExperience);
        return slip.Add<QVPfUIXPBoostByRV>(offer => (offer._slide, offer._btnApplyXPBoost) = (slip.Get<SlideIn>(), watch));
    }

    /// <summary>A slip of paper at the right edge, with a button for a postcard at its end.</summary>
    static (SceneObject Slip, QVPfUISimpleButton Watch) OfferSlip(SceneObject parent, string name, Vector2 offset, Vector2 size)
    {
        var slip = parent.Panel(name, Look.TopRight, offset, size, 30);
        // Farther than the wider slip and its margin together, 480 + 140 = 620, so the whole slip
        // clears the edge.
        slip.Add<SlideIn>(slide => slide._away = new(700, 0));
        return (slip, slip.Button("Watch", Look.Post, Look.Right, new(-16, 4), new(96, 84), icon: Icons.Of(QVPurchaseMethodType.QVType.ByAD)));
    }
}
