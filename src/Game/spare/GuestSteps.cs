using Engine;

namespace Game;

// Steps for other ways through the store than the one that guests take today.

public sealed class QVBTCustomerIsOrderTypeForHere : CustomerStep
{
    protected override bool Do() => Customer.GetCurrentOrderType() == DescriptorElement.QVCustomerOrderType.ForHere;
}

/// <summary>Any guest passes the store.</summary>
public sealed class QVBTCustomerIsStoreInWay : CustomerStep
{
    protected override bool Do() => Customer.IsAlive();
}

/// <summary>Remembers the line at the till that he has chosen.</summary>
public sealed class QVBTSetWaitLineOfTargetCounter(Shared<QVCustomerWaitLine?> storeResult) : CustomerStep
{
    protected override bool Do()
    {
        if (Customer.TargetCounter is not { WaitLine: { } line } counter || !QVInteractableType.IsTypeCounter(counter.EntityType.InteractableType)) return false;
        storeResult.Value = line;
        return true;
    }
}

/// <summary>Another place at the pickup table, for who has one in mind already.</summary>
public sealed class QVBTSetTargetDestinationOfMenuServeTable(QVInteractableType.QVType targetMenuServeTable,
    Shared<SceneObject?> targetDestination) : CustomerStep
{
    protected override bool Do()
    {
        if (targetDestination.Value is null || Hub.Stock.MenuServeTable_Get(targetMenuServeTable) is not { } table) return false;
        targetDestination.Value = table.WaitPoint_PeekRandomPoint();
        return true;
    }
}
