/*
 * Sorts what is planted or raised into crops, fruits and animals by number block, and keeps lists
 * of all sources, of crops and of fruits. The tests and the filtered lists rest on KindOf, so a
 * new block needs an arm there first. The lists handed out are the stored ones, so callers must
 * leave them unchanged.
 */
namespace Game;

/// <summary>What can be planted or raised.</summary>
public static partial class QVFarmSourceType
{
    public enum QVType
    {
        None = 0, Crops_Begin = 1000, Crops_Wheat = 1011, Crops_Corn = 1021, Crops_Potato = 1031, Crops_Tomato = 1041, Crops_Paprika = 1051,
        Crops_Carrot = 1061, Crops_Mushroom = 1071, Crops_End = 1999, Fruits_Begin = 2000, Fruits_Apple = 2011, Fruits_Grape = 2021,
        Fruits_Cherry = 2031, Fruits_Orange = 2041, Fruits_Coffee = 2101, Fruits_End = 2999, Animal_Begin = 3000, Animal_Chicken = 3001,
        Animal_Cow = 3002, Animal_Pig = 3003, Animal_End = 3999,
    }

    public enum QVKind { None = 0, Crops = 101, Fruits = 103, Animal = 104 }

    /// <summary>
    /// The ranges include their marks, so 3000 and 3999 are animals as much as 3001; 0 and numbers
    /// from 4000 up give QVKind.None.
    /// </summary>
    public static QVKind KindOf(QVType type) => type switch
    {
        >= QVType.Crops_Begin and <= QVType.Crops_End => QVKind.Crops,
        >= QVType.Fruits_Begin and <= QVType.Fruits_End => QVKind.Fruits,
        >= QVType.Animal_Begin and <= QVType.Animal_End => QVKind.Animal,
        _ => QVKind.None,
    };

    public static bool IsTypeCrop(QVType type) => KindOf(type) == QVKind.Crops;
    public static bool IsTypeFruit(QVType type) => KindOf(type) == QVKind.Fruits;
    public static bool IsTypeAnimal(QVType type) => KindOf(type) == QVKind.Animal;

    static readonly List<QVType> all = TypeMembers.Of<QVType>(), crops = TypeMembers.Of<QVType>(IsTypeCrop), fruits = TypeMembers.Of<QVType>(IsTypeFruit);

    public static List<QVType> GetAllTypes() => all;
    public static List<QVType> GetAllCropTypes() => crops;
    public static List<QVType> GetAllFruitTypes() => fruits;
}
