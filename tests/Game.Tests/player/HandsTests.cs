/*
 * Checks how fingers, mouse and keys become taps, holds, turns and steps. The constructor puts its
 * own callbacks on the player's input simulator, which write a word into a shared list; Heard
 * empties that list, plays a script and returns the words in order. Tests of touch first Put
 * something with a collider before the player, while tests of the view read his heading and tilt
 * directly.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class HandsTests : YardTest
{
    sealed class Thing : QVPfEntityBase;
    sealed class Clerk : QVPfNPCStaffBase;

    readonly List<string> heard = [];
    /// <summary>
    /// The player's own simulator, not a copy, so the scripts pass through the same input path as
    /// in play.
    /// </summary>
    readonly QVPfUIInputHandlerSimulator touch;

    public HandsTests()
    {
        touch = Player._inputSimulator!;
        touch.OnTapObject = thing => heard.Add("tap");
        touch.OnTapStaff = clerk => heard.Add("tap staff");
        touch.OnHoldEnd = (thing, success) => heard.Add("held");
        Frames(2);
    }

    /// <summary>Something three metres ahead, in the middle of the screen.</summary>
    static void Put<T>(float z = 3) where T : Component, new() => SceneObject.Build("Thing", null, root =>
    {
        // 1.6 m is the height of the eye, so the thing lies under the middle of the screen, 960
        // 540.
        root.Position = new(0, 1.6f, z);
        root.Add<BoxCollider>();
        root.Add<T>();
    });

    string Heard(double until, string script)
    {
        // Words from an earlier script must not count. As they are joined, a doubled tap would
        // read "tap, tap" and fail.
        heard.Clear();
        Play(until, 60, script);
        return string.Join(", ", heard);
    }

    /// <summary>
    /// The time limit lies between 0.15 and 0.25 s. Moving 40 pixels, losing the focus or touching
    /// beside the thing also makes it no tap.
    /// </summary>
    [Theory]
    [InlineData("0 pointer 1 down 960 540\n0.15 pointer 1 up 960 540", "tap")]
    [InlineData("0 pointer 1 down 960 540\n0.25 pointer 1 up 960 540", "")]
    [InlineData("0 pointer 1 down 960 540\n0.1 pointer 1 move 1000 540\n0.15 pointer 1 up 1000 540", "")]
    [InlineData("0 pointer 1 down 960 540\n0.15 focus off", "")]
    [InlineData("0 pointer 1 down 1800 1000\n0.15 pointer 1 up 1800 1000", "")]
    [InlineData("0 pointer 0 down 5 5\n0.15 pointer 0 up 5 5", "tap")]      // the held mouse touches what the reticle is on
    public void A_short_touch_taps_what_is_under_it(string script, string expected)
    {
        Put<Thing>();
        Assert.Equal(expected, Heard(1, script));
    }

    /// <summary>
    /// 2.1 s is still too short and 2.4 s is enough. The finger may stray 31 pixels, from 960 to
    /// 991, but not 32.
    /// </summary>
    [Theory]
    [InlineData("0 pointer 1 down 960 540\n2.4 pointer 1 up 960 540", "held")]
    [InlineData("0 pointer 1 down 960 540\n2.1 pointer 1 up 960 540", "")]
    [InlineData("0 pointer 1 down 960 540\n1 pointer 1 move 991 540\n2.4 pointer 1 up 991 540", "held")]
    [InlineData("0 pointer 1 down 960 540\n1 pointer 1 move 992 540\n2.4 pointer 1 up 992 540", "")]
    public void A_hold_takes_two_seconds_of_a_quiet_finger(string script, string expected)
    {
        Put<Thing>();
        touch.StartMonitoringHold();
        Assert.Equal(expected, Heard(3, script));
    }

    [Fact]
    public void Staff_is_touched_before_things()
    {
        Put<Clerk>(2.9f);
        // Only who looks for a job can be touched.
        Scenes.Find<Clerk>()!.HiringStatus = QVStaffType.QVHiringStatus.JobSeeking;
        Put<Thing>();
        Assert.Equal("tap staff", Heard(1, "0 pointer 1 down 960 540\n0.1 pointer 1 up 960 540"));
    }

    /// <summary>
    /// Sideways, 200 pixels give 56.25 degrees, or 0.28125 a pixel, for finger and mouse alike. A
    /// finger that jumps 300 pixels at once is ignored, a mouse is not, and the tilt stops at 65.
    /// </summary>
    [Theory]
    [InlineData("0 pointer 1 down 960 540\n0.1 pointer 1 move 1160 540", 56.25f, 0)]
    [InlineData("0 pointer 1 down 960 540\n0.1 pointer 1 move 960 440", 0, 13.125f)]
    [InlineData("0 pointer 1 down 960 540\n0.1 pointer 1 move 1260 540", 0, 0)]      // too far for one finger
    [InlineData("0 pointer 1 down 960 540\n0.1 pointer 2 down 1000 540\n0.2 pointer 2 move 1100 540", 0, 0)]
    [InlineData("0 look 400 0", 112.5f, 0)]      // a flick of the mouse is meant
    [InlineData("0 look 0 -900", 0, 65)]
    public void A_drag_turns_the_view(string script, float heading, float tilt)
    {
        Play(1.5, 60, script);
        Assert.Equal(heading, Player.Object.Euler.Y, 0.01f);
        // Euler angles may come as 355 for -5; DeltaAngle makes them signed.
        Assert.Equal(tilt, Maths.DeltaAngle(0, Player.GetCharacterCamera()!.Object.Euler.X), 0.01f);
    }

    [Fact]
    public void Two_thumbs_walk_and_look_at_once()
    {
        Play(3, 60, """
            2 pointer 1 down 270 250
            2 pointer 2 down 1400 500
            2.1 pointer 1 move 270 500
            2.2 pointer 2 move 1560 500
            3 pointer 2 up 1560 500
            """);
        Assert.True(Player.GetPosition().Length() > 2);
        // The right thumb moves 160 pixels, and 160 x 0.28125 = 45 degrees. The left one pushes
        // forward all the while.
        Assert.Equal(45, Player.Object.Euler.Y, 0.1f);
    }

    [Fact]
    public void An_open_dialog_has_the_mouse_and_the_keys()
    {
        Play(2, 60, "");
        // The test itself is the owner of the free cursor and has to release it with the same
        // object.
        Cursor.Free(this);
        Play(1, 60, "0 key W down\n0 pointer 0 move 300 300\n0.5 pointer 0 move 900 300");
        AssertNear(Vector3.Zero, Player.GetPosition(), 0.001f);
        Assert.Equal(0, Player.Object.Euler.Y, 0.01f);
        Cursor.Release(this);
        // W was never let go, so he walks as soon as the dialog has closed, without a new press.
        Play(1, 60, "");
        Assert.True(Player.GetPosition().Z > 3);
    }
}
