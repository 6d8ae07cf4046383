/*
 * Narrows a plot to tables: only they can be placed, the purchase is looked up among the table
 * zones, and a bought terrace offers empty hands no menu.
 */
namespace Game;

/// <summary>A terrace.</summary>
public sealed class QVPfZoneTable : QVPfZoneBase
{
    public override bool CanPlaceObject(QVPfInteractableObjectBase objectToPlace) =>
        QVInteractableType.IsTypeTable(objectToPlace.EntityType.InteractableType);

    protected override bool _IsPurchasedInSaves(ArchiveCityGlobalItems bought) => bought.TableZone_IsPurchased(EntityType.InteractableType);
    protected override QVActionMenuType.QVType _ActionWhenPurchased => QVActionMenuType.QVType.None;
}
