/*
 * Casts a rod at a place 6 ahead and 1.8 below, and follows the float at three frame rates up to
 * the end of the casting time.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>The float flies ahead and lands on its place at the moment of the splash, however fast the frames come.</summary>
public sealed class CastTests : GameTest
{
    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void A_cast_lands_on_its_place(int fps)
    {
        Frames(1);
        var water = new Vector3(0.3f, -1.8f, 6);
        var point = new SceneObject("Place") { Position = water }.Add<QVPfFishingPointBase>();
        var rod = FishingTools.Rod(new SceneObject("Hand"), default, new(-27, 0, 0), isInFront: false);
        Frames(1);
        rod.ShowTool();
        rod.SetActiveFishingPointRef(point);
        rod.ShowVisual_Run(QVPfVRToolBase.QVShowVisualType.FishingRod_Casting, null, QVWorkedByType.ByPlayer);
        float seconds = QVPfVRToolFishingTimingData.Default.Rod_DurationCasting, farthestBack = 0;
        // Runs one step past the end: a cast of 1 second at 30 frames would take 31 steps.
        for (int i = 0; i < seconds * fps + 1; i++)
        {
            Frames(1, 1f / fps);
            // The cast goes towards positive Z, so the smallest Z is how far the float swung back;
            // less than 2.5 is allowed.
            farthestBack = MathF.Min(farthestBack, rod._bobber!.Position.Z);
        }
        Assert.Equal(water.Z, rod._bobber!.Position.Z, 0.02f);
        Assert.Equal(water.Y, rod._bobber.Position.Y, 0.02f);
        Assert.True(farthestBack > -2.5f, $"it flew {farthestBack} m");
    }
}
