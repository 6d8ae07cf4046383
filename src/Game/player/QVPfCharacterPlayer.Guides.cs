using Engine;

namespace Game;

/// <summary>What leads the player: the line to his goal, the first lessons, and where to get money.</summary>
public sealed partial class QVPfCharacterPlayer
{
    public void RefreshTutorialDirectionToTarget(QVPfEntityBase? targetEntity, SceneObject? targetPoint) { }
    public void ClearTutorialDirectionToTarget() => RefreshTutorialDirectionToTarget(null, null);

    /// <summary>The lessons of turning and walking; the main task runs them.</summary>
    public IEnumerator<Wait> TryToStartTutorialForTask(QVTaskType.QVType taskType)
    {
        yield break;
    }

    public void NotifyUserTaskStart(int taskIndex, QVStaticDataTaskInfo.QVStaticTaskInfoData taskData) { }
    public void NotifyUserTaskComplete(int taskIndex, QVStaticDataTaskInfo.QVStaticTaskInfoData taskData) { }

    public bool IsQueryRecipePriceShowing() => false;

    void _ShowNotAffordableAndGuide(QVEntityTypeContainer typeToPurchase, QVPriceCondition? priceCondition) { }

    /// <summary>Offers somebody for a video, from the second day on and only in the morning.</summary>
    public void HireStaffByRV_TryToEnable(float duration) { }
    public void HireStaffByRV_TryToDisable() => ParentTask?.HireStaffByRV_TryToDisable();
}
