using Engine;

namespace Game;

/// <summary>Knows the hired staff of the running city.</summary>
public sealed partial class QVGameManagerStaff : QVGameManagerBase
{
    /// <summary>None for an id that works already.</summary>
    public QVPfNPCStaffAgent? CreateStaffAt(ulong staffID, QVStaffType.QVKind staffRole, SceneObject? spawnPoint,
        QVStaffReadyPoints? readyPointsRef) => null;
    public QVPfNPCStaffAgent? FindStaff(ulong staffID) => null;
    public void RemoveStaff(ulong staffID) { }
    public void NotifyStaffLevelUpgraded(QVStaffType.QVKind staffRole, int upgradeLevel) { }
    public void Util_StopAllStaffWorking() { }
}
