namespace Game;

/// <summary>What screens and orders ask about any thing. For nothing the answer is empty.</summary>
public static class QVEntityTypeContainerUtility
{
    static QVStaticDataEntityTypeWrapper? _Wrapper(QVEntityTypeContainer pair) => pair.HasValue() ? Design.EntityWrapper : null;

    public static string GetLocalizeKeyOfEntityName(QVEntityTypeContainer pair) => QVLocaleHandler.KeyOfEntityType(pair);

    public static QVPriceCondition? GetPriceConditionOfEntity(QVEntityTypeContainer pair) => _Wrapper(pair)?.PriceConditionOf(pair);

    /// <summary>The box in which it is delivered.</summary>
    public static QVEntityTypeContainer GetDeliveryBoxType(QVEntityTypeContainer pair) => _Wrapper(pair)?.DeliveryBoxTypeOf(pair) ?? default(QVEntityTypeContainer);

    public static int GetUnitCountInBoxFor(QVEntityTypeContainer pair) =>
        GetDeliveryBoxType(pair).InteractableType is var box and not 0 ? Design.ContainerBox.UnitCountInBox(box) : 0;

    public static float GetBoxPrice(QVEntityTypeContainer pair) => (GetPriceConditionOfEntity(pair)?.Price_RawAmount ?? 0) * GetUnitCountInBoxFor(pair);

    public static string GetLocalizedBoxPrice(QVEntityTypeContainer pair) => GetPriceConditionOfEntity(pair)?.GetLocalizedBoxPrice(GetUnitCountInBoxFor(pair)) ?? "";

    /// <summary>So many as find room in these places, but at least one, as far as the money goes.</summary>
    public static int CountBoxesFor(QVEntityTypeContainer pair, int places, float money) =>
        places <= 0 ? 0 : (int)MathF.Min(Math.Max(places / GetUnitCountInBoxFor(pair), 1), money / MathF.Max(GetBoxPrice(pair), 1));

    /// <summary>Seconds from ordering to delivery.</summary>
    public static float GetDeliveryDuration(QVEntityTypeContainer pair) => _Wrapper(pair)?.DeliveryDurationOf(pair) ?? 0;
}
