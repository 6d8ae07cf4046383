/*
 * Names the processed goods and hands out one shared list of them, built once.
 */
namespace Game;

/// <summary>What the processing units make.</summary>
public static class QVFarmProcessedType
{
    public enum QVType { None = 0, Flour = 1101, Cheese = 1201, Sausage = 1301, CoffeeBean = 1401 }

    static readonly List<QVType> all = TypeMembers.Of<QVType>();

    public static List<QVType> GetAllTypes() => all;
}
