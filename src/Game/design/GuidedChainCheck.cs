/*
 * Simulates a new player who does the guided tasks one after the other, and reports each task
 * whose conditions are not met at that point. Run makes one walker and feeds it the tasks in their
 * order; Do checks a task against what the player has so far and then records what it brings. The
 * state lives in the fields, so the order of the tasks matters and a walker serves for one run. A
 * task's gains are recorded even if a check failed, so that one mistake doesn't make all later
 * tasks fail too. NeedStep holds on the first day only, Need on all days.
 */
using static Game.QVTaskType.QVType;
using Task = Game.QVStaticDataTaskInfo.QVStaticTaskInfoData;

namespace Game;

/// <summary>
/// Walks the chain of guided tasks as a new player would, and names each one at which he would stand still: a dish that he
/// can't cook yet, seeds that nobody sells him, a customer who never comes. The first day leads him step by step; later he
/// finds out by himself what a goal takes.
/// </summary>
sealed class GuidedChainCheck
{
    /// <summary>So many levels above all goals before it one may ask for, or the player has none for days.</summary>
    const int MostLevelsAhead = 12;

    readonly QVStaticData data;
    /// <summary>
    /// Takes the bare complaint; Run puts the number and type of the current task before it.
    /// </summary>
    readonly Action<string> tell;

    // What the player has at this point of the chain.
    readonly HashSet<QVEntityTypeContainer> standing, delivered = [QVFarmSourceType.QVType.Crops_Wheat], growing = [], made = [];
    readonly HashSet<QVMenuType.QVType> licences = [.. QVMenuType.GetAllDefaultAcquiredMenus()];
    readonly HashSet<QVStaffType.QVKind> staff = [];
    /// <summary>
    /// Level, day and farm zones begin at 1, as for a new player; orders served and the other zones
    /// begin at 0. The level is the lowest that the tasks so far imply, not an exact forecast.
    /// </summary>
    int level = 1, served, day = 1, farmZones = 1, tableZones, fishingZones;
    /// <summary>
    /// Set by any task that makes the player use the phone; NeedGuests asks for it.
    /// </summary>
    bool knowsPhone;

    GuidedChainCheck(QVStaticData data, IEnumerable<QVEntityTypeContainer> firstThings, Action<string> tell)
    {
        (this.data, this.tell) = (data, tell);
        // The first front desk and the front serving table are there from the start, whether or
        // not the caller names them.
        standing = [.. firstThings, QVInteractableType.QVType.Counter_FrontDesk1, QVInteractableType.QVType.MenuServeTable_Front];
    }

    /// <param name="firstThings">What stands in the city on the first morning.</param>
    public static void Run(QVStaticData data, IEnumerable<QVEntityTypeContainer> firstThings, Action<string> say)
    {
        // The lambda below captures this variable and not its value, so changing it before each
        // task is what puts the right place before each complaint.
        string where = "";
        var player = new GuidedChainCheck(data, firstThings, problem => say($"{where} {problem}"));
        Task? before = null;
        foreach (var (index, task) in data.TaskInfo._tasks.Index())
        {
            where = $"guided task {index + 1}, {task?.TaskType}:";
            if (task is null) player.tell("is empty");
            else player.Do(task, before);
            // An empty task is remembered as well, so a task that must follow an order at once
            // doesn't pass across the gap.
            before = task;
        }
    }

    void Need(bool isMet, string otherwise)
    {
        if (!isMet) tell(otherwise);
    }

    /// <summary>
    /// For steps that the first day must spell out. From day 2 on it passes in any case, since the
    /// player is then expected to do them unasked.
    /// </summary>
    void NeedStep(bool isMet, string otherwise) => Need(isMet || day > 1, otherwise);

    /// <summary>
    /// Checks one task and moves the player's state on. Within a case the checks come before the
    /// gains, except where a gain is needed for a check.
    /// </summary>
    void Do(Task task, Task? before)
    {
        // Both targets are brought to the form that the sets hold, so that lookups match.
        var (first, second, number) = (QVEntityTypeContainer.ConvertedTypeOf(task.TargetEntityType1), QVEntityTypeContainer.ConvertedTypeOf(task.TargetEntityType2), task.TargetInt);
        NeedTargets(task, first, second);
        switch (task.TaskType)
        {
            case Task_TutorialTaskGoal: tell("nothing completes it"); break;
            case Task_DigUpWithered: tell("nobody can say when a bed withers"); break;

            // The first plot is a gift.
            case Task_Buy_FarmZone: Buy(ref farmZones, AfxNumberBalancing.FarmZone_UnlockLevelWith(number - 1)); break;
            // The level is asked for the number of zones owned before the purchase: the first
            // terrace, number 1, is looked up with 0.
            case Task_Buy_TableZone: Buy(ref tableZones, AfxNumberBalancing.TableZone_UnlockLevelWith(number - 1)); break;
            case Task_Buy_FishingZone: Buy(ref fishingZones, AfxNumberBalancing.FishingZone_UnlockLevelWith(number - 1)); break;
            case Task_ExpandStore: NeedLevel(data.StoreSection.UnlockConditionOf(number)); break;

            case Task_ContainerBox_PickUp: Need(delivered.Contains(first), $"no box of {first} has come"); break;
            // The box counts as delivered at once; waiting for it is a task of its own, checked
            // next.
            case Task_OrderInventory:
                NeedLevel(data.EntityWrapper.UnlockConditionOf(first));
                delivered.Add(first);
                knowsPhone = true;
                break;
            // Waits for one particular box, so the task directly before must be the order of the
            // same thing.
            case Task_WaitOrderOrUseEnergy:
                Need(before is { TaskType: Task_OrderInventory } && before.TargetEntityType1 == task.TargetEntityType1, $"must follow the order of {first} at once");
                break;
            case Task_InstallFacility:
                NeedLevel(data.EntityWrapper.UnlockConditionOf(first));
                // Beds and pens are built where they stand; all else comes in a box.
                NeedStep(QVInteractableType.IsTypeFarmField(first.InteractableType) || delivered.Contains(first), $"{first} was not ordered");
                // From here on tasks can work at it, and CanHave accepts it as a machine.
                standing.Add(first);
                break;

            case Task_PlaceFarmSource:
                NeedStanding(first);
                NeedLevel(data.EntityWrapper.UnlockConditionOf(second));
                NeedStep(delivered.Contains(second), $"{second} was not ordered");
                // A source in the wrong field could never be placed, so this holds on later days
                // too, unlike the delivery above.
                Need(data.EntityWrapper.CanBeAcceptedIn(second) == first, $"{second} does not grow there");
                // The task runs on one box. If a box holds 4, a task for 5 is reported.
                Need(task.TotalCountToComplete <= QVEntityTypeContainerUtility.GetUnitCountInBoxFor(second), "asks for more than a box holds");
                growing.Add(second);
                break;
            case Task_Feed: NeedStanding(first); break;
            case Task_Harvest:
                NeedStanding(first);
                NeedStep(growing.Contains(second), $"{second} does not grow yet");
                break;
            case Task_CollectFarmProduce: NeedStep(CanHave(first), $"nothing gives {first} yet"); break;
            // Cow, animal and fishing place are needed on any day, so these use Need and not
            // NeedStep.
            case Task_Milking: Need(growing.Contains(QVFarmSourceType.QVType.Animal_Cow), "there is no cow yet"); break;
            case Task_Slaughter: Need(growing.Contains(first), $"there is no {first} yet"); break;
            case Task_Fishing: Need(fishingZones > 0, "there is no place to fish yet"); break;
            case Task_StoreIn:
                NeedStanding(first);
                NeedStep(CanHave(second), $"nothing gives {second} yet");
                break;

            case Task_EnterMachine: NeedStanding(first); break;
            case Task_ProcessProcessingUnit:
                NeedStanding(first);
                Need(data.Util_GetMachineFor(second) == first, $"{second} is not made there");
                NeedDish(second);
                // Later tasks build on this: collecting looks for the same thing, serving for any
                // dish.
                made.Add(second);
                break;
            case Task_CollectProcessingUnit: Need(made.Contains(second), $"{second} was not begun"); break;
            case Task_SetPriceOfMenuInApp or Task_SetPriceOfMenuInStore:
                Need(licences.Contains(first.MenuType), $"has no licence for {first}");
                knowsPhone = true;
                break;
            case Task_AcquireLicence:
                NeedLevel(data.MenuInfo.MenuInfoOf(first.MenuType)?.UnlockCondition);
                // Must come before NeedDish, which would otherwise miss this very licence on the
                // first day.
                licences.Add(first.MenuType);
                // Guests order whatever has a licence, and would wait for it in vain.
                NeedDish(first);
                knowsPhone = true;
                break;

            case Task_CheckoutCustomer:
                NeedGuests();
                NeedLevel(data.EntityWrapper.UnlockConditionOf(first));
                // The dish is optional. Without one, only the guests and the level of the counter
                // matter.
                if (second.MenuType == 0) break;
                NeedLevel(data.MenuInfo.MenuInfoOf(second.MenuType)?.UnlockCondition);
                NeedDish(second);
                break;
            case Task_ServeCustomer:
                NeedGuests();
                NeedStanding(first);
                Need(made.Any(static one => one.MenuType != 0), "nothing was cooked yet");
                // Serving brings experience, so the level may rise by several steps at once. If
                // level 2 takes 3 orders and level 3 takes 6 in all, a player who has served 7
                // ends at level 3.
                served += task.TotalCountToComplete;
                while (served >= OrdersUpTo(level + 1)) level++;
                break;
            case Task_CleanTable: Need(served > 0, "nobody has eaten yet"); break;
            // The task itself waits until the level is reached. Orders served are raised to match,
            // so that the next served customers count on from this level and not from an older
            // total.
            case Task_UpgradeStoreLevel:
                NeedOperator(task, QVCompareOperatorType.QVtype.GreaterOrEqual);
                level = Math.Max(level, number);
                served = Math.Max(served, OrdersUpTo(level));
                break;
            case Task_CompleteBusinessDay:
                // The next morning completes it, so that a slow player passes it in the same way.
                NeedOperator(task, QVCompareOperatorType.QVtype.Greater);
                // Must name the day that is running: on day 1 the task says "greater than 1" and
                // completes on the next morning.
                Need(number == day, $"must name day {day}");
                day++;
                break;

            case Task_HireStaff:
                NeedLevel(data.StaffInfo.UnlockConditionOf(task.TargetStaffRole));
                staff.Add(task.TargetStaffRole);
                break;
            case Task_UpgradeStaff:
                NeedOperator(task, QVCompareOperatorType.QVtype.GreaterOrEqual);
                Need(staff.Contains(task.TargetStaffRole), $"no {task.TargetStaffRole} was hired");
                // A goal above the highest training level could never be reached.
                Need(number <= data.StaffInfo.Upgrade_GetMaxLevel(task.TargetStaffRole), "nobody can be trained so far");
                break;

            // These can always be done.
            case Task_TutorialRotate or Task_TutorialMove or Task_ContainerBox_Open or Task_TrashEmptyContainerBox: break;
            // A new task type lands here until it gets a case of its own, so none passes
            // unchecked.
            default: tell("has no rule"); break;
        }

        // Works on the counter of one kind of zone, given by reference.
        void Buy(ref int zones, int unlockLevel)
        {
            NeedLevelOf(unlockLevel);
            // On the first day the next zone must be named exactly: with 1 owned, only 2 will do.
            // Later any higher number passes, as the player may buy those between by himself; one
            // already owned is always reported.
            Need(day > 1 ? number > zones : number == zones + 1, $"asks for {number} when there are {zones}");
            Need(task.TotalCountToComplete == 1, "one purchase completes it");
            zones = number;
        }
    }

    /// <summary>
    /// Checks the fields of the task before its rule is applied. A count of 0 would complete it
    /// without any act of the player.
    /// </summary>
    void NeedTargets(Task task, QVEntityTypeContainer first, QVEntityTypeContainer second)
    {
        Need(task.TotalCountToComplete > 0, "completes by itself");
        Check(QVTaskType.QVTaskParamMask.TargetEntity1, first.HasValue());
        Check(QVTaskType.QVTaskParamMask.TargetEntity2, second.HasValue());
        Check(QVTaskType.QVTaskParamMask.TargetStaffRole, task.TargetStaffRole != 0);
        Check(QVTaskType.QVTaskParamMask.TargetInt, task.TargetInt > 0);

        // A missing target is reported only if the task type requires it and doesn't call it
        // optional. For TargetInt, 0 counts as missing.
        void Check(QVTaskType.QVTaskParamMask target, bool isNamed) =>
            Need(isNamed || !QVTaskType.IsParamRequired(task.TaskType, target) || QVTaskType.IsParamOptional(task.TaskType, target), $"lacks its {target}");
    }

    /// <summary>
    /// Without an unlock condition the needed level is 0, which any player has.
    /// </summary>
    void NeedLevel(QVUnlockCondition? unlock) => NeedLevelOf(unlock?.UnlockBusinessLevel ?? 0);

    void NeedLevelOf(int needed)
    {
        // On the first day the level must already be reached. Later it may lie up to 12 above: at
        // level 5 a task for 17 passes and one for 18 is reported.
        Need(needed <= level + (day > 1 ? MostLevelsAhead : 0), $"needs level {needed}, but the player is at {level}");
        // Whoever completes the task has this level, so later tasks are measured from it. It also
        // keeps one jump that is too high from being reported again and again.
        level = Math.Max(level, needed);
    }

    void NeedStanding(QVEntityTypeContainer thing) => NeedStep(standing.Contains(thing), $"there is no {thing} yet");

    void NeedOperator(Task task, QVCompareOperatorType.QVtype comparison) => Need(task.TargetInt_CompareOperator == comparison, $"must compare by {comparison}");

    // Until the player was shown the phone nobody queues.
    void NeedGuests() => Need(knowsPhone, "no customer comes before a task has led to the phone");

    /// <summary>
    /// Dishes need a licence and processed goods don't; both need their machine and all their
    /// parts.
    /// </summary>
    void NeedDish(QVEntityTypeContainer thing)
    {
        if (thing.MenuType != 0) NeedStep(licences.Contains(thing.MenuType), $"has no licence for {thing}");
        NeedStep(CanHave(thing), $"{thing} can't be made yet");
    }

    /// <summary>Whether it grows, or its machine stands and all that it is made of can be had.</summary>
    bool CanHave(QVEntityTypeContainer thing)
    {
        // Whatever has a recipe is followed down part by part until it ends at things that grow or
        // are fished. Bread from flour, for example, needs both machines and the grain.
        if (data.Util_AllIngredientFor(thing) is { } recipe) return standing.Contains(data.Util_GetMachineFor(thing)) && recipe.All(part => CanHave(part.EntityType));
        if (QVFarmProduceType.IsTypeFish(thing.FarmProduceType)) return fishingZones > 0;
        // Being sown is enough; the time until the harvest is not counted.
        return growing.Any(source => data.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source) == thing.FarmProduceType
            || data.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(source) == thing.FarmProduceType);
    }

    /// <summary>How many served orders lead to a level.</summary>
    static int OrdersUpTo(int level)
    {
        float experience = 0;
        // Begins at 2 because level 1 is given, so OrdersUpTo(1) is 0.
        for (int i = 2; i <= level; i++) experience += AfxNumberBalancing.StoreLevel_GetExpToStoreUpgrade(i);
        // Part of an order doesn't exist, so the result is rounded up. If level 2 takes 50, level
        // 3 takes 70 and an order gives 20, level 2 needs 3 orders (2.5 rounded up) and level 3
        // needs 120 / 20 = 6.
        return (int)MathF.Ceiling(experience / AfxNumberBalancing.StoreLevel_GetExpFromCheckoutCount(1));
    }
}
