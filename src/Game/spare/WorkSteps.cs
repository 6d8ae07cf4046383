/*
 * Steps that are over in one tick: WorkStep turns the yes or no of Do into Success or Failure, and
 * never answers Running. Some only test, some act on the staff member or the store, and some look
 * for a thing or a place and leave it in a Shared value for a later step. Where the thing to work
 * on is missing the step fails, except that a missing box counts as empty.
 */
using Engine;

namespace Game;

// Steps for characters who work by a tree. The staff of the store decide with their brains.

/// <summary>A test, or something that is over at once.</summary>
public abstract class WorkStep : TreeTask
{
    protected override TaskResult OnTick() => Do() ? TaskResult.Success : TaskResult.Failure;

    protected abstract bool Do();

    /// <summary>
    /// Sets the result only when something was found; otherwise it answers false and the old value
    /// stays. The second comparison is always true and only lets the assignment stand inside the
    /// expression.
    /// </summary>
    protected static bool Store<T>(Shared<T?> result, T? found) where T : class => found is not null && (result.Value = found) is not null;
}

public sealed class QVBTIsStoreOpened : WorkStep
{
    protected override bool Do() => Hub.Util_IsStoreOperationalNow();
}

public sealed class QVBTIsStoreClosingTime : WorkStep
{
    protected override bool Do() => Clock.IsTimeStoreClosed();
}

public sealed class QVBTStaffIsHired : WorkStep
{
    /// <summary>
    /// Without a staff component the answer is null, which counts as not hired.
    /// </summary>
    protected override bool Do() => Object.Get<QVPfNPCStaffBase>()?.IsStaffHired() == true;
}

public sealed class QVBTStaffSetAnim(QVNPCAnimType animTypeToSet) : WorkStep
{
    protected override bool Do()
    {
        if (Object.Get<QVPfNPCStaffBase>() is not { } staff) return false;
        // Success means that the movement was asked for, not that it has ended.
        staff.InvokeAnim(animTypeToSet);
        return true;
    }
}

/// <summary>The end of his work here.</summary>
public sealed class QVBTStaffReturnToPool : WorkStep
{
    protected override bool Do()
    {
        if (Object.Get<QVPfNPCStaffBase>() is not { } staff) return false;
        // Goes by the id, and the step succeeds whether or not anybody was registered under it.
        Hub.Staff.RemoveStaff(staff.NPC_ID);
        return true;
    }
}

public sealed class QVBTStaffFindNearestTrashCan(bool includeOutdoorTrashCan, bool includeIndoorTrashCan,
    Shared<QVPfTrashCanBase?> storeTrashCan) : WorkStep
{
    protected override bool Do() => Store(storeTrashCan,
        Stock.FindNearestTrashCan(Object.Position, includeOutdoorTrashCan, includeIndoorTrashCan));
}

public sealed class QVBTSetTargetDestinationOfTrashCan(Shared<QVPfTrashCanBase?> currentTrashCan, Shared<SceneObject?> storeResult)
    : WorkStep
{
    /// <summary>
    /// The working point comes first and the can itself is the fallback, so a can without such a
    /// point is still a destination.
    /// </summary>
    protected override bool Do() => currentTrashCan.Value is { } can
        && Store(storeResult, can.Occupier_GetStaffPoint(QVStaffPointType.Working) ?? can.Object);
}

public sealed class QVBTSetTargetDestinationOfContainerBox(Shared<QVPfContainerBoxBase?> targetContainerBox,
    Shared<SceneObject?> storeResult) : WorkStep
{
    /// <summary>
    /// The box itself is the destination; no staff point is looked up.
    /// </summary>
    protected override bool Do() => targetContainerBox.Value is { } box && Store(storeResult, box.Object);
}

/// <summary>Where one cleans a chair.</summary>
public sealed class QVBTSetTargetDestinationOfTable(Shared<QVPfTableBase?> currentTable, Shared<int> currentChairIndex,
    Shared<SceneObject?> storeResult) : WorkStep
{
    /// <summary>
    /// Fails without a table, without a chair at that index or without a cleaning point, and then
    /// storeResult keeps its old value.
    /// </summary>
    protected override bool Do() => currentTable.Value?.GetChairAt(currentChairIndex.Value) is { } chair
        && Store(storeResult, chair.GetCleaningPoint());
}

public sealed class QVBTIsContainerBoxEmpty(Shared<QVPfContainerBoxBase?> currentHoldingContainerBox) : WorkStep
{
    /// <summary>
    /// Empty hands count as an empty box, so Success does not prove that he holds one.
    /// </summary>
    protected override bool Do() => currentHoldingContainerBox.Value is not { } box || box.IsBoxEmpty();
}

public sealed class QVBTHasPurchaseRecipe(Shared<List<QVMenuType.QVType>?> purchaseRecipes) : WorkStep
{
    /// <summary>
    /// The pattern fails for a missing list as well as for one without entries.
    /// </summary>
    protected override bool Do() => purchaseRecipes.Value is { Count: > 0 };
}

/// <summary>Everything at the counter begins anew.</summary>
public sealed class QVBTCleanupCashierDesk(QVInteractableType.QVType cashierDeskType) : WorkStep
{
    protected override bool Do()
    {
        // Without a counter of this type there is nothing to clean up, and the step fails.
        if (Stock.Counter_Get(cashierDeskType) is not { } counter) return false;
        counter.Cleanup();
        return true;
    }
}
