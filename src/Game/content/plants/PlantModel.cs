using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// What a plant consists of: its green, which grows evenly; its fruits, which come late; and its dry remains. Wheat
/// changes its green for gold when it is ripe.
/// </summary>
sealed record PlantModel(Mesh Green, Mesh? Fruits, Mesh? Ripe = null)
{
    public Mesh Withered { get; } = Dry(Ripe ?? Green);

    /// <summary>The same plant without life: brown, sunk and leaning over.</summary>
    static Mesh Dry(Mesh plant)
    {
        var dry = new MeshBuilder("Withered").Add(plant).Build(0);
        float height = MathF.Max(plant.High.Y, 0.1f);
        for (int i = 0; i < dry.Corners.Count; i++)
        {
            var at = dry.Corners[i];
            float up = MathF.Max(at.Y, 0) / height;
            dry.Corners[i] = new(at.X * (1 - 0.35f * up) + 0.22f * up * up * height, at.Y * (1 - 0.3f * up), at.Z * (1 - 0.35f * up));
            uint c = dry.Colours[i];
            float light = ((c & 255) * 0.3f + (c >> 8 & 255) * 0.6f + (c >> 16 & 255) * 0.1f) / 255;
            dry.Colours[i] = Colour.Blend(Colour.Of(Palette.Cocoa), Colour.Of(Palette.Birch), light * 1.1f - 0.1f).Packed;
        }
        return dry.Changed();
    }
}
