namespace Game;

/// <summary>Why the way leads elsewhere while a goal has to wait: a few words, with the goods that they are about.</summary>
/// <param name="Field">Has to be built for them first.</param>
/// <param name="Role">Somebody of this trade is to be hired.</param>
public readonly record struct GoalDetour(string? Reason, QVEntityTypeContainer Goods = default, QVEntityTypeContainer Field = default,
    QVStaffType.QVKind Role = default)
{
    public const string StoreNeeds = "Detour_StoreNeeds", Order = "Detour_Order", ReplaceOld = "Detour_ReplaceOld", StillMissing = "Detour_StillMissing",
        TakeTips = "Detour_TakeTips", RaisePrice = "Detour_RaisePrice", NextGuest = "Detour_NextGuest",
        OneMore = "Detour_OneMore", ComesSoon = "Detour_ComesSoon", OpenFirst = "Detour_OpenFirst", HireMore = "Detour_HireMore",
        SetUp = "Task_InstallFacility_Etc", Unpack = "Detour_Unpack", Collect = nameof(QVTaskType.QVType.Task_CollectFarmProduce), StoreIn = nameof(QVTaskType.QVType.Task_StoreIn),
        HelpServers = "Detour_HelpServers", GetMeat = nameof(QVTaskType.QVType.Task_Slaughter), FetchBox = nameof(QVTaskType.QVType.Task_ContainerBox_PickUp),
        CatchFish = "Goal_CatchFish", TakeOut = nameof(QVTaskType.QVType.Task_CollectProcessingUnit),
        Make = "Task_ProcessProcessingUnit_Processor";

    /// <summary>What is to be done in the phone about them.</summary>
    public static GoalDetour InPhone(QVEntityTypeContainer goods) => !goods.HasValue() ? default : new(goods.MenuType != 0 ? RaisePrice : Order, goods);

    /// <summary>There would be more of these goods then.</summary>
    public bool Brings(QVEntityTypeContainer goods) => Goods.HasValue() && (Goods == goods || Goods == Design.Util_GetMachineFor(goods)
            || goods.FarmProduceType != 0 && (goods.FarmProduceType == Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(Goods)
                || goods.FarmProduceType == Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(Goods)))
        || Role == QVStaffType.QVKind.FoodProcessingWorker && goods.FarmProcessedType != 0;

    public string? Text => Reason switch
    {
        null => null,
        _ when Role != 0 => _Texts.GetLocalizedString(Reason, _Texts.StaffRoleOf(Role)),
        TakeTips => _Texts.GetLocalizedString(Reason, AfxGlobal.PriceToString(CityRecord.TipBox.GetTotalTip(), false, false, true)),
        Make => _Texts.GetLocalizedString(Reason, _Texts.NameOfEntityType(Design.Util_GetMachineFor(Goods)), _Texts.NameOfEntityType(Goods)),
        OpenFirst => _Texts.GetLocalizedString(Reason, Design.Util_PriceConditionOf(Goods)?.GetLocalizedPrice(1) ?? ""),
        _ => _Texts.GetLocalizedString(Reason, _Texts.Listed(new[] { Field, Goods }.Where(static thing => thing.HasValue()).Select(_Texts.NameOfEntityType))),
    };

    static QVLocaleHandler _Texts => QVLocaleHandler.Instance;
}
