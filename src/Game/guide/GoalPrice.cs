using static Game.QVTaskType.QVType;
using Goal = Game.QVStaticDataTaskInfo.QVStaticTaskInfoData;

namespace Game;

/// <summary>What a goal costs. Who has to save for it is led to other work meanwhile.</summary>
static class GoalPrice
{
    public static bool IsTooDear(Goal goal) => _Of(goal) is (var price, var thing, var count) && price?.Util_IsAffordable(thing, count) == false;

    /// <summary>Money brings the player no nearer.</summary>
    public static bool IsInEnergy(Goal goal) => _Of(goal).Price is { PurchaseMethod: QVPurchaseMethodType.QVType.ByEnergy };

    /// <summary>What the player still has to earn for it, as he reads it; none when he can pay.</summary>
    public static string? StillMissing(Goal goal) => !IsTooDear(goal) ? null
        : MissingMoney(goal) is > 0 and var money ? AfxGlobal.PriceToString(money, false, false, true)
        : QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.TextENERGY);

    /// <summary>None for what costs energy.</summary>
    public static float MissingMoney(Goal goal) => _Of(goal) is ({ PurchaseMethod: QVPurchaseMethodType.QVType.ByMoney } price, _, var count)
        ? MathF.Max(0, AfxGlobal.RoundMoney(price.Price_Money * count - Wallet.Money)) : 0;

    /// <summary>How much of its price the player has, from 0 to 1; none when he can pay, or when money brings him no nearer.</summary>
    public static float? PartSaved(Goal goal) => MissingMoney(goal) is > 0 and var missing ? Wallet.Money / (Wallet.Money + missing) : null;

    static (QVPriceCondition? Price, QVEntityTypeContainer Thing, int Count) _Of(Goal goal)
    {
        var (thing, role) = (goal.TargetEntityType1, goal.TargetStaffRole);
        return goal.TaskType switch
        {
            Task_Buy_FarmZone => PriceOf(QVInteractableType.QVType.FarmZone_1),
            Task_Buy_TableZone => PriceOf(QVInteractableType.QVType.TableZone_1),
            Task_Buy_FishingZone => PriceOf(QVInteractableType.QVType.FishingZone_1),
            Task_OrderInventory => PriceOf(thing, QVEntityTypeContainerUtility.GetUnitCountInBoxFor(thing)),
            Task_InstallFacility when QVInteractableType.IsTypeFarmField(thing.InteractableType) => PriceOf(thing),
            Task_AcquireLicence => PriceOf(thing),
            Task_CheckoutCustomer when !CityRecord.GlobalData.Counter_IsOpened(thing) => PriceOf(thing),
            Task_ExpandStore => (Design.StoreSection.PriceConditionOf(goal.TargetInt), default, 1),
            Task_UpgradeStaff => (Design.StaffInfo.Upgrade_GetPriceFor(role, Saves.Staff.GetStaffLevel(role) + 1), default, 1),
            // The first one of a trade comes for nothing, to try.
            Task_HireStaff when Saves.Staff.Util_GetAllStaffKindCount(role, true, false) is > 0 and var team =>
                (new(QVPurchaseMethodType.QVType.ByEnergy, Design.StaffInfo.PermanantHirePriceOf(role, team)), default, 1),
            _ => default,
        };

        static (QVPriceCondition?, QVEntityTypeContainer, int) PriceOf(QVEntityTypeContainer thing, int count = 1) => (Design.Util_PriceConditionOf(thing), thing, count);
    }
}
