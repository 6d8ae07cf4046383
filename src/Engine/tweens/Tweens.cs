using System.Numerics;

namespace Engine;

/// <summary>Makes tweens and moves them on once a frame.</summary>
public static class Tweens
{
    static readonly List<Tween> all = [];

    public static Tween MoveTo(this SceneObject thing, Vector3 place, float seconds) =>
        new(thing, seconds, new(place, 0), () => new(thing.Position, 0), v => thing.Position = v.AsVector3());

    public static Tween MoveLocallyTo(this SceneObject thing, Vector3 place, float seconds) =>
        new(thing, seconds, new(place, 0), () => new(thing.LocalPosition, 0), v => thing.LocalPosition = v.AsVector3());

    public static Tween TurnTo(this SceneObject thing, Quaternion turn, float seconds) =>
        new(thing, seconds, Parts(turn), () => Parts(thing.Rotation), v => thing.Rotation = Turn(v), turns: true);

    public static Tween TurnLocallyTo(this SceneObject thing, Quaternion turn, float seconds) =>
        new(thing, seconds, Parts(turn), () => Parts(thing.LocalRotation), v => thing.LocalRotation = Turn(v), turns: true);

    /// <summary>Turns by angles, which may go round more than once.</summary>
    public static Tween SpinTo(this SceneObject thing, Vector3 degrees, float seconds) =>
        new(thing, seconds, new(degrees, 0), () => new(thing.LocalEuler, 0), v => thing.LocalEuler = v.AsVector3());

    public static Tween ScaleTo(this SceneObject thing, Vector3 size, float seconds) =>
        new(thing, seconds, new(size, 0), () => new(thing.LocalScale, 0), v => thing.LocalScale = v.AsVector3());

    public static Tween ScaleTo(this SceneObject thing, float size, float seconds) => thing.ScaleTo(new Vector3(size), seconds);

    /// <summary>Swells by the given part of its size and swings back to where it was.</summary>
    public static Tween Punch(this SceneObject thing, float strength, float seconds, int swings = 3)
    {
        // Each step changes the size that it finds, so that a second punch may come during the first.
        float swollen = 1;
        return Value(thing, 0, 1, seconds, t =>
        {
            float now = 1 + strength * MathF.Sin(t * MathF.PI * swings) * (1 - t);
            thing.LocalScale *= now / swollen;
            swollen = now;
        }).With(Ease.Linear);
    }

    /// <summary>Any number on its way, handed to the call each frame.</summary>
    public static Tween Value(SceneObject? target, float from, float to, float seconds, Action<float> call) =>
        new Tween(target, seconds, new(to, 0, 0, 0), () => new(from, 0, 0, 0), v => call(v.X));

    public static Tween Tint(SceneObject? target, Func<Colour> read, Action<Colour> write, Colour to, float seconds) =>
        new(target, seconds, to.Vector, () => read().Vector, v => write(Colour.From(v)));

    /// <summary>Calls back after a time, as long as the target lives.</summary>
    public static Tween Later(SceneObject? target, float seconds, Action call) => Value(target, 0, 1, seconds, static _ => { }).Then(call);

    public static void StopOf(SceneObject target)
    {
        foreach (var tween in all)
            if (tween.Target == target) tween.Stop();
    }

    internal static void Add(Tween tween) => all.Add(tween);

    internal static void Run()
    {
        // Tweens made meanwhile take their first step in the next frame.
        int count = all.Count;
        for (int i = 0; i < count; i++) all[i].Step();
        all.RemoveAll(static tween => !tween.IsRunning);
    }

    internal static void Reset() => all.Clear();

    static Vector4 Parts(Quaternion q) => new(q.X, q.Y, q.Z, q.W);
    static Quaternion Turn(Vector4 v) => new(v.X, v.Y, v.Z, v.W);
}
