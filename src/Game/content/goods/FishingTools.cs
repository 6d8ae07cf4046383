/*
 * Builds the fishing rod and the net out of meshes, joints, points and curves, and hands them to
 * the components that use them. Box makes both for the player and lists them in a tool box, while
 * Rod can also be called alone for a rod seen from outside. The rod's skin, its joints and the
 * bending clips share one numbering of joints. Both tools get their line from Line, and their
 * meshes are built once and shared.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Rod and net as they are held: for the player, and the rod for the staff too.</summary>
static class FishingTools
{
    /// <summary>
    /// Places in the joints array that Rod builds. The mesh and the clips use the same numbers, so
    /// the order there must stay handle, middle, top.
    /// </summary>
    const int Handle = 0, Middle = 1, Top = 2;
    // Metres from the hand to the joints and to the tip.
    const float ToMiddle = 0.45f, ToTop = 0.95f, ToTip = 1.6f;

    /// <summary>Hangs below the eye, so that the tools go with the view.</summary>
    public static void Box(SceneObject hand)
    {
        var box = new SceneObject("Tools", hand);
        var (rod, net) = (Rod(box, new(0.46f, -0.38f, 0.5f), new(-27, -14, 0), isInFront: true), Net(box));
        box.Add<QVPfVRToolBox>(it => it._toolInfo = [(QVPfVRToolBox.QVVRToolType.FishingRod, rod), (QVPfVRToolBox.QVVRToolType.FishingNet, net)]);
    }

    /// <summary>Points ahead from where it is held.</summary>
    /// <param name="isInFront">
    /// Before the player's eye: no wall cuts it, and it swings by itself. Its line and float belong to the world all the same.
    /// </param>
    public static QVPfVRToolFishingRod Rod(SceneObject parent, Vector3 place, Vector3 turn, bool isInFront)
    {
        var root = new SceneObject("FishingRod", parent);
        var shown = new SceneObject("_showVisual", root) { LocalPosition = place, LocalEuler = turn };
        var handle = new SceneObject("Handle", shown);
        // Joints are placed from their parent, while the constants count from the hand, hence the
        // differences: the top is 0.5 from the middle and the tip 0.65 from the top.
        var middle = new SceneObject("Middle", handle) { LocalPosition = new(0, 0, ToMiddle) };
        var top = new SceneObject("Top", middle) { LocalPosition = new(0, 0, ToTop - ToMiddle) };
        SceneObject[] joints = [handle, middle, top];
        // A rod before the eye casts no shadow, one in the world does.
        new SceneObject("Rod", shown).Add<MeshRenderer>(it => (it.Mesh, it.Joints, it.IsInFront, it.CastsShadow) = (rod, joints, isInFront, !isInFront));
        var animator = shown.Add<Animator>(it => (it.Joints, it.Machine) = (joints, bends));
        var tip = new SceneObject("_fishingRopeStartPoint", top) { LocalPosition = new(0, 0, ToTip - ToTop) };

        // The float hangs under the visual and not under the top joint, so it starts below the
        // straight rod's tip and is not carried along when the rod bends.
        var bobber = shown.Show("_bobber", floatMesh);
        bobber.LocalPosition = new(0, -0.25f, ToTip);
        var fish = bobber.Point("_parentFish", 0, 0, y: -0.05f);
        var swims = bobber.Add<QVPfVRToolFishingRodBobber>(it => it._parentFish = fish);
        return root.Add<QVPfVRToolFishingRod>(it =>
        {
            (it._showVisual, it._fishingRopeStartPoint, it._fishingRope, it._bobber) = (shown, tip, Line(root), swims);
            it._anim = shown.Add<QVAnimationVRToolFishingRod>(driver => driver._animator = animator);
            // A rod in the world gets no curves for casting and reeling; only the one before the
            // eye swings by them.
            if (!isInFront) return;
            // Back quickly, a breath, and then the whip: the line is let go just after its fastest moment.
            it._castingAngle = new(X: Curve.Through((0, 0), (0.13f, -44), (0.18f, -50), (0.32f, -54), (0.42f, -8), (0.48f, 30), (0.6f, 25), (1, 12)));
            // Each offset is 0 at both ends, so a cast leaves the rod where it was held.
            it._castingOffset = new(Y: Curve.Through((0, 0), (0.15f, 0.05f), (0.45f, 0), (1, 0)), Z: Curve.Through((0, 0), (0.15f, -0.05f), (0.32f, -0.06f), (0.48f, 0.1f), (1, 0)));
            // Starts at 12 degrees, where the casting angle ends, so the rod does not jump from
            // one to the other. Change both together.
            it._reelingAngle = new(X: Curve.Through((0, 12), (0.12f, -16), (0.3f, -8), (0.45f, -20), (0.65f, -12), (0.8f, -22), (1, -20)));
        });
    }

    /// <summary>
    /// Each corner is shared by two neighbouring joints according to its distance from the hand. At
    /// 0.3 it belongs about half to the handle and half to the middle, at 0.7 half to the middle
    /// and half to the top. At 0.45 both branches give it wholly to the middle, so there is no
    /// crease. The shaft has 21 rings so that it can bend smoothly, thinning from 0.011 to 0.003.
    /// </summary>
    static readonly Mesh rod = new MeshBuilder("Fishing rod")
        .Joint(static at => at.Z < ToMiddle ? new JointShare(Handle, Middle, Share(at.Z, 0.15f, ToMiddle)) : new(Middle, Top, Share(at.Z, ToMiddle, ToTop)))
        .Paint(Palette.Oak).Tube(9, (new(0, 0, -0.18f), 0), (new(0, 0, -0.175f), 0.02f), (new(0, 0, 0.02f), 0.021f), (new(0, 0, 0.16f), 0.015f))
        .Paint(Palette.Ink).Tube(9, (new(0, 0, -0.02f), 0.023f), (new(0, 0, 0.04f), 0.023f))
        .Paint(Palette.Cherry, gloss: 0.6f).Tube(7, [.. Enumerable.Range(0, 21).Select(static i => i / 20f).Select(static part => (new Vector3(0, 0, float.Lerp(0.15f, ToTip, part)), float.Lerp(0.011f, 0.003f, part)))])
        .Paint(Palette.Gold, gloss: 0.7f).Tube(7, (new(0, 0, 0.45f), 0.012f), (new(0, 0, 0.47f), 0.012f)).Tube(7, (new(0, 0, 0.95f), 0.009f), (new(0, 0, 0.97f), 0.009f))
        .Paint(Palette.Steel, gloss: 0.7f).Ball(0, -0.05f, 0.1f, 0.036f, 0.036f, 0.03f, 12, 8)
        .Paint(Palette.Azure, gloss: 0.6f).Ball(0.03f, -0.05f, 0.1f, 0.014f, 0.03f, 0.03f, 10, 7)
        .Paint(Palette.Ink).Tube(6, (new(0.04f, -0.05f, 0.1f), 0.005f), (new(0.07f, -0.05f, 0.13f), 0.005f)).Ball(0.078f, -0.05f, 0.135f, 0.012f, 0.012f, 0.012f, 8, 5)
        .Build(0);

    /// <summary>
    /// The second joint's part as a byte, 0 up to "from" and 255 from "to" on. At 0.6 between 0.45
    /// and 0.95 it is 0.3 of 255, cut to 76. The two bounds must differ.
    /// </summary>
    static byte Share(float at, float from, float to) => (byte)(Math.Clamp((at - from) / (to - from), 0, 1) * 255);

    /// <summary>
    /// The white lower half and the red upper half meet at height 0 with the same radius of 0.042,
    /// so no gap shows between them.
    /// </summary>
    static readonly Mesh floatMesh = new MeshBuilder("Float")
        .Paint(Palette.White, gloss: 0.6f).Lathe(0, -0.05f, 0, 14, (0, 0), (0.035f, 0.02f), (0.042f, 0.05f))
        .Paint(Palette.Cherry, gloss: 0.6f).Lathe(0, 0, 0, 14, (0.042f, 0), (0.036f, 0.03f), (0.01f, 0.05f), (0.008f, 0.11f), (0, 0.115f))
        .Build(0);

    static readonly AnimationMachine bends = BuildBends();

    /// <summary>
    /// One layer with four clips, chosen by the number in "AnimValue": 0 idle, 1 casting, 2 bite, 3
    /// reeling. Casting plays once and takes its length from the timing data, though the marks
    /// within it are fixed numbers, so a new duration calls for new marks. The others loop, and
    /// each lasts a whole multiple of the number given to Wave, such as 0.7 for 0.35, which should
    /// be kept so that the end meets the start.
    /// </summary>
    static AnimationMachine BuildBends()
    {
        var machine = new AnimationMachine();
        machine.AddLayer()
            .Play(new AnimationClip("Idle", 3, true, static (pose, time) => Bend(pose, 1.5f + 0.6f * PersonPose.Wave(time, 3)))).When("AnimValue", 0)
            // Behind the hand on the way back, and behind it again in the whip.
            .Play(new AnimationClip("Casting", QVPfVRToolFishingTimingData.Default.Rod_DurationCasting, false, static (pose, time) =>
                Bend(pose, 12 * PersonPose.Hold(time, 0, 0.12f, 0.2f, 0.36f) - 26 * PersonPose.Hold(time, 0.6f, 0.72f, 0.78f, 0.92f) + 9 * PersonPose.Hold(time, 0.86f, 0.98f, 1, 1.2f))), fade: 0.05f).When("AnimValue", 1)
            .Play(new AnimationClip("Bite", 0.7f, true, static (pose, time) => Bend(pose, 17 + 7 * PersonPose.Wave(time, 0.35f))), fade: 0.06f).When("AnimValue", 2)
            .Play(new AnimationClip("Reeling", 0.6f, true, static (pose, time) => Bend(pose, 14 + 3 * PersonPose.Wave(time, 0.3f))), fade: 0.15f).When("AnimValue", 3);
        return machine;

        // Degrees by which the tip gives way to the line.
        static void Bend(BodyPose pose, float down)
        {
            // With 10 degrees the middle turns by 7 and the top by 10. The top hangs on the
            // middle, so the bend grows towards the tip.
            pose.Turn(Middle, down * 0.7f);
            pose.Turn(Top, down);
        }
    }

    /// <summary>
    /// Unlike the rod, the net has no joints and changes its form by a mesh shape. The visual
    /// starts at the hand's casting point, while the line starts at a point nearer to the body.
    /// </summary>
    static QVPfVRToolFishingNet Net(SceneObject parent)
    {
        var root = new SceneObject("FishingNet", parent);
        var hand = root.Point("_castingStartPoint", 0.15f, 1.1f, y: -0.5f);
        var start = root.Point("_fishingRopeStartPoint", 0.3f, 0.5f, y: -0.4f);
        var shown = new SceneObject("_showVisual", root) { LocalPosition = hand.LocalPosition };
        // In the bundle that comes back.
        var places = shown.Point("_points", 0, 0, y: -0.5f);
        // Two by two in two layers gives eight places.
        places.Grid(2, 2, 0.2f, 0.2f, layers: 2, stepY: 0.18f);
        return root.Add<QVPfVRToolFishingNet>(it =>
        {
            (it._showVisual, it._castingStartPoint, it._fishingRopeStartPoint, it._fishingRope) = (shown, hand, start, Line(root));
            (it._skinnedMesh, it._points) = (shown.Show("Net", net.Value).Get<MeshRenderer>(), places.Get<QVEntityTypePointsBase>());
            // High and spinning out, low and heavy back.
            it._castingOffset = new(Y: Curve.Through((0, 0), (0.45f, 1.9f), (1, 0)));
            // The tilt comes back to 0, but the spin ends at 300 degrees.
            it._castingAngle = new(X: Curve.Through((0, 0), (0.3f, -25), (0.7f, 12), (1, 0)), Y: Curve.Through((0, 0), (1, 300)));
            it._reelingOffset = new(Y: Curve.Through((0, 0), (0.2f, -0.15f), (0.6f, 0.45f), (1, 0.7f)));
        });
    }

    /// <summary>
    /// Built when the first net is made and shared by later ones, so a scene without a net does not
    /// pay for it.
    /// </summary>
    static readonly Lazy<Mesh> net = new(static () =>
    {
        const int Spokes = 14, Rings = 5;
        const float Radius = 1.15f;
        var model = new MeshBuilder("Net").Paint(Palette.Cream);
        // One place more than there are spokes, because each ring repeats its first point at the
        // end to close.
        Span<(Vector3, float)> ring = stackalloc (Vector3, float)[Spokes + 1];
        for (int r = 1; r <= Rings; r++)
        {
            // The point at i = Spokes is a full turn on and falls onto the first one. The
            // outermost ring is thicker, as the rim of the net.
            for (int i = 0; i <= Spokes; i++) ring[i] = (At(i, (float)r / Rings), r == Rings ? 0.014f : 0.006f);
            model.Tube(4, ring);
        }
        // Spokes start a little off the centre, at 0.04, so that they do not all meet in one
        // point. Each ends in a steel weight just below the rim.
        for (int i = 0; i < Spokes; i++)
            model.Paint(Palette.Cream).Tube(4, (At(i, 0.04f), 0.006f), (At(i, 0.5f), 0.006f), (At(i, 1), 0.006f))
                .Paint(Palette.Steel, gloss: 0.6f).Ball(At(i, 1).X, At(i, 1).Y - 0.02f, At(i, 1).Z, 0.03f, 0.03f, 0.03f, 6, 4);
        // The open net is the base, and the folded shape is worked out from its corners, so it has
        // to be built first. The shape holds offsets and not places, hence the subtraction: the
        // rim corner (0, 0, 1.15) goes to (0, -0.713, 0.345), stored as (0, -0.713, -0.805).
        var open = model.Build(0);
        // Folded it hangs in a slim bundle.
        open.Shapes.Add(new MeshShape("Folded", [.. open.Corners.Select(static at =>
            new Vector3(at.X * 0.3f, at.Y - 0.62f * MathF.Sqrt(at.X * at.X + at.Z * at.Z), at.Z * 0.3f) - at)], []));
        open.Changed();
        return open;

        // A point on a shallow dome, with part running from 0 at the centre to 1 at the rim. The
        // height falls from 0.12 over 0.09 halfway to 0, and spoke 0 points along Z.
        static Vector3 At(int spoke, float part)
        {
            var (sin, cos) = MathF.SinCos(spoke * MathF.Tau / Spokes);
            return new(sin * part * Radius, 0.12f * (1 - part * part), cos * part * Radius);
        }
    });

    static readonly Material thread = new("Fishing line", MaterialKind.Flat) { Colours = { [Material.BaseColour] = new(1, 1, 1, 0.85f) } };

    /// <summary>
    /// The line hangs on the tool's root beside the visual, so the swings of the visual do not
    /// carry it along.
    /// </summary>
    static QVPfFishingRopeVisualBase Line(SceneObject root)
    {
        var line = new SceneObject("_fishingRope", root);
        line.Add<LineRibbon>(it => (it.Width, it.Material) = (0.012f, thread));
        return line.Add<QVPfFishingRopeVisualBase>();
    }
}
