namespace Game;

/// <summary>Harvesting, collecting, digging up and slaughtering.</summary>
public sealed partial class QVPfCharacterPlayer
{
    void _HandleActionMenu_Harvest_CropOrFruits() { }
    void _HandleActionMenu_Collect_FarmProduce() { }
    void _HandleActionMenu_DigUp_CropOrFruits() { }
    void _HandleActionMenu_Animal_Slaughter() { }
}
