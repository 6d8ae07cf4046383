namespace Game;

/// <summary>What energy is worth, in waiting and in money.</summary>
public sealed class QVStaticDataPriceInfo : QVStaticDataBase
{
    public sealed class _QVEnergyPriceInfo
    {
        public QVMenuType.QVType MenuType { get; set; }
        public float ProfitPerOneEnergy { get; set; } = 1;
    }

    Dictionary<QVMenuType.QVType, _QVEnergyPriceInfo>? _energyPricesCache;

    /// <summary>Seconds of waiting that one energy saves.</summary>
    public double _speedUpSecondPerEnergy { get; set; } = 10;
    /// <summary>Dollars that one energy is worth, for menus without a value of their own.</summary>
    public float _globalProfitPerOneEnergy { get; set; } = 1;
    public List<_QVEnergyPriceInfo?> _energyPriceForMenu { get; set; } = [];

    public int EnergyPriceForSpeedUp(double totalSeconds) =>
        totalSeconds <= 0 || _speedUpSecondPerEnergy <= 0 ? 0 : (int)Math.Ceiling(totalSeconds / _speedUpSecondPerEnergy);

    /// <summary>Rounded up; less than half a cent over does not cost another energy.</summary>
    public int EnergyForMoney(QVMenuType.QVType menuType, float money)
    {
        _energyPricesCache ??= _energyPriceForMenu.Where(menu => menu?.ProfitPerOneEnergy > 0).By(KeyedBy.First, menu => menu.MenuType);
        float profit = _energyPricesCache.GetValueOrDefault(menuType)?.ProfitPerOneEnergy ?? _globalProfitPerOneEnergy;
        if (money <= 0 || profit <= 0) return 0;
        int energy = (int)(money / profit);
        return AfxGlobal.RoundMoney(money - profit * energy) > 0 ? energy + 1 : energy;
    }
}
