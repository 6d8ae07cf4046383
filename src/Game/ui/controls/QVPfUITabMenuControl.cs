/*
 * Keeps one tab of a row or column active and shares the room among all of them. _VerifyAwake
 * numbers the tabs, hooks their clicks and indexes them by type, before the first lookup if need
 * be. A click on an unlocked tab goes through SetActiveMenuItem, which moves the active state and
 * calls _Layout, and then to the owner; a locked tab only brings up a bubble. The active index is
 * -1 until a tab is chosen.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A bar of tabs, one of which is active and a little larger.</summary>
public sealed partial class QVPfUITabMenuControl : Component
{
    public enum QVLayoutStyle { Horizontal = 0, Vertical = 1 }

    const float BubbleHeight = 64;

    public QVPfUITabMenuItem[] _menuItems = [];
    public QVLayoutStyle _layoutStyle;
    public bool _fixedSize, _showMenuItemName = true, _showMenuItemIcon = true;
    public float _fixedLength = 128, _gap, _leftSpace, _rightSpace, _topSpace, _bottomSpace, _itemTransitionDuration = 0.2f;
    public Vector2 _activeItemSizeMultiplier = new(1.2f, 1);

    readonly Dictionary<QVTabMenuItemType, QVPfUITabMenuItem> _menuItemsCache = [];
    QVPfUIEffectChatDialog? _dlgChatCommingSoon;
    int _activeItemIndex = -1;

    /// <summary>The player chose a tab that is not locked.</summary>
    public Action<QVPfUITabMenuItem>? OnTabMenuClicked { get; set; }

    protected override void OnCreate() => _VerifyAwake();

    /// <summary>Owners may ask before the bar is created.</summary>
    void _VerifyAwake()
    {
        // The filled cache doubles as the mark that the set-up is done, so the tabs are hooked up
        // once.
        if (_menuItemsCache.Count > 0) return;
        for (int i = 0; i < _menuItems.Length; i++)
        {
            var tab = _menuItems[i];
            tab.ShowItemName(_showMenuItemName);
            tab.ShowItemIcon(_showMenuItemIcon);
            (tab.ItemIndex, tab.OnTabMenuButtonClicked) = (i, _OnTabMenuButtonClicked);
            // Add throws on a key it already has, so no two tabs of a bar may share a type.
            _menuItemsCache.Add(tab.TabMenuItemType, tab);
        }
    }

    protected override void OnFirstFrame()
    {
        foreach (var tab in _menuItems)
        {
            tab.SetItemIcon(Managers.Instance?.Sprites.IconOfOrderApp(tab.TabMenuItemType));
            tab.SetItemNameLocalizeKey(QVLocaleHandler.KeyOfMenuItemType(tab.TabMenuItemType));
        }
        _Layout(withEffect: false);
    }

    protected override void OnRectangleResized() => _Layout(withEffect: false);

    public void SetActiveMenuItem(int index, bool withChangeEffect)
    {
        _VerifyAwake();
        // An unknown index or type, which comes as -1, leaves the present tab active. Locks are
        // not looked at here but in the click handler, so owners can activate a locked tab.
        if (index == _activeItemIndex || GetTabMenuItem(index) is not { } next) return;
        GetTabMenuItem(_activeItemIndex)?.SetActiveMenuItem(false);
        _activeItemIndex = index;
        next.SetActiveMenuItem(true);
        _Layout(withChangeEffect);
    }

    public void SetActiveMenuItem(QVTabMenuItemType type, bool withChangeEffect) => SetActiveMenuItem(GetTabMenuItem(type)?.ItemIndex ?? -1, withChangeEffect);

    public QVPfUITabMenuItem? GetTabMenuItem(int index) => index >= 0 && index < _menuItems.Length ? _menuItems[index] : null;

    public QVPfUITabMenuItem? GetTabMenuItem(QVTabMenuItemType type)
    {
        _VerifyAwake();
        return _menuItemsCache.GetValueOrDefault(type);
    }

    public void LockTabMenuItem(QVTabMenuItemType type, bool bLock) => GetTabMenuItem(type)?.LockItem(bLock);
    public void ShowTabMenuItemBadge(QVTabMenuItemType type, bool bShow) => GetTabMenuItem(type)?.ShowBadge(bShow);
    public void ShowTabMenuItemUpgradeText(QVTabMenuItemType type, bool bShow) => GetTabMenuItem(type)?.ShowUpgrdeText(bShow);

    void _Layout(bool withEffect)
    {
        int count = _menuItems.Length;
        // A single tab is not placed at all and keeps the rectangle it has.
        if (count < 2 || Object.Rectangle is not { } own) return;
        bool isColumn = _layoutStyle == QVLayoutStyle.Vertical;
        var room = own.Size - new Vector2(_leftSpace + _rightSpace, _topSpace + _bottomSpace);
        var growth = _activeItemIndex >= 0 ? _activeItemSizeMultiplier : Vector2.One;
        float length = isColumn ? room.Y : room.X, growthAlong = isColumn ? growth.Y : growth.X;
        // The active tab counts as growthAlong shares. With 5 tabs, a length of 560, gaps of 10
        // and a growth of 1.2, a share is (560 - 40) / 5.2 = 100; four tabs of 100, one of 120 and
        // the gaps make 560 again. A fixed length skips this, and the tabs may then fall short of
        // the room or exceed it.
        float share = _fixedSize ? _fixedLength : (length - _gap * (count - 1)) / (count - 1 + growthAlong);
        var normal = isColumn ? new Vector2(room.X, share) : new Vector2(share, room.Y);
        var corner = new Vector2(_leftSpace, _topSpace);
        for (int i = 0; i < count; i++)
        {
            bool isActive = i == _activeItemIndex;
            var size = isActive ? normal * growth : normal;
            // In a row the active tab is also raised, by what it gains in width and not in height:
            // a tab 100 wide that grows by 1.2 rises by 20.
            var lift = isActive && !isColumn ? new Vector2(0, normal.X * (growth.X - 1)) : default;
            _menuItems[i].Place(corner + lift, size, withEffect ? _itemTransitionDuration : 0);
            // The step uses the tab's own size, so those after the active one move on by its
            // larger length.
            corner += isColumn ? new Vector2(0, -(size.Y + _gap)) : new Vector2(size.X + _gap, 0);
        }
    }

    void _OnTabMenuButtonClicked(QVPfUITabMenuItem tab)
    {
        if (tab.IsLocked())
        {
            _ShowComingSoon(tab);
            return;
        }
        // The bar changes first, so the owner's handler already finds the new tab active. A click
        // on the active tab changes nothing here, yet the owner is still told.
        SetActiveMenuItem(tab.ItemIndex, withChangeEffect: true);
        OnTabMenuClicked?.Invoke(tab);
    }

    void _ShowComingSoon(QVPfUITabMenuItem tab)
    {
        // Repeated clicks on locked tabs replace the bubble instead of piling them up.
        if (_dlgChatCommingSoon.IsAlive()) _dlgChatCommingSoon.DestroySelf();
        _dlgChatCommingSoon = Pool.PopupObject<QVPfUIEffectChatDialog>(QVObjectPoolItemType.QVPfUIEffectChatDialog, null);
        if (_dlgChatCommingSoon is not { } bubble) return;
        bubble.Message = QVLocaleHandler.Instance.GetLocalizedString("TextCOMINGSOON");
        bubble.SetPositionInCanvas(tab.GetCenterPosition() + new Vector3(0, BubbleHeight, 0));
        bubble.StartEffect(0, () => _dlgChatCommingSoon = null);
    }
}
