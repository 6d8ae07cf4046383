namespace Game;

/// <summary>The fourteen records of one city, loaded and saved together, and what takes several of them at once.</summary>
public sealed partial class ArchiveCityWrapper
{
    readonly (string Suffix, FileArchiveBase Record)[] _records;

    public ArchiveCityWrapper()
    {
        (ProcessingData, CustomerWaitingMenu) = (new(StockEtcInCity), new(_pantries, _CanMake));
        _records =
        [
            ("_gd", GlobalData), ("_gd_item", GlobalItems), ("_s_cbox", StockContainerBox), ("_s_boxshelf", BoxShelf), ("_s_etc", StockEtcInCity),
            ("_odr", Order), ("_trashtbl", TrashInTable), ("_tipbox", TipBox), ("_farmproduce", StockFarmProduce), ("_fishproduce", StockFishProduce),
            ("_farmsilo", _silo), ("_servingstation", _pantries), ("_processing", ProcessingData), ("_customerwaitingmenu", CustomerWaitingMenu),
        ];
    }

    public ArchiveCityGlobal GlobalData { get; } = new();
    public ArchiveCityGlobalItems GlobalItems { get; } = new();
    public ArchiveCityStockContainerBox StockContainerBox { get; } = new();
    public ArchiveCityBoxShelf BoxShelf { get; } = new();
    public ArchiveCityStocksEtc StockEtcInCity { get; } = new();
    public ArchiveCityOrder Order { get; } = new();
    public ArchiveCityTrashInTable TrashInTable { get; } = new();
    public ArchiveCityTipBox TipBox { get; } = new();
    public ArchiveCityStockFarmProduce StockFarmProduce { get; } = new();
    public ArchiveCityStockFishingProduce StockFishProduce { get; } = new();
    public ArchiveCityProcessingData ProcessingData { get; }
    public ArchiveCityCustomerWaitingMenu CustomerWaitingMenu { get; }

    /// <summary>A record that can't be loaded is written with its defaults. True when all were loaded.</summary>
    public bool Load(string path)
    {
        bool areAllLoaded = true;
        foreach (var (suffix, record) in _records)
        {
            if (record.Load(path + suffix)) continue;
            areAllLoaded = false;
            // Noted before the list is written anew: killed in between, the game would never give it back.
            if (record == StockEtcInCity || record == StockFarmProduce) GlobalData.DefaultMarker_ForgetAll(true);
            if (record == StockContainerBox) GlobalData.ForgetProvidedDefaultStock(true);
            record.Save();
        }
        return areAllLoaded;
    }

    /// <summary>Tries every record, also after one that failed.</summary>
    public bool Save()
    {
        bool areAllSaved = true;
        foreach (var (_, record) in _records) areAllSaved &= record.Save();
        return areAllSaved;
    }

    /// <summary>Writes what was changed and only marked.</summary>
    public void SaveDirty()
    {
        foreach (var (_, record) in _records)
            if (record.GetDirty()) record.Save();
    }

    public int Util_GetCurrentStoreSectionLevel() => GlobalData.GetCurrentStoreSectionLevel();

    public int Util_GetAllTableCount()
    {
        int count = 0;
        foreach (var info in StockEtcInCity.GetAllStocks().Values)
            if (QVInteractableType.IsTypeTable(info.SelfType.InteractableType)) count++;
        return count;
    }

    /// <summary>Fields too.</summary>
    public int Util_GetInstalledCountOf(QVEntityTypeContainer type) =>
        StockEtcInCity.GetTotalCountOf(type) + StockFarmProduce.FarmField_GetAll().Values.Count(field => field.EntityIdentifier.EntityType == type);

    /// <summary>The device's clock was set back: what goes on without the game goes on from its new time.</summary>
    internal void PullBackTo(DateTime utcNow)
    {
        ProcessingData.PullBackTo(utcNow);
        Order.PullBackTo(utcNow);
    }
}
