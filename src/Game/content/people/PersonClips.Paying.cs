/*
 * Builds the clips for paying and its outcome, and for taking things up. Clip gets a name, a
 * length, whether it loops and a lambda that poses the body for one moment. The lambda draws
 * weights from Hold or Ramp, 0 at rest and 1 at the height of a gesture, and scales angles and
 * reaches by them. Offering serves the three clips of holding out, PickUp makes the three of
 * taking. The lambdas keep no state, so a pose follows from its time alone.
 */
using System.Numerics;
using Engine;
using static Game.PersonPose;

namespace Game;

static partial class PersonClips
{
    /// <summary>
    /// Offer is also where Checkout hands over the slip, so moving it changes both sides of the
    /// counter. The x of a hand counts outward from the middle, which lets both hands share Hip.
    /// </summary>
    static readonly Vector3 Offer = new(0.09f, 1.02f, 0.29f), Hip = new(0.155f, 0.68f, 0.06f);

    /// <summary>
    /// Poses the body with the arm out by the given part, 0 to 1. PassOver climbs to 1 by 0.6,
    /// Offered stays between 0.96 and 1, and PassOverEnd starts from 1, so the arm carries on from
    /// one clip to the next.
    /// </summary>
    static void Offering(BodyPose pose, float time, float out_)
    {
        pose.Ease(time, 2.4f);
        pose.Chest(pitch: 7 * out_, yaw: -12 * out_);
        pose.Reach(Right, Down, Offer, out_, twist: -35 * out_);
        pose.Head(pitch: -3 * out_, yaw: 9 * out_, roll: 4 * out_);
        pose.Face(brows: 0.5f * out_);
    }

    /// <summary>Holds card or cash out over the counter, until somebody takes it.</summary>
    public static readonly AnimationClip PassOver = Clip("PassOver", 0.7f, false, (pose, time) => Offering(pose, time, Ramp(time, 0.05f, 0.6f)));
    public static readonly AnimationClip Offered = Clip("Offered", 4.8f, true, (pose, time) =>
    {
        Offering(pose, time, 1 - 0.04f * MathF.Abs(Wave(time, 2.4f)));
        pose.Head(yaw: -14 * Hold(time, 2.2f, 2.6f, 3.2f, 3.6f));
    });
    public static readonly AnimationClip PassOverEnd = Clip("PassOverEnd", 0.8f, false, (pose, time) => Offering(pose, time, 1 - Ramp(time, 0.05f, 0.65f)));

    /// <summary>Taps on a screen before the body, thinks, taps again.</summary>
    public static readonly AnimationClip Kiosk = Clip("KioskCheckout", 3.2f, false, (pose, time) =>
    {
        float up = Hold(time, 0, 0.4f, 2.7f, 3.1f);
        // The three taps have windows that do not overlap, so their sum stays within 0 and 1.
        // Thinking fills the gap between the second, over at 1.3, and the third, begun at 2.2.
        float tap = Hold(time, 0.5f, 0.62f, 0.66f, 0.8f) + Hold(time, 1.0f, 1.12f, 1.16f, 1.3f) + Hold(time, 2.2f, 2.32f, 2.36f, 2.5f);
        float think = Hold(time, 1.3f, 1.5f, 1.9f, 2.15f);
        pose.Ease(time, 3.2f);
        pose.Reach(Right, Down, new(0.1f - 0.05f * think, 0.93f + 0.06f * think, 0.22f + 0.07f * tap - 0.05f * think), up);
        pose.Head(pitch: 5 * up, yaw: 5 * up, roll: 9 * think);
        pose.Face(brows: 0.8f * think);
    });

    /// <summary>A contented nod and a wave of the hand.</summary>
    public static readonly AnimationClip Pleased = Clip("PaymentSuccess", 2, false, (pose, time) =>
    {
        float on = Hold(time, 0, 0.3f, 1.5f, 1.95f);
        float nod = Hold(time, 0.15f, 0.4f, 0.45f, 0.75f);
        float wave = Hold(time, 0.4f, 0.7f, 1.4f, 1.8f);
        pose.Ease(time, 2);
        pose.Hips(y: -0.02f * nod);
        pose.Stand();
        pose.Chest(pitch: 8 * nod, yaw: -6 * wave);
        pose.Reach(Right, By(new(0.34f, 0.85f, 0.14f), wave), new(0.3f + 0.05f * Wave(time, 0.33f) * wave, 1.06f, 0.13f), wave, elbow: 0.3f * wave);
        pose.Head(pitch: 15 * nod - 4 * on, roll: -6 * on);
        pose.Face(brows: 0.7f * on, mouth: 0.75f * on, eyes: Hold(time, 0.3f, 0.4f, 0.9f, 1.0f));
    });

    /// <summary>Crouches and jumps for joy, twice, with both arms in the air.</summary>
    public static readonly AnimationClip Joy = Clip("PaymentSuccessWithJoy", 2.6f, false, (pose, time) =>
    {
        pose.Ease(time, 2.6f);
        float on = Hold(time, 0, 0.2f, 2.05f, 2.5f);
        float first = Jump(time - 0.25f);
        float second = Jump(time - 1.05f);
        float air = first + second;
        // The crouches are timed to the jumps, which last from 0.25 to 0.77 and from 1.05 to 1.57.
        // Each spring is let go just as the feet leave the ground, and each landing starts to give
        // 0.01 before they are back. Shift them together.
        float crouch = Hold(time, 0, 0.2f, 0.22f, 0.32f) + Hold(time, 0.76f, 0.88f, 0.95f, 1.1f) + Hold(time, 1.56f, 1.68f, 1.72f, 2);
        pose.Hips(y: 0.24f * air - 0.075f * crouch, pitch: 5 * crouch, yaw: 9 * first - 9 * second);
        for (int side = Left; side <= Right; side += 2)
            pose.Foot(side, 0.02f + 0.05f * air, 0.22f * air, -0.07f * air * (side == Left ? 1 : 0.3f), 34 * air);
        pose.Chest(pitch: 9 * crouch - 8 * air);
        // Arms go up in the air and drop in a crouch: at the top of a jump 1.25 is cut to 1, in a
        // full crouch 0.05 is left.
        float arms = Math.Clamp(on * (0.75f + 0.5f * air - 0.7f * crouch), 0, 1);
        for (int side = Left; side <= Right; side += 2)
            pose.Reach(side, By(new(0.36f, 0.86f, 0.1f), arms), new(0.29f + 0.02f * Wave(time, 0.25f), 1.2f, 0.05f), arms * arms, elbow: 0.7f * arms);
        pose.Head(pitch: -10 * on + 10 * crouch, roll: 5 * first - 5 * second);
        pose.Face(brows: on, mouth: on, eyes: Hold(time, 0.3f, 0.4f, 1.7f, 1.8f));

        // A parabola that is 0 at take-off, 1 at 0.26 and 0 again at 0.52. Without the bounds it
        // would turn negative outside the flight and sink the body.
        static float Jump(float since) => since is > 0 and < 0.52f ? 1 - MathF.Pow(since / 0.26f - 1, 2) : 0;
    });

    /// <summary>Hands on the hips, stamps a foot and shakes the head.</summary>
    public static readonly AnimationClip Annoyed = Clip("PaymentFail", 2.8f, false, (pose, time) =>
    {
        float on = Hold(time, 0, 0.3f, 2.3f, 2.75f);
        float stamp = Hold(time, 0.5f, 0.68f, 0.7f, 0.78f) + Hold(time, 0.95f, 1.13f, 1.15f, 1.23f);
        float shake = Hold(time, 1.2f, 1.4f, 2.0f, 2.3f);
        pose.Ease(time, 2.8f);
        pose.Hips(x: -0.02f * on, y: -0.006f - 0.012f * stamp, pitch: -2 * on, roll: -3 * stamp);
        pose.Foot(Left, 0.03f * on);
        pose.Foot(Right, 0.03f * on, 0.09f * stamp, 0.05f * stamp, -14 * stamp, yaw: 6 + 14 * on);
        pose.Chest(pitch: 6 * on, roll: 3 * on);
        pose.Reach(Left, Down, Hip, on, elbow: 0.9f * on);
        pose.Reach(Right, Down, Hip, on, elbow: 0.9f * on);
        pose.Head(pitch: 7 * on, yaw: 22 * shake * Wave(time, 0.42f), roll: -3 * on);
        // The smile switches rather than fades: 1 while the mood is at most 0.15, then minus the
        // mood, such as -0.2 at 0.2.
        pose.Face(anger: on, brows: -0.2f * on, smile: on > 0.15f ? -on : 1);
    });

    /// <summary>Takes something with both hands at a height and draws it near.</summary>
    static AnimationClip PickUp(string name, float height, float stoop) => Clip(name, 2.2f, false, (pose, time) =>
    {
        // The hands go out by reach, but near moves the point they come back to. At 1.0 they are
        // at the given height; at 1.7 reach is 0 and near is 1, so they are held before the body;
        // by 2.2 they hang down again.
        float reach = Hold(time, 0.1f, 0.9f, 1.05f, 1.7f), near = Hold(time, 1.0f, 1.6f, 1.9f, 2.2f), bow = stoop * reach;
        pose.Ease(time, 2.2f);
        pose.Hips(y: -0.16f * bow, z: -0.05f * bow, pitch: 18 * bow);
        pose.Stand(0.02f);
        pose.Chest(pitch: 8 * reach + 22 * bow);
        for (int side = Left; side <= Right; side += 2)
            pose.Reach(side, Vector3.Lerp(Down, new(0.13f, 0.74f, 0.2f), near), new(0.11f, height, 0.28f), reach, twist: 40 * reach);
        pose.Head(pitch: 8 * reach - 14 * near);
        pose.Face(brows: 0.5f * near, mouth: 0.4f * near);
    });

    public static readonly AnimationClip PickUpHigh = PickUp("PickUpHigh", 1.02f, 0);
    public static readonly AnimationClip PickUpMiddle = PickUp("PickUpMiddle", 0.8f, 0.1f);
    public static readonly AnimationClip PickUpLow = PickUp("PickUpLow", 0.66f, 1);
}
