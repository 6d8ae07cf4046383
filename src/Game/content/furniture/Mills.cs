/*
 * Builds the shapes of four processing machines as arrays of Piece, keeping no state of its own.
 * What stands still is merged into one body mesh, while what moves is a piece of its own, modelled
 * round its own origin and put in place by its position. The names of those pieces must match the
 * ones that FurnitureTemplates.Movements looks up, and their axes must suit the turns given there.
 * The body comes first, because Piece.Join names the joined mesh after the first piece.
 */
using Engine;

namespace Game;

/// <summary>What turns produce into goods: a metre wide and deep, its front to -z.</summary>
static class Mills
{
    public static Piece[] Mill()
    {
        // Paint holds for the shapes that follow it, so the order of the calls decides the
        // colours. The roof ends at 1.14 + 0.46 = 1.6, the height that the plan in
        // FurnitureTemplates gives for the mill; change both together.
        var body = new MeshBuilder("Mill")
            .Paint(Palette.Stone).Lathe(0, 0, 0.04f, 16, (0.48f, 0), (0.48f, 0.14f), (0.44f, 0.17f), (0.36f, 0.17f))
            .Paint(Palette.Cream).Lathe(0, 0.15f, 0.04f, 16, (0.43f, 0), (0.33f, 0.98f), (0.36f, 1))
            .Paint(Palette.Oak).Lathe(0, 0.66f, 0.04f, 16, (0.4f, 0), (0.41f, 0.03f), (0.4f, 0.07f), (0.38f, 0.08f))
            .Paint(Palette.Coral, gloss: 0.2f).Lathe(0, 1.14f, 0.04f, 16, (0.34f, -0.02f), (0.42f, 0), (0.3f, 0.22f), (0.12f, 0.42f), (0, 0.46f))
            .Paint(Palette.Gold, gloss: 0.7f).Ball(0, 1.62f, 0.04f, 0.045f, 0.045f, 0.045f, 8, 6)
            .Paint(Palette.Walnut)
            .Board(0, 0.38f, -0.38f, 0.08f, 0.02f, (-0.12f, -0.22f), (0.12f, -0.22f), (0.12f, 0.1f), (0.06f, 0.19f), (-0.06f, 0.19f), (-0.12f, 0.1f))
            .Paint(Palette.Sun, glow: 0.3f).Ball(0.24f, 0.84f, -0.27f, 0.06f, 0.08f, 0.04f, 8, 6);
        // Modelled round the hub, since the piece turns about its own origin. Built at their final
        // place, the sails would swing round the mill's foot.
        var sails = new MeshBuilder("Sails").Paint(Palette.Oak).Ball(0, 0, 0, 0.06f, 0.06f, 0.06f, 9, 6);
        // Each Pose replaces the one before, so the angles are absolute: 45, 135, 225 and 315
        // degrees. The cross therefore rests slanted, with white and coral cloths by turns.
        for (int i = 0; i < 4; i++)
            sails.Pose(roll: i * 90 + 45).Paint(Palette.Oak).Box(0, 0, 0, 0.035f, 0.56f, 0.03f, 0.01f)
                .Paint(i % 2 == 0 ? Palette.White : Palette.Coral).Box(0.075f, 0.16f, 0.005f, 0.13f, 0.38f, 0.02f, 0.008f);
        // The hub stands at z = -0.42, in front of the eaves, which reach 0.04 - 0.42 = -0.38, so
        // the sails pass the roof freely.
        return
        [
            new(body.Build(0.2f, 0.5f)),
            new(sails.Build(0), "_rotator_0", new(0, 1.1f, -0.42f)),
            new(Scaled(Goods.MeshOf(QVFarmProcessedType.QVType.Flour), 1.5f), null, new(0.32f, 0, -0.36f), new(0, -20, 0)),
        ];
    }

    public static Piece[] CheeseMaker()
    {
        // One mesh serves all three wheels. It is 0.09 high, so on the base, whose top is at 0.12,
        // the upper wheel of the stack stands at 0.21.
        var wheel = new MeshBuilder("Cheese wheel")
            .Paint(Palette.Cheese, gloss: 0.3f).Can(0, 0, 0, 0.13f, 0.09f, 0.025f, 16)
            .Build(0);
        // The stirrer's shaft starts at 0.74 and is 0.72 long, so it ends at 1.46, right under the
        // arm that holds it. Its paddle reaches 0.25 from the axis, inside the vat's wall of about
        // 0.4, and from 0.76 to 0.9 in height, so it cuts the surface at 0.78. Move vat, arm or
        // stirrer only together.
        return
        [
            new(new MeshBuilder("Cheese vat")
                .Paint(Palette.Oak).Box(0, 0, 0, 0.98f, 0.12f, 0.94f, 0.03f)
                .Paint(Palette.Walnut).Boxes(0.34f, 0.1f, -0.3f, 0.1f, 0.3f, 0.1f, 0.02f)
                .Boxes(0.34f, 0.1f, 0.34f, 0.1f, 0.3f, 0.1f, 0.02f)
                .Paint(Palette.Ember, glow: 1).Lathe(0, 0.12f, 0.02f, 8, (0.12f, 0), (0.1f, 0.08f), (0, 0.2f))
                .Paint(Palette.Copper, gloss: 0.8f)
                .Lathe(0, 0.32f, 0.02f, 24, (0, 0), (0.28f, 0.03f), (0.42f, 0.16f), (0.45f, 0.5f), (0.48f, 0.52f), (0.48f, 0.56f),
                    (0.42f, 0.56f), (0.4f, 0.4f))
                .Paint(Palette.Gold, gloss: 0.7f).Lathe(0, 0.62f, 0.02f, 24, (0.435f, 0), (0.46f, 0.02f), (0.46f, 0.06f), (0.44f, 0.08f))
                .Paint(0xfff0b5, gloss: 0.4f).Lathe(0, 0.78f, 0.02f, 22, (0.43f, 0), (0, 0.02f))
                .Paint(Palette.Walnut).Boxes(0.45f, 0.3f, 0.3f, 0.08f, 1.2f, 0.08f, 0.02f)
                .Box(0, 1.44f, 0.3f, 1, 0.1f, 0.12f, 0.03f)
                .Box(0, 1.46f, 0.14f, 0.1f, 0.08f, 0.34f, 0.02f)
                .Build(0.2f, 0.5f)),
            new(new MeshBuilder("Stirrer")
                .Paint(Palette.Birch).Cylinder(0, 0, 0, 0.03f, 0.72f, 8)
                .Box(0, 0.02f, 0, 0.5f, 0.14f, 0.03f, 0.01f)
                .Build(0), "_rotator_0", new(0, 0.74f, 0.02f)),
            new(wheel, null, new(-0.3f, 0.12f, -0.32f)),
            new(wheel, null, new(-0.3f, 0.21f, -0.32f), new(0, 40, 0)),
            new(wheel, null, new(0.3f, 0.12f, -0.32f)),
        ];
    }

    /// <summary>
    /// A pitch of -90 lays the barrel along z towards the front, and the empty Pose() sets upright
    /// again before the hopper is added. The crank's origin lies on the barrel's axis at height
    /// 1.2, so turning about x carries the handle round it. The chain is a piece of its own that
    /// starts at the nozzle's end, as it sways while the body stands still.
    /// </summary>
    public static Piece[] SausageMaker() =>
    [
        new(Cookers.Cabinet("Grinder", Palette.Rose)
            .Paint(Palette.Steel, gloss: 0.8f).Lathe(0, 0.92f, 0.08f, 18, (0.2f, 0), (0.16f, 0.04f), (0.13f, 0.16f))
            .Pose(0, 1.2f, 0.3f, pitch: -90).Can(0, 0, 0, 0.17f, 0.56f, 0.04f, 18)
            .Pose().Lathe(0, 1.34f, 0.1f, 18, (0.1f, 0), (0.11f, 0.08f), (0.27f, 0.26f), (0.3f, 0.27f), (0.26f, 0.27f), (0.1f, 0.12f))
            .Paint(Palette.Beef).Ball(0, 1.56f, 0.1f, 0.2f, 0.09f, 0.2f, 12, 7, 0.3f)
            .Paint(Palette.Cherry, gloss: 0.5f)
            .Pose(0, 1.2f, -0.25f, pitch: -90).Can(0, 0, 0, 0.19f, 0.07f, 0.02f, 18)
            .Pose()
            .Paint(Palette.Steel).Tube(8, (new(0, 1.2f, -0.3f), 0.06f), (new(0, 1.19f, -0.42f), 0.04f))
            .Build(0.2f, 0.5f)),
        new(new MeshBuilder("Crank")
            .Paint(Palette.Iron, gloss: 0.6f).Tube(7, (new(0, 0, 0), 0.03f), (new(0.1f, 0, 0), 0.03f), (new(0.1f, 0.2f, 0), 0.03f))
            .Paint(Palette.Cherry).Tube(8, (new(0.09f, 0.2f, 0), 0.04f), (new(0.24f, 0.2f, 0), 0.045f), (new(0.245f, 0.2f, 0), 0))
            .Build(0), "_rotator_0", new(0.16f, 1.2f, 0.1f)),
        new(new MeshBuilder("Sausage chain")
            .Paint(0xd8604a, gloss: 0.6f).Ball(0, 0.02f, 0, 0.055f, 0.11f, 0.055f, 9, 7)
            .Ball(0.06f, -0.115f, -0.005f, 0.11f, 0.055f, 0.055f, 9, 7)
            .Ball(-0.15f, -0.12f, 0.01f, 0.11f, 0.055f, 0.055f, 9, 7)
            .Build(0), "_mover_0", new(0, 1.1f, -0.43f)),
        new(Scaled(Goods.MeshOf(QVFarmProcessedType.QVType.Sausage), 1.2f), null, new(-0.3f, 0.94f, -0.24f), new(0, 20, 0)),
    ];

    /// <summary>
    /// The drum is laid down inside its mesh and not by the piece's Turn, so the axes of _rotator_0
    /// stay straight and a turn about z rolls it. It runs from z = 0.42 to -0.08, with both ends
    /// inside the gold caps. Its slats stand out to 0.33, past the drum's 0.32, which makes the
    /// rolling visible, yet stay within the caps' 0.36. The rake shares the tray's centre and turns
    /// at 0.61, just above the beans, which end at 0.59.
    /// </summary>
    public static Piece[] CoffeeRoaster() =>
    [
        new(new MeshBuilder("Coffee roaster")
            .Paint(Palette.Ink).Box(0, 0, 0.04f, 0.92f, 0.1f, 0.86f, 0.03f)
            .Paint(Palette.DeepTeal, gloss: 0.4f).Box(0, 0.08f, 0.14f, 0.84f, 0.6f, 0.66f, 0.07f, 2)
            .Paint(Palette.Ember, glow: 1).Box(-0.2f, 0.3f, -0.18f, 0.3f, 0.12f, 0.04f, 0.02f)
            .Paint(Palette.Gold, gloss: 0.8f)
            .Pose(0, 0.98f, 0.46f, pitch: -90).Can(0, 0, 0, 0.36f, 0.08f, 0.02f, 22)
            .Pose(0, 0.98f, -0.1f, pitch: -90).Can(0, 0, 0, 0.36f, 0.07f, 0.02f, 22)
            .Pose()
            .Paint(Palette.DeepTeal, gloss: 0.4f).Cylinder(0.24f, 1.2f, 0.3f, 0.07f, 0.5f, 10)
            .Paint(Palette.Gold).Can(0.24f, 1.66f, 0.3f, 0.1f, 0.07f, 0.02f, 12)
            .Paint(Palette.Steel, gloss: 0.8f).Lathe(-0.16f, 1.3f, 0.2f, 16, (0.08f, 0), (0.2f, 0.2f), (0.22f, 0.2f), (0.18f, 0.2f))
            .Paint(Palette.Cherry).Ball(-0.16f, 1.48f, 0.2f, 0.16f, 0.07f, 0.16f, 10, 6, 0.3f)
            .Paint(Palette.Copper, gloss: 0.8f).Lathe(0, 0.5f, -0.3f, 22, (0, 0), (0.26f, 0), (0.3f, 0.09f), (0.27f, 0.09f))
            .Paint(Palette.Cocoa).Lathe(0, 0.55f, -0.3f, 20, (0.28f, 0), (0.1f, 0.04f), (0, 0.04f))
            .Build(0.2f, 0.5f)),
        new(new MeshBuilder("Drum")
            .Pose(pitch: -90).Paint(Palette.Copper, gloss: 0.8f).Can(0, 0, 0, 0.32f, 0.5f, 0.03f, 20)
            .Paint(Palette.Walnut).Box(0.3f, 0.05f, 0, 0.06f, 0.4f, 0.08f, 0.01f)
            .Box(-0.3f, 0.05f, 0, 0.06f, 0.4f, 0.08f, 0.01f)
            .Box(0, 0.05f, 0.3f, 0.08f, 0.4f, 0.06f, 0.01f)
            .Box(0, 0.05f, -0.3f, 0.08f, 0.4f, 0.06f, 0.01f)
            .Build(0), "_rotator_0", new(0, 0.98f, 0.42f)),
        new(new MeshBuilder("Rake")
            .Paint(Palette.Steel, gloss: 0.6f).Box(0, 0, 0, 0.48f, 0.03f, 0.03f, 0)
            .Cylinder(0, 0, 0, 0.025f, 0.1f, 8)
            .Build(0), "_rotator_1", new(0, 0.61f, -0.3f)),
    ];

    /// <summary>
    /// Bakes the size into a new mesh of the same name, because a Piece carries place and turn but
    /// no scale. It scales about the origin, so what stands on height 0 still does.
    /// </summary>
    internal static Mesh Scaled(Mesh mesh, float scale) => new MeshBuilder(mesh.Name).Pose(scale: scale).Add(mesh).Build(0);
}
