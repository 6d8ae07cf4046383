using System.Numerics;
using Engine;
using static Game.PersonPose;

namespace Game;

/// <summary>The movements of people. Each begins and ends near the relaxed stance, so that one flows into the next.</summary>
static partial class PersonClips
{
    static AnimationClip Clip(string name, float seconds, bool loops, Action<BodyPose, float> write) => new(name, seconds, loops, (pose, time) =>
    {
        write(pose, time);
        // Everybody blinks now and then, wherever the movement leaves the eyes open.
        pose.Scales[PersonJoint.Eyes].Y *= 1 - 0.9f * MathF.Max(Blink(time, 3.7f), Blink(time, 5.9f));
    });

    static float Blink(float time, float every) => Hold(Maths.Repeat(time + 0.8f, every), 0, 0.06f, 0.09f, 0.17f);

    /// <summary>Where a raised hand sets out from: it goes round by a point ahead of the body, not through it.</summary>
    static Vector3 By(Vector3 point, float part) => Vector3.Lerp(Down, point, MathF.Min(2 * part, 1));

    /// <summary>Metres that a foot stays on the ground in each step.</summary>
    const float Tread = 0.42f;

    /// <summary>Metres of a whole cycle, two steps, at a walking speed.</summary>
    public static float StrideAt(float speed) => 0.45f + 0.33f * speed;

    /// <summary>One cycle lasts a second here: whoever plays it sets the pace by the way that the body really goes.</summary>
    static AnimationClip Walk(float speed)
    {
        float stride = StrideAt(speed), ground = Tread / stride, hurry = Math.Clamp((speed - 1) / 1.6f, 0, 1);
        return Clip($"Walk{speed}", 1, true, (pose, time) =>
        {
            // Lowest when a foot takes the weight; in a quick step that is a moment after it lands.
            float settle = Wave(time, 0.5f, 0.25f - 2 * (0.02f + 0.15f * hurry)), swing = Wave(time, 1, 0.22f);
            float side = Wave(time, 1, -0.06f), sink = 0.028f + (0.017f + 0.009f * hurry) * settle;
            pose.Hips(x: 0.014f * side, y: -sink, pitch: 1 + 3 * hurry, yaw: 7 * swing, roll: -2.5f * side);
            pose.Chest(pitch: 2 * hurry, yaw: -13 * swing, roll: 2);
            pose.Head(pitch: -2 - 4 * hurry - 1.5f * settle, yaw: 6 * swing, roll: 1.5f * Wave(time, 1, 0.1f));
            pose.Step(Left, time, ground, hurry);
            pose.Step(Right, time + 0.5f, ground, hurry);
            float reach = 24 + 12 * hurry, bend = 16 + 26 * hurry;
            pose.Arm(Left, ahead: 4 - reach * swing, away: 8, elbow: bend + 10 * MathF.Max(-swing, 0));
            pose.Arm(Right, ahead: 4 + reach * swing, away: 8, elbow: bend + 10 * MathF.Max(swing, 0));
        });
    }

    /// <summary>A foot lands on its heel, goes back with the ground, leaves it over the toes and swings ahead.</summary>
    static void Step(this BodyPose pose, int side, float time, float ground, float hurry)
    {
        const float Toes = 0.1f, Heel = 0.05f, Sole = PersonSkeleton.AnkleHeight;
        float cycle = Maths.Repeat(time, 1), tip, at, lift = 0;
        if (cycle < ground)
        {
            float part = cycle / ground;
            at = Tread * (0.46f - part);
            tip = part < 0.2f ? -16 * (1 - part / 0.2f) : 42 * Ramp(part, 0.55f, 1.1f);
        }
        else
        {
            float part = (cycle - ground) / (1 - ground), carry = (1 - ground) / ground * Tread;
            // It leaves and comes back with the speed of the ground, so it never jerks.
            float square = part * part, cube = square * part;
            at = -0.54f * Tread * (2 * cube - 3 * square + 1) + 0.46f * Tread * (3 * square - 2 * cube)
                - carry * 0.6f * (cube - 2 * square + part + cube - square);
            tip = float.Lerp(38 + 25 * MathF.Sin(MathF.Min(part * 2.2f, 1) * MathF.PI), -16, Ramp(part, 0.1f, 0.95f));
            lift = (0.035f + 0.045f * hurry) * MathF.Sin(part * MathF.PI);
        }
        // The ankle turns round whatever touches the ground.
        var (sin, cos) = MathF.SinCos(Maths.ToRadians(tip));
        float behind = tip > 0 ? -Toes : Heel, pivot = tip > 0 ? Toes : -Heel;
        pose.Foot(side, 0.004f, Sole * cos - behind * sin - Sole + lift, at + pivot + Sole * sin + behind * cos, tip, yaw: 4);
    }

    /// <summary>From standing still to a run; each is right at its speed.</summary>
    public static readonly (float At, AnimationClip Clip)[] Walks =
    [
        (0, Clip("WalkStill", 1, true, (pose, _) => pose.Ease(0, 1))),
        .. new[] { 0.7f, 1.2f, 1.8f, 2.4f, 3.2f }.Select(speed => (speed, Walk(speed))),
    ];

    /// <summary>Standing at ease: breath, and the weight on one leg (-1 is the left one, 1 the right).</summary>
    static void Ease(this BodyPose pose, float time, float breath, float weight = 0)
    {
        float air = Wave(time, breath);
        pose.Hips(x: 0.022f * weight, y: -0.004f - 0.006f * MathF.Abs(weight), yaw: -4 * weight, roll: 2.5f * weight);
        pose.Chest(pitch: -0.8f * air, yaw: 3 * weight, roll: -2.5f * weight);
        pose.Stand();
        pose.Arm(Left, ahead: 2 - 2 * weight + air, away: 8 + air, elbow: 13 + 2 * air);
        pose.Arm(Right, ahead: 2 + 2 * weight + air, away: 8 + air, elbow: 13 + 2 * air);
    }
}
