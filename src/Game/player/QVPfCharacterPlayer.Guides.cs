using Engine;

namespace Game;

/// <summary>What leads the player: the line to his goal, and where to get money.</summary>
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
        // Who is there already needs no line.
        _tutorialDirectionToTarget?.SetCanShow(!IsOccupyingSomething() && _playerInteractables.CurrentAimingTarget != targetEntity);
        _tutorialDirectionToTarget?.ShowLineToTarget(targetEntity, GetBodyWaistPoint(), targetPoint, _guideLineMinDistance);
    }

    public void ClearTutorialDirectionToTarget() => RefreshTutorialDirectionToTarget(null, null);

    public void NotifyUserTaskStart(int taskIndex, QVStaticDataTaskInfo.QVStaticTaskInfoData taskData) { }

    public void NotifyUserTaskComplete(int taskIndex, QVStaticDataTaskInfo.QVStaticTaskInfoData taskData)
    {
        ClearPendingTutorialForExplorerActionMenu();
        if (taskData.TaskType == QVTaskType.QVType.Task_CheckoutCustomer && taskData.ShowUITutorialHand) _TryToShowTutorialForExitCounter();
    }

    /// <summary>Staff has nothing to say to him.</summary>
    static void _OnTapStaff(QVPfNPCStaffBase staff) { }

    /// <summary>Where money and energy come from, for who has too little of it.</summary>
    void _ShowNotAffordableAndGuide(QVEntityTypeContainer typeToPurchase, QVPriceCondition? priceCondition)
    {
        if (priceCondition?.PurchaseMethod is not (QVPurchaseMethodType.QVType.ByMoney or QVPurchaseMethodType.QVType.ByEnergy)) return;
        QVPfUIGuideNotEnoughEnergy.ShowWayToBank(priceCondition.PurchaseMethod == QVPurchaseMethodType.QVType.ByEnergy, _GoToBank);
    }

    void _GoToBank() => ParentTask?.LaunchOrderApp(QVTabMenuItemType.Play_Bank, QVTabMenuItemType.Play_Bank_Bank);

    /// <summary>Offers somebody for a postcard, from the second day on and only in the morning.</summary>
    public void HireStaffByRV_TryToEnable(float duration)
    {
        var now = Clock.GetCurrentGameTime();
        if (ParentTask is null || now.Day < Define.RV_MinDayToShowHireStaffByRV || now.ElapsedSecond >= 3600 * Define.RV_MaxTimeToShowHireStaffByRV) return;
        if (Saves.Staff.CandidateTypeToPurchase() is var kind && kind == 0) return;
        ParentTask.HireStaffByRV_SetStaffRole(kind);
        ParentTask.HireStaffByRV_TryToEnable(duration);
        // Who works somewhere sees it when he leaves.
        if (!IsOccupyingSomething()) ParentTask.HireStaffByRV_TryToShow(true);
    }

    public void HireStaffByRV_TryToDisable() => ParentTask?.HireStaffByRV_TryToDisable();
}
