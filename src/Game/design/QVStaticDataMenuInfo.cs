namespace Game;

/// <summary>The dishes and drinks: recipe, cooker, time, price and licence. A menu without ingredients does not exist.</summary>
public sealed class QVStaticDataMenuInfo : QVStaticDataBase
{
    public sealed class QVStaticMenuInfoData
    {
        public QVMenuType.QVType MenuType { get; set; }
        public QVUnlockCondition? UnlockCondition { get; set; }
        /// <summary>What the licence costs.</summary>
        public QVPriceCondition? AcquiringPrice { get; set; }
        public List<QVDataTypeIngredientType>? Ingredients { get; set; }
        public float CookingDuration { get; set; } = 10;
        /// <summary>The base price of a portion; the player's price is a multiple of it.</summary>
        public float PriceAtSellThisMenu { get; set; } = 1;
        public QVInteractableType.QVType CanBeCookedAt { get; set; }
    }

    Dictionary<QVMenuType.QVType, QVStaticMenuInfoData>? _menuInfoCache;

    public List<QVStaticMenuInfoData?> _menus { get; set; } = [];

    public override void InitializeData() => _menuInfoCache ??= _menus.Where(menu => menu?.Ingredients is { Count: > 0 }).By(KeyedBy.First, menu => menu.MenuType);

    Dictionary<QVMenuType.QVType, QVStaticMenuInfoData> _Cache
    {
        get
        {
            InitializeData();
            return _menuInfoCache!;
        }
    }

    public QVStaticMenuInfoData? MenuInfoOf(QVMenuType.QVType menuType) => _Cache.GetValueOrDefault(menuType);
    public QVEntityTypeContainer CookerOf(QVMenuType.QVType menuType) => MenuInfoOf(menuType)?.CanBeCookedAt ?? default(QVEntityTypeContainer);
    public float Util_GetMenuPriceOf(QVMenuType.QVType menu) => MenuInfoOf(menu)?.PriceAtSellThisMenu ?? 0;

    /// <summary>Some dish takes it as it is.</summary>
    public bool IsInDishes(QVEntityTypeContainer goods)
    {
        foreach (var menu in _Cache.Values)
            foreach (var part in menu.Ingredients!)
                if (part.EntityType == goods) return true;
        return false;
    }

    /// <summary>The menus that a cooker makes; none when it makes none.</summary>
    public List<QVEntityTypeContainer>? Util_GetPossibleMenusForCooker(QVEntityTypeContainer cookerType)
    {
        if (!QVInteractableType.IsTypeCooker(cookerType.InteractableType)) return null;
        var found = new List<QVEntityTypeContainer>();
        foreach (var menu in _Cache.Values)
            if (menu.CanBeCookedAt == cookerType.InteractableType) found.Add(menu.MenuType);
        return found.Count > 0 ? found : null;
    }
}
