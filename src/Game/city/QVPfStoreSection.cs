using Engine;

namespace Game;

/// <summary>The store at one of its sizes.</summary>
public sealed class QVPfStoreSection : Component
{
    public QVStaffReadyPoints? ReadyPoint => null;
    public void ShowSection(bool show) { }
    public List<QVPfInstallableArea> GetAllInstallableAreas() => [];
}
