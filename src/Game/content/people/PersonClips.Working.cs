/*
 * Builds the clips of the staff at work: on the farm, at the pot, at the water, at the counter and
 * at the tables. Each lambda turns the time into weights between 0 and 1 and blends the hips,
 * feet, chest, arms and face by them. Poses that several clips need are kept in helpers: Stoop for
 * work on the ground, Rod for the fishing clips and LeanOverCounter for the counter. Circling
 * hands come from a sine and cosine of the time, and repeated work from its remainder.
 */
using System.Numerics;
using Engine;
using static Game.PersonPose;

namespace Game;

/// <summary>The work of the staff. Lengths are those of the work at normal speed.</summary>
static partial class PersonClips
{
    /// <summary>Goes down to the ground with bent knees and a bent back, as deep as the part says.</summary>
    static void Stoop(this BodyPose pose, float deep, float turn = 0)
    {
        // Hips and chest bend forward while the head tips back by 22, so that the face does not
        // end up pointing at the ground. The turn is not scaled by the depth here; a caller who
        // wants it to fade in multiplies it first, as Harvest does.
        pose.Hips(y: -0.2f * deep, z: -0.07f * deep, pitch: 30 * deep, yaw: turn);
        pose.Foot(Left, 0.03f, 0, 0.06f * deep);
        pose.Foot(Right, 0.03f, 0.025f * deep, -0.07f * deep, 16 * deep);
        pose.Chest(pitch: 24 * deep);
        pose.Head(pitch: -22 * deep);
    }

    /// <summary>Looks for work: waves, bounces a little, points at itself.</summary>
    public static readonly AnimationClip ReadyToHire = Clip("IdleReadyToHire", 5.2f, true, (pose, time) =>
    {
        float wave = Hold(time, 0.3f, 0.8f, 2.3f, 2.8f);
        // Pointing starts at 3.1, after the wave has ended at 2.8, so the head tilts to one side
        // for the first and to the other for the second.
        float me = Hold(time, 3.1f, 3.5f, 4.3f, 4.8f);
        float bounce = wave * MathF.Abs(Wave(time, 0.8f));
        pose.Ease(time, 2.6f);
        pose.Hips(y: 0.02f * bounce);
        for (int side = Left; side <= Right; side += 2) pose.Foot(side, 0.012f, 0.025f * bounce, 0, 14 * bounce);
        pose.Reach(Right, By(new(0.34f, 0.85f, 0.14f), wave), new(0.27f + 0.06f * Wave(time, 0.4f) * wave, 1.16f, 0.1f), wave, elbow: 0.4f * wave);
        pose.Reach(Left, Down, new(0.03f, 0.84f, 0.15f), me, elbow: 0.3f * me);
        pose.Head(pitch: -4 * wave + 4 * me, yaw: 5 * wave, roll: 7 * wave - 7 * me);
        pose.Face(brows: wave + 0.5f * me, mouth: 0.8f * wave);
    });

    /// <summary>Please, go ahead.</summary>
    public static readonly AnimationClip Nod = Clip("Nod", 0.9f, false, static (pose, time) => pose.Head(pitch: 26 * Hold(time, 0.1f, 0.35f, 0.45f, 0.85f)));

    /// <summary>Both hands rest before the belly.</summary>
    public static readonly AnimationClip FoldHands = Clip("FoldHands", 4, true, static (pose, time) =>
    {
        // One breath takes the whole clip, so the loop closes. Both hands get the same lift, which
        // keeps the right one 0.02 above the left.
        float breath = 0.004f * Wave(time, 4);
        pose.Hand(Right, 0.015f, 0.735f + breath, 0.2f, elbow: 0.1f, twist: 50);
        pose.Hand(Left, 0.03f, 0.715f + breath, 0.185f, elbow: 0.1f, twist: 50);
    });

    /// <summary>Kneels, sets a plant and pats the earth.</summary>
    public static readonly AnimationClip Plant = Clip("PlaceFarmSource", 2.5f, false, (pose, time) =>
    {
        // The absolute value makes two pats of each wave, one every 0.3, or about three while the
        // weight is up. Patting ends at 1.9, just when the body starts to rise.
        float down = Hold(time, 0, 0.6f, 1.9f, 2.5f), pat = Hold(time, 0.9f, 1.0f, 1.8f, 1.9f) * MathF.Abs(Wave(time, 0.6f));
        pose.Stoop(down);
        for (int side = Left; side <= Right; side += 2)
            pose.Reach(side, Down, new(0.08f, 0.6f + 0.035f * pat, 0.24f), down, twist: 60 * down);
    });

    /// <summary>Stirs the pot and shakes in some salt.</summary>
    public static readonly AnimationClip Cook = Clip("ChefWork", 5, true, (pose, time) =>
    {
        float salt = Hold(time, 2.9f, 3.2f, 4.2f, 4.6f);
        float taste = Hold(time, 1.7f, 1.9f, 2.2f, 2.5f);
        float shake = salt * Wave(time, 0.25f);
        // The stirring hand goes round once in 0.833, six times in the clip, so the circle closes
        // at the loop. Tasting blends from this moving point to a fixed one at the mouth: at full
        // taste the circle is gone, and afterwards the hand rejoins it wherever it has got to.
        var (sin, cos) = MathF.SinCos(time * MathF.Tau / 0.833f);
        pose.Ease(time, 2.5f);
        pose.Chest(pitch: 6, yaw: 3 * sin);
        pose.Reach(Right, new(0.07f + 0.045f * cos, 0.92f, 0.285f + 0.035f * sin), new(0.04f, 1.0f, 0.24f), taste, twist: -50);
        pose.Reach(Left, new(0.15f, 0.88f, 0.27f), new(0.08f, 1.0f + 0.02f * shake, 0.28f), salt, elbow: 0.3f * salt, twist: 70);
        pose.Head(pitch: 12 - 10 * taste, yaw: -4, roll: 5 * taste - 4 * salt);
        pose.Face(brows: 0.4f * taste, mouth: 0.4f * taste, eyes: 0.9f * Hold(time, 2.0f, 2.1f, 2.5f, 2.6f));
    });

    /// <summary>
    /// Shared pose of the fishing clips: back draws the rod over the shoulder, cast throws it ahead
    /// and wins over back at 1, wind turns the left hand in a circle. The left hand takes its
    /// height and depth from the right one, so both stay on the rod; its negative x puts it across
    /// the middle. Ease repeats after 2.5 and the circle after 0.5, so a looping clip should last a
    /// multiple of 2.5.
    /// </summary>
    static void Rod(BodyPose pose, float time, float back, float cast, float wind)
    {
        pose.Ease(time, 2.5f);
        pose.Hips(y: -0.03f, z: 0.05f * cast - 0.04f * back, yaw: 14 * back - 6 * cast);
        pose.Foot(Left, 0.03f, 0, 0.1f);
        pose.Foot(Right, 0.03f, 0.02f * cast, -0.07f, 14 * cast);
        pose.Chest(pitch: 9 * cast - 7 * back, yaw: 12 * back - 8 * cast);
        // Both hands on the rod: the right one leads it over the shoulder and ahead.
        var right = Vector3.Lerp(Vector3.Lerp(new(0.09f, 0.8f, 0.2f), new(0.22f, 1.0f, 0.02f), back), new(0.07f, 0.88f, 0.31f), cast);
        pose.Hand(Right, right.X, right.Y, right.Z, elbow: 0.3f * back, bend: 30 * back - 20 * cast);
        var (sin, cos) = MathF.SinCos(time * MathF.Tau / 0.5f);
        pose.Hand(Left, -0.05f - 0.08f * back, right.Y - 0.075f + 0.03f * wind * sin, right.Z + 0.01f + 0.03f * wind * cos);
        pose.Head(pitch: 2 - 4 * cast, yaw: -8 * back);
    }

    /// <summary>Swings the rod back, throws the line and watches where it falls.</summary>
    public static readonly AnimationClip Cast = Clip("FisherCast", 7.5f, false, (pose, time) =>
    {
        // Back lets go at 1.15, just as cast sets in, so the hands sweep from (0.22, 1.0, 0.02) to
        // (0.07, 0.88, 0.31) by 1.55. From 3.8 on both are 0, the pose about which CastIdle sways.
        float back = Hold(time, 0.2f, 0.9f, 1.15f, 1.5f), cast = Hold(time, 1.15f, 1.55f, 2.4f, 3.8f);
        Rod(pose, time, back, cast, 0);
        pose.Face(brows: 0.6f * cast, mouth: 0.4f * Hold(time, 1.2f, 1.5f, 1.8f, 2.2f));
    });

    /// <summary>
    /// Waits with the line out. The cast weight swings a little to both sides of 0; Lerp does not
    /// clamp, so negative values move the hands slightly back.
    /// </summary>
    public static readonly AnimationClip CastIdle = Clip("FisherCastIdle", 5, true, (pose, time) =>
    {
        Rod(pose, time, 0, 0.06f * Wave(time, 2.5f), 0);
        pose.Head(yaw: 12 * Hold(time, 1.2f, 1.6f, 2.4f, 3.0f), roll: 3 * Wave(time, 5));
    });

    /// <summary>Leans back against the fish and winds it in.</summary>
    public static readonly AnimationClip Reel = Clip("FisherReel", 2.5f, true, (pose, time) =>
    {
        // Runs between 0 and 1, two pulls to a loop, while the left hand winds five full turns.
        // The rod goes back by a quarter at most.
        float pull = 0.5f + 0.5f * Wave(time, 1.25f);
        Rod(pose, time, 0.25f * pull, 0, 1);
        pose.Chest(pitch: -10 * pull);
        pose.Head(pitch: 6 * pull);
        pose.Face(anger: 0.5f, mouth: 0.35f * pull);
    });

    /// <summary>
    /// Holds the fish without winding: the rod stays slightly back and only sways.
    /// </summary>
    public static readonly AnimationClip ReelIdle = Clip("FisherReelIdle", 5, true, (pose, time) => Rod(pose, time, 0.1f, 0.03f * Wave(time, 2.5f), 0));

    /// <summary>Takes dishes from one side and sets them on the tray before the body, then rings the bell.</summary>
    public static readonly AnimationClip Serve = Clip("ServerWork", 3, true, (pose, time) =>
    {
        float far = time < 2 ? Hold(time % 1, 0, 0.3f, 0.4f, 0.8f) : 0;
        float ring = Hold(time, 2.05f, 2.3f, 2.35f, 2.5f) + Hold(time, 2.5f, 2.65f, 2.7f, 2.9f);
        // Each of the first two counts serves one dish, the right hand first, then the left. At
        // 1.35 far is 1 and side is Left, so the chest turns by -24. Far is back at 0 by 0.8 of
        // each count, so the turn of the body does not jump when the side changes. From 2 on the
        // side is Right again, and the left hand rings.
        int side = (int)time % 2 == 0 ? Right : Left;
        pose.Ease(time, 3);
        pose.LeanOverCounter(1);
        pose.Chest(pitch: 8, yaw: side * 24 * far);
        pose.Reach(side, new(0.07f, CounterHeight, CounterReach), new(0.26f, 1, 0.24f), far, twist: 40);
        pose.Reach(-side, new(0.13f, CounterHeight - 0.02f, CounterReach), new(0.05f, CounterHeight + 0.1f, CounterReach), ring, twist: 40);
        pose.Head(pitch: 3 - 8 * ring, yaw: side * 14 * far);
        pose.Face(brows: ring, mouth: 0.6f * ring);
    });

    /// <summary>Pours from the can in slow sweeps.</summary>
    public static readonly AnimationClip Water = Clip("Watering", 5, false, (pose, time) =>
    {
        float on = Hold(time, 0, 0.6f, 4.4f, 5), sweep = on * Wave(time, 2.4f);
        pose.Ease(time, 2.5f);
        pose.Hips(y: -0.03f * on, yaw: 8 * sweep);
        pose.Foot(Left, 0.03f * on, 0, 0.05f * on);
        pose.Foot(Right, 0.03f * on, 0, -0.04f * on);
        pose.Chest(pitch: 10 * on, yaw: 12 * sweep);
        pose.Reach(Right, Down, new(0.08f, 0.79f, 0.24f), on, bend: 24 * on);
        pose.Reach(Left, Down, new(0.1f, 0.72f, 0.2f), on, twist: -40 * on);
        pose.Head(pitch: 10 * on, yaw: -6 * sweep);
    });

    /// <summary>Bends down three times, picks with both hands and looks at the catch.</summary>
    public static readonly AnimationClip Harvest = Clip("Harvest", 5, false, (pose, time) =>
    {
        // A beat slightly longer than a third of 5 keeps even the very last moment in the third
        // round: 5 / 1.667 is just under 3. The turn is thus -16, 0 and 16, and never a fourth
        // step.
        float beat = time % 1.667f;
        float down = Hold(beat, 0, 0.45f, 0.75f, 1.25f);
        float show = Hold(beat, 0.8f, 1.15f, 1.35f, 1.66f);
        float turn = ((int)(time / 1.667f) - 1) * 16;
        pose.Stoop(down, turn: turn * down);
        for (int side = Left; side <= Right; side += 2)
        {
            // The resting point rises while the hands are still coming up, so they go from the
            // ground straight to the show. At beat 1.25 down is 0 and show is 1, and they are held
            // before the chest.
            var from = Vector3.Lerp(Down, new(0.08f, 0.84f, 0.24f), show);
            pose.Reach(side, from, new(0.09f, 0.58f + 0.02f * Wave(beat, 0.25f), 0.24f), down, twist: 40 * down);
        }
        pose.Head(pitch: 12 * show);
        pose.Face(brows: 0.7f * show, mouth: 0.5f * show);
    });

    /// <summary>Pushes the shovel in with a foot, lifts the earth and throws it aside, twice.</summary>
    public static readonly AnimationClip Dig = Clip("RemoveWithered", 5, false, (pose, time) =>
    {
        float beat = time % 2.5f;
        // Push is over at 1.15 and toss runs from 1.2 to 2.3, so both are 0 when the beat starts
        // again at 2.5. The stance follows the whole time instead and does not straighten between
        // the two rounds.
        float push = Hold(beat, 0.3f, 0.65f, 0.9f, 1.15f);
        float toss = Hold(beat, 1.2f, 1.6f, 1.75f, 2.3f);
        float on = Hold(time, 0, 0.35f, 4.6f, 5);
        pose.Ease(time, 2.5f);
        pose.Hips(y: -0.05f * on - 0.07f * push, z: 0.05f * push, pitch: 10 * on, yaw: -26 * toss);
        pose.Foot(Left, 0.03f * on, 0, -0.06f * on);
        pose.Foot(Right, 0.03f * on, 0.1f * push, 0.07f * on + 0.06f * push, 10 * push);
        pose.Chest(pitch: 18 * on + 10 * push - 16 * toss, yaw: -18 * toss);
        pose.Reach(Right, Down, new(0.1f, 0.74f - 0.08f * push + 0.13f * toss, 0.2f + 0.06f * toss), on);
        pose.Reach(Left, Down, new(-0.07f, 0.62f - 0.05f * push + 0.13f * toss, 0.26f), on);
        pose.Head(pitch: -8 * on);
        pose.Face(anger: 0.4f * push, mouth: 0.3f * toss);
    });

    /// <summary>Carries the sack before the chest, bends over the trough and shakes it out.</summary>
    public static readonly AnimationClip Feed = Clip("Feeding", 6.2f, false, (pose, time) =>
    {
        // Pouring lies wholly inside the time the sack is held. It lifts the left hand and lowers
        // the right, so their heights go from 0.1 to 0.2 apart and the sack tips; the shake moves
        // both alike.
        float on = Hold(time, 0, 0.6f, 5.6f, 6.2f), pour = Hold(time, 1.0f, 1.8f, 4.8f, 5.5f), shake = pour * Wave(time, 0.3f);
        pose.Ease(time, 3.1f);
        pose.Hips(y: -0.05f * pour, z: -0.05f * pour, pitch: 14 * pour);
        pose.Stand(0.03f);
        pose.Chest(pitch: 14 * pour - 4 * on);
        pose.Reach(Left, Down, new(0.09f, 0.82f + 0.06f * pour + 0.012f * shake, 0.23f), on);
        pose.Reach(Right, Down, new(0.09f, 0.72f - 0.04f * pour + 0.012f * shake, 0.26f), on, twist: -60 * on);
        pose.Head(pitch: 4 * pour);
    });

    /// <summary>Sits on the heels beside the cow and pulls with one hand after the other.</summary>
    public static readonly AnimationClip Milk = Clip("Milking", 10, false, (pose, time) =>
    {
        // The hands pull only while the body is fully down, and stop at 9.2, when it starts to get
        // up. They get the same wave with opposite signs, so one is at 0.795 when the other is at
        // 0.725.
        float down = Hold(time, 0, 0.8f, 9.2f, 10), pull = Wave(time, 0.9f) * Hold(time, 0.9f, 1.1f, 9.0f, 9.2f);
        pose.Hips(y: -0.23f * down, z: -0.08f * down, pitch: 16 * down);
        pose.Foot(Left, 0.05f, 0.02f * down, 0.05f * down, 14 * down, yaw: 6 + 18 * down);
        pose.Foot(Right, 0.05f, 0.02f * down, 0.0f, 20 * down, yaw: 6 + 18 * down);
        pose.Chest(pitch: 10 * down, roll: 1.5f * pull);
        pose.Reach(Left, Down, new(0.07f, 0.76f + 0.035f * pull, 0.28f), down);
        pose.Reach(Right, Down, new(0.07f, 0.76f - 0.035f * pull, 0.28f), down);
        pose.Head(pitch: -8 * down, yaw: 14 * Hold(time, 3.5f, 4.0f, 5.6f, 6.2f), roll: 5 * Wave(time, 3.3f) * down);
        pose.Face(brows: 0.3f, mouth: 0.35f * Hold(time, 3.9f, 4.2f, 5.4f, 5.8f));
    });

    // Where hands lie on a counter over which somebody leans.
    const float CounterHeight = 1.07f, CounterReach = 0.28f;

    /// <summary>A counter is as high as the shoulders of whoever works behind it.</summary>
    static void LeanOverCounter(this BodyPose pose, float part)
    {
        // Serve leans all the time with 1; Checkout passes its typing weight, so that the body
        // straightens before the slip is handed over.
        pose.Hips(z: 0.035f * part, pitch: 6 * part);
        pose.Stand();
        pose.Chest(pitch: 8 * part);
    }

    /// <summary>Types at the till, waits for the slip and hands it over with a smile.</summary>
    public static readonly AnimationClip Checkout = Clip("Checkout", 4.5f, false, (pose, time) =>
    {
        float type = Hold(time, 0, 0.45f, 2.4f, 2.9f), give = Hold(time, 2.9f, 3.3f, 3.9f, 4.4f);
        pose.Ease(time, 4.5f / 2);
        pose.LeanOverCounter(type);
        for (int side = Left; side <= Right; side += 2)
        {
            // The hands are half a wave apart, and Max cuts off the lower half, so one lifts by up
            // to 0.03 while the other rests on the counter. Only the right hand gives: typing has
            // faded out at 2.9, when give starts, so it sets off to Offer from beside the body.
            var key = new Vector3(0.08f, CounterHeight + 0.03f * MathF.Max(Wave(time, 0.44f, side < 0 ? 0 : 0.5f), 0), CounterReach);
            pose.Reach(side, Vector3.Lerp(Down, key, type), Offer, side < 0 ? 0 : give, twist: 60 * type - (side < 0 ? 0 : 40 * give));
        }
        pose.Head(pitch: -2 * type - 5 * give, roll: 6 * give);
        pose.Face(brows: give, mouth: 0.8f * give);
    });

    /// <summary>Wipes the table in wide circles, leaning on the other hand.</summary>
    public static readonly AnimationClip Wipe = Clip("Cleaning", 3, false, (pose, time) =>
    {
        float on = Hold(time, 0, 0.35f, 2.6f, 3);
        // Four circles of 0.75 fill the clip. The chest and head sway with the same cosine as the
        // hand, and the weight fades it all in and out.
        var (sin, cos) = MathF.SinCos(time * MathF.Tau / 0.75f);
        pose.Ease(time, 3);
        pose.Hips(z: -0.03f * on, pitch: 10 * on);
        pose.Stand(0.02f);
        pose.Chest(pitch: 14 * on, yaw: -5 * cos * on);
        pose.Reach(Right, Down, new(0.08f + 0.075f * cos, 0.73f, 0.26f + 0.04f * sin), on, twist: 80 * on);
        pose.Reach(Left, Down, new(0.17f, 0.72f, 0.2f), on, twist: 70 * on);
        pose.Head(pitch: 2 * on, roll: 3 * cos * on);
    });
}
