/*
 * Checks the life of scene objects: the order of component hooks, what Destroy and a scene change
 * do, and how places and angles are converted. Writer puts a line into the static diary for each
 * hook it hears; a test acts, runs frames and compares what Told returns, which also empties the
 * diary for the next step. Destroy and Scenes.Load take effect in the next frame that is run, not
 * in the call, so a test can still act in between.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class ObjectTests : RunTest
{
    static readonly List<string> diary = [];

    /// <summary>
    /// xunit makes a new instance for each test, so the static diary starts empty.
    /// </summary>
    public ObjectTests() => diary.Clear();

    class Writer : Component
    {
        void Note(string hook) => diary.Add($"{Object.Name}.{hook}");
        protected internal override void OnCreate() => Note("create");
        protected internal override void OnEnable() => Note("enable");
        protected internal override void OnFirstFrame() => Note("first");
        protected internal override void OnFrame() => Note("frame");
        protected internal override void OnLateFrame() => Note("late");
        protected internal override void OnDisable() => Note("disable");
        protected internal override void OnDestroy() => Note("destroy");
    }

    sealed class Sleeper : Writer
    {
        protected internal override void OnCreate()
        {
            base.OnCreate();
            // Noted as created first, then switched off before its OnEnable would come.
            Object.SetActive(false);
        }
    }

    static string Told()
    {
        var text = string.Join(" ", diary);
        diary.Clear();
        return text;
    }

    [Fact]
    public void A_life_is_told_in_one_fixed_order()
    {
        Templates.Register("Element/A", a =>
        {
            a.Add<Writer>();
            var b = new SceneObject("B", a);
            b.Add<Writer>();
            new SceneObject("C", a).Add<Writer>();
            new SceneObject("S", a).Add<Sleeper>();
        });
        var parent = new SceneObject("root");
        var a = Templates.Copy("Element/A", parent)!;
        // The whole copy is created, parents first, before anything is enabled; S has gone off in
        // between and is left out.
        Assert.Equal("A.create B.create C.create S.create A.enable B.enable C.enable", Told());

        Routines.Start(a, null, Steps());
        Frames(1);
        // The routine goes on after OnFrame and before OnLateFrame.
        Assert.Equal("A.first B.first C.first A.frame B.frame C.frame routine A.late B.late C.late", Told());

        a.Children[0].SetActive(false);
        // Already off, so B hears no second OnDisable.
        a.Children[0].SetActive(false);
        Assert.Equal("B.disable", Told());
        a.SetActive(false);
        a.SetActive(true);
        // B stays off by its own switch, which switching A off and on does not change.
        Assert.Equal("A.disable C.disable A.enable C.enable", Told());

        a.Destroy();
        Assert.True(a.IsAlive());
        Frames(1);
        // No frame hooks in its last frame. B and S are off already and hear OnDestroy without
        // OnDisable.
        Assert.Equal("A.disable C.disable A.destroy B.destroy C.destroy S.destroy", Told());
        Assert.False(a.IsAlive());
        Assert.Empty(parent.Children);

        static IEnumerator<Wait> Steps()
        {
            yield return Wait.Frame;
            diary.Add("routine");
        }
    }

    sealed class Maker : Component
    {
        protected internal override void OnFrame()
        {
            if (Time.Frame == 1) new SceneObject("A").Add<Writer>();
        }
    }

    [Fact]
    public void Who_is_made_during_a_frame_begins_with_its_first_frame()
    {
        new SceneObject("maker").Add<Maker>();
        Frames(2);
        // Two frames run, but the new object gets one full round, with OnFirstFrame at its head.
        Assert.Equal("A.create A.enable A.first A.frame A.late", Told());
    }

    [Fact]
    public void The_old_scene_ends_before_the_new_one_begins_and_kept_objects_stay()
    {
        Scenes.Register("farm", () => new SceneObject("farm").Add<Writer>());
        Scenes.Register("street", () =>
        {
            new SceneObject("street").Add<Writer>();
            new SceneObject("shop").Add<Writer>();
        });
        var kept = new SceneObject("kept");
        kept.Keep();
        var child = new SceneObject("child", kept);
        Scenes.Load("farm");
        Frames(1);
        // Taken off kept, child belongs to the farm scene and goes with it.
        child.SetParent(null);
        Assert.Equal("farm.create farm.enable", Told());

        Scenes.Load("farm");
        // The second request replaces the first, so farm isn't built again. The change waits for
        // the end of the frame, and until then Current is the old scene.
        Scenes.Load("street");
        Assert.Equal("farm", Scenes.Current.Name);
        Frames(1);
        Assert.Equal("farm.first farm.frame farm.late farm.disable farm.destroy street.create shop.create street.enable shop.enable", Told());
        Assert.True(kept.IsAlive());
        Assert.False(child.IsAlive());
    }

    [Fact]
    public void What_is_taken_off_a_leaving_object_stays()
    {
        var (shelf, store) = (new SceneObject("shelf"), new SceneObject("store"));
        var box = new SceneObject("box", shelf);
        box.Add<Writer>();
        Frames(1);
        shelf.Destroy();
        // Done before the frame in which shelf goes, so box isn't taken along.
        box.SetParent(store);
        Told();
        Frames(2);
        Assert.Equal("box.frame box.late box.frame box.late", Told());
        box.Destroy();
        Frames(1);
        Assert.False(box.IsAlive());
        // Whoever still holds it can't bring it back: the scene would never get rid of it.
        box.SetParent(null);
        Assert.Equal([store], Scenes.Current.Roots);

        // One that has not begun yet begins after all.
        var cart = new SceneObject("cart");
        var bag = new SceneObject("bag", cart);
        bag.Add<Writer>();
        // Takes bag off in the middle of the very frame that removes cart.
        Routines.Start(store, null, TakeOff());
        cart.Destroy();
        Frames(1);
        Told();
        Frames(1);
        Assert.Equal("bag.first bag.frame bag.late", Told());

        IEnumerator<Wait> TakeOff()
        {
            yield return Wait.Frame;
            bag.SetParent(store);
        }
    }

    [Fact]
    public void An_error_in_a_hook_ends_only_that_hook()
    {
        // Keeps the error in Log.Lines, so that good's turn after bad can be watched.
        Log.Throws = false;
        new SceneObject("bad").Add<Thrower>();
        new SceneObject("good").Add<Writer>();
        Frames(1);
        Assert.Contains("good.frame", Told());
        Assert.Contains("no luck", Log.Lines.Last());
    }

    sealed class Thrower : Component
    {
        protected internal override void OnFrame() => throw new InvalidOperationException("no luck");
    }

    [Fact]
    public void Re_parenting_keeps_the_place_in_the_world()
    {
        var cart = new SceneObject("cart") { LocalPosition = new(3, 0, 1), LocalEuler = new(0, 90, 0), LocalScale = new(2) };
        var box = new SceneObject("box") { LocalPosition = new(5, 1, 1) };
        box.SetParent(cart);
        Near(new(5, 1, 1), box.Position);
        // The box is (2, 1, 0) from the cart. Halved by the scale and turned back by 90 degrees,
        // that is (0, 0.5, 1).
        Near(new(0, 0.5f, 1), box.LocalPosition);
        cart.Position = new(0, 0, 1);
        Near(new(2, 1, 1), box.Position);
        Near(Vector3.One, box.WorldScale);
        Near(new(0, 0, 1), box.Forward);
        Near(new(1, 0, 0), cart.Forward);
    }

    [Theory]
    [InlineData(30, 40, 50)]
    [InlineData(350, 180, 1)]
    [InlineData(0, 270, 0)]
    [InlineData(90, 30, 0)]
    [InlineData(90, 6, 51)]
    [InlineData(271, 359, 180)]
    public void Angles_come_back_as_they_were_set(float x, float y, float z)
    {
        var turned = Maths.Euler(x, y, z);
        // At 90 degrees of pitch the other two angles turn about the same axis, so different
        // numbers can mean the same rotation. That is why rotations are compared here, and the
        // numbers themselves just where x is below 90.
        Assert.True(Maths.Angle(turned, Maths.Euler(Maths.ToEuler(turned))) < 0.1f);
        if (x < 90) Near(new(x, y, z), Maths.ToEuler(turned), 0.01f);
        // LookRotation gets a direction and knows nothing of the roll, so directions are compared.
        Near(Vector3.Transform(Vector3.UnitZ, turned), Vector3.Transform(Vector3.UnitZ, Maths.LookRotation(Vector3.Transform(Vector3.UnitZ, turned))));
    }

    [Fact]
    public void Maps_hand_a_freed_place_to_the_next_entry()
    {
        var map = new Dictionary<int, int> { [1] = 1, [2] = 2, [3] = 3 };
        map.Remove(2);
        map[4] = 4;
        // 4 takes the slot that 2 left. The platform doesn't promise this order, so the test would
        // show a change of it.
        Assert.Equal([1, 4, 3], map.Keys);
        var set = new HashSet<int> { 1, 2, 3 };
        set.Remove(1);
        set.Add(5);
        Assert.Equal([5, 2, 3], set);
    }

    static void Near(Vector3 expected, Vector3 found, float within = 1e-4f) =>
        Assert.True(Vector3.Distance(expected, found) < within, $"{expected} expected, {found} found");
}
