using System.Numerics;
using Engine;

namespace Game;

/// <summary>A page of the phone. It may have pages of its own, of which one at a time shows.</summary>
public abstract class QVPfUIOrderAppPageBase : QVObjectPoolItemBase
{
    public QVTabMenuItemType _tabpageType, _defaultTabMenu;
    public SceneObject? _pivotShow, _pivotMove;
    /// <summary>Where it slides to when it goes.</summary>
    public Vector3 _hideLocalPos;
    public float _durationMove;
    public QVPfUIMyGameTabMenuHandler? _tabMainMenu;
    public QVPfUIOrderAppPageBase[] _tabPages = [];

    protected IQVUIManagingAppEffect? _evt_AppEffect;
    protected IQVUIManagingAppEvents? _evt_AppEvents;

    public QVTabMenuItemType TabPageType => _tabpageType;
    public QVPfUIMyGameTabMenuHandler? TabMainMenu => _tabMainMenu;

    /// <summary>The receiver is looked for on the object, for this page and all below it.</summary>
    public void SetEventReceiver(SceneObject? receiver)
    {
        (_evt_AppEffect, _evt_AppEvents) = (receiver?.Get<IQVUIManagingAppEffect>(), receiver?.Get<IQVUIManagingAppEvents>());
        foreach (var page in _tabPages) page.SetEventReceiver(receiver);
    }

    /// <summary>The page that shows now; none when there is no such tab.</summary>
    public QVPfUIOrderAppPageBase? SetActiveTabMenu(QVTabMenuItemType menu) => null;
    public void SetActiveTabMenu(QVTabMenuItemType mainMenu, QVTabMenuItemType subTabMenu) =>
        SetActiveTabMenu(mainMenu)?.SetActiveTabMenu(subTabMenu);
    public void RefreshPage(QVTabMenuItemType pageType) { }

    /// <summary>Once for each page, on the first frame of the one above it.</summary>
    public virtual void InitializeWith(QVTabMenuItemType tab) { }
    public virtual void OnShowPage() { }
    public virtual void OnHidePage() { }
    /// <summary>The phone goes down: popups close.</summary>
    public virtual void NotifyOnOrderAppClosing() { }
    public virtual void ShowPage(float durationMove) { }
    public virtual void HidePage(float durationMove) { }
    public virtual void Cleanup() { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => Cleanup();
}
