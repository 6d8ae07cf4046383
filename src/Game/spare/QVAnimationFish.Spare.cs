/*
 * Starts the fish's idle animation by playing value 0.
 */
namespace Game;

public sealed partial class QVAnimationFish
{
    public void AnimIdle() => _Play(0);
}
