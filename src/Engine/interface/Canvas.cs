using System.Numerics;

namespace Engine;

/// <summary>
/// What makes the elements below it visible: on the virtual screen, which it then always covers, or standing in the
/// world, where one unit is one metre times the object's scale. Higher orders lie on top; of equal ones the last shown.
/// </summary>
public sealed class Canvas : Component
{
    const float FadingPart = 0.1f;

    static readonly List<Canvas> shown = [];

    static Canvas() => Run.OnEnd(shown.Clear);

    /// <summary>From the lowest to the topmost.</summary>
    public static ReadOnlySpan<Canvas> Shown => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(shown);

    int order;

    public bool IsInWorld { get; set; }

    /// <summary>It covers the whole screen and lets nothing through: the world is not drawn meanwhile.</summary>
    public bool HidesWorld { get; set; }

    public static bool IsWorldHidden => shown.Exists(static canvas => canvas.HidesWorld);

    /// <summary>Metres from which one that stands in the world can be seen; over the last of them it fades.</summary>
    public float Reach { get; set; } = 25;

    public int Order
    {
        get => order;
        set
        {
            order = value;
            if (shown.Remove(this)) Show();
        }
    }

    /// <summary>Only the topmost canvas of a tree draws it.</summary>
    public bool IsRoot => Object.Rectangle is { IsRoot: true };

    /// <summary>Metres round its place that it has filled so far.</summary>
    internal float Radius { get; set; } = 2;

    /// <summary>How much of it shows to an eye in the world: nothing from too far away.</summary>
    internal float CoverFrom(Vector3 eye) => Math.Clamp((Reach - Vector3.Distance(eye, Object.Position)) / (Reach * FadingPart), 0, 1);

    protected internal override void OnEnable()
    {
        var rectangle = Object.Rectangle ?? Object.Add<Rectangle>();
        rectangle.Canvas = this;
        rectangle.Refresh();
        Object.MarkMoved();
        Show();
    }

    void Show()
    {
        int place = shown.Count;
        while (place > 0 && shown[place - 1].order > order) place--;
        shown.Insert(place, this);
    }

    protected internal override void OnDisable() => shown.Remove(this);
}
