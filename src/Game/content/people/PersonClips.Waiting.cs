/*
 * Builds the loops that somebody plays while standing about, from a calm shift of weight to a
 * small dance. Each lambda turns the time into weights for its gestures and poses the body from
 * them. The gestures are back at 0 before the clip ends, and the length given to Ease divides the
 * clip into whole parts, so that the end runs into the beginning. Keep both when changing a
 * length.
 */
using System.Numerics;
using Engine;
using static Game.PersonPose;

namespace Game;

static partial class PersonClips
{
    /// <summary>Shifts the weight, looks about a little.</summary>
    public static readonly AnimationClip Idle = Clip("Idle", 8.333f, true, (pose, time) =>
    {
        // The weight goes to one side until 4.6 and then to the other. Each look below falls
        // inside one of these halves, so the head turns once per side.
        pose.Ease(time, 8.333f / 3, Hold(time, 0.9f, 1.8f, 3.9f, 4.6f) - Hold(time, 4.6f, 5.4f, 7.3f, 8.2f));
        float right = Hold(time, 1.4f, 1.9f, 3.1f, 3.6f), left = Hold(time, 5.0f, 5.5f, 6.7f, 7.3f);
        pose.Head(pitch: 3 * left - 2 * right, yaw: 26 * right - 22 * left, roll: 4 * left - 3 * right);
        pose.Face(brows: 0.4f * right);
    });

    /// <summary>Looks at the watch, twice, and lets out a sigh.</summary>
    public static readonly AnimationClip Watch = Clip("WaitIdle1", 8.867f, true, (pose, time) =>
    {
        float look = Hold(time, 0.8f, 1.3f, 3.0f, 3.5f) + Hold(time, 5.2f, 5.6f, 6.5f, 7.0f);
        float sigh = Hold(time, 3.4f, 4.0f, 4.3f, 5.0f);
        pose.Ease(time, 8.867f / 3, 0.8f * Hold(time, 0.3f, 1.2f, 7.4f, 8.5f));
        pose.Chest(pitch: 5 * look - 5 * sigh);
        pose.Reach(Left, Down, new(0.04f, 0.84f, 0.22f), look, elbow: 0.5f * look, twist: 60 * look);
        pose.Head(pitch: 20 * look - 8 * sigh, yaw: -12 * look + 20 * sigh, roll: -5 * look);
        pose.Face(brows: 0.6f * look - 0.3f * sigh, anger: -0.4f * sigh, mouth: 0.3f * Hold(time, 3.5f, 3.8f, 4.2f, 4.6f));
    });

    /// <summary>Stretches with a big yawn.</summary>
    public static readonly AnimationClip Yawn = Clip("WaitIdle2", 7, true, (pose, time) =>
    {
        float up = Hold(time, 0.9f, 2.1f, 3.2f, 4.3f);
        float yawn = Hold(time, 1.1f, 1.9f, 3.0f, 3.6f);
        float shake = Hold(time, 4.3f, 4.6f, 5.2f, 5.6f);
        pose.Ease(time, 3.5f);
        pose.Chest(pitch: -9 * up, roll: 5 * up * Wave(time, 2.4f));
        // The hand goes out to the side first and up afterwards. At half of up the starting point
        // is already out at the side, while up * up has covered only a quarter of the way
        // overhead.
        pose.Reach(Left, Vector3.Lerp(Down, new(0.3f, 0.85f, 0.1f), MathF.Min(up * 2, 1)), new(0.2f, 1.22f, 0.02f), up * up, elbow: 0.5f * up);
        pose.Reach(Right, Vector3.Lerp(Down, new(0.3f, 0.85f, 0.1f), MathF.Min(up * 2, 1)), new(0.24f, 1.2f, 0.02f), up * up, elbow: 0.5f * up);
        pose.Head(pitch: -14 * up, yaw: 14 * shake * Wave(time, 0.45f), roll: 5 * up);
        pose.Face(brows: 0.8f * up, mouth: yawn, eyes: yawn);
    });

    /// <summary>Hands behind the back, rocks on the heels, peers over the counter, scratches the head.</summary>
    public static readonly AnimationClip Curious = Clip("WaitIdle3", 13.333f, true, (pose, time) =>
    {
        float rock = Hold(time, 0.4f, 1.0f, 4.6f, 5.2f);
        float peer = Hold(time, 5.4f, 6.0f, 7.8f, 8.4f);
        float think = Hold(time, 8.9f, 9.5f, 11.8f, 12.6f);
        // The positive half of the sway lifts the body onto the toes, the negative half tips the
        // feet back by up to 12 onto the heels. Rocking is over at 5.2 and peering starts at 5.4,
        // so toes never goes past 1.
        float sway = rock * Wave(time, 1.4f), toes = Math.Clamp(sway, 0, 1) + peer;
        pose.Ease(time, 13.333f / 5, -think);
        pose.Hips(y: 0.03f * toes, z: 0.018f * toes - 0.012f * MathF.Max(-sway, 0));
        for (int side = Left; side <= Right; side += 2)
            pose.Foot(side, 0.012f, 0.045f * toes, 0.012f * toes, 24 * toes - 12 * MathF.Max(-sway, 0));
        pose.Chest(pitch: -3 * rock + 6 * peer);
        // Rocking ends long before thinking starts at 8.9, so at most one of the two blocks places
        // the right hand at any time.
        if (rock > 0)
        {
            pose.Reach(Left, Down, new(0.05f, 0.66f, -0.15f), rock);
            pose.Reach(Right, Down, new(0.05f, 0.68f, -0.16f), rock);
        }
        float scratch = think * Wave(time, 0.36f);
        if (think > 0)
        {
            var head = new Vector3(0.25f + 0.012f * scratch, 1.2f + 0.016f * scratch, 0.02f);
            pose.Reach(Right, By(new(0.34f, 0.95f, 0.12f), think), head, think * think, elbow: 0.8f * think);
        }
        float look = 24 * Hold(time, 1.8f, 2.4f, 3.4f, 4.0f) + 26 * peer * Wave(time, 2.4f, 0.25f);
        pose.Head(pitch: -7 * peer + 3 * rock - 5 * think, yaw: look - 12 * think, roll: 9 * think);
        pose.Face(brows: 0.8f * peer + 0.5f * think, anger: -0.3f * think);
    });

    /// <summary>A small dance to the music of the store.</summary>
    public static readonly AnimationClip Dance = Clip("WaitIdle4", 5.833f, true, (pose, time) =>
    {
        // Ten beats fill the loop. One sway to both sides takes two beats, so five fit exactly,
        // while the bounce, being its absolute value, peaks on every beat. The hips stay between
        // 0.035 and 0.01 below standing, which keeps the knees bent.
        const float Beat = 5.833f / 10;
        float on = Hold(time, 0.1f, 0.6f, 5.2f, 5.75f);
        float side = on * Wave(time, 2 * Beat);
        float bounce = on * MathF.Abs(Wave(time, 2 * Beat));
        pose.Ease(time, 5.833f / 2);
        pose.Hips(x: 0.035f * side, y: -0.035f * on + 0.025f * bounce, yaw: 10 * side, roll: 5 * side);
        pose.Foot(Left, 0.015f, 0.02f * MathF.Max(side, 0), 0, 18 * MathF.Max(side, 0));
        pose.Foot(Right, 0.015f, 0.02f * MathF.Max(-side, 0), 0, 18 * MathF.Max(-side, 0));
        pose.Chest(yaw: -12 * side, roll: -7 * side);
        pose.Reach(Left, Down, new(0.17f, 0.78f + 0.05f * side, 0.16f + 0.05f * side), on);
        pose.Reach(Right, Down, new(0.17f, 0.78f - 0.05f * side, 0.16f - 0.05f * side), on);
        pose.Head(pitch: 4 * bounce, yaw: 6 * side, roll: 8 * side);
        pose.Face(brows: 0.7f * on, eyes: 0.85f * Hold(time, 1.2f, 1.4f, 4.2f, 4.4f));
    });
}
