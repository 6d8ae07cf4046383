namespace Engine;

/// <summary>A movement written in code: it gets the body at rest and the seconds since the clip began, and poses it.</summary>
public sealed class AnimationClip(string name, float seconds, bool loops, Action<BodyPose, float> pose)
{
    public string Name { get; } = name;
    public float Seconds { get; } = seconds;
    public bool Loops { get; } = loops;

    /// <summary>Poses a body that is at rest as it is at a moment of the clip.</summary>
    public void Write(BodyPose body, float time) => pose(body, Loops ? Maths.Repeat(time, Seconds) : Math.Clamp(time, 0, Seconds));

    /// <summary>A clip that passes smoothly through poses at given moments; a loop ends with its first pose.</summary>
    public static AnimationClip Of(string name, float seconds, bool loops, params (float At, Action<BodyPose> Pose)[] keys)
    {
        BodyPose? from = null, to = null;
        return new(name, seconds, loops, (body, time) =>
        {
            int next = 0;
            while (next < keys.Length && keys[next].At <= time) next++;
            var a = keys[Math.Max(next - 1, 0)];
            var b = next < keys.Length ? keys[next] : loops ? (At: seconds, keys[0].Pose) : keys[^1];
            // Kept between frames: all bodies are posed one after the other.
            if (from is null || from.Turns.Length != body.Turns.Length || from.Shapes.Length != body.Shapes.Length)
                (from, to) = (new(body.Turns.Length, body.Shapes.Length), new(body.Turns.Length, body.Shapes.Length));
            from.CopyFrom(body);
            to!.CopyFrom(body);
            a.Pose(from);
            b.Pose(to);
            float span = b.At - a.At, way = span <= 0 ? 1 : Math.Clamp((time - a.At) / span, 0, 1);
            body.CopyFrom(from);
            body.BlendTo(to, way * way * (3 - 2 * way));
        });
    }
}
