/*
 * Numbers the menu and splits it into main food and beverages by block. A new dish placed between
 * the marks of its block gets its kind from KindOf without further change. The list of all menus
 * is built once and shared, so callers must not alter it, whereas the list of default menus is
 * made anew on each call.
 */
namespace Game;

/// <summary>The dishes and drinks of the menu.</summary>
public static partial class QVMenuType
{
    public enum QVType
    {
        None = 0, MainFood_Begin = 1000, Bread = 1001, CornBread = 1002, Pancake = 1101, FrenchToast = 1111, TomatoSoup = 1201,
        PorkAndCarrotSoup = 1211, MushroomSoup = 1221, ChickenSoup = 1231, FriedEgg = 1301, MushroomSalad = 1401, Spaghetti = 1501,
        MacaroniCheese = 1511, Hamburger = 1521, Pizza = 1531, Omelet = 1541, HotDog = 1551, ChickenSteak = 1561, BeafSteak = 1571, FishSteak = 1581,
        FishAndChips = 1591, ChickenNuggets = 1601, FrenchFries = 1611, MainFood_End = 9999, Drink_Begin = 10000, Juice_Apple = 10101,
        Juice_Grape = 10111, Juice_Cherry = 10121, Juice_Orange = 10131, Coffee_Coffee = 10201, Coffee_Latte = 10211, Drink_End = 19999,
    }

    public enum QVKind { None = 0, MainFood = 101, Beverages = 201 }

    /// <summary>
    /// Marks are excluded, so 1000 and 9999 give None while 1001 is main food and 10101 a beverage.
    /// </summary>
    public static QVKind KindOf(QVType type) => type switch
    {
        > QVType.MainFood_Begin and < QVType.MainFood_End => QVKind.MainFood,
        > QVType.Drink_Begin and < QVType.Drink_End => QVKind.Beverages,
        _ => QVKind.None,
    };

    public static bool IsTypeDrink(QVType type) => KindOf(type) == QVKind.Beverages;

    static readonly List<QVType> all = TypeMembers.Of<QVType>();

    public static List<QVType> GetAllMenuTypes() => all;

    /// <summary>What every new store may sell without a licence.</summary>
    public static List<QVType> GetAllDefaultAcquiredMenus() => [QVType.Bread];
}
