using System.Globalization;
using Engine;

namespace Game;

/// <summary>A gift for a postcard, or the time until there is another one.</summary>
public sealed class QVPfUIWindowShopButtonRV : Component
{
    public QVShopItemType.QVType _shopItemType;
    public QVPfUISimpleButton? _button;
    public SceneObject? _rootAD, _rootRemainedTime;
    public Label? _textAmount, _textRemainedTime;

    public Action<QVPfUIWindowShopButtonRV>? OnButtonClicked { get; set; }

    protected override void OnCreate()
    {
        _button!.OnButtonClicked = _ => OnButtonClicked?.Invoke(this);
        float amount = _shopItemType == QVShopItemType.QVType.MoneyPackRV ? Define.RV_FreeCashInBank : Define.RV_FreeEnergyInBank;
        _textAmount!.Text = amount.ToString("+#,###", CultureInfo.InvariantCulture);
    }

    public void ShowWaiting(bool isWaiting, string remainedTime)
    {
        _rootAD!.SetActive(!isWaiting);
        _rootRemainedTime!.SetActive(isWaiting);
        _textRemainedTime!.Text = remainedTime;
    }
}
