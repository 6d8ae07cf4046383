namespace Engine;

/// <summary>
/// What makes the elements below it visible: on the virtual screen, which it then always covers, or standing in the
/// world, where one unit is one metre times the object's scale. Higher orders lie on top; of equal ones the last shown.
/// </summary>
public sealed class Canvas : Component
{
    static readonly List<Canvas> shown = [];

    static Canvas() => Run.OnEnd(shown.Clear);

    /// <summary>From the lowest to the topmost.</summary>
    public static ReadOnlySpan<Canvas> Shown => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(shown);

    int order;

    public bool IsInWorld { get; set; }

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
