namespace Game;

/// <summary>A plot of the farm, with its fields.</summary>
public sealed class QVPfZoneFarm : QVPfZoneBase
{
    readonly Dictionary<ulong, QVPfFarmFieldBase> _farmFields = [];

    public override bool CanPlaceObject(QVPfInteractableObjectBase objectToPlace) =>
        QVInteractableType.IsPlaceableOnFarmZone(objectToPlace.EntityType.InteractableType);

    public Dictionary<ulong, QVPfFarmFieldBase> GetAllFarmFields() => _farmFields;
    public void AddFarmField(QVPfFarmFieldBase? field) { }
    public void RemoveFarmField(ulong id) { }
    public QVPfFarmFieldBase? GetFarmField(ulong id) => _farmFields.GetValueOrDefault(id);
}
