using Engine;

namespace Game;

/// <summary>
/// What a plant consists of: its green, which grows evenly; its fruits, which come late and get their colour last; and its dry remains. Wheat
/// changes its green for gold when it is ripe.
/// </summary>
/// <param name="IsInGround">What comes out of the ground has its colour from the beginning.</param>
sealed record PlantModel(Mesh Green, Mesh? Fruits, Mesh? Ripe = null, bool IsInGround = false)
{
    public Mesh? Unripe { get; } = Fruits is null || IsInGround ? null : Painted(Fruits, Palette.Moss, Palette.Lime);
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
        }
        return Painted(dry, Palette.Cocoa, Palette.Birch);
    }

    /// <summary>The same shape between two colours, by how light it was.</summary>
    static Mesh Painted(Mesh model, uint dark, uint light)
    {
        var painted = new MeshBuilder(model.Name).Add(model).Build(0);
        for (int i = 0; i < painted.Colours.Count; i++)
        {
            uint c = painted.Colours[i];
            float part = ((c & 255) * 0.3f + (c >> 8 & 255) * 0.6f + (c >> 16 & 255) * 0.1f) / 255;
            painted.Colours[i] = Colour.Blend(Colour.Of(dark), Colour.Of(light), part * 1.1f - 0.1f).Packed;
        }
        return painted.Changed();
    }
}
