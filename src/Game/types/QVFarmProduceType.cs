/*
 * Sorts farm yields into crops, fruits, dairy, meat and fish by the block their number falls in,
 * and keeps a ready list for each group. KindOf alone decides the group: the group tests compare
 * against it, and the lists are filtered with those tests when the class is initialised. Callers
 * get the stored lists themselves, so a change to one reaches everyone, and a change to the fish
 * list also alters the random pick.
 */
namespace Game;

/// <summary>What the farm and the water yield. Crops and fruits share the numbers of their sources.</summary>
public static class QVFarmProduceType
{
    public enum QVType
    {
        None = 0, Dummy_Dairy_MilkBasket = 101, Crops_Begin = 1000, Crops_Wheat = 1011, Crops_Corn = 1021, Crops_Potato = 1031, Crops_Tomato = 1041,
        Crops_Paprika = 1051, Crops_Carrot = 1061, Crops_Mushroom = 1071, Crops_End = 1999, Fruits_Begin = 2000, Fruits_Apple = 2011,
        Fruits_Grape = 2021, Fruits_Cherry = 2031, Fruits_Orange = 2041, Fruits_Coffee = 2101, Fruits_End = 2999, Dairy_Begin = 3000,
        Dairy_Egg = 3011, Dairy_Milk = 3021, Dairy_End = 3999, Meat_Begin = 4000, Meat_Chicken = 4011, Meat_Beef = 4021, Meat_Pork = 4022,
        Meat_End = 4999, Fish_Begin = 5000, Fish_Mackerel = 5001, Fish_Cod = 5101, Fish_Salmon = 5201, Fish_SeaBream = 5301, Fish_Tuna = 5401,
        Fish_Random = 5998, Fish_End = 5999,
    }

    public enum QVKind { None = 0, Dummy = 1, Crops = 101, Fruits = 103, Dairy = 104, Meat = 105, Fish = 106 }

    /// <summary>
    /// Both marks count as members here, so 1000 and 1999 are crops just like 1011. The numbers
    /// match those of the sources for crops and fruits only: 3001 is a chicken there but falls in
    /// the dairy block here. Numbers outside the blocks, such as 101, give None.
    /// </summary>
    public static QVKind KindOf(QVType type) => type switch
    {
        >= QVType.Crops_Begin and <= QVType.Crops_End => QVKind.Crops,
        >= QVType.Fruits_Begin and <= QVType.Fruits_End => QVKind.Fruits,
        >= QVType.Dairy_Begin and <= QVType.Dairy_End => QVKind.Dairy,
        >= QVType.Meat_Begin and <= QVType.Meat_End => QVKind.Meat,
        >= QVType.Fish_Begin and <= QVType.Fish_End => QVKind.Fish,
        _ => QVKind.None,
    };

    public static bool IsTypeCrops(QVType type) => KindOf(type) == QVKind.Crops;
    public static bool IsTypeFruits(QVType type) => KindOf(type) == QVKind.Fruits;
    public static bool IsTypeDairy(QVType type) => KindOf(type) == QVKind.Dairy;
    public static bool IsTypeMeat(QVType type) => KindOf(type) == QVKind.Meat;
    public static bool IsTypeFish(QVType type) => KindOf(type) == QVKind.Fish;

    /// <summary>What animals give again and again.</summary>
    public static bool IsTypeProducedPeriodically(QVType type) => type is QVType.Dairy_Egg or QVType.Dairy_Milk;

    /// <summary>
    /// Fish_Random is of kind Fish but is kept out of the fish list, so PickRandomFishType cannot
    /// return Fish_Random itself.
    /// </summary>
    static readonly List<QVType> all = TypeMembers.Of<QVType>(), crops = TypeMembers.Of<QVType>(IsTypeCrops), fruits = TypeMembers.Of<QVType>(IsTypeFruits),
        dairy = TypeMembers.Of<QVType>(IsTypeDairy), meat = TypeMembers.Of<QVType>(IsTypeMeat), fish = TypeMembers.Of<QVType>(type => IsTypeFish(type) && type != QVType.Fish_Random);

    public static List<QVType> GetAllTypes() => all;
    public static List<QVType> GetAllCropTypes() => crops;
    public static List<QVType> GetAllFruitTypes() => fruits;
    public static List<QVType> GetAllDairyTypes() => dairy;
    public static List<QVType> GetAllMeatTypes() => meat;
    public static List<QVType> GetAllFishTypes() => fish;

    public static QVType PickRandomFishType() => fish[RandomGenerator.Instance.GetRange(0, fish.Count)];
}
