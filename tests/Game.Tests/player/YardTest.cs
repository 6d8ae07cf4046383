using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>The player stands in the yard, or in another scene, and does what a script says, in game time.</summary>
public abstract class YardTest : GameTest
{
    protected QVPfCharacterPlayer Player { get; }

    protected YardTest(string scene = "gallery_yard") : base(scene)
    {
        Frames(2);
        Player = Scenes.Find<QVPfCharacterPlayer>()!;
    }

    protected static void AssertNear(Vector3 expected, Vector3 actual, float tolerance) =>
        Assert.True(Vector3.Distance(expected, actual) <= tolerance, $"{actual} is {Vector3.Distance(expected, actual):0.0000} m from {expected}");
}
