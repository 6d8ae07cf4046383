using Engine;
using static Game.QVNPCAnimType;
using static Game.QVPfNPCCustomer;

namespace Game;

/// <summary>
/// What a guest does from the street to the street: he visits the store, gets his food and goes home. Read it like the
/// story it is. What he takes on his way (a place, a chair) he gives back, whichever branch he leaves by.
/// </summary>
static class CustomerTree
{
    // Seconds.
    const float Again = 0.3f, NextTry = 1, Joy = 1, StandingUp = 1, Sight = 9;
    const int TriesForCounter = 60;
    // Metres a second beside the table, where there is no ground to find a way on.
    const float StepToChair = 1.2f;

    public static TreeTask For(QVPfNPCCustomer guest)
    {
        var goal = new Shared<SceneObject?>(() => guest.TargetDestination, point => guest.TargetDestination = point);
        var line = new Shared<QVCustomerWaitLine?>(() => guest.CurrentWaitLine, taken => guest.CurrentWaitLine = taken);
        var table = new Shared<QVPfTableBase?>(() => guest.CurrentTableToEat, taken => guest.CurrentTableToEat = taken);
        var chair = new Shared<int>(() => guest.CurrentTableChairIndex, index => guest.CurrentTableChairIndex = index);
        var tray = new Shared<QVPfMenuServeTableTray?>();
        var status = new Shared<QVCustomerStatus>(() => guest.CurrentStatus, now => guest.CurrentStatus = now);

        return new Selector(
            // Passers-by may have seen something on their way.
            new Sequence(Is(QVCustomerStatus.GoExit),
                new AlwaysSucceed(new Sequence(GoNear(), Act(Customer_WaitMenu_Idle3), new Delay(Sight))), GoHome()),
            // He had paid before the game was closed.
            new Sequence(Is(QVCustomerStatus.WaitingMenu), new AlwaysSucceed(GetFood()), GoHome()),
            new Sequence(Visit(), new AlwaysSucceed(GetFood()), GoHome()),
            new Sequence(new AlwaysSucceed(StepOutOfLine()), GoHome()));

        TreeTask Go() => new QVBTMoveToTransform(goal);
        TreeTask GoNear() => new QVBTMoveToTransform(goal, isForAnybody: true);
        TreeTask Is(QVCustomerStatus wanted) => new QVBTCustomerStatusComparison(status, wanted);
        TreeTask Now(QVCustomerStatus next) => new QVBTCustomerSetStatus(next, status);
        TreeTask Act(QVNPCAnimType movement) => new QVBTCustomerSetAnim(movement);

        TreeTask Visit() => new Sequence(
            new QVBTCustomerCanVisitStore(), new QVBTSetTargetDestinationOfStoreEntrance(goal), GoNear(),
            new QVBTCustomerCanVisitStore(), new QVBTCustomerEnterStore(), Now(QVCustomerStatus.MovingInStore),
            // Who has not paid at closing time goes.
            new Guard(new Inverter(new QVBTCustomerShouldGoOutStore()), new Sequence(Queue(), Pay())));

        TreeTask Queue() => new Sequence(
            OrSay(DescriptorElement.QVCustomerTalkType.NoAvailableCounter_Random, new Retry(OrLookAbout(new Sequence(
                new QVBTCustomerFindTargetCounter(), new QVBTNPCCounterOccupy(line, goal))), NextTry, TriesForCounter)),
            Now(QVCustomerStatus.WaitCounter), Go(),
            new Retry(new Selector(new QVBTIsFirstInLine(line),
                new Sequence(new QVBTMoveToNextWaitLine(line, goal), Go(), new QVBTIsFirstInLine(line))), Again));

        // His order stands in the moment in which the counter takes him: nobody is asked to pay for nothing.
        TreeTask Pay() => new Sequence(
            new Retry(new QVBTCustomerRegisterCounter(), Again),
            OrSay(DescriptorElement.QVCustomerTalkType.NoIngredient_Random, new QVBTCustomerBuildOrder()),
            Now(QVCustomerStatus.Checkingout), new QVBTWaitUntilPaid(), new Delay(Joy),
            new QVBTCustomerUnregisterCounter(), new QVBTNPCWaitLineUnoccupy(line));

        TreeTask GetFood() => new Sequence(
            Now(QVCustomerStatus.WaitingMenu), new QVBTCustomerRegisterInWaitingMenu(true),
            new QVBTSetTargetDestinationOfStoreMenuWait(goal), Go(), new QVBTCustomerCheckMenuPrepared(),
            new Retry(new QVBTCustomerOccupyMenuServeTable(goal), Again), Go(), new QVBTCustomerTryToPickupMenu(),
            new QVBTCustomerUnoccupyMenuServeTable(), new QVBTCustomerRegisterInWaitingMenu(false), new QVBTCustomerDoAfterGetMenu(),
            Is(QVCustomerStatus.EatInTable), Eat());

        TreeTask Eat() => new Selector(
            new Sequence(
                new QVBTCustomerOccupyEmptyTable(table, chair, goal), Go(),
                new QVBTSetTargetDestinationOfTableChair(table, chair, goal, isSittingPoint: true),
                new QVBTMoveByTransform(goal, StepToChair), new QVBTLookAtTheTable(table), Act(Customer_IdleSitDown),
                new QVBTCustomerPutTrayOnTable(table, chair, tray), new QVBTCustomerEatFoodOnTable(tray),
                Act(Customer_StandUp), new Delay(StandingUp),
                new QVBTCustomerUnoccupyFromTable(table, chair, goal), new QVBTMoveByTransform(goal, StepToChair)),
            new Sequence(new QVBTCustomerForceChangeToGo(), Now(QVCustomerStatus.GoExit)));

        // Past the others, who stay where they are.
        TreeTask StepOutOfLine() => new Sequence(
            new QVBTCustomerUnregisterCounter(), new QVBTNPCWaitLineUnoccupy(line),
            new QVBTSetTargetDestinationOfTargetCounter(goal, customerGoOutPointIndex: 0), Go());

        TreeTask GoHome() => new Sequence(
            new QVBTCustomerLeaveStore(), new QVBTSetTargetDestinationOfExit(goal), Go(), new QVBTCustomerReturnToPool());
    }

    /// <summary>Says so when it does not come off; it has failed all the same.</summary>
    static TreeTask OrSay(DescriptorElement.QVCustomerTalkType line, TreeTask task) =>
        new Selector(task, new Inverter(new QVBTCustomerShowTalk(line)));

    static TreeTask OrLookAbout(TreeTask task) => new Selector(task, new Inverter(new QVBTCustomerSetAnim(Customer_WaitMenu_Idle3)));
}
