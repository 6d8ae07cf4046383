using Engine;

namespace Game;

/// <summary>Lets an animal stroll about in its pen.</summary>
public sealed class QVSimpleAnimalMovements : Component
{
    public enum QVAnimalState { None = 0, ReadyToWork = 1, Idle = 2, Wander = 3, LookAround = 4 }

    public void StartWorkingInPen(Bounds penBound, float cageFloorY, float delay) { }
    public void ResetWorkingPen(Bounds penBound, float cageFloorY) { }
    public void PauseWorking() { }
    public void ResumeWorking() { }
    public void StopWorking() { }
}
