/*
 * Turns the current goal into signs that the player can follow. Callers only mark the guide as
 * stale through _RefreshGuide; OnLateFrame then clears the old signs and lets _ShowWay put up new
 * ones. _LeadTo decides where a goal leads by working back from it to the first step that is still
 * missing, and _ShowWay keeps the answer in _shownLead. About once a second _HasTargetChanged
 * works the lead out again and compares it with the kept one, so the signs follow a world that
 * changes by itself.
 */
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
    /// </summary>
    /// <param name="Needed">The store has none of it: it has to be got first, there.</param>
    readonly record struct Lead(SceneObject? Arrow, SceneObject? View, SceneObject? Way, QVPfEntityBase? Entity,
        QVDirectionType.QVDirection Direction = QVDirectionType.QVDirection.Down, float Above = 0, bool IsInPhone = false, QVEntityTypeContainer Needed = default);

    /// <summary>
    /// LookAgainAfter is in seconds, the others are lengths in the world. Within Near of the end of
    /// the way, a way that the player asked for is over.
    /// </summary>
    const float AboveBoxes = 0.45f, WayEndRadius = 0.3f, LookAgainAfter = 1, Near = 2.5f;

    /// <summary>
    /// Compared by value with each newly found lead: a difference in any part, even only in Needed,
    /// puts the signs up anew.
    /// </summary>
    Lead _shownLead;
    float _sinceLook;

    QVPfUITargetIndicator? _uiTargetIndicator;
    QVPfTargetIndicator? _targetIndicator;
    QVPfGuideLineToTarget? _guidePathToDestination;
    QVPfUIHandClick? _handClick;
    /// <summary>
    /// The two "shown" flags are false while work waits for the end of the frame. _mayTurnView
    /// collects whether any caller in this frame allowed the view to turn.
    /// </summary>
    bool _isGuideShown = true, _isProgressShown = true, _mayTurnView;

    /// <summary>What the goal leads to, whichever signs there are.</summary>
    public QVPfEntityBase? GuidedTo => _shownLead.Entity;

    /// <summary>
    /// The flag is turned round here: to ignore the automatic camera means that the view may not
    /// turn.
    /// </summary>
    public void TryToShowCurrentTaskGuide(int currentTaskIndex, bool ignoreCameraAutoRotate) => _RefreshGuide(!ignoreCameraAutoRotate);

    void _RefreshGuide(bool mayTurnView = false)
    {
        _isGuideShown = false;
        // Or-ed, so that a later call in the same frame without the permission does not take back
        // an earlier one. OnLateFrame resets it once the way is shown.
        _mayTurnView |= mayTurnView;
    }

    /// <summary>Who asks for it sees all that leads to his goal, as if it were new to him, until he is there or has seen enough.</summary>
    void _ShowWayAgain()
    {
        // A switch: asking a second time turns the extra signs off again.
        GameState.IsWayAsked = !GameState.IsWayAsked;
        _RefreshGuide();
    }

    protected override void OnLateFrame()
    {
        // Progress made several times within a frame is written once.
        if (_Chain.GetDirty()) _Chain.Save();
        if (!_isProgressShown)
        {
            _isProgressShown = true;
            _Hud?.UINextTask?.ShowTaskCompleteEffect();
            _Hud?.UINextTask?.RefreshUI();
        }
        // These two are renewed in every frame, since the player may begin to place something
        // while the lead stays the same.
        _uiTargetIndicator?.IsPlacing = _mainCharacter.IsAlive() && _mainCharacter.IsPlacing;
        _uiTargetIndicator?.Panel = _mainCharacter.IsAlive() ? _mainCharacter.PanelAtEdge : null;
        // The order matters: the timed look happens only while the guide is up to date. A stale
        // guide is rebuilt at once and does not wait for the timer.
        if (_isGuideShown && !_HasTargetChanged()) return;
        _isGuideShown = true;
        // Clears even when no goal follows or the game has stopped; otherwise old arrows would
        // stay up.
        _ClearGuide();
        if (GameState.IsGamePlaying && _CurrentGoal is { } goal && _mainCharacter.IsAlive()) _ShowWay(goal, _mainCharacter);
        _mayTurnView = false;
    }

    /// <summary>A bed ripens, a machine gets ready, a table gets dirty: looks again now and then.</summary>
    bool _HasTargetChanged()
    {
        if ((_sinceLook += Time.Delta) < LookAgainAfter) return false;
        _sinceLook = 0;
        if (!GameState.IsGamePlaying || _CurrentGoal is not { } goal || !_mainCharacter.IsAlive()) return false;
        var lead = _LeadTo(goal, _mainCharacter);
        // Usually only a different lead counts. But if the way was asked for and its end is within
        // 2.5, the wish is fulfilled: it is switched off, and true is returned so that the extra
        // signs go away though the lead is the same.
        if (!GameState.IsWayAsked || lead.Way is null || Vector3.Distance(lead.Way.Position, _mainCharacter.GetPosition()) > Near) return lead != _shownLead;
        GameState.IsWayAsked = false;
        return true;
    }

    void _ShowWay(Goal goal, QVPfCharacterPlayer player)
    {
        // The former lead is read before it is overwritten; the comparison further down needs
        // both.
        var (lead, before, isAsked) = (_LeadTo(goal, player), _shownLead, GameState.IsWayAsked);
        _shownLead = lead;
        // A goal that takes several steps is explained only until the first one is done. With 5 to
        // harvest, the arrows are there at 0 of 5 and gone from 1 of 5 on, unless the player asks.
        // The line on the ground does not depend on this.
        bool isNew = isAsked || goal.TotalCountToComplete == 1 || _Chain.GetTaskClearedCount(_Chain.GetCurrentWorkingTaskIndex()) == 0;
        // Asking overrides the goal's own choice of signs, but not the turning of the view, which
        // still needs the goal's flag and _mayTurnView.
        bool hasSign = isNew && (isAsked || (lead.IsInPhone ? goal.ShowUITutorialHand : goal.Show3DArrowIndicator));
        // Without a sign the default is passed, which takes away what an earlier lead needed.
        _Hud?.UINextTask?.ShowNeeded(hasSign ? lead.Needed : default);
        if (hasSign && lead.IsInPhone) _PointAtPhone();
        if (hasSign && lead.Arrow is not null) _ShowArrows(lead);
        if (isNew && _mayTurnView && goal.RotateCameraAtTarget && lead.View is not null) player.TryToShowCameraAtTarget(lead.View, goal.RotateCameraAtTargetDelayTime);
        if ((isAsked || goal.ShowPathToDestination) && lead.Way is not null)
        {
            _guidePathToDestination = Pool.PopupObject<QVPfGuideLineToTarget>(Key.QVPfGuideLineToTarget, Object);
            _guidePathToDestination?.SetLine(player.Object, lead.Way, WayEndRadius);
            // Only for goals that want a path themselves; a path shown just because the player
            // asked gets no direction mark.
            if (goal is { ShowPathToDestination: true, ShowDirectionUIToTarget: true } && lead.Entity is not null)
                player.RefreshTutorialDirectionToTarget(lead.Entity, lead.View ?? lead.Way);
        }
        // The hand at the button means only this place.
        if (lead.Entity != before.Entity) player.RefreshActionMenusForExplorer();
        // The signs were made just now, so a player who already works at something needs them
        // hidden again.
        TryToShowTargetIndicator(!player.IsOccupyingSomething());
    }

    /// <summary>
    /// The lead must have an arrow point; the caller checks that. Either sign may be missing if the
    /// pool gives none.
    /// </summary>
    void _ShowArrows(Lead lead)
    {
        var offset = new Vector3(0, lead.Above, 0);
        _uiTargetIndicator = Pool.PopupObject<QVPfUITargetIndicator>(Key.QVPfUITargetIndicator, Object);
        _uiTargetIndicator?.SetTarget(lead.Arrow);
        _uiTargetIndicator?.SetTargetOffset(offset);
        _targetIndicator = Pool.PopupObject<QVPfTargetIndicator>(Key.QVPfTargetIndicator, Object);
        if (_targetIndicator is null) return;
        // Placed at the target right away, before it starts to follow it.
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

    /// <summary>
    /// The fields are set to null as well, so that TryToShowTargetIndicator and OnLateFrame no
    /// longer touch signs that were given back.
    /// </summary>
    void _ClearGuide()
    {
        _uiTargetIndicator?.DestroySelf();
        _targetIndicator?.DestroySelf();
        _guidePathToDestination?.DestroySelf();
        (_uiTargetIndicator, _targetIndicator, _guidePathToDestination) = (null, null, null);
        _TryToClearHandClick();
        if (_mainCharacter.IsAlive()) _mainCharacter.ClearTutorialDirectionToTarget();
    }

    public void NotifyInteractableObjectPickedUp(QVPfEntityBase? obj)
    {
        // What the player carries decides the next step: with the right seeds in hand the lead
        // goes to a bed, without them to a box or into the phone. Other things do not change it.
        if (obj is QVPfContainerBoxBase) _RefreshGuide();
    }

    public void NotifyInteractableObjectDropped(QVPfEntityBase? obj) => NotifyInteractableObjectPickedUp(obj);

    /// <summary>What the hands in the phone's store lead to before the goal can be reached.</summary>
    QVEntityTypeContainer _FindWhatToOrderFirst() =>
        _CurrentGoal is { } goal && _mainCharacter.IsAlive() && _LeadTo(goal, _mainCharacter) is { IsInPhone: true } lead ? lead.Needed : default;

    /// <summary>Where the goal is reached. While what that takes is missing, it leads to the next step.</summary>
    Lead _LeadTo(Goal goal, QVPfCharacterPlayer player)
    {
        // Asked by _ShowWay, by the timed look and by the phone, so it only finds the answer and
        // shows nothing. A default lead means that there is nothing to point at right now.
        if (_city is not { } city) return default;
        var (stock, from, box) = (Stock, player.GetPosition(), player.GetHoldingContainerBox());
        var (first, second) = (goal.TargetEntityType1, goal.TargetEntityType2);
        switch (goal.TaskType)
        {
            case Task_Buy_FarmZone: return ToSignOf(city.FarmZone_GetNearestToBuy(from));
            case Task_Buy_TableZone: return ToSignOf(city.TableZone_GetNextToBuy());
            case Task_Buy_FishingZone: return ToSignOf(city.FishingZone_GetNextToBuy());

            // Once he holds any box, there is nothing more to show for these goals.
            case Task_ContainerBox_PickUp or Task_ContainerBox_Open: return box is null ? ToBoxOf(first) : default;
            case Task_TrashEmptyContainerBox when box is null:
                return stock.ContainerBox_FindEmptyBox() is { } empty ? new(null, null, empty.Object, empty) : default;
            // Reached only with a box in his hands; a trash can is shown only if that box is
            // empty.
            case Task_TrashEmptyContainerBox: return box.IsBoxEmpty() ? To(stock.FindNearestTrashCan(from, true, false), atWork: true) : default;
            case Task_InstallFacility: return ToPutUp(first);

            case Task_PlaceFarmSource: return ToSow(second);
            case Task_Feed:
                if (stock.Util_FindBest_FarmField_Feed(from, first, second) is not { } hungry) return default;
                // Animals are fed at their trough when the field has one; everything else leads to
                // the field itself.
                return QVInteractableType.IsTypeFarmFieldAnimal(first.InteractableType) && hungry.Feed_GetFeedBinRef() is { } trough
                    ? new(trough.GetFeedEffectPoint(), trough.Object, trough.Object, trough) : To(hungry);
            case Task_Harvest:
                // With nothing ripe, the lead goes to whatever brings this produce, which may be
                // as far back as buying seeds. The cases below do the same with ToGet.
                return stock.Util_FindBest_FarmField_Harvest(from, first, second) is { } ripe ? To(ripe) : ToGet(Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(second));
            case Task_CollectFarmProduce: return stock.FindReady(from, first) is { } harvest ? To(harvest) : ToGet(first);
            case Task_Milking:
                return stock.Util_FindBest_FarmField_Milking(from, out var cow) is { } pen ? ToAnimal(pen, cow!) : ToGet(QVFarmProduceType.QVType.Dairy_Milk);
            case Task_Slaughter:
                return stock.Util_FindBest_FarmField_Slaughter(from, first, out var animal) is { } yard ? ToAnimal(yard, animal!)
                    : ToGet(Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(first));
            // All baskets may be full.
            case Task_Fishing: return stock.Util_FindBest_FishingPoint_Fishing(from) is { } pier ? To(pier, atWork: true) : ToGet(QVFarmProduceType.QVType.Fish_Random);
            case Task_DigUpWithered: return To(stock.Util_FindBest_FarmField_DigUpWithered(from));

            case Task_EnterMachine: return To(stock.Util_FindBest_MachineToEnter(from, first), atWork: true);
            // Only when a machine has work waiting. Otherwise the next case takes the same goal
            // and leads to the missing goods.
            case Task_ProcessProcessingUnit when stock.Util_FindBest_ToProcessInProcessingUnit(from, first, second) is { } machine: return To(machine, atWork: true);
            case Task_StoreIn or Task_ProcessProcessingUnit or Task_CollectProcessingUnit: return ToGet(second);

            // The cases for this goal are tried from top to bottom and must stay in this order:
            // first the dish must be acquired, then it must be on offer, and only then does a
            // guest at the counter matter.
            case Task_CheckoutCustomer when second.MenuType != 0 && !Saves.MenuPrice.IsMenuAcquired(second.MenuType): return new() { IsInPhone = true };
            // Nobody orders it yet.
            case Task_CheckoutCustomer when second.MenuType != 0 && !stock.IsOffered(second.MenuType): return ToGet(second);
            case Task_CheckoutCustomer when stock.Counter_GetCustomerCountWaitInCounter() > 0 || Hub.Util_CanMoreCustomersOrder():
                return To(stock.Counter_Get(first), atWork: true);
            // While too many wait for their food, nobody else comes to pay; and while nobody has paid, there is nobody to serve.
            case Task_CheckoutCustomer or Task_ServeCustomer:
                // Three outcomes: no order is waiting, so to the counter; a dish is missing, so to
                // whatever makes it; or dish is 0, so the food is there and has to be served.
                return !_WaitingMenu.TryGetMissingMenu(out var dish) ? To(stock.Counter_Get(QVInteractableType.QVType.Counter_FrontDesk1), atWork: true)
                    : dish != 0 ? ToGet(dish) : To(stock.MenuServeTable_FindBest(from), atWork: true);
            case Task_CleanTable: return stock.FindTableToClean(null, out var table, out _) ? To(table) : default;
            case Task_SetPriceOfMenuInStore: return To(city.GetMenuTitle());

            case Task_SetPriceOfMenuInApp or Task_OrderInventory or Task_AcquireLicence or Task_ExpandStore or Task_HireStaff or Task_UpgradeStaff:
                return new() { IsInPhone = true };
            default: return default;
        }

        // The arrow hangs at the thing either way. With atWork the way ends where somebody stands
        // to work at it, not at its middle.
        static Lead To(QVPfEntityBase? thing, bool atWork = false) => !thing.IsAlive() ? default
            : new(thing.GetIndicatorPoint(), thing.Object, atWork ? thing.Occupier_GetStaffPoint(QVStaffPointType.Working) : thing.Object, thing, thing.GetIndicatorDirection());

        static Lead ToSignOf(QVPfZoneBase? land) => !land.IsAlive() ? default : new(land.GetIndicatorPoint(), land.Sign, land.GetTaskGuidePathPoint(), land);

        // The arrow follows the animal, while the view and the way lead to its pen, which is also
        // the entity.
        static Lead ToAnimal(QVPfFarmFieldBase pen, QVPfFarmSourceAnimalBase animal) =>
            new(animal.GetIndicatorPoint(), pen.Object, pen.Object, pen, animal.GetIndicatorDirection());

        // There is nothing to do yet: only who asks is led there.
        static Lead ToWaitAt(QVPfInteractableObjectBase place) => GameState.IsWayAsked ? To(place, atWork: place is QVPfFarmProcessUnitBase) : default;

        // Without a plot that can take this type, the lead goes to the sign of the nearest one for
        // sale. A plot with no place for it gives no lead.
        Lead ToPlotFor(QVEntityTypeContainer type) => city.FarmZone_GetLeastInstalled(type) is not { } plot ? ToSignOf(city.FarmZone_GetNearestToBuy(from))
            : plot.GetTaskGuidePathPointFor(type) is { } place ? new(place, place, place, plot) : default;

        // A box that is lying there comes first. If one is on order, there is nothing to do but
        // wait; otherwise the phone is shown, with the contents as what is needed.
        Lead ToBoxOf(QVEntityTypeContainer contents) => stock.ContainerBox_FindWithContentsType(contents) is { } found ? To(found) with { Above = AboveBoxes }
            : CityRecord.Order.HasPendingOrder(contents) ? default : new() { IsInPhone = true, Needed = contents };

        // Fields come in no box and go straight to a plot. Other things must be in his hands
        // first; then only those for the farm have a place to point at, and the rest give no lead.
        Lead ToPutUp(QVEntityTypeContainer type) => QVInteractableType.IsTypeFarmField(type.InteractableType) ? ToPlotFor(type)
            : box?.PeekItemTypeInBox() != type ? ToBoxOf(type)
            : QVInteractableType.IsPlaceableOnFarmZone(type.InteractableType) ? ToPlotFor(type) : default;

        Lead ToSow(QVEntityTypeContainer source)
        {
            // Empty hands count as the wrong contents too, so both lead to the box of seeds.
            if (box?.PeekItemTypeInBox() != source) return ToBoxOf(source);
            var field = Design.EntityWrapper.CanBeAcceptedIn(source);
            // If no bed can take the seeds, a new one is needed: the plot is shown, or the sign of
            // one to buy, and the field is named as needed.
            return stock.Util_FindBest_FarmField_PlacingFarmSource(from, field, source) is { } bed ? To(bed) : ToPlotFor(field) with { Needed = field };
        }

        // From the crate in his hands back to the seeds.
        Lead ToGet(QVEntityTypeContainer goods)
        {
            // Both sides are converted before they are compared, so that types which convert to
            // the same one count as the same goods.
            if (box is not null && QVEntityTypeContainer.ConvertedTypeOf(box.PeekItemTypeInBox()) == QVEntityTypeContainer.ConvertedTypeOf(goods))
                return To(stock.Util_FindBest_SiloToStore(from, goods), atWork: true);
            if (stock.ContainerBox_FindWithContentsType(goods) is { } crate) return To(crate) with { Above = AboveBoxes };
            // Goods that are ready come before any machine still at work, so he is not told to
            // wait while something can be collected.
            if (stock.FindReady(from, goods) is { } place) return To(place, atWork: place is QVPfFarmProcessUnitBase);
            if (stock.FindMachineMaking(goods) is { } busy) return ToWaitAt(busy);
            // No recipe means that the goods are caught or grown. Fish lead to a pier; without a
            // field growing the goods he has to sow. A field that has feed and nothing fully grown
            // only needs waiting, any other needs him.
            if (Design.Util_AllIngredientFor(goods) is not { } recipe)
                return QVFarmProduceType.IsTypeFish(goods.FarmProduceType) ? To(stock.Util_FindBest_FishingPoint_Fishing(from), atWork: true)
                    : stock.FindFieldGrowing(from, goods.FarmProduceType) is not { } field ? ToSow(QVGameManagerStock.FindSourceOf(goods.FarmProduceType))
                    : field.Feed_GetCurrentAmount() > 0 && field.FarmSources_GetFullyGrown() is null ? ToWaitAt(field) : To(field);
            // The first part that is lacking decides, and the search goes on from there in the
            // same way, down to something he can do now. This ends only as long as no recipe needs
            // its own product somewhere below.
            foreach (var part in recipe)
                if (CityRecord.Silo_Lacks(part)) return ToGet(part.EntityType);
            var type = Design.Util_GetMachineFor(goods);
            // All parts are there, so only the machine counts: to the best one to enter if the
            // city owns any, otherwise to getting one and putting it up.
            return CityRecord.StockEtcInCity.GetTotalCountOf(type) > 0 ? To(stock.Util_FindBest_MachineToEnter(from, type), atWork: true) : ToPutUp(type);
        }
    }
}
