using Engine;

namespace Game;

/// <summary>Who has had nothing to do lately, and which machine he lacks for it.</summary>
public sealed partial class QVGameManagerStaff
{
    // Seconds over which the averages go.
    const float _Lately = 120;

    // How many people of a trade have had nothing to do lately.
    readonly Dictionary<QVStaffType.QVKind, float> _idle = [];
    // For which part of that time a cook stood idle since all machines of a kind were busy.
    readonly Dictionary<QVEntityTypeContainer, float> _lacked = [];

    /// <summary>With another one of these idle cooks could begin what guests wait for. There is room for it, and the money or a box with one.</summary>
    public QVEntityTypeContainer MachineToAdd { get; private set; }

    void _CountIdle()
    {
        const float Part = _TempStaffCheckPeriod / _Lately;
        foreach (var role in QVStaffType.GetAllStaffKinds()) _idle[role] = _idle.GetValueOrDefault(role) * (1 - Part);
        QVPfNPCStaffAgent? cook = null;
        foreach (var agent in _allStaffs.Values)
        {
            if (!agent.IsAlive() || !agent.IsWaitingForWork) continue;
            _idle[agent.StaffRole] += Part;
            if (agent.StaffRole == QVStaffType.QVKind.Chef) cook = agent;
        }
        foreach (var machine in _lacked.Keys) _lacked[machine] *= 1 - Part;
        if ((cook?.Brain as QVStaffRole_ChefBrain)?.FindWhatIsMissing() is { } lacked && QVInteractableType.IsTypeCooker(lacked.InteractableType))
            _lacked[lacked] = _lacked.GetValueOrDefault(lacked) + Part;
        _ChooseMachineToAdd();
    }

    void _ChooseMachineToAdd()
    {
        // Half a minute; it is named until that is nearly forgotten.
        const float Long = 0.25f, Short = 0.1f;
        if (_lacked.GetValueOrDefault(MachineToAdd) > Short) return;
        MachineToAdd = default;
        float most = Long;
        foreach (var (machine, part) in _lacked)
            if (part > most) (MachineToAdd, most) = (machine, part);
        if (!MachineToAdd.HasValue() || _CanAdd(MachineToAdd)) return;
        // To look for room takes a while, so not every second.
        _lacked[MachineToAdd] = 0;
        MachineToAdd = default;
    }

    static bool _CanAdd(QVEntityTypeContainer machine) => QVPfUIOrderAppStoreInventoryItem.OfferOf(machine) == QVPfUIOrderAppStoreInventoryItem.Offer.ForSale
        && (Stock.ContainerBox_FindWithContentsType(machine) is not null || Design.Util_PriceConditionOf(machine)?.Util_IsAffordable(machine, 1) != false)
        && Stock.InstallArea_HasRoomFor(machine);

    /// <summary>It has to show first whether one more of them is enough.</summary>
    public void NotifyMachineAdded(QVEntityTypeContainer machine)
    {
        _lacked.Remove(machine);
        if (MachineToAdd == machine) MachineToAdd = default;
    }

    /// <summary>One more would not just stand about: there are more things than people to work at, and who is there has enough to do.</summary>
    public bool HasWorkForMore(QVStaffType.QVKind role)
    {
        // So much of a person's time may be left.
        const float MostIdle = 0.5f;
        int hired = Saves.Staff.Util_GetAllStaffKindCount(role, true, true);
        return hired < _CountThingsFor(role) && (hired == 0 || _idle.GetValueOrDefault(role) < MostIdle);
    }

    /// <summary>At each of them only one can work at a time.</summary>
    static int _CountThingsFor(QVStaffType.QVKind role) => role switch
    {
        QVStaffType.QVKind.Farmer or QVStaffType.QVKind.RanchKeeper =>
            Stock.FarmField_GetAll().Values.Count(field => QVInteractableType.IsTypeFarmFieldAnimal(field.EntityType.InteractableType) == (role == QVStaffType.QVKind.RanchKeeper)),
        QVStaffType.QVKind.FoodProcessingWorker => Stock.ProcessingUnit_GetAllFarmProcessUnits().Count,
        QVStaffType.QVKind.Chef => Stock.ProcessingUnit_GetAllCookers().Count,
        _ => int.MaxValue,
    };
}
