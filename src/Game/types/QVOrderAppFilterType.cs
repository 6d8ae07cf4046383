namespace Game;

/// <summary>The filter tabs of the order app's store.</summary>
public static class QVOrderAppFilterType
{
    public enum QVType
    {
        None = 0, All = 1, FarmSource_Crop = 1001, FarmSource_Fruit = 1002, FarmSource_Animal = 1003, Furniture_CustomerTable = 2001,
        Furniture_FarmFacility = 2002, Furniture_ProcessingUnits = 2003, Furniture_KitchenFacility = 2004,
    }

    public enum QVKind { None = 0, FarmSource = 1000, Furniture = 2000 }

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

    /// <summary>The things of a list that pass the filter, in its order; none when nothing passes.</summary>
    public static List<QVEntityTypeContainer>? Util_ListFrom(IEnumerable<QVEntityTypeContainer>? things, QVType filterType)
    {
        var passed = things?.Where(pair => pair.HasValue() && IsFilteredIn(pair, filterType)).ToList();
        return passed is { Count: > 0 } ? passed : null;
    }
}
