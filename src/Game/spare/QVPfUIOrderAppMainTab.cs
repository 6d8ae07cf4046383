/*
 * Relays clicks from a tab menu to its owner and passes the owner's requests back to that menu.
 * Without a menu, requests do nothing and positions and sizes are zero.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The tabs of the phone itself, for a page that only switches them.</summary>
public sealed class QVPfUIOrderAppMainTab : Component
{
    public QVPfUITabMenuControl? _tabMenu;

    public Action<QVPfUITabMenuItem>? OnTabMenuButtonClicked { get; set; }

    /// <summary>
    /// The owner's handler is looked up at each click, so it can be set or replaced after creation.
    /// </summary>
    protected override void OnCreate() => _tabMenu?.OnTabMenuClicked = item => OnTabMenuButtonClicked?.Invoke(item);

    public void SetActiveTabMenuItem(QVTabMenuItemType type, bool withChangeEffect) => _tabMenu?.SetActiveMenuItem(type, withChangeEffect);
    public Vector3 GetTabMenuItemPosition(QVTabMenuItemType type) => _tabMenu?.GetTabMenuItemPosition(type) ?? Vector3.Zero;
    public Vector2 GetTabMenuItemSize(QVTabMenuItemType type) => _tabMenu?.GetTabMenuItemSize(type) ?? Vector2.Zero;
    public void LockTabMenuItem(QVTabMenuItemType type, bool bLock) => _tabMenu?.LockTabMenuItem(type, bLock);
}
