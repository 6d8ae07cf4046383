using Engine;

namespace Game;

/// <summary>What the player sees round the edges of the screen during a business day.</summary>
public sealed class QVPfUIMenuPlaying : Component
{
    /// <summary>The four edges of the screen; everything hangs on one of them.</summary>
    public SceneObject? _layoutTop, _layoutLeft, _layoutRight, _layoutBottom;
    public QVPfUISimpleButton? _btnSettings, _btnPhoneForOrder, _btnAchievement, _btnCustomerOrder;
    public QVPfUIDayAndTime? _uiDayAndTime;
    public QVPfUICurrentOrder? _uiCurrentOrder;
    public QVPfUINextTask? _uiNextTask;
    public QVPfUIGameTip? _uiGameTip;
    public QVPfUIHireStaffByRV? _uiHireStaffByRV;
    public QVPfUIMoney? _uiMoney, _uiGem, _uiEnergy;

    public ControllerGame? _controller;

    public QVPfUISimpleButton? ButtonPhoneForOrder => _btnPhoneForOrder;
    public QVPfUISimpleButton? ButtonAchievement => _btnAchievement;
    public QVPfUISimpleButton? ButtonCustomerOrder => _btnCustomerOrder;
    public QVPfUICurrentOrder? UICurrentOrder => _uiCurrentOrder;
    public QVPfUINextTask? UINextTask => _uiNextTask;
    public QVPfUIHireStaffByRV? UIHireStaffByRV => _uiHireStaffByRV;
    public QVPfUIDayAndTime? UIDayAndTime => _uiDayAndTime;
    public QVPfUIMoney? UIMoney => _uiMoney;
    public QVPfUIMoney? UIGem => _uiGem;
    public QVPfUIMoney? UIEnergy => _uiEnergy;

    public Action? OnButtonLaunchOrderApp { get; set; }
    public Action? OnButtonAchievemenet { get; set; }
    public Action? OnButtonCustomerOrder { get; set; }
    public Action? OnButtonAddMoney { get; set; }
    public Action? OnButtonAddEnergy { get; set; }
    public Action<QVPfUIHireStaffByRV>? OnButtonHireStaffByAD { get; set; }

    protected override void OnCreate()
    {
        _btnSettings?.OnButtonClicked = _ => _controller?.OnButtonSettingFromPlay();
        _btnPhoneForOrder?.OnButtonClicked = _ => OnButtonLaunchOrderApp?.Invoke();
        _uiHireStaffByRV?.OnButtonHireStaffByRV = (offer, _) => _OnButtonHireStaffByRV(offer);
    }

    void _OnButtonHireStaffByRV(QVPfUIHireStaffByRV offer)
    {
        // Somebody else may have taken the last place meanwhile: nobody watches a video for nothing.
        if (!QVTaskMyGameMain.CanHireStaffRoleByRV(offer.GetStaffRole()))
        {
            offer.DisableRV();
            return;
        }
        Managers.Instance!.ShowRewardADWrapper(QVRewardElement.QVRewardADType.HireStaffFromBanner, null, (success, complete, _, _) =>
        {
            if (!success || !complete) return;
            offer.DisableRV();
            OnButtonHireStaffByAD?.Invoke(offer);
        });
    }

    // Empty until the city is there.
    protected override void OnEnable()
    {
        ShowAllUI(false);
        Messages.MoneyChanged.Listen(_OnMoneyChanged);
        Messages.GemChanged.Listen(_OnGemChanged);
        Messages.EnergyChanged.Listen(_OnEnergyChanged);
    }

    protected override void OnDisable()
    {
        Messages.MoneyChanged.Leave(_OnMoneyChanged);
        Messages.GemChanged.Leave(_OnGemChanged);
        Messages.EnergyChanged.Leave(_OnEnergyChanged);
    }

    public void SetController(ControllerGame? c)
    {
        if (c is null) return;
        _controller = c;
        _OnMoneyChanged(0);
        _OnGemChanged(0);
        _OnEnergyChanged(0);
    }

    void _OnMoneyChanged(float total) => _Show(_uiMoney, Wallet.Money);
    void _OnGemChanged(float total) => _Show(_uiGem, Wallet.Gem);
    void _OnEnergyChanged(int total) => _Show(_uiEnergy, Wallet.Energy);

    static void _Show(QVPfUIMoney? counter, float amount)
    {
        if (counter is null) return;
        counter.Money = amount;
        counter.ShowMoneyEarningEffect();
    }

    public void ShowAllUI(bool bShow)
    {
        _layoutTop?.SetActive(bShow);
        _layoutLeft?.SetActive(bShow);
        _layoutRight?.SetActive(bShow);
        _layoutBottom?.SetActive(bShow);
    }

    public void GameTip_SetCurrentTip(QVGameTipType.QVTipType type) => _uiGameTip?.SetCurrentGameTipType(type);
    public void GameTip_RemoveTip(QVGameTipType.QVTipType type) => _uiGameTip?.RemoveGameTip(type);
    public void GameTip_RemoveAllTips() => _uiGameTip?.RemoveAllTips();

    public System.Numerics.Vector3 OrderApp_GetButtonPos() => _btnPhoneForOrder?.GetCenterPosition() ?? default;
    public System.Numerics.Vector3 GetCenterPosition() => Object.Rectangle?.Centre ?? Object.Position;
}
