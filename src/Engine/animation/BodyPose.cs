using System.Numerics;

namespace Engine;

/// <summary>How the joints of a body stand beside their parents, and how far its shapes are blended in (0 to 100).</summary>
public sealed class BodyPose(int joints, int shapes = 0)
{
    public Vector3[] Positions { get; } = new Vector3[joints];
    public Quaternion[] Turns { get; } = new Quaternion[joints];
    public Vector3[] Scales { get; } = new Vector3[joints];
    public float[] Shapes { get; } = new float[shapes];

    /// <summary>Turns a joint from its rest by degrees.</summary>
    public void Turn(int joint, float x, float y = 0, float z = 0) => Turns[joint] *= Maths.Euler(x, y, z);

    /// <summary>Moves a joint away from its rest.</summary>
    public void Move(int joint, float x, float y = 0, float z = 0) => Positions[joint] += new Vector3(x, y, z);

    internal void CopyFrom(BodyPose other)
    {
        other.Positions.CopyTo(Positions, 0);
        other.Turns.CopyTo(Turns, 0);
        other.Scales.CopyTo(Scales, 0);
        other.Shapes.CopyTo(Shapes, 0);
    }

    /// <summary>Goes part of the way to another pose; a mask says how much each joint takes part.</summary>
    internal void BlendTo(BodyPose other, float part, float[]? mask = null)
    {
        for (int i = 0; i < Turns.Length; i++)
        {
            float share = mask is null ? part : part * mask[i];
            if (share <= 0) continue;
            Positions[i] = Vector3.Lerp(Positions[i], other.Positions[i], share);
            Turns[i] = Quaternion.Lerp(Turns[i], other.Turns[i], share);
            Scales[i] = Vector3.Lerp(Scales[i], other.Scales[i], share);
        }
        if (mask is null)
            for (int i = 0; i < Shapes.Length; i++) Shapes[i] = float.Lerp(Shapes[i], other.Shapes[i], part);
    }
}
