/*
 * Models the cow in a MeshBuilder, part by part, each bound to the joint that moves it. Build
 * draws the udder last, bakes the mesh and then adds a "Milked" shape that shrinks just those
 * final corners. Mesh, joints and eye data leave as an AnimalModel through Grow; AnimalTemplates
 * holds the result in a Lazy and gives the mesh to the cow's renderer.
 */
using System.Numerics;
using Engine;
using static Game.AnimalJoint;

namespace Game;

static class Cow
{
    const float Hip = 0.46f;
    static readonly Vector3 trunk = new(0, 0.66f, -0.1f);
    /// <summary>
    /// Ball and Patch both take these radii, so the dark patches follow the trunk when its size
    /// changes.
    /// </summary>
    static readonly Vector3 trunkRadii = new(0.285f, 0.275f, 0.45f);
    static readonly Vector3 head = new(0, 0.9f, 0.46f);
    static readonly Vector3 eye = new(0.135f, 0.965f, 0.605f);

    public static AnimalModel Build()
    {
        var m = new MeshBuilder("Cow").Joint(Trunk).Paint(Palette.White)
            .Ball(trunk.X, trunk.Y, trunk.Z, trunkRadii.X, trunkRadii.Y, trunkRadii.Z, 16, 10);
        // Each patch is given by a direction from the trunk's centre and a width, not by a point
        // on the hide.
        m.Paint(Palette.Ink)
            .Patch(trunk, trunkRadii, new(0.8f, 0.55f, 0.25f), 36)
            .Patch(trunk, trunkRadii, new(-0.7f, 0.6f, -0.45f), 40)
            .Patch(trunk, trunkRadii, new(0.7f, 0.1f, -0.75f), 24)
            .Patch(trunk, trunkRadii, new(-0.9f, 0.0f, 0.55f), 26);
        // Neck
        m.Joint(at => new(Trunk, Head, (byte)(Math.Clamp((at.Z - 0.2f) / 0.2f, 0, 1) * 255)))
            .Paint(Palette.White).Tube(10, (new(0, 0.7f, 0.16f), 0.17f), (new(0, 0.79f, 0.32f), 0.15f), (new(0, 0.88f, 0.46f), 0.14f));
        m.Paint(Palette.Coral)
            .Pose(0, 0.79f, 0.325f, pitch: 48).Ring(0, 0, 0, 0.158f, 0.018f, 14, 5)
            .Pose()
            .Paint(Palette.Gold, gloss: 0.7f).Ball(0, 0.625f, 0.4f, 0.045f, 0.05f, 0.045f, 9, 6);

        m.Joint(Head).Paint(Palette.White).Ball(head.X, head.Y + 0.04f, head.Z + 0.03f, 0.175f, 0.18f, 0.17f, 14, 9);
        // Centre and radii repeat those of the head's ball above (0.9 + 0.04 and 0.46 + 0.03);
        // change both together, or the patch leaves the skin.
        m.Paint(Palette.Ink).Patch(new(0, 0.94f, 0.49f), new(0.175f, 0.18f, 0.17f), new(-0.75f, 0.45f, 0.5f), 38, 0.008f);
        m.Paint(Palette.Rose).Ball(0, 0.85f, 0.64f, 0.145f, 0.105f, 0.105f, 12, 7);
        for (int side = -1; side <= 1; side += 2)
        {
            m.Joint(Head).Paint(0xc9787c).Ball(side * 0.055f, 0.885f, 0.732f, 0.02f, 0.026f, 0.014f, 7, 4);
            m.Paint(Palette.Linen)
                .Tube(6, (new(side * 0.09f, 1.08f, 0.44f), 0.032f), (new(side * 0.135f, 1.15f, 0.44f), 0.025f),
                    (new(side * 0.13f, 1.21f, 0.45f), 0.004f));
            m.Joint(side < 0 ? LeftEar : RightEar)
                .Paint(side < 0 ? Palette.Ink : Palette.White)
                .Pose(side * 0.235f, 1.02f, 0.43f, roll: side * -14).Ball(0, 0, 0, 0.1f, 0.05f, 0.03f, 9, 5)
                .Paint(Palette.Rose).Ball(side * 0.01f, -0.004f, 0.016f, 0.07f, 0.032f, 0.02f, 8, 4)
                .Pose();
            for (int end = 0; end < 2; end++)
            {
                float x = side * 0.16f, z = end == 0 ? 0.17f : -0.36f;
                // Adding 1 turns a left leg into its right one, so each right joint must directly
                // follow its left in AnimalJoint: side 1 and end 1 give BackRight. The x and z
                // above equal those of the leg joints below, which keeps each hip over its leg.
                m.Joint((end == 0 ? FrontLeft : BackLeft) + (side > 0 ? 1 : 0))
                    .Paint(Palette.White)
                    .Tube(9, (new(x * 0.7f, 0.68f, z), 0.04f), (new(x * 0.95f, 0.58f, z), 0.1f), (new(x, 0.36f, z), 0.088f),
                        (new(x, 0.1f, z), 0.074f))
                    .Paint(Palette.Cocoa).Lathe(x, 0, z, 9, (0, 0), (0.088f, 0), (0.088f, 0.02f), (0.08f, 0.1f), (0, 0.11f));
            }
        }
        // A smile and a tuft of hair.
        m.Joint(Head)
            .Paint(0xa85a60)
            .Tube(4, (new(-0.06f, 0.815f, 0.72f), 0.005f), (new(-0.03f, 0.796f, 0.735f), 0.007f),
                (new(0.03f, 0.796f, 0.735f), 0.007f), (new(0.06f, 0.815f, 0.72f), 0.005f));
        m.Paint(Palette.Ink).Ball(0, 1.11f, 0.5f, 0.07f, 0.045f, 0.06f, 8, 5);
        m.Joint(Lids).Lids(0xe6dcd2, eye, 30, 0.042f, head);
        m.Joint(Tail)
            .Paint(Palette.White).Tube(6, (new(0, 0.82f, -0.5f), 0.028f), (new(0, 0.74f, -0.57f), 0.022f), (new(0, 0.5f, -0.585f), 0.018f))
            .Paint(Palette.Ink).Ball(0, 0.44f, -0.585f, 0.045f, 0.085f, 0.045f, 8, 5);

        // From this corner on all belongs to the udder. Whatever is drawn after it and before
        // Build would shrink with it when she is milked.
        int udder = m.CornerCount;
        m.Joint(Trunk).Paint(Palette.Rose).Ball(0, 0.43f, -0.22f, 0.125f, 0.09f, 0.13f, 11, 6);
        for (int i = 0; i < 4; i++)
            m.Paint(Palette.Candy).Ball(i % 2 == 0 ? -0.05f : 0.05f, 0.345f, i < 2 ? -0.17f : -0.27f, 0.02f, 0.035f, 0.02f, 6, 4);
        var mesh = m.Build(0.12f, 0.5f);

        // Milked: the udder is small and soft.
        var moves = new Vector3[mesh.Corners.Count];
        // The shape holds offsets, not positions. Towards this point at the udder's top, width and
        // depth shrink to 70 % and height to 65 %: a corner at y 0.345 moves by (0.345 - 0.5) *
        // -0.35, about 0.054 upwards. Corners before the udder keep a zero offset.
        var root = new Vector3(0, 0.5f, -0.22f);
        for (int i = udder; i < moves.Length; i++) moves[i] = (mesh.Corners[i] - root) * new Vector3(-0.3f, -0.35f, -0.3f);
        mesh.Shapes.Add(new MeshShape("Milked", moves, []));
        return new AnimalModel
        {
            Mesh = mesh, Eye = eye, EyeSize = 0.042f, EyeTurn = 30,
            Joints = [trunk, new(0, 0.8f, 0.3f), new(-0.16f, Hip, 0.17f), new(0.16f, Hip, 0.17f), new(-0.16f, Hip, -0.36f),
                new(0.16f, Hip, -0.36f), new(0, 0.82f, -0.5f), new(-0.15f, 1.03f, 0.43f), new(0.15f, 1.03f, 0.43f), head],
        }.Grow();
    }
}
