namespace Game;

/// <summary>Shows how far a sprinkler reaches.</summary>
public sealed class QVPfFarmSprinklerRadiusPreview : BehaviourProperty
{
    public void ShowPreview(bool bShow) { }
    public void SetRange(float range) { }
    public void Cleanup() { }
}
