/*
 * Holds the adjustable waits of staff work and picks the one between two steps of a task.
 * Brain_GetTransitionDelay maps a pair of work states, whose names come in through the static
 * using, to one of the BrainDelay values. The groups after it are plain settings by role, which
 * callers read exactly as they are set. The numbers are defaults that the setters can replace.
 */
using static Game.QVStaffWorkState;

namespace Game;

/// <summary>Pauses of the staff in seconds: acting directions, without which they would look like machines.</summary>
public sealed partial class QVStaticDataStaffInfo
{
    // Between the steps that all work has.
    public float BrainDelay_Default { get; set; }
    /// <summary>
    /// The seven steps from Idle by way of MoveToTarget to FindTask add up to 1.8 seconds with
    /// these defaults.
    /// </summary>
    public float BrainDelay_IdleToReserveTarget { get; set; } = 0.05f;
    public float BrainDelay_ReserveTargetToMoveToTarget { get; set; } = 0.08f;
    /// <summary>
    /// Serves work that needs no walk: this one step replaces the two through MoveToTarget, 0.06 in
    /// place of 0.15 seconds.
    /// </summary>
    public float BrainDelay_ReserveTargetToExecute { get; set; } = 0.06f;
    public float BrainDelay_MoveToTargetToExecute { get; set; } = 0.07f;
    public float BrainDelay_ExecuteToPostExecuteDelay { get; set; } = 0.3f;
    public float BrainDelay_PostExecuteDelayToComplete { get; set; } = 0.5f;
    public float BrainDelay_CompleteToPostCompleteDelay { get; set; } = 0.3f;
    public float BrainDelay_PostCompleteDelayToFindTask { get; set; } = 0.5f;
    /// <summary>How often somebody who waits looks again.</summary>
    public float Brain_RetryWaitPollIntervalSec { get; set; } = 0.5f;
    /// <summary>How often somebody on the way asks whether the work is still there.</summary>
    public float Brain_TaskReevaluateIntervalSec { get; set; } = 2;

    /// <summary>
    /// The order of the pair matters: (Idle, ReserveTarget) gives 0.05, while the reverse is not
    /// listed and gets BrainDelay_Default, which is 0 unless set. A new state or a new path between
    /// states therefore needs its own line here, or it silently takes the default. The maximum with
    /// 0 turns a negative setting into no wait; the role settings below have no such floor.
    /// </summary>
    public float Brain_GetTransitionDelay(QVStaffWorkState from, QVStaffWorkState to) => MathF.Max((from, to) switch
    {
        (Idle, ReserveTarget) => BrainDelay_IdleToReserveTarget,
        (ReserveTarget, MoveToTarget) => BrainDelay_ReserveTargetToMoveToTarget,
        (ReserveTarget, Execute) => BrainDelay_ReserveTargetToExecute,
        (MoveToTarget, Execute) => BrainDelay_MoveToTargetToExecute,
        (Execute, PostExecuteDelay) => BrainDelay_ExecuteToPostExecuteDelay,
        (PostExecuteDelay, Complete) => BrainDelay_PostExecuteDelayToComplete,
        (Complete, PostCompleteDelay) => BrainDelay_CompleteToPostCompleteDelay,
        (PostCompleteDelay, FindTask) => BrainDelay_PostCompleteDelayToFindTask,
        _ => BrainDelay_Default,
    }, 0);

    // Farmer
    public float Farmer_TaskRetryDelaySec { get; set; } = 1;
    /// <summary>
    /// The four watering waits add up to 8 seconds by default, 5 of them animation.
    /// </summary>
    public float Farmer_Water_DelayBeforeEvaluate { get; set; } = 0.5f;
    public float Farmer_Water_DelayBeforeAction { get; set; } = 1.5f;
    public float Farmer_Water_DelayWorkAnimation { get; set; } = 5;
    public float Farmer_Water_DelayAfterAction { get; set; } = 1;
    /// <summary>
    /// Harvesting comes to 7.5 seconds, half a second less than watering because of the shorter
    /// wait at the end.
    /// </summary>
    public float Farmer_Harvest_DelayBeforeEvaluate { get; set; } = 0.5f;
    public float Farmer_Harvest_DelayBeforeAction { get; set; } = 1.5f;
    public float Farmer_Harvest_DelayWorkAnimation { get; set; } = 5;
    public float Farmer_Harvest_DelayAfterAction { get; set; } = 0.5f;
    public float Farmer_Place_DelayBeforeEvaluate { get; set; } = 0.5f;
    /// <summary>
    /// Placing has a wait for the pickup and another for the placing, so it has five values, 6
    /// seconds in all.
    /// </summary>
    public float Farmer_Place_DelayBeforePickup { get; set; } = 1;
    public float Farmer_Place_DelayBeforePlace { get; set; } = 1;
    public float Farmer_Place_DelayWorkAnimation { get; set; } = 2.5f;
    public float Farmer_Place_DelayAfterAction { get; set; } = 1;

    // Ranch keeper
    public float RanchKeeper_TaskRetryDelaySec { get; set; } = 1;
    public float RanchKeeper_Feed_DelayBeforeEvaluate { get; set; } = 0.5f;
    public float RanchKeeper_Feed_DelayBeforeAction { get; set; } = 1;
    /// <summary>
    /// Feeding splits its animation around the commit, 5 seconds before it and 1.2 after, so
    /// changing one moves the commit within the animation.
    /// </summary>
    public float RanchKeeper_Feed_DelayWorkAnimBeforeCommit { get; set; } = 5;
    public float RanchKeeper_Feed_DelayWorkAnimAfterCommit { get; set; } = 1.2f;
    public float RanchKeeper_Feed_DelayAfterAction { get; set; } = 1;
    public float RanchKeeper_Milk_DelayBeforeEvaluate { get; set; } = 0.5f;
    public float RanchKeeper_Milk_DelayBeforeAction { get; set; } = 1;
    /// <summary>
    /// At 10 seconds the longest single wait among these defaults; the four milking values make
    /// 12.5.
    /// </summary>
    public float RanchKeeper_Milk_DelayWorkAnimation { get; set; } = 10;
    public float RanchKeeper_Milk_DelayAfterAction { get; set; } = 1;
    /// <summary>
    /// The same five defaults as for the farmer, but separate settings: changing one role leaves
    /// the other as it was.
    /// </summary>
    public float RanchKeeper_Place_DelayBeforeEvaluate { get; set; } = 0.5f;
    public float RanchKeeper_Place_DelayBeforePickup { get; set; } = 1;
    public float RanchKeeper_Place_DelayBeforePlace { get; set; } = 1;
    public float RanchKeeper_Place_DelayWorkAnimation { get; set; } = 2.5f;
    public float RanchKeeper_Place_DelayAfterAction { get; set; } = 1;

    // Hauler
    public float Hauler_TaskRetryDelaySec { get; set; } = 1;
    public float Hauler_Box_DelayAfterOpenBox { get; set; } = 0.5f;
    public float Hauler_Box_DelayBeforeDropBox { get; set; } = 0.5f;
    public float Hauler_Box_CollectPeriod { get; set; } = 1.5f;
    /// <summary>
    /// Each of the three hauler deliveries has a wait on either side of its commit: 2 seconds
    /// together for the silo, 1.5 for the shelf and 1.5 for an empty box.
    /// </summary>
    public float Hauler_DeliverToSilo_DelayBeforeCommit { get; set; } = 1.5f;
    public float Hauler_DeliverToSilo_DelayAfterCommit { get; set; } = 0.5f;
    public float Hauler_StoreToShelf_DelayBeforeCommit { get; set; } = 1;
    public float Hauler_StoreToShelf_DelayAfterCommit { get; set; } = 0.5f;
    public float Hauler_DisposeEmptyBox_DelayBeforeCommit { get; set; } = 1;
    public float Hauler_DisposeEmptyBox_DelayAfterCommit { get; set; } = 0.5f;

    // Fisher
    public float Fisher_TaskRetryDelaySec { get; set; } = 0.75f;
    public float Fisher_DelayBeforeEvaluate { get; set; } = 0.5f;
    public float Fisher_DelayBeforeCast { get; set; } = 0.5f;
    public float Fisher_DelayCastAnimation { get; set; } = 7.5f;
    /// <summary>
    /// Lower and upper end of a range. Nothing here keeps them in order, so raise the upper one
    /// along with the lower.
    /// </summary>
    public float Fisher_DelayWaitForBite_Min { get; set; } = 1;
    public float Fisher_DelayWaitForBite_Max { get; set; } = 2.5f;
    public float Fisher_DelayAfterFishHit { get; set; } = 0.5f;
    public float Fisher_DelayReelAnimation { get; set; } = 2.5f;
    public float Fisher_DelayAfterAddFishVisual { get; set; } = 0.5f;
    public float Fisher_DelayAfterReel { get; set; } = 1.2f;
    /// <summary>
    /// A chance and not a time, unlike its neighbours; 1 stands for certain.
    /// </summary>
    public float Fisher_CatchSuccessChance { get; set; } = 1;
    public float Fisher_DelayAfterMiss { get; set; } = 0.8f;

    // Cashier
    public float Cashier_DelayAfterCustomerOrderBeforeRequestPayment { get; set; } = 0.75f;
    /// <summary>
    /// The four cashier waits add up to 8.5 seconds, more than half of it before the payment is
    /// finalized.
    /// </summary>
    public float Cashier_DelayBeforeRequestPaymentAction { get; set; } = 0.75f;
    public float Cashier_DelayBeforeAutoTapPaymentMethod { get; set; } = 2.5f;
    public float Cashier_DelayBeforeFinalizePayment { get; set; } = 4.5f;

    // Server
    public float Server_DelayBeforeScanPendingOrder { get; set; } = 1;
    public float Server_DelayBeforeServeAction { get; set; } = 1;
    /// <summary>
    /// With the scan, the serving and the wait afterwards, one round of the server makes 9 seconds.
    /// </summary>
    public float Server_DelayServeAnimation { get; set; } = 5;
    public float Server_DelayAfterServeBeforeNextScan { get; set; } = 2;

    // Chef
    public float Chef_TaskRetryDelaySec { get; set; } = 1;
    /// <summary>
    /// Collecting and enqueuing have separate values with equal defaults, 6.3 seconds for either.
    /// </summary>
    public float Chef_Collect_DelayBeforeEvaluate { get; set; } = 0.4f;
    public float Chef_Collect_DelayBeforeAction { get; set; } = 0.4f;
    public float Chef_Collect_DelayWorkAnimation { get; set; } = 5;
    public float Chef_Collect_DelayAfterAction { get; set; } = 0.5f;
    public float Chef_Enqueue_DelayBeforeEvaluate { get; set; } = 0.4f;
    public float Chef_Enqueue_DelayBeforeAction { get; set; } = 0.4f;
    public float Chef_Enqueue_DelayWorkAnimation { get; set; } = 5;
    public float Chef_Enqueue_DelayAfterAction { get; set; } = 0.5f;

    // Food processing worker
    public float FoodWorker_TaskRetryDelaySec { get; set; } = 1;
    /// <summary>
    /// Starts with the chef's numbers but does not read them, so a change meant for both roles has
    /// to be made twice.
    /// </summary>
    public float FoodWorker_Collect_DelayBeforeEvaluate { get; set; } = 0.4f;
    public float FoodWorker_Collect_DelayBeforeAction { get; set; } = 0.4f;
    public float FoodWorker_Collect_DelayWorkAnimation { get; set; } = 5;
    public float FoodWorker_Collect_DelayAfterAction { get; set; } = 0.5f;
    public float FoodWorker_Enqueue_DelayBeforeEvaluate { get; set; } = 0.4f;
    public float FoodWorker_Enqueue_DelayBeforeAction { get; set; } = 0.4f;
    public float FoodWorker_Enqueue_DelayWorkAnimation { get; set; } = 5;
    public float FoodWorker_Enqueue_DelayAfterAction { get; set; } = 0.5f;

    // Cleaner
    public float Cleaner_DelayBeforeStartCleaning { get; set; } = 3;
    public float Cleaner_DelayBeforeThrowTrash { get; set; } = 1;
}
