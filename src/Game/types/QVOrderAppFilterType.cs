/*
 * Decides whether a filter tab shows an article by passing one half of its pair to the tests of
 * QVFarmSourceType or QVInteractableType.
 */
namespace Game;

/// <summary>The filter tabs of the order app's store.</summary>
public static partial class QVOrderAppFilterType
{
    public enum QVType
    {
        None = 0, All = 1, FarmSource_Crop = 1001, FarmSource_Fruit = 1002, FarmSource_Animal = 1003, Furniture_CustomerTable = 2001,
        Furniture_FarmFacility = 2002, Furniture_ProcessingUnits = 2003, Furniture_KitchenFacility = 2004,
    }

    /// <summary>
    /// Source tabs read only FarmSourceType, furniture tabs only InteractableType. The four
    /// furniture tabs together cover the seven kinds of IsSellableFurnitureInOrderApp, each kind
    /// under one tab, so a kind added there needs a place here or it shows under All alone. None
    /// and unknown filters let nothing through.
    /// </summary>
    public static bool IsFilteredIn(QVEntityTypeContainer pair, QVType filterType) => filterType switch
    {
        QVType.All => true,
        QVType.FarmSource_Crop => QVFarmSourceType.IsTypeCrop(pair.FarmSourceType),
        QVType.FarmSource_Fruit => QVFarmSourceType.IsTypeFruit(pair.FarmSourceType),
        QVType.FarmSource_Animal => QVFarmSourceType.IsTypeAnimal(pair.FarmSourceType),
        QVType.Furniture_CustomerTable => QVInteractableType.IsTypeTable(pair.InteractableType),
        QVType.Furniture_FarmFacility => QVInteractableType.KindOf(pair.InteractableType) is QVInteractableType.QVKind.InventoryBoxShelf or QVInteractableType.QVKind.InventoryFarmSilo or QVInteractableType.QVKind.InventorySprinkler,
        QVType.Furniture_ProcessingUnits => QVInteractableType.IsTypeFarmProcessUnit(pair.InteractableType),
        QVType.Furniture_KitchenFacility => QVInteractableType.KindOf(pair.InteractableType) is QVInteractableType.QVKind.InventoryCooker or QVInteractableType.QVKind.InventoryServingStation,
        _ => false,
    };
}
