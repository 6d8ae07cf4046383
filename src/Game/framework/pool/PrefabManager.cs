using Engine;

namespace Game;

/// <summary>Has its place in the order of starting; the templates register themselves.</summary>
public sealed class PrefabManager : Component, IGameManager
{
    public ManagerStatus status { get; private set; }

    public void Initialize() => status = ManagerStatus.Started;
}
