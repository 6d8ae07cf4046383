using System.Numerics;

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

    /// <summary>To whole cents; half a cent goes to the even cent.</summary>
    public static float RoundMoney(float money) => MathF.Round(money * 100) / 100;

    public static bool IsTwoPriceSame(float a, float b) => MathF.Abs(RoundMoney(a) - RoundMoney(b)) < 0.0001f;
    public static bool IsNumberAlmostSame(float a, float b) => MathF.Abs(b - a) < MathF.Max(0.000001f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), 8 * float.Epsilon);

    public static float ClampAngle(float angle, float min, float max)
    {
        if (angle < -360) angle += 360;
        if (angle > 360) angle -= 360;
        return Math.Clamp(angle, min, max);
    }

    public static Vector3 Bezier_GetPositionAt(Vector3 posFrom, Vector3 posTo, Vector3 control, float t) =>
        (1 - t) * (1 - t) * posFrom + 2 * (1 - t) * t * control + t * t * posTo;
}
