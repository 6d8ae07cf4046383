/*
 * Builds the staff page with its two inner pages, and lays out the cards that their lists show.
 * TradeCard and SpeedCard each get a bare card object, put icons, texts and buttons on it, and add
 * the component last with references to these parts. What depends on a state sits under a root of
 * its own, which the component's RefreshUI switches on or off.
 */
using System.Numerics;
using Engine;
using Page = Game.QVTabMenuItemType;

namespace Game;

static partial class Screens
{
    static QVPfUIOrderAppPageStaff StaffPage(SceneObject parent)
    {
        var staff = AppPage<QVPfUIOrderAppPageStaff>(parent, Page.Play_Staff);
        // Both inner pages are created inside this place, so it is needed first.
        var pages = staff.PlaceForPages();
        var trades = AppPage<QVPfUIOrderAppPageStaffStaff>(pages, Page.Play_Staff_Staff);
        // OnCreate of the page wraps this list in its card list, so it has to be set before that
        // runs. The same holds for the speeds below.
        trades._listView = trades.Object.List("_listView", 24, 8, 18, 8);
        var speeds = AppPage<QVPfUIOrderAppPageStaffWorkingSpeed>(pages, Page.Play_Staff_WorkSpeed);
        speeds._listScrollView = speeds.Object.List("_listScrollView", 24, 8, 18, 8);
        staff.AddPages(600, trades, speeds);
        return staff;
    }

    static QVPfUIOrderAppPageStaffStaffItem TradeCard(SceneObject card)
    {
        // The whole card is the button.
        var button = card.TouchArea("_btnItem");
        button._playDefaultClickSfx = true;
        // A hand that wants them trained shows their level.
        var (levelPlace, levelSize) = (new Vector2(164, 16), new Vector2(82, 46));
        button._posCenter = button._btnNormal!.Object.Area("_posCenter", Look.BottomLeft, levelPlace, levelSize);
        var icon = card.Icon("_iconStaffRole", Look.Left, new(2, 0), 136);
        // The key is empty because RefreshUI sets the term once the trade is known. So it is with
        // the description.
        var name = card.Write("_textStaffRoleName", Look.TopLeft, new(140, -6), new(264, 42), 32, Look.Ink).Key("");
        var work = card.Write("_textStaffRoleDescription", Look.TopLeft, new(140, -46), new(268, 82), 23, Look.SoftInk).Wrapped(0.88f).Key("");
        work.Side = Vector2.Zero;
        // RefreshUI shows either this root or the locked one, never both, so the lock can take the
        // same strip at the bottom as the level and the hire button.
        var open = card.Over("_rootUnlocked");
        // Has the place and size of _posCenter above; move one and the hand misses the badge. It
        // reaches from 164 to 246, which leaves 4 before the hire button at 250.
        var badge = open.Area("Level", Look.BottomLeft, levelPlace, levelSize);
        badge.Plate(Look.Tell, 23, 3);
        var level = badge.Over("_textStaffLevel", 8, 2, 8, 2)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side) = (28, 16, Look.Middle)).Key("Common_Level");
        // The card answers as a whole, but people look for something to press.
        var hire = open.Button("_btnHire", Look.Go, Look.BottomLeft, new(250, 10), new(158, 58), "Staff_Hired", fontSize: 28);
        var locked = card.Over("_rootLocked");
        var unlock = locked.Locked("Lock", Look.BottomLeft, new(164, 14), new(242, 62));
        unlock.Object.Get<Label>()!.Wrapped(0.9f);
        // OnCreate sets the handlers of both buttons, so they are handed over here. The head count
        // is written into the hire button's own title, not into a label beside it.
        return card.Add<QVPfUIOrderAppPageStaffStaffItem>(item =>
        {
            (item._iconStaffRole, item._btnItem, item._rootLocked, item._rootUnlocked) = (icon, button, locked, open);
            (item._textStaffRoleName, item._textStaffRoleDescription, item._textUnlockCondition) = (Param(name), Param(work), unlock);
            (item._textStaffLevel, item._textStaffCount, item._btnHire) = (Param(level), Param(hire._textMainTitle!), hire);
        });
    }

    /// <summary>
    /// The left part, with icon, name and description, ends at 146 + 400 = 546. The numbers and the
    /// bar begin at 566, and the right end is for the price or the sign of the highest level.
    /// </summary>
    static QVPfUIManagingAppWorkSpeedItem SpeedCard(SceneObject card)
    {
        var icon = card.Icon("_iconWorkSpeedType", Look.Left, new(14, 0), 116);
        var name = card.Write("_textName", Look.TopLeft, new(146, -14), new(400, 44), 32, Look.Ink);
        var work = card.Write("_textDescription", Look.TopLeft, new(146, -58), new(400, 66), 22, Look.SoftInk).Wrapped();
        work.Side = Vector2.Zero;
        // The three numbers stand side by side over the bar: 570 to 680, 690 to 800 and 820 to
        // 940, within the bar's 566 to 946.
        var level = card.Write("_textCurrentLevel", Look.TopLeft, new(570, -14), new(110, 44), 30, Look.Gold).Key("Common_Level");
        var total = card.Write("_textTotalSpeedPercent", Look.TopLeft, new(690, -14), new(110, 44), 28, Look.Ink);
        var next = card.Write("_textUpgradeQuantity", Look.TopLeft, new(820, -14), new(120, 44), 28, Look.Good);
        var bar = card.MaskBar("_progressBar", Look.Go, Look.BottomLeft, new(566, 26), new(380, 40), Look.Buy);
        // RefreshUI writes the level into this text, such as "3 / 10".
        bar._showCustomText1 = true;
        // Most of it is still empty.
        (bar._textCustom!.Colour, bar._textCustom.Outline) = (Look.Ink, 0);
        // The upgrade button and the plate for the highest level share the right end. RefreshUI
        // shows one of the two.
        var open = card.Over("_rootNotMAX");
        var upgrade = open.PriceButton("_btnUpgrade", Look.Right, new(-24, 10), new(270, 76));
        var full = card.Area("_rootMAX", Look.Right, new(-60, 0), new(200, 70));
        full.Plate(Look.Go, 35, 4);
        full.Over("Text", 10, 2, 10, 2).Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side) = (40, 20, Look.Middle))
            .Key("TextMAX");
        // Comes last, when the parts exist; OnCreate of the item needs the upgrade button.
        return card.Add<QVPfUIManagingAppWorkSpeedItem>(item =>
        {
            (item._iconWorkSpeedType, item._progressBar, item._textName, item._textDescription) = (icon, bar, name, work);
            (item._textCurrentLevel, item._textTotalSpeedPercent, item._textUpgradeQuantity) = (Param(level), total, next);
            (item._rootMAX, item._rootNotMAX, item._btnUpgrade) = (full, open, upgrade);
        });
    }
}
