/*
 * Holds the staff tables and two rules built on them: which team a kind belongs to, and which farm
 * source it may carry.
 */
namespace Game;

/// <summary>The kinds of staff, their teams and how somebody is hired.</summary>
public static class QVStaffType
{
    public enum QVKind
    {
        None = 0, Farmer = 1001, RanchKeeper = 1201, Fisher = 1301, Hauler = 1401, FoodProcessingWorker = 2001, Chef = 3001,
        Cashier = 5001, Server = 6001, Cleaner = 7001,
    }

    public enum QVStaffTeam { None = 0, FarmTeam = 1001, KitchenTeam = 2001, HallTeam = 3001, FishingTeam = 4001 }

    public enum QVHiringStatus { None = 0, JobSeeking = 101, HiredPermanantly = 201, HiredTemporarily = 202, HiredTerminated = 301 }

    /// <summary>
    /// Built once and shared by the callers of GetAllStaffKinds. None is left out because its
    /// number is zero.
    /// </summary>
    static readonly List<QVKind> _allStaffKinds = TypeMembers.Of<QVKind>();

    public static List<QVKind> GetAllStaffKinds() => _allStaffKinds;

    /// <summary>
    /// A new kind must be added here as well, or it ends up in no team without any error.
    /// </summary>
    public static QVStaffTeam TeamOf(QVKind kind) => kind switch
    {
        QVKind.Farmer or QVKind.RanchKeeper or QVKind.Hauler => QVStaffTeam.FarmTeam,
        QVKind.Fisher => QVStaffTeam.FishingTeam,
        QVKind.FoodProcessingWorker or QVKind.Chef => QVStaffTeam.KitchenTeam,
        QVKind.Cashier or QVKind.Server or QVKind.Cleaner => QVStaffTeam.HallTeam,
        _ => QVStaffTeam.None,
    };

    /// <summary>
    /// None is refused before the kind is looked at, so even a hauler, who takes the other sources,
    /// cannot pick it up.
    /// </summary>
    public static bool CanStaffPickUpFarmSourceBox(QVKind kind, QVFarmSourceType.QVType farmSourceType) => farmSourceType != QVFarmSourceType.QVType.None && kind switch
    {
        QVKind.Hauler => true,
        QVKind.RanchKeeper => QVFarmSourceType.IsTypeAnimal(farmSourceType),
        QVKind.Farmer => QVFarmSourceType.IsTypeCrop(farmSourceType) || QVFarmSourceType.IsTypeFruit(farmSourceType),
        _ => false,
    };
}
