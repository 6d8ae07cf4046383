/*
 * Builds the meshes of processed food, feed and fertilizer. FindMesh calls Processed, Feed or
 * Fertilizer by category, these pick the builder, and the result, null included, stays in its
 * dictionary. A builder starts with Small, counts in decimetres and must end in Done, which scales
 * the model to metres. A chain alters one MeshBuilder, so a paint or pose holds for the pieces
 * after it until the next one, and the order of calls matters. Sack serves flour and feed alike,
 * and the animal faces are drawn into whatever pose their caller has set.
 */
using Engine;

namespace Game;

public static partial class Goods
{
    /// <summary>
    /// A type without an arm gives null, which FindMesh passes on and MeshOf turns into an
    /// exception, so a new processed type needs its builder here.
    /// </summary>
    static Mesh? Processed(QVFarmProcessedType.QVType type) => type switch
    {
        QVFarmProcessedType.QVType.Flour => Flour(),
        QVFarmProcessedType.QVType.Cheese => CheeseWedge(),
        QVFarmProcessedType.QVType.Sausage => Sausages(),
        QVFarmProcessedType.QVType.CoffeeBean => CoffeeBeans(),
        _ => null,
    };

    /// <summary>
    /// The sacks differ in name, two colours and the face, which is handed over as a method and
    /// drawn by FeedSack.
    /// </summary>
    static Mesh? Feed(QVFeedType.QVType type) => type switch
    {
        QVFeedType.QVType.Water => WaterDrop(),
        QVFeedType.QVType.FeedChicken => FeedSack("Chicken feed", Palette.Sun, Palette.Cherry, Chicken),
        QVFeedType.QVType.FeedPig => FeedSack("Pig feed", Palette.Candy, Palette.Berry, Pig),
        QVFeedType.QVType.FeedCow => FeedSack("Cow feed", Palette.Grass, Palette.Pine, Cow),
        _ => null,
    };

    static Mesh? Fertilizer(QVFertilizerType.QVType type) => type switch
    {
        QVFertilizerType.QVType.SpecialFertilizer => GrowthBottle(),
        QVFertilizerType.QVType.SpecialFeed => GrowthBiscuit(),
        _ => null,
    };

    // A full cloth sack, tied at its neck; its front lies at z -0.56.
    static MeshBuilder Sack(string name, uint cloth, uint ribbon) => Small(name)
        .Paint(cloth)
        .Lathe(0, 0, 0, 16, (0, 0), (0.5f, 0), (0.66f, 0.12f), (0.7f, 0.5f), (0.6f, 0.96f), (0.34f, 1.2f), (0.2f, 1.3f),
            (0.22f, 1.36f), (0.42f, 1.56f), (0.3f, 1.55f), (0, 1.46f))
        .Paint(ribbon).Ring(0, 1.25f, 0, 0.23f, 0.06f, 12, 5);

    /// <summary>
    /// The ear of wheat is posed at z -0.64, ahead of the sack's front at -0.56, so that stalk and
    /// grains are not sunk in the cloth. The pose tilts the whole ear by -6 degrees, and its pieces
    /// are placed relative to it.
    /// </summary>
    static Mesh Flour() => Sack("Flour", Palette.White, Palette.Azure)
        .Paint(Palette.Wheat).Pose(0, 0.28f, -0.64f, pitch: -6)
        .Tube(5, (new(0, 0, 0), 0.035f), (new(0, 0.62f, 0.03f), 0.035f)).Ball(0, 0.64f, 0.02f, 0.08f, 0.12f, 0.05f, 7, 5)
        .Balls(0.12f, 0.5f, 0.02f, 0.07f, 0.11f, 0.05f, 7, 5)
        .Balls(0.13f, 0.31f, 0.01f, 0.07f, 0.11f, 0.05f, 7, 5)
        .Done(0.08f);

    /// <summary>
    /// The outline is drawn flat in x and y, and a pitch of 90 lays it down: its y becomes z and
    /// the board's thickness becomes height. With 0.84 of thickness centred at 0.42, the cheese
    /// reaches from the ground to 0.84.
    /// </summary>
    static Mesh CheeseWedge()
    {
        (float X, float Y)[] wedge = [(-1, -0.5f), (0.7f, -0.62f), (0.86f, -0.3f), (0.88f, 0.1f), (0.7f, 0.52f)];
        // The cherry paint that ends this chain is meant for the rind, which follows as the next
        // board.
        var model = Small("Cheese")
            .Pose(0, 0.42f, 0, pitch: 90)
            .Paint(Palette.Cheese, gloss: 0.3f).Board(0, 0, 0, 0.84f, 0.07f, wedge)
            .Pose()
            .Paint(Palette.Cherry, gloss: 0.4f);
        // The rind wraps the broad end: shifted by 0.045 it reaches x 0.965, past the cheese at
        // 0.88. Being 0.8 thick against 0.84, it stays 0.02 short of the cheese above and below.
        // The closing Pose lets the holes be placed upright again.
        model.Pose(0, 0.42f, 0, pitch: 90)
            .Board(0.045f, 0, 0, 0.8f, 0.05f, (0.62f, -0.62f), (0.72f, -0.64f), (0.89f, -0.3f), (0.92f, 0.1f), (0.72f, 0.56f), (0.64f, 0.5f))
            .Pose();
        // Holes on the cut side and on top.
        ReadOnlySpan<(float X, float Y, float Size)> holes =
        [
            (-0.35f, 0.5f, 0.13f), (0.1f, 0.26f, 0.16f), (0.42f, 0.58f, 0.1f), (-0.62f, 0.22f, 0.08f),
        ];
        // The cut side is not parallel to x: it runs from z -0.5 at x -1 to -0.62 at x 0.7, a
        // slope of about -0.07. The same slope keeps each hole on it. At x -0.35 the centre is at
        // z -0.53 and the face at -0.546, so with a depth of 0.04 the spot shows by about 0.025.
        foreach (var (x, y, size) in holes)
            model.Paint(0xe69a1f).Ball(x, y, -0.555f - x * 0.07f, size, size, 0.04f, 10, 6);
        // The top holes keep the paint of the loop. They are centred on the top at 0.84 and only
        // 0.02 high, so they look like flat spots.
        return model.Ball(0.2f, 0.84f, -0.05f, 0.16f, 0.02f, 0.12f, 10, 4)
            .Ball(-0.32f, 0.84f, -0.2f, 0.1f, 0.02f, 0.08f, 9, 4)
            .Done(0.08f);
    }

    static Mesh Sausages()
    {
        var model = Small("Sausage");
        for (int i = 0; i < 3; i++)
        {
            // The outer two lie at z -0.42 and 0.42 with their centres at 0.26, just their radius,
            // so they touch the ground. The middle one rests on both: its centre is about 0.49
            // from theirs, a little under two radii, so no gap shows.
            float z = (i - 1) * 0.42f, y = i == 1 ? 0.52f : 0.26f;
            // A radius of 0 at both ends closes the skin, and the ends rise by 0.22 to give the
            // bend. The cream knots sit just beyond them.
            model.Paint(i == 1 ? 0xd8604au : 0xc24f3eu, gloss: 0.7f)
                .Tube(10, (new(-1.02f, y + 0.22f, z), 0), (new(-0.98f, y + 0.2f, z), 0.12f), (new(-0.8f, y + 0.1f, z), 0.23f),
                    (new(0, y, z), 0.26f), (new(0.8f, y + 0.1f, z), 0.23f), (new(0.98f, y + 0.2f, z), 0.12f), (new(1.02f, y + 0.22f, z), 0))
                .Paint(Palette.Cream).Balls(1.05f, y + 0.24f, z, 0.08f, 0.06f, 0.06f, 6, 4);
        }
        return model.Done(0.08f);
    }

    static Mesh CoffeeBeans()
    {
        // The cocoa mound fills the mouth of the sack up to y 0.82, so that no hole shows between
        // the loose beans laid on it.
        var model = Small("Coffee beans")
            .Paint(0xd9b382).Lathe(0, 0, 0, 16, (0, 0), (0.6f, 0), (0.8f, 0.14f), (0.82f, 0.5f), (0.72f, 0.72f))
            .Paint(Palette.Birch).Ring(0, 0.62f, 0, 0.72f, 0.11f, 16, 6)
            .Paint(Palette.Cocoa).Lathe(0, 0.6f, 0, 16, (0.7f, 0), (0.4f, 0.16f), (0, 0.22f));
        for (int i = 0; i < 12; i++)
        {
            // Each bean turns on by the same angle while its reach grows from 0.12 to 0.582, which
            // spreads the twelve in a spiral instead of rows.
            var (sin, cos) = MathF.SinCos(i * Shapes.GoldenTurn);
            float reach = 0.12f + i * 0.042f;
            // Beans further out lie lower, from about 0.826 down to 0.77, to follow the mound. The
            // pitch runs through -14, 0 and 14 degrees. The crease is drawn in the same pose, so
            // it stays on its bean.
            model.Pose(sin * reach, 0.84f - reach * 0.12f, cos * reach, yaw: i * 71, pitch: i % 3 * 14 - 14)
                .Paint(i % 2 == 0 ? 0x8a5638u : 0x6f4430u, gloss: 0.6f).Ball(0, 0, 0, 0.2f, 0.12f, 0.14f, 9, 6)
                .Paint(Palette.Coffee)
                .Tube(4, (new(-0.17f, 0.06f, 0), 0), (new(-0.05f, 0.115f, 0.02f), 0.025f), (new(0.05f, 0.115f, -0.02f), 0.025f),
                    (new(0.17f, 0.06f, 0), 0));
        }
        return model.Done(0.08f);
    }

    /// <summary>
    /// The profile starts and ends at radius 0, which closes the drop. The white glint is sunk
    /// partly into the side that faces -z.
    /// </summary>
    static Mesh WaterDrop() => Small("Water")
        .Paint(Palette.Azure, gloss: 1)
        .Lathe(0, 0, 0, 16, (0, 0), (0.3f, 0.06f), (0.5f, 0.3f), (0.5f, 0.55f), (0.34f, 0.9f), (0.12f, 1.3f), (0, 1.5f))
        .Paint(Palette.White).Ball(-0.26f, 0.42f, -0.36f, 0.08f, 0.16f, 0.06f, 8, 6)
        .Done(0);

    /// <summary>
    /// The face must return the builder and set no pose of its own, or it would lose its place on
    /// the sack.
    /// </summary>
    static Mesh FeedSack(string name, uint cloth, uint ribbon, Func<MeshBuilder, MeshBuilder> face)
    {
        // At z -0.66 a head 0.1 deep to either side just meets the sack's front at -0.56. The pose
        // is cleared after the face, so that the grains lie on the ground and not in the tilted
        // frame.
        var sack = Sack(name, cloth, ribbon).Pose(0, 0.56f, -0.66f, pitch: -4);
        // Some grains lie before it.
        return face(sack).Pose()
            .Paint(Palette.Wheat).Ball(0.52f, 0.08f, -0.55f, 0.1f, 0.08f, 0.08f, 6, 4)
            .Ball(0.72f, 0.07f, -0.4f, 0.09f, 0.07f, 0.08f, 6, 4)
            .Ball(0.34f, 0.07f, -0.72f, 0.09f, 0.07f, 0.08f, 6, 4)
            .Done(0.08f);
    }

    // Small faces for labels and signs, looking to -z round the origin, 0.8 wide.
    internal static MeshBuilder Chicken(MeshBuilder model) => model
        .Paint(Palette.White).Ball(0, 0, 0, 0.34f, 0.33f, 0.1f, 14, 8)
        .Paint(Palette.Cherry).Ball(-0.1f, 0.34f, 0, 0.09f, 0.11f, 0.07f, 8, 5)
        .Ball(0.05f, 0.37f, 0, 0.1f, 0.13f, 0.07f, 8, 5)
        .Ball(0.18f, 0.31f, 0, 0.08f, 0.09f, 0.07f, 8, 5)
        .Ball(0, -0.2f, -0.09f, 0.07f, 0.1f, 0.05f, 8, 5)
        .Paint(Palette.Orange).Ball(0, -0.05f, -0.12f, 0.12f, 0.08f, 0.08f, 8, 5)
        .Paint(Palette.Ink).Balls(0.15f, 0.08f, -0.09f, 0.05f, 0.06f, 0.03f, 7, 5);

    /// <summary>
    /// Each layer lies nearer to -z than the one below: the head ends at z -0.1, the snout at -0.16
    /// and the nostrils at -0.18. Moving one back would hide it.
    /// </summary>
    internal static MeshBuilder Pig(MeshBuilder model) => model
        .Paint(Palette.Blossom).Ball(0, 0, 0, 0.37f, 0.33f, 0.1f, 14, 8)
        .Paint(Palette.Candy).Balls(0.25f, 0.28f, 0, 0.12f, 0.14f, 0.06f, 8, 5)
        .Ball(0, -0.07f, -0.1f, 0.17f, 0.13f, 0.06f, 10, 6)
        .Paint(Palette.Berry).Balls(0.06f, -0.07f, -0.16f, 0.03f, 0.05f, 0.02f, 6, 4)
        .Paint(Palette.Ink).Balls(0.17f, 0.11f, -0.09f, 0.045f, 0.055f, 0.03f, 7, 5);

    /// <summary>
    /// The dark patch covers one eye's place, so that eye is white and further forward, at z -0.11,
    /// while the other is dark on the white head.
    /// </summary>
    internal static MeshBuilder Cow(MeshBuilder model) => model
        .Paint(Palette.White).Ball(0, 0, 0, 0.3f, 0.36f, 0.1f, 14, 8).Balls(0.34f, 0.16f, 0, 0.14f, 0.08f, 0.05f, 8, 5)
        .Paint(Palette.Ink).Ball(0.14f, 0.16f, -0.05f, 0.15f, 0.16f, 0.06f, 9, 6)
        .Paint(Palette.Blossom).Ball(0, -0.2f, -0.07f, 0.24f, 0.15f, 0.07f, 10, 6)
        .Paint(Palette.Birch).Balls(0.17f, 0.36f, 0, 0.05f, 0.1f, 0.05f, 7, 5)
        .Paint(Palette.Ink).Ball(-0.12f, 0.08f, -0.09f, 0.045f, 0.055f, 0.03f, 7, 5)
        .Balls(0.08f, -0.2f, -0.14f, 0.03f, 0.04f, 0.02f, 6, 4)
        .Paint(Palette.White).Ball(0.14f, 0.09f, -0.11f, 0.04f, 0.05f, 0.03f, 7, 5);

    /// <summary>
    /// The label is a band of radius 0.6 round glass of 0.58, and its profile returns to 0.58 at
    /// both edges so that no gap shows. The sprout lies at z -0.62 and beyond, in front of the
    /// label.
    /// </summary>
    static Mesh GrowthBottle() => Small("Special fertilizer")
        .Paint(Palette.Leaf, gloss: 0.8f)
        .Lathe(0, 0, 0, 16, (0, 0), (0.5f, 0), (0.58f, 0.08f), (0.58f, 0.72f), (0.46f, 0.95f), (0.22f, 1.08f), (0.2f, 1.24f), (0, 1.24f))
        .Paint(Palette.Sun, gloss: 0.5f).Can(0, 1.18f, 0, 0.27f, 0.26f, 0.06f, 12)
        .Paint(Palette.Cream).Lathe(0, 0.16f, 0, 16, (0.58f, 0), (0.6f, 0.02f), (0.6f, 0.54f), (0.58f, 0.56f))
        .Paint(Palette.Moss).Tube(5, (new(0, 0.24f, -0.62f), 0.04f), (new(0, 0.5f, -0.63f), 0.035f))
        .Blade(new(0, 0.42f, -0.63f), new(-0.3f, 0.62f, -0.6f), 0.2f, 0.06f)
        .Blade(new(0, 0.42f, -0.63f), new(0.3f, 0.62f, -0.6f), 0.2f, 0.06f)
        .Done(0.06f);

    // A star-shaped treat for animals.
    static Mesh GrowthBiscuit()
    {
        // The buffer lives on the stack and serves twice, first for the biscuit and then, shrunk,
        // for the icing.
        Span<(float, float)> star = stackalloc (float, float)[10];
        for (int i = 0; i < 10; i++)
        {
            // Even points are tips at 0.9, odd ones notches at 0.52, 36 degrees apart. Point 0 is
            // (0, 0.9), straight up, and point 1 about (0.31, 0.42).
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            star[i] = (sin * (i % 2 == 0 ? 0.9f : 0.52f), cos * (i % 2 == 0 ? 0.9f : 0.52f));
        }
        var model = Small("Special feed")
            .Pose(0, 0.86f, 0, pitch: 14)
            .Paint(Palette.Bread).Board(0, 0, 0, 0.36f, 0.12f, star)
            .Paint(Palette.Candy, gloss: 0.5f);
        // This overwrites the outline, so it must come after the biscuit's board. Tips shrink from
        // 0.9 to about 0.67, which leaves a rim of bread.
        for (int i = 0; i < 10; i++) star[i] = (star[i].Item1 * 0.74f, star[i].Item2 * 0.74f);
        // The icing's front is at z -0.23, 0.05 ahead of the biscuit's at -0.18. The pose still
        // holds, so icing and sprinkles tilt with the biscuit.
        model.Board(0, 0, -0.08f, 0.3f, 0.08f, star);
        ReadOnlySpan<(float X, float Y, uint Paint)> sprinkles =
        [
            (0, 0.36f, Palette.Sun), (-0.28f, 0.08f, Palette.White), (0.28f, 0.08f, Palette.Azure),
            (0.02f, 0, Palette.Lime), (-0.18f, -0.26f, Palette.Azure), (0.2f, -0.26f, Palette.Sun),
        ];
        // Centred at z -0.24 with a depth of 0.04, the sprinkles are partly sunk in the icing and
        // cannot seem to float.
        foreach (var (x, y, paint) in sprinkles)
            model.Paint(paint).Ball(x, y, -0.24f, 0.07f, 0.07f, 0.04f, 7, 4);
        return model.Done(0);
    }
}
