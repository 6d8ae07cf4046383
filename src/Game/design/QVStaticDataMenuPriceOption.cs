/*
 * Turns a menu's cost into its lowest, highest and market price. Each of the three methods takes
 * its multiplier from the menu's entry or, without one, from the global value, multiplies it by
 * the cost and rounds the result as money. The entries are cached on the first lookup.
 */
namespace Game;

/// <summary>Between which multiples of its base price the player may sell a menu.</summary>
public sealed class QVStaticDataMenuPriceOption : QVStaticDataBase
{
    /// <summary>An entry replaces all three multipliers of its menu.</summary>
    public sealed class _QVMenuPriceInfoData
    {
        public QVMenuType.QVType MenuType { get; set; }
        /// <summary>
        /// Not nullable: a multiplier left out of an entry counts as 0 and does not fall back to
        /// the global one.
        /// </summary>
        public float MinPriceMultiplier { get; set; }
        public float MaxPriceMultiplier { get; set; }
        public float MarketPriceMultiplier { get; set; }
    }

    Dictionary<QVMenuType.QVType, _QVMenuPriceInfoData>? _menuPriceCache;

    public float GlobalMinPriceMultiplier { get; set; } = 1;
    public float GlobalMaxPriceMultiplier { get; set; } = 8;
    public float GlobalMarketPriceMultiplier { get; set; } = 2;
    /// <summary>Dollars from one price to the next.</summary>
    public float PriceStep { get; set; } = 0.01f;
    public List<_QVMenuPriceInfoData?> _menuPriceData { get; set; } = [];

    _QVMenuPriceInfoData? _EntryOf(QVMenuType.QVType menuType) =>
        (_menuPriceCache ??= _menuPriceData.By(KeyedBy.Last, menu => menu.MenuType)).GetValueOrDefault(menuType);

    public float MinPriceOf(QVMenuType.QVType menuType, float totalCost) => AfxGlobal.RoundMoney((_EntryOf(menuType)?.MinPriceMultiplier ?? GlobalMinPriceMultiplier) * totalCost);
    /// <summary>
    /// With the global values a cost of 5 gives 5 at least, 40 at most and 10 on the market.
    /// </summary>
    public float MaxPriceOf(QVMenuType.QVType menuType, float totalCost) => AfxGlobal.RoundMoney((_EntryOf(menuType)?.MaxPriceMultiplier ?? GlobalMaxPriceMultiplier) * totalCost);
    public float MarketPriceOf(QVMenuType.QVType menuType, float totalCost) => AfxGlobal.RoundMoney((_EntryOf(menuType)?.MarketPriceMultiplier ?? GlobalMarketPriceMultiplier) * totalCost);
}
