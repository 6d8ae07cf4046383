using System.Globalization;
using Engine;
using static Game.QVLocalizeWithParam;

namespace Game;

/// <summary>
/// Sells one thing. It pays and writes down by itself what was bought, and answers whether that was done, whether the money
/// was short, and what it was about. Until the store's level is reached it only says so.
/// </summary>
public abstract class PurchaseDialog : Dialog
{
    public Image? _icon;
    public QVLocalizeWithParam? _textTitleParam, _textDescParam, _textUnlockAt;
    public SceneObject? _rootUnlocked, _rootLocked;
    public QVPfUISimpleButton? _btnBuy;

    // It has nothing to press then.
    const float LockedHeight = 730;

    Action<bool, bool, QVEntityTypeContainer>? _onExit;
    float _height;

    protected QVEntityTypeContainer ToBuy { get; private set; }

    /// <summary>How many are sold at once.</summary>
    protected virtual int Count => 1;
    protected virtual QVPriceCondition? Price => Design.EntityWrapper.PriceConditionOf(ToBuy);
    protected virtual QVUnlockCondition? Unlock => Design.EntityWrapper.UnlockConditionOf(ToBuy);

    /// <summary>It may have come to the player on another way; then he does not pay for it again.</summary>
    protected virtual bool IsOwned => false;

    protected abstract string KeyOfDescription(bool isUnlocked);
    /// <summary>Writes into the player's record what he has now.</summary>
    protected abstract void Record(int count);

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnBuy?.OnButtonClicked = _ => _OnButtonBuy();
        _height = _rootScale?.Rectangle?.SizeDelta.Y ?? 0;
    }

    protected void Offer(QVEntityTypeContainer toBuy, bool withEffect, Action<bool, bool, QVEntityTypeContainer>? onExit)
    {
        if (onExit is null)
        {
            DestroySelf();
            return;
        }
        (ToBuy, _onExit) = (toBuy, onExit);
        _UpdateUI();
        _ShowUI(true, withEffect);
    }

    protected override void _KeepUpToDate() => _UpdateUI();

    protected virtual void _UpdateUI()
    {
        var unlock = Unlock;
        bool isUnlocked = unlock?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) ?? true;
        _icon?.Show(Icons.Of(ToBuy));
        _rootUnlocked?.SetActive(isUnlocked);
        _rootLocked?.SetActive(!isUnlocked);
        if (_rootScale?.Rectangle is { } panel) panel.SizeDelta = panel.SizeDelta with { Y = isUnlocked ? _height : LockedHeight };
        if (Price is { } price) _btnBuy?.ShowPrice(price, Count);
        if (!isUnlocked) _textUnlockAt?.SetParamString(unlock!.UnlockBusinessLevel);
        _textTitleParam?.SetParamString(new QVParamValue(QVLocaleHandler.KeyOfEntityType(ToBuy), NeedTranslate: true));
        _textDescParam?.SetParamString(new QVParamValue(KeyOfDescription(isUnlocked), NeedTranslate: true));
    }

    void _OnButtonBuy()
    {
        if (IsOwned)
        {
            _ProcessExit(success: true, isMoneyNotEnough: false);
            return;
        }
        if (Price is not { } price) return;
        if (!price.Util_IsAffordable(ToBuy, Count))
        {
            _ProcessExit(success: false, isMoneyNotEnough: true);
            return;
        }
        price.Util_Consume(ToBuy, Count);
        Record(Count);
        _AfterPurchase();
    }

    protected virtual void _AfterPurchase() => _ProcessExit(success: true, isMoneyNotEnough: false);

    /// <summary>Two buttons sell the same: each shows it with how many it gives.</summary>
    protected void _ShowCount(QVPfUISimpleButton? button, int count)
    {
        button?.SetIcon(Icons.Of(ToBuy));
        button?.Description1 = string.Create(CultureInfo.InvariantCulture, $"x{count}");
    }

    protected override void _OnButtonExit() => _ProcessExit(success: false, isMoneyNotEnough: false);

    protected void _ProcessExit(bool success, bool isMoneyNotEnough)
    {
        _onExit?.Invoke(success, isMoneyNotEnough, ToBuy);
        DestroySelf();
    }

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        (ToBuy, _onExit) = (default, null);
    }
}
