namespace Game;

/// <summary>Everything about the people who work in the store.</summary>
public sealed class QVPfUIOrderAppPageStaff : QVPfUIOrderAppPageBase
{
    protected override QVTabMenuItemType _TutorialArrow_GetTabToShow() => AppGoal.Current?.TaskType switch
    {
        QVTaskType.QVType.Task_HireStaff or QVTaskType.QVType.Task_UpgradeStaff => QVTabMenuItemType.Play_Staff_Staff,
        _ => QVTabMenuItemType.None,
    };
}
