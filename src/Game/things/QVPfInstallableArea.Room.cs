using System.Numerics;
using Engine;

namespace Game;

/// <summary>What still fits between the things that stand here, so that people get everywhere.</summary>
public sealed partial class QVPfInstallableArea
{
    static readonly List<Collider> _found = [];
    // Where nothing can be placed, and where nobody can stand to use something.
    static readonly List<Bounds> _taken = [], _closed = [];
    // Where somebody works at what stands here, and where the one stands who puts something up.
    static readonly List<Vector3> _workplaces = [];

    // Metres; a way round something may lead beside the ground.
    const float _step = 0.2f, _slack = 0.05f, _beside = 1;

    static bool[] _full = [];
    static readonly Quaternion[] _turns = [Quaternion.Identity, Maths.Euler(0, 90, 0), Maths.Euler(0, 180, 0), Maths.Euler(0, 270, 0)];

    public bool HasRoomFor(QVEntityTypeContainer type) => FindRoomFor(type, default) is not null;

    /// <summary>The free place nearest to that one. Only where it fits nowhere as it comes, it has to be turned.</summary>
    public (Vector3 Middle, Quaternion Turn)? FindRoomFor(QVEntityTypeContainer type, Vector3 near)
    {
        LookRound();
        foreach (var turn in _turns)
            if (_FindRoomFor(type, turn, near) is { } room) return (room, turn);
        return null;
    }

    static Vector3 _HalfSizeOf(QVEntityTypeContainer type, Quaternion turn)
    {
        var size = QVInteractableType.SizeOfEntity(type);
        return Vector3.Abs(Vector3.Transform(new(size.X / 2, 0.5f, size.Y / 2), turn));
    }

    Vector3? _FindRoomFor(QVEntityTypeContainer type, Quaternion turn, Vector3 near)
    {
        var half = _HalfSizeOf(type, turn);
        var (looked, front, ground) = (half - new Vector3(_slack, 0, _slack), FrontOf(type, turn), GetWorldBounds());
        var (low, size) = (ground.Low + half, ground.High - ground.Low - half * 2 + new Vector3(_slack));
        if (size.X < 0 || size.Z < 0) return null;
        var (across, along) = ((int)(size.X / _step) + 1, (int)(size.Z / _step) + 1);
        if (_full.Length < across * along) _full = new bool[across * along];
        Array.Clear(_full, 0, across * along);
        Fill(_taken, new(-looked, looked));
        if (front != default) Fill(_closed, front);
        while (true)
        {
            var (nearest, least) = (-1, float.MaxValue);
            for (int i = 0; i < across * along; i++)
                if (!_full[i] && Vector3.DistanceSquared(Middle(i), near) is var way && way < least) (nearest, least) = (i, way);
            if (nearest < 0) return null;
            if (KeepsWaysOpen(type, Bounds.Around(Middle(nearest), half), front)) return Middle(nearest);
            _full[nearest] = true;
        }

        Vector3 Middle(int i) => new(low.X + i / along * _step, 0, low.Z + i % along * _step);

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

    /// <summary>Whether nobody can stand there to use something: a wall, a fence, or what the player has put up.</summary>
    public static bool ClosesFront(SceneObject found) =>
        _IsPutUp(found) || found.Get<WalkObstacle>() is { Kind: GroundKind.Wall or GroundKind.Fence };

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
        // Or it would keep the whole city in memory.
        _found.Clear();
    }
}
