using Engine;
using static Game.ArchiveCityWrapper;
using Menu = Game.QVMenuType.QVType;

namespace Game;

/// <summary>Cooks what guests wait for, and only when nothing is short one portion of each menu ahead.</summary>
public sealed class QVStaffRole_ChefBrain : QVStaffRole_ProcessingWorkerBrainBase
{
    const int _ProactiveMaxMenuCountPerType = 1, _MinimumEmptyServingStationSlotForProactiveCooking = 2, EmptySlotsToCollectAhead = 3;

    // What a colleague is about to cook counts as planned, or all would cook the same soup.
    static readonly List<QVStaffRole_ChefBrain> _atWork = [];

    readonly Dictionary<Menu, int> _plannedMenus = [];
    // What is to be cooked for those who wait, the oldest order first.
    readonly List<(Menu Menu, ulong OrderID)> _missing = [];
    // Also what can't be made now.
    readonly HashSet<Menu> _short = [];
    int _planned;
    bool _isAnyShort;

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

    protected override void _TakeStock()
    {
        _planned = _FillPlannedMenus();
        var waiting = CityRecord.CustomerWaitingMenu;
        waiting.FillMissing(_missing, int.MaxValue, static _ => true);
        _short.Clear();
        foreach (var (menu, _) in _missing)
            if (_IsShort(menu)) _short.Add(menu);
        waiting.FillMissing(_missing, waiting.CountRoom(), _CanMake);
        _isAnyShort = false;
        foreach (var (menu, _) in _missing) _isAnyShort |= _IsShort(menu);
    }

    bool _IsShort(Menu menu) => _WhoLacks(menu, _plannedMenus.GetValueOrDefault(menu)) != NobodyWaits;

    /// <summary>What nobody waits for stays in the cooker while the serving stations are nearly full.</summary>
    protected override ulong? _TurnToCollect(QVEntityTypeContainer output)
    {
        ulong turn = _WhoLacks(output.MenuType, 0);
        return turn != NobodyWaits || _FreePlaces > EmptySlotsToCollectAhead ? turn : null;
    }

    protected override ulong? _TurnToMake(QVEntityTypeContainer output)
    {
        var menu = output.MenuType;
        ulong turn = _WhoLacks(menu, _plannedMenus.GetValueOrDefault(menu));
        // Bread for nobody would take the flour from whoever waits until there is corn for his corn bread.
        bool isWanted = _isAnyShort ? turn != NobodyWaits : (_short.Count == 0 || _short.Contains(menu))
            && _FreePlaces - _planned > _MinimumEmptyServingStationSlotForProactiveCooking && _StoredOrPlanned(menu) < _ProactiveMaxMenuCountPerType;
        return isWanted && Saves.MenuPrice.IsMenuAcquired(menu) && _HasIngredientsFor(output) ? turn : null;
    }

    /// <summary>The oldest order for which there is none when older ones have got those that are under way.</summary>
    ulong _WhoLacks(Menu menu, int underWay)
    {
        foreach (var (missing, order) in _missing)
            if (missing == menu && underWay-- == 0) return order;
        return NobodyWaits;
    }

    static int _FreePlaces => Stock.ServingStation_Util_GetMaxCountForAllServingStation() - CityRecord.Pantry_GetAllMenuQuantityTotal();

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
