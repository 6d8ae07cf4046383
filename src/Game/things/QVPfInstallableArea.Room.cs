using System.Numerics;
using Engine;

namespace Game;

/// <summary>What still fits between the things that stand here.</summary>
public sealed partial class QVPfInstallableArea
{
    static readonly List<Collider> _found = [];
    // Where nothing can be placed, and where nobody can stand to use something.
    static readonly List<Bounds> _taken = [], _closed = [], _walls = [];
    // Where somebody works at what stands here, and where the one stands who puts something up.
    static readonly List<Vector3> _workplaces = [];

    // Metres; a way round something may lead beside the ground.
    const float _step = 0.2f, _slack = 0.05f, _beside = 1;

    static readonly List<Vector3> _rooms = [];
    static bool[] _full = [];
    static readonly Quaternion[] _turns = [Quaternion.Identity, Maths.Euler(0, 90, 0), Maths.Euler(0, 180, 0), Maths.Euler(0, 270, 0)];

    public bool HasRoomFor(QVEntityTypeContainer type)
    {
        LookRound();
        foreach (var turn in _turns)
            if (_FindRooms(type, turn, isOneEnough: true)) return true;
        return false;
    }

    /// <summary>Whether such a thing still fits somewhere, but nowhere any more beside what is put up there.</summary>
    public bool IsLastRoomFor(QVEntityTypeContainer type, Bounds taken)
    {
        LookRound();
        if (!_FindRooms(type, Quaternion.Identity)) return false;
        var apart = _HalfSizeOf(type, Quaternion.Identity) + taken.HalfSize - new Vector3(_slack);
        foreach (var room in _rooms)
            if (Vector3.Abs(room - taken.Centre) is var way && (way.X >= apart.X || way.Z >= apart.Z)) return false;
        return true;
    }

    /// <summary>
    /// The preferred room if that is free, otherwise the nearest; but none that takes the last room for the larger thing, no machine between the
    /// tables, none beside a gap to squeeze through and none that the player can't see and reach, if there is another. Only where it fits nowhere as
    /// it comes, it has to be turned.
    /// </summary>
    public (Vector3 Middle, Quaternion Turn)? FindRoomFor(QVEntityTypeContainer type, Vector3 from, Vector3 preferred, QVEntityTypeContainer larger = default,
        Vector3? player = null)
    {
        LookRound();
        foreach (var turn in _turns)
            if (_FindRoomFor(type, turn, from, preferred, larger, player) is { } room) return (room, turn);
        return null;
    }

    /// <summary>Whether a wall or a post stands between the player's eye and what is put up there.</summary>
    public static bool IsHidden(Vector3 middle, Vector3 player)
    {
        const float EyeHeight = 1.6f, ThingHeight = 1;
        var (eye, top) = (player with { Y = EyeHeight }, middle with { Y = ThingHeight });
        return Physics.Ray(eye, top - eye, Vector3.Distance(eye, top), out _, TagName.GetLayerMaskForObstacle(), triggers: false);
    }

    Vector3? _FindRoomFor(QVEntityTypeContainer type, Quaternion turn, Vector3 from, Vector3 preferred, QVEntityTypeContainer larger, Vector3? player)
    {
        // Metres; closer to the player he would stand in it.
        const float Same = 0.15f, Nearest = 1.3f;
        // All rooms for the larger thing have their middle in here. Who stays far enough from one of its sides leaves one.
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        if (larger.HasValue() && _FindRooms(larger, Quaternion.Identity))
            foreach (var room in _rooms) (low, high) = (Vector3.Min(low, room), Vector3.Max(high, room));
        var half = _HalfSizeOf(type, turn);
        var apart = half + _HalfSizeOf(larger, Quaternion.Identity) - new Vector3(_slack);
        bool isForGuests = QVInteractableType.KindOf(type.InteractableType)
            is QVInteractableType.QVKind.InventoryTable or QVInteractableType.QVKind.InventoryDecoratorPot;
        _FindRooms(type, turn);
        while (_rooms.Count > 0)
        {
            int best = 0;
            var least = (IsInTheWay: true, IsAmongOthers: true, Narrowness: int.MaxValue, IsHidden: true, Distance: float.MaxValue);
            for (int i = 0; i < _rooms.Count; i++)
            {
                var room = _rooms[i];
                bool isInTheWay = low.X <= high.X && high.X - room.X < apart.X && room.X - low.X < apart.X
                    && high.Z - room.Z < apart.Z && room.Z - low.Z < apart.Z;
                bool isAmongOthers = _kitchenWest is { } west && room.X < west != isForGuests;
                bool isOutOfReach = player is { } here && Vector3.Distance(room, here) is < Nearest or > Define.MaxAimDistance;
                float distance = Vector3.Distance(room, preferred) < Same ? -1 : Vector3.DistanceSquared(room, from);
                var found = (isInTheWay, isAmongOthers, Narrowness: 0, IsHidden: isOutOfReach, distance);
                // Most are farther away than the best by then.
                if (found.CompareTo(least) >= 0) continue;
                if (_kitchenWest is not null && !isForGuests) found.Narrowness = _NarrownessBeside(Bounds.Around(room, half), turn);
                if (player is { } place && !isOutOfReach && found.CompareTo(least) < 0) found.IsHidden = IsHidden(room, place);
                if (found.CompareTo(least) < 0) (best, least) = (i, found);
            }
            if (KeepsWaysOpen(type, Bounds.Around(_rooms[best], half), FrontOf(type, turn))) return _rooms[best];
            _rooms.RemoveAt(best);
        }
        return null;
    }

    /// <summary>
    /// 1 where one could squeeze through between it and what stands there, or round the corner of both: neither a row nor a way. 2 where it closes
    /// the way along a wall, so that people would go round its whole row to the door behind it.
    /// </summary>
    static int _NarrownessBeside(Bounds thing, Quaternion turn)
    {
        // Metres, and the part of the shorter side that both share in a row.
        const float Narrowest = _step, Widest = 1.1f, Shared = 0.7f;
        bool isTurned = MathF.Abs(Vector3.Transform(Vector3.UnitX, turn).Z) > 0.5f;
        foreach (var wall in _walls)
        {
            var gap = Vector3.Max(thing.Low - wall.High, wall.Low - thing.High);
            var (beside, along) = isTurned ? (gap.Z, gap.X) : (gap.X, gap.Z);
            if (beside < Widest && along < 0) return 2;
        }
        foreach (var other in _closed)
        {
            var gap = Vector3.Max(thing.Low - other.High, other.Low - thing.High);
            var shorter = Vector3.Min(thing.HalfSize, other.HalfSize) * 2;
            var (apart, across, side) = gap.X > gap.Z ? (gap.X, gap.Z, shorter.Z) : (gap.Z, gap.X, shorter.X);
            if (apart < Widest && across < Narrowest && (apart > Narrowest || -across < side * Shared)) return 1;
        }
        return 0;
    }

    static Vector3 _HalfSizeOf(QVEntityTypeContainer type, Quaternion turn)
    {
        var size = QVInteractableType.SizeOfEntity(type);
        return Vector3.Abs(Vector3.Transform(new(size.X / 2, 0.5f, size.Y / 2), turn));
    }

    /// <param name="isOneEnough">Ends with the first one that can be used.</param>
    bool _FindRooms(QVEntityTypeContainer type, Quaternion turn, bool isOneEnough = false)
    {
        _rooms.Clear();
        var half = _HalfSizeOf(type, turn);
        var (looked, front, ground) = (half - new Vector3(_slack, 0, _slack), FrontOf(type, turn), GetWorldBounds());
        var (low, size) = (ground.Low + half, ground.High - ground.Low - half * 2 + new Vector3(_slack));
        if (size.X < 0 || size.Z < 0) return false;
        var (across, along) = ((int)(size.X / _step) + 1, (int)(size.Z / _step) + 1);
        if (_full.Length < across * along) _full = new bool[across * along];
        Array.Clear(_full, 0, across * along);
        Fill(_taken, new(-looked, looked));
        if (front != default) Fill(_closed, front);
        for (int x = 0; x < across; x++)
            for (int z = 0; z < along; z++)
            {
                if (_full[x * along + z]) continue;
                Vector3 middle = new(low.X + x * _step, 0, low.Z + z * _step);
                if (!isOneEnough) _rooms.Add(middle);
                else if (KeepsWaysOpen(type, Bounds.Around(middle, half), front)) return true;
            }
        return _rooms.Count > 0;

        // Where the middle of the thing may not be, so that this part of it meets nothing. To ask at every place takes a hundred times as long.
        void Fill(List<Bounds> others, Bounds part)
        {
            foreach (var other in others)
            {
                var (from, to) = ((other.Low - part.High - low) / _step, (other.High - part.Low - low) / _step);
                int z0 = Math.Max((int)MathF.Floor(from.Z) + 1, 0), count = Math.Min((int)MathF.Ceiling(to.Z), along) - z0;
                if (count <= 0) continue;
                for (int x = Math.Max((int)MathF.Floor(from.X) + 1, 0); x < to.X && x < across; x++) Array.Fill(_full, true, x * along + z0, count);
            }
        }
    }

    Bounds _GetRoom()
    {
        var ground = GetWorldBounds();
        return Bounds.Around(ground.Centre, ground.HalfSize + new Vector3(_beside, 0, _beside));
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
    public static bool ClosesFront(SceneObject found) => _IsPutUp(found) || _IsWall(found);

    static bool _IsWall(SceneObject found) => found.Get<WalkObstacle>() is { Kind: GroundKind.Wall or GroundKind.Fence };

    static bool _IsPutUp(SceneObject found) => UtilComponentFinder.FindComponent<QVPfInteractableObjectBase>(found) is QVPfInstallableObjectBase { IsRelocating: false };

    /// <summary>What is being placed itself needs no room yet.</summary>
    static bool _IsKeptClear(SceneObject found) =>
        UtilComponentFinder.FindComponent<QVPfUnInstallableArea>(found) is not null && found.GetAbove<QVPfInteractableObjectBase>()?.IsRelocating != true;

    /// <summary>Notes what stands here, for the questions above. Once for the whole ground: to ask the solid world at every place takes a millisecond.</summary>
    public void LookRound(Vector3? whoPutsUp = null)
    {
        _taken.Clear();
        _closed.Clear();
        _walls.Clear();
        _workplaces.Clear();
        if (whoPutsUp is { } place && Navigation.Nearest(place, _beside, out var standing)) _workplaces.Add(standing);
        var room = _GetRoom();
        Physics.OverlapBox(room.Centre with { Y = 0 }, room.HalfSize with { Y = 0.5f }, Quaternion.Identity, _found);
        foreach (var found in _found)
        {
            if (_IsPutUp(found.Object) || _IsKeptClear(found.Object)) _taken.Add(found.Bounds);
            if (ClosesFront(found.Object)) _closed.Add(found.Bounds);
            if (_IsWall(found.Object)) _walls.Add(found.Bounds);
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
