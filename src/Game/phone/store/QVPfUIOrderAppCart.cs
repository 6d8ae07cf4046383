/*
 * Keeps the goods to be ordered as lines of a kind and a count, and turns them into a delivery.
 * The buttons on a line report its kind, and _Change or _Remove looks up the line by it. A change
 * to the lines ends in _ProcessCartChanged, which draws the list and the totals and then tells the
 * listeners. Buying checks the money, places the order, empties the cart and pays, in that order.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What the player is about to order. It keeps its lines while the phone is away.</summary>
public sealed partial class QVPfUIOrderAppCart : Component
{
    /// <summary>So many boxes of one kind.</summary>
    public readonly record struct QVCartItemData(QVEntityTypeContainer InventoryItemType, int ItemCount)
    {
        /// <summary>
        /// Worked out at each reading, so it follows the box price: 3 boxes at 12 give 36.
        /// </summary>
        public float Price => QVEntityTypeContainerUtility.GetBoxPrice(InventoryItemType) * ItemCount;
    }

    public RecyclingList? _listCart;
    public Label? _textTotalUnitCount, _textTotalPrice;
    public QVPfUISimpleButton? _btnBuy, _btnRemoveAll;
    /// <summary>Shown while there is nothing in it.</summary>
    public SceneObject? _rootEmpty;

    /// <summary>
    /// One line for each kind, with at least one box. AddCartItem looks for a line before it adds
    /// one, and _Change refuses to go below 1.
    /// </summary>
    readonly List<QVCartItemData> _cartItems = [];
    AppCardList<QVPfUIOrderAppInventoryCartItem, QVCartItemData>? _lines;
    /// <summary>
    /// The sum the label shows at this moment, even halfway through a run.
    /// </summary>
    float _shownPrice;

    public Action<QVPfUIOrderAppCart>? OnCartChanged { get; set; }
    /// <summary>The delivery is under way, the cart still full; with the price of all.</summary>
    public Action<QVPfUIOrderAppCart, float>? OnEventInventoryPurchased { get; set; }
    public Action<QVPfUIOrderAppCart>? OnEventInventoryPurchasedComplete { get; set; }
    public Action? OnEventNotEnoughMoney { get; set; }

    public IReadOnlyList<QVCartItemData> GetAllCartItems() => _cartItems;

    /// <summary>Where its goods gather.</summary>
    public Vector3 GetCenterPosition() => _listCart!.Object.Rectangle!.Centre;

    protected override void OnCreate()
    {
        _btnBuy!.OnButtonClicked = _ => _OnButtonBuy();
        _btnRemoveAll!.OnButtonClicked = _ => _OnButtonRemoveAll();
        _lines = new(_listCart!, AppCardRows.Cart, (line, item) =>
        {
            line.OnButtonMinus = type => _Change(type, -1);
            line.OnButtonPlus = type => _Change(type, 1);
            line.OnButtonDelete = _Remove;
            line.SetCartItemData(item.InventoryItemType, item.ItemCount);
        });
        // Puts the empty cart's totals and disabled buttons in place before anything is added.
        _ShowSummary();
    }

    public bool HasItemInCart(QVEntityTypeContainer type) => GetTotalCountInCart(type) > 0;

    /// <summary>
    /// Without a line, Find gives a default value, whose count is 0. HasItemInCart relies on that.
    /// </summary>
    public int GetTotalCountInCart(QVEntityTypeContainer type) => _cartItems.Find(item => item.InventoryItemType == type).ItemCount;

    public void AddCartItem(QVEntityTypeContainer type)
    {
        Audio.PlaySfxAddedToCart();
        if (HasItemInCart(type)) _Change(type, 1);
        else
        {
            _cartItems.Add(new(type, 1));
            _ProcessCartChanged();
        }
        // Only now is a new line in the list and can be scrolled to.
        _lines!.ScrollTo(item => item.InventoryItemType == type, 0.2f);
    }

    /// <summary>The last box is only taken out by deleting its line.</summary>
    void _Change(QVEntityTypeContainer type, int boxes)
    {
        int line = _cartItems.FindIndex(item => item.InventoryItemType == type);
        // An unknown kind, or 1 box less 1, changes nothing and raises no event.
        if (line < 0 || _cartItems[line].ItemCount + boxes < 1) return;
        _cartItems[line] = new(type, _cartItems[line].ItemCount + boxes);
        _ProcessCartChanged();
    }

    void _Remove(QVEntityTypeContainer type)
    {
        // Listeners hear of it only if a line was really taken out.
        if (_cartItems.RemoveAll(item => item.InventoryItemType == type) > 0) _ProcessCartChanged();
    }

    void _OnButtonRemoveAll()
    {
        if (_cartItems.Count == 0) return;
        Audio.PlaySfxCartEmptied();
        _cartItems.Clear();
        _ProcessCartChanged();
    }

    void _ProcessCartChanged()
    {
        // No line moves away from under the pointer.
        _lines!.Show(_cartItems, resetsPosition: false);
        // The list and the totals are up to date before a listener is called.
        _ShowSummary();
        OnCartChanged?.Invoke(this);
    }

    float _TotalPrice => _cartItems.Sum(static item => item.Price);

    void _ShowSummary()
    {
        string count = string.Create(CultureInfo.InvariantCulture, $"x {_cartItems.Sum(static item => item.ItemCount)}");
        // Compared before the new text is set, so the number jumps only when the count has
        // changed.
        if (_textTotalUnitCount!.Text != count) _textTotalUnitCount.Object.Jump(1.25f);
        _textTotalUnitCount.Text = count;
        _rootEmpty!.SetActive(_cartItems.Count == 0);
        _btnBuy!.SetEnabled(_cartItems.Count > 0);
        _btnRemoveAll!.SetEnabled(_cartItems.Count > 0);
        // The sum runs up.
        Tweens.StopOf(_textTotalPrice!.Object);
        // Starts from what is shown, not from the last total: stopped at 14 on the way to 20, a
        // new total of 30 runs on from 14.
        Tweens.Value(_textTotalPrice.Object, _shownPrice, _TotalPrice, 0.25f, price =>
        {
            _shownPrice = price;
            _textTotalPrice.Text = AfxGlobal.PriceToString(AfxGlobal.RoundMoney(price), false, true, true);
        });
    }

    /// <summary>The boxes are on their way before anything is paid: an order that is refused costs nothing.</summary>
    void _OnButtonBuy()
    {
        // Kept in a local, because the cart is emptied before the price is paid and the sum would
        // then be 0.
        float totalPrice = _TotalPrice;
        if (totalPrice <= 0) return;
        if (!new QVPriceCondition(QVPurchaseMethodType.QVType.ByMoney, totalPrice).Util_IsAffordable(default, 1))
        {
            OnEventNotEnoughMoney?.Invoke();
            return;
        }
        List<QVEntityTypeContainer> boxes = [];
        // The order takes one entry for each box: 2 of one kind and 1 of another make three
        // entries.
        foreach (var item in _cartItems)
            for (int i = 0; i < item.ItemCount; i++) boxes.Add(item.InventoryItemType);
        // A refusal leaves the lines in place, so the player can try again.
        if (!Hub.Order.AddNewOrder(boxes))
        {
            Managers.Instance!.UtilShowInformMessageWithLocalizedKey(QVLocaleHandler.MessageFailedToHandleDeliveryOrder, 1);
            return;
        }
        OnEventInventoryPurchased?.Invoke(this, totalPrice);
        _cartItems.Clear();
        // Listeners to OnCartChanged run here, with the cart empty and the money not yet taken.
        // Those that need the new balance have to wait for OnEventInventoryPurchasedComplete.
        _ProcessCartChanged();
        Wallet.ChangeMoney(-totalPrice, withEffect: false);
        Audio.PlaySfxMoneyObtained();
        Managers.Instance!.UtilShowInformMessageWithLocalizedKey(QVLocaleHandler.MessageProductOrdered, 1);
        OnEventInventoryPurchasedComplete?.Invoke(this);
    }
}
