using System.Numerics;
using Engine;
using static Game.PersonSkeleton;

namespace Game;

/// <summary>
/// The words in which clips speak of a person. Places are those of a standing person, in metres from between the feet;
/// hands keep theirs beside the chest, so that they follow when the body bends. Degrees: ahead, to the right, to the side.
/// </summary>
static class PersonPose
{
    public const int Left = -1, Right = 1;

    /// <summary>Moves and turns the hips; bend the chest and place the feet afterwards.</summary>
    public static void Hips(this BodyPose pose, float x = 0, float y = 0, float z = 0, float pitch = 0, float yaw = 0, float roll = 0)
    {
        pose.Move(PersonJoint.Hips, x, y, z);
        pose.Turn(PersonJoint.Hips, pitch, yaw, roll);
    }

    public static void Chest(this BodyPose pose, float pitch = 0, float yaw = 0, float roll = 0) => pose.Turn(PersonJoint.Chest, pitch, yaw, roll);
    public static void Head(this BodyPose pose, float pitch = 0, float yaw = 0, float roll = 0) => pose.Turn(PersonJoint.Head, pitch, yaw, roll);

    /// <summary>Sets a foot down: where its ankle is beside standing still, and how far it tips to its toes.</summary>
    public static void Foot(this BodyPose pose, int side, float x = 0, float y = 0, float z = 0, float pitch = 0, float yaw = 6)
    {
        int leg = side < 0 ? PersonJoint.LeftLeg : PersonJoint.RightLeg;
        var hips = pose.Turns[PersonJoint.Hips];
        var back = Quaternion.Conjugate(hips);
        var ankle = new Vector3(side * (LegWidth + x), AnkleHeight + y, z);
        var reach = Vector3.Transform(ankle - pose.Positions[PersonJoint.Hips], back) - new Vector3(side * LegWidth, LegHeight - HipsHeight, 0);
        Bend(pose, leg, reach, Vector3.Transform(new Vector3(side * 0.12f, 0, 1), back), Thigh, Shin, 1);
        pose.Turns[leg + 2] = Quaternion.Conjugate(hips * pose.Turns[leg] * pose.Turns[leg + 1]) * Maths.Euler(pitch, side * yaw, 0);
    }

    /// <summary>Both feet stay where they are while the hips move.</summary>
    public static void Stand(this BodyPose pose, float apart = 0.012f)
    {
        pose.Foot(Left, apart);
        pose.Foot(Right, apart);
    }

    /// <summary>Where a hand hangs.</summary>
    public static readonly Vector3 Down = new(0.185f, 0.555f, 0.03f);

    /// <summary>Takes a hand from one place to another, as far as the part says.</summary>
    public static void Reach(this BodyPose pose, int side, Vector3 from, Vector3 to, float part, float elbow = 0, float twist = 0, float bend = 0)
    {
        var at = Vector3.Lerp(from, to, part);
        pose.Hand(side, at.X, at.Y, at.Z, elbow, twist, bend);
    }

    /// <summary>Takes a hand somewhere; x counts away from the middle. The elbow sinks, or rises with the given part.</summary>
    public static void Hand(this BodyPose pose, int side, float x, float y, float z, float elbow = 0, float twist = 0, float bend = 0)
    {
        int arm = side < 0 ? PersonJoint.LeftArm : PersonJoint.RightArm;
        var reach = new Vector3(side * (x - ShoulderWidth), y - ShoulderHeight, z);
        Bend(pose, arm, reach, new Vector3(side * (0.35f + elbow), -0.6f + elbow, -0.5f), UpperArm, Forearm, -1);
        pose.Turn(arm + 2, bend, side * twist);
    }

    /// <summary>Lets an arm hang, swung ahead and away from the body by degrees, with a bent elbow.</summary>
    public static void Arm(this BodyPose pose, int side, float ahead = 0, float away = 7, float elbow = 12)
    {
        int arm = side < 0 ? PersonJoint.LeftArm : PersonJoint.RightArm;
        pose.Turns[arm] = Maths.Euler(-ahead, 0, side * away);
        pose.Turns[arm + 1] = Maths.Euler(-elbow, 0, 0);
    }

    /// <summary>
    /// The face: brows rise (or sink, when less than 0) and tilt towards anger (or worry), the mouth opens, the eyes close,
    /// all from 0 to 1.
    /// </summary>
    public static void Face(this BodyPose pose, float brows = 0, float anger = 0, float mouth = 0, float eyes = 0, float smile = 1)
    {
        pose.Move(PersonJoint.LeftBrow, 0.006f * anger, 0.02f * brows - 0.008f * anger);
        pose.Move(PersonJoint.RightBrow, -0.006f * anger, 0.02f * brows - 0.008f * anger);
        pose.Turn(PersonJoint.LeftBrow, 0, 0, -24 * anger);
        pose.Turn(PersonJoint.RightBrow, 0, 0, 24 * anger);
        pose.Scales[PersonJoint.Eyes] = new(1 + 0.05f * eyes, 1 - 0.85f * eyes, 1);
        // The open mouth comes out of the face and hides the smile.
        float open = Math.Clamp(mouth * 4, 0, 1);
        pose.Move(PersonJoint.OpenMouth, 0, 0, 0.046f * open);
        pose.Scales[PersonJoint.OpenMouth] = new(0.6f + 0.45f * mouth, 0.25f + 0.8f * mouth, 1);
        float frown = smile < 0 && open == 0 ? 1 : 0;
        pose.Move(PersonJoint.Frown, 0, 0, 0.03f * frown);
        pose.Scales[PersonJoint.Frown] = new(0.75f - 0.25f * smile, MathF.Max(-smile, 0.1f), 1);
        pose.Move(PersonJoint.Smile, 0, 0, -0.03f * MathF.Max(open, frown));
        pose.Scales[PersonJoint.Smile] = new(0.75f + 0.25f * smile, MathF.Max(smile, 0.1f), 1);
    }

    /// <summary>Bends a limb of two bones so that its end reaches a place; the joint in its middle points to the pole.</summary>
    static void Bend(BodyPose pose, int joint, Vector3 reach, Vector3 pole, float upper, float lower, float way)
    {
        float distance = Math.Clamp(reach.Length(), MathF.Abs(upper - lower) + 0.02f, upper + lower - 0.0005f);
        var along = Maths.Normalised(reach);
        var aside = Maths.Normalised(pole - along * Vector3.Dot(pole, along));
        float cosine = (upper * upper + distance * distance - lower * lower) / (2 * upper * distance);
        float sine = MathF.Sqrt(MathF.Max(1 - cosine * cosine, 0));
        float inside = MathF.Acos(Math.Clamp((upper * upper + lower * lower - distance * distance) / (2 * upper * lower), -1, 1));
        var bone = along * cosine + aside * sine;
        pose.Turns[joint] = Maths.LookRotation((aside * cosine - along * sine) * way, -bone);
        pose.Turns[joint + 1] = Maths.Euler((180 - Maths.ToDegrees(inside)) * way, 0, 0);
    }

    /// <summary>From 0 to 1 between two moments, soft at both ends.</summary>
    public static float Ramp(float time, float from, float to)
    {
        float part = Math.Clamp((time - from) / (to - from), 0, 1);
        return part * part * (3 - 2 * part);
    }

    /// <summary>Rises to 1 between the first two moments and falls again between the last two.</summary>
    public static float Hold(float time, float from, float full, float until, float over) => Ramp(time, from, full) - Ramp(time, until, over);

    /// <summary>A wave of the given seconds, from -1 to 1.</summary>
    public static float Wave(float time, float seconds, float phase = 0) => MathF.Sin((time / seconds + phase) * MathF.Tau);
}
