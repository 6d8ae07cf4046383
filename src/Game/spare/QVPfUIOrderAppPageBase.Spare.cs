namespace Game;

public abstract partial class QVPfUIOrderAppPageBase
{
    public QVTabMenuItemType TabPageType => _tabpageType;
    public QVPfUIMyGameTabMenuHandler? TabMainMenu => _tabMainMenu;

    /// <summary>Draws anew what bears this tab: the page itself, or one in it.</summary>
    public void RefreshPage(QVTabMenuItemType pageType)
    {
        foreach (var page in _tabPages.Prepend(this))
            if (page._tabpageType == pageType) page._Redraw();
    }
}
