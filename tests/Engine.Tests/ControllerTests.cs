/*
 * Checks how a CharacterController moves among boxes: along walls, over kerbs, ramps and steps,
 * out of furniture, and at other sizes. Each test sets up boxes with Box and then mostly calls
 * Walk, which puts the walker at a start, moves it frame by frame and returns where it ends. The
 * expected places follow from the box faces and the walker's radius, about 0.3 m unless a test
 * changes it.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class ControllerTests : RunTest
{
    readonly CharacterController walker = new SceneObject("walker").Add<CharacterController>();

    static BoxCollider Box(Vector3 centre, Vector3 size, Vector3 turn = default)
    {
        var thing = new SceneObject("box") { Position = centre, Euler = turn };
        return thing.Add<BoxCollider>(box => box.Size = size);
    }

    /// <summary>Walks at a speed as the player does, pressed down a little.</summary>
    Vector3 Walk(Vector3 from, Vector3 speed, float seconds, int fps = 60)
    {
        walker.Object.Position = from;
        // The loop reads IsGrounded before its first step, so an empty move comes first to bring
        // it up to date at the new place.
        walker.Move(default);
        for (int i = 0; i < seconds * fps; i++)
        {
            // Speeds are per second, hence the division; off the ground it falls at 2 m/s, on the
            // ground it is barely pressed down.
            walker.Move((speed + new Vector3(0, walker.IsGrounded ? -0.003f : -2, 0)) / fps);
            Run.Step(1f / fps);
        }
        return walker.Object.Position;
    }

    /// <summary>
    /// The walls' faces are at z 3 and x -4, so the walker stops 0.3 short, at 2.7 and -3.7. The
    /// kerb is 0.2 high from z -2 to -6. The table's edge is at x 6, which gives 5.7 while z runs
    /// on to -12.
    /// </summary>
    public static TheoryData<string, float, float, float, float, float, float> Ways => new()
    {
        // what, speed x and z, seconds, where the feet end
        { "open ground", 3, 0, 2, 6, 0, 0 },
        { "a wall straight ahead", 0, 3, 2, 0, 0, 2.7f },
        { "along the wall", 2, 3, 2, 4, 0, 2.7f },
        { "into the corner of two walls", -3, 3, 4, -3.7f, 0, 2.7f },
        { "up a kerb", 0, -3, 1, 0, 0.2f, -3 },
        { "over the kerb and down", 0, -3, 3, 0, 0, -9 },
        { "against a table", 3, -3, 4, 5.7f, 0, -12 },
    };

    [Theory, MemberData(nameof(Ways))]
    public void It_goes_where_a_person_would(string what, float speedX, float speedZ, float seconds, float x, float y, float z)
    {
        Box(new(0, -0.5f, 0), new(60, 1, 60));
        Box(new(0, 1.5f, 3.1f), new(12, 3, 0.2f));
        Box(new(-4.1f, 1.5f, 0), new(0.2f, 3, 12));
        Box(new(0, 0.1f, -4), new(4, 0.2f, 4));
        // Only a table top, from 0.65 to 0.75 m above the ground: it must stop the body though the
        // feet would pass beneath.
        Box(new(6.5f, 0.7f, -17), new(1, 0.1f, 30));
        // The end must not depend on the frame rate.
        foreach (int fps in (ReadOnlySpan<int>)[30, 60, 240])
        {
            var end = Walk(default, new(speedX, 0, speedZ), seconds, fps);
            Assert.True(Vector3.Distance(new(x, y, z), end) < 0.02f, $"{what} at {fps} frames a second: {end}");
            Assert.True(walker.IsGrounded);
        }
    }

    [Fact]
    public void It_walks_up_and_down_a_ramp_without_leaving_the_ground()
    {
        Box(new(0, -0.5f, 0), new(60, 1, 60));
        // Rises 25 degrees towards +z, its top at z 2..
        float rise = MathF.Tan(Maths.ToRadians(25));
        // The centre lies half the box's thickness below the slope, along its normal, so that the
        // upper face starts at ground level at z 2. The length is divided by the cosine to cover 5
        // m of z.
        Box(new Vector3(0, rise * 2.5f, 4.5f) - 0.1f * Vector3.Transform(Vector3.UnitY, Maths.Euler(-25, 0, 0)), new(4, 0.2f, 5 / MathF.Cos(Maths.ToRadians(25))), new(-25, 0, 0));
        var up = Walk(default, new(0, 0, 2), 3);
        Assert.Equal(6, up.Z, 0.02f);
        // At z 6 it has gone 4 m up the ramp, at full speed along z.
        Assert.Equal(4 * rise, up.Y, 0.05f);
        for (int i = 0; i < 120; i++)
        {
            // Each step drops the ramp by about 0.023 m but presses down only 0.0001, so the
            // controller itself has to keep to the ground. 120 steps of 0.05 m lead back to z 0.
            walker.Move(new(0, -0.0001f, -3 / 60f));
            Assert.True(walker.IsGrounded);
        }
        Assert.Equal(0, walker.Object.Position.Y, 0.01f);
    }

    [Fact]
    public void It_does_not_climb_steep_slopes_nor_high_boxes()
    {
        Box(new(0, -0.5f, 0), new(60, 1, 60));
        // Tilted by 60 degrees, where the ramp that can be walked has 25.
        Box(new(0, 0, 5), new(10, 0.2f, 10), new(-60, 0, 0));
        Box(new(5, 0.25f, 0), new(1, 0.5f, 1));
        Assert.True(Walk(default, new(0, 0, 3), 3).Y < 0.1f);
        var end = Walk(default, new(3, 0, 0), 3);
        // The box begins at x 4.5 and is 0.5 high, too much for a step.
        Assert.Equal(4.2f, end.X, 0.01f);
        Assert.Equal(0, end.Y, 0.001f);
    }

    [Fact]
    public void It_falls_into_a_pit_and_walks_out_over_the_steps()
    {
        // Ground around a pit of 4 by 4 m, 1 m deep, with steps of 25 cm at its far end.
        Box(new(0, -0.5f, 12), new(40, 1, 20));
        Box(new(0, -0.5f, -12), new(40, 1, 20));
        Box(new(12, -0.5f, 0), new(20, 1, 4));
        Box(new(-12, -0.5f, 0), new(20, 1, 4));
        Box(new(0, -1.5f, 0), new(10, 1, 10));
        // Tops at -0.75, -0.5 and -0.25, beginning at z 1, 1.4 and 1.8; all of them reach 2.2, a
        // little under the ground's edge at z 2.
        for (int i = 1; i < 4; i++) Box(new(0, -1 + i * 0.125f, 2.2f - (4 - i) * 0.4f + 0.2f * (4 - i)), new(4, i * 0.25f, (4 - i) * 0.4f));
        // 4.5 m from z -4 end at z 0.5, on the pit's floor and short of the first step.
        var floor = Walk(new(0, 0.03f, -4), new(0, 0, 1.5f), 3);
        Assert.Equal(-1, floor.Y, 0.001f);
        Assert.Equal(0, Walk(floor, new(0, 0, 1.5f), 3).Y, 0.001f);
    }

    [Fact]
    public void Furniture_put_onto_it_never_holds_it()
    {
        Box(new(0, -0.5f, 0), new(60, 1, 60));
        Box(new(0, 0.5f, 0), new(1, 1, 1));
        // It starts inside the box, which reaches to x 0.5, and must still get out.
        Assert.True(Walk(new(0.1f, 0, 0), new(3, 0, 0), 1).X > 2);
        // Between two shelves that stand closer than it is wide.
        Box(new(0, 1, 10.75f), new(4, 2, 1));
        Box(new(0, 1, 9.25f), new(4, 2, 1));
        // The gap is 0.5 m and the walker about 0.6 wide, so it touches both shelves until they
        // end at x 2.
        Assert.True(Walk(new(0, 0, 10), new(3, 0, 0), 2).X > 4);
    }

    [Fact]
    public void Whoever_steps_out_of_a_board_is_not_pushed_through_the_fence_beside_it()
    {
        Box(new(0, -0.5f, 0), new(60, 1, 60));
        Box(new(-0.7f, 0.5f, 0), new(0.7f, 1, 0.12f));
        Box(new(0, 0.8f, 0), new(0.2f, 1.6f, 6));
        Box(new(0.7f, 0.5f, 0), new(0.7f, 1, 0.12f));
        // It starts inside the board and walks at the fence, whose faces are at x -0.1 and 0.1.
        // Pushing it out of the board must not carry it across, from either side.
        Assert.True(Walk(new(-0.6f, 0, 0), new(3, 0, 0), 2, fps: 30).X < -0.1f);
        Assert.True(Walk(new(0.6f, 0, 0), new(-3, 0, 0), 2, fps: 30).X > 0.1f);
        // And is not held there.
        Assert.True(Walk(new(0.6f, 0, 0), new(0, 0, 3), 2).Z > 3);
    }

    [Fact]
    public void A_small_one_is_stopped_by_what_a_large_one_steps_over()
    {
        Box(new(0, -0.5f, 0), new(60, 1, 60));
        Box(new(3, 0.1f, 0), new(1, 0.2f, 4));
        (walker.Radius, walker.Height, walker.Centre) = (0.1f, 0.3f, new(0, 0.15f, 0));
        // The box begins at 2.5, less the radius of 0.1.
        Assert.Equal(2.4f, Walk(default, new(1, 0, 0), 4).X, 0.02f);
        walker.Object.LocalScale = new(2);
        // Scaled to double size it gets over the same 0.2 m, so the height it can step over grows
        // with the scale.
        Assert.True(Walk(default, new(1, 0, 0), 4).X > 3.9f);
    }

    [Fact]
    public void Switched_off_it_neither_moves_nor_stops_a_ray()
    {
        Box(new(0, -0.5f, 0), new(60, 1, 60));
        Assert.True(Physics.Ray(new(-2, 1, 0), Vector3.UnitX, 5, out var hit));
        // From x -2 the ray meets the walker's side at -0.3.
        Assert.Equal(1.7f, hit.Distance, 0.001f);
        walker.Enabled = false;
        walker.Move(Vector3.UnitX);
        Assert.Equal(default, walker.Object.Position);
        Assert.False(Physics.Ray(new(-2, 1, 0), Vector3.UnitX, 5, out _));
    }
}
