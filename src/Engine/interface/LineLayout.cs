/*
 * Lines up the children that take part in the layout, along x for a row or y for a column. Arrange
 * places them in a known size, while Needed adds up the size they ask for. Both measure through
 * SizeOf, and Along and Across let the same sums serve both directions.
 */
using System.Numerics;

namespace Engine;

/// <summary>A row or a column.</summary>
public sealed class LineLayout : Layout
{
    public bool IsColumn { get; set; }
    /// <summary>Children are as wide as the column or as high as the row.</summary>
    public bool Stretches { get; set; }
    /// <summary>Children share the length of the line evenly.</summary>
    public bool Shares { get; set; }

    internal override void Arrange(Rectangle own, Vector2 size)
    {
        var room = size - Margins;
        int count = CountOf(own);
        if (count == 0) return;
        // Here length holds only the gaps, so share must be taken before the children are added:
        // room 320, three children and gap 10 give (320 - 20) / 3 = 100.
        float length = Along(Gap) * (count - 1), share = (Along(room) - length) / count;
        foreach (var child in own.Object.ChildList)
            if (TakesPart(child)) length += Along(SizeOf(child.Rectangle!, room));
        // Negative when the children are too long: room 100, length 140 and side 0.5 start at -20,
        // so both ends stick out equally.
        float at = Shares ? 0 : (Along(room) - length) * Along(Side);
        foreach (var child in own.Object.ChildList)
        {
            if (!TakesPart(child)) continue;
            var childSize = SizeOf(child.Rectangle!, room);
            if (Shares) childSize = IsColumn ? childSize with { Y = share } : childSize with { X = share };
            float aside = (Across(room) - Across(childSize)) * Across(Side);
            Put(own, size, child.Rectangle!, new Vector2(Left, High) + (IsColumn ? new(aside, at) : new Vector2(at, aside)), childSize);
            at += Along(childSize) + Along(Gap);
        }
    }

    internal override Vector2 Needed(Rectangle own, float width)
    {
        float length = Along(Gap) * Math.Max(CountOf(own) - 1, 0), widest = 0;
        foreach (var child in own.Object.ChildList)
        {
            if (!TakesPart(child)) continue;
            // Height 0 means not known yet, so a row keeps its children's own heights here, while
            // a column can already stretch them to the width.
            var size = SizeOf(child.Rectangle!, new(width - Left - Right, 0));
            length += Along(size);
            widest = MathF.Max(widest, Across(size));
        }
        return (IsColumn ? new Vector2(widest, length) : new Vector2(length, widest)) + Margins;
    }

    /// <summary>While the own size is still sought there is no room to stretch over.</summary>
    Vector2 SizeOf(Rectangle child, Vector2 room)
    {
        var size = child.SizeDelta;
        if (Stretches && Across(room) > 0) size = IsColumn ? size with { X = room.X } : size with { Y = room.Y };
        return child.Fitted(size);
    }

    float Along(Vector2 v) => IsColumn ? v.Y : v.X;
    float Across(Vector2 v) => IsColumn ? v.X : v.Y;
}
