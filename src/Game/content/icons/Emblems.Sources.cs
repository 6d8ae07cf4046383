/*
 * Makes the picture for something a farm grows or keeps. Source sorts the type by kind: crops go
 * to Packet and fruits to Potted, both wrapped round the mesh of their own produce and painted by
 * ColourOf, while animals get a modelled figure. The result is null for an animal without a
 * figure, for produce without a mesh and for other kinds, so callers must allow for that. The
 * produce is found by casting the source type to the produce type, which works only while matching
 * members of both enums have equal numbers.
 */
using Engine;
using static Game.QVFarmSourceType;

namespace Game;

static partial class Emblems
{
    /// <summary>Seeds come in packets, trees in pots, animals show their face.</summary>
    public static Mesh? Source(QVType type) => KindOf(type) switch
    {
        QVKind.Crops when Goods.FindMesh((QVFarmProduceType.QVType)type) is { } crop => Packet(crop, ColourOf(type)),
        QVKind.Fruits when Goods.FindMesh((QVFarmProduceType.QVType)type) is { } fruit => Potted(fruit, ColourOf(type)),
        QVKind.Animal => type switch
        {
            QVType.Animal_Chicken => Chick(),
            QVType.Animal_Cow => Calf(),
            QVType.Animal_Pig => Piglet(),
            _ => null,
        },
        _ => null,
    };

    /// <summary>
    /// Paint for the packet or pot, not for the produce itself. A type without an entry still gets
    /// a picture, in cream.
    /// </summary>
    static uint ColourOf(QVType type) => type switch
    {
        QVType.Crops_Wheat => Palette.Crust,
        QVType.Crops_Corn => Palette.Moss,
        QVType.Crops_Potato => Palette.Cocoa,
        QVType.Crops_Tomato => Palette.Leaf,
        QVType.Crops_Paprika => Palette.Cherry,
        QVType.Crops_Carrot => Palette.Azure,
        QVType.Crops_Mushroom => Palette.Plum,
        QVType.Fruits_Apple => Palette.Azure,
        QVType.Fruits_Grape => Palette.Honey,
        QVType.Fruits_Cherry => Palette.Mint,
        QVType.Fruits_Orange => Palette.Denim,
        _ => Palette.Cream,
    };

    /// <summary>
    /// Round takes half sizes, so the bag is 2 wide and 2.6 high, standing on y 0. The cream
    /// panel's front at -0.22 clears the bag's -0.18, and the crop goes before it. The empty Pose
    /// then lets the loose seeds be placed on the floor at full scale instead of the crop's 1.5.
    /// </summary>
    static Mesh Packet(Mesh crop, uint paint) => New(crop.Name + " seeds")
        .Paint(paint, gloss: 0.2f).Board(0, 1.3f, 0, 0.36f, 0.12f, Round(1, 1.3f, 0.08f))
        .Paint(Palette.Cream).Board(0, 1.08f, -0.06f, 0.32f, 0.06f, Round(0.84f, 0.84f, 0.2f))
        .Paint(Palette.White).Box(0, 2.16f, -0.05f, 2.04f, 0.14f, 0.34f, 0.04f)
        .Pose(0, 1.08f, -0.26f, scale: 1.5f).Add(Goods.Relief(crop, 28)).Pose()
        .Paint(paint).Ball(-0.62f, 0.06f, -0.44f, 0.1f, 0.08f, 0.09f, 7, 5)
        .Ball(-0.3f, 0.05f, -0.6f, 0.1f, 0.08f, 0.09f, 7, 5)
        .Ball(0.05f, 0.06f, -0.5f, 0.1f, 0.08f, 0.09f, 7, 5)
        .Build(0);

    /// <summary>
    /// Pot, soil, trunk and crown come first, then three copies of the fruit. The trunk ends at
    /// 1.5, well inside the crown, whose underside is at about 1.14.
    /// </summary>
    static Mesh Potted(Mesh fruit, uint paint)
    {
        var model = New(fruit.Name + " tree")
            .Paint(paint, gloss: 0.3f).Lathe(0, 0, 0, 16, (0, 0), (0.56f, 0), (0.76f, 0.7f), (0.86f, 0.72f), (0.86f, 0.9f), (0.7f, 0.9f))
            .Paint(Palette.Soil).Lathe(0, 0.82f, 0, 14, (0.72f, 0), (0, 0.06f))
            .Paint(Palette.Bark).Cylinder(0, 0.8f, 0, 0.13f, 0.7f, 8)
            .Paint(Palette.Leaf).Ball(0, 2.1f, 0.1f, 1.06f, 0.96f, 0.9f, 14, 9, 0.1f);
        // Scales the larger of height and width to 0.96, so fruits of different size look alike on
        // the tree: one 0.2 high and 0.16 wide gets 4.8. The mesh must have some extent, as the
        // divisor would otherwise be zero.
        float size = 0.96f / MathF.Max(fruit.High.Y - fruit.Low.Y, fruit.High.X - fruit.Low.X);
        // The crown's front is at z -0.8, so fruit placed at -0.86 shows instead of sinking into
        // the leaves.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-0.5f, 2.0f), (0.46f, 1.62f), (0.4f, 2.5f)])
            model.Pose(x, y - 0.3f, -0.86f, scale: size).Add(fruit);
        return model.Build(0);
    }

    /// <summary>
    /// Balls sets a matching pair either side of the middle. The eyes are separate because one lies
    /// on the dark patch and needs a white ball behind its pupil to be seen.
    /// </summary>
    static Mesh Calf() => New("Calf")
        .Paint(Palette.White).Ball(0, 1, 0, 0.86f, 0.94f, 0.7f, 18, 11).Balls(0.98f, 1.34f, 0.1f, 0.38f, 0.22f, 0.14f, 10, 6)
        .Paint(Palette.Ink).Ball(0.4f, 1.42f, -0.22f, 0.42f, 0.42f, 0.48f, 12, 8)
        .Paint(Palette.Blossom).Ball(0, 0.5f, -0.32f, 0.66f, 0.44f, 0.56f, 14, 9)
        .Paint(Palette.Birch).Balls(0.42f, 1.94f, 0, 0.13f, 0.28f, 0.13f, 8, 6)
        .Paint(Palette.Berry).Balls(0.22f, 0.56f, -0.85f, 0.08f, 0.1f, 0.05f, 7, 5)
        .Paint(Palette.Ink, gloss: 1).Ball(-0.36f, 1.24f, -0.62f, 0.12f, 0.16f, 0.08f, 9, 6)
        .Paint(Palette.White, gloss: 1).Ball(0.36f, 1.24f, -0.66f, 0.14f, 0.18f, 0.06f, 9, 6)
        .Paint(Palette.Ink, gloss: 1).Ball(0.36f, 1.24f, -0.7f, 0.1f, 0.13f, 0.06f, 9, 6)
        .Build(0);

    /// <summary>
    /// The ears are one outline with opposite rolls; the empty Pose after them keeps the snout and
    /// face from tilting too.
    /// </summary>
    static Mesh Piglet() => New("Piglet")
        .Paint(Palette.Blossom).Ball(0, 0.95f, 0, 1, 0.92f, 0.74f, 18, 11)
        .Paint(Palette.Candy)
        .Pose(-0.66f, 1.66f, 0, roll: 24).Board(0, 0, 0, 0.2f, 0.08f, (-0.34f, -0.2f), (0.34f, -0.2f), (0.1f, 0.46f), (-0.1f, 0.46f))
        .Pose(0.66f, 1.66f, 0, roll: -24).Board(0, 0, 0, 0.2f, 0.08f, (-0.34f, -0.2f), (0.34f, -0.2f), (0.1f, 0.46f), (-0.1f, 0.46f))
        .Pose().Ball(0, 0.74f, -0.66f, 0.42f, 0.32f, 0.24f, 14, 8)
        .Paint(Palette.Berry).Balls(0.15f, 0.76f, -0.88f, 0.07f, 0.11f, 0.05f, 7, 5)
        .Paint(Palette.Ink, gloss: 1).Balls(0.44f, 1.18f, -0.64f, 0.11f, 0.15f, 0.08f, 9, 6)
        .Build(0);
}
