using System.Numerics;
using Engine;

namespace Game;

/// <summary>Tells the body how fast its object really goes, so that its feet do not slide.</summary>
sealed class WalkPace : Component
{
    Vector3 last;
    float speed;

    protected override void OnEnable() => (last, speed) = (Object.Position, 0);

    protected override void OnLateFrame()
    {
        if (Time.Delta <= 0) return;
        var way = Object.Position - last;
        last = Object.Position;
        float now = way.Length() / Time.Delta;
        // Nobody runs that fast: it was put elsewhere.
        if (now > 8) return;
        speed += (now - speed) * Maths.Damp(12, Time.Delta);
        var animator = Object.Get<Animator>();
        animator?.SetFloat("Speed", speed);
        animator?.SetFloat("Pace", MathF.Max(speed, 0.4f) / PersonClips.StrideAt(speed));
    }
}
