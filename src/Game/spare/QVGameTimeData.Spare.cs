/*
 * Empties a time and compares two of them; the operators rest on the sign of _Compare, so two
 * times are equal when it gives 0.
 */
namespace Game;

public partial struct QVGameTimeData
{
    public void Clear() => this = None;

    public static bool operator ==(QVGameTimeData a, QVGameTimeData b) => _Compare(a, b) == 0;
    public static bool operator !=(QVGameTimeData a, QVGameTimeData b) => _Compare(a, b) != 0;
    public static bool operator <=(QVGameTimeData a, QVGameTimeData b) => _Compare(a, b) <= 0;
    public static bool operator >(QVGameTimeData a, QVGameTimeData b) => _Compare(a, b) > 0;
}
