/*
 * Builds the dialog for hiring and training the staff of one role. HireStaff lays out three parts:
 * the row of places from Team, a card for hiring by time or for good, and a card for training
 * whose figures come from Training. Alternatives such as free or paid hiring, or locked and
 * unlocked training, are built on the same spot as separate roots, so that the dialog can switch
 * between them. The dialog component is added last, when its fields are filled.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>People, not numbers: who is there, who may come, and how good they are.</summary>
static partial class Screens
{
    static void HireStaff(SceneObject root)
    {
        // Two cards of 560 with 40 at the edges and 40 between them make up the 1240.
        const float Width = 1240, Half = 560;
        var dialog = new QVPfUIQueryHireStaff();
        var (panel, title) = Frame(root, dialog, Look.Buy, "", new(Width, 940));
        dialog._textTitleParam = title.Object.Add<QVLocalizeWithParam>();
        // Without a fixed key the localising component is added by hand; where Key is used, as for
        // _textForMinutesParam, Param fetches it from the label.
        dialog._textStaffDescParam = panel.Write("_textStaffDescParam", Look.Top, new(0, -116), new(1120, 84), 34, Look.SoftInk).Wrapped().Object.Add<QVLocalizeWithParam>();
        dialog._assignedStaffsByRole = panel.Team();

        var hire = panel.Card("Hire", Look.BottomLeft, new(40, 40), new(Half, 460), 28);
        dialog._textForMinutesParam = Param(hire.Write("_textForMinutesParam", Look.Top, new(0, -18), new(Half - 60, 50), 34, Look.Ink).Key("Hire_ForMinutes"));
        dialog._buttonAreaFree = hire.Area("_buttonAreaFree", Look.Top, new(0, -80), new(Half, 110));
        dialog._btnHireFree = dialog._buttonAreaFree.Button("_btnHireFree", Look.Go, Look.Middle, default, new(420, 100), "Hire_Free", fontSize: 42);
        // Lies exactly where _buttonAreaFree lies, so one of them has to be hidden. Its two
        // buttons take 26 + 290 and 204 + 26 of the 560, which leaves a gap of 14.
        dialog._buttonAreaHireTemp = hire.Area("_buttonAreaHireTemp", Look.Top, new(0, -80), new(Half, 110));
        dialog._btnHireTempByAD = dialog._buttonAreaHireTemp.VideoButton("_btnHireTempByAD", Look.Left, new(26, 0), new(290, 100), fontSize: 32);
        dialog._btnHireTempByAD._textMainTitle!.Wrapped(0.9f);
        dialog._btnHireTempByEnergy = dialog._buttonAreaHireTemp.EnergyButton("_btnHireTempByEnergy", Look.Right, new(-26, 0), new(204, 100));
        hire.Write("ForGood", Look.Top, new(0, -238), new(Half - 60, 50), 34, Look.Ink).Key("Hire_ForGood");
        dialog._btnHirePermanently = hire.EnergyButton("_btnHirePermanently", Look.Top, new(0, -300), new(420, 100));

        var train = panel.Card("Train", Look.BottomRight, new(-40, 40), new(Half, 460), 28);
        dialog._staffLevelUI = train.Training();
        dialog._buttonAreaUpgrade = train.Area("_buttonAreaUpgrade", Look.Bottom, new(0, 60), new(Half, 110));
        dialog._rootUpgradeUnlocked = dialog._buttonAreaUpgrade.Over("_rootUpgradeUnlocked");
        dialog._btnUpgrade = dialog._rootUpgradeUnlocked.PriceButton("_btnUpgrade", Look.Middle, default, new(420, 100));
        dialog._textUpgradeUnlockAt = dialog._buttonAreaUpgrade.Locked("_rootUpgradeLocked", Look.Middle, default, new(Half - 60, 90));
        // Locked hands back the label, so the plate to hide is its parent.
        dialog._rootUpgradeLocked = dialog._textUpgradeUnlockAt.Object.Parent;
        root.Add(dialog, null);
    }

    static QVPfUISimpleButton EnergyButton(this SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size) =>
        parent.Button(name, Look.Buy, place, offset, size, icon: Icons.Of(QVPurchaseMethodType.QVType.ByEnergy), fontSize: 42, hasTitle: true);

    /// <summary>As many places as the largest team has.</summary>
    static QVPfUIAssignedStaffForRole Team(this SceneObject panel)
    {
        // Sets both the width of the row and the number of items handed to the team: 8 steps of
        // 144 take 1152 of the panel's 1240.
        const int Places = 8;
        const float Size = 126, Step = 144;
        var row = panel.Area("_assignedStaffsByRole", Look.Top, new(0, -240), new(Places * Step, Size));
        var places = new QVPfUIAssignStaffItem[Places];
        for (int i = 0; i < Places; i++)
        {
            // A step of 144 less the size of 126 leaves 18, so an offset of 9 puts half of that on
            // either side: the first place runs from 9 to 135, the second starts at 153.
            var root = row.Area("Place", Look.Left, new(i * Step + 9, 0), new(Size));
            // The free, locked and taken looks lie on top of each other under this pivot, which
            // lets them move as one while the item shows the one that applies.
            var pivot = root.Over("_pivot");
            var free = pivot.Area("_rootNotAssigned", Look.Top, default, new(Size));
            free.Plate(Look.Well, Size / 2, 4);
            free.Icon("Plus", Look.Middle, default, 60, Icons.Plus).Colour = Look.PaleInk;
            var locked = pivot.Area("_rootLocked", Look.Top, default, new(Size));
            locked.Plate(Look.Off, Size / 2, 4);
            locked.Icon("Lock", Look.Middle, default, 60, Icons.Lock);
            var taken = pivot.Area("_rootAssigned", Look.Top, default, new(Size));
            var button = taken.Button("_btnStaff", Look.Back, Look.Middle, default, new(Size), icon: Icons.Of(QVStaffType.QVKind.Farmer));
            var clock = taken.Icon("_imgTemporaryHireIcon", Look.TopRight, new(14, 14), 48, Icons.Of(Icons.Sign.Clock));
            // The widgets are declared inside the loop, so each place is given its own set.
            places[i] = root.Add<QVPfUIAssignStaffItem>(place =>
            {
                (place._pivot, place._rootAssigned, place._rootNotAssigned, place._rootLocked) = (pivot, taken, free, locked);
                (place._btnStaff, place._imgTemporaryHireIcon) = (button, clock);
            });
        }
        return row.Add<QVPfUIAssignedStaffForRole>(team => team._assignedStaffInfo = places);
    }

    /// <summary>
    /// Lays out the figures that SetStaffRole fills in: level at the left, total gain at the right,
    /// the bar below and under it the gain of the next level.
    /// </summary>
    static QVPfUIStaffUpgradeLevel Training(this SceneObject card)
    {
        var level = card.Write("_textStaffLevel", Look.TopLeft, new(40, -24), new(220, 70), 50, Look.Ink).Key("Common_Level");
        card.Write("Speed", Look.TopRight, new(-40, -14), new(260, 40), 28, Look.SoftInk).Key("UIMenu_Staff_WorkSpeed");
        var total = card.Write("_textTotalPercent", Look.TopRight, new(-40, -48), new(260, 62), 44, Look.Good);
        var bar = card.MaskBar("_progress", Look.Go, Look.Top, new(0, -116), new(480, 50), Look.Buy);
        // Lets the bar show the text from SetCustomText, such as "2 / 5".
        bar._showCustomText1 = true;
        var more = card.Write("_textQuantity", Look.Top, new(0, -182), new(480, 60), 40, Look.Gold);
        return card.Add<QVPfUIStaffUpgradeLevel>(it => (it._textStaffLevel, it._textTotalPercent, it._textQuantity, it._progress) = (Param(level), total, more, bar));
    }
}
