/*
 * Builds the food and drink of the menu, with Dish choosing the recipe for a type. Plate and Bowl
 * start a model and hand back the open builder; helpers such as Cream, Chunks or Drumstick add to
 * it and return it for chaining, and Done turns it into a mesh at the end. The helpers for soup
 * use fixed heights that fit the surface in Bowl, so a change of its level must be carried into
 * them. Those that move the pose set it back before they return, because the next one draws in
 * whatever pose it finds.
 */
using Engine;
using static Game.QVMenuType;

namespace Game;

public static partial class Goods
{
    /// <summary>
    /// Nothing is kept here: each call builds the model anew. A type without a recipe gives null,
    /// which the caller has to expect.
    /// </summary>
    static Mesh? Dish(QVType type) => type switch
    {
        QVType.Bread => Loaf("Bread", Palette.Bread, Palette.Dough, cuts: 3),
        QVType.CornBread => CornBread(),
        QVType.Pancake => Pancakes(),
        QVType.FrenchToast => FrenchToast(),
        QVType.TomatoSoup => Bowl("Tomato soup", Palette.Coral, 0xf04a38).Basil(0, 0.74f, 0).Cream().Done(),
        QVType.PorkAndCarrotSoup => Bowl("Pork and carrot soup", Palette.Azure, 0xd9873f)
            .Chunks(Palette.Orange, Palette.Ham)
            .Done(),
        QVType.MushroomSoup => Bowl("Mushroom soup", Palette.Oak, 0xe8cfa4).SlicedMushrooms(0.68f).Done(),
        QVType.ChickenSoup => Bowl("Chicken soup", Palette.Sun, 0xf6c650).Drumstick().Done(),
        QVType.FriedEgg => FriedEgg(),
        QVType.MushroomSalad => Salad(),
        QVType.Spaghetti => Spaghetti(),
        QVType.MacaroniCheese => Macaroni(),
        QVType.Hamburger => Hamburger(),
        QVType.Pizza => Pizza(),
        QVType.Omelet => Omelet(),
        QVType.HotDog => HotDog(),
        QVType.ChickenSteak => ChickenSteak(),
        QVType.BeafSteak => BeefSteak(),
        QVType.FishSteak => FishSteak(),
        QVType.FishAndChips => FishAndChips(),
        QVType.ChickenNuggets => Nuggets(),
        QVType.FrenchFries => Fries(),
        QVType.Juice_Apple => Juice("Apple juice", 0xb9e04c, Palette.Grass, Palette.Cherry),
        QVType.Juice_Grape => Juice("Grape juice", Palette.Plum, Palette.Lilac, Palette.Grape),
        QVType.Juice_Cherry => Juice("Cherry juice", Palette.Berry, Palette.Candy, Palette.Berry),
        QVType.Juice_Orange => Juice("Orange juice", Palette.Orange, Palette.Honey, Palette.Orange),
        QVType.Coffee_Coffee => Cup("Coffee", Palette.Teal, Palette.Coffee).Done(),
        QVType.Coffee_Latte => Latte(),
        _ => null,
    };

    // What dishes lie on: a white plate with a coloured rim; food begins at 0.14.
    static MeshBuilder Plate(string name, uint rim = Palette.Teal, float radius = 1.16f) => Small(name)
        .Paint(Palette.White, gloss: 0.5f)
        .Lathe(0, 0, 0, 24, (0, 0), (radius * 0.6f, 0), (radius * 0.96f, 0.14f), (radius * 0.97f, 0.19f), (radius * 0.7f, 0.13f), (0, 0.12f))
        .Paint(rim, gloss: 0.5f).Lathe(0, 0, 0, 24, (radius * 0.955f, 0.13f), (radius, 0.17f), (radius, 0.2f), (radius * 0.93f, 0.19f));

    // A full bowl; the soup stands at 0.68.
    static MeshBuilder Bowl(string name, uint outside, uint soup) => Small(name)
        .Paint(outside, gloss: 0.5f).Lathe(0, 0, 0, 22, (0, 0), (0.5f, 0), (0.52f, 0.1f), (0.9f, 0.34f), (1.1f, 0.78f))
        .Paint(Palette.White, gloss: 0.5f).Lathe(0, 0, 0, 22, (1.09f, 0.76f), (1.12f, 0.82f), (1.06f, 0.86f), (1.0f, 0.82f), (0.9f, 0.6f))
        .Paint(soup, gloss: 0.5f).Lathe(0, 0.6f, 0, 22, (0.97f, 0), (0.6f, 0.09f), (0, 0.1f));

    /// <summary>
    /// The three leaves share one root, so a single point places the whole tuft. It is drawn in the
    /// current pose; a tilt left over from an earlier step would tilt it too.
    /// </summary>
    static MeshBuilder Basil(this MeshBuilder model, float x, float y, float z) => model
        .Paint(Palette.Leaf)
        .Blade(new(x, y, z), new(x + 0.42f, y + 0.12f, z - 0.12f), 0.28f, 0.12f)
        .Blade(new(x, y, z), new(x - 0.3f, y + 0.14f, z - 0.26f), 0.26f, 0.12f)
        .Blade(new(x, y, z), new(x - 0.1f, y + 0.14f, z + 0.36f), 0.26f, 0.12f);

    /// <summary>
    /// Both ends have radius 0, so the swirl tapers out. Its points lie between 0.67 and 0.7, at
    /// the surface of the soup, and the thickness of the tube lifts it into view.
    /// </summary>
    static MeshBuilder Cream(this MeshBuilder model) => model
        .Paint(Palette.Cream)
        .Tube(6, (new(0.62f, 0.67f, -0.1f), 0), (new(0.5f, 0.69f, -0.42f), 0.05f), (new(0.1f, 0.7f, -0.62f), 0.06f),
            (new(-0.36f, 0.69f, -0.52f), 0.06f), (new(-0.6f, 0.68f, -0.1f), 0.05f), (new(-0.48f, 0.68f, 0.3f), 0));

    /// <summary>
    /// Spreads nine pieces over the soup, five round ones in the first colour and four blocks in
    /// the second, and strews green bits on top.
    /// </summary>
    static MeshBuilder Chunks(this MeshBuilder model, uint first, uint second)
    {
        for (int i = 0; i < 9; i++)
        {
            // Turning by the golden angle while the reach grows keeps the pieces apart without a
            // table of places. The reach runs from 0.2 to 0.2 + 8 * 0.062 = 0.696, so even the
            // last piece, 0.19 in radius, stays within the soup's 0.97.
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
            float reach = 0.2f + i * 0.062f;
            // Each Pose replaces the one before. The pieces start at 0.6, under the surface, and
            // are 0.2 or 0.24 high, so only their tops show.
            model.Pose(sin * reach, 0.6f, cos * reach, yaw: i * 50, pitch: 14);
            if (i % 2 == 0)
                model.Paint(first, gloss: 0.3f).Can(0, 0, 0, 0.19f, 0.2f, 0.05f, 9);
            else model.Paint(second, gloss: 0.3f).Box(0, 0, 0, 0.32f, 0.24f, 0.26f, 0.07f);
        }
        return model
            .Paint(Palette.Leaf)
            .Pose(0, 0.8f, 0).Box(0.1f, 0, 0.1f, 0.1f, 0.04f, 0.1f, 0).Box(-0.34f, -0.05f, 0.16f, 0.1f, 0.04f, 0.1f, 0)
            .Box(0.3f, -0.04f, -0.3f, 0.1f, 0.04f, 0.1f, 0).Pose();
    }

    // Slices lying flat, with their stems.
    static MeshBuilder SlicedMushrooms(this MeshBuilder model, float height)
    {
        // Each slice is tipped by 78 degrees, not quite flat, so one edge stands a little higher.
        // The cream board is thicker than the brown one round it, 0.16 against 0.12, or it would
        // be hidden inside.
        ReadOnlySpan<(float X, float Z, float Turn)> slices = [(-0.36f, -0.3f, 20), (0.34f, -0.34f, -35), (0.02f, 0.3f, 80)];
        foreach (var (x, z, turn) in slices)
            model.Pose(x, height, z, pitch: 78, yaw: turn)
                .Paint(Palette.Crust)
                .Board(0, 0, 0, 0.12f, 0.03f, (-0.34f, 0), (-0.3f, 0.2f), (-0.12f, 0.34f), (0.12f, 0.34f), (0.3f, 0.2f), (0.34f, 0))
                .Paint(Palette.Cream)
                .Board(0, 0, 0, 0.16f, 0.03f, (-0.27f, 0.03f), (-0.1f, 0.26f), (0.1f, 0.26f), (0.27f, 0.03f), (0.09f, 0.0f),
                    (0.1f, -0.26f), (-0.1f, -0.26f), (-0.09f, 0.0f));
        // The pose is reset first, or the leaves would lie in the frame of the last slice.
        return model.Pose().Basil(0.1f, height + 0.04f, -0.02f);
    }

    /// <summary>
    /// Meat and bone share a tilted pose in which the meat ends at 0.52 and the bone starts at
    /// 0.45, so they overlap without a gap. A second, level pose then sets the carrots and greens
    /// at the surface.
    /// </summary>
    static MeshBuilder Drumstick(this MeshBuilder model) => model
        .Pose(-0.15f, 0.72f, 0, roll: -64, yaw: -18)
        .Paint(0xd98a45, gloss: 0.4f)
        .Lathe(0, -0.4f, 0, 12, (0, 0), (0.24f, 0.05f), (0.36f, 0.28f), (0.3f, 0.58f), (0.13f, 0.9f), (0, 0.92f))
        .Paint(Palette.Cream).Cylinder(0, 0.45f, 0, 0.08f, 0.4f, 8)
        .Ball(-0.07f, 0.86f, 0, 0.11f, 0.1f, 0.1f, 8, 5)
        .Ball(0.08f, 0.86f, 0, 0.11f, 0.1f, 0.1f, 8, 5)
        .Pose(0, 0.7f, 0)
        .Paint(Palette.Orange).Can(-0.4f, -0.06f, 0.44f, 0.17f, 0.12f, 0.04f, 9)
        .Can(0.42f, -0.06f, -0.46f, 0.17f, 0.12f, 0.04f, 9)
        .Paint(Palette.Leaf).Ball(-0.5f, 0, -0.34f, 0.1f, 0.05f, 0.1f, 6, 4).Ball(0.5f, 0, 0.35f, 0.1f, 0.05f, 0.1f, 6, 4).Pose();

    static Mesh Loaf(string name, uint crust, uint inside, int cuts)
    {
        var model = Small(name)
            .Paint(crust, gloss: 0.25f).Ball(0, 0.34f, 0, 1.25f, 0.5f, 0.62f, 18, 10)
            .Paint(Palette.Crust).Ball(0, 0.18f, 0, 1.18f, 0.3f, 0.6f, 16, 6);
        for (int i = 0; i < cuts; i++)
        {
            // Cuts are spread evenly round the middle and sink with the curve of the crust. Three
            // cuts give x = -0.62, 0 and 0.62 with tops at about 0.74, 0.8 and 0.74; five would
            // put the outer ones at 1.24, the very end of the loaf. With no cuts the loaf stays
            // plain.
            float x = (i - (cuts - 1) / 2f) * 0.62f, top = 0.8f - x * x * 0.16f;
            model.Paint(inside)
                .Tube(6, (new(x - 0.2f, top - 0.12f, -0.36f), 0), (new(x - 0.08f, top, -0.14f), 0.1f),
                    (new(x + 0.08f, top, 0.14f), 0.1f), (new(x + 0.2f, top - 0.12f, 0.36f), 0));
        }
        return model.Done(0.1f);
    }
}
