/*
 * Draws one tab from three flags: active, locked and icon wanted. The setters store a flag and
 * call _Draw, which decides alone which of the state objects shows. The bar gives the tab its
 * index and click callback, and moves it through Place, either at once or as a tween that
 * OnDestroy stops.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>One tab of a bar.</summary>
public sealed partial class QVPfUITabMenuItem : Component
{
    public QVTabMenuItemType _tabMenuItemType;
    public SceneObject? _center, _parentNotActivated, _parentActivated, _parentLocked, _rootUpgradeText;
    public QVPfUISimpleButton? _button;
    public Image? _imageIcon;
    public QVLocalizeWithParam? _textItemNameParam;
    public Colour _textColorActive = Colour.White, _textColorNotActive = Colour.White;
    public QVPfUIBadge? _badge;

    bool _isActiveItem, _isLocked, _showIcon = true;

    public QVTabMenuItemType TabMenuItemType => _tabMenuItemType;
    public int ItemIndex { get; set; }
    public Action<QVPfUITabMenuItem>? OnTabMenuButtonClicked { get; set; }

    protected override void OnCreate()
    {
        // The callback is looked up at the click, so the bar may set it before or after this runs.
        _button?.OnButtonClicked = _ => OnTabMenuButtonClicked?.Invoke(this);
        // The bar places it by its upper left corner.
        if (Object.Rectangle is { } area) (area.AnchorLow, area.AnchorHigh, area.Pivot) = (Look.TopLeft, Look.TopLeft, Look.TopLeft);
        _Draw();
        ShowBadge(false);
        ShowUpgrdeText(false);
    }

    /// <summary>
    /// A running tween writes to this tab's rectangle and must not outlive it.
    /// </summary>
    protected override void OnDestroy() => Tweens.StopOf(Object);

    public void ShowItemName(bool bShow) => _textItemNameParam?.ShowText(bShow);

    public void ShowItemIcon(bool bShow)
    {
        _showIcon = bShow;
        _Draw();
    }

    public void SetItemIcon(Sprite? sprite)
    {
        // A missing sprite switches the image off in _Draw, so the state is redrawn after each
        // change of sprite.
        _imageIcon?.Sprite = sprite;
        _Draw();
    }

    public void SetItemNameLocalizeKey(string key) => _textItemNameParam?.SetParamString(new QVLocalizeWithParam.QVParamValue(key, NeedTranslate: true));

    public void SetActiveMenuItem(bool active)
    {
        if (_isActiveItem == active) return;
        _isActiveItem = active;
        _Draw();
    }

    public void LockItem(bool bLock)
    {
        if (_isLocked == bLock) return;
        _isLocked = bLock;
        _Draw();
    }

    void _Draw()
    {
        // A lock wins over being active. The active flag is kept meanwhile, so a tab that was
        // active when locked looks active again once unlocked.
        bool isActive = _isActiveItem && !_isLocked;
        _imageIcon?.Enabled = _showIcon && !_isLocked && _imageIcon.Sprite is not null;
        _parentLocked?.SetActive(_isLocked);
        _parentActivated?.SetActive(isActive);
        // At most one of the three parents is on: locked, active, or neither of these.
        _parentNotActivated?.SetActive(!isActive && !_isLocked);
        _textItemNameParam?.SetTextColor(isActive ? _textColorActive : _textColorNotActive);
    }

    public bool IsLocked() => _isLocked;
    public void ShowBadge(bool bShow) => _badge?.ShowBadge(bShow);
    public void SetBadgeCount(int count) => _badge?.SetBadgeCount(count);
    public void ShowUpgrdeText(bool bShow) => _rootUpgradeText?.SetActive(bShow);

    /// <summary>Puts its upper left corner there.</summary>
    internal void Place(Vector2 corner, Vector2 size, float seconds)
    {
        // An earlier move would go on writing its own values over the new ones, even when the new
        // place is set at once.
        Tweens.StopOf(Object);
        var area = Object.Rectangle!;
        if (seconds <= 0)
        {
            (area.Offset, area.SizeDelta) = (corner, size);
            return;
        }
        // The move starts from where the tab is now, so one that is cut short goes on without a
        // jump. Halfway from a width of 100 to 120 it is 110 wide.
        var (from, before) = (area.Offset, area.SizeDelta);
        Tweens.Value(Object, 0, 1, seconds, part => (area.Offset, area.SizeDelta) = (Vector2.Lerp(from, corner, part), Vector2.Lerp(before, size, part)));
    }

    public SceneObject GetCenterPoint() => _center ?? Object;
    public Vector3 GetCenterPosition() => GetCenterPoint().Rectangle?.Centre ?? Vector3.Zero;
}
