/*
 * Builds round faces for moods and for what customers say. The public methods only choose a recipe
 * of colour, eyes, mouth, brow and extra; the private Face turns it into a mesh. It sets head,
 * eyes with brows, mouth and extra one after the other on one MeshBuilder, where paint and pose
 * hold until the next call that sets them. The head is a ball of radius 1 flattened to 0.6 in
 * depth, and features sit near its front at -z, partly sunk in. Nothing is kept here, so each call
 * builds its mesh anew.
 */
using Engine;
using static Game.DescriptorElement;

namespace Game;

static partial class Emblems
{
    /// <summary>
    /// Side and Wide share the default branch of Face, and so would a new value.
    /// </summary>
    enum Eyes { Open, Closed, Side, Wide, Half }
    /// <summary>
    /// Face has no default for the mouth: a value without a case leaves the face without one.
    /// </summary>
    enum Mouth { Smile, Laugh, Flat, Sad, Shout, Small, Wavy, Tongue }
    /// <summary>
    /// None falls through Decorate and leaves the model as it is.
    /// </summary>
    enum Extra { None, Tear, Tears, Sweat, Beard, Sleep, Steam, Heart, Cheeks }

    /// <summary>
    /// Only Angry has a face of its own; any other emotion gets the happy one.
    /// </summary>
    public static Mesh Face(QVNPCEmotionType emotion) => emotion == QVNPCEmotionType.Angry
        ? Face("Angry", Palette.Coral, Eyes.Open, Mouth.Sad, brow: -24, Extra.Steam)
        : Face("Happy", Palette.Sun, Eyes.Closed, Mouth.Laugh, brow: 0, Extra.Cheeks);

    /// <summary>Who found it neither bad nor great.</summary>
    public static Mesh ContentFace() => Face("Content", Palette.Butter, Eyes.Open, Mouth.Smile, brow: 0, Extra.Cheeks);

    /// <summary>The face that goes with what a customer says.</summary>
    public static Mesh? Face(QVCustomerTalkType talk) => talk switch
    {
        QVCustomerTalkType.NoAvailableCounter1 => Face("Looking round", Palette.Sun, Eyes.Side, Mouth.Small, brow: 14, Extra.None),
        QVCustomerTalkType.NoAvailableCounter2 => Face("Patient", Palette.Sun, Eyes.Half, Mouth.Flat, brow: 0, Extra.None),
        QVCustomerTalkType.NoAvailableCounter3 => Face("Amazed", Palette.Sun, Eyes.Wide, Mouth.Shout, brow: 16, Extra.None),
        QVCustomerTalkType.NoAvailableCounter4 => Face("Hungry", Palette.Mint, Eyes.Wide, Mouth.Tongue, brow: 20, Extra.None),
        QVCustomerTalkType.NoAvailableCounter5 => Face("Had enough", Palette.Pebble, Eyes.Half, Mouth.Sad, brow: -14, Extra.None),
        QVCustomerTalkType.NoAvailableCounter6 => Face("Grown old", Palette.Butter, Eyes.Half, Mouth.Small, brow: 8, Extra.Beard),
        QVCustomerTalkType.NoAvailableCounter7 => Face("Calling", Palette.Apricot, Eyes.Closed, Mouth.Shout, brow: -18, Extra.None),
        QVCustomerTalkType.NoAvailableCounter8 => Face("Asleep", Palette.Sky, Eyes.Closed, Mouth.Small, brow: 0, Extra.Sleep),
        QVCustomerTalkType.NoAvailableCounter9 => Face("Cross", Palette.Coral, Eyes.Open, Mouth.Wavy, brow: -22, Extra.None),
        QVCustomerTalkType.NoAvailableCounter10 => Face("Sad", Palette.Sun, Eyes.Open, Mouth.Sad, brow: 22, Extra.Tear),
        QVCustomerTalkType.NoIngredient1 => Face("Heartbroken", Palette.Blossom, Eyes.Closed, Mouth.Sad, brow: 22, Extra.Heart),
        QVCustomerTalkType.NoIngredient2 => Face("Doubtful", Palette.Lime, Eyes.Side, Mouth.Wavy, brow: -10, Extra.None),
        QVCustomerTalkType.NoIngredient3 => Face("Crying", Palette.Sun, Eyes.Closed, Mouth.Shout, brow: 22, Extra.Tears),
        QVCustomerTalkType.NoIngredient4 => Face("Thirsty", Palette.Apricot, Eyes.Half, Mouth.Tongue, brow: 16, Extra.Sweat),
        QVCustomerTalkType.NoIngredient5 => Face("Worried", Palette.Lilac, Eyes.Wide, Mouth.Wavy, brow: 24, Extra.Sweat),
        _ => null,
    };

    /// <summary>A round face; the brows lean outward by degrees, inward when angry.</summary>
    static Mesh Face(string name, uint paint, Eyes eyes, Mouth mouth, float brow, Extra extra)
    {
        // The front bends away from the middle: it is at z -0.6 in the centre but about -0.55 at
        // the eyes. Features moved sideways or up need a new z, or they sink in or float.
        var model = New(name).Paint(paint, gloss: 0.4f).Ball(0, 0, 0, 1, 1, 0.6f, 24, 14);
        // Runs twice, with side -1 and 1, so that eyes and brows are mirrored.
        for (int side = -1; side <= 1; side += 2)
        {
            float x = side * 0.36f, y = 0.16f;
            model.Paint(Palette.Ink, gloss: 0.8f);
            // The ink set just before is the paint for open, closed and half eyes; the others
            // paint over it themselves.
            switch (eyes)
            {
                case Eyes.Open: model.Ball(x, y, -0.54f, 0.13f, 0.17f, 0.07f, 10, 7); break;
                case Eyes.Closed: Curve(model, x, y, -0.57f, 0.18f, 0.14f, 0.06f); break;
                // A lid in the colour of the face covers the upper part of the eye. The eye spans
                // y 0.04 to 0.28 and the lid starts at 0.19; its front at z -0.64 is ahead of the
                // eye's at -0.61.
                case Eyes.Half:
                    model.Ball(x, y, -0.54f, 0.15f, 0.12f, 0.07f, 10, 7)
                        .Paint(paint).Box(x, y + 0.03f, -0.6f, 0.36f, 0.14f, 0.08f, 0.02f);
                    break;
                default:
                    // For Side, both pupils move 0.1 to +x. The shift is not multiplied by side,
                    // as the eyes would then look apart instead of the same way.
                    model.Paint(Palette.White, gloss: 0.5f).Ball(x, y, -0.52f, 0.23f, 0.26f, 0.08f, 12, 7)
                        .Paint(Palette.Ink).Ball(x + (eyes == Eyes.Side ? 0.1f : 0), y, -0.6f, eyes == Eyes.Side ? 0.11f : 0.09f, 0.12f, 0.04f, 8, 5);
                    break;
            }
            // A brow of 0 means no brows at all, not level ones. The roll is mirrored by side:
            // with 22 the outer ends drop and the inner ones rise, which looks sad, and with -24
            // the inner ends drop, which looks angry. The closing Pose keeps the mouth from being
            // tilted too.
            if (brow != 0)
                model.Pose(x, y + 0.36f, -0.47f, roll: -side * brow)
                    .Paint(Palette.Cocoa).Box(0, -0.05f, 0, 0.36f, 0.11f, 0.1f, 0.04f)
                    .Pose();
        }
        // This dark red is the ground for each mouth; tongue and teeth are painted over it within
        // their case.
        model.Paint(0x8a2f38);
        switch (mouth)
        {
            // The sign of the height bends the stroke. With -0.2 the middle is at y -0.52 and the
            // ends at -0.32, a smile; the 0.18 of Sad puts the middle at -0.39 and the ends at
            // -0.57.
            case Mouth.Smile: Curve(model, 0, -0.42f, -0.54f, 0.34f, -0.2f, 0.07f); break;
            case Mouth.Sad: Curve(model, 0, -0.48f, -0.5f, 0.28f, 0.18f, 0.07f); break;
            case Mouth.Flat: model.Box(0, -0.48f, -0.52f, 0.6f, 0.13f, 0.1f, 0.04f); break;
            case Mouth.Small: model.Ball(0, -0.42f, -0.53f, 0.11f, 0.1f, 0.06f, 8, 5); break;
            case Mouth.Wavy:
                model.Tube(6, (new(-0.34f, -0.48f, -0.5f), 0.06f), (new(-0.17f, -0.36f, -0.54f), 0.06f),
                    (new(0, -0.46f, -0.53f), 0.06f), (new(0.17f, -0.36f, -0.54f), 0.06f), (new(0.34f, -0.48f, -0.5f), 0.06f));
                break;
            // The tongue reaches z -0.59, just ahead of the dark opening at -0.57, and stays
            // within its lower half.
            case Mouth.Shout:
                model.Ball(0, -0.42f, -0.48f, 0.26f, 0.3f, 0.09f, 14, 8)
                    .Paint(Palette.Candy).Ball(0, -0.56f, -0.53f, 0.17f, 0.12f, 0.06f, 10, 6);
                break;
            // The teeth fill the top of the opening, from y -0.36 to its upper edge at -0.26, and
            // like the tongue they stand slightly in front of it.
            case Mouth.Laugh:
                model.Board(0, -0.36f, -0.5f, 0.14f, 0.04f, (-0.46f, 0.1f), (0.46f, 0.1f), (0.36f, -0.2f), (0.14f, -0.36f),
                    (-0.14f, -0.36f), (-0.36f, -0.2f))
                .Paint(Palette.White).Box(0, -0.36f, -0.57f, 0.74f, 0.1f, 0.04f, 0.02f)
                .Paint(Palette.Candy).Ball(0, -0.58f, -0.55f, 0.2f, 0.09f, 0.05f, 10, 5);
                break;
            // The tongue hangs a little off the middle, and its front at z -0.61 is ahead of the
            // mouth's at -0.57, so it seems to come out over the lip.
            case Mouth.Tongue:
                model.Box(0, -0.44f, -0.52f, 0.56f, 0.14f, 0.1f, 0.04f)
                    .Paint(Palette.Candy).Board(0.06f, -0.6f, -0.54f, 0.14f, 0.05f, Round(0.15f, 0.2f, 0.13f));
                break;
        }
        // The extra comes last, as it brings its own paints and may lie over the other features.
        return Decorate(model, extra).Build(0);
    }

    /// <summary>
    /// The drop is drawn round its own origin, from 0.2 below to 0.42 above, and scaled there, so x
    /// and y mark a point in its round lower part. With size 1.3 it is about 0.81 high. Clearing
    /// the pose lets two drops be chained.
    /// </summary>
    static MeshBuilder Drop(this MeshBuilder model, float x, float y, float size) => model
        .Pose(x, y, -0.58f, scale: size)
        .Paint(Palette.Azure, gloss: 0.8f).Lathe(0, -0.2f, 0, 10, (0, 0), (0.16f, 0.05f), (0.2f, 0.18f), (0.12f, 0.4f), (0, 0.62f))
        .Pose();

    /// <summary>
    /// Returns the builder it was given, so that Build can follow directly. Sleep and Steam lie
    /// mostly outside the head and widen the whole emblem, while the others stay on or near the
    /// face. The crack of the heart is drawn in the heart's pose at z -0.22, just ahead of its
    /// front at -0.2, and shrinks and tilts with it.
    /// </summary>
    static MeshBuilder Decorate(MeshBuilder model, Extra extra)
    {
        return extra switch
        {
            Extra.Tear => model.Drop(0.48f, -0.3f, 1),
            Extra.Tears => model.Drop(0.56f, -0.24f, 1.2f).Drop(-0.56f, -0.24f, 1.2f),
            Extra.Sweat => model.Drop(0.8f, 0.42f, 1.3f),
            Extra.Beard => model
                .Paint(Palette.White).Ball(0, -0.86f, -0.34f, 0.56f, 0.44f, 0.26f, 12, 8, 0.2f)
                .Balls(0.2f, -0.3f, -0.56f, 0.24f, 0.11f, 0.1f, 9, 6),
            Extra.Sleep => model
                .Paint(Palette.Denim)
                .Tube(6, (new(0.66f, 1.12f, -0.3f), 0.06f), (new(1.06f, 1.12f, -0.3f), 0.06f), (new(0.68f, 0.7f, -0.3f), 0.06f),
                    (new(1.1f, 0.7f, -0.3f), 0.06f)),
            Extra.Steam => model
                .Paint(Palette.White).Ball(-1.02f, 0.62f, 0, 0.24f, 0.2f, 0.2f, 9, 6)
                .Ball(-1.2f, 0.84f, 0, 0.17f, 0.15f, 0.15f, 8, 5)
                .Ball(1.02f, 0.62f, 0, 0.24f, 0.2f, 0.2f, 9, 6).Ball(1.2f, 0.84f, 0, 0.17f, 0.15f, 0.15f, 8, 5),
            Extra.Heart => model
                .Pose(0.72f, -0.62f, -0.5f, roll: -12, scale: 0.44f)
                .Paint(Palette.Cherry, gloss: 0.5f).Board(0, 0, 0, 0.4f, 0.12f, heart)
                .Paint(Palette.White)
                .Tube(5, (new(0.06f, 0.62f, -0.22f), 0.07f), (new(-0.14f, 0.24f, -0.22f), 0.07f),
                    (new(0.14f, -0.04f, -0.22f), 0.07f), (new(-0.08f, -0.4f, -0.22f), 0.07f), (new(0, -0.8f, -0.22f), 0.04f))
                .Pose(),
            Extra.Cheeks => model
                .Paint(Palette.Coral).Balls(0.66f, -0.16f, -0.43f, 0.16f, 0.1f, 0.05f, 9, 5),
            _ => model,
        };
    }

    /// <summary>
    /// The outline starts at the notch on top, runs down the right side to the tip at (0, -0.82)
    /// and back up the left. Points are mirrored about x 0, so a change on one side needs its twin.
    /// The array is shared by all calls and must not be altered.
    /// </summary>
    static readonly (float, float)[] heart =
    [
        (0, 0.62f), (0.3f, 0.86f), (0.64f, 0.84f), (0.88f, 0.54f), (0.82f, 0.14f), (0.5f, -0.32f), (0, -0.82f), (-0.5f, -0.32f),
        (-0.82f, 0.14f), (-0.88f, 0.54f), (-0.64f, 0.84f), (-0.3f, 0.86f),
    ];

    // A bowed stroke; a positive height has its middle on top.
    static void Curve(MeshBuilder model, float x, float y, float z, float half, float height, float thick) => model.Tube(6,
        (new(x - half, y - height / 2, z + 0.03f), thick),
        (new(x - half * 0.5f, y + height * 0.3f, z), thick),
        (new(x, y + height / 2, z), thick),
        (new(x + half * 0.5f, y + height * 0.3f, z), thick),
        (new(x + half, y - height / 2, z + 0.03f), thick));
}
