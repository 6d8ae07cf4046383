using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// The hub of the running city: its managers sit beside it on one object that comes with the first scene and survives the
/// reload of the play scene at the start of each business day.
/// </summary>
public sealed partial class QVGameManager : Component
{
    // Walkers with a lower number have the right of way.
    const int FirstAvoidancePriority = 50, LastAvoidancePriority = 99;

    static QVGameManager? _instance;

    QVGameManagerBase[] _sequences = [];
    int _nextAvoidancePriority = FirstAvoidancePriority;

    static QVGameManager() => Run.OnEnd(static () => _instance = null);

    public QVGameManagerLightMap LightMapManager { get; private set; } = null!;
    public QVGameManagerDayAndNight DayAndNight { get; private set; } = null!;
    public QVGameManagerOrder Order { get; private set; } = null!;
    public QVGameManagerStock Stock { get; private set; } = null!;
    public QVGameManagerCustomer Customer { get; private set; } = null!;
    public QVGameManagerStaff Staff { get; private set; } = null!;
    public QVGameManagerNPC NPC { get; private set; } = null!;

    public QVPfCity? City { get; private set; }

    public static QVGameManager? Instance => _instance.IsAlive() ? _instance : null;

    public static bool HasInstance() => _instance.IsAlive();

    public static SceneObject Build() => SceneObject.Build("QVGameManager", null, static root =>
    {
        root.Add<QVGameManager>();
        root.Add<QVGameManagerLightMap>();
        root.Add<QVGameManagerDayAndNight>();
        root.Add<QVGameManagerOrder>();
        root.Add<QVGameManagerStock>();
        root.Add<QVGameManagerCustomer>();
        root.Add<QVGameManagerStaff>();
        root.Add<QVGameManagerNPC>();
        foreach (string group in (ReadOnlySpan<string>)["_rootInteractableObject", "_rootCustomer", "_rootStaff", "_rootNPC"])
            new SceneObject(group, root);
    });

    protected override void OnCreate()
    {
        if (HasInstance())
        {
            Object.Destroy();
            return;
        }
        _instance = this;
        Object.Keep();
        LightMapManager = Object.Get<QVGameManagerLightMap>()!;
        DayAndNight = Object.Get<QVGameManagerDayAndNight>()!;
        Order = Object.Get<QVGameManagerOrder>()!;
        Stock = Object.Get<QVGameManagerStock>()!;
        Customer = Object.Get<QVGameManagerCustomer>()!;
        Staff = Object.Get<QVGameManagerStaff>()!;
        NPC = Object.Get<QVGameManagerNPC>()!;
        _sequences = [LightMapManager, DayAndNight, Order, Stock, Customer, Staff, NPC];
        _Each(static manager => manager.Initialize());
    }

    public void StartGame() => _Each(static manager => manager.StartGame());

    public void StopGame()
    {
        _Each(static manager => manager.StopGame());
        City = null;
    }

    /// <summary>At the end of a business day, before its scene goes.</summary>
    public void Cleanup()
    {
        _Each(static manager => manager.Cleanup());
        City = null;
    }

    /// <summary>An error of one manager must not keep the others from their phase.</summary>
    void _Each(Action<QVGameManagerBase> phase)
    {
        foreach (var manager in _sequences)
            try { phase(manager); }
            catch (Exception error) { Log.Caught(error, manager.GetType().Name); }
    }

    public void City_Register(QVPfCity city) => City = city;
    public SceneObject? City_GetStoreRandomInitialEntrancePointForCustomer() => City?.GetStoreRandomInitialEntrancePointForCustomer();
    public SceneObject? City_GetStoreRandomMenuWaitPointForCustomer() => City?.Store?.GetStoreRandomMenuWaitPointForCustomer();
    public int City_GetStoreMenuWaitPointMaxCount() => City?.Store?._customerMenuWaitingMaxCount ?? 0;

    /// <summary>Beside a shelf or at an open place, whatever is nearer.</summary>
    public SceneObject? City_GetNearestBoxDropPoint(Vector3 position)
    {
        var shelf = new Nearest<QVPfBoxShelf>(position);
        foreach (var candidate in Stock.BoxShelf_GetAll().Values)
            if (candidate.IsOpenToStaff) shelf.Offer(candidate, candidate.Position);
        var nearest = new Nearest<SceneObject>(position);
        if (City?.GetNearestBoxDropPoint(position) is { } open) nearest.Offer(open, open.Position);
        var beside = shelf.Best?.Occupier_GetStaffPoint(QVStaffPointType.Visiting)
            ?? shelf.Best?.Occupier_GetStaffPoint(QVStaffPointType.Ready)
            ?? shelf.Best?.Occupier_GetStaffPoint(QVStaffPointType.Working);
        if (beside is not null) nearest.Offer(beside, beside.Position);
        return nearest.Best;
    }

    // Customers and staff share one round of numbers.
    public int GetNextAvoidancePriority_Customer() => _NextAvoidancePriority();
    public int GetNextAvoidancePriority_Staff() => _NextAvoidancePriority();

    int _NextAvoidancePriority()
    {
        int next = _nextAvoidancePriority;
        _nextAvoidancePriority = next < LastAvoidancePriority ? next + 1 : FirstAvoidancePriority;
        return next;
    }

    public static float UtilCalculateTotalPriceOfMenu(QVMenuType.QVType menu) =>
        menu == QVMenuType.QVType.None ? 0 : Saves.MenuPrice.GetPriceOf(menu);

    public static float UtilCalculateTotalPriceOfMenu(IReadOnlyList<QVMenuType.QVType>? menus)
    {
        float total = 0;
        for (int i = 0; i < menus?.Count; i++) total += UtilCalculateTotalPriceOfMenu(menus[i]);
        return AfxGlobal.RoundMoney(total);
    }

    /// <summary>The player has opened the store and it is within its hours.</summary>
    public bool Util_IsStoreOperationalNow() => CityRecord.GlobalData.IsStoreOpened() && Util_IsTimeInStoreOpeningTime();

    public bool Util_CanCustomerEnterStoreNow() => Util_IsStoreOperationalNow() && !Customer.IsStoreFull();

    /// <summary>Guests pay before they get their food: no more of them come to the counters than can wait for it.</summary>
    public bool Util_CanMoreCustomersOrder()
    {
        int waiting = CityRecord.CustomerWaitingMenu.GetCountForCustomerWaitingMenu(QVInteractableType.QVType.MenuServeTable_Front) + Stock.Counter_GetCustomerCountWaitInCounter();
        return waiting < CityRecord.GlobalData.Util_GetMaximumCustomerCountToWaitMenu(true) && waiting < City_GetStoreMenuWaitPointMaxCount();
    }

    public bool Util_IsTimeInStoreOpeningTime() =>
        Design.StoreOption.IsTimeInStoreOpeningTime(TimeSpan.FromSeconds(DayAndNight.GetCurrentGameTime().ElapsedSecond));
}
