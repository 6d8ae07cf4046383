/*
 * Maps the things of the game to the keys of their names and descriptions, and turns such keys
 * into text in the current language. Keys that follow no rule are written out in entityKeys;
 * AddRegularKeys adds the rest from the static constructor, once the field initializers have run.
 * The static KeyOf methods return bare keys and need no handler, while the instance methods pass
 * them to GetLocalizedString, which hands an empty key back as it is. Staff roles, menu tabs,
 * filters and work speeds bypass the table: MemberKey builds their keys from the name of the enum
 * member.
 */
using static Game.QVInteractableType.QVType;

namespace Game;

/// <summary>Which key names what in the game. What has no key has the empty text.</summary>
public sealed partial class QVLocaleHandler
{
    /// <summary>
    /// The container takes members of several enums, so furniture, feed, fertilizer and fishing
    /// tools share one table. In this initializer a second entry for the same type would silently
    /// replace the first, whereas the Add calls in AddRegularKeys throw. Several types may share a
    /// text, as the five pots do with their description.
    /// </summary>
    static readonly Dictionary<QVEntityTypeContainer, (string Name, string Description)> entityKeys = new()
    {
        [Counter_FrontDesk1] = ("CounterFrontDesk1", "CounterFrontDeskDesc"),
        [Counter_FrontDesk2] = ("CounterFrontDesk2", ""),
        [MenuServeTable_Front] = ("MenuServeTable1", ""),
        [TrashCan_TrashCan] = ("TrashCan", "TrashCanDesc"),
        [Table_TableAnd2Chair_1] = ("TableAnd2Chair", "TableAnd2ChairDesc"),
        [Table_TableAnd4Chair_1] = ("TableAnd4ChairA", "TableAnd4ChairDesc"),
        [Table_TableAnd4Chair_2] = ("TableAnd4ChairB", "TableAnd4ChairDesc"),
        [BoxShelf_BoxShelf] = ("BoxShelf", "BoxShelfDesc"),
        [FarmSilo_Silo] = ("FarmSilo", "FarmSiloDesc"),
        [Sprinkler_Sprinkler] = ("FarmSprinkler", "FarmSprinklerDesc"),
        [FarmProcessUnit_Mill] = ("FarmProcessUnitMill", "FarmProcessUnitMillDesc"),
        [FarmProcessUnit_CheeseMaker] = ("FarmProcessUnitCheeseMaker", "FarmProcessUnitCheeseMakerDesc"),
        [FarmProcessUnit_SausageMaker] = ("FarmProcessUnitSausageMaker", "FarmProcessUnitSausageMakerDesc"),
        [FarmProcessUnit_CoffeeMaker] = ("FarmProcessUnitCoffeeMaker", "FarmProcessUnitCoffeeMakerDesc"),
        [Cooker_Pan] = ("Cooker_Pan", "Cooker_PanDesc"),
        [Cooker_Oven] = ("Cooker_Oven", "Cooker_OvenDesc"),
        [Cooker_CookingPot] = ("Cooker_CookingPot", "Cooker_CookingPotDesc"),
        [Cooker_Fryer] = ("Cooker_Fryer", "Cooker_FryerDesc"),
        [Cooker_Juicer] = ("Cooker_Juicer", "Cooker_JuicerDesc"),
        [Cooker_CoffeeMachine] = ("Cooker_CoffeeMachine", "Cooker_CoffeeMachineDesc"),
        [ServingStation_ServingStation] = ("ServingStation", "ServingStationDesc"),
        [Decorator_Pot_1] = ("Decorator_Pot_1", "DecoratorDesc_Pot_1_Desc"),
        [Decorator_Pot_2] = ("Decorator_Pot_2", "DecoratorDesc_Pot_1_Desc"),
        [Decorator_Pot_3] = ("Decorator_Pot_3", "DecoratorDesc_Pot_1_Desc"),
        [Decorator_Pot_4] = ("Decorator_Pot_4", "DecoratorDesc_Pot_1_Desc"),
        [Decorator_Pot_5] = ("Decorator_Pot_5", "DecoratorDesc_Pot_1_Desc"),
        [FishingNetShop] = ("FishingNetShop", "FishingNetShopDesc"),
        [FishingPoint] = ("FishingPoint", "FishingPointDesc"),
        [FarmField_Crop] = ("FarmField_Crop", "FarmFieldDesc_Crop"),
        [FarmField_Fruits] = ("FarmField_Fruits", "FarmFieldDesc_Fruits"),
        [FarmField_CageChicken] = ("FarmField_CageChicken", "FarmFieldDesc_CageChicken"),
        [FarmField_CageCow] = ("FarmField_CageCow", "FarmFieldDesc_CageCow"),
        [FarmField_CagePig] = ("FarmField_CagePig", "FarmFieldDesc_CagePig"),
        [FarmProduceBasket_Egg] = ("FarmProduceBasket_Egg", "FarmProduceBasket_EggDesc"),
        [FarmProduceBasket_Milk] = ("FarmProduceBasket_Milk", "FarmProduceBasket_MilkDesc"),
        [FarmProduceBasket_Fish] = ("FarmProduceBasket_Fish", "FarmProduceBasket_FishDesc"),
        [FarmSource_Sign] = ("", "FarmSourceSignDesc"),
        [QVFeedType.QVType.Water] = ("TextFeedWaterName", "TextFeedAnimalName"),
        [QVFeedType.QVType.FeedChicken] = ("TextFeedAnimalName", "TextFeedAnimalDesc"),
        [QVFeedType.QVType.FeedPig] = ("TextFeedAnimalName", "TextFeedAnimalDesc"),
        [QVFeedType.QVType.FeedCow] = ("TextFeedAnimalName", "TextFeedAnimalDesc"),
        [QVFertilizerType.QVType.SpecialFertilizer] = ("TextSpecialFertilizerName", TextSpecialFertilizerDesc),
        [QVFertilizerType.QVType.SpecialFeed] = ("TextSpecialFeedName", TextSpecialFeedDesc),
        [QVFishingToolType.QVType.FishingRod_Normal] = ("FishingToolRod", "FishingToolRodDesc"),
        [QVFishingToolType.QVType.FishingNet_Normal] = ("FishingToolNet", "FishingToolNetDesc"),
    };

    /// <summary>Goods and dishes, whose keys follow from the names of their types.</summary>
    static void AddRegularKeys()
    {
        // Has to run before the loop over produce, which looks up the names entered here. A member
        // Crops_X gets the keys FarmSource_Crop_X and FarmSourceDesc_Crop_X. As the keys are made
        // from member names, renaming a member changes its keys, and a key that has no text is
        // shown raw.
        foreach (var type in TypeMembers.Of<QVFarmSourceType.QVType>())
        {
            string name = type.ToString().Replace("Crops_", "Crop_", StringComparison.Ordinal);
            entityKeys.Add(type, ("FarmSource_" + name, "FarmSourceDesc_" + name));
        }
        foreach (var type in TypeMembers.Of<QVFarmProduceType.QVType>())
        {
            // The item is what follows the first underscore, so Fish_Random gives Random. Without
            // an underscore IndexOf returns -1, the slice starts at 0 and the item is the whole
            // name.
            string name = type.ToString(), item = name[(name.IndexOf('_') + 1)..];
            // A member without a kind gets no entry, so both its keys are the empty text.
            if (QVFarmProduceType.KindOf(type) == QVFarmProduceType.QVKind.None) continue;
            // Crops and fruits are called like what they grow on, which has the same number.
            string key = entityKeys.TryGetValue((QVFarmSourceType.QVType)type, out var source) ? source.Name : "FarmProduce_" + name;
            // Fish share the one key FarmProduceDesc_Fish, except Fish_Random, which has no
            // description. Other produce uses the item alone, so two members with the same item
            // would share a description.
            string description = type == QVFarmProduceType.QVType.Fish_Random ? "" : "FarmProduceDesc_" + (QVFarmProduceType.IsTypeFish(type) ? "Fish" : item);
            // Add throws on a type that is in the table already. That would happen inside the
            // static constructor and leave the whole class unusable.
            entityKeys.Add(type, (key, description));
        }
        foreach (var type in QVFarmProcessedType.GetAllTypes()) entityKeys.Add(type, ("FarmProcessed_" + type, "FarmProcessedDesc_" + type));
        // Dishes have no description key. The member is spelled BeafSteak but its key is
        // Menu_BeefSteak, so this one cannot follow from the name.
        foreach (var type in QVMenuType.GetAllMenuTypes())
            entityKeys.Add(type, (type == QVMenuType.QVType.BeafSteak ? "Menu_BeefSteak" : "Menu_" + type, ""));
    }

    /// <summary>
    /// An empty result does not prove that the type is unknown: FarmSource_Sign is in the table
    /// with a description and an empty name.
    /// </summary>
    public static string KeyOfEntityType(QVEntityTypeContainer type) => entityKeys.TryGetValue(type, out var keys) ? keys.Name : "";
    public static string KeyOfEntityDescription(QVEntityTypeContainer type) => entityKeys.TryGetValue(type, out var keys) ? keys.Description : "";
    public string NameOfEntityType(QVEntityTypeContainer type) => GetLocalizedString(KeyOfEntityType(type));

    /// <summary>
    /// The menu type converts to the container, so this finds the entries that AddRegularKeys made
    /// for the dishes.
    /// </summary>
    public static string KeyOfMenu(QVMenuType.QVType menuType) => KeyOfEntityType(menuType);
    public string NameOfMenu(QVMenuType.QVType menuType) => GetLocalizedString(KeyOfMenu(menuType));

    /// <summary>
    /// Zero and numbers without a member give the empty key, so an unset role never appears as a
    /// text such as StaffRole_0. Otherwise the member's name stands between prefix and suffix:
    /// FoodProcessingWorker with "StaffRole_" and "_Desc" gives
    /// StaffRole_FoodProcessingWorker_Desc.
    /// </summary>
    static string MemberKey<T>(string prefix, T value, string suffix = "") where T : struct, Enum =>
        Convert.ToInt32(value) != 0 && Enum.IsDefined(value) ? prefix + value + suffix : "";

    public static string KeyOfStaffRole(QVStaffType.QVKind role) => MemberKey("StaffRole_", role);
    public static string KeyOfStaffRoleDescription(QVStaffType.QVKind role) => MemberKey("StaffRole_", role, "_Desc");
    public string StaffRoleOf(QVStaffType.QVKind role) => GetLocalizedString(KeyOfStaffRole(role));

    /// <summary>
    /// The general rule would turn Play_Staff_Staff into UIMenu_Staff_Staff, so it and
    /// Play_Bank_Bank are named one by one. A member without Play_ in its name is its own key.
    /// </summary>
    public static string KeyOfMenuItemType(QVTabMenuItemType type) => type switch
    {
        QVTabMenuItemType.OrderAppMain => "",
        QVTabMenuItemType.Play_Staff_Staff => "UIMenu_Staff",
        QVTabMenuItemType.Play_Bank_Bank => "UIMenu_Bank",
        _ => MemberKey("", type).Replace("Play_", "UIMenu_", StringComparison.Ordinal),
    };
    public string NameOfMenuItemType(QVTabMenuItemType type) => GetLocalizedString(KeyOfMenuItemType(type));

    public string NameOfWorkSpeedType(DescriptorElement.QVWorkSpeedType type) => GetLocalizedString(MemberKey("WorkSpeed_", type));
    public string DescriptionOfWorkSpeedType(DescriptorElement.QVWorkSpeedType type) => GetLocalizedString(MemberKey("WorkSpeedDesc_", type));

    /// <summary>
    /// Two filters have keys that differ from their member names: the rule alone would give
    /// OrderAppFilter_Furniture_CustomerTable for the first.
    /// </summary>
    public static string KeyOfOrderAppFilter(QVOrderAppFilterType.QVType type) => type switch
    {
        QVOrderAppFilterType.QVType.Furniture_CustomerTable => "OrderAppFilter_Furniture_Table",
        QVOrderAppFilterType.QVType.Furniture_ProcessingUnits => "OrderAppFilter_Furniture_ProcessingUnit",
        _ => MemberKey("OrderAppFilter_", type),
    };

    /// <summary>
    /// These keys share no pattern with the members, so each factor needs its own line; one that is
    /// not listed shows the empty text.
    /// </summary>
    public string NameOfStoreRatingFactor(DescriptorElement.QVStoreRatingFactorType type) => GetLocalizedString(type switch
    {
        DescriptorElement.QVStoreRatingFactorType.TotalCustomer => "TextTotalCustomer",
        DescriptorElement.QVStoreRatingFactorType.TotalSales => "TextTotalSales",
        DescriptorElement.QVStoreRatingFactorType.MenuVariety => "TextMenuVariety",
        DescriptorElement.QVStoreRatingFactorType.TableCountInCity => "TableCountInBranch",
        _ => "",
    });

    /// <summary>
    /// Just the word is translated; the number follows it in every language.
    /// </summary>
    public string NameOfStoreSection(int section) => $"{GetLocalizedString(TextSECTION)} {section}";
}
