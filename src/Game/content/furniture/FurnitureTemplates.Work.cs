using System.Numerics;
using Engine;
using static Game.QVInteractableType;

namespace Game;

static partial class FurnitureTemplates
{
    /// <summary>Steam or sparks while it works, and a sign when something is done.</summary>
    static void Machine(SceneObject root, Plan plan)
    {
        Workplace(root, 0.5f);
        var (x, y, z) = plan.Type switch
        {
            QVType.Cooker_Oven => (0.16f, 1.6f, 0.16f),
            QVType.FarmProcessUnit_CoffeeMaker => (0.24f, 1.76f, 0.3f),
            QVType.Cooker_CoffeeMachine => (-0.17f, 1.14f, -0.05f),
            QVType.FarmProcessUnit_Mill => (0.3f, 0.3f, -0.4f),
            _ => (0, plan.Height, 0),
        };
        var effect = root.Point("_effectProcessing_0", x, z, y: y);
        effect.Add<ParticleSystem>().Settings = plan.Type == QVType.FarmProcessUnit_Mill ? flourDust : steam;
        effect.SetActive(false);
        var done = root.Point("_visualRootForHasCompletedItem", 0, 0, y: plan.Height + 0.42f);
        done.Add<MeshRenderer>(renderer => (renderer.Mesh, renderer.CastsShadow) = (doneSign, false));
        done.SetActive(false);
    }

    static readonly ParticleSettings steam = new()
    {
        Loops = true, Rate = 7, Most = 20, Life = (1.1f, 1.7f), Speed = (0.25f, 0.45f), Size = (0.16f, 0.26f), Spread = 14,
        Radius = 0.08f, Gravity = -0.12f,
        Colours = [new(1, 1, 1, 0), new(1, 1, 1, 0.55f), Colour.Clear], Sizes = [0.5f, 1, 1.7f],
    };

    static readonly ParticleSettings flourDust = steam with
    {
        Rate = 9,
        Speed = (0.1f, 0.3f),
        Size = (0.08f, 0.16f),
        Gravity = 0.1f,
        Spread = 60,
        Radius = 0.15f,
    };

    static readonly ParticleSettings drops = new()
    {
        Loops = true, Rate = 26, Most = 40, Life = (0.6f, 0.75f), Speed = (3, 3.6f), Size = (0.05f, 0.09f), Spread = 7,
        Radius = 0.02f, Gravity = 7, Picture = Dots.Round,
        Tints = [Colour.Of(Palette.Sky), Colour.Of(Palette.Water), Colour.White],
    };

    // A green ball with a tick on both sides.
    static readonly Mesh doneSign = MakeDoneSign();

    static Mesh MakeDoneSign()
    {
        var sign = new MeshBuilder("Done")
            .Paint(Palette.White, glow: 0.5f).Ball(0, 0, 0, 0.2f, 0.2f, 0.05f, 20, 8)
            .Paint(Palette.Leaf, glow: 0.5f).Ball(0, 0, 0, 0.17f, 0.17f, 0.07f, 20, 8)
            .Paint(Palette.White, glow: 0.7f);
        foreach (float z in (ReadOnlySpan<float>)[-0.07f, 0.07f])
        {
            float way = -MathF.Sign(z);
            sign.Tube(7, (new(-0.09f * way, 0, z), 0.022f), (new(-0.025f * way, -0.07f, z), 0.026f),
                (new(-0.02f * way, -0.07f, z), 0.026f), (new(0.09f * way, 0.07f, z), 0.022f));
        }
        return sign.Build(0);
    }

    /// <summary>Three jets that turn with the head, and the disc that shows how far they reach.</summary>
    static void Spray(SceneObject root)
    {
        var head = root.Part("_rotator")!;
        for (int i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3);
            var jet = head.Point($"_rootsWateringEffect_{i}", sin * 0.35f, cos * 0.35f, y: 0.17f);
            jet.LocalEuler = new(48, i * 120, 0);
            jet.Add<ParticleSystem>().Settings = drops;
            jet.SetActive(false);
        }
        var preview = root.Point("_radiusPreview", 0, 0, y: 0.03f);
        var disc = new SceneObject("_rootRadiusPreview", new SceneObject("_pivot", preview));
        disc.Add<MeshRenderer>(renderer =>
        {
            (renderer.Mesh, renderer.CastsShadow) = (reach, false);
            renderer.Materials.Add(reachColour);
        });
        preview.Part("_pivot")!.SetActive(false);
    }

    // One metre across at scale 1.
    static readonly Mesh reach = new MeshBuilder("Reach").Lathe(0, 0, 0, 48, (0.5f, 0), (0, 0.001f)).Build(0);
    static readonly Material reachColour = new("Reach", MaterialKind.Flat) { Colours = { [Material.BaseColour] = Colour.Of(Palette.Azure, 0.3f) } };

    static void Field(SceneObject root, QVType type)
    {
        bool isPen = IsTypeFarmFieldAnimal(type);
        root.Point("_center", 0, isPen ? Fields.PenCentre.Z : 0, y: isPen ? 0.02f : 0.12f);
        // Plants stand two by two, a tree stands alone, animals and produce find their place in the pen.
        var places = root.Point("_pointsFarmSources", 0, isPen ? Fields.PenCentre.Z : 0, y: isPen ? 0.02f : 0.12f);
        int count = type switch { QVType.FarmField_Crop => 4, QVType.FarmField_Fruits => 1, QVType.FarmField_CageChicken => 6, _ => 3 };
        for (int i = 0; i < count; i++)
        {
            var (x, z) = type switch
            {
                QVType.FarmField_Fruits => (0, 0),
                QVType.FarmField_Crop => (i % 2 * 0.48f - 0.24f, i / 2 * 0.48f - 0.24f),
                // In the free front half, before house and shed.
                QVType.FarmField_CageChicken => (i % 3 * 1.1f - 1.1f, i / 3 * 0.6f - 0.9f),
                _ => (i * 1.15f - 1.15f, -0.35f),
            };
            places.Point($"_pointsFarmSources_{i}", x, z);
        }
        var produce = root.Point("_pointsFarmProduce", 0, isPen ? -0.1f : 0, y: isPen ? 0.03f : 0.14f);
        for (int i = 0; i < 6; i++)
            produce.Point($"_pointsFarmProduce_{i}", (i % 3 - 1) * (isPen ? 0.5f : 0.28f), (i / 3 - 0.5f) * (isPen ? 0.5f : 0.36f));

        var sign = root.Find("_farmFieldSourceSign") ?? root.Point("_farmFieldSourceSign", 0.36f, -0.44f);
        if (!isPen) sign.Show("_pivot", label);
        else sign.Point("_pivot", 0, 0);
        sign.Find("_pivot")!.Point("_iconRenderer_0", 0, isPen ? -0.075f : -0.02f, y: isPen ? 0.83f : 0.3f);
        sign.Find("_pivot")!.Point("_textName_0", 0, isPen ? -0.075f : -0.02f, y: isPen ? 0.7f : 0.24f);

        var bin = isPen ? Trough(root) : root.Point("_farmFeedBin", 0, 0, y: 0.2f);
        if (!isPen) bin.Point("_rootMesh", 0, 0);
        bin.Point("_pointFeedingEffect", 0, 0, y: 0.4f);
        bin.Point("_textFeedAmount", 0, 0, y: 0.7f);
        var boost = root.Point("_farmSpecialFeedQuantity", 0, 0, y: isPen ? 1.6f : 1);
        var shine = boost.Point("_pivot", 0, 0);
        shine.Point("_textQuantity", 0, 0);
        shine.Point("_particles_0", 0, 0, y: -0.6f).Add<ParticleSystem>().Settings = growth;
        shine.SetActive(false);
        root.Point("_staffPoints_Working", 0, isPen ? -2.3f : -0.85f);
        root.Point("_staffPoints_Ready", 0.6f, isPen ? -2.8f : -1.5f);
        root.Point("_staffPoints_Visiting", -0.6f, isPen ? -2.3f : -0.85f);
        if (isPen) PenParts(root, type);
        root.Workable();
        switch (type)
        {
            case QVType.FarmField_CageChicken: root.Thing<QVPfFarmFieldAnimalChicken>(type); break;
            case QVType.FarmField_CageCow: root.Thing<QVPfFarmFieldAnimalCow>(type); break;
            case QVType.FarmField_CagePig: root.Thing<QVPfFarmFieldAnimal>(type); break;
            default: root.Thing<QVPfFarmFieldCropAndFruitsBase>(type); break;
        }
    }

    static readonly Mesh label = new MeshBuilder("Label")
        .Paint(Palette.Oak).Box(0, 0, 0, 0.03f, 0.2f, 0.03f, 0.008f)
        .Paint(Palette.White).Box(0, 0.16f, 0, 0.24f, 0.2f, 0.03f, 0.014f)
        .Build(0);

    static readonly ParticleSettings growth = new()
    {
        Loops = true, Rate = 6, Most = 14, Life = (1, 1.5f), Speed = (0.3f, 0.5f), Size = (0.07f, 0.13f), Spread = 20,
        Radius = 0.45f, Gravity = -0.1f, Picture = Dots.Star,
        Tints = [Colour.Of(Palette.Sun), Colour.Of(Palette.Lime), Colour.White], Sizes = [0.2f, 1, 0.3f],
    };

    /// <summary>Trough and feed hang below their bin, which shows how much is left.</summary>
    static SceneObject Trough(SceneObject root)
    {
        var bin = root.Point("_farmFeedBin", Fields.Trough.X, Fields.Trough.Z);
        bin.Touchable(1.1f, 0.4f, 0.46f);
        foreach (string part in (ReadOnlySpan<string>)["_rootMesh", "_visualObject"]) root.Find(part)!.SetParent(bin);
        bin.Point("_heightVisualObjectFrom", 0, 0, y: Fields.NoFeed.Y);
        bin.Point("_heightVisualObjectTo", 0, 0, y: Fields.FullFeed.Y);
        return bin;
    }

    /// <summary>Floor, rails, posts and house are solid, for animals too, but the aim goes past them; the gate is a metre wide.</summary>
    static void PenParts(SceneObject root, QVType type)
    {
        var obstacles = root.Part("_rootNavMeshObstacles")!;
        ReadOnlySpan<(float X, float Z, float Width, float Depth)> rails =
        [
            (0, 1.95f, 3.9f, 0.1f), (-1.9f, 0.65f, 0.1f, 2.7f), (1.9f, 0.65f, 0.1f, 2.7f), (-1.2f, -0.65f, 1.4f, 0.1f), (1.2f, -0.65f, 1.4f, 0.1f),
        ];
        foreach (var (x, z, width, depth) in rails)
            obstacles.Point("Rail", x, z).Railing(width, depth, 0.8f, GroundKind.Furniture);
        var floor = obstacles.Point("Floor", Fields.PenCentre.X, Fields.PenCentre.Z);
        floor.Layer = TagName.LayerOf("LayerFence");
        floor.Add<BoxCollider>().Size = new(Fields.PenSize.X, 0.04f, Fields.PenSize.Z);
        if (type == QVType.FarmField_CageChicken)
            obstacles.Point("House", Fields.HenHouse.X, Fields.HenHouse.Z)
                .Railing(Fields.HenHouseSize.X, Fields.HenHouseSize.Y, 1.2f, GroundKind.Furniture);
        else
            foreach (var (x, z) in Fields.ShedPosts) obstacles.Point("Post", x, z).Railing(0.1f, 0.1f, 1.2f, GroundKind.Furniture);
        obstacles.Point("Trough", Fields.Trough.X, Fields.Trough.Z).Add<WalkObstacle>().Size = new(1.1f, 0.46f);
        if (root.Find("_farmProduceBasket") is not { } basket) return;
        // Twelve eggs, or six pails of milk.
        bool isMilk = type == QVType.FarmField_CageCow;
        var size = isMilk ? new Vector2(0.92f, 0.62f) : new(0.5f, 0.5f);
        basket.Touchable(size.X, 0.3f, size.Y, isTrigger: true);
        obstacles.Point("Basket", Fields.PenBasket.X, Fields.PenBasket.Z).Railing(size.X, size.Y, 0.3f, GroundKind.Furniture);
        var places = basket.Point("_entityContainer", 0, 0, y: 0.05f);
        if (isMilk) places.Places("_entityContainer", 3, 2, 0.28f, 0.28f);
        else places.Places("_entityContainer", 4, 3, 0.075f, 0.09f);
    }
}
