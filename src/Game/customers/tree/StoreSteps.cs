using Engine;

namespace Game;

// What a guest does from the street to the end of his payment.

/// <summary>The store is open and not full.</summary>
public sealed class QVBTCustomerCanVisitStore : CustomerStep
{
    protected override bool Do() => Hub.Util_CanCustomerEnterStoreNow();
}

public sealed class QVBTCustomerEnterStore : CustomerStep
{
    protected override bool Do()
    {
        Hub.Customer.NotifyCustomerEnterStore(Customer);
        return true;
    }
}

/// <summary>The open counter with the shortest line, the first of equal ones. None while enough wait, or before the player can order goods.</summary>
public sealed class QVBTCustomerFindTargetCounter : CustomerStep
{
    protected override bool Do()
    {
        if (!Saves.Tutorial.HasShownPhone || !Hub.Util_CanMoreCustomersOrder()) return false;
        QVPfCounterBase? best = null;
        int shortest = int.MaxValue;
        foreach (var counter in Hub.Stock.Counter_GetAll().Values)
            if (counter.IsAlive() && counter.IsFacilityOpened() && counter.WaitLine?.GetCurrentOccuypingPointCount() is { } length && length < shortest)
                (best, shortest) = (counter, length);
        if (best is null) return false;
        Customer.TargetCounter = best;
        return true;
    }
}

/// <summary>Takes the last place in his counter's line.</summary>
public sealed class QVBTNPCCounterOccupy(Shared<QVCustomerWaitLine?> currentWaitLine, Shared<SceneObject?> moveDestination) : CustomerStep
{
    protected override bool Do()
    {
        if (Customer.TargetCounter?.WaitLine is not { } line || line.OccupyTail(Object) is not { } point) return false;
        if (currentWaitLine.Value is { } before && before != line && before.IsAlive()) before.UnoccupyPoint(Object);
        (currentWaitLine.Value, moveDestination.Value) = (line, point);
        return true;
    }
}

/// <summary>One guest at a time: it is his turn as soon as the one before him has gone.</summary>
public sealed class QVBTCustomerRegisterCounter : CustomerStep
{
    protected override bool Do() => Customer.TargetCounter is { } counter && counter.IsAlive()
        && counter.PendingOrder_RegisterCustomer(Customer);
}

/// <summary>Chooses what he wants, or what the player's goal wants him to.</summary>
public sealed class QVBTCustomerBuildOrder : CustomerStep
{
    protected override bool Do()
    {
        var wanted = QVMenuType.QVType.None;
        Customer.TargetCounter?.ParentTask?.TryGetRequiredMenuForCurrentCheckoutTask(out wanted);
        if (Hub.Stock.GetNextCustomerMenuToOrder(wanted) is not { Count: > 0 } order) return false;
        Customer.SetMenuToOrder(order);
        Customer.ShowChatDialogRecipe(order);
        return true;
    }
}

public sealed class QVBTWaitUntilPaid : CustomerStep
{
    protected override TaskResult OnTick() => Do() ? TaskResult.Success : TaskResult.Running;

    protected override bool Do() => Customer.DidPaymentComplete;
}

public sealed class QVBTCustomerUnregisterCounter : CustomerStep
{
    protected override bool Do()
    {
        if (Customer.TargetCounter is { } counter && counter.IsAlive()) counter.PendingOrder_UnregisterCustomer(Customer);
        return true;
    }
}

/// <summary>Complains, but not before the player has learned to order goods.</summary>
public sealed class QVBTCustomerShowTalk(DescriptorElement.QVCustomerTalkType customerTalkType) : CustomerStep
{
    protected override bool Do()
    {
        if (Saves.Tutorial.HasShownPhone) Customer.ShowChatDialogTalk(customerTalkType);
        return true;
    }
}

/// <summary>The store has closed, and he has not paid.</summary>
public sealed class QVBTCustomerShouldGoOutStore : CustomerStep
{
    protected override bool Do() => !Hub.Util_IsStoreOperationalNow() && Customer.ShouldGoOutOnStoreClose();
}

public sealed class QVBTCustomerSetStatus(QVPfNPCCustomer.QVCustomerStatus statusValue,
    Shared<QVPfNPCCustomer.QVCustomerStatus> storeResult) : CustomerStep
{
    protected override bool Do()
    {
        storeResult.Value = statusValue;
        return true;
    }
}

public sealed class QVBTCustomerStatusComparison(Shared<QVPfNPCCustomer.QVCustomerStatus> status1,
    QVPfNPCCustomer.QVCustomerStatus status2) : CustomerStep
{
    protected override bool Do() => status1.Value == status2;
}

public sealed class QVBTCustomerSetAnim(QVNPCAnimType animTypeToSet) : CustomerStep
{
    protected override bool Do()
    {
        Customer.InvokeAnim(animTypeToSet);
        return true;
    }
}

/// <summary>Beside his counter, away from the line.</summary>
public sealed class QVBTSetTargetDestinationOfTargetCounter(Shared<SceneObject?> storeResult, int customerGoOutPointIndex) : CustomerStep
{
    protected override bool Do()
    {
        if (Customer.TargetCounter is not { } counter || !counter.IsAlive()
            || counter.GetCustomerGoOutPoint(customerGoOutPointIndex) is not { } point) return false;
        storeResult.Value = point;
        return true;
    }
}

public sealed class QVBTSetTargetDestinationOfExit(Shared<SceneObject?> storeResult) : CustomerStep
{
    protected override bool Do() => (storeResult.Value = Customer.ExitPoint) is not null;
}

public sealed class QVBTCustomerLeaveStore : CustomerStep
{
    protected override bool Do()
    {
        Hub.Customer.NotifyCustomerLeaveStore(Customer);
        return true;
    }
}

/// <summary>The end: somebody else comes back with his body. Nothing of him may be touched afterwards.</summary>
public sealed class QVBTCustomerReturnToPool : CustomerStep
{
    protected override bool Do()
    {
        Customer.ReturnSelf();
        return true;
    }
}
