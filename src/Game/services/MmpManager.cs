using Engine;

namespace Game;

/// <summary>Puts each milestone into the play record once.</summary>
public sealed class MmpManager : Component
{
    public void SendEvent(string name) => Object.Get<VTManager>()!.analyticsManager!.AddCustomEvent(name, 1);
}
