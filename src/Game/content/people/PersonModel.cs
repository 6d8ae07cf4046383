/*
 * Turns a PersonLook into one mesh in the resting pose of PersonSkeleton. Build runs the
 * constructor, whose steps add the parts of the body in turn to a single shared MeshBuilder.
 * Joint, Paint and Pose hold for the shapes that follow until they are set again, so the order of
 * calls within a step matters. Torso also stores the outline of the clothes in trunk; TrunkAt,
 * Band and OnTrunk read it to lay things on the body and must run after it. Portrait takes the
 * mesh from PersonBody instead and cuts head and shoulders out of it.
 */
using System.Numerics;
using Engine;
using static Game.PersonSkeleton;

namespace Game;

/// <summary>Dresses the one body of all people in a look and makes a single mesh of it.</summary>
sealed partial class PersonModel
{
    readonly PersonLook look;
    readonly MeshBuilder mesh;

    public static Mesh Build(PersonLook look) => new PersonModel(look).mesh.Build(groundShade: 0.1f, shadeHeight: 0.5f);

    /// <summary>Head and shoulders, looking to -z.</summary>
    public static Mesh Portrait(PersonLook look)
    {
        const float Cut = 0.79f;
        // People are built looking to +z, so half a turn makes this one look to -z.
        var whole = new MeshBuilder(look.Name).Pose(yaw: 180).Add(PersonBody.MeshOf(look)).Build(0);
        var bust = new Mesh(look.Name);
        // Maps a corner's index in the whole mesh to its index in the bust, so that triangles that
        // shared a corner still share it.
        var kept = new Dictionary<int, int>();
        var part = whole.Parts[0];
        for (int i = 0; i < part.Count; i += 3)
        {
            // A triangle goes only when all three corners lie below the cut. One that crosses it
            // stays, and Keep lifts its low corners: heights of 0.75, 0.80 and 0.82 become 0.79,
            // 0.80 and 0.82. That leaves a level lower edge without splitting triangles.
            if (whole.Corners[part[i]].Y < Cut && whole.Corners[part[i + 1]].Y < Cut && whole.Corners[part[i + 2]].Y < Cut)
                continue;
            for (int corner = i; corner < i + 3; corner++) bust.Parts[0].Add(Keep(part[corner]));
        }
        return bust.Changed();

        int Keep(int old)
        {
            if (kept.TryGetValue(old, out int now)) return now;
            // The four lists are read by the same index, so each kept corner must add one entry to
            // all of them.
            bust.Corners.Add(whole.Corners[old] with { Y = MathF.Max(whole.Corners[old].Y, Cut) });
            bust.Normals.Add(whole.Normals[old]);
            bust.Colours.Add(whole.Colours[old]);
            bust.Surfaces.Add(whole.Surfaces[old]);
            return kept[old] = bust.Corners.Count - 1;
        }
    }

    PersonModel(PersonLook look)
    {
        this.look = look;
        mesh = new MeshBuilder(look.Name);
        Legs();
        Torso();
        Arms();
        Head();
        Face();
        Hair();
        Hat();
        Extras();
    }

    // How each part of the body follows its joints: stiff along the bones, soft where they meet.
    static JointShare Between(int first, int second, float share) => new((byte)first, (byte)second, (byte)(Smooth(share) * 255));
    /// <summary>
    /// The clamped value is assigned first and used by the rest of the product. The curve is flat
    /// at both ends, so the skin bends without a crease: 0.25 gives about 0.16, 0.5 gives 0.5, and
    /// anything past 1 gives 1.
    /// </summary>
    static float Smooth(float part) => (part = Math.Clamp(part, 0, 1)) * part * (3 - 2 * part);

    /// <summary>
    /// The share belongs to the second joint. Up to 0.59 the body follows the hips alone, at 0.68
    /// both by half, and from 0.77 the chest alone.
    /// </summary>
    static JointShare Trunk(Vector3 at) => Between(PersonJoint.Hips, PersonJoint.Chest, (at.Y - ChestHeight + 0.09f) / 0.18f);

    /// <summary>
    /// The elbow lies at 0.9 - 0.185 = 0.715. Above 0.76 the upper arm leads alone, below 0.67 the
    /// forearm. The joint after an arm must be its elbow, as PersonJoint orders them.
    /// </summary>
    static Func<Vector3, JointShare> Arm(int arm) => at => Between(arm, arm + 1, (ShoulderHeight - UpperArm + 0.045f - at.Y) / 0.09f);

    /// <summary>
    /// The same round the knee at 0.31: the thigh leads alone above 0.365, the shin below 0.255.
    /// </summary>
    static Func<Vector3, JointShare> Leg(int leg) => at => Between(leg, leg + 1, (LegHeight - Thigh + 0.055f - at.Y) / 0.11f);

    /// <summary>
    /// Cloth round the legs: its sides go with the thighs, its middle hangs from the hips. What lies far before them follows
    /// less, so that it rests on the thighs of who sits down instead of standing up from them.
    /// </summary>
    static JointShare Skirt(Vector3 at)
    {
        float side = Math.Clamp(MathF.Abs(at.X) / 0.1f, 0, 1), fall = Math.Clamp((LegHeight + 0.04f - at.Y) / 0.14f, 0, 1);
        float ahead = Math.Clamp((at.Z - 0.03f) / 0.13f, 0, 1);
        // At full fall, from 0.45 downwards, a thigh has 0.7 in the middle and 0.92 at the sides,
        // less 0.18 far ahead. The hips thus keep at least 0.08, and the sum stays within a byte.
        // A corner at x = 0 counts to the right leg.
        return new(PersonJoint.Hips, (byte)(at.X < 0 ? PersonJoint.LeftLeg : PersonJoint.RightLeg),
            (byte)(Smooth(fall) * (0.7f + 0.22f * side - 0.18f * ahead) * 255));
    }

    /// <summary>Cloth that reaches from the chest down over the legs.</summary>
    static JointShare Cloth(Vector3 at) => at.Y < LegHeight ? Skirt(at) : Trunk(at);

    void Legs()
    {
        // Shorts and skirts both get bare legs; the shorts are then laid over them as a wider
        // shell.
        bool isBare = look.Bottom != PersonBottom.Trousers;
        // The side is also the sign of x, which mirrors one set of measures for both legs.
        for (int side = -1; side <= 1; side += 2)
        {
            int leg = side < 0 ? PersonJoint.LeftLeg : PersonJoint.RightLeg;
            float x = side * LegWidth;
            mesh.Joint(Leg(leg));
            // A ring gives its height, half its width, half its depth, its z and its x. Rings run
            // from the ankle upwards and end inside the hips.
            if (isBare)
                mesh.Paint(look.Skin)
                    .Loft(9, new(0.05f, 0.036f, 0.04f, 0, x), new(0.2f, 0.045f, 0.048f, -0.004f, x),
                        new(0.31f, 0.045f, 0.047f, 0, x), new(0.46f, 0.058f, 0.06f, 0, x), new(0.56f, 0.06f, 0.07f, 0, x));
            else
                mesh.Paint(look.BottomColour)
                    .Loft(10, new(0.068f, 0.04f, 0.042f, 0, x), new(0.07f, 0.057f, 0.062f, 0, x), new(0.2f, 0.056f, 0.06f, 0, x),
                        new(0.31f, 0.058f, 0.062f, 0, x), new(0.42f, 0.066f, 0.071f, 0, x),
                        new(0.54f, 0.062f, 0.08f, 0, x * 0.95f), new(0.6f, 0.03f, 0.04f, 0, x));
            // The first ring is narrower and a little higher than the second, so that the hem
            // turns inwards and shows no open edge.
            if (look.Bottom == PersonBottom.Shorts)
                mesh.Paint(look.BottomColour)
                    .Loft(10, new(0.345f, 0.05f, 0.052f, 0, x), new(0.34f, 0.073f, 0.076f, 0, x),
                        new(0.42f, 0.072f, 0.076f, 0, x), new(0.54f, 0.073f, 0.086f, 0, x), new(0.6f, 0.03f, 0.04f, 0, x));

            // A shoe is laid along z: heel, instep, round toe.
            mesh.Joint(side < 0 ? PersonJoint.LeftFoot : PersonJoint.RightFoot)
                .Paint(look.Shoes, gloss: 0.15f)
                .Pose(x, 0.012f, 0, pitch: 90);
            // The pitch lays a ring's height along z and turns its z offset into height with the
            // sign reversed: -0.03 lies 0.03 above the posed place. Rings without width close heel
            // and toe.
            mesh.Loft(9, new(-0.07f, 0, 0, -0.03f), new(-0.062f, 0.032f, 0.028f, -0.034f), new(-0.03f, 0.05f, 0.042f, -0.042f),
                new(0.03f, 0.052f, 0.038f, -0.038f), new(0.09f, 0.056f, 0.031f, -0.03f), new(0.128f, 0.04f, 0.021f, -0.022f),
                new(0.142f, 0, 0, -0.018f));
            // The empty pose ends the laying down, so the sole's rings are level again and need
            // their own x. The sole still follows the foot.
            mesh.Pose()
                .Paint(look.HasBoots ? 0x4a3a30u : 0xffffffu)
                .Loft(10, new(0.002f, 0.05f, 0.1f, 0.036f, x), new(0.016f, 0.057f, 0.108f, 0.036f, x), new(0.026f, 0.045f, 0.09f, 0.036f, x));
            // The shaft of a boot goes back to the weights of the leg, or it would tip with the
            // foot instead of staying on the shin.
            if (look.HasBoots)
                mesh.Joint(Leg(leg))
                    .Paint(look.Shoes, gloss: 0.15f)
                    .Loft(10, new(0.05f, 0.06f, 0.064f, 0, x), new(0.2f, 0.066f, 0.07f, 0, x), new(0.205f, 0.073f, 0.077f, 0, x),
                        new(0.225f, 0.073f, 0.077f, 0, x), new(0.228f, 0.05f, 0.05f, 0, x));
        }
        mesh.Joint(PersonJoint.Hips).Paint(look.BottomColour)
            .Loft(12, new(0.468f, 0, 0), new(0.478f, 0.07f, 0.06f), new(0.515f, 0.125f, 0.09f),
                new(0.58f, 0.137f, 0.103f * Round(0.3f)), new(0.66f, 0.128f, 0.1f));
        // A dress brings its own skirt in Torso, so none is made here for it.
        if (look.Bottom == PersonBottom.Skirt && look.Top != PersonTop.Dress) Cone(look.BottomColour, 0, 0.36f, 0.67f, 0.19f);
    }

    /// <summary>The belly's share of the given part of the body.</summary>
    float Round(float part) => 1 + (look.Belly - 1) * part;

    /// <summary>A skirt with a few soft folds.</summary>
    void Cone(uint colour, float tint, float hem, float waist, float width) => mesh.Joint(Skirt)
        .Paint(colour, tint).Sheet(18, 4, (u, v) =>
    {
        var (sin, cos) = MathF.SinCos(u * MathF.Tau);
        // Here u runs round the body and v from the hem at 0 to the waist at 1. Six folds swell
        // and shrink the hem by 5 percent and fade to nothing at the waist, where the cloth must
        // fit the body.
        float down = 1 - v, fold = 1 + 0.05f * down * MathF.Cos(u * MathF.Tau * 6);
        float wide = float.Lerp(0.152f * Round(0.5f), width, down) * fold;
        return new(cos * wide, float.Lerp(hem, waist, v), sin * wide * 0.83f);
    });

    /// <summary>The outline of the dressed body from the hips to the neck.</summary>
    Oval[] trunk = [];

    /// <summary>The outline at a height, a little outside or inside of it.</summary>
    Oval TrunkAt(float y, float outside = 0)
    {
        // Looks for the first ring at or above y, but stays between 1 and the last index so that
        // both neighbours exist. The rings must therefore be at least two, with strictly rising
        // heights. With a belly of 1, y = 0.66 lies midway between 0.62 and 0.7 and gets a width
        // of 0.141. Beyond the ends the outline of the end ring is used at the height asked for.
        int above = 1;
        while (above < trunk.Length - 1 && trunk[above].Y < y) above++;
        var (a, b) = (trunk[above - 1], trunk[above]);
        float part = Math.Clamp((y - a.Y) / (b.Y - a.Y), 0, 1);
        return new(y, float.Lerp(a.Width, b.Width, part) + outside, float.Lerp(a.Depth, b.Depth, part) + outside, float.Lerp(a.Z, b.Z, part));
    }

    /// <summary>A ring of cloth round the body: a belt, a stripe, a waistband.</summary>
    void Band(float low, float high, float outside = 0.005f) =>
        mesh.Loft(14, TrunkAt(low, -0.01f), TrunkAt(low, outside), TrunkAt((low + high) / 2, outside + 0.002f),
            TrunkAt(high, outside), TrunkAt(high, -0.01f));

    void Torso()
    {
        float belly = look.Belly;
        bool isLong = look.Top == PersonTop.Coat;
        // The belly widens the middle rings and also pushes them ahead: at 0.7, a belly of 1.2
        // moves the centre by 0.05 * 0.2 = 0.01. A belly of 1 leaves the plain measures.
        trunk =
        [
            new(0.4f, 0.178f, 0.145f * Round(0.4f)),
            new(0.545f, isLong ? 0.156f : 0.143f, (isLong ? 0.12f : 0.108f) * Round(0.4f)),
            new(0.62f, 0.143f * Round(0.4f), 0.112f * Round(0.9f), 0.014f * (belly - 1)),
            new(0.7f, 0.139f * Round(0.45f), 0.112f * belly, 0.05f * (belly - 1)),
            new(0.79f, 0.138f * Round(0.25f), 0.11f * Round(0.7f), 0.03f * (belly - 1)),
            new(0.87f, 0.138f, 0.1f),
            new(0.93f, 0.118f, 0.086f),
            new(0.975f, 0.078f, 0.068f),
            new(0.998f, 0.055f, 0.054f),
        ];
        if (look.Top == PersonTop.Dress) Cone(look.TopColour, 1, 0.34f, 0.68f, 0.2f);
        // The first ring lies inside and slightly above the hem to turn it in. Only a coat keeps
        // the lowest ring at 0.4; as that is below the hips, it needs the weights of Cloth to move
        // with the thighs.
        mesh.Joint(isLong ? Cloth : Trunk)
            .Paint(look.TopColour, tint: 1).Loft(14, [TrunkAt(isLong ? 0.42f : 0.552f, -0.03f), .. trunk[(isLong ? 0 : 1)..]]);
        // The collars of the last two cases below count on the chest joint that is set here.
        mesh.Joint(PersonJoint.Chest).Paint(look.Skin).Loft(9, new(0.96f, 0.058f, 0.056f), new(1.03f, 0.055f, 0.054f));
        switch (look.Top)
        {
            case PersonTop.Hoodie:
                mesh.Joint(Trunk).Paint(look.TopColour, tint: 0.88f);
                Band(0.55f, 0.595f);
                mesh.Joint(PersonJoint.Chest).Paint(look.TopColour, tint: 1)
                    .Loft(12, new(0.93f, 0.1f, 0.08f, -0.03f), new(0.95f, 0.122f, 0.105f, -0.03f),
                        new(1.0f, 0.11f, 0.1f, -0.045f), new(0.985f, 0.07f, 0.06f, -0.02f));
                mesh.Paint(0xffffff)
                    .Tube(4, (new(-0.03f, 0.95f, 0.075f), 0.006f), (new(-0.034f, 0.86f, 0.112f), 0.006f))
                    .Tube(4, (new(0.03f, 0.95f, 0.075f), 0.006f), (new(0.034f, 0.87f, 0.11f), 0.006f));
                break;
            case PersonTop.Coat or PersonTop.LongSleeves:
                // A collar and buttons.
                mesh.Paint(look.TopColour, tint: 0.8f)
                    .Loft(12, new(0.965f, 0.09f, 0.078f), new(1.0f, 0.076f, 0.072f, 0.004f), new(0.985f, 0.05f, 0.05f));
                // The lower two buttons, at 0.66 and 0.745, lie where hips and chest share the
                // cloth, so they need the same weights to stay on it.
                mesh.Joint(Trunk).Paint(0x6d5442);
                for (int i = 0; i < 3; i++) Dome(OnTrunk(0, 0.66f + 0.085f * i), 0, 0, 0.012f, 0.012f, 0.007f, 6);
                break;
            default:
                mesh.Paint(look.TopColour, tint: 0.75f)
                    .Loft(12, new(0.97f, 0.087f, 0.076f), new(0.992f, 0.073f, 0.068f), new(0.985f, 0.05f, 0.05f));
                break;
        }
    }

    /// <summary>A place on the front of the dressed body.</summary>
    Vector3 OnTrunk(float x, float y, float above = 0)
    {
        // Solves the ellipse of the outline for z: at half the width, the place lies at 0.87 of
        // the depth. An x beyond the width gives the centre's z instead of a root of a negative
        // number. The last parameter widens the outline and does not raise the place.
        var at = TrunkAt(y, above);
        return new(x, y, at.Z + at.Depth * MathF.Sqrt(MathF.Max(1 - x * x / (at.Width * at.Width), 0)));
    }

    /// <summary>A flat dome that lies on something: an eye, a cheek, a button.</summary>
    void Dome(Vector3 at, float yaw, float pitch, float width, float height, float depth, int sides) =>
        mesh.Pose(at.X, at.Y, at.Z, 90 + pitch, yaw)
            .Loft(sides, new(0, width, height), new(depth * 0.7f, width * 0.72f, height * 0.72f), new(depth, 0, 0))
            .Pose();

    void Arms()
    {
        bool isShort = look.Top is PersonTop.Shirt or PersonTop.Dress;
        for (int side = -1; side <= 1; side += 2)
        {
            int arm = side < 0 ? PersonJoint.LeftArm : PersonJoint.RightArm;
            float x = side * ShoulderWidth;
            mesh.Joint(Arm(arm));
            if (isShort)
            {
                mesh.Paint(look.Skin)
                    .Loft(8, new(0.53f, 0.03f, 0.031f, 0, x), new(0.62f, 0.036f, 0.036f, 0, x), new(0.715f, 0.035f, 0.036f, 0, x),
                        new(0.84f, 0.04f, 0.042f, 0, x));
                // Towards the top the rings shrink to nothing and move inwards by up to 0.048,
                // which rounds the shoulder into the trunk.
                mesh.Paint(look.TopColour, tint: 1)
                    .Loft(10, new(0.79f, 0.04f, 0.04f, 0, x + side * 0.004f), new(0.782f, 0.056f, 0.059f, 0, x + side * 0.004f),
                        new(0.85f, 0.052f, 0.058f, 0, x - side * 0.003f), new(0.9f, 0.047f, 0.054f, 0, x - side * 0.014f),
                        new(0.935f, 0.034f, 0.042f, 0, x - side * 0.031f), new(0.952f, 0, 0, 0, x - side * 0.048f));
            }
            else
            {
                mesh.Paint(look.TopColour, tint: 1)
                    .Loft(10, new(0.565f, 0.03f, 0.03f, 0, x), new(0.555f, 0.045f, 0.046f, 0, x),
                        new(0.64f, 0.047f, 0.048f, 0, x), new(0.715f, 0.047f, 0.049f, 0, x), new(0.8f, 0.051f, 0.054f, 0, x),
                        new(0.86f, 0.051f, 0.057f, 0, x - side * 0.004f), new(0.905f, 0.046f, 0.053f, 0, x - side * 0.015f),
                        new(0.937f, 0.034f, 0.041f, 0, x - side * 0.032f), new(0.953f, 0, 0, 0, x - side * 0.048f));
            }
            // The hand hangs with its palm to the body and its thumb ahead.
            float wrist = ShoulderHeight - UpperArm - Forearm;
            // The hand joint comes two after its arm. A glove colour of 0 means no gloves. The
            // last pose is emptied so that the cuff below is placed beside the body and not at the
            // thumb.
            mesh.Joint(arm + 2).Paint(look.Gloves != 0 ? look.Gloves : look.Skin)
                .Ball(x, wrist - 0.034f, 0.004f, 0.034f, 0.052f, 0.043f, 8, 5)
                .Pose(x - side * 0.012f, wrist - 0.022f, 0.04f, pitch: -35).Ball(0, 0, 0, 0.016f, 0.03f, 0.016f, 6, 4).Pose();
            // The cuff keeps the hand's joint and the colour of the glove, and is wide enough to
            // go over the end of a long sleeve.
            if (look.Gloves != 0)
                mesh.Loft(8, new(wrist - 0.02f, 0.036f, 0.036f, 0, x), new(wrist + 0.045f, 0.052f, 0.052f, 0, x),
                    new(wrist + 0.05f, 0.03f, 0.03f, 0, x));
        }
    }
}
