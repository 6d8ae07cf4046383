using System.Numerics;
using Engine;

namespace Game;

/// <summary>A page of the phone. It may have pages of its own, of which one at a time shows.</summary>
public abstract partial class QVPfUIOrderAppPageBase : QVObjectPoolItemBase
{
    public QVTabMenuItemType _tabpageType;
    /// <summary>The first is on while the page shows, the second slides.</summary>
    public SceneObject? _pivotShow, _pivotMove;
    /// <summary>It comes from the one side and goes to the other.</summary>
    public Vector3 _hideLocalPos = new(1920, 0, 0);
    public float _durationMove = 0.3f;
    public QVPfUIMyGameTabMenuHandler? _tabMainMenu;
    public QVPfUIOrderAppPageBase[] _tabPages = [];

    protected IQVUIManagingAppEffect? _evt_AppEffect;
    protected IQVUIManagingAppEvents? _evt_AppEvents;

    readonly PointingHand _hand = new();
    QVPfUIOrderAppPageBase? _currentTabPage;
    Vector2? _shownOffset;
    // 0 is its place, 1 where it goes to, -1 where it comes from.
    float _aside;
    bool _isLeaving;

    /// <summary>The receiver is looked for on the object, for this page and all below it.</summary>
    public void SetEventReceiver(SceneObject? receiver)
    {
        (_evt_AppEffect, _evt_AppEvents) = (receiver?.Get<IQVUIManagingAppEffect>(), receiver?.Get<IQVUIManagingAppEvents>());
        foreach (var page in _tabPages) page.SetEventReceiver(receiver);
    }

    protected override void OnCreate() => _tabMainMenu?.OnTabMenuButtonClicked = tab => _InvokeTabMenu(tab.TabMenuItemType, _durationMove);

    // The wanted page was chosen before this, or there is none.
    protected override void OnFirstFrame()
    {
        if (_currentTabPage is null && _tabPages.Length > 0) _InvokeTabMenu(_tabPages[0]._tabpageType, 0);
    }

    protected override void OnEnable() => _PointAtTab();
    protected override void OnDisable() => _hand.PointAt(null);

    /// <summary>The page that shows now; none when there is no such tab.</summary>
    public QVPfUIOrderAppPageBase? SetActiveTabMenu(QVTabMenuItemType menu) => _InvokeTabMenu(menu, _durationMove);
    public void SetActiveTabMenu(QVTabMenuItemType mainMenu, QVTabMenuItemType subTabMenu) =>
        SetActiveTabMenu(mainMenu)?.SetActiveTabMenu(subTabMenu);

    QVPfUIOrderAppPageBase? _InvokeTabMenu(QVTabMenuItemType tab, float duration)
    {
        if (Array.Find(_tabPages, page => page._tabpageType == tab) is not { } next) return null;
        if (next == _currentTabPage) return next;
        // Nobody sees it, or this page is on its way itself: two slides at once would fly.
        if (!_pivotShow!.IsActive || _aside != 0) duration = 0;
        if (duration > 0) Audio.PlaySfxPageTurned();
        _tabMainMenu?.SetActiveTabMenuItem(tab, withChangeEffect: duration > 0);
        _currentTabPage?.HidePage(duration);
        _currentTabPage = next;
        next.ShowPage(duration);
        _PointAtTab();
        return next;
    }

    public void ShowPage(float durationMove)
    {
        // One that is still leaving turns round where it is.
        if (_pivotShow!.IsSwitchedOn && !_isLeaving) return;
        if (!_isLeaving) _aside = -1;
        _isLeaving = false;
        _pivotShow.SetActive(true);
        OnShowPage();
        _SlideTo(0, durationMove, Ease.OutQuad);
    }

    public void HidePage(float durationMove)
    {
        if (!_pivotShow!.IsSwitchedOn || _isLeaving) return;
        _isLeaving = true;
        OnHidePage();
        _SlideTo(1, durationMove, Ease.OutQuad, _PutAway);
    }

    void _PutAway()
    {
        _isLeaving = false;
        _pivotShow!.SetActive(false);
    }

    /// <summary>Leaves only what was looked at last.</summary>
    protected void _PutPagesAway()
    {
        foreach (var page in _tabPages)
        {
            page._PutPagesAway();
            if (page != _currentTabPage) page._pivotShow!.SetActive(false);
        }
    }

    protected void _SlideTo(float aside, float seconds, Ease ease, Action? then = null)
    {
        Tweens.StopOf(_pivotMove!);
        if (seconds > 0)
        {
            _PutAside(_aside);
            var slide = Tweens.Value(_pivotMove, _aside, aside, seconds, _PutAside).With(ease);
            if (then is not null) slide.Then(then);
            return;
        }
        _PutAside(aside);
        then?.Invoke();
    }

    protected virtual void _PutAside(float aside)
    {
        _aside = aside;
        var area = _pivotMove!.Rectangle!;
        _shownOffset ??= area.Offset;
        area.Offset = _shownOffset.Value + new Vector2(_hideLocalPos.X, _hideLocalPos.Y) * aside;
    }

    /// <summary>Reports itself and what shows in it.</summary>
    public virtual void OnShowPage()
    {
        _evt_AppEvents?.OnApp_OnPageShow(_tabpageType);
        _currentTabPage?.OnShowPage();
    }

    public virtual void OnHidePage() => _evt_AppEvents?.OnApp_OnPageHide(_tabpageType);

    /// <summary>The phone goes down: popups close.</summary>
    public virtual void NotifyOnOrderAppClosing()
    {
        foreach (var page in _tabPages) page.NotifyOnOrderAppClosing();
    }

    /// <summary>Points to what the current goal wants, on this page and in what shows in it.</summary>
    protected void RefreshHints()
    {
        _PointAtTab();
        _OnHintsChanged();
        _currentTabPage?.RefreshHints();
    }

    /// <summary>Writes the cards anew that show: while the player looks, money comes in, levels open things and people leave.</summary>
    protected void KeepUpToDate()
    {
        _Redraw();
        _currentTabPage?.KeepUpToDate();
    }

    protected virtual void _Redraw() { }

    /// <summary>Its cards have hands too.</summary>
    protected virtual void _OnHintsChanged() { }

    /// <summary>The tab behind which the current goal is done.</summary>
    protected virtual QVTabMenuItemType _TutorialArrow_GetTabToShow() => QVTabMenuItemType.None;

    /// <summary>Turns to where the hands point. False when there is no need of the phone.</summary>
    protected bool _FollowHands()
    {
        if (_tabMainMenu is null || _TutorialArrow_GetTabToShow() is not (not QVTabMenuItemType.None and var tab)) return false;
        SetActiveTabMenu(tab)?._FollowHands();
        return true;
    }

    protected void _PointAtTab()
    {
        var tab = _tabMainMenu is null ? QVTabMenuItemType.None : _TutorialArrow_GetTabToShow();
        _hand.PointAt(tab == _currentTabPage?._tabpageType ? null : _tabMainMenu?.GetTabMenuItemOf(tab)?.GetCenterPoint());
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
