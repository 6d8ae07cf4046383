/*
 * Offers stateless helpers for transforms, component searches, display text, weighted draws, float
 * comparison and angles. Callers use them singly, though some build on each other: AngleAbsolute
 * relies on AngleNormalized, and GetLocalPointInFigure on AngleAxis and _AngleBetween. Public
 * angles are in degrees and are turned into radians just before the trigonometry.
 */
using System.Numerics;
using Engine;
using System.Globalization;

namespace Game;

public static partial class AfxGlobal
{
    /// <summary>
    /// Position and rotation are reset in the world, but the scale is the local one, so a scaled
    /// parent still shows.
    /// </summary>
    public static void ResetTransform(SceneObject? t)
    {
        if (t is not null) (t.Position, t.Rotation, t.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }

    public static void ResetLocalTransform(SceneObject? t)
    {
        if (t is not null) (t.LocalPosition, t.LocalRotation, t.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }

    /// <summary>
    /// Does nothing unless both exist. The scale is copied as a local value, so under differently
    /// scaled parents the two can differ in world size.
    /// </summary>
    public static void CopyTransform(SceneObject? src, SceneObject? dst)
    {
        if (src is not null && dst is not null) (dst.Position, dst.Rotation, dst.LocalScale) = (src.Position, src.Rotation, src.LocalScale);
    }

    public static void CopyLocalTransform(SceneObject? src, SceneObject? dst)
    {
        if (src is not null && dst is not null) (dst.LocalPosition, dst.LocalRotation, dst.LocalScale) = (src.LocalPosition, src.LocalRotation, src.LocalScale);
    }

    /// <summary>The turn in the object's parent that looks as the angles do in the world.</summary>
    public static Quaternion ConvertWorldEulerToLocalQuatenion(SceneObject? t, Vector3 worldEuler)
    {
        var turn = Maths.Euler(worldEuler.X, worldEuler.Y, worldEuler.Z);
        // The parent's rotation is undone first, so that parent times result gives the wanted
        // turn. With a parent turned 90 degrees about Y and the same turn wanted, the result is
        // the identity.
        return t?.Parent is { } parent ? Quaternion.Inverse(parent.Rotation) * turn : turn;
    }

    public static bool NavMesh_CanSpawnAt(Vector3 posSpawn, float radius) => NavMesh_SamplePosition(posSpawn, radius, out _);

    /// <summary>All below the parent, each before its own children; inactive ones count.</summary>
    public static void FindComponentAndAddInArray<T>(SceneObject? parent, bool includeParent, List<T> found) where T : class
    {
        // Starting from each child leaves out the parent's own components. A null parent adds
        // nothing.
        if (includeParent) parent?.GetAllBelow(found, inactive: true);
        else foreach (var child in parent?.Children ?? []) child.GetAllBelow(found, inactive: true);
    }

    /// <summary>The children first, then theirs; the object itself does not count.</summary>
    public static T? FindChild<T>(SceneObject t, bool recursive) where T : class
    {
        foreach (var child in t.Children)
            if (child.Get<T>() is { } found) return found;
        if (!recursive) return null;
        // Goes down branch by branch, so a deep match under the first child wins over a shallower
        // one under the second.
        foreach (var child in t.Children)
            if (FindChild<T>(child, true) is { } found) return found;
        return null;
    }

    public static string NumberToString(float num) => _MoneyToString(num);
    public static string MoneyRateToString(float money) => _MoneyToString(money);

    /// <summary>
    /// The value is a share: 0.256 gives 25.6 with one place, while zero places cut it to 25
    /// without rounding. More than two places still give two.
    /// </summary>
    public static string NumberToPercent(float val, int pointCount) => pointCount switch
    {
        > 1 => _Text("{0:N2} %", val * 100),
        1 => _Text("{0:N1} %", val * 100),
        _ => _Text("{0} %", (int)(val * 100)),
    };

    /// <summary>
    /// Takes pounds and cuts fractions off. 220500 lb is past the limit of 99999 and becomes 220500
    /// / 2205 = 100 t; kilotons start only above 99999 t.
    /// </summary>
    public static string WeightToString(float weight)
    {
        const float PoundsPerTon = 2205;
        if (weight <= 99999) return _Text("{0} lb", (int)weight);
        float tons = weight / PoundsPerTon;
        return tons <= 99999 ? _Text("{0} t", (int)tons) : _Text("{0} kt", (int)(tons / 1000));
    }

    public static string TimeToStringHourMin(double t)
    {
        var time = _WholeSeconds(t);
        // Total hours do not wrap at a day: 90000 seconds read 25:00.
        return _Text("{0:D2}:{1:D2}", (int)time.TotalHours, time.Minutes);
    }

    public static string LevelNumberToChapterText(int number) => _Text("CHAPTER {0}", number);
    public static string LevelNumberToShortLevelText(int number) => _Text("LVL.{0}", number);
    public static string WeaponPartLevelToString(int level, bool isSmall) => _Text(isSmall ? "Lv.{0}" : "LV.{0}", level);

    /// <summary>The digits of a price before and behind the point, without trailing zeros, for displays with single digits.</summary>
    public static void SpliteFloatToDigits(float val, List<int>? integerPart, List<int>? fractionalPart, int round)
    {
        if (integerPart is null || fractionalPart is null) return;
        integerPart.Clear();
        fractionalPart.Clear();
        int whole = (int)val, cents = (int)MathF.Round((val - whole) * 100);
        // Rounding can fill up the hundredths: 2.999 gives 2 and 100, which must carry over to 3
        // and 0.
        if (cents == 100) (whole, cents) = (whole + 1, 0);
        // A whole part of 0 leaves the list empty, so the caller has to show the zero itself.
        if (whole != 0) _AddDigits(whole, integerPart);
        if (cents == 0) return;
        _AddDigits(cents, fractionalPart);
        // The width is the number of zeros in a round of 10, 100 and so on. With 100, 3.05 first
        // gives [5] and is padded to [0, 5]. The trimming below ends because cents is not 0 here.
        int width = round < 10 ? 0 : round.ToString(CultureInfo.InvariantCulture).Length - 1;
        while (fractionalPart.Count < width) fractionalPart.Insert(0, 0);
        while (fractionalPart[^1] == 0) fractionalPart.RemoveAt(fractionalPart.Count - 1);
    }

    static void _AddDigits(int number, List<int> digits)
    {
        // The sign is dropped, as a minus character would otherwise be added as a digit.
        foreach (char digit in Math.Abs(number).ToString(CultureInfo.InvariantCulture)) digits.Add(digit - '0');
    }

    /// <summary>One of several chances by its share; -1 when none comes up, which only "always" rules out.</summary>
    public static int CheckProbabilityChooseOne(IReadOnlyList<float> possibilities, bool chooseAlways)
    {
        if (possibilities.Count == 0) return -1;
        float total = 0;
        foreach (float possibility in possibilities) total += possibility;
        // The average decides whether anything comes up: shares of 0.2 and 0.6 pass 0.4 to
        // CheckProbability.
        if (!chooseAlways && !CheckProbability(total / possibilities.Count)) return -1;
        if (possibilities.Count == 1) return 0;
        // The draw covers the sum, so the shares need not add up to 1. For 0.2 and 0.6 it lies
        // between 0 and 0.8, and a draw of 0.5 passes the first sum of 0.2 and picks index 1.
        float drawn = RandomGenerator.Instance.GetRange(0, total), sum = 0;
        for (int i = 0; i < possibilities.Count; i++)
        {
            sum += possibilities[i];
            if (drawn <= sum) return i;
        }
        // Catches a draw that no running sum reached, so the result is still a valid index.
        return possibilities.Count - 1;
    }

    /// <summary>
    /// The bound is exclusive: with an epsilon of 0 even equal numbers do not count as the same.
    /// </summary>
    public static bool IsTwoFloatSame(float a, float b, float epsilon) => MathF.Abs(a - b) < epsilon;
    public static bool IsNumberSmallerThan(float a, float b) => a < b - float.Epsilon;
    public static bool IsNumberBiggerThan(float a, float b) => a > b + float.Epsilon;
    public static bool IsNumberSmallerOrEqual(float a, float b) => IsNumberAlmostSame(a, b) || IsNumberSmallerThan(a, b);
    public static bool IsNumberBiggerOrEqual(float a, float b) => IsNumberAlmostSame(a, b) || IsNumberBiggerThan(a, b);
    /// <summary>
    /// Keeps five decimal places, so 1.234567 becomes about 1.23457.
    /// </summary>
    public static float RoundEpsilon(float val) => MathF.Round(val * 100000) * 0.00001f;

    public static float GetOriginalCoinForLevel(int virtualLevel) => Define.MinCoinForLevelComplete;
    public static bool IsLevelSucceeded(float accuracy) => accuracy >= 0.75f;
    /// <summary>
    /// Takes the seconds between two shots: 0.2 gives 5 per second. Zero or less gives 0 instead of
    /// a division.
    /// </summary>
    public static float FireRateToBulletCountPerSecond(float val) => val > 0 ? 1 / val : 0;

    /// <summary>
    /// The axis may have any length but zero, since CreateFromAxisAngle needs it normalised first.
    /// </summary>
    public static Vector3 AngleAxis(Vector3 originalDirection, float angle, Vector3 axis) =>
        Vector3.Transform(originalDirection, Quaternion.CreateFromAxisAngle(Maths.Normalised(axis), Maths.ToRadians(angle)));

    /// <summary>Signed degrees about the upright axis.</summary>
    public static float AngleBetweenVector(Vector3 from, Vector3 to)
    {
        // The size is the full angle in space, not one flattened to the ground; only the sign
        // comes from the upright axis. From Z to X gives 90, from X to Z gives -90.
        float angle = _AngleBetween(from, to);
        return Vector3.Cross(from, to).Y < 0 ? -angle : angle;
    }

    static float _AngleBetween(Vector3 a, Vector3 b)
    {
        float lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        // Vectors of almost no length give 0 instead of a division by zero. Rounding can push the
        // quotient just past 1, where Acos would return NaN, hence the clamp.
        return lengths < 1e-15f ? 0 : Maths.ToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)));
    }

    /// <summary>Into 0 to 360; a full turn stays one.</summary>
    public static float AngleNormalized(float angle) => angle is >= 0 and <= 360 || !float.IsFinite(angle) ? angle : Maths.Repeat(angle, 360);
    public static Vector3 AngleNormalized(Vector3 angles) => new(AngleNormalized(angles.X), AngleNormalized(angles.Y), AngleNormalized(angles.Z));

    /// <summary>
    /// The shortest way from 0, without direction: 350 gives 10, and -30 becomes 330 and then 30.
    /// </summary>
    public static float AngleAbsolute(float angle)
    {
        angle = AngleNormalized(angle);
        return angle > 180 ? 360 - angle : angle;
    }

    public static void ValidateMinMax<T>(ref T min, ref T max) where T : IComparable<T>
    {
        if (min.CompareTo(max) > 0) (min, max) = (max, min);
    }

    /// <summary>A point in a direction that is turned aside and up: on a ball round the origin, or on the plane that the ball touches ahead.</summary>
    public static Vector3 GetLocalPointInFigure(Vector3 direction, float distance, float angleX, float angleY, bool inSphere)
    {
        // Aside about Y comes first, then up about the negative X axis; the order matters, since
        // turns do not commute.
        var turned = AngleAxis(AngleAxis(direction, angleX, Vector3.UnitY), angleY, -Vector3.UnitX);
        float cos = MathF.Abs(MathF.Cos(Maths.ToRadians(_AngleBetween(direction, turned))));
        // Lengthens the ray until it meets the plane: at 60 degrees off and a distance of 10, the
        // cosine of 0.5 makes it 20. At a right angle there is no such point, so a cosine of 0
        // leaves the distance alone.
        if (!inSphere && cos != 0) distance /= cos;
        return Maths.Normalised(turned) * distance;
    }
}
