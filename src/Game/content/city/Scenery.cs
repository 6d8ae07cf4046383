/*
 * Sets out trees, lamps, benches, boats and distant woods round the store, all under one object
 * named Things. Build makes that object and passes it to one method for each stretch of ground.
 * The meshes are made beforehand, here in static fields or in classes such as Greenery and
 * StreetThings, and one mesh may be placed many times. Scattered plants come from Random with a
 * fixed seed, so they stand alike at each start, but one draw more or fewer changes those that
 * follow in the same method.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Trees, lamps, benches and all the small things that make the quarter a place to live in.</summary>
static class Scenery
{
    public static void Build(SceneObject city)
    {
        var things = new SceneObject("Things", city);
        Street(things);
        Forecourt(things);
        Park(things);
        Lane(things);
        Waterside(things);
        CarPark(things);
        Distance(things);
    }

    static void Street(SceneObject things)
    {
        for (int i = 0; i < 18; i++)
        {
            float x = -43 + i * 6;
            // Leaves gaps in the row that runs from x = -43 to 59 in steps of 6: -31, -1 and 35
            // are dropped. The index still counts them, so lamps keep the even places and trees
            // the odd ones.
            if (MathF.Abs(x) < 4 || MathF.Abs(x + 29) < 3 || MathF.Abs(x - 33) < 3) continue;
            if (i % 2 == 0) Lamp(things, x, -12.9f);
            else
            {
                // Only odd i come here, so i % 4 is 1 or 3, and blossom trees take turns with
                // round ones.
                bool isPink = i % 4 == 1;
                things.Still(isPink ? Greenery.BlossomTree : Greenery.RoundTree, x, -12.8f, x * 40, 1.15f + i % 3 * 0.08f).Solid(0.4f, 0.4f, 2);
                if (isPink) things.Flat(Greenery.Petals, x, -12, x * 40);
            }
        }
        // The wind has carried some to the store.
        things.Flat(Greenery.Petals, -6.4f, -8.6f, 80);
        things.Flat(Greenery.Petals, 7.2f, -9.4f, 200);
        for (int lot = 0; lot <= CityPlan.Alleys; lot++)
        {
            // The goods are centred 6 before the alley's middle and block a width of 9, so they
            // end 1.5 short of it, just where SouthRow ends its houses. The last lot has no alley
            // after it: Alley is still asked for a position, but no lamp is set.
            float middle = CityPlan.Alley(lot) - 6;
            if (lot < CityPlan.Alleys) Lamp(things, CityPlan.Alley(lot) - 2.1f, -18.5f);
            // What the shops have put outside. People pass before it, and by the alley.
            things.Point("Goods", middle, -19.4f).Blocks(9, 1.2f, GroundKind.Furniture);
            things.Still(Crates[lot % Crates.Length], middle - 1.2f, -19.35f, 180);
            things.Still(Crates[(lot + 1) % Crates.Length], middle - 0.4f, -19.35f, 180);
            things.Still(StreetThings.StandingBoard, middle + 1.4f, -19.1f, 168 + lot * 7 % 20);
            things.Still(lot % 2 == 0 ? StreetThings.Bicycle : StreetThings.RedBicycle, middle + 2.9f, -19.4f, lot * 3);
            things.Still(StreetThings.PotTree, middle + 4.2f, -19.35f, 0, 0.85f);
        }
        foreach (float crossing in CityGround.Crossings)
            foreach (float side in (ReadOnlySpan<float>)[-2.4f, 2.4f])
                things.Still(StreetThings.Bollard, crossing + side, -13).Solid(0.2f, 0.2f);
        things.Still(StreetThings.Hydrant, 9.5f, -18.6f, 180).Solid(0.3f, 0.3f);
        things.Still(StreetThings.Hydrant, -26, -18.6f, 180).Solid(0.3f, 0.3f);
        things.Still(StreetThings.LetterBox, -7.4f, -19.6f, 180);
        things.Still(StreetThings.LetterBox, 41, -19.6f, 180);
    }

    static readonly Mesh[] Crates =
    [
        StreetThings.FruitCrate(0xff8f2e), StreetThings.FruitCrate(Palette.Cherry), StreetThings.FruitCrate(0x9ccf4a),
        StreetThings.FruitCrate(0xf7c93e), StreetThings.FruitCrate(0x9c5fb5),
    ];

    /// <summary>Beside a wall it is turned, or its flowers would hang in the room behind.</summary>
    static void Lamp(SceneObject things, float x, float z, float turn = 0)
    {
        things.Still(StreetThings.FlowerLamp, x, z, turn).Solid(0.25f, 0.25f, 3);
        things.Light(x, 3.35f, z);
    }

    static void Forecourt(SceneObject things)
    {
        foreach (float x in (ReadOnlySpan<float>)[-5.6f, 5.6f])
            things.Still(StreetThings.Bench, x, -11.95f, 180).Solid(1.7f, 0.6f);
        foreach (float x in (ReadOnlySpan<float>)[-7.3f, 7.3f])
            // As wide as its crown, over which one looks: nobody shall stand with his head in the leaves.
            things.Still(StreetThings.PotTree, x, -0.62f).RoundSolid(0.42f, 1.4f);
        for (int i = 0; i < 2; i++) things.Still(StreetThings.Planter, -9.4f - i * 2.2f, -0.32f).Solid(1.4f, 0.42f);
        things.Still(Zones.Signpost, -2.15f, -7.6f, 0, 0.6f).Solid(0.2f, 0.2f, 2);
        // Flowers lead to the door.
        foreach (float x in (ReadOnlySpan<float>)[-1.75f, 1.75f])
            foreach (float z in (ReadOnlySpan<float>)[-6.6f, -3.4f])
                things.Still(StreetThings.Planter, x, z, 90).Solid(1.4f, 0.42f, 0.5f);
    }

    static readonly Mesh[] parkTrees = [Greenery.RoundTree, Greenery.AppleTree, Greenery.BlossomTree, Greenery.GoldTree];

    static void Park(SceneObject things)
    {
        // The third value picks from parkTrees and also sets the size: kind 3 is a GoldTree at
        // 1.05 + 3 * 0.06 = 1.23.
        foreach (var (x, z, kind) in new[]
        {
            (-15.2f, 30.3f, 0), (-11.5f, 30.8f, 2), (-1.5f, 30.9f, 1), (3.5f, 30.2f, 0), (5.6f, 27.8f, 3), (-15.5f, 20.2f, 1),
            (-11.2f, 19.6f, 0), (0.8f, 19.8f, 2), (5.2f, 20.4f, 0), (-8.3f, 28.9f, 3),
        })
            things.Still(parkTrees[kind], x, z, x * 50, 1.05f + kind * 0.06f).Solid(0.45f, 0.45f, 2);
        things.Still(Fountain, -5, 25).Solid(3, 3);
        foreach (var (x, z, turn) in new[] { (-8.4f, 25.6f, -90f), (-1.6f, 24.6f, 90f), (-5.4f, 28.5f, 180f) })
            things.Still(StreetThings.Bench, x, z, turn).Solid(1.7f, 0.6f);
        foreach (var (x, z) in new[] { (-13f, 25.8f), (3.4f, 24.6f), (-6.8f, 20.3f) }) Lamp(things, x, z);
        // Two numbers are drawn for a position before it is tested, and a third only for a plant
        // that stays. So a change to the path or the fountain also shifts the plants that come
        // later.
        var random = new Random(4);
        for (int i = 0; i < 90; i++)
        {
            float x = -16.5f + random.NextSingle() * 23, z = 18.6f + random.NextSingle() * 13;
            // The && binds before the ||: a spot is on a path if it lies within 1.6 of the park's
            // path, or in the strip 2.8 wide round x = -5 that ends at z = 26, by the fountain.
            bool isPath = MathF.Abs(z - CityPlan.ParkPath(x)) < 1.6f || MathF.Abs(x + 5) < 1.4f && z < 26;
            bool isFountain = Vector2.Distance(new(x, z), new(-5, 25)) < 3.4f;
            if (isPath || isFountain) continue;
            things.Flat(i % 3 == 0 ? Greenery.Grass : Greenery.FlowerOf(i), x, z, i * 50, 0.9f + random.NextSingle() * 0.6f);
        }
    }

    static readonly Mesh Fountain = MakeFountain();

    /// <summary>
    /// Lathe takes pairs of radius and height. The lowest disc of water, 1.31 in radius, reaches 1
    /// cm into the basin's inner wall at 1.3, so no slit shows at its edge.
    /// </summary>
    static Mesh MakeFountain()
    {
        var m = new MeshBuilder("Fountain")
            .Paint(Palette.Kerb).Lathe(0, 0, 0, 24, (1.55f, 0), (1.55f, 0.42f), (1.6f, 0.44f), (1.6f, 0.52f), (1.3f, 0.52f), (1.3f, 0.3f))
            .Lathe(0, 0, 0, 14, (0.34f, 0), (0.2f, 0.3f), (0.16f, 0.95f), (0.75f, 1.12f), (0.8f, 1.2f), (0.68f, 1.2f), (0.6f, 1.13f))
            .Lathe(0, 1.1f, 0, 10, (0.13f, 0), (0.1f, 0.45f), (0.34f, 0.56f), (0.3f, 0.6f))
            .Paint(0x5dbfe0, gloss: 0.6f).Disc(0, 0.42f, 0, 1.31f, 24)
            .Disc(0, 1.16f, 0, 0.7f, 14)
            .Disc(0, 1.68f, 0, 0.3f, 10);
        m.Paint(0xd4f3fb, gloss: 0.5f, sway: 0.25f);
        for (int i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            Vector3 At(float far, float y) => new(cos * far, y, sin * far);
            // A jet leaves the bowl's rim at height 1.2 and lands 1.08 out at 0.43, 1 cm over the
            // water. The foam below repeats that spot, so both must move together. Every second
            // angle has a smaller jet as well, from the top down to the bowl's water at 1.16.
            m.Tube(4, (At(0.74f, 1.2f), 0.03f), (At(0.9f, 1.18f), 0.035f), (At(1.02f, 0.95f), 0.035f), (At(1.08f, 0.43f), 0.045f));
            if (i % 2 == 0)
                m.Tube(4, (At(0.05f, 1.72f), 0.02f), (At(0.16f, 2.05f), 0.025f), (At(0.34f, 2), 0.025f), (At(0.5f, 1.16f), 0.03f));
            // Where it falls in, it foams.
            m.Ball(cos * 1.08f, 0.43f, sin * 1.08f, 0.1f, 0.03f, 0.1f, 6, 4);
        }
        return m.Build(0.15f);
    }

    static void Lane(SceneObject things)
    {
        for (int i = 0; i < 4; i++) Lamp(things, 7.35f, 10 + i * 6.8f, turn: 90);
        things.Still(Greenery.RoundTree, 57, 27, 30, 1.9f).Solid(0.9f, 0.9f, 3);
        // Benches on all four sides of the old tree.
        foreach (var (x, z, turn) in new[] { (55.4f, 27f, 90f), (58.4f, 27f, 270f), (56.9f, 25.5f, 0f), (56.9f, 28.5f, 180f) })
            things.Still(StreetThings.Bench, x, z, turn).Solid(1.6f, 0.5f);
    }

    static void Waterside(SceneObject things)
    {
        for (int i = 0; i < 5; i++) Lamp(things, -17.35f, 3 + i * 9, turn: 90);
        var random = new Random(9);
        // The shore round the water.
        for (int i = 0; i < 37; i++)
        {
            // Way along the shore in steps of 120 / 46, about 2.61. The 37 plants get as far as
            // 93.9, so the rest of the 120 stays bare.
            float along = i / 46f * 120;
            // Three straight sides: west along z = 3.6 up to 26, north along x = -51.4 up to 66,
            // then back east along z = 44.6. At i = 10 the way is 26.09, so that plant is the
            // first past the corner, at z = 4.09 before its random shift.
            var (x, z) = along switch { < 26 => (-23.5f - along, 3.6f), < 66 => (-51.4f, 4 + along - 26), _ => (-51 + along - 66, 44.6f) };
            var plant = (i % 4) switch { 0 => Greenery.Bush, 2 => Greenery.FlowerBush, _ => Greenery.Grass };
            things.Still(plant, x + random.NextSingle(), z - random.NextSingle(), i * 70, 0.8f + random.NextSingle() * 0.7f);
        }
        foreach (var (x, z, turn, paint) in new[] { (-26.4f, 36f, 12f, 0), (-31f, 15f, -50f, 1), (-40f, 30f, 70f, 2) })
            things.Still(Boats[paint], x, z, turn, 1, -0.45f);
    }

    static readonly Mesh[] Boats = [Boat(Palette.Coral), Boat(Palette.Azure), Boat(Palette.Sun)];

    static Mesh Boat(uint paint)
    {
        var m = new MeshBuilder("Boat").Paint(Palette.White);
        // Cross-sections from the narrow end to the broad one: place, half the width at the rail,
        // and height of the lower edge. They must stay in order of rising Z, or the faces made
        // from each pair turn inside out.
        Span<(float Z, float Half, float Low)> ribs =
        [
            (-1.7f, 0.05f, 0.25f), (-1.1f, 0.5f, 0.02f), (0, 0.68f, -0.06f), (1.1f, 0.6f, -0.02f), (1.5f, 0.5f, 0.05f),
        ];
        for (int i = 0; i < ribs.Length - 1; i++)
        {
            var (a, b) = (ribs[i], ribs[i + 1]);
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            {
                Vector3 topA = new(side * a.Half, 0.5f, a.Z);
                Vector3 topB = new(side * b.Half, 0.5f, b.Z);
                Vector3 lowA = new(side * a.Half * 0.6f, a.Low, a.Z);
                Vector3 lowB = new(side * b.Half * 0.6f, b.Low, b.Z);
                m.Paint(paint);
                // The two sides mirror each other, and mirroring reverses the order of the
                // corners. Swapping them keeps the paint outside and the birch inside on both.
                if (side > 0) m.Face(lowB, lowA, topA, topB).Paint(Palette.Birch).Face(lowA, lowB, topB, topA);
                else m.Face(lowA, lowB, topB, topA).Paint(Palette.Birch).Face(lowB, lowA, topA, topB);
                m.Paint(Palette.White).Bar(topA, topB, 0.05f, 5);
            }
            m.Paint(Palette.Oak)
                .Face(new(-a.Half * 0.7f, 0.15f, a.Z), new(-b.Half * 0.7f, 0.15f, b.Z), new(b.Half * 0.7f, 0.15f, b.Z),
                    new(a.Half * 0.7f, 0.15f, a.Z));
        }
        // The board across the broad end repeats the last rib: z = 1.5, half 0.5 at the rail, 0.5
        // * 0.6 = 0.3 below, lower edge 0.05. If that rib changes, these corners must change too.
        return m
            .Paint(paint).TwoFaces(new(0.3f, 0.05f, 1.5f), new(-0.3f, 0.05f, 1.5f), new(-0.5f, 0.5f, 1.5f), new(0.5f, 0.5f, 1.5f))
            .Paint(Palette.Oak).Box(0, 0.3f, 0.1f, 1.3f, 0.06f, 0.28f, 0.02f)
            .Box(0, 0.3f, 0.95f, 1.15f, 0.06f, 0.28f, 0.02f)
            .Bar(new(-1.3f, 0.55f, 0.5f), new(0.35f, 0.42f, 0.2f), 0.025f, 5)
            .Build(0);
    }

    static void CarPark(SceneObject things)
    {
        uint[] paints = [Palette.Coral, Palette.Mint, Palette.Azure, Palette.Honey];
        // Every second car is turned round, and each stands a little askew: the turns are -3, 179,
        // 1 and 183 degrees.
        for (int i = 0; i < 4; i++) things.Still(StreetThings.Car(paints[i]), -44.2f + i * 3, -8.6f, i % 2 * 180 + i * 2 - 3);
        for (int i = 0; i < 4; i++) things.Still(Greenery.Poplar, -45 + i * 3.6f, -1.2f, i * 40, 1 + i % 2 * 0.15f);
        for (int i = 0; i < 7; i++) things.Still(Greenery.Bush, -33.8f - i * 0.05f, -10.8f + i * 1.6f, i * 50, 1.3f);
        // Nobody gets in from the street.
        for (int i = 0; i < 7; i++) things.Still(Greenery.Bush, -35.4f - i * 1.6f, -10.9f - i % 2 * 0.1f, i * 70, 1.2f);
        for (int i = 0; i < 9; i++)
            things.Still(i % 3 == 0 ? Greenery.FlowerBush : Greenery.Bush, -32.4f + i * 1.25f, 0.7f, i * 50, 1.2f);
    }

    /// <summary>Woods on the hills and behind the gardens.</summary>
    static void Distance(SceneObject things)
    {
        var random = new Random(11);
        for (int i = 0; i < 34; i++)
        {
            float x = -16 + i * 2.5f + random.NextSingle(), z = 34 + random.NextSingle() * 2.2f;
            things.Flat(Greenery.FarTreeOf(i), x, z, i * 70, 1.1f + random.NextSingle() * 0.5f);
        }
        for (int i = 0; i < 18; i++)
            things.Flat(Greenery.FarTreeOf(i + 1), 64.4f + random.NextSingle(), -11 + i * 2.6f, i * 70, 1 + random.NextSingle() * 0.4f);
        for (int i = 0; i < 26; i++)
            things.Flat(Greenery.FarTreeOf(i + 2), -54 - random.NextSingle() * 9, -4 + i * 2.1f, i * 70, 1.2f + random.NextSingle() * 0.7f);
        for (int i = 0; i < 16; i++)
            things.Flat(Greenery.FarTreeOf(i), -50 + i * 2, 47 + random.NextSingle() * 7, i * 70, 1.2f + random.NextSingle() * 0.7f);
        // A ring round (0, 10), 84 to 110 away. Steps of 0.41 radians put about 15.3 trees into
        // one turn, so the 70 go round more than four times, and as 15.3 is not whole, later turns
        // fall beside the earlier ones and fill the gaps.
        for (int i = 0; i < 70; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.41f);
            float far = 84 + random.NextSingle() * 26;
            things.Flat(Greenery.FarTreeOf(i), sin * far, cos * far + 10, i * 70, 1.8f + random.NextSingle());
        }
    }
}
