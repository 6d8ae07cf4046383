namespace Engine;

/// <summary>How a tween spreads its way over its time.</summary>
public enum Ease { Linear, OutSine, InOutSine, InQuad, OutQuad, InOutQuad, InCubic, OutCubic, InOutCubic, InBack, OutBack, OutBounce }

public static class Easing
{
    const float Overshoot = 1.70158f;

    /// <summary>The part of the way covered after the given part of the time.</summary>
    public static float At(Ease ease, float t) => ease switch
    {
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InBack => t * t * ((Overshoot + 1) * t - Overshoot),
        // The way out is the way in, seen from its end.
        Ease.OutQuad or Ease.OutCubic or Ease.OutBack => 1 - At(ease - 1, 1 - t),
        Ease.InOutQuad or Ease.InOutCubic => t < 0.5f ? At(ease - 2, 2 * t) / 2 : 1 - At(ease - 2, 2 - 2 * t) / 2,
        Ease.OutBounce => Bounce(t),
        _ => t,
    };

    static float Bounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t -= 1.5f / 2.75f) * t + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t -= 2.25f / 2.75f) * t + 0.9375f,
        _ => 7.5625f * (t -= 2.625f / 2.75f) * t + 0.984375f,
    };
}
