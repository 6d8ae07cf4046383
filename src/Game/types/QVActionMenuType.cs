/*
 * Names the player's actions and decides which button triggers which. A list of offered actions,
 * each with what it applies to, goes to FindFirstActionForActionButton, which maps each action to
 * its button through ActionButtonKindOf and returns the first match, so the order of the list is
 * the priority. WithFreeHands makes such a list with one action, or null when a box is held or a
 * tool is active; a missing tool box counts as no tool. The questions about repeating and sound
 * look at the action alone, so a new action has to be considered in each of these methods.
 */
namespace Game;

/// <summary>What the player can do with what is aimed at or held, and which button does it.</summary>
public static partial class QVActionMenuType
{
    public enum QVType
    {
        /// <summary>
        /// None and the members ending in _Begin or _End are markers and not actions to offer:
        /// ActionButtonKindOf gives them no button.
        /// </summary>
        None = 0,
        Counter_Occupy = 1, Machine_Occupy = 11, Machine_Unoccupy = 12, MenuServeTable_Occupy = 21, Unlock_Target = 31,
        Common_Begin = 1000, CommonPickUp = 1001, CommonDrop = 1002, Common_End = 1003,
        Box_Begin = 2000, BoxOpen = 2001, BoxClose = 2002, BoxPlaceItem = 2003, BoxThrowAway = 2004, BoxPlaceAtShelf = 2005, Box_End = 2006,
        IngredientStorage_PickUp = 2101, IngredientStorage_Place = 2102, CookingMachine_PrepTray_Place = 2201, MenuTag_SetPrice = 3101,
        PlaceFurniture_Begin = 4000, PlaceFurniture_Place = 4011, PlaceFurniture_RotateNormal = 4021, PlaceFurniture_RotateInverse = 4022,
        PlaceFurniture_Repack = 4031, PlaceFurniture_Cancel = 4032, Furniture_Sell = 4033, PlaceFurniture_End = 4041,
        Order_Begin = 5001, Order_AcceptOrder = 5002, Order_End = 5003,
        Trash_Begin = 6001, Trash_CleanUpTable = 6002, Trash_End = 6003, TipBox_Collect = 7001, ServingStation_DiscardMenu = 7101,
        Farm_Buy_Zone = 10001, Farm_Choose_FarmFieldToInstall = 10002, Farm_Place_FarmSource = 10101, Farm_Crop_Watering = 10201,
        Farm_Crop_Fertilizing = 10202, Farm_Harvest_CropOrFruit = 10203, Farm_Collect_FarmProduce = 10204, Farm_Change_PlantingSource = 10211,
        Farm_DigUp_CropOrFruits = 10221, Farm_Animal_Feed = 10301, Farm_Animal_SpecialFeed = 10302, Farm_Animal_Slaughter = 10303,
        Farm_Animal_Cow_Milking = 10501, Farm_Animal_Cow_Unoccupy = 11002,
        Farm_FishingShop = 11101, Farm_FishingPoint_Occupy = 11111, Farm_FishingPoint_Unoccupy = 11112,
        Farm_FarmProcessUnit_Occupy = 12001, Store_Cooker_Occupy = 12002, Entity_Unoccupy = 12011,
    }

    /// <summary>
    /// Actions on different buttons can be offered side by side. For a crop, watering is on
    /// FirstHand, fertilizing on SecondHand and digging up on ThirdHand, so one list can hold all
    /// three and each stays within reach.
    /// </summary>
    public enum QVActionButtonKind { None = 0, FirstHand = 101, SecondHand = 102, ThirdHand = 103, OpenClose = 111, Drop = 121 }

    /// <summary>
    /// An action that is not listed here falls to None and is never returned by
    /// FindFirstActionForActionButton. That holds for Machine_Unoccupy, Order_AcceptOrder and the
    /// PlaceFurniture actions, for example. BoxOpen and BoxClose share one button, so a list should
    /// offer just the one that fits the state of the box.
    /// </summary>
    public static QVActionButtonKind ActionButtonKindOf(QVType action) => action switch
    {
        QVType.Counter_Occupy or QVType.Machine_Occupy or QVType.MenuServeTable_Occupy or QVType.Unlock_Target or QVType.CommonPickUp or
            QVType.BoxPlaceItem or QVType.BoxThrowAway or QVType.BoxPlaceAtShelf or QVType.IngredientStorage_PickUp or
            QVType.IngredientStorage_Place or QVType.CookingMachine_PrepTray_Place or QVType.MenuTag_SetPrice or QVType.Trash_CleanUpTable or
            QVType.TipBox_Collect or QVType.ServingStation_DiscardMenu or QVType.Farm_Buy_Zone or QVType.Farm_Choose_FarmFieldToInstall or
            QVType.Farm_Place_FarmSource or QVType.Farm_Crop_Watering or QVType.Farm_Harvest_CropOrFruit or QVType.Farm_Collect_FarmProduce or
            QVType.Farm_Change_PlantingSource or QVType.Farm_Animal_Feed or QVType.Farm_Animal_Cow_Milking or QVType.Farm_FishingShop or
            QVType.Farm_FishingPoint_Occupy or QVType.Farm_FarmProcessUnit_Occupy => QVActionButtonKind.FirstHand,
        QVType.Farm_Crop_Fertilizing or QVType.Farm_Animal_SpecialFeed or QVType.Farm_Animal_Slaughter => QVActionButtonKind.SecondHand,
        QVType.Farm_DigUp_CropOrFruits => QVActionButtonKind.ThirdHand,
        QVType.BoxOpen or QVType.BoxClose => QVActionButtonKind.OpenClose,
        QVType.CommonDrop => QVActionButtonKind.Drop,
        _ => QVActionButtonKind.None,
    };

    /// <summary>The first action that the button would do; (none, none) without one.</summary>
    public static (QVType Action, QVActionMenuTypeParam Param) FindFirstActionForActionButton(List<(QVType Action, QVActionMenuTypeParam Param)>? actions, QVActionButtonKind buttonKind)
    {
        // The test for None is needed because actions without a button map to None as well: a
        // search for None would otherwise return the first of them. With CommonPickUp before
        // BoxPlaceItem in the list, FirstHand returns CommonPickUp, and the second is hidden until
        // the first is no longer offered.
        if (actions is not null && buttonKind != QVActionButtonKind.None)
            foreach (var offered in actions)
                if (ActionButtonKindOf(offered.Action) == buttonKind) return offered;
        // Reached for a null or empty list, for None and when nothing matches. The default pair
        // has the action None, which is what a caller can test for.
        return default;
    }

    /// <summary>The action, for a hand that holds neither a tool nor a box; none otherwise.</summary>
    public static ActionMenus? WithFreeHands(QVType action, QVPfVRToolBox? tools, QVPfContainerBoxBase? heldBox, QVActionMenuTypeParam param = default) =>
        heldBox is null && tools?.IsAnyToolActive() != true ? [(action, param)] : null;

    /// <summary>The button repeats while it is held.</summary>
    public static bool CanUseContinuousClick(QVType action) =>
        action is QVType.BoxPlaceItem or QVType.IngredientStorage_Place or QVType.CookingMachine_PrepTray_Place;

    /// <summary>Such an act is heard by itself: its button does not click as well.</summary>
    public static bool HasOwnSound(QVType action) => action is QVType.CommonPickUp or QVType.CommonDrop or QVType.BoxOpen or
        QVType.BoxPlaceItem or QVType.BoxThrowAway or QVType.BoxPlaceAtShelf or QVType.PlaceFurniture_Place or QVType.Trash_CleanUpTable or
        QVType.Farm_Place_FarmSource or QVType.Farm_Crop_Watering or QVType.Farm_Harvest_CropOrFruit or QVType.Farm_Collect_FarmProduce or
        QVType.Farm_DigUp_CropOrFruits or QVType.Farm_Animal_Feed;
}
