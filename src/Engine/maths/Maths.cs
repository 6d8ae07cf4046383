using System.Numerics;

namespace Engine;

/// <summary>The mathematics that objects, saves and templates share. The world is left-handed: x right, y up, z forward.</summary>
public static class Maths
{
    const float Degrees = 180 / MathF.PI, Radians = MathF.PI / 180;

    /// <summary>Turns about Z, then X, then Y, in degrees.</summary>
    public static Quaternion Euler(float x, float y, float z) => Euler(new Vector3(x, y, z));

    public static Quaternion Euler(Vector3 degrees)
    {
        var half = degrees * (Radians / 2);
        var (sinX, cosX) = MathF.SinCos(half.X);
        var (sinY, cosY) = MathF.SinCos(half.Y);
        var (sinZ, cosZ) = MathF.SinCos(half.Z);
        return new Quaternion(0, sinY, 0, cosY) * new Quaternion(sinX, 0, 0, cosX) * new Quaternion(0, 0, sinZ, cosZ);
    }

    /// <summary>The other way round, each angle from 0 up to 360 (a hair below 0 stays as it is).</summary>
    public static Vector3 ToEuler(Quaternion rotation)
    {
        var q = Normalised(rotation);
        float sinX = 2 * (q.W * q.X - q.Y * q.Z), x, y, z;
        if (MathF.Abs(sinX) > 0.999999f)
        {
            // Looking straight up or down: turn and roll are one, and the turn keeps it. With a limit closer to 1, rounding would part them.
            x = MathF.CopySign(MathF.PI / 2, sinX);
            y = 2 * MathF.Atan2(q.Y, q.W);
            z = 0;
        }
        else
        {
            x = MathF.Asin(sinX);
            y = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y));
            z = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        }
        return new Vector3(FullTurn(x * Degrees), FullTurn(y * Degrees), FullTurn(z * Degrees));

        static float FullTurn(float degrees) => degrees switch
        {
            < -0.005729578f => degrees + 360,
            > 359.99426f => degrees - 360,
            _ => degrees,
        };
    }

    /// <summary>A rotation whose forward axis points along the direction; none for a direction without length.</summary>
    public static Quaternion LookRotation(Vector3 forward) => LookRotation(forward, Vector3.UnitY);

    public static Quaternion LookRotation(Vector3 forward, Vector3 up)
    {
        forward = Normalised(forward);
        if (forward == Vector3.Zero) return Quaternion.Identity;
        var right = Normalised(Vector3.Cross(up, forward));
        if (right == Vector3.Zero) right = Normalised(Vector3.Cross(MathF.Abs(forward.Y) > 0.5f ? -Vector3.UnitZ * forward.Y : Vector3.UnitY, forward));
        up = Vector3.Cross(forward, right);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, forward.X, forward.Y, forward.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>The vector with length 1, or zero when it is shorter than 0.00001.</summary>
    public static Vector3 Normalised(Vector3 v)
    {
        float length = v.Length();
        return length < 0.00001f ? Vector3.Zero : v / length;
    }

    public static Quaternion Normalised(Quaternion q)
    {
        float length = q.Length();
        return length < 0.00001f ? Quaternion.Identity : q * (1 / length);
    }

    /// <summary>Normalised linear blend along the shorter way.</summary>
    public static Quaternion Blend(Quaternion from, Quaternion to, float part) => Quaternion.Lerp(from, to, Math.Clamp(part, 0, 1));

    /// <summary>Spherical blend along the shorter way.</summary>
    public static Quaternion BlendOnSphere(Quaternion from, Quaternion to, float part) => Quaternion.Slerp(from, to, Math.Clamp(part, 0, 1));

    /// <summary>Degrees between two rotations; 0 when they are as good as the same.</summary>
    public static float Angle(Quaternion a, Quaternion b)
    {
        float dot = MathF.Min(MathF.Abs(Quaternion.Dot(a, b)), 1);
        return dot > 0.999999f ? 0 : 2 * MathF.Acos(dot) * Degrees;
    }

    /// <summary>The shortest signed way from one heading to another, above -180 up to 180 degrees.</summary>
    public static float DeltaAngle(float from, float to)
    {
        float delta = Repeat(to - from, 360);
        return delta > 180 ? delta - 360 : delta;
    }

    /// <summary>The value within 0 and the length, counted on from 0 at each end.</summary>
    public static float Repeat(float value, float length) => Math.Clamp(value - MathF.Floor(value / length) * length, 0, length);

    /// <summary>The part of the way that is covered in this time when the rest shrinks at the given rate a second.</summary>
    public static float Damp(float rate, float seconds) => 1 - MathF.Exp(-rate * seconds);

    /// <summary>Halves go to the even neighbour.</summary>
    public static float Round(float value) => MathF.Round(value, MidpointRounding.ToEven);

    public static float ToDegrees(float radians) => radians * Degrees;
    public static float ToRadians(float degrees) => degrees * Radians;

    /// <summary>The heading of a direction on the ground: 0 is forward (+z), 90 is right (+x).</summary>
    public static float Heading(Vector3 direction) => MathF.Atan2(direction.X, direction.Z) * Degrees;

    /// <summary>How much a matrix stretches things where it stretches them most.</summary>
    public static float LongestAxis(in Matrix4x4 m) => MathF.Sqrt(MathF.Max(
        m.M11 * m.M11 + m.M12 * m.M12 + m.M13 * m.M13,
        MathF.Max(m.M21 * m.M21 + m.M22 * m.M22 + m.M23 * m.M23, m.M31 * m.M31 + m.M32 * m.M32 + m.M33 * m.M33)));

    public static bool IsFinite(Vector3 v) => float.IsFinite(v.X) && float.IsFinite(v.Y) && float.IsFinite(v.Z);
}
