namespace Engine;

/// <summary>A movement written in code: it gets the body at rest and the seconds since the clip began, and poses it.</summary>
public sealed class AnimationClip(string name, float seconds, bool loops, Action<BodyPose, float> pose)
{
    public string Name { get; } = name;
    public float Seconds { get; } = seconds;
    public bool Loops { get; } = loops;

    /// <summary>Poses a body that is at rest as it is at a moment of the clip.</summary>
    public void Write(BodyPose body, float time) => pose(body, Loops ? Maths.Repeat(time, Seconds) : Math.Clamp(time, 0, Seconds));
}
