/*
 * Names the currencies by fixed numbers, with None as the default.
 */
namespace Game;

public static class QVCurrencyType
{
    public enum QVCurrency { None = 0, Money = 101, Energy = 102, Gem = 103 }
}
