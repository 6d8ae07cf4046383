/*
 * Defines the goals and the rules for their targets. RequiredParamsOf is the table, and
 * IsParamRequired tests a mask against it. The two questions overlap: for Task_CheckoutCustomer
 * the second target is listed as required and is also optional, so whoever checks a goal's data
 * has to ask IsParamOptional too.
 */
namespace Game;

/// <summary>The goals that lead a new player through the game, and which targets each of them has.</summary>
public static partial class QVTaskType
{
    public enum QVType
    {
        None = 0, Task_TutorialTaskGoal = 11, Task_TutorialRotate = 21, Task_TutorialMove = 31, Task_Buy_FarmZone = 41, Task_Buy_TableZone = 42,
        Task_Buy_FishingZone = 43, Task_ContainerBox_PickUp = 101, Task_ContainerBox_Open = 111, Task_TrashEmptyContainerBox = 131,
        Task_SetPriceOfMenuInApp = 141, Task_SetPriceOfMenuInStore = 142, Task_CheckoutCustomer = 161, Task_InstallFacility = 171,
        Task_OrderInventory = 181, Task_WaitOrderOrUseEnergy = 191, Task_AcquireLicence = 201, Task_CleanTable = 211, Task_ExpandStore = 221,
        Task_PlaceFarmSource = 301, Task_Feed = 401, Task_Harvest = 411, Task_CollectFarmProduce = 421, Task_Milking = 431, Task_Slaughter = 441,
        Task_Fishing = 451, Task_DigUpWithered = 461, Task_StoreIn = 501, Task_EnterMachine = 601, Task_ProcessProcessingUnit = 701,
        Task_CollectProcessingUnit = 702, Task_ServeCustomer = 1101, Task_UpgradeStoreLevel = 1201, Task_CompleteBusinessDay = 1301,
        Task_HireStaff = 2001, Task_UpgradeStaff = 2101,
    }

    /// <summary>
    /// Single bits, so that one goal can need several targets at once; TargetStaffRole with
    /// TargetInt makes 20.
    /// </summary>
    [Flags]
    public enum QVTaskParamMask { None = 0, TargetEntity1 = 1, TargetEntity2 = 2, TargetStaffRole = 4, TargetInt = 16 }

    /// <summary>
    /// A kind that is not listed needs no target, so a new goal with targets must be entered here
    /// or its data will count as complete without them.
    /// </summary>
    public static QVTaskParamMask RequiredParamsOf(QVType type) => type switch
    {
        QVType.Task_Buy_FarmZone or QVType.Task_Buy_TableZone or QVType.Task_Buy_FishingZone or QVType.Task_ExpandStore or
            QVType.Task_UpgradeStoreLevel or QVType.Task_CompleteBusinessDay => QVTaskParamMask.TargetInt,
        QVType.Task_ContainerBox_PickUp or QVType.Task_SetPriceOfMenuInApp or QVType.Task_SetPriceOfMenuInStore or QVType.Task_InstallFacility or
            QVType.Task_OrderInventory or QVType.Task_WaitOrderOrUseEnergy or QVType.Task_AcquireLicence or QVType.Task_CollectFarmProduce or
            QVType.Task_Slaughter or QVType.Task_Fishing or QVType.Task_EnterMachine or QVType.Task_ServeCustomer => QVTaskParamMask.TargetEntity1,
        QVType.Task_CheckoutCustomer or QVType.Task_PlaceFarmSource or QVType.Task_Feed or QVType.Task_Harvest or QVType.Task_StoreIn or
            QVType.Task_ProcessProcessingUnit or QVType.Task_CollectProcessingUnit => QVTaskParamMask.TargetEntity1 | QVTaskParamMask.TargetEntity2,
        QVType.Task_HireStaff => QVTaskParamMask.TargetStaffRole,
        QVType.Task_UpgradeStaff => QVTaskParamMask.TargetStaffRole | QVTaskParamMask.TargetInt,
        _ => QVTaskParamMask.None,
    };

    /// <summary>Which is sold where it lies, at its board.</summary>
    public static bool BuysLand(QVType type) => type is QVType.Task_Buy_FarmZone or QVType.Task_Buy_TableZone or QVType.Task_Buy_FishingZone;

    /// <summary>
    /// All bits of the mask must be needed. Task_Feed needs 1 and 2, together 3: asking for 1 gives
    /// true, asking for 4 gives false, and so does 5, because only its 1 is found. Zero is refused
    /// first, since a mask without bits would otherwise fit every goal.
    /// </summary>
    public static bool IsParamRequired(QVType type, QVTaskParamMask paramMask) => paramMask != 0 && (RequiredParamsOf(type) & paramMask) == paramMask;

    /// <summary>Any menu may be sold when none is named.</summary>
    public static bool IsParamOptional(QVType type, QVTaskParamMask paramMask) => type == QVType.Task_CheckoutCustomer && paramMask == QVTaskParamMask.TargetEntity2;

    /// <summary>
    /// The actual value goes in first and the target second; swapped, an ordered comparison would
    /// be turned round.
    /// </summary>
    public static bool IsTargetIntSatisfied(int actualValue, int targetValue, QVCompareOperatorType.QVtype compareOperator) =>
        QVCompareOperatorType.Compare(actualValue, targetValue, compareOperator);
}
