namespace Game;

/// <summary>Shows the way to the current goal.</summary>
public sealed partial class QVTaskMyGameMain
{
    public void TryToShowCurrentTaskGuide(int currentTaskIndex, bool ignoreCameraAutoRotate) { }
    public void TryToShowTargetIndicator(bool bShow) { }
    public void TryToRemoveIndicatorForTask(QVTaskType.QVType targetTask, QVEntityTypeContainer type) { }
    public void NotifyInteractableObjectPickedUp(QVPfEntityBase? obj) { }
    public void NotifyInteractableObjectDropped(QVPfEntityBase? obj) { }
    public void TryToShowTutorialForOrderAppButton(QVEntityTypeContainer itemToOrder, bool isByTask) { }

    /// <summary>Something has changed in the city that the current goal may be about.</summary>
    void _RefreshGuide()
    {
        if (!Saves.PlayerTask.IsAllTaskCleared()) TryToShowCurrentTaskGuide(Saves.PlayerTask.GetCurrentWorkingTaskIndex(), true);
    }
}
