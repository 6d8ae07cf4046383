using Engine;

namespace Game;

/// <summary>Hears of each milestone once.</summary>
public sealed class MmpManager : Component
{
    public Action? OnMmpsInit { get; set; }

    public void Init() { }
    public bool IsInit() => false;
    public void SendEvent(string name) { }
}
