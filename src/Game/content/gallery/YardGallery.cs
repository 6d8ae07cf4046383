using System.Numerics;
using Engine;

namespace Game;

/// <summary>A yard with everything that feet meet: steps, a ramp, a pit, corners, a narrow door, a kerb.</summary>
static class YardGallery
{
    public const string Scene = "gallery_yard";

    public static void Build()
    {
        // The ground has a hole of 5 by 4 metres for the pit.
        Block("West", Palette.Grass, -17.5f, 0, 35, 80, top: 0, height: 4);
        Block("East", Palette.Meadow, 22.5f, 0, 35, 80, top: 0, height: 4);
        Block("South", Palette.Clover, 2.5f, -17, 5, 46, top: 0, height: 4);
        Block("North", Palette.Clover, 2.5f, 25, 5, 30, top: 0, height: 4);
        Block("Pit floor", Palette.Soil, 2.5f, 8, 5, 4, top: -1.2f, height: 1);
        for (int i = 1; i <= 4; i++) Block("Way out", Palette.Stone, 5.15f - 0.3f * i, 8, 0.3f, 4, top: -0.24f * i, height: 1);

        // Up six steps, over a landing and down a ramp.
        for (int i = 0; i < 6; i++)
            Block("Step", i % 2 == 0 ? Palette.Sand : Palette.Linen, -6, 6 + 0.32f * i, 2, 0.32f, top: 0.18f * (i + 1), height: 0.18f * (i + 1));
        Block("Landing", Palette.Linen, -6, 9, 2, 2.4f, top: 1.08f, height: 1.08f);
        Block("Ramp", Palette.Honey, -6, 12.02f, 2, 3.9f, top: 0.53f, height: 0.3f, tilt: 16);
        foreach (float side in (ReadOnlySpan<float>)[-7.1f, -4.9f])
            Block("Rail", Palette.Coral, side, 9, 0.12f, 6, top: 2, height: 2);

        // A room with a door of 80 cm, a corner inside and a wedge between two walls.
        Block("Wall", Palette.Cream, -1.9f, -8, 3, 0.2f, top: 2.6f, height: 2.6f);
        Block("Wall", Palette.Cream, 1.9f, -8, 3, 0.2f, top: 2.6f, height: 2.6f);
        Block("Wall", Palette.Peach, -3.3f, -10.5f, 0.2f, 5, top: 2.6f, height: 2.6f);
        Block("Wall", Palette.Peach, 3.3f, -10.5f, 0.2f, 5, top: 2.6f, height: 2.6f);
        Block("Wall", Palette.Cream, 0, -13, 6.8f, 0.2f, top: 2.6f, height: 2.6f);
        Block("Slanted wall", Palette.Sky, 7, -6, 4, 0.2f, top: 2.6f, height: 2.6f, turn: 35);
        Block("Slanted wall", Palette.Sky, 7, -9, 4, 0.2f, top: 2.6f, height: 2.6f, turn: -35);

        Block("Kerb", Palette.Kerb, 8, 3, 3, 3, top: 0.14f, height: 0.14f);
        Block("Crate", Palette.Oak, 8, 3, 0.8f, 0.8f, top: 0.94f, height: 0.8f);
        PlayerStart.Build(Vector3.Zero, heading: 0);
    }

    static void Block(string name, uint colour, float x, float z, float width, float depth, float top, float height, float tilt = 0, float turn = 0)
    {
        var block = new SceneObject(name) { Position = new(x, top - height / 2, z), LocalEuler = new(tilt, turn, 0) };
        block.Add<BoxCollider>().Size = new(width, height, depth);
        block.Add<MeshRenderer>(renderer => renderer.Mesh = new MeshBuilder(name)
            .Paint(colour).Box(0, -height / 2, 0, width, height, depth, 0.02f)
            .Build(0));
    }
}
