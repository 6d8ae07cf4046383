namespace Game;

/// <summary>Hires and trains the people of one trade.</summary>
public sealed class QVPfUIQueryHireStaff : Dialog
{
    public QVPfUIAssignedStaffForRole? _assignedStaffsByRole;
    public QVPfUIStaffUpgradeLevel? _staffLevelUI;

    /// <param name="onStaffHired">Who, his id, for how long, and how he was paid.</param>
    /// <param name="onStaffUpgraded">The trade and its new level.</param>
    /// <param name="onNotEnoughResource">What was short.</param>
    public void ShowDialogBox(
        QVStaffType.QVKind staffRole, bool withEffect,
        Action<QVStaffType.QVKind, ulong, QVStaffType.QVHiringStatus, QVPurchaseMethodType.QVType>? onStaffHired,
        Action<QVStaffType.QVKind, int>? onStaffUpgraded, Action<QVPfUIQueryHireStaff>? onExit,
        Action<QVPurchaseMethodType.QVType>? onNotEnoughResource)
    {
    }

    public void RefreshUI() { }
    protected override void _OnButtonExit() => DestroySelf();
}
