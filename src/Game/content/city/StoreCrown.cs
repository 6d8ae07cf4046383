/*
 * Draws into the caller's mesh builder all that the store's roof carries at a given level. Add is
 * the way in: it checks each threshold on its own, so a higher level keeps what the lower ones
 * brought, and it hands every helper the edges and heights it needs. The helpers share only the
 * builder, whose paint and pose stay in force until they are set again. Whoever poses must
 * therefore return to the plain pose, as the next helper places its shapes by the store's own
 * coordinates.
 */
using Engine;

namespace Game;

/// <summary>What each new level of the store puts on its roof.</summary>
static class StoreCrown
{
    public static void Add(MeshBuilder m, int level, float west, float east, float north, float height, float top)
    {
        // No else between the steps: level 3 gets flowers, bulbs and the upper floor, level 0 gets
        // nothing.
        if (level >= 1) Flowers(m, west, east, top);
        if (level >= 2) Bulbs(m, height, level);
        if (level >= 3) UpperFloor(m, level, height + 0.14f, north);
        if (level >= 4) Terrace(m, west, -6.2f, north, height + 0.16f);
        if (level >= 5) Tower(m, west + 2.1f, height);
    }

    /// <summary>Boxes of flowers along the parapet and little flags below it.</summary>
    static void Flowers(MeshBuilder m, float west, float east, float top)
    {
        for (float x = west + 1.3f; x < east - 0.8f; x += 2.2f)
        {
            // The middle stays free of boxes for 5 m to either side; the flags may come as near as
            // 4.2 m.
            if (MathF.Abs(x) < 5) continue;
            m.Pose(x, top - 0.02f, -0.12f, scale: 0.95f).Add(StreetThings.Planter).Pose();
        }
        for (float x = west + 0.4f; x < east - 0.3f; x += 0.42f)
        {
            if (MathF.Abs(x) < 4.2f) continue;
            float sag = 0.09f * MathF.Sin((x - west) * 2.2f), y = top - 0.16f - sag;
            // The number comes from the place, rounded because the first flag lies at 0.4 / 0.42 =
            // 0.95: cutting off would give 0, rounding gives 1, so it is coral.
            int flag = (int)MathF.Round((x - west) / 0.42f);
            // The last two corners are the same point, which makes a triangle hanging with its tip
            // down.
            m.Paint((flag % 4) switch { 0 => Palette.Honey, 1 => Palette.Coral, 2 => Palette.White, _ => Palette.Candy }, sway: 0.1f)
                .TwoFaces(new(x + 0.14f, y, -0.36f), new(x - 0.14f, y, -0.36f), new(x, y - 0.3f, -0.36f), new(x, y - 0.3f, -0.36f));
        }
    }

    /// <summary>A frame of bulbs round the sign, as theatres have them.</summary>
    static void Bulbs(MeshBuilder m, float height, int level)
    {
        // The frame takes its size from the sign, so it follows when the sign grows with the
        // level.
        var (wide, tall) = StoreBuilding.SignSize(level);
        float half = wide / 2 + 0.06f, low = height + 0.2f, high = low + tall + 0.04f;
        m.Paint(Palette.LampLight, glow: 1);
        // Steps of half / 9 give 19 bulbs a row; the extra 0.01 keeps the last one when the added
        // steps overshoot half a little.
        for (float x = -half; x <= half + 0.01f; x += half / 9)
            m.Ball(x, low, -0.55f, 0.05f, 0.05f, 0.05f, 6, 4).Ball(x, high, -0.55f, 0.05f, 0.05f, 0.05f, 6, 4);
        // Only the quarters between the rows, since the rows already fill the corners.
        for (int i = 1; i < 4; i++)
            m.Ball(-half, low + (high - low) * i / 4, -0.55f, 0.05f, 0.05f, 0.05f, 6, 4)
                .Ball(half, low + (high - low) * i / 4, -0.55f, 0.05f, 0.05f, 0.05f, 6, 4);
    }

    /// <summary>Rooms above the shop, set back behind the sign.</summary>
    static void UpperFloor(MeshBuilder m, int level, float y, float north)
    {
        const float Wide = 9.4f, Front = 1.9f;
        // The front stays at 1.9 and only the back moves: with north = 8 the depth is 5 and the
        // back wall stands at 6.9, always at least 1.1 short of north.
        float tall = 3.9f + (level - 3) * 0.2f, deep = MathF.Min(6.5f, north - 3), z = Front + deep / 2;
        m.Paint(Palette.Cream).Box(0, y, z, Wide, tall, deep, 0)
            .Paint(Palette.Teal).Box(0, y, z, Wide + 0.06f, 0.4f, deep + 0.06f, 0)
            .Paint(Palette.White).Box(0, y + tall - 0.08f, z, Wide + 0.5f, 0.2f, deep + 0.5f, 0.04f);
        foreach (float side in (ReadOnlySpan<float>)[-Wide / 2, Wide / 2]) m.Box(side, y, Front, 0.28f, tall, 0.28f, 0.03f);
        for (int i = 0; i < 5; i++)
        {
            float x = (i - 2) * 1.75f;
            // Frame, pane and bars each reach 2 to 3 cm further to the street than the one before,
            // or the frame would hide the pane.
            m.Paint(Palette.White).Box(x, y + 2.17f, Front - 0.02f, 1.16f, 1.4f, 0.12f, 0)
                .Paint(Palette.WindowLight, glow: 1, gloss: 0.5f).Box(x, y + 2.25f, Front - 0.05f, 0.96f, 1.22f, 0.12f, 0)
                .Paint(Palette.White).Box(x, y + 2.25f, Front - 0.12f, 0.05f, 1.22f, 0.02f, 0)
                .Box(x, y + 3.05f, Front - 0.12f, 0.96f, 0.05f, 0.02f, 0);
        }
        m.Paint(Palette.Coral).Hip(y + tall + 0.1f, z, Wide + 0.9f, 1.5f, deep + 0.9f, Wide * 0.55f);
        m.Paint(Palette.White).Box(0, y + tall + 1.5f, z, Wide * 0.55f, 0.16f, 0.2f, 0.03f);
    }

    /// <summary>Guests look down on the street from here.</summary>
    static void Terrace(MeshBuilder m, float west, float east, float north, float y)
    {
        m.Paint(0xc8996a).Flat((west + east) / 2, y + 0.02f, north / 2, east - west - 0.6f, north - 0.8f);
        float x = west + 2.2f;
        for (int i = 0; x < east - 0.8f; i++, x += 3.1f)
        {
            // Built anew for each place because the cloth changes colour from one to the next.
            var parasol = new MeshBuilder("Parasol").Parasol(i % 2 == 0 ? Palette.Honey : Palette.Coral, Palette.White).Build(0);
            // Every second parasol stands 1.2 m further back. The second Pose replaces the first,
            // so the tree's x is again counted from the store, about halfway to the next parasol.
            m.Pose(x, y, 2.2f + i % 2 * 1.2f).Add(parasol)
                .Paint(Palette.White).Cylinder(0, 0.72f, 0, 0.5f, 0.05f, 12)
                .Pose(x + 1.5f, y, 0.75f, scale: 0.95f).Add(StreetThings.PotTree);
        }
        m.Pose();
    }

    /// <summary>A round corner tower with a golden top, seen from all over the quarter.</summary>
    static void Tower(MeshBuilder m, float x, float height)
    {
        const float Z = 2, R = 1.75f;
        float y = height + 0.1f;
        m.Paint(Palette.Cream).Cylinder(x, y, Z, R, 3.4f, 20)
            .Paint(Palette.Teal).Cylinder(x, y, Z, R + 0.05f, 0.95f, 20)
            .Paint(Palette.White).Cylinder(x, y + 0.93f, Z, R + 0.1f, 0.12f, 20).Cylinder(x, y + 3.3f, Z, R + 0.25f, 0.22f, 20);
        for (int i = 0; i < 8; i++)
        {
            // The pose sits on the tower's axis, so a window drawn once at -R lands on the wall at
            // each of the eight turns of 45 degrees.
            m.Pose(x, y + 1.4f, Z, yaw: i * 45)
                .Paint(Palette.White).Box(0, -0.06f, -R + 0.02f, 0.86f, 1.6f, 0.12f, 0)
                .Paint(Palette.WindowLight, glow: 1, gloss: 0.5f).Box(0, 0, -R - 0.02f, 0.68f, 1.45f, 0.12f, 0)
                .Paint(Palette.White).Box(0, 0, -R - 0.09f, 0.04f, 1.45f, 0.02f, 0);
        }
        // Back to the plain pose first, as the roof and what follows name the tower's x and Z
        // themselves.
        m.Pose()
            .Paint(Palette.Coral)
            .Lathe(x, y + 3.5f, Z, 20, (R + 0.3f, 0), (R + 0.2f, 0.25f), (R * 0.85f, 1), (R * 0.45f, 1.75f), (0.12f, 2.3f), (0, 2.35f));
        m.Paint(Palette.Gold, gloss: 0.7f)
            .Ball(x, y + 5.95f, Z, 0.24f, 0.24f, 0.24f, 12, 8)
            .Cylinder(x, y + 6.1f, Z, 0.035f, 1.3f, 6)
            .Paint(Palette.Honey, sway: 0.6f);
        // Takes the swaying paint set at the end of the chain above; 5 cm high at its free end and
        // 55 cm at the pole.
        m.TwoFaces(new(x + 1.1f, y + 7.1f, Z), new(x, y + 7.35f, Z), new(x, y + 6.8f, Z), new(x + 1.1f, y + 7.05f, Z));
    }
}
