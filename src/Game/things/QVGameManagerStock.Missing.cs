using Engine;

namespace Game;

/// <summary>What the player has to get first: a field for his seeds, room for a machine, or all that a recipe takes.</summary>
public sealed partial class QVGameManagerStock
{
    /// <summary>
    /// The bed or pen that is to be built before these seeds or animals have a place; none while there is one, and for
    /// everything else. Who orders ahead for a bed that is full of the same misses none.
    /// </summary>
    public QVEntityTypeContainer MissingFieldFor(QVEntityTypeContainer source, bool isAhead)
    {
        if (source.FarmSourceType == 0) return default;
        foreach (var field in _farmFieldRefCache.Values)
            if (_CanBeUsed(field) && (field.HasRoomFor(source) || isAhead && field.DesignatedFarmSource_Get() == source)) return default;
        return Design.EntityWrapper.CanBeAcceptedIn(source);
    }

    /// <summary>Which field these seeds or animals lack, or even the land for it; none when they have a place.</summary>
    public string? WhyNoFieldFor(QVEntityTypeContainer source, bool isAhead)
    {
        var (texts, field) = (QVLocaleHandler.Instance, MissingFieldFor(source, isAhead));
        return !field.HasValue() ? null
            : texts.GetLocalizedString(_LacksLandFor(field) ? QVLocaleHandler.TextNoFreeFieldNorLand : QVLocaleHandler.TextNoFreeField, texts.NameOfEntityType(field));
    }

    /// <summary>Before the player pays for it in vain; none when it has a place.</summary>
    public string? WhyNoPlaceFor(QVEntityTypeContainer goods)
    {
        // The next harvest makes room in a bed; animals and trees stay.
        if (WhyNoFieldFor(goods, isAhead: QVFarmSourceType.IsTypeCrop(goods.FarmSourceType)) is { } whyNone) return whyNone;
        if (QVGameManager.Instance?.City is null || !QVInteractableType.CanInstallInteractableTypeAtPlace(goods) || InstallArea_HasRoomFor(goods)) return null;
        var size = QVInteractableType.SizeOfEntity(goods);
        string why = QVInteractableType.BelongsOnFarm(goods.InteractableType) ? QVLocaleHandler.WhatToDoBuyMoreLand : QVLocaleHandler.TextNeedsFloor;
        return QVLocaleHandler.Instance.GetLocalizedString(why, size.X, size.Y);
    }

    static bool _LacksLandFor(QVEntityTypeContainer field) => QVGameManager.Instance?.City is { } city && city.FarmZone_GetLeastInstalled(field) is null;

    /// <summary>The plant or animal that gives it; none for fish.</summary>
    public static QVEntityTypeContainer FindSourceOf(QVFarmProduceType.QVType produce)
    {
        var source = produce == 0 ? 0 : QVFarmSourceType.GetAllTypes().Find(source => Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source) == produce
            || Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(source) == produce);
        return source == 0 ? default : source;
    }

    /// <summary>Whether such a machine stands somewhere, or waits in its box.</summary>
    bool _HasMachine(QVEntityTypeContainer type)
    {
        foreach (var machine in _MachinesOf(type).Values)
            if (machine.IsAlive() && machine.EntityType == type) return true;
        return ContainerBox_FindWithContentsType(type) is not null;
    }

    /// <summary>What the player has to get before his store makes these goods by itself, in that order: land, fields, plants and animals, machines.</summary>
    public List<QVEntityTypeContainer> ListMissingFor(QVEntityTypeContainer goods)
    {
        List<QVEntityTypeContainer> missing = [];
        Add(goods);
        return missing;

        void Add(QVEntityTypeContainer goods)
        {
            if (Design.Util_AllIngredientFor(goods) is { } recipe)
            {
                foreach (var part in recipe)
                    if (CityRecord.Silo_Lacks(part)) Add(part.EntityType);
                var machine = Design.Util_GetMachineFor(goods);
                if (!_HasMachine(machine)) Note(machine);
                return;
            }
            if (QVFarmProduceType.IsTypeFish(goods.FarmProduceType))
            {
                if (CityRecord.GlobalItems.FishingZone_GetPurchasedCount() == 0) Note(QVInteractableType.QVType.FishingZone_1);
                return;
            }
            var source = FindSourceOf(goods.FarmProduceType);
            if (FindNextStepTo(default, goods).Place is not null || ContainerBox_FindWithContentsType(source) is not null) return;
            var field = MissingFieldFor(source, isAhead: false);
            if (field.HasValue() && _LacksLandFor(field)) Note(QVInteractableType.QVType.FarmZone_1);
            if (field.HasValue()) Note(field);
            Note(source);
        }

        void Note(QVEntityTypeContainer thing)
        {
            if (!missing.Contains(thing)) missing.Add(thing);
        }
    }
}
