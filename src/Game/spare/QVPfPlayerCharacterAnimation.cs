using Engine;

namespace Game;

/// <summary>A player who is seen, and who fights.</summary>
public sealed class QVPfPlayerCharacterAnimation : Component
{
    public Animator? _animator;

    public void AnimAttack() => _animator?.SetTrigger("TriggerAttack");
    public void AnimDead() => _animator?.SetTrigger("TriggerDie");
    public void AnimGetHit() { }
}
