/*
 * Builds three things, each below its own root: the rail of the pickup table, one ticket, and one
 * dish row of a ticket. The rail gets no tickets here; its component is only handed _rootItems and
 * four places. A ticket gets its rows below _parentItems when an order is set, so the sizes of
 * rail, ticket and row depend on each other through the shared constants.
 */
using Engine;

namespace Game;

/// <summary>The orders at the pickup table: slips of paper on a rail along the lower edge, below the trays.</summary>
static partial class Screens
{
    /// <summary>
    /// A step is the ticket's width plus a gap of 12.
    /// </summary>
    const float TicketWidth = 336, TicketHeight = 330, TicketStep = 348, RowHeight = 46;

    static void MenuServeTableApp(SceneObject root)
    {
        root.Screen(Look.Actions, needsPointer: true);
        var pivotShow = root.Over("_pivotShow");
        var pivotMove = pivotShow.Area("_pivotMove", Look.Bottom, default, new(4 * TicketStep, 400));
        var rail = pivotMove.Area("Rail", Look.Bottom, new(0, 356), new(4 * TicketStep + 20, 22));
        rail.Shadow(11, 4, 8);
        rail.Over("Bar").Plate(new(0xe8eef2, 0xa9b7c2, 0x7f8e9a), 11, 2);
        var band = pivotMove.Area("Band", Look.Bottom, new(0, 348), new(264, 38));
        band.Plate(Look.Tell, 19, 3);
        var open = band.Over("_textNotHandledOrder", 14, 1, 14, 1).Add<Label>(label =>
            (label.FontSize, label.SmallestSize, label.Side) = (26, 14, Look.Middle));
        var none = pivotMove.Panel("_rootNoOrders", Look.Bottom, new(0, 130), new(640, 120));
        none.Over("Text", 30, 10, 30, 10).Add<Label>(label =>
            (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (40, 22, Look.Middle, Look.Ink)).Key("Serve_NoOrders");
        var items = pivotMove.Over("_rootItems");
        var boost = ExperienceOffer(pivotShow);
        root.Add<QVPfUIMenuServeTableApp>(app =>
        {
            app._uiXPBoostByRV = boost;
            (app._pivotShow, app._pivotMove, app._rootItems, app._rootNoOrders, app._textNotHandledOrder) =
                (pivotShow, pivotMove, items, none, open);
            // Offsets from the middle of the lower edge, with x at -522, -174, 174 and 522, which
            // suits the Look.Bottom anchor of a ticket. At height 18 a ticket's top lies at 348
            // and its clip reaches 368, over the rail that begins at 356.
            app._points = [new(-1.5f * TicketStep, 18), new(-0.5f * TicketStep, 18), new(0.5f * TicketStep, 18), new(1.5f * TicketStep, 18)];
        });
    }

    static void MenuServeTableTicket(SceneObject root)
    {
        root.Add<Rectangle>(area => area.At(Look.Bottom, default, new(TicketWidth, TicketHeight)));
        // MoveTo shifts the root and SetVisibleClickable scales the pivot, so both can run at
        // once.
        var pivot = root.Over("_pivot");
        var fade = pivot.Add<Fade>();
        pivot.Shadow(16, 6, 12);
        var frame = pivot.Over("_imgFrame").Fill(Look.Gold, 18, isTouchable: true);
        pivot.Over("Paper", 6, 6, 6, 6).Plate(Look.Paper, 13);
        // The clip that holds it to the rail.
        pivot.Area("Clip", Look.Top, new(0, 20), new(72, 34)).Plate(new(0xdfe6ea, 0x97a6b2, 0x74848f), 10, 2);
        var number = pivot.Write("_textOrderID", Look.Top, new(0, -14), new(TicketWidth - 40, 42), 32, Look.Ink);
        // Four rows of 46 fill 60 to 244 from the top, and the button begins at 330 - 12 - 66 =
        // 252, so there is no room for a fifth row.
        var rows = pivot.Area("_parentItems", Look.Top, new(0, -60), new(TicketWidth - 28, 4 * RowHeight));
        rows.Add<LineLayout>(line => (line.IsColumn, line.Side) = (true, Look.Middle));
        var serve = pivot.Button("_btnServe", Look.Go, Look.Bottom, new(0, 12), new(TicketWidth - 60, 66), "Serve_Serve");
        // The button has a Fade of its own because SetVisibleClickable pales it to 0.35 but the
        // whole ticket only to 0.8.
        root.Add<QVPfUIMenuServeTableAppItem>(ticket =>
        {
            (ticket._pivot, ticket._posCenter, ticket._parentItems, ticket._imgFrame, ticket._fade) =
                (pivot, frame.Object, rows, frame, fade);
            (ticket._textOrderID, ticket._btnServe, ticket._fadeServe) = (number, serve, serve._pivot!.Add<Fade>());
        });
    }

    static void MenuServeTableTicketRow(SceneObject root)
    {
        root.Add<Rectangle>(area => area.At(Look.Top, default, new(TicketWidth - 28, RowHeight)));
        var icon = root.Icon("_iconMenu", Look.Left, default, RowHeight + 6);
        // In a row 308 wide the name runs from 56 to 214, the count from 214 to 266 and the tick
        // from 266 to 308, so widening one pushes it into the next.
        var name = root.Write("_textMenuName", Look.Left, new(56, 0), new(158, RowHeight), 28, Look.Ink).Wrapped(0.8f);
        var count = root.Write("_textMenuCount", Look.Right, new(-42, 0), new(52, RowHeight), 28, Look.SoftInk);
        // Tick, open circle and red ring share the right end; SetCheck shows the circle only when
        // the dish is neither ready nor lacking something.
        var check = root.Icon("_imageMarkCheck", Look.Right, default, 42, Icons.Tick);
        check.Colour = Look.Good;
        // An open circle that waits for its tick: a cross would say that something is wrong.
        var cross = root.Icon("_imageMarkX", Look.Right, new(-6, 0), 30, Icons.Ring);
        cross.Colour = Look.PaleInk;
        // A red ring with what the dish waits for.
        var missing = root.Area("_rootMissing", Look.Right, new(5, 0), new(42));
        missing.Fill(Look.Bad, 21);
        missing.Over("Paper", 3, 3, 3, 3).Fill(Look.White, 18);
        root.Add<QVPfUIMenuServeTableAppItemOneMenu>(row =>
        {
            (row._iconMenu, row._textMenuName, row._textMenuCount, row._imageMarkCheck, row._imageMarkX) = (icon, name, count, check, cross);
            (row._rootMissing, row._iconMissing) = (missing, missing.Icon("_iconMissing", Look.Middle, default, 32));
        });
    }
}
