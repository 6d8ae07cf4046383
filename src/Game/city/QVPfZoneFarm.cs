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
    public bool HasRoomFor(QVEntityTypeContainer type) => _RoomFor(type).Any();

    /// <summary>Where the player is led who wants to put it up: the nearest room for it, since the silo may stand in the middle.</summary>
    public SceneObject GetTaskGuidePathPointFor(QVEntityTypeContainer type, Vector3 from)
    {
        const float Same = 0.15f;
        var point = GetTaskGuidePathPoint();
        Vector3 old = point.Position, nearest = old;
        float least = float.MaxValue;
        foreach (var place in _RoomFor(type))
        {
            // The way does not wander with him.
            if (Vector3.Distance(place, old) < Same) return point;
            if (Vector3.DistanceSquared(place, from) is var distance && distance < least) (nearest, least) = (place, distance);
        }
        point.Position = nearest;
        return point;
    }

    IEnumerable<Vector3> _RoomFor(QVEntityTypeContainer type)
    {
        const float Step = 0.2f, Slack = 0.05f;
        var size = QVInteractableType.SizeOfEntity(type);
        Vector3 half = new(size.X / 2, 0.5f, size.Y / 2), looked = half - new Vector3(Slack, 0, Slack);
        foreach (var area in GetAllInstallableAreas())
        {
            var ground = area.GetWorldBounds();
            _FindTaken(ground);
            var (low, high) = (ground.Low + half, ground.High - half);
            for (float x = low.X; x <= high.X + Slack; x += Step)
                for (float z = low.Z; z <= high.Z + Slack; z += Step)
                    if (_IsFree(Bounds.Around(new(x, 0, z), looked))) yield return new(x, 0, z);
        }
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
