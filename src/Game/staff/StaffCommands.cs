using System.Numerics;
using Engine;
using static Game.QVStaffType;

namespace Game;

/// <summary>How scripts hire people, give them work and watch them.</summary>
static class StaffCommands
{
    static VirtualCamera? view;

    static StaffCommands() => Run.OnEnd(static () => view = null);

    public static void Register()
    {
        // "hire Chef 2" hires two chefs for good, "hire Farmer 1 hours" one for some hours.
        Script.Commands["hire"] = static words =>
        {
            for (int i = words.Length > 1 ? (int)Script.Number(words[1]) : 1; i > 0; i--)
                Hire(Enum.Parse<QVKind>(words[0]), isForHours: words is [_, _, "hours"]);
        };
        // "train Chef 6" brings all chefs to level 6.
        Script.Commands["train"] = static words =>
        {
            var (role, level) = (Enum.Parse<QVKind>(words[0]), (int)Script.Number(words[1]));
            Saves.Staff.SetStaffLevel(role, level, true);
            Hub.Staff.NotifyStaffLevelUpgraded(role, level);
        };
        // "expire" ends all paid hours.
        Script.Commands["expire"] = static _ => Hub.Staff.EndPaidHours(everybody: true);
        // "silo Crops_Wheat 40" fills the silo.
        Script.Commands["silo"] = static words =>
            CityRecord.Silo_AddItem(Enum.Parse<QVFarmProduceType.QVType>(words[0]), (int)Script.Number(words[1]), true);
        // "watch Chef" goes with him and looks at his hands, from his left or with "watch Chef 1" from his right; "watch" ends it.
        Script.Commands["watch"] = static words =>
        {
            if (view.IsAlive()) view.Object.Destroy();
            view = null;
            if (words.Length == 0) return;
            var worker = Saves.Staff.GetAllHiredStaff(Enum.Parse<QVKind>(words[0]), true, true)?.Keys.Select(Hub.Staff.FindStaff).FirstOrDefault()
                ?? throw new FormatException("nobody does that");
            var eye = new Vector3(words.Length > 1 ? 1.5f : -1.5f, 1.7f, 0.1f);
            view = new SceneObject("Watch", worker.Object) { LocalPosition = eye, LocalRotation = Maths.LookRotation(new Vector3(0, 0.95f, 0.3f) - eye) }
                .Add<VirtualCamera>();
            view.Priority = int.MaxValue;
        };
    }

    public static void Hire(QVKind role, bool isForHours)
    {
        ulong id = Saves.ID.GetNextCommonID();
        if (isForHours) Saves.Staff.HireStaffTemporarily(id, role, true, true);
        else Saves.Staff.HireStaffPermanantly(id, role, true);
        Scenes.Find<QVTaskMyGameMain>()!.NotifyStaffHired(role, id,
            isForHours ? QVHiringStatus.HiredTemporarily : QVHiringStatus.HiredPermanantly, QVPurchaseMethodType.QVType.ByAD);
    }
}
