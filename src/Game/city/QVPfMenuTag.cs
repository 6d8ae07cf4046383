using Engine;

namespace Game;

/// <summary>A dish on the menu board, with its price. It hides while the licence is missing.</summary>
public sealed class QVPfMenuTag : QVPfInteractableObjectBase
{
    public QVMenuType.QVType _menuType;
    public Label? _textPrice;

    public QVMenuType.QVType MenuType => _menuType;

    public void RefreshPrice() => _textPrice?.Text = AfxGlobal.PriceToString(Saves.MenuPrice.GetPriceOf(_menuType), false, true, true);
    public void RefreshUnlockStatus() => Object.SetActive(Saves.MenuPrice.IsMenuAcquired(_menuType));
}
