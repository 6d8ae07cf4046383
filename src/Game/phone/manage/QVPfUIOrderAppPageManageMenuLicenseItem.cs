using System.Numerics;
using Engine;

namespace Game;

/// <summary>A recipe: locked, for sale or owned.</summary>
public sealed class QVPfUIOrderAppPageManageMenuLicenseItem : Component
{
    public QVMenuType.QVType MenuType { get; private set; }
    public Action<QVPfUIOrderAppPageManageMenuLicenseItem>? OnButtonAcquireMenuLicense { get; set; }

    public void SetItemType(QVMenuType.QVType type) => MenuType = type;
    public void RefreshUI() { }
    public void ShowItem(bool bShow) { }
    public Vector3 GetCenterPosition() => Object.Rectangle?.Centre ?? Vector3.Zero;
}
