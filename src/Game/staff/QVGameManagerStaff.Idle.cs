using Engine;

namespace Game;

/// <summary>Who has had nothing to do lately, and what the player could add to change that.</summary>
public sealed partial class QVGameManagerStaff
{
    // Seconds over which the averages go.
    const float _Lately = 120;

    // How many people of a trade have had nothing to do lately.
    readonly Dictionary<QVStaffType.QVKind, float> _idle = [];
    // For which part of that time somebody stood idle since all machines of a kind were busy, or a kind of plant or animal gave too little.
    readonly Dictionary<QVEntityTypeContainer, float> _lacked = [];

    /// <summary>
    /// With another machine of this kind, or more of this plant or animal, idle people could begin what guests wait for. There is room for it, and
    /// the money or a box with one.
    /// </summary>
    public QVEntityTypeContainer ThingToAdd { get; private set; }

    /// <summary>What the player is told to get for that: with the seeds the bed, unless one is free.</summary>
    public GoalDetour WhatToAdd => ThingToAdd.HasValue() ? new(GoalDetour.OneMore, ThingToAdd, Stock.MissingFieldFor(ThingToAdd, isAhead: false)) : default;

    void _CountIdle()
    {
        const float Part = _TempStaffCheckPeriod / _Lately;
        foreach (var role in QVStaffType.GetAllStaffKinds()) _idle[role] = _idle.GetValueOrDefault(role) * (1 - Part);
        QVPfNPCStaffAgent? cook = null;
        bool couldMakeMore = false;
        foreach (var agent in _allStaffs.Values)
        {
            if (!agent.IsAlive() || !agent.HasNothingToDo) continue;
            _idle[agent.StaffRole] += Part;
            if (agent.StaffRole == QVStaffType.QVKind.Chef) cook = agent;
            couldMakeMore |= agent.StaffRole is QVStaffType.QVKind.Chef or QVStaffType.QVKind.FoodProcessingWorker;
        }
        foreach (var thing in _lacked.Keys) _lacked[thing] *= 1 - Part;
        if ((cook?.Brain as QVStaffRole_ChefBrain)?.FindWhatIsMissing() is { } missing && QVInteractableType.IsTypeCooker(missing.InteractableType)) Lack(missing);
        if (couldMakeMore)
        {
            CityRecord.Needs_LookRound();
            foreach (var source in QVFarmSourceType.GetAllTypes())
                if (Stock.GivesTooLittle(source)) Lack(source);
            // While a machine of the farm has nobody, one more of them would have nobody either.
            if (cook is not null && !HasWorkForMore(QVStaffType.QVKind.FoodProcessingWorker))
                foreach (var goods in QVFarmProcessedType.GetAllTypes())
                    if (Stock.IsMadeTooSlowly(goods)) Lack(Design.Util_GetMachineFor(goods));
        }
        _ChooseThingToAdd();

        void Lack(QVEntityTypeContainer thing) => _lacked[thing] = _lacked.GetValueOrDefault(thing) + Part;
    }

    void _ChooseThingToAdd()
    {
        // Half a minute. What is named already has a lead, or the name would change again and again.
        const float Long = 0.25f, Lead = 0.15f;
        var (worst, most) = (default(QVEntityTypeContainer), Long);
        foreach (var (thing, lacked) in _lacked)
            if (lacked + (thing == ThingToAdd ? Lead : 0) is var part && part > most) (worst, most) = (thing, part);
        // To look for room takes a while, so it is done once.
        if (!worst.HasValue() || (worst == ThingToAdd ? _CanPay(worst) : _CanAdd(worst))) ThingToAdd = worst;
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

    /// <summary>It has to show first whether one more of them is enough.</summary>
    public void NotifyAdded(QVEntityTypeContainer thing)
    {
        _lacked.Remove(thing);
        if (ThingToAdd == thing) ThingToAdd = default;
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
