/*
 * Carries clicks from the tab control to the page that set OnTabMenuButtonClicked, and the page's
 * choice back to the control. The callback is looked up at each click, so a page may set it late.
 */
using Engine;

namespace Game;

/// <summary>The tabs of a page of the phone.</summary>
public sealed partial class QVPfUIMyGameTabMenuHandler : Component
{
    public QVPfUITabMenuControl? _tabMenu;

    public Action<QVPfUITabMenuItem>? OnTabMenuButtonClicked { get; set; }

    protected override void OnCreate() => _tabMenu?.OnTabMenuClicked = item => OnTabMenuButtonClicked?.Invoke(item);

    public void SetActiveTabMenuItem(QVTabMenuItemType type, bool withChangeEffect) => _tabMenu?.SetActiveMenuItem(type, withChangeEffect);
    public QVPfUITabMenuItem? GetTabMenuItemOf(QVTabMenuItemType type) => _tabMenu?.GetTabMenuItem(type);
}
