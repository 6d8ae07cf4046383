using System.Numerics;
using Engine;

namespace Game;

/// <summary>A trade: how many work in it, and how well.</summary>
public sealed class QVPfUIOrderAppPageStaffStaffItem : Component
{
    public QVStaffType.QVKind StaffRole { get; private set; }
    public Action<QVPfUIOrderAppPageStaffStaffItem>? OnButtonStaffRole { get; set; }

    public void SetItemType(QVStaffType.QVKind kind) => StaffRole = kind;
    public void RefreshUI() { }
    public void ShowItem(bool bShow) { }
    public Vector3 GetCenterPosition() => Object.Rectangle?.Centre ?? Vector3.Zero;
}
