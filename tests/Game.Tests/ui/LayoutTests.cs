/*
 * Checks the arithmetic of two layouts, the tab bar and the grid, against positions worked out by
 * hand. Both hang on one bare screen, which is built anew for each test.
 */
using System.Numerics;
using Engine;
using Page = Game.QVTabMenuItemType;

namespace Game.Tests;

public sealed class LayoutTests : GameTest
{
    readonly SceneObject screen = new SceneObject("Screen").Screen(Look.Hud);

    [Fact]
    public void Tabs_make_room_for_the_active_one()
    {
        var bar = screen.Tabs("Bar", Look.Middle, default, new(600, 80), Page.Play_Store, Page.Play_Manage, Page.Play_Staff, Page.Play_Bank);
        (bar._gap, bar._activeItemSizeMultiplier) = (0, new(1.2f, 1));
        Frames(1);
        Assert.Equal([0f, 150, 300, 450], Places());
        bar.SetActiveMenuItem(0, withChangeEffect: false);
        Assert.Equal([0f, 171, 314, 457], Places());
        Assert.Equal(28.57f, bar._menuItems[0].Object.Rectangle!.Offset.Y, 0.01f);

        int told = 0;
        bar.OnTabMenuClicked = _ => told++;
        bar.LockTabMenuItem(Page.Play_Staff, true);
        bar._menuItems[2]._button!._btnNormal!.Click();
        // A click on the locked tab neither tells anyone nor changes the active one; the click on
        // a free tab below does both.
        Assert.Equal((0, 0), (told, bar.GetActiveMenuItemIndex()));
        bar._menuItems[1]._button!._btnNormal!.Click();
        Assert.Equal((1, 1), (told, bar.GetActiveMenuItemIndex()));

        IEnumerable<float> Places() => bar._menuItems.Select(static tab => MathF.Round(tab.Object.Rectangle!.Offset.X));
    }

    [Fact]
    public void Cells_of_a_grid_stay_when_its_frame_is_sized_afterwards()
    {
        var area = screen.Area("Grid", Look.Bottom, default, new(100));
        var grid = area.Add<QVUILayoutGrid>();
        SceneObject[] cells = [.. Enumerable.Range(0, 8).Select(_ => area.Area("Cell", Look.Middle, default, new(10)))];
        grid.RefreshLayout();
        var before = cells[6].Position;
        // The numbers fit cells of 128 with gaps of 16, six to a row: 6 * 128 + 5 * 16 = 848 and 2
        // * 128 + 16 = 272. Cell 6 begins the second row at -424 + 64 = -360.
        Assert.Equal(new(848, 272), grid.GetLayoutSize());
        Assert.Equal(new(-360, 64), cells[6].Rectangle!.Offset);
        // The frame grows from 100 to its full size only now, and the cells must not move with it.
        area.Rectangle!.Size = grid.GetLayoutSize();
        Assert.Equal(before, cells[6].Position);
    }
}
