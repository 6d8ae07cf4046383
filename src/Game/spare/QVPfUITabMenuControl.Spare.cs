using System.Numerics;

namespace Game;

public sealed partial class QVPfUITabMenuControl
{
    /// <summary>-1 for none.</summary>
    public int GetActiveMenuItemIndex() => _activeItemIndex;

    public Vector3 GetTabMenuItemPosition(QVTabMenuItemType type) => GetTabMenuItem(type)?.GetCenterPosition() ?? Vector3.Zero;
    public Vector2 GetTabMenuItemSize(QVTabMenuItemType type) => GetTabMenuItem(type)?.GetItemSize() ?? Vector2.Zero;
}
