/*
 * Fills one row with a delivery order and turns its two buttons into callbacks that hand over the
 * row itself. SetOrder can be called again on the same row: it replaces CurrentOrder, which
 * listeners read from the row, rewrites the labels and reuses the lines in _recipeItems.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>An order for delivery: when it came, what it brings and its dishes, drinks and sweets last.</summary>
public sealed class QVPfUIDeliveryOrderAppOrderItem : AppCard
{
    public Label? _textOrderNumber, _textOrderTime, _textDeliveryFee, _textTotalPrice;
    public QVPfUISimpleButton? _btnAcceptOrder, _btnDeclineOrder;
    /// <summary>The template of a line, and where the lines hang.</summary>
    public string _lineTemplate = "";
    public SceneObject? _parentLines;

    readonly List<QVPfUIDeliveryOrderAppOrderItemOneRecipe> _recipeItems = [];

    public QVDataTypeDeliveryOrderInfo? CurrentOrder { get; private set; }
    public Action<QVPfUIDeliveryOrderAppOrderItem>? OnButtonAcceptOrder { get; set; }
    public Action<QVPfUIDeliveryOrderAppOrderItem>? OnButtonDeclineOrder { get; set; }

    protected override void OnCreate()
    {
        _btnAcceptOrder!.OnButtonClicked = _ => OnButtonAcceptOrder?.Invoke(this);
        _btnDeclineOrder!.OnButtonClicked = _ => OnButtonDeclineOrder?.Invoke(this);
    }

    public void SetOrder(QVDataTypeDeliveryOrderInfo order)
    {
        CurrentOrder = order;
        // The number is padded to four digits, so 7 becomes #0007, while 12345 is written in full.
        _textOrderNumber!.Text = string.Create(CultureInfo.InvariantCulture,
            $"{QVLocaleHandler.Instance.GetLocalizedString("TextOrderNumber")}   #{order.OrderNumber:D4}");
        _textOrderTime!.Text = AfxGlobal.TimeToStringHourMin(order.OrderTimeInGameTime.ElapsedSecond);
        _textDeliveryFee!.Text = AfxGlobal.PriceToString(order.DeliveryFee, false, true, true);
        _textTotalPrice!.Text = AfxGlobal.PriceToString(order.DeliveryFee + order.AllRecipePrice, false, true, true);

        // The order of joining is the order of the lines, so desserts come below the front menus.
        List<QVMenuType.QVType> menus = [.. order.OrderedFrontMenus, .. order.OrderedDessertMenus];
        // Lines are added but not removed. A row that held five dishes and now gets three keeps
        // five lines.
        while (_recipeItems.Count < menus.Count)
            _recipeItems.Add(Templates.Copy(_lineTemplate, _parentLines)!.Get<QVPfUIDeliveryOrderAppOrderItemOneRecipe>()!);
        for (int i = 0; i < _recipeItems.Count; i++)
        {
            _recipeItems[i].Object.SetActive(i < menus.Count);
            if (i < menus.Count) _recipeItems[i].SetRecipeType(menus[i]);
        }
    }
}
