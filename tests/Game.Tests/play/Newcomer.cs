using System.Numerics;
using Engine;
using Act = Game.QVActionMenuType.QVType;
using Goal = Game.QVStaticDataTaskInfo.QVStaticTaskInfoData;
using static Game.DescriptorElement;
using static Game.QVTaskType.QVType;

namespace Game.Tests;

/// <summary>Somebody who does what the game asks of him next, and nothing else.</summary>
sealed partial class Newcomer : Hands
{
    static ArchivePlayerTask Chain => Saves.PlayerTask;
    static Goal Current => Design.TaskInfo.TaskOf(Chain.GetCurrentWorkingTaskIndex())!;
    static int Index => Chain.GetCurrentWorkingTaskIndex();

    /// <summary>From the program's start into the city, past the greeting.</summary>
    public void Begin()
    {
        Buttons.Bind();
        GameContent.Register();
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
    public void PlayUntil(int goal, float longestGoal = 150)
    {
        while (Index < goal)
        {
            int index = Index;
            double begun = Seconds;
            while (Index == index)
            {
                Assert.True(Seconds - begun < longestGoal, $"stuck at goal {index}, {Current.TaskType}, after {Seconds - begun:0} s, aiming at {Aimed?.EntityType}\n{Diary}");
                Pursue(Current);
                Wait(0.1f);
            }
            PutPhoneAway();
            Note($"{Seconds,6:0.0} s  {index,3} {Design.TaskInfo.TaskOf(index)!.TaskType} took {Seconds - begun:0.0} s, ${Wallet.Money:0.00}, level {Saves.Status.BusinessLevel_GetCurrentLevel()}");
        }
    }

    void Pursue(Goal goal)
    {
        var (first, second, from) = (goal.TargetEntityType1, goal.TargetEntityType2, Player.GetPosition());
        switch (goal.TaskType)
        {
            case Task_TutorialRotate: for (int i = 0; i < 20; i++) Push(new(12, 0)); break;
            case Task_TutorialMove: Key("W", 0.8f); break;
            case Task_ContainerBox_PickUp: PickUpBoxOf(first); break;
            case Task_ContainerBox_Open: Open(); break;
            case Task_PlaceFarmSource:
                if (Held?.PeekItemTypeInBox() != second) PickUpBoxOf(second);
                else
                {
                    Open();
                    Use(Stock.Util_FindBest_FarmField_PlacingFarmSource(from, first, second), Act.Farm_Place_FarmSource);
                }
                break;
            case Task_TrashEmptyContainerBox:
                if (Held is null) PickUp(Stock.ContainerBox_FindEmptyBox());
                else ThrowAway();
                break;
            case Task_Feed: Use(Stock.Util_FindBest_FarmField_Feed(from, first, second), Act.Farm_Crop_Watering); break;
            case Task_Harvest: Use(Stock.Util_FindBest_FarmField_Harvest(from, first, second), Act.Farm_Harvest_CropOrFruit); break;
            case Task_CollectFarmProduce: Use(Stock.Util_FindBest_FarmField_CollectFarmProduce(from, first), Act.Farm_Collect_FarmProduce); break;
            case Task_StoreIn: Store(second); break;
            case Task_SetPriceOfMenuInApp or Task_OrderInventory or Task_AcquireLicence or Task_ExpandStore: FollowTheHand(); break;
            case Task_CheckoutCustomer: TakeMoney(Stock.Counter_Get(first)); break;
            case Task_ProcessProcessingUnit:
                if (Stock.Util_FindBest_ToProcessInProcessingUnit(from, first, second) is { } machine) Make(machine, second);
                else GetOnWith(second);
                break;
            case Task_CollectProcessingUnit: GetOnWith(second); break;
            case Task_ServeCustomer: Serve(Stock.MenuServeTable_FindBest(from)); break;
            // The delivery stands on the screen of the day; a few minutes cost little energy.
            case Task_WaitOrderOrUseEnergy:
                PutPhoneAway();
                Leave();
                Key("F");
                Wait(1);
                break;
            case Task_InstallFacility: Install(first); break;
            // Closing the store, its question and the report all have the same key.
            case Task_CompleteBusinessDay:
                Leave();
                Key("Return");
                Wait(3);
                break;
            case Task_CleanTable: if (Stock.FindTableToClean(null, out var table, out _)) Use(table, Act.Trash_CleanUpTable); break;
            default: Wait(1); break;
        }
    }

    static QVPfContainerBoxBase? Held => Player.GetHoldingContainerBox();

    void PickUpBoxOf(QVEntityTypeContainer contents) => PickUp(Stock.ContainerBox_FindWithContentsType(contents));

    void PickUp(QVPfEntityBase? box)
    {
        if (box is not null) Use(box, Act.CommonPickUp);
    }

    void ThrowAway() => Use(Stock.FindNearestTrashCan(Player.GetPosition(), true, false), Act.BoxThrowAway);

    void Store(QVEntityTypeContainer goods)
    {
        Open();
        Use(Stock.Util_FindBest_SiloToStore(Player.GetPosition(), goods), Act.BoxPlaceItem, 1.5f);
    }

    void Open()
    {
        if (Held is { } box && !box.IsBoxOpened()) Key("Q");
        Wait(0.5f);
    }

    /// <summary>Goes to the thing, aims at it and presses the first hand's key when it offers the deed.</summary>
    bool Use(QVPfEntityBase? thing, Act deed, float seconds = 0.1f)
    {
        if (thing is null) return false;
        Leave();
        Vector3 Middle() => thing.GetInteractableCollider()?.Bounds.Centre ?? thing.Position;
        if (!Offered(deed) || Aimed != thing)
        {
            for (float near = 2.2f; near > 0.6f && Aimed != thing; near -= 0.5f)
            {
                WalkTo(Middle, near);
                LookAt(Middle);
                Wait(0.1f);
            }
        }
        if (!WaitUntil(() => Offered(deed), 1)) return false;
        Key("E", seconds);
        Wait(0.4f);
        return true;
    }

    QVPfEntityBase? at;

    /// <summary>Steps up to a place; it has his view until he leaves.</summary>
    bool GoTo(QVPfEntityBase? place, Act deed)
    {
        if (place is null) return false;
        if (at == place && Player.IsOccupyingSomething()) return true;
        // No place takes full hands.
        if (Held?.IsBoxEmpty() == true) ThrowAway();
        else if (Held is not null) Key("G");
        at = place;
        return Use(place, deed) && WaitUntil(Player.IsOccupyingSomething, 2);
    }

    void Leave()
    {
        for (int tries = 0; tries < 3 && Player.IsOccupyingSomething(); tries++)
        {
            Key("Escape");
            Wait(1);
        }
    }

    void Make(QVPfEntityBase? machine, QVEntityTypeContainer what)
    {
        if (!GoTo(machine, Act.Farm_FarmProcessUnit_Occupy)) return;
        Wait(1);
        for (int i = 0; i < Bench._processingTargetManager!.GetItemCount(); i++)
            if (Bench._processingTargetManager.GetItemAt(i) is { } dish && dish.EntityType == what)
                Drag(dish.GetIconImage()!.Object, Bench._processingManager!.GetSlotAt(1)!.Object);
        Wait(0.5f);
    }

    /// <summary>Does the next step to it, as the line on the ground shows: harvest, mill, bake.</summary>
    void GetOnWith(QVEntityTypeContainer goods)
    {
        if (Held is { } box)
        {
            if (box.IsBoxEmpty()) ThrowAway();
            else Store(box.PeekItemTypeInBox());
            return;
        }
        if (at is QVPfFarmProcessUnitBase && Player.IsOccupyingSomething() && TakeOut()) return;
        Leave();
        var next = Stock.FindNextStepTo(Player.GetPosition(), goods);
        if (next is QVPfContainerBoxBase) PickUp(next);
        else if (next is QVPfFarmFieldBase) _ = Use(next, Act.Farm_Harvest_CropOrFruit) || Use(next, Act.Farm_Collect_FarmProduce) || Use(next, Act.Farm_Crop_Watering);
        else if (GoTo(next, Act.Farm_FarmProcessUnit_Occupy) && !TakeOut()) Make(next, MadeAt(next!.EntityType, goods));
    }

    /// <summary>Sweeps up what the machine has finished, or waits for it. False when it makes nothing.</summary>
    bool TakeOut()
    {
        Wait(1);
        var ready = Bench._completeManager!._completedItems.Where(static slot => slot.HasItem()).ToList();
        if (ready.Count > 0) Drag(ready[0].Object, ready[^1].Object);
        return ready.Count > 0 || CityRecord.ProcessingData.Util_GetQueueItemCount(at!.EntityID) > 0;
    }

    /// <summary>The thing itself, or what it is made of.</summary>
    static QVEntityTypeContainer MadeAt(QVEntityTypeContainer machine, QVEntityTypeContainer goods) => Design.Util_GetMachineFor(goods) == machine ? goods
        : (Design.Util_AllIngredientFor(goods) ?? []).Select(part => MadeAt(machine, part.EntityType)).FirstOrDefault(static part => part.HasValue());

    static QVPfUIActionMenusForProcessing Bench => Player._uiActionMenusModeHandler!.Processing!;

    /// <summary>Somebody must have paid, and his dishes must be there.</summary>
    void Serve(QVPfEntityBase? table)
    {
        var waiting = CityRecord.CustomerWaitingMenu.GetAllCustomerWaitingMenuForAll(excludeServedInMenuServeTable: true);
        if (waiting is null)
        {
            TakeMoney(Stock.Counter_Get(QVInteractableType.QVType.Counter_FrontDesk1));
            return;
        }
        if (!waiting.Exists(static order => CityRecord.Pantry_HasAllMenus(order.OrderedMenu.CountBy(static menu => menu).ToDictionary())))
        {
            GetOnWith(waiting[0].OrderedMenu.Find(static menu => !CityRecord.Pantry_HasMenu(menu, 1)));
            return;
        }
        if (!GoTo(table, Act.MenuServeTable_Occupy)) return;
        Wait(1);
        var ready = Scenes.Current.Roots.SelectMany(static root => root.GetAllBelow<QVPfUIMenuServeTableAppItem>()).FirstOrDefault(static ticket => ticket.HasAllMenu);
        if (ready is not null) Click(ready._btnServe!.Object);
        Wait(1);
    }

    static bool Offered(Act deed) => (Act)Offers._btnPick!.CustomDataInt == deed && Offers._btnPick.GetEnabled();

    void TakeMoney(QVPfCounterBase? counter)
    {
        if (counter is null || !GoTo(counter, Act.Counter_Occupy)) return;
        // Whoever comes first holds out his card or his money.
        if (!WaitUntil(() => counter.PendingPaymentType != QVPaymentType.None && counter.PendingCustomer.IsAlive(), 30)) return;
        Wait(1);
        for (int clicks = 0; clicks < 5 && Pad is null; clicks++)
        {
            Click(ToScreen(counter.PendingCustomer!.Object.GetBelow<QVPfPaymentMethod>()!.Position));
            Wait(0.5f);
        }
        if (Pad is not { } pad) return;
        Wait(1);
        if (counter.PendingPaymentType == QVPaymentType.CreditCard)
            foreach (char digit in counter.PendingPaymentTotalPrice.ToString("0.##", System.Globalization.CultureInfo.InvariantCulture)) Key(digit.ToString());
        else
            foreach (var type in QVPfUICheckoutCash.Change(pad.SubmittedCash - pad.TotalPrice)) Key($"{(GetAllCashTypes().Count - GetAllCashTypes().IndexOf(type)) % 10}");
        Wait(1);
        Key("Return");
        Wait(1);
    }

    static QVPfUICheckoutMethodBase? Pad => Scenes.Find<QVPfUICheckoutMethodBase>();

    static Vector2 ToScreen(Vector3 place)
    {
        var point = Camera.Main!.ToScreen(place);
        return new(point.X, point.Y);
    }
}
