namespace Game;

/// <summary>What the player can do now, and what happens when he does it.</summary>
public sealed partial class QVPfCharacterPlayer
{
    ActionMenus? _GetActionMenusForCurrentPlayerStatus() => null;

    /// <summary>Shows the buttons anew after something has changed.</summary>
    public void RefreshActionMenusForExplorer() { }

    /// <summary>A hand points at the action's button whenever it is there.</summary>
    public void SetPendingTutorialForExplorerActionMenu(QVActionMenuType.QVType actionType) { }
    public void ClearPendingTutorialForExplorerActionMenu() => SetPendingTutorialForExplorerActionMenu(QVActionMenuType.QVType.None);

    void _OnUIAction_Explorer_InvokeMenuActions(QVActionMenuType.QVType type, QVActionMenuTypeParam param)
    {
        switch (type)
        {
            case QVActionMenuType.QVType.CommonPickUp: _HandleActionMenu_PickUp(); break;
            case QVActionMenuType.QVType.CommonDrop: _HandleActionMenu_Drop(); break;
            case QVActionMenuType.QVType.BoxOpen: _HandleActionMenu_BoxOpen(); break;
            case QVActionMenuType.QVType.BoxClose: _HandleActionMenu_BoxClose(); break;
            case QVActionMenuType.QVType.BoxPlaceItem: _HandleActionMenu_BoxPlaceItem(); break;
            case QVActionMenuType.QVType.BoxThrowAway: _HandleActionMenu_BoxThrowAway(); break;
            case QVActionMenuType.QVType.BoxPlaceAtShelf: _HandleActionMenu_BoxPlaceAtShelf(); break;

            case QVActionMenuType.QVType.PlaceFurniture_Place: _HandleActionMenu_Place_InstallableObject(); break;
            case QVActionMenuType.QVType.PlaceFurniture_RotateNormal: _HandleActionMenu_Place_InstallableObject_RotateNormal(); break;
            case QVActionMenuType.QVType.PlaceFurniture_RotateInverse: _HandleActionMenu_Place_InstallableObject_RotateInverse(); break;
            case QVActionMenuType.QVType.PlaceFurniture_Cancel: _HandleActionMenu_Place_InstallableObject_Cancel(); break;
            case QVActionMenuType.QVType.Furniture_Sell: _HandleActionMenu_Furniture_Sell(); break;
            case QVActionMenuType.QVType.Farm_Choose_FarmFieldToInstall: _HandleActionMenu_Farm_ChooseFarmFieldToInstall(); break;

            case QVActionMenuType.QVType.Counter_Occupy: _HandleActionMenu_CounterOccupy(); break;
            case QVActionMenuType.QVType.MenuServeTable_Occupy: _HandleActionMenu_MenuServeTableOccupy(); break;
            case QVActionMenuType.QVType.Farm_FarmProcessUnit_Occupy or QVActionMenuType.QVType.Store_Cooker_Occupy: _HandleActionMenu_Entity_Occupy(param); break;
            case QVActionMenuType.QVType.Farm_Animal_Cow_Milking: _HandleActionMenu_Cow_Milking(); break;
            case QVActionMenuType.QVType.Farm_FishingPoint_Occupy: _HandleActionMenu_Fishing_Occupy(); break;
            case QVActionMenuType.QVType.Entity_Unoccupy or QVActionMenuType.QVType.Farm_Animal_Cow_Unoccupy or QVActionMenuType.QVType.Farm_FishingPoint_Unoccupy:
                TryToLeaveOccupiedEntity();
                break;

            case QVActionMenuType.QVType.MenuTag_SetPrice: _HandleActionMenu_MenuTag_SetPrice(); break;
            case QVActionMenuType.QVType.Trash_CleanUpTable: _HandleActionMenu_Trash_CleanUpTable(); break;
            case QVActionMenuType.QVType.TipBox_Collect: _HandleActionMenu_TipBox_Collect(); break;
            case QVActionMenuType.QVType.ServingStation_DiscardMenu: _HandleActionMenu_ServingStation_DiscardMenu(); break;
            case QVActionMenuType.QVType.Farm_FishingShop: _HandleActionMenu_FishingShop(); break;

            case QVActionMenuType.QVType.Farm_Buy_Zone: _HandleActionMenu_Farm_BuyZone(); break;
            case QVActionMenuType.QVType.Farm_Place_FarmSource: _HandleActionMenu_Place_FarmSource(); break;
            case QVActionMenuType.QVType.Farm_Crop_Watering or QVActionMenuType.QVType.Farm_Animal_Feed: _HandleActionMenu_Watering_Or_Feeding(); break;
            case QVActionMenuType.QVType.Farm_Crop_Fertilizing or QVActionMenuType.QVType.Farm_Animal_SpecialFeed: _HandleActionMenu_Fertilizing_Or_SpecialFeed(); break;
            case QVActionMenuType.QVType.Farm_Change_PlantingSource: _HandleActionMenu_Change_PlantingSource(); break;
            case QVActionMenuType.QVType.Farm_Harvest_CropOrFruit: _HandleActionMenu_Harvest_CropOrFruits(); break;
            case QVActionMenuType.QVType.Farm_Collect_FarmProduce: _HandleActionMenu_Collect_FarmProduce(); break;
            case QVActionMenuType.QVType.Farm_DigUp_CropOrFruits: _HandleActionMenu_DigUp_CropOrFruits(); break;
            case QVActionMenuType.QVType.Farm_Animal_Slaughter: _HandleActionMenu_Animal_Slaughter(); break;
        }
    }
}
