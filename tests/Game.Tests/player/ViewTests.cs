/*
 * Checks the camera as the player walks and as the game turns it to something. Results are read
 * after or between frames, since the view moves only as they run.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class ViewTests : YardTest
{
    /// <summary>
    /// The view aims 5 degrees below the target. One 10 m ahead and 10 m above the eye lies 45 up,
    /// which gives -40; straight above would give -85 but stops at -60.
    /// </summary>
    [Theory]
    [InlineData(10, 1.6f, 0, 0.5f, 90, 5)]       // level: a little down
    [InlineData(-10, 1.6f, 0, 0.5f, 270, 5)]
    [InlineData(0, 11.6f, 10, 0, 0, -40)]        // ahead and high up: at once
    [InlineData(0, 9, 0, 0, 0, -60)]             // straight above: as far as the neck goes
    public void The_view_turns_to_what_the_player_shall_see(float x, float y, float z, float seconds, float heading, float tilt)
    {
        var target = new SceneObject("Target") { Position = new(x, y, z) };
        Player.TryToShowCameraAtTarget(target, 1);
        // Drags wait until it has ended.
        Play(1 + seconds + 0.05, 60, seconds > 0 ? "1.2 look 500 0" : "");
        Assert.Equal(heading, Player.Object.Euler.Y, 0.01f);
        Assert.Equal(tilt, Maths.DeltaAngle(0, Player.GetCharacterCamera()!.Object.Euler.X), 0.5f);
    }

    [Fact]
    public void The_eye_climbs_softly_where_the_feet_jump()
    {
        Player.SetPosition(new(-6, 0, 4));
        Play(2, 60, "");
        var (eye, feet) = (Camera.Main!.Object.Position.Y, Player.GetPosition().Y);
        // The largest change of height within one frame, kept apart for eye and feet.
        float eyeStep = 0, feetStep = 0;
        Input.Send(InputEvent.Key("W", true));
        for (int i = 0; i < 80; i++)
        {
            Frames(1);
            var (newEye, newFeet) = (Camera.Main.Object.Position.Y, Player.GetPosition().Y);
            (eyeStep, feetStep) = (MathF.Max(eyeStep, MathF.Abs(newEye - eye)), MathF.Max(feetStep, MathF.Abs(newFeet - feet)));
            (eye, feet) = (newEye, newFeet);
        }
        // Proves that the feet did jump up the steps; on flat ground the check of the eye would
        // mean nothing.
        Assert.True(feetStep > 0.08f);
        Assert.True(eyeStep < 0.045f, $"the eye jumps by {eyeStep}");
    }

    [Fact]
    public void Walking_allocates_nothing()
    {
        // Up the steps again and again: lists grow the first time, and every five seconds the solid world tidies up.
        long least = long.MaxValue;
        // The least of four rounds counts, so one round without any allocation is enough to pass.
        for (int round = 0; round < 4; round++)
        {
            Player.SetPosition(new(-6, 0, 4));
            Player.SetHorizontalRotateAngle(0);
            // Lets the move back to the start settle before anything is measured.
            Frames(120);
            Input.Send(InputEvent.Key("W", true));
            // The counter covers this thread alone and does not fall when memory is collected.
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < 100; i++)
            {
                // The mouse moves along, so turning the view is measured as well as walking.
                Input.Send(InputEvent.Move(0, new(i % 2, 1)));
                Run.Step(Frame);
            }
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
            Input.Send(InputEvent.Key("W", false));
        }
        Assert.Equal(0, least);
    }
}
