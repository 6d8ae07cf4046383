using Engine;

namespace Game;

/// <summary>A trade: how many work in it, and how well.</summary>
public sealed class QVPfUIOrderAppPageStaffStaffItem : AppCard
{
    public Image? _iconStaffRole;
    public QVLocalizeWithParam? _textStaffRoleName, _textStaffRoleDescription, _textUnlockCondition, _textStaffLevel, _textStaffCount;
    public SceneObject? _rootLocked, _rootUnlocked;
    /// <summary>They can still be trained.</summary>
    public SceneObject? _rootTraining;
    public QVPfUISimpleButton? _btnItem, _btnHire;

    public QVStaffType.QVKind StaffRole { get; private set; }
    public Action<QVPfUIOrderAppPageStaffStaffItem>? OnButtonStaffRole { get; set; }

    protected override void OnCreate() => _btnItem!.OnButtonClicked = _btnHire!.OnButtonClicked = _btnHire.OnButtonClickedOnDisable = _ => _OnButtonItem();

    static int _HiredCount(QVStaffType.QVKind kind) => Saves.Staff.Util_GetAllStaffKindCount(kind, true, true);

    /// <summary>Whether the current goal wants somebody of the trade hired, or trained further.</summary>
    public static bool IsGoal(QVStaffType.QVKind kind)
    {
        if (AppGoal.Current is not { } goal || goal.TargetStaffRole != kind) return false;
        int level = Saves.Staff.GetStaffLevel(kind);
        return goal.TaskType switch
        {
            QVTaskType.QVType.Task_HireStaff => _HiredCount(kind) < Design.TaskInfo.GetWantedCountUpTo(Saves.PlayerTask.GetCurrentWorkingTaskIndex()),
            QVTaskType.QVType.Task_UpgradeStaff => _HiredCount(kind) > 0 && level < Design.StaffInfo.Upgrade_GetMaxLevel(kind)
                && !QVCompareOperatorType.Compare(level, goal.TargetInt, goal.TargetInt_CompareOperator),
            _ => false,
        };
    }

    /// <summary>What they do, or what keeps them or one more from it once the trade is open.</summary>
    public static string NoteOn(QVStaffType.QVKind kind) => (_IsOpen(kind) ? _TroubleOf(kind) ?? _WhyNoMore(kind) : null)
        ?? QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.KeyOfStaffRoleDescription(kind));

    /// <summary>There are too few of them, of their machines or of what these take.</summary>
    static string? _TroubleOf(QVStaffType.QVKind kind)
    {
        if (Hub.Staff.WhatToAdd is { Reason: not null } toAdd && toAdd.Role != kind
            && (kind == QVStaffType.QVKind.Chef || kind == QVStaffType.QVKind.FoodProcessingWorker && _IsForFoodMakers(toAdd)))
            // "Hire" beside the button of another trade would seem to mean that one.
            return (toAdd.Role == 0 ? toAdd : toAdd with { Reason = GoalDetour.StoreNeeds }).Text;
        if (kind == QVStaffType.QVKind.FoodProcessingWorker && _HiredCount(kind) > 0 && CityRecord.Needs_FindToMake() is var missing && missing.HasValue())
        {
            if (missing.FarmProcessedType == 0) return Hub.FindWayToMore(missing).Text;
            if (_HasWorkForMore(kind)) return new GoalDetour(GoalDetour.StoreNeeds, missing).Text;
        }
        if (kind is QVStaffType.QVKind.Farmer or QVStaffType.QVKind.RanchKeeper
            && Stock.FindSourceWithoutField(kind == QVStaffType.QVKind.RanchKeeper) is var source && source.HasValue()) return Stock.HowToMakeRoomFor(source);
        // A full silo is none: there is plenty.
        return TooSlow(kind);
    }

    /// <summary>Why guests wait for this trade, now or often of late. The player reads it as long as he can do something about it.</summary>
    public static string? TooSlow(QVStaffType.QVKind kind) => (KeyOfShortage(kind) is not null || Hub.Staff.IsOftenAwaited(kind)) && _CanBecomeFaster(kind)
        ? QVLocaleHandler.Instance.GetLocalizedString(_KeyOfWait(kind)) : null;

    /// <summary>There can be more of them, or what makes them faster can be bought and still brings more guests.</summary>
    static bool _CanBecomeFaster(QVStaffType.QVKind kind) => _HiredCount(kind) < Design.StaffInfo.GetStaffMaxHireCount(kind)
        || !QVGameManagerCustomer.HasWholeCity() && (Saves.Staff.GetStaffLevel(kind) < Design.StaffInfo.Upgrade_GetMaxLevel(kind)
            || !QVPfUIManagingAppWorkSpeedItem.IsHighest(QVGameManagerStaff.SpeedOf(kind)));

    static string _KeyOfWait(QVStaffType.QVKind kind) => kind switch
    {
        QVStaffType.QVKind.Cashier => "Hire_LineWaits",
        QVStaffType.QVKind.Chef => "Hire_DishesWait",
        QVStaffType.QVKind.Cleaner => "Hire_DishesLie",
        QVStaffType.QVKind.Hauler => "Hire_HarvestWaits",
        _ => "Hire_GuestsWait",
    };

    /// <summary>They make something with this machine, or of what this plant or animal gives.</summary>
    static bool _IsForFoodMakers(GoalDetour toAdd) => QVFarmProcessedType.GetAllTypes().Exists(goods =>
        toAdd.Brings(goods) || Design.Util_AllIngredientFor(goods)!.Any(part => toAdd.Brings(part.EntityType)));

    static bool _HasWorkForMore(QVStaffType.QVKind kind) => Hub.Staff.WhatToAdd.Role == kind || Hub.Staff.HasWorkForMore(kind);

    /// <summary>There is more to do than they manage.</summary>
    public static string? KeyOfShortage(QVStaffType.QVKind kind)
    {
        // Some always wait for a moment.
        const int GuestsACashier = 3, OrdersAServer = 2, DishesACleaner = 3;
        int hired = _HiredCount(kind);
        bool isShort = kind switch
        {
            QVStaffType.QVKind.Cashier => hired > 0 && Stock.Counter_GetCustomerCountWaitInCounter() >= hired * GuestsACashier,
            QVStaffType.QVKind.Chef => Hub.Staff.ThingToAdd.InteractableType == 0 && CityRecord.Needs_HasTooFewCooks(),
            QVStaffType.QVKind.Server => hired > 0 && CityRecord.CustomerWaitingMenu.CountReady() > hired * OrdersAServer,
            QVStaffType.QVKind.Hauler => hired > 0 && Stock.CountAwaitedHarvests() > hired,
            QVStaffType.QVKind.Cleaner => QVTaskMyGameMain.CanHireStaffRoleByRV(kind) && Stock.CountUsedDishes() > Math.Max(hired, 1) * DishesACleaner,
            _ => false,
        };
        return isShort ? _KeyOfWait(kind) : null;
    }

    /// <summary>Before the player pays for somebody who would stand about.</summary>
    static string? _WhyNoMore(QVStaffType.QVKind kind)
    {
        var (key, places) = kind switch
        {
            QVStaffType.QVKind.Cashier => ("Hire_NeedsCheckout", CityRecord.GlobalData.Counter_GetOpenedCount()),
            QVStaffType.QVKind.Fisher => ("Hire_NeedsPier", CityRecord.GlobalItems.FishingZone_GetPurchasedCount()),
            _ => ("", int.MaxValue),
        };
        int hired = _HiredCount(kind);
        return hired < places || hired >= Design.StaffInfo.GetStaffMaxHireCount(kind) ? null : QVLocaleHandler.Instance.GetLocalizedString(key);
    }

    public void SetItemType(QVStaffType.QVKind kind)
    {
        StaffRole = kind;
        RefreshUI();
        _PointAt(!IsGoal(kind) ? null : AppGoal.Is(QVTaskType.QVType.Task_HireStaff) ? _btnHire : _btnItem);
    }

    static bool _IsOpen(QVStaffType.QVKind kind) => _HiredCount(kind) > 0 || _IsLevelReached(Design.StaffInfo.UnlockConditionOf(kind));

    static bool _IsLevelReached(QVUnlockCondition? condition) =>
        condition?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) != false;

    public void RefreshUI()
    {
        var condition = Design.StaffInfo.UnlockConditionOf(StaffRole);
        int hired = _HiredCount(StaffRole), most = Design.StaffInfo.GetStaffMaxHireCount(StaffRole);
        bool isOpen = _IsOpen(StaffRole);
        _textStaffRoleName!.Term = QVLocaleHandler.KeyOfStaffRole(StaffRole);
        _textStaffRoleDescription!.SetParamStringWithTerm(QVLocaleHandler.Param_1, NoteOn(StaffRole));
        _textStaffRoleDescription.SetTextColor(isOpen && _TroubleOf(StaffRole) is not null ? Look.Bad : Look.SoftInk);
        _rootTraining!.SetActive(hired > 0 && Saves.Staff.GetStaffLevel(StaffRole) < Design.StaffInfo.Upgrade_GetMaxLevel(StaffRole));
        _iconStaffRole!.Show(Design.StaffInfo.IconOfStaff(StaffRole));
        _iconStaffRole!.Colour = isOpen ? Colour.White : Colour.Black.WithCover(0.3f);
        _rootLocked!.SetActive(!isOpen);
        _rootUnlocked!.SetActive(isOpen);
        _textStaffLevel!.SetParamString(Saves.Staff.GetStaffLevel(StaffRole));
        _textStaffCount!.Term = hired < most ? "Staff_Hired" : "Staff_Complete";
        _textStaffCount.SetParamString(hired, most);
        // It still leads to the dialog, where they are trained.
        _btnHire!.SetEnabled(hired < most);
        _textUnlockCondition!.SetParamString(condition?.UnlockBusinessLevel ?? 0);
    }

    void _OnButtonItem()
    {
        if (Design.StaffInfo.UnlockConditionOf(StaffRole) is { } condition && !_IsLevelReached(condition))
        {
            Managers.Instance!.UtilShowInformMessage_RaiseStoreLevel(condition.UnlockBusinessLevel);
            return;
        }
        _PointAt(null);
        OnButtonStaffRole?.Invoke(this);
    }
}
