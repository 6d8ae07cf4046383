/*
 * Fills the store's room: Floor lays boards, kitchen tiles, mat and rugs, while Inside adds the
 * panelled back wall, pictures and shelves. Both draw into the caller's MeshBuilder and leave
 * building the mesh to the caller. Groups places the table groups from the level alone; Floor
 * reads it for rugs and Roof for lamps, so the two stay above one another. Flat pieces are stacked
 * by tiny steps in height, which keeps them from flickering through each other.
 */
using Engine;

namespace Game;

static partial class StoreBuilding
{
    /// <summary>The middles of the groups of tables: each has its lamps, every second one a rug.</summary>
    static IEnumerable<(float X, float Z, bool HasRug)> Groups(int level)
    {
        // Columns go west from x = -4 and rows north from z = 5.2, as long as 2 m round the middle
        // still fit. With a north edge at 13, rows at 5.2 and 10.4 fit, since 12.4 < 13. Rugs
        // alternate like a chessboard.
        for (int i = 0; -4 - 5.5f * i - 2 > CityPlan.StoreWest(level); i++)
            for (int k = 0; 5.2f + 5.2f * k + 2 < CityPlan.StoreNorth(level); k++)
                yield return (-4 - 5.5f * i, 5.2f + 5.2f * k, (i + k) % 2 == 0);
    }

    static void Floor(MeshBuilder m, float west, float east, float north, int level)
    {
        // Boards to eat on: honey at first, then light oak, then walnut.
        var (a, b, c) = level < 2 ? (0xc99a6eu, 0xbf8e62u, 0xd3a67cu) : level < 4 ? (0xd9b384u, 0xcfa676u, 0xe0bd92u) : (0xb07a55u, 0xa6704cu, 0xba8660u);
        // This darker sheet shows through as the joints: 0.02 between board ends and 0.015 between
        // rows.
        m.Paint(0x9a6f4a).Flat((west + CityPlan.KitchenWest) / 2, 0.004f, north / 2, CityPlan.KitchenWest - west, north);
        int row = 0;
        // Rows start 1.8, 0.9 or 0 west of the wall in turn, so that the joints are staggered.
        // Clipping to the room leaves a first board of 0.88, 1.78 or the full 2.68; slivers up to
        // 0.05 are dropped.
        for (float z = 0.125f; z < north; z += 0.25f, row++)
            for (float x = west + row % 3 * 0.9f - 1.8f; x < CityPlan.KitchenWest; x += 2.7f)
            {
                float from = MathF.Max(x, west), to = MathF.Min(x + 2.68f, CityPlan.KitchenWest);
                // The shade follows from row and place, not from chance, so the same level gets
                // the same floor each time.
                if (to - from > 0.05f)
                    m.Paint((row * 5 + (int)(x * 3)) % 3 == 0 ? b : (row + (int)x) % 4 == 0 ? c : a)
                        .Flat((from + to) / 2, 0.01f, z, to - from, 0.235f);
            }
        // Tiles to cook on.
        const float Tile = 0.5f;
        m.Paint(0xcdb89a).Flat((CityPlan.KitchenWest + east) / 2, 0.004f, north / 2, east - CityPlan.KitchenWest, north);
        // One step along x or z raises the sum by one tile, which makes the chequered pattern. The
        // 0.01 keeps a quotient that should be whole, but comes out as 4.99999, from being floored
        // to 4.
        for (float x = CityPlan.KitchenWest + Tile / 2; x < east; x += Tile)
            for (float z = Tile / 2; z < north; z += Tile)
                m.Paint((int)MathF.Floor((x + z) / Tile + 0.01f) % 2 == 0 ? 0xf0e2c8u : 0x8fc2b0u).Flat(x, 0.01f, z, Tile - 0.02f, Tile - 0.02f);
        m.Paint(Palette.Walnut).Flat(CityPlan.KitchenWest, 0.012f, north / 2, 0.09f, north);
        // A mat behind the door.
        m.Paint(Palette.DeepTeal).Flat(0, 0.013f, 0.75f, 1.7f, 0.95f).Paint(0x4fae9f).Flat(0, 0.016f, 0.75f, 1.5f, 0.75f);
        // The cast cuts towards zero: the group at (-4, 5.2) gives 1.2, so 1 and the second paint;
        // the one at (-9.5, 10.4) gives 0.9, so 0 and the first.
        foreach (var (x, z, hasRug) in Groups(level))
            if (hasRug) Rug(m, x, z, (int)(x + z) % 2 == 0 ? 0xd8705cu : 0x3f9c92u);
    }

    static void Rug(MeshBuilder m, float x, float z, uint paint)
    {
        const float Wide = 3.7f, Deep = 4;
        // The linen is narrower than the rug but 0.16 longer, so only 0.08 peeps out at either
        // end, like a fringe.
        m.Paint(Palette.Linen).Flat(x, 0.012f, z, Wide - 0.2f, Deep + 0.16f)
            .Paint(paint).Flat(x, 0.0135f, z, Wide, Deep)
            .Paint(0xf3dcb4).Flat(x, 0.015f, z, Wide - 0.4f, Deep - 0.4f)
            .Paint(paint).Flat(x, 0.0165f, z, Wide - 0.56f, Deep - 0.56f)
            .Paint(0xf0c07a);
        for (int i = -1; i <= 1; i++)
            for (int k = -1; k <= 1; k++)
            {
                float atX = x + i * 0.95f, atZ = z + k * 1.05f;
                const float R = 0.26f;
                // A diamond whose corners run in the same sense as those of the awning's upper
                // face, so that it is seen from above.
                m.Face(new(atX, 0.018f, atZ - R), new(atX - R, 0.018f, atZ), new(atX, 0.018f, atZ + R), new(atX + R, 0.018f, atZ));
            }
    }

    /// <summary>What makes the room warm: a wooden band and shelves with jars and plants.</summary>
    static void Inside(MeshBuilder m, float west, float east, float north)
    {
        m.Paint(Palette.Oak).Box((west + east) / 2, 0, north - 0.05f, east - west, 1.05f, 0.08f, 0)
            .Paint(Palette.Birch).Box((west + east) / 2, 1.05f, north - 0.06f, east - west, 0.07f, 0.12f, 0.02f);
        for (float x = west + 0.4f; x < east; x += 0.8f)
            m.Paint(Palette.Walnut).Box(x, 0.08f, north - 0.095f, 0.03f, 0.95f, 0.02f, 0);
        // Pictures on the side walls.
        for (int i = 0; 2 + i * 2.6f < north - 0.5f; i++) Picture(m.Pose(west, 1.55f, 0.55f + i * 2.6f, yaw: -90), i);
        // Starts one kind further than the west wall, so the two rows don't begin with the same
        // picture. Heights alternate between 1.5 and 1.65.
        for (int i = 0; 4.6f + i * 1.3f < north - 0.6f; i++)
            Picture(m.Pose(east, 1.5f + i % 2 * 0.15f, 4.6f + i * 1.3f, yaw: 90), i + 1);
        // Back to the room's own axes; otherwise the shelves would be placed relative to the last
        // picture.
        m.Pose();
        // Counts on from shelf to shelf, so the shelves differ: every fifth piece is a plant,
        // which is the fifth on the first shelf and the fourth on the second.
        int jar = 0;
        for (float x = west + 4.3f; x + 1.4f < east; x += 4)
        {
            m.Paint(Palette.Oak)
                .Box(x, 1.75f, north - 0.16f, 2, 0.06f, 0.3f, 0.02f)
                .Box(x - 0.8f, 1.6f, north - 0.08f, 0.05f, 0.16f, 0.14f, 0)
                .Box(x + 0.8f, 1.6f, north - 0.08f, 0.05f, 0.16f, 0.14f, 0);
            for (int i = 0; i < 6; i++, jar++)
            {
                // Six pieces from -0.8 to +0.8 on a board that reaches 1 either way; its top at
                // 1.81 is where they stand.
                float at = x - 0.8f + i * 0.32f;
                if (jar % 5 == 4)
                    m.Paint(Palette.Brick).Cylinder(at, 1.81f, north - 0.17f, 0.07f, 0.13f, 8, 0.1f)
                        .Paint(Palette.Leaf).Ball(at, 2.05f, north - 0.17f, 0.16f, 0.14f, 0.14f, 7, 5, 0.2f);
                else
                    m.Paint((jar % 4) switch { 0 => Palette.Coral, 1 => Palette.Honey, 2 => Palette.Mint, _ => Palette.Plum }, gloss: 0.5f)
                        .Cylinder(at, 1.81f, north - 0.17f, 0.1f, 0.24f, 8)
                        .Paint(Palette.Birch).Cylinder(at, 2.05f, north - 0.17f, 0.085f, 0.05f, 8);
            }
        }
    }

    /// <summary>A framed dish or fruit; it hangs on the wall behind it and looks to -z.</summary>
    static void Picture(MeshBuilder m, int kind)
    {
        // The origin is the middle of the lower edge, at the wall. Frame and motif repeat together
        // after four kinds, so kind 4 looks like kind 0.
        m.Paint(kind % 2 == 0 ? Palette.Oak : Palette.White).Box(0, 0, -0.03f, 0.62f, 0.74f, 0.05f, 0.015f)
            .Paint((kind % 4) switch { 0 => 0xbfe3d6u, 1 => 0xffdf9eu, 2 => 0xf9c3b5u, _ => 0xc3dcf5u })
            .Box(0, 0.06f, -0.045f, 0.5f, 0.62f, 0.04f, 0);
        // The motifs are flattened balls half sunk in the picture's face at z = -0.065; a second
        // layer lies up to 0.01 further out, so that it isn't swallowed by the first.
        switch (kind % 4)
        {
            case 0:
                m.Paint(Palette.Coral).Ball(0, 0.34f, -0.065f, 0.15f, 0.14f, 0.02f, 12, 6)
                    .Paint(Palette.Leaf).Ball(0.04f, 0.5f, -0.07f, 0.07f, 0.035f, 0.015f, 8, 4);
                break;
            case 1:
                m.Paint(Palette.Crust).Ball(0, 0.34f, -0.065f, 0.18f, 0.11f, 0.02f, 12, 6)
                    .Paint(Palette.Bread).Ball(0, 0.36f, -0.075f, 0.15f, 0.08f, 0.02f, 12, 6);
                break;
            case 2:
                m.Paint(Palette.Leaf).Bar(new(0, 0.16f, -0.07f), new(0, 0.4f, -0.07f), 0.012f, 4)
                    .Paint(Palette.Sun).Ball(0, 0.46f, -0.065f, 0.11f, 0.11f, 0.015f, 10, 5)
                    .Paint(Palette.Walnut).Ball(0, 0.46f, -0.075f, 0.05f, 0.05f, 0.015f, 8, 5);
                break;
            default:
                m.Paint(Palette.White).Ball(0, 0.34f, -0.065f, 0.17f, 0.12f, 0.015f, 12, 5)
                    .Paint(Palette.Sun).Ball(0.02f, 0.35f, -0.075f, 0.065f, 0.06f, 0.02f, 9, 5);
                break;
        }
    }
}
