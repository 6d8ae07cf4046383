using System.Numerics;
using Engine;
using Act = Game.QVActionMenuType.QVType;
using Kind = Game.QVActionMenuType.QVActionButtonKind;

namespace Game;

/// <summary>The buttons for what can be done with the thing that the player aims at, holds or places.</summary>
public sealed class QVPfUIActionMenusForExplorer : Component
{
    public SceneObject? _pivot, _parentTutorialHand, _rootNormalMenu, _rootInstallFurnitureMenu;
    public QVPfUISimpleContinuousButton? _btnPick, _btnSecondHand, _btnThirdHand, _btnOpenClose, _btnDrop;
    public QVPfUISimpleContinuousButton? _btnFurnitureRotateClockwise, _btnFurnitureRotateCounterClockwise;
    public QVPfUISimpleContinuousButton? _btnFurnitureInstall, _btnFurnitureCancel, _btnFurnitureSell;
    public Fade? _fadePick;
    public Sprite? _iconBoxOpen, _iconBoxClose;

    QVPfUIHandClick? _hand;
    Act _currentHandActionMenu;

    public Action<Act, QVActionMenuTypeParam>? OnInvokeInteractionType { get; set; }

    protected override void OnCreate()
    {
        foreach (var button in (ReadOnlySpan<QVPfUISimpleContinuousButton?>)[_btnPick, _btnSecondHand, _btnThirdHand, _btnOpenClose, _btnDrop])
            button?.OnButtonClicked = _OnActionButtonClicked;
        foreach (var (button, action) in (ReadOnlySpan<(QVPfUISimpleContinuousButton?, Act)>)
            [
                (_btnFurnitureInstall, Act.PlaceFurniture_Place), (_btnFurnitureCancel, Act.PlaceFurniture_Cancel), (_btnFurnitureSell, Act.Furniture_Sell),
                (_btnFurnitureRotateClockwise, Act.PlaceFurniture_RotateNormal), (_btnFurnitureRotateCounterClockwise, Act.PlaceFurniture_RotateInverse),
            ])
        {
            if (button is null) continue;
            (button.CustomDataInt, button.OnButtonClicked) = ((int)action, _OnActionButtonClicked);
            button.PlayDefaultClickSfx = !QVActionMenuType.HasOwnSound(action);
        }
        // Who tries all the same hears that it does not fit.
        _btnFurnitureInstall?.OnButtonClickedOnDisable = _OnActionButtonClicked;
        SetInteractableButtons(null, true, true, true);
    }

    /// <summary>The first action of each kind gets that kind's button. Who places something has buttons for that alone.</summary>
    public void SetInteractableButtons(ActionMenus? actions, bool showCancelButtonOnPlaceFurniture, bool showRotateButtons, bool showSellButtton)
    {
        TryToClearTutorialForActionMenu();
        bool isPlacing = actions?.Exists(static offered => offered.Item1 == Act.PlaceFurniture_Place) == true;
        _rootNormalMenu?.SetActive(!isPlacing);
        _rootInstallFurnitureMenu?.SetActive(isPlacing);
        if (isPlacing)
        {
            _btnFurnitureCancel?.ShowObject(showCancelButtonOnPlaceFurniture);
            _btnFurnitureSell?.ShowObject(showSellButtton);
            _btnFurnitureRotateClockwise?.ShowObject(showRotateButtons);
            _btnFurnitureRotateCounterClockwise?.ShowObject(showRotateButtons);
            return;
        }
        var (first, param) = _Offer(_btnPick, actions, Kind.FirstHand);
        _btnPick?.SetEnabled(first != Act.None);
        _fadePick?.Cover = first != Act.None ? 1 : 0.35f;
        _btnPick?.EnableContinuousClick = QVActionMenuType.CanUseContinuousClick(first);
        // With the mouse, a tap does the rest: only what repeats has to hear how long the button is held.
        _btnPick?.Object.Get<ActionKey>()?._takesHeldMouse = QVActionMenuType.CanUseContinuousClick(first);
        _SetIcon(_btnPick, _IconOf(first, param));

        (var second, param) = _Offer(_btnSecondHand, actions, Kind.SecondHand);
        _SetIcon(_btnSecondHand, _IconOf(second, param));
        _ShowFertilizerCount(second, param);
        (var third, param) = _Offer(_btnThirdHand, actions, Kind.ThirdHand);
        _SetIcon(_btnThirdHand, _IconOf(third, param));
        var (lid, _) = _Offer(_btnOpenClose, actions, Kind.OpenClose);
        _SetIcon(_btnOpenClose, lid == Act.BoxOpen ? _iconBoxOpen : _iconBoxClose);
        _Offer(_btnDrop, actions, Kind.Drop);
    }

    /// <summary>Whether what floats before the player could be put down here.</summary>
    public void ShowWhetherItFits(bool fits) => _btnFurnitureInstall?.SetEnabled(fits);

    /// <summary>Gives the button its action; all but the first hand's hide without one.</summary>
    (Act Action, QVActionMenuTypeParam Param) _Offer(QVPfUISimpleContinuousButton? button, ActionMenus? actions, Kind kind)
    {
        var offered = QVActionMenuType.FindFirstActionForActionButton(actions, kind);
        if (button is null) return offered;
        (button.CustomDataInt, button.CustomData) = ((int)offered.Action, offered.Param);
        // With nothing to do it is only a place on the screen.
        button.PlayDefaultClickSfx = offered.Action != Act.None && !QVActionMenuType.HasOwnSound(offered.Action);
        if (button != _btnPick) button.ShowObject(offered.Action != Act.None);
        return offered;
    }

    // Only a counter that is still for sale is named.
    static Sprite? _IconOf(Act action, QVActionMenuTypeParam param) => action == Act.Counter_Occupy && param.HasValue() ? Icons.Lock
        : Managers.Instance!.Sprites.IconOfToolForActionMenuType(action, param);

    static void _SetIcon(QVPfUISimpleButton? button, Sprite? icon)
    {
        if (button?._icon is not { } image || image.Sprite == icon) return;
        button.SetIcon(icon);
        Tweens.StopOf(image.Object);
        image.Object.ScaleTo(1, 0.08f).From(new Vector3(0.75f));
    }

    /// <summary>How much fertiliser or special feed is left for the aimed field.</summary>
    void _ShowFertilizerCount(Act action, QVActionMenuTypeParam param)
    {
        _btnSecondHand?.ShowBadge(false);
        if (action is not (Act.Farm_Crop_Fertilizing or Act.Farm_Animal_SpecialFeed) || !param.EntityType.HasValue()) return;
        var fertilizer = Design.EntityWrapper.Util_GetPossibleFertilizer(param.EntityType);
        if (fertilizer == 0) return;
        _btnSecondHand?.SetBadgeCount(Math.Max(Wallet.GetFertilizerCount(fertilizer), 0));
        _btnSecondHand?.ShowBadge(true);
    }

    void _OnActionButtonClicked(QVPfUISimpleButton button)
    {
        var action = (Act)button.CustomDataInt;
        if (action == _currentHandActionMenu) TryToClearTutorialForActionMenu();
        OnInvokeInteractionType?.Invoke(action, button.CustomData is QVActionMenuTypeParam param ? param : default);
    }

    public void ShowUI(bool bShow) => _pivot?.SetActive(bShow);

    /// <summary>A button that is kept down stops repeating.</summary>
    public void ResetAllContinuousButtonWorking() => _btnPick?.ResetContinuousButtonWorking();

    /// <summary>A hand points at the action's button; false when it has none now.</summary>
    public bool ShowTutorialForActionMenu(Act actionMenu)
    {
        TryToClearTutorialForActionMenu();
        var button = QVActionMenuType.ActionButtonKindOf(actionMenu) switch
        {
            Kind.FirstHand => _btnPick,
            Kind.SecondHand => _btnSecondHand,
            Kind.ThirdHand => _btnThirdHand,
            Kind.OpenClose => _btnOpenClose,
            Kind.Drop => _btnDrop,
            _ => null,
        };
        if (button is null || !button.IsVisible() || !button.GetEnabled() || _rootNormalMenu is not { IsActive: true }) return false;
        _hand = Pool.PopupObject<QVPfUIHandClick>(QVObjectPoolItemType.QVPfUIHandClick, _parentTutorialHand);
        if (_hand is null) return false;
        _currentHandActionMenu = actionMenu;
        _hand.StartHandClick(button.GetCenterPoint());
        return true;
    }

    public Act GetCurrentActionMenuForTutorialHand() => _currentHandActionMenu;

    public void TryToClearTutorialForActionMenu()
    {
        if (_hand.IsAlive()) _hand.DestroySelf();
        (_hand, _currentHandActionMenu) = (null, Act.None);
    }

    public void ShowTutorialHandClick(bool bShow) => _hand?.SetObjectActive(bShow);
}
