/*
 * Pairs a role with its points; QVStaffReadyPoints sorts them into lists.
 */
namespace Game;

public sealed record QVStaffReadyPointRoleInfo(QVStaffType.QVKind Role, QVStaffReadyPointInfo ReadyPointInfo);
