/*
 * Answers for tabs by type and changes them by index, each time looking the item up first. A tab
 * that is not found is skipped, or gives zero.
 */
using System.Numerics;

namespace Game;

public sealed partial class QVPfUITabMenuControl
{
    /// <summary>-1 for none.</summary>
    public int GetActiveMenuItemIndex() => _activeItemIndex;

    /// <summary>
    /// Zero can mean a missing tab as well as a real place at the origin.
    /// </summary>
    public Vector3 GetTabMenuItemPosition(QVTabMenuItemType type) => GetTabMenuItem(type)?.GetCenterPosition() ?? Vector3.Zero;
    public Vector2 GetTabMenuItemSize(QVTabMenuItemType type) => GetTabMenuItem(type)?.GetItemSize() ?? Vector2.Zero;

    public void LockTabMenuItem(int index, bool bLock) => GetTabMenuItem(index)?.LockItem(bLock);
    public void ShowTabMenuItemBadge(int index, bool bShow) => GetTabMenuItem(index)?.ShowBadge(bShow);
    public void ShowTabMenuItemUpgradeText(int index, bool bShow) => GetTabMenuItem(index)?.ShowUpgrdeText(bShow);
}
