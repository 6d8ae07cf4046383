using System.Numerics;
using Engine;

namespace Game;

/// <summary>A section of the store: locked, for sale or owned.</summary>
public sealed class QVPfUIOrderAppPageManageGrowthItem : Component
{
    public int SectionLevel { get; private set; }
    public Action<QVPfUIOrderAppPageManageGrowthItem>? OnButtonPurchaseSection { get; set; }

    public void SetItemType(int sectionLevel) => SectionLevel = sectionLevel;
    public void RefreshUI() { }
    public void ShowItem(bool bShow) { }
    public Vector3 GetCenterPosition() => Object.Rectangle?.Centre ?? Vector3.Zero;
}
