/*
 * Hands each step of fishing to the Animator as a number from 0 to 3; without an Animator nothing
 * happens.
 */
using Engine;

namespace Game;

/// <summary>How the rod bends.</summary>
public sealed class QVAnimationVRToolFishingRod : Component
{
    public Animator? _animator;

    public void Anim_Idle() => _Set(0);
    public void Anim_Casting() => _Set(1);
    public void Anim_FishHit() => _Set(2);
    public void Anim_Reeling() => _Set(3);

    void _Set(int value) => _animator?.SetInteger("AnimValue", value);
}
