namespace Game;

/// <summary>The farm: which sources are spent, and what may be planted where.</summary>
public sealed partial class ArchiveCityWrapper
{
    public bool Util_IsFarmSourceMaxHarvestReached(ulong farmFieldID, ulong farmSourceID) =>
        StockFarmProduce.FarmSource_Get(farmFieldID, farmSourceID)?.IsExhausted ?? false;

    public bool Util_IsFarmSourceWithered(ulong farmFieldID, ulong farmSourceID) =>
        StockFarmProduce.FarmSource_Get(farmFieldID, farmSourceID) is { } source && QVArchiveTypeFarmField.IsWithered(source);

    public bool Util_HasWitheredFarmSource(ulong farmFieldID) => StockFarmProduce.FarmField_Get(farmFieldID)?.HasWitheredSource() ?? false;

    /// <summary>Fills the list with the withered sources of a field and says how many there are.</summary>
    public int Util_CollectWitheredFarmSourceIDs(ulong farmFieldID, List<ulong> outWitheredIDs, out QVEntityTypeContainer firstWitheredSourceType)
    {
        outWitheredIDs.Clear();
        firstWitheredSourceType = QVEntityTypeContainer.None;
        if (StockFarmProduce.FarmSource_GetAll(farmFieldID) is not { } sources) return 0;
        foreach (var (id, source) in sources)
        {
            if (!QVArchiveTypeFarmField.IsWithered(source)) continue;
            if (outWitheredIDs.Count == 0) firstWitheredSourceType = source.EntityType;
            outWitheredIDs.Add(id);
        }
        return outWitheredIDs.Count;
    }

    /// <summary>The first source, or another one, may be planted now.</summary>
    public bool Util_CanStartPlaceFarmSourceInFieldNow(QVPfFarmFieldBase? farmField, QVEntityTypeContainer sourceType) =>
        _CanPlaceNow(farmField, sourceType)
        && StockFarmProduce.FarmSource_GetCurrentCount(farmField!.EntityID) is var count && count < farmField.FarmSource_GetMaximumCount()
        && (!_IsPlanted(farmField) || QVFarmFieldStatus.CanFarmSourcePlacedOn(StockFarmProduce.FarmField_GetStatus(farmField.EntityID)));

    /// <summary>A field that is partly planted takes more of the same.</summary>
    public bool Util_CanContinuePlaceFarmSourceInFieldNow(QVPfFarmFieldBase? farmField, QVEntityTypeContainer sourceType) =>
        _CanPlaceNow(farmField, sourceType)
        && (!_IsPlanted(farmField!) || StockFarmProduce.FarmField_GetStatus(farmField!.EntityID) == QVFarmFieldStatus.QVType.Crop_Growing)
        && StockFarmProduce.FarmSource_GetCurrentCount(farmField!.EntityID) is > 0 and var count && count < farmField.FarmSource_GetMaximumCount();

    /// <summary>The staff member may carry what is in the box, and the field takes it.</summary>
    public bool Util_CanStaffPlaceFarmSourceNow(QVStaffType.QVKind role, QVPfContainerBoxBase? box, QVPfFarmFieldBase? targetField) =>
        box is not null && box.PeekItemTypeInBox() is var source && QVStaffType.CanStaffPickUpFarmSourceBox(role, source.FarmSourceType)
        && (Util_CanStartPlaceFarmSourceInFieldNow(targetField, source) || Util_CanContinuePlaceFarmSourceInFieldNow(targetField, source));

    bool _CanPlaceNow(QVPfFarmFieldBase? field, QVEntityTypeContainer source)
    {
        if (field is not { IsRelocating: false, EntityID: not 0 } || !field.IsFacilityOpened()) return false;
        if (source.FarmSourceType == QVFarmSourceType.QVType.None) return false;
        var accepting = Design.EntityWrapper.CanBeAcceptedIn(source);
        if (accepting.HasValue() && accepting != field.EntityType) return false;
        return StockFarmProduce.DesignatedFarmSource_Get(field.EntityID) is var designated
            && (designated == QVFarmSourceType.QVType.None || designated == source.FarmSourceType);
    }

    // Cages take animals at any time; beds and orchards depend on what stands in them.
    static bool _IsPlanted(QVPfFarmFieldBase field) =>
        QVInteractableType.IsTypeFarmFieldCrop(field.EntityType.InteractableType) || QVInteractableType.IsTypeFarmFieldFruits(field.EntityType.InteractableType);
}
