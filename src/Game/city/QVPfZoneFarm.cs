using Engine;

namespace Game;

/// <summary>A plot of the farm, with its fields.</summary>
public sealed partial class QVPfZoneFarm : QVPfZoneBase
{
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
    public bool HasRoomFor(QVEntityTypeContainer type)
    {
        foreach (var area in GetAllInstallableAreas())
            if (area.HasRoomFor(type)) return true;
        return false;
    }

    /// <summary>Where the player is led who wants to put it up: the way does not wander with him.</summary>
    public SceneObject GetTaskGuidePathPointFor(QVEntityTypeContainer type)
    {
        var point = GetTaskGuidePathPoint();
        foreach (var area in GetAllInstallableAreas())
        {
            if (area.FindRoomFor(type, Position) is not { } room) continue;
            point.Position = room.Middle;
            break;
        }
        return point;
    }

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
}
