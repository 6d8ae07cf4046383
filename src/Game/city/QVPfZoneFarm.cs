using System.Numerics;
using Engine;

namespace Game;

/// <summary>A plot of the farm, with its fields.</summary>
public sealed class QVPfZoneFarm : QVPfZoneBase
{
    // All pens are as large, and nothing else that stands on a plot needs so much ground.
    static readonly QVEntityTypeContainer _pen = QVInteractableType.QVType.FarmField_CageChicken;

    readonly Dictionary<ulong, QVPfFarmFieldBase> _farmFields = [];
    SceneObject? _parentFarmField;

    protected override void _SetUp()
    {
        base._SetUp();
        _parentFarmField = Object.Find("_parentFarmField") ?? Object;
    }

    public override bool CanPlaceObject(QVPfInteractableObjectBase objectToPlace) =>
        QVInteractableType.IsPlaceableOnFarmZone(objectToPlace.EntityType.InteractableType);

    public bool HasRoomForPen => HasRoomFor(_pen);

    /// <summary>Something smaller would stand so that no pen or silo fits beside it any more.</summary>
    public bool LosesRoomForPen(QVPfInstallableObjectBase toPlace)
    {
        if (QVInteractableType.SizeOfEntity(toPlace.EntityType) == QVInteractableType.SizeOfEntity(_pen)) return false;
        foreach (var area in GetAllInstallableAreas())
            if (area.IsLastRoomFor(_pen, toPlace.GetInstallAreaBounds())) return true;
        return false;
    }

    /// <summary>Whether such a thing still fits somewhere between those that stand here.</summary>
    public bool HasRoomFor(QVEntityTypeContainer type)
    {
        foreach (var area in GetAllInstallableAreas())
            if (area.HasRoomFor(type)) return true;
        return false;
    }

    /// <summary>Where the player is led who wants to put it up: the nearest room for it, but if possible one beside which a pen still fits.</summary>
    public SceneObject GetTaskGuidePathPointFor(QVEntityTypeContainer type, Vector3 from)
    {
        var point = GetTaskGuidePathPoint();
        foreach (var area in GetAllInstallableAreas())
        {
            // The way does not wander with him.
            if (area.FindRoomFor(type, from, point.Position, _pen) is not { } room) continue;
            point.Position = room.Middle;
            break;
        }
        return point;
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

    public QVPfFarmFieldAnimal? FindPen()
    {
        foreach (var field in _farmFields.Values)
            if (field is QVPfFarmFieldAnimal pen) return pen;
        return null;
    }

    public void RemoveFarmField(ulong id) => _farmFields.Remove(id);
    public QVPfFarmFieldBase? GetFarmField(ulong id) => _farmFields.GetValueOrDefault(id);
}
