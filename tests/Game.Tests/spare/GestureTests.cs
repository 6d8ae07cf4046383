/*
 * Tests the handlers that turn raw pointer events into flicks, stick values, clicks, taps and
 * swipes. Stroke plays one press, the moves and the release with frames in between, and the
 * callbacks write what they recognise into heard, which is compared at the end. The stick test
 * sends its events by hand, because it has to look at the value while the finger is still down.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>Strokes over a screen of 1920 by 1080, a few frames long.</summary>
public sealed class GestureTests : GameTest
{
    readonly List<string> heard = [];

    /// <summary>Switched on before it is created, as in a level's template.</summary>
    static T Handler<T>() where T : QVInputHandlerBase, new() => new SceneObject("handler").Add<T>(handler => handler._enableAtAwake = true);

    /// <summary>
    /// The frames are shared out evenly over the legs, at least one for each: 18 frames over three
    /// points give 9 a leg. Press and release take one more frame each.
    /// </summary>
    static void Stroke(int frames, params Vector2[] way)
    {
        Input.Send(InputEvent.Pointer(1, true, way[0]));
        Frames(1);
        for (int i = 1; i < way.Length; i++)
        {
            Input.Send(InputEvent.Move(1, way[i]));
            Frames(Math.Max(frames / (way.Length - 1), 1));
        }
        Input.Send(InputEvent.Pointer(1, false, way[^1]));
        Frames(1);
    }

    /// <summary>
    /// The longer side decides, so (-300, 200) is Left, and y grows upwards. The limit is 192 of
    /// 1920 pixels, and 191 gives nothing at all.
    /// </summary>
    [Theory]
    [InlineData(192, 0, "Right")]      // a tenth of the width is just enough
    [InlineData(191, 0, null)]
    [InlineData(-300, 200, "Left")]
    [InlineData(250, 250, "Up")]       // neither side longer: up or down
    [InlineData(-250, -250, "Down")]
    public void A_flick_goes_to_one_of_four_sides(float x, float y, string? side)
    {
        Handler<QVInputHandlerSwipe>().OnSwipe = to => heard.Add(to.ToString());
        Stroke(4, new(900, 500), new Vector2(900 + x, 500 + y));
        Assert.Equal(side is null ? [] : [side], heard);
    }

    /// <summary>
    /// The finger moves 480 pixels, a quarter of the width, which gives 0.5. It then rests for a
    /// frame, so the kind that tells the change per frame is back at 0, and only the accumulating
    /// kind keeps its value after the release.
    /// </summary>
    [Theory]
    [InlineData(QVInputHandlerSwipeAllDirection.QVSwipeType.ByUpdateFrame, 0, 0)]
    [InlineData(QVInputHandlerSwipeAllDirection.QVSwipeType.ValueFromTouch, 0.5, 0)]
    [InlineData(QVInputHandlerSwipeAllDirection.QVSwipeType.ValueFromTouchAccumulate, 0.5, 0.5)]
    public void A_stick_follows_the_finger_and_rests_as_its_kind_says(QVInputHandlerSwipeAllDirection.QVSwipeType kind, float held, float letGo)
    {
        var stick = Handler<QVInputHandlerSwipeAllDirection>();
        var last = Vector2.Zero;
        stick._swipeValueType = kind;
        stick.OnSwipe = (_, x, y, _) => last = new(x, y);

        Input.Send(InputEvent.Pointer(1, true, new(100, 100)));
        Frames(1);
        Input.Send(InputEvent.Move(1, new(580, 100)));
        Frames(2);
        Assert.Equal(held, last.X, 0.001f);
        Input.Send(InputEvent.Pointer(1, false, new(580, 100)));
        Frames(2);
        Assert.Equal(letGo, last.X, 0.001f);
    }

    [Theory]
    [InlineData(10, "click")]
    [InlineData(14, "")]
    public void Only_a_quick_click_on_a_thing_counts(int frames, string expected)
    {
        // The crate stands straight ahead of the camera, so the middle of the screen, (960, 540),
        // hits it.
        new SceneObject("eye").Add<Camera>();
        var crate = new SceneObject("crate") { Position = new(0, 0, 5) };
        crate.Add<BoxCollider>();
        Handler<QVInputHandlerClick>().OnClicked = hit => heard.Add(hit.Object == crate ? "click" : "something else");
        Frames(1);

        Stroke(frames, new(960, 540), new Vector2(961, 540));
        // This stroke is quick enough but starts beside the crate and only ends on it, so it must
        // add no second click.
        Stroke(1, new(10, 10), new Vector2(960, 540));
        Assert.Equal(expected, string.Join(' ', heard));
    }

    /// <summary>
    /// A tap may wander 8 pixels but not 12. A swipe of 40 counts in 18 frames and not in 36, and
    /// one that returns to its start is none, however far it went.
    /// </summary>
    [Theory]
    [InlineData(5, "tap", 0f, 8f)]
    [InlineData(5, "", 0f, 12f)]
    [InlineData(18, "swipe", 0f, 20f, 40f)]
    [InlineData(36, "", 0f, 20f, 40f)]
    [InlineData(18, "", 0f, 20f, 0f)]     // there and back
    public void Taps_and_swipes_have_their_measures(int frames, string expected, params float[] way)
    {
        var pointers = new SceneObject("pointers").Add<QVPointerInputManager>();
        var gestures = new SceneObject("gestures").Add<QVGestureController>(controller => controller.inputManager = pointers);
        gestures.OnTapped += _ => heard.Add("tap");
        gestures.OnSwiped += _ => heard.Add("swipe");

        Stroke(frames, [.. way.Select(x => new Vector2(500 + x, 500))]);
        Assert.Equal(expected, string.Join(' ', heard));

        heard.Clear();
        // The strokes come in as touches, so with touch switched off the same way must stay
        // silent.
        pointers.m_UseTouch = false;
        Stroke(frames, [.. way.Select(x => new Vector2(500 + x, 500))]);
        Assert.Empty(heard);
    }
}
