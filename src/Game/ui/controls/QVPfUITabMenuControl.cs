using System.Numerics;
using Engine;

namespace Game;

/// <summary>A bar of tabs, one of which is active and a little larger.</summary>
public sealed class QVPfUITabMenuControl : Component
{
    public enum QVLayoutStyle { Horizontal = 0, Vertical = 1 }

    public QVPfUITabMenuItem[] _menuItems = [];
    public QVLayoutStyle _layoutStyle;
    public bool _fixedSize, _showMenuItemName = true, _showMenuItemIcon = true;
    public float _fixedLength = 128, _gap, _leftSpace, _rightSpace, _topSpace, _bottomSpace, _itemTransitionDuration = 0.2f;
    public Vector2 _activeItemSizeMultiplier = new(1.2f, 1);

    /// <summary>The player chose a tab that is not locked.</summary>
    public Action<QVPfUITabMenuItem>? OnTabMenuClicked { get; set; }

    public void SetActiveMenuItem(int index, bool withChangeEffect) { }
    public void SetActiveMenuItem(QVTabMenuItemType type, bool withChangeEffect) { }
    /// <summary>-1 for none.</summary>
    public int GetActiveMenuItemIndex() => -1;

    public QVPfUITabMenuItem? GetTabMenuItem(int index) => null;
    public QVPfUITabMenuItem? GetTabMenuItem(QVTabMenuItemType type) => null;
    public Vector3 GetTabMenuItemPosition(QVTabMenuItemType type) => GetTabMenuItem(type)?.GetCenterPosition() ?? Vector3.Zero;
    public Vector2 GetTabMenuItemSize(QVTabMenuItemType type) => GetTabMenuItem(type)?.GetItemSize() ?? Vector2.Zero;

    public void LockTabMenuItem(QVTabMenuItemType type, bool bLock) => GetTabMenuItem(type)?.LockItem(bLock);
    public void ShowTabMenuItemBadge(QVTabMenuItemType type, bool bShow) => GetTabMenuItem(type)?.ShowBadge(bShow);
    public void ShowTabMenuItemUpgradeText(QVTabMenuItemType type, bool bShow) => GetTabMenuItem(type)?.ShowUpgrdeText(bShow);
}
