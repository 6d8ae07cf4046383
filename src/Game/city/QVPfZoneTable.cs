namespace Game;

/// <summary>A terrace.</summary>
public sealed class QVPfZoneTable : QVPfZoneBase
{
    public override bool CanPlaceObject(QVPfInteractableObjectBase objectToPlace) =>
        QVInteractableType.IsTypeTable(objectToPlace.EntityType.InteractableType);
}
