/*
 * Holds one moment of game time, compares it with others and writes it to a save. Equals and the
 * operators here go through _Compare, so they share one tolerance. Loading must read the same five
 * fields in the same order as saving writes them, since nothing in the data names them.
 */
using System.Globalization;

namespace Game;

/// <summary>
/// A moment of the store's clock: a business day from 1 on and the seconds since its midnight. Moments less than
/// 0.01 s apart are equal, so they serve neither as keys nor for sorting.
/// </summary>
public partial struct QVGameTimeData(int day, float elapsedSecond) : IEquatable<QVGameTimeData>
{
    public const int InvalidGameDay = -1;
    public const float CompareTolerance = 0.01f;

    public int Day = day;
    public float ElapsedSecond = elapsedSecond;
    int _reserved1, _reserved2, _reserved3;

    /// <summary>
    /// Day -1 makes HasValue false. A default value has day 0 and fails HasValue too, but does not
    /// equal None, so HasValue is the test that catches both.
    /// </summary>
    public static readonly QVGameTimeData None = new(InvalidGameDay, 0);

    public readonly bool HasValue() => Day >= 1 && ElapsedSecond >= 0;

    /// <summary>
    /// The day decides first, and the tolerance works only within one day: second 86399.999 of day
    /// 3 comes before second 0 of day 4, though seconds 100.000 and 100.005 of the same day are
    /// equal.
    /// </summary>
    public static int _Compare(QVGameTimeData left, QVGameTimeData right)
    {
        if (left.Day != right.Day) return left.Day < right.Day ? -1 : 1;
        if (MathF.Abs(left.ElapsedSecond - right.ElapsedSecond) < CompareTolerance) return 0;
        return left.ElapsedSecond < right.ElapsedSecond ? -1 : 1;
    }

    public void _OnLoad(BinaryReader reader) =>
        (Day, ElapsedSecond, _reserved1, _reserved2, _reserved3) = (reader.ReadInt32(), reader.ReadSingle(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());

    public readonly void _OnSave(BinaryWriter writer)
    {
        writer.Write(Day);
        writer.Write(ElapsedSecond);
        writer.Write(_reserved1);
        writer.Write(_reserved2);
        writer.Write(_reserved3);
    }

    public readonly bool Equals(QVGameTimeData time) => _Compare(this, time) == 0;
    public override readonly bool Equals(object? other) => other is QVGameTimeData time && Equals(time);
    public override readonly int GetHashCode() => HashCode.Combine(Day, MathF.Round(ElapsedSecond / CompareTolerance));
    public override readonly string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Day},{ElapsedSecond}");

    public static bool operator <(QVGameTimeData a, QVGameTimeData b) => _Compare(a, b) < 0;
    public static bool operator >=(QVGameTimeData a, QVGameTimeData b) => _Compare(a, b) >= 0;
}
