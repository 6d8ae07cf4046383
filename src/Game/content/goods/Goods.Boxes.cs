using System.Collections.Concurrent;
using System.Numerics;
using Engine;
using static Game.QVInteractableType;

namespace Game;

public static partial class Goods
{
    /// <summary>Outer size of a delivery box in metres. Its lid hangs on the back edge of the top.</summary>
    public static readonly Vector3 BoxSize = new(0.56f, 0.36f, 0.44f);

    static readonly ConcurrentDictionary<QVType, (Mesh Body, Mesh? Lid)> boxes = [];

    /// <summary>A box and its lid, which hangs on the middle of its back edge and lies forward; the crate for produce is open. A piece of furniture stands for the carton in which it comes.</summary>
    public static (Mesh Body, Mesh? Lid) BoxOf(QVType box) =>
        boxes.GetOrAdd(box, static box => box == QVType.ContainerBox_FarmProduce ? (Crate(), null) : (BoxBody(box), BoxLid(box)));

    /// <summary>Makes the models of what was ordered beside the game's thread, while it is on its way.</summary>
    public static void PrepareDelivery(QVEntityTypeContainer[] goods) => Task.Run(() =>
    {
        foreach (var type in goods.Distinct())
        {
            if (CanInstallInteractableTypeAtPlace(type)) BoxOf(type.InteractableType);
            PlantTemplates.Prepare(type.FarmSourceType);
        }
    });

    static Mesh BoxBody(QVType box)
    {
        var (paint, contents) = PrintOf(box);
        var model = Small(box.ToString())
            .Paint(Palette.Birch).Box(0, 0, 0, 5.6f, 0.2f, 4.4f, 0.08f)
            .Paint(0xe0b67c)
            .Box(0, 0, -2.1f, 5.6f, 3.42f, 0.2f, 0.08f)
            .Box(0, 0, 2.1f, 5.6f, 3.42f, 0.2f, 0.08f)
            .Boxes(2.7f, 0, 0, 0.2f, 3.42f, 4.4f, 0.08f);
        // A coloured foot and a card with the picture.
        model.Paint(paint, gloss: 0.2f).Box(0, 0.34f, 0, 5.72f, 0.62f, 4.52f, 0.1f)
            .Paint(CardOf(box)).Box(0, 0.73f, -2.24f, 2.5f, 2.44f, 0.12f, 0.06f)
            .Pose(0, 1.95f, -2.32f, scale: 2.05f).Add(contents);
        return model.Pose().Done(0.2f, 3);
    }

    static Mesh BoxLid(QVType box)
    {
        var (paint, contents) = PrintOf(box);
        return Small(box + " lid")
            .Paint(0xebc48d).Box(0, 0, -2.2f, 5.7f, 0.2f, 4.5f, 0.08f).Box(0, -0.28f, -4.42f, 5.7f, 0.46f, 0.14f, 0.06f)
            .Paint(paint, gloss: 0.2f).Boxes(2.2f, 0.02f, -2.2f, 0.62f, 0.22f, 4.56f, 0.05f)
            .Paint(CardOf(box)).Box(0, 0.02f, -2.2f, 3.1f, 0.22f, 3.1f, 0.06f)
            .Pose(0, 0.26f, -2.2f, pitch: 90, scale: 2.6f).Add(contents)
            .Pose()
            .Done(0);
    }

    /// <summary>False for the marks between the kinds of boxes.</summary>
    public static bool IsBox(QVType type) => KindOf(type) == QVKind.ContainerBox && Enum.IsDefined(type);

    /// <summary>The whole box, closed.</summary>
    static Mesh? ClosedBox(QVType box)
    {
        if (!IsBox(box)) return null;
        var (body, lid) = BoxOf(box);
        return lid is null ? body : new MeshBuilder(box.ToString()).Add(body)
            .Pose(0, BoxSize.Y - 0.02f, BoxSize.Z / 2).Add(lid)
            .Build(0);
    }

    // An open crate of slats: what was harvested can be seen in it.
    static Mesh Crate()
    {
        var model = Small("Crate").Paint(Palette.Oak).Box(0, 0, 0, 5.5f, 0.2f, 4.3f, 0.06f);
        for (int row = 0; row < 3; row++)
            for (int side = -1; side <= 1; side += 2)
                model.Paint(row % 2 == 0 ? Palette.Birch : 0xe2b980u)
                    .Box(0, 0.1f + row * 0.92f, side * 2.1f, 5.6f, 0.72f, 0.18f, 0.07f)
                    .Box(side * 2.7f, 0.1f + row * 0.92f, 0, 0.18f, 0.72f, 4.3f, 0.07f);
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-2.5f, -1.9f), (2.5f, -1.9f), (-2.5f, 1.9f), (2.5f, 1.9f)])
            model.Paint(Palette.Oak).Box(x, 0, z, 0.3f, 2.86f, 0.3f, 0.08f);
        return model.Paint(Palette.Leaf, gloss: 0.2f).Box(0, 1.02f, -2.22f, 1.7f, 0.74f, 0.12f, 0.06f)
            .Paint(Palette.White).Blade(new(-0.5f, 1.3f, -2.3f), new(0.5f, 1.5f, -2.3f), 0.5f, 0.02f)
            .Done(0.2f, 3);
    }

    /// <summary>The colour of a box and the relief on its cards.</summary>
    static (uint Paint, Mesh Contents) PrintOf(QVType box) => box switch
    {
        QVType.ContainerBox_Entity_Wheat => (Palette.Crust, Relief(QVFarmProduceType.QVType.Crops_Wheat)),
        QVType.ContainerBox_Entity_Corn => (Palette.Grass, Relief(QVFarmProduceType.QVType.Crops_Corn)),
        QVType.ContainerBox_Entity_Potato => (Palette.Oak, Relief(QVFarmProduceType.QVType.Crops_Potato)),
        QVType.ContainerBox_Entity_Tomato => (Palette.Tomato, Relief(QVFarmProduceType.QVType.Crops_Tomato)),
        QVType.ContainerBox_Entity_Paprika => (Palette.Sun, Relief(QVFarmProduceType.QVType.Crops_Paprika)),
        QVType.ContainerBox_Entity_Carrot => (Palette.Orange, Relief(QVFarmProduceType.QVType.Crops_Carrot)),
        QVType.ContainerBox_Entity_Mushroom => (Palette.Linen, Relief(QVFarmProduceType.QVType.Crops_Mushroom)),
        QVType.ContainerBox_Entity_Apple => (Palette.Azure, Relief(QVFarmProduceType.QVType.Fruits_Apple)),
        QVType.ContainerBox_Entity_Grape => (Palette.Plum, Relief(QVFarmProduceType.QVType.Fruits_Grape)),
        QVType.ContainerBox_Entity_Cherry => (Palette.Berry, Relief(QVFarmProduceType.QVType.Fruits_Cherry)),
        QVType.ContainerBox_Entity_Orange => (Palette.Pumpkin, Relief(QVFarmProduceType.QVType.Fruits_Orange)),
        QVType.ContainerBox_Entity_Coffee => (Palette.Cocoa, Relief(QVFarmProduceType.QVType.Fruits_Coffee)),
        QVType.ContainerBox_Entity_Chicken => (Palette.Butter, Relief(Chicken(Small("Chicken")).Build(0), 0)),
        QVType.ContainerBox_Entity_Cow => (Palette.Denim, Relief(Cow(Small("Cow")).Build(0), 0)),
        QVType.ContainerBox_Entity_Pig => (Palette.Candy, Relief(Pig(Small("Pig")).Build(0), 0)),
        _ => (Palette.Teal, Furniture.PiecesOf(box) is { } pieces ? Raised(Relief(Piece.Join(pieces), 28)) : Relief(Chair(), 28)),
    };

    // White animals and furniture need a coloured card.
    static uint CardOf(QVType box) => !IsBox(box) || box is QVType.ContainerBox_Entity_Chicken or QVType.ContainerBox_Entity_Cow ? Palette.Sky : Palette.White;

    // Much of what is deep lies behind the rest: none of it may sink into the card.
    static Mesh Raised(Mesh relief) => new MeshBuilder(relief.Name).Pose(0, 0, -0.035f).Add(relief).Build(0);

    static Mesh Relief(QVFarmProduceType.QVType type) => Relief(MeshOf(type), 28);

    /// <summary>
    /// Presses what is seen of a model from the front and a little from above: 1 wide or high, 0.08 deep, looking to -z
    /// round the origin.
    /// </summary>
    internal static Mesh Relief(Mesh model, float turn)
    {
        var view = Matrix4x4.CreateRotationY(turn * MathF.PI / 180) * Matrix4x4.CreateRotationX(turn == 0 ? 0 : -0.45f);
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var corner in model.Corners)
        {
            var at = Vector3.Transform(corner, view);
            (low, high) = (Vector3.Min(low, at), Vector3.Max(high, at));
        }
        var (middle, size) = ((low + high) / 2, high - low);
        var squeeze = new Vector3(1, 1, 0.08f * MathF.Max(size.X, size.Y) / size.Z) / MathF.Max(size.X, size.Y);
        var relief = new Mesh(model.Name);
        var kept = new Dictionary<int, int>();
        foreach (var triangles in model.Parts)
            for (int i = 0; i + 2 < triangles.Count; i += 3)
            {
                var (a, b, c) = (Seen(triangles[i]), Seen(triangles[i + 1]), Seen(triangles[i + 2]));
                if (Vector3.Cross(b - a, c - a).Z >= 0) continue;
                for (int k = 0; k < 3; k++) relief.Parts[0].Add(Keep(triangles[i + k]));
            }
        return relief.Changed();

        Vector3 Seen(int corner) => Vector3.Transform(model.Corners[corner], view);

        int Keep(int corner)
        {
            if (kept.TryGetValue(corner, out int known)) return known;
            relief.Corners.Add((Seen(corner) - middle) * squeeze);
            relief.Normals.Add(Vector3.TransformNormal(model.Normals[corner], view));
            relief.Colours.Add(model.Colours[corner]);
            relief.Surfaces.Add(model.Surfaces[corner]);
            return kept[corner] = relief.Corners.Count - 1;
        }
    }

    static Mesh Chair() => Small("Chair")
        .Paint(Palette.Coral).Box(0, 4.4f, 0, 4.2f, 0.7f, 4, 0.3f, 2).Box(0, 5, 1.8f, 4, 4, 0.6f, 0.25f, 2)
        .Paint(Palette.Oak)
        .Boxes(1.7f, 0, -1.6f, 0.6f, 4.5f, 0.6f, 0.1f)
        .Boxes(1.7f, 0, 1.6f, 0.6f, 4.5f, 0.6f, 0.1f)
        .Build(0);
}
