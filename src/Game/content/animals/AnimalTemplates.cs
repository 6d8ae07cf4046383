using System.Numerics;
using Engine;
using static Game.AnimalJoint;
using Key = Game.QVObjectPoolItemType;
using Source = Game.QVFarmSourceType.QVType;

namespace Game;

/// <summary>Chicken, cow and pig with their named points, ready for the components that let them live.</summary>
static class AnimalTemplates
{
    /// <summary>Radius and height of the body's collider for a young animal (x) and a grown one (y); it stands on the ground.</summary>
    public readonly record struct Room(Vector2 Radius, Vector2 Height)
    {
        public Vector2 CentreY => Height / 2;
    }

    public static readonly Room ChickenRoom = new(new(0.1f, 0.17f), new(0.25f, 0.5f)), CowRoom = new(new(0.25f, 0.42f), new(0.6f, 1.2f)),
        PigRoom = new(new(0.2f, 0.32f), new(0.42f, 0.75f));

    /// <summary>Feathers of a chick; they whiten with the age.</summary>
    static readonly Material feathers = new("Feathers") { Colours = { ["_YoungColor"] = Colour.Of(Palette.Sun) } };

    public static void Register()
    {
        ObjectPoolManager.RegisterTemplate(Key.QVPfFarmSourceAnimalChicken, BuildChicken);
        ObjectPoolManager.RegisterTemplate(Key.QVPfFarmSourceAnimalCow, BuildCow);
        ObjectPoolManager.RegisterTemplate(Key.QVPfFarmSourceAnimalPig, BuildPig);
    }

    static readonly Lazy<AnimalModel> chicken = new(Chicken.Build), cow = new(Cow.Build), pig = new(Pig.Build);

    public static void BuildChicken(SceneObject root) =>
        Build<QVPfFarmSourceAnimalChicken>(root, Source.Animal_Chicken, chicken.Value, AnimalClips.Chicken, ChickenRoom, 0.75f, toWall: 0.3f)
            .Materials.Add(feathers);

    public static void BuildPig(SceneObject root) =>
        Build<QVPfFarmSourceAnimalPig>(root, Source.Animal_Pig, pig.Value, AnimalClips.Pig, PigRoom, 1.05f, toWall: 0.58f);

    public static void BuildCow(SceneObject root)
    {
        // One milks from the right, beside the hind leg.
        root.Point("_milkBasketPoint", 0.05f, -0.22f);
        root.Point("_milkingEffectPoints_0", -0.05f, -0.22f, y: 0.3f);
        root.Point("_milkingEffectPoints_1", 0.05f, -0.22f, y: 0.3f);
        root.Point("_viewCameraForPlayer", 1.35f, -0.1f, -96, 0.85f).LocalEuler = new(20, -96, 0);
        root.Point("_raycastDistanceTargetForCamera", 0.05f, -0.22f, y: 0.4f);
        root.Point("_staffPoints_Working", 0.72f, -0.22f, -90);
        root.Point("_staffPoints_Visiting", 0.95f, -0.22f, -90);
        root.Workable();
        var room = root.Point("_roomForMilker", 0.72f, -0.22f, y: 0.5f);
        room.Layer = TagName.LayerOf("LayerAnimal");
        room.Add<SphereCollider>(it => it.Radius = 0.32f);
        room.SetActive(false);
        Build<QVPfFarmSourceAnimalCow>(root, Source.Animal_Cow, cow.Value, AnimalClips.Cow, CowRoom, 1.55f, toWall: 0.75f);
        LetsSeeThrough(root);
    }

    /// <summary>Whoever milks another cow looks through her.</summary>
    static void LetsSeeThrough(SceneObject cow)
    {
        // It grows with her, so that who aims past a calf does not mean her.
        var body = cow.Find("_sizeRoot")!.Point("Body", 0, 0.1f, y: 0.65f);
        body.Layer = TagName.LayerOf("LayerOccluder");
        body.Add<BoxCollider>(box => (box.IsTrigger, box.Size) = (true, new(0.6f, 1.2f, 1.5f)));
        // She walks as a narrow pillar, but whoever aims at her rump means her too.
        body.Add<UtilComponentFinder>()._delegator = cow;
        // Her sign goes altogether.
        foreach (var part in cow.GetAllBelow<MeshRenderer>(inactive: true))
            if (part.Mesh != signMesh) part.Object.Add<QVOcclusionFadeTargetFadeModifierMatSwap>(swap => swap._matFadeOut = FurnitureTemplates.SeeThrough(part.Mesh!));
        body.Add<QVOcculusionFadeTarget>(target => target._rootRenderers = [cow]);
    }

    static MeshRenderer Build<T>(SceneObject root, Source type, AnimalModel model, AnimationMachine machine, Room room, float top, float toWall)
        where T : QVPfFarmSourceAnimalBase, new()
    {
        root.Layer = TagName.LayerOf("LayerAnimal");
        // The pen moves this collider, so the animal shows growth below it.
        root.Add<CharacterController>(body => (body.Radius, body.Height, body.Centre) = (room.Radius.Y, room.Height.Y, new(0, room.CentreY.Y, 0)));
        // It swells while the animal still jumps into its pen, and grows up afterwards.
        var popup = new SceneObject("Popup", root);
        var grows = new SceneObject("_sizeRoot", popup);
        var joints = Joints(grows, model);
        MeshRenderer skin = null!;
        new SceneObject("_skinnedMeshRenderer", grows)
            .Add<MeshRenderer>(renderer => ((skin = renderer).Mesh, renderer.Joints) = (model.Mesh, joints));
        root.Add<Animator>(animator => (animator.Joints, animator.Machine) = (joints, machine));
        Eyes(joints[Head], model);
        root.Point("_indicatorPoint", 0, 0, y: top);
        var sign = root.Point("_visualSlaughterIndicator", 0, 0, y: top + 0.12f);
        sign.Add<MeshRenderer>(renderer => (renderer.Mesh, renderer.CastsShadow) = (signMesh, false));
        sign.Add<SignOverHead>();
        sign.SetActive(false);
        root.Add<QVAnimationAnimals>();
        root.Add<QVSimpleAnimalMovements>(walk =>
        {
            (walk._wallMargine, walk._separationRadius) = (toWall, 3.4f * room.Radius.Y);
            walk._animalMask = 1 << root.Layer;
            walk._obstacleMask = TagName.GetLayerMaskForObstacle() | 1 << TagName.LayerOf("LayerFence");
        });
        var animal = root.Thing<T>(type);
        (animal._rootLocalPopup, animal._ccRadiusRange, animal._ccHeightRange) = (popup, room.Radius, room.Height);
        return skin;
    }

    static SceneObject[] Joints(SceneObject root, AnimalModel model)
    {
        var joints = new SceneObject[model.Joints.Length];
        string[] names = ["Trunk", "Head", "FrontLeft", "FrontRight", "BackLeft", "BackRight", "Tail", "LeftEar", "RightEar", "Lids"];
        for (int i = 0; i < joints.Length; i++)
        {
            if (i == Trunk)
            {
                joints[i] = new(names[i], root) { LocalPosition = model.Joints[i] };
                continue;
            }
            int parent = i == Lids || i is LeftEar or RightEar && !model.HasWings ? Head : Trunk;
            joints[i] = new(names[i], joints[parent]) { LocalPosition = model.Joints[i] - model.Joints[parent] };
        }
        return joints;
    }

    /// <summary>The eyes stand where the grown animal has them; beside them wait the places for every age.</summary>
    static void Eyes(SceneObject head, AnimalModel model)
    {
        for (int side = -1; side <= 1; side += 2)
        {
            string name = side < 0 ? "Left" : "Right";
            var grown = model.Eye with { X = model.Eye.X * side };
            Place($"_eyeBoneAdult{name}", grown, 1);
            Place($"_eyeBoneBaby{name}", model.Young(grown, Head), AnimalModel.YoungHead * 1.12f);
            new SceneObject("_eyeRenderer", Place(side < 0 ? "_leftEye" : "_rightEye", grown, 1))
                .Add<MeshRenderer>(renderer => renderer.Mesh = eyeMesh);

            SceneObject Place(string part, Vector3 at, float size) => new(part, head)
            {
                LocalPosition = at - model.Joints[Head],
                LocalEuler = new(0, side * model.EyeTurn, 0),
                LocalScale = new(size * model.EyeSize),
            };
        }
    }

    /// <summary>One metre high and wide: each animal scales it.</summary>
    static readonly Mesh eyeMesh = new MeshBuilder("Eye")
        .Paint(0x38262a, gloss: 0.6f)
        .Pose(pitch: 90).Loft(12, new(-0.2f, 0.9f, 1.1f), new(0.1f, 0.88f, 1.08f), new(0.32f, 0.6f, 0.75f), new(0.42f, 0, 0))
        .Paint(Palette.White, glow: 0.2f)
        .Pose(0.3f, 0.42f, 0.24f, 90).Loft(7, new(0, 0.3f, 0.34f), new(0.15f, 0.2f, 0.22f), new(0.2f, 0, 0))
        .Build(0);

    /// <summary>Green as all that is ready, with the cleaver of its button.</summary>
    static readonly Mesh signMesh = new MeshBuilder("SlaughterSign")
        .Pose(0, 0.25f, 0)
        .Paint(Palette.White, glow: 0.5f).Ball(0, 0, 0, 0.25f, 0.25f, 0.05f, 14, 22)
        .Paint(Palette.Leaf, glow: 0.5f).Ball(0, 0, 0, 0.222f, 0.222f, 0.07f, 14, 22)
        .Pose(0.105f, 0.15f, -0.07f, roll: 30, scale: 1.25f).Add(Goods.Cleaver)
        .Build(0);
}
