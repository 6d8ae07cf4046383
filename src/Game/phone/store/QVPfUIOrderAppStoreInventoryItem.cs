using System.Globalization;
using System.Numerics;
using Engine;
using static Game.QVLocalizeWithParam;

namespace Game;

/// <summary>Something that can be ordered, by the box.</summary>
public sealed class QVPfUIOrderAppStoreInventoryItem : AppCard
{
    public enum Offer { ForSale, NeedsPlaceFirst, Locked }

    public SceneObject? _rootRecipeUnlocked, _rootNoRecipeUnlocked, _rootRecipeLocked, _rootTextStorage;
    public QVLocalizeWithParam? _textNoRecipeParam, _textUnlockedParam, _textStorageParam, _textItemNameParam;
    public Image? _iconItem;
    public Label? _textTotalCount, _textUnitCount, _textUnitPrice, _textTotalPrice;
    public QVPfUISimpleButton? _btnAddToCart;

    // Why there is no place for it is worth more than what one piece costs: it takes that line, too.
    const float _placeHeight = 48, _whyNoneHeight = 80;

    QVEntityTypeContainer _inventoryItemType;

    public Action<QVEntityTypeContainer>? OnButtonAddToCartClicked { get; set; }

    /// <summary>What goes into something else is no use before that can be had.</summary>
    public static Offer OfferOf(QVEntityTypeContainer type) =>
        Design.EntityWrapper.UnlockConditionOf(type)?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) == false ? Offer.Locked
        : Design.EntityWrapper.Util_CheckConditionToPurchase(type) ? Offer.ForSale : Offer.NeedsPlaceFirst;

    protected override void OnCreate() => _btnAddToCart!.OnButtonClicked = _ =>
    {
        _PointAt(null);
        int before = _CountInCart;
        OnButtonAddToCartClicked?.Invoke(_inventoryItemType);
        if (_CountInCart == before) return;
        _HopIntoCart();
        if (before == 0) Managers.Instance!.UtilShowInformMessage(Stock.WhyNoPlaceFor(_inventoryItemType));
    };

    int _CountInCart => GameState.TempOrderAppCartRef?.GetTotalCountInCart(_inventoryItemType) ?? 0;

    public void SetItemType(QVEntityTypeContainer type)
    {
        _inventoryItemType = type;
        _UpdateUI();
        _PointAt(type == AppGoal.GoodsToOrder && _CountInCart == 0 ? _btnAddToCart : null);
    }

    void _UpdateUI()
    {
        var (type, design, offer) = (_inventoryItemType, Design.EntityWrapper, OfferOf(_inventoryItemType));
        _textItemNameParam!.SetParamString(_NameOf(type));
        _iconItem!.Show(design.IconOf(type));
        // A silhouette is a promise.
        _iconItem!.Colour = offer == Offer.Locked ? Colour.Black.WithCover(0.3f) : Colour.White;
        _rootRecipeUnlocked!.SetActive(offer == Offer.ForSale);
        _rootNoRecipeUnlocked!.SetActive(offer == Offer.NeedsPlaceFirst);
        _rootRecipeLocked!.SetActive(offer == Offer.Locked);

        var place = offer == Offer.Locked ? default : design.CanBeAcceptedIn(type);
        // Of what there is plenty nothing else matters.
        var plenty = offer == Offer.ForSale && type != AppGoal.GoodsToOrder ? Stock.FindPlentyFrom(type) : default;
        bool isWanted = offer == Offer.ForSale && !plenty.HasValue();
        string? harvests = isWanted ? _HarvestsLeftOf(type) : null;
        string? whyNone = isWanted && harvests is null ? Stock.WhyNoPlaceFor(type, Math.Max(_CountInCart - 1, 0)) : null;
        _rootTextStorage!.Rectangle!.SizeDelta = _rootTextStorage.Rectangle.SizeDelta with { Y = whyNone is null ? _placeHeight : _whyNoneHeight };
        _ShowPlace(place, plenty, harvests ?? whyNone);
        _textNoRecipeParam!.SetParamString(_NameOf(place), design.UnlockLevelOf(place));
        _textUnlockedParam!.SetParamString(design.UnlockLevelOf(type));

        int ordered = CityRecord.Order.LogOrderCount_Get(type), most = design.MaximumCountInCity(type);
        int units = QVEntityTypeContainerUtility.GetUnitCountInBoxFor(type);
        _textTotalCount!.Text = most > 0 ? string.Create(CultureInfo.InvariantCulture, $"{ordered}/{most}") : "";
        _btnAddToCart!.SetEnabled(most <= 0 || ordered < most);
        // One alone needs no price of its own.
        bool showsUnits = units > 1 && whyNone is null;
        _textUnitCount!.Text = showsUnits ? string.Create(CultureInfo.InvariantCulture, $"x {units}") : "";
        _textUnitPrice!.Text = showsUnits && design.PriceConditionOf(type) is { } price
            ? $"{price.GetLocalizedPrice(1)} {QVLocaleHandler.Instance.GetLocalizedString("App_PerUnit")}" : "";
        _textTotalPrice!.Text = QVEntityTypeContainerUtility.GetLocalizedBoxPrice(type);
        _textTotalPrice.Colour = design.PriceConditionOf(type)?.Util_IsAffordable(type, units) == false ? Look.Bad : Look.Ink;
    }

    /// <summary>Of a crop whose beds all end soon, while no seeds are at hand and the silo has room for more of it.</summary>
    static string? _HarvestsLeftOf(QVEntityTypeContainer seeds)
    {
        if (!QVFarmSourceType.IsTypeCrop(seeds.FarmSourceType) || !Stock.HasUseFor(Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(seeds))) return null;
        var (beds, left) = (0, 0);
        foreach (var field in Stock.FarmField_GetAll().Values)
        {
            if (field.DesignatedFarmSource_Get() != seeds) continue;
            if (!field.SoonLacksItsSource()) return null;
            beds++;
            left += CityRecord.StockFarmProduce.FarmField_Get(field.EntityID)!.GetHarvestsLeft();
        }
        return beds == 0 ? null : QVLocaleHandler.Instance.GetLocalizedString("AimUIField_SourceTitle_Harvests").Replace("{P_1}", left.ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal);
    }

    /// <summary>Where it goes, or why it has no place. What is only for the eye says so.</summary>
    void _ShowPlace(QVEntityTypeContainer place, QVEntityTypeContainer plenty, string? whyNone)
    {
        var (texts, type) = (QVLocaleHandler.Instance, _inventoryItemType);
        bool isDecor = QVInteractableType.IsTypeDecorator(type.InteractableType), isForSale = OfferOf(type) == Offer.ForSale;
        var (taken, all) = isForSale ? Stock.CountInUse(type) : default;
        // The first table brings stars too.
        bool hasUse = all > 0 || isForSale && QVInteractableType.IsTypeTable(type.InteractableType);
        if (whyNone is null && all > 0 && CityRecord.Needs_FindLackingIn(type) is var lacking && lacking.HasValue())
            whyNone = texts.GetLocalizedString(GoalDetour.StillMissing, texts.NameOfEntityType(lacking));
        _rootTextStorage!.SetActive(place.HasValue() || whyNone is not null || isDecor || hasUse);
        _textStorageParam!.SetTextColor(whyNone is null ? Look.SoftInk : Look.Bad);
        if (whyNone is not null) _textStorageParam.SetParamString(whyNone);
        else if (hasUse) _textStorageParam.SetParamString(_TellUse(type, taken, all));
        else if (isDecor) _textStorageParam.SetParamString(texts.GetLocalizedString("Shop_Decor"));
        else if (plenty.HasValue())
        {
            bool isMostThere = CityRecord.Silo_GetIngredientQuantity(plenty) >= CityRecord.Silo_CountOnItsWay(plenty);
            string key = isMostThere ? QVLocaleHandler.WhatToDoNoRoomFor : GoalDetour.ComesSoon;
            _textStorageParam.SetParamString(texts.GetLocalizedString(key, texts.NameOfEntityType(plenty)));
        }
        // What is in the cart has its place.
        else if (!QVFarmSourceType.IsTypeCrop(type.FarmSourceType)
            && Stock.CountPlacesFor(type) - _CountInCart * QVEntityTypeContainerUtility.GetUnitCountInBoxFor(type) is > 0 and var free)
            _textStorageParam.SetParamString(texts.GetLocalizedString(QVLocaleHandler.TextRoomForMore, texts.NameOfEntityType(place), free));
        else _textStorageParam.SetParamString(new QVParamValue(QVLocaleHandler.TextStorageColon, NeedTranslate: true), _NameOf(place));
    }

    /// <summary>
    /// What another one would bring. Tables bring stars, up to a number. Orders that wait look like a kitchen that is too small, even where nearly the
    /// whole city eats.
    /// </summary>
    static string _TellUse(QVEntityTypeContainer type, int taken, int all)
    {
        var (texts, isTable) = (QVLocaleHandler.Instance, QVInteractableType.IsTypeTable(type.InteractableType));
        float most = Design.StoreRating.GetMaxValueOf(DescriptorElement.QVStoreRatingFactorType.TableCountInCity);
        if (isTable && CityRecord.Util_GetAllTableCount() is var tables && tables < most) return texts.GetLocalizedString("Shop_ForStars", tables, most);
        if (Hub.Staff.WouldUse(type)) return texts.GetLocalizedString("Shop_OneMoreHelps");
        bool isEnough = (isTable || QVGameManagerCustomer.HasWholeCity()) && type != AppGoal.GoodsToOrder;
        return isEnough ? texts.GetLocalizedString("Shop_NoMoreGuests") : texts.GetLocalizedString("Shop_InUse", taken, all);
    }

    static QVParamValue _NameOf(QVEntityTypeContainer type) => new(QVLocaleHandler.KeyOfEntityType(type), NeedTranslate: true);

    /// <summary>Its picture jumps over, in a bow.</summary>
    void _HopIntoCart()
    {
        const float Seconds = 0.35f, Height = 120;
        var picture = _iconItem!.Object;
        var (from, to) = (picture.Rectangle!.Centre, GameState.TempOrderAppCartRef!.GetCenterPosition());
        var goods = picture.GetAbove<Canvas>()!.Object.Icon("Into the cart", Look.Middle, default, picture.Rectangle.Size.X,
            _iconItem.Sprite).Object;
        Tweens.Value(goods, 0, 1, Seconds, part =>
        {
            goods.Position = Vector3.Lerp(from, to, part) + new Vector3(0, Height * MathF.Sin(part * MathF.PI), 0);
            goods.LocalScale = new(1 - 0.6f * part);
        }).With(Ease.InQuad).Then(goods.Destroy);
    }
}
