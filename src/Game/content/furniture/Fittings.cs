/*
 * Builds tables with chairs, a box shelf, a serving station, the silo and the sprinkler, each as
 * an array of placed pieces. Pieces that other code must find or move, such as chairs and the
 * sprinkler head, carry a name, while fixed parts are merged into one mesh. ShelfPlace,
 * StationPlace and the silo constants give the places where goods or grain appear; they repeat
 * measures of the meshes and must change with them. A MeshBuilder keeps its paint and pose from
 * call to call, so the order of calls within a chain matters.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Tables, shelf, serving station, silo and sprinkler; fronts to -z.</summary>
static class Fittings
{
    /// <summary>A chair whose guest looks to +z; guests sit on it as high as their clips do.</summary>
    static Mesh Chair(uint seat, uint wood) => new MeshBuilder("Chair")
        .Paint(wood).Bar(new(-0.17f, 0, 0.16f), new(-0.15f, 0.36f, 0.14f), 0.024f, 7)
        .Bar(new(0.17f, 0, 0.16f), new(0.15f, 0.36f, 0.14f), 0.024f, 7)
        .Bar(new(-0.18f, 0, -0.2f), new(-0.16f, 0.45f, -0.16f), 0.024f, 7)
        .Bar(new(0.18f, 0, -0.2f), new(0.16f, 0.45f, -0.16f), 0.024f, 7)
        .Paint(seat, gloss: 0.1f).Box(0, PersonSkeleton.SeatHeight - 0.08f, 0, 0.42f, 0.08f, 0.42f, 0.035f, 2)
        .Pose(0, 0.47f, -0.17f, pitch: -8).Box(0, 0, 0, 0.4f, 0.38f, 0.07f, 0.034f, 2)
        .Paint(wood).Box(0, -0.08f, 0, 0.26f, 0.12f, 0.05f, 0.015f)
        .Build(0.2f, 0.4f);

    /// <summary>Chairs round a table, each turned to it; their order must never change, since saves count them.</summary>
    static IEnumerable<Piece> Chairs(Mesh chair, params (float X, float Z, float Turn)[] places) =>
        places.Select((place, i) => new Piece(chair, $"_allChairs_{i}", new(place.X, 0, place.Z), new(0, place.Turn, 0)));

    /// <summary>
    /// Turns are in degrees, and an unturned chair looks to +z. The chair at x -0.68 therefore
    /// turns by 90 to look along +x at the table, and the one opposite by -90. They become
    /// _allChairs_0 and _allChairs_1 in this order.
    /// </summary>
    public static Piece[] TableForTwo() =>
    [
        new(new MeshBuilder("Small table")
            .Paint(Palette.White, gloss: 0.3f).Can(0, 0.7f, 0, 0.42f, 0.06f, 0.025f, 24)
            .Paint(Palette.Coral).Lathe(0, 0.705f, 0, 24, (0.425f, 0), (0.435f, 0.02f), (0.425f, 0.04f))
            .Paint(Palette.Oak).Lathe(0, 0, 0, 14, (0, 0), (0.24f, 0), (0.24f, 0.03f), (0.05f, 0.08f), (0.045f, 0.62f), (0.16f, 0.7f))
            .Build(0.2f, 0.4f)),
        .. Chairs(Chair(Palette.Coral, Palette.Oak), (-0.68f, 0, 90), (0.68f, 0, -90)),
    ];

    /// <summary>
    /// Things on the table build on its height: the top ends at 0.71 + 0.05 = 0.76, where the vase
    /// begins. The vase ends at 0.91, so the stems start inside it at 0.88 and the blossoms hide
    /// their upper ends.
    /// </summary>
    public static Piece[] RoundTable() =>
    [
        new(new MeshBuilder("Round table")
            .Paint(Palette.Teal).Lathe(0, 0.42f, 0, 26, (0.86f, 0), (0.8f, 0.14f), (0.8f, 0.31f))
            .Paint(Palette.White).Can(0, 0.71f, 0, 0.81f, 0.05f, 0.02f, 26)
            .Lathe(0, 0.4f, 0, 26, (0.865f, 0), (0.87f, 0.03f), (0.85f, 0.05f))
            .Paint(Palette.Walnut).Lathe(0, 0, 0, 14, (0, 0), (0.4f, 0), (0.38f, 0.05f), (0.08f, 0.12f), (0.07f, 0.7f))
            .Paint(Palette.Azure, gloss: 0.6f).Lathe(0, 0.76f, 0, 12, (0, 0), (0.05f, 0), (0.07f, 0.07f), (0.035f, 0.13f), (0.045f, 0.15f))
            .Paint(Palette.Leaf).Bar(new(0, 0.88f, 0), new(0.03f, 1.04f, 0.02f), 0.008f, 5)
            .Bar(new(0, 0.88f, 0), new(-0.05f, 1.01f, 0), 0.008f, 5)
            .Paint(Palette.Candy).Ball(0.03f, 1.06f, 0.02f, 0.045f, 0.035f, 0.045f, 8, 5)
            .Paint(Palette.Sun).Ball(-0.05f, 1.03f, 0, 0.04f, 0.032f, 0.04f, 8, 5)
            .Build(0.2f, 0.4f)),
        .. Chairs(Chair(Palette.Honey, Palette.Walnut), (0, -1.12f, 0), (-1.12f, 0, 90), (0, 1.12f, 180), (1.12f, 0, -90)),
    ];

    public static Piece[] LongTable()
    {
        // The cloths are each a little longer and higher than what they lie on: the board is 2.1
        // long and ends at 0.77, the denim 2.12 and 0.78, the white 2.13 and 0.784. Equal measures
        // would make their faces flicker.
        var table = new MeshBuilder("Long table")
            .Paint(Palette.Birch, gloss: 0.15f).Box(0, 0.69f, 0, 2.1f, 0.08f, 1, 0.035f, 2)
            .Paint(Palette.Denim).Box(0, 0.768f, 0, 2.12f, 0.012f, 0.34f, 0)
            .Paint(Palette.White).Box(0, 0.772f, 0, 2.13f, 0.012f, 0.24f, 0);
        // The results of the calls are dropped, since the builder changes itself. Each pair of
        // legs leans inwards, from z 0.36 at the floor to 0.2 under the top.
        foreach (float x in (ReadOnlySpan<float>)[-0.8f, 0.8f])
            table.Paint(Palette.Walnut).Bar(new(x, 0, -0.36f), new(x, 0.7f, -0.2f), 0.05f, 8)
                .Bar(new(x, 0, 0.36f), new(x, 0.7f, 0.2f), 0.05f, 8).Box(x, 0.3f, 0, 0.07f, 0.07f, 0.5f, 0.02f);
        // No paint is set for the stretcher: it takes the walnut left by the loop, so it has to
        // stay the first call after it.
        table.Box(0, 0.31f, 0, 1.6f, 0.05f, 0.08f, 0.02f)
            .Paint(Palette.Gold, gloss: 0.8f).Can(0, 0.78f, 0, 0.07f, 0.03f, 0.01f, 12)
            .Paint(Palette.Cream).Cylinder(0, 0.8f, 0, 0.03f, 0.17f, 10)
            .Paint(Palette.Ember, glow: 1).Lathe(0, 0.98f, 0, 8, (0, 0), (0.018f, 0.02f), (0, 0.07f));
        return
        [
            new(table.Build(0.2f, 0.4f)),
            .. Chairs(Chair(Palette.Plum, Palette.Walnut),
                (-0.52f, -0.86f, 0), (0.52f, -0.86f, 0), (-0.52f, 0.86f, 180), (0.52f, 0.86f, 180)),
        ];
    }

    /// <summary>Where boxes stand on the shelf: three side by side on two boards.</summary>
    public static Vector3 ShelfPlace(int index) => new((index % 3 - 1) * 0.63f, index < 3 ? 0.3f : 1.0f, 0);

    /// <summary>
    /// Boards end at 0.22 + 0.08 = 0.3 and 0.92 + 0.08 = 1.0, the two heights in ShelfPlace. Index
    /// 4, for example, stands at x 0 on the upper board. ShelfPlace checks no range: from 6 on,
    /// boxes would land on places already given.
    /// </summary>
    public static Piece[] BoxShelf()
    {
        var shelf = new MeshBuilder("Box shelf");
        foreach (float x in (ReadOnlySpan<float>)[-0.96f, 0.96f])
            shelf.Paint(Palette.Teal, gloss: 0.2f).Box(x, 0, -0.3f, 0.07f, 1.62f, 0.07f, 0.015f)
                .Box(x, 0, 0.3f, 0.07f, 1.62f, 0.07f, 0.015f)
                .Box(x, 0.75f, 0, 0.05f, 0.06f, 0.6f, 0.01f)
                .Box(x, 1.52f, 0, 0.05f, 0.06f, 0.6f, 0.01f);
        foreach (float y in (ReadOnlySpan<float>)[0.22f, 0.92f])
            shelf.Paint(Palette.Birch).Box(0, y, 0, 1.94f, 0.08f, 0.68f, 0.02f)
                .Paint(Palette.Honey).Box(0, y + 0.005f, -0.345f, 1.9f, 0.07f, 0.02f, 0.01f);
        return [new(shelf.Paint(Palette.Teal).Box(0, 1.5f, 0.3f, 1.9f, 0.08f, 0.04f, 0.01f).Build(0.2f, 0.5f))];
    }

    /// <summary>Where dishes stand on the serving station: four below, four on the step.</summary>
    public static Vector3 StationPlace(int index) => new((index % 4 - 1.5f) * 0.37f, index < 4 ? 0.96f : 1.14f, index < 4 ? -0.23f : 0.2f);

    /// <summary>
    /// StationPlace follows these measures. The counter ends at 0.86 + 0.1 = 0.96, where the front
    /// four dishes stand at z -0.23; the step begins at z -0.01 and ends at 1.13, and the rear four
    /// stand at 1.14. Index 5 gives x (1 - 1.5) * 0.37 = -0.185 on the step. The plain Pose() after
    /// the tilted roof puts the lamps back into upright station coordinates.
    /// </summary>
    public static Piece[] ServingStation() =>
    [
        new(new MeshBuilder("Serving station")
            .Paint(Palette.Ink).Box(0, 0, 0.03f, 1.46f, 0.1f, 0.78f, 0.02f)
            .Paint(Palette.Cherry, gloss: 0.2f).Box(0, 0.08f, 0.02f, 1.56f, 0.8f, 0.88f, 0.05f, 2)
            .Paint(Palette.White).Box(-0.5f, 0.18f, -0.42f, 0.44f, 0.56f, 0.05f, 0.03f)
            .Box(0, 0.18f, -0.42f, 0.44f, 0.56f, 0.05f, 0.03f)
            .Box(0.5f, 0.18f, -0.42f, 0.44f, 0.56f, 0.05f, 0.03f)
            .Paint(Palette.Birch).Box(0, 0.86f, 0, 1.6f, 0.1f, 0.98f, 0.035f, 2).Box(0, 0.95f, 0.22f, 1.54f, 0.18f, 0.46f, 0.03f)
            .Paint(Palette.Steel, gloss: 0.6f).Bar(new(-0.72f, 0.95f, 0.4f), new(-0.72f, 1.72f, 0.4f), 0.025f)
            .Bar(new(0.72f, 0.95f, 0.4f), new(0.72f, 1.72f, 0.4f), 0.025f)
            .Paint(Palette.Coral)
            .Pose(0, 1.72f, 0.2f, pitch: -12).Box(0, 0, 0, 1.6f, 0.07f, 0.62f, 0.03f)
            .Pose()
            .Paint(Palette.LampLight, glow: 1).Lathe(-0.4f, 1.58f, 0.1f, 12, (0.08f, 0), (0.03f, 0.07f), (0, 0.07f))
            .Lathe(0.4f, 1.58f, 0.1f, 12, (0.08f, 0), (0.03f, 0.07f), (0, 0.07f))
            .Build(0.2f, 0.5f)),
    ];

    /// <summary>
    /// The profile runs out along the underside to the rim at radius 0.118 and back over the upper
    /// side, which closes the plate and leaves it 1 cm thick in the middle. One mesh is built and
    /// shared.
    /// </summary>
    public static readonly Mesh EmptyPlate = new MeshBuilder("Empty plate")
        .Paint(Palette.White, gloss: 0.4f).Lathe(0, 0, 0, 18, (0, 0), (0.07f, 0), (0.115f, 0.014f), (0.118f, 0.02f), (0.08f, 0.012f), (0, 0.01f))
        .Build(0);

    /// <summary>Its part of the size in which it is drawn: who works beside it wants to see more than its wall.</summary>
    public const float SiloSize = 0.8f;
    /// <summary>Its lower end.</summary>
    public static readonly Vector3 SiloWindow = new(-0.86f, 0.55f, -1.08f);
    /// <summary>
    /// The turn makes the window look straight out from the tower: atan(0.86 / 1.08) is about 38
    /// degrees, so moving SiloWindow sideways needs a new turn. Place and height are in tower
    /// measure, before SiloSize. Grain is not part of the scaled tower and multiplies by SiloSize
    /// itself: (1.9 - 0.02) * 0.8 = 1.504 high.
    /// </summary>
    public const float SiloWindowTurn = 38, SiloWindowHeight = 1.9f;

    /// <summary>As much grain as fills the window.</summary>
    public static readonly Mesh Grain = new MeshBuilder("Grain").Paint(Palette.Wheat, glow: 0.15f)
        .Box(0, 0, -0.06f * SiloSize, 0.2f * SiloSize, (SiloWindowHeight - 0.02f) * SiloSize, 0.06f * SiloSize, 0).Build(0);

    /// <summary>The store of the farm: a round tower with a hatch at the front and a lift for what is brought.</summary>
    public static Piece[] Silo()
    {
        // Everything on this builder is in tower measure and shrinks only in the last line. The
        // wall ends at 0.15 + 2.7 = 2.85 and the roof starts at 2.82, so they overlap and show no
        // slit.
        var tower = new MeshBuilder("Silo")
            .Paint(Palette.Stone).Lathe(0, 0, 0, 24, (1.62f, 0), (1.62f, 0.14f), (1.5f, 0.18f), (1.3f, 0.18f))
            .Paint(0xf4ece0, gloss: 0.2f).Lathe(0, 0.15f, 0, 24, (1.36f, 0), (1.36f, 2.7f))
            .Paint(Palette.Coral, gloss: 0.3f)
            .Lathe(0, 2.82f, 0, 24, (1.3f, 0), (1.5f, 0.02f), (1.44f, 0.2f), (1.1f, 0.66f), (0.5f, 0.98f), (0, 1.06f));
        // Bands lie at 0.5, 1.18, 1.86 and 2.54, and stand out to radius 1.4 from a wall of 1.36.
        for (int band = 0; band < 4; band++)
            tower.Paint(Palette.Iron, gloss: 0.4f)
                .Lathe(0, 0.5f + band * 0.68f, 0, 24, (1.36f, 0), (1.4f, 0.02f), (1.4f, 0.07f), (1.36f, 0.09f));
        tower.Paint(Palette.Gold, gloss: 0.7f).Ball(0, 3.94f, 0, 0.12f, 0.12f, 0.12f, 10, 7)
            .Paint(Palette.Leaf).Board(0, 0.95f, -1.34f, 0.16f, 0.05f, Emblems.Round(0.52f, 0.72f, 0.14f))
            .Paint(Palette.White).Board(0, 0.95f, -1.4f, 0.12f, 0.03f, Emblems.Round(0.42f, 0.62f, 0.1f))
            .Paint(Palette.Gold, gloss: 0.7f).Ball(0.3f, 0.95f, -1.49f, 0.05f, 0.05f, 0.05f, 8, 5)
            // A window beside the hatch shows how full it is.
            .Pose(SiloWindow.X, SiloWindow.Y, SiloWindow.Z, yaw: SiloWindowTurn)
            .Paint(Palette.Leaf).Box(0, -0.07f, 0, 0.34f, SiloWindowHeight + 0.14f, 0.12f, 0.04f)
            .Box(0, -0.07f, -0.05f, 0.34f, 0.09f, 0.14f, 0.03f)
            .Paint(Palette.Ink, gloss: 0.5f).Box(0, 0, -0.03f, 0.22f, SiloWindowHeight, 0.09f, 0.01f)
            .Pose();
        // The emblem is a relief of the wheat's own mesh, so it follows the look of the goods. The
        // closing Pose() matters: without it the ladder would be shrunk and shifted along with the
        // emblem.
        tower.Pose(0, 2.2f, -1.4f, scale: 0.8f).Add(Goods.Relief(Goods.MeshOf(QVFarmProduceType.QVType.Crops_Wheat), 0)).Pose();
        // Rungs go from 0.4 up to 0.4 + 7 * 0.32 = 2.64, between side bars that reach from 0.2 to
        // 2.9. Both ends are about 1.5 from the axis, clear of the bands at 1.4.
        for (int rung = 0; rung < 8; rung++)
            tower.Paint(Palette.Iron)
                .Bar(new(1.22f, 0.4f + rung * 0.32f, -0.86f), new(1.42f, 0.4f + rung * 0.32f, -0.5f), 0.022f, 5);
        tower.Bar(new(1.22f, 0.2f, -0.86f), new(1.22f, 2.9f, -0.86f), 0.03f)
            .Bar(new(1.42f, 0.2f, -0.5f), new(1.42f, 2.9f, -0.5f), 0.03f);
        // The finished tower is added as a mesh to a second builder that scales it as a whole, so
        // none of the measures above needs SiloSize.
        return [new(new MeshBuilder("Silo").Pose(scale: SiloSize).Add(tower.Build(0)).Build(0.25f, 1))];
    }

    public static Piece[] Sprinkler()
    {
        // The head is modelled round its own axis at the origin and lifted only by its piece, so
        // that turning _rotator spins it on the spot.
        var head = new MeshBuilder("Sprinkler head").Paint(Palette.Sun, gloss: 0.5f).Can(0, 0, 0, 0.1f, 0.12f, 0.03f, 14);
        for (int i = 0; i < 3; i++)
        {
            // Arms are 120 degrees apart. For i = 1, sin is 0.866 and cos -0.5, so the arm ends at
            // x 0.294, z -0.17.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3);
            head.Paint(Palette.Azure, gloss: 0.5f)
                .Tube(7, (new(0, 0.06f, 0), 0.032f), (new(sin * 0.24f, 0.08f, cos * 0.24f), 0.032f), (new(sin * 0.34f, 0.16f, cos * 0.34f), 0.04f))
                .Paint(Palette.White).Ball(sin * 0.345f, 0.165f, cos * 0.345f, 0.04f, 0.04f, 0.04f, 8, 5);
        }
        // The mast ends at 0.1 + 0.74 = 0.84 and the head starts at 0.82, sunk 2 cm into it so
        // that no gap shows while it turns.
        return
        [
            new(new MeshBuilder("Sprinkler")
                .Paint(Palette.Stone).Can(0, 0, 0, 0.4f, 0.12f, 0.04f, 18)
                .Paint(Palette.Azure, gloss: 0.5f).Lathe(0, 0.1f, 0, 16, (0.24f, 0), (0.22f, 0.1f), (0.08f, 0.2f), (0.065f, 0.74f))
                .Tube(8, (new(0.1f, 0.24f, 0), 0.05f), (new(0.42f, 0.22f, 0), 0.05f), (new(0.46f, 0.05f, 0), 0.05f))
                .Paint(Palette.Cherry).Ring(-0.12f, 0.36f, 0, 0.09f, 0.02f, 14, 5)
                .Build(0.2f, 0.4f)),
            new(head.Build(0), "_rotator", new(0, 0.82f, 0)),
        ];
    }
}
