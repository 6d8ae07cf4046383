/*
 * Drives one order slip. SetOrderedMenuType clears the slip, takes a row from the pool for each
 * dish and ends in RefreshMenuCompleteStatus. That method asks CityRecord which dishes are ready,
 * ticks the rows and, from the combined answer in HasAllMenu, sets the look of the slip and
 * whether its button can be pressed. It has to be called again when the stations' stock changes,
 * since nothing here watches it. CleanupObjectPool takes off handlers, rows and running tweens
 * before the slip is used for another order.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The ticket of one order.</summary>
public sealed partial class QVPfUIMenuServeTableAppItem : QVObjectPoolItemBase
{
    const float ClickableDuration = 0.25f, PaleSize = 0.93f;

    public SceneObject? _pivot, _posCenter, _parentItems;
    public Image? _imgFrame;
    public Fade? _fade, _fadeServe;
    public Label? _textOrderID;
    public QVPfUISimpleButton? _btnServe;

    readonly Dictionary<QVMenuType.QVType, int> _orderedMenus = [];
    readonly List<QVPfUIMenuServeTableAppItemOneMenu> _allOrderedMenus = [];

    public ulong OrderID { get; private set; }
    /// <summary>The stations hold every dish that is on it, and nobody else gets them.</summary>
    public bool HasAllMenu { get; private set; }
    public Action<QVPfUIMenuServeTableAppItem>? OnButtonServeMenu { get; set; }
    public Action<QVPfUIMenuServeTableAppItem>? OnButtonServeMenuDisabled { get; set; }

    protected override void OnCreate()
    {
        // The handlers are read at the moment of the click, so they can be set after creation, and
        // once CleanupObjectPool has set them to null a click does nothing.
        _btnServe?.OnButtonClicked = _ => OnButtonServeMenu?.Invoke(this);
        _btnServe?.OnButtonClickedOnDisable = _ => OnButtonServeMenuDisabled?.Invoke(this);
    }

    /// <summary>How many of each dish.</summary>
    public void SetOrderedMenuType(ulong orderID, Dictionary<QVMenuType.QVType, int> menus)
    {
        _Clear();
        OrderID = orderID;
        _textOrderID?.Text = string.Create(CultureInfo.InvariantCulture,
            $"{QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.TextOrderNumber)} #{orderID}");
        foreach (var (menu, count) in menus)
        {
            // A dish with a count of zero or less gets neither an entry nor a row, so it cannot
            // hold back HasAllMenu.
            if (menu == QVMenuType.QVType.None || count <= 0) continue;
            _orderedMenus[menu] = count;
            if (Pool.PopupObject<QVPfUIMenuServeTableAppItemOneMenu>(QVObjectPoolItemType.QVPfUIMenuServeTableAppItemOneMenu,
                _parentItems) is not { } row) continue;
            row.SetMenuInfo(menu, count);
            _allOrderedMenus.Add(row);
        }
        RefreshMenuCompleteStatus();
    }

    /// <summary>
    /// Hands out the live dictionary, not a copy: _Clear empties it under whoever still holds it.
    /// </summary>
    public Dictionary<QVMenuType.QVType, int> GetOrderedMenu() => _orderedMenus;

    public void EnableButton(bool enable) => _btnServe?.SetEnabled(enable);

    /// <summary>Bright, or pale and a little smaller.</summary>
    public void SetVisibleClickable(bool clickable, bool withEffect)
    {
        _fade?.Cover = clickable ? 1 : 0.8f;
        _fadeServe?.Cover = clickable ? 1 : 0.35f;
        _imgFrame?.Colour = clickable ? Look.Gold : Colour.Of(Look.Paper.Edge);
        if (_pivot is not { } pivot) return;
        // A scale still running from an earlier call would go on overwriting the size set below.
        Tweens.StopOf(pivot);
        float size = clickable ? 1 : PaleSize;
        if (withEffect) pivot.ScaleTo(size, ClickableDuration);
        else pivot.LocalScale = new Vector3(size);
    }

    public void ShowItem(bool bShow) => _pivot?.SetActive(bShow);

    /// <summary>Ticks what the stations hold for this order now, and shows what the rest lacks.</summary>
    public void RefreshMenuCompleteStatus(bool withEffect = false)
    {
        // Starts as true only if there are rows, so an empty slip keeps its button disabled; after
        // that a single row that is not ready makes it false.
        HasAllMenu = _allOrderedMenus.Count > 0;
        var lacking = CityRecord.Needs_ListLacking();
        foreach (var row in _allOrderedMenus)
        {
            bool isReady = CityRecord.CustomerWaitingMenu.IsReady(OrderID, row.MenuType);
            row.SetCheck(isReady, lacking.Find(one => one.OrderID == OrderID && one.Menu == row.MenuType).Goods, withEffect);
            HasAllMenu &= isReady;
        }
        SetVisibleClickable(HasAllMenu, withEffect);
        EnableButton(HasAllMenu);
    }

    public SceneObject GetCenterPoint() => _posCenter ?? Object;

    /// <summary>Glides to its place on the rail, or is simply there.</summary>
    public Tween? MoveTo(Vector2 place, float duration)
    {
        Tweens.StopOf(Object);
        // The start is fixed here, before the tween runs: on the way from x -174 to x 174, a part
        // of 0.5 lies at 0.
        var (area, from) = (Object.Rectangle!, Object.Rectangle!.Offset);
        if (duration > 0) return Tweens.Value(Object, 0, 1, duration, part => area.Offset = Vector2.Lerp(from, place, part));
        area.Offset = place;
        return null;
    }

    void _Clear()
    {
        foreach (var row in _allOrderedMenus)
            if (row.IsAlive()) row.DestroySelf();
        _allOrderedMenus.Clear();
        _orderedMenus.Clear();
        OrderID = 0;
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        // Ends a glide of MoveTo, which runs on Object; a scale tween runs on the pivot and is
        // ended by SetVisibleClickable below.
        Tweens.StopOf(Object);
        (OnButtonServeMenu, OnButtonServeMenuDisabled) = (null, null);
        _Clear();
        SetVisibleClickable(true, false);
    }
}
