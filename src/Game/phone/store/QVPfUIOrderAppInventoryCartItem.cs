/*
 * Shows one kind of goods in the cart with its boxes and their price. The three buttons only
 * report the kind; the cart changes its own data and fills the line again through SetCartItemData.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>A line of the cart.</summary>
public sealed class QVPfUIOrderAppInventoryCartItem : AppCard
{
    public Image? _iconItem;
    public QVLocalizeWithParam? _textParamInventoryItemName;
    public Label? _textUnitCount, _textTotalPrice;
    public QVPfUISimpleButton? _btnMinus, _btnPlus, _btnDelete;

    /// <summary>
    /// Read at the press, so a line that is filled anew reports the kind it shows now.
    /// </summary>
    QVEntityTypeContainer _inventoryItemType;

    public Action<QVEntityTypeContainer>? OnButtonMinus { get; set; }
    public Action<QVEntityTypeContainer>? OnButtonPlus { get; set; }
    public Action<QVEntityTypeContainer>? OnButtonDelete { get; set; }

    protected override void OnCreate()
    {
        _btnMinus!.OnButtonClicked = _ => OnButtonMinus?.Invoke(_inventoryItemType);
        _btnPlus!.OnButtonClicked = _ => OnButtonPlus?.Invoke(_inventoryItemType);
        _btnDelete!.OnButtonClicked = _ => OnButtonDelete?.Invoke(_inventoryItemType);
    }

    public void SetCartItemData(QVEntityTypeContainer type, int itemCount)
    {
        _inventoryItemType = type;
        _iconItem!.Show(Icons.Of(type));
        _textParamInventoryItemName!.SetParamString(new QVLocalizeWithParam.QVParamValue(QVLocaleHandler.KeyOfEntityType(type),
            NeedTranslate: true));
        _textUnitCount!.Text = itemCount.ToString(CultureInfo.InvariantCulture);
        // The same sum as Price in the cart's data; change both together, or the lines no longer
        // add up to the total.
        _textTotalPrice!.Text = AfxGlobal.PriceToString(QVEntityTypeContainerUtility.GetBoxPrice(type) * itemCount, false, true, true);
        // At 1 box only the delete button takes it out.
        _btnMinus!.SetEnabled(itemCount > 1);
    }
}
