using System.Numerics;

namespace Engine;

/// <summary>How a surface takes light and what shows behind it.</summary>
public enum MaterialKind
{
    /// <summary>Painted and lit.</summary>
    Solid,
    /// <summary>Glass: lit, mirrors the sky and lets through what stands behind it.</summary>
    Glass,
    /// <summary>Moving water.</summary>
    Water,
    /// <summary>One clean see-through figure, without its own inside: a thing that is being placed.</summary>
    Ghost,
    /// <summary>The plain colour and texture, without light; may be see-through.</summary>
    Flat,
    /// <summary>Marks where an outlined thing stands; draws nothing itself.</summary>
    OutlineMask,
    /// <summary>The line round what was marked, "_OutlineWidth" wide on a screen 1080 high.</summary>
    OutlineFill,
}

/// <summary>A texture with how often it repeats over the surface and how far it is shifted.</summary>
public readonly record struct TextureUse(Picture Picture, Vector2 Scale, Vector2 Offset)
{
    public TextureUse(Picture picture) : this(picture, Vector2.One, Vector2.Zero) { }
}

/// <summary>How a part of a mesh is drawn: named colours, numbers and textures. Shared unless copied.</summary>
public sealed class Material(string name, MaterialKind kind = MaterialKind.Solid)
{
    /// <summary>Multiplies what is painted; its cover counts on see-through kinds.</summary>
    public const string BaseColour = "_BaseColor";
    public const string BaseMap = "_BaseMap";

    /// <summary>Shows a mesh as it is painted.</summary>
    public static Material Painted { get; } = new("Painted");

    public string Name { get; } = name;
    public MaterialKind Kind { get; } = kind;
    public Dictionary<string, Colour> Colours { get; } = [];
    public Dictionary<string, float> Numbers { get; } = [];
    public Dictionary<string, TextureUse> Textures { get; } = [];

    /// <summary>The colour with the name, white while none is set.</summary>
    public Colour ColourOf(string name) => Colours.TryGetValue(name, out var colour) ? colour : Colour.White;
    public float NumberOf(string name, float otherwise = 0) => Numbers.TryGetValue(name, out float number) ? number : otherwise;

    /// <summary>Shifts a texture over the surface; nothing without that texture.</summary>
    public void SetOffset(string name, Vector2 offset)
    {
        if (Textures.TryGetValue(name, out var use)) Textures[name] = use with { Offset = offset };
    }

    public void SetScale(string name, Vector2 scale)
    {
        if (Textures.TryGetValue(name, out var use)) Textures[name] = use with { Scale = scale };
    }

    public Material Copy()
    {
        var copy = new Material(Name, Kind);
        foreach (var (key, colour) in Colours) copy.Colours[key] = colour;
        foreach (var (key, number) in Numbers) copy.Numbers[key] = number;
        foreach (var (key, texture) in Textures) copy.Textures[key] = texture;
        return copy;
    }

    internal bool IsOutline => Kind >= MaterialKind.OutlineMask;
    internal bool IsSeeThrough => Kind is not MaterialKind.Solid && !IsOutline;
}
