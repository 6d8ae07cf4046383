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
        // The clips fit the measures of the skeleton, and a larger body takes larger steps.
        float own = speed / PersonSkeleton.Size;
        animator?.SetFloat("Speed", own);
        animator?.SetFloat("Pace", own / PersonClips.StrideAt(own));
    }
}
