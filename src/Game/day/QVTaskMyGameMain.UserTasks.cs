namespace Game;

/// <summary>The chain of goals that leads a new player through the game. Whoever does something reports it here.</summary>
public sealed partial class QVTaskMyGameMain
{
    /// <summary>Counts for the current goal if it is of the type and its targets match.</summary>
    public void UserTask_ProcessComplete(QVTaskType.QVType type, QVEntityTypeContainer param1 = default,
        QVEntityTypeContainer param2 = default, QVStaffType.QVKind param3 = QVStaffType.QVKind.None, int? param4 = null) { }

    public bool TryToProcessCheckoutTask(QVEntityTypeContainer counterType, List<QVMenuType.QVType>? orderedMenus) => false;

    /// <summary>The dish that the current goal wants to be sold: the next customer orders it.</summary>
    public bool TryGetRequiredMenuForCurrentCheckoutTask(out QVMenuType.QVType requiredMenuType)
    {
        requiredMenuType = QVMenuType.QVType.None;
        return false;
    }

    public void AddStoreExpByServing(QVWorkedByType workedBy, int servingCount) { }
}
