/*
 * Builds the meshes that people hold: tools, a served plate, and what goes from the tray to the
 * mouth. Mouthful picks a mesh by the kind of dish and keeps it in a concurrent dictionary, and
 * IsHeldWhole compares Mouthful's answer with the one shared forkful. The tools, Plate, Sandwich
 * and Cup build a new mesh on each call, so a caller that needs one often does well to keep it.
 */
using System.Collections.Concurrent;
using Engine;

namespace Game;

/// <summary>Tools for the hands of the staff. Each is held at its origin and looks to +z.</summary>
static class PersonTools
{
    public static Mesh WateringCan() => new MeshBuilder("WateringCan")
        .Pose(0, -0.162f, 0.03f, yaw: 90).Add(Goods.WateringCan)
        .Build(0);
    /// <summary>
    /// The shop model is enlarged 2.2 times and lowered by 0.66, so that the hand at the origin
    /// meets the handle and not the foot.
    /// </summary>
    public static Mesh Shovel() => new MeshBuilder("Shovel").Pose(0, -0.66f, 0, scale: 2.2f).Add(Goods.Shovel).Build(0);

    /// <summary>
    /// The sack hangs 0.11 before the hand. Its last ring drops from 0.28 to 0.27 and narrows,
    /// which turns the rim inward around the grain. The leaf badge lies at z 0.205, where the cloth
    /// ends: 0.11 plus a half depth of about 0.095.
    /// </summary>
    public static Mesh FeedingSack() => new MeshBuilder("FeedingSack")
        .Paint(Palette.Linen)
        .Loft(12, new(-0.05f, 0, 0, 0.11f), new(-0.045f, 0.09f, 0.07f, 0.11f), new(0.02f, 0.125f, 0.095f, 0.11f),
            new(0.14f, 0.12f, 0.09f, 0.11f), new(0.23f, 0.1f, 0.07f, 0.11f), new(0.28f, 0.115f, 0.08f, 0.11f),
            new(0.27f, 0.08f, 0.05f, 0.11f))
        .Paint(Palette.Wheat).Ball(0, 0.25f, 0.11f, 0.085f, 0.03f, 0.055f, 10, 4)
        .Paint(Palette.Leaf)
        .Pose(0, 0.08f, 0.205f).Ball(0, 0, 0, 0.045f, 0.045f, 0.008f, 10, 5)
        .Pose()
        .Build(0);

    /// <summary>A plate with salad and a bun.</summary>
    public static Mesh Plate() => new MeshBuilder("Plate")
        .Paint(Palette.White, gloss: 0.4f).Lathe(0, 0, 0, 16, (0, 0), (0.07f, 0), (0.12f, 0.02f), (0.115f, 0.024f), (0.07f, 0.01f), (0, 0.01f))
        .Paint(Palette.Lettuce).Ball(0.035f, 0.02f, 0.02f, 0.04f, 0.018f, 0.04f, 8, 4, 0.3f)
        .Pose(-0.02f, 0.045f, -0.01f).Add(Sandwich())
        .Pose()
        .Build(0);

    /// <summary>What somebody lifts to his mouth of such a dish: the whole, or a forkful.</summary>
    public static Mesh Mouthful(QVMenuType.QVType dish) => mouthfuls.GetOrAdd(dish, static dish => dish switch
    {
        QVMenuType.QVType.Bread or QVMenuType.QVType.Hamburger or QVMenuType.QVType.HotDog => InHand(dish, -0.03f, 0.62f),
        QVMenuType.QVType.Juice_Apple or QVMenuType.QVType.Juice_Grape or QVMenuType.QVType.Juice_Cherry or QVMenuType.QVType.Juice_Orange =>
            InHand(dish, -0.06f, 1),
        _ => QVMenuType.IsTypeDrink(dish) ? Cup() : forkful,
    });

    /// <summary>Nothing of it stays on the tray while he holds it.</summary>
    public static bool IsHeldWhole(QVMenuType.QVType dish) => Mouthful(dish) != forkful;

    /// <summary>
    /// Dishes without a case of their own all store the same forkful, and IsHeldWhole relies on
    /// that: a forkful built for each dish would count as held whole. Two threads may both build a
    /// mesh for a new dish, but both get the one that was stored.
    /// </summary>
    static readonly ConcurrentDictionary<QVMenuType.QVType, Mesh> mouthfuls = [];

    /// <summary>
    /// A negative low sinks the dish, so that the fingers close around it and not under it.
    /// </summary>
    static Mesh InHand(QVMenuType.QVType dish, float low, float size) =>
        new MeshBuilder($"{dish} in hand").Pose(0, low, 0, scale: size).Add(Goods.MeshOf(dish)).Build(0);

    // Its handle lies in the hand, and it points at the plate, and then at the mouth.
    static readonly Mesh forkful = new MeshBuilder("Forkful")
        .Paint(Palette.Steel, gloss: 0.8f).Tube(6, (new(0.01f, 0.01f, -0.05f), 0.01f), (new(0, 0, 0.03f), 0.007f), (new(-0.02f, -0.01f, 0.09f), 0.012f))
        .Paint(Palette.Crust).Ball(-0.022f, 0, 0.1f, 0.03f, 0.024f, 0.03f, 10, 6)
        .Paint(Palette.Tomato).Ball(-0.02f, 0.02f, 0.1f, 0.016f, 0.012f, 0.016f, 8, 5)
        .Build(0);

    /// <summary>
    /// Each layer starts 1 or 2 mm below the top of the last, so no gap shows: the lower bun ends
    /// at -0.015 and the lettuce starts at -0.016. The base is at -0.035, so Plate lifts it by
    /// 0.045 to rest on the plate's floor at 0.01.
    /// </summary>
    public static Mesh Sandwich() => new MeshBuilder("Sandwich")
        .Paint(Palette.Bread).Lathe(0, -0.035f, 0, 12, (0, 0), (0.05f, 0), (0.058f, 0.012f), (0.054f, 0.02f))
        .Paint(Palette.Lettuce).Lathe(0, -0.016f, 0, 12, (0.05f, 0), (0.066f, 0.005f), (0.05f, 0.011f))
        .Paint(Palette.Tomato).Lathe(0, -0.007f, 0, 12, (0.05f, 0), (0.06f, 0.005f), (0.05f, 0.01f))
        .Paint(Palette.Bread, gloss: 0.2f).Lathe(0, 0.002f, 0, 12, (0.055f, 0), (0.06f, 0.012f), (0.045f, 0.038f), (0, 0.048f))
        .Build(0);

    /// <summary>
    /// The origin is about half way up, where the hand grips. The straw starts at 0.05, under the
    /// lid, and bends to -z, back to the one who drinks.
    /// </summary>
    public static Mesh Cup() => new MeshBuilder("Cup")
        .Paint(Palette.Coral).Lathe(0, -0.06f, 0, 12, (0, 0), (0.034f, 0), (0.044f, 0.115f))
        .Paint(Palette.White).Lathe(0, 0.053f, 0, 12, (0.044f, 0), (0.048f, 0.002f), (0.048f, 0.012f), (0, 0.016f))
        .Paint(Palette.Azure).Tube(5, (new(0.008f, 0.05f, 0), 0.006f), (new(0.012f, 0.115f, 0), 0.006f), (new(0.012f, 0.13f, -0.025f), 0.006f))
        .Build(0);
}
