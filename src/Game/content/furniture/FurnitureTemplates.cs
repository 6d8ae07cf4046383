using System.Numerics;
using Engine;
using static Game.QVInteractableType;

namespace Game;

/// <summary>
/// Everything that is installed, as templates: what is seen, what is solid, its footprint, and the named points by which
/// the game uses it. Fronts look to -z; who works there stands before the front.
/// </summary>
static partial class FurnitureTemplates
{
    /// <summary>How much ground it takes, how high it is to the aim, and whether one walks round it or over it.</summary>
    sealed record Plan(QVType Type, float Width, float Depth, float Height, bool IsSolid = true);

    static readonly Plan[] plans =
    [
        new(QVType.Table_TableAnd2Chair_1, 2, 1, 0.78f),
        new(QVType.Table_TableAnd4Chair_1, 4, 4, 0.78f),
        new(QVType.Table_TableAnd4Chair_2, 4, 4, 0.78f),
        new(QVType.BoxShelf_BoxShelf, 2, 1, 1.6f),
        new(QVType.FarmSilo_Silo, 4, 4, 3.9f * Fittings.SiloSize),
        new(QVType.Sprinkler_Sprinkler, 1, 1, 1),
        new(QVType.Cooker_Pan, 1, 1, 1.15f),
        new(QVType.Cooker_Oven, 1, 1, 1.5f),
        new(QVType.Cooker_CookingPot, 1, 1, 1.35f),
        new(QVType.Cooker_Fryer, 1, 1, 1.3f),
        new(QVType.Cooker_Juicer, 1, 1, 1.6f),
        new(QVType.Cooker_CoffeeMachine, 1, 1, 1.6f),
        new(QVType.ServingStation_ServingStation, 1.6f, 1, 1.15f),
        new(QVType.FarmProcessUnit_Mill, 1, 1, 1.6f),
        new(QVType.FarmProcessUnit_CheeseMaker, 1, 1, 1.5f),
        new(QVType.FarmProcessUnit_SausageMaker, 1, 1, 1.6f),
        new(QVType.FarmProcessUnit_CoffeeMaker, 1, 1, 1.7f),
        new(QVType.Decorator_Pot_1, 1, 1, 0.8f),
        new(QVType.Decorator_Pot_2, 1, 1, 1.4f),
        new(QVType.Decorator_Pot_3, 1, 1, 0.7f),
        new(QVType.Decorator_Pot_4, 1, 1, 1.1f),
        new(QVType.Decorator_Pot_5, 1, 1, 1.9f),
        new(QVType.FarmField_Crop, 1, 1, 0.2f, IsSolid: false),
        new(QVType.FarmField_Fruits, 1, 1, 0.2f, IsSolid: false),
        new(QVType.FarmField_CageChicken, 4, 4, 0.06f, IsSolid: false),
        new(QVType.FarmField_CageCow, 4, 4, 0.06f, IsSolid: false),
        new(QVType.FarmField_CagePig, 4, 4, 0.06f, IsSolid: false),
    ];

    public static void Register()
    {
        foreach (var plan in plans)
            ObjectPoolManager.RegisterTemplate(ObjectPoolManager.KeyOf((QVEntityTypeContainer)plan.Type), root => Build(root, plan));
    }

    static void Build(SceneObject root, Plan plan)
    {
        var seen = new SceneObject("_rootVisualRenderer_0", root);
        var pieces = Furniture.PiecesOf(plan.Type) ?? throw new InvalidOperationException($"{plan.Type} has no shape in Furniture.cs");
        foreach (var piece in pieces) piece.Stand(seen);
        // What comes, goes and moves by itself becomes a figure with the rest while it is being placed.
        var parts = new SceneObject("_rootVisualRenderer_1", root);
        Footprint(root, plan.Width, plan.Depth);
        root.Point("_pointIndicator", 0, 0, y: plan.Height + 0.5f);
        var kind = KindOf(plan.Type);
        // Tables, silos and potted plants leave some of their ground free to walk on.
        var foot = kind switch
        {
            QVKind.InventoryTable => plan.Type switch
            {
                QVType.Table_TableAnd2Chair_1 => new(0.84f, 0.84f),
                QVType.Table_TableAnd4Chair_1 => new(1.6f, 1.6f),
                _ => new Vector2(2.1f, 1),
            },
            QVKind.InventoryFarmSilo => new(2.9f * Fittings.SiloSize),
            QVKind.InventoryDecoratorPot => new(0.5f, 0.5f),
            _ => new(plan.Width - 0.04f, plan.Depth - 0.04f),
        };
        if (kind == QVKind.InventoryFarmSilo) root.RoundTouchable(foot.X / 2, plan.Height);
        else root.Touchable(foot.X, plan.Height, foot.Y, isTrigger: !plan.IsSolid);
        var obstacles = new SceneObject("_rootNavMeshObstacles", root);
        if (plan.IsSolid) obstacles.Add<WalkObstacle>().Size = foot;
        else if (plan.Type is QVType.FarmField_Crop or QVType.FarmField_Fruits) obstacles.Add<WalkObstacle>(bed => (bed.Size, bed.Kind) = (foot, GroundKind.Occupied));

        switch (kind)
        {
            case QVKind.InventoryTable:
                Seats(root, plan.Type);
                // There is nothing else to do with it.
                root.Thing<QVPfTableBase>(plan.Type)._keyWhatToDo = QVLocaleHandler.WhatToDoHoldToMove;
                break;
            case QVKind.InventoryBoxShelf:
                Shelf(root);
                KeepClear(root, plan);
                root.Thing<QVPfBoxShelf>(plan.Type);
                break;
            case QVKind.InventoryServingStation:
                Station(root, parts);
                KeepClear(root, plan);
                root.Thing<QVPfServingStationBase>(plan.Type);
                break;
            case QVKind.InventoryFarmSilo:
                root.Point("_visualObjectFlyTarget", 0, -1.3f * Fittings.SiloSize, y: 1.4f * Fittings.SiloSize);
                var grain = parts.Show("_grain", Fittings.Grain);
                (grain.LocalPosition, grain.LocalEuler, grain.LocalScale) = (Fittings.SiloWindow * Fittings.SiloSize, new(0, Fittings.SiloWindowTurn, 0), new(1, 0, 1));
                root.Point("_staffPoint", 0, -1.95f);
                root.Point("_staffPoints_Working", 0, -1.95f);
                root.Workable();
                KeepClear(root, plan);
                root.Thing<QVPfFarmSiloBase>(plan.Type);
                break;
            case QVKind.InventorySprinkler:
                Spray(root);
                root.Thing<QVPfFarmSprinklerBase>(plan.Type);
                break;
            case QVKind.InventoryDecoratorPot:
                root.Thing<QVPfInstallableObjectBase>(plan.Type)._keyWhatToDo = QVLocaleHandler.WhatToDoHoldToMove;
                break;
            case QVKind.FarmField: Field(root, parts, plan.Type); break;
            default:
                Machine(root, plan);
                KeepClear(root, plan);
                if (kind == QVKind.InventoryCooker) root.Thing<QVPfCookerBase>(plan.Type);
                else root.Thing<QVPfFarmProcessUnitBase>(plan.Type);
                break;
        }
    }

    /// <summary>Nothing may be put before the front, or nobody could get there any more.</summary>
    static void KeepClear(SceneObject root, Plan plan)
    {
        var front = FrontOfEntity(plan.Type);
        float middle = -(plan.Depth + front.Y) / 2;
        var area = new SceneObject("_rootUninstallableArea", root) { Layer = TagName.LayerOf(TagName.LayerIgnoreWithPlayer) };
        area.Add<BoxCollider>(box => (box.Size, box.Centre) = (new(front.X, 0.03f, front.Y), new(0, 0.015f, middle)));
        area.Add<QVPfUnInstallableArea>();
        Show(area, "_rootGuide", 0.03f, free: false).SetActive(false);
        // While it is being placed itself, one sees on which side it will be used.
        foreach (bool free in (ReadOnlySpan<bool>)[true, false]) Show(root.Find(free ? "Free" : "Taken")!, "Front", 0, free);

        SceneObject Show(SceneObject parent, string name, float height, bool free)
        {
            var frame = parent.Show(name, Outline(front.X, front.Y, free));
            frame.LocalPosition = new(0, height, middle);
            frame.Get<MeshRenderer>()!.CastsShadow = false;
            return frame;
        }
    }

    /// <summary>The ground that it takes, drawn while it is being placed, and the points that must lie on free ground.</summary>
    static void Footprint(SceneObject root, float width, float depth)
    {
        var area = new SceneObject("_installArea", root);
        // Told apart by the line too, for who does not see the colours.
        var shown = new SceneObject("_canvas", area) { LocalPosition = new(0, 0.03f, 0) };
        foreach (bool free in (ReadOnlySpan<bool>)[true, false])
            shown.Show(free ? "Free" : "Taken", Outline(width, depth, free)).Get<MeshRenderer>()!.CastsShadow = false;
        shown.Find("Taken")!.SetActive(false);
        area.Point("_pointCenter", 0, 0);
        area.Add<QVPfInstallArea>();
        for (int i = 0; i < 4; i++)
            area.Point($"_areaEdges_{i}", (i is 0 or 3 ? -0.5f : 0.5f) * (width - 0.04f), (i < 2 ? -0.5f : 0.5f) * (depth - 0.04f));
    }

    static readonly Dictionary<(float, float, bool), Mesh> outlines = [];

    /// <summary>A green frame, or a red one of dashes.</summary>
    static Mesh Outline(float width, float depth, bool free)
    {
        if (outlines.TryGetValue((width, depth, free), out var known)) return known;
        const float Line = 0.05f, Dash = 0.1f;
        var m = new MeshBuilder("Footprint").Paint(free ? 0x6fe055u : 0xff4a3au, glow: 0.6f);
        for (int side = 0; side < 4; side++)
        {
            var (length, far) = side % 2 == 0 ? (width, depth) : (depth, width);
            m.Pose(yaw: side * 90);
            float z = (Line - far) / 2;
            int dashes = free ? 1 : (int)MathF.Round(length / Dash / 2) * 2 + 1;
            for (int i = 0; i < dashes; i += 2)
                m.Flat((i + 0.5f) * length / dashes - length / 2, 0, z, length / dashes, Line);
        }
        return outlines[(width, depth, free)] = m.Pose().Build(0);
    }

    static void Seats(SceneObject root, QVType type)
    {
        foreach (var chair in root.Parts("_allChairs"))
        {
            // Its collider belongs to the table: nothing may be put on a chair. The player passes as all people do.
            chair.Touchable(0.42f, 0.9f, 0.42f);
            chair.Layer = TagName.LayerOf(TagName.LayerChair);
            chair.Add<UtilComponentFinder>()._delegator = root;
            // Guests sit down from the ground.
            chair.Point("_sittingPoint", 0, 0.02f);
            float beside = type == QVType.Table_TableAnd2Chair_1 ? 0.3f : 0.5f;
            chair.Point("_enteringTablePoint", beside, -0.34f);
            chair.Point("_cleaningPoint", -beside, -0.34f);
            chair.Point("_foodPoint", 0, type == QVType.Table_TableAnd2Chair_1 ? 0.46f : 0.62f, y: 0.77f);
            chair.Add<QVPfTableChairBase>();
        }
    }

    static void Shelf(SceneObject root)
    {
        for (int i = 0; i < 6; i++)
        {
            var at = Fittings.ShelfPlace(i);
            var place = root.Point($"_storages_{i}", at.X, at.Z, y: at.Y);
            place.Touchable(0.6f, 0.5f, 0.7f, isTrigger: true);
            place.Point("_parentBox", 0, 0, y: 0.012f);
            // The mat tells one place from the next, and is what shines when it is aimed at.
            place.Show("Mat", shelfMat);
            ShelfLabel(place);
            place.Thing<QVPfBoxShelfStorageBase>(QVType.BoxShelfStorage_Storage);
        }
        // Nobody reaches through its back.
        var back = root.Point("_rootRaycastBlocker", 0, 0.4f, y: 0.8f);
        back.Layer = TagName.LayerOf(TagName.LayerObstacle);
        back.Add<BoxCollider>(plate => plate.Size = new(1.9f, 1.5f, 0.02f));
        root.Point("_staffPoint", 0, -0.85f);
        root.Point("_staffPoints_Working", 0, -0.85f);
        root.Workable();
    }

    static readonly Mesh shelfMat = new MeshBuilder("Shelf mat").Paint(Palette.Teal).Box(0, 0, 0, 0.57f, 0.012f, 0.5f, 0.005f).Build(0);

    /// <summary>Picture, name and number on the edge of the board, in units of a millimetre.</summary>
    static void ShelfLabel(SceneObject place)
    {
        var root = place.Point("_rootCanvas", 0, -0.372f, y: -0.055f);
        root.LocalScale = new(0.001f);
        root.Add<Rectangle>(area => area.SizeDelta = new(570, 140));
        root.Add<Canvas>(canvas => (canvas.IsInWorld, canvas.Reach) = (true, 8));
        root.Over("Plate").Plate(Look.Paper, 18, 4);
        root.Icon("_iconContents", Look.Left, new(10, 0), 124);
        root.Over("_textContents", 144, 4, 12, 4)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (52, 18, Look.Left, Look.Ink));
    }

    static void Station(SceneObject root, SceneObject parts)
    {
        for (int i = 0; i < 8; i++)
        {
            var at = Fittings.StationPlace(i);
            var place = parts.Point($"_servingStationPoints_{i}", at.X, at.Z, y: at.Y);
            place.Point("_pivot", 0, 0);
            new SceneObject("_emptyPlate", place).Add<MeshRenderer>().Mesh = Fittings.EmptyPlate;
            place.Add<QVPfServingStationPoint>();
        }
        // Nobody looks at the machine behind it through its roof.
        var roof = root.Point("Roof", 0, 0.2f, y: 1.76f);
        roof.Layer = TagName.LayerOf(TagName.LayerIgnoreWithPlayer);
        roof.Add<BoxCollider>().Size = new(1.56f, 0.2f, 0.62f);
        Workplace(root, 0.5f);
    }

    static void Workplace(SceneObject root, float front)
    {
        root.Point("_staffPoints_Working", 0, -front - 0.42f);
        // Within the room that is kept free: farther off it may lie in a wall, and he would wait outside.
        root.Point("_staffPoints_Ready", 0.5f, -front - 0.75f);
        // High and steep, so that fire and door show above the workbench.
        root.Point("_viewCameraForPlayer", 0, -front - 1.2f, y: 1.9f).LocalEuler = new(50, 0, 0);
        root.Point("_raycastDistanceTargetForCamera", 0, 0, y: 1);
        root.Workable();
    }
}
