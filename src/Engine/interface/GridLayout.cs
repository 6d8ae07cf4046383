/*
 * Places the children that take part in equal cells, row by row, and measures the room they need
 * with the same column arithmetic.
 */
using System.Numerics;

namespace Engine;

/// <summary>Cells of one size, row by row.</summary>
public sealed class GridLayout : Layout
{
    public Vector2 Cell { get; set; } = new(100);
    /// <summary>0 takes as many as fit.</summary>
    public int Columns { get; set; }

    internal override void Arrange(Rectangle own, Vector2 size)
    {
        int count = Math.Max(CountOf(own), 1), columns = Math.Min(ColumnsIn(size.X), count), i = 0;
        var start = new Vector2(Left, High) + (size - Margins - TakenBy(count, columns)) * Side;
        foreach (var child in own.Object.ChildList)
        {
            if (!TakesPart(child)) continue;
            Put(own, size, child.Rectangle!, start + new Vector2(i % columns, i / columns) * (Cell + Gap), Cell);
            i++;
        }
    }

    internal override Vector2 Needed(Rectangle own, float width)
    {
        int count = CountOf(own);
        if (count == 0) return Margins;
        // Width 0 sets no limit: without fixed Columns all cells stand in one row.
        return TakenBy(count, Math.Min(width > 0 || Columns > 0 ? ColumnsIn(width) : count, count)) + Margins;
    }

    /// <summary>
    /// Rows round up and the last gap is dropped: 7 cells in 3 columns take 3 rows and 2 gaps.
    /// </summary>
    Vector2 TakenBy(int count, int columns) => new Vector2(columns, (count + columns - 1) / columns) * (Cell + Gap) - Gap;

    /// <summary>
    /// The last cell needs no gap, so one is added first: 320 without margins, cells of 100 and
    /// gaps of 10 give 330.01 / 110, so 3.
    /// </summary>
    int ColumnsIn(float width) => Columns > 0 ? Columns : Math.Max((int)((width - Left - Right + Gap.X + 0.01f) / (Cell.X + Gap.X)), 1);
}
