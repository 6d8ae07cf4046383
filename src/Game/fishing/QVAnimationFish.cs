using Engine;

namespace Game;

public sealed class QVAnimationFish : Component
{
    public void AnimIdle() { }
    public void AnimFlopping() { }
    public void AnimStop() { }
}
