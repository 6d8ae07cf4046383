namespace Game;

/// <summary>What screens and orders ask about any thing. For nothing the answer is empty.</summary>
public static partial class QVEntityTypeContainerUtility
{
    static QVStaticDataEntityTypeWrapper? _Wrapper(QVEntityTypeContainer pair) => pair.HasValue() ? Design.EntityWrapper : null;

    public static QVPriceCondition? GetPriceConditionOfEntity(QVEntityTypeContainer pair) => _Wrapper(pair)?.PriceConditionOf(pair);

    /// <summary>The box in which it is delivered.</summary>
    public static QVEntityTypeContainer GetDeliveryBoxType(QVEntityTypeContainer pair) => _Wrapper(pair)?.DeliveryBoxTypeOf(pair) ?? default(QVEntityTypeContainer);

    public static int GetUnitCountInBoxFor(QVEntityTypeContainer pair) =>
        GetDeliveryBoxType(pair).InteractableType is var box and not 0 ? Design.ContainerBox.UnitCountInBox(box) : 0;

    public static float GetBoxPrice(QVEntityTypeContainer pair) => (GetPriceConditionOfEntity(pair)?.Price_RawAmount ?? 0) * GetUnitCountInBoxFor(pair);

    public static string GetLocalizedBoxPrice(QVEntityTypeContainer pair) => GetPriceConditionOfEntity(pair)?.GetLocalizedBoxPrice(GetUnitCountInBoxFor(pair)) ?? "";

    /// <summary>Seconds from ordering to delivery.</summary>
    public static float GetDeliveryDuration(QVEntityTypeContainer pair) => _Wrapper(pair)?.DeliveryDurationOf(pair) ?? 0;
}
