/*
 * Takes a snapshot of what the saved records hold and compares two of them, to show what appeared,
 * vanished or is recorded twice. Read fills a new ledger in one pass, handing what it finds to the
 * two Add overloads: one books a typed thing, with its id where there is one, the other sums
 * amounts under a name. A ledger does not follow the game afterwards, so a comparison takes two
 * calls of Read, with DifferencesTo called on the earlier ledger. Doubled needs only one.
 */
using System.Globalization;

namespace Game.Tests;

/// <summary>All that the player owns by what the records say, wherever it lies or is on its way.</summary>
sealed class Ledger
{
    /// <summary>
    /// Values of both enumerations are wrapped in the same container type, so one loop can ask the
    /// tip box or the orders about plants and animals as well as furniture.
    /// </summary>
    static readonly QVEntityTypeContainer[] things =
    [
        .. Enum.GetValues<QVInteractableType.QVType>().Select(static type => new QVEntityTypeContainer(type)),
        .. Enum.GetValues<QVFarmSourceType.QVType>().Select(static type => new QVEntityTypeContainer(type)),
    ];

    /// <summary>
    /// Amounts of zero get no entry, so a missing name counts as 0 when two ledgers are compared.
    /// </summary>
    readonly SortedDictionary<string, double> owned = [];
    /// <summary>
    /// Shared by all kinds of places, so an id met in a box and again in a field is noticed too.
    /// </summary>
    readonly HashSet<ulong> ids = [];

    public static Ledger Read()
    {
        var (it, city, wallet) = (new Ledger(), CityRecord, Wallet);
        it.Add("money", wallet.Money);
        it.Add("energy", wallet.Energy);
        it.Add("gems", wallet.Gem);
        it.Add("tickets", wallet.VideoTicket);
        it.Add("experience", Saves.Status.BusinessLevel_GetCurrentExp());
        it.Add("level", Saves.Status.BusinessLevel_GetCurrentLevel());
        it.Add("plots", city.GlobalItems.FarmZone_GetPurchasedCount() + city.GlobalItems.FishingZone_GetPurchasedCount() + city.GlobalItems.TableZone_GetPurchasedCount());
        it.Add("staff", Saves.Staff.GetAllHiredStaff(QVStaffType.QVKind.None, true, false)?.Count ?? 0);
        it.Add("paid meals", city.CustomerWaitingMenu.GetAllCustomerWaitingMenuForAll(false)?.Sum(static order => order.OrderedMenu.Count) ?? 0);
        foreach (var till in things) it.Add("tips", city.TipBox.GetTip(till));
        foreach (var chair in city.TrashInTable.GetAllTrashes().Values.SelectMany(static table => table.Values)) it.Add("tips on tables", chair.CashTip);

        // A delivery turns into boxes by itself.
        foreach (var goods in things) it.Add(goods, city.Order.GetPendingCountOf(goods) * QVEntityTypeContainerUtility.GetUnitCountInBoxFor(goods));
        // Booked unit by unit, since each has an id of its own to check.
        foreach (var box in city.StockContainerBox.GetAllBoxes().Values)
            for (int i = 0; i < box.GetStockCount(); i++) it.Add(box.StockOf(i).EntityType, 1, box.StockOf(i).EntityID);
        Dictionary<QVEntityTypeContainer, int> silo = [];
        // The silo, like the pantry below, gives only counts, so nothing in them can be checked
        // for doubles.
        city.Silo_GetAndFillIngredientsForQuery(silo);
        foreach (var (goods, count) in silo) it.Add(goods, count);
        foreach (var (id, thing) in city.StockEtcInCity.GetAllStocks()) it.Add(thing.SelfType, 1, id);
        foreach (var queue in city.ProcessingData.GetAllProcessingData().Values)
            foreach (var item in queue.GetAllWaitingItems().Concat(queue.GetAllCompletedItems())) it.Add(item.EntityType, 1, item.EntityID);
        foreach (var menu in Enum.GetValues<QVMenuType.QVType>()) it.Add(menu, city.Pantry_GetMenuQuantityTotal(menu));
        // A pier without a basket gives null, which counts as an empty one.
        foreach (var pier in city.GlobalItems.FishingZone_GetAllPurchased())
            foreach (var (id, fish) in city.StockFishProduce.FishingBasket_GetAll(pier) ?? new Dictionary<ulong, QVArchiveTypeFarmProduce>()) it.Add(fish.FarmProduceType, 1, id);
        foreach (var (fieldID, field) in city.StockFarmProduce.FarmField_GetAll())
        {
            it.Add(field.EntityIdentifier.EntityType, 1, fieldID);
            foreach (var (id, source) in field.FarmSource_GetAll()) it.Add(source.EntityType, 1, id);
            // Produce on the field and in its baskets goes through the same check, so a piece that
            // was put into a basket but not taken off the field shows up as a double.
            foreach (var (id, produce) in field.FarmProduce_GetAll().Concat(field.FarmProduceBasket_GetAll().Values.SelectMany(static basket => basket)))
                it.Add(produce.FarmProduceType, 1, id);
        }
        return it;
    }

    /// <summary>
    /// The count is booked before the id is checked: id 7 met twice adds 2 to its type and 1 to its
    /// "twice there" entry. Id 0 stands for goods without an id and is not checked.
    /// </summary>
    void Add(QVEntityTypeContainer type, int count, ulong id = 0)
    {
        Add(QVEntityTypeContainer.ConvertedTypeOf(type).ToString()!, count);
        if (id != 0 && !ids.Add(id)) Add($"twice there: {type} {id}", 1);
    }

    void Add(string what, double count)
    {
        if (count != 0) owned[what] = owned.GetValueOrDefault(what) + count;
    }

    /// <summary>What is there twice, in one line each.</summary>
    public IEnumerable<string> Doubled => owned.Keys.Where(static what => what.StartsWith("twice", StringComparison.Ordinal));

    /// <summary>What the other one has more or less of.</summary>
    public IEnumerable<string> DifferencesTo(Ledger later) =>
        from what in owned.Keys.Union(later.owned.Keys)
        let had = owned.GetValueOrDefault(what)
        let has = later.owned.GetValueOrDefault(what)
        where had != has
        select string.Create(CultureInfo.InvariantCulture, $"{what}: {had} became {has}");
}
