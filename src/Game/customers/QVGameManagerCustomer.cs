/*
 * Counts down to the next passer-by and the next guest, and each time a countdown ends takes a
 * person from the pool, puts him at a random spawn point and sends him towards its exit. Both
 * sorts go through _SpawnCustomer, which files a person under _npcCustomers if he may visit the
 * store and under _npcCitizens otherwise. Two more sets tell who is in the store and who waits for
 * food; the Notify and Register methods keep them. RemoveCustomer takes a person out of all four.
 * The countdowns run only after _OnStartGame, until Cleanup empties the city.
 */
using System.Numerics;
using Engine;

namespace Game;

using Kind = DescriptorElement.QVCustomerType;
using Status = QVPfNPCCustomer.QVCustomerStatus;

/// <summary>Lets customers come to the store while it is open, and passers-by through the streets.</summary>
public sealed partial class QVGameManagerCustomer : QVGameManagerBase
{
    readonly HashSet<QVPfNPCCustomer> _npcCitizens = [], _npcCustomers = [], _customerInStoreCache = [], _customerWaitingMenuCache = [];
    /// <summary>
    /// Two separate rounds, so that a kind who strolls by does not lose his turn as a guest.
    /// </summary>
    readonly Turns _nextCitizens = new(), _nextCustomers = new();
    SceneObject? _rootCustomer;
    /// <summary>
    /// Seconds left; each is drawn anew when it runs out.
    /// </summary>
    float _untilNextCitizen, _untilNextCustomer;
    // Between two days nobody comes: the city goes, and the managers stay started.
    bool _pauseSpawn, _isCityOpen;

    static QVStaticDataStoreOption Store => Design.StoreOption;

    /// <summary>Seconds. The better the store is known and the more counters are open, the sooner the next one comes.</summary>
    public float NextCustomerSpawnInterval(int businessLevel, int openedCounterCount)
    {
        // The first level and the first counter shorten nothing, hence the minus one after the
        // cap. With a cap of 10, level 12 counts as 9 steps; level 0 would give -1, which is
        // raised to 0 below.
        int levels = Math.Min(businessLevel, Store.CustomerFasterSpawnMaxBusinessLevel) - 1,
            counters = Math.Min(openedCounterCount, Store.CustomerFasterSpawnMaxOpenedCounter) - 1;
        // The lower limit is applied last, so no level or number of counters can push the wait
        // under it. A draw of 20 with 4 steps of 0.5 and 1 step of 2 gives 16.
        return MathF.Max(_Draw(Store.CustomerSpawningPeriodRange) - Store.CustomerFasterSpawnPeriodPerBusinessLevel * Math.Max(levels, 0)
            - Store.CustomerFasterSpawnPeriodPerOpenedCounter * Math.Max(counters, 0), Store.CustomerMinimumSpawningPeriod);
    }

    /// <summary>
    /// Level and open counters are read at the moment of the draw, so a change counts from the next
    /// interval on and leaves the running one alone.
    /// </summary>
    public float NextCustomerSpawnIntervalForCurrentStoreLevel() =>
        NextCustomerSpawnInterval(Saves.Status.BusinessLevel_GetCurrentLevel(), CityRecord.GlobalData.Counter_GetOpenedCount());

    static float _Draw(Vector2 range) => RandomGenerator.Instance.GetRange(range.X, range.Y);

    public bool CanSpawnCustomer() => Hub.Util_IsStoreOperationalNow();

    protected override void _OnStartGame()
    {
        _isCityOpen = true;
        // Below 0 the first ones come like all others.
        _untilNextCitizen = Store.CitizenSpawnInitialDelay >= 0 ? Store.CitizenSpawnInitialDelay : _Draw(Store.CitizenSpawningPeriodRange);
        _untilNextCustomer = Store.CustomerSpawnInitialDelay >= 0 ? Store.CustomerSpawnInitialDelay : NextCustomerSpawnIntervalForCurrentStoreLevel();
    }

    protected override void _MyUpadate()
    {
        // Neither countdown loses time while this returns, so both go on later from where they
        // stood.
        if (!_gameStarted || !_isCityOpen || _pauseSpawn || Clock.IsTimeStoreClosed()) return;
        if ((_untilNextCitizen -= Time.Delta) <= 0)
        {
            _untilNextCitizen = _Draw(Store.CitizenSpawningPeriodRange);
            // The countdown has already restarted, so when the city is full this turn is dropped,
            // not made up for later.
            if (_npcCitizens.Count < Store.MaximumCitizenInCity) _SpawnPasserBy(RandomGenerator.Instance.CheckPossibility(0.5f));
        }
        if ((_untilNextCustomer -= Time.Delta) <= 0)
        {
            _untilNextCustomer = NextCustomerSpawnIntervalForCurrentStoreLevel();
            // CanSpawnCustomer is asked only here; SpawnCustomer itself does not look at opening
            // hours or at the maximum.
            if (CanSpawnCustomer() && _npcCustomers.Count < Store.MaximumCustomerToVisitStore) SpawnCustomer();
        }
    }

    /// <summary>When the player opens the eyes, people are on their way before him, and half of them already look at something.</summary>
    public void FillStreets(int count, Vector3 seenFrom)
    {
        List<Vector3> way = [];
        for (int i = 0; i < count; i++)
        {
            // Even numbers ask for a sight: of 5 people, 0, 2 and 4 do. The first one who can't be
            // spawned or has no exit ends the whole filling.
            if (_SpawnPasserBy(seesSight: i % 2 == 0) is not { ExitPoint: { } exit } citizen) return;
            // Whoever got a sight stands there at once; the others are put on their way to the
            // exit. Without a path he stays at his spawn point.
            if (citizen.TargetDestination is { } sight) citizen.SetPosition(sight.Position);
            else if (Navigation.FindPath(citizen.Position, exit.Position, way)) citizen.SetPosition(_SomewhereAlong(way, seenFrom));
        }
    }

    /// <summary>On its longest straight part, which is the street, where the player sees it.</summary>
    static Vector3 _SomewhereAlong(List<Vector3> way, Vector3 seenFrom)
    {
        const float InView = 10;
        // A corner stands for the part that ends in it, so counting begins at 1. Parts of 3 and 8
        // metres give 9 and 64, and corner 2 wins. The way must have at least two different
        // points.
        int longest = Enumerable.Range(1, way.Count - 1).MaxBy(corner => Vector3.DistanceSquared(way[corner - 1], way[corner]));
        var (from, along) = (way[longest - 1], way[longest] - way[longest - 1]);
        // The player's place projected onto the street, in metres from its start. On a street of
        // 50 metres with the player at 20, a draw of -4 gives 16 / 50 = 0.32 of the way. The clamp
        // keeps people on the street when he stands beyond one of its ends.
        float length = along.Length(), nearest = Vector3.Dot(seenFrom - from, along) / length;
        return from + along * Math.Clamp((nearest + RandomGenerator.Instance.GetRange(-InView, InView)) / length, 0, 1);
    }

    QVPfNPCCustomer? _SpawnPasserBy(bool seesSight)
    {
        var citizen = _SpawnCustomer(false, _nextCitizens.Next());
        // Without a citizen the right side is not evaluated, so no sight is used up.
        if (seesSight) citizen?.TargetDestination = Hub.City?.GetNextSight();
        return citizen;
    }

    /// <summary>Everybody's turn comes before anybody comes twice.</summary>
    sealed class Turns
    {
        const int Swaps = 5;

        readonly List<Kind> _next = [];

        public Kind Next()
        {
            // A new round begins only when the last one is used up, so the last of one round and
            // the first of the next may be the same kind. The list of kinds must not be empty.
            if (_next.Count == 0)
            {
                _next.AddRange(DescriptorElement.GetAllCustomerTypes());
                UtilShuffler.ShuffleList(_next, Swaps);
            }
            var next = _next[0];
            _next.RemoveAt(0);
            return next;
        }
    }

    /// <summary>A guest comes now, whatever the time.</summary>
    public QVPfNPCCustomer? SpawnCustomer() => _SpawnCustomer(true, _nextCustomers.Next());

    /// <summary>
    /// An id of 0 asks for a new one; a saved id is kept, so that a returning customer stays the
    /// same person. Null means that there is no city, no spawn point or nobody to be had from the
    /// pool.
    /// </summary>
    QVPfNPCCustomer? _SpawnCustomer(bool canVisitStore, Kind type, ulong id = 0)
    {
        if (QVGameManager.Instance is not { City.CustomerSpawnPoints: { } points } hub
            || points.GetRandomSpawnPoint() is not var (from, to))
            return null;
        if (Pool.PopupCustomer<QVPfNPCCustomer>(type, _rootCustomer ??= Object.Part("_rootCustomer")) is not { } customer) return null;
        customer.SetPosition(from.Position);
        customer.SetLookAt(from.Position + from.Forward);
        customer.NPC_ID = id != 0 ? id : Saves.ID.GetNextCommonID();
        customer.Object.Name = $"QVPfNPCCustomer-{customer.NPC_ID}";
        customer.SetAgentAvoidancePriority(hub.GetNextAvoidancePriority_Customer());
        // Comes after place, facing, id and priority are set, so he starts walking as a finished
        // person.
        customer.StartMoving(from, to, canVisitStore);
        (canVisitStore ? _npcCustomers : _npcCitizens).Add(customer);
        return customer;
    }

    /// <summary>Brings back a customer who had paid and waits for his food.</summary>
    public QVPfNPCCustomer? SpawnCustomerWaitingMenu(ArchiveCityCustomerWaitingMenu.QVMenuWaitingCustomerData? waitingData,
        QVTransformValue transformValue)
    {
        // An order id of 0 means that there is no order. It is checked first, so that nobody is
        // spawned in vain.
        if (waitingData is not { OrderID: not 0 }
            || _SpawnCustomer(true, waitingData.CustomerType, waitingData.CustomerID) is not { } customer)
            return null;
        customer.SetCustomerOrderID(waitingData.OrderID);
        // A new list, so that changes to his order do not reach into the saved data.
        customer.SetMenuToOrder([.. waitingData.OrderedMenu]);
        (customer.TipOnCounter, customer.TipOnTable) = (waitingData.TipOnCounter, waitingData.TipOnTable);
        // The spawn has put him at the edge of the city and sent him walking; the saved place and
        // the waiting status must therefore come after it.
        customer.SetPosition(transformValue.OriginalPosition);
        customer.Rotation = transformValue.OriginalRotation;
        customer.CurrentStatus = QVPfNPCCustomer.QVCustomerStatus.WaitingMenu;
        RegisterCustomerWaitingForMenu(customer);
        return customer;
    }

    /// <summary>He has gone.</summary>
    public void RemoveCustomer(QVPfNPCCustomer? customer)
    {
        // Only null is turned away: somebody already destroyed must still leave the sets.
        if (customer is null) return;
        _npcCustomers.Remove(customer);
        _npcCitizens.Remove(customer);
        // Else the store would stay full.
        _customerInStoreCache.Remove(customer);
        _customerWaitingMenuCache.Remove(customer);
        if (customer.IsAlive()) customer.DestroySelf();
    }

    /// <summary>
    /// This limit is for those inside; spawning has its own for all guests in the city.
    /// </summary>
    public bool IsStoreFull() => _customerInStoreCache.Count >= CityRecord.GlobalData.Util_GetMaximumCustomerToVisitStore();

    public void NotifyCustomerEnterStore(QVPfNPCCustomer? customer)
    {
        // It is a set, so reporting the same customer twice counts him once.
        if (customer.IsAlive()) _customerInStoreCache.Add(customer);
    }

    public void NotifyCustomerLeaveStore(QVPfNPCCustomer? customer)
    {
        if (customer is not null) _customerInStoreCache.Remove(customer);
    }

    public void RegisterCustomerWaitingForMenu(QVPfNPCCustomer? customer)
    {
        if (customer.IsAlive()) _customerWaitingMenuCache.Add(customer);
    }

    public void UnregisterCustomerFromWaitingFormenu(QVPfNPCCustomer? customer)
    {
        if (customer is not null) _customerWaitingMenuCache.Remove(customer);
    }

    /// <summary>Who has paid and has no food yet.</summary>
    public HashSet<QVPfNPCCustomer> CustomersWaitingForMenu => _customerWaitingMenuCache;

    /// <summary>Without those who only pass by.</summary>
    public int GetCustomerCountToVisitStore() => _npcCustomers.Count;

    /// <summary>The nearest who walks past within so many metres; none when nobody does.</summary>
    public QVPfNPCCustomer? FindWhoPasses(Vector3 place, float reach)
    {
        var nearest = new Nearest<QVPfNPCCustomer>(place, reach);
        foreach (var citizen in _npcCitizens) Look(citizen);
        foreach (var customer in _npcCustomers) Look(customer);
        return nearest.Best;

        void Look(QVPfNPCCustomer who)
        {
            // Whoever stands in another status, such as waiting for his food, is passed over even
            // if he is nearer.
            if (who.CurrentStatus is Status.GoExit or Status.Stroll or Status.MovingInStore) nearest.Offer(who, who.Position);
        }
    }

    public float CalculateTipOnCashierDesk(float totalPrice) => AfxNumberBalancing.GetTipOnCashierDeak(totalPrice);
    public float CalculateTipOnTable(float totalPrice) => AfxNumberBalancing.GetTipOnTable(totalPrice);

    protected override void _OnStopGame() => Cleanup();

    public override void Cleanup()
    {
        _isCityOpen = false;
        // The list is a copy, because RemoveCustomer changes both sets during the loop.
        foreach (var customer in _npcCustomers.Concat(_npcCitizens).ToList()) RemoveCustomer(customer);
    }
}
