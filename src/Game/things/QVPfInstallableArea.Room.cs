using System.Numerics;
using Engine;

namespace Game;

/// <summary>What still fits between the things that stand here.</summary>
public sealed partial class QVPfInstallableArea
{
    static readonly List<Collider> _found = [];
    // Where nothing can be placed, and where nobody can stand to use something.
    static readonly List<Bounds> _taken = [], _closed = [];
    // Where somebody works at what stands here, and where the one stands who puts something up.
    static readonly List<Vector3> _workplaces = [];

    // Metres; a way round something may lead beside the ground.
    const float _step = 0.2f, _slack = 0.05f, _beside = 1;

    static readonly List<Vector3> _rooms = [];

    public bool HasRoomFor(QVEntityTypeContainer type)
    {
        _FindRooms(type);
        foreach (var room in _rooms)
            if (_KeepsWaysOpen(type, room)) return true;
        return false;
    }

    /// <summary>The preferred room if that is free, otherwise the nearest; but none that takes the last room for the larger thing, if there is another.</summary>
    public Vector3? FindRoomFor(QVEntityTypeContainer type, Vector3 from, Vector3 preferred, QVEntityTypeContainer larger = default)
    {
        const float Same = 0.15f;
        // All rooms for the larger thing have their middle in here. Who stays far enough from one of its sides leaves one.
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        if (larger.HasValue() && _FindRooms(larger))
            foreach (var room in _rooms) (low, high) = (Vector3.Min(low, room), Vector3.Max(high, room));
        var apart = (QVInteractableType.SizeOfEntity(type) + QVInteractableType.SizeOfEntity(larger)) / 2 - new Vector2(_slack);
        _FindRooms(type);
        while (_rooms.Count > 0)
        {
            int best = 0;
            var least = (IsInTheWay: true, Distance: float.MaxValue);
            for (int i = 0; i < _rooms.Count; i++)
            {
                var room = _rooms[i];
                bool isInTheWay = low.X <= high.X && high.X - room.X < apart.X && room.X - low.X < apart.X && high.Z - room.Z < apart.Y && room.Z - low.Z < apart.Y;
                var found = (isInTheWay, Vector3.Distance(room, preferred) < Same ? -1 : Vector3.DistanceSquared(room, from));
                if (found.CompareTo(least) < 0) (best, least) = (i, found);
            }
            if (_KeepsWaysOpen(type, _rooms[best])) return _rooms[best];
            _rooms.RemoveAt(best);
        }
        return null;
    }

    bool _FindRooms(QVEntityTypeContainer type)
    {
        _rooms.Clear();
        var size = QVInteractableType.SizeOfEntity(type);
        Vector3 half = new(size.X / 2, 0.5f, size.Y / 2), looked = half - new Vector3(_slack, 0, _slack);
        var front = FrontOf(type, Quaternion.Identity);
        var ground = GetWorldBounds();
        LookRound();
        var (low, high) = (ground.Low + half, ground.High - half);
        for (float x = low.X; x <= high.X + _slack; x += _step)
            for (float z = low.Z; z <= high.Z + _slack; z += _step)
                if (IsFree(new(x, 0, z), looked, front)) _rooms.Add(new(x, 0, z));
        return _rooms.Count > 0;
    }

    Bounds _GetRoom()
    {
        var ground = GetWorldBounds();
        return Bounds.Around(ground.Centre, ground.HalfSize + new Vector3(_beside, 0, _beside));
    }

    bool _KeepsWaysOpen(QVEntityTypeContainer type, Vector3 middle)
    {
        var size = QVInteractableType.SizeOfEntity(type);
        return KeepsWaysOpen(type, Bounds.Around(middle, new(size.X / 2, 0.5f, size.Y / 2)), FrontOf(type, Quaternion.Identity));
    }

    /// <summary>
    /// Whether somebody still gets to the front of such a thing and to all that stands here. On a farm nothing closes the way: people walk over
    /// beds.
    /// </summary>
    public bool KeepsWaysOpen(QVEntityTypeContainer type, Bounds thing, Bounds front)
    {
        if (QVInteractableType.BelongsOnFarm(type.InteractableType)) return true;
        var room = _GetRoom();
        return (front == default || Navigation.CanLeave(thing.Centre + front.Centre, room, thing)) && !Navigation.CutsOff(_workplaces, room, thing);
    }

    /// <summary>The room before the front of such a thing, counted from the middle of its footprint; empty without a front.</summary>
    public static Bounds FrontOf(QVEntityTypeContainer type, Quaternion turn)
    {
        var front = QVInteractableType.FrontOfEntity(type);
        if (front == Vector2.Zero) return default;
        Vector3 middle = new(0, 0, -(QVInteractableType.SizeOfEntity(type).Y + front.Y) / 2), half = new(front.X / 2 - _slack, 0.5f, front.Y / 2 - _slack);
        return Bounds.Around(Vector3.Transform(middle, turn), Vector3.Abs(Vector3.Transform(half, turn)));
    }

    /// <summary>Whether something can stand there, and somebody before its front.</summary>
    public static bool IsFree(Vector3 middle, Vector3 halfSize, Bounds front) =>
        !_Meets(_taken, Bounds.Around(middle, halfSize)) && (front == default || !_Meets(_closed, new(middle + front.Low, middle + front.High)));

    /// <summary>Whether nobody can stand there to use something: a wall, a fence, or what the player has put up.</summary>
    public static bool ClosesFront(SceneObject found) => _IsPutUp(found) || found.Get<WalkObstacle>() is { Kind: GroundKind.Wall or GroundKind.Fence };

    static bool _IsPutUp(SceneObject found) => UtilComponentFinder.FindComponent<QVPfInteractableObjectBase>(found) is QVPfInstallableObjectBase { IsRelocating: false };

    /// <summary>What is being placed itself needs no room yet.</summary>
    static bool _IsKeptClear(SceneObject found) =>
        UtilComponentFinder.FindComponent<QVPfUnInstallableArea>(found) is not null && found.GetAbove<QVPfInteractableObjectBase>()?.IsRelocating != true;

    /// <summary>Notes what stands here, for the questions above. Once for the whole ground: to ask the solid world at every place takes a millisecond.</summary>
    public void LookRound(Vector3? whoPutsUp = null)
    {
        _taken.Clear();
        _closed.Clear();
        _workplaces.Clear();
        if (whoPutsUp is { } place && Navigation.Nearest(place, _beside, out var standing)) _workplaces.Add(standing);
        var room = _GetRoom();
        Physics.OverlapBox(room.Centre with { Y = 0 }, room.HalfSize with { Y = 0.5f }, Quaternion.Identity, _found);
        foreach (var found in _found)
        {
            if (_IsPutUp(found.Object) || _IsKeptClear(found.Object)) _taken.Add(found.Bounds);
            if (ClosesFront(found.Object)) _closed.Add(found.Bounds);
            if (_IsPutUp(found.Object) && UtilComponentFinder.FindComponent<QVPfEntityBase>(found.Object)?.Occupier_GetStaffPoint(QVStaffPointType.Working) is { } workplace
                && !_workplaces.Contains(workplace.Position)) _workplaces.Add(workplace.Position);
        }
    }

    static bool _Meets(List<Bounds> others, Bounds place)
    {
        foreach (var other in others)
            if (other.Low.X < place.High.X && other.High.X > place.Low.X && other.Low.Z < place.High.Z && other.High.Z > place.Low.Z) return true;
        return false;
    }
}
