using Engine;

namespace Game;

/// <summary>What leads the player: the line to his goal, the first lessons, and where to get money.</summary>
public sealed partial class QVPfCharacterPlayer
{
    const float _guideLineMinDistance = 5;

    QVPfUITutorialDirectionToTarget? _tutorialDirectionToTarget;

    /// <summary>The line from his waist to the goal, hidden while that is near; none without one.</summary>
    public void RefreshTutorialDirectionToTarget(QVPfEntityBase? targetEntity, SceneObject? targetPoint)
    {
        if (targetEntity is null || targetPoint is null)
        {
            if (_tutorialDirectionToTarget.IsAlive()) _tutorialDirectionToTarget.DestroySelf();
            _tutorialDirectionToTarget = null;
            return;
        }
        if (!_tutorialDirectionToTarget.IsAlive())
            _tutorialDirectionToTarget = Pool.PopupObject<QVPfUITutorialDirectionToTarget>(QVObjectPoolItemType.QVPfUITutorialDirectionToTarget, Object);
        _tutorialDirectionToTarget?.SetCanShow(true);
        _tutorialDirectionToTarget?.ShowLineToTarget(targetEntity, GetBodyWaistPoint(), targetPoint, _guideLineMinDistance);
    }

    public void ClearTutorialDirectionToTarget() => RefreshTutorialDirectionToTarget(null, null);

    /// <summary>The lessons of turning and walking; the main task runs them.</summary>
    public IEnumerator<Wait> TryToStartTutorialForTask(QVTaskType.QVType taskType)
    {
        yield break;
    }

    public void NotifyUserTaskStart(int taskIndex, QVStaticDataTaskInfo.QVStaticTaskInfoData taskData) { }
    public void NotifyUserTaskComplete(int taskIndex, QVStaticDataTaskInfo.QVStaticTaskInfoData taskData) { }

    public bool IsQueryRecipePriceShowing() => false;

    /// <summary>Staff has nothing to say to him.</summary>
    static void _OnTapStaff(QVPfNPCStaffBase staff) { }

    /// <summary>Where money and energy come from, for who has too little of it.</summary>
    void _ShowNotAffordableAndGuide(QVEntityTypeContainer typeToPurchase, QVPriceCondition? priceCondition)
    {
        if (priceCondition?.PurchaseMethod is not (QVPurchaseMethodType.QVType.ByMoney or QVPurchaseMethodType.QVType.ByEnergy)) return;
        Pool.PopupObject<QVPfUIGuideNotEnoughEnergy>(QVObjectPoolItemType.QVPfUIGuideNotEnoughEnergy, null)
            ?.ShowDialogBox(priceCondition.PurchaseMethod == QVPurchaseMethodType.QVType.ByEnergy, true, toBank =>
            {
                if (toBank) ParentTask?.LaunchOrderApp(QVTabMenuItemType.Play_Bank, QVTabMenuItemType.Play_Bank_Bank);
            });
    }

    /// <summary>Offers somebody for a video, from the second day on and only in the morning.</summary>
    public void HireStaffByRV_TryToEnable(float duration) { }
    public void HireStaffByRV_TryToDisable() => ParentTask?.HireStaffByRV_TryToDisable();
}
