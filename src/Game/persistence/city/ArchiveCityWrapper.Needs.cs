namespace Game;

/// <summary>
/// What the waiting orders lack, from the dish back to the field. All trades ask here what comes first; where nobody waits for
/// anything, they go by their own order.
/// </summary>
public sealed partial class ArchiveCityWrapper
{
    /// <summary>The turn of what no order lacks: after all others.</summary>
    public const ulong NobodyWaits = ulong.MaxValue;

    readonly List<(QVMenuType.QVType Menu, ulong OrderID)> _missingDishes = [];
    readonly List<(QVEntityTypeContainer Goods, int Count, ulong OrderID)> _needs = [];
    readonly List<(QVMenuType.QVType Menu, ulong OrderID, DishStage Stage, QVEntityTypeContainer At)> _stages = [];
    readonly Dictionary<QVEntityTypeContainer, int> _spare = [], _unfinished = [], _finished = [];

    /// <summary>What an ordered dish waits for; for nothing when one lies ready.</summary>
    public enum DishStage { None, Ingredient, Cook, Machine, TakingOut }

    /// <summary>Looks at orders, silo and machines anew; the questions below are answered by that.</summary>
    public void Needs_LookRound()
    {
        _needs.Clear();
        _stages.Clear();
        Silo_GetAndFillIngredientsForQuery(_spare);
        ProcessingData.FillCounts(_unfinished, _finished);
        CustomerWaitingMenu.FillMissing(_missingDishes, int.MaxValue, static _ => true);
        foreach (var (menu, order) in _missingDishes)
        {
            var stage = _StageOf(menu, out var at);
            int first = _needs.Count;
            _Need(menu, 1, order);
            _stages.Add((menu, order, stage, stage == DishStage.Ingredient ? _OriginOf(at, first) : at));
        }
    }

    Predicate<ulong> _HasRoom => field ??= Machine_HasRoom;

    DishStage _StageOf(QVEntityTypeContainer dish, out QVEntityTypeContainer at)
    {
        var machine = Design.Util_GetMachineFor(dish);
        at = machine;
        if (_finished.GetValueOrDefault(dish) > 0)
        {
            at = ProcessingData.FindHolderOf(dish);
            return DishStage.TakingOut;
        }
        if (_unfinished.GetValueOrDefault(dish) > 0) return DishStage.Machine;
        if (Design.Util_AllIngredientFor(dish) is not { } recipe) return DishStage.None;
        for (int i = 0; i < recipe.Count; i++)
        {
            at = QVEntityTypeContainer.ConvertedTypeOf(recipe[i].EntityType);
            if (_spare.GetValueOrDefault(at) < recipe[i].EntityCount) return DishStage.Ingredient;
        }
        at = machine;
        // No cook could begin it while the oven is full.
        return StockEtcInCity.HasAny(machine, _HasRoom) ? DishStage.Cook : DishStage.Machine;
    }

    /// <summary>The oldest order takes what is there, and for the rest it needs the ingredients.</summary>
    void _Need(QVEntityTypeContainer goods, int count, ulong orderID)
    {
        goods = QVEntityTypeContainer.ConvertedTypeOf(goods);
        if (_IsCovered(_spare, goods, ref count)) return;
        _needs.Add((goods, count, orderID));
        if (_IsCovered(_finished, goods, ref count) || _IsCovered(_unfinished, goods, ref count) || Design.Util_AllIngredientFor(goods) is not { } recipe) return;
        for (int i = 0; i < recipe.Count; i++) _Need(recipe[i].EntityType, recipe[i].EntityCount * count, orderID);
    }

    /// <summary>Bread waits for flour, but that for wheat.</summary>
    /// <param name="first">Where the needs of the dish begin.</param>
    QVEntityTypeContainer _OriginOf(QVEntityTypeContainer goods, int first)
    {
        if (Design.Util_AllIngredientFor(goods) is not { } recipe) return goods;
        for (int i = 0; i < recipe.Count; i++)
            for (int need = first; need < _needs.Count; need++)
                if (_needs[need].Goods == QVEntityTypeContainer.ConvertedTypeOf(recipe[i].EntityType)) return _OriginOf(_needs[need].Goods, first);
        return goods;
    }

    static bool _IsCovered(Dictionary<QVEntityTypeContainer, int> stock, QVEntityTypeContainer goods, ref int count)
    {
        int taken = Math.Min(stock.GetValueOrDefault(goods), count);
        if (taken > 0) stock[goods] -= taken;
        return (count -= taken) == 0;
    }

    /// <summary>The oldest order that lacks it, when older ones have got those that are under way.</summary>
    public ulong Needs_WhoLacks(QVEntityTypeContainer goods, int underWay = 0)
    {
        goods = QVEntityTypeContainer.ConvertedTypeOf(goods);
        foreach (var need in _needs)
            if (need.Goods == goods && (underWay -= need.Count) < 0) return need.OrderID;
        return NobodyWaits;
    }

    /// <param name="at">The machine, or what has to come first: wheat, if there is none for the flour either.</param>
    public DishStage Needs_StageOf(ulong orderID, QVMenuType.QVType menu, out QVEntityTypeContainer at)
    {
        at = default;
        foreach (var dish in _stages)
        {
            if (dish.OrderID != orderID || dish.Menu != menu) continue;
            at = dish.At;
            return dish.Stage;
        }
        return DishStage.None;
    }

    /// <summary>What the oldest dish that cannot be cooked waits for, unless some of it is on its way.</summary>
    public QVEntityTypeContainer Needs_FindLackingIngredient()
    {
        Needs_LookRound();
        foreach (var dish in _stages)
            if (dish.Stage == DishStage.Ingredient && Silo_CountOnItsWay(dish.At) == 0) return dish.At;
        return default;
    }

    /// <summary>What would go into this machine next for an order, unless some is on its way: another one would stand still for want of it too.</summary>
    public QVEntityTypeContainer Needs_FindLackingIn(QVEntityTypeContainer machine)
    {
        Needs_LookRound();
        foreach (var need in _needs)
        {
            if (Design.Util_GetMachineFor(need.Goods) != machine || Design.Util_AllIngredientFor(need.Goods) is not { } recipe) continue;
            for (int i = 0; i < recipe.Count; i++)
                if (Needs_WhoLacks(recipe[i].EntityType) <= need.OrderID && Silo_CountOnItsWay(recipe[i].EntityType) == 0) return recipe[i].EntityType;
        }
        return default;
    }

    /// <summary>Orders lack more of it than the machines are about to hand out, and all that it takes is there.</summary>
    public bool Needs_CanMake(QVEntityTypeContainer goods) => _LacksMoreOf(goods) && Silo_HasAllIngredient(Design.Util_AllIngredientFor(goods)!);

    // One from each: those that queue behind it come no sooner than from another machine.
    bool _LacksMoreOf(QVEntityTypeContainer goods) =>
        Needs_WhoLacks(goods, Math.Min(ProcessingData.CountOf(goods), StockEtcInCity.GetTotalCountOf(Design.Util_GetMachineFor(goods)))) != NobodyWaits;

    /// <summary>What orders lack that the machines of the farm could make; or else what these lack for it.</summary>
    public QVEntityTypeContainer Needs_FindToMake()
    {
        Needs_LookRound();
        QVEntityTypeContainer missing = default;
        foreach (var goods in QVFarmProcessedType.GetAllTypes())
        {
            if (Needs_CanMake(goods)) return goods;
            if (!missing.HasValue() && _LacksMoreOf(goods)) missing = Design.Util_AllIngredientFor(goods)!.First(Silo_Lacks).EntityType;
        }
        return missing;
    }

    /// <summary>More ordered dishes wait for a cook than there are cooks, and another one can be hired.</summary>
    public bool Needs_HasTooFewCooks()
    {
        const QVStaffType.QVKind Cook = QVStaffType.QVKind.Chef;
        int cooks = Saves.Staff.Util_GetAllStaffKindCount(Cook, true, true);
        if (cooks >= Design.StaffInfo.GetStaffMaxHireCount(Cook)
            || Design.StaffInfo.UnlockConditionOf(Cook)?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) == false) return false;
        Needs_LookRound();
        int waiting = 0;
        foreach (var dish in _stages) waiting += dish.Stage == DishStage.Cook ? 1 : 0;
        return waiting > cooks;
    }

    /// <summary>Fills the list with all that the silo lacks for the waiting orders.</summary>
    public void Needs_FillIngredients(List<QVEntityTypeContainer> ingredients)
    {
        Needs_LookRound();
        ingredients.Clear();
        foreach (var need in _needs)
            if (need.Goods.MenuType == QVMenuType.QVType.None && !ingredients.Contains(need.Goods)) ingredients.Add(need.Goods);
    }

    /// <summary>No older order needs the ingredients that are there.</summary>
    public bool Needs_LeaveEnoughFor(IReadOnlyList<QVDataTypeIngredientType> recipe, ulong orderID)
    {
        for (int i = 0; i < recipe.Count; i++)
        {
            var (goods, count) = (QVEntityTypeContainer.ConvertedTypeOf(recipe[i].EntityType), recipe[i].EntityCount);
            if (orderID == NobodyWaits ? _spare.GetValueOrDefault(goods) < count : Needs_WhoLacks(goods) < orderID) return false;
        }
        return true;
    }
}
