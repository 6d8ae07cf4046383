namespace Engine;

/// <summary>How a tween spreads its way over its time.</summary>
public enum Ease
{
    Linear, InSine, OutSine, InOutSine, InQuad, OutQuad, InOutQuad, InCubic, OutCubic, InOutCubic, InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint, InExpo, OutExpo, InOutExpo, InCirc, OutCirc, InOutCirc, InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic, InBounce, OutBounce, InOutBounce,
}

public static class Easing
{
    const float Overshoot = 1.70158f;

    /// <summary>The part of the way covered after the given part of the time.</summary>
    public static float At(Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        Ease.InBack => t * t * ((Overshoot + 1) * t - Overshoot),
        Ease.InExpo => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
        Ease.InCirc => 1 - MathF.Sqrt(MathF.Max(1 - t * t, 0)),
        Ease.InElastic => t is <= 0 or >= 1 ? Math.Clamp(t, 0, 1) : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1 - 0.075f) * MathF.Tau / 0.3f),
        Ease.OutBounce => Bounce(t),
        Ease.InQuad or Ease.InCubic or Ease.InQuart or Ease.InQuint => Power(t, (ease - Ease.InQuad) / 3 + 2),
        Ease.InBounce => 1 - Bounce(1 - t),
        Ease.InOutQuad or Ease.InOutCubic or Ease.InOutQuart or Ease.InOutQuint or Ease.InOutExpo or Ease.InOutCirc or Ease.InOutBack
            or Ease.InOutElastic or Ease.InOutBounce => t < 0.5f ? At(ease - 2, 2 * t) / 2 : 1 - At(ease - 2, 2 - 2 * t) / 2,
        // What is left are the ways out: the way in, seen from its end.
        _ => 1 - At(ease - 1, 1 - t),
    };

    static float Power(float t, int power)
    {
        float result = t;
        for (int i = 1; i < power; i++) result *= t;
        return result;
    }

    static float Bounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t -= 1.5f / 2.75f) * t + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t -= 2.25f / 2.75f) * t + 0.9375f,
        _ => 7.5625f * (t -= 2.625f / 2.75f) * t + 0.984375f,
    };
}
