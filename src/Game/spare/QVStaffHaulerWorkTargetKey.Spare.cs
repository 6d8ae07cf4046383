namespace Game;

public readonly partial record struct QVStaffHaulerWorkTargetKey
{
    public static QVStaffHaulerWorkTargetKey None() => default;
}
