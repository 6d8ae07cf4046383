/*
 * Checks path search and walking on a ground of 40 by 20 that is laid anew for each test. The
 * constructor puts it under city and hands city to Navigation; Stand puts obstacles under the same
 * root, so later searches meet them without another Add. Way turns a found path into a length,
 * which is compared with one worked out by hand round corners 0.3 outside an obstacle, half a
 * person's width. Agents get a goal through SetDestination, but their paths are found and walked
 * while frames run.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class NavigationTests : RunTest
{
    readonly SceneObject city = new("city");
    readonly List<Vector3> corners = [];

    public NavigationTests()
    {
        // Centred on the origin, it reaches from -20 to 20 in x and from -10 to 10 in z.
        Ground(new(0, 0, 0), new(40, 20));
        Navigation.Add(city);
    }

    WalkGround Ground(Vector3 at, Vector2 size) => new SceneObject("ground", city) { Position = at }.Add<WalkGround>(ground => ground.Size = size);

    WalkObstacle Stand(Vector3 at, Vector2 size, GroundKind kind = GroundKind.Furniture) =>
        new SceneObject(kind.ToString(), city) { Position = at }.Add<WalkObstacle>(thing => (thing.Size, thing.Kind) = (size, kind));

    WalkAgent Person(Vector3 at) => new SceneObject("person") { Position = at }.Add<WalkAgent>(agent => (agent.Speed, agent.Acceleration) = (2, 20));

    /// <summary>
    /// Returns -1 where no path is found, which no length can be. FindPath refills corners, so a
    /// second call replaces the first path.
    /// </summary>
    float Way(Vector3 from, Vector3 to, GroundUse use = default)
    {
        if (!Navigation.FindPath(from, to, corners, use)) return -1;
        float length = 0;
        for (int i = 1; i < corners.Count; i++) length += Vector3.Distance(corners[i - 1], corners[i]);
        return length;
    }

    [Fact]
    public void A_table_is_in_the_way_as_soon_as_it_stands_there()
    {
        var (from, to) = (new Vector3(-5, 0, 0), new Vector3(5, 0, 0));
        Assert.Equal(10, Way(from, to), 0.001f);
        var table = Stand(new(0, 0, 0.5f), new(2, 4));
        // Round its nearer end, half a person's width away: over the corners (-1.3, -1.8) and (1.3, -1.8).
        Assert.Equal(2 * MathF.Sqrt(3.7f * 3.7f + 1.8f * 1.8f) + 2.6f, Way(from, to), 0.05f);
        table.Object.Position += new Vector3(0, 0, 5);
        Assert.Equal(10, Way(from, to), 0.001f);
        table.Object.Position -= new Vector3(0, 0, 5);
        // Turned a quarter, it covers x -2 to 2 and z -0.5 to 1.5, so the near corners to walk
        // round lie at (-2.3, -0.8) and (2.3, -0.8).
        table.Object.Euler = new(0, 90, 0);
        Assert.Equal(2 * MathF.Sqrt(2.7f * 2.7f + 0.8f * 0.8f) + 4.6f, Way(from, to), 0.05f);
        table.Enabled = false;
        Assert.Equal(10, Way(from, to), 0.001f);
    }

    [Fact]
    public void People_go_round_a_bed_and_step_on_it_where_there_is_no_other_way()
    {
        var (from, to) = (new Vector3(-5, 0, 0), new Vector3(5, 0, 0));
        var bed = Stand(new(0, 0, 0.5f), new(2, 4), GroundKind.Occupied);
        Assert.Equal(2 * MathF.Sqrt(3.7f * 3.7f + 1.8f * 1.8f) + 2.6f, Way(from, to), 0.05f);
        // 40 deep, the bed reaches beyond both edges of the ground, so the path runs straight
        // across it.
        bed.Size = new(2, 40);
        Assert.Equal(10, Way(from, to), 0.05f);
    }

    [Fact]
    public void Strangers_go_round_private_ground_and_its_people_straight_across()
    {
        var (from, to) = (new Vector3(-5, 0, 0), new Vector3(5, 0, 0));
        Stand(new(0, 0, 0.5f), new(2, 4), GroundKind.Private);
        Assert.Equal(10, Way(from, to), 0.001f);
        Assert.Equal(2 * MathF.Sqrt(3.7f * 3.7f + 1.8f * 1.8f) + 2.6f, Way(from, to, GroundUse.Strangers), 0.05f);
    }

    [Fact]
    public void Walls_fences_and_furniture_close_ground_to_some()
    {
        // The walls end at z -2 and 2 and leave a gap of 4, which the fence below fills from side
        // to side.
        Stand(new(0, 0, -22), new(0.2f, 40), GroundKind.Wall);
        Stand(new(0, 0, 22), new(0.2f, 40), GroundKind.Wall);
        Assert.Equal(10, Way(new(-5, 0, 0), new(5, 0, 0)), 0.001f);
        // Its near face is at x -0.1 and people keep 0.3 away, so they end at -0.4, 4.6 from the
        // start; FindPath still reports success.
        Stand(new(0, 0, 0), new(0.2f, 4), GroundKind.Fence);
        // People come as near as they can, a guide line goes through.
        Assert.Equal(4.6f, Way(new(-5, 0, 0), new(5, 0, 0)), 0.05f);
        Assert.Equal(10, Way(new(-5, 0, 0), new(5, 0, 0), GroundUse.Anywhere), 0.05f);
        Stand(new(-10, 0, 0), new(4, 4));
        // The furniture closes 2.3 round its middle, out of reach of 1; found then holds the point
        // that was asked for.
        Assert.False(Navigation.Nearest(new(-10, 0, 0), 1, out var found));
        Assert.Equal(new(-10, 0, 0), found);
        Assert.True(Navigation.Nearest(new(-10, 0, 0.5f), 2, out found));
        Assert.Equal(2.3f, found.Z, 0.02f);
        Assert.True(Navigation.Nearest(new(-10, 0, 0), 0.3f, out _, GroundUse.Anywhere));
    }

    [Fact]
    public void A_guide_line_goes_round_a_long_row_of_machines()
    {
        // Anywhere accepts a point inside furniture, yet the line prefers the way round, about
        // 14.9 over corners 6.3 to the side and 0.8 before and behind, to the 6 straight across.
        Stand(default, new(12, 1));
        Assert.Equal(2 * MathF.Sqrt(6.3f * 6.3f + 2.2f * 2.2f) + 1.6f, Way(new(0, 0, -3), new(0, 0, 3), GroundUse.Anywhere), 0.05f);
    }

    [Fact]
    public void Ground_ends_with_its_surface_and_people_keep_off_its_rim()
    {
        // People may stand up to 19.7, which is 1.3 from the point asked for.
        Assert.True(Navigation.Nearest(new(21, 0, 0), 1.5f, out var rim));
        Assert.Equal(19.7f, rim.X, 0.02f);
        Assert.False(Navigation.Nearest(new(0, 2, 0), 0.3f, out _));
        var pier = new SceneObject("pier");
        // The planks begin at x 20, where the ground ends, and join it once pier is added.
        new SceneObject("planks", pier) { Position = new(25, 0, 0) }.Add<WalkGround>(ground => ground.Size = new(10, 2));
        Assert.Equal(-1, Way(default, new(28, 0, 0)));
        Navigation.Add(pier);
        Assert.Equal(28, Way(default, new(28, 0, 0)), 0.001f);
        Navigation.RemoveAll();
        Assert.False(Navigation.Nearest(default, 5, out _));
        // Added again, so that the change of scene has something to clear.
        Navigation.Add(pier);
        Scenes.Register("farm", () => { });
        Scenes.Load("farm");
        Frames(1);
        Assert.False(Navigation.Nearest(default, 5, out _));
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(240)]
    public void Everybody_walks_at_the_same_speed_and_looks_ahead(int fps)
    {
        // The way round is two legs of sqrt(3.7² + 3.3²) with 2.6 between them, about 12.5. The
        // last leg, from (1.3, 3.3) to (5, 0), gives a heading of about 132 degrees.
        Stand(new(0, 0, 0), new(2, 6), GroundKind.Wall);
        var person = Person(new(-5, 0, 0));
        Assert.True(person.SetDestination(new(5, 0, 0)));
        Assert.True(person.IsPending);
        float seconds = 0, length = Way(new(-5, 0, 0), new(5, 0, 0));
        while ((person.IsPending || person.HasPath) && seconds < 30)
        {
            Run.Step(1f / fps);
            seconds += 1f / fps;
        }
        // Length by speed, plus 0.05 seconds lost in speeding up and 0.05 in braking, as 2 / 20 =
        // 0.1 seconds pass before full speed.
        Assert.Equal(length / 2 + 0.1f, seconds, 0.1f);
        Assert.Equal(new(5, 0, 0), person.Object.Position);
        Assert.Equal(0, person.RemainingDistance);
        // It came round the wall and down to the goal.
        Assert.InRange(MathF.Abs(Maths.DeltaAngle(0, person.Object.Euler.Y)), 110, 150);
    }

    public static TheoryData<string, float, float, bool, float> Goals => new()
    {
        // where it is sent from x -5, whether it goes, how far it gets
        { "open ground", 5, 0, true, 5 },
        { "a little off the ground", 20.5f, 0, true, 19.7f },
        { "far off the ground", 23, 0, false, -5 },
        { "into a fenced yard", 10.5f, 0, true, 8.6f },
        { "under a table", 3, -6, true, 3 },
    };

    [Theory, MemberData(nameof(Goals))]
    public void An_agent_gets_as_near_as_it_can(string what, float x, float z, bool goes, float endX)
    {
        // Four fences close a yard from 9 to 15 in x; who is sent into it stops at 9 - 0.1 - 0.3 =
        // 8.6.
        foreach (var (at, size) in (ReadOnlySpan<(Vector3, Vector2)>)[(new(9, 0, 0), new(0.2f, 6.2f)), (new(15, 0, 0), new(0.2f, 6.2f)), (new(12, 0, 3), new(6, 0.2f)), (new(12, 0, -3), new(6, 0.2f))])
            Stand(at, size, GroundKind.Fence);
        Stand(new(3, 0, -6), new(1, 1));
        var person = Person(new(-5, 0, 0));
        Assert.True(goes == person.SetDestination(new(x, 0, z)), what);
        Frames(60 * 20);
        Assert.Equal(endX, person.Object.Position.X, 0.1f);
        Assert.False(person.HasPath);
    }

    [Fact]
    public void Without_a_path_an_agent_leaves_its_object_alone()
    {
        var person = Person(new(0, 0, 0));
        person.StoppingDistance = 0.5f;
        // Already there, nearer than it would stop.
        person.SetDestination(person.Object.Position);
        Frames(10);
        Assert.Equal((Vector3.Zero, false), (person.Object.Position, person.HasPath));
        person.SetDestination(new(3, 0, 0));
        Frames(60 * 3);
        Assert.Equal(2.5f, person.Object.Position.X, 0.01f);
        // With the path walked, the agent must not write its object's pose: height and heading
        // stay as set here.
        person.Object.SetPose(new(1, 0.2f, 1), Maths.Euler(0, 30, 0));
        Frames(10);
        Assert.Equal((new(1, 0.2f, 1), 30), (person.Object.Position, MathF.Round(person.Object.Euler.Y)));

        person.SetDestination(new(-5, 0, 0));
        Frames(10);
        person.ClearPath();
        Frames(10);
        Assert.Equal(0, person.RemainingDistance);

        person.Enabled = false;
        Assert.False(person.SetDestination(new(-5, 0, 0)));
        person.Warp(new(4, 0, 4));
        Assert.Equal(new(4, 0, 4), person.Object.Position);
        person.Enabled = true;
        Assert.True(person.IsOnSurface);
        person.Warp(new(40, 0, 4));
        Assert.False(person.IsOnSurface);
    }

    [Fact]
    public void A_walker_goes_round_a_table_that_is_put_in_its_way()
    {
        var person = Person(new(-5, 0, 0));
        person.SetDestination(new(5, 0, 0));
        Frames(60);
        var table = Stand(new(0, 0, 0), new(1, 3));
        for (int i = 0; i < 60 * 6; i++)
        {
            // Moved onto the rest of the path, so the agent has to find a way round twice.
            if (i == 60) table.Object.Position = new(2.5f, 0, 0);
            Frames(1);
            var place = person.Object.Position - table.Object.Position;
            // The table closes 0.8 by 1.8 round its middle; 0.01 is left for rounding.
            Assert.False(MathF.Abs(place.X) < 0.79f && MathF.Abs(place.Z) < 1.79f, $"in the table at {place}");
        }
        Assert.Equal(new(5, 0, 0), person.Object.Position);
    }

    [Fact]
    public void Who_can_not_get_there_leaves_time_for_the_others()
    {
        // 594 small posts make a search long: 33 columns of 18, with a strip left out for the
        // wall, which spans the ground's full depth.
        for (int x = 0; x < 38; x++)
            for (int z = 0; z < 18; z++)
                if (x is < 30 or > 34) Stand(new(x - 18.5f, 0, z - 8.5f), new(0.1f, 0.1f));
        Stand(new(14, 0, 0), new(0.2f, 20), GroundKind.Wall);
        var crowd = Enumerable.Range(0, 30).Select(i => Person(new(-15 + i % 10, 0, i / 10))).ToList();
        Assert.All(crowd, person => Assert.True(person.SetDestination(new(18, 0, 0))));
        Frames(1);
        // Some must still wait after one frame: the searches are spread over frames, so that one
        // frame does not carry them all.
        Assert.Contains(crowd, person => person.IsPending);
        Frames(30);
        Assert.All(crowd, person => Assert.True(!person.IsPending && person.HasPath));
    }

    [Fact]
    public void A_crowd_sets_off_within_a_few_frames_and_allocates_nothing()
    {
        var crowd = Enumerable.Range(0, 50).Select(i => Person(new(-15 + i % 10, 0, i / 10))).ToList();
        foreach (var person in crowd) person.SetDestination(new(15, 0, -5));
        Frames(3);
        Assert.All(crowd, person => Assert.True(person.HasPath));
        Frames(30);
        // Counts the calling thread alone. The nearest walker has 21 metres to go at speed 2, so
        // the crowd is still on its way.
        long before = GC.GetAllocatedBytesForCurrentThread();
        Frames(30);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
