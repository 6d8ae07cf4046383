/*
 * Names the ways of paying, with zero for none.
 */
namespace Game;

public static class QVPurchaseMethodType
{
    public enum QVType { None = 0, Free = 101, ByAD = 102, ByMoney = 201, ByEnergy = 202, ByGem = 203 }
}
