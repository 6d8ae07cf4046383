/*
 * Tries the people templates through their Animator: walking, waiting, sitting and the staff's
 * work. Each test copies a person, sets an integer or a trigger, lets frames pass and then reads
 * the state's name or the place of a joint. Durations are fixed numbers that the animations must
 * match, so a changed animation has to keep its length. One test looks only at mesh and tint, to
 * see that customers differ.
 */
using Engine;

namespace Game.Tests;

public sealed class PeopleTests : GameTest
{
    static SceneObject Copy(QVObjectPoolItemType key) => Templates.Copy(ObjectPoolManager._PathOf(key))!;

    [Theory]
    [InlineData(0.9f)]
    [InlineData(1.8f)]
    [InlineData(2.2f)]
    [InlineData(2.9f)]
    public void Each_foot_rests_on_the_ground_in_every_step(float speed)
    {
        var person = Copy(QVObjectPoolItemType.QVPfNPCCustomer1);
        person.Get<Animator>()!.SetInteger("AnimValue", 2);
        foreach (var name in (string[])["LeftFoot", "RightFoot"])
        {
            var foot = person.Find(name)!;
            float slowest = float.MaxValue, before = 0;
            for (int i = 0; i < 240; i++)
            {
                // The test moves the body itself; the animation has to suit its steps to that
                // pace. A foot that rests then has no speed over the ground.
                person.Position += new System.Numerics.Vector3(0, 0, speed * Frame);
                Frames(1);
                // The walk has found its pace after two seconds.
                if (i > 120) slowest = MathF.Min(slowest, MathF.Abs(foot.Position.Z - before) / Frame);
                before = foot.Position.Z;
            }
            // A foot may slide by 8 % of the pace: at 1.8 m/s that is 0.144 m/s in its slowest
            // frame.
            Assert.InRange(slowest, 0, 0.08f * speed);
        }
    }

    [Fact]
    public void Twenty_customers_in_a_line_show_no_twins()
    {
        var seen = new HashSet<(Mesh?, Colour)>();
        for (int i = 0; i < 20; i++)
        {
            // Multiplication comes first: i = 1 gives 5, 2 gives 4, and 6 is back at 0. Each of
            // the six keys comes up three or four times in twenty, so copies of one template must
            // differ too.
            var body = Copy(QVObjectPoolItemType.QVPfNPCCustomer1 + i * 5 % 6).Part<MeshRenderer>("_pivot")!;
            Assert.True(seen.Add((body.Mesh, body.Tint)), $"customer {i} looks like one before");
        }
    }

    [Theory]
    [InlineData(1, "Idle", 8.333f)]
    [InlineData(31, "WaitIdle1", 8.867f)]
    [InlineData(32, "WaitIdle2", 7)]
    [InlineData(33, "WaitIdle3", 13.333f)]
    [InlineData(34, "WaitIdle4", 5.833f)]
    public void A_waiting_customer_moves_for_as_long_as_the_wait_counts(int value, string state, float seconds)
    {
        var animator = Copy(QVObjectPoolItemType.QVPfNPCCustomer3).Get<Animator>()!;
        animator.SetInteger("AnimValue", value);
        Frames(2);
        Assert.Equal((state, seconds), (animator.StateOf(), animator.SecondsOf(state)));
    }

    [Fact]
    public void A_customer_sits_down_stays_seated_and_gets_up()
    {
        var person = Copy(QVObjectPoolItemType.QVPfNPCCustomer2);
        var (animator, hips) = (person.Get<Animator>()!, person.Find("Hips")!);
        Frames(1);
        float standing = hips.Position.Y;
        animator.SetTrigger("TriggerSitDown");
        // Five seconds, enough for sitting down to have passed into the seated state.
        Frames(300);
        Assert.Equal("IdleSitDown", animator.StateOf());
        // The hips may not sink below the seat, but must be at least 10 cm lower than in standing.
        Assert.InRange(hips.Position.Y, PersonSkeleton.SeatHeight, standing - 0.1f);
        animator.SetInteger("AnimValue", 5);
        Frames(120);
        Assert.Equal("Idle", animator.StateOf());
        Assert.Equal(standing, hips.Position.Y, 0.02f);
    }

    [Theory]
    [InlineData("Trigger_Watering", 5)]
    [InlineData("Trigger_Harvest", 5)]
    [InlineData("Trigger_RemoveWithered", 5)]
    [InlineData("Trigger_Feeding", 6.2f)]
    [InlineData("Trigger_Milking", 10)]
    [InlineData("Trigger_Checkout", 4.5f)]
    [InlineData("Trigger_Cleaning", 3)]
    public void A_piece_of_work_lasts_as_long_as_the_staff_needs_for_it(string trigger, float seconds)
    {
        var animator = Copy(QVObjectPoolItemType.QVPfStaff_Farmer).Get<Animator>()!;
        animator.SetTrigger(trigger);
        // Stops three frames early and then goes three beyond: 5 s are 300 frames, so he still
        // works at 297 and is idle at 303. The margin also takes up what the cast cuts off.
        Frames((int)(seconds / Frame) - 3);
        Assert.NotEqual("Idle", animator.StateOf());
        Frames(6);
        Assert.Equal("Idle", animator.StateOf());
    }
}
