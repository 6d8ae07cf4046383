/*
 * Models the pig in a MeshBuilder: trunk, head with snout, ears, legs, lids and a curled tail,
 * each bound to its joint. Build returns mesh, joint positions and eye data as an AnimalModel that
 * has passed through Grow, and AnimalTemplates turns this into the skinned animal.
 */
using System.Numerics;
using Engine;
using static Game.AnimalJoint;

namespace Game;

static class Pig
{
    const uint Skin = 0xffb4bd, Dark = 0xf08a9b;
    static readonly Vector3 trunk = new(0, 0.4f, -0.08f);
    static readonly Vector3 trunkRadii = new(0.245f, 0.235f, 0.34f);
    static readonly Vector3 head = new(0, 0.5f, 0.26f);
    static readonly Vector3 eye = new(0.105f, 0.575f, 0.4f);

    public static AnimalModel Build()
    {
        var m = new MeshBuilder("Pig").Joint(Trunk)
            .Paint(Skin).Ball(trunk.X, trunk.Y, trunk.Z, trunkRadii.X, trunkRadii.Y, trunkRadii.Z, 16, 10);
        m.Paint(0xd9a08c)
            .Patch(trunk, trunkRadii, new(0.7f, 0.6f, -0.4f), 28, 0.008f)
            .Patch(trunk, trunkRadii, new(-0.9f, 0.1f, 0.3f), 22, 0.008f);
        // There is no blended neck. The head reaches back to z 0.095 and the trunk forward to
        // 0.26, and the neck joint at 0.14 lies in that overlap, so no gap opens when the head
        // turns.
        m.Joint(Head).Paint(Skin).Ball(0, 0.53f, 0.27f, 0.185f, 0.18f, 0.175f, 14, 9);
        // The snout
        m.Paint(Dark)
            .Lying(0.49f, 12, new(0.4f, 0.085f, 0.068f), new(0.48f, 0.082f, 0.066f), new(0.497f, 0.07f, 0.055f), new(0.5f, 0, 0));
        for (int side = -1; side <= 1; side += 2)
        {
            m.Joint(Head).Paint(0xc25a70).Ball(side * 0.03f, 0.495f, 0.498f, 0.014f, 0.024f, 0.008f, 7, 4);
            m.Paint(0xff9aa8)
                .Pose(side * 0.145f, 0.5f, 0.375f, pitch: 90, yaw: side * 45).Loft(8, new(0, 0.03f, 0.022f), new(0.008f, 0, 0))
                .Pose();
            m.Joint(side < 0 ? LeftEar : RightEar)
                .Paint(Dark)
                .Pose(side * 0.12f, 0.705f, 0.27f, pitch: 28, roll: side * -24).Ball(0, 0, 0, 0.062f, 0.088f, 0.026f, 8, 6)
                .Paint(0xffc4cc).Ball(0, 0.0f, 0.014f, 0.04f, 0.064f, 0.018f, 8, 5)
                .Pose();
            for (int end = 0; end < 2; end++)
            {
                float x = side * 0.13f, z = end == 0 ? 0.12f : -0.26f;
                // The sum relies on each right leg following its left in AnimalJoint. The legs
                // start at 0.7 of their x, inside the trunk, to hide their upper ends.
                m.Joint((end == 0 ? FrontLeft : BackLeft) + (side > 0 ? 1 : 0))
                    .Paint(Skin)
                    .Tube(8, (new(x * 0.7f, 0.42f, z), 0.03f), (new(x * 0.95f, 0.34f, z), 0.08f), (new(x, 0.2f, z), 0.07f),
                        (new(x, 0.06f, z), 0.058f))
                    .Paint(0xa9606c).Lathe(x, 0, z, 8, (0, 0), (0.066f, 0), (0.066f, 0.015f), (0.062f, 0.065f), (0, 0.07f));
            }
        }
        m.Joint(Head)
            .Paint(0xb04a60)
            .Tube(4, (new(-0.06f, 0.435f, 0.43f), 0.004f), (new(-0.025f, 0.415f, 0.44f), 0.006f),
                (new(0.025f, 0.415f, 0.44f), 0.006f), (new(0.06f, 0.435f, 0.43f), 0.004f));
        // Turn 28 and size 0.031 must equal EyeTurn and EyeSize below, for lids and eyeballs are
        // made separately.
        m.Joint(Lids).Lids(0xf7a3ae, eye, 28, 0.031f, head);
        // A curl of a tail
        var curl = new (Vector3, float)[12];
        // The points climb round a circle while moving back: 11 steps of 0.85 radians make about
        // one and a half turns over 0.1 of length, and the last point is thin to give a tip.
        for (int i = 0; i < curl.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.85f);
            curl[i] = (new(0.034f * sin, 0.5f + 0.034f * cos, -0.4f - i * 0.0095f), i == 11 ? 0.004f : 0.017f);
        }
        m.Joint(Tail).Paint(Dark).Tube(6, curl);
        // The joints stand in the order of AnimalJoint, which AnimalTemplates uses as index; the
        // last one, the pivot of the lids, is the head's centre.
        return new AnimalModel
        {
            Mesh = m.Build(0.12f, 0.35f), Eye = eye, EyeSize = 0.031f, EyeTurn = 28,
            Joints = [trunk, new(0, 0.46f, 0.14f), new(-0.13f, 0.28f, 0.12f), new(0.13f, 0.28f, 0.12f),
                new(-0.13f, 0.28f, -0.26f), new(0.13f, 0.28f, -0.26f), new(0, 0.52f, -0.39f), new(-0.1f, 0.65f, 0.27f),
                new(0.1f, 0.65f, 0.27f), head],
        }.Grow();
    }
}
