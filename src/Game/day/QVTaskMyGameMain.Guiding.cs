using System.Numerics;
using Engine;
using static Game.QVTaskType.QVType;
using Goal = Game.QVStaticDataTaskInfo.QVStaticTaskInfoData;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>
/// Shows the way to the current goal: an arrow at the target and one at the border of the screen, a line on the ground, a view
/// that turns, and a hand at the phone. Much may happen in one frame; the way is looked for once, at its end.
/// </summary>
public sealed partial class QVTaskMyGameMain
{
    /// <summary>
    /// Where a goal leads: what the arrow hangs at, what the view turns to, and where the way on the ground ends. Or into the phone.
    /// When it leads elsewhere, since the store needs something else first, the player reads why.
    /// </summary>
    readonly record struct Lead(SceneObject? Arrow, SceneObject? View, SceneObject? Way, QVPfEntityBase? Entity,
        QVDirectionType.QVDirection Direction = QVDirectionType.QVDirection.Down, float Above = 0, bool IsInPhone = false, GoalDetour Detour = default,
        QVActionMenuType.QVType Deed = default)
    {
        public QVEntityTypeContainer ToOrder => IsInPhone ? Detour.Goods : default;
    }

    const float AboveBoxes = 0.45f, WayEndRadius = 0.3f, LookAgainAfter = 1, IsThere = 2.5f;

    static readonly Goal _fishing = new() { TaskType = Task_Fishing };

    Lead _shownLead;
    // What the player asked the way to; it comes before the chain's goal until he is there.
    Goal? _askedFor;
    float _sinceLook;
    int _countWhenShown;
    // The search takes a moment: only after such a box has come or gone.
    (int Boxes, QVEntityTypeContainer Next) _toSetUp;

    QVPfUITargetIndicator? _uiTargetIndicator;
    QVPfTargetIndicator? _targetIndicator;
    QVPfGuideLineToTarget? _guidePathToDestination;
    QVPfUIHandClick? _handClick;
    bool _isGuideShown = true, _isProgressShown = true, _mayTurnView;

    public void TryToShowCurrentTaskGuide(int currentTaskIndex, bool ignoreCameraAutoRotate)
    {
        _askedFor = null;
        _RefreshGuide(!ignoreCameraAutoRotate);
    }

    void _RefreshGuide(bool mayTurnView = false)
    {
        _isGuideShown = false;
        _mayTurnView |= mayTurnView;
    }

    Goal? _GoalToShow => _askedFor ?? _CurrentGoal;

    /// <summary>
    /// Leads to what brings the order nearer to its guest: the pickup table, or where its first missing dish waits for something. What
    /// grows nowhere is in the phone's store.
    /// </summary>
    public void ShowWayFor(ulong orderID)
    {
        var order = _WaitingMenu.GetAllCustomerWaitingMenuForAll(excludeServedInMenuServeTable: true)?.Find(order => order.OrderID == orderID);
        if (order is null) return;
        int missing = order.OrderedMenu.FindIndex(menu => !_WaitingMenu.IsReady(orderID, menu));
        if (missing >= 0 && Stock.FindSourceToBuy(order.OrderedMenu[missing]) is var source && source.HasValue())
        {
            GameState.TempTutorial_OrderApp_IngredientToOrder = source;
            LaunchOrderApp(QVTabMenuItemType.Play_Store, QVTabMenuItemType.None);
            return;
        }
        _askedFor = missing < 0 ? new() { TaskType = Task_ServeCustomer, TotalCountToComplete = 1 }
            : new() { TaskType = Task_CollectProcessingUnit, TotalCountToComplete = 1, TargetEntityType2 = order.OrderedMenu[missing] };
        _RefreshGuide();
    }

    bool _HasArrived() => _mainCharacter!.IsOccupyingSomething()
        || _shownLead.Way is not { } end || Vector3.Distance(end.Position with { Y = 0 }, _mainCharacter.GetPosition() with { Y = 0 }) < IsThere;

    protected override void OnLateFrame()
    {
        if (_Chain.GetDirty()) _Chain.Save();
        if (!_isProgressShown)
        {
            _isProgressShown = true;
            _Hud?.UINextTask?.ShowTaskCompleteEffect();
            _Hud?.UINextTask?.RefreshUI();
        }
        _uiTargetIndicator?.IsPlacing = _mainCharacter.IsAlive() && _mainCharacter.IsPlacing;
        _uiTargetIndicator?.Panel = _mainCharacter.IsAlive() ? _mainCharacter.PanelAtEdge : null;
        if (_isGuideShown && !_HasTargetChanged()) return;
        if (!_isGuideShown && _mainCharacter.IsAlive() && Stock.ContainerBox_CountToSetUp() is var boxes && boxes != _toSetUp.Boxes)
            _toSetUp = (boxes, Stock.ContainerBox_FindToSetUp(_mainCharacter.GetPosition()));
        _isGuideShown = true;
        _ClearGuide();
        if (GameState.IsGamePlaying && _GoalToShow is { } goal && _mainCharacter.IsAlive()) _ShowWay(goal, _mainCharacter);
        _mayTurnView = false;
    }

    /// <summary>A bed ripens, a machine gets ready, a table gets dirty: looks again now and then.</summary>
    bool _HasTargetChanged()
    {
        if ((_sinceLook += Time.Delta) < LookAgainAfter) return false;
        _sinceLook = 0;
        if (_askedFor is not null && _mainCharacter.IsAlive() && _HasArrived())
        {
            _askedFor = null;
            return true;
        }
        return GameState.IsGamePlaying && _GoalToShow is { } goal && _mainCharacter.IsAlive() && _FindLead(goal, _mainCharacter) != _shownLead;
    }

    /// <summary>What paid orders lack and nobody but the player gets comes before every goal, unless he has asked for a way himself.</summary>
    Lead _FindLead(Goal goal, QVPfCharacterPlayer player)
    {
        var lead = _LeadTo(goal, player);
        // First he brings away what he carries.
        if (_askedFor is not null || player.IsPlacing || player.GetHoldingContainerBox()?.IsBoxEmpty() == false
            || Stock.FindShortage(onlyAwaited: true) is var awaited && awaited == default) return lead;
        // The goal itself may lead there.
        var there = _LeadToShortage(awaited, player);
        return there.Entity is not null && there.Entity == lead.Entity ? lead : there;
    }

    Lead _LeadToShortage(QVGameManagerStock.Shortage shortage, QVPfCharacterPlayer player)
    {
        var there = shortage.ToEmpty switch
        {
            QVPfFishingPointBase => _LeadTo(_fishing, player),
            QVPfInteractableObjectBase full => _To(full, atWork: true),
            _ => shortage.ToSlaughter is { } animal ? _ToAnimal(shortage.Field, animal) : new() { IsInPhone = true },
        };
        return there with { Detour = shortage.Detour };
    }

    static Lead _To(QVPfInteractableObjectBase thing, bool atWork) => new(thing.GetIndicatorPoint(), thing.Object,
        atWork ? thing.Occupier_GetStaffPoint(QVStaffPointType.Working) : thing.Object, thing, thing.GetIndicatorDirection());

    static Lead _ToAnimal(QVPfFarmFieldBase? field, QVPfFarmSourceAnimalBase? animal,
        QVActionMenuType.QVType deed = QVActionMenuType.QVType.Farm_Animal_Slaughter) =>
        field is not null && animal is not null
            ? new(animal.GetIndicatorPoint(), animal.Object, field.Object, animal, animal.GetIndicatorDirection(), Deed: deed) : default;

    void _ShowWay(Goal goal, QVPfCharacterPlayer player)
    {
        var (lead, before) = (_FindLead(goal, player), _shownLead);
        _shownLead = lead;
        _Hud?.UINextTask?.ShowDetour(lead.Detour);
        // Who has done it once finds the rest by himself, until the next morning; but not where he is called away from it.
        if (goal.TotalCountToComplete == 1 || lead.Detour != default || _Chain.GetTaskClearedCount(_Chain.GetCurrentWorkingTaskIndex()) == _countWhenShown)
        {
            if (goal.Show3DArrowIndicator && lead.Arrow is not null) _ShowArrows(lead);
            if (_mayTurnView && goal.RotateCameraAtTarget && lead.View is not null)
                player.TryToShowCameraAtTarget(lead.View, goal.RotateCameraAtTargetDelayTime);
            if (lead.IsInPhone && goal.ShowUITutorialHand) _PointAtPhone(lead.ToOrder.HasValue() ? lead.ToOrder : goal.TargetEntityType1);
        }
        if (goal.ShowPathToDestination && lead.Way is not null)
        {
            _guidePathToDestination = Pool.PopupObject<QVPfGuideLineToTarget>(Key.QVPfGuideLineToTarget, Object);
            _guidePathToDestination?.SetLine(player.Object, lead.Way, WayEndRadius);
        }
        if (goal.ShowDirectionUIToTarget && lead.Entity is not null) player.RefreshTutorialDirectionToTarget(lead.Entity, lead.View ?? lead.Way);
        // The hand at the button means only this place.
        if (lead.Entity != before.Entity) player.RefreshActionMenusForExplorer();
        TryToShowTargetIndicator(!player.IsOccupyingSomething());
    }

    void _ShowArrows(Lead lead)
    {
        var offset = new Vector3(0, lead.Above, 0);
        _uiTargetIndicator = Pool.PopupObject<QVPfUITargetIndicator>(Key.QVPfUITargetIndicator, Object);
        _uiTargetIndicator?.SetTarget(lead.Arrow);
        _uiTargetIndicator?.SetTargetOffset(offset);
        _uiTargetIndicator?.SetSign(_mainCharacter!.GetSignOf(lead.Entity, lead.Deed, lead.Detour.Goods));
        _targetIndicator = Pool.PopupObject<QVPfTargetIndicator>(Key.QVPfTargetIndicator, Object);
        if (_targetIndicator is null) return;
        _targetIndicator.Position = lead.Arrow!.Position + offset;
        _targetIndicator.SetTarget(lead.Arrow);
        _targetIndicator.SetTargetOffset(offset);
        _targetIndicator.SetTargetDirection(lead.Direction);
    }

    /// <summary>Hidden while the player works at something.</summary>
    public void TryToShowTargetIndicator(bool bShow)
    {
        _uiTargetIndicator?.ShowObject(bShow);
        _targetIndicator?.ShowObject(bShow);
        _guidePathToDestination?.ShowObject(bShow);
        _handClick?.ShowObject(bShow);
    }

    void _ClearGuide()
    {
        _uiTargetIndicator?.DestroySelf();
        _targetIndicator?.DestroySelf();
        _guidePathToDestination?.DestroySelf();
        (_uiTargetIndicator, _targetIndicator, _guidePathToDestination) = (null, null, null);
        _TryToClearHandClick();
        if (_mainCharacter.IsAlive()) _mainCharacter.ClearTutorialDirectionToTarget();
    }

    public void TryToRemoveIndicatorForTask(QVTaskType.QVType targetTask, QVEntityTypeContainer type)
    {
        if (_uiTargetIndicator is not null && _CurrentGoal is { } goal && goal.TaskType == targetTask && goal.TargetEntityType1 == type)
            _ClearGuide();
    }

    public void NotifyInteractableObjectPickedUp(QVPfEntityBase? obj)
    {
        if (obj is QVPfContainerBoxBase) _RefreshGuide();
    }

    public void NotifyInteractableObjectDropped(QVPfEntityBase? obj) => NotifyInteractableObjectPickedUp(obj);

    static bool _IsDoneInPhone(Goal goal) => goal.TaskType is Task_SetPriceOfMenuInApp or Task_OrderInventory or Task_AcquireLicence
        or Task_ExpandStore or Task_HireStaff or Task_UpgradeStaff;

    /// <summary>What the hands in the phone lead to, unless the goal can be reached there now, or land be bought outside.</summary>
    QVEntityTypeContainer _FindSuppliesToOrder()
    {
        if (_CurrentGoal is not { } goal || !_mainCharacter.IsAlive()) return default;
        if (_FindLead(goal, _mainCharacter).ToOrder is var first && first.HasValue()) return first;
        return (_IsDoneInPhone(goal) || QVTaskType.BuysLand(goal.TaskType)) && !GoalPrice.IsTooDear(goal) ? default : Stock.FindShortage(onlyToOrder: true).Goods;
    }

    Lead _LeadTo(Goal goal, QVPfCharacterPlayer player)
    {
        if (_city is not { } city) return default;
        var (stock, from, box) = (Stock, player.GetPosition(), player.GetHoldingContainerBox());
        var (first, second) = (goal.TargetEntityType1, goal.TargetEntityType2);
        // An empty box may be put down anywhere: haulers clear it away, and the next harvest fills it again.
        var load = box?.IsBoxEmpty() == false ? box : null;
        // What the next step to something else is about.
        QVEntityTypeContainer lacking = default;
        // Whoever has something else to put up wants to know where, and is not called away from there.
        bool isForGoal = player.TypeToPlace is var placed && placed == first && goal.TaskType is Task_InstallFacility or Task_PlaceFarmSource;
        if (placed.HasValue() && !isForGoal)
        {
            if (load is not null && stock.FindOldAnimal(load.PeekItemTypeInBox()) is { } old)
                return _ToAnimal(old.ParentFarmFieldRef, old) with { Detour = old.WhySlaughter };
            if (stock.InstallArea_FindRoomFor(placed, from) is { } free)
                return ToGround(free, from) with { Detour = player.IsPlacing ? new(GoalDetour.SetUp, placed) : default };
            if (QVInteractableType.BelongsOnFarm(placed.InteractableType) && city.FarmZone_GetNearestToBuy(from) is { } land) return To(land);
        }
        if (GoalPrice.IsTooDear(goal)) return ToWork();
        switch (goal.TaskType)
        {
            case Task_Buy_FarmZone: return To(city.FarmZone_GetNearestToBuy(from));
            case Task_Buy_TableZone: return To(city.TableZone_GetNextToBuy());
            case Task_Buy_FishingZone: return To(city.FishingZone_GetNextToBuy());

            case Task_ContainerBox_PickUp or Task_ContainerBox_Open: return box is null ? ToBoxOf(first) : default;
            case Task_TrashEmptyContainerBox:
                if (box is not null) return ToEmpty(box);
                return (stock.ContainerBox_FindEmptyBox() ?? stock.ContainerBox_FindCrate()) is { } left ? new(null, null, left.Object, left) : default;
            case Task_InstallFacility:
                bool isBuiltThere = QVInteractableType.IsTypeFarmField(first.InteractableType);
                if (!isBuiltThere && box?.PeekItemTypeInBox() != first) return ToBoxOf(first);
                if (!isBuiltThere && !QVInteractableType.IsPlaceableOnFarmZone(first.InteractableType))
                    return ToGround(stock.InstallArea_FindRoomFor(first, from), from);
                // When all plots are full, the next one has to be bought first.
                return city.FarmZone_GetLeastInstalled(first) is { } plot ? ToRoomOn(plot, first) : To(city.FarmZone_GetNearestToBuy(from));

            case Task_PlaceFarmSource:
                if (box?.PeekItemTypeInBox() != second) return ToBoxOf(second);
                // When something else grows in all beds, it needs a new one.
                return (stock.Util_FindBest_FarmField_PlacingFarmSource(from, first, second) ?? stock.Util_FindBest_FarmField_DigUpWithered(from)) is { } bed && bed.EntityType == first
                    ? To(bed) : ToRoomOn(city.FarmZone_GetLeastInstalled(first), first);
            case Task_Feed:
                if (stock.Util_FindBest_FarmField_Feed(from, first, second) is not { } hungry) return default;
                return QVInteractableType.IsTypeFarmFieldAnimal(first.InteractableType) && hungry.Feed_GetFeedBinRef() is { } trough
                    ? new(trough.GetFeedEffectPoint(), trough.Object, trough.Object, trough) : To(hungry);
            case Task_Harvest:
                return To(stock.Util_FindBest_FarmField_Harvest(from, first, second)
                    ?? stock.FindFieldGrowing(from, Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(second)));
            case Task_CollectFarmProduce:
                return To(QVFarmProduceType.IsTypeFish(QVEntityTypeContainer.ConvertedTypeOf(first).FarmProduceType)
                    ? stock.Util_FindBest_FishingBasket_CollectFarmProduce(from, first)
                    : stock.Util_FindBest_FarmField_CollectFarmProduce(from, first) ?? stock.FindFieldGrowing(from, first.FarmProduceType));
            case Task_Milking:
                if (stock.Util_FindBest_FarmField_Milking(from, out var cow) is not { } pen)
                    return To(stock.FindFieldGrowing(from, QVFarmProduceType.QVType.Dairy_Milk));
                return !pen.FarmProduceBasket_IsFull() ? _ToAnimal(pen, cow, QVActionMenuType.QVType.Farm_Animal_Cow_Milking)
                    : To(pen.FarmProduceBasket_Get()) with { Detour = new(GoalDetour.Collect, QVFarmProduceType.QVType.Dairy_Milk) };
            // Until one has grown up there is other work.
            case Task_Slaughter: return stock.Util_FindBest_FarmField_Slaughter(from, first, out var animal) is { } yard ? _ToAnimal(yard, animal) : ToWork();
            case Task_DigUpWithered: return To(stock.Util_FindBest_FarmField_DigUpWithered(from));
            // He may have put the crate down.
            case Task_StoreIn when box?.PeekItemTypeInBox() != second: return To(NextStepTo(second));
            case Task_StoreIn: return To(stock.Util_FindBest_SiloToStore(from, second), atWork: true);
            // Nobody casts with a crate in his hands.
            case Task_Fishing when load is not null && ToEmpty(load) is { Entity: not null } way: return way;
            case Task_Fishing:
                // His fishers have filled all baskets.
                if (stock.Util_FindBest_FishingPoint_Fishing(from) is not { } pier)
                    return To(stock.Util_FindBest_FishingBasket_CollectFarmProduce(from, QVFarmProduceType.QVType.Fish_Random)) with
                    {
                        Detour = new(GoalDetour.Collect, QVFarmProduceType.QVType.Fish_Random),
                    };
                var edge = pier.Occupier_GetStaffPoint(QVStaffPointType.Working);
                return new(pier.GetIndicatorPoint(), pier.Object, edge, pier, pier.GetIndicatorDirection());

            case Task_EnterMachine: return To(stock.Util_FindBest_MachineToEnter(from, first), atWork: true);
            // Machines refuse full hands.
            case Task_ProcessProcessingUnit or Task_CollectProcessingUnit when load is not null:
                return ToEmpty(load);
            case Task_ProcessProcessingUnit:
                return To(stock.Util_FindBest_ToProcessInProcessingUnit(from, first, second) ?? NextStepTo(second), atWork: true);
            // Nothing more fits until somebody is served.
            case Task_CollectProcessingUnit when second.MenuType != 0 && !stock.HasRoomFor(second): return To(NextToServe(from), atWork: true);
            case Task_CollectProcessingUnit: return To(NextStepTo(second), atWork: true);

            case Task_CheckoutCustomer or Task_ServeCustomer when IsNobodyComing(): return ToWork();
            case Task_CheckoutCustomer when stock.Counter_Get(first) is { } closed && !closed.IsFacilityOpened():
                return To(closed, atWork: true) with { Detour = new(GoalDetour.OpenFirst, first) };
            // What his cashier sells there counts too.
            case Task_CheckoutCustomer when stock.Counter_Get(first)?.Occupier_IsOccupiedByStaff(QVStaffPointType.Working) == true: return ToWork();
            // While too many wait for their food, nobody else comes to pay.
            case Task_CheckoutCustomer when stock.Counter_GetCustomerCountWaitInCounter() > 0 || Hub.Util_CanMoreCustomersOrder():
                bool isNextComing = stock.Counter_Get(first)?.WaitLine?.GetCurrentOccuypingPointCount() is null or 0 && Hub.Customer.IsSomebodyComing();
                return To(stock.Counter_Get(first), atWork: true) with { Detour = isNextComing ? new(GoalDetour.NextGuest) : default };
            case Task_CheckoutCustomer or Task_ServeCustomer:
                var toServe = To(NextToServe(from), atWork: true);
                // Beside another goal he would not know what he is led there for.
                return _askedFor is null || toServe.Detour != default ? toServe : toServe with { Detour = new(nameof(Task_ServeCustomer)) };
            case Task_UpgradeStoreLevel or Task_CompleteBusinessDay: return ToWork();
            case Task_CleanTable:
                if (!stock.FindTableToClean(null, out var table, out int chair)) return default;
                // What is cleaned is the tray on it.
                return To(table) with { Arrow = table!.PeekTrayTrash(chair)?.GetIndicatorPoint() };
            case Task_SetPriceOfMenuInStore:
                return city.GetMenuTitle() is { } board
                    ? new(board.GetIndicatorPoint(), board.Object, board.Object, board, board.GetIndicatorDirection()) : default;

            default: return new() { IsInPhone = _IsDoneInPhone(goal) };
        }

        // Served guests fill the bar and the purse, and nobody else sees to supplies. Where he has staff for it he is not needed.
        Lead ToWork()
        {
            if (load is not null && ToEmpty(load) is { Entity: not null } way) return way;
            // Whatever else is to be done, his hands are full.
            if (load is not null && ToSetUp() is var toPlace && toPlace != default) return toPlace;
            if (IsNobodyComing()) return new() { Detour = new(QVLocaleHandler.WhatToDoTapToCloseStore) };
            if (stock.FindShortage() is var shortage && shortage != default) return _LeadToShortage(shortage, player);
            bool needsMoney = !GoalPrice.IsInEnergy(goal);
            // What keeps him from selling comes before what he has earned already.
            if (ToAdd(Hub.Staff.WhatToAdd) is var toAdd && toAdd != default) return toAdd;
            if (needsMoney && box is null && ToTips() is var toTips && toTips != default) return toTips;
            // Below a goal that is about something else it would read like a part of that.
            if (needsMoney && !_knowsPrices && (GoalPrice.IsTooDear(goal) || goal.TaskType is Task_UpgradeStoreLevel or Task_CompleteBusinessDay)
                && PriceRange.FindToRaise() is not 0 and var dish) return new() { IsInPhone = true, Detour = GoalDetour.InPhone(dish) };
            if (!IsAnybodyToServe() || NextToServe(from) is not { } next || HasEnoughStaffAt(next))
                return ToSetUp() is var toSetUp && toSetUp != default ? toSetUp : ToLeftBox();
            var toServe = To(next, atWork: true);
            bool hasServers = Saves.Staff.IsAnybodyHired(QVStaffType.QVKind.Server);
            // Who saves for something knows what the till is for, and reads how much is missing.
            return toServe.Detour != default || GoalPrice.IsTooDear(goal) && next is not QVPfMenuServeTable ? toServe : toServe with
            {
                Detour = next is QVPfMenuServeTable ? new(hasServers ? GoalDetour.HelpServers : nameof(Task_ServeCustomer))
                    : stock.Counter_GetCustomerCountWaitInCounter() > 0 ? new(nameof(Task_CheckoutCustomer))
                    : Hub.Customer.IsSomebodyComing() ? new(GoalDetour.NextGuest) : default,
            };
        }

        // What he has bought helps only where it stands, and nobody else carries it there.
        Lead ToSetUp()
        {
            var thing = load?.PeekItemTypeInBox() is { InteractableType: not 0 } carried ? carried : load is null ? _toSetUp.Next : default;
            return stock.ContainerBox_FindWithContentsType(thing) is null ? default : ToAdd(new(GoalDetour.Unpack, thing));
        }

        // Meals that wait for more hands than his servers have bring the next level soonest; once called, he empties the whole line.
        bool HasEnoughStaffAt(QVPfInteractableObjectBase thing)
        {
            const int MealsEach = 4;
            int staff = Saves.Staff.Util_GetAllStaffKindCount(QVStaffType.KindAt(thing.EntityType), true, true);
            return staff > 0 && (thing is not QVPfMenuServeTable || _WaitingMenu.CountReady() <= (_shownLead.Entity == thing ? 0 : staff * MealsEach));
        }

        Lead ToTips()
        {
            // Money for each level: what helped in the first weeks is soon not worth the way.
            const float LeastPerLevel = 10;
            bool isAllHeNeeds = GoalPrice.MissingMoney(goal) is > 0 and var missing && missing <= CityRecord.TipBox.GetTotalTip();
            foreach (var till in stock.Counter_GetAll().Values)
                if (till.TipBox_Get() is { } jar && (isAllHeNeeds ? jar.GetCurrentTip() > 0
                    : jar.IsFull && jar.GetCurrentTip() >= LeastPerLevel * Saves.Status.BusinessLevel_GetCurrentLevel()))
                    return To(jar) with { Way = jar.GetGuidePathTargetPoint(), Detour = new(GoalDetour.TakeTips, jar.EntityType) };
            return default;
        }

        Lead ToLeftBox() => box is null && stock.ContainerBox_FindLeftToPlayer() is { } left
            ? To(left) with { Above = AboveBoxes, Detour = new(GoalDetour.FetchBox, left.PeekItemTypeInBox()) } : default;

        // As if it were the goal: into the phone, to the box, and to a place for it. What is on its way needs no word.
        Lead ToAdd(GoalDetour needed)
        {
            if (needed.Role != 0) return new() { IsInPhone = true, Detour = needed };
            var thing = needed.Goods;
            if (!thing.HasValue()) return default;
            var way = needed.Field.HasValue() ? ToRoomOn(city.FarmZone_GetLeastInstalled(needed.Field), needed.Field)
                : _LeadTo(thing.FarmSourceType == 0 ? new() { TaskType = Task_InstallFacility, TargetEntityType1 = thing }
                    : new() { TaskType = Task_PlaceFarmSource, TargetEntityType1 = Design.EntityWrapper.CanBeAcceptedIn(thing), TargetEntityType2 = thing }, player);
            return way != default ? way with { Detour = needed } : default;
        }

        bool IsNobodyComing() => Clock.IsTimeStoreClosed() && !_WaitingMenu.TryGetMissingMenu(out _);

        static Lead ToOrder(QVEntityTypeContainer goods) => new() { IsInPhone = true, Detour = new(GoalDetour.Order, goods) };

        bool IsAnybodyToServe() => _WaitingMenu.TryGetMissingMenu(out _)
            || stock.Counter_Get(QVInteractableType.QVType.Counter_FrontDesk1)?.Occupier_IsOccupiedByStaff(QVStaffPointType.Working) == false;

        // Without an order somebody has to be asked for his money first, unless a cashier does; without the dish there is nothing to hand out.
        QVPfInteractableObjectBase? NextToServe(Vector3 from)
        {
            if (!_WaitingMenu.TryGetMissingMenu(out var missing))
                return stock.Counter_Get(QVInteractableType.QVType.Counter_FrontDesk1) is { } till && !till.Occupier_IsOccupiedByStaff(QVStaffPointType.Working)
                    ? till : stock.MenuServeTable_FindBest(from);
            if (missing == default || NextStepTo(missing) is not { } step) return stock.MenuServeTable_FindBest(from);
            if (!lacking.HasValue()) lacking = missing;
            return step;
        }

        Lead ToEmpty(QVPfContainerBoxBase box)
        {
            var contents = box.PeekItemTypeInBox();
            if (contents.FarmSourceType != 0)
                return To(stock.Util_FindBest_FarmField_PlacingFarmSource(from, Design.EntityWrapper.CanBeAcceptedIn(contents), contents));
            // Furniture that has no place yet belongs in no silo.
            if (contents.InteractableType != 0) return default;
            if (box.IsBoxEmpty()) return To(stock.FindNearestTrashCan(from, true, false), atWork: true);
            return stock.Util_FindBest_SiloToStore(from, contents) is { } silo
                ? To(silo, atWork: true) with { Detour = new(GoalDetour.StoreIn, contents) } : default;
        }

        QVPfInteractableObjectBase? NextStepTo(QVEntityTypeContainer goods) => stock.FindNextStepTo(from, goods, out lacking);

        Lead To(QVPfInteractableObjectBase? thing, bool atWork = false)
        {
            if (!thing.IsAlive()) return default;
            var way = _To(thing, atWork);
            if (!lacking.HasValue()) return way;
            if (thing is QVPfFarmFieldBase field && field.WillGive(lacking.FarmProduceType))
            {
                var soon = new GoalDetour(GoalDetour.ComesSoon, lacking);
                // Others see to it: he would only stand there.
                return field.IsTended && _askedFor is null ? new() { Detour = soon } : way with { Detour = soon };
            }
            return way with { Detour = new(stock.LiesReadyIn(thing, lacking) ? GoalDetour.Collect : GoalDetour.StoreNeeds, lacking) };
        }

        // Once he is there he needs no way, and may choose another place.
        static Lead ToGround(SceneObject? room, Vector3 from) =>
            room is null ? default : new() { Arrow = room, Way = Vector3.Distance(room.Position, from) > Define.MaxAimDistance ? room : null };

        Lead ToRoomOn(QVPfZoneFarm? plot, QVEntityTypeContainer type) =>
            plot?.GetTaskGuidePathPointFor(type, from) is { } place ? new(place, place, place, plot) : default;

        // What was planted or put up elsewhere has to be ordered once more.
        Lead ToBoxOf(QVEntityTypeContainer contents) => stock.ContainerBox_FindWithContentsType(contents) is { } found ? To(found) with { Above = AboveBoxes }
            : goal.TaskType is Task_InstallFacility or Task_PlaceFarmSource && !CityRecord.Order.HasPendingOrder(contents)
                ? ToOrder(contents) : default;
    }
}
