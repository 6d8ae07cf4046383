using System.Numerics;
using Engine;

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

    /// <summary>Points at the action's button at once; false when it has none now.</summary>
    public bool TryToShowTutorialForActionMenuForExplorer(QVActionMenuType.QVType actionType) =>
        _uiActionMenusModeHandler?.Explore?.ShowTutorialForActionMenu(actionType) == true;

    /// <summary>Whether the box itself touches a wall, however much room there is before the player.</summary>
    public bool _IsBoxTooCloseToWall_ByRealBox(QVPfEntityBase interactableObject)
    {
        if (interactableObject.GetInteractableCollider()?.Bounds is not { } room) return false;
        Physics.OverlapBox(room.Centre, room.HalfSize, Quaternion.Identity, _found);
        return _found.Exists(static found => found.Object.Tag == TagName.TagWall);
    }

    /// <summary>Their names in a row, for a sentence.</summary>
    public static string _Util_CountersToString(IEnumerable<QVPfCounterBase?> counters) =>
        string.Join(", ", counters.OfType<QVPfCounterBase>().Select(static counter => QVLocaleHandler.Instance.NameOfEntityType(counter.EntityType)));
}
