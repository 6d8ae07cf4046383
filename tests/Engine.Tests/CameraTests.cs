/*
 * Checks how the CameraBrain on the eye picks a VirtualCamera and moves over to it. The tests
 * place views along x, change their priority or switch them on and off, and read the eye's
 * position after a number of frames, so its X tells how far a blend has come.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class CameraTests : RunTest
{
    readonly SceneObject eye = SceneObject.Build("Camera", null, static root =>
    {
        root.Add<Camera>();
        root.Add<CameraBrain>();
    });

    static VirtualCamera View(string name, float x, int priority = 0) => SceneObject.Build(name, null, root =>
    {
        root.Position = new(x, 0, 0);
        root.Add<VirtualCamera>(camera => camera.Priority = priority);
    }).Get<VirtualCamera>()!;

    [Fact]
    public void The_highest_priority_is_live_and_takes_over_softly()
    {
        var walking = View("Player", 0, priority: 90);
        var counter = View("Counter", 10);
        Frames(1);
        Assert.Equal(0, eye.Position.X);

        (walking.Priority, counter.Priority) = (0, 90);
        // The frame that notices the change still shows the old place; the blend then takes 36
        // frames, and its middle is at 5.
        Frames(1);
        Assert.Equal(0, eye.Position.X);
        Frames(18);
        Assert.Equal(5, eye.Position.X, 0.01f);
        Frames(18);
        Assert.Equal(10, eye.Position.X);

        // The view follows what moves.
        counter.Object.Position = new(12, 0, 0);
        Frames(1);
        Assert.Equal(12, eye.Position.X);
    }

    [Fact]
    public void A_blend_that_is_broken_off_goes_on_from_where_it_was()
    {
        var (first, second) = (View("First", 0, priority: 1), View("Second", 10));
        Frames(1);
        second.Priority = 2;
        // One frame to begin and 18 to blend, so the eye is midway when the second view goes.
        Frames(19);
        float halfway = eye.Position.X;
        second.Object.SetActive(false);
        Frames(1);
        Assert.Equal(halfway, eye.Position.X, 0.001f);
        // The new blend starts from that midway point and needs its full time to reach the first
        // view.
        Frames(37);
        Assert.Equal(first.Object.Position, eye.Position);
    }

    [Fact]
    public void Among_equals_the_last_one_switched_on_is_live()
    {
        var (first, second) = (View("First", 1), View("Second", 2));
        // Both have priority 0, and the second was switched on later.
        Assert.Equal(second, VirtualCamera.Live);
        first.Object.SetActive(false);
        first.Object.SetActive(true);
        Assert.Equal(first, VirtualCamera.Live);
    }
}
