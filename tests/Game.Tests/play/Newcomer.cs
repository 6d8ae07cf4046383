using System.Numerics;
using Engine;
using Goal = Game.QVStaticDataTaskInfo.QVStaticTaskInfoData;
using static Game.QVTaskType.QVType;

namespace Game.Tests;

/// <summary>Somebody who does what the game asks of him next. While that cannot be done, he runs his business.</summary>
sealed partial class Newcomer(bool hasThumbsOnly = false) : Hands(hasThumbsOnly)
{
    static ArchivePlayerTask Chain => Saves.PlayerTask;
    static int Index => Chain.GetCurrentWorkingTaskIndex();
    static Goal Current => Design.TaskInfo.TaskOf(Index)!;
    static Vector3 Here => Player.GetPosition();
    static QVPfCity City => QVGameManager.Instance!.City!;

    /// <summary>From the program's start into the city, past the greeting.</summary>
    public void Begin()
    {
        Scenes.Load(GameContent.FirstScene);
        Assert.True(WaitUntil(static () => GameState.IsGamePlaying, 20));
        Wait(1);
        for (int clicks = 0; clicks < 12 && (Scenes.Find<QVPfUIInitialIntroductionScreen>() is not null || Scenes.Find<QVPfUIInitialIntroductionTaskScreen>() is not null); clicks++)
        {
            Click(new Vector2(960, 540));
            Wait(1);
        }
    }

    /// <summary>Follows the chain until the goal with this number is the next; says where it ended.</summary>
    /// <param name="longestGoal">Seconds. Those of the first day take some minutes, later ones days.</param>
    public void PlayUntil(int goal, float longestGoal = 400)
    {
        while (Index < goal)
        {
            int index = Index;
            double begun = Seconds;
            while (Index == index)
            {
                Assert.True(Seconds - begun < longestGoal, $"stuck at goal {index}, {Current.TaskType}, after {Seconds - begun:0} s, level {Saves.Status.BusinessLevel_GetCurrentLevel()}, ${Wallet.Money:0}, {Wallet.Energy} energy, aiming at {Aimed?.EntityType}\n{Diary}");
                if (LookUp() || CloseDay()) continue;
                // What is spent brings the next level nearer.
                if (Current.TaskType == Task_UpgradeStoreLevel && LookRound()) continue;
                if (!Pursue(Current) && !Work()) Wait(0.5f);
                Wait(0.1f);
            }
            PutPhoneAway();
            Note($"{Seconds,6:0.0} s  {index,3} {Design.TaskInfo.TaskOf(index)!.TaskType} took {Seconds - begun:0.0} s, ${Wallet.Money:0.00}, level {Saves.Status.BusinessLevel_GetCurrentLevel()}");
        }
    }

    /// <summary>Does a part of it; false when it has to wait for something.</summary>
    bool Pursue(Goal goal)
    {
        var (first, second) = (goal.TargetEntityType1, goal.TargetEntityType2);
        switch (goal.TaskType)
        {
            case Task_TutorialRotate:
                for (int i = 0; i < 20; i++) Push(new(12, 0));
                return true;
            case Task_TutorialMove: Key("W", 0.8f); return true;

            case Task_ContainerBox_PickUp: return PickUpBoxOf(first);
            case Task_ContainerBox_Open: return Open();
            case Task_TrashEmptyContainerBox: return Held is null ? PickUp(Stock.ContainerBox_FindEmptyBox()) : FreeHands();
            case Task_PlaceFarmSource: return Plant(first, second) || PayAll(() => Get(second));
            case Task_Feed: return Feed(Stock.Util_FindBest_FarmField_Feed(Here, first, second));
            case Task_Harvest: return Harvest(first, second);
            case Task_CollectFarmProduce: return Collect(first);
            case Task_StoreIn: return FreeHands() || PickUpBoxOf(second);

            case Task_ProcessProcessingUnit: return Make(second, goal.TotalCountToComplete) || Provide(second);
            case Task_CollectProcessingUnit: return Provide(second);
            case Task_CheckoutCustomer when second.MenuType != 0 && !Saves.MenuPrice.IsMenuAcquired(second.MenuType): return PayAll(() => Learn(second.MenuType));
            case Task_CheckoutCustomer:
                // Nobody orders what he has never had the ingredients for, and nobody comes to pay while too many wait for their food.
                if (second.MenuType != 0 && Design.Util_AllIngredientFor(second)!.Any(part => CityRecord.Silo_Lacks(part) && Provide(part.EntityType))) return true;
                return Stock.Counter_Get(first) is { } till && (IsAnybodyAt(till) || QVGameManager.Instance!.Util_CanMoreCustomersOrder()) && TakeMoney(till);
            case Task_ServeCustomer: return Serve();
            case Task_CleanTable: return CleanTable();

            // The delivery stands on the screen of the day; a few minutes cost little energy.
            case Task_WaitOrderOrUseEnergy:
                Leave();
                Key("F");
                return true;
            case Task_InstallFacility: return QVInteractableType.IsTypeFarmField(first.InteractableType) ? CanPay(first) && Install(first) : PayAll(() => Get(first));
            case Task_Buy_FarmZone: return Buy(City.FarmZone_GetNearest(Here, false, true));
            case Task_Buy_TableZone: return Buy(City.TableZone_GetNearest(Here, false, true));
            case Task_Buy_FishingZone:
                return City.FishingZone_GetNearest(Here, false, true) is { } pier && CanPay(pier.EntityType) && Use(pier, QVActionMenuType.QVType.Farm_Buy_Zone) && AnswerYes();
            // A hungry animal gives nothing.
            case Task_Milking: return Milk() || Collect(QVFarmProduceType.QVType.Dairy_Milk);
            case Task_Slaughter:
                return Stock.Util_FindBest_FarmField_Slaughter(Here, first, out var animal) is not null ? FreeHands() || Use(animal, QVActionMenuType.QVType.Farm_Animal_Slaughter)
                    : Collect(Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(first));
            // His fishers may have filled all baskets.
            case Task_Fishing: return Fish(Stock.Util_FindBest_FishingPoint_Fishing(Here)) || Collect(QVFarmProduceType.QVType.Fish_Random);
            case Task_OrderInventory or Task_AcquireLicence when goal.ShowUITutorialHand: return CanPay(first) && FollowTheHand();
            case Task_OrderInventory: return CanPay(first) && Order(first, QVInteractableType.IsTypeInventory(first.InteractableType) ? QVTabMenuItemType.Play_Store_Furniture : QVTabMenuItemType.Play_Store_FarmSource);
            case Task_AcquireLicence: return PayAll(() => Learn(first.MenuType));
            case Task_ExpandStore: return goal.ShowUITutorialHand ? GoalPrice is > 0 and var price && price <= Wallet.Money && FollowTheHand() : PayAll(Expand);
            case Task_UpgradeStaff: return GoalPrice <= Wallet.Money && AskAbout(goal.TargetStaffRole, static dialog => dialog._btnUpgrade!);
            case Task_HireStaff: return Try(goal.TargetStaffRole) || Hire(goal.TargetStaffRole, int.MaxValue);
            case Task_SetPriceOfMenuInApp: return FollowTheHand();
            default: return false;
        }
    }

    /// <summary>What there is to do in a running business, the most urgent first; false when all is done.</summary>
    bool Work()
    {
        if (FeedGuests()) return true;
        foreach (var counter in Stock.Counter_GetAll().Values)
            if (IsAnybodyAt(counter) && TakeMoney(counter)) return true;
        if (CleanTable() || TakeTips()) return true;
        foreach (var field in Stock.FarmField_GetAll().Values)
            if (Tend(field)) return true;
        // Half of the serving stations stays free for what is ordered.
        if (CityRecord.Pantry_GetAllMenuQuantityTotal() < Room / 2)
            foreach (var menu in Saves.MenuPrice.GetAllAcquiredMenus())
                if (CityRecord.Pantry_GetMenuQuantityTotal(menu) < 2 && Provide(menu, 2)) return true;
        // Fish take their time.
        if (GetIngredients(true)) return true;
        return FreeHands();
    }

    /// <summary>
    /// Whatever brings those who have paid nearer to their food, but no fish: they take their time. Where others cook, he first gets what they lack.
    /// </summary>
    bool FeedGuests() => Serve() || HasCooks && GetIngredients(false) || Cook() || GetIngredients(false);

    static bool HasCooks => Saves.Staff.Util_GetAllStaffKindCount(QVStaffType.QVKind.Chef, true, false) > 1;

    static bool CanPay(QVEntityTypeContainer goods) => Wallet.Money >= PriceOf(goods);

    /// <summary>Of a box of it, or of what comes without one; of a dish its licence.</summary>
    static float PriceOf(QVEntityTypeContainer goods) => goods.MenuType != 0 ? LicenceOf(goods.MenuType)
        : (Design.EntityWrapper.PriceConditionOf(goods)?.Price_Money ?? 0) * Math.Max(QVEntityTypeContainerUtility.GetUnitCountInBoxFor(goods), 1);
}
