using System.Numerics;
using Engine;

namespace Game;

/// <summary>One kind of work, its speed and what the next level brings.</summary>
public sealed class QVPfUIManagingAppWorkSpeedItem : Component
{
    public DescriptorElement.QVWorkSpeedType WorkSpeedType { get; private set; }
    public Action<QVPfUIManagingAppWorkSpeedItem>? OnButtonUpgade { get; set; }

    public void SetItemType(DescriptorElement.QVWorkSpeedType type) => WorkSpeedType = type;
    public void RefreshUI() { }
    public void ShowItem(bool bShow) { }
    public Vector3 GetCenterPosition() => Object.Rectangle?.Centre ?? Vector3.Zero;
}
