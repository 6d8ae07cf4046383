namespace Game;

/// <summary>
/// Names a source of goods, so that two haulers never collect from the same one: a field by its id, a fish basket by its zone.
/// </summary>
public readonly partial record struct QVStaffHaulerWorkTargetKey(
    QVStaffHaulerWorkSourceKind SourceKind, ulong EntityID, QVInteractableType.QVType InteractableType)
{
    public static QVStaffHaulerWorkTargetKey FarmField(QVStaffHaulerWorkSourceKind sourceKind, ulong fieldID) =>
        new(sourceKind, fieldID, QVInteractableType.QVType.None);
    public static QVStaffHaulerWorkTargetKey FishingBasket(QVInteractableType.QVType fishingZoneType) =>
        new(QVStaffHaulerWorkSourceKind.FishingBasket, 0, fishingZoneType);

    public bool IsValid => SourceKind switch
    {
        QVStaffHaulerWorkSourceKind.FarmFieldProduce or QVStaffHaulerWorkSourceKind.FarmFieldBasket => EntityID != 0,
        QVStaffHaulerWorkSourceKind.FishingBasket => InteractableType != QVInteractableType.QVType.None,
        _ => false,
    };
}
