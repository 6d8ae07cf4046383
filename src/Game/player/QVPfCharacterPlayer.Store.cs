namespace Game;

/// <summary>Small work in the store: tips, leftovers, dishes and prices.</summary>
public sealed partial class QVPfCharacterPlayer
{
    void _HandleActionMenu_TipBox_Collect() { }
    void _HandleActionMenu_Trash_CleanUpTable() { }
    void _HandleActionMenu_ServingStation_DiscardMenu() { }
    void _HandleActionMenu_MenuTag_SetPrice() { }
}
