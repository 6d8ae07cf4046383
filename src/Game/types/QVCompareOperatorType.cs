/*
 * Compares two numbers by an operator given as a value. Equal and NotEqual go through
 * AfxGlobal.IsNumberAlmostSame, the others compare directly, and an undefined operator gives
 * false.
 */
namespace Game;

public static class QVCompareOperatorType
{
    public enum QVtype { Equal = 0, NotEqual = 1, GreaterOrEqual = 2, Greater = 3, LessOrEqual = 4, Less = 5 }

    public static bool Compare(float a, float b, QVtype type) => type switch
    {
        QVtype.Equal => AfxGlobal.IsNumberAlmostSame(a, b),
        QVtype.NotEqual => !AfxGlobal.IsNumberAlmostSame(a, b),
        QVtype.GreaterOrEqual => a >= b,
        QVtype.Greater => a > b,
        QVtype.LessOrEqual => a <= b,
        QVtype.Less => a < b,
        _ => false,
    };

    /// <summary>
    /// Both numbers become floats, which hold each whole number exactly only up to 16,777,216.
    /// </summary>
    public static bool Compare(int a, int b, QVtype type) => Compare((float)a, b, type);
}
