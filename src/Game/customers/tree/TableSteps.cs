/*
 * Carries a guest through his meal, from claiming a chair to giving it back. The steps pass the
 * table, chair index, tray and walking destination to each other in Shared values. Claiming a
 * chair fills in the table and index that the later steps read, and getting up sets the index to
 * -1, which means no chair. Looking at the table and eating last several ticks, on times set in
 * OnStart.
 */
using System.Numerics;
using Engine;
using static Game.QVNPCAnimType;

namespace Game;

// What a guest does at the dining table.

public sealed class QVBTCustomerOccupyEmptyTable(Shared<QVPfTableBase?> occupyingTable, Shared<int> occupyingTableChairIndex,
    Shared<SceneObject?> targetDestination) : CustomerStep
{
    protected override bool Do()
    {
        if (!Hub.Stock.TryOccupyTableByCustomer(Customer, out var table, out int chair)) return false;
        (occupyingTable.Value, occupyingTableChairIndex.Value) = (table, chair);
        // A successful claim is taken to have filled in the table, hence no null check. He is sent
        // beside the chair first, not onto it.
        targetDestination.Value = table!.GetCustomerEnteringTablePoint(chair);
        return true;
    }
}

public sealed class QVBTSetTargetDestinationOfTableChair(Shared<QVPfTableBase?> currentTable, Shared<int> currentChairIndex,
    Shared<SceneObject?> storeResult, bool isSittingPoint) : CustomerStep
{
    protected override bool Do()
    {
        if (currentTable.Value is not { } table || !table.IsAlive() || table.GetChairAt(currentChairIndex.Value) is null) return false;
        storeResult.Value = isSittingPoint
            ? table.GetCustomerSittingPoint(currentChairIndex.Value) : table.GetCustomerEnteringTablePoint(currentChairIndex.Value);
        return true;
    }
}

public sealed class QVBTLookAtTheTable(Shared<QVPfTableBase?> currentTable) : TreeTask
{
    const float LookAtDuration = 0.2f;

    Quaternion _from, _to;
    double _since;

    protected override void OnStart()
    {
        (_from, _to, _since) = (Object.Rotation, Object.Rotation, Seconds);
        if (currentTable.Value is not { } table || !table.IsAlive()) return;
        // Height is dropped so that he turns only about the upright axis and does not tilt towards
        // the table.
        var way = (table.Position - Object.Position) with { Y = 0 };
        // Standing exactly over the table's position gives no direction, so _to stays his present
        // rotation.
        if (way != Vector3.Zero) _to = Maths.LookRotation(way);
    }

    protected override TaskResult OnTick()
    {
        if (!currentTable.Value.IsAlive()) return TaskResult.Failure;
        float part = (float)(Seconds - _since) / LookAtDuration;
        // A late tick can bring part above 1; the limit makes him end exactly at _to.
        Object.Rotation = Maths.Blend(_from, _to, MathF.Min(part, 1));
        return part < 1 ? TaskResult.Running : TaskResult.Success;
    }
}

public sealed class QVBTCustomerPutTrayOnTable(Shared<QVPfTableBase?> currentTable, Shared<int> currentChairIndex,
    Shared<QVPfMenuServeTableTray?> trayOnTable) : CustomerStep
{
    protected override bool Do()
    {
        if (currentTable.Value is not { } table || !table.IsAlive() || currentChairIndex.Value < 0) return false;
        Customer.InvokeAnim(Customer_Upper_None);
        trayOnTable.Value = Customer.PopupCustomerTray(Object);
        // The tip is saved with the tray only when the table accepts it; the step succeeds either
        // way.
        if (table.PushTrayOn(trayOnTable.Value, currentChairIndex.Value)) table.SaveTrashOf(trayOnTable.Value!, currentChairIndex.Value, Customer.TipOnTable);
        return true;
    }
}

/// <summary>Eats and drinks what he has, one thing after the other, as long as he has time.</summary>
public sealed class QVBTCustomerEatFoodOnTable(Shared<QVPfMenuServeTableTray?> trayOnTable) : CustomerStep
{
    // Seconds: he sits down, and then goes on to the next dish or drink.
    const float InitialDelayForEating = 1, EatingAnimPeriod = 7;
    // The food gets less in so many steps.
    const int Helpings = 4;

    double _end, _nextAnim;
    /// <summary>
    /// _helpingsLeft only falls, from 4 to 1; _next counts the dishes taken so far.
    /// </summary>
    int _helpingsLeft, _next;
    QVMenuType.QVType _inHand;

    protected override void OnStart()
    {
        (_end, _nextAnim) = (Seconds + Customer.EatingDurationAtTable, Seconds + InitialDelayForEating);
        (_next, _helpingsLeft, _inHand) = (0, Helpings, QVMenuType.QVType.None);
    }

    protected override TaskResult OnTick()
    {
        bool isLess = false;
        if (Seconds >= _nextAnim)
        {
            // The first dish comes 1 second after the start, the others about 7 seconds apart: a
            // meal of 20 seconds has them near 1, 8 and 15.
            _nextAnim = Seconds + EatingAnimPeriod;
            if (Customer.GetMenuToOrder() is { Count: > 0 } order)
            {
                // The remainder starts the order again when time is left: two dishes go 0, 1, 0,
                // 1.
                var dish = order[_next++ % order.Count];
                Customer.Consume(dish);
                (_inHand, isLess) = (PersonTools.IsHeldWhole(dish) ? dish : QVMenuType.QVType.None, true);
            }
        }
        // The time left in quarters, rounded up. With 20 seconds to eat, 6 seconds in gives 14 /
        // 20 * 4 = 2.8, so 3 helpings.
        int left = (int)Math.Ceiling((_end - Seconds) / Customer.EatingDurationAtTable * Helpings);
        // Acts once per lost helping. Zero is left out, so the last quarter stays on the tray
        // until the step ends.
        if (left is > 0 and < Helpings && left < _helpingsLeft) (_helpingsLeft, isLess) = (left, true);
        if (isLess && trayOnTable.Value is { } tray && tray.IsAlive()) tray.ShowEaten((float)_helpingsLeft / Helpings, _inHand);
        return Do() ? TaskResult.Success : TaskResult.Running;
    }

    protected override bool Do() => Seconds > _end;

    protected override void OnEnd() => Customer.InvokeAnim(Customer_Upper_None);
}

/// <summary>Gets up from his chair; what he leaves on it holds his tip.</summary>
public sealed class QVBTCustomerUnoccupyFromTable(Shared<QVPfTableBase?> occupyingTable, Shared<int> occupyingTableChairIndex,
    Shared<SceneObject?> targetDestination) : CustomerStep
{
    protected override bool Do()
    {
        // Without a table or chair there is nothing to give back, and he may go on. A second run
        // ends here too, as the first has set the index to -1.
        if (occupyingTable.Value is not { } table || !table.IsAlive()
            || occupyingTableChairIndex.Value is not (>= 0 and var chair)) return true;
        targetDestination.Value = table.GetCustomerEnteringTablePoint(chair);
        Hub.Stock.UnoccupyCustomerFromTable(table, chair, Customer);
        table.ChangeTrayToTrash(chair, Customer.TipOnTable, true);
        Customer.BodyPointManager?.Cleanup();
        // The chair belongs to whoever comes next.
        occupyingTableChairIndex.Value = -1;
        return true;
    }
}
