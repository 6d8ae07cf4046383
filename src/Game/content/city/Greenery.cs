/*
 * Makes the plants as static meshes, built once when the class is first used and shared by
 * whatever shows them. Near trees come from one recipe in different colours, while far ones use
 * simpler shapes. FarTreeOf and FlowerOf turn a number into a mesh by its remainder, so one number
 * gives the same plant each time. Scattered parts such as petals, fruit and blossoms are placed by
 * a fixed turn per step and not by chance.
 */
using Engine;

namespace Game;

/// <summary>Trees, bushes and flowers. Each stands on the ground at its own origin.</summary>
static class Greenery
{
    public static readonly Mesh RoundTree = Tree("RoundTree", 0x4fa645, 0x5fb94d, 0x76c95a);
    /// <summary>
    /// Only this tree passes a fruit colour, so only it gets the fourteen fruits.
    /// </summary>
    public static readonly Mesh AppleTree = Tree("AppleTree", 0x459a4a, 0x55ad4e, 0x6bc25c, fruit: 0xff5a48);
    public static readonly Mesh BlossomTree = Tree("BlossomTree", 0xf08fae, 0xf9a8c2, 0xffc2d4);
    public static readonly Mesh GoldTree = Tree("GoldTree", 0xe0a23a, 0xefb647, 0xfacb5e);

    /// <summary>
    /// The pairs of the crown are radius and height above 0.8. It starts and ends with radius 0,
    /// which closes it at both ends, and its tip is at 0.8 + 4.9 = 5.7 metres.
    /// </summary>
    public static readonly Mesh Poplar = new MeshBuilder("Poplar")
        .Paint(Palette.Bark).Cylinder(0, 0, 0, 0.16f, 1.2f, 7, 0.12f)
        .Paint(0x4c9f4e, sway: 0.5f).Lathe(0, 0.8f, 0, 10, (0, 0), (0.6f, 0.5f), (0.85f, 1.6f), (0.75f, 2.9f), (0.4f, 4.2f), (0, 4.9f))
        .Build(0.35f, 2.6f);

    // Woods far away are made of few triangles; one sees their outline only.
    static readonly Mesh[] far =
    [
        FarTree("FarTree", 0x57ac4a, 0x6bbe55), FarTree("FarDarkTree", 0x47994b, 0x58a952),
        FarTree("FarGoldTree", 0xe5a83f, 0xf3ba4c), FarPine(),
    ];

    /// <summary>A tree for the distance; the number chooses its kind.</summary>
    public static Mesh FarTreeOf(int number) => (number % 8) switch { 0 or 3 or 6 => far[0], 2 or 7 => far[1], 4 => far[2], _ => far[3] };

    /// <summary>
    /// Two coarse balls stand in for the four finer ones of Tree, and the branches are left out.
    /// </summary>
    static Mesh FarTree(string name, uint dark, uint light) => new MeshBuilder(name)
        .Paint(Palette.Bark).Cylinder(0, 0, 0, 0.16f, 1.8f, 5, 0.1f)
        .Paint(dark, sway: 0.3f).Ball(0, 2.3f, 0, 1.15f, 0.8f, 1.1f, 8, 5, 0.12f)
        .Paint(light, sway: 0.4f).Ball(0.1f, 2.95f, 0, 0.9f, 0.75f, 0.9f, 8, 5, 0.12f)
        .Build(0.3f, 2.6f);

    /// <summary>
    /// The lower tier is open at its top, at 0.7 + 1.3 = 2 metres; the upper one begins at 1.9 and
    /// hides the hole.
    /// </summary>
    static Mesh FarPine() => new MeshBuilder("FarPine")
        .Paint(Palette.Bark).Cylinder(0, 0, 0, 0.17f, 1, 5, 0.13f)
        .Paint(0x3a8f62).Lathe(0, 0.7f, 0, 7, (0, 0.1f), (1.15f, 0), (0.45f, 1.3f))
        .Paint(0x459c6b).Lathe(0, 1.9f, 0, 7, (0, 0.1f), (0.85f, 0), (0, 2.3f))
        .Build(0.35f, 3);

    /// <summary>Half a metre high.</summary>
    public static readonly Mesh Bush = new MeshBuilder("Bush")
        .Paint(0x4fa24a, sway: 0.15f).Ball(0, 0.26f, 0, 0.42f, 0.32f, 0.4f, 9, 6, 0.14f)
        .Paint(0x62b454, sway: 0.2f).Ball(0.28f, 0.24f, 0.1f, 0.3f, 0.26f, 0.3f, 8, 5, 0.14f)
        .Ball(-0.26f, 0.3f, -0.08f, 0.32f, 0.28f, 0.3f, 8, 5, 0.14f)
        .Build(0.35f, 0.5f);

    /// <summary>
    /// Static fields are set in the order they are written, and this one copies Bush, so it must
    /// stay below Bush; above it, Bush would still be null.
    /// </summary>
    public static readonly Mesh FlowerBush = MakeFlowerBush();

    public static readonly Mesh Grass = MakeGrass();

    /// <summary>Fallen blossoms, thick in the middle and thin at the rim, over four metres.</summary>
    public static readonly Mesh Petals = MakePetals();

    /// <summary>
    /// Lays 70 petals in a spiral, each turned by the same angle from the last, which spreads them
    /// without visible rows.
    /// </summary>
    static Mesh MakePetals()
    {
        var m = new MeshBuilder("Petals");
        for (int i = 0; i < 70; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
            // A power of 0.5 would spread them evenly; 0.75 draws them inwards, so half lie within
            // 1.25 metres of a rim at 2.1. The name hides the array of far trees here.
            float far = 2.1f * MathF.Pow(i / 70f, 0.75f);
            // Sizes repeat after four petals, from 0.7 to 1.15, and colours after three, so a
            // pairing returns only after twelve.
            m.Pose(cos * far, 0, sin * far, yaw: i * 50, scale: 0.7f + i % 4 * 0.15f)
                .Paint((i % 3) switch { 0 => Palette.Blossom, 1 => Palette.Candy, _ => 0xffd3dfu })
                .Face(new(0, 0.013f, -0.055f), new(-0.035f, 0.013f, 0.01f), new(0, 0.013f, 0.05f), new(0.035f, 0.013f, 0.01f));
        }
        return m.Build(0);
    }

    /// <summary>
    /// FlowerOf clears the sign before it takes the remainder, so negative numbers work too: -1
    /// becomes 2147483647 and gives index 2. Adding a colour changes which flower most numbers
    /// show.
    /// </summary>
    static readonly Mesh[] flowers = [Flower(0xff6f91), Flower(0xffd04a), Flower(0xffffff), Flower(0xb48cf2), Flower(0xff8a4c)];

    /// <summary>A small flower; the number chooses its colour.</summary>
    public static Mesh FlowerOf(int number) => flowers[(number & 0x7fffffff) % flowers.Length];

    /// <summary>
    /// Builds trunk, two branches and a crown of balls. A fruit colour of 0 means no fruit, so
    /// black fruit cannot be asked for.
    /// </summary>
    static Mesh Tree(string name, uint dark, uint middle, uint light, uint fruit = 0)
    {
        var m = new MeshBuilder(name)
            .Paint(Palette.Bark).Lathe(0, 0, 0, 8, (0.3f, 0), (0.17f, 0.22f), (0.13f, 1), (0.11f, 2.35f), (0, 2.35f))
            .Tube(5, (new(0, 1.65f, 0), 0.08f), (new(0.45f, 2.3f, 0.1f), 0.05f))
            .Tube(5, (new(0, 1.75f, 0), 0.07f), (new(-0.4f, 2.35f, -0.15f), 0.045f));
        // Colours grow lighter and sway stronger towards the top. The lowest ball reaches down to
        // 1.88 and so hides the trunk's end at 2.35.
        m.Paint(dark, sway: 0.35f).Ball(0, 2.60f, 0, 1.12f, 0.72f, 1.08f, 12, 7, 0.12f)
            .Paint(middle, sway: 0.45f).Ball(0.55f, 3.00f, 0.25f, 0.78f, 0.68f, 0.76f, 10, 7, 0.12f)
            .Ball(-0.55f, 2.95f, -0.2f, 0.8f, 0.7f, 0.8f, 10, 7, 0.12f).Ball(0.05f, 2.95f, -0.55f, 0.7f, 0.6f, 0.62f, 10, 6, 0.12f)
            .Paint(light, sway: 0.55f).Ball(0.05f, 3.45f, 0.05f, 0.82f, 0.66f, 0.8f, 11, 7, 0.12f);
        if (fruit != 0)
            for (int i = 0; i < 14; i++)
            {
                // The fruits sit at 1.14 and 1.1 metres from the trunk, a little more than the
                // lowest ball's 1.12 and 1.08, so that they show. Their heights step through 2.45,
                // 2.67, 2.89 and 3.11.
                var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
                m.Paint(fruit, gloss: 0.4f, sway: 0.4f)
                    .Ball(cos * 1.14f, 2.45f + i % 4 * 0.22f, sin * 1.1f, 0.09f, 0.09f, 0.09f, 6, 4);
            }
        return m.Build(0.3f, 2.6f);
    }

    static Mesh MakeFlowerBush()
    {
        var m = new MeshBuilder("FlowerBush").Add(Bush);
        for (int i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
            // Blossoms further out sit lower, to follow the round of the bush: the first at 0.14
            // is 0.49 high, the last at 0.42 only 0.34.
            float far = 0.14f + i * 0.028f;
            m.Paint(i % 3 == 0 ? Palette.White : Palette.Candy, sway: 0.2f)
                .Ball(cos * far * 1.15f, 0.57f - far * 0.55f, sin * far, 0.06f, 0.045f, 0.06f, 6, 4);
        }
        return m.Build(0);
    }

    static Mesh MakeGrass()
    {
        var m = new MeshBuilder("Grass").Paint(0x9bd863, sway: 0.6f);
        for (int i = 0; i < 5; i++)
        {
            // 1.26 radians is about a fifth of a full turn, so the five blades stand evenly round
            // the middle. They lean outwards and are 0.2 or 0.28 high by turns.
            var (sin, cos) = MathF.SinCos(i * 1.26f);
            m.Tube(3, (new(cos * 0.04f, 0, sin * 0.04f), 0.02f), (new(cos * 0.13f, 0.2f + i % 2 * 0.08f, sin * 0.13f), 0.002f));
        }
        return m.Build(0.2f, 0.2f);
    }

    /// <summary>
    /// The stem ends at 0.2, inside the blossom that begins at 0.18, so no gap shows. The yellow
    /// middle rises to 0.245, just above the petals' top at 0.23.
    /// </summary>
    static Mesh Flower(uint petals) => new MeshBuilder("Flower")
        .Paint(0x5fae49, sway: 0.4f).Tube(3, (new(0, 0, 0), 0.014f), (new(0.01f, 0.2f, 0), 0.012f))
        .Paint(petals, sway: 0.5f).Lathe(0, 0.18f, 0, 6, (0, 0), (0.085f, 0.035f), (0.03f, 0.05f))
        .Paint(0xffe27a, sway: 0.5f).Lathe(0, 0.215f, 0, 5, (0.032f, 0), (0, 0.03f))
        .Build(0.15f, 0.2f);
}
