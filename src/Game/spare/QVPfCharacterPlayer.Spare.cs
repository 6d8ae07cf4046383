namespace Game;

/// <summary>What the player could do, but nobody asks of him.</summary>
public sealed partial class QVPfCharacterPlayer
{
    /// <summary>Looks where an empty box goes, while that is his goal.</summary>
    public void _TryToShowCameraAtTrashCan()
    {
        if (Design.TaskInfo.TaskOf(Saves.PlayerTask.GetCurrentWorkingTaskIndex())?.TaskType == QVTaskType.QVType.Task_TrashEmptyContainerBox
            && Stock.FindNearestTrashCan(GetPosition(), includeForPlayer: true, includeForCustomer: false) is { } can)
            TryToShowCameraAtTarget(can.Occupier_GetStaffPoint(QVStaffPointType.Working), 0);
    }

    /// <summary>He wants to hire somebody and lacks energy.</summary>
    public void _HandleNotEnoughEnergy() => QVPfUIGuideNotEnoughEnergy.ShowWayToBank(isEnergy: true, _GoToBank,
        QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.MessageNoEnergyReasonHire));

    public void NotifyPaymentComplement() => _TransitCheckoutStatusTo(QVPlayerCheckoutStatus.Checkout_WaitCustomer);

    public bool IsQueryRecipePriceShowing() => false;
}
