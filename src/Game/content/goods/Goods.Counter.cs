/*
 * Builds the models for the counter: coins and notes, the tray, the take-away bag and the
 * leftovers. Each is made when first asked for and kept in one cache under its name, so callers
 * share the same mesh and must not change it. Money goes from CashOf to Coin or Note, which draw
 * their value with Digits and end in Pressed, where the finished mesh is flattened. Leftovers asks
 * for Tray while it is itself being made, and draws Bones and the rest over it.
 */
using System.Collections.Concurrent;
using System.Numerics;
using Engine;
using static Game.DescriptorElement;

namespace Game;

public static partial class Goods
{
    /// <summary>
    /// Money and the other models share these keys, so a name such as Tray must differ from the
    /// names in QVCashType. Two threads that ask at once may both run the factory, but one result
    /// is kept and given to both.
    /// </summary>
    static readonly ConcurrentDictionary<string, Mesh> plain = [];

    /// <summary>Metres that each coin or note on the counter lies above the one before.</summary>
    public const float CashThickness = 0.002f;

    /// <summary>Coins and notes lie flat, their face up and their foot to -z.</summary>
    public static Mesh CashOf(QVCashType type) => plain.GetOrAdd(type.ToString(), static (_, type) => type switch
    {
        QVCashType.Cent_1 => Coin("1", 0.62f, Palette.Copper, 0xf0b07a),
        QVCashType.Cent_5 => Coin("5", 0.72f, Palette.Iron, Palette.Steel),
        QVCashType.Cent_10 => Coin("10", 0.6f, 0xa7b2c4, Palette.White),
        QVCashType.Cent_25 => Coin("25", 0.8f, 0xd99a1e, Palette.Gold),
        QVCashType.Cent_50 => Coin("50", 0.9f, Palette.Gold, Palette.Steel),
        QVCashType.Bill_1 => Note("1", Palette.Meadow, 0xd9f0b6),
        QVCashType.Bill_5 => Note("5", Palette.Azure, 0xc4e2fb),
        QVCashType.Bill_10 => Note("10", Palette.Coral, 0xffd5c4),
        QVCashType.Bill_20 => Note("20", Palette.Plum, 0xe7d3f2),
        _ => Note("50", 0xe8971e, 0xfff0c2),
    }, type);

    /// <summary>What food is served on; things stand on it at 0.02 m.</summary>
    public static Mesh Tray => plain.GetOrAdd("Tray", static name => Small(name)
        .Paint(Palette.Coral, gloss: 0.3f).Box(0, 0, 0, 4.4f, 0.16f, 3.2f, 0.07f)
        .Paint(0xff8f7d, gloss: 0.3f)
        .Box(0, 0.06f, -1.52f, 4.5f, 0.26f, 0.2f, 0.09f)
        .Box(0, 0.06f, 1.52f, 4.5f, 0.26f, 0.2f, 0.09f)
        .Boxes(2.15f, 0.06f, 0, 0.2f, 0.26f, 3.2f, 0.09f)
        .Paint(Palette.Cream).Box(0, 0.15f, 0, 3.7f, 0.04f, 2.5f, 0)
        .Done(0));

    public static Mesh TakeAwayBag => plain.GetOrAdd("Take-away bag", static name =>
    {
        // The fold ends at 2.2 + 0.5 = 2.7 and the handle's ends lie at 2.6, hidden inside it. The
        // teal band is 0.02 wider than the bag on each side, or it would vanish in the paper.
        var model = Small(name)
            .Paint(0xe6bd86).Box(0, 0, 0, 2.2f, 2.5f, 1.4f, 0.1f)
            .Paint(0xf2cf9e).Box(0, 2.2f, 0, 2.16f, 0.5f, 0.5f, 0.14f)
            .Paint(Palette.Teal).Box(0, 0.2f, 0, 2.24f, 0.36f, 1.44f, 0.06f)
            .Paint(Palette.Oak)
            .Tube(6, (new(-0.5f, 2.6f, 0), 0.06f), (new(-0.42f, 3.1f, 0), 0.06f), (new(0, 3.26f, 0), 0.06f),
                (new(0.42f, 3.1f, 0), 0.06f), (new(0.5f, 2.6f, 0), 0.06f));
        // At scale 1.25 the relief is 0.1 deep and reaches from z -0.81 to -0.71, just in front of
        // the bag's face at -0.7.
        return model
            .Pose(0, 1.4f, -0.76f, scale: 1.25f).Add(Relief(MeshOf(QVMenuType.QVType.Hamburger), 10))
            .Pose()
            .Done(0.12f, 1.5f);
    });

    /// <summary>What eaters leave behind: an empty plate, bones, a crumpled napkin and a tipped cup.</summary>
    public static Mesh Leftovers => plain.GetOrAdd("Leftovers", static name => new MeshBuilder(name)
        .Add(Tray)
        .Pose(-0.06f, 0.02f, -0.01f).Add(Bones())
        .Pose(0.13f, 0.05f, 0.05f)
        .Paint(Palette.White).Ball(0, 0, 0, 0.045f, 0.035f, 0.04f, 9, 6, 0.5f)
        .Pose(0.1f, 0.055f, -0.09f, yaw: 60, pitch: 90)
        .Paint(Palette.Coral).Cylinder(0, -0.04f, 0, 0.026f, 0.1f, 12, 0.036f)
        .Paint(Palette.Cocoa).Cylinder(0, 0.058f, 0, 0.03f, 0.004f, 12)
        .Build(0));

    static Mesh Bones() => Plate("Plate", Palette.Azure)
        .Paint(Palette.Oak).Ball(0.3f, 0.16f, 0.2f, 0.3f, 0.03f, 0.2f, 8, 4, 0.4f)
        .Ball(-0.3f, 0.16f, -0.3f, 0.2f, 0.03f, 0.24f, 8, 4, 0.4f)
        .Paint(Palette.Cream).Tube(6, (new(-0.4f, 0.24f, 0.3f), 0.07f), (new(0.3f, 0.24f, -0.2f), 0.07f))
        .Ball(-0.47f, 0.25f, 0.27f, 0.13f, 0.1f, 0.1f, 7, 5)
        .Ball(-0.36f, 0.25f, 0.4f, 0.13f, 0.1f, 0.1f, 7, 5)
        .Ball(0.3f, 0.25f, -0.27f, 0.12f, 0.1f, 0.1f, 7, 5)
        .Ball(0.38f, 0.25f, -0.15f, 0.12f, 0.1f, 0.1f, 7, 5)
        .Done(0);

    /// <summary>
    /// The rim falls inside to a floor at 0.17, 0.8 of the radius wide; the face starts at 0.81, so
    /// no gap shows. Figures grow with the radius: on the 10, of radius 0.6, they are 0.645 wide
    /// and fit the floor's 0.96.
    /// </summary>
    static Mesh Coin(string value, float radius, uint rim, uint face) => Small("Coin " + value)
        .Paint(rim, gloss: 0.8f)
        .Lathe(0, 0, 0, 24, (0, 0), (radius * 0.94f, 0), (radius, 0.05f), (radius, 0.17f), (radius * 0.94f, 0.22f),
            (radius * 0.84f, 0.22f), (radius * 0.8f, 0.17f))
        .Paint(face, gloss: 0.7f).Lathe(0, 0.17f, 0, 24, (radius * 0.81f, 0), (0, 0.01f))
        .Paint(rim, gloss: 0.4f).Digits(value, 0.2f, radius * 0.86f)
        .Pressed();

    /// <summary>
    /// The paper is 0.24 smaller each way and ends 0.02 higher than the ink below, which leaves a
    /// border 0.12 wide.
    /// </summary>
    static Mesh Note(string value, uint ink, uint paper) => Small("Note " + value)
        .Paint(ink).Box(0, 0, 0, 2.6f, 0.05f, 1.4f, 0.02f)
        .Paint(paper).Box(0, 0.01f, 0, 2.36f, 0.06f, 1.16f, 0)
        .Paint(ink).Ball(-0.98f, 0.06f, 0.36f, 0.12f, 0.03f, 0.12f, 10, 4).Ball(0.98f, 0.06f, -0.36f, 0.12f, 0.03f, 0.12f, 10, 4)
        .Paint(Palette.White).Ball(0, 0.06f, 0, 0.74f, 0.02f, 0.52f, 18, 4)
        .Paint(ink).Digits(value, 0.1f, 0.72f)
        .Pressed();

    /// <summary>Money lies over money on the counter: flat, though it shines as if it were raised, nothing of it sticks out of the next piece.</summary>
    static Mesh Pressed(this MeshBuilder money)
    {
        // Done comes first because the height is measured on the finished mesh. Scaling runs from
        // y = 0, so the highest point comes to CashThickness; the normals are left as they were.
        var mesh = money.Done(0);
        // High is read again for each corner, so the factor stays the same only while High keeps
        // its value until Changed is called.
        for (int i = 0; i < mesh.Corners.Count; i++) mesh.Corners[i] *= new Vector3(1, CashThickness / mesh.High.Y, 1);
        return mesh.Changed();
    }

    // The strokes of the digits that money needs, in a field of 1 by 2.
    static readonly Dictionary<char, (float X, float Y)[]> strokes = new()
    {
        ['0'] = [(0.5f, 2), (0.14f, 1.75f), (0.02f, 1), (0.14f, 0.25f), (0.5f, 0), (0.86f, 0.25f), (0.98f, 1), (0.86f, 1.75f), (0.5f, 2)],
        ['1'] = [(0.2f, 1.55f), (0.56f, 2), (0.56f, 0)],
        ['2'] = [(0.08f, 1.55f), (0.28f, 1.92f), (0.64f, 1.95f), (0.9f, 1.65f), (0.86f, 1.25f), (0.05f, 0.02f), (0.96f, 0.02f)],
        ['5'] = [(0.88f, 1.98f), (0.18f, 1.98f), (0.1f, 1.12f), (0.5f, 1.26f), (0.88f, 1.02f), (0.94f, 0.52f), (0.68f, 0.08f), (0.3f, 0), (0.04f, 0.26f)],
    };

    /// <summary>Raised figures that lie round the middle, as high as given.</summary>
    static MeshBuilder Digits(this MeshBuilder model, string text, float lift, float height)
    {
        // A digit is one unit wide with half a unit between two. For "20" at height 0.72 the unit
        // is 0.36, the step 0.54 and the whole 0.9 wide, so it starts at -0.45.
        float unit = height / 2, step = unit * 1.5f, left = -(text.Length * step - unit * 0.5f) / 2;
        foreach (char digit in text)
        {
            // A character without an entry in strokes throws KeyNotFoundException, so a new value
            // of money may need a new digit there.
            var line = strokes[digit];
            for (int i = 0; i + 1 < line.Length; i++)
            {
                Vector3 At(int p) => new(left + line[p].X * unit, lift, (line[p].Y - 1) * unit);
                // The ball rounds the joint at the end of each stroke. The first point gets none,
                // except in 0, whose line returns to its start.
                model.Tube(6, (At(i), unit * 0.17f), (At(i + 1), unit * 0.17f))
                    .Ball(At(i + 1).X, lift, At(i + 1).Z, unit * 0.17f, unit * 0.17f, unit * 0.17f, 6, 4);
            }
            left += step;
        }
        return model;
    }
}
