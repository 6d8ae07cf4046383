/*
 * Runs kitchen machines for a number of frames and measures what their scene objects show. Both
 * tests take a machine from Exhibit.Of and change its state through QVPfFarmProcessUnitBase. They
 * read positions or scale only after Frames has advanced the scene, since the visuals follow the
 * state there.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class MovementTests : GameTest
{
    [Fact]
    public void Two_pans_never_shake_in_step_and_come_to_rest_on_the_stove()
    {
        QVPfFarmProcessUnitBase[] pans = [Pan(), Pan()];
        var heights = pans.Select(static pan => pan.Object.Find("_mover_0")!).ToArray();
        // Must be read before StartProcessing. It is also the reference for the second pan at the
        // end, so both have to start at the same height.
        float rest = heights[0].LocalPosition.Y;
        foreach (var pan in pans) pan.StartProcessing();
        bool shook = false, differed = false;
        for (int i = 0; i < 80; i++)
        {
            Frames(1);
            shook |= heights[0].LocalPosition.Y > rest + 0.01f;
            differed |= MathF.Abs(heights[0].LocalPosition.Y - heights[1].LocalPosition.Y) > 0.01f;
            // Leaves the loop while the first pan is still raised, so that StopProcessing has to
            // bring it down.
            if (shook && differed && heights[0].LocalPosition.Y > rest + 0.005f) break;
        }
        Assert.Equal((true, true), (shook, differed));
        foreach (var pan in pans) pan.StopProcessing();
        Frames(2);
        Assert.All(heights, pan => Assert.Equal(rest, pan.LocalPosition.Y, 0.0001f));

        static QVPfFarmProcessUnitBase Pan() => Exhibit.Of(QVObjectPoolItemType.QVPfCookerPan).Get<QVPfFarmProcessUnitBase>()!;
    }

    [Theory]
    [InlineData(1.5f, 20)]    // so close that the sign itself is above the picture
    [InlineData(4.3f, 22)]    // where it would lie below the clock and the money
    [InlineData(7, 0)]
    public void Whoever_looks_at_a_machine_sees_that_something_is_ready(float away, float down)
    {
        const float BelowClock = 186;
        var oven = Exhibit.Of(QVObjectPoolItemType.QVPfCookerOven).Get<QVPfFarmProcessUnitBase>()!;
        var eye = new SceneObject("Eye") { Position = oven.Position + new Vector3(0, 1.6f, -away), LocalEuler = new(down, 0, 0) }.Add<Camera>();
        oven.SetHasCompletedItemVisual(true);
        Frames(2);
        var sign = oven.Object.Find("_visualRootForHasCompletedItem")!;
        Assert.True(sign.LocalScale.X > 0.1f);
        // The subtraction turns the projected height into a distance from the top edge.
        Assert.InRange(Screen.Height - eye.ToScreen(sign.Position).Y, BelowClock, Screen.Height);
    }
}
