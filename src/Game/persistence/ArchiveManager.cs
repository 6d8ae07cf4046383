using Engine;

namespace Game;

/// <summary>Owns the player's saved records for the whole run.</summary>
public sealed class ArchiveManager : Component, IGameManager
{
    public ManagerStatus status { get; private set; }

    public ArchiveOption Option { get; } = new();

    public void Initialize()
    {
        if (!Option.Load("abadata_m_opt")) Option.Save();
        status = ManagerStatus.Started;
    }
}
