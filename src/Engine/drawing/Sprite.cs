using System.Numerics;

namespace Engine;

/// <summary>A picture, or a part of one, for the interface. The border keeps its size when the sprite is stretched.</summary>
public sealed record Sprite(string Name, Picture Picture, float Border = 0)
{
    static Sprite() => Run.OnEnd(static () => Coming = null);

    internal static IEnumerable<Sprite>? Coming { get; set; }

    /// <summary>Brings pictures to the graphics card with the next frame: the first sight of each costs some milliseconds otherwise.</summary>
    public static void Prepare(IEnumerable<Sprite> sprites) => Coming = sprites;

    public Vector2 Size => new(Picture.Width, Picture.Height);
}
