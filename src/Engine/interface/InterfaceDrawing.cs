using System.Numerics;

namespace Engine;

public enum DrawnKind { Panel, Sprite, Glyph, Texture, Cover }

/// <summary>One thing to draw: a rounded panel, a sprite, a letter, a repeating texture, or a cover with a hole.</summary>
public struct DrawnElement
{
    public DrawnKind Kind;
    /// <summary>From the element's space to the canvas.</summary>
    public Matrix3x2 Place;
    public Vector2 Centre, Half;
    /// <summary>What of the canvas it may touch: low and high corner.</summary>
    public Vector4 Clip;
    public float Radius, Softness, Border;
    /// <summary>How much of a round element shows, clockwise from the top; 1 is all.</summary>
    public float Round;
    public uint High, Low, BorderColour;
    public Sprite? Sprite;
    public Picture? Texture;
    /// <summary>The part of the picture, or the middle and half size of the hole.</summary>
    public Vector4 Part;
    public Glyph Letter;
    public float FontSize, Outline;
}

/// <summary>What a canvas shows in this frame, from back to front. Refilled every frame without allocating.</summary>
public sealed class InterfaceDrawing
{
    static readonly Vector4 everything = new(float.MinValue, float.MinValue, float.MaxValue, float.MaxValue);

    readonly List<(SceneObject Thing, Matrix3x2 Where, Vector4 Visible, float Alpha)> last = [];
    DrawnElement[] elements = new DrawnElement[256];
    Matrix3x2 place;
    Vector4 clip;
    float cover;

    public int Count { get; private set; }
    public ReadOnlySpan<DrawnElement> Elements => elements.AsSpan(0, Count);

    /// <param name="alpha">How much of the whole canvas shows.</param>
    public void Fill(Canvas canvas, float alpha = 1)
    {
        Count = 0;
        last.Clear();
        var root = canvas.Object;
        // Reading the size settles the layout of the whole tree.
        var start = Matrix3x2.CreateTranslation(canvas.IsInWorld ? Vector2.Zero : root.Rectangle!.Size * root.Rectangle.Pivot);
        Walk(root, start, canvas.IsInWorld ? everything : new(0, 0, Screen.Width, Screen.Height), alpha);
        for (int i = 0; i < last.Count; i++) Walk(last[i].Thing, last[i].Where, last[i].Visible, last[i].Alpha);
    }

    /// <summary>How far the elements reach from the middle of the canvas.</summary>
    public float Radius
    {
        get
        {
            float farthest = 0;
            foreach (ref readonly var element in Elements)
                farthest = MathF.Max(farthest, Vector2.Transform(element.Centre, element.Place).Length() + element.Half.Length() + element.FontSize);
            return farthest;
        }
    }

    void Walk(SceneObject thing, in Matrix3x2 where, Vector4 visible, float alpha)
    {
        if (thing.Rectangle is not { } area) return;
        foreach (var component in thing.ComponentList)
            switch (component)
            {
                case Fade { Enabled: true } fade: alpha *= fade.Cover; break;
                case Graphic { Enabled: true } graphic when alpha > 0.002f:
                    (place, clip, cover) = (where, visible, alpha);
                    graphic.Draw(this, area);
                    break;
                case RectangleMask { Enabled: true } mask:
                    var (low, high) = mask.AreaOf(area);
                    visible = Meet(visible, BoundsOf(low, high, where));
                    break;
            }
        if (alpha <= 0.002f) return;
        foreach (var child in thing.ChildList)
        {
            if (!child.IsActive) continue;
            if (child.Rectangle is { IsDrawnLast: true }) last.Add((child, PlaceOf(child) * where, visible, alpha));
            else Walk(child, PlaceOf(child) * where, visible, alpha);
        }
    }

    /// <summary>From the child's space to its parent's, as seen from the front.</summary>
    internal static Matrix3x2 PlaceOf(SceneObject child)
    {
        var (at, scale) = (child.LocalPosition, child.LocalScale);
        if (child.LocalRotation.IsIdentity) return new(scale.X, 0, 0, scale.Y, at.X, at.Y);
        var x = Vector3.Transform(Vector3.UnitX, child.LocalRotation) * scale.X;
        var y = Vector3.Transform(Vector3.UnitY, child.LocalRotation) * scale.Y;
        return new(x.X, x.Y, y.X, y.Y, at.X, at.Y);
    }

    static Vector4 BoundsOf(Vector2 low, Vector2 high, in Matrix3x2 where)
    {
        Vector2 a = Vector2.Transform(low, where), b = Vector2.Transform(high, where);
        return new(Vector2.Min(a, b), Vector2.Max(a, b).X, Vector2.Max(a, b).Y);
    }

    /// <summary>Whether anything between the corners could be seen: a long list has most of its rows outside.</summary>
    internal bool CanShow(Vector2 low, Vector2 high)
    {
        if (place is not { M12: 0, M21: 0 }) return true;
        var seen = Meet(clip, BoundsOf(low, high, place));
        return seen.X < seen.Z && seen.Y < seen.W;
    }

    static Vector4 Meet(Vector4 a, Vector4 b) => new(MathF.Max(a.X, b.X), MathF.Max(a.Y, b.Y), MathF.Min(a.Z, b.Z), MathF.Min(a.W, b.W));

    /// <summary>Adds an element; the colours still have their own cover.</summary>
    internal void Add(DrawnElement element, Colour high, Colour low, Colour border = default)
    {
        if (Count == elements.Length) Array.Resize(ref elements, Count * 2);
        (element.Place, element.Clip) = (place, clip);
        element.High = Covered(high);
        element.Low = Covered(low);
        element.BorderColour = Covered(border);
        if (element.Round == 0) element.Round = 1;
        elements[Count++] = element;
    }

    /// <summary>Adds a sprite that is turned about its own middle, in radians.</summary>
    internal void AddTurned(Sprite sprite, Vector2 middle, Vector2 size, float angle, Colour colour)
    {
        var (sin, cos) = MathF.SinCos(angle);
        var around = place;
        place = new Matrix3x2(cos, sin, -sin, cos, middle.X, middle.Y) * place;
        Add(new DrawnElement { Kind = DrawnKind.Sprite, Sprite = sprite, Half = size / 2, Part = new(0, 0, 1, 1) }, colour, colour);
        place = around;
    }

    uint Covered(Colour colour) => colour.WithCover(colour.A * cover).Packed;
}
