namespace Game;

/// <summary>Standing at something: a counter, a machine, the hand-off table, a cow, a pier. There is one way in and one way out.</summary>
public sealed partial class QVPfCharacterPlayer
{
    public bool IsOccupyingSomething() => _playerInteractables.CurrentOccupyingEntity?.Occupier_IsOccupiedByPlayer() == true;

    /// <summary>False when he stands nowhere.</summary>
    public bool TryToLeaveOccupiedEntity() => false;

    void _HandleActionMenu_Entity_Occupy(QVActionMenuTypeParam param) { }
    void _HandleActionMenu_MenuServeTableOccupy() { }
}
