using Engine;

namespace Game;

/// <summary>The gifts of the bank, each on a card.</summary>
public sealed partial class QVPfUIWindowShop : Component
{
    public QVPfUIWindowShopButtonRV? _btnMoney, _btnEnergy;

    public Action<QVPfUIWindowShopButtonRV>? OnShopItemButtonCliced { get; set; }

    protected override void OnCreate() =>
        _btnMoney!.OnButtonClicked = _btnEnergy!.OnButtonClicked = row => OnShopItemButtonCliced?.Invoke(row);
}
