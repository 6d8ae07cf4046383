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
    readonly List<(ulong OrderID, QVMenuType.QVType Menu, QVEntityTypeContainer Goods)> _lacking = [];
    readonly Dictionary<QVEntityTypeContainer, int> _spare = [], _unfinished = [], _finished = [];

    /// <summary>Looks at orders, silo and machines anew; the questions below are answered by that.</summary>
    public void Needs_LookRound()
    {
        _needs.Clear();
        Silo_GetAndFillIngredientsForQuery(_spare);
        ProcessingData.FillCounts(_unfinished, _finished);
        CustomerWaitingMenu.FillMissing(_missingDishes, int.MaxValue, static _ => true);
        foreach (var (menu, order) in _missingDishes) _Need(menu, 1, order);
    }

    /// <summary>The oldest order takes what is there, and for the rest it needs the ingredients.</summary>
    void _Need(QVEntityTypeContainer goods, int count, ulong orderID)
    {
        goods = QVEntityTypeContainer.ConvertedTypeOf(goods);
        if (_IsCovered(_spare, goods, ref count)) return;
        _needs.Add((goods, count, orderID));
        if (_IsInMachines(goods, ref count) || Design.Util_AllIngredientFor(goods) is not { } recipe) return;
        for (int i = 0; i < recipe.Count; i++) _Need(recipe[i].EntityType, recipe[i].EntityCount * count, orderID);
    }

    bool _IsInMachines(QVEntityTypeContainer goods, ref int count) => _IsCovered(_finished, goods, ref count) || _IsCovered(_unfinished, goods, ref count);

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

    /// <summary>The oldest order that lacks it. A new kind of harvest comes before all others: guests order nothing that has never been in the silo.</summary>
    public ulong Needs_WhoWaitsFor(QVEntityTypeContainer goods) => goods.FarmProduceType != 0 && !Silo_HasHad(goods) ? 0 : Needs_WhoLacks(goods);

    /// <summary>
    /// What there is none of that the waiting dishes need, those of the oldest order first, in a list that is filled anew with each question. What is being
    /// made is not lacking.
    /// </summary>
    public List<(ulong OrderID, QVMenuType.QVType Menu, QVEntityTypeContainer Goods)> Needs_ListLacking()
    {
        _lacking.Clear();
        ProcessingData.FillCounts(_unfinished, _finished);
        CustomerWaitingMenu.FillMissing(_missingDishes, int.MaxValue, static _ => true);
        foreach (var (menu, order) in _missingDishes)
        {
            int count = 1;
            if (!_IsInMachines(menu, ref count) && _FindLacking(menu) is var goods && goods.HasValue()) _lacking.Add((order, menu, goods));
        }
        return _lacking;
    }

    /// <summary>Down to what is grown or caught: of a hot dog without sausages and pork it is the pork; with pork, the sausage.</summary>
    QVEntityTypeContainer _FindLacking(QVEntityTypeContainer goods)
    {
        if (Design.Util_AllIngredientFor(goods) is not { } recipe) return default;
        for (int i = 0; i < recipe.Count; i++)
        {
            var part = recipe[i].EntityType;
            int count = recipe[i].EntityCount - Silo_GetIngredientQuantity(part);
            if (count > 0 && !_IsInMachines(part, ref count)) return _FindLacking(part) is var first && first.HasValue() ? first : part;
        }
        return default;
    }

    /// <summary>No older order needs the ingredients that are there.</summary>
    public bool Needs_LeaveEnoughFor(QVEntityTypeContainer output, ulong orderID)
    {
        var recipe = Design.Util_AllIngredientFor(output)!;
        for (int i = 0; i < recipe.Count; i++)
        {
            var (goods, count) = (QVEntityTypeContainer.ConvertedTypeOf(recipe[i].EntityType), recipe[i].EntityCount);
            // The next guest may want milk as well as cheese: there is to be as much of the one as of the other.
            if (orderID == NobodyWaits && Design.MenuInfo.IsInDishes(goods)) count += Silo_GetIngredientQuantity(output) + ProcessingData.CountOf(output);
            if (orderID == NobodyWaits ? _spare.GetValueOrDefault(goods) < count : Needs_WhoLacks(goods) < orderID) return false;
        }
        return true;
    }
}
