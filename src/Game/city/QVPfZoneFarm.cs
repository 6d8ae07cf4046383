using System.Numerics;
using Engine;

namespace Game;

/// <summary>A plot of the farm, with its fields.</summary>
public sealed class QVPfZoneFarm : QVPfZoneBase
{
    static readonly List<Collider> _found = [];
    static readonly List<Bounds> _taken = [];

    readonly Dictionary<ulong, QVPfFarmFieldBase> _farmFields = [];
    SceneObject? _parentFarmField;

    protected override void _SetUp()
    {
        base._SetUp();
        _parentFarmField = Object.Find("_parentFarmField") ?? Object;
    }

    public override bool CanPlaceObject(QVPfInteractableObjectBase objectToPlace) =>
        QVInteractableType.IsPlaceableOnFarmZone(objectToPlace.EntityType.InteractableType);

    /// <summary>Whether such a thing still fits somewhere between those that stand here.</summary>
    public bool HasRoomFor(QVEntityTypeContainer type) => _FindRoomFor(type) is not null;

    /// <summary>Where the player is led who wants to put it up: the nearest room for it, since the silo may stand in the middle.</summary>
    public SceneObject GetTaskGuidePathPointFor(QVEntityTypeContainer type, Vector3 from)
    {
        var point = GetTaskGuidePathPoint();
        // The way does not wander with him.
        if (_FindRoomFor(type, (from, point.Position)) is { } room) point.Position = room;
        return point;
    }

    /// <summary>The first room, or the preferred one if that is free, otherwise the nearest.</summary>
    Vector3? _FindRoomFor(QVEntityTypeContainer type, (Vector3 From, Vector3 Preferred)? wish = null)
    {
        const float Step = 0.2f, Slack = 0.05f, Same = 0.15f;
        var size = QVInteractableType.SizeOfEntity(type);
        Vector3 half = new(size.X / 2, 0.5f, size.Y / 2), looked = half - new Vector3(Slack, 0, Slack);
        Vector3? nearest = null;
        float least = float.MaxValue;
        foreach (var area in GetAllInstallableAreas())
        {
            var ground = area.GetWorldBounds();
            _FindTaken(ground);
            var (low, high) = (ground.Low + half, ground.High - half);
            for (float x = low.X; x <= high.X + Slack; x += Step)
                for (float z = low.Z; z <= high.Z + Slack; z += Step)
                {
                    var room = new Vector3(x, 0, z);
                    if (!_IsFree(Bounds.Around(room, looked))) continue;
                    if (wish is not { } asked || Vector3.Distance(room, asked.Preferred) < Same) return room;
                    if (Vector3.DistanceSquared(room, asked.From) is var distance && distance < least) (nearest, least) = (room, distance);
                }
        }
        return nearest;
    }

    // Once for the whole ground: to ask the solid world at every place takes a millisecond.
    static void _FindTaken(Bounds ground)
    {
        _taken.Clear();
        Physics.OverlapBox(ground.Centre with { Y = 0 }, ground.HalfSize with { Y = 0.5f }, Quaternion.Identity, _found);
        foreach (var found in _found)
            if (UtilComponentFinder.FindComponent<QVPfUnInstallableArea>(found.Object) is not null
                || UtilComponentFinder.FindComponent<QVPfInteractableObjectBase>(found.Object) is QVPfInstallableObjectBase { IsRelocating: false })
                _taken.Add(found.Bounds);
    }

    static bool _IsFree(Bounds place)
    {
        foreach (var taken in _taken)
            if (taken.Low.X < place.High.X && taken.High.X > place.Low.X && taken.Low.Z < place.High.Z && taken.High.Z > place.Low.Z) return false;
        return true;
    }

    public Dictionary<ulong, QVPfFarmFieldBase> GetAllFarmFields() => _farmFields;

    /// <summary>Takes a field in, from the plot where it stood if it had one.</summary>
    public void AddFarmField(QVPfFarmFieldBase? field)
    {
        _VerifyAwake();
        if (field is not { EntityID: not 0 } || _farmFields.ContainsKey(field.EntityID)) return;
        field.ParentFarmZoneRef?.RemoveFarmField(field.EntityID);
        field.SetObjectParent(_parentFarmField);
        field.ParentFarmZoneRef = this;
        _farmFields[field.EntityID] = field;
    }

    public void RemoveFarmField(ulong id) => _farmFields.Remove(id);
    public QVPfFarmFieldBase? GetFarmField(ulong id) => _farmFields.GetValueOrDefault(id);
}
