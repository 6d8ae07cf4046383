using System.Numerics;
using Engine;

namespace Game;

/// <summary>Small helpers that the whole game shares: chance, money, comparisons, angles.</summary>
public static partial class AfxGlobal
{
    public static bool CheckProbability(float probability) => probability switch
    {
        0 => false,
        1 => true,
        _ => probability >= RandomGenerator.Instance.value,
    };

    /// <summary>One of several chances by its share; -1 when none comes up, which only "always" rules out.</summary>
    public static int CheckProbabilityChooseOne(IReadOnlyList<float> possibilities, bool chooseAlways)
    {
        if (possibilities.Count == 0) return -1;
        float total = 0;
        foreach (float possibility in possibilities) total += possibility;
        if (!chooseAlways && !CheckProbability(total / possibilities.Count)) return -1;
        if (possibilities.Count == 1) return 0;
        float drawn = RandomGenerator.Instance.GetRange(0, total), sum = 0;
        for (int i = 0; i < possibilities.Count; i++)
        {
            sum += possibilities[i];
            if (drawn <= sum) return i;
        }
        return possibilities.Count - 1;
    }

    /// <summary>To whole cents; half a cent goes to the even cent.</summary>
    public static float RoundMoney(float money) => MathF.Round(money * 100) / 100;

    public static bool IsTwoPriceSame(float a, float b) => MathF.Abs(RoundMoney(a) - RoundMoney(b)) < 0.0001f;
    public static bool IsTwoFloatSame(float a, float b, float epsilon) => MathF.Abs(a - b) < epsilon;
    public static bool IsNumberAlmostSame(float a, float b) => MathF.Abs(b - a) < MathF.Max(0.000001f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), 8 * float.Epsilon);
    public static bool IsNumberSmallerThan(float a, float b) => a < b - float.Epsilon;
    public static bool IsNumberBiggerThan(float a, float b) => a > b + float.Epsilon;
    public static bool IsNumberSmallerOrEqual(float a, float b) => IsNumberAlmostSame(a, b) || IsNumberSmallerThan(a, b);
    public static bool IsNumberBiggerOrEqual(float a, float b) => IsNumberAlmostSame(a, b) || IsNumberBiggerThan(a, b);
    public static float RoundEpsilon(float val) => MathF.Round(val * 100000) * 0.00001f;

    public static float GetOriginalCoinForLevel(int virtualLevel) => Define.MinCoinForLevelComplete;
    public static bool IsLevelSucceeded(float accuracy) => accuracy >= 0.75f;
    public static float FireRateToBulletCountPerSecond(float val) => val > 0 ? 1 / val : 0;

    public static Vector3 AngleAxis(Vector3 originalDirection, float angle, Vector3 axis) =>
        Vector3.Transform(originalDirection, Quaternion.CreateFromAxisAngle(Maths.Normalised(axis), Maths.ToRadians(angle)));

    /// <summary>Signed degrees about the upright axis.</summary>
    public static float AngleBetweenVector(Vector3 from, Vector3 to)
    {
        float angle = _AngleBetween(from, to);
        return Vector3.Cross(from, to).Y < 0 ? -angle : angle;
    }

    static float _AngleBetween(Vector3 a, Vector3 b)
    {
        float lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return lengths < 1e-15f ? 0 : Maths.ToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)));
    }

    /// <summary>Into 0 to 360; a full turn stays one.</summary>
    public static float AngleNormalized(float angle) => angle is >= 0 and <= 360 || !float.IsFinite(angle) ? angle : Maths.Repeat(angle, 360);
    public static Vector3 AngleNormalized(Vector3 angles) => new(AngleNormalized(angles.X), AngleNormalized(angles.Y), AngleNormalized(angles.Z));

    public static float AngleAbsolute(float angle)
    {
        angle = AngleNormalized(angle);
        return angle > 180 ? 360 - angle : angle;
    }

    public static float ClampAngle(float angle, float min, float max)
    {
        if (angle < -360) angle += 360;
        if (angle > 360) angle -= 360;
        return Math.Clamp(angle, min, max);
    }

    public static void ValidateMinMax<T>(ref T min, ref T max) where T : IComparable<T>
    {
        if (min.CompareTo(max) > 0) (min, max) = (max, min);
    }

    public static Vector3 Bezier_GetPositionAt(Vector3 posFrom, Vector3 posTo, Vector3 control, float t) =>
        (1 - t) * (1 - t) * posFrom + 2 * (1 - t) * t * control + t * t * posTo;

    /// <summary>A point in a direction that is turned aside and up: on a ball round the origin, or on the plane that the ball touches ahead.</summary>
    public static Vector3 GetLocalPointInFigure(Vector3 direction, float distance, float angleX, float angleY, bool inSphere)
    {
        var turned = AngleAxis(AngleAxis(direction, angleX, Vector3.UnitY), angleY, -Vector3.UnitX);
        float cos = MathF.Abs(MathF.Cos(Maths.ToRadians(_AngleBetween(direction, turned))));
        if (!inSphere && cos != 0) distance /= cos;
        return Maths.Normalised(turned) * distance;
    }
}
