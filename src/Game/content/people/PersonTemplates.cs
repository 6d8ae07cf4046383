/*
 * Registers with ObjectPoolManager how customers, staff and the chat dialog are built. Customers
 * and staff both start in BuildBody, which makes a scaled pivot with the joints, the mesh renderer
 * and the animator; named points, food, payment or tools are then hung on the joints it returns.
 * Point undoes the scale of the body for what is put there. HandTurn works out how a hand is
 * turned at a moment of a clip, and the inverse of that turn makes a held thing stand upright at
 * that moment.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The bodies of customers and staff with their named points, ready for the components that bring them to life.</summary>
static class PersonTemplates
{
    const float Size = PersonSkeleton.Size;

    public static void Register()
    {
        for (int kind = 0; kind < People.Customers.Length; kind++)
        {
            // A for loop has one variable for all its rounds. Without this copy, a builder that
            // runs after the loop would see the count of customers as its kind.
            int index = kind;
            // Kinds are added to the first member of two enums, so the members for customers must
            // follow each other there in the order of People.Customers.
            ObjectPoolManager.RegisterTemplate(QVObjectPoolItemType.QVPfNPCCustomer1 + kind, root =>
            {
                BuildCustomer(root, index);
                root.OpensDoors(QVStoreDoor.QVDoorType.Store);
                root.Add<QVPfNPCBodyPointManager>();
                root.Add<QVAnimCustomer>();
                root.Add<WalkAgent>(agent => (agent.Use, agent.Enabled) = (GroundUse.Strangers, false));
                root.Add<BehaviourTree>();
                // Every second kind, with index 1, 3 and so on, is female, which the order of
                // People.Customers has to match.
                root.Add<QVPfNPCCustomer>(it => (it._customerType, it._isFemale) = (DescriptorElement.QVCustomerType.Customer1 + index, index % 2 == 1));
            });
        }
        ObjectPoolManager.RegisterTemplate(QVObjectPoolItemType.QVPfCustomerChatDialog, SpeechBubble.Build);
        // A foreach makes new variables in each round, so the builders can use them without a
        // copy.
        foreach (var (key, look, tools) in People.Staff)
            ObjectPoolManager.RegisterTemplate(key, root =>
            {
                BuildStaff(root, look, tools);
                root.Add<QVPfNPCBodyPointManager>();
                root.Add<QVAnimStaff>();
                root.Add<WalkAgent>();
                // The name of the look must be a member of QVKind, or Enum.Parse throws.
                root.Add<QVPfNPCStaffAgent>(it => it._staffRole = Enum.Parse<QVStaffType.QVKind>(look.Name));
                root.Add<WaitsForWork>();
            });
    }

    /// <summary>A customer of one of the six kinds, counted from 0; also a passer-by.</summary>
    public static void BuildCustomer(SceneObject root, int kind)
    {
        var joints = BuildBody(root, People.Customers[kind], People.Shirts, PersonMachines.Customer);
        // Food and payment are hung on this point, so it has to be made before them.
        var hand = Point("_rightHand", joints[PersonJoint.RightHand], new(0.005f, -0.06f, 0.015f));
        Point("_leftHand", joints[PersonJoint.LeftHand], new(-0.005f, -0.06f, 0.015f));
        Point("_waist", joints[PersonJoint.Chest], new(0, 0.02f, 0.27f));
        Point("_rootTray", joints[PersonJoint.Chest], new(0, 0.02f, 0.27f));
        Food("_rootForEatingFoodDisert", sandwich, PersonClips.Eating, 11);
        Food("_rootForEatingFoodDrink", cup, PersonClips.Drinking, 12);
        // The size of the first look counts for all looks of a kind, as it does in BuildBody.
        Payment(hand, People.Customers[kind][0].Size);

        // It is in the hand only while it is eaten, and upright at the first bite.
        void Food(string name, Mesh mesh, AnimationClip meal, int value)
        {
            // The outer object carries the name and the turn that cancels the hand's at 0.1
            // seconds into the meal; the inner one carries the mesh and is what gets shown and
            // hidden.
            var food = new SceneObject(name, hand) { LocalRotation = Quaternion.Conjugate(HandTurn(meal, 0.1f)) };
            var shown = new SceneObject(mesh.Name, food) { LocalPosition = new(0, 0.01f, 0.02f) };
            shown.Add<MeshRenderer>(renderer => renderer.Mesh = mesh);
            shown.SetActive(false);
            root.Add<FoodInHand>(held => (held.Food, held.Value) = (shown, value));
        }
    }

    static readonly Mesh sandwich = PersonTools.Sandwich(), cup = PersonTools.Cup();

    /// <summary>Card and cash as they are held out over the counter.</summary>
    static void Payment(SceneObject hand, float size)
    {
        // Small people hold it by its lower edge, or the counter would hide it.
        float higher = 0.7f * MathF.Max(1 - size, 0);
        // The prop is upright one second into the offering clip. A person of size 0.8 has it
        // raised by 0.7 * 0.2 = 0.14, one of size 1 or more not at all.
        var held = HandTurn(PersonClips.Offered, 1);
        var prop = new SceneObject("_paymentMethod", hand) { LocalRotation = Quaternion.Conjugate(held) };
        // The box to click on is raised by the same amount as the money, so that the two stay
        // together. It starts disabled.
        prop.Add<BoxCollider>(box => (box.Size, box.Centre, box.Enabled) = (new(0.2f, 0.16f, 0.22f), new(0, 0.02f + higher, 0.06f), false));
        // Card and cash take the same place and tilt, each under its own name.
        foreach (var (name, mesh) in new[] { ("_rootCredit", cardMesh), ("_rootCash", cashMesh) })
        {
            var money = prop.Show(name, mesh);
            (money.LocalPosition, money.LocalEuler, money.LocalScale) = (new(0, 0.045f + higher, 0.06f), new(52, 0, 0), new(1.25f));
        }
        prop.Add<QVInputHandler3DClick>();
        prop.Thing<QVPfPaymentMethod>(QVInteractableType.QVType.CustomerPaymentType);
        prop.SetActive(false);
    }

    static readonly Mesh cardMesh = new MeshBuilder("Card")
        .Paint(Palette.Azure, gloss: 0.4f).Box(0, 0, 0, 0.14f, 0.008f, 0.095f, 0.003f)
        .Paint(Palette.Ink).Box(0, 0.0065f, 0.026f, 0.14f, 0.002f, 0.018f, 0)
        .Paint(Palette.Gold, gloss: 0.5f).Box(-0.04f, 0.0065f, -0.01f, 0.026f, 0.002f, 0.02f, 0)
        .Build(0);
    /// <summary>
    /// A pose holds until the next one, so the second note and the print on it share the place
    /// 0.005 higher.
    /// </summary>
    static readonly Mesh cashMesh = new MeshBuilder("Cash")
        .Paint(Palette.Mint)
        .Pose(-0.012f, 0, -0.008f, yaw: 10).Box(0, 0, 0, 0.17f, 0.004f, 0.085f, 0.001f)
        .Paint(Palette.Leaf)
        .Pose(0, 0.005f, 0).Box(0, 0, 0, 0.17f, 0.004f, 0.085f, 0.001f)
        .Paint(Palette.Mint).Box(0, 0.0042f, 0, 0.15f, 0.001f, 0.066f, 0)
        .Paint(Palette.Moss).Cylinder(0, 0.005f, 0, 0.024f, 0.001f, 12)
        .Build(0);

    public static void BuildStaff(SceneObject root, PersonLook look, PersonTool[] tools)
    {
        // Staff have a single look and no choice of shirts.
        var joints = BuildBody(root, [look], [], PersonMachines.Staff);
        root.OpensDoors(QVStoreDoor.QVDoorType.Everything);
        // The capsule sits on the root and not on the scaled pivot, so the size of the person does
        // not change it. With its centre at 0.83 it reaches from about the floor to 1.65. It
        // starts disabled.
        root.Add<CapsuleCollider>(body => (body.Radius, body.Height, body.Centre, body.Enabled) = (0.3f, 1.65f, new(0, 0.83f, 0), false));
        Point("_leftHand", joints[PersonJoint.LeftHand], new(-0.005f, -0.06f, 0.015f));
        var hand = Point("_rightHand", joints[PersonJoint.RightHand], new(0.005f, -0.05f, 0.01f));
        Point("_waist", joints[PersonJoint.Chest], new(0, 0.01f, 0.28f));
        Countdown(root, Enum.Parse<QVStaffType.QVKind>(look.Name));
        if (look.Name == "Server") ServesFrom(joints);
        var rootTool = Point("_rootTool", hand, default);
        rootTool.Add<QVPfStaffToolObjectManager>();
        foreach (var tool in tools)
        {
            // It stands as it should in the middle of the work that it is for.
            var hold = HandTurn(tool.Work, tool.Work.Seconds * tool.At);
            // A tool without a mesh gets an empty object, which the rod below fills with its own
            // parts.
            var held = tool.Mesh is null ? new SceneObject(tool.Name, rootTool) : rootTool.Show(tool.Name, tool.Mesh);
            // The hand's turn followed by its inverse leaves only the tilt. The moment is a part
            // of the clip's length: 0.5 of a clip of 2 seconds is 1 second.
            held.LocalRotation = Quaternion.Conjugate(hold) * Maths.Euler(tool.Tilt, 0, 0);
            (Vector3 Place, ParticleSettings Drops)? pours = tool.Name switch
            {
                "WateringCan" => (new(0, -0.012f, 0.186f), EffectTemplates.pouring),
                "FeedingSack" => (new(0, 0.28f, 0.11f), EffectTemplates.feed),
                _ => null,
            };
            // The pattern does not match null, so tools without drops get no particle system.
            if (pours is var (place, drops)) new SceneObject("Drops", held) { LocalPosition = place }.Add<ParticleSystem>(it => it.Settings = drops);
            held.SetActive(false);
            // Any other name becomes a fishing rod, so a new kind of tool needs its own case here.
            // Its name must also be a member of QVStaffToolType for the parse below.
            QVPfStaffToolObjectBase its = tool.Name switch
            {
                "WateringCan" => held.Add<QVPfStaffToolObject_WateringCan>(),
                "Shovel" => held.Add<QVPfStaffToolObject_Shovel>(),
                "FeedingSack" => held.Add<QVPfStaffToolObject_Sack>(),
                _ => held.Add<QVPfStaffToolObject_FishingRod>(it => it._visualFishingRod = FishingTools.Rod(held, default, default, isInFront: false)),
            };
            its._toolType = Enum.Parse<QVStaffToolType>(tool.Name);
        }
    }

    /// <summary>The paid time that is left, over the head, with the sign that those who are hired for hours have in the phone.</summary>
    static void Countdown(SceneObject root, QVStaffType.QVKind role)
    {
        // The board is laid out in large units and scaled down: a plate of 206 by 62 comes out at
        // about 0.66 by 0.2.
        var board = new SceneObject("_uiRemainedTime", root) { LocalPosition = new(0, 2, 0), LocalScale = new(0.0032f) };
        board.Add<Rectangle>(area => area.SizeDelta = Vector2.Zero);
        board.Add<Canvas>(canvas => canvas.IsInWorld = true);
        board.Add<SignOverHead>();
        var plate = board.Area("Plate", Look.Middle, default, new(206, 62));
        plate.Plate(Look.Paper, 31, 4);
        plate.Icon("Trade", Look.Left, new(4, 4), 62, Icons.Of(role));
        plate.Icon("Clock", Look.Left, new(42, 18), 30, Icons.Of(Icons.Sign.Clock));
        board.Add<QVPfStaffRemainedTime>(it => it._textRemainedTime = plate.Write("Text", Look.Right, new(-10, 0), new(134, 54), 44, Look.Ink));
    }

    /// <summary>A dish on each hand, level while the hands reach forward.</summary>
    static void ServesFrom(SceneObject[] joints)
    {
        foreach (int joint in (ReadOnlySpan<int>)[PersonJoint.LeftHand, PersonJoint.RightHand])
        {
            var dish = Point("Dish", joints[joint], new(0, -0.07f, 0.02f));
            // Each hand is turned differently, so each dish cancels the turn of its own hand at
            // the start of the clip.
            dish.LocalRotation = Quaternion.Conjugate(HandTurn(PersonClips.Serve, 0, joint));
            var shown = dish.Show("Plate", plate);
            shown.LocalPosition = new(0, 0.02f, 0.05f);
            shown.SetActive(false);
            // Two steps up from the hips lead past the pivot to the root. This relies on the
            // nesting made in BuildBody.
            joints[PersonJoint.Hips].Parent!.Parent!.Add<FoodInHand>(held => (held.Food, held.Value, held.Movement) = (shown, 801, "AnimValue"));
        }
    }

    static readonly Mesh plate = PersonTools.Plate();

    static SceneObject[] BuildBody(SceneObject root, PersonLook[] looks, uint[] shirts, AnimationMachine machine)
    {
        // Only the pivot is scaled, so what is put directly on the root keeps its own measures. A
        // look of size 0.9 gives 1.12 * 0.9 = 1.008.
        float size = Size * looks[0].Size;
        var pivot = new SceneObject("_pivot", root) { LocalScale = new(size) };
        // Renderer and animator get this same array, and both go by its order, that of
        // PersonJoint.
        var joints = PersonSkeleton.Build(pivot);
        pivot.Add<MeshRenderer>(renderer => renderer.Joints = joints);
        pivot.Add<PersonBody>(body => (body.Looks, body.Shirts) = (looks, shirts));
        pivot.Add<SeeThrough>();
        root.Add<Animator>(animator => (animator.Joints, animator.Machine) = (joints, machine));
        root.Add<WalkPace>();
        root.Add<StepsAside>();
        return joints;
    }

    /// <summary>A point that keeps the size of whatever is put there.</summary>
    static SceneObject Point(string name, SceneObject joint, Vector3 at)
    {
        var point = new SceneObject(name, joint) { LocalPosition = at };
        float scale = 1;
        // Multiplies the scales from the joint up to the topmost parent. Only X is read, so they
        // have to be even in all directions. Under a body scaled by 1.12 alone, the point gets
        // about 0.89. It is worked out once, so a later change of scale above is not made up for.
        for (var above = joint; above is not null; above = above.Parent) scale *= above.LocalScale.X;
        point.LocalScale = new(1 / scale);
        return point;
    }

    /// <summary>How a hand is turned beside the whole body at a moment of a movement.</summary>
    static Quaternion HandTurn(AnimationClip clip, float time, int hand = PersonJoint.RightHand)
    {
        // The pose needs a place for each joint, and OpenMouth is the last one; a joint added
        // after it must be counted here.
        var pose = new BodyPose(PersonJoint.OpenMouth + 1);
        // The rest comes first, since words such as Foot read the place and turn of the hips from
        // the pose, and joints that the clip leaves alone need a turn as well.
        PersonSkeleton.Rest(pose);
        clip.Write(pose, time);
        var (hips, chest) = (pose.Turns[PersonJoint.Hips], pose.Turns[PersonJoint.Chest]);
        // Turns are multiplied from the hips outwards, each parent before its child. The two
        // joints before a hand are its arm and elbow, so only LeftHand and RightHand may be
        // passed.
        return hips * chest * pose.Turns[hand - 2] * pose.Turns[hand - 1] * pose.Turns[hand];
    }
}

/// <summary>A tool in the hand: upright, or tilted by degrees, at a part of the work that it is for. The rod has joints instead of a mesh.</summary>
sealed record PersonTool(string Name, Mesh? Mesh, AnimationClip Work, float At = 0.5f, float Tilt = 0);
