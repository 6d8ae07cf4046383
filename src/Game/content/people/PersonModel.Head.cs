/*
 * Shapes the head and what grows on it: skull and ears in Head, features in Face, hair and beard
 * in Hair. Everything goes into the mesh shared by the whole model, whose joint, paint and pose
 * carry over from one call to the next. OnFace gives features their depth on the curved face, and
 * Shell wraps hair, and also hats, round the skull. Eyes, brows and the three mouths have joints
 * of their own, so that movements can blink, frown or laugh without another mesh.
 */
using System.Numerics;
using static Game.PersonSkeleton;

namespace Game;

partial class PersonModel
{
    const uint Ink = 0x38262a;
    /// <summary>
    /// The ellipsoid that Shell wraps. It follows the skull made in Head by hand, so a change to
    /// one needs the same change to the other.
    /// </summary>
    static readonly Vector3 headMiddle = new(0, 1.215f, 0), headRadii = new(0.214f, 0.212f, 0.206f);

    /// <summary>
    /// The light is the part of the colour that is kept: 1 leaves it as it is, 0 gives black.
    /// </summary>
    static uint Darker(uint rgb, float light) => Mix(0, rgb, light);

    static uint Mix(uint a, uint b, float part)
    {
        // Blends one byte and puts it back in its place; fractions are cut off, so half of 255 is
        // 127. The part has to stay within 0 and 1, or a channel could spill into its neighbour.
        uint Channel(int shift) => (uint)float.Lerp(a >> shift & 255, b >> shift & 255, part) << shift;
        return Channel(16) | Channel(8) | Channel(0);
    }

    void Head()
    {
        // Rings from the chin at 1.0 to the crown at 1.424, widest between 1.155 and 1.22. The
        // first and last have no width, which closes the shape.
        mesh.Joint(PersonJoint.Head)
            .Paint(look.Skin)
            .Loft(18, new(1.0f, 0, 0, 0.01f), new(1.008f, 0.08f, 0.075f, 0.01f), new(1.04f, 0.145f, 0.138f, 0.008f),
                new(1.09f, 0.193f, 0.182f, 0.004f), new(1.155f, 0.212f, 0.201f), new(1.22f, 0.212f, 0.205f),
                new(1.3f, 0.194f, 0.192f), new(1.37f, 0.148f, 0.15f), new(1.41f, 0.086f, 0.09f), new(1.424f, 0, 0));
        // Hair that falls over the ears is hardly thicker than they are.
        if (look.Hair is PersonHair.Bob or PersonHair.Long) return;
        for (int side = -1; side <= 1; side += 2) mesh.Ball(side * 0.212f, 1.175f, -0.01f, 0.022f, 0.042f, 0.034f, 7, 5);
    }

    /// <summary>Where the face is at a place beside its middle.</summary>
    static Vector3 OnFace(float x, float y, float above = 0)
    {
        // Both are shares of the face's half height and half width. At the middle the depth is
        // 0.205; halfway to the side, at x = 0.1065, it is about 0.178. Beyond the outline the
        // root would be of a negative number, so it is held at 0.
        float up = (y - 1.19f) / 0.225f, wide = x / 0.213f;
        return new(x, y, 0.205f * MathF.Sqrt(MathF.Max(1 - wide * wide - up * up, 0)) + above);
    }

    void Face()
    {
        uint blush = Mix(look.Skin, 0xff6f61, 0.32f);
        for (int side = -1; side <= 1; side += 2)
        {
            var eye = OnFace(side * 0.078f, EyeHeight, -0.001f);
            // The glint and the lashes stay on this joint too, so all of them close together when
            // a blink flattens it.
            mesh.Joint(PersonJoint.Eyes).Paint(Ink, gloss: 0.6f);
            Dome(eye, side * 20, 0, 0.028f, 0.039f, 0.012f, 16);
            mesh.Paint(0xffffff, glow: 0.2f);
            // The glint is moved to the same side in both eyes, as from one light. The eyes turn
            // outwards by 20 degrees, so that move goes towards the nose on one and away from it
            // on the other, hence the two depths.
            Dome(eye + new Vector3(0.008f, 0.014f, side > 0 ? 0.007f : 0.011f), side * 20, 0, 0.0095f, 0.0115f, 0.004f, 9);
            mesh.Pose(eye.X, eye.Y, eye.Z, yaw: side * 20);
            if (look.HasLashes)
                mesh.Paint(Ink)
                    .Tube(4, (new(side * 0.012f, 0.034f, 0.006f), 0.004f), (new(side * 0.028f, 0.03f, 0.006f), 0.005f),
                        (new(side * 0.042f, 0.038f, 0.002f), 0.002f));

            var brow = OnFace(side * 0.08f, EyeHeight + 0.068f, 0.001f);
            // A joint for each brow lets them move apart from each other.
            mesh.Joint(side < 0 ? PersonJoint.LeftBrow : PersonJoint.RightBrow)
                .Paint(Darker(look.HairColour, 0.85f))
                .Pose(brow.X, brow.Y, brow.Z, yaw: side * 20);
            mesh.Tube(5, (new(-0.031f, -0.005f, -0.001f), 0.005f), (new(-0.01f, 0.004f, 0.002f), 0.0085f),
                (new(0.012f, 0.004f, 0.002f), 0.0085f), (new(0.031f, -0.005f, -0.001f), 0.005f));

            var cheek = OnFace(side * 0.122f, EyeHeight - 0.058f, -0.004f);
            mesh.Joint(PersonJoint.Head).Paint(blush);
            Dome(cheek, side * 37, 8, 0.031f, 0.022f, 0.0075f, 10);
        }
        // The brows left a pose behind, so it is cleared before the nose is placed in the head's
        // own measures.
        mesh.Pose().Paint(Mix(look.Skin, 0xe88a6a, 0.25f)).Ball(0, EyeHeight - 0.035f, 0.204f, 0.02f, 0.017f, 0.018f, 8, 5);

        // Three mouths: the smile lies on the face, the others wait behind it.
        Lips(PersonJoint.Smile, 0.021f, 0);
        Lips(PersonJoint.Frown, -0.021f, -0.03f);
        var mouth = OnFace(0, EyeHeight - 0.098f, -0.045f);
        mesh.Joint(PersonJoint.OpenMouth).Paint(0x7a2c33);
        // A laughing mouth: nearly straight above, round below.
        mesh.Pose(mouth.X, mouth.Y, mouth.Z, pitch: 12).Sheet(12, 2, (u, v) =>
        {
            // The rim is wider below than above: sin is scaled by 0.046 there and by 0.01 above,
            // so it spans from -0.032 to 0.024 round the mouth's place. Towards v = 1 it closes to
            // a point slightly ahead.
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            return new Vector3(cos * 0.047f, sin * (sin > 0 ? 0.01f : 0.046f) + 0.014f, 0) * (1 - v) + new Vector3(0, 0, 0.008f * v);
        });
        mesh.Paint(0xf28482);
        Dome(mouth + new Vector3(0, -0.014f, 0.004f), 0, 12, 0.026f, 0.014f, 0.008f, 8);

        if (look.HasGlasses)
        {
            mesh.Joint(PersonJoint.Head).Paint(0x3b3f55, gloss: 0.4f);
            for (int side = -1; side <= 1; side += 2)
            {
                // Thirteen points for twelve steps: the last falls on the first and closes the
                // ring. Each takes its depth from OnFace, so the frame bends with the face, 0.017
                // ahead of it.
                mesh.Tube(4, [.. Enumerable.Range(0, 13).Select(i => i * MathF.Tau / 12)
                    .Select(turn => (OnFace(side * 0.08f + MathF.Cos(turn) * 0.052f, EyeHeight + MathF.Sin(turn) * 0.05f, 0.017f), 0.005f))]);
                // Starts at the outer edge of the ring, 0.08 + 0.052, and runs back to the ear.
                mesh.Tube(4, (OnFace(side * 0.132f, EyeHeight + 0.01f, 0.017f), 0.005f), (new(side * 0.212f, EyeHeight + 0.01f, 0.03f), 0.005f));
            }
            mesh.Tube(4, (OnFace(-0.03f, EyeHeight + 0.01f, 0.018f), 0.005f), (OnFace(0.03f, EyeHeight + 0.01f, 0.018f), 0.005f));
        }
        if (look.HasMoustache)
            for (int side = -1; side <= 1; side += 2)
                mesh.Joint(PersonJoint.Head)
                    .Paint(look.HairColour)
                    .Tube(6, (OnFace(0, EyeHeight - 0.064f, 0.004f), 0.014f),
                        (OnFace(side * 0.035f, EyeHeight - 0.068f, 0.004f), 0.014f), (OnFace(side * 0.066f, EyeHeight - 0.08f), 0.003f));
    }

    void Lips(int joint, float curve, float above)
    {
        Span<(Vector3, float)> lips = stackalloc (Vector3, float)[7];
        for (int i = 0; i < lips.Length; i++)
        {
            // Goes from -1 to 1. Squared, it lifts or lowers only the corners: with a curve of
            // 0.021 they end 0.021 above the middle, with -0.021 as far below. The end points are
            // thinner, which gives the line its taper.
            float x = (i - 3) / 3f;
            lips[i] = (OnFace(x * 0.046f, EyeHeight - 0.098f + curve * x * x, 0.001f + above), i is 0 or 6 ? 0.003f : 0.0062f);
        }
        mesh.Joint(joint).Paint(0x8c3b3b).Tube(4, lips);
    }

    /// <summary>
    /// A shell of hair or cloth over the head. Its rim is given as degrees down from the crown at the forehead, the
    /// temples and the neck; the sweep lowers the fringe on one side.
    /// </summary>
    void Shell(float thick, float front, float temple, float neck, float sweep = 0, float tufts = 0, float fall = 0) => mesh.Sheet(24, 7, (u, v) =>
    {
        // u goes round the head: 0 and 0.5 are the temples, 0.25 the forehead and 0.75 the neck.
        var (sin, cos) = MathF.SinCos(u * MathF.Tau);
        float ahead = MathF.Max(sin, 0), behind = MathF.Max(-sin, 0);
        // Blends from temple to forehead ahead and to neck behind, where the larger factor makes
        // the change come sooner. Sweep is nil at the temples and straight ahead and strongest
        // between, so 5 gives 2.5 degrees down on one side and up on the other. Tufts make three
        // lobes: 5 adds 5 degrees in the middle one and 2.5 at 30 degrees from a temple.
        float rim = float.Lerp(float.Lerp(temple, front, Smooth(ahead * 1.35f)), neck, Smooth(behind * 2.8f))
            + sweep * cos * ahead + tufts * MathF.Abs(MathF.Sin(u * MathF.Tau * 3)) * ahead;
        // The first row turns in under the rim, so that the shell looks thick.
        bool isTucked = v < 0.07f;
        // Up to v = 0.07 the angle stays at the rim while only the size grows; from there it falls
        // evenly to 0 at the crown. At v = 0.535 it is half the rim.
        var (down, height) = MathF.SinCos(MathF.Max(1 - MathF.Max(v - 0.07f, 0) / 0.93f, 0) * rim * MathF.PI / 180);
        float size = isTucked ? float.Lerp(0.97f, 1 + thick, v / 0.07f) : 1 + thick;
        // Long hair falls straight from where the head is widest.
        if (height < 0 && fall > 0) down = 1 - (1 - down) * (1 - fall);
        // Below the middle, fall keeps the hair wide: at 128 degrees the radius would shrink to
        // 0.79, but a fall of 0.85 holds it at about 0.97.
        return headMiddle + new Vector3(cos * down, height, sin * down) * headRadii * size;
    });

    void Hair()
    {
        mesh.Pose().Joint(PersonJoint.Head).Paint(look.HairColour, gloss: 0.12f);
        // Short, swept and curly hair leave out their raised tops under a hat, as these would
        // stick out through it. Their shells are thinner than the 0.1 or more of the hats' shells
        // and can stay.
        bool isCovered = look.Hat is not (PersonHat.None or PersonHat.Visor);
        switch (look.Hair)
        {
            case PersonHair.Short:
                Shell(0.07f, 56, 84, 122, sweep: 5, tufts: 5);
                if (!isCovered)
                    mesh.Pose(0.02f, 1.4f, 0.1f, pitch: 20, roll: -14).Ball(0, 0, 0, 0.13f, 0.045f, 0.085f, 10, 5).Pose();
                break;
            case PersonHair.Swept:
                Shell(0.075f, 58, 88, 118, sweep: -14);
                if (!isCovered)
                    mesh.Pose(-0.03f, 1.4f, 0.085f, pitch: 25, roll: 16).Ball(0, 0, 0, 0.15f, 0.055f, 0.1f, 10, 6).Pose();
                break;
            case PersonHair.Curly:
                Shell(0.08f, 54, 92, 124, tufts: 7);
                if (!isCovered)
                    for (int i = 0; i < 9; i++)
                    {
                        // Nine curls 40 degrees apart, close enough to overlap, with one more on
                        // the crown to fill the ring.
                        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9 + 0.3f);
                        mesh.Ball(cos * 0.15f, 1.345f + 0.02f * sin, sin * 0.14f - 0.01f, 0.075f, 0.075f, 0.075f, 7, 5);
                    }
                if (!isCovered) mesh.Ball(0, 1.41f, -0.01f, 0.1f, 0.07f, 0.1f, 8, 5);
                break;
            case PersonHair.Bob:
                Shell(0.1f, 60, 128, 134, sweep: 6, fall: 0.85f);
                break;
            case PersonHair.Long:
                Shell(0.085f, 58, 120, 130, sweep: -10, fall: 0.8f);
                // The long part hangs behind the head down to 0.8. At 1.18 it is 0.226 to each
                // side, wider than the head's 0.212, so it shows from the front.
                mesh.Loft(12, new(0.8f, 0, 0, -0.14f), new(0.815f, 0.09f, 0.03f, -0.14f), new(0.9f, 0.155f, 0.05f, -0.15f),
                    new(1.05f, 0.208f, 0.088f, -0.14f), new(1.18f, 0.226f, 0.115f, -0.122f), new(1.28f, 0.205f, 0.11f, -0.11f),
                    new(1.37f, 0.1f, 0.05f, -0.1f));
                break;
            case PersonHair.Bun:
                Shell(0.055f, 52, 86, 122, sweep: 8);
                mesh.Ball(0, 1.44f, -0.07f, 0.085f, 0.078f, 0.085f, 11, 7)
                    .Paint(look.Accent)
                    .Pose(0, 1.4f, -0.06f, pitch: -20).Cylinder(0, -0.01f, 0, 0.06f, 0.025f, 10)
                    .Pose();
                break;
            case PersonHair.Ponytail:
                Shell(0.06f, 56, 86, 122, sweep: -9);
                mesh.Tube(9, (new(0, 1.3f, -0.18f), 0.03f), (new(0, 1.31f, -0.235f), 0.05f), (new(0, 1.25f, -0.275f), 0.06f),
                    (new(0, 1.13f, -0.28f), 0.052f), (new(0, 1.03f, -0.265f), 0.03f), (new(0, 0.98f, -0.27f), 0.002f));
                mesh.Paint(look.Accent).Ball(0, 1.305f, -0.205f, 0.042f, 0.042f, 0.025f, 8, 5);
                break;
            case PersonHair.Bald:
                // A wreath from ear to ear: full at the neck, with a soft uneven rim.
                mesh.Sheet(22, 5, (u, v) =>
                {
                    // Middle is 0 at the ears and 1 at the neck. The clamp keeps the sine above 0,
                    // since rounding could make it slightly negative and its fractional power
                    // would not be a number.
                    float middle = MathF.Sin(MathF.PI * Math.Clamp(u, 0.004f, 0.996f)), full = MathF.Pow(middle, 0.35f);
                    var (sin, cos) = MathF.SinCos(MathF.PI * (1.0f + u));
                    // The wreath spans about 1.15 to 1.2 at the ears and 1.04 to 1.165 at the
                    // neck, before the waviness; next, full narrows it further towards its ends.
                    float high = 1.2f - 0.035f * middle + 0.009f * MathF.Sin(u * 25), low = 1.15f - 0.11f * middle;
                    float y = float.Lerp((high + low) / 2, float.Lerp(low, high, v), full);
                    // As far out as the head at this height, and as thick as hair in between.
                    float round = MathF.Sqrt(MathF.Max(1 - MathF.Pow((y - 1.2f) / 0.225f, 2), 0.1f));
                    // Between 0.985 and 1.115 of the head's size: both edges sink just under the
                    // skin, so no gap shows.
                    float thick = 0.985f + 0.13f * MathF.Sqrt(MathF.Sin(Math.Clamp(v, 0.001f, 0.999f) * MathF.PI)) * full;
                    return new(cos * 0.212f * round * thick, y, sin * 0.204f * round * thick);
                });
                break;
        }
        // The colour is set again because a bun or ponytail leaves the accent behind. This stands
        // after the switch, so bald people can have a beard too.
        if (look.HasBeard)
            mesh.Paint(look.HairColour).Sheet(16, 4, (u, v) =>
            {
                // From ear to ear round the chin, leaving the mouth free.
                float turn = MathF.PI * (0.02f + 0.96f * u), middle = MathF.Sin(turn);
                var (sin, cos) = MathF.SinCos(turn);
                // The upper edge drops from 1.175 near the ears to 1.075 in front, while the lower
                // one stays at 0.985, just under the chin.
                float top = float.Lerp(1.175f, 1.075f, Smooth(middle * 1.5f - 0.3f));
                float y = float.Lerp(0.985f, top, v);
                float wide = MathF.Sqrt(MathF.Max(1 - MathF.Pow((y - 1.19f) / 0.225f, 2), 0.02f));
                // Thickest at v = 0.4, with 1.10 of the face's size, and down to 1.02 from v = 0.8
                // up, so the upper edge lies nearly flat but still outside the skin.
                float thick = 1 + 0.08f * MathF.Sin(MathF.Min(v * 1.25f, 1) * MathF.PI) + 0.02f;
                return new(cos * 0.212f * wide * thick, y, sin * 0.203f * wide * thick);
            });
    }
}
