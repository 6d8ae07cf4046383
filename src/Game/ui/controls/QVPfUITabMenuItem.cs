using System.Numerics;
using Engine;

namespace Game;

/// <summary>One tab of a bar.</summary>
public sealed class QVPfUITabMenuItem : Component
{
    public QVTabMenuItemType _tabMenuItemType;
    public SceneObject? _pivot, _center, _parentNotActivated, _parentActivated, _parentLocked, _rootUpgradeText;
    public QVPfUISimpleButton? _button;
    public Image? _imageIcon;
    public QVLocalizeWithParam? _textItemNameParam;
    public Colour _textColorActive = Colour.White, _textColorNotActive = Colour.White;
    public QVPfUIBadge? _badge;

    public QVTabMenuItemType TabMenuItemType => _tabMenuItemType;
    public int ItemIndex { get; set; }
    public Action<QVPfUITabMenuItem>? OnTabMenuButtonClicked { get; set; }

    public void ShowItemName(bool bShow) { }
    public void ShowItemIcon(bool bShow) { }
    public void SetItemIcon(Sprite? sprite) { }
    public void SetItemNameLocalizeKey(string key) { }
    public void SetActiveMenuItem(bool active) { }
    public void LockItem(bool bLock) { }
    public bool IsLocked() => false;
    public void ShowBadge(bool bShow) { }
    public void SetBadgeCount(int count) { }
    public void ShowUpgrdeText(bool bShow) { }
    public void ShowMenuItem(bool bShow) => Object.SetActive(bShow);

    public SceneObject GetCenterPoint() => _center ?? Object;
    public Vector3 GetCenterPosition() => GetCenterPoint().Rectangle?.Centre ?? Vector3.Zero;
    public Vector2 GetItemSize() => _button?.GetButtonSize() ?? Vector2.Zero;
}
