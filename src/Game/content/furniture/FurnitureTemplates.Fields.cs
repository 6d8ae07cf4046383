/*
 * Turns the pieces of a bed or pen into a working field by adding points, colliders, signs and
 * components. Field places what both kinds share, sends pens through PenParts for trough,
 * obstacles and basket, and then has Board fit the sign. Parts are found by the names that Fields
 * gave its pieces, and most numbers here repeat measures of those meshes. Pens and beds differ at
 * nearly every step, which isPen decides.
 */
using System.Numerics;
using Engine;
using static Game.QVInteractableType;

namespace Game;

/// <summary>Beds, orchards and pens: where things grow and lie, what they drink and eat, and the board that tells it.</summary>
static partial class FurnitureTemplates
{
    /// <summary>
    /// Distances are from the middle of the plot, with the front towards -z. The type decides the
    /// source grid, the component and, through isPen, nearly every offset.
    /// </summary>
    static void Field(SceneObject root, SceneObject parts, QVType type)
    {
        bool isPen = IsTypeFarmFieldAnimal(type);
        float floor = isPen ? 0.02f : 0.12f, middle = isPen ? Fields.PenCentre.Z : 0;
        root.Point("_center", 0, middle, y: floor);
        // Plants stand two by two, a tree stands alone, animals come into the free front half.
        var sources = root.Point("_pointsFarmSources", 0, type switch { QVType.FarmField_CageChicken => 0.05f, _ => isPen ? 0.3f : 0 }, y: floor);
        switch (type)
        {
            // The spacing of 0.48 is the distance between the two furrows of CropBed, at z -0.24
            // and 0.24.
            case QVType.FarmField_Crop: sources.Grid(2, 2, 0.48f, 0.48f); break;
            case QVType.FarmField_Fruits: sources.Grid(1, 1, 0, 0); break;
            case QVType.FarmField_CageChicken: sources.Grid(3, 2, 1.1f, 0.6f); break;
            // Cows and pigs share this: three in a row.
            default: sources.Grid(3, 1, 1.15f, 0); break;
        }
        // Of a pen before its gate: there no animal stands on it, and whoever comes sees it.
        var produce = root.Point("_pointsFarmProduce", 0, isPen ? -1.05f : 0, y: floor + 0.01f);
        // Both grids have 4 * 3 * 2 = 24 places, with the second layer 0.12 above the first.
        if (isPen) produce.Grid(4, 3, 0.26f, 0.24f, layers: 2, stepY: 0.12f);
        else produce.Grid(4, 3, 0.21f, 0.27f, layers: 2, stepY: 0.12f);

        // Working points keep about 0.35 from the edge: the paving of a pen ends at z -1.95 and
        // the frame of a bed at -0.495.
        root.Point("_staffPoints_Working", 0, isPen ? -2.3f : -0.85f);
        root.Point("_staffPoints_Ready", 0.6f, isPen ? -2.8f : -1.5f);
        root.Point("_staffPoints_Visiting", -0.6f, isPen ? -2.3f : -0.85f);
        if (isPen) PenParts(root, parts, type);
        Board(root, parts, isPen);
        root.Workable();
        // Crops and fruit share one component. The cast in the last arm gives the whole expression
        // its common base type.
        var field = type switch
        {
            QVType.FarmField_CageChicken => root.Thing<QVPfFarmFieldAnimalChicken>(type),
            QVType.FarmField_CageCow => root.Thing<QVPfFarmFieldAnimalCow>(type),
            QVType.FarmField_CagePig => root.Thing<QVPfFarmFieldAnimal>(type),
            _ => (QVPfFarmFieldBase)root.Thing<QVPfFarmFieldCropAndFruitsBase>(type),
        };
        if (isPen) (field._width, field._depth) = (Fields.PenSize.X, Fields.PenSize.Z);
    }

    /// <summary>What grows here, how much water is left, and how long the fertiliser works.</summary>
    static void Board(SceneObject root, SceneObject parts, bool isPen)
    {
        const float BoardReach = 12;
        // Pens bring a sign among their pieces; a bed has none, so a bare point is made and gets
        // the small label mesh below.
        var sign = root.Find("_farmFieldSourceSign") ?? parts.Point("_farmFieldSourceSign", 0.3f, -0.46f);
        if (!isPen) sign.Show("Label", label);
        // Sizes follow the boards: the pen's is 0.56 wide and ends at 0.62 + 0.42 = 1.04.
        sign.Touchable(isPen ? 0.56f : 0.3f, isPen ? 1.04f : 0.42f, 0.1f, isTrigger: true);
        // The face lies a few millimetres before its board, or the board would cover it: -0.065
        // against a front at -0.06 for pens, -0.019 against -0.015 for beds. The scale fits the
        // 150 by 106 area on it: 150 * 0.0031 = 0.465 on a panel 0.48 wide, 150 * 0.002 = 0.3 on a
        // label of 0.32.
        var face = new SceneObject("Face", sign)
        {
            LocalPosition = isPen ? new(0, 0.83f, -0.065f) : new(0, 0.31f, -0.019f),
            LocalScale = new(isPen ? 0.0031f : 0.002f),
        };
        face.Add<Rectangle>(area => area.SizeDelta = Vector2.Zero);
        face.Add<Canvas>(canvas => (canvas.IsInWorld, canvas.Reach) = (true, BoardReach));
        face.Add<BothSides>();

        var kind = face.Area("_pivot", Look.Middle, default, new(150, 106));
        var picture = kind.Icon("_iconRenderer", Look.Middle, new(-34, 16), 68);
        var name = kind.Write("_textName", Look.Middle, new(0, -36), new(140, 28), 24, Look.Ink);
        sign.Thing<QVPfFarmFieldSourceSign>(QVType.FarmSource_Sign);
        var about = sign.Get<QVPfFarmFieldSourceSign>()!;
        // In a pen there is nothing to choose.
        if (!isPen) about._keyWhatToDo = QVLocaleHandler.ChangePlantingSourceConfirmTitle;
        (about._pivot, about._iconRenderer, about._textName) = (kind, picture, name.Object.Add<QVLocalizeWithParam>());

        // Rows are 30 high and 30 apart, at 32 and 2, so they touch without overlapping.
        var (water, amount) = Row(face, "Water", 32, Icons.Of(QVFeedType.QVType.Water), Look.Energy);
        var (time, seconds) = Row(face, "Boost", 2, Icons.Of(new QVEntityTypeContainer(isPen ? QVFertilizerType.QVType.SpecialFeed : QVFertilizerType.QVType.SpecialFertilizer)), Look.Gold);
        time.SetActive(false);
        // The trough of a pen shows its feed, so the water row is hidden. A bed has no trough: its
        // bin uses the water row as root mesh and writes the amount there.
        if (isPen) water.SetActive(false);
        else
        {
            var bin = root.Point("_farmFeedBin", 0, 0, y: 0.2f);
            bin.Add<QVPfFarmFeedBinWater>(it => (it.EntityType, it._rootMesh, it._textFeedAmount) = (QVType.FarmFeedBin_Water, water, amount));
        }
        var boost = root.Point("_farmSpecialFeedQuantity", 0, 0, y: isPen ? 1 : 0.4f);
        var shine = boost.Point("_pivot", 0, 0);
        shine.Add<ParticleSystem>().Settings = growth;
        shine.SetActive(false);
        boost.Add<QVPfFarmFeedSpecialQuantityFertilizer>(it => (it._pivot, it._textQuantity) = (shine, seconds));
    }

    /// <summary>
    /// Hands back the row, to be hidden as a whole, and its label, for the component that writes
    /// the number.
    /// </summary>
    static (SceneObject, Label) Row(SceneObject face, string name, float height, Sprite? picture, Colour ink)
    {
        var row = face.Area(name, Look.Middle, new(38, height), new(72, 30));
        row.Icon("Icon", Look.Left, default, 28, picture);
        return (row, row.Write("Text", Look.Left, new(31, 0), new(44, 30), 26, ink));
    }

    static readonly Mesh label = new MeshBuilder("Label")
        .Paint(Palette.Oak).Boxes(0.1f, 0, 0.012f, 0.03f, 0.26f, 0.024f, 0.008f)
        .Paint(Palette.White).Box(0, 0.19f, 0, 0.32f, 0.24f, 0.03f, 0.014f)
        .Build(0);

    // On the front of the crate: as high as it is full.
    static readonly Mesh milkLevel = new MeshBuilder("Milk level").Paint(Palette.White, glow: 0.2f).Box(0, 0, 0, 0.05f, 0.16f, 0.02f, 0.008f).Build(0);

    /// <summary>
    /// Six stars a second that live up to 1.5 seconds make about 9 at once, which stays below the
    /// limit of 14. Negative gravity lets them rise.
    /// </summary>
    static readonly ParticleSettings growth = new()
    {
        Loops = true, Rate = 6, Most = 14, Life = (1, 1.5f), Speed = (0.3f, 0.5f), Size = (0.07f, 0.13f), Spread = 20,
        Radius = 0.45f, Gravity = -0.1f, Picture = Dots.Star,
        Tints = [Colour.Of(Palette.Sun), Colour.Of(Palette.Lime), Colour.White], Sizes = [0.2f, 1, 0.3f],
    };

    /// <summary>
    /// One material serves every part of every mesh looked through, so a change to it shows on all
    /// of them. SeeThrough repeats it to give as many entries as the mesh has parts.
    /// </summary>
    static readonly Material seeThrough = new("See-through", MaterialKind.Ghost) { Colours = { [Material.BaseColour] = new(1, 1, 1, 0.22f) } };

    /// <summary>What all parts of a mesh become while somebody looks through it.</summary>
    internal static Material[] SeeThrough(Mesh mesh) => [.. mesh.Parts.Select(static _ => seeThrough)];

    /// <summary>It is gone while somebody milks, wherever in the pen the cow stands: its posts would cross the view.</summary>
    static void HidesFromMilker(SceneObject shed)
    {
        shed.Layer = TagName.LayerOf("LayerOccluder");
        // The box spans the whole pen from the ground to the shed's height, not just the shed.
        // PenSize and PenCentre have y 0, so without the replaced Y it would be flat. Pen
        // coordinates hold because the shed piece stands at the origin.
        shed.Add<BoxCollider>(box => (box.IsTrigger, box.Size, box.Centre) =
            (true, Fields.PenSize with { Y = Fields.CowShedHeight }, Fields.PenCentre with { Y = Fields.CowShedHeight / 2 }));
        shed.Add<QVOcculusionFadeTarget>(target => target._rootRenderers = [shed]);
    }

    /// <summary>Floor, rails, posts and house are solid, for animals too, but the aim goes past them; the gate is a metre wide.</summary>
    static void PenParts(SceneObject root, SceneObject parts, QVType type)
    {
        Trough(root, parts, type);
        var obstacles = root.Part("_rootNavMeshObstacles")!;
        ReadOnlySpan<(float X, float Z, float Width, float Depth)> rails =
        [
            (0, 1.95f, 3.9f, 0.1f), (-1.9f, 0.65f, 0.1f, 2.7f), (1.9f, 0.65f, 0.1f, 2.7f), (-1.2f, -0.65f, 1.4f, 0.1f), (1.2f, -0.65f, 1.4f, 0.1f),
        ];
        // These boxes repeat the rails drawn by Fields.Pen. The front pair, 1.4 wide round x -1.2
        // and 1.2, ends at -0.5 and 0.5 and leaves the gate open.
        foreach (var (x, z, width, depth) in rails)
        {
            // The player steps over them: nobody should have to look for the gate.
            obstacles.Point("Rail", x, z).Railing(width, depth, 0.3f, GroundKind.Furniture);
            StopsBoxes(x, z, width, depth);
        }
        // The gate gets a barrier for boxes but no railing, so one can walk through it and not
        // throw through it.
        StopsBoxes(0, -0.65f, 1, 0.1f);
        var floor = obstacles.Point("Floor", Fields.PenCentre.X, Fields.PenCentre.Z);
        floor.Layer = TagName.LayerOf("LayerFence");
        // Centred on the ground, it ends at 0.02 like the drawn floor.
        floor.Add<BoxCollider>().Size = new(Fields.PenSize.X, 0.04f, Fields.PenSize.Z);
        if (type == QVType.FarmField_CageChicken)
            obstacles.Point("House", Fields.HenHouse.X, Fields.HenHouse.Z)
                .Railing(Fields.HenHouseSize.X, Fields.HenHouseSize.Y, 1.2f, GroundKind.Furniture);
        else
            foreach (var (x, z) in Fields.ShedPosts) obstacles.Point("Post", x, z).Railing(0.12f, 0.12f, 1.2f, GroundKind.Furniture);
        // Only the cow pen has a piece of this name; the shed of the pigs belongs to the pen mesh
        // and stays visible.
        if (root.Find("Shed") is { } shed) HidesFromMilker(shed);
        obstacles.Point("Trough", Fields.Trough.X, Fields.Trough.Z).Add<WalkObstacle>().Size = new(1.1f, 0.46f);
        // Pigs have no basket and end here, so whatever concerns all pens must come before this
        // line.
        if (root.Find("_farmProduceBasket") is not { } basket) return;
        // Twelve eggs, or six pails of milk.
        bool isMilk = type == QVType.FarmField_CageCow;
        var size = isMilk ? new Vector2(0.92f, 0.62f) : new(0.5f, 0.5f);
        // The trigger only takes the touch; the railing on the next line is what stops walkers.
        basket.Touchable(size.X, 0.3f, size.Y, isTrigger: true);
        obstacles.Point("Basket", Fields.PenBasket.X, Fields.PenBasket.Z).Railing(size.X, size.Y, 0.3f, GroundKind.Furniture);
        var places = basket.Point("_entityContainer", 0, 0, y: 0.05f);
        if (isMilk)
        {
            places.Grid(3, 2, 0.28f, 0.28f);
            // It stands right of the white strip on the crate, whose front is at z -0.32, and
            // sticks out to -0.335 so that it can be seen.
            basket.Show("_milkVisual", milkLevel).LocalPosition = new(0.36f, 0.05f, -0.325f);
            basket.Thing<QVPfFarmProduceBasketMilk>(QVType.FarmProduceBasket_Milk);
        }
        else
        {
            places.Grid(4, 3, 0.075f, 0.09f);
            basket.Thing<QVPfFarmProduceBasketBase>(QVType.FarmProduceBasket_Egg);
        }

        // None may fly over the rails or through the gate: it would lie among the animals.
        void StopsBoxes(float x, float z, float width, float depth)
        {
            // With its middle at 0.8 and a height of 1.6 the barrier begins at the ground.
            var air = obstacles.Point("No boxes", x, z, y: 0.8f);
            air.Layer = TagName.LayerOf(TagName.LayerIgnoreWithPlayer);
            air.Add<BoxCollider>().Size = new(width, 1.6f, depth);
        }
    }

    /// <summary>Trough and feed hang below their bin, which shows how much is left.</summary>
    static void Trough(SceneObject root, SceneObject parts, QVType type)
    {
        var bin = parts.Point("_farmFeedBin", Fields.Trough.X, Fields.Trough.Z);
        bin.Touchable(1.1f, 0.4f, 0.46f);
        // Fields.Bin must have made both pieces: a missing name gives null and fails here.
        foreach (string part in (ReadOnlySpan<string>)["_rootMesh", "_visualObject"]) root.Find(part)!.SetParent(bin);
        // Heights count from the bin, which stands on the ground, so NoFeed and FullFeed can be
        // used as they are.
        bin.Point("_heightVisualObjectFrom", 0, 0, y: Fields.NoFeed.Y);
        bin.Point("_heightVisualObjectTo", 0, 0, y: Fields.FullFeed.Y);
        bin.Point("_pointFeedingEffect", 0, 0, y: 0.6f);
        // 0.39 before the trough, whose front is 0.23 from its middle.
        bin.Point("_staffPoints_Working", 0, -0.62f);
        bin.Workable();
        var kind = type switch
        {
            QVType.FarmField_CageChicken => QVType.FarmFeedBin_Feed_Chicken,
            QVType.FarmField_CageCow => QVType.FarmFeedBin_Feed_Cow,
            _ => QVType.FarmFeedBin_Feed_Pig,
        };
        // The mesh is found below the bin only because the loop above has hung it there.
        bin.Thing<QVPfFarmFeedBinFeed>(kind)._rootMesh = bin.Find("_rootMesh");
    }
}
