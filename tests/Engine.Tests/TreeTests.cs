/*
 * Checks how a behaviour tree orders, breaks off, restarts and ends its tasks. Steps note in a
 * shared diary when they are built, ticked and ended. Grow hangs a tree on the guest and plays its
 * first frame, so the first ticks are already noted when it returns. Told hands out the ticks and
 * empties the diary, so an assertion sees only what has happened since the one before.
 */
namespace Engine.Tests;

public sealed class TreeTests : RunTest
{
    readonly List<string> diary = [];
    readonly SceneObject guest = new("guest");

    /// <summary>Notes what happens to it; ends after some frames.</summary>
    sealed class Step(List<string> diary, string name, int frames = 0, bool fails = false, Action<BehaviourTree>? act = null) : TreeTask
    {
        /// <summary>
        /// Set anew at each start, so a step ticks frames + 1 times: with 1 it answers Running once
        /// and finishes on the second tick.
        /// </summary>
        int left;
        protected internal override void OnBuild() => diary.Add($"{name} built");
        protected internal override void OnStart() => left = frames;
        protected internal override TaskResult OnTick()
        {
            diary.Add(name);
            // Comes after the name is noted, so a step whose act throws still stands in the diary.
            act?.Invoke(Tree);
            if (left-- > 0) return TaskResult.Running;
            return fails ? TaskResult.Failure : TaskResult.Success;
        }
        protected internal override void OnEnd() => diary.Add($"{name} ends");
    }

    Step Do(string name, int frames = 0, Action<BehaviourTree>? act = null) => new(diary, name, frames, act: act);
    Step Fail(string name) => new(diary, name, fails: true);

    BehaviourTree Grow(TreeTask root)
    {
        var tree = guest.Add<BehaviourTree>(tree => tree.Root = root);
        Frames(1);
        diary.RemoveAll(line => line.EndsWith("built"));
        return tree;
    }

    string Told()
    {
        // Endings are left out here but cleared with the rest, so a test about them has to read
        // the diary itself.
        var text = string.Join(", ", diary.Where(line => !line.EndsWith("ends")));
        diary.Clear();
        return text;
    }

    [Fact]
    public void Finished_tasks_follow_each_other_in_one_frame()
    {
        // Walk is the first to answer Running, and that ends the frame; leave has to wait for the
        // next one.
        Grow(new Sequence(Do("look"), new Selector(Fail("sit"), Do("stand")), new Inverter(Fail("pay")), new AlwaysSucceed(Fail("greet")), Do("walk", 1), Do("leave")));
        Assert.Equal("look, sit, stand, pay, greet, walk", Told());
        Frames(1);
        Assert.Equal("walk, leave", Told());
        Frames(5);
        Assert.Equal("", Told());
    }

    [Fact]
    public void A_guard_breaks_off_what_is_running_when_its_test_fails()
    {
        var open = new Shared<bool>(true);
        Grow(new Selector(new Guard(new IsTrue(open), new Sequence(Do("wait", 9), Do("order"))), Do("go home")));
        Frames(1);
        Assert.Equal("wait, wait", Told());
        // Told has just emptied the diary, so what follows shows that wait ends without another
        // tick, and before go home begins.
        open.Value = false;
        Frames(1);
        Assert.Equal(["wait ends", "go home", "go home ends"], diary);
    }

    sealed class IsTrue(Shared<bool> value) : TreeTask
    {
        protected internal override TaskResult OnTick() => value.Value ? TaskResult.Success : TaskResult.Failure;
    }

    [Theory]
    [InlineData(2, "ask, ask, done")]
    [InlineData(9, "ask, ask, ask, go home")]
    public void Who_is_refused_tries_again_after_a_pause_and_gives_up_in_the_end(int freeAtTry, string told)
    {
        int tries = 0;
        // Each reading of the value counts as a try. With 2 the second reading is true and done
        // follows; with 9 the three tries run out and the selector turns to go home.
        Grow(new Selector(
            new Sequence(new Retry(new Sequence(Do("ask"), new IsTrue(new Shared<bool>(() => ++tries == freeAtTry))), pause: 1, times: 3), Do("done")),
            Do("go home")));
        Frames(55);
        Assert.Equal(1, tries);
        Frames(150);
        Assert.Equal(told, Told());
    }

    [Fact]
    public void A_task_may_end_or_begin_its_own_tree()
    {
        bool again = true;
        var tree = Grow(new Sequence(Do("a"), Do("b", act: tree =>
        {
            // Neither call breaks off the act, but c no longer gets its turn, and a restarted tree
            // begins with a only in the next frame.
            if (again) tree.Restart();
            else tree.Stop();
            diary.Add("still inside");
        }), Do("c")));
        Assert.Equal("a, b, still inside", Told());
        again = false;
        Frames(3);
        Assert.Equal("a, b, still inside", Told());
        tree.Restart();
        Assert.Equal("", Told());
        Frames(1);
        Assert.Equal("a, b, still inside", Told());
    }

    sealed class Farewell(Action<BehaviourTree> act) : TreeTask
    {
        protected internal override TaskResult OnTick() => TaskResult.Success;
        protected internal override void OnEnd() => act(Tree);
    }

    [Fact]
    public void A_task_may_end_its_tree_with_its_last_words()
    {
        Grow(new Sequence(Do("a"), new Farewell(static tree => tree.Stop()), Do("b", 1)));
        Frames(2);
        Assert.Equal("a", Told());
    }

    [Fact]
    public void A_paused_tree_waits_on_where_it_stood()
    {
        var tree = Grow(new Sequence(new Delay(1), Do("done")));
        Frames(30);
        // 31 frames have counted so far and 25 will follow, too few for the delay; had the 120 in
        // between counted, it would be over.
        tree.Enabled = false;
        Frames(120);
        tree.Enabled = true;
        Frames(25);
        Assert.Equal("", Told());
        Frames(10);
        Assert.Equal("done", Told());
    }

    [Fact]
    public void A_value_may_stand_for_a_property_of_the_character()
    {
        var height = new Shared<float>(() => guest.Position.Y, y => guest.Position = new(0, y, 0));
        height.Value = 3;
        guest.Position *= 2;
        Assert.Equal(6, height.Value);
    }

    [Fact]
    public void A_broken_task_counts_as_failed()
    {
        // If it stayed on, the caught error would fail the test instead of only being logged.
        Log.Throws = false;
        Grow(new Selector(Do("bad", act: _ => throw new InvalidOperationException("no luck")), Do("good")));
        Assert.Equal("bad, good", Told());
        Assert.Contains("no luck", Log.Lines.Last());
    }
}
