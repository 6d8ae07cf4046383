/*
 * Decides what a customer orders and which chair he gets, and counts free chairs and waiting
 * guests. An order starts from the acquired menus that have a living cooker, is narrowed by the
 * crops in the silo and by the goal's dish, and is then drawn at random from mains and drinks.
 * Seating tries the tables in shuffled order until one accepts the customer; the table and chair
 * index it gives are what UnoccupyCustomerFromTable takes to free the chair. The two scratch lists
 * are shared between calls and refilled in each draw.
 */
using Engine;

namespace Game;

using Menu = QVMenuType.QVType;

/// <summary>What customers ask: what to order, where to queue and where to sit.</summary>
public sealed partial class QVGameManagerStock
{
    /// <summary>
    /// MostOfOneSort caps mains and drinks separately, so a drawn order has four dishes at most.
    /// MostForGoal is how many waiting orders of the goal's dish are enough.
    /// </summary>
    const int Swaps = 5, MostOfOneSort = 2, MostForGoal = 1;

    /// <summary>
    /// Emptied before each draw. The order itself is a new list, so a later call does not change
    /// one already handed out.
    /// </summary>
    readonly List<Menu> _mainMenusScratch = [], _drinkMenusScratch = [];

    public bool IsOffered(Menu menu) => _ListOffered().Contains(menu);

    List<Menu> _ListOffered()
    {
        // A fresh list, because the steps after this take menus out of it.
        List<Menu> menus = [.. Saves.Util_GetAllAcquiredMenus().Where(_HasCookerFor)];
        // A new recipe is no dish yet while its crop still grows: the first guests who wait for it would keep all others out.
        if (menus.Exists(CityRecord.Silo_HasHadAllFor)) menus.RemoveAll(static menu => !CityRecord.Silo_HasHadAllFor(menu));
        return menus;
    }

    /// <summary>None when nothing can be cooked.</summary>
    /// <param name="requiredMenuType">What the goal wants to be sold. Once somebody waits for it, others order something else.</param>
    public List<Menu>? GetNextCustomerMenuToOrder(Menu requiredMenuType)
    {
        _mainMenusScratch.Clear();
        _drinkMenusScratch.Clear();
        var menus = _ListOffered();
        bool areEnough = CityRecord.CustomerWaitingMenu.CountWaitingFor(requiredMenuType) >= MostForGoal;
        // While the goal still lacks a waiting order, its dish is the whole order, with no drink
        // beside it.
        if (!areEnough && menus.Contains(requiredMenuType)) return [requiredMenuType];
        // The goal's dish is dropped only when something else is on offer; if it is the only dish,
        // customers go on ordering it.
        if (areEnough && menus.Count > 1) menus.Remove(requiredMenuType);
        foreach (var menu in menus) (QVMenuType.IsTypeDrink(menu) ? _drinkMenusScratch : _mainMenusScratch).Add(menu);
        if (_mainMenusScratch.Count + _drinkMenusScratch.Count == 0) return null;

        int mains = DrawCount(_mainMenusScratch), drinks = DrawCount(_drinkMenusScratch);
        // Both counts can be drawn as zero even with menus on offer. One dish is then forced: a
        // drink if there are no mains, a main if there are no drinks, otherwise either by chance.
        if (mains + drinks == 0)
        {
            // Nobody comes for nothing.
            bool wantsDrink = _mainMenusScratch.Count == 0 || _drinkMenusScratch.Count > 0 && RandomGenerator.Instance.GetRange(0, 2) == 1;
            (mains, drinks) = wantsDrink ? (0, 1) : (1, 0);
        }
        List<Menu> order = [];
        Draw(_mainMenusScratch, mains);
        Draw(_drinkMenusScratch, drinks);
        UtilShuffler.ShuffleList(order, Swaps);
        return order;

        // The upper bound is one past the most that may be drawn: 2 for a single menu, 3 for five
        // menus. The count thus never exceeds the list that Draw cuts from.
        static int DrawCount(List<Menu> menus) =>
            menus.Count > 0 ? RandomGenerator.Instance.GetRange(0, Math.Min(menus.Count, MostOfOneSort) + 1) : 0;

        void Draw(List<Menu> menus, int count)
        {
            if (count == 0) return;
            // Shuffling and then taking the front picks different entries, so a dish does not come
            // twice through one draw.
            UtilShuffler.ShuffleList(menus, Swaps);
            order.AddRange(menus.GetRange(0, count));
        }
    }

    bool _HasCookerFor(Menu menu)
    {
        var cookerType = Design.MenuInfo.CookerOf(menu);
        foreach (var cooker in _cookers.Values)
            if (cooker.IsAlive() && cooker.EntityType == cookerType) return true;
        return false;
    }

    public bool HasEmptyTableChairForCustomer(bool includeTrashChair) => GetEmptyTableChairCountForCustomer(includeTrashChair) > 0;

    public int GetEmptyTableChairCountForCustomer(bool includeTrashChair)
    {
        int count = 0;
        foreach (var table in _tableCache.Values)
            if (table.IsAlive()) count += table.GetEmptyChairCountForCustomer(includeTrashChair);
        return count;
    }

    public bool TryOccupyTableByCustomer(QVPfNPCCustomer? customer, out QVPfTableBase? table, out int tableChairIndex)
    {
        // A copy to shuffle, so guests spread over the tables instead of filling them in the order
        // of the cache.
        List<QVPfTableBase> tables = [.. _tableCache.Values];
        UtilShuffler.ShuffleList(tables, Swaps);
        foreach (var candidate in tables)
        {
            // The call that claims a chair stands last, so it is reached only for a living table
            // that is not being moved.
            if (!candidate.IsAlive() || candidate.IsRelocating || !candidate.TryOccupyTableForCustomer(customer, out tableChairIndex))
                continue;
            table = candidate;
            return true;
        }
        (table, tableChairIndex) = (null, -1);
        // Null and -1 mean no seat; UnoccupyCustomerFromTable ignores such a pair.
        return false;
    }

    public void UnoccupyCustomerFromTable(QVPfTableBase? table, int chairIndex, QVPfNPCCustomer? customer)
    {
        if (table.IsAlive() && chairIndex >= 0) table.UnOccupyCustomer(chairIndex, customer);
    }

    /// <summary>At all open counters together.</summary>
    public int Counter_GetCustomerCountWaitInCounter()
    {
        int count = 0;
        // Closed counters are left out, and a counter without a wait line adds zero.
        foreach (var counter in _counterCaches.Values)
            if (counter.IsAlive() && counter.IsFacilityOpened()) count += counter.WaitLine?.GetCurrentOccuypingPointCount() ?? 0;
        return count;
    }
}
