namespace Game;

/// <summary>A dish on the menu board, with its price. It hides while the licence is missing.</summary>
public sealed class QVPfMenuTag : QVPfInteractableObjectBase
{
    public QVMenuType.QVType _menuType;
    public QVMenuType.QVType MenuType => _menuType;
    public void RefreshPrice() { }
    public void RefreshUnlockStatus() { }
}
