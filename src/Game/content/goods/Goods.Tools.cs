/*
 * Builds the tools, the pail and the baskets that hands hold, and keeps each finished mesh in
 * plain under its name. That name is both the key and the name of the mesh, so two models must not
 * share one. Tools are drawn in decimetres between Small and Done. Filled baskets instead join
 * finished meshes, the empty Basket and goods from MeshOf, which are in metres already; they
 * therefore start from a bare MeshBuilder and end in Build.
 */
using Engine;

namespace Game;

/// <summary>What hands hold at work. Each stands upright on its origin with its business end to -z or up.</summary>
public static partial class Goods
{
    /// <summary>
    /// The spout points to -x and the handle to +x. Spout and handle begin inside the body, so
    /// their open joints are hidden. The rose is drawn upright in a pose of its own at the end of
    /// the spout, where a roll of 48 degrees turns its wide side away from the can.
    /// </summary>
    public static Mesh WateringCan => plain.GetOrAdd("Watering can", static name => Small(name)
        .Paint(Palette.Azure, gloss: 0.5f).Lathe(0, 0, 0, 16, (0, 0), (0.78f, 0), (0.84f, 0.08f), (0.72f, 1.1f), (0.66f, 1.2f), (0.5f, 1.22f))
        .Paint(Palette.Navy).Lathe(0, 1.14f, 0, 14, (0.5f, 0), (0, 0.01f))
        .Paint(Palette.Azure, gloss: 0.5f).Tube(8, (new(-0.6f, 0.35f, 0), 0.17f), (new(-1.1f, 0.85f, 0), 0.13f), (new(-1.55f, 1.4f, 0), 0.1f))
        .Pose(-1.6f, 1.46f, 0, roll: 48)
        .Paint(Palette.Sun, gloss: 0.5f).Lathe(0, -0.1f, 0, 12, (0.1f, 0), (0.34f, 0.22f), (0.34f, 0.28f), (0, 0.32f))
        .Pose()
        .Paint(Palette.Sun, gloss: 0.5f)
        .Tube(8, (new(0.6f, 0.3f, 0), 0.1f), (new(1.16f, 0.5f, 0), 0.1f), (new(1.2f, 1.1f, 0), 0.1f), (new(0.72f, 1.6f, 0), 0.1f),
            (new(0.1f, 1.62f, 0), 0.1f), (new(-0.34f, 1.2f, 0), 0.1f))
        .Done(0.1f));

    /// <summary>
    /// The blade hangs about y 0.7 and its point reaches -0.72 below that, so the shovel stands on
    /// its tip near the origin. The iron rib is as thick as the blade but moved by 0.05 to -z,
    /// which lets it stand out in front only.
    /// </summary>
    public static Mesh Shovel => plain.GetOrAdd("Shovel", static name => Small(name)
        .Paint(Palette.Oak).Cylinder(0, 1.2f, 0, 0.12f, 2.5f, 8)
        .Paint(Palette.Cherry, gloss: 0.4f).Tube(8, (new(-0.4f, 3.9f, 0), 0.11f), (new(0.4f, 3.9f, 0), 0.11f))
        .Tube(8, (new(-0.36f, 3.9f, 0), 0.09f), (new(0, 3.5f, 0), 0.12f), (new(0.36f, 3.9f, 0), 0.09f))
        .Paint(Palette.Steel, gloss: 0.7f)
        .Board(0, 0.7f, 0, 0.16f, 0.06f, (-0.55f, 0.75f), (0.55f, 0.75f), (0.58f, 0.1f), (0.4f, -0.4f), (0, -0.72f), (-0.4f, -0.4f), (-0.58f, 0.1f))
        .Paint(Palette.Iron).Board(0, 0.9f, -0.05f, 0.16f, 0.05f, (-0.12f, 0.6f), (0.12f, 0.6f), (0.06f, -0.5f), (-0.06f, -0.5f))
        .Done(0));

    /// <summary>
    /// The head is one tube, 0.26 thick at the handle and 0 at both points. The iron block round it
    /// runs from y 2.36 to 2.96 and so also covers the end of the handle at 2.95.
    /// </summary>
    public static Mesh Pickaxe => plain.GetOrAdd("Pickaxe", static name => Small(name)
        .Paint(Palette.Oak).Lathe(0, 0, 0, 9, (0, 0), (0.18f, 0.02f), (0.13f, 0.3f), (0.12f, 2.9f), (0, 2.95f))
        .Paint(Palette.Cherry).Can(0, 0.5f, 0, 0.16f, 0.5f, 0.04f, 9)
        .Paint(Palette.Steel, gloss: 0.7f)
        .Tube(7, (new(-1.5f, 2.05f, 0), 0), (new(-1.15f, 2.35f, 0), 0.13f), (new(-0.5f, 2.62f, 0), 0.22f),
            (new(0, 2.66f, 0), 0.26f), (new(0.5f, 2.62f, 0), 0.22f), (new(1.15f, 2.35f, 0), 0.13f), (new(1.5f, 2.05f, 0), 0))
        .Paint(Palette.Iron).Box(0, 2.36f, 0, 0.46f, 0.6f, 0.56f, 0.1f)
        .Done(0));

    /// <summary>
    /// The collar hides the gap between the handle, which ends at y 1.05, and the blade, which
    /// begins at 1.1. The blade swells to 0.2 at its outermost bend and runs out to a point of
    /// radius 0.
    /// </summary>
    public static Mesh Sickle => plain.GetOrAdd("Sickle", static name => Small(name)
        .Paint(Palette.Oak).Lathe(0, 0, 0, 9, (0, 0), (0.17f, 0.02f), (0.19f, 0.3f), (0.14f, 1), (0, 1.05f))
        .Paint(Palette.Cherry).Can(0, 0.92f, 0, 0.17f, 0.22f, 0.05f, 9)
        .Paint(Palette.Steel, gloss: 0.8f)
        .Tube(6, (new(0, 1.1f, 0), 0.1f), (new(0.1f, 1.4f, 0), 0.16f), (new(0.55f, 1.72f, 0), 0.19f), (new(0.82f, 2.2f, 0), 0.2f),
            (new(0.66f, 2.72f, 0), 0.18f), (new(0.16f, 3, 0), 0.14f), (new(-0.5f, 2.96f, 0), 0))
        .Done(0));

    /// <summary>
    /// The cutting edge faces -x. It is a white strip 0.16 thick on a blade of 0.14, so it shows by
    /// 0.01 on either side instead of flickering in the same plane. The rivets are centred on the
    /// handle's front at z -0.15.
    /// </summary>
    public static Mesh Cleaver => plain.GetOrAdd("Cleaver", static name => Small(name)
        .Paint(Palette.Cocoa).Board(0, 0.5f, 0, 0.3f, 0.1f, (-0.18f, -0.55f), (0.18f, -0.55f), (0.16f, 0.6f), (-0.16f, 0.6f))
        .Paint(Palette.Gold).Ball(0, 0.3f, -0.15f, 0.07f, 0.07f, 0.04f, 6, 4).Ball(0, 0.72f, -0.15f, 0.07f, 0.07f, 0.04f, 6, 4)
        .Paint(Palette.Steel, gloss: 0.8f)
        .Board(-0.3f, 1.8f, 0, 0.14f, 0.04f, (0.52f, -0.8f), (0.54f, 0.86f), (0.4f, 0.96f), (-0.42f, 0.92f), (-0.52f, 0.8f),
            (-0.5f, -0.66f), (-0.36f, -0.78f))
        .Paint(Palette.White, gloss: 0.8f).Board(-0.78f, 1.86f, 0, 0.16f, 0.03f, (0.06f, -0.7f), (0.06f, 0.82f), (-0.05f, 0.76f), (-0.05f, -0.62f))
        .Done(0));

    /// <summary>An empty pail, or one full of milk.</summary>
    public static Mesh MilkPail(bool isFull) => plain.GetOrAdd(isFull ? "Full pail" : "Pail", static (name, isFull) => Small(name)
        .Paint(Palette.Steel, gloss: 0.7f)
        .Lathe(0, 0, 0, 18, (0, 0), (0.95f, 0), (1, 0.08f), (1.22f, 1.85f), (1.28f, 1.9f), (1.28f, 2), (1.18f, 2), (1.14f, 1.85f),
            (0.95f, 0.12f), (0, 0.1f))
        .Paint(Palette.Azure, gloss: 0.4f).Lathe(0, 0.55f, 0, 18, (1.06f, 0), (1.1f, 0.02f), (1.16f, 0.5f), (1.13f, 0.52f))
        .Paint(Palette.White, gloss: 0.7f).Lathe(0, isFull ? 1.6f : 0.2f, 0, 18, (isFull ? 1.14f : 0.95f, 0), (0, 0.02f))
        .Paint(Palette.Iron).Balls(1.27f, 1.85f, 0, 0.12f, 0.12f, 0.12f, 7, 5)
        .Tube(6, (new(-1.28f, 1.85f, 0), 0.05f), (new(-1.1f, 2.6f, 0), 0.05f), (new(-0.5f, 3.05f, 0), 0.05f),
            (new(0, 3.12f, 0), 0.06f), (new(0.5f, 3.05f, 0), 0.05f), (new(1.1f, 2.6f, 0), 0.05f), (new(1.28f, 1.85f, 0), 0.05f))
        .Paint(Palette.Oak).Tube(8, (new(-0.4f, 3.08f, 0), 0.12f), (new(0, 3.14f, 0), 0.13f), (new(0.4f, 3.08f, 0), 0.12f))
        .Done(0.12f, 1.5f), isFull);

    /// <summary>A woven basket; things lie in it at 0.06 m.</summary>
    public static Mesh Basket => plain.GetOrAdd("Basket", static name =>
    {
        // The second disc is the floor seen from above. Its edge at 1.7 ends inside the weave, so
        // no slit shows round it.
        var model = Small(name)
            .Paint(Palette.Oak).Lathe(0, 0, 0, 18, (0, 0), (1.5f, 0), (1.56f, 0.1f))
            .Paint(0x9b6a3e).Lathe(0, 0.3f, 0, 18, (1.7f, 0), (0, 0.02f));
        // Rows rise by 0.33 but are 0.38 thick, so they overlap and leave no gaps. Each is 0.1
        // wider than the last; the rim at 2.02 goes on with that slope.
        for (int row = 0; row < 4; row++)
            model.Paint(row % 2 == 0 ? 0xdda868u : Palette.Oak).Ring(0, 0.04f + row * 0.33f, 0, 1.62f + row * 0.1f, 0.19f, 20, 6);
        return model.Paint(Palette.Oak).Ring(0, 1.34f, 0, 2.02f, 0.14f, 20, 6).Done(0.15f, 1.2f);
    });

    /// <summary>A basket with something in it, for icons and full baskets.</summary>
    static Mesh Filled(string name, int count, float size, params QVFarmProduceType.QVType[] with) => plain.GetOrAdd(name, (name, _) =>
    {
        // The numbers from here on are metres. Going through Done would shrink basket and contents
        // to a tenth.
        var model = new MeshBuilder(name).Add(Basket);
        for (int i = 0; i < count; i++)
        {
            // All but the last piece stand in a circle, and the last lies higher in the middle.
            // With a count of 5, four stand a quarter turn apart. Math.Max keeps a count of 1 from
            // dividing zero by zero, which would give NaN for the place even at a reach of 0.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Math.Max(count - 1, 1) + 0.5f);
            float reach = i == count - 1 ? 0 : 0.1f;
            // The kinds repeat in turn when there are more pieces than kinds, so at least one must
            // be given. The yaw of 64 degrees a piece keeps equal ones from looking alike.
            model.Pose(sin * reach, i == count - 1 ? 0.13f : 0.07f, cos * reach, yaw: i * 64, scale: size).Add(MeshOf(with[i % with.Length]));
        }
        return model.Build(0);
    }, 0);

    // Some of everything: they stand for all beds.
    public static Mesh BasketOfCrops => Filled("Basket of crops", 5, 0.95f, QVFarmProduceType.QVType.Crops_Tomato, QVFarmProduceType.QVType.Crops_Carrot,
        QVFarmProduceType.QVType.Crops_Corn, QVFarmProduceType.QVType.Crops_Potato, QVFarmProduceType.QVType.Crops_Wheat);
    /// <summary>
    /// Six pieces of three kinds give two of each: five in the circle and the last cherry on top.
    /// </summary>
    public static Mesh BasketOfFruit => Filled("Basket of fruit", 6, 1.2f, QVFarmProduceType.QVType.Fruits_Apple, QVFarmProduceType.QVType.Fruits_Orange,
        QVFarmProduceType.QVType.Fruits_Cherry);
    /// <summary>
    /// Filled looks up by name alone, so a changed count, size or list under a name already built
    /// has no effect.
    /// </summary>
    public static Mesh BasketOfMeat => Filled("Basket of meat", 4, 1.1f, QVFarmProduceType.QVType.Meat_Beef);
    /// <summary>
    /// Six eggs stand 60 degrees apart and the seventh lies on them.
    /// </summary>
    public static Mesh BasketOfEggs => Filled("Basket of eggs", 7, 1.1f, QVFarmProduceType.QVType.Dairy_Egg);
    public static Mesh BasketOfMilk => Filled("Basket of milk", 5, 1.1f, QVFarmProduceType.QVType.Dairy_Milk);
    // Fish look out over the rim.
    public static Mesh BasketOfFish => plain.GetOrAdd("Basket of fish", static name =>
    {
        // Fish are placed one by one instead of through Filled, as each needs its own lean. Basket
        // and fish are in metres already.
        var model = new MeshBuilder(name).Add(Basket);
        ReadOnlySpan<(QVFarmProduceType.QVType Type, float X, float Z, float Lean)> fish =
        [
            (QVFarmProduceType.QVType.Fish_Salmon, -0.08f, 0.03f, 14), (QVFarmProduceType.QVType.Fish_Random, 0.01f, 0.06f, -4),
            (QVFarmProduceType.QVType.Fish_Mackerel, 0.09f, 0.01f, -22),
        ];
        // The 90 degrees set the fish on end and the lean tips it from there: 14, -4 and -22
        // become rolls of -76, -94 and -112. At y 0.15 their origins are level with the top of the
        // rim, at about 0.148.
        foreach (var (type, x, z, lean) in fish) model.Pose(x, 0.15f, z, roll: lean - 90).Add(MeshOf(type));
        return model.Build(0);
    });
}
