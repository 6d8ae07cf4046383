using Engine;
using static Game.QVEntityTypeContainer;

namespace Game;

/// <summary>
/// The design data of the whole game: every price, recipe, duration and limit. It comes with the first scene and stays.
/// </summary>
public sealed class QVStaticData : Component
{
    static QVStaticData? _instance;

    static QVStaticData() => Run.OnEnd(() => _instance = null);

    public static QVStaticData? Instance => HasInstance() ? _instance : null;
    public static bool HasInstance() => _instance.IsAlive();

    public QVStaticDataStoreOption StoreOption = null!;
    public QVStaticDataColorOption ColorOption = null!;
    public QVStaticDataUnlockZone UnlockZone = null!;
    public QVStaticDataMenuInfo MenuInfo = null!;
    public QVStaticDataMenuPriceOption MenuPriceOption = null!;
    public QVStaticDataPriceInfo EnergyPriceInfo = null!;
    public QVStaticDataTaskInfo TaskInfo = null!;
    public QVStaticDataRaycastPriority RaycastPriority = null!;
    public QVStaticDataContainerBox ContainerBox = null!;
    public QVStaticDataEntityType _entityFarmSource = null!, _entityFarmProduce = null!, _entityFarmProcessed = null!, _entityFishingTool = null!;
    public QVStaticDataEntityType _entityFarmField = null!, _entityFurnitures = null!, _entityDecorators = null!, _entityETC = null!;
    public QVStaticDataIngredientStorage IngredientStorage = null!;
    public QVStaticDataStaffInfo StaffInfo = null!;
    public QVStaticDataWorkSpeed WorkingSpeed = null!;
    public QVStaticDataStoreSection StoreSection = null!;
    public QVStaticDataStoreRating StoreRating = null!;
    public QVStaticDataTipBoxInfo TipBox = null!;
    public QVStaticDataCustomerTalk CustomerTalk = null!;
    public QVStaticDataAchievements Achievements = null!;
    public QVStaticDataFarmFertilizer FarmFertilizer = null!;
    public QVStaticDataFarmFeed FeedType = null!;

    public QVStaticDataEntityTypeWrapper EntityWrapper { get; private set; } = null!;

    /// <summary>The object that carries the data of the game's own files.</summary>
    public static SceneObject Build() => SceneObject.Build("StaticData", null, static root => root.Add<QVStaticData>(DesignFiles.Load));

    protected override void OnCreate()
    {
        if (HasInstance())
        {
            // A later scene brought its own: the first one stays.
            if (_instance != this) Object.Destroy();
            return;
        }
        _instance = this;
        EntityWrapper = Object.Get<QVStaticDataEntityTypeWrapper>() ?? Object.Add<QVStaticDataEntityTypeWrapper>();
        // Later families win over earlier ones.
        EntityWrapper._Initialize([_entityFarmSource, _entityFarmProduce, _entityFarmProcessed, _entityFishingTool, _entityFarmField, _entityFurnitures, _entityDecorators, _entityETC]);
        foreach (var asset in (ReadOnlySpan<QVStaticDataBase>)[StoreOption, ColorOption, UnlockZone, MenuInfo, MenuPriceOption, EnergyPriceInfo, TaskInfo,
            RaycastPriority, ContainerBox, IngredientStorage, StaffInfo, WorkingSpeed, StoreSection, StoreRating, TipBox, CustomerTalk, Achievements, FarmFertilizer, FeedType])
            asset.InitializeData();
        Object.Keep();
    }

    // Menus have their own records; everything else is asked of the entity records.
    QVStaticDataMenuInfo.QVStaticMenuInfoData? _MenuOf(QVEntityTypeContainer pair) => MenuInfo.MenuInfoOf(pair.MenuType);

    public QVUnlockCondition? Util_UnlockConditionOf(QVEntityTypeContainer pair) =>
        pair.Category == QVEntityTypeContainerCategory.MenuType ? _MenuOf(pair)?.UnlockCondition : EntityWrapper.UnlockConditionOf(pair);

    /// <summary>None for what the design data does not know.</summary>
    public Sprite? Util_IconOf(QVEntityTypeContainer pair) => pair.Category switch
    {
        QVEntityTypeContainerCategory.MenuType => _MenuOf(pair) is null ? null : Icons.Of(pair),
        QVEntityTypeContainerCategory.FeedType => FeedType.IconOf(pair),
        QVEntityTypeContainerCategory.FertilizerType => FarmFertilizer.IconOf(pair),
        _ => EntityWrapper.IconOf(pair),
    };

    /// <summary>For a menu that is the price of its licence.</summary>
    public QVPriceCondition? Util_PriceConditionOf(QVEntityTypeContainer pair) =>
        pair.Category == QVEntityTypeContainerCategory.MenuType ? _MenuOf(pair)?.AcquiringPrice : EntityWrapper.PriceConditionOf(pair);

    public IReadOnlyList<QVDataTypeIngredientType>? Util_AllIngredientFor(QVEntityTypeContainer pair) =>
        pair.Category == QVEntityTypeContainerCategory.MenuType ? _MenuOf(pair)?.Ingredients : EntityWrapper.Util_GetProcessingIngredientOf(pair);

    /// <summary>The cooker of a dish, the machine of a processed good; none for all else.</summary>
    public QVEntityTypeContainer Util_GetMachineFor(QVEntityTypeContainer pair) => pair.Category == QVEntityTypeContainerCategory.MenuType
        ? MenuInfo.CookerOf(pair.MenuType) : EntityWrapper.EntityInfoItemOf(pair)?.ProcessingWorkAt ?? default;

    public float Util_GetProcessingDurationFor(QVEntityTypeContainer pair) =>
        pair.Category == QVEntityTypeContainerCategory.MenuType ? _MenuOf(pair)?.CookingDuration ?? 0 : EntityWrapper.Util_GetProcessingDurationOf(pair);
}
