/*
 * Builds the meshes of five potted plants, each handed back as an array with a single Piece. A
 * plant method feeds paints and shapes into one MeshBuilder and turns it into a mesh only at the
 * end. The paint set last holds for the shapes that follow, so the order of the calls decides the
 * colours. Pot draws the vessel and its soil and returns the same builder, which lets the plant go
 * on in the same chain; the palm makes its own basket instead. Around turns a fraction of a circle
 * into a direction on the ground, and nearly all leaves, legs and thorns are spread with it.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What makes the store greener.</summary>
static class PottedPlants
{
    /// <summary>Fronds that bow over the rim, on a stand of three legs.</summary>
    public static Piece[] Fern()
    {
        var plant = new MeshBuilder("Fern");
        for (int leg = 0; leg < 3; leg++)
        {
            // Thirds of a turn put the legs 120 degrees apart. Each leans in from 0.24 on the
            // floor to 0.17 at height 0.3.
            var way = Around(leg / 3f);
            plant.Paint(Palette.Oak).Bar(way * 0.24f, way * 0.17f + new Vector3(0, 0.3f, 0), 0.022f, 6);
        }
        // The legs are drawn before this pose, so they keep their floor heights while pot and
        // fronds are lifted by 0.2. The leg tops therefore end 0.1 above the pot's bottom, close
        // to its wall.
        Pot(plant.Pose(0, 0.2f, 0), Palette.White, 0.2f, 0.26f);
        for (int i = 0; i < 34; i++)
        {
            // The first frond reaches 0.47 out with its tip at 0.14, lower than its root at 0.22,
            // and so hangs over the rim. The last reaches about 0.23 out and 0.53 up.
            float rise = i / 34f;
            // GoldenTurn is an angle in radians, while Around wants whole turns, hence the
            // division by Tau. The golden angle keeps leaves from standing straight above one
            // another.
            var way = Around(i * Shapes.GoldenTurn / MathF.Tau);
            plant.Paint((i % 3) switch { 0 => Palette.Moss, 1 => Palette.Leaf, _ => Palette.Grass }, sway: 0.15f)
                .Blade(way * 0.05f + new Vector3(0, 0.22f, 0), way * (0.47f - 0.25f * rise) + new Vector3(0, 0.14f + 0.4f * rise, 0), 0.12f, 0.24f, 4);
        }
        return [new(plant.Pose().Build(0.2f, 0.3f))];
    }

    /// <summary>Large shining leaves along a stem.</summary>
    public static Piece[] RubberPlant()
    {
        var plant = Pot(new MeshBuilder("Rubber plant"), Palette.Teal, 0.24f, 0.36f)
            .Paint(Palette.Bark).Tube(7, (new(0, 0.3f, 0), 0.03f), (new(0.03f, 0.8f, 0), 0.024f), (new(0, 1.25f, 0.02f), 0.012f));
        for (int i = 0; i < 15; i++)
        {
            // Leaves climb from 0.5 to about 1.23, just under the stem's tip at 1.25, and shorten
            // from 0.4 to about 0.23 on the way.
            float y = 0.5f + i * 0.052f;
            var way = Around(i * Shapes.GoldenTurn / MathF.Tau);
            plant.Paint(i % 2 == 0 ? Palette.Pine : Palette.Moss, gloss: 0.5f, sway: 0.1f)
                .Blade(new(0.02f, y, 0), way * (0.4f - i * 0.012f) + new Vector3(0, y + 0.14f, 0), 0.19f, 0.1f, 4);
        }
        return [new(plant.Build(0.2f, 0.5f))];
    }

    /// <summary>A bowl full of flowers.</summary>
    public static Piece[] Flowers()
    {
        ReadOnlySpan<uint> petals = [Palette.Candy, Palette.White, Palette.Honey, Palette.Lilac];
        var plant = Pot(new MeshBuilder("Flower pot"), Palette.Azure, 0.27f, 0.3f)
            .Paint(Palette.Leaf, sway: 0.05f).Ball(0, 0.36f, 0, 0.29f, 0.16f, 0.29f, 12, 7, 0.1f);
        for (int i = 0; i < 17; i++)
        {
            // The square root gives every flower about the same area, where a plain fraction would
            // crowd the middle. Distances run from about 0.04 to 0.275.
            float far = 0.28f * MathF.Sqrt((i + 0.4f) / 17);
            // Height falls with the square of the distance, which makes a dome: about 0.62 in the
            // middle and 0.5 at the edge.
            var at = Around(i * Shapes.GoldenTurn / MathF.Tau) * far + new Vector3(0, 0.62f - far * far * 1.6f, 0);
            plant.Paint(Palette.Moss, sway: 0.1f).Bar(at with { X = at.X * 0.7f, Y = 0.4f, Z = at.Z * 0.7f }, at, 0.009f, 4)
                .Paint(petals[i % petals.Length], sway: 0.1f).Lathe(at.X, at.Y - 0.03f, at.Z, 7, (0, 0), (0.075f, 0.045f), (0.03f, 0.055f))
                .Paint(Palette.Sun, sway: 0.1f).Ball(at.X, at.Y + 0.026f, at.Z, 0.024f, 0.018f, 0.024f, 6, 4);
        }
        return [new(plant.Build(0.2f, 0.3f))];
    }

    /// <summary>Two arms and a flower on its head.</summary>
    public static Piece[] Cactus()
    {
        // The body starts at 0.25, below the soil at about 0.28, so no gap shows. Each arm is a
        // tube closed by a ball of the same width at its last point.
        var plant = Pot(new MeshBuilder("Cactus"), Palette.Brick, 0.22f, 0.32f)
            .Paint(Palette.Leaf).Loft(14, new(0.25f, 0.11f, 0.11f), new(0.5f, 0.14f, 0.14f), new(0.8f, 0.135f, 0.135f), new(0.95f, 0.1f, 0.1f), new(1.02f, 0, 0))
            .Tube(9, (new(0.1f, 0.55f, 0), 0.06f), (new(0.27f, 0.57f, 0), 0.065f), (new(0.29f, 0.8f, 0), 0.06f))
            .Ball(0.29f, 0.8f, 0, 0.06f, 0.07f, 0.06f, 9, 6)
            .Tube(9, (new(-0.1f, 0.44f, 0), 0.055f), (new(-0.25f, 0.46f, 0), 0.06f), (new(-0.27f, 0.63f, 0), 0.055f))
            .Ball(-0.27f, 0.63f, 0, 0.055f, 0.065f, 0.055f, 9, 6)
            .Paint(Palette.Candy).Lathe(0.02f, 0.99f, -0.02f, 8, (0, 0), (0.09f, 0.07f), (0.04f, 0.075f))
            .Paint(Palette.Sun).Ball(0.02f, 1.065f, -0.02f, 0.03f, 0.025f, 0.03f, 7, 5);
        // Pale thorns in rows.
        plant.Paint(Palette.Cream);
        for (int i = 0; i < 40; i++)
        {
            // The remainder picks one of eight directions, and the whole-number division below
            // picks one of five rows, from 0.42 to 0.82. Thorn 10 is the third in the second row.
            var at = Around(i % 8 / 8f) * 0.138f;
            plant.Ball(at.X, 0.42f + i / 8 * 0.1f, at.Z, 0.011f, 0.011f, 0.011f, 5, 3);
        }
        return [new(plant.Build(0.2f, 0.3f))];
    }

    /// <summary>As tall as a guest, in a basket.</summary>
    public static Piece[] Palm()
    {
        var plant = new MeshBuilder("Palm")
            .Paint(Palette.Wheat).Lathe(0, 0, 0, 16, (0, 0), (0.22f, 0), (0.28f, 0.18f), (0.25f, 0.36f), (0.22f, 0.36f), (0.22f, 0.32f))
            .Paint(Palette.Crust).Ring(0, 0.1f, 0, 0.262f, 0.014f, 18, 5).Ring(0, 0.2f, 0, 0.28f, 0.014f, 18, 5).Ring(0, 0.35f, 0, 0.245f, 0.02f, 18, 6)
            .Paint(Palette.Soil).Lathe(0, 0.3f, 0, 14, (0.22f, 0), (0, 0.03f))
            .Paint(Palette.Oak);
        // Each piece of the trunk sits 0.11 higher and 0.01 further along X, so it leans to 0.07,
        // where the fronds are rooted.
        for (int ring = 0; ring < 8; ring++) plant.Can(0.01f * ring, 0.3f + ring * 0.11f, 0, 0.055f - ring * 0.002f, 0.12f, 0.02f, 9, 0.068f - ring * 0.002f);
        for (int i = 0; i < 13; i++)
        {
            float rise = i / 13f;
            var way = Around(i * Shapes.GoldenTurn / MathF.Tau);
            plant.Paint(i % 2 == 0 ? Palette.Leaf : Palette.Moss, sway: 0.25f)
                .Blade(new(0.07f, 1.16f, 0), way * (0.64f - 0.2f * rise) + new Vector3(0.07f, 1.02f + 0.5f * rise, 0), 0.16f, 0.36f, 5);
        }
        return [new(plant.Build(0.25f, 0.5f))];
    }

    /// <summary>Filled with earth.</summary>
    static MeshBuilder Pot(MeshBuilder plant, uint paint, float radius, float height) => plant
        .Paint(paint, gloss: 0.4f)
        .Lathe(0, 0, 0, 18, (0, 0), (radius * 0.7f, 0), (radius * 0.94f, height * 0.8f), (radius, height * 0.82f), (radius, height), (radius * 0.86f, height), (radius * 0.86f, height * 0.85f))
        .Paint(Palette.Soil).Lathe(0, height * 0.86f, 0, 14, (radius * 0.87f, 0), (0, 0.02f));

    /// <summary>A step in a direction, counted in turns.</summary>
    static Vector3 Around(float turns)
    {
        // Zero turns points along Z and a quarter turn along X. The result has length one and no
        // height, so callers scale it and add Y themselves.
        var (sin, cos) = MathF.SinCos(turns * MathF.Tau);
        return new(sin, 0, cos);
    }
}
