using Engine;
using static Game.QVStaffType;

namespace Game;

/// <summary>How scripts hire people and give them work.</summary>
static class StaffCommands
{
    public static void Register()
    {
        // "hire Chef 2" hires two chefs for good, "hire Farmer 1 hours" one for some hours.
        Script.Commands["hire"] = static words =>
        {
            var role = Enum.Parse<QVKind>(words[0]);
            bool forHours = words is [_, _, "hours"];
            for (int i = words.Length > 1 ? (int)Script.Number(words[1]) : 1; i > 0; i--)
            {
                ulong id = Saves.ID.GetNextCommonID();
                if (forHours) Saves.Staff.HireStaffTemporarily(id, role, true, true);
                else Saves.Staff.HireStaffPermanantly(id, role, true);
                Scenes.Find<QVTaskMyGameMain>()!.NotifyStaffHired(role, id,
                    forHours ? QVHiringStatus.HiredTemporarily : QVHiringStatus.HiredPermanantly, QVPurchaseMethodType.QVType.ByAD);
            }
        };
        // "train Chef 6" brings all chefs to level 6.
        Script.Commands["train"] = static words =>
        {
            var (role, level) = (Enum.Parse<QVKind>(words[0]), (int)Script.Number(words[1]));
            Saves.Staff.SetStaffLevel(role, level, true);
            QVGameManager.Instance!.Staff.NotifyStaffLevelUpgraded(role, level);
        };
        // "silo Crops_Wheat 40" fills the silo.
        Script.Commands["silo"] = static words =>
            CityRecord.Silo_AddItem(Enum.Parse<QVFarmProduceType.QVType>(words[0]), (int)Script.Number(words[1]), true);
        // "expire" ends all paid hours.
        Script.Commands["expire"] = static _ => QVGameManager.Instance!.Staff.EndPaidHours(everybody: true);
    }
}
