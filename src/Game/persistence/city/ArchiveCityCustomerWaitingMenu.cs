/*
 * Keeps the customers whose paid orders wait at each hand-off table, and separately the order IDs
 * already handled there. An order comes in through AddCustomerWaitingMenu, is marked by
 * MenuServeTable_AddHandledOrderID, and leaves through RemoveCustomerWaitingMenu and
 * MenuServeTable_RemoveHandledOrderID, two calls that do not trigger each other. The counts and
 * lists join both maps by table and order ID when handled orders are to be left out. Loading and
 * saving go through _OnLoad and _OnSave, whose field order must match.
 */
using System.Numerics;

namespace Game;

using Menu = QVMenuType.QVType;
using OrderType = DescriptorElement.QVCustomerOrderType;
using ServeTable = QVInteractableType.QVType;

/// <summary>
/// Paid orders at the hand-off tables. An order stands in two places: it waits from payment to pick-up, and it counts as
/// handled from the moment it is on a tray or in a bag.
/// </summary>
/// <param name="canMake">Whether a dish is being made, or can be with what the silo has.</param>
public sealed partial class ArchiveCityCustomerWaitingMenu(ArchiveCityPantryStorage stations, Predicate<Menu> canMake) : FileArchiveBase
{
    const int Signature = 0x023200A1;

    /// <summary>
    /// OrderedMenu stays a mutable list on purpose of loading: ReadOrder builds the record with an
    /// empty one and fills it afterwards.
    /// </summary>
    public sealed record QVMenuWaitingCustomerData(ulong OrderID, ulong CustomerID, DescriptorElement.QVCustomerType CustomerType,
        float PaidMoneyAmount, float TipOnCounter, float TipOnTable, List<Menu> OrderedMenu)
    {
        /// <summary>
        /// AddCustomerWaitingMenu sets no type, so its orders stay ToGo here; ReadOrder puts back
        /// the stored value. The type given for a handled order is kept apart, in
        /// _menuServeTableOrders.
        /// </summary>
        public OrderType OrderType { get; init; } = OrderType.ToGo;
        /// <summary>Where he waits, if it is not simply at the hand-off table: at a point, on a chair or in his car.</summary>
        public int WaitingPointIndex { get; set; } = -1;
        public bool UseLocalEulerAngle { get; set; }
        public Vector3 LocalEulerAngle { get; set; }
        public ulong WaitingTableID { get; init; }
        public int WaitingTableChairIndex { get; init; } = -1;
        public float CustomerCarMovedDistance { get; set; }
        /// <summary>The machine at which he fills each drink himself.</summary>
        public Dictionary<Menu, ulong> DrinkDispenserToFill { get; } = [];
        /// <summary>A bit for each dish that stands in the stations and is nobody else's.</summary>
        internal uint PutBy { get; set; }
        /// <summary>
        /// The mask with one bit set per portion: three portions give (1 &lt;&lt; 3) - 1 = 7, so
        /// IsReady needs PutBy to be exactly 7. It holds for up to 31 portions, since a uint shift
        /// takes its count modulo 32. PutBy is not written to the file and starts at 0 after a
        /// load.
        /// </summary>
        internal uint All => (1u << OrderedMenu.Count) - 1;
        public bool IsReady => PutBy == All;
    }

    /// <summary>
    /// By table, then by order ID. An entry may outlive the waiting order or be there without one,
    /// as nothing here ties the two maps together.
    /// </summary>
    readonly Dictionary<ServeTable, Dictionary<ulong, OrderType>> _menuServeTableOrders = [];
    /// <summary>
    /// Each list runs in order of arrival. A list that becomes empty stays in the map, so a key
    /// alone does not mean that somebody waits there.
    /// </summary>
    readonly Dictionary<ServeTable, List<QVMenuWaitingCustomerData>> _customerWaitingMenu = [];

    /// <param name="orderedMenu">One entry for each portion.</param>
    public void AddCustomerWaitingMenu(ServeTable menuServeTable, ulong orderID, ulong customerID, DescriptorElement.QVCustomerType customerType,
        float paidMoney, float tipOnCounter, float tipOnTable, IReadOnlyList<Menu> orderedMenu, bool updateArchive)
    {
        // An ID of 0 stands for no order or no customer. A call that fails one of these checks
        // returns silently, with no save and no message.
        if (!QVInteractableType.IsTypeMenuServeTable(menuServeTable) || orderID == 0 || customerID == 0) return;
        if (customerType == DescriptorElement.QVCustomerType.None || orderedMenu.Count == 0) return;
        // Order IDs are unique within a table only: a second order with the same ID is dropped
        // here, while another table would still take it.
        if (GetCustomerWaitingMenuOf(menuServeTable, orderID) is not null) return;
        if (!_customerWaitingMenu.TryGetValue(menuServeTable, out var waiting)) _customerWaitingMenu[menuServeTable] = waiting = [];
        // The portions are copied into a list of the order's own, so the caller may go on using or
        // changing his.
        waiting.Add(new(orderID, customerID, customerType, paidMoney, tipOnCounter, tipOnTable, [.. orderedMenu]));
        SaveIf(updateArchive);
        // Sent last, so that a receiver who looks the order up already finds it. Rejected and
        // duplicate orders never get this far.
        Messages.NewMenuOrderAdded.Send(menuServeTable, orderID);
    }

    /// <summary>The order was picked up or refunded. That it was handled is forgotten separately.</summary>
    public bool RemoveCustomerWaitingMenu(ServeTable menuServeTable, ulong orderID, bool updateArchive)
    {
        // For a table without a list the left side is null, and null > 0 is false; so an unknown
        // table and an unknown order both give false and cause no save.
        bool isRemoved = _customerWaitingMenu.GetValueOrDefault(menuServeTable)?.RemoveAll(order => order.OrderID == orderID) > 0;
        SaveIf(isRemoved && updateArchive);
        return isRemoved;
    }

    /// <summary>
    /// Null when the table has no list or the order is not in it. The result is the stored order
    /// itself, so changes to its settable properties change what the next save writes.
    /// </summary>
    public QVMenuWaitingCustomerData? GetCustomerWaitingMenuOf(ServeTable menuServeTable, ulong orderID) =>
        _customerWaitingMenu.GetValueOrDefault(menuServeTable)?.Find(order => order.OrderID == orderID);

    public int GetCountForCustomerWaitingMenu(ServeTable menuServeTable) => _customerWaitingMenu.GetValueOrDefault(menuServeTable)?.Count ?? 0;

    public int GetCountForCustomerWaitingMenuForAll(bool excludeServedInMenuServeTable)
    {
        int count = 0;
        // Goes over the waiting orders, so a handled ID whose order no longer waits changes
        // nothing. With three waiting and one of them handled, the result is 2 with the exclusion
        // and 3 without.
        foreach (var (table, waiting) in _customerWaitingMenu)
            foreach (var order in waiting)
                if (!excludeServedInMenuServeTable || !MenuServeTable_HasOrderInTable(table, order.OrderID)) count++;
        return count;
    }

    /// <summary>Orders that still lack their tray and have this dish among others.</summary>
    public int CountWaitingFor(Menu menu)
    {
        int count = 0;
        // Counts orders, not portions: one order with the dish once and another with it three
        // times give 2.
        foreach (var (table, waiting) in _customerWaitingMenu)
            foreach (var order in waiting)
                if (order.OrderedMenu.Contains(menu) && !MenuServeTable_HasOrderInTable(table, order.OrderID)) count++;
        return count;
    }

    /// <summary>The waiting orders of a table in a new list; none when there are none.</summary>
    public List<QVMenuWaitingCustomerData>? GetAllCustomerWaitingMenu(ServeTable menuServeTable, bool excludeOrderInMenuServeTable) =>
        _ListOrNone(_WaitingAt(menuServeTable, excludeOrderInMenuServeTable));

    /// <summary>The waiting orders of all tables in a new list; none when there are none.</summary>
    public List<QVMenuWaitingCustomerData>? GetAllCustomerWaitingMenuForAll(bool excludeServedInMenuServeTable) =>
        _ListOrNone(_WaitingAnywhere(excludeServedInMenuServeTable));

    /// <summary>The tables at which somebody waits; none when nobody does.</summary>
    public List<ServeTable>? GetMenuServeTableForCustomerWaitingMenuForAll() =>
        _ListOrNone(_customerWaitingMenu.Where(static table => table.Value.Count > 0).Select(static table => table.Key));

    /// <summary>
    /// Evaluated lazily over the live list; a table without one yields nothing and gets no entry.
    /// The public methods pass it through _ListOrNone before returning, so no caller holds a
    /// running query.
    /// </summary>
    IEnumerable<QVMenuWaitingCustomerData> _WaitingAt(ServeTable table, bool excludeHandled) =>
        _customerWaitingMenu.GetValueOrDefault(table, []).Where(order => !excludeHandled || !MenuServeTable_HasOrderInTable(table, order.OrderID));

    /// <summary>
    /// Also lazy. Adding or removing orders while it runs would break the enumeration, so it has to
    /// be read to its end first, as _ListOrNone does.
    /// </summary>
    IEnumerable<QVMenuWaitingCustomerData> _WaitingAnywhere(bool excludeHandled)
    {
        foreach (var (table, _) in _customerWaitingMenu)
            foreach (var order in _WaitingAt(table, excludeHandled)) yield return order;
    }

    /// <summary>
    /// ToList takes a snapshot, which lets callers remove orders while they go through the result.
    /// The orders in it are still the stored ones, not copies.
    /// </summary>
    static List<T>? _ListOrNone<T>(IEnumerable<T> things) => things.ToList() is { Count: > 0 } list ? list : null;

    /// <summary>The order is on a tray or in a bag.</summary>
    public void MenuServeTable_AddHandledOrderID(ServeTable menuServeTableType, ulong handledOrderID, OrderType orderType, bool updateArchive)
    {
        if (!_menuServeTableOrders.TryGetValue(menuServeTableType, out var handled)) _menuServeTableOrders[menuServeTableType] = handled = [];
        // The indexer replaces: handling the same order again only updates its type. It is not
        // checked whether the order waits at this table.
        handled[handledOrderID] = orderType;
        SaveIf(updateArchive);
    }

    public bool MenuServeTable_RemoveHandledOrderID(ServeTable menuServeTableType, ulong handledOrderID, bool updateArchive)
    {
        // Touches only the handled mark. If the order still waits, it counts as unhandled again
        // from here on.
        bool isRemoved = _menuServeTableOrders.GetValueOrDefault(menuServeTableType)?.Remove(handledOrderID) ?? false;
        SaveIf(isRemoved && updateArchive);
        return isRemoved;
    }

    public bool MenuServeTable_HasOrderInTable(ServeTable menuServeTableType, ulong orderID) =>
        _menuServeTableOrders.GetValueOrDefault(menuServeTableType)?.ContainsKey(orderID) ?? false;

    /// <summary>
    /// The live map, not a copy. Only the outer level is read-only; a change made to an inner
    /// dictionary would bypass SaveIf.
    /// </summary>
    public IReadOnlyDictionary<ServeTable, Dictionary<ulong, OrderType>> MenuServeTable_GetAllHandledOrderIDs() => _menuServeTableOrders;

    protected override void _OnClear()
    {
        base._OnClear();
        _menuServeTableOrders.Clear();
        _customerWaitingMenu.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        // Checked before anything is read, so a file with another header leaves both maps
        // untouched. The two maps must then be read in the order in which _OnSave writes them.
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadMap(_menuServeTableOrders, static reader =>
        {
            Dictionary<ulong, OrderType> handled = [];
            reader.ReadMap(handled);
            return handled;
        });
        reader.ReadMap(_customerWaitingMenu, static reader =>
        {
            List<QVMenuWaitingCustomerData> waiting = [];
            reader.ReadAll(waiting, ReadOrder);
            return waiting;
        });
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_menuServeTableOrders, static (writer, handled) => writer.WriteMap(handled));
        writer.WriteMap(_customerWaitingMenu, static (writer, waiting) => writer.WriteAll(waiting, WriteOrder));
        writer.WriteReserved(5);
    }

    /// <summary>
    /// Relies on C# evaluating constructor arguments and initializers in the order they are
    /// written. Reordering the lines below would read the wrong bytes into the fields, so any
    /// change must be made in WriteOrder too.
    /// </summary>
    static QVMenuWaitingCustomerData ReadOrder(BinaryReader reader)
    {
        ulong orderID = reader.ReadUInt64();
        // In the file both types stand between the order ID and the customer ID, but the
        // constructor takes the customer ID before the type. They are therefore read ahead into
        // locals.
        var (orderType, customerType) = (reader.ReadPlain<OrderType>(), reader.ReadPlain<DescriptorElement.QVCustomerType>());
        var order = new QVMenuWaitingCustomerData(orderID, reader.ReadUInt64(), customerType, reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), [])
        {
            OrderType = orderType,
            WaitingPointIndex = reader.ReadInt32(),
            UseLocalEulerAngle = reader.ReadBoolean(),
            LocalEulerAngle = new(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle()),
            WaitingTableID = reader.ReadUInt64(),
            WaitingTableChairIndex = reader.ReadInt32(),
            CustomerCarMovedDistance = reader.ReadSingle(),
        };
        reader.ReadAll(order.OrderedMenu);
        reader.ReadMap(order.DrinkDispenserToFill);
        reader.ReadReserved(5);
        return order;
    }

    static void WriteOrder(BinaryWriter writer, QVMenuWaitingCustomerData order)
    {
        writer.Write(order.OrderID);
        writer.WritePlain(order.OrderType);
        writer.WritePlain(order.CustomerType);
        writer.Write(order.CustomerID);
        writer.Write(order.PaidMoneyAmount);
        writer.Write(order.TipOnCounter);
        writer.Write(order.TipOnTable);
        writer.Write(order.WaitingPointIndex);
        writer.Write(order.UseLocalEulerAngle);
        // Writes X, Y and Z in this order, the one in which ReadOrder passes them to the Vector3
        // constructor.
        for (int i = 0; i < 3; i++) writer.Write(order.LocalEulerAngle[i]);
        writer.Write(order.WaitingTableID);
        writer.Write(order.WaitingTableChairIndex);
        writer.Write(order.CustomerCarMovedDistance);
        writer.WriteAll(order.OrderedMenu);
        writer.WriteMap(order.DrinkDispenserToFill);
        writer.WriteReserved(5);
    }
}
