/*
 * Checks how many frames a routine waits and what becomes of it when play is paused or its object
 * goes inactive. Each test starts small iterators on a scene object, steps the run with Frames and
 * reads the field done, which the iterators raise when they get past their wait. Steps adds 1 and
 * Waiter adds 10, so the sum tells which of them finished.
 */
namespace Engine.Tests;

public sealed class RoutineTests : RunTest
{
    readonly SceneObject owner = new("owner");
    int done;

    /// <summary>
    /// Kind of wait, length of a frame in seconds, and frames until it ends. A second takes 60
    /// frames of 1/60, but a single frame of 6 seconds also covers it.
    /// </summary>
    public static readonly TheoryData<string, float, int> Waits = new()
    {
        { "frame", Frame, 1 },
        { "no time", Frame, 1 },
        { "a second", Frame, 60 },
        { "a second", 1 / 30f, 30 },
        { "a second", 1 / 240f, 240 },
        { "a second", 6, 1 },
        { "condition", Frame, 3 },
        { "end of frame twice", Frame, 2 },
        { "steps", Frame, 2 },
        { "routine", Frame, 2 },
        { "ended routine", Frame, 0 },
    };

    [Theory]
    [MemberData(nameof(Waits))]
    public void A_wait_lasts_so_many_frames(string kind, float seconds, int frames)
    {
        Routines.Start(owner, null, Steps());
        // Checking before each frame catches a wait that ends too early. With 0 frames the loop is
        // skipped, so the routine must finish inside Start.
        for (int i = 0; i < frames; i++)
        {
            Assert.Equal(0, done);
            Frames(1, seconds);
        }
        Assert.Equal(1, done);

        IEnumerator<Wait> Steps()
        {
            switch (kind)
            {
                case "frame": yield return Wait.Frame; break;
                case "no time": yield return Wait.Seconds(0); break;
                case "a second": yield return Wait.Seconds(1); break;
                // Equality holds during one frame alone, so the condition has to be asked in that
                // very frame.
                case "condition": yield return Wait.Until(() => Time.Frame == 3); break;
                case "end of frame twice":
                    yield return Wait.EndOfFrame;
                    yield return Wait.EndOfFrame;
                    break;
                case "steps": yield return Wait.Until(TwoFrames()); break;
                case "routine": yield return Wait.Until(Routines.Start(owner, null, TwoFrames())); break;
                case "ended routine": yield return Wait.Until(Routines.Start(owner, null, Nothing())); break;
            }
            done++;
        }
    }

    static IEnumerator<Wait> TwoFrames()
    {
        yield return Wait.Frame;
        yield return Wait.Frame;
    }

    static IEnumerator<Wait> Nothing()
    {
        yield break;
    }

    [Fact]
    public void A_wait_of_no_time_ends_while_play_is_paused()
    {
        Pause.Hold(this);
        Routines.Start(owner, null, Steps(0));
        Routines.Start(owner, null, Steps(0.1f));
        // Ten frames would be enough for 0.1 seconds, but paused time does not count; just the
        // wait of zero ends.
        Frames(10);
        Assert.Equal(1, done);
        Pause.Release(this);
        Frames(6);
        Assert.Equal(2, done);
    }

    IEnumerator<Wait> Steps(float seconds)
    {
        yield return Wait.Seconds(seconds);
        done++;
    }

    [Fact]
    public void Routines_of_an_object_that_goes_inactive_are_gone_and_their_waiters_go_on()
    {
        var other = new SceneObject("other");
        var waited = Routines.Start(other, null, Steps(5));
        Routines.Start(owner, null, Waiter(waited));
        Frames(1);
        other.SetActive(false);
        other.SetActive(true);
        Frames(1);
        // Ten comes from the waiter alone: the stopped Steps added nothing, even after its object
        // was active again.
        Assert.Equal(10, done);
        Assert.False(waited.IsRunning);

        other.SetActive(false);
        Assert.False(Routines.Start(other, null, Steps(0)).IsRunning);
    }

    IEnumerator<Wait> Waiter(Routine routine)
    {
        yield return Wait.Until(routine);
        done += 10;
    }
}
