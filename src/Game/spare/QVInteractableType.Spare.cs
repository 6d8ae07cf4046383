/*
 * Answers which kind a type belongs to, and lists the types of a kind. Most questions compare
 * KindOf(type) with one QVKind, so a new type is covered as soon as KindOf knows it. The lists
 * come from the shared collections all and ofKind, or are built on the spot.
 */
namespace Game;

public static partial class QVInteractableType
{
    public enum QVGrillWorkingStatus { None = 0, Working = 1, Complete = 2 }

    public static bool IsTypeFrontDesk(QVType type) => IsTypeCounter(type);
    /// <summary>
    /// Compares the type itself, not its kind, so other serving tables give false.
    /// </summary>
    public static bool IsTypeMenuServeTableFront(QVType type) => type == QVType.MenuServeTable_Front;
    public static bool IsTypeTrayTrash(QVType type) => KindOf(type) == QVKind.TrayTrash;
    public static bool IsTypeTipBox(QVType type) => KindOf(type) == QVKind.TipBox;
    public static bool IsTypeStoreSignBoard(QVType type) => KindOf(type) == QVKind.StoreSignBoard;
    public static bool IsTypeMenuTag(QVType type) => KindOf(type) == QVKind.MenuTag;
    public static bool IsTypeFarmSilo(QVType type) => KindOf(type) == QVKind.InventoryFarmSilo;
    public static bool IsTypeSprinkler(QVType type) => KindOf(type) == QVKind.InventorySprinkler;
    public static bool IsTypeZoneFishing(QVType type) => KindOf(type) == QVKind.FishingZone;
    public static bool IsTypeFarmProduceBasket(QVType type) => KindOf(type) == QVKind.FarmProduceBasket;
    public static bool IsTypeFarmFeedBin(QVType type) => KindOf(type) == QVKind.FarmFeedBin;
    public static bool IsTypeFishingNetShop(QVType type) => KindOf(type) == QVKind.FishingNetShop;
    public static bool IsTypeFishingPoint(QVType type) => KindOf(type) == QVKind.FishingPoint;
    public static bool IsTypeFarmSourceSign(QVType type) => KindOf(type) == QVKind.FarmSource_Sign;
    /// <summary>
    /// False for every type, so no ingredient counts as free here.
    /// </summary>
    public static bool IsFreeIngredient(QVType type) => false;

    /// <summary>
    /// Hands out the shared list itself: a caller that adds or removes changes it for the other
    /// lookups too.
    /// </summary>
    public static List<QVType> Interactable_GetAllTypes() => all;
    public static List<QVType> InteractableTrashCan_GetAllTypes() => ofKind[QVKind.TrashCan];
    public static List<QVType> InteractablePriceTag_GetAllTypes() => [];
    public static List<QVType> InteractableMenuTag_GetAllTypes() => [];
    /// <summary>
    /// Filters anew on each call, so the caller gets a list of its own.
    /// </summary>
    public static List<QVType> Inventory_GetAllTypes() => all.FindAll(IsTypeInventory);
    public static List<QVType> InventoryTables_GetAllTypes() => ofKind[QVKind.InventoryTable];
    public static List<QVType> MenuServeTable_GetAllTypes() => ofKind[QVKind.MenuServeTable];
    public static List<QVType> FarmZone_GetAllTypes() => ofKind[QVKind.FarmZone];
    public static List<QVType> TableZone_GetAllTypes() => ofKind[QVKind.TableZone];
    public static List<QVKind> GetAllInteractableKinds() => [.. Enum.GetValues<QVKind>()];
}
