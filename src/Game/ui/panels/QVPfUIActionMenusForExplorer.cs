using Engine;

namespace Game;

/// <summary>The buttons for what can be done with the thing that the player aims at or holds.</summary>
public sealed class QVPfUIActionMenusForExplorer : Component
{
    public SceneObject? _pivot, _parentTutorialHand, _rootNormalMenu, _rootInstallFurnitureMenu;
    public QVPfUISimpleContinuousButton? _btnPick, _btnSecondHand, _btnThirdHand, _btnOpenClose, _btnDrop;
    public QVPfUISimpleContinuousButton? _btnFurnitureRotateClockwise, _btnFurnitureRotateCounterClockwise;
    public QVPfUISimpleContinuousButton? _btnFurnitureInstall, _btnFurnitureCancel, _btnFurnitureSell;
    public Sprite? _iconBoxOpen, _iconBoxClose;

    public Action<QVActionMenuType.QVType, QVActionMenuTypeParam>? OnInvokeInteractionType { get; set; }

    /// <summary>The first action of each kind gets that kind's button.</summary>
    public void SetInteractableButtons(
        ActionMenus? actions, bool showCancelButtonOnPlaceFurniture, bool showRotateButtons, bool showSellButtton)
    {
    }

    public void ShowUI(bool bShow) => _pivot?.SetActive(bShow);
    public void ResetAllContinuousButtonWorking() { }

    public bool ShowTutorialForActionMenu(QVActionMenuType.QVType actionMenu) => false;
    public QVActionMenuType.QVType GetCurrentActionMenuForTutorialHand() => QVActionMenuType.QVType.None;
    public void TryToClearTutorialForActionMenu() { }
    public void ShowTutorialHandClick(bool bShow) { }
}
