/*
 * Builds the animation machines of cow, pig and chicken from clips that work out a pose from the
 * time instead of reading stored keys. Build serves both four-legged animals from a few measures,
 * BuildChicken has its own movements, and each hands seven clips to Machine in the same order.
 * Clip wraps their writers so that blinking goes on in all of them, and both kinds of walk move
 * their legs through Leg. The machines are made once, with the class, and then shared, so the
 * writers keep no state between calls.
 */
using System.Numerics;
using Engine;
using static Game.AnimalJoint;
using static Game.PersonPose;

namespace Game;

/// <summary>The movements of farm animals. All rest times last equally long, so that the machine can choose among them by a number.</summary>
static class AnimalClips
{
    /// <summary>
    /// The Hold times in the rest clips end at 6 or sooner, so each movement is over when its clip
    /// ends. A shorter rest would cut them off.
    /// </summary>
    const float Rest = 6;

    public static AnimationMachine Cow { get; } = Build("Cow", hip: 0.46f, length: 0.5f, neck: 62, dip: 0.2f, lie: 0.35f);
    public static AnimationMachine Pig { get; } = Build("Pig", hip: 0.28f, length: 0.36f, neck: 42, dip: 0.12f, lie: 0.155f);
    public static AnimationMachine Chicken { get; } = BuildChicken();

    /// <summary>
    /// All seven clips have one type, so the compiler won't notice a swapped pair. Their places
    /// decide which IdleVariant plays them: 0 looks, 1 eats, 2 plays, 3 sleeps.
    /// </summary>
    static AnimationMachine Machine(AnimationClip idle, AnimationClip walk, AnimationClip run,
        AnimationClip look, AnimationClip eat, AnimationClip play, AnimationClip sleep)
    {
        var machine = new AnimationMachine();
        machine.AddLayer()
            .Blend("Move", "Speed", (0, idle), (0.5f, walk), (1, run))
            .Blend("Rest", "IdleVariant", (0, look), (1, eat), (2, play), (3, sleep)).On("DoIdle");
        return machine;
    }

    static AnimationClip Clip(string name, float seconds, bool loops, Action<BodyPose, float> write) => new(name, seconds, loops, (pose, time) =>
    {
        write(pose, time);
        // The blink comes round every 3.1 seconds. The shift of 0.7 puts the first at 2.4 and the
        // next at 5.5, so no clip starts with one.
        Close(pose, MathF.Max(Hold(Maths.Repeat(time + 0.7f, 3.1f), 0, 0.07f, 0.1f, 0.2f), 0));
    });

    /// <summary>The lids come out over the eyes.</summary>
    static void Close(BodyPose pose, float part)
    {
        // Multiplies, so a blink during sleep adds to lids that are already out. A part of 1 makes
        // them 1.19 times as large.
        if (part > 0) pose.Scales[Lids] *= 1 + 0.19f * part;
    }

    /// <summary>A leg goes back with the ground for half of its time and is lifted ahead in the other half.</summary>
    static void Leg(BodyPose pose, int joint, float time, float swing, float lift)
    {
        // Time counts in cycles here, not seconds, and a part below 1 is the half on the ground.
        float cycle = Maths.Repeat(time, 1), part = cycle * 2;
        // Runs evenly from 1 to -1 on the ground, then back along a cosine, so both ends meet
        // without a jump. At cycle 0.25 and 0.75 it is 0: the leg is upright, the second time at
        // its full lift.
        float at = part < 1 ? 1 - 2 * part : MathF.Cos((2 - part) * MathF.PI);
        pose.Turn(joint, -swing * at);
        if (part >= 1) pose.Move(joint, 0, lift * MathF.Sin((part - 1) * MathF.PI));
    }

    /// <summary>
    /// Hip and length set the stride, neck is in degrees, and dip and lie are how far head and body
    /// sink. Lie must stay below hip, or the sleeping legs would shrink to nothing or turn over.
    /// </summary>
    static AnimationMachine Build(string name, float hip, float length, float neck, float dip, float lie)
    {
        return Machine(
            Clip($"{name}Idle", 1, true, (pose, time) => Stand(pose, time, 1)),
            Walk($"{name}Walk", 1),
            Walk($"{name}Run", 1.7f),
            Clip($"{name}Look", Rest, false, (pose, time) =>
            {
                Stand(pose, time, 2);
                // The look to the right is over at 3, before the left one starts at 3.1, so they
                // never cancel each other.
                float right = Hold(time, 0.5f, 1.2f, 2.4f, 3), left = Hold(time, 3.1f, 3.8f, 4.8f, 5.5f);
                pose.Turn(Head, -6 * Hold(time, 0.3f, 1, 5, 5.8f), 30 * right - 28 * left, 6 * Wave(time, 3));
            }),
            Clip($"{name}Eat", Rest, false, (pose, time) =>
            {
                // Chewing fits between the head's arrival at 1 and its rise at 4.8.
                float down = Hold(time, 0, 1, 4.8f, 5.9f), chew = Hold(time, 1, 1.2f, 4.6f, 4.8f);
                Stand(pose, time, 2);
                pose.Turn(Trunk, 7 * down);
                pose.Move(Head, 0, -dip * down, 0.3f * dip * down);
                pose.Turn(Head, neck * down + 5 * chew * Wave(time, 0.42f), 9 * chew * Wave(time, 2.1f), 3 * chew * Wave(time, 0.84f));
            }),
            Clip($"{name}Shake", Rest, false, (pose, time) =>
            {
                // Shakes the ears, stamps, wags the tail.
                float shake = Hold(time, 0.5f, 0.8f, 1.6f, 2.0f) * Wave(time, 0.24f);
                // The first stamp ends before the second begins, so the sum is never more than one
                // stamp.
                float stamp = Hold(time, 2.6f, 2.8f, 2.85f, 2.95f) + Hold(time, 3.1f, 3.3f, 3.35f, 3.45f);
                float wag = Hold(time, 3.4f, 3.7f, 5.2f, 5.7f) * Wave(time, 0.4f);
                Stand(pose, time, 2);
                pose.Turn(Head, 6 * MathF.Abs(shake), 5 * shake, 22 * shake);
                pose.Turn(LeftEar, 0, 0, 30 * shake);
                pose.Turn(RightEar, 0, 0, 30 * shake);
                pose.Move(FrontRight, 0, 0.2f * hip * stamp);
                pose.Turn(FrontRight, -22 * stamp);
                pose.Turn(Trunk, -2 * stamp, 0, 2 * shake);
                pose.Turn(Tail, 10 * MathF.Abs(wag), 0, 34 * wag);
            }),
            Clip($"{name}Sleep", Rest, false, (pose, time) =>
            {
                float down = Hold(time, 0, 1.1f, 4.9f, 6), breath = down * Wave(time, 2);
                Stand(pose, time, 2);
                // The body sinks by lie and the legs lose the same height: a cow's keep 1 - 0.35 /
                // 0.46, about 0.24 of their length.
                pose.Move(Trunk, 0, -lie * down, 0);
                pose.Turn(Trunk, 0, 0, 4 * down);
                pose.Scales[Trunk] *= 1 + 0.012f * breath;
                // It settles on its legs, which vanish under it.
                for (int leg = FrontLeft; leg <= BackRight; leg++) pose.Scales[leg] *= new Vector3(1, 1 - lie / hip * down, 1);
                pose.Turn(Head, 24 * down + 2 * breath, -16 * down, 8 * down);
                pose.Move(Head, 0, -0.3f * dip * down);
                Close(pose, Hold(time, 0.9f, 1.4f, 4.5f, 5.0f));
            }));

        void Stand(BodyPose pose, float time, float breath)
        {
            float air = Wave(time, breath);
            pose.Scales[Trunk] *= 1 + 0.006f * air;
            pose.Turn(Head, 1.5f * air);
            pose.Turn(Tail, 3, 0, 9 * Wave(time, breath));
            pose.Turn(LeftEar, 0, 0, 3 * air);
            pose.Turn(RightEar, 0, 0, -3 * air);
        }

        // A cycle lasts a second; each leg goes as far as the body in the half of it that the leg is on the ground.
        AnimationClip Walk(string walk, float speed)
        {
            // On the ground a foot covers 2 * hip * sin(swing), which must equal speed * seconds /
            // 2. A walking cow has a cycle of 0.74 seconds and swings 24 degrees. The limit keeps
            // Asin within its range and strides believable: a running pig would need 0.81 and gets
            // 0.7, about 44 degrees.
            float seconds = 2 * length / 1.35f, swing = Maths.ToDegrees(MathF.Asin(MathF.Min(speed * seconds / 4 / hip, 0.7f)));
            return Clip(walk, seconds, true, (pose, time) =>
            {
                float cycle = time / seconds, bob = Wave(cycle, 0.5f);
                pose.Move(Trunk, 0, 0.02f * hip * bob * speed);
                pose.Turn(Trunk, 1.2f * Wave(cycle, 0.5f, 0.2f), 0, 2.5f * Wave(cycle, 1));
                pose.Turn(Head, 3 * Wave(cycle, 0.5f, 0.35f), 0, -2 * Wave(cycle, 1));
                pose.Turn(Tail, 8, 0, 16 * Wave(cycle, 1));
                pose.Turn(LeftEar, 0, 0, 7 * bob);
                pose.Turn(RightEar, 0, 0, -7 * bob);
                float lift = 0.16f * hip * speed;
                // The shifts set the feet down a quarter cycle apart: back left, front left, back
                // right, front right.
                Leg(pose, BackLeft, cycle, swing, lift);
                Leg(pose, FrontLeft, cycle + 0.75f, swing, lift);
                Leg(pose, BackRight, cycle + 0.5f, swing, lift);
                Leg(pose, FrontRight, cycle + 0.25f, swing, lift);
            });
        }
    }

    static AnimationMachine BuildChicken()
    {
        return Machine(
            Clip("ChickenIdle", 1, true, Stand),
            Walk("ChickenWalk", 1),
            Walk("ChickenRun", 1.6f),
            Clip("ChickenLook", Rest, false, (pose, time) =>
            {
                // A bird looks in jerks.
                Stand(pose, time);
                float right = Hold(time, 0.5f, 0.62f, 1.5f, 1.62f), left = Hold(time, 2.1f, 2.22f, 3.0f, 3.12f);
                float again = Hold(time, 3.7f, 3.82f, 4.6f, 4.72f);
                float tilt = Hold(time, 1.0f, 1.1f, 1.5f, 1.62f) - Hold(time, 2.6f, 2.7f, 3.0f, 3.12f);
                pose.Turn(Head, 0, 42 * (right - left + 0.6f * again), 18 * tilt);
            }),
            Clip("ChickenPeck", Rest, false, (pose, time) =>
            {
                float down = Hold(time, 0.2f, 0.6f, 5.0f, 5.5f);
                // Only the upper half of the wave counts, and squaring sharpens it. The last
                // factor makes pauses from 1.6 to 2.5 and from 4.1 to 5.
                float peck = down * MathF.Pow(MathF.Max(Wave(time, 0.5f), 0), 2) * (time % 2.5f < 1.6f ? 1 : 0);
                Stand(pose, time);
                pose.Turn(Trunk, 26 * down + 12 * peck);
                pose.Move(Head, 0, -0.02f * down - 0.03f * peck, 0.02f * down + 0.01f * peck);
                pose.Turn(Head, 34 * down + 26 * peck, 14 * down * Wave(time, 5));
                pose.Turn(Tail, -10 * down);
                // Must repeat the angle given to the trunk above, or the feet would tip with the
                // body.
                Plant(pose, 26 * down + 12 * peck);
            }),
            Clip("ChickenFlap", Rest, false, (pose, time) =>
            {
                float flap = Hold(time, 0.6f, 0.9f, 2.3f, 2.7f);
                float beat = flap * (0.5f + 0.5f * Wave(time, 0.16f));
                // Starts well after the flapping ends at 2.7, so the head turns back only when the
                // wings are at rest.
                float preen = Hold(time, 3.4f, 3.8f, 5.0f, 5.5f);
                Stand(pose, time);
                pose.Move(Trunk, 0, 0.03f * flap * MathF.Abs(Wave(time, 0.64f)));
                pose.Turn(Trunk, -16 * flap);
                pose.Turn(LeftEar, 0, -25 * flap, -20 * flap - 70 * beat);
                pose.Turn(RightEar, 0, 25 * flap, 20 * flap + 70 * beat);
                // Then it puts its feathers in order.
                pose.Turn(Head, 30 * preen + 6 * preen * Wave(time, 0.3f), 115 * preen, 0);
                Plant(pose, -16 * flap);
            }),
            Clip("ChickenSleep", Rest, false, (pose, time) =>
            {
                float down = Hold(time, 0, 0.8f, 5.1f, 5.9f);
                // The legs hang on the body, so they are raised by 0.085 against its 0.095 and
                // sink just 0.01.
                pose.Move(Trunk, 0, -0.095f * down);
                pose.Scales[Trunk] *= 1 + 0.05f * down + 0.012f * down * Wave(time, 2);
                for (int leg = FrontLeft; leg <= FrontRight; leg++) pose.Move(leg, 0, 0.085f * down);
                pose.Move(Head, 0, -0.045f * down, -0.02f * down);
                pose.Turn(Head, 14 * down);
                Close(pose, Hold(time, 0.6f, 1.0f, 4.8f, 5.1f));
            }));

        // Has the shape of a clip's writer, so the idle clip takes it directly.
        static void Stand(BodyPose pose, float time)
        {
            pose.Scales[Trunk] *= 1 + 0.008f * Wave(time, 1);
            pose.Turn(Tail, 2 * Wave(time, 1));
        }

        // The legs hang on the body: they stay upright when it tips.
        static void Plant(BodyPose pose, float tip)
        {
            for (int leg = FrontLeft; leg <= FrontRight; leg++) pose.Turn(leg, -tip);
        }

        static AnimationClip Walk(string name, float speed)
        {
            const float Seconds = 0.4f, Hip = 0.17f;
            // The same sum as for the four-legged animals: 36 degrees when walking, while running
            // would need 0.94 and is held at 0.75, about 49 degrees.
            float swing = Maths.ToDegrees(MathF.Asin(MathF.Min(speed * Seconds / 4 / Hip, 0.75f)));
            return Clip(name, Seconds, true, (pose, time) =>
            {
                float cycle = time / Seconds;
                pose.Move(Trunk, 0, 0.008f * speed * Wave(cycle, 0.5f));
                pose.Turn(Trunk, 3 * speed, 0, 5 * Wave(cycle, 1));
                // The head waits, then darts ahead.
                pose.Move(Head, 0, 0, 0.022f * Wave(cycle, 0.5f));
                // Takes back the trunk's pitch and roll from above, so the head stays level.
                // Change both together.
                pose.Turn(Head, -3 * speed, 0, -5 * Wave(cycle, 1));
                pose.Turn(Tail, 5 * Wave(cycle, 0.5f));
                // Wings stay folded at walking speed 1 and spread 8.4 degrees at 1.6.
                pose.Turn(LeftEar, 0, 0, -14 * (speed - 1));
                pose.Turn(RightEar, 0, 0, 14 * (speed - 1));
                Leg(pose, FrontLeft, cycle, swing, 0.03f * speed);
                // Half a cycle apart, one leg is on the ground while the other is in the air.
                Leg(pose, FrontRight, cycle + 0.5f, swing, 0.03f * speed);
            });
        }
    }
}
