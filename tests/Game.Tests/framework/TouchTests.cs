/*
 * Checks how the global touch handler passes presses and releases on to its listeners. The
 * constructor loads a scene that holds the handler. Listener registers an object whose callbacks
 * write to the shared list heard, Touch sends one pointer event and runs a frame, and the tests
 * compare the list with the expected order.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class TouchTests : GameTest
{
    readonly List<string> heard = [];

    public TouchTests()
    {
        Scenes.Register("play", static () => new SceneObject("Touches").Add<QVPfGlobalTouchHandler>());
        Scenes.Load("play");
        Frames(1);
    }

    SceneObject Listener(string name)
    {
        var listener = new SceneObject(name);
        QVPfGlobalTouchHandler.Instance!.AddListenerOnPressed(listener, finger => heard.Add($"{name} down {finger.Index}"));
        QVPfGlobalTouchHandler.Instance!.AddListenerOnReleased(listener, finger => heard.Add($"{name} up {finger.Index}"));
        return listener;
    }

    void Touch(int finger, bool down)
    {
        // Input is handled in a frame, so without one the listeners would not have heard yet when
        // the test goes on.
        Input.Send(InputEvent.Pointer(finger, down, new Vector2(100, 100)));
        Frames(1);
    }

    [Fact]
    public void Touches_reach_the_objects_that_are_switched_on_until_they_leave()
    {
        var view = Listener("view");
        var machine = Listener("machine");
        var gone = Listener("gone");
        // A switched-off listener stays registered, while a destroyed one drops out for good.
        machine.SetActive(false);
        gone.Destroy();
        Frames(1);

        Touch(1, true);
        Touch(2, true);
        // Finger 1 went down while machine was off, so machine hears its release without having
        // heard the press.
        machine.SetActive(true);
        Touch(1, false);
        QVPfGlobalTouchHandler.Instance!.RemoveListener(view);
        Touch(2, false);

        Assert.Equal(["view down 1", "view down 2", "view up 1", "machine up 1", "machine up 2"], heard);
    }

    [Fact]
    public void A_listener_may_leave_while_it_is_told()
    {
        var first = new SceneObject("first");
        var second = new SceneObject("second");
        var touches = QVPfGlobalTouchHandler.Instance!;
        // Removes both listeners in the middle of the round. The second is still told of this
        // touch, and touch 2 finds nobody left.
        touches.AddListenerOnPressed(first, _ =>
        {
            heard.Add("first");
            touches.RemoveListener(first);
            touches.RemoveListener(second);
        });
        touches.AddListenerOnPressed(second, _ => heard.Add("second"));

        Touch(1, true);
        Touch(2, true);

        Assert.Equal(["first", "second"], heard);
    }

    [Fact]
    public void The_first_handler_serves_every_scene()
    {
        var first = QVPfGlobalTouchHandler.Instance;
        // Loading the scene again brings another handler object. Were both at work, the view would
        // hear the press twice.
        Scenes.Load("play");
        Frames(2);
        Listener("view");

        Touch(1, true);

        Assert.Same(first, QVPfGlobalTouchHandler.Instance);
        Assert.Equal(["view down 1"], heard);
    }
}
