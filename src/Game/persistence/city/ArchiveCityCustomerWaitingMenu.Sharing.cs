using System.Numerics;

namespace Game;

using Menu = QVMenuType.QVType;
using Order = ArchiveCityCustomerWaitingMenu.QVMenuWaitingCustomerData;

/// <summary>
/// Which order gets which finished dish: tickets, player, cooks and servers all go by this. They ask often, so nothing is made anew.
/// </summary>
public sealed partial class ArchiveCityCustomerWaitingMenu
{
    readonly List<Order> _unserved = [];
    // So many of each dish belong to somebody.
    readonly Dictionary<Menu, int> _given = [];
    readonly List<(Menu Menu, ulong OrderID)> _lacking = [];

    /// <summary>
    /// Shares out what the serving stations hold, and answers all orders that wait for their tray, the oldest first, in a list that is
    /// filled anew with each question. Whoever has a dish keeps it. A new one is for the oldest order that can be made whole now, else
    /// for the oldest that lacks it. But orders of which only a part is there may want no more than half a station together; all others
    /// get everything at once. Otherwise the stations would fill with halves, and nobody would ever be served.
    /// </summary>
    public List<Order> ShareOut()
    {
        _unserved.Clear();
        _given.Clear();
        foreach (var (table, orders) in _customerWaitingMenu)
            foreach (var order in orders)
                if (!MenuServeTable_HasOrderInTable(table, order.OrderID)) _unserved.Add(order);

        foreach (var order in _unserved)
            if (order.IsReady) _GiveAll(order);
        int begun = 0;
        foreach (var order in _unserved)
        {
            if (order.IsReady) continue;
            order.PutBy = _Give(order, order.PutBy);
            if (order.PutBy != 0) begun += order.OrderedMenu.Count;
        }
        foreach (var order in _unserved) _Offer(order, ref begun, onlyIfMakeable: true);
        foreach (var order in _unserved) _Offer(order, ref begun, onlyIfMakeable: false);
        return _unserved;
    }

    void _Offer(Order order, ref int begun, bool onlyIfMakeable)
    {
        if (order.IsReady) return;
        var (size, isNew) = (order.OrderedMenu.Count, order.PutBy == 0);
        uint found = _Give(order, ~order.PutBy), has = order.PutBy | found;
        bool isWhole = has == order.All;
        if (isWhole || (!isNew || begun == 0 || begun + size <= Define.ServingStationSlotCount / 2) && (!onlyIfMakeable || _CanMakeRest(order, has, canMake)))
        {
            order.PutBy = has;
            if (isNew && found != 0 && !isWhole) begun += size;
        }
        else _TakeBack(order, found);
    }

    /// <summary>What is to be cooked for those who wait, the oldest first, each dish with its order: only what makes an order whole, and has room.</summary>
    /// <param name="room">For so many dishes that nobody has put by yet.</param>
    public void FillMissing(List<(Menu Menu, ulong OrderID)> missing, int room, Predicate<Menu> canMake)
    {
        missing.Clear();
        foreach (var order in ShareOut())
        {
            if (order.IsReady) continue;
            // What is nobody's yet need not be cooked again.
            uint found = _Give(order, ~order.PutBy), has = order.PutBy | found;
            int takes = BitOperations.PopCount(order.All & ~order.PutBy);
            if (takes > room || !_CanMakeRest(order, has, canMake))
            {
                _TakeBack(order, found);
                continue;
            }
            room -= takes;
            for (int i = 0; i < order.OrderedMenu.Count; i++)
                if ((has >> i & 1) == 0) missing.Add((order.OrderedMenu[i], order.OrderID));
        }
    }

    /// <summary>For so many dishes there is a place: a free one, or one with a dish that nobody has put by.</summary>
    public int CountRoom()
    {
        ShareOut();
        int room = stations.PlaceCount;
        foreach (int count in _given.Values) room -= count;
        return room;
    }

    /// <summary>What makes way for this dish in full stations; none when nobody lacks it.</summary>
    public Menu FindSpareFor(Menu menu) => _IsLacking(menu, canMake) || _IsLacking(menu, static _ => true) ? _MostLeft() : Menu.None;

    Menu _MostLeft()
    {
        var (spare, most) = (Menu.None, 0);
        foreach (var (menu, count) in stations.Totals)
            if (count - _given.GetValueOrDefault(menu) is var left && left > most) (spare, most) = (menu, left);
        return spare;
    }

    bool _IsLacking(Menu menu, Predicate<Menu> canMake)
    {
        FillMissing(_lacking, CountRoom(), canMake);
        foreach (var (missing, _) in _lacking)
            if (missing == menu) return true;
        return false;
    }

    static bool _CanMakeRest(Order order, uint has, Predicate<Menu> canMake)
    {
        for (int i = 0; i < order.OrderedMenu.Count; i++)
            if ((has >> i & 1) == 0 && !canMake(order.OrderedMenu[i])) return false;
        return true;
    }

    /// <summary>Unless one of them has been thrown away.</summary>
    void _GiveAll(Order order)
    {
        order.PutBy = _Give(order, order.All);
        if (order.IsReady) return;
        _TakeBack(order, order.PutBy);
        order.PutBy = 0;
    }

    /// <summary>Of those dishes of the order the ones that are there and nobody's.</summary>
    uint _Give(Order order, uint dishes)
    {
        uint found = 0;
        for (int i = 0; i < order.OrderedMenu.Count; i++)
        {
            var menu = order.OrderedMenu[i];
            int given = _given.GetValueOrDefault(menu);
            if ((dishes >> i & 1) == 0 || given >= stations.GetMenuQuantityTotal(menu)) continue;
            _given[menu] = given + 1;
            found |= 1u << i;
        }
        return found;
    }

    void _TakeBack(Order order, uint dishes)
    {
        for (int i = 0; i < order.OrderedMenu.Count; i++)
            if ((dishes >> i & 1) != 0) _given[order.OrderedMenu[i]]--;
    }

    Order? _FindUnserved(ulong orderID)
    {
        foreach (var order in ShareOut())
            if (order.OrderID == orderID) return order;
        return null;
    }

    /// <summary>All its dishes are there.</summary>
    public bool IsReady(ulong orderID) => _FindUnserved(orderID) is { IsReady: true };

    /// <summary>All its portions of this dish are there.</summary>
    public bool IsReady(ulong orderID, Menu menu)
    {
        if (_FindUnserved(orderID) is not { } order) return false;
        for (int i = 0; i < order.OrderedMenu.Count; i++)
            if (order.OrderedMenu[i] == menu && (order.PutBy >> i & 1) == 0) return false;
        return true;
    }

    /// <summary>The dish that the oldest order lacks; none when any order can be handed out now. False when nobody waits for food.</summary>
    public bool TryGetMissingMenu(out Menu missing)
    {
        missing = Menu.None;
        var unserved = ShareOut();
        foreach (var order in unserved)
            if (order.IsReady) return true;
        if (unserved.Count == 0) return false;
        missing = unserved[0].OrderedMenu[BitOperations.TrailingZeroCount(~unserved[0].PutBy)];
        return true;
    }
}
