using System.Numerics;
using Engine;

namespace Game;

/// <summary>A knife that runs along a line over the pizza.</summary>
public sealed class QVPfVisualEffectPizzaKnife : KitchenEffect
{
    public void StartVisualEffect(Vector3 from, Vector3 to, float duration)
    {
        if (Maths.Normalised(from - to) is var back && back != Vector3.Zero) Rotation = Maths.LookRotation(back);
        Begin(Over(duration, part => Position = Vector3.Lerp(from, to, part)));
    }
}
