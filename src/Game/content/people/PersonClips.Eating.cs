using System.Numerics;
using Engine;
using static Game.PersonPose;
using static Game.PersonSkeleton;

namespace Game;

static partial class PersonClips
{
    static readonly Vector3 Lap = new(0.1f, 0.665f, 0.2f);

    // The seat carries the thighs, which slope a little; the shins hang down from its edge until the toes touch the ground.
    const float Sink = SeatHeight / Size - 0.475f, Slope = 0.065f, Rest = LegHeight + Sink - Shin - AnkleHeight - 0.03f - Slope, Toes = 20;

    /// <summary>On the way between standing (0) and sitting (1).</summary>
    static void Seat(this BodyPose pose, float time, float down)
    {
        float lean = MathF.Sin(down * MathF.PI);
        pose.Hips(y: Sink * down - 0.004f, z: -0.04f * lean, pitch: 22 * lean - 4 * down);
        // First the seat, then the feet leave the ground.
        float up = Ramp(down, 0.6f, 1);
        pose.Foot(Left, 0.015f, Rest * up, 0.225f * down, Toes * up, yaw: 8);
        pose.Foot(Right, 0.015f, Rest * up, 0.225f * down, Toes * up, yaw: 8);
        pose.Chest(pitch: 14 * lean + 3 * down - 0.8f * Wave(time, 2.5f));
        pose.Head(pitch: -12 * lean);
        pose.Reach(Left, Down, Lap, down);
        pose.Reach(Right, Down, Lap, down);
    }

    public static readonly AnimationClip SitDown = Clip("SitDown", 1.1f, false, (pose, time) => pose.Seat(time, Ramp(time, 0.05f, 1.05f)));
    public static readonly AnimationClip StandUp = Clip("StandUp", 1, false, (pose, time) => pose.Seat(time, 1 - Ramp(time, 0, 0.9f)));

    /// <summary>Sits, looks about and swings the legs.</summary>
    public static readonly AnimationClip Sitting = Clip("IdleSitDown", 7.5f, true, (pose, time) =>
    {
        pose.Seat(time, 1);
        float swing = Hold(time, 0.6f, 1.2f, 3.4f, 4.0f);
        pose.Foot(Left, 0.015f, Rest, 0.225f + 0.03f * swing * Wave(time, 1.2f), Toes, yaw: 8);
        pose.Foot(Right, 0.015f, Rest, 0.225f - 0.03f * swing * Wave(time, 1.2f), Toes, yaw: 8);
        pose.Head(pitch: -2, yaw: 24 * Hold(time, 1.4f, 1.9f, 3.0f, 3.5f) - 20 * Hold(time, 4.6f, 5.1f, 6.2f, 6.8f), roll: 3 * Wave(time, 3.75f));
    });

    // The next ones move only the arms and the face of somebody who sits or walks.

    static void Bite(BodyPose pose, float time, float up, float chew)
    {
        // Chewing: the mouth opens for the bite, then the cheeks work.
        pose.Head(pitch: 6 - 5 * up + 2.5f * chew * Wave(time, 0.36f), roll: 2 * chew * Wave(time, 0.72f));
        pose.Face(brows: 0.5f * up, mouth: MathF.Max(0.8f * up, chew * (0.14f + 0.1f * Wave(time, 0.36f))),
            eyes: 0.9f * Hold(chew, 0.2f, 0.7f, 2, 3));
    }

    /// <summary>A bite from the right hand, with relish, and again.</summary>
    public static readonly AnimationClip Eating = Clip("UpperEating", 3.6f, true, (pose, time) =>
    {
        float up = Hold(time, 0.1f, 0.75f, 1.05f, 1.6f), chew = Hold(time, 1.0f, 1.2f, 3.1f, 3.5f);
        pose.Reach(Right, new(0.1f, 0.79f, 0.26f), new(0.045f, 1.035f, 0.235f), up, elbow: 0.25f * up, twist: -30);
        pose.Hand(Left, 0.13f, 0.77f, 0.24f, twist: -20);
        Bite(pose, time, up, chew);
    });

    /// <summary>A long sip and a happy breath.</summary>
    public static readonly AnimationClip Drinking = Clip("UpperDrinking", 3.6f, true, (pose, time) =>
    {
        float up = Hold(time, 0.1f, 0.8f, 1.9f, 2.5f), relief = Hold(time, 2.4f, 2.7f, 3.1f, 3.5f);
        pose.Reach(Right, new(0.1f, 0.79f, 0.26f), new(0.05f, 1.03f, 0.235f), up, elbow: 0.3f * up, twist: -30, bend: -35 * up);
        pose.Hand(Left, 0.13f, 0.77f, 0.24f, twist: -20);
        pose.Head(pitch: 4 - 16 * up - 3 * relief);
        pose.Face(brows: 0.4f * up + 0.5f * relief, mouth: 0.25f * up + 0.55f * relief, eyes: up > 0.9f || relief > 0.5f ? 0.9f : 0);
    });

    /// <summary>The face of somebody who is disappointed.</summary>
    public static readonly AnimationClip Sorry = Clip("FaceSorry", 2, true, (pose, time) =>
        pose.Face(brows: 0.3f + 0.2f * Wave(time, 2), anger: -0.8f, smile: -0.8f));

    static AnimationClip Carry(string name, Vector3 hands, float twist) => Clip(name, 2.4f, true, (pose, time) =>
    {
        for (int side = Left; side <= Right; side += 2)
            pose.Hand(side, hands.X, hands.Y + 0.004f * Wave(time, 1.2f), hands.Z, twist: twist);
    });

    /// <summary>A tray before the belly, level on both hands.</summary>
    public static readonly AnimationClip HoldTray = Carry("UpperHoldingTray", new(0.17f, 0.72f, 0.235f), -70);
    /// <summary>A box between both hands.</summary>
    public static readonly AnimationClip HoldBox = Carry("UpperHoldingBox", new(0.22f, 0.7f, 0.215f), -10);
}
