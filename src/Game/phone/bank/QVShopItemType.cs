namespace Game;

/// <summary>What the bank gives for a postcard.</summary>
public static class QVShopItemType
{
    public enum QVType { None = 0, MoneyPackRV = 5101, EnergyPackRV = 5102 }
}
