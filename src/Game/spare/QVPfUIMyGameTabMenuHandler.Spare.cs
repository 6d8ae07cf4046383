/*
 * Passes questions and locks on to the tab menu. Without a menu, the answers are -1, null or zero
 * and a lock does nothing, so a caller that needs a real tab must check for these.
 */
using System.Numerics;

namespace Game;

public sealed partial class QVPfUIMyGameTabMenuHandler
{
    public int GetActiveTabMenuItemIndex() => _tabMenu?.GetActiveMenuItemIndex() ?? -1;
    public QVPfUITabMenuItem? GetTabMenuItemAt(int index) => _tabMenu?.GetTabMenuItem(index);
    public Vector3 GetTabMenuItemPosition(QVTabMenuItemType type) => _tabMenu?.GetTabMenuItemPosition(type) ?? Vector3.Zero;
    public Vector2 GetTabMenuItemSize(QVTabMenuItemType type) => _tabMenu?.GetTabMenuItemSize(type) ?? Vector2.Zero;
    public void LockTabMenuItem(QVTabMenuItemType type, bool bLock) => _tabMenu?.LockTabMenuItem(type, bLock);
}
