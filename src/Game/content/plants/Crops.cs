/*
 * Models each crop as a PlantModel, mostly from a mesh of the plant and a second one of its
 * produce, so that the two stay apart. Leaves and stalks are set in loops that turn each one by
 * Shapes.GoldenTurn from the last, which spreads them round the stem without any random numbers.
 * Bush and Staked make the two shared shapes of foliage, and Hung places copies of a produce
 * model. FruitTrees uses Hung too, so a change there reaches both classes.
 */
using System.Numerics;
using Engine;
using Produce = Game.QVFarmProduceType.QVType;

namespace Game;

/// <summary>The crops as they stand in a bed, each on a quarter of a square metre.</summary>
static class Crops
{
    /// <summary>
    /// Wheat has no separate produce: the second mesh is null, and the third is the whole plant
    /// again in ripe colours. Both come from Ears, so the stalks stand in the same places when one
    /// replaces the other.
    /// </summary>
    public static PlantModel Wheat()
    {
        return new(Ears(Palette.Meadow, Palette.Lime), null, Ears(Palette.Wheat, Palette.Honey));

        static Mesh Ears(uint stalk, uint ear)
        {
            var model = new MeshBuilder("Wheat plant");
            for (int i = 0; i < 11; i++)
            {
                var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
                // Feet lie from 0.02 to 0.14 off the middle, and heights go round 0.54, 0.61 and
                // 0.68. The top is 1.9 times as far out as the foot, so the outer stalks lean
                // most, up to 0.27.
                float reach = 0.02f + i * 0.012f, height = 0.54f + i % 3 * 0.07f;
                var foot = new Vector3(sin * reach, 0, cos * reach);
                var top = foot * 1.9f + new Vector3(0, height, 0);
                // The vector (cos, -sin) is square to the stalk's own direction (sin, cos), so the
                // leaf leaves sideways and not along the lean.
                model.Paint(stalk, sway: 0.3f).Bar(foot, top, 0.012f, 4)
                    .Blade(Vector3.Lerp(foot, top, 0.3f), Vector3.Lerp(foot, top, 0.6f) + new Vector3(cos, 0.05f, -sin) * 0.16f, 0.06f, 0.05f, 2);
                model.Paint(ear, sway: 0.35f);
                // Three grains of 0.08 stand 0.05 apart and so overlap by 0.03, which makes one
                // ear from 0.03 below the top to 0.15 above it.
                for (int k = 0; k < 3; k++)
                    model.Lathe(top.X, top.Y - 0.03f + k * 0.05f, top.Z, 5, (0.01f, 0), (0.042f, 0.025f), (0.03f, 0.055f), (0, 0.08f));
            }
            return model.Build(0.3f, 0.3f);
        }
    }

    public static PlantModel Corn()
    {
        var green = new MeshBuilder("Corn plant")
            .Paint(Palette.Meadow, sway: 0.25f).Tube(7, (new(0, 0, 0), 0.03f), (new(0.01f, 0.6f, 0), 0.025f), (new(0, 1.15f, 0.01f), 0.014f));
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
            // Leaves climb from 0.12 to 0.96 while their reach shrinks from 0.36 to 0.21, so the
            // plant tapers upwards.
            float y = 0.12f + i * 0.14f;
            green.Paint(i % 2 == 0 ? Palette.Leaf : Palette.Grass, sway: 0.3f)
                .Blade(new(0, y, 0), new(sin * (0.36f - i * 0.025f), y + 0.16f, cos * (0.36f - i * 0.025f)), 0.14f, 0.2f);
        }
        green.Paint(Palette.Wheat, sway: 0.35f);
        // Five steps of 1.26 radians make about one full turn. The rays start at 1.12, inside the
        // stem that ends at 1.15.
        for (int i = 0; i < 5; i++)
            green.Bar(new(0, 1.12f, 0), new(MathF.Sin(i * 1.26f) * 0.08f, 1.32f, MathF.Cos(i * 1.26f) * 0.08f), 0.008f, 4);
        return new(
            green.Build(0.3f, 0.4f),
            Hung(Produce.Crops_Corn, 1.15f, (0.09f, 0.42f, -0.06f, 0), (-0.08f, 0.64f, -0.04f, 160), (0.02f, 0.8f, 0.08f, 80)));
    }

    /// <summary>
    /// Bush gives back an open builder, so the flowers join the same mesh before Build. They sit at
    /// 0.37 and 0.4, above leaves that end near 0.34, and the tubers lie with their origins just
    /// below the ground.
    /// </summary>
    public static PlantModel Potato() => new(
        Bush("Potato plant", 0.34f, 9, Palette.Leaf, Palette.Moss)
            .Paint(Palette.White, sway: 0.3f).Ball(0.05f, 0.4f, -0.03f, 0.03f, 0.02f, 0.03f, 7, 4)
            .Ball(-0.07f, 0.37f, 0.05f, 0.03f, 0.02f, 0.03f, 7, 4)
            .Build(0.3f, 0.2f),
        Hung(Produce.Crops_Potato, 0.85f, (0.14f, -0.01f, -0.1f, 20), (-0.13f, -0.01f, -0.08f, 120), (0.02f, -0.01f, 0.16f, 70)), IsInGround: true);

    /// <summary>
    /// Each place is X, Y, Z and a turn in degrees. The fruits must sit at the skin of the foliage
    /// to be seen: the first is 0.19 from the axis, where the lowest ball is up to 0.2 wide. Higher
    /// ones move inwards with the column, so a change to Staked calls for new places here and in
    /// Paprika.
    /// </summary>
    public static PlantModel Tomato() => new(
        Staked("Tomato plant", 0.86f, Palette.Moss, Palette.Leaf),
        Hung(Produce.Crops_Tomato, 1, (0.13f, 0.2f, -0.14f, 0), (-0.14f, 0.28f, -0.12f, 50), (0.05f, 0.44f, -0.17f, 90),
            (-0.08f, 0.58f, -0.09f, 10), (0.02f, 0.26f, 0.18f, 70), (-0.13f, 0.46f, 0.11f, 0), (0.15f, 0.5f, 0.08f, 30)));

    public static PlantModel Paprika() => new(
        Staked("Paprika plant", 0.66f, Palette.Leaf, Palette.Meadow),
        Hung(Produce.Crops_Paprika, 0.95f, (0.1f, 0.1f, -0.17f, 0), (-0.15f, 0.2f, -0.1f, 50), (0.03f, 0.33f, -0.14f, 90),
            (0.1f, 0.2f, 0.16f, 20), (-0.1f, 0.3f, 0.12f, 70)));

    public static PlantModel Carrot()
    {
        var green = new MeshBuilder("Carrot plant");
        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
            // Later leaves reach farther and end lower, from 0.06 out at 0.46 high to 0.22 out at
            // 0.33, so the tuft opens like a fountain.
            float reach = 0.06f + i * 0.02f;
            green.Paint(i % 2 == 0 ? Palette.Leaf : Palette.Grass, sway: 0.4f)
                .Blade(new(sin * 0.015f, 0.04f, cos * 0.015f), new(sin * reach, 0.46f - i * 0.016f, cos * reach), 0.11f, 0.14f);
        }
        // Only the top of the root is modelled: it runs from 0.06 below the ground to 0.09 above
        // it.
        var root = new MeshBuilder("Carrot top")
            .Paint(Palette.Orange).Lathe(0, -0.06f, 0, 12, (0.06f, 0), (0.08f, 0.1f), (0.06f, 0.14f), (0, 0.15f))
            .Build(0);
        return new(green.Build(0.25f, 0.2f), root, IsInGround: true);
    }

    public static PlantModel Mushroom()
    {
        var green = new MeshBuilder("Mushroom bed")
            .Paint(Palette.Moss).Ball(0, 0, 0, 0.2f, 0.03f, 0.19f, 10, 5, 0.2f)
            .Paint(Palette.Walnut).Bar(new(-0.2f, 0.04f, 0.1f), new(0.2f, 0.05f, 0.14f), 0.045f, 8)
            .Build(0.1f, 0.1f);
        // A large one among smaller ones.
        return new(green, new MeshBuilder("Mushrooms")
            .Add(Hung(Produce.Crops_Mushroom, 1.5f, (0, 0.01f, -0.02f, 0)))
            .Add(Hung(Produce.Crops_Mushroom, 1, (0.15f, 0.01f, -0.08f, 40), (-0.14f, 0.01f, -0.07f, 90)))
            .Add(Hung(Produce.Crops_Mushroom, 0.7f, (-0.05f, 0.01f, -0.16f, 0), (0.12f, 0.05f, 0.12f, 20)))
            .Build(0), IsInGround: true);
    }

    static MeshBuilder Bush(string name, float height, int leaves, uint light, uint dark)
    {
        var model = new MeshBuilder(name)
            .Paint(dark, sway: 0.25f).Ball(0, height * 0.5f, 0, 0.13f, height * 0.45f, 0.13f, 10, 7, 0.25f);
        for (int i = 0; i < leaves; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
            // The product 0.6f * i comes first and keeps the division in floats; i / leaves in
            // brackets would be a whole-number division and give 0 for each leaf. With a height of
            // 0.34 and 9 leaves they run from 0.085 to 0.27.
            float y = height * (0.25f + 0.6f * i / leaves);
            model.Paint(i % 2 == 0 ? light : dark, sway: 0.3f)
                .Blade(new(sin * 0.05f, y, cos * 0.05f), new(sin * 0.22f, y + 0.07f, cos * 0.22f), 0.13f, 0.14f);
        }
        return model;
    }

    // A leafy column that climbs a stick: broad below, slim above.
    static Mesh Staked(string name, float height, uint dark, uint light)
    {
        // The three balls cover 0.10 to 0.54, 0.42 to 0.82 and 0.73 to 1.03 of the height, so they
        // overlap without a gap. The stick is 0.12 longer than the height and shows above them.
        var model = new MeshBuilder(name)
            .Paint(Palette.Birch).Bar(new(0.02f, 0, 0.03f), new(0.02f, height + 0.12f, 0.03f), 0.016f, 6)
            .Paint(Palette.Meadow).Bar(new(0, 0, 0), new(0, 0.2f, 0), 0.025f, 6)
            .Paint(dark, sway: 0.15f).Ball(0, height * 0.32f, 0, 0.2f, height * 0.22f, 0.2f, 11, 7, 0.16f)
            .Ball(0.02f, height * 0.62f, 0.01f, 0.165f, height * 0.2f, 0.165f, 10, 7, 0.16f)
            .Paint(light, sway: 0.2f).Ball(-0.01f, height * 0.88f, 0, 0.115f, height * 0.15f, 0.115f, 9, 6, 0.16f);
        for (int i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
            // Leaves start 0.1 from the axis, within the foliage, and their reach falls from 0.27
            // to 0.16 as they climb.
            float y = height * (0.2f + i * 0.07f), reach = 0.27f - i * 0.012f;
            model.Paint(i % 2 == 0 ? light : dark, sway: 0.25f)
                .Blade(new(sin * 0.1f, y, cos * 0.1f), new(sin * reach, y + 0.04f, cos * reach), 0.17f, 0.14f, 2);
        }
        return model.Build(0.3f, 0.3f);
    }

    /// <summary>Pieces of produce on a plant: where they hang and how they are turned.</summary>
    internal static Mesh Hung(Produce produce, float size, params ReadOnlySpan<(float X, float Y, float Z, float Turn)> places)
    {
        // All pieces end up in one mesh, so single fruits can't be shown or hidden later.
        var model = new MeshBuilder("Fruits");
        foreach (var (x, y, z, turn) in places) model.Pose(x, y, z, yaw: turn, scale: size).Add(Goods.MeshOf(produce));
        return model.Build(0);
    }
}
