using System.Numerics;
using Engine;

namespace Game;

/// <summary>The tabs of a page of the phone.</summary>
public sealed class QVPfUIMyGameTabMenuHandler : Component
{
    public QVPfUITabMenuControl? _tabMenu;

    public Action<QVPfUITabMenuItem>? OnTabMenuButtonClicked { get; set; }

    protected override void OnCreate() => _tabMenu?.OnTabMenuClicked = item => OnTabMenuButtonClicked?.Invoke(item);

    public void SetActiveTabMenuItem(QVTabMenuItemType type, bool withChangeEffect) => _tabMenu?.SetActiveMenuItem(type, withChangeEffect);
    public int GetActiveTabMenuItemIndex() => _tabMenu?.GetActiveMenuItemIndex() ?? -1;
    public QVPfUITabMenuItem? GetTabMenuItemOf(QVTabMenuItemType type) => _tabMenu?.GetTabMenuItem(type);
    public QVPfUITabMenuItem? GetTabMenuItemAt(int index) => _tabMenu?.GetTabMenuItem(index);
    public Vector3 GetTabMenuItemPosition(QVTabMenuItemType type) => _tabMenu?.GetTabMenuItemPosition(type) ?? Vector3.Zero;
    public Vector2 GetTabMenuItemSize(QVTabMenuItemType type) => _tabMenu?.GetTabMenuItemSize(type) ?? Vector2.Zero;
    public void LockTabMenuItem(QVTabMenuItemType type, bool bLock) => _tabMenu?.LockTabMenuItem(type, bLock);
}
