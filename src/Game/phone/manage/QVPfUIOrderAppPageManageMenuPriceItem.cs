using System.Numerics;
using Engine;

namespace Game;

/// <summary>The price of a dish. Above the usual price each step costs energy, once.</summary>
public sealed class QVPfUIOrderAppPageManageMenuPriceItem : Component
{
    public QVMenuType.QVType MenuType { get; private set; }
    public float CurrentPrice { get; private set; }
    public int CurrentEnergyPrice { get; private set; }
    public Action<QVPfUIOrderAppPageManageMenuPriceItem>? OnButtonConfirmMenuPrice { get; set; }

    public void SetItemType(QVMenuType.QVType menu) => (MenuType, CurrentPrice, CurrentEnergyPrice) = (menu, 0, 0);
    public void RefreshUI() { }
    public void ResetForConfirmButton() { }
    public void ShowItem(bool bShow) { }
    public Vector3 GetCenterPosition() => Object.Rectangle?.Centre ?? Vector3.Zero;
}
