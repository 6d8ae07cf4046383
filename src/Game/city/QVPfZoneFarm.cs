using Engine;

namespace Game;

/// <summary>A plot of the farm, with its fields.</summary>
public sealed class QVPfZoneFarm : QVPfZoneBase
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
