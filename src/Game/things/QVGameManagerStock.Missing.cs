namespace Game;

/// <summary>What the player has to get first: a field for his seeds, or room for a machine.</summary>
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

    /// <summary>Which field these seeds or animals lack; none when they have a place.</summary>
    public string? WhyNoFieldFor(QVEntityTypeContainer source, bool isAhead) => MissingFieldFor(source, isAhead) is var field && field.HasValue()
        ? QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.TextNoFreeField, QVLocaleHandler.Instance.NameOfEntityType(field)) : null;

    /// <summary>Before the player pays for it in vain; none when it has a place.</summary>
    public string? WhyNoPlaceFor(QVEntityTypeContainer goods)
    {
        // The next harvest makes room in a bed; animals and trees stay.
        if (WhyNoFieldFor(goods, isAhead: QVFarmSourceType.IsTypeCrop(goods.FarmSourceType)) is { } whyNone) return whyNone;
        if (QVGameManager.Instance?.City is null || !QVInteractableType.CanInstallInteractableTypeAtPlace(goods) || InstallArea_HasRoomFor(goods)) return null;
        var size = QVInteractableType.SizeOfEntity(goods);
        return QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.TextNeedsFloor, size.X, size.Y);
    }
}
