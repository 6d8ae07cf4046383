/*
 * Moves a guest up a waiting line one free place at a time and lets him out of it. The line itself
 * records who holds which place. The steps get the line from a Shared value and hand the next
 * point to walk to on through another.
 */
using Engine;

namespace Game;

// Moving up in a line, and the place where one enters the store.

public sealed class QVBTIsFirstInLine(Shared<QVCustomerWaitLine?> currentWaitLine) : CustomerStep
{
    protected override bool Do() => currentWaitLine.Value?.GetOccupyedPointIndex(Object) == 0;
}

/// <summary>One place forward when it is free.</summary>
public sealed class QVBTMoveToNextWaitLine(Shared<QVCustomerWaitLine?> currentWaitLine, Shared<SceneObject?> targetDestination)
    : CustomerStep
{
    protected override bool Do()
    {
        if (currentWaitLine.Value is not { } line || !line.IsAlive()) return false;
        int index = line.GetOccupyedPointIndex(Object);
        // Place 0 is the front: he succeeds at once, and his destination stays as it was.
        if (index == 0) return true;
        int ahead = line.GetEmptyPointInFrontOf(index);
        if (ahead < 0) return false;
        line.ChangeOccupyingPoint(Object, ahead);
        targetDestination.Value = line.GetWaitPointAt(ahead);
        return true;
    }
}

public sealed class QVBTNPCWaitLineUnoccupy(Shared<QVCustomerWaitLine?> currentWaitLine) : CustomerStep
{
    protected override bool Do()
    {
        // Having no line, or one that is gone, also counts as success.
        if (currentWaitLine.Value is { } line && line.IsAlive()) line.UnoccupyPoint(Object);
        return true;
    }
}

public sealed class QVBTSetTargetDestinationOfStoreEntrance(Shared<SceneObject?> storeResult) : CustomerStep
{
    protected override bool Do()
    {
        if (Hub.City_GetStoreRandomInitialEntrancePointForCustomer() is not { } entrance) return false;
        storeResult.Value = entrance;
        return true;
    }
}
