using Engine;
using Menu = Game.QVMenuType.QVType;

namespace Game;

/// <summary>Cooks what guests wait for, and only when nothing is short one portion of each menu ahead.</summary>
public sealed class QVStaffRole_ChefBrain : QVStaffRole_ProcessingWorkerBrainBase
{
    const int _ProactiveMaxMenuCountPerType = 1, _MinimumEmptyServingStationSlotForProactiveCooking = 2, EmptySlotsToCollectAhead = 3;

    // What a colleague is about to cook counts as planned, or all would cook the same soup.
    static readonly List<QVStaffRole_ChefBrain> _atWork = [];

    readonly Dictionary<Menu, int> _waitedFor = [], _plannedMenus = [];

    static QVStaffRole_ChefBrain() => Run.OnEnd(_atWork.Clear);

    Predicate<Menu> _CanMake => field ??= menu => _plannedMenus.ContainsKey(menu) || _HasIngredientsFor(menu);

    static QVStaticDataStaffInfo _Times => Design.StaffInfo;

    public override QVStaffType.QVKind RoleType => QVStaffType.QVKind.Chef;

    protected override Dictionary<ulong, QVPfFarmProcessUnitBase> _CandidateUnits => Stock.ProcessingUnit_GetAllCookers();

    protected override Work _CollectWork => new(QVStaffTaskType.CollectCookingOutputToServingStation, _Times.Chef_TaskRetryDelaySec,
        _Times.Chef_Collect_DelayBeforeEvaluate, _Times.Chef_Collect_DelayBeforeAction,
        _Times.Chef_Collect_DelayWorkAnimation, _Times.Chef_Collect_DelayAfterAction);

    protected override Work _EnqueueWork => new(QVStaffTaskType.RunCookingQueue, _Times.Chef_TaskRetryDelaySec,
        _Times.Chef_Enqueue_DelayBeforeEvaluate, _Times.Chef_Enqueue_DelayBeforeAction,
        _Times.Chef_Enqueue_DelayWorkAnimation, _Times.Chef_Enqueue_DelayAfterAction);

    protected override List<QVEntityTypeContainer>? _FindPossibleOutputs(QVEntityTypeContainer machineType) =>
        Design.MenuInfo.Util_GetPossibleMenusForCooker(machineType);

    /// <summary>What nobody waits for stays in the cooker while the serving stations are nearly full.</summary>
    protected override bool _CanCollect(QVEntityTypeContainer output)
    {
        int free = _FreePlaces;
        if (free <= 0) return false;
        _FillPlannedMenus();
        _FillWaitedFor(free, _CanMake);
        return _waitedFor.GetValueOrDefault(output.MenuType) > CityRecord.Pantry_GetMenuQuantityTotal(output.MenuType)
            || free > EmptySlotsToCollectAhead;
    }

    protected override QVEntityTypeContainer _ChooseOutput(List<QVEntityTypeContainer> possible)
    {
        int free = _FreePlaces, planned = _FillPlannedMenus();
        _FillWaitedFor(free, _CanMake);
        bool isAnyShort = false;
        foreach (var (menu, count) in _waitedFor) isAnyShort |= count > _StoredOrPlanned(menu);
        if (!isAnyShort && free - planned <= _MinimumEmptyServingStationSlotForProactiveCooking) return default;
        foreach (var output in possible)
        {
            var menu = output.MenuType;
            int wanted = isAnyShort ? _waitedFor.GetValueOrDefault(menu) : _ProactiveMaxMenuCountPerType;
            if (wanted > _StoredOrPlanned(menu) && Saves.MenuPrice.IsMenuAcquired(menu) && _HasIngredientsFor(output)) return output;
        }
        return default;
    }

    /// <summary>What keeps him from cooking for those who wait: an ingredient, or else a place for the dishes.</summary>
    public QVEntityTypeContainer FindWhatIsMissing()
    {
        _FillPlannedMenus();
        _FillWaitedFor(int.MaxValue, static _ => true);
        int uncooked = 0;
        foreach (var (menu, count) in _waitedFor)
        {
            if (count <= _StoredOrPlanned(menu) || Design.Util_AllIngredientFor(menu) is not { } recipe) continue;
            for (int i = 0; i < recipe.Count; i++)
                if (CityRecord.Silo_Lacks(recipe[i])) return recipe[i].EntityType;
            uncooked += count - _StoredOrPlanned(menu);
        }
        return uncooked > _FreePlaces ? QVInteractableType.QVType.ServingStation_ServingStation : default(QVEntityTypeContainer);
    }

    static int _FreePlaces => Stock.ServingStation_Util_GetMaxCountForAllServingStation() - CityRecord.Pantry_GetAllMenuQuantityTotal();

    void _FillWaitedFor(int room, Predicate<Menu> canMake) =>
        CityRecord.CustomerWaitingMenu.FillCustomerWaitingMenus(_waitedFor, room, static menu => CityRecord.Pantry_GetMenuQuantityTotal(menu), canMake);

    int _StoredOrPlanned(Menu menu) => CityRecord.Pantry_GetMenuQuantityTotal(menu) + _plannedMenus.GetValueOrDefault(menu);

    /// <summary>All portions that machines hold, finished or not, and that colleagues have picked; answers how many.</summary>
    int _FillPlannedMenus()
    {
        _plannedMenus.Clear();
        foreach (var (id, cooker) in _CandidateUnits)
        {
            if (!cooker.IsAlive() || CityRecord.ProcessingData.GetProcessingDataOf(id) is not { } queue) continue;
            foreach (var item in queue.GetAllWaitingItems()) Add(item.EntityType.MenuType);
            foreach (var item in queue.GetAllCompletedItems()) Add(item.EntityType.MenuType);
        }
        foreach (var chef in _atWork)
            if (chef != this) Add(chef._SelectedOutput.MenuType);
        int count = 0;
        foreach (int portions in _plannedMenus.Values) count += portions;
        return count;

        void Add(Menu menu)
        {
            if (menu != Menu.None) _plannedMenus[menu] = _plannedMenus.GetValueOrDefault(menu) + 1;
        }
    }

    public override void ResetRuntimeState(QVPfNPCStaffAgent agent)
    {
        base.ResetRuntimeState(agent);
        if (!_atWork.Contains(this)) _atWork.Add(this);
    }
}
