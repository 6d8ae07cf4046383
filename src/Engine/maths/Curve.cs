/*
 * Reads a value at any time from keys joined by cubic pieces. The constructor sorts the keys by
 * time, and At relies on that order: it first brings a time outside the keys back among them as
 * End says, then finds the two keys around it and blends their values and slopes. Through and Line
 * only work out keys with fitting slopes.
 */
namespace Engine;

/// <summary>What a curve does before its first and after its last key.</summary>
public enum CurveEnd { Hold, Loop, SwingBack }

/// <summary>A point that a curve passes through, with its slope on both sides.</summary>
public readonly record struct CurveKey(float Time, float Value, float SlopeIn = 0, float SlopeOut = 0);

/// <summary>A smooth line through keys, read at any time.</summary>
public sealed class Curve(params CurveKey[] keys)
{
    readonly CurveKey[] keys = [.. keys.OrderBy(key => key.Time)];

    public CurveEnd End { get; init; } = CurveEnd.Hold;

    /// <summary>Passes through the points without overshooting more than a rounded line must.</summary>
    public static Curve Through(params (float Time, float Value)[] points)
    {
        var keys = new CurveKey[points.Length];
        for (int i = 0; i < points.Length; i++)
        {
            var (before, after) = (points[Math.Max(i - 1, 0)], points[Math.Min(i + 1, points.Length - 1)]);
            // An inner peak, dip or level stretch gets slope 0; other inner points take the slope
            // between their neighbours. For (0, 0), (1, 2), (3, 3) the middle one gets 3 / 3 = 1.
            // The end points have one neighbour and take the slope towards it, here 2 and 0.5.
            // Points must come in order of time, as neighbours are taken before the keys are
            // sorted.
            bool turns = (points[i].Value - before.Value) * (after.Value - points[i].Value) <= 0;
            float slope = turns && i > 0 && i < points.Length - 1 || after.Time <= before.Time ? 0 : (after.Value - before.Value) / (after.Time - before.Time);
            keys[i] = new CurveKey(points[i].Time, points[i].Value, slope, slope);
        }
        return new Curve(keys);
    }

    public static Curve Line(float from = 0, float to = 1) => new(new CurveKey(0, from, to - from, to - from), new CurveKey(1, to, to - from, to - from));

    public float At(float time)
    {
        if (keys.Length == 0) return 0;
        var (first, last) = (keys[0].Time, keys[^1].Time);
        float length = last - first;
        // One key, or several at one time, leave no length to repeat over.
        if (length <= 0) return keys[0].Value;
        // With keys from 0 to 2, time 2.5 is read at 0.5 by Loop, at 1.5 by SwingBack and at 2 by
        // Hold.
        if (time < first || time > last)
            time = End switch
            {
                CurveEnd.Loop => first + Maths.Repeat(time - first, length),
                CurveEnd.SwingBack => first + length - MathF.Abs(Maths.Repeat(time - first, 2 * length) - length),
                _ => Math.Clamp(time, first, last),
            };
        int i = 1;
        while (i < keys.Length - 1 && keys[i].Time < time) i++;
        ref readonly var a = ref keys[i - 1];
        ref readonly var b = ref keys[i];
        float span = b.Time - a.Time;
        // Reached when the first two keys share a time: the second one counts.
        if (span <= 0) return b.Value;
        float t = (time - a.Time) / span, t2 = t * t, t3 = t2 * t;
        // Cubic Hermite blend. The slopes are per unit of time while t runs from 0 to 1, hence the
        // factor span.
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * span * a.SlopeOut + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * span * b.SlopeIn;
    }
}
