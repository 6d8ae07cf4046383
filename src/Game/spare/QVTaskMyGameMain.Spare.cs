/*
 * Clears the guide on request, provided it is showing and the current goal matches both the task
 * and the first target entity type; also forwards customer car counts for the current city to the
 * saved daily report.
 */
namespace Game;

public sealed partial class QVTaskMyGameMain
{
    public void TryToRemoveIndicatorForTask(QVTaskType.QVType targetTask, QVEntityTypeContainer type)
    {
        if (_uiTargetIndicator is not null && _CurrentGoal is { } goal && goal.TaskType == targetTask && goal.TargetEntityType1 == type)
            _ClearGuide();
    }

    public void DailyReport_AddCustomerCarCount(bool updateArchive) => Saves.DailyReport.AddCustomerCarCount(Saves.GlobalItems.CurrentCity, updateArchive);

    public void OnApp_MoveToMainTab(QVTabMenuItemType mainTabType, QVTabMenuItemType subTabType) { }
}
