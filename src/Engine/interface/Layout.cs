using System.Numerics;

namespace Engine;

/// <summary>Puts the active children of its element in order.</summary>
public abstract class Layout : Component
{
    public float Left { get; set; }
    public float Right { get; set; }
    public float Low { get; set; }
    public float High { get; set; }
    public Vector2 Gap { get; set; }
    /// <summary>Where the children stand when there is room left: 0 left and high, 0.5 in the middle, 1 right and low.</summary>
    public Vector2 Side { get; set; }

    protected Vector2 Margins => new(Left + Right, Low + High);

    internal abstract void Arrange(Rectangle own, Vector2 size);
    internal abstract Vector2 Needed(Rectangle own, float width);

    protected static bool TakesPart(SceneObject child) => child.IsSwitchedOn && child.Rectangle is { IgnoresLayout: false };

    protected static int CountOf(Rectangle own)
    {
        int count = 0;
        foreach (var child in own.Object.ChildList)
            if (TakesPart(child)) count++;
        return count;
    }

    /// <summary>Places a child by its upper left corner, counted from that of the parent, downwards.</summary>
    protected static void Put(Rectangle own, Vector2 parent, Rectangle child, Vector2 corner, Vector2 size)
    {
        var low = new Vector2(corner.X, parent.Y - corner.Y - size.Y) - own.Pivot * parent;
        child.Place(low + child.Pivot * size, size);
    }

    protected internal override void OnEnable() => Object.Rectangle?.Refresh();
    protected internal override void OnDisable() => Object.Rectangle?.Refresh();
}
