/*
 * Lays out a street scene that mixes glass, water, a ghost, particles, a ribbon, outlines and
 * swaying leaves with thousands of separate objects. Build places it piece by piece; positions
 * come from loop indices and remainders, not from chance, so the scene is the same at each run.
 * Meshes and materials in static fields are built once and shared by the copies. Still places what
 * stays put, while goods, walkers and the extras make their own objects.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A street corner with a bit of everything that can be drawn, and with as many things as the whole city has.</summary>
static class LightGallery
{
    public const string Scene = "gallery_light";

    public static void Build()
    {
        new SceneObject("Camera") { Position = new(-7, 1.7f, -11), LocalEuler = new(2, 28, 0) }.Add<Camera>();
        Ground();
        for (int i = 0; i < 12; i++) House(new(-60 + i * 11, 0, 14 + i % 3), i);
        for (int i = 0; i < 12; i++) House(new(-60 + i * 11, 0, -36 - i % 2), i + 5);
        Shop();
        for (int i = 0; i < 16; i++) StreetLamp(new(-56 + i * 8, 0, -5.4f));
        // 37 and 124 share no factor, so the remainder gives sixty different x from -62 to 61.
        // Even trees stand at z 9 to 25, odd ones across the road at -27 or -29.
        for (int i = 0; i < 60; i++) Tree(new(-62 + i * 37 % 124, 0, i % 2 == 0 ? 9 + i % 5 * 4 : -26 - i % 4));
        // 2600 is 200 groups of 13, a crate and its twelve goods. Fruit relies on that grouping,
        // so a count that 13 does not divide leaves the last crate partly filled.
        for (int i = 0; i < 2600; i++) Fruit(i);
        for (int i = 0; i < 50; i++) Walker(i);
        Pond();
        Extras();
    }

    static void Ground()
    {
        // Boxes grow upward from their y, so -0.5 plus 0.42 puts the top of the grass at -0.08.
        // The road ends at -0.07, its stripes at -0.065, the pavement at 0 and the kerb at 0.02.
        // These small steps decide which surface shows where they overlap; equal heights would
        // flicker.
        Still("Grass", new MeshBuilder("Grass").Paint(Palette.Grass).Box(0, -0.5f, 0, 160, 0.42f, 120, 0).Build(0), default);
        var pavement = new MeshBuilder("Pavement");
        // Slabs 1.97 wide stand 2 apart, which leaves joints of 0.03. The chequered pattern holds
        // for negative x too, because -1 % 2 is -1 and thus still not 0.
        for (int x = -30; x < 30; x++)
            for (int z = 0; z < 4; z++)
                pavement.Paint((x + z) % 2 == 0 ? Palette.Paving : Palette.PavingDark)
                    .Box(x * 2 + 1, -0.5f, z * 2 - 5, 1.97f, 0.5f, 1.97f, 0.03f);
        Still("Pavement", pavement.Build(0), default);
        var road = new MeshBuilder("Road")
            .Paint(Palette.Asphalt).Box(0, -0.5f, -11, 120, 0.43f, 10, 0)
            .Paint(Palette.Kerb).Box(0, -0.5f, -6.15f, 120, 0.52f, 0.3f, 0.05f);
        for (int i = 0; i < 20; i++) road.Paint(Palette.White).Box(i * 6 - 57, -0.5f, -11, 2.4f, 0.435f, 0.18f, 0);
        Still("Road", road.Build(0), default);
    }

    static void House(Vector3 at, int kind)
    {
        uint[] walls = [Palette.Peach, Palette.Mint, Palette.Butter, Palette.Rose, Palette.Linen, Palette.Sky];
        // The remainder is a whole number from 0 to 6, so heights run from 5 to 11: kind 3 gives 9
        // % 7 = 2 and a height of 7.
        float height = 5 + kind * 3 % 7;
        var house = new MeshBuilder("House")
            .Paint(walls[kind % walls.Length]).Box(0, 0, 0, 8, height, 6, 0.15f, 2)
            .Paint(Palette.Brick).Gable(0, height, 0, 8.8f, 2.2f, 7);
        // A storey takes 2.4 and its window frames end exactly at its top, so rounding down keeps
        // the last frames under the roof: a height of 7 gives two storeys, with frames up to 4.8.
        // The three x values make three successive sums in the glow test, so one window in each
        // storey is lit.
        for (int floor = 0; floor < (int)(height / 2.4f); floor++)
            for (int x = -1; x <= 1; x++)
                house.Paint(Palette.White).Box(x * 2.4f, 0.9f + floor * 2.4f, -3, 1.3f, 1.5f, 0.16f)
                    .Paint(Palette.WindowLight, glow: (kind + floor + x) % 3 == 0 ? 1 : 0, gloss: 0.5f)
                    .Box(x * 2.4f, 1 + floor * 2.4f, -3.05f, 1.05f, 1.3f, 0.14f);
        Still("House", house.Build(), at);
    }

    static void Shop()
    {
        var shop = new MeshBuilder("Shop")
            .Paint(Palette.Cream).Box(0, 0, 3.9f, 10, 4, 0.2f).Boxes(4.9f, 0, 0, 0.2f, 4, 8)
            .Box(0, 0, -3.9f, 10, 0.9f, 0.25f, 0.05f)
            .Box(0, 3, -3.9f, 10, 1, 0.25f, 0.05f)
            .Boxes(4, 0, -3.9f, 1, 4, 0.3f)
            .Box(0, 0, -3.9f, 0.3f, 4, 0.3f)
            .Paint(Palette.Teal).Box(0, 4, 0, 10.6f, 0.5f, 8.6f, 0.15f, 2)
            .Paint(Palette.Oak).Box(0, 0, 0, 9.8f, 0.06f, 7.8f, 0);
        // Ten strips, each 1 wide, cover x from -5 to 5 in alternating colours. Each gets its own
        // tilted pose, and its box is then given relative to that pose.
        for (int i = 0; i < 10; i++)
            shop.Paint(i % 2 == 0 ? Palette.Coral : Palette.White)
                .Pose(-4.5f + i, 2.9f, -4.6f, pitch: -28).Box(0, 0, 0, 1, 0.08f, 1.7f, 0.03f);
        // Goes back to the unturned origin; without this the counter would inherit the place and
        // tilt of the last awning strip.
        shop.Pose()
            .Paint(Palette.Walnut).Box(0, 0, 0.5f, 5, 1, 0.9f, 0.08f, 2)
            .Paint(Palette.Birch).Box(0, 1, 0.5f, 5.2f, 0.1f, 1.1f, 0.04f);
        Still("Shop", shop.Build(0.2f), new(-2, 0, 4));
        // The pane is an object of its own because it needs another material than the walls. It
        // must keep the shop's position to stay in the window opening.
        Still("Window", new MeshBuilder("Window")
            .Paint(Palette.Glass, gloss: 1).Box(0, 0.9f, -3.9f, 7, 2.1f, 0.04f, 0)
            .Build(0), new(-2, 0, 4), Glass);
        // The x and z of Room repeat the 4.9 and 3.9 at which the walls stand, and its y repeats
        // the lamp's height of 3, so change them together with the shop.
        new SceneObject("Shop light") { Position = new(-2, 3, 4) }
            .Add<Lamp>(lamp => (lamp.Room, lamp.IsAlwaysOn, lamp.HaloSize, lamp.Strength) = (new(4.9f, 3, 3.9f), true, 0, 0.6f));
    }

    static readonly Material Glass = new("Glass", MaterialKind.Glass) { Colours = { [Material.BaseColour] = new(1, 1, 1, 0.18f) } };
    static readonly Material Water = new("Water", MaterialKind.Water) { Colours = { [Material.BaseColour] = new(1, 1, 1, 0.8f) } };

    static readonly Mesh LampMesh = new MeshBuilder("Street lamp")
        .Paint(Palette.Slate).Cylinder(0, 0, 0, 0.16f, 0.3f, 12, 0.1f).Cylinder(0, 0.3f, 0, 0.05f, 2.9f, 10)
        .Cylinder(0, 3.5f, 0, 0.2f, 0.12f, 12, 0.05f)
        .Paint(Palette.LampLight, glow: 1).Ball(0, 3.35f, 0, 0.17f, 0.2f, 0.17f, 14, 8)
        .Build(0.1f);

    static void StreetLamp(Vector3 at)
    {
        Still("Street lamp", LampMesh, at);
        // 3.35 is the centre of the glowing ball in LampMesh; if one moves, the other has to
        // follow.
        new SceneObject("Light") { Position = at + new Vector3(0, 3.35f, 0) }.Add<Lamp>();
    }

    static readonly Mesh TreeMesh = new MeshBuilder("Tree")
        .Paint(Palette.Bark).Cylinder(0, 0, 0, 0.17f, 1.6f, 10, 0.1f)
        .Paint(Palette.Leaf, sway: 0.7f).Ball(0, 2.3f, 0, 1.05f, 0.95f, 1.05f, 18, 12, 0.1f)
        .Ball(0.6f, 2.9f, 0.2f, 0.7f, 0.65f, 0.7f, 16, 10, 0.1f)
        .Ball(-0.5f, 3, -0.2f, 0.75f, 0.7f, 0.75f, 16, 10, 0.1f)
        .Build(0.4f, 2.6f);

    static void Tree(Vector3 at) => Still("Tree", TreeMesh, at);

    /// <summary>
    /// The order counts: Fruit picks 0 to 2 as goods by remainder and 3 as the crate, and Extras
    /// takes the crate by the same index. A new kind needs changes in both.
    /// </summary>
    static readonly Mesh[] Fruits =
    [
        new MeshBuilder("Tomato")
            .Paint(Palette.Cherry, gloss: 0.35f).Ball(0, 0.11f, 0, 0.13f, 0.11f, 0.13f, 18, 12)
            .Paint(Palette.Moss).Lathe(0, 0.2f, 0, 8, (0, 0.03f), (0.05f, 0.01f), (0.07f, 0))
            .Build(0.3f, 0.15f),
        new MeshBuilder("Orange")
            .Paint(Palette.Orange, gloss: 0.2f).Ball(0, 0.12f, 0, 0.12f, 0.12f, 0.12f, 18, 12)
            .Build(0.3f, 0.15f),
        new MeshBuilder("Cabbage").Paint(Palette.Lime).Ball(0, 0.15f, 0, 0.17f, 0.15f, 0.17f, 18, 12, 0.1f).Build(0.3f, 0.2f),
        new MeshBuilder("Crate")
            .Paint(Palette.Birch).Box(0, 0, 0, 0.9f, 0.05f, 0.6f)
            .Box(0, 0, 0.29f, 0.9f, 0.3f, 0.04f)
            .Box(0, 0, -0.29f, 0.9f, 0.3f, 0.04f)
            .Box(0.44f, 0, 0, 0.04f, 0.3f, 0.6f)
            .Box(-0.44f, 0, 0, 0.04f, 0.3f, 0.6f)
            .Build(0.3f, 0.3f),
    ];

    static void Fruit(int i)
    {
        // The first of 13 objects is the crate, and the rest share the kind crate % 3, so a crate
        // never mixes goods. For i = 32 this gives crate 2, kind 2, a cabbage.
        int crate = i / 13, row = crate % 50, kind = i % 13 == 0 ? 3 : crate % 3;
        // Fifty crates fill a stall; the next fifty stand farther along the street.
        float stall = crate / 50 % 2 * 30 - (crate / 50 > 1 ? 40 : 0);
        // The four blocks of fifty crates start at offsets 0, 30, -40 and -10. Within a block, 25
        // crates stand 1.15 apart in a front row, and the other 25 stand 0.8 behind them.
        var at = new Vector3(-5.6f + row % 25 * 1.15f + stall, 0, row < 25 ? -2.2f : -1.4f);
        int place = i % 13 - 1;
        // Twelve places make four columns 0.22 apart and three rows 0.2 apart, centred on the
        // crate and raised by the 0.05 of its floor. For i = 32 the place is 5: column 1, row 1,
        // so x -0.11 and z 0. The crate itself has place -1 and skips this.
        if (kind != 3) at += new Vector3(-0.33f + place % 4 * 0.22f, 0.05f, -0.2f + place / 4 * 0.2f);
        new SceneObject("Goods") { Position = at, LocalEuler = new(0, i * 47, 0) }.Add<MeshRenderer>(renderer => renderer.Mesh = Fruits[kind]);
    }

    static void Walker(int i)
    {
        // 83 is prime, so the fifty walkers get different x from -40 to 42. Their z stays between
        // -4.6 and -0.83, on the pavement. The body is placed once here; afterwards the tweens
        // turn the limbs alone, so walkers step on the spot.
        var body = new SceneObject("Walker");
        (body.Position, body.LocalEuler) = (new(-40 + i * 17 % 83, 0, -4.6f + i * 7 % 30 * 0.13f), new(0, i % 2 == 0 ? 90 : -90, 0));
        SceneObject Joint(string name, SceneObject above, float x, float y) => new(name, above) { LocalPosition = new(x, y, 0) };
        var hips = Joint("Hips", body, 0, 0.85f);
        var (chest, left, right) = (Joint("Chest", hips, 0, 0.3f), Joint("Left leg", hips, -0.1f, 0), Joint("Right leg", hips, 0.1f, 0));
        var head = Joint("Head", chest, 0, 0.35f);
        var (leftArm, rightArm) = (Joint("Left arm", chest, -0.24f, 0.22f), Joint("Right arm", chest, 0.24f, 0.22f));
        uint[] shirts = [Palette.Coral, Palette.Azure, Palette.Honey, Palette.Teal, Palette.Candy];
        body.Add<MeshRenderer>(renderer =>
        {
            (renderer.Mesh, renderer.Tint) = (WalkerMesh, Colour.Of(shirts[i % shirts.Length]));
            // The position in this list is the number that WalkerMesh passes to Joint: 0 hips, 1
            // chest, 2 head, 3 and 4 legs, 5 and 6 arms. Reordering one side without the other
            // would bend the wrong limbs.
            renderer.Joints = [hips, chest, head, left, right, leftArm, rightArm];
        });
        // A limb starts at minus its angle and swings to plus and back without end. Opposite signs
        // make the legs alternate and each arm go against the leg on its side. The four limbs of a
        // walker share one duration, 0.45 to 0.57, so they stay in step.
        foreach (var (limb, way) in ((SceneObject, float)[])[(left, 28), (right, -28), (leftArm, -32), (rightArm, 32)])
        {
            limb.LocalEuler = new(-way, 0, 0);
            limb.SpinTo(new(way, 0, 0), 0.45f + i % 4 * 0.04f).With(Ease.InOutSine).Repeat(-1, swing: true);
        }
    }

    /// <summary>
    /// Joint applies to the shapes after it until the next Joint, which is why hair and eyes follow
    /// the head. The chest alone is painted with tint, so the renderer's Tint colours the shirt and
    /// leaves skin and trousers as they are.
    /// </summary>
    static readonly Mesh WalkerMesh = new MeshBuilder("Walker")
        .Paint(Palette.Denim).Joint(3)
        .Ball(-0.1f, 0.45f, 0, 0.1f, 0.42f, 0.11f, 12, 10)
        .Joint(4)
        .Ball(0.1f, 0.45f, 0, 0.1f, 0.42f, 0.11f, 12, 10)
        .Paint(Palette.White, tint: 1).Joint(1).Ball(0, 1.15f, 0, 0.24f, 0.36f, 0.18f, 16, 12)
        .Paint(Palette.SkinWarm).Joint(5)
        .Ball(-0.27f, 1.15f, 0, 0.06f, 0.27f, 0.07f, 10, 8)
        .Joint(6)
        .Ball(0.27f, 1.15f, 0, 0.06f, 0.27f, 0.07f, 10, 8)
        .Joint(2).Ball(0, 1.7f, 0, 0.2f, 0.22f, 0.2f, 18, 14)
        .Paint(Palette.HairChestnut).Ball(0, 1.78f, -0.04f, 0.22f, 0.2f, 0.21f, 18, 12)
        .Paint(Palette.Ink).Balls(0.07f, 1.7f, 0.19f, 0.02f, 0.03f, 0.015f, 8, 6)
        .Build(0.15f, 0.5f);

    static void Pond()
    {
        Still("Basin", new MeshBuilder("Basin")
            .Paint(Palette.Stone)
            .Lathe(0, 0, 0, 32, (0, 0.05f), (2, 0.05f), (2, 0.05f), (2, 0.45f), (2.3f, 0.45f), (2.3f, 0))
            .Build(), new(7, 0, 0.5f));
        // The water is a disc that fills the basin's inner radius of 2 and lies 0.1 below the rim
        // at 0.45. Basin, water and fountain share x 7 and z 0.5 and have to move together.
        Still("Pond", new MeshBuilder("Pond")
            .Paint(Palette.Water).Lathe(0, 0, 0, 32, (2, 0.35f), (0, 0.35f))
            .Build(0), new(7, 0, 0.5f), Water);
    }

    static void Extras()
    {
        new SceneObject("Fountain") { Position = new(7, 0.6f, 0.5f) }.Add<ParticleSystem>(fountain => fountain.Settings = new()
        {
            Loops = true, Rate = 90, Life = (0.9f, 1.1f), Speed = (4, 4.6f), Size = (0.07f, 0.16f), Spread = 9, Radius = 0.04f, Picture = Dots.Drop,
            Tints = [Colour.Of(Palette.Glass), Colour.White], Colours = [Colour.White, Colour.White, Colour.Clear], Sizes = [0.6f, 1, 1.3f],
        });
        var line = new SceneObject("Guide line")
            .Add<LineRibbon>(ribbon =>
            {
                (ribbon.Width, ribbon.LiesFlat) = (0.3f, true);
                (ribbon.StartColour, ribbon.EndColour) = (Colour.Of(Palette.Sun, 0.9f), Colour.Of(Palette.Sun, 0.2f));
            });
        line.SetPoints([new(-6, 0.15f, -6.5f), new(-3, 0.15f, -4.5f), new(0, 0.15f, -4.5f), new(3, 0.15f, -3)]);
        var ghost = new Material("Can stand here", MaterialKind.Ghost) { Colours = { [Material.BaseColour] = Colour.Of(Palette.Leaf, 0.55f) } };
        new SceneObject("Ghost") { Position = new(1.6f, 0, -4) }.Add<MeshRenderer>(renderer =>
        {
            renderer.Mesh = Fruits[3];
            renderer.Materials.Add(ghost);
        });
        QVStaticData.Build();
        var crate = new MeshBuilder("Crate").Paint(Palette.Oak).Box(0, 0, 0, 0.9f, 0.7f, 0.7f).Build(0);
        // Outlines an open crate of thin boards and a solid box, so that both a hollow and a
        // closed shape can be compared. Each object names itself as the root whose renderers get
        // the line.
        foreach (var (mesh, x) in ((Mesh, float)[])[(Fruits[3], -3.6f), (crate, -5.2f)])
            SceneObject.Build("Aimed", null, aimed =>
            {
                aimed.Position = new(x, 0, -4);
                aimed.Add<MeshRenderer>().Mesh = mesh;
                aimed.Add<QVOutlineQuickOutline>(line => (line._rootRenderers, line._enableAtStart) = ([aimed], true));
            });
    }

    /// <summary>
    /// Marks the renderer as still, so use it just for things that nothing moves later. Without a
    /// material none is added, and the renderer keeps whatever it starts with.
    /// </summary>
    static void Still(string name, Mesh mesh, Vector3 at, Material? material = null) => new SceneObject(name) { Position = at }.Add<MeshRenderer>(renderer =>
    {
        (renderer.Mesh, renderer.IsStill) = (mesh, true);
        if (material is not null) renderer.Materials.Add(material);
    });
}
