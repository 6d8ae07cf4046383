/*
 * Checks rays, sweeps, overlaps, trigger reports and moving bodies in scenes built of a few boxes
 * and balls. Box and Crate build the things; queries fill hits and found, while a Bell writes what
 * its object is told into the static diary, which Told returns and empties. A query sees a change
 * to an object at once, but bodies move, and reports of entering come, in physics steps of 0.02
 * seconds that run inside frames. So the tests of triggers use frames of that length, and those of
 * drawing use other frame rates to look between two steps.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class PhysicsTests : RunTest
{
    static readonly List<string> diary = [];
    readonly List<Hit> hits = [];
    readonly List<Collider> found = [];

    public PhysicsTests() => diary.Clear();

    sealed class Bell : Component
    {
        /// <summary>
        /// Written as listener, sign, other: + for entering, - for leaving, * for a bump.
        /// </summary>
        protected internal override void OnTriggerEnter(Collider other) => diary.Add($"{Object.Name}+{other.Object.Name}");
        protected internal override void OnTriggerExit(Collider other) => diary.Add($"{Object.Name}-{other.Object.Name}");
        protected internal override void OnCollisionEnter(Collider other) => diary.Add($"{Object.Name}*{other.Object.Name}");
    }

    static string Told()
    {
        var text = string.Join(" ", diary);
        diary.Clear();
        return text;
    }

    /// <summary>
    /// size is the full length of the edges and at the middle, so a ground 1 high at y -0.5 has its
    /// top at 0.
    /// </summary>
    static BoxCollider Box(string name, Vector3 at, Vector3 size, bool trigger = false, int layer = 0)
    {
        var thing = new SceneObject(name) { Position = at, Layer = layer };
        return thing.Add<BoxCollider>(box => (box.Size, box.IsTrigger) = (size, trigger));
    }

    /// <summary>
    /// Half a metre wide, it rests on a floor at y 0 with its middle at 0.25.
    /// </summary>
    static Body Crate(Vector3 at, string name = "crate") => Box(name, at, new(0.5f)).Object.Add<Body>();

    string Names() => string.Join(" ", hits.Select(hit => hit.Collider.Object.Name));

    /// <summary>
    /// The box spans y -0.1 to 0.9 and the ray runs at y 0, so shrinking it to 0.1 is enough to
    /// lose it. Two of the changes that are undone cast a ray in between, which makes physics take
    /// in the first half.
    /// </summary>
    public static TheoryData<string, Action<BoxCollider>, bool> Changes => new()
    {
        { "as built", box => { }, true },
        { "moved away", box => box.Object.Position += Vector3.UnitY * 5, false },
        { "its parent moved away", box => box.Object.Parent!.Position = Vector3.UnitY * 5, false },
        { "switched off", box => box.Enabled = false, false },
        { "object switched off and on", box => { box.Object.SetActive(false); box.Object.SetActive(true); }, true },
        { "thinner than a millimetre", box => box.Object.LocalScale = new(1, 1, 0.0005f), false },
        { "grown again", box => { box.Object.LocalScale = default; Physics.Ray(default, Vector3.UnitX, 1, out _); box.Object.LocalScale = new(1); }, true },
        { "on the layer that rays don't notice", box => box.Object.Layer = 2, false },
        { "made smaller and large again", box => { box.Size = new(0.1f); Physics.Ray(default, Vector3.UnitX, 1, out _); box.Size = new(1); }, true },
        { "made smaller", box => box.Size = new(0.1f, 0.1f, 0.1f), false },
    };

    [Theory, MemberData(nameof(Changes))]
    public void A_ray_sees_what_changed_in_the_same_frame(string what, Action<BoxCollider> change, bool seen)
    {
        var box = Box("box", new(0, 0.4f, 5), new(1));
        box.Object.Parent = new SceneObject("shop");
        // Physics knows the box before the change, so a stale record of it would show.
        Assert.True(Physics.Ray(default, Vector3.UnitZ, 10, out _));
        change(box);
        Assert.True(seen == Physics.Ray(default, Vector3.UnitZ, 10, out _), what);
    }

    [Fact]
    public void A_ray_lists_everything_nearest_first_and_passes_what_it_starts_in()
    {
        // The ray starts inside this one and doesn't report it.
        Box("around", default, new(2));
        Box("wall", new(0, 0, 6), new(1), layer: 8);
        Box("zone", new(0, 0, 4), new(1), trigger: true);
        new SceneObject("ball") { Position = new(0, 0, 9), LocalScale = new(2) }.Add<SphereCollider>();
        // The direction is three long, yet distances come out in metres: 4 - 0.5 = 3.5, 6 - 0.5 =
        // 5.5, and 9 - 1 = 8 for the ball, whose radius of 0.5 is doubled by its scale.
        Physics.RayAll(default, Vector3.UnitZ * 3, 50, hits);
        Assert.Equal("zone wall ball", Names());
        Assert.Equal([3.5f, 5.5f, 8], hits.Select(hit => MathF.Round(hit.Distance, 3)));
        Assert.All(hits, hit => Assert.Equal(-1, hit.Normal.Z, 0.001f));
        Physics.RayAll(default, Vector3.UnitZ, 5.6f, hits);
        Assert.Equal("zone wall", Names());
        Assert.True(Physics.Ray(default, Vector3.UnitZ, 50, out var hit, layers: ~(1 << 8), triggers: false));
        Assert.Equal("ball", hit.Collider.Object.Name);
        Assert.True(Physics.Ray(default, Vector3.UnitZ, 50, out hit, where: collider => collider.Object.Name != "zone"));
        Assert.Equal("wall", hit.Collider.Object.Name);
        Assert.False(Physics.Ray(default, Vector3.UnitZ, 3.4f, out _));
    }

    [Fact]
    public void Sweeps_and_overlaps_report_what_they_touch_at_the_start()
    {
        Box("around", default, new(1));
        Box("post", new(0.6f, 0, 4), new(1));
        Box("far", new(0, 0, 20), new(1));
        Physics.SweepSphere(default, 0.3f, Vector3.UnitZ, 10, hits);
        Assert.Equal("around post", Names());
        // Unlike a ray, a sweep reports what it starts in, at distance 0.
        Assert.Equal(0, hits[0].Distance);
        // The post begins at x 0.1 and z 3.5. The sphere meets that edge when its middle is
        // sqrt(0.3² - 0.1²) = 0.28 before it, at about 3.22.
        Assert.InRange(hits[1].Distance, 3.2f, 3.4f);

        // The three lengths are half edges: the box reaches from 0.4 to 3.6 in z but just 0.05 in
        // x, so it passes the post at 0.1. Turned by 10 degrees, its end swings out to about 0.28.
        Physics.OverlapBox(new(0, 0, 2), new(0.05f, 0.05f, 1.6f), Quaternion.Identity, found);
        Assert.Equal(["around"], found.Select(collider => collider.Object.Name));
        Physics.OverlapBox(new(0, 0, 2), new(0.05f, 0.05f, 1.6f), Maths.Euler(0, 10, 0), found);
        Assert.Equal(["around", "post"], found.Select(collider => collider.Object.Name).Order());
        Physics.OverlapSphere(new(0, 0, 19), 0.45f, found);
        Assert.Empty(found);
        Physics.OverlapSphere(new(0, 0, 19), 0.55f, found);
        Assert.Single(found);
    }

    [Fact]
    public void Bounds_can_be_read_while_it_is_off()
    {
        var box = Box("box", new(1, 2, 3), new(2, 1, 4));
        box.Object.Euler = new(0, 90, 0);
        box.Enabled = false;
        box.Object.Position = new(5, 0, 0);
        // The quarter turn swaps 4 and 2, so it reaches 2 in x and 1 in z from (5, 0, 0), where it
        // was moved while off.
        Assert.True(Vector3.Distance(new(3, -0.5f, -1), box.Bounds.Low) < 0.001f);
        Assert.True(Vector3.Distance(new(7, 0.5f, 1), box.Bounds.High) < 0.001f);
    }

    [Fact]
    public void A_mesh_stops_rays_from_the_front_only()
    {
        var slab = new Mesh("slab");
        slab.Corners.AddRange([new(-1, 0, -1), new(-1, 0, 1), new(1, 0, 1), new(1, 0, -1)]);
        // The order decides the front: (0, 0, 2) x (2, 0, 2) points up, so from below the ray
        // meets the back and passes.
        slab.Parts[0].AddRange([0, 1, 2, 0, 2, 3]);
        new SceneObject("ground").Add<MeshCollider>(mesh => mesh.Mesh = slab.Changed());
        Assert.True(Physics.Ray(new(0.2f, 2, 0.5f), -Vector3.UnitY, 5, out var hit));
        Assert.Equal((2, 1), (MathF.Round(hit.Distance, 3), hit.Normal.Y));
        Assert.False(Physics.Ray(new(0.2f, -2, 0.5f), Vector3.UnitY, 5, out _));
    }

    /// <summary>What happens to the visitor who stands in the zone, and who hears of it.</summary>
    public static TheoryData<string, Action<SceneObject, SceneObject>, string, string> Leavings => new()
    {
        { "walks out", (visitor, zone) => visitor.Position = new(9, 0, 0), "", "visitor-zone zone-visitor" },
        { "zone moves", (visitor, zone) => zone.Position = new(9, 0, 0), "", "zone-visitor visitor-zone" },
        { "is switched off", (visitor, zone) => visitor.SetActive(false), "visitor-zone zone-visitor", "" },
        { "collider is switched off", (visitor, zone) => visitor.Get<Collider>()!.Enabled = false, "visitor-zone zone-visitor", "" },
        { "zone is switched off", (visitor, zone) => zone.SetActive(false), "zone-visitor visitor-zone", "" },
        { "is removed", (visitor, zone) => visitor.Destroy(), "", "visitor-zone zone-visitor" },
        { "off and on", (visitor, zone) => { visitor.SetActive(false); visitor.SetActive(true); }, "visitor-zone zone-visitor", "visitor+zone zone+visitor" },
        { "shrinks to nothing", (visitor, zone) => visitor.LocalScale = default, "", "visitor-zone zone-visitor" },
    };

    [Theory, MemberData(nameof(Leavings))]
    public void A_trigger_tells_both_sides(string what, Action<SceneObject, SceneObject> leave, string atOnce, string afterAStep)
    {
        foreach (bool bothTriggers in (ReadOnlySpan<bool>)[true, false])
        {
            var zone = Box("zone", default, new(2), trigger: true).Object;
            var visitor = Box("visitor", new(5, 0, 0), new(0.5f), bothTriggers).Object;
            zone.Add<Bell>();
            visitor.Add<Bell>();
            Frames(2, 0.02f);
            Assert.Empty(diary);
            visitor.Position = new(0.5f, 0, 0);
            Frames(2, 0.02f);
            // The object that was moved or switched is told first, here the visitor.
            Assert.Equal("visitor+zone zone+visitor", Told());
            leave(visitor, zone);
            // Compared before a frame runs: switching off tells both sides inside the call, while
            // moving, shrinking and Destroy wait for a frame.
            Assert.True(atOnce == string.Join(" ", diary), what);
            diary.Clear();
            Frames(2, 0.02f);
            Assert.True(afterAStep == string.Join(" ", diary), $"{what}: {string.Join(" ", diary)}");
            diary.Clear();
            zone.Destroy();
            visitor.Destroy();
            // A frame of no length takes the destroyed pair out before the next round builds the
            // same two again.
            Frames(1, 0);
            diary.Clear();
        }
    }

    sealed class Usher(Action leaves) : Component
    {
        protected internal override void OnTriggerExit(Collider other) => leaves();
    }

    [Fact]
    public void Who_is_told_that_somebody_left_may_ask_and_move_things()
    {
        var zone = Box("zone", default, new(2), trigger: true).Object;
        var (visitor, door) = (Box("visitor", default, new(0.5f)).Object, Box("door", new(0, 0, 9), new(1)).Object);
        zone.Add(new Usher(() =>
        {
            // Asking and moving from within the report must not upset the record of where door is;
            // the rays at the end look for it.
            Physics.Ray(default, Vector3.UnitX, 1, out _);
            door.Position = new(0, 0, 5);
        }), null);
        Frames(2, 0.02f);
        visitor.LocalScale = default;
        Frames(2, 0.02f);
        foreach (float z in (ReadOnlySpan<float>)[5, 7])
        {
            door.Position = new(0, 0, z);
            Assert.True(Physics.Ray(new(0, 0, 2), Vector3.UnitZ, 20, out var hit));
            // The door's face is half a metre before its middle and the ray starts at z 2: 5 - 0.5
            // - 2 = 2.5, and 4.5 for 7.
            Assert.Equal(z - 2.5f, hit.Distance, 0.001f);
        }
    }

    [Fact]
    public void Thrown_boxes_pile_up_and_come_to_rest()
    {
        Box("ground", new(0, -0.5f, 0), new(40, 1, 40));
        var crates = Enumerable.Range(0, 12).Select(i => Crate(new(i % 2 * 0.3f, 0.3f + i * 0.6f, i % 3 * 0.2f))).ToList();
        crates[5].AngularVelocity = new(3, 2, 1);
        Frames(60 * 12);
        Assert.All(crates, crate => Assert.True(crate.IsAsleep, $"{crate.Object.Position} still moves"));
        Assert.All(crates, crate => Assert.InRange(crate.Object.Position.Y, 0.2f, 3));
        var places = crates.ConvertAll(crate => crate.Object.Position);
        Frames(60);
        // Compared without tolerance: a sleeping crate must not drift at all.
        Assert.Equal(places, crates.ConvertAll(crate => crate.Object.Position));
    }

    [Fact]
    public void The_same_throw_always_ends_the_same_way()
    {
        Assert.Equal(Throw(), Throw());

        static List<Vector3> Throw()
        {
            // A fresh run for each throw, so that nothing of the first is left in the second; the
            // places must then agree exactly.
            Run.Start(new RunOptions(Storage.Folder));
            Box("ground", new(0, -0.5f, 0), new(40, 1, 40));
            var crates = Enumerable.Range(0, 12).Select(i => Crate(new(i % 2 * 0.3f, 0.3f + i * 0.6f, i % 3 * 0.2f))).ToList();
            Frames(200);
            return crates.ConvertAll(crate => crate.Object.Position);
        }
    }

    [Fact]
    public void A_stack_stands_until_its_lowest_box_is_taken()
    {
        Box("ground", new(0, -0.5f, 0), new(40, 1, 40));
        var crates = Enumerable.Range(0, 5).Select(i => Crate(new(0, 0.26f + i * 0.51f, 0))).ToList();
        Frames(300);
        Assert.All(crates, crate => Assert.True(crate.IsAsleep));
        // The gaps of 0.01 have closed: 0.25 + 4 * 0.5 = 2.25.
        Assert.Equal(2.25f, crates[4].Object.Position.Y, 0.02f);
        // The crates above are asleep and have to wake up to come down by 0.5.
        crates[0].Object.SetActive(false);
        Frames(300);
        Assert.Equal(1.75f, crates[4].Object.Position.Y, 0.02f);
    }

    [Fact]
    public void Things_that_stand_still_are_no_pairs_until_one_is_let_go()
    {
        Box("ground", new(0, -0.5f, 0), new(40, 1, 40));
        // A hundred boxes in one place would make 4950 pairs if still things counted with each
        // other.
        for (int i = 0; i < 100; i++) Box("ham in a heap", new(0, 0.25f, 0), new(0.5f));
        var crate = Crate(new(3, 0.25f, 0));
        crate.IsKinematic = true;
        Frames(3);
        Assert.Equal(0, Physics.PairCount);
        // Let go, the crate has to find the ground it already touches, or it would fall through.
        crate.IsKinematic = false;
        Frames(60);
        Assert.Equal(0.25f, crate.Object.Position.Y, 0.01f);
    }

    [Fact]
    public void A_force_works_for_one_step_and_the_box_hears_its_first_bump()
    {
        Box("ground", new(0, -0.5f, 0), new(40, 1, 40));
        var crate = Crate(new(0, 1, 0));
        crate.Object.Add<Bell>();
        crate.IsKinematic = true;
        Frames(30);
        Assert.Equal(1, crate.Object.Position.Y);
        // Lost, because the crate is kinematic. The next push gives 300 * 0.02 = 6 to a mass of 1;
        // had both counted, it would be 12.
        crate.Push(new(300, 0, 0));
        crate.IsKinematic = false;
        crate.Push(new(300, 0, 0));
        Assert.Equal(6, crate.Velocity.X, 0.001f);
        Frames(3);
        // Still 6 three frames later, so the force was used up in one step and isn't applied
        // again.
        Assert.Equal(6, crate.Velocity.X, 0.05f);
        Assert.Empty(diary);
        Frames(60);
        Assert.StartsWith("crate*ground", Told());
        crate.Stop();
        Assert.Equal(default, crate.Velocity);
    }

    [Theory]
    [InlineData(0.5f, 0.6f, 2)]
    [InlineData(0, 6, 40)]                 // the floor alone is nearly ice
    public void A_thrown_box_slides_as_far_as_its_surface_lets_it(float friction, float least, float most)
    {
        Box("ground", new(0, -0.5f, 0), new(200, 1, 40));
        var crate = Crate(new(0, 1.2f, 0));
        crate.Friction = friction;
        crate.Push(new(300, 0, 0));
        while (crate.Object.Position.Y > 0.4f) Frames(1);
        // Taken at most 0.15 above its rest, so that the flight is hardly counted.
        float landed = crate.Object.Position.X;
        Frames(60 * 8);
        Assert.InRange(crate.Object.Position.X - landed, least, most);
    }

    [Fact]
    public void A_ball_comes_back_as_high_as_it_bounces()
    {
        Box("ground", new(0, -0.5f, 0), new(40, 1, 40));
        var balls = new[] { 0, 0.5f, 0.8f }.Select((bounce, i) =>
        {
            // With a radius of 0.5, it has two metres to fall.
            var ball = new SceneObject("ball") { Position = new(i * 2, 2.5f, 0) };
            ball.Add<SphereCollider>();
            return ball.Add<Body>(body => body.Bounce = bounce);
        }).ToList();
        var highest = new float[3];
        for (int i = 0; i < 90; i++)
        {
            Frames(1);
            // After 0.64 s it has fallen its two metres.
            if (i > 45)
                for (int j = 0; j < 3; j++) highest[j] = MathF.Max(highest[j], balls[j].Object.Position.Y - 0.5f);
        }
        // A bounce keeps that share of the speed, and height goes with the square of speed: 2 *
        // 0.5² = 0.5 and 2 * 0.8² = 1.28.
        Assert.InRange(highest[0], -0.01f, 0.05f);
        Assert.Equal(0.5f, highest[1], 0.1f);
        Assert.Equal(1.28f, highest[2], 0.2f);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(240)]
    public void A_falling_box_is_drawn_between_its_steps(int fps)
    {
        var crate = Crate(new(0, 100, 0));
        float last = 100, lastFall = 0;
        for (int i = 0; i < fps; i++)
        {
            Run.Step(1f / fps);
            float fall = last - crate.Object.Position.Y;
            // Frames and steps differ in length, yet the fall per frame must not shrink. It may
            // grow by what two steps of 0.02 seconds add to the speed, 9.81 * 0.04, times the
            // length of a frame.
            Assert.True(fall >= lastFall - 0.001f && fall - lastFall < 9.81f / fps * 0.04f + 0.001f, $"frame {i}: {lastFall}, then {fall}");
            (last, lastFall) = (crate.Object.Position.Y, fall);
        }
        // Up to two steps late, as everything that is drawn between two steps.
        Assert.InRange(last, 95.1f, 95.5f);
    }

    [Fact]
    public void A_box_goes_where_the_game_puts_it()
    {
        Box("ground", new(0, -0.5f, 0), new(40, 1, 40));
        var crate = Crate(new(0, 0.25f, 0));
        Frames(120);
        // A crate at rest takes the new place within one frame, without being drawn on the way,
        // and then falls to the floor again.
        crate.Object.Position = new(3, 2, 0);
        Frames(1);
        Assert.Equal(3, crate.Object.Position.X, 0.001f);
        Frames(120);
        Assert.Equal(0.25f, crate.Object.Position.Y, 0.01f);
        // Kinematic and without its old world pose, the crate goes where the hand is, and 30
        // frames later no step has pulled it away.
        crate.Object.SetParent(new SceneObject("hand") { Position = new(0, 1, 0) }, keepWorldPose: false);
        crate.IsKinematic = true;
        crate.Object.LocalPosition = default;
        Frames(30);
        Assert.Equal(new(0, 1, 0), crate.Object.Position);
    }

    /// <summary>Puts whatever it meets onto a shelf.</summary>
    sealed class Catcher : Component
    {
        protected internal override void OnTriggerEnter(Collider other) => (other.Object.Get<Body>()!.IsKinematic, other.Object.Position) = (true, new(9, 1, 0));
    }

    [Theory]
    [InlineData(60)]
    [InlineData(240)]
    public void A_box_that_is_caught_in_flight_stays_where_it_was_put(int fps)
    {
        var crate = Crate(new(0, 9, 0));
        Frames(fps / 2, 1f / fps);
        // Between two frames, as the hand takes it.
        crate.Object.Position = new(5, 9, 0);
        Frames(1, 1f / fps);
        Assert.Equal(5, crate.Object.Position.X);
        Box("hatch", new(5, 4, 0), new(1), trigger: true).Object.Add<Catcher>();
        // From 9 down to the hatch's top at 4.5 takes about a second. At 240 frames a second
        // several frames pass between two steps, and what they draw must not pull the crate off
        // the shelf.
        Frames(fps * 2, 1f / fps);
        Assert.Equal(new(9, 1, 0), crate.Object.Position);
    }
}
