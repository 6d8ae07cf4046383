/*
 * Places a camera, a ground and a few simple meshes, and one bar that bends. Show gives each still
 * shape its own object and renderer. The bar has two joints instead, and a tween swings the lower
 * one, which shows whether the skin follows its joints. Other galleries call Build to get this as
 * their backdrop.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A few plain shapes in the sun: shows at a glance whether light, shadow and joints are right.</summary>
static class ShapeGallery
{
    public const string Scene = "gallery_shapes";

    public static void Build()
    {
        new SceneObject("Camera") { Position = new(0, 1.8f, -9), LocalEuler = new(5, 0, 0) }.Add<Camera>();
        Show("Ground", new MeshBuilder("Ground").Paint(0x88cb5d).Box(0, -0.4f, 0, 60, 0.4f, 60, 0).Build(0), default);
        Show("Crate", new MeshBuilder("Crate").Paint(0xc98a55).Box(0, 0, 0, 1, 1, 1, 0.08f, 2).Build(), new(-3, 0, 0));
        Show("Ball", new MeshBuilder("Ball")
            .Paint(0xf2604c, gloss: 0.5f).Ball(0, 0.6f, 0, 0.6f, 0.6f, 0.6f, 24, 14)
            .Build(), new(-1.2f, 0, 0));
        Show("Tree", new MeshBuilder("Tree")
            .Paint(0x9a6238).Cylinder(0, 0, 0, 0.16f, 1.5f, 8, 0.1f)
            .Paint(Palette.Leaf, sway: 0.7f).Ball(0, 2.2f, 0, 1, 0.95f, 1, 14, 9, 0.12f)
            .Build(0.35f, 2.4f), new(3.5f, 0, 2));
        Show("Lamp", new MeshBuilder("Lamp")
            .Paint(0x4c6272).Cylinder(0, 0, 0, 0.06f, 3, 8)
            .Paint(0xfff2b8, glow: 1).Ball(0, 3.1f, 0, 0.2f, 0.2f, 0.2f)
            .Build(0), new(1.2f, 0, 1));

        var arm = new SceneObject("Arm") { Position = new(0.6f, 0, -1) };
        var upper = new SceneObject("Upper", arm);
        // The second joint sits at height 1, the middle of the bar, so the bend happens there.
        var lower = new SceneObject("Lower", upper) { LocalPosition = new(0, 1, 0) };
        var bar = new MeshBuilder("Bar").Paint(0x4fb7e8);
        // Eight pieces of 0.25 make a bar 2 high. The share of the second joint is 0 for pieces 0
        // to 2, then about 0.17, 0.5 and 0.83, and 1 for the last two, which spreads the bend over
        // three pieces.
        for (int i = 0; i < 8; i++) bar.Joint(0, 1, Math.Clamp((i - 2.5f) / 3, 0, 1)).Cylinder(0, i * 0.25f, 0, 0.2f, 0.25f, 14);
        // The order here gives the joints their numbers: upper is 0 and lower is 1, as used for
        // the pieces above.
        arm.Add<MeshRenderer>(renderer => (renderer.Mesh, renderer.Joints) = (bar.Build(0), [upper, lower]));
        lower.SpinTo(new(0, 0, -80), 1).With(Ease.InOutSine).Repeat(-1, swing: true);
    }

    static void Show(string name, Mesh mesh, Vector3 place) =>
        new SceneObject(name) { Position = place }.Add<MeshRenderer>(renderer => renderer.Mesh = mesh);
}
