/*
 * Builds a tab bar and wires it to its controls. Tabs works out one width for the resting tabs,
 * lets Tab build one item per page, and gives the items to the QVPfUITabMenuControl with the gap
 * and the growth of the active one. Tab stacks faces, icon, text and touch areas on a pivot, then
 * hands them to a QVPfUISimpleButton and, with that button, to the QVPfUITabMenuItem.
 */
using System.Numerics;
using Engine;

namespace Game;

static partial class Widgets
{
    /// <summary>A bar with a tab for each page. The active one grows upwards out of it; its neighbours give way.</summary>
    public static QVPfUITabMenuControl Tabs(this SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size, params QVTabMenuItemType[] pages)
    {
        const float Growth = 1.06f, Gap = 8;
        var root = parent.Area(name, place, offset, size);
        // The active tab counts as 1.06 widths, so the row still fits when it grows. Four pages on
        // 836: (836 - 24) / 4.06 = 200, and 3 * 200 + 212 + 24 is 836 again.
        float width = (size.X - Gap * (pages.Length - 1)) / (pages.Length - 1 + Growth);
        QVPfUITabMenuItem[] tabs = [.. pages.Select(page => root.Tab(page, new(width, size.Y)))];
        // The height grows by as many units as the width: 200 wide and 100 high, both gain 12,
        // which makes the factors 1.06 and 1.12.
        return root.Add<QVPfUITabMenuControl>(bar =>
            (bar._menuItems, bar._gap, bar._activeItemSizeMultiplier) = (tabs, Gap, new(Growth, 1 + (Growth - 1) * width / size.Y)));
    }

    static QVPfUITabMenuItem Tab(this SceneObject bar, QVTabMenuItemType page, Vector2 size)
    {
        float radius = MathF.Min(size.Y / 2, 24);
        var root = bar.Area(page.ToString(), Look.TopLeft, default, size);
        var pivot = root.Over("_pivot");
        SceneObject Face(string face, Shade shade)
        {
            var area = pivot.Over(face);
            area.Plate(shade, radius, 4);
            return area;
        }
        // Only the main pages have a picture.
        bool hasIcon = (int)page % 100 == 0;
        float sign = MathF.Min(size.Y - 16, size.X * 0.28f);
        // The faces come before icon and text because later children are drawn over earlier ones.
        var (resting, active, locked) = (Face("_parentNotActivated", Look.Back), Face("_parentActivated", Look.Buy), Face("_parentLocked", Look.Off));
        locked.Icon("Lock", Look.Left, new(8, 0), MathF.Min(sign, 56), Icons.Lock);
        var icon = pivot.Icon("_imageIcon", Look.Left, new(8, 0), sign);
        var text = pivot.Over("_textItemNameParam", hasIcon ? sign + 10 : 14, 4, 10, 4)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side) = (MathF.Min(size.Y * 0.42f, 36), 14, Look.Middle));
        var upgrade = pivot.Area("_rootUpgradeText", Look.TopLeft, new(-6, 12), new(40));
        upgrade.Plate(Look.Go, 20, 3);
        upgrade.Icon("Arrow", Look.Middle, default, 32, Icons.ArrowUp);

        // The button gets a clear touch area for each of its two states, laid over all the faces
        // and texts.
        var touch = pivot.Over("Touch");
        touch.Fill(Colour.Clear, isTouchable: true);
        var asleep = pivot.Over("Asleep");
        asleep.Fill(Colour.Clear, isTouchable: true);
        var button = root.Add<QVPfUISimpleButton>(it => (it._pivot, it._posCenter, it._btnNormal, it._btnDisabled) = (pivot, pivot, touch.Add<Button>(), asleep.Add<Button>()));
        // The badge is made in here, after the touch areas, and so lies above them.
        return root.Add<QVPfUITabMenuItem>(tab =>
        {
            (tab._tabMenuItemType, tab._center, tab._button, tab._badge) = (page, pivot, button, pivot.Badge());
            (tab._parentNotActivated, tab._parentActivated, tab._parentLocked, tab._rootUpgradeText) = (resting, active, locked, upgrade);
            (tab._imageIcon, tab._textItemNameParam) = (icon, text.Object.Add<QVLocalizeWithParam>());
            (tab._textColorActive, tab._textColorNotActive) = (Look.Ink, Look.Ink);
        });
    }
}
