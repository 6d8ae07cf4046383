/*
 * Collects the animal types once and hands every caller the same list.
 */
namespace Game;

public static partial class QVFarmSourceType
{
    static readonly List<QVType> animals = TypeMembers.Of<QVType>(IsTypeAnimal);

    public static List<QVType> GetAllAnimalTypes() => animals;
}
