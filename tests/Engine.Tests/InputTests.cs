/*
 * Plays short scripts of key, pointer, stick and window events and compares what Input and the
 * listeners then report. Play hands in all steps of a script and runs one frame of 0.1 seconds
 * after them, so the steps fall into the same frame. Cursor.Look and Cursor.Free are requests with
 * an owner; several tests run a frame after them so that they are in force before the events come.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class InputTests : RunTest
{
    public InputTests()
    {
        // Two keys for one action, so that one can be let go while the other still holds it.
        Input.Bind("Walk forward", "W", "Up");
        Input.Bind("Walk right", "D");
        Input.Bind("Menu", "Escape", "Pad start");
    }

    static void Play(string script)
    {
        // "key W down / key D down" becomes the two script lines "0 key W down" and "0 key D
        // down".
        var steps = Script.Parse(script.Split(" / ").Select(static line => "0 " + line));
        steps.Play();
        Run.Step(0.1f);
    }

    /// <summary>
    /// Directions are added and then cut to length 1: W with the stick at (1, 1) gives (1, 2), of
    /// length 2.236, hence 0.4472 and 0.8944. Shorter ones stay as they are, like 0.5. Losing the
    /// focus lets go of held keys, and its return does not press them again.
    /// </summary>
    [Theory]
    [InlineData("key W down", 0, 1)]
    [InlineData("key W down / key D down", 0.7071f, 0.7071f)]
    [InlineData("key W down / key Up down / key W up", 0, 1)]
    [InlineData("pad left 0.5 0", 0.5f, 0)]
    [InlineData("pad left 0.1 0", 0, 0)]                       // a stick never rests quite in the middle
    [InlineData("key W down / pad left 1 1", 0.4472f, 0.8944f)]
    [InlineData("key W down / focus off", 0, 0)]
    [InlineData("key W down / focus off / focus on", 0, 0)]
    [InlineData("pad left 1 0 / pad gone", 0, 0)]
    public void Keys_and_stick_lead_the_walk(string script, float right, float forward)
    {
        Cursor.Look(this, true);
        Run.Step(0.1f);
        Play(script);
        Assert.True(Vector2.Distance(new(right, forward), Input.Walk) < 0.001f, $"{Input.Walk}");
    }

    [Fact]
    public void A_held_mouse_turns_the_view_and_presses_in_the_middle_until_somebody_needs_it()
    {
        var touches = new List<Finger>();
        Input.FingerChanged += touches.Add;
        Cursor.Look(this, true);
        Run.Step(0.1f);
        Play("look 40 -5");
        Assert.Equal(new(40, -5), Input.Look);
        Play("pointer 0 down 3 3");
        // While the mouse is held, the 3, 3 of the event is ignored and the press lands at 960,
        // 540.
        Assert.Equal(new Finger(0, FingerPhase.Down, new(960, 540)), Assert.Single(touches));

        // A dialog opens while the button is held: what was touched is let go, and the mouse points again.
        Cursor.Free(this);
        Play("pointer 0 move 100 200");
        Assert.Equal([FingerPhase.Down, FingerPhase.Cancel, FingerPhase.Hover], touches.Select(static touch => touch.Phase));
        Assert.Equal((new Vector2(100, 200), Vector2.Zero), (Input.PointerPosition, Input.Look));

        // The right stick no longer turns the view behind the dialog.
        Play("pad right 1 0");
        Assert.Equal(Vector2.Zero, Input.Look);
        Cursor.Release(this);
        Run.Step(0.1f);
        // The stick was still pushed when the cursor was released, so the next frame turns the
        // view without a new event.
        Assert.Equal(new(140, 0), Input.Look);
        Cursor.Free(this);
        Play("pad right 0 0 / pointer 0 move 100 200");

        // The left stick moves the cursor, and the pad's lower button presses there.
        Play("pad left 1 0");
        Play("pad left 0 0 / pad a down");
        // The cursor began at 100, 200 and one frame of full stick took it 90 units to the right.
        Assert.Equal(new Finger(0, FingerPhase.Down, new(190, 200)), touches[^1]);
        Play("pad gone");
        Assert.Equal(FingerPhase.Cancel, touches[^1].Phase);
    }

    /// <summary>
    /// Small movements do not change the device: a stick at 0.1, or a mouse that moves to 970. The
    /// step from 970 to 1100 is large enough.
    /// </summary>
    [Theory]
    [InlineData("pointer 1 down 5 5", InputDevice.Finger)]
    [InlineData("pointer 1 down 5 5 / pointer 1 up 5 5 / key W down", InputDevice.MouseAndKeys)]
    [InlineData("pad a down", InputDevice.Gamepad)]
    [InlineData("pad left 0.1 0", InputDevice.MouseAndKeys)]                                   // a stick that lies on the desk
    [InlineData("pad left 1 0 / pad left 0 0 / pointer 0 move 970 540", InputDevice.Gamepad)]   // and a mouse that was bumped
    [InlineData("pad a down / pointer 0 move 970 540 / pointer 0 move 1100 540", InputDevice.MouseAndKeys)]
    public void The_pictures_of_keys_follow_the_device_in_hand(string script, InputDevice device)
    {
        Play(script);
        Assert.Equal(device, Input.Device);
    }

    [Fact]
    public void A_listener_that_fails_keeps_no_other_from_hearing_of_the_finger()
    {
        Log.Throws = false;
        var touches = new List<FingerPhase>();
        // Subscribed first, so its exception comes before the second listener's turn, once for the
        // press and once for the lift.
        Input.FingerChanged += static _ => throw new InvalidOperationException("a button without its dialog");
        Input.FingerChanged += touch => touches.Add(touch.Phase);
        Play("pointer 1 down 3 3 / pointer 1 up 3 3");
        Assert.Equal([FingerPhase.Down, FingerPhase.Up], touches);
        Assert.Equal(2, Log.Lines.Count);
    }

    [Fact]
    public void After_quit_nobody_waits_for_another_line()
    {
        var typed = new StringReader("0 key W down\n0 quit\n0 key W up");
        Script.Follow(typed).Play();
        Assert.True(Run.IsQuitting);
        // The third line is still in the reader, so Follow reads line by line and stops at quit.
        Assert.Equal("0 key W up", typed.ReadLine());
    }

    sealed class Leaver : Component
    {
        public readonly List<bool> Told = [];
        protected internal override void OnApplicationPause(bool paused) => Told.Add(paused);
    }

    [Fact]
    public void Whoever_leaves_in_two_ways_is_told_once_and_back_when_both_are_over()
    {
        var leaver = new SceneObject("Saves").Add<Leaver>();
        // Minimising adds no second call, and its end brings no return, because the focus is still
        // away.
        Play("focus off / minimise on / minimise off");
        Assert.Equal([true], leaver.Told);
        Play("focus on");
        Assert.Equal([true, false], leaver.Told);
    }

    [Fact]
    public void A_click_that_closes_a_dialog_does_not_throw_the_view_about()
    {
        Cursor.Look(this, true);
        // Freeing wins over the look request for as long as both stand.
        Cursor.Free("dialog");
        Run.Step(0.1f);
        Input.FingerChanged += static finger =>
        {
            // The release happens in the middle of the frame. The movement by 4, 2 that follows in
            // the same frame must not count as a look.
            if (finger.Phase == FingerPhase.Up) Cursor.Release("dialog");
        };
        // The hand goes on moving while the button comes up.
        Play("pointer 0 down 900 300 / pointer 0 up 900 300 / pointer 0 move 904 302");
        Assert.Equal(Vector2.Zero, Input.Look);
        Play("look 40 -5");
        Assert.Equal(new(40, -5), Input.Look);
    }

    [Theory]
    [InlineData("key Escape down", 0.2f, false)]
    [InlineData("key Escape down", 0.5f, true)]
    [InlineData("pointer 0 down 9 9", 0.2f, false)]
    [InlineData("pointer 0 down 9 9", 0.5f, true)]
    public void Who_presses_twice_and_closes_a_dialog_with_the_first_does_nothing_behind_it(string down, float pause, bool isHeard)
    {
        Cursor.Look(this, true);
        Cursor.Free("dialog");
        Run.Step(0.1f);
        Play(down);
        Cursor.Release("dialog");
        Play(down.Replace("down", "up", StringComparison.Ordinal));
        // Play has already run 0.1 seconds, so this adds the rest: pause is the time from closing
        // the dialog to the second press.
        Run.Step(pause - 0.1f);
        Play(down + " / key W down");
        // Only the repeated press is swallowed after 0.2 seconds; another key pressed at the same
        // time is heard in either case.
        Assert.Equal((isHeard, true), (Input.WasPressed("Menu") || Input.WasTouched, Input.WasPressed("Walk forward")));
    }
}
