using System.Numerics;

namespace Engine;

/// <summary>A picture, or a part of one, for the interface. The border keeps its size when the sprite is stretched.</summary>
public sealed record Sprite(string Name, Picture Picture, float Border = 0)
{
    public Vector2 Size => new(Picture.Width, Picture.Height);
}
