/*
 * A card for one kind of goods. SetItemType stores the type, fills the card and points at its
 * button if the goal wants these goods and the cart has none. A click leaves through
 * OnButtonAddToCartClicked; the card then compares the count in the cart with the one before to
 * see whether anything was added. OfferOf picks one of three looks and also gives the list its
 * order.
 */
using System.Globalization;
using System.Numerics;
using Engine;
using static Game.QVLocalizeWithParam;

namespace Game;

/// <summary>Something that can be ordered, by the box.</summary>
public sealed class QVPfUIOrderAppStoreInventoryItem : AppCard
{
    /// <summary>
    /// The order counts, because the list of goods sorts by these values. OfferOf tests for Locked
    /// first; goods without an unlock condition give null there, which is not false, so they are
    /// not locked.
    /// </summary>
    public enum Offer { ForSale, NeedsPlaceFirst, Locked }

    public SceneObject? _rootRecipeUnlocked, _rootNoRecipeUnlocked, _rootRecipeLocked, _rootTextStorage;
    public QVLocalizeWithParam? _textNoRecipeParam, _textUnlockedParam, _textStorageParam, _textItemNameParam;
    public Image? _iconItem;
    public Label? _textTotalCount, _textUnitCount, _textUnitPrice, _textTotalPrice;
    public QVPfUISimpleButton? _btnAddToCart;

    QVEntityTypeContainer _inventoryItemType;

    public Action<QVEntityTypeContainer>? OnButtonAddToCartClicked { get; set; }

    /// <summary>What goes into something else is no use before that can be had.</summary>
    public static Offer OfferOf(QVEntityTypeContainer type) =>
        Design.EntityWrapper.UnlockConditionOf(type)?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) == false ? Offer.Locked
        : Design.EntityWrapper.Util_CheckConditionToPurchase(type) ? Offer.ForSale : Offer.NeedsPlaceFirst;

    protected override void OnCreate() => _btnAddToCart!.OnButtonClicked = _ =>
    {
        _PointAt(null);
        // Counted before the call, since the shop may refuse at the limit: if 2 stays 2, no
        // picture jumps.
        int before = _CountInCart;
        OnButtonAddToCartClicked?.Invoke(_inventoryItemType);
        if (_CountInCart != before) _HopIntoCart();
    };

    /// <summary>
    /// Zero while no shop page has lent its cart. The count then cannot change, so _HopIntoCart
    /// runs only with a cart to fly to.
    /// </summary>
    int _CountInCart => GameState.TempOrderAppCartRef?.GetTotalCountInCart(_inventoryItemType) ?? 0;

    public void SetItemType(QVEntityTypeContainer type)
    {
        _inventoryItemType = type;
        _UpdateUI();
        // Runs at each fill, with null for goods that are not wanted, so a card filled anew does
        // not keep the hand of its last goods.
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

        // Locked goods ask for no place; the storage line shows only when there is one.
        var place = offer == Offer.Locked ? default : design.CanBeAcceptedIn(type);
        _rootTextStorage!.SetActive(place.HasValue());
        _textStorageParam!.SetParamString(new QVParamValue(QVLocaleHandler.TextStorageColon, NeedTranslate: true), _NameOf(place));
        _textNoRecipeParam!.SetParamString(_NameOf(place), design.UnlockLevelOf(place));
        _textUnlockedParam!.SetParamString(design.UnlockLevelOf(type));

        int ordered = CityRecord.Order.LogOrderCount_Get(type), most = design.MaximumCountInCity(type);
        int units = QVEntityTypeContainerUtility.GetUnitCountInBoxFor(type);
        // With a limit of 3 and one ordered this reads "1/3" and the button works; at "3/3" it is
        // off. What lies in the cart is not counted here: the shop adds that when the button is
        // clicked.
        _textTotalCount!.Text = most > 0 ? string.Create(CultureInfo.InvariantCulture, $"{ordered}/{most}") : "";
        _btnAddToCart!.SetEnabled(most <= 0 || ordered < most);
        // One alone needs no price of its own.
        _textUnitCount!.Text = units > 1 ? string.Create(CultureInfo.InvariantCulture, $"x {units}") : "";
        _textUnitPrice!.Text = units > 1 && design.PriceConditionOf(type) is { } price
            ? $"{price.GetLocalizedPrice(1)} {QVLocaleHandler.Instance.GetLocalizedString("App_PerUnit")}" : "";
        _textTotalPrice!.Text = QVEntityTypeContainerUtility.GetLocalizedBoxPrice(type);
    }

    static QVParamValue _NameOf(QVEntityTypeContainer type) => new(QVLocaleHandler.KeyOfEntityType(type), NeedTranslate: true);

    /// <summary>Its picture jumps over, in a bow.</summary>
    void _HopIntoCart()
    {
        const float Seconds = 0.35f, Height = 120;
        var picture = _iconItem!.Object;
        var (from, to) = (picture.Rectangle!.Centre, GameState.TempOrderAppCartRef!.GetCenterPosition());
        // A new picture under the canvas does the flying, so the card keeps its own. Start and
        // goal are taken once, before the flight.
        var goods = picture.GetAbove<Canvas>()!.Object.Icon("Into the cart", Look.Middle, default, picture.Rectangle.Size.X,
            _iconItem.Sprite).Object;
        Tweens.Value(goods, 0, 1, Seconds, part =>
        {
            // Halfway the sine is 1: the picture is 120 above the straight line, at scale 0.7. At
            // the end the sine is 0 and the scale 0.4, and the picture is destroyed.
            goods.Position = Vector3.Lerp(from, to, part) + new Vector3(0, Height * MathF.Sin(part * MathF.PI), 0);
            goods.LocalScale = new(1 - 0.6f * part);
        }).With(Ease.InQuad).Then(goods.Destroy);
    }
}
