namespace Game;

/// <summary>Tops up money and energy.</summary>
public sealed class QVPfUIOrderAppPageBankBank : QVPfUIOrderAppPageBase
{
    public QVPfUIWindowShop? _shop;
    public QVPfUIStoreADItemButton? _btnADItemFreeCash, _btnADItemFreeEnergy;
}
