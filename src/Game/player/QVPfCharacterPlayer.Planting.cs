namespace Game;

/// <summary>Buying plots, sowing, watering, feeding and fertilising.</summary>
public sealed partial class QVPfCharacterPlayer
{
    void _HandleActionMenu_Farm_BuyZone() { }
    void _HandleActionMenu_Place_FarmSource() { }
    void _HandleActionMenu_Watering_Or_Feeding() { }
    void _HandleActionMenu_Fertilizing_Or_SpecialFeed() { }
    void _HandleActionMenu_Change_PlantingSource() { }
}
