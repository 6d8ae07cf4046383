using System.Numerics;

namespace Engine;

/// <summary>
/// The area of an interface element, y up. Its edges hang on anchors in the parent's area (0 left or low, 1 right or
/// high); the pivot is the point that it stands on and turns about. Whoever reads a place or a size gets the laid-out
/// one, on inactive elements too.
/// </summary>
public sealed class Rectangle : Component
{
    static readonly List<Rectangle> resized = [];

    Vector2 anchorLow = new(0.5f), anchorHigh = new(0.5f), pivot = new(0.5f), extra = new(100);
    Vector2 size, rest;
    bool needsLayout = true, isTurned, wasMirrored;

    /// <summary>Layouts above leave it where it is.</summary>
    public bool IgnoresLayout { get; set; }
    /// <summary>Lies over everything else on its canvas, with its place, fades and masks as they are. The pointer meets it where it hangs.</summary>
    public bool IsDrawnLast { get; set; }

    /// <summary>
    /// Whether what it holds changes sides for those who read from the right: rows, fills and texts begin there. Not
    /// said, it does as its parent, and the topmost does. Anchors and offsets stay as they were written.
    /// </summary>
    public bool? FollowsReading { get; set; }
    internal bool IsMirrored { get; private set; }

    public Vector2 AnchorLow { get => anchorLow; set => Set(ref anchorLow, value); }
    public Vector2 AnchorHigh { get => anchorHigh; set => Set(ref anchorHigh, value); }
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }
    /// <summary>What its size has over the distance of its anchors; the size itself when they are one point.</summary>
    public Vector2 SizeDelta { get => extra; set => Set(ref extra, value); }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 Offset
    {
        get => new(Object.OwnPosition.X, Object.OwnPosition.Y);
        set => Object.OwnPosition = new(value, Object.OwnPosition.Z);
    }

    public Vector2 Size
    {
        get
        {
            Settle();
            return size;
        }
        set => SizeDelta += value - Size;
    }

    // The corners in its own space.
    public Vector2 Low => -pivot * Size;
    public Vector2 High => Low + size;

    /// <summary>Where the middle is in the world; for screen canvases, on the virtual screen.</summary>
    public Vector3 Centre => Object.ToWorld(new((Low + High) / 2, 0));

    /// <summary>Whether a point of the virtual screen lies in the area; for elements of screen canvases.</summary>
    public bool Holds(Vector2 point)
    {
        var (at, low, high) = (Object.ToLocal(new(point, 0)), Low, High);
        return at.X >= low.X && at.X < high.X && at.Y >= low.Y && at.Y < high.Y;
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Refresh();
    }

    /// <summary>Stretches over the parent, less these margins.</summary>
    public Rectangle Fill(float left = 0, float low = 0, float right = 0, float high = 0)
    {
        var margins = new Vector2(left + right, low + high);
        (anchorLow, anchorHigh, extra) = (Vector2.Zero, Vector2.One, -margins);
        Offset = new Vector2(left, low) - pivot * margins;
        Refresh();
        return this;
    }

    /// <summary>Stands with its pivot at the same point of the parent, moved by the offset.</summary>
    public Rectangle At(Vector2 point, Vector2 offset, Vector2 size)
    {
        (anchorLow, anchorHigh, pivot, extra) = (point, point, point, size);
        Offset = offset;
        Refresh();
        return this;
    }

    /// <summary>From the offset to the place in the parent's space.</summary>
    internal Vector3 FromAnchors(Vector3 offset)
    {
        Settle();
        return new(rest.X + (isTurned ? -offset.X : offset.X), rest.Y + offset.Y, offset.Z);
    }

    internal Vector3 ToAnchors(Vector3 place)
    {
        Settle();
        return new(isTurned ? rest.X - place.X : place.X - rest.X, place.Y - rest.Y, place.Z);
    }

    internal bool IsRoot => Object.Parent?.Rectangle is null;
    /// <summary>A root with a screen canvas covers the virtual screen, wherever its object hangs.</summary>
    internal bool CoversScreen => Canvas is { IsInWorld: false } && IsRoot;
    internal Canvas? Canvas { get; set; }

    Rectangle Root
    {
        get
        {
            var top = this;
            while (top.Object.Parent?.Rectangle is { } above) top = above;
            return top;
        }
    }

    /// <summary>Something that sizes depend on has changed: all is laid out again before the next reading.</summary>
    public void Refresh() => Root.needsLayout = true;

    static Vector2 ScreenSize => new(Screen.Width, Screen.Height);

    void Settle()
    {
        var root = Root;
        if (root.needsLayout || root.wasMirrored != Screen.BeginsRight || root.CoversScreen && root.size != ScreenSize) root.LayOut();
    }

    void LayOut()
    {
        (needsLayout, wasMirrored) = (false, Screen.BeginsRight);
        Place(Vector2.Zero, CoversScreen ? ScreenSize : Fitted(extra));
        Arrange();
        // Told last: a hook may ask for sizes and change them.
        while (resized.Count > 0)
        {
            var changed = resized[^1].Object;
            resized.RemoveAt(resized.Count - 1);
            if (!changed.IsActive) continue;
            for (int i = 0; i < changed.Components.Count; i++) changed.Components[i].Call(Hooks.Resized);
        }
    }

    internal void Place(Vector2 newRest, Vector2 newSize)
    {
        var above = Object.Parent?.Rectangle;
        IsMirrored = Screen.BeginsRight && (FollowsReading ?? above?.IsMirrored ?? true);
        bool turns = above is { IsMirrored: true };
        // As far from the right edge as it would be from the left one.
        if (turns) newRest.X = (1 - 2 * above!.pivot.X) * above.size.X - newRest.X - (1 - 2 * pivot.X) * newSize.X;
        if (newSize != size)
        {
            size = newSize;
            resized.Add(this);
            if (Canvas is not null) Object.MarkMoved();
        }
        if (newRest == rest && turns == isTurned) return;
        (rest, isTurned) = (newRest, turns);
        Object.MarkMoved();
    }

    void Arrange()
    {
        var layout = Object.Get<Layout>();
        if (layout is { Enabled: false }) layout = null;
        layout?.Arrange(this, size);
        foreach (var child in Object.ChildList)
        {
            if (child.Rectangle is not { } element) continue;
            if (layout is null || element.IgnoresLayout || !child.IsSwitchedOn)
            {
                var span = (element.anchorHigh - element.anchorLow) * size;
                element.Place((element.anchorLow - pivot) * size + span * element.pivot, element.Fitted(span + element.extra));
            }
            element.Arrange();
        }
    }

    /// <summary>The size, with the directions that follow the content replaced by what that needs.</summary>
    internal Vector2 Fitted(Vector2 given)
    {
        if (Object.Get<FitContent>() is not { Enabled: true } fit) return given;
        var needed = Needed(fit.Width ? 0 : given.X);
        return new(fit.Width ? needed.X : given.X, fit.Height ? needed.Y : given.Y);
    }

    /// <summary>What the content asks for: a layout for all it holds, a text for its lines at the width, otherwise the own size.</summary>
    internal Vector2 Needed(float width)
    {
        if (Object.Get<Layout>() is { Enabled: true } layout) return layout.Needed(this, width);
        return Object.Get<Graphic>()?.Needed(width) ?? extra;
    }
}
