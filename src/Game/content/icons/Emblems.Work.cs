/*
 * Holds the pictures for work speeds, gloves, the bin, planting and exchange. WorkSpeed maps a
 * speed type to one of the private builders, while the other pictures are asked for directly. Fast
 * and Earth return a builder that is still open, so callers add their own shapes and must finish
 * with Build. Some meshes are reused: Counter shows the checkout picture, Source shows Chick for
 * chickens, and Sprout sets Leaves on a mound.
 */
using Engine;
using static Game.DescriptorElement;

namespace Game;

static partial class Emblems
{
    /// <summary>
    /// Types without a picture give null. The basket is a ready mesh, so it is enlarged and added
    /// to the streaks here instead of having a method of its own.
    /// </summary>
    public static Mesh? WorkSpeed(QVWorkSpeedType type) => type switch
    {
        QVWorkSpeedType.MovingSpeed => Shoe(),
        QVWorkSpeedType.CheckoutSpeed => Till(),
        QVWorkSpeedType.CookingSpeed => Pan(),
        QVWorkSpeedType.MenuServingSpeed => Cloche(),
        QVWorkSpeedType.IngredientFillSpeed => Fast("Filling").Pose(0.1f, 0, 0, scale: 4.6f).Add(Goods.BasketOfCrops).Build(0),
        QVWorkSpeedType.TableCleaningSpeed => Sponge(),
        _ => null,
    };

    // Three streaks behind what goes fast.
    static MeshBuilder Fast(string name) => New(name)
        .Paint(Palette.Azure).Box(-1.32f, 1.2f, 0.2f, 0.5f, 0.18f, 0.18f, 0.08f)
        .Box(-1.46f, 0.76f, 0.2f, 0.64f, 0.18f, 0.18f, 0.08f)
        .Box(-1.36f, 0.32f, 0.2f, 0.42f, 0.18f, 0.18f, 0.08f);

    /// <summary>
    /// The toe points to positive x, away from the streaks, which end at about -1.07 while the sole
    /// starts at -0.9. The three laces step down towards the toe with the slope of the upper.
    /// </summary>
    static Mesh Shoe() => Fast("Moving")
        .Paint(Palette.White).Board(0.16f, 0.16f, 0, 0.96f, 0.1f, (-1.06f, -0.16f), (1.16f, -0.16f), (1.3f, 0), (1.18f, 0.18f), (-1.06f, 0.18f))
        .Paint(Palette.Coral, gloss: 0.4f).Ball(0.72f, 0.56f, 0, 0.62f, 0.36f, 0.42f, 14, 9)
        .Box(-0.2f, 0.28f, 0, 1.3f, 0.74f, 0.8f, 0.2f, 2)
        .Box(-0.46f, 0.8f, 0, 0.84f, 0.66f, 0.76f, 0.16f, 2)
        .Paint(Palette.Ink).Ball(-0.46f, 1.42f, 0, 0.32f, 0.08f, 0.28f, 12, 5)
        .Paint(Palette.Sun).Ball(-0.42f, 0.74f, -0.4f, 0.26f, 0.26f, 0.05f, 12, 6)
        .Paint(Palette.White).Box(0.12f, 0.98f, 0, 0.12f, 0.1f, 0.72f, 0.04f)
        .Box(0.36f, 0.9f, 0, 0.12f, 0.1f, 0.72f, 0.04f)
        .Box(0.6f, 0.84f, 0, 0.12f, 0.1f, 0.66f, 0.04f)
        .Build(0);

    static Mesh Till()
    {
        // The last Pose tilts the key slab and stays in force for the loop below, so the keys lie
        // on the slope without any angle of their own.
        var model = New("Checkout")
            .Paint(Palette.Teal, gloss: 0.3f).Box(0, 0, 0, 2, 0.56f, 1.6f, 0.14f, 2)
            .Paint(Palette.Gold, gloss: 0.6f).Box(0, 0.22f, -0.8f, 0.5f, 0.12f, 0.1f, 0.04f)
            .Pose(0, 0.56f, -0.1f, pitch: -24).Paint(Palette.Cream).Box(0, -0.1f, 0, 1.8f, 0.3f, 1.1f, 0.1f);
        // The remainder gives the column and the whole-number quotient the row: key 5 is column 1,
        // row 1, at x -0.2 and z 0.18. Keys 3 and 7, the last column, are coral.
        for (int i = 0; i < 8; i++)
            model.Paint(i % 4 == 3 ? Palette.Coral : Palette.Azure)
                .Box(-0.6f + i % 4 * 0.4f, 0.18f, i / 4 * 0.4f - 0.22f, 0.3f, 0.12f, 0.3f, 0.05f);
        // This Pose replaces the one for the keys. Frame, screen and digits have fronts at -0.12,
        // -0.16 and -0.19, so each shows on the one behind.
        return model.Pose(0, 0.6f, 0.5f, pitch: -10).Paint(Palette.Ink, gloss: 0.4f).Box(0, 0, 0, 1.5f, 1.1f, 0.24f, 0.1f)
            .Paint(Palette.Mint).Box(0, 0.16f, -0.06f, 1.26f, 0.78f, 0.2f, 0.05f)
            .Paint(Palette.Pine).Box(0, 0.44f, -0.1f, 0.86f, 0.2f, 0.18f, 0.04f)
            .Build(0);
    }

    /// <summary>
    /// The Lathe profile runs out along the base, up over the rim and back down to the middle,
    /// which makes a hollow pan with a floor at 0.08. The last handle point drops the radius to 0
    /// within a tiny step, closing the end almost flat.
    /// </summary>
    static Mesh Pan() => New("Cooking")
        .Paint(Palette.Ink, gloss: 0.5f)
        .Lathe(0, 0, 0, 22, (0, 0), (0.86f, 0), (1.1f, 0.3f), (1.16f, 0.34f), (1.08f, 0.38f), (0.84f, 0.1f), (0, 0.08f))
        .Paint(Palette.Oak).Tube(8, (new(1.05f, 0.3f, 0.2f), 0.13f), (new(2.1f, 0.56f, 0.5f), 0.16f), (new(2.12f, 0.565f, 0.505f), 0))
        .SunnyEgg(-0.04f, 0.14f, 0, 1.1f)
        .Build(0);

    /// <summary>
    /// The gold band starts at radius 1.13 against the dome's 1.12, or it would be lost inside. The
    /// knob is centred on the dome's top at 1.24, so its lower half is sunk in.
    /// </summary>
    static Mesh Cloche() => New("Serving")
        .Paint(Palette.Steel, gloss: 0.9f).Lathe(0, 0, 0, 24, (0, 0), (1.3f, 0), (1.42f, 0.08f), (1.3f, 0.14f), (0, 0.14f))
        .Lathe(0, 0.14f, 0, 24, (1.12f, 0), (1.08f, 0.4f), (0.84f, 0.8f), (0.46f, 1.02f), (0, 1.1f))
        .Paint(Palette.Gold, gloss: 0.9f).Ball(0, 1.24f, 0, 0.18f, 0.18f, 0.18f, 12, 8)
        .Lathe(0, 0.14f, 0, 24, (1.13f, 0), (1.15f, 0.06f), (1.12f, 0.14f))
        .Build(0);

    /// <summary>
    /// The two layers overlap between 0.4 and 0.44, so no gap shows. The yaw is never reset, so the
    /// bubbles turn with the sponge.
    /// </summary>
    static Mesh Sponge() => New("Cleaning")
        .Paint(Palette.Sun)
        .Pose(0, 0.1f, 0, yaw: 18).Box(0, 0.4f, 0, 2, 0.6f, 1.2f, 0.16f, 2)
        .Paint(Palette.Leaf).Box(0, 0, 0, 2, 0.44f, 1.2f, 0.12f)
        .Paint(Palette.White, gloss: 0.9f).Ball(-0.7f, 1.1f, -0.3f, 0.36f, 0.36f, 0.36f, 14, 9)
        .Ball(-0.2f, 1.3f, 0.1f, 0.26f, 0.26f, 0.26f, 12, 8)
        .Ball(0.34f, 1.05f, -0.2f, 0.2f, 0.2f, 0.2f, 10, 7)
        .Paint(Palette.Sky, gloss: 1).Ball(0.86f, 0.5f, -0.72f, 0.26f, 0.26f, 0.26f, 12, 8)
        .Ball(-1.1f, 0.3f, -0.66f, 0.22f, 0.22f, 0.22f, 12, 8)
        .Build(0);

    /// <summary>An open glove.</summary>
    public static Mesh Hand()
    {
        // The palm spans y 0.55 to 1.75. Fingers, thumb and cuff all begin inside it, so no joints
        // show.
        var model = New("Hand").Paint(Palette.White, gloss: 0.2f).Board(0, 1.15f, 0, 0.56f, 0.22f, Round(0.62f, 0.6f, 0.26f));
        ReadOnlySpan<(float X, float Top, float Lean)> fingers =
        [
            (-0.46f, 2.4f, -0.16f), (-0.15f, 2.66f, -0.05f), (0.17f, 2.6f, 0.06f), (0.47f, 2.3f, 0.18f),
        ];
        // Each finger runs from inside the palm to its top, then narrows to a point 0.17 higher to
        // round the tip. The first goes from x -0.46 to -0.62 at height 2.4 and ends near -0.636
        // at 2.57; leans grow outwards, so the hand spreads.
        foreach (var (x, top, lean) in fingers)
            model.Tube(9, (new(x, 1.5f, 0), 0.19f), (new(x + lean, top, 0), 0.19f), (new(x + lean * 1.1f, top + 0.13f, 0), 0.12f),
                (new(x + lean * 1.1f, top + 0.17f, 0), 0));
        return model
            .Tube(9, (new(0.36f, 0.86f, 0), 0.2f), (new(0.84f, 1.24f, -0.04f), 0.21f), (new(1.04f, 1.6f, -0.06f), 0.19f),
                (new(1.1f, 1.72f, -0.06f), 0.1f), (new(1.12f, 1.76f, -0.06f), 0))
            .Paint(Palette.Coral, gloss: 0.3f).Board(0, 0.42f, 0, 0.7f, 0.16f, Round(0.6f, 0.24f, 0.18f))
            .Build(0);
    }

    /// <summary>The same glove with one finger stretched out, leaning to the left.</summary>
    public static Mesh PointingHand()
    {
        // Palm and cuff repeat the numbers in Hand, so a change to the glove's shape has to be
        // made in both.
        var hand = New("Pointing hand").Paint(Palette.White, gloss: 0.2f).Board(0, 1.15f, 0, 0.56f, 0.22f, Round(0.62f, 0.6f, 0.26f))
            .Tube(11, (new(-0.4f, 1.4f, 0), 0.21f), (new(-0.42f, 2.7f, 0), 0.2f), (new(-0.42f, 2.84f, 0), 0.13f), (new(-0.42f, 2.88f, 0), 0));
        // Folded fingers: each tube swells forward to z -0.22 and curls back to z 0 at 1.88, far
        // below the stretched finger's tip at 2.88.
        foreach (float x in (ReadOnlySpan<float>)[-0.04f, 0.26f, 0.54f])
            hand.Tube(9, (new(x, 1.2f, -0.2f), 0.17f), (new(x, 1.66f, -0.22f), 0.2f), (new(x, 1.82f, -0.1f), 0.17f), (new(x, 1.88f, 0), 0));
        // The thumb passes across the front at up to z -0.38, ahead of the folded fingers.
        hand.Tube(9, (new(-0.5f, 0.86f, -0.1f), 0.2f), (new(-0.2f, 1.22f, -0.34f), 0.2f), (new(0.12f, 1.36f, -0.38f), 0.17f), (new(0.22f, 1.4f, -0.36f), 0))
            .Paint(Palette.Coral, gloss: 0.3f).Board(0, 0.42f, 0, 0.7f, 0.16f, Round(0.6f, 0.24f, 0.18f));
        // Pose affects only what is added after it, so the upright hand is built first and then
        // added whole under the roll. That tilts every part about the same origin.
        return New("Pointing hand").Pose(roll: 28).Add(hand.Build(0)).Build(0);
    }

    /// <summary>A glove that holds something by its left edge: what is behind that, and the thumb before it.</summary>
    public static Mesh HoldingPalm() => New("Holding palm").Paint(Palette.White, gloss: 0.2f)
        .Tube(18, (new(-1.2f, -0.9f, 0), 0.36f), (new(-1, -0.6f, 0), 0.46f), (new(-0.83f, -0.3f, 0), 0.51f), (new(-0.67f, 0, 0), 0.5f),
            (new(-0.5f, 0.26f, 0), 0.44f), (new(-0.32f, 0.46f, 0), 0.37f), (new(-0.12f, 0.63f, 0), 0.31f), (new(0.1f, 0.77f, 0), 0.27f),
            (new(0.4f, 0.93f, 0), 0.24f))
        .Build(0);
    /// <summary>
    /// Shares its coordinates with HoldingPalm, so both must be drawn with the same placement, the
    /// held thing between them. They overlap near the wrist, where the thumb's own cuff covers the
    /// join; the palm mesh has no cuff.
    /// </summary>
    public static Mesh HoldingThumb() => New("Holding thumb").Paint(Palette.White, gloss: 0.2f)
        .Tube(18, (new(-1.05f, -0.86f, -0.3f), 0.36f), (new(-0.82f, -0.6f, -0.5f), 0.38f), (new(-0.6f, -0.4f, -0.6f), 0.36f),
            (new(-0.36f, -0.23f, -0.6f), 0.31f), (new(-0.12f, -0.08f, -0.6f), 0.265f), (new(0.1f, 0.07f, -0.6f), 0.24f),
            (new(0.22f, 0.165f, -0.6f), 0.215f), (new(0.31f, 0.24f, -0.6f), 0.165f), (new(0.365f, 0.285f, -0.6f), 0.1f), (new(0.39f, 0.305f, -0.6f), 0))
        .Paint(Palette.Coral, gloss: 0.3f).Pose(-1.14f, -0.98f, -0.5f, roll: -38).Board(0, 0, 0, 1.2f, 0.2f, Round(0.6f, 0.2f, 0.18f))
        .Build(0);

    /// <summary>
    /// The wall widens from 0.78 to 0.94, and the dark belt starts and ends at the wall's radius
    /// for its height, about 0.83 and 0.87, so it bulges without open edges. The lid sits on the
    /// rim at 1.6, and the handle's ends dip just below its surface.
    /// </summary>
    public static Mesh Bin() => New("Bin")
        .Paint(Palette.Leaf, gloss: 0.3f).Lathe(0, 0, 0, 18, (0, 0), (0.72f, 0), (0.78f, 0.08f), (0.94f, 1.6f))
        .Paint(Palette.Pine).Lathe(0, 0.56f, 0, 18, (0.83f, 0), (0.87f, 0.04f), (0.9f, 0.3f), (0.87f, 0.34f))
        .Paint(Palette.Moss, gloss: 0.3f).Lathe(0, 1.6f, 0, 18, (0.9f, 0), (1.06f, 0.02f), (1.06f, 0.16f), (0.8f, 0.36f), (0, 0.44f))
        .Tube(7, (new(-0.22f, 2, 0), 0.08f), (new(-0.16f, 2.2f, 0), 0.08f), (new(0.16f, 2.2f, 0), 0.08f), (new(0.22f, 2, 0), 0.08f))
        .Build(0);

    /// <summary>What is planted: a sprout, a young tree, or a chick.</summary>
    public static Mesh Sprout() => Earth("Sprout").Pose(0, 0.36f, 0).Add(Leaves()).Build(0);
    /// <summary>
    /// Kept apart from the mound so that it can be shown alone. The stem starts at y 0; Sprout
    /// lifts it to 0.36, which buries its foot in earth that is 0.5 high in the middle.
    /// </summary>
    public static Mesh Leaves() => New("Leaves")
        .Paint(Palette.Leaf).Tube(7, (new(0, 0, 0), 0.09f), (new(0.02f, 0.84f, 0), 0.08f))
        .Paint(Palette.Grass).Blade(new(0, 0.74f, 0), new(-1.0f, 1.39f, -0.1f), 0.72f, 0.2f)
        .Paint(Palette.Leaf).Blade(new(0, 0.74f, 0), new(1.0f, 1.49f, -0.1f), 0.72f, 0.2f)
        .Build(0);
    /// <summary>
    /// The trunk runs from 0.3, inside the mound, to 1.2, inside the crown. The fruits sit at the
    /// crown's front so that they stay visible.
    /// </summary>
    public static Mesh Sapling() => Earth("Sapling")
        .Paint(Palette.Bark).Cylinder(0, 0.3f, 0, 0.14f, 0.9f, 8, 0.1f)
        .Paint(Palette.Leaf).Ball(0, 1.7f, 0, 0.82f, 0.76f, 0.8f, 14, 9, 0.1f)
        .Paint(Palette.Cherry, gloss: 0.6f).Ball(-0.4f, 1.66f, -0.64f, 0.18f, 0.18f, 0.18f, 9, 6)
        .Ball(0.36f, 2.0f, -0.6f, 0.18f, 0.18f, 0.18f, 9, 6)
        .Ball(0.3f, 1.3f, -0.66f, 0.18f, 0.18f, 0.18f, 9, 6)
        .Build(0);
    /// <summary>
    /// Also the picture for the chicken source, so changes show in both places. Wings, feet and
    /// eyes are mirrored pairs, given once for one side.
    /// </summary>
    public static Mesh Chick() => New("Chick")
        .Paint(Palette.Sun, gloss: 0.2f).Ball(0, 0.72f, 0, 0.8f, 0.72f, 0.7f, 18, 11)
        .Ball(0, 1.5f, -0.1f, 0.56f, 0.54f, 0.52f, 16, 10)
        .Paint(Palette.Honey).Balls(0.74f, 0.8f, 0, 0.18f, 0.36f, 0.32f, 9, 6)
        .Paint(Palette.Orange).Ball(0, 1.42f, -0.64f, 0.15f, 0.11f, 0.16f, 9, 6)
        .Boxes(0.26f, 0, -0.2f, 0.3f, 0.1f, 0.4f, 0.04f)
        .Paint(Palette.Ink, gloss: 1).Balls(0.22f, 1.6f, -0.54f, 0.08f, 0.1f, 0.05f, 8, 5)
        .Build(0);

    /// <summary>Two arrows round a sprout.</summary>
    public static Mesh Exchange()
    {
        var model = New("Exchange")
            .Pose(0, 0.75f, 0, scale: 0.5f)
            .Paint(Palette.Leaf).Tube(7, (new(0, -0.4f, 0), 0.1f), (new(0, 0.6f, 0), 0.09f))
            .Blade(new(0, 0.5f, 0), new(-0.9f, 1.15f, -0.1f), 0.7f, 0.2f)
            .Blade(new(0, 0.5f, 0), new(0.9f, 1.25f, -0.1f), 0.7f, 0.2f);
        // The second pass draws the same arrow turned half round the point (0, 0.9): the tail at
        // (-1.1, 1.0) comes out at (1.1, 0.8). Shaft and head share the Pose, so they stay joined,
        // and the sprout sits in the middle.
        for (int half = 0; half < 2; half++)
            model.Pose(0, 0.9f, 0, roll: half * 180)
                .Paint(half == 0 ? Palette.Orange : Palette.Azure, gloss: 0.4f)
                .Tube(8, (new(-1.1f, 0.1f, 0), 0.13f), (new(-0.95f, 0.62f, 0), 0.15f), (new(-0.5f, 1.02f, 0), 0.15f),
                    (new(0, 1.14f, 0), 0.15f), (new(0.5f, 1.02f, 0), 0.15f))
                .Board(0.86f, 0.78f, 0, 0.3f, 0.08f, (-0.12f, 0.62f), (0.32f, -0.34f), (-0.64f, -0.12f));
        return model.Build(0);
    }

    /// <summary>
    /// A mound of radius 1 rising to 0.5 at the centre. Plants set on it should start lower than
    /// that, or their foot would show.
    /// </summary>
    static MeshBuilder Earth(string name) => New(name)
        .Paint(Palette.Soil).Lathe(0, 0, 0, 16, (0, 0), (1.0f, 0), (0.94f, 0.2f), (0.5f, 0.44f), (0, 0.5f))
        .Paint(Palette.WetSoil).Ball(-0.6f, 0.24f, -0.4f, 0.14f, 0.1f, 0.12f, 7, 4)
        .Ball(0.5f, 0.26f, -0.5f, 0.12f, 0.09f, 0.1f, 7, 4);
}
