/*
 * Maps the kinds of things to template keys and hands out pooled objects for them. Furniture and
 * fields stand in a written table, while goods and dishes are matched by name when the class is
 * first used; the static constructor then adds the boxes of farm sources. After that the tables
 * are only read. A Popup method finds its key, and _Popup either stops at None or passes it on to
 * PopupObject.
 */
using Engine;
using static Game.QVInteractableType;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>Goods, furniture, dishes and fences by their kind. What has no template gives none.</summary>
public sealed partial class ObjectPoolManager
{
    /// <summary>
    /// Written out because these names follow no single rule: BoxShelf_BoxShelf belongs to
    /// QVPfBoxShelf, FarmField_Crop to QVPfFarmFieldCrops. The static constructor adds more boxes,
    /// so this list is not the whole table.
    /// </summary>
    static readonly Dictionary<QVType, Key> interactables = new()
    {
        [QVType.Table_TableAnd2Chair_1] = Key.QVPfTableTableAnd2Chair_1,
        [QVType.Table_TableAnd4Chair_1] = Key.QVPfTableTableAnd4Chair_1,
        [QVType.Table_TableAnd4Chair_2] = Key.QVPfTableTableAnd4Chair_2,
        [QVType.BoxShelf_BoxShelf] = Key.QVPfBoxShelf,
        [QVType.FarmSilo_Silo] = Key.QVPfFarmSilo,
        [QVType.Sprinkler_Sprinkler] = Key.QVPfFarmSprinkler,
        [QVType.FarmProcessUnit_Mill] = Key.QVPfFarmProcessUnitMill,
        [QVType.FarmProcessUnit_CheeseMaker] = Key.QVPfFarmProcessUnitCheeseMaker,
        [QVType.FarmProcessUnit_SausageMaker] = Key.QVPfFarmProcessUnitSausageMaker,
        [QVType.FarmProcessUnit_CoffeeMaker] = Key.QVPfFarmProcessUnitCoffeeMaker,
        [QVType.Cooker_Pan] = Key.QVPfCookerPan,
        [QVType.Cooker_Oven] = Key.QVPfCookerOven,
        [QVType.Cooker_CookingPot] = Key.QVPfCookerCookingPot,
        [QVType.Cooker_Fryer] = Key.QVPfCookerFryer,
        [QVType.Cooker_Juicer] = Key.QVPfCookerJuicer,
        [QVType.Cooker_CoffeeMachine] = Key.QVPfCookerCoffeeMachine,
        [QVType.ServingStation_ServingStation] = Key.QVPfServingStation,
        [QVType.Decorator_Pot_1] = Key.QVPfDecoratorPot_1,
        [QVType.Decorator_Pot_2] = Key.QVPfDecoratorPot_2,
        [QVType.Decorator_Pot_3] = Key.QVPfDecoratorPot_3,
        [QVType.Decorator_Pot_4] = Key.QVPfDecoratorPot_4,
        [QVType.Decorator_Pot_5] = Key.QVPfDecoratorPot_5,
        [QVType.ContainerBox_Furniture] = Key.QVPfContainerBoxFurniture,
        [QVType.ContainerBox_FarmProduce] = Key.QVPfContainerBoxFarmProduce,
        [QVType.FarmField_Crop] = Key.QVPfFarmFieldCrops,
        [QVType.FarmField_Fruits] = Key.QVPfFarmFieldFruits,
        [QVType.FarmField_CageChicken] = Key.QVPfFarmFieldCageChicken,
        [QVType.FarmField_CageCow] = Key.QVPfFarmFieldCageCow,
        [QVType.FarmField_CagePig] = Key.QVPfFarmFieldCagePig,
        [QVType.FarmProduceBasket_Egg] = Key.QVPfFarmProduceBasketEgg,
        [QVType.FarmProduceBasket_Milk] = Key.QVPfFarmProduceBasketMilk,
        [QVType.FarmProduceBasket_Fish] = Key.QVPfFarmProduceBasketFish,
    };

    // The templates of goods are named after them.
    static readonly Dictionary<QVFarmSourceType.QVType, Key> farmSources = _Named<QVFarmSourceType.QVType>("QVPfFarmSource");
    /// <summary>
    /// Enum names are the link here: renaming a kind without its key drops the entry without an
    /// error, and the thing can no longer be handed out.
    /// </summary>
    static readonly Dictionary<QVFarmProduceType.QVType, Key> farmProduce = _Named<QVFarmProduceType.QVType>("QVPfFarmProduce");
    static readonly Dictionary<QVFarmProcessedType.QVType, Key> farmProcessed = _Named<QVFarmProcessedType.QVType>("QVPfFarmProcessed");
    static readonly Dictionary<QVMenuType.QVType, Key> menus = _Named<QVMenuType.QVType>("QVPfMenu");

    // Seeds, saplings and young animals come in boxes that are named after them, too.
    static ObjectPoolManager()
    {
        // Runs after the field initializers above, so both tables are filled by now. Animal_Cow
        // with the key QVPfFarmSourceAnimalCow leads to ContainerBox_Entity_Cow and
        // QVPfContainerBoxAnimalCow; the entry is made only if both names exist. A source that has
        // a key must have an underscore in its name, or the index fails and the whole class cannot
        // be used.
        foreach (var (source, key) in farmSources)
            if (Enum.TryParse("ContainerBox_Entity_" + source.ToString().Split('_')[1], out QVType box) && Enum.TryParse($"{key}".Replace("FarmSource", "ContainerBox"), out Key boxKey))
                interactables[box] = boxKey;
    }

    /// <summary>
    /// Pairs each member of T with the key whose name is the start plus the member's name, without
    /// underscores and with Crops and Fruits in the singular. With the start QVPfFarmSource,
    /// Animal_Cow is looked up as QVPfFarmSourceAnimalCow.
    /// </summary>
    static Dictionary<T, Key> _Named<T>(string start) where T : struct, Enum
    {
        var keys = new Dictionary<T, Key>();
        // The singular has to be made before the general removal of underscores, since it is
        // recognised by the underscore behind the word. Upper and lower case must match, and a
        // member without a key is left out.
        foreach (var type in Enum.GetValues<T>())
            if (Enum.TryParse(start + type.ToString().Replace("Crops_", "Crop").Replace("Fruits_", "Fruit").Replace("_", ""), out Key key)) keys[type] = key;
        return keys;
    }

    /// <summary>The template of a thing; none for what stands in the city from the start.</summary>
    public static Key KeyOf(QVEntityTypeContainer type) => type.Category switch
    {
        QVEntityTypeContainer.QVEntityTypeContainerCategory.FarmSourceType => farmSources.GetValueOrDefault(type.FarmSourceType),
        QVEntityTypeContainer.QVEntityTypeContainerCategory.FarmProduceType => farmProduce.GetValueOrDefault(type.FarmProduceType),
        QVEntityTypeContainer.QVEntityTypeContainerCategory.FarmProcessedType => farmProcessed.GetValueOrDefault(type.FarmProcessedType),
        QVEntityTypeContainer.QVEntityTypeContainerCategory.InteractableType => interactables.GetValueOrDefault(type.InteractableType),
        QVEntityTypeContainer.QVEntityTypeContainerCategory.FeedType => type.FeedType switch
        {
            QVFeedType.QVType.FeedChicken => Key.QVPfFarmFeedForChicken,
            QVFeedType.QVType.FeedPig => Key.QVPfFarmFeedForPig,
            QVFeedType.QVType.FeedCow => Key.QVPfFarmFeedForCow,
            _ => Key.None,
        },
        _ => Key.None,
    };

    /// <summary>
    /// A dish that is not in the table gives the enum's zero value. _Popup takes that for no
    /// template only as long as None is zero; the lookups by category above rely on the same.
    /// </summary>
    public static Key KeyOf(QVMenuType.QVType type) => menus.GetValueOrDefault(type);

    public T? PopupEntity<T>(QVEntityTypeContainer type, SceneObject? parent) where T : class => _Popup<T>(KeyOf(type), parent);

    public T? PopupMenu<T>(QVMenuType.QVType type, SceneObject? parent) where T : class => _Popup<T>(KeyOf(type), parent);

    /// <summary>
    /// The shape alone decides the template; position and turn are left to the caller, as the pool
    /// puts the piece at its parent's start.
    /// </summary>
    public T? PopupFarmZoneFense<T>(QVFarmZoneFenceType type, SceneObject? parent) where T : class => _Popup<T>(type switch
    {
        QVFarmZoneFenceType.Straight_NoCorner => Key.QVPfFarmZoneFenceStraightNoCorner,
        QVFarmZoneFenceType.Straight_OneCorner => Key.QVPfFarmZoneFenceStraightOneCorner,
        QVFarmZoneFenceType.Straight_TwoCorner => Key.QVPfFarmZoneFenceStraightTwoCorner,
        QVFarmZoneFenceType.Corner => Key.QVPfFarmZoneFenceCorner,
        _ => Key.None,
    }, parent);

    public T? PopupUIPaymentMethod<T>(DescriptorElement.QVPaymentType type, SceneObject? parent) where T : class => _Popup<T>(type switch
    {
        DescriptorElement.QVPaymentType.CreditCard => Key.QVPfUICheckoutCard,
        DescriptorElement.QVPaymentType.Cash => Key.QVPfUICheckoutCash,
        _ => Key.None,
    }, parent);

    /// <summary>
    /// Stops None before the pool, which would otherwise use it as a queue key and look for a
    /// template of that name. Callers get null for a kind without a template.
    /// </summary>
    T? _Popup<T>(Key key, SceneObject? parent) where T : class => key == Key.None ? null : PopupObject<T>(key, parent);
}
