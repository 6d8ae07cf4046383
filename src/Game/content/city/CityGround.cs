/*
 * Draws the flat parts of the city as separate meshes, which City1 collects: land, street, paving,
 * paths, quay and water. The public makers lay rectangles through Tiles, Patch, Path and
 * MeshBuilder calls, all in city coordinates with x to the east and z to the north. Surfaces that
 * overlap differ by a few millimetres in height, and that order decides what is seen on top.
 * Chance comes from generators with fixed seeds, so the city looks the same on every run as long
 * as the order of the draws is kept.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What lies flat: street, pavements, forecourt, lane, lawns, quay, water and the land around.</summary>
static class CityGround
{
    /// <summary>
    /// The road is 4.6 wide with its middle at -15.7, a number written out in Street for the dashes
    /// and crossings. The pavements begin 0.13 beyond these lines, half the width of a kerb stone.
    /// </summary>
    const float KerbSouth = -18, KerbNorth = -13.4f;
    /// <summary>How high the meadows lie: below whatever else is flat.</summary>
    public const float Meadows = -0.06f;

    /// <summary>Grassland up to the hills, with a hole for the water.</summary>
    public static Mesh Land()
    {
        var m = new MeshBuilder("Land").Paint(Palette.Grass);
        // The four plates leave out x -50 to -22 and z 5 to 43, where the water lies. Quay and
        // Water are fitted to this hole.
        Plate(m, -180, -50, -150, 180);
        Plate(m, -50, -22, -150, 5);
        Plate(m, -50, -22, 43, 180);
        Plate(m, -22, 180, -150, 180);
        // Broad brush strokes of other greens keep the meadows from looking like paper.
        var random = new Random(3);
        for (int i = 0; i < 150; i++)
        {
            float x = Between(random, -120, 130), z = Between(random, -90, 130), r = Between(random, 2, 7);
            // The town itself stays free. A patch reaches at most 7 * 1.12 = 7.84 from its centre,
            // so one at x 70 ends just beyond the town's edge at 62.
            if (x is > -58 and < 70 && z is > -40 and < 50) continue;
            m.Paint(i % 3 == 0 ? Palette.Meadow : i % 3 == 1 ? Palette.Clover : 0x6cae51u);
            // Five heights from -0.045 to -0.033 keep most overlapping patches from flickering,
            // all of them above the meadows at -0.06.
            Patch(m, x, -0.045f + i % 5 * 0.003f, z, r, r * Between(random, 0.5f, 0.9f), i);
        }
        // Position, radius, height and colour of the hills. The domes start at -1, well below the
        // meadows, so that their rims are buried.
        foreach (var (x, z, r, h, paint) in new[]
        {
            (-95f, 115f, 60f, 17f, 0x73af54u), (-20f, 135f, 62f, 20f, 0x6aa74fu), (60f, 128f, 58f, 16f, 0x7ab459u), (125f, 95f, 55f, 19f, 0x6daa51u),
            (140f, 10f, 48f, 15f, 0x76b256u), (-130f, 40f, 52f, 16f, 0x6daa51u), (-125f, -50f, 50f, 14f, 0x76b256u),
            (125f, -70f, 50f, 15f, 0x71ac51u), (-50f, -118f, 56f, 17f, 0x73af54u), (40f, -120f, 60f, 18f, 0x6aa74fu),
        })
            m.Paint(paint).Dome(x, -1, z, r, h, 28, 5);
        return m.Build(0);

        // Flat wants a centre and a size, while the callers think in borders: west -50 and east
        // -22 become centre -36 and width 28.
        static void Plate(MeshBuilder m, float west, float east, float south, float north) =>
            m.Flat((west + east) / 2, Meadows, (south + north) / 2, east - west, north - south);
    }

    public static Mesh Street()
    {
        var m = new MeshBuilder("Street");
        // Upwards from here come the mended places and gutters at -0.014 to -0.01, the drains at
        // -0.008 and the white paint at -0.006.
        m.Paint(Palette.Asphalt).Flat(8, -0.02f, (KerbSouth + KerbNorth) / 2, 120, KerbNorth - KerbSouth);
        // Mended places, a little lighter or darker.
        var random = new Random(5);
        for (int i = 0; i < 26; i++)
        {
            // A mended place is at most 1.8 deep, so a centre 1 away from the kerbs keeps it on
            // the road.
            float x = Between(random, -44, 60), z = Between(random, KerbSouth + 1, KerbNorth - 1);
            m.Paint(i % 2 == 0 ? 0x717787u : 0x666c7bu)
                .Flat(x, -0.014f + i % 3 * 0.002f, z, Between(random, 1.5f, 5), Between(random, 0.8f, 1.8f));
        }
        m.Paint(Palette.White);
        // Dashes of 1.7 in steps of 3.4 leave gaps of the same length; those at a crossing are
        // left out for the stripes drawn next.
        for (float x = -45; x < 62; x += 3.4f)
            if (!IsCrossing(x)) m.Flat(x, -0.006f, -15.7f, 1.7f, 0.14f);
        foreach (float x in Crossings)
            for (int i = 0; i < 8; i++) m.Flat(x - 1.75f + i * 0.5f, -0.006f, -15.7f, 0.27f, 3.6f);
        // Kerb stones with a soft edge, lowered where people cross.
        for (int i = 0; i < 27; i++)
        {
            float x = -44 + 4 * i;
            m.Paint(i % 2 == 0 ? Palette.Kerb : 0xcfc2adu);
            // Stones stand 4 apart from -44, so those at -28, 0 and 32 lie within 2.6 of a
            // crossing and end 0.03 lower than the others.
            float height = IsCrossing(x) ? 0.045f : 0.075f;
            m.Box(x, -0.04f, KerbNorth, 3.96f, height, 0.26f, 0.025f).Box(x, -0.04f, KerbSouth, 3.96f, height, 0.26f, 0.025f);
        }
        // Gutters and their drains, and two covers in the road.
        m.Paint(0x626878u).Flat(8, -0.012f, KerbNorth - 0.25f, 108, 0.22f).Flat(8, -0.012f, KerbSouth + 0.25f, 108, 0.22f);
        for (int i = 0; i < 9; i++)
            for (int k = 0; k < 5; k++)
                m.Paint(Palette.Ink).Flat(-39 + i * 12 + k * 0.11f, -0.008f, KerbNorth - 0.25f, 0.06f, 0.18f);
        foreach (var (x, z) in new[] { (-9f, -16.8f), (12.5f, -14.6f), (38f, -16.8f) })
            m.Paint(Palette.Slate).Disc(x, -0.012f, z, 0.4f, 16)
                .Paint(0x5c6379u).Lathe(x, -0.009f, z, 16, (0.34f, 0), (0.28f, 0))
                .Lathe(x, -0.009f, z, 16, (0.2f, 0), (0.12f, 0));
        return m.Build(0);
    }

    /// <summary>
    /// Centres of the crossings along x. Dashes, stripes and lowered kerbs all follow from this
    /// list.
    /// </summary>
    public static readonly float[] Crossings = [-29, 0, 33];

    static bool IsCrossing(float x)
    {
        foreach (float crossing in Crossings)
            if (MathF.Abs(x - crossing) < 2.6f) return true;
        return false;
    }

    /// <summary>Pavements on both sides of the street and the paved court before the store.</summary>
    /// <summary>The shades of the slabs of one pavement.</summary>
    readonly record struct Stones(uint Most, uint Some, uint Few);

    static readonly Stones farPavement = new(Palette.Paving, 0xcab899, Palette.PavingDark);
    static readonly Stones nearPavement = new(Palette.PavingDark, 0xc8b697, Palette.PavingLight);
    static readonly Stones forecourt = new(Palette.Paving, 0xd0b694, 0xc6a680);
    static readonly Stones alleyStones = new(0xbda894, 0xb5a08c, 0xc6b29d);
    static readonly Stones laneStones = new(0xc8ae88, 0xc0a27a, 0xcfb893);
    static readonly Stones cobbles = new(0x9a9cab, 0x9497a6, 0xa1a3b1);

    public static Mesh Paving()
    {
        var m = new MeshBuilder("Paving");
        Tiles(m, -46, 62, -20, -18.13f, 0.93f, farPavement);
        Tiles(m, -46, 62, -13.27f, -12, 0.635f, nearPavement);
        // The slabs come out at exactly 1.5, 30 by 8 of them. The diamonds below count in the same
        // steps from the same corner, so both must change together.
        Tiles(m, -33, 12, -12, 0, 1.5f, forecourt);
        for (int alley = 0; alley < CityPlan.Alleys; alley++)
        {
            float x = CityPlan.Alley(alley);
            // The two strips form an L. CityBounds lays the walkable ground with the same borders,
            // so moving one without the other parts the stones from the ground for feet.
            Tiles(m, x - 1.5f, x + 1.5f, -32, -20, 0.75f, alleyStones);
            Tiles(m, x + 1.5f, x + 6, -32, -28, 0.75f, alleyStones);
        }
        // The car park: cobbles with white bays.
        Tiles(m, -46, -33.4f, -12, -3.4f, 0.72f, cobbles);
        m.Paint(Palette.White);
        for (int i = 0; i < 5; i++) m.Flat(-45.7f + i * 3, 0.006f, -8.2f, 0.12f, 5);
        // Small diamonds where four slabs meet.
        for (int i = 1; i < 30; i++)
            for (int j = 1; j < 8; j++)
                if ((i + j) % 2 == 0)
                {
                    float x = -33 + i * 1.5f, z = -12 + j * 1.5f, r = 0.17f;
                    // The corners run clockwise seen from above, as they do in Path and Patch;
                    // keep that order, for it decides which way the face looks.
                    m.Paint(i % 4 < 2 ? 0xc98f6eu : 0x9fae93u)
                        .Face(new(x, 0.003f, z - r), new(x - r, 0.003f, z), new(x, 0.003f, z + r), new(x + r, 0.003f, z));
                }
        // A band of warm brick leads from the crossing to the door.
        m.Paint(0xc69a78u).Flat(0, 0.004f, -6.6f, 2.6f, 13.2f);
        // The bricks are 0.04 shorter than their step, and the band beneath shows as joints.
        // Counting row and column together lets the three shades run diagonally.
        for (int row = 0; row < 33; row++)
            for (int i = 0; i < 3; i++)
                m.Paint((row + i) % 3 == 0 ? 0xca8d6eu : (row + i) % 3 == 1 ? 0xce9a7au : 0xc68567u)
                    .Flat(-0.84f + i * 0.84f + (row % 2 == 0 ? 0 : 0.02f), 0.008f, -13 + row * 0.4f, 0.8f, 0.36f);
        m.Paint(Palette.Cream).Flat(-1.36f, 0.008f, -6.6f, 0.16f, 13.2f).Flat(1.36f, 0.008f, -6.6f, 0.16f, 13.2f);
        // A darker border of small stones on both sides.
        for (int i = 0; i < 24; i++)
            foreach (float side in (ReadOnlySpan<float>)[-1.6f, 1.6f])
                m.Paint((i + (side < 0 ? 1 : 0)) % 2 == 0 ? 0xa97f66u : 0xb58a6eu).Flat(side, 0.006f, -12.9f + i * 0.55f, 0.28f, 0.51f);
        ChalkDrawings(m);
        return m.Build(0);
    }

    /// <summary>Children have been here: squares to hop through, a sun and a heart.</summary>
    static void ChalkDrawings(MeshBuilder m)
    {
        const float Y = 0.006f, Side = 0.56f, Line = 0.035f;
        ReadOnlySpan<uint> chalks = [0xfff6ea, 0xf47fa6, 0x4fb3cf, 0xf3b43c];
        ReadOnlySpan<(float X, float Row)> squares = [(0, 0), (0, 1), (-0.5f, 2), (0.5f, 2), (0, 3), (-0.5f, 4), (0.5f, 4), (0, 5)];
        for (int i = 0; i < squares.Length; i++)
        {
            float x = 4.6f + squares[i].X * Side, z = -6.6f + squares[i].Row * Side;
            m.Paint(chalks[1 + i % 3]);
            // Each turn draws one edge along z and one along x. The first is longer by a line's
            // width, which closes the corners.
            foreach (float edge in (ReadOnlySpan<float>)[-Side / 2, Side / 2])
                m.Flat(x + edge, Y, z, Line, Side + Line).Flat(x, Y, z + edge, Side, Line);
            m.Paint(chalks[0]).Pose(x, Y, z - 0.13f, pitch: 90).Write($"{i + 1}", 0, 0, 0, 0.26f, 0.005f).Pose();
        }
        m.Paint(chalks[3]).Lathe(-4.7f, Y, -5f, 18, (0.42f, 0), (0.37f, 0));
        // Ten rays, 36 degrees apart, stand on a circle of 0.62 and are turned outwards by the
        // yaw; their lengths alternate between 0.22 and 0.3.
        for (int i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            m.Pose(-4.7f + sin * 0.62f, Y, -5f + cos * 0.62f, yaw: i * 36).Flat(0, 0, 0, 0.045f, 0.22f + i % 2 * 0.08f);
        }
        m.Pose().Flat(-4.83f, Y, -4.9f, 0.06f, 0.08f).Flat(-4.57f, Y, -4.9f, 0.06f, 0.08f);
        for (int i = -2; i <= 2; i++) m.Flat(-4.7f + i * 0.075f, Y, -5.18f + i * i * 0.014f, 0.085f, 0.04f);
        m.Paint(chalks[1]);
        for (int i = 0; i < 24; i++)
        {
            float turn = i * MathF.Tau / 24, sin = MathF.Sin(turn);
            // The well-known heart curve, drawn as 24 dots. At turn 0 it gives z 5, the notch on
            // top, and at half a turn -17, the point below; the factor 0.018 brings that to about
            // 0.4 of height.
            float x = 16 * sin * sin * sin, z = 13 * MathF.Cos(turn) - 5 * MathF.Cos(2 * turn) - 2 * MathF.Cos(3 * turn) - MathF.Cos(4 * turn);
            m.Flat(-3.4f + x * 0.018f, Y, -6.5f + z * 0.018f, 0.055f, 0.055f);
        }
    }

    /// <summary>The lane past the farm, the paths round it and the park.</summary>
    public static Mesh Paths()
    {
        var m = new MeshBuilder("Paths");
        Tiles(m, 7, 12, 0, 32, 1.25f, laneStones);
        Tiles(m, 60, 62, -12, 32, 1, laneStones);
        Tiles(m, 12, 60, 30, 32, 1, laneStones);
        m.Paint(Palette.Meadow).Flat(-5, -0.02f, 25, 24, 14);
        // The lawn is mown in stripes, like a good park's.
        for (int i = 0; i < 12; i++) m.Paint(i % 2 == 0 ? 0x7eb856u : 0x74af4fu).Flat(-16 + 2 * i, -0.012f, 25, 2, 14);
        // A path winds through and meets another at the fountain.
        m.Paint(0xb39f7d);
        // The wide dark path lies under a lighter one, which leaves a border of 0.12 on either
        // side.
        Path(m, 1.32f, 0.002f);
        m.Paint(0xd0bf9f);
        Path(m, 1.2f, 0.006f);
        return m.Build(0);
    }

    static void Path(MeshBuilder m, float half, float y)
    {
        const int Steps = 48;
        for (int i = 0; i < Steps; i++)
        {
            var (from, to) = (Winding(i), Winding(i + 1));
            m.Face(from - Side(i), from + Side(i), to + Side(i + 1), to - Side(i + 1));
        }
        // The round place at the fountain lies 0.001 above the path that runs through it, so the
        // two do not flicker.
        m.Disc(-5, y + 0.001f, 25, half + 1.9f, 32);

        Vector3 Winding(int i)
        {
            float x = -17 + 24f * i / Steps;
            return new(x, y, CityPlan.ParkPath(x));
        }
        // The direction comes from the neighbours on both sides, so one strip ends exactly where
        // the next begins. At the ends this asks ParkPath for x -17.5 and 7.5, half a step beyond
        // the lawn.
        Vector3 Side(int i) => Maths.Normalised(Vector3.Cross(Winding(i + 1) - Winding(i - 1), Vector3.UnitY)) * half;
    }

    public static Mesh Quay()
    {
        var m = new MeshBuilder("Quay");
        // Boards across, each a little different.
        var random = new Random(8);
        m.Paint(Palette.Walnut).Flat(-19.5f, -0.02f, 21.5f, 5, 43);
        // The boards are 0.37 wide in steps of 0.4, and the dark sheet below shows in the gaps.
        // Their tiny random heights make them uneven.
        for (int i = 0; i < 108; i++)
            m.Paint(Pick(random, 0xba8e62u, 0xb48658u, 0xc0976bu, 0xb28459u))
                .Flat(-19.5f, random.NextSingle() * 0.004f, 0.2f + i * 0.4f, 4.96f, 0.37f);
        m.Paint(Palette.Oak)
            .Box(-21.96f, -0.12f, 21.5f, 0.24f, 0.17f, 43, 0.03f)
            .Box(-17.04f, -0.12f, 21.5f, 0.2f, 0.15f, 43, 0.03f);
        // The bed has the same size as Water, 0.2 larger than the hole on every side, so that no
        // slit shows at the banks.
        m.Paint(0x2c86a8).Flat(-36, -1.4f, 24, 28.4f, 38.4f);
        // Water lilies.
        for (int i = 0; i < 26; i++)
        {
            // The first 16 leaves lie along the west bank and the others near the north one. The
            // remainder applies to i * 1.9 alone: i = 5 gives 9.5 % 7 = 2.5, so z is 10.5.
            float x = i < 16 ? -48.6f + i % 8 * 0.8f : -30 - i % 5 * 0.9f, z = i < 16 ? 8 + i * 1.9f % 7 : 40.6f + i % 3 * 0.6f;
            m.Paint(i % 3 == 0 ? 0x5aa84eu : 0x4b9a4au).Disc(x, -0.43f, z, 0.2f + i % 4 * 0.07f, 9);
            if (i % 4 == 0)
                m.Paint(Palette.Candy).Lathe(x, -0.43f, z, 7, (0, 0), (0.13f, 0.1f), (0.03f, 0.06f))
                    .Paint(Palette.Sun).Ball(x, -0.36f, z, 0.035f, 0.04f, 0.035f, 6, 4);
        }
        // The wall below, with piles standing in the water.
        m.Paint(0xc9b8a6u).Box(-22.02f, -1.4f, 24, 0.2f, 1.3f, 38.2f, 0);
        // Each pile reaches from -1.5 to 0.12, where its pale cap begins.
        for (int i = 0; i < 20; i++)
            m.Paint(Palette.Walnut).Cylinder(-22.15f, -1.5f, 5.5f + i * 1.97f, 0.13f, 1.62f, 8)
                .Paint(Palette.Birch).Cylinder(-22.15f, 0.12f, 5.5f + i * 1.97f, 0.14f, 0.03f, 8);
        m.Paint(0xd8c9b0u)
            .Box(-36, -1.4f, 4.9f, 28, 1.4f, 0.3f, 0.04f)
            .Box(-36, -1.4f, 43.1f, 28, 1.4f, 0.3f, 0.04f)
            .Box(-50.1f, -1.4f, 24, 0.3f, 1.4f, 38, 0.04f);
        return m.Build(0);
    }

    public static readonly Mesh Water = new MeshBuilder("Water")
        .Paint(0x46b4dc, gloss: 0.6f).Flat(-36, -0.45f, 24, 28.4f, 38.4f)
        .Build(0);

    /// <summary>Square slabs in three shades with narrow joints.</summary>
    static void Tiles(MeshBuilder m, float west, float east, float south, float north, float size, Stones stones)
    {
        // This sheet is the mortar: it lies 0.012 lower and shows through the 0.035 left between
        // slabs.
        m.Paint(Palette.Joint).Flat((west + east) / 2, -0.012f, (south + north) / 2, east - west, north - south);
        // The slabs are stretched to fill the area evenly, so size is only a wish: 32 of length at
        // 1.25 gives 25.6, hence 26 rows of 1.23. A strip too narrow for one slab still gets a
        // row.
        int columns = (int)MathF.Round((east - west) / size), rows = Math.Max(1, (int)MathF.Round((north - south) / size));
        float width = (east - west) / columns, depth = (north - south) / rows;
        for (int i = 0; i < columns; i++)
            for (int j = 0; j < rows; j++)
            {
                // A fixed pattern instead of chance. In row 0 the columns 0 to 4 give 0, 2, 4, 1
                // and 3: one slab of Some, three of Most, one of Few.
                int shade = (i * 7 + j * 13 + i * j) % 5;
                m.Paint(shade == 0 ? stones.Some : shade == 3 ? stones.Few : stones.Most)
                    .Flat(west + (i + 0.5f) * width, 0, south + (j + 0.5f) * depth, width - 0.035f, depth - 0.035f);
            }
    }

    /// <summary>A flat shape with an uneven round rim.</summary>
    static void Patch(MeshBuilder m, float x, float y, float z, float rx, float rz, int form)
    {
        // Must be even, because each face below takes in two sides of the rim.
        const int Sides = 10;
        var rim = new Vector3[Sides];
        for (int i = 0; i < Sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Sides);
            // The rim swings between 0.88 and 1.12 of the radius, and form shifts the wave so that
            // patches differ.
            float reach = 1 + 0.12f * MathF.Sin(i * 2.3f + form);
            rim[i] = new(x + cos * rx * reach, y, z + sin * rz * reach);
        }
        var middle = new Vector3(x, y, z);
        // Five faces fan out from the middle; the remainder leads the last one back to rim[0].
        for (int i = 0; i < Sides; i += 2) m.Face(middle, rim[(i + 2) % Sides], rim[(i + 1) % Sides], rim[i]);
    }

    static float Between(Random random, float low, float high) => low + random.NextSingle() * (high - low);
    static uint Pick(Random random, params ReadOnlySpan<uint> choices) => choices[random.Next(choices.Length)];
}
