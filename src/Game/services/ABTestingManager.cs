using Engine;

namespace Game;

/// <summary>To which sample of players this one belongs.</summary>
public sealed class ABTestingManager : Component
{
    public string GetPlayerSample() => "";
    public bool IsPlayerSample(string name) => false;
    public bool IsPlayerSampleContains(string name) => false;
    public string[] GetABSamples() => [];
    public float GetABPercent() => 0;
}
