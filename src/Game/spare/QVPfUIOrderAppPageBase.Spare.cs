namespace Game;

public abstract partial class QVPfUIOrderAppPageBase
{
    public QVTabMenuItemType TabPageType => _tabpageType;
    public QVPfUIMyGameTabMenuHandler? TabMainMenu => _tabMainMenu;
}
