using System.Numerics;

namespace Engine;

/// <summary>Something that an interface element shows.</summary>
public abstract class Graphic : Component
{
    public Colour Colour { get; set; } = Colour.White;
    /// <summary>Stops the pointer. Icons, texts and effects let it through.</summary>
    public bool IsTouchable { get; set; }

    internal abstract void Draw(InterfaceDrawing drawing, Rectangle area);

    /// <summary>The size that it asks for at a width (0 for any); none when it takes what it gets.</summary>
    internal virtual Vector2? Needed(float width) => null;

    public Tween ColourTo(Colour colour, float seconds) => Tweens.Tint(Object, () => Colour, value => Colour = value, colour, seconds);
    public Tween CoverTo(float cover, float seconds) => Tweens.Value(Object, Colour.A, cover, seconds, value => Colour = Colour.WithCover(value));
}
