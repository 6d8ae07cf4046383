/*
 * Turns the stiff fish of the goods into jointed ones and registers a template for each with the
 * object pool. When a template is built, Build fetches the mesh of its kind, makes a chain of
 * three joints from front to tail and puts renderer, animator and game components on it. Bending
 * weights the corners for those same joints, so its fractions and the joint positions in Build
 * belong together. The fish share one animation machine.
 */
using Engine;
using Key = Game.QVObjectPoolItemType;
using Produce = Game.QVFarmProduceType.QVType;

namespace Game;

/// <summary>The five fish: the models of the goods, made to bend, with their mouths ahead.</summary>
static class FishTemplates
{
    /// <summary>
    /// These are indices into the joints array of Build, and the weights and clips use them too, so
    /// the order must be the same everywhere.
    /// </summary>
    const int Front = 0, Middle = 1, Tail = 2;

    static readonly (Key Key, Produce Type)[] fish =
    [
        (Key.QVPfFarmProduceFishMackerel, Produce.Fish_Mackerel),
        (Key.QVPfFarmProduceFishCod, Produce.Fish_Cod),
        (Key.QVPfFarmProduceFishSalmon, Produce.Fish_Salmon),
        (Key.QVPfFarmProduceFishSeaBream, Produce.Fish_SeaBream),
        (Key.QVPfFarmProduceFishTuna, Produce.Fish_Tuna),
    ];

    static readonly AnimationMachine machine = BuildMachine();
    static readonly Dictionary<Produce, Mesh> meshes = [];

    public static void Register()
    {
        foreach (var (key, type) in fish) ObjectPoolManager.RegisterTemplate(key, root => Build(root, type));
    }

    public static void Build(SceneObject root, Produce type)
    {
        // The first fish of a kind pays for the bending; later ones reuse its mesh.
        if (!meshes.TryGetValue(type, out var mesh)) meshes[type] = mesh = Bending(Goods.MeshOf(new(type)));
        float half = mesh.High.Z;
        var scaleRoot = new SceneObject("_scaleRoot", root);
        // In halves of the length the joints stand at 0.35, -0.15 and -0.65, as each child is
        // placed relative to its parent. The mouth below lands at 0.35 + 0.65 = 1, the tip of the
        // nose.
        var front = new SceneObject("Front", scaleRoot) { LocalPosition = mesh.Centre with { X = 0, Z = half * 0.35f } };
        var middle = new SceneObject("Middle", front) { LocalPosition = new(0, 0, -half * 0.5f) };
        var tail = new SceneObject("Tail", middle) { LocalPosition = new(0, 0, -half * 0.5f) };
        SceneObject[] joints = [front, middle, tail];
        scaleRoot.Add<MeshRenderer>(renderer => (renderer.Mesh, renderer.Joints) = (mesh, joints));
        root.Add<Animator>(animator => (animator.Joints, animator.Machine) = (joints, machine));
        new SceneObject("_pointMouth", front) { LocalPosition = new(0, 0, half * 0.65f) };
        root.Add<QVAnimationFish>();
        root.Thing<QVPfFarmProduceFishBase>(type).IgnoreInteractableTarget = true;
    }

    /// <summary>The goods show their fish with the head to the left and stiff.</summary>
    static Mesh Bending(Mesh stiff)
    {
        float half = (stiff.High.X - stiff.Low.X) / 2;
        // The yaw brings the head from the left to the front, and the shift by Centre.X puts the
        // middle of the length at z 0, which lets Build read half the length from High.Z.
        return new MeshBuilder(stiff.Name).Pose(0, 0, stiff.Centre.X, yaw: 90).Joint(at =>
        {
            // From the head over the middle to the tail fin.
            float back = Math.Clamp((0.35f * half - at.Z) / (0.5f * half), 0, 2);
            // The whole part of back picks the pair of joints and the rest is the weight of the
            // second: z at 0.1 of the half length gives 0.5, so Front and Middle share the corner.
            return back < 1 ? new(Front, Middle, (byte)(back * 255)) : new(Middle, Tail, (byte)((back - 1) * 255));
        }).Add(stiff).Build(0);
    }

    static AnimationMachine BuildMachine()
    {
        var result = new AnimationMachine();
        result.AddLayer()
            .Play(new AnimationClip("Idle(0)", 3, true, (pose, time) =>
            {
                // It hangs or lies quietly; only the tail stirs.
                pose.Turn(Middle, 0, 3 * PersonPose.Wave(time, 3));
                pose.Turn(Tail, 0, 6 * PersonPose.Wave(time, 3, -0.12f));
            })).When("AnimValue", 0)
            .Play(new AnimationClip("Flopping", 1.6f, true, (pose, time) =>
            {
                // Some hard beats, a breath, and again.
                float strength = PersonPose.Hold(time, 0, 0.12f, 0.75f, 1.1f), beat = PersonPose.Wave(time, 0.2f) * strength;
                pose.Move(Front, 0, 0.07f * strength * MathF.Abs(PersonPose.Wave(time, 0.8f)));
                pose.Turn(Front, 10 * beat, 20 * beat, 16 * strength * PersonPose.Wave(time, 0.8f));
                // Middle hangs on Front and inherits its turn of 20, so -34 leaves a net -14: the
                // body bends into an S instead of swinging as one piece.
                pose.Turn(Middle, 0, -34 * beat);
                pose.Turn(Tail, 0, -48 * PersonPose.Wave(time, 0.2f, -0.2f) * strength);
            }), fade: 0.1f).When("AnimValue", 1);
        return result;
    }
}
