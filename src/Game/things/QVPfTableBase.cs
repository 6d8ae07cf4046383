/*
 * Seats customers at a table and holds the state of its chairs, one Seat each, which the code for
 * trays and cleaning also reads and writes. _SetUp fills the list once; _SeatAt is the checked way
 * in and gives null for an index outside it. TryOccupyTableForCustomer takes a chair and
 * UnOccupyCustomer gives it back. A chair is given out only when no living guest, tray or
 * leftovers are at it.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A dining table. Who sits, what lies before him and who cleans up is kept for each chair; the saves know a chair by its index.</summary>
public partial class QVPfTableBase : QVPfInstallableObjectBase
{
    const int _seatSwaps = 5;

    sealed class Seat(SceneObject foodPoint, QVPfTableChairBase chair)
    {
        public readonly SceneObject FoodPoint = foodPoint;
        public readonly QVPfTableChairBase Chair = chair;
        public QVPfNPCCustomer? Guest;
        public QVPfNPCStaffBase? Worker;
        // Before him lies his tray, after the meal his leftovers, which one cleaner may have taken on.
        public QVPfMenuServeTableTray? Tray;
        public QVPfCustomerTrayTrash? Trash;
        public QVPfNPCStaffAgent? ReservedBy;
        public QVIWorkTarget? PlaceToClean;

        public bool IsTaken => Guest.IsAlive();
        public bool IsCovered => Tray.IsAlive() || Trash.IsAlive();

        /// <summary>
        /// Guest and Worker stay as they are. Whoever wants to keep the dishes sets Trash to null
        /// first, as PopupTrayTrash does, else they are destroyed here.
        /// </summary>
        public void Clear()
        {
            if (Tray.IsAlive()) Tray.DestroySelf();
            if (Trash.IsAlive()) Trash.DestroySelf();
            (Tray, Trash, ReservedBy) = (null, null, null);
        }
    }

    /// <summary>
    /// One buffer for all tables: its content holds only until the next way is checked.
    /// </summary>
    static readonly List<Vector3> _way = [];

    readonly List<Seat> _seats = [];

    protected override void _SetUp()
    {
        // A chair without its component or food point is left out and those behind it move up: if
        // the second of four lacks one, the fourth gets index 2.
        foreach (var chair in Object.FindOwnRow("_allChairs"))
            if (chair.Get<QVPfTableChairBase>() is { } seat && chair.Find("_foodPoint") is { } food) _seats.Add(new(food, seat));
        base._SetUp();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        foreach (var seat in _seats)
        {
            seat.Clear();
            (seat.Guest, seat.Worker) = (null, null);
        }
    }

    public override void TryToSetInteractable(bool interactable)
    {
        base.TryToSetInteractable(interactable);
        foreach (var seat in _seats) seat.Chair.SetInteractable(interactable);
    }

    Seat? _SeatAt(int chairIndex)
    {
        _VerifyAwake();
        return chairIndex >= 0 && chairIndex < _seats.Count ? _seats[chairIndex] : null;
    }

    public int GetChairCount()
    {
        _VerifyAwake();
        return _seats.Count;
    }

    public QVPfTableChairBase? GetChairAt(int chairIndex) => _SeatAt(chairIndex)?.Chair;

    /// <summary>Any chair that is free and clean, and from which he gets back to where he is: machines may have shut it in.</summary>
    public bool TryOccupyTableForCustomer(QVPfNPCCustomer? customer, out int chairIndex)
    {
        _VerifyAwake();
        List<int> free = [];
        for (int i = 0; i < _seats.Count; i++)
            if (!_seats[i].IsTaken && !_seats[i].IsCovered) free.Add(i);
        UtilShuffler.ShuffleList(free, _seatSwaps);
        // FindIndex gives a place in the shuffled list, not a chair: with 3, 0, 2 in it and only
        // the way from chair 0 open, chosen is 1 and the chair is 0.
        int chosen = customer is null ? -1 : free.FindIndex(chair => _IsWayOpen(GetCustomerEnteringTablePoint(chair).Position, customer.Position));
        chairIndex = chosen < 0 ? -1 : free[chosen];
        if (chairIndex < 0) return false;
        _seats[chairIndex].Guest = customer;
        return true;
    }

    static bool _IsWayOpen(Vector3 from, Vector3 to)
    {
        const float Near = 1;
        // A path may end short of its goal; one that stops 1 or farther from the customer counts
        // as shut.
        return !Navigation.FindPath(from, to, _way) || Vector3.Distance(_way[^1], to) < Near;
    }

    public void UnOccupyCustomer(int chairIndex, QVPfNPCCustomer? customer) => _SeatAt(chairIndex)?.Guest = null;
    public bool IsChairOccupiedByCustomer(int chairIndex) => _SeatAt(chairIndex)?.IsTaken == true;

    public int GetOccupiedChairCountForCustomer()
    {
        int count = 0;
        foreach (var seat in _seats)
            if (seat.IsTaken) count++;
        return count;
    }

    public int GetEmptyChairCountForCustomer(bool includeTrashChair)
    {
        int count = 0;
        // With four chairs, one guest and leftovers at one of the others, it is 3 with trash
        // chairs included and 2 without.
        foreach (var seat in _seats)
            if (!seat.IsTaken && (includeTrashChair || !seat.Trash.IsAlive())) count++;
        return count;
    }

    public SceneObject GetCustomerEnteringTablePoint(int chairIndex) => GetChairAt(chairIndex)?.GetEnteringTablePoint() ?? Object;
    public SceneObject GetCustomerSittingPoint(int chairIndex) => GetChairAt(chairIndex)?.GetSittingPoint() ?? Object;
}
