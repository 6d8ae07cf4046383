/*
 * Makes a whole gift card pressable and writes its amount; a press hands on this component, whose
 * _shopItemType tells the gift.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>A gift for a postcard.</summary>
public sealed partial class QVPfUIWindowShopButtonRV : Component
{
    public QVShopItemType.QVType _shopItemType;
    public QVPfUISimpleButton? _button;
    public Label? _textAmount;

    public Action<QVPfUIWindowShopButtonRV>? OnButtonClicked { get; set; }

    protected override void OnCreate()
    {
        _button!.OnButtonClicked = _ => OnButtonClicked?.Invoke(this);
        float amount = _shopItemType == QVShopItemType.QVType.MoneyPackRV ? Define.RV_FreeCashInBank : Define.RV_FreeEnergyInBank;
        // Groups thousands and drops fractions: 1500 becomes "+1,500". Zero would leave only the
        // plus sign.
        _textAmount!.Text = amount.ToString("+#,###", CultureInfo.InvariantCulture);
    }
}
