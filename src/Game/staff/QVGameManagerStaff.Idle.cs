using Engine;

namespace Game;

/// <summary>Who has had nothing to do lately, and what the player could add to change that.</summary>
public sealed partial class QVGameManagerStaff
{
    // Seconds over which the averages go.
    const float _Lately = 120;
    // Half a minute of them.
    const float _Often = 0.25f;

    // How many people of a trade have had nothing to do lately.
    readonly Dictionary<QVStaffType.QVKind, float> _idle = [];
    // For which part of that time guests waited for a trade.
    readonly Dictionary<QVStaffType.QVKind, float> _awaited = [];
    // For which part of that time guests waited for want of one more: of those who work the farm's machines, or, while somebody stood idle, of a kind
    // of machine, plant or animal.
    readonly Dictionary<GoalDetour, float> _lacked = [];
    GoalDetour _toAdd;

    /// <summary>
    /// With another machine of this kind, or more of this plant or animal, idle people could begin what guests wait for. There is room for it, and
    /// the money or a box with one.
    /// </summary>
    public QVEntityTypeContainer ThingToAdd => _toAdd.Goods;

    /// <summary>
    /// What the player is told to get for that: with the seeds the bed, unless one is free. A machine that he has bought already is to be unpacked.
    /// Or whom he is to hire.
    /// </summary>
    public GoalDetour WhatToAdd => !ThingToAdd.HasValue() ? _toAdd
        : ThingToAdd.InteractableType != 0 && Stock.ContainerBox_FindWithContentsType(ThingToAdd) is not null ? new(GoalDetour.Unpack, ThingToAdd)
        : _toAdd with { Field = Stock.MissingFieldFor(ThingToAdd, isAhead: false) };

    void _CountIdle()
    {
        const float Part = _TempStaffCheckPeriod / _Lately;
        foreach (var role in QVStaffType.GetAllStaffKinds())
        {
            _idle[role] = _idle.GetValueOrDefault(role) * (1 - Part);
            _awaited[role] = _awaited.GetValueOrDefault(role) * (1 - Part) + (QVPfUIOrderAppPageStaffStaffItem.KeyOfShortage(role) is null ? 0 : Part);
        }
        QVPfNPCStaffAgent? cook = null;
        bool couldMakeMore = false;
        foreach (var agent in _allStaffs.Values)
        {
            if (!agent.IsAlive() || !agent.IsWaitingForWork) continue;
            _idle[agent.StaffRole] += Part;
            if (agent.StaffRole == QVStaffType.QVKind.Chef) cook = agent;
            couldMakeMore |= agent.StaffRole is QVStaffType.QVKind.Chef or QVStaffType.QVKind.FoodProcessingWorker;
        }
        foreach (var toAdd in _lacked.Keys) _lacked[toAdd] *= 1 - Part;
        if ((cook?.Brain as QVStaffRole_ChefBrain)?.FindWhatIsMissing() is { } missing && QVInteractableType.IsTypeCooker(missing.InteractableType))
            LackThing(missing);
        CityRecord.Needs_LookRound();
        if (couldMakeMore)
            foreach (var source in QVFarmSourceType.GetAllTypes())
                if (Stock.GivesTooLittle(source)) LackThing(source);
        // While a machine of the farm has nobody, one more of them would have nobody either. Where nobody is hired the player works himself.
        const QVStaffType.QVKind Maker = QVStaffType.QVKind.FoodProcessingWorker;
        if (HasWorkForMore(Maker))
        {
            if (Saves.Staff.IsAnybodyHired(Maker)
                && QVFarmProcessedType.GetAllTypes().Exists(static goods => CityRecord.Needs_CanMake(goods))) Lack(new(GoalDetour.HireMore, Role: Maker));
        }
        else if (couldMakeMore)
            foreach (var goods in QVFarmProcessedType.GetAllTypes())
                if (Stock.IsMadeTooSlowly(goods)) LackThing(Design.Util_GetMachineFor(goods));
        _ChooseWhatToAdd();

        void LackThing(QVEntityTypeContainer thing) => Lack(new(GoalDetour.OneMore, thing));
        void Lack(GoalDetour toAdd) => _lacked[toAdd] = _lacked.GetValueOrDefault(toAdd) + Part;
    }

    void _ChooseWhatToAdd()
    {
        // What is named already has a lead, or the name would change again and again.
        const float Lead = 0.15f;
        var (worst, most) = (default(GoalDetour), _Often);
        foreach (var (toAdd, lacked) in _lacked)
            if (lacked + (toAdd == _toAdd ? Lead : 0) is var part && part > most) (worst, most) = (toAdd, part);
        // Nobody believes that he needs one more while all of them stand still. To look for room takes a while, so it is done once.
        if (worst == default || Stock.CountInUse(worst.Goods) is not (0, > 0) && (worst.Role != 0 ? QVTaskMyGameMain.CanHireStaffRoleByRV(worst.Role)
            : worst == _toAdd ? _CanPay(worst.Goods) : _CanAdd(worst.Goods))) _toAdd = worst;
        else _lacked[worst] = 0;
    }

    static bool _CanAdd(QVEntityTypeContainer thing)
    {
        var toPlace = thing.FarmSourceType == 0 ? thing : Stock.MissingFieldFor(thing, isAhead: false);
        return QVPfUIOrderAppStoreInventoryItem.OfferOf(thing) == QVPfUIOrderAppStoreInventoryItem.Offer.ForSale && _CanPay(thing)
            && (!toPlace.HasValue() || Stock.InstallArea_HasRoomFor(toPlace));
    }

    /// <summary>The field that it may need included.</summary>
    static bool _CanPay(QVEntityTypeContainer thing)
    {
        float price = Stock.ContainerBox_FindWithContentsType(thing) is null ? QVEntityTypeContainerUtility.GetBoxPrice(thing) : 0;
        return price + (Design.Util_PriceConditionOf(Stock.MissingFieldFor(thing, isAhead: false))?.Price_Money ?? 0) <= Wallet.Money;
    }

    /// <summary>For want of one more of them guests have waited often, while somebody stood idle.</summary>
    public bool WouldUse(QVEntityTypeContainer thing) => _lacked.GetValueOrDefault(new(GoalDetour.OneMore, thing)) > _Often;

    /// <summary>It has to show first whether one more of them is enough.</summary>
    public void NotifyAdded(QVEntityTypeContainer thing) => _Forget(new(GoalDetour.OneMore, thing));

    public void NotifyHired(QVStaffType.QVKind role)
    {
        _Forget(new(GoalDetour.HireMore, Role: role));
        _awaited.Remove(role);
    }

    void _Forget(GoalDetour toAdd)
    {
        _lacked.Remove(toAdd);
        if (_toAdd == toAdd) _toAdd = default;
    }

    /// <summary>One more would not just stand about: there are more things than people to work at, and who is there has enough to do.</summary>
    public bool HasWorkForMore(QVStaffType.QVKind role)
    {
        // So much of a person's time may be left.
        const float MostIdle = 0.5f;
        int hired = Saves.Staff.Util_GetAllStaffKindCount(role, true, true);
        return hired < _CountThingsFor(role) && (hired == 0 || _idle.GetValueOrDefault(role) < MostIdle);
    }

    /// <summary>They have been too few or too slow again and again, even if nobody waits for them just now.</summary>
    public bool IsOftenAwaited(QVStaffType.QVKind role) => _awaited.GetValueOrDefault(role) >= _Often;

    /// <summary>Half of them have nothing to do: neither one more nor faster ones would change anything.</summary>
    public bool StandAbout(QVStaffType.QVKind role) =>
        Saves.Staff.Util_GetAllStaffKindCount(role, true, true) is > 0 and var hired && _idle.GetValueOrDefault(role) >= hired / 2f;

    /// <summary>At each of them only one can work at a time.</summary>
    static int _CountThingsFor(QVStaffType.QVKind role) => role switch
    {
        QVStaffType.QVKind.Farmer or QVStaffType.QVKind.RanchKeeper =>
            Stock.FarmField_GetAll().Values.Count(field => QVInteractableType.IsTypeFarmFieldAnimal(field.EntityType.InteractableType) == (role == QVStaffType.QVKind.RanchKeeper)),
        QVStaffType.QVKind.FoodProcessingWorker => Stock.ProcessingUnit_GetAllFarmProcessUnits().Count,
        QVStaffType.QVKind.Chef => Stock.ProcessingUnit_GetAllCookers().Count,
        QVStaffType.QVKind.Fisher when Stock.HasPlentyOf(QVFarmProduceType.QVType.Fish_Random) => 0,
        _ => int.MaxValue,
    };
}
