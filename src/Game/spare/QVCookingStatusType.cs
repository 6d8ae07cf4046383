/*
 * Defines the cooking states and two fixed selections. The getters hand out the same lists each
 * time, so a caller that changes one changes it for all.
 */
namespace Game;

public static class QVCookingStatusType
{
    public enum QVType { None = 0, Raw = 101, Cooking = 201, Cooked = 301, Burned = 401 }

    static readonly List<QVType> cooked = [QVType.Raw, QVType.Cooking, QVType.Cooked], toMakeMenu = [QVType.Raw, QVType.Cooked];

    public static List<QVType> GetAllCookedStatus() => cooked;
    public static List<QVType> GetAllCookedStatusToMakeMenu() => toMakeMenu;
}
