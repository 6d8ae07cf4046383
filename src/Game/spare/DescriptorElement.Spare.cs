/*
 * Answers small questions about customers, cash, special items and environments from fixed lists
 * and switches. A special item without texts of its own gets empty strings.
 */
namespace Game;

public static partial class DescriptorElement
{
    public enum QVCanStartSellingReasonType { None = 0, UnassignedTruck = 101, NoCrewTruck = 201 }

    public static QVCustomerType GetRandomCustomerType() => customers[RandomGenerator.Instance.GetRange(0, customers.Count)];
    public static bool IsCustomerTypeCar(QVCustomerType type) => false;

    /// <summary>
    /// Turns whole cents into units of 100: 250 cents give 2.5.
    /// </summary>
    public static float CashAmountOf(QVCashType type) => CashAmountOfInCent(type) / 100f;

    public static string NameOfSpecialItem(QVSpecialItemType type) => type switch
    {
        QVSpecialItemType.MoveVehicleByCrane => "MOVE CAR",
        QVSpecialItemType.EmptyValetSpace => "EMPTY SPACE",
        QVSpecialItemType.ShufflePassenger => "SHUFFLE",
        _ => "",
    };

    public static string DescriptionOfSpecialItem(QVSpecialItemType type) => type switch
    {
        QVSpecialItemType.MoveVehicleByCrane => "Tap any car in the parking lot to move it.",
        QVSpecialItemType.EmptyValetSpace => "Tap any car in the valet space to clear.",
        QVSpecialItemType.ShufflePassenger => "Tap anywhere to shuffle passengers.",
        _ => "",
    };

    static readonly List<QVEnvironmentType> environments = [.. Enumerable.Range(101, 11).Select(number => (QVEnvironmentType)number)];

    /// <summary>
    /// Hands out the list itself, so whoever changes it also changes what GetEnvironmentTypeOf
    /// picks.
    /// </summary>
    public static List<QVEnvironmentType> GetAllEnvironmentTypes() => environments;
    /// <summary>
    /// Levels take the 11 environments, 101 to 111, in turn: index 10 gives 111 and index 11 gives
    /// 101 again. A negative remainder is raised to 0.
    /// </summary>
    public static QVEnvironmentType GetEnvironmentTypeOf(int realLevelIndex) => environments[Math.Max(realLevelIndex % environments.Count, 0)];
}
