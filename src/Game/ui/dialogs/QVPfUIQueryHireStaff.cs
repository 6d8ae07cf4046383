/*
 * Hires and upgrades staff for one role at a time. ShowDialogBox stores the role and the
 * callbacks; _KeepUpToDate then reads the saved staff and the design tables, fills the screen and
 * works out the two energy prices that _Hire charges. Both actions check the resource, pay, write
 * to the save, celebrate, redraw and tell the opener. If something is short, the opener is told
 * and the dialog closes, or a message appears when he gave no callback for it.
 */
using System.Globalization;
using Engine;
using static Game.QVLocalizeWithParam;
using Method = Game.QVPurchaseMethodType.QVType;
using Status = Game.QVStaffType.QVHiringStatus;

namespace Game;

/// <summary>Hires and trains the people of one trade. It pays and writes down by itself, and stays open for the next.</summary>
public sealed class QVPfUIQueryHireStaff : Dialog
{
    public QVPfUIAssignedStaffForRole? _assignedStaffsByRole;
    public QVPfUIStaffUpgradeLevel? _staffLevelUI;
    public QVLocalizeWithParam? _textTitleParam, _textStaffDescParam, _textForMinutesParam, _textUpgradeUnlockAt;
    public SceneObject? _buttonAreaFree, _buttonAreaHireTemp, _buttonAreaUpgrade, _rootUpgradeLocked, _rootUpgradeUnlocked;
    public QVPfUISimpleButton? _btnHireFree, _btnHireTempByAD, _btnHireTempByEnergy, _btnHirePermanently, _btnUpgrade;

    Action<QVStaffType.QVKind, ulong, Status, Method>? _onStaffHired;
    Action<QVStaffType.QVKind, int>? _onStaffUpgraded;
    Action<QVPfUIQueryHireStaff>? _onExit;
    Action<Method>? _onNotEnoughResource;
    QVStaffType.QVKind _currentStaffRole;
    /// <summary>
    /// Set by _KeepUpToDate together with the button titles and charged by _Hire, so the player
    /// pays the price he last saw.
    /// </summary>
    int _energyForPermanent, _energyForTemporary;
    QVPfUIHandClick? _handClick;

    static ArchiveGlobalStaff Team => Saves.Staff;

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnHireFree?.OnButtonClicked = _ => _Hire(Status.HiredTemporarily, Method.Free);
        _btnHireTempByEnergy?.OnButtonClicked = _ => _Hire(Status.HiredTemporarily, Method.ByEnergy);
        _btnHirePermanently?.OnButtonClicked = _ => _Hire(Status.HiredPermanantly, Method.ByEnergy);
        _btnHireTempByAD?.OnButtonClicked = _ => _HireByVideo(_currentStaffRole);
        _btnUpgrade?.OnButtonClicked = _ => _OnButtonUpgrade();
    }

    /// <param name="onStaffHired">Who, his id, for how long, and how he was paid.</param>
    /// <param name="onStaffUpgraded">The trade and its new level.</param>
    /// <param name="onNotEnoughResource">What was short.</param>
    public void ShowDialogBox(
        QVStaffType.QVKind staffRole, bool withEffect,
        Action<QVStaffType.QVKind, ulong, Status, Method>? onStaffHired,
        Action<QVStaffType.QVKind, int>? onStaffUpgraded, Action<QVPfUIQueryHireStaff>? onExit,
        Action<Method>? onNotEnoughResource)
    {
        // Only onExit is required. The other callbacks may be null.
        if (onExit is null)
        {
            DestroySelf();
            return;
        }
        (_onStaffHired, _onStaffUpgraded, _onExit, _onNotEnoughResource, _currentStaffRole) = (onStaffHired, onStaffUpgraded, onExit, onNotEnoughResource, staffRole);
        // The role has to be stored before this, because _KeepUpToDate draws nothing for None.
        RefreshUI();
        _ShowUI(true, withEffect);
        // Comes last: RefreshUI would take the hand away again, and it also decides whether the
        // upgrade button is there to point at.
        _TryToShowTutorialHandForUpgrade();
    }

    public void RefreshUI()
    {
        // Kept out of _KeepUpToDate, so that a redraw alone leaves the hand in place.
        _ClearHand();
        _KeepUpToDate();
    }

    /// <summary>Somebody's paid hours may end while the player thinks.</summary>
    protected override void _KeepUpToDate()
    {
        var (role, design) = (_currentStaffRole, Design.StaffInfo);
        if (role == QVStaffType.QVKind.None) return;
        // Prices go by the permanent staff alone, while the limit counts temporary staff too. With
        // 2 permanent, 1 temporary and a limit of 3, the prices are those for 2 permanent, and the
        // hire buttons are disabled because 3 is not below 3.
        int permanent = Team.Util_GetAllStaffKindCount(role, true, false), hired = Team.Util_GetAllStaffKindCount(role, true, true), most = design.GetStaffMaxHireCount(role);
        (_energyForPermanent, _energyForTemporary) = (design.PermanantHirePriceOf(role, permanent), design.TemporaryHirePriceOf(role, permanent));
        _textTitleParam?.SetParamString(new QVParamValue(QVLocaleHandler.KeyOfStaffRole(role), NeedTranslate: true));
        _textStaffDescParam?.SetParamString(new QVParamValue(QVLocaleHandler.KeyOfStaffRoleDescription(role), NeedTranslate: true));
        _textForMinutesParam?.SetParamString(design.HiringMinutesForTemporary);
        _assignedStaffsByRole?.SetAssignedStaffInfo(most, Team.GetAllHiredStaff(role, true, true) ?? []);
        _staffLevelUI?.SetStaffRole(role);

        // Needs both a free turn and a free place. With 1 of 2 free turns used and 2 of 3 places
        // taken the free area shows; with 3 of 3 taken the paid area shows instead, its buttons
        // disabled.
        bool isFree = Team.GetTemporaryHireFreeCount(role) < design.GetStaffMaxFreeHireCount(role) && hired < most;
        _buttonAreaFree?.SetActive(isFree);
        _buttonAreaHireTemp?.SetActive(!isFree);
        _btnHireTempByEnergy?.MainTitle = _energyForTemporary.ToString(CultureInfo.InvariantCulture);
        _btnHirePermanently?.MainTitle = _energyForPermanent.ToString(CultureInfo.InvariantCulture);
        foreach (var button in (ReadOnlySpan<QVPfUISimpleButton?>)[_btnHireFree, _btnHireTempByAD, _btnHireTempByEnergy, _btnHirePermanently])
            button?.SetEnabled(hired < most);

        // At level 4 of 5 this is 5 and the upgrade area shows; at level 5 it is 6 and the area is
        // hidden, though the lookups below still run with 6.
        int next = Team.GetStaffLevel(role) + 1;
        _buttonAreaUpgrade?.SetActive(next <= design.Upgrade_GetMaxLevel(role));
        bool isOpen = Saves.Status.BusinessLevel_GetCurrentLevel() >= design.Upgrade_UnlockLevelOf(role, next);
        _rootUpgradeLocked?.SetActive(!isOpen);
        _rootUpgradeUnlocked?.SetActive(isOpen);
        _textUpgradeUnlockAt?.SetParamString(design.Upgrade_UnlockLevelOf(role, next));
        // Without a price for that level the button keeps the one it showed before.
        if (design.Upgrade_GetPriceFor(role, next) is { } price) _btnUpgrade?.ShowPrice(price);
    }

    // The dialog may show another trade by then, or be closed.
    void _HireByVideo(QVStaffType.QVKind role) =>
        Managers.Instance!.UtilWatchVideo(QVRewardElement.QVRewardADType.HireStaffFromApp, () => _Hire(role, Status.HiredTemporarily, Method.Free), role);

    void _Hire(Status status, Method method) => _Hire(_currentStaffRole, status, method);

    void _Hire(QVStaffType.QVKind role, Status status, Method method)
    {
        if (role == QVStaffType.QVKind.None) return;
        // Free covers the free turn as well as a watched video. Otherwise the status picks between
        // the two stored prices.
        int price = method == Method.Free ? 0 : status == Status.HiredPermanantly ? _energyForPermanent : _energyForTemporary;
        if (Wallet.Energy < price)
        {
            _TellNotEnough(method);
            return;
        }
        if (price > 0) Wallet.ChangeEnergy(-price);
        ulong id = Saves.ID.GetNextCommonID();
        // A hire by video is passed on as free here, just like a free turn.
        if (status == Status.HiredPermanantly) Team.HireStaffPermanantly(id, role, true);
        else Team.HireStaffTemporarily(id, role, method == Method.Free, true);
        _Celebrate();
        _onStaffHired?.Invoke(role, id, status, method);
        // Redraws the role on screen now, which after a video may differ from the one hired for,
        // and does nothing for None. It runs before Welcome so that the new person is already in
        // the list when his id is looked for.
        RefreshUI();
        _assignedStaffsByRole?.Welcome(id);
    }

    void _Celebrate() => Managers.Instance!.Util_Effect_ShowUpgradedInCanvas(_pivot!.Rectangle!.Centre, true, true);

    /// <summary>Its opener knows where more can be had; without him the player only hears of it.</summary>
    void _TellNotEnough(Method method)
    {
        if (_onNotEnoughResource is not { } tell)
        {
            Managers.Instance!.UtilShowInformMessage_NotEnoughEnergy();
            return;
        }
        // The opener gets two calls: first what was short, then onExit through _OnButtonExit.
        tell(method);
        _OnButtonExit();
    }

    void _OnButtonUpgrade()
    {
        _ClearHand();
        var role = _currentStaffRole;
        // Level, limit and price are read afresh, so a press on an outdated button neither passes
        // the highest level nor goes through without a price.
        int target = Team.GetStaffLevel(role) + 1, unlock = Design.StaffInfo.Upgrade_UnlockLevelOf(role, target);
        if (target > Design.StaffInfo.Upgrade_GetMaxLevel(role) || Design.StaffInfo.Upgrade_GetPriceFor(role, target) is not { } price) return;
        // The store level is checked before the resource. Too low a level only gives a message and
        // leaves the dialog open.
        if (Saves.Status.BusinessLevel_GetCurrentLevel() < unlock)
        {
            Managers.Instance!.UtilShowInformMessage_RaiseStoreLevel(unlock);
            return;
        }
        if (!price.Util_IsAffordable(default, 1))
        {
            _TellNotEnough(price.PurchaseMethod);
            return;
        }
        price.Util_Consume(default, 1);
        Team.SetStaffLevel(role, target, true);
        _Celebrate();
        // Unlike in _Hire, the redraw comes before the callback, so the screen already shows the
        // new level when the opener hears of it.
        RefreshUI();
        _onStaffUpgraded?.Invoke(role, target);
    }

    void _TryToShowTutorialHandForUpgrade()
    {
        // The hand appears only when the current task is a staff upgrade that asks for a hand, its
        // role is the one shown, and the upgrade button is active.
        if (Design.TaskInfo.TaskOf(Saves.PlayerTask.GetCurrentWorkingTaskIndex()) is not { TaskType: QVTaskType.QVType.Task_UpgradeStaff, ShowUITutorialHand: true } goal
            || goal.TargetStaffRole != _currentStaffRole || _btnUpgrade is not { Object.IsActive: true }) return;
        _handClick = Pool.PopupObject<QVPfUIHandClick>(QVObjectPoolItemType.QVPfUIHandClick, _pivot);
        _handClick?.StartHandClick(_btnUpgrade.GetCenterPoint());
    }

    void _ClearHand()
    {
        if (_handClick.IsAlive()) _handClick.DestroySelf();
        _handClick = null;
    }

    protected override void _OnButtonExit()
    {
        _onExit?.Invoke(this);
        DestroySelf();
    }

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        // The hand comes from the pool as an object of its own, so it has to be given up along
        // with the dialog. Setting the role to None afterwards turns a late redraw or button press
        // into a no-op.
        _ClearHand();
        (_onStaffHired, _onStaffUpgraded, _onExit, _onNotEnoughResource, _currentStaffRole) = (null, null, null, null, QVStaffType.QVKind.None);
    }
}
