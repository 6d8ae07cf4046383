/*
 * Runs a dialog for one dish that shows either its price control or its licence offer, depending
 * on whether the dish is acquired. ShowDialogBox stores the dish and the callback, then fills the
 * parts. Confirming or leaving goes through _ProcessExit, which reports the outcome and closes the
 * dialog. Buying is left to the opener, who must call RefreshUILockStatus afterwards to swap the
 * two views.
 */
using Engine;

namespace Game;

/// <summary>Sets the price of one dish without the phone, or offers its licence.</summary>
public sealed class QVPfUIQueryRecipePrice : Dialog
{
    public Label? _textTitle, _textMenuName;
    public QVPfUIOrderAppPageManageMenuPriceItem? _menuPriceItem;
    public SceneObject? _rootLocked;
    public Image? _imgeMenuIcon;
    public QVPfUISimpleButton? _btnAcquire;

    Action<bool, QVMenuType.QVType, float>? _OnExit;
    QVMenuType.QVType _currentMenuType;

    /// <summary>Who opens it sells the licence, and then asks for <see cref="RefreshUILockStatus"/>.</summary>
    public Action<QVPfUIQueryRecipePrice, QVMenuType.QVType>? OnButtonAcquireMenu { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        _menuPriceItem?.OnButtonConfirmMenuPrice = _ => _OnButtonConfirmMenuPrice();
        _btnAcquire?.OnButtonClicked = _ => OnButtonAcquireMenu?.Invoke(this, _currentMenuType);
    }

    /// <summary>Answers whether there is a new price, for what, and the price.</summary>
    public void ShowDialogBox(QVMenuType.QVType type, bool pauseTimer, bool withEffect, Action<bool, QVMenuType.QVType, float>? onExit)
    {
        // With nobody to answer to, the dialog closes before it holds the pause or stores
        // anything.
        if (onExit is null)
        {
            DestroySelf();
            return;
        }
        (_OnExit, _currentMenuType) = (onExit, type);
        if (pauseTimer) Pause.Hold(this);
        _menuPriceItem?.SetItemType(type);
        _imgeMenuIcon?.Show(Icons.Of(type));
        _textMenuName?.Text = QVLocaleHandler.Instance.NameOfEntityType(type);
        if (Design.MenuInfo.MenuInfoOf(type)?.AcquiringPrice is { } price) _btnAcquire?.ShowPrice(price);
        // Reads _currentMenuType, so the type has to be stored before this call.
        RefreshUILockStatus();
        _ShowUI(true, withEffect);
    }

    /// <summary>
    /// Price control and locked view exclude each other: an acquired dish shows the first, any
    /// other the second.
    /// </summary>
    public void RefreshUILockStatus()
    {
        bool isAcquired = Saves.MenuPrice.IsMenuAcquired(_currentMenuType);
        _textTitle?.Text = QVLocaleHandler.Instance.GetLocalizedString(isAcquired ? "Price_Title" : QVLocaleHandler.TextUNLOCK);
        _menuPriceItem?.ShowItem(isAcquired);
        _rootLocked?.SetActive(!isAcquired);
    }

    void _OnButtonConfirmMenuPrice()
    {
        // The handler is attached only if the price item exists, so it is not null here.
        bool isSet = _menuPriceItem!.TryToSetPrice(out int energy);
        if (isSet) Audio.PlaySfxUpgraded();
        else if (energy > Wallet.Energy) Managers.Instance!.UtilShowInformMessage_NotEnoughEnergy();
        // Closes whether or not the price was set; a refusal is reported as false, after the
        // energy message if energy was short.
        _ProcessExit(isSet);
    }

    /// <summary>Where effects about the price begin.</summary>
    public System.Numerics.Vector3 GetCenterPosition() => (_rootScale ?? Object).Rectangle!.Centre;

    protected override void _OnButtonExit() => _ProcessExit(false);

    void _ProcessExit(bool priceUpdated)
    {
        // Must come before DestroySelf, since cleanup clears the callback and the type. The price
        // is passed even when nothing changed, so the receiver has to look at the flag first;
        // without a price item it is 0.
        _OnExit?.Invoke(priceUpdated, _currentMenuType, _menuPriceItem?.CurrentPrice ?? 0);
        DestroySelf();
    }

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        (_OnExit, OnButtonAcquireMenu, _currentMenuType) = (null, null, QVMenuType.QVType.None);
    }
}
