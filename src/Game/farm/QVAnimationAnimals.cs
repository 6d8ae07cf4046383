using Engine;

namespace Game;

/// <summary>Plays an animal's walk, and now and then something that it does for itself.</summary>
public sealed class QVAnimationAnimals : Component
{
    public void UpdateLocomotionSpeed(float flatSpeed, bool isWorking, bool isPaused, float deltaTime) { }
    public void NotifyEnterIdle(bool tryVariantImmediately) { }
    public void NotifyPause() { }
    public void NotifyResume() { }
    public void Cleanup() { }
}
