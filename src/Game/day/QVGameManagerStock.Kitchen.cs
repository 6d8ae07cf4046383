namespace Game;

/// <summary>Machines, serving stations, and the dishes that can be sold.</summary>
public sealed partial class QVGameManagerStock
{
    readonly Dictionary<ulong, QVPfFarmProcessUnitBase> _farmProcessUnits = [], _cookers = [];
    readonly Dictionary<ulong, QVPfServingStationBase> _servingStationCache = [];

    public Action? OnAvailableMenuChanged;

    public Dictionary<ulong, QVPfFarmProcessUnitBase> ProcessingUnit_GetAllCookers() => _cookers;
    public Dictionary<ulong, QVPfFarmProcessUnitBase> ProcessingUnit_GetAllFarmProcessUnits() => _farmProcessUnits;
    /// <summary>The queue of a machine has changed, so it will look different.</summary>
    public void NotifyProcessingDirty(ulong processingUnitEntityID) { }

    public QVPfServingStationBase? ServingStation_Get(ulong servingStationID) => _servingStationCache.GetValueOrDefault(servingStationID);
    public Dictionary<ulong, QVPfServingStationBase> ServingStation_GetAll() => _servingStationCache;
    public void ServingStation_RefreshVisual(ulong servingStationID) { }
    public void ServingStation_RefreshVisualByPantryIDs(List<ulong>? pantryIDs) { }

    /// <summary>How much there is room for; without an end it is the largest number.</summary>
    public int FarmSilo_Util_GetMaxCountForItemInAllSilo(QVEntityTypeContainer itemType) => 0;
    public int ServingStation_Util_GetMaxCountForAllServingStation() => 0;

    public void RefreshAcquiredMenu() { }
    public void RefreshAvailableStockAndRecipe() { }
    public void NotifyMenuPriceChanged(QVMenuType.QVType menu) { }
}
