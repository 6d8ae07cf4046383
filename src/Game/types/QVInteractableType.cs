/*
 * Numbers everything that can stand in the world and answers questions about a number: its family,
 * where it may go, whether it can be sold and how much floor it takes. KindOf turns a number into
 * its kind, and the other tests, sizes and lists mainly build on that answer, so a family it does
 * not know quietly fails them. A few tests compare numbers directly, because they cut across kinds
 * or pick out part of one. The lists are built once, when the class is initialised, and the
 * getters hand out those same lists.
 */
using System.Numerics;

namespace Game;

/// <summary>
/// Everything that can be met, placed or used in the world. The numbers are saved. Each family is a block between two
/// marks, and any number inside the block is of the block's kind.
/// </summary>
public static partial class QVInteractableType
{
    /// <summary>
    /// A renumbered member would turn an object in an old save into something else. A new member
    /// takes a free number inside its family's block, and where KindOf reads that block as a range,
    /// the tests pick it up without change.
    /// </summary>
    public enum QVType
    {
        None = 0,
        NotUsed = 1,
        Counter_FrontDesk_Begin = 10, Counter_FrontDesk1 = 11, Counter_FrontDesk2 = 12, Counter_FrontDesk_End = 99,
        MenuServeTable_Begin = 200, MenuServeTable_Front = 201, MenuServeTable_End = 299,
        TrashCan_Begin = 2000, TrashCan_TrashCan = 2001, TrashCan_End = 2002,
        TipBox = 3001,
        StoreSignBoard = 3101, MenuTag_Main = 3111,
        /// <summary>
        /// A span over several families, not a family of its own: it holds the blocks from tables
        /// at 40000 to decorators at 51999. KindOf has no arm for it, so a number between the inner
        /// blocks, such as 45000, has kind None and still passes IsTypeInventory.
        /// </summary>
        Inventory_Begin = 4499, Inventory_End = 59999,
        Table_Begin = 40000, Table_TableAnd2Chair_1 = 40101, Table_TableAnd4Chair_1 = 40111, Table_TableAnd4Chair_2 = 40112, Table_End = 40999,
        BoxShelf_Begin = 41000, BoxShelf_BoxShelf = 41001, BoxShelf_End = 41049,
        /// <summary>
        /// Storage has its own block right behind the shelves, so 41051 is no box shelf to
        /// IsTypeBoxShelf and fails the install and farm zone tests, although it lies in the
        /// inventory span.
        /// </summary>
        BoxShelfStorage_Begin = 41050, BoxShelfStorage_Storage = 41051, BoxShelfStorage_End = 41099,
        FarmSilo_Begin = 41100, FarmSilo_Silo = 41101, FarmSilo_End = 41199,
        Sprinkler_Begin = 41300, Sprinkler_Sprinkler = 41301, Sprinkler_End = 41399,
        FarmProcessUnit_Begin = 42000, FarmProcessUnit_Mill = 42001, FarmProcessUnit_CheeseMaker = 42011, FarmProcessUnit_SausageMaker = 42021,
        FarmProcessUnit_CoffeeMaker = 42031, FarmProcessUnit_End = 42499,
        Cooker_Begin = 42501, Cooker_Pan = 42511, Cooker_Oven = 42521, Cooker_CookingPot = 42531, Cooker_Fryer = 42541, Cooker_Juicer = 42801,
        Cooker_CoffeeMachine = 42811, Cooker_End = 42999,
        ServingStation_Begin = 43000, ServingStation_ServingStation = 43001, ServingStation_End = 43002,
        Decorator_Begin = 50000, Decorator_Pot_1 = 51011, Decorator_Pot_2 = 51012, Decorator_Pot_3 = 51013, Decorator_Pot_4 = 51014,
        Decorator_Pot_5 = 51015, Decorator_End = 51999,
        ContainerBox_Begin = 60000, ContainerBox_Furniture = 60011, ContainerBox_Entity_Wheat = 60101, ContainerBox_Entity_Corn = 60102,
        ContainerBox_Entity_Potato = 60103, ContainerBox_Entity_Tomato = 60104, ContainerBox_Entity_Paprika = 60105,
        ContainerBox_Entity_Carrot = 60106, ContainerBox_Entity_Mushroom = 60107, ContainerBox_Entity_Apple = 60201,
        ContainerBox_Entity_Grape = 60202, ContainerBox_Entity_Cherry = 60203, ContainerBox_Entity_Orange = 60204, ContainerBox_Entity_Coffee = 60271,
        ContainerBox_Entity_Chicken = 60301, ContainerBox_Entity_Cow = 60302, ContainerBox_Entity_Pig = 60303, ContainerBox_FarmProduce = 61001,
        ContainerBox_End = 69999,
        CustomerTray = 90201, CustomerTrayTrash = 90202, CustomerPaymentType = 90301,
        /// <summary>
        /// The distance from the mark is the zone's own number: 100023 is FarmZone_23. The block
        /// has room up to 101998, and the fishing zones follow at 102000.
        /// </summary>
        FarmZone_Begin = 100000, FarmZone_1 = 100001, FarmZone_2 = 100002, FarmZone_3 = 100003, FarmZone_4 = 100004, FarmZone_5 = 100005,
        FarmZone_6 = 100006, FarmZone_7 = 100007, FarmZone_8 = 100008, FarmZone_9 = 100009, FarmZone_10 = 100010, FarmZone_11 = 100011,
        FarmZone_12 = 100012, FarmZone_13 = 100013, FarmZone_14 = 100014, FarmZone_15 = 100015, FarmZone_16 = 100016, FarmZone_17 = 100017,
        FarmZone_18 = 100018, FarmZone_19 = 100019, FarmZone_20 = 100020, FarmZone_21 = 100021, FarmZone_22 = 100022, FarmZone_23 = 100023,
        FarmZone_24 = 100024, FarmZone_25 = 100025, FarmZone_26 = 100026, FarmZone_27 = 100027, FarmZone_28 = 100028, FarmZone_29 = 100029,
        FarmZone_30 = 100030, FarmZone_31 = 100031, FarmZone_32 = 100032, FarmZone_33 = 100033, FarmZone_34 = 100034, FarmZone_35 = 100035,
        FarmZone_36 = 100036, FarmZone_37 = 100037, FarmZone_38 = 100038, FarmZone_39 = 100039, FarmZone_40 = 100040, FarmZone_41 = 100041,
        FarmZone_42 = 100042, FarmZone_43 = 100043, FarmZone_44 = 100044, FarmZone_45 = 100045, FarmZone_46 = 100046, FarmZone_47 = 100047,
        FarmZone_48 = 100048, FarmZone_49 = 100049, FarmZone_50 = 100050, FarmZone_51 = 100051, FarmZone_52 = 100052, FarmZone_53 = 100053,
        FarmZone_54 = 100054, FarmZone_55 = 100055, FarmZone_End = 101999,
        FishingZone_Begin = 102000, FishingZone_1 = 102001, FishingZone_2 = 102002, FishingZone_3 = 102003, FishingZone_4 = 102004,
        FishingZone_5 = 102005, FishingZone_6 = 102006, FishingZone_7 = 102007, FishingZone_8 = 102008, FishingZone_9 = 102009,
        FishingZone_End = 102099,
        TableZone_Begin = 102100, TableZone_1 = 102101, TableZone_2 = 102102, TableZone_3 = 102103, TableZone_4 = 102104, TableZone_5 = 102105,
        TableZone_6 = 102106, TableZone_7 = 102107, TableZone_8 = 102108, TableZone_9 = 102109, TableZone_10 = 102110, TableZone_End = 102199,
        FishingNetShop = 103001, FishingPoint = 103101,
        /// <summary>
        /// Pens form a block inside the field block: a number from 105011 to 105098 is a pen and
        /// also of kind FarmField, while 105001 and 105002 are fields but not pens.
        /// </summary>
        FarmField_Begin = 105000, FarmField_Crop = 105001, FarmField_Fruits = 105002, FarmField_Cage_Begin = 105010, FarmField_CageChicken = 105011,
#pragma warning disable CA1069 // The pens are the last of the fields.
        /// <summary>
        /// Both end marks are 105099, which the two range checks exclude, so a new pen must stay
        /// below it. If the block grows, the two marks have to move together.
        /// </summary>
        FarmField_CageCow = 105021, FarmField_CagePig = 105022, FarmField_Cage_End = 105099, FarmField_End = 105099,
#pragma warning restore CA1069
        FarmProduceBasket_Begin = 110000, FarmProduceBasket_Egg = 110001, FarmProduceBasket_Milk = 110002, FarmProduceBasket_Fish = 110003,
        FarmProduceBasket_End = 110099,
        FarmFeedBin_Begin = 120000, FarmFeedBin_Water = 120101, FarmFeedBin_Feed_Chicken = 120201, FarmFeedBin_Feed_Cow = 120211,
        FarmFeedBin_Feed_Pig = 120221, FarmFeedBin_End = 120999,
        FarmSource_Sign = 130001,
    }

    /// <summary>
    /// These numbers have no link with those of QVType, so a cast between the two enums is
    /// meaningless: Cooker_Pan is 42511 while its kind, InventoryCooker, is 531. KindOf is the way
    /// across.
    /// </summary>
    public enum QVKind
    {
        None = 0, NotUsed = 1, StoreSignBoard = 11, MenuTag = 12, Counter = 101, MenuServeTable = 151, InventoryIngredient = 201,
        InventoryTable = 301, InventoryBoxShelf = 401, InventoryFarmSilo = 501, InventorySprinkler = 511, InventoryFarmProcessUnit = 521,
        InventoryCooker = 531, InventoryServingStation = 541, InventoryDecoratorPot = 5001, BoxShelfStorage = 5101, ContainerBox = 10001,
        CustomerPaymentType = 11001, CustomerTray = 11011, TrayTrash = 20001, TrashCan = 20002, TipBox = 20011, FarmZone = 50001, FishingZone = 50002,
        TableZone = 50003, FarmField = 50101, FarmProduceBasket = 51001, FarmFeedBin = 51011, FishingNetShop = 60001, FishingPoint = 61001,
        FarmSource_Sign = 70001,
    }

    /// <summary>How the places in a box or on a shelf are laid out.</summary>
    public enum QVContainerSpaceType
    {
        None = 0, Space1x1 = 101, Space2x2Narrow = 201, Space2x2Medium = 202, Space2x2Wide = 203, Space3x3Narrow = 301, Space3x3Medium = 302,
        Space3x3Wide = 303, Space4x2Narrow = 401, Space4x2Medium = 402, Space4x2Wide = 403, Space4x3Narrow = 501, Space4x3Medium = 502,
        Space4x3Wide = 503, SpaceCircle12Narrow = 601, SpaceCircle12Medium = 602, SpaceCircle12Wide = 603, SpaceIngredient8Set = 701,
        SpaceIngredientLiquid = 801,
    }

    /// <summary>
    /// Ranges leave out both marks: 42531 lies above 42501 and below 42999 and gives
    /// InventoryCooker, while 42501 itself gives None. Families with a single member are matched by
    /// that exact number, so a second member there needs its own arm. The blocks tested here do not
    /// overlap, so the order of the arms does not matter. Whatever has no arm ends as None, which
    /// the tests, the footprint and the front treat as not allowed or zero.
    /// </summary>
    public static QVKind KindOf(QVType type) => type switch
    {
        QVType.NotUsed => QVKind.NotUsed,
        > QVType.Counter_FrontDesk_Begin and < QVType.Counter_FrontDesk_End => QVKind.Counter,
        > QVType.MenuServeTable_Begin and < QVType.MenuServeTable_End => QVKind.MenuServeTable,
        QVType.TrashCan_TrashCan => QVKind.TrashCan,
        QVType.TipBox => QVKind.TipBox,
        QVType.StoreSignBoard => QVKind.StoreSignBoard,
        QVType.MenuTag_Main => QVKind.MenuTag,
        > QVType.Table_Begin and < QVType.Table_End => QVKind.InventoryTable,
        > QVType.BoxShelf_Begin and < QVType.BoxShelf_End => QVKind.InventoryBoxShelf,
        > QVType.BoxShelfStorage_Begin and < QVType.BoxShelfStorage_End => QVKind.BoxShelfStorage,
        > QVType.FarmSilo_Begin and < QVType.FarmSilo_End => QVKind.InventoryFarmSilo,
        > QVType.Sprinkler_Begin and < QVType.Sprinkler_End => QVKind.InventorySprinkler,
        > QVType.FarmProcessUnit_Begin and < QVType.FarmProcessUnit_End => QVKind.InventoryFarmProcessUnit,
        > QVType.Cooker_Begin and < QVType.Cooker_End => QVKind.InventoryCooker,
        QVType.ServingStation_ServingStation => QVKind.InventoryServingStation,
        > QVType.Decorator_Begin and < QVType.Decorator_End => QVKind.InventoryDecoratorPot,
        > QVType.ContainerBox_Begin and < QVType.ContainerBox_End => QVKind.ContainerBox,
        QVType.CustomerTray => QVKind.CustomerTray,
        QVType.CustomerTrayTrash => QVKind.TrayTrash,
        QVType.CustomerPaymentType => QVKind.CustomerPaymentType,
        > QVType.FarmZone_Begin and < QVType.FarmZone_End => QVKind.FarmZone,
        > QVType.FishingZone_Begin and < QVType.FishingZone_End => QVKind.FishingZone,
        > QVType.TableZone_Begin and < QVType.TableZone_End => QVKind.TableZone,
        QVType.FishingNetShop => QVKind.FishingNetShop,
        QVType.FishingPoint => QVKind.FishingPoint,
        > QVType.FarmField_Begin and < QVType.FarmField_End => QVKind.FarmField,
        > QVType.FarmProduceBasket_Begin and < QVType.FarmProduceBasket_End => QVKind.FarmProduceBasket,
        > QVType.FarmFeedBin_Begin and < QVType.FarmFeedBin_End => QVKind.FarmFeedBin,
        QVType.FarmSource_Sign => QVKind.FarmSource_Sign,
        _ => QVKind.None,
    };

    public static bool IsTypeCounter(QVType type) => KindOf(type) == QVKind.Counter;
    /// <summary>
    /// Gives the same answer as IsTypeCounter, since the enum has no kiosk number.
    /// </summary>
    public static bool IsTypeCounterOrKiosk(QVType type) => IsTypeCounter(type);
    public static bool IsTypeMenuServeTable(QVType type) => KindOf(type) == QVKind.MenuServeTable;
    public static bool IsTypeTrashCan(QVType type) => KindOf(type) == QVKind.TrashCan;
    /// <summary>
    /// Compares numbers, not kinds, so everything from 4500 to 59998 passes, even an inner mark
    /// such as Table_Begin (40000), whose kind is None. Boxes from 60000 and fields from 105000 lie
    /// outside.
    /// </summary>
    public static bool IsTypeInventory(QVType type) => type is > QVType.Inventory_Begin and < QVType.Inventory_End;
    public static bool IsTypeTable(QVType type) => KindOf(type) == QVKind.InventoryTable;
    public static bool IsTypeBoxShelf(QVType type) => KindOf(type) == QVKind.InventoryBoxShelf;
    public static bool IsTypeBoxShelfStorage(QVType type) => KindOf(type) == QVKind.BoxShelfStorage;
    public static bool IsTypeFarmProcessUnit(QVType type) => KindOf(type) == QVKind.InventoryFarmProcessUnit;
    public static bool IsTypeCooker(QVType type) => KindOf(type) == QVKind.InventoryCooker;
    /// <summary>
    /// Joins the two kinds that turn goods into others: both the mill (42001) and the pan (42511)
    /// pass, while IsTypeFarmProcessUnit accepts only the first.
    /// </summary>
    public static bool IsTypeProcessingUnit(QVType type) => IsTypeFarmProcessUnit(type) || IsTypeCooker(type);
    public static bool IsTypeServingStation(QVType type) => KindOf(type) == QVKind.InventoryServingStation;
    public static bool IsTypeDecorator(QVType type) => KindOf(type) == QVKind.InventoryDecoratorPot;
    public static bool IsTypeContainerBox(QVType type) => KindOf(type) == QVKind.ContainerBox;
    /// <summary>
    /// Narrower than IsTypeContainerBox: only 61001 passes, not the boxes for furniture or for
    /// single sources such as 60101.
    /// </summary>
    public static bool IsTypeContainerBoxForFarmProduce(QVType type) => type == QVType.ContainerBox_FarmProduce;
    public static bool IsTypeZoneFarm(QVType type) => KindOf(type) == QVKind.FarmZone;
    public static bool IsTypeZoneTable(QVType type) => KindOf(type) == QVKind.TableZone;
    public static bool IsTypeFarmField(QVType type) => KindOf(type) == QVKind.FarmField;
    public static bool IsTypeFarmFieldCrop(QVType type) => type == QVType.FarmField_Crop;
    public static bool IsTypeFarmFieldFruits(QVType type) => type == QVType.FarmField_Fruits;
    public static bool IsTypeFarmFieldAnimal(QVType type) => type is > QVType.FarmField_Cage_Begin and < QVType.FarmField_Cage_End;

    /// <summary>
    /// Reads only the InteractableType of the pair, so a pair that has None there is refused.
    /// Boxes, zones and box shelf storage are refused as well, being of kinds not listed.
    /// </summary>
    public static bool CanInstallInteractableTypeAtPlace(QVEntityTypeContainer pair) => KindOf(pair.InteractableType) is
        QVKind.Counter or QVKind.InventoryTable or QVKind.InventoryBoxShelf or QVKind.InventoryFarmSilo or QVKind.InventorySprinkler or
        QVKind.InventoryFarmProcessUnit or QVKind.InventoryCooker or QVKind.InventoryServingStation or QVKind.InventoryDecoratorPot or QVKind.FarmField;

    /// <summary>
    /// Units, cookers, tables and serving stations can be installed but not on a farm zone.
    /// BelongsOnFarm starts from this list, so a kind added here also counts as farm-only unless it
    /// is excepted there.
    /// </summary>
    public static bool IsPlaceableOnFarmZone(QVType type) =>
        KindOf(type) is QVKind.InventoryBoxShelf or QVKind.InventoryFarmSilo or QVKind.InventorySprinkler or QVKind.FarmField;

    /// <summary>Shelves also stand in the store.</summary>
    public static bool BelongsOnFarm(QVType type) => IsPlaceableOnFarmZone(type) && !IsTypeBoxShelf(type);

    /// <summary>
    /// Fields are asked for separately because their numbers, from 105001, lie beyond the inventory
    /// span. Counters, boxes and zones pass neither test.
    /// </summary>
    public static bool IsResellable(QVType type) => IsTypeFarmField(type) || IsTypeInventory(type);

    /// <summary>
    /// Stricter than CanInstallInteractableTypeAtPlace: counters, decorators and fields can be
    /// installed but are not furniture for sale. The furniture list is filtered with this test
    /// during class initialisation.
    /// </summary>
    public static bool IsSellableFurnitureInOrderApp(QVType type) => KindOf(type) is
        QVKind.InventoryTable or QVKind.InventoryBoxShelf or QVKind.InventoryFarmSilo or QVKind.InventorySprinkler or
        QVKind.InventoryFarmProcessUnit or QVKind.InventoryCooker or QVKind.InventoryServingStation;

    /// <summary>Every counter hands its orders off at the front table.</summary>
    public static QVType GetMenuServeTableFor(QVType counterType) => IsTypeCounter(counterType) ? QVType.MenuServeTable_Front : QVType.None;

    /// <summary>The footprint in metres, width by depth; what has none takes no place on a farm zone.</summary>
    public static Vector2 SizeOfEntity(QVEntityTypeContainer pair) => KindOf(pair.InteractableType) switch
    {
        QVKind.InventoryTable => pair.InteractableType switch
        {
            QVType.Table_TableAnd2Chair_1 => new(2, 1),
            QVType.Table_TableAnd4Chair_1 or QVType.Table_TableAnd4Chair_2 => new(4, 4),
            _ => new(1, 1),
        },
        QVKind.InventoryBoxShelf => new(2, 1),
        QVKind.InventoryFarmSilo => new(4, 4),
        QVKind.FarmField => IsTypeFarmFieldAnimal(pair.InteractableType) ? new(4, 4) : new(1, 1),
        QVKind.InventorySprinkler or QVKind.InventoryFarmProcessUnit or QVKind.InventoryCooker or QVKind.InventoryDecoratorPot => new(1, 1),
        QVKind.InventoryServingStation => new(1.6f, 1),
        _ => Vector2.Zero,
    };

    /// <summary>The room before its front, as wide and as deep, where whoever uses it stands; none for what has no front.</summary>
    public static Vector2 FrontOfEntity(QVEntityTypeContainer pair)
    {
        // In metres and the same for every front, so only the width depends on the kind: a serving
        // station gets 1.6 by 0.8, a cooker 1 by 0.8.
        const float Depth = 0.8f;
        // Taking the width from SizeOfEntity lets a front follow a changed footprint. The silo is
        // the exception, with a front of 2.8 before a footprint 4 wide, so its value has to be
        // adjusted by hand. Tables, sprinklers, decorators and fields get zero.
        return KindOf(pair.InteractableType) switch
        {
            // Beds may lie left and right of its door.
            QVKind.InventoryFarmSilo => new(2.8f, Depth),
            QVKind.InventoryBoxShelf or QVKind.InventoryServingStation or QVKind.InventoryCooker or QVKind.InventoryFarmProcessUnit => new(SizeOfEntity(pair).X, Depth),
            _ => Vector2.Zero,
        };
    }

    /// <summary>
    /// Initialisers run from top to bottom, so all must stay ahead of furniture and ofKind, which
    /// read it; behind them it would still be null and the class would fail to initialise. The
    /// tests they call run at that moment too and must not use these fields.
    /// </summary>
    static readonly List<QVType> all = TypeMembers.Of<QVType>(), furniture = all.FindAll(IsSellableFurnitureInOrderApp);
    /// <summary>
    /// Only kinds with at least one member become keys, and the getters index without a check, so a
    /// kind that lost its last member would make its getter throw.
    /// </summary>
    static readonly Dictionary<QVKind, List<QVType>> ofKind = all.GroupBy(KindOf).ToDictionary(kind => kind.Key, kind => kind.ToList());

    // Shared lists: callers must not change them.
    public static List<QVType> InventoryCooker_GetAllTypes() => ofKind[QVKind.InventoryCooker];
    public static List<QVType> ContainerBox_GetAllTypes() => ofKind[QVKind.ContainerBox];
    public static List<QVType> CounterForStaff_GetAllTypes() => ofKind[QVKind.Counter];
    /// <summary>
    /// Spans seven kinds, unlike the other getters, which each return a single group of ofKind.
    /// </summary>
    public static List<QVType> Furniture_GetAllTypes() => furniture;
    public static List<QVType> Decorator_GetAllTypes() => ofKind[QVKind.InventoryDecoratorPot];
    public static List<QVType> FishingZone_GetAllTypes() => ofKind[QVKind.FishingZone];
    public static List<QVType> FarmField_GetAllTypes() => ofKind[QVKind.FarmField];
}
