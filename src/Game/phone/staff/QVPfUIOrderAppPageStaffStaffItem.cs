/*
 * Shows one trade with its level, its head count and its lock, and works out whether the current
 * goal points at it. SetItemType picks the trade, RefreshUI draws it from the saves and the design
 * tables, and only then is the hand placed. The card and its hire button, even a disabled one,
 * lead to _OnButtonItem, which either names the store level that is missing or hands the card to
 * its owner.
 */
using Engine;

namespace Game;

/// <summary>A trade: how many work in it, and how well.</summary>
public sealed partial class QVPfUIOrderAppPageStaffStaffItem : AppCard
{
    public Image? _iconStaffRole;
    public QVLocalizeWithParam? _textStaffRoleName, _textStaffRoleDescription, _textUnlockCondition, _textStaffLevel, _textStaffCount;
    public SceneObject? _rootLocked, _rootUnlocked;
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
        // A hiring goal holds until the wanted count is reached. A training goal needs somebody
        // hired, a level below the maximum and a target not yet met: with a goal of level 3 or
        // more, level 2 still counts and level 3 no longer does.
        return goal.TaskType switch
        {
            QVTaskType.QVType.Task_HireStaff => _HiredCount(kind) < Design.TaskInfo.GetWantedCountUpTo(Saves.PlayerTask.GetCurrentWorkingTaskIndex()),
            QVTaskType.QVType.Task_UpgradeStaff => _HiredCount(kind) > 0 && level < Design.StaffInfo.Upgrade_GetMaxLevel(kind)
                && !QVCompareOperatorType.Compare(level, goal.TargetInt, goal.TargetInt_CompareOperator),
            _ => false,
        };
    }

    public void SetItemType(QVStaffType.QVKind kind)
    {
        StaffRole = kind;
        RefreshUI();
        // Hiring points at the hire button, training at the card itself. RefreshUI alone doesn't
        // move the hand.
        _PointAt(!IsGoal(kind) ? null : AppGoal.Is(QVTaskType.QVType.Task_HireStaff) ? _btnHire : _btnItem);
    }

    /// <summary>
    /// A trade without a condition counts as reached: the call then gives null, and null is not
    /// false.
    /// </summary>
    static bool _IsLevelReached(QVUnlockCondition? condition) =>
        condition?.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) != false;

    public void RefreshUI()
    {
        var condition = Design.StaffInfo.UnlockConditionOf(StaffRole);
        int hired = _HiredCount(StaffRole), most = Design.StaffInfo.GetStaffMaxHireCount(StaffRole);
        // Somebody already hired keeps the trade open, whatever the store level.
        bool isOpen = hired > 0 || _IsLevelReached(condition);
        _textStaffRoleName!.Term = QVLocaleHandler.KeyOfStaffRole(StaffRole);
        _textStaffRoleDescription!.Term = QVLocaleHandler.KeyOfStaffRoleDescription(StaffRole);
        _iconStaffRole!.Show(Design.StaffInfo.IconOfStaff(StaffRole));
        _iconStaffRole!.Colour = isOpen ? Colour.White : Colour.Black.WithCover(0.3f);
        _rootLocked!.SetActive(!isOpen);
        _rootUnlocked!.SetActive(isOpen);
        _textStaffLevel!.SetParamString(Saves.Staff.GetStaffLevel(StaffRole));
        _textStaffCount!.SetParamString(hired, most);
        // It still leads to the dialog, where they are trained.
        _btnHire!.SetEnabled(hired < most);
        // The 0 is never seen: without a condition the trade is open and the locked part is
        // hidden.
        _textUnlockCondition!.SetParamString(condition?.UnlockBusinessLevel ?? 0);
    }

    void _OnButtonItem()
    {
        if (Design.StaffInfo.UnlockConditionOf(StaffRole) is { } condition && !_IsLevelReached(condition))
        {
            Managers.Instance!.UtilShowInformMessage_RaiseStoreLevel(condition.UnlockBusinessLevel);
            return;
        }
        // The hand goes away before the owner opens its dialog.
        _PointAt(null);
        OnButtonStaffRole?.Invoke(this);
    }
}
