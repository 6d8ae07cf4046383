using System.Numerics;
using Engine;

namespace Game;

/// <summary>The phone: where the player orders, manages, hires and tops up. Its pages report to it, and it tells who opened it.</summary>
public sealed partial class QVPfUIOrderApp : QVPfUIOrderAppPageBase, IQVUIManagingAppEvents, IQVUIManagingAppEffect
{
    const float _durationShowUp = 0.4f;
    // Above the phone there is a little less room than the goal has on the street. Beside the clock it needs so wide a screen.
    const float _sizeOfGoal = 0.9f, _widthForClockAndGoal = Screens.BesideClock + 512 + Screens.BesideEnergy;

    public QVPfUIMoney? _uiMoney, _uiEnergy;
    /// <summary>It comes up from where it stands on the street: there the phone covers it.</summary>
    public QVPfUINextTask? _uiNextTask;
    public QVPfUISimpleButton? _btnExit;
    /// <summary>Takes the pointer from a phone that goes down.</summary>
    public Fade? _fade;
    /// <summary>Lies over the street.</summary>
    public Image? _dim;

    IQVUIManagingAppEvents? _external_AppEvents;
    readonly PointingHand _handAtExit = new();
    Vector2? _goalOnStreet;

    public bool IsShowing { get; private set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnExit!.OnButtonClicked = _ => HideDialog();
        // It leads to the page of the goal, or to the street when it is reached there.
        _uiNextTask!.OnButtonTaskClicked = _ =>
        {
            GameState.IsWayAsked = true;
            if (_FollowHands()) RefreshHints();
            else HideDialog();
        };
        foreach (var page in _tabPages) page.SetEventReceiver(Object);
    }

    protected override void OnEnable()
    {
        Messages.MoneyChanged.Listen(_OnMoneyChanged);
        Messages.EnergyChanged.Listen(_OnEnergyChanged);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Messages.MoneyChanged.Leave(_OnMoneyChanged);
        Messages.EnergyChanged.Leave(_OnEnergyChanged);
        Cursor.Release(this);
    }

    /// <summary>The key that brings it up goes back, too: first out of what lies over it.</summary>
    protected override void OnFrame()
    {
        if (IsShowing && Input.Take("Phone")) BackKey.Press();
    }

    void _OnMoneyChanged(float total)
    {
        _uiMoney!.Money = total;
        _uiMoney.ShowMoneyEarningEffect();
    }

    void _OnEnergyChanged(int total)
    {
        _uiEnergy!.Money = total;
        _uiEnergy.ShowMoneyEarningEffect();
    }

    /// <summary>The object that hears what happens in the phone. One that is on its way down comes up again.</summary>
    public void ShowDialog(SceneObject? eventReceiver)
    {
        if (IsShowing) return;
        IsShowing = true;
        _external_AppEvents = eventReceiver?.Get<IQVUIManagingAppEvents>();
        (_uiMoney!.Money, _uiEnergy!.Money) = (Wallet.Money, Wallet.Energy);
        _fade!.LetsPointerThrough = false;
        Cursor.Free(this);
        _pivotShow!.SetActive(true);
        _ShowGoal();
        OnShowPage();
        RefreshHints();
        EverySecond(KeepUpToDate);
        _SlideTo(0, _durationShowUp, Ease.OutBack);
        _Dim(Look.Dim.A);
        Audio.PlaySfxPhoneUp();
    }

    /// <summary>Another goal has begun: the hands point elsewhere.</summary>
    public void NotifyGoalChanged()
    {
        if (!IsShowing) return;
        _ShowGoal();
        _uiNextTask!.ShowTaskCompleteEffect();
        RefreshHints();
    }

    void _ShowGoal()
    {
        _uiNextTask!.ShowObject(!Saves.PlayerTask.IsAllTaskCleared());
        _uiNextTask.SetCurrentTaskIndex(Saves.PlayerTask.GetCurrentWorkingTaskIndex());
    }

    protected override void _OnHintsChanged()
    {
        _uiNextTask!.ShowNeeded(AppGoal.Needed);
        // Who looks for land in here is sent out to its board.
        _handAtExit.PointAt(AppGoal.Current is { } goal && QVTaskType.BuysLand(goal.TaskType) ? _btnExit!.Object : null);
    }

    protected override void _Redraw() => _ShowGoal();

    public void HideDialog()
    {
        if (!IsShowing) return;
        IsShowing = false;
        GameState.TempTutorial_OrderApp_IngredientToOrder = default;
        StopRoutines();
        NotifyOnOrderAppClosing();
        _uiNextTask!.ShowObject(false);
        _fade!.LetsPointerThrough = true;
        Cursor.Release(this);
        _SlideTo(1, _durationShowUp, Ease.InBack, () => DestroySelf());
        _Dim(0);
        Audio.PlaySfxPhoneDown();
        _external_AppEvents?.OnApp_Closed();
    }

    // On a narrow screen it takes the clock's place.
    static float _BeginOfGoal => Screen.Width < _widthForClockAndGoal ? 2 : Screens.BesideClock - 10;

    /// <summary>How far the goal reaches above the phone; none while it is not there.</summary>
    public float? EndOfGoal => IsShowing && _uiNextTask!._pivot!.IsSwitchedOn ? _BeginOfGoal + (1 + _sizeOfGoal) / 2 * _uiNextTask.Object.Rectangle!.Size.X : null;

    /// <summary>It tilts in the hand on its way.</summary>
    protected override void _PutAside(float aside)
    {
        const float Tilt = -5;
        base._PutAside(aside);
        _pivotMove!.LocalEuler = new(0, 0, Tilt * aside);
        var goal = _uiNextTask!.Object.Rectangle!;
        _goalOnStreet ??= goal.Offset;
        goal.Offset = Vector2.Lerp(new(_BeginOfGoal, -1), _goalOnStreet.Value, aside);
        _uiNextTask._pivot!.LocalScale = new(_sizeOfGoal + (1 - _sizeOfGoal) * aside);
    }

    void _Dim(float cover)
    {
        Tweens.StopOf(_dim!.Object);
        _dim.CoverTo(cover, _durationShowUp);
    }

    /// <summary>All pages have been made with it, so that none of them takes long when it is first looked at.</summary>
    public override void InitializeObjectPool() => _PutDown();

    public override void CleanupObjectPool() => _PutDown();

    void _PutDown()
    {
        (IsShowing, _external_AppEvents) = (false, null);
        Tweens.StopOf(_pivotMove!);
        _PutAside(1);
        _PutPagesAway();
        _pivotShow!.SetActive(false);
        _dim!.Colour = _dim.Colour.WithCover(0);
    }

    protected override QVTabMenuItemType _TutorialArrow_GetTabToShow() => AppGoal.Current?.TaskType switch
    {
        QVTaskType.QVType.Task_SetPriceOfMenuInApp or QVTaskType.QVType.Task_AcquireLicence or QVTaskType.QVType.Task_ExpandStore =>
            QVTabMenuItemType.Play_Manage,
        QVTaskType.QVType.Task_HireStaff or QVTaskType.QVType.Task_UpgradeStaff => QVTabMenuItemType.Play_Staff,
        _ when AppGoal.GoodsToOrder.HasValue() => QVTabMenuItemType.Play_Store,
        _ => QVTabMenuItemType.None,
    };

    // What its pages do is passed on.
    public void OnApp_Closed() => HideDialog();

    public void OnApp_OnPageShow(QVTabMenuItemType mainTabType) => _external_AppEvents?.OnApp_OnPageShow(mainTabType);
    public void OnApp_OnPageHide(QVTabMenuItemType mainTabType) => _external_AppEvents?.OnApp_OnPageHide(mainTabType);
    public void OnApp_Store_InventoryOrdered(QVEntityTypeContainer stockType, int orderedCount) =>
        _external_AppEvents?.OnApp_Store_InventoryOrdered(stockType, orderedCount);
    public void OnApp_Manage_MenuLicense_MenuLicenseAcquired(QVMenuType.QVType menuType) =>
        _external_AppEvents?.OnApp_Manage_MenuLicense_MenuLicenseAcquired(menuType);
    public void OnApp_Manage_MenuPrice_MenuPriceSet(QVMenuType.QVType menuType, float newPrice) =>
        _external_AppEvents?.OnApp_Manage_MenuPrice_MenuPriceSet(menuType, newPrice);
    public void OnApp_Manage_Growth_SectionAcquired(int sectionLevel) =>
        _external_AppEvents?.OnApp_Manage_Growth_SectionAcquired(sectionLevel);

    public void OnApp_Staff_StaffHired(
        QVStaffType.QVKind staffRole, ulong staffID, QVStaffType.QVHiringStatus hiringStatus, QVPurchaseMethodType.QVType purchaseMethod) =>
        _external_AppEvents?.OnApp_Staff_StaffHired(staffRole, staffID, hiringStatus, purchaseMethod);

    public void OnApp_Staff_StaffUpgradeCompleted(QVStaffType.QVKind staffRole, int newLevel) =>
        _external_AppEvents?.OnApp_Staff_StaffUpgradeCompleted(staffRole, newLevel);

    public void OnEffect_MoneyEarned(float amount) => _uiMoney!.FloatMoney(amount);
    public void OnEffect_EnergyEarned(int amount) => _uiEnergy!.FloatEnergy(amount);

    public void OnEvent_NotEnoughEnergy() => _ShowWayToBank(isEnergy: true);
    public void OnEvent_NotEnoughMoney() => _ShowWayToBank(isEnergy: false);

    void _ShowWayToBank(bool isEnergy) =>
        QVPfUIGuideNotEnoughEnergy.ShowWayToBank(isEnergy, () => SetActiveTabMenu(QVTabMenuItemType.Play_Bank, QVTabMenuItemType.Play_Bank_Bank),
            isEnergy ? QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.MessageNoEnergyReasonRetry) : "");
}
