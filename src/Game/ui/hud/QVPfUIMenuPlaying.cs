/*
 * Connects the buttons and counters of the screen's edges with callbacks, and keeps amounts and
 * badges up to date through messages. OnCreate wires the presses. OnEnable hides the layouts,
 * reads the present state and starts to listen; OnDisable stops listening. The layouts stay hidden
 * until ShowAllUI(true) is called, while the counters already follow the messages.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What the player sees round the edges of the screen during a business day. It owns nothing: it tells what he presses.</summary>
public sealed partial class QVPfUIMenuPlaying : Component
{
    /// <summary>The edges of the screen; everything hangs on one of them.</summary>
    public SceneObject? _layoutTop, _layoutLeft, _layoutRight;
    public QVPfUISimpleButton? _btnSettings, _btnPhoneForOrder, _btnAchievement, _btnCustomerOrder;
    public QVPfUIDayAndTime? _uiDayAndTime;
    public QVPfUICurrentOrder? _uiCurrentOrder;
    public QVPfUINextTask? _uiNextTask;
    public QVPfUIGameTip? _uiGameTip;
    public QVPfUIHireStaffByRV? _uiHireStaffByRV;
    public QVPfUIMoney? _uiMoney, _uiEnergy;

    public ControllerGame? _controller;

    public QVPfUISimpleButton? ButtonPhoneForOrder => _btnPhoneForOrder;
    public QVPfUICurrentOrder? UICurrentOrder => _uiCurrentOrder;
    public QVPfUINextTask? UINextTask => _uiNextTask;
    public QVPfUIHireStaffByRV? UIHireStaffByRV => _uiHireStaffByRV;
    public QVPfUIDayAndTime? UIDayAndTime => _uiDayAndTime;
    public QVPfUIMoney? UIMoney => _uiMoney;
    public QVPfUIMoney? UIEnergy => _uiEnergy;

    /// <summary>
    /// Whoever uses the menu sets these callbacks; a press without one does nothing.
    /// </summary>
    public Action? OnButtonLaunchOrderApp { get; set; }
    public Action? OnButtonAchievemenet { get; set; }
    public Action? OnButtonCustomerOrder { get; set; }
    public Action? OnButtonAddMoney { get; set; }
    public Action? OnButtonAddEnergy { get; set; }
    public Action<QVPfUIHireStaffByRV>? OnButtonHireStaffByAD { get; set; }

    protected override void OnCreate()
    {
        // The controller is looked up at the press, so SetController may come after OnCreate.
        _btnSettings!.OnButtonClicked = _ => _controller?.OnButtonSettingFromPlay();
        // The lambda reads the property when pressed. Passing the callback itself would fix
        // whatever was set at this moment, perhaps null.
        _btnPhoneForOrder!.OnButtonClicked = _ => OnButtonLaunchOrderApp?.Invoke();
        _btnAchievement!.OnButtonClicked = _ => OnButtonAchievemenet?.Invoke();
        _btnCustomerOrder!.OnButtonClicked = _ => OnButtonCustomerOrder?.Invoke();
        _uiMoney!.OnButtonAdd = () => OnButtonAddMoney?.Invoke();
        _uiEnergy!.OnButtonAdd = () => OnButtonAddEnergy?.Invoke();
        // The work of hiring is left to the callback of the video call: DisableRV runs first, then
        // the listener gets the offer to read from it whom to hire.
        _uiHireStaffByRV!.OnButtonHireStaffByRV = (offer, _) => Managers.Instance!.UtilWatchVideo(QVRewardElement.QVRewardADType.HireStaffFromBanner, () =>
        {
            offer.DisableRV();
            OnButtonHireStaffByAD?.Invoke(offer);
        }, offer.GetStaffRole());
    }

    protected override void OnEnable()
    {
        // Empty until the city is there.
        ShowAllUI(false);
        // What happened while it was off was not heard.
        (_uiMoney!.Money, _uiEnergy!.Money) = (Wallet.Money, Wallet.Energy);
        _RefreshAchievementBadge();
        RefreshCustomerOrderBadge();
        // Each Listen here has its Leave in OnDisable with the same method. A message added to one
        // must be added to the other, or its handler would stay registered while the menu is off.
        Messages.MoneyChanged.Listen(_OnMoneyChanged);
        Messages.EnergyChanged.Listen(_OnEnergyChanged);
        Messages.MoneyEarningEffect.Listen(_OnMoneyEarningEffect);
        Messages.EnergyEarningEffect.Listen(_OnEnergyEarningEffect);
        Messages.AchievementCompletedChanged.Listen(_OnAchievementChanged);
        Messages.NewMenuOrderAdded.Listen(_OnNewMenuOrderAdded);
        Messages.MenuServed.Listen(RefreshCustomerOrderBadge);
    }

    protected override void OnDisable()
    {
        Messages.MoneyChanged.Leave(_OnMoneyChanged);
        Messages.EnergyChanged.Leave(_OnEnergyChanged);
        Messages.MoneyEarningEffect.Leave(_OnMoneyEarningEffect);
        Messages.EnergyEarningEffect.Leave(_OnEnergyEarningEffect);
        Messages.AchievementCompletedChanged.Leave(_OnAchievementChanged);
        Messages.NewMenuOrderAdded.Leave(_OnNewMenuOrderAdded);
        Messages.MenuServed.Leave(RefreshCustomerOrderBadge);
    }

    /// <summary>
    /// Null lets go of the controller; the settings button then does nothing.
    /// </summary>
    public void SetController(ControllerGame? c) => _controller = c;

    /// <summary>
    /// The message serves only as a signal: the amount is read from Wallet, the same source that
    /// OnEnable uses, and the parameter is not needed.
    /// </summary>
    void _OnMoneyChanged(float total) => _Count(_uiMoney!, Wallet.Money);
    void _OnEnergyChanged(int total) => _Count(_uiEnergy!, Wallet.Energy);

    /// <summary>
    /// Sets the amount and plays the effect. OnEnable sets the amount alone, so catching up does
    /// not look like earning.
    /// </summary>
    static void _Count(QVPfUIMoney counter, float amount)
    {
        counter.Money = amount;
        counter.ShowMoneyEarningEffect();
    }

    /// <summary>
    /// Only floats the change beside the counter; the amount itself follows from MoneyChanged.
    /// </summary>
    void _OnMoneyEarningEffect(float change) => _uiMoney!.FloatMoney(change);
    void _OnEnergyEarningEffect(int change) => _uiEnergy!.FloatEnergy(change);

    void _OnAchievementChanged(int achievementID, int step) => _RefreshAchievementBadge();
    void _OnNewMenuOrderAdded(QVInteractableType.QVType table, ulong orderID) => RefreshCustomerOrderBadge();

    /// <summary>
    /// Counts goals that are reached but whose reward is not yet fetched.
    /// </summary>
    void _RefreshAchievementBadge() => _ShowCount(_btnAchievement!, Saves.Achievements.GetNotRewardedAchievementCount());

    /// <summary>
    /// Dishes already on the serving table are left out, which is why MenuServed must refresh the
    /// badge as well as a new order: of 3 waiting, one served leaves 2.
    /// </summary>
    public void RefreshCustomerOrderBadge() =>
        _ShowCount(_btnCustomerOrder!, CityRecord.CustomerWaitingMenu.GetCountForCustomerWaitingMenuForAll(excludeServedInMenuServeTable: true));

    static void _ShowCount(QVPfUISimpleButton button, int count)
    {
        // At zero the badge is hidden rather than showing a 0.
        button.ShowBadge(count > 0);
        button.SetBadgeCount(count);
    }

    /// <summary>
    /// Switches the three layouts and not this object. Switching the object off would run OnDisable
    /// and end the listening.
    /// </summary>
    public void ShowAllUI(bool bShow)
    {
        _layoutTop!.SetActive(bShow);
        _layoutLeft!.SetActive(bShow);
        _layoutRight!.SetActive(bShow);
    }

    /// <summary>
    /// Passes tips on, so that callers need not know the component that sorts them.
    /// </summary>
    public void GameTip_SetCurrentTip(QVGameTipType.QVTipType type, QVEntityTypeContainer goods = default) => _uiGameTip!.SetCurrentGameTipType(type, goods);
    public void GameTip_RemoveTip(QVGameTipType.QVTipType type) => _uiGameTip!.RemoveGameTip(type);

    public Vector3 GetCenterPosition() => Object.Rectangle?.Centre ?? Object.Position;
}
