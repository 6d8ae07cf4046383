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
                else Use(Stock.FindNearestTrashCan(from, true, false), Act.BoxThrowAway);
                break;
            case Task_Feed: Use(Stock.Util_FindBest_FarmField_Feed(from, first, second), Act.Farm_Crop_Watering); break;
            case Task_Harvest: Use(Stock.Util_FindBest_FarmField_Harvest(from, first, second), Act.Farm_Harvest_CropOrFruit); break;
            case Task_CollectFarmProduce: Use(Stock.Util_FindBest_FarmField_CollectFarmProduce(from, first), Act.Farm_Collect_FarmProduce); break;
            case Task_StoreIn:
                if (Held is not { } box || !box.IsBoxOpened()) Open();
                Use(Stock.Util_FindBest_SiloToStore(from, second), Act.BoxPlaceItem, 1.5f);
                break;
            case Task_SetPriceOfMenuInApp or Task_OrderInventory or Task_AcquireLicence or Task_ExpandStore: FollowTheHand(); break;
            case Task_CheckoutCustomer: TakeMoney(Stock.Counter_Get(first)); break;
            case Task_ProcessProcessingUnit: Make(Stock.Util_FindBest_ToProcessInProcessingUnit(from, first, second), second); break;
            case Task_CollectProcessingUnit: Collect(at ?? Stock.Util_FindBest_MachineToEnter(from, first), second); break;
            case Task_ServeCustomer: Serve(Stock.MenuServeTable_FindBest(from)); break;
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

    void Collect(QVPfEntityBase? machine, QVEntityTypeContainer what)
    {
        if (!GoTo(machine, Act.Farm_FarmProcessUnit_Occupy)) return;
        Wait(1);
        var ready = Bench._completeManager!._completedItems.Where(static slot => slot.HasItem()).ToList();
        if (ready.Count > 0) Drag(ready[0].Object, ready[^1].Object);
        // With nothing in the making there is nothing to wait for.
        else if (CityRecord.ProcessingData.Util_GetQueueItemCount(machine!.EntityID) == 0) Make(machine, what);
        else Wait(1);
    }

    static QVPfUIActionMenusForProcessing Bench => Player._uiActionMenusModeHandler!.Processing!;

    void Serve(QVPfEntityBase? table)
    {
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
