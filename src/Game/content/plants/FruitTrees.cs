/*
 * Models the fruit plants as pairs of a green mesh and a mesh of fruits. Apple, cherry and orange
 * share Tree for the wood and crown and Crowned for the fruits, and differ only in colours, fruit
 * size and count. Grape and coffee have shapes of their own with places set by hand. All fruits go
 * through Crops.Hung in the end.
 */
using Engine;
using Produce = Game.QVFarmProduceType.QVType;

namespace Game;

/// <summary>Trees and shrubs that bear fruit, each in a bed of a metre, up to two metres high.</summary>
static class FruitTrees
{
    public static PlantModel Apple() =>
        new(Tree("Apple tree", Palette.Leaf, Palette.Meadow), Crowned(Produce.Fruits_Apple, 1.25f, 11));
    public static PlantModel Cherry() =>
        new(Tree("Cherry tree", Palette.Moss, Palette.Leaf), Crowned(Produce.Fruits_Cherry, 1.5f, 11));
    public static PlantModel Orange() =>
        new(Tree("Orange tree", Palette.Pine, Palette.Moss), Crowned(Produce.Fruits_Orange, 1.25f, 12));

    public static PlantModel Grape()
    {
        // A vine on a frame of two posts.
        var green = new MeshBuilder("Grape vine")
            .Paint(Palette.Oak).Boxes(0.42f, 0, 0, 0.07f, 1.62f, 0.07f, 0.02f)
            .Box(0, 1.5f, 0, 0.98f, 0.06f, 0.06f, 0.02f)
            .Box(0, 0.9f, 0, 0.9f, 0.04f, 0.04f, 0.01f)
            .Paint(Palette.Bark)
            .Tube(7, (new(0, 0, 0), 0.05f), (new(0.05f, 0.5f, 0.02f), 0.045f), (new(-0.03f, 1, 0), 0.04f), (new(-0.3f, 1.45f, 0), 0.025f))
            .Tube(6, (new(-0.01f, 0.9f, 0), 0.03f), (new(0.35f, 1.45f, 0), 0.02f));
        for (int i = 0; i < 22; i++)
        {
            // The remainder by 1 keeps the fraction of each product, which scatters the leaves
            // evenly and alike on each run. Here x stays within 0.48 of the middle and y between
            // 0.95 and 1.57; leaf 1 starts at x -0.11, y 1.33. Odd leaves point to +z and even
            // ones to -z, so both sides are covered.
            float x = (i * 0.382f % 1 - 0.5f) * 0.96f, y = 0.95f + i * 0.618f % 1 * 0.62f, way = i % 2 == 0 ? -1 : 1;
            green.Paint((i % 3) switch { 0 => Palette.Leaf, 1 => Palette.Meadow, _ => Palette.Moss }, sway: 0.25f)
                .Blade(new(x, y, 0), new(x + 0.1f * way, y - 0.02f, way * 0.24f), 0.26f, 0.1f, 2);
        }
        return new(
            green.Build(0.3f, 0.5f),
            Crops.Hung(Produce.Fruits_Grape, 1.5f, (-0.3f, 0.98f, -0.16f, 0), (0.02f, 0.8f, -0.17f, 40), (0.32f, 1.02f, -0.15f, 80),
                (-0.16f, 0.72f, 0.16f, 10), (0.2f, 0.9f, 0.16f, 60), (-0.34f, 1.06f, 0.15f, 0)));
    }

    public static PlantModel Coffee()
    {
        var green = new MeshBuilder("Coffee shrub")
            .Paint(Palette.Bark).Tube(7, (new(0, 0, 0), 0.045f), (new(0.02f, 0.7f, 0), 0.035f), (new(0, 1.35f, 0), 0.015f))
            .Paint(Palette.Pine, sway: 0.15f).Ball(0, 0.5f, 0, 0.27f, 0.3f, 0.27f, 11, 7, 0.2f)
            .Ball(0, 0.92f, 0, 0.2f, 0.28f, 0.2f, 10, 7, 0.2f);
        for (int i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
            // From the lowest leaf to the highest, y goes from 0.25 to 1.35 and the reach from
            // 0.46 to 0.185, which gives the shrub its cone.
            float y = 0.25f + i * 0.044f, reach = 0.46f - i * 0.011f;
            green.Paint((i % 3) switch { 0 => Palette.Pine, 1 => Palette.Moss, _ => Palette.Leaf }, sway: 0.25f)
                .Blade(new(sin * 0.04f, y, cos * 0.04f), new(sin * reach, y + 0.1f, cos * reach), 0.19f, 0.14f);
        }
        return new(
            green.Build(0.3f, 0.5f),
            Crops.Hung(Produce.Fruits_Coffee, 1.1f, (0.2f, 0.4f, -0.16f, 0), (-0.22f, 0.52f, -0.14f, 40), (0.06f, 0.66f, -0.24f, 90),
                (-0.1f, 0.84f, -0.18f, 0), (0.16f, 0.94f, 0.1f, 60), (0.2f, 0.5f, 0.2f, 0), (-0.2f, 0.7f, 0.16f, 30)));
    }

    /// <summary>
    /// The side branches start inside the trunk and end inside the two side balls, so no open end
    /// shows. The light ball on top ends at 1.68 + 0.28 = 1.96, just within two metres. Crowned has
    /// the measures of this crown in its own numbers, so both must change together.
    /// </summary>
    static Mesh Tree(string name, uint dark, uint light) => new MeshBuilder(name)
        .Paint(Palette.Bark)
        .Tube(9, (new(0, 0, 0), 0.12f), (new(0.02f, 0.25f, 0), 0.08f), (new(0, 0.75f, 0.01f), 0.07f), (new(0.02f, 1.2f, 0), 0.05f))
        .Tube(7, (new(0, 0.66f, 0), 0.05f), (new(0.25f, 1.05f, 0.05f), 0.03f))
        .Tube(7, (new(0, 0.72f, 0), 0.05f), (new(-0.24f, 1.1f, -0.06f), 0.03f))
        .Paint(dark, sway: 0.25f).Ball(0, 1.42f, 0, 0.52f, 0.46f, 0.5f, 14, 9, 0.1f)
        .Ball(-0.24f, 1.2f, -0.08f, 0.34f, 0.28f, 0.34f, 11, 7, 0.12f)
        .Ball(0.26f, 1.22f, 0.08f, 0.34f, 0.28f, 0.34f, 11, 7, 0.12f)
        .Paint(light, sway: 0.3f).Ball(0.06f, 1.68f, -0.06f, 0.36f, 0.28f, 0.36f, 12, 7, 0.12f)
        .Build(0.35f, 1.6f);

    // Fruits all round the crown.
    static Mesh Crowned(Produce fruit, float size, int count)
    {
        var places = new (float, float, float, float)[count];
        for (int i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn + 0.4f);
            // Half a step keeps up between 0 and 1, so the bracket stays within -0.6 and 0.7 and
            // the root never gets a negative number. The reach follows a ball: of 11 fruits the
            // first is 0.45 out at height 1.01, the sixth 0.53 at 1.29 and the last 0.41 at 1.57.
            float up = (i + 0.5f) / count, reach = MathF.Sqrt(1 - (up * 1.3f - 0.6f) * (up * 1.3f - 0.6f)) * 0.53f;
            places[i] = (sin * reach, 0.98f + up * 0.62f, cos * reach, i * 50);
        }
        return Crops.Hung(fruit, size, places);
    }
}
