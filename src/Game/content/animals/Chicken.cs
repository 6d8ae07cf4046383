/*
 * Models the chicken from balls, lofts and tubes in a single MeshBuilder, where joint, paint and
 * pose hold until the next call changes them. Build packs the mesh, the joint positions and the
 * eye data into an AnimalModel and returns what Grow makes of it. AnimalTemplates keeps that in a
 * Lazy and subtracts each parent's position from its joints, so the positions here are measured
 * from the animal's own origin.
 */
using System.Numerics;
using Engine;
using static Game.AnimalJoint;

namespace Game;

static class Chicken
{
    static readonly Vector3 trunk = new(0, 0.25f, -0.01f), head = new(0, 0.42f, 0.1f), eye = new(0.064f, 0.445f, 0.15f);

    /// <summary>Feathers take a tint: a chick is yellow.</summary>
    public static AnimalModel Build()
    {
        var m = new MeshBuilder("Chicken").Joint(Trunk).Paint(Palette.White, tint: 1)
            .Lying(0.25f, 14, new(-0.2f, 0, 0, -0.06f), new(-0.185f, 0.04f, 0.045f, -0.055f), new(-0.1f, 0.115f, 0.1f, -0.015f),
                new(0, 0.145f, 0.128f, 0.005f), new(0.08f, 0.125f, 0.12f), new(0.14f, 0.075f, 0.08f, -0.02f), new(0.165f, 0, 0, -0.03f));
        // The neck bends softly: the weight of Head rises from 0 at height 0.3 to 255 at 0.38, so
        // a corner at 0.34 follows both joints about equally.
        m.Joint(at => new(Trunk, Head, (byte)(Math.Clamp((at.Y - 0.3f) / 0.08f, 0, 1) * 255)))
            .Loft(12, new(0.24f, 0.11f, 0.1f, 0.05f), new(0.32f, 0.095f, 0.088f, 0.075f), new(0.39f, 0.082f, 0.08f, 0.09f),
                new(0.45f, 0.079f, 0.078f, 0.095f), new(0.495f, 0.05f, 0.052f, 0.095f), new(0.51f, 0, 0, 0.095f));
        for (int i = 0; i < 5; i++)
            m.Joint(Tail)
                .Paint(i % 2 == 0 ? Palette.White : Palette.Cream, tint: 1)
                .Pose((i - 2) * 0.022f, 0.345f - MathF.Abs(i - 2) * 0.016f, -0.185f, pitch: -38, roll: (2 - i) * 11)
                .Ball(0, 0.02f, 0, 0.028f, 0.085f, 0.022f, 7, 5)
                .Pose();
        // Comb and wattle must be drawn together between the two readings of CornerCount, because
        // Late names them as a single run of corners.
        int comb = m.CornerCount;
        m.Joint(Head).Paint(Palette.Cherry);
        for (int i = 0; i < 3; i++) m.Ball(0, 0.52f + (i == 1 ? 0.014f : 0), 0.062f + i * 0.034f, 0.016f, 0.032f, 0.021f, 7, 5);
        m.Ball(0, 0.375f, 0.173f, 0.018f, 0.03f, 0.013f, 7, 5);
        var late = comb..m.CornerCount;
        m.Paint(Palette.Orange)
            .Pose(0, 0.428f, 0.165f, pitch: 96).Loft(8, new(0, 0.026f, 0.02f), new(0.03f, 0.016f, 0.012f), new(0.052f, 0, 0))
            .Pose();
        // Turn 42 and size 0.0165 return below as EyeTurn and EyeSize; the pairs must agree, or
        // the lids miss the eyeballs.
        m.Joint(Lids).Lids(Palette.Linen, eye, 42, 0.0165f, head);
        for (int side = -1; side <= 1; side += 2)
        {
            // The wings use the ear joints, and HasWings makes AnimalTemplates hang these on the
            // trunk instead of the head.
            m.Joint(side < 0 ? LeftEar : RightEar)
                .Paint(Palette.Cream, tint: 1)
                .Pose(side * 0.135f, 0.262f, -0.02f, pitch: 12, roll: side * 10).Ball(0, 0, 0, 0.026f, 0.068f, 0.105f, 9, 6)
                .Ball(-side * 0.004f, -0.012f, -0.075f, 0.018f, 0.036f, 0.06f, 7, 4)
                .Pose();
            float x = side * 0.052f;
            m.Joint(side < 0 ? FrontLeft : FrontRight)
                .Paint(Palette.Orange).Tube(6, (new(x, 0.16f, 0), 0.016f), (new(x, 0.02f, 0), 0.012f));
            for (int toe = -1; toe <= 1; toe++)
                m.Tube(5, (new(x, 0.014f, -0.01f), 0.012f), (new(x + toe * 0.026f, 0.01f, 0.052f), 0.009f));
            m.Tube(5, (new(x, 0.014f, 0), 0.011f), (new(x, 0.01f, -0.035f), 0.008f));
        }
        return new AnimalModel
        {
            Mesh = m.Build(0.1f, 0.2f), Eye = eye, EyeSize = 0.0165f, EyeTurn = 42, HasWings = true, Late = late,
            Joints = [trunk, new(0, 0.33f, 0.075f), new(-0.052f, 0.17f, 0), new(0.052f, 0.17f, 0), new(0, 0.17f, 0),
                new(0, 0.17f, 0), new(0, 0.3f, -0.15f), new(-0.12f, 0.3f, 0.02f), new(0.12f, 0.3f, 0.02f), head],
        }.Grow();
    }
}
