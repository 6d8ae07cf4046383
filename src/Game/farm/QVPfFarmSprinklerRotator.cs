namespace Game;

/// <summary>The head of a sprinkler.</summary>
public sealed class QVPfFarmSprinklerRotator : BehaviourProperty
{
    public void StartRotating() { }
    public void StopRotation() { }
}
