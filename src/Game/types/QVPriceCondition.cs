using System.Globalization;
using static Game.QVPurchaseMethodType;

namespace Game;

/// <summary>
/// What one of something costs and how it is paid. Postcards, energy and gems are whole numbers: what is behind the point
/// does not count. The design data shares its prices; who changes one copies it first.
/// </summary>
[System.Text.Json.Serialization.JsonConverter(typeof(DesignText.PriceText))]
public sealed partial class QVPriceCondition(QVType purchaseMethod = QVType.ByMoney, float priceAmount = 0)
{
    public QVType PurchaseMethod = purchaseMethod;
    float _priceAmount = priceAmount;

    public float Price_RawAmount { get => _priceAmount; set => _priceAmount = value; }
    public float Price_Money => _priceAmount;
    public int Price_ADCount => (int)_priceAmount;
    public int Price_Energy => (int)_priceAmount;
    public int Price_Gem => (int)_priceAmount;

    public Engine.Sprite? GetPriceIcon() => Managers.Instance?.Sprites.IconOfResource(PurchaseMethod);

    public void CopyFrom(QVPriceCondition? other) => (PurchaseMethod, _priceAmount) = other is null ? (QVType.None, 0) : (other.PurchaseMethod, other._priceAmount);

    public bool IsValid() => PurchaseMethod != QVType.None;
    public bool Util_IsFree() => _priceAmount <= float.Epsilon;
    public bool Util_IsFreeOrNoPrice() => !IsValid() || Util_IsFree();

    public static string GetLocalizedPrice(QVType type, float amount, int count) => type switch
    {
        QVType.ByMoney => AfxGlobal.PriceToString(count * amount, false, true, true),
        QVType.ByAD or QVType.ByEnergy or QVType.ByGem => (count * (int)amount).ToString(CultureInfo.InvariantCulture),
        QVType.Free => "FREE",
        _ => "0",
    };

    public string GetLocalizedPrice(int itemCount) => GetLocalizedPrice(PurchaseMethod, _priceAmount, itemCount);
    public string GetLocalizedBoxPrice(int countInBox) => GetLocalizedPrice(countInBox);

    public bool Util_IsAffordable(QVEntityTypeContainer typeToPurchase, int count)
    {
        if (PurchaseMethod is QVType.None or QVType.Free) return true;
        return PurchaseMethod switch
        {
            QVType.ByAD => Saves.RVStatus.RVWatchCount_Get(typeToPurchase) * count >= Price_ADCount,
            // Both sides in cents: what the player sees as enough is enough.
            QVType.ByMoney => AfxGlobal.RoundMoney(_priceAmount * count) <= AfxGlobal.RoundMoney(Wallet.Money),
            QVType.ByEnergy => count * Price_Energy <= Wallet.Energy,
            QVType.ByGem => count * Price_Gem <= Wallet.Gem,
            _ => false,
        };
    }

    /// <summary>Pays, saves and tells the screens. Whether the player can afford it is asked before.</summary>
    public bool Util_Consume(QVEntityTypeContainer typeToPurchase, int count)
    {
        switch (PurchaseMethod)
        {
            case QVType.ByMoney:
                Wallet.ChangeMoney(-_priceAmount * count);
                break;
            case QVType.ByEnergy:
                Wallet.ChangeEnergy(-count * Price_Energy);
                break;
            case QVType.ByGem:
                Wallet.ChangeGem(-count * Price_Gem);
                break;
            case QVType.ByAD:
                Saves.RVStatus.RVWatchCount_Reset(typeToPurchase, true);
                break;
        }
        return true;
    }

    public void Util_AccumulatePrice(Dictionary<QVType, float> prices, float multiplier) =>
        prices[PurchaseMethod] = prices.GetValueOrDefault(PurchaseMethod) + _priceAmount * multiplier;
}
