using System.Globalization;
using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>The player stands in the yard, or in another scene, and does what a script says, in game time.</summary>
public abstract class YardTest : GameTest
{
    protected QVPfCharacterPlayer Player { get; }

    protected YardTest(string scene = "gallery_yard") : base(withServices: false)
    {
        Buttons.Bind();
        GameContent.Register();
        Scenes.Load(scene);
        Frames(2);
        Player = Scenes.Find<QVPfCharacterPlayer>()!;
    }

    /// <summary>Plays lines of "seconds event", counted from now, until the given second.</summary>
    protected void Play(double until, int fps, string script)
    {
        double start = Time.UnscaledSeconds;
        var lines = script.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(line =>
        {
            var words = line.Split(' ', 2);
            return string.Create(CultureInfo.InvariantCulture, $"{start + double.Parse(words[0], CultureInfo.InvariantCulture)} {words[1]}");
        });
        var played = Script.Parse(lines);
        for (int frame = (int)Math.Round(until * fps); frame > 0; frame--)
        {
            played.Play();
            Run.Step(1f / fps);
        }
    }

    protected static void AssertNear(Vector3 expected, Vector3 actual, float tolerance) =>
        Assert.True(Vector3.Distance(expected, actual) <= tolerance, $"{actual} is {Vector3.Distance(expected, actual):0.0000} m from {expected}");
}
