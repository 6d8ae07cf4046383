using System.Numerics;

namespace Engine;

/// <summary>
/// The light of the world. The game sets the sun, the ambient colour and the sky's exposure, and how far the evening
/// has come; the colours of sky, fog, lamps and windows follow that one number.
/// </summary>
public static class Daylight
{
    /// <summary>One moment of the evening in linear light.</summary>
    public readonly record struct Look(Vector3 Sun, Vector3 SkyLight, Vector3 GroundLight, Vector3 Zenith, Vector3 Horizon, float Lamps)
    {
        public static Look Blend(Look a, Look b, float t) => new(Vector3.Lerp(a.Sun, b.Sun, t), Vector3.Lerp(a.SkyLight, b.SkyLight, t),
            Vector3.Lerp(a.GroundLight, b.GroundLight, t), Vector3.Lerp(a.Zenith, b.Zenith, t), Vector3.Lerp(a.Horizon, b.Horizon, t), float.Lerp(a.Lamps, b.Lamps, t));
    }

    static readonly (float Evening, Look Look)[] looks =
    [
        (0.00f, new(new(2.05f, 1.75f, 1.28f), new(0.62f, 0.74f, 0.95f), new(1.42f, 1.08f, 0.76f), new(0.10f, 0.40f, 1.15f), new(0.62f, 0.92f, 1.16f), 0.0f)),
        (0.35f, new(new(2.45f, 1.60f, 0.82f), new(0.64f, 0.66f, 0.84f), new(1.24f, 0.88f, 0.60f), new(0.11f, 0.42f, 1.04f), new(0.98f, 0.94f, 0.74f), 0.05f)),
        (0.65f, new(new(2.60f, 1.05f, 0.42f), new(0.74f, 0.54f, 0.68f), new(0.56f, 0.34f, 0.30f), new(0.20f, 0.22f, 0.60f), new(1.35f, 0.62f, 0.34f), 0.6f)),
        (0.82f, new(new(1.10f, 0.42f, 0.32f), new(0.56f, 0.40f, 0.66f), new(0.36f, 0.22f, 0.28f), new(0.11f, 0.12f, 0.42f), new(0.95f, 0.40f, 0.38f), 1.0f)),
        (0.92f, new(new(0.00f, 0.00f, 0.00f), new(0.36f, 0.30f, 0.60f), new(0.20f, 0.15f, 0.24f), new(0.05f, 0.07f, 0.28f), new(0.46f, 0.24f, 0.38f), 1.0f)),
        (1.00f, new(new(0.20f, 0.24f, 0.44f), new(0.24f, 0.25f, 0.52f), new(0.12f, 0.11f, 0.20f), new(0.025f, 0.04f, 0.17f), new(0.16f, 0.14f, 0.34f), 1.0f)),
    ];

    /// <summary>From the world towards the sun.</summary>
    public static Vector3 SunDirection { get; private set; }

    /// <summary>From where the light comes: the sun sinks in the evening, and when it is gone the moon takes its place.</summary>
    public static Vector3 LightDirection
    {
        get
        {
            const float Moonrise = 0.92f, Lowest = 0.2f;
            if (Evening >= Moonrise) return Maths.Normalised(SunDirection * new Vector3(-1, 1, 1) + new Vector3(0, 0.4f, 0));
            float part = Evening / Moonrise;
            return Maths.Normalised(SunDirection with { Y = float.Lerp(SunDirection.Y, MathF.Min(SunDirection.Y, Lowest), part * part * (3 - 2 * part)) });
        }
    }

    /// <summary>1 by day.</summary>
    public static float SunStrength { get; set; }
    public static Colour Ambient { get; set; }
    public static float SkyExposure { get; set; }
    /// <summary>0 by day, 1 when it is dark.</summary>
    public static float Evening { get; set; }

    static Daylight()
    {
        Reset();
        Run.OnEnd(Reset);
    }

    static void Reset()
    {
        SetSun(new(50, -30, 0));
        (SunStrength, Ambient, SkyExposure, Evening) = (1, new(0.74f, 0.74f, 0.74f), 1, 0);
    }

    /// <summary>The sun shines along the forward axis of these angles.</summary>
    public static void SetSun(Vector3 euler) => SunDirection = -Vector3.Transform(Vector3.UnitZ, Maths.Euler(euler));

    public static Look Now
    {
        get
        {
            int next = 1;
            while (next < looks.Length - 1 && looks[next].Evening < Evening) next++;
            var (a, b) = (looks[next - 1], looks[next]);
            return Look.Blend(a.Look, b.Look, Math.Clamp((Evening - a.Evening) / (b.Evening - a.Evening), 0, 1));
        }
    }
}
