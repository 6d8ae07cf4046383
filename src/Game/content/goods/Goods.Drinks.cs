/*
 * Builds drinks from turned profiles stacked round one axis, with the colours given by the caller.
 * Juice returns a finished mesh; its straw is a white tube with slightly thicker pieces laid over
 * it as stripes, since equal radii would fight for the same surface. Cup returns the open builder
 * instead, so that Latte can lay its heart flat at 0.8, just above the coffee, before calling
 * Done.
 */
using Engine;

namespace Game;

public static partial class Goods
{
    // A tall glass with a slice on its rim and a striped straw.
    static Mesh Juice(string name, uint juice, uint straw, uint fruit) => Small(name)
        .Paint(juice, gloss: 0.9f).Lathe(0, 0, 0, 16, (0, 0), (0.4f, 0), (0.44f, 0.06f), (0.54f, 1.3f))
        .Paint(Palette.White, gloss: 1).Lathe(0, 0, 0, 16, (0.38f, 0), (0.43f, 0.02f), (0.45f, 0.14f))
        .Lathe(0, 1.28f, 0, 16, (0.54f, 0), (0.57f, 0.04f), (0.57f, 0.14f), (0.52f, 0.14f), (0.5f, 0.06f))
        .Paint(juice, gloss: 0.9f).Lathe(0, 1.32f, 0, 16, (0.52f, 0), (0, 0.02f))
        .Paint(Palette.White)
        .Tube(7, (new(-0.1f, 0.9f, 0), 0.07f), (new(-0.22f, 1.95f, 0), 0.07f), (new(-0.24f, 2.0f, 0), 0.07f), (new(-0.5f, 2.2f, 0), 0.07f))
        .Paint(straw).Tube(7, (new(-0.16f, 1.5f, 0), 0.075f), (new(-0.185f, 1.68f, 0), 0.075f))
        .Tube(7, (new(-0.24f, 2.01f, 0), 0.077f), (new(-0.38f, 2.11f, 0), 0.077f))
        .Paint(fruit, gloss: 0.5f).Ball(0.48f, 1.5f, -0.12f, 0.27f, 0.27f, 0.2f, 12, 8)
        .Paint(Palette.Leaf).Blade(new(0.48f, 1.74f, -0.12f), new(0.8f, 1.95f, -0.14f), 0.2f, 0.08f)
        .Done(0.06f);

    /// <summary>
    /// The caller must finish the builder with Done. The cup starts at 0.08, a little below the
    /// saucer's middle at 0.1, so no gap shows. The drink's edge, 0.56 wide at height 0.78, is
    /// hidden by the white lip, which reaches down to 0.76 at radius 0.54.
    /// </summary>
    static MeshBuilder Cup(string name, uint paint, uint drink) => Small(name)
        .Paint(Palette.White, gloss: 0.5f).Lathe(0, 0, 0, 22, (0, 0), (0.4f, 0), (0.86f, 0.12f), (0.86f, 0.17f), (0.4f, 0.1f))
        .Paint(paint, gloss: 0.6f).Lathe(0, 0.08f, 0, 18, (0.3f, 0), (0.4f, 0.04f), (0.56f, 0.3f), (0.6f, 0.76f))
        .Tube(8, (new(0.52f, 0.68f, 0), 0.07f), (new(0.82f, 0.7f, 0), 0.07f), (new(0.9f, 0.48f, 0), 0.07f),
            (new(0.76f, 0.3f, 0), 0.07f), (new(0.5f, 0.3f, 0), 0.07f))
        .Paint(Palette.White, gloss: 0.6f).Lathe(0, 0.82f, 0, 18, (0.59f, 0), (0.62f, 0.04f), (0.56f, 0.07f), (0.54f, -0.06f))
        .Paint(drink, gloss: 0.5f).Lathe(0, 0.78f, 0, 18, (0.56f, 0), (0, 0.01f));

    // Milk foam with a heart in it.
    static Mesh Latte() => Cup("Latte", Palette.Coral, 0xc58a58).Pose(0, 0.8f, 0.02f, pitch: 90)
        .Paint(Palette.Cream)
        .Board(0, 0, 0, 0.04f, 0.01f, (0, -0.34f), (-0.32f, 0.02f), (-0.34f, 0.2f), (-0.18f, 0.3f), (0, 0.18f), (0.18f, 0.3f),
            (0.34f, 0.2f), (0.32f, 0.02f))
        .Done();
}
