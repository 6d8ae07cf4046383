/*
 * Compares templates and tables with what the game relies on and returns each shortfall as a Gap.
 * All joins the separate checks into one list, together with the problems that DesignCheck and
 * TextCheck find. The check of parts is driven by the table needs: MissingParts takes one template
 * copy after another from Copies, picks the needs whose key range covers it, and hands the objects
 * concerned to Look. A copy lives only for its round of that loop, so a Gap holds strings and no
 * objects. MissingTemplates and TemplatesWithoutClass are not part of All.
 */
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>Goes through everything that the game brings and lists what is missing.</summary>
public static partial class ContentCheck
{
    /// <summary>
    /// Two gaps with the same strings are equal, which is what lets Distinct fold repeated findings
    /// into one.
    /// </summary>
    public readonly record struct Gap(string Where, string What);

    /// <summary>Everything at once, except templates that nobody has made yet.</summary>
    public static List<Gap> All(QVStaticData data) =>
    [
        .. MissingParts(), .. ThingsWithoutTemplate(), .. PeopleWhoNeverCome(), .. ThingsWithoutGround(), .. MissingInPhone(), .. MissingTextsAndIcons(data),
        .. DesignCheck.Problems(data, FirstThings()).Select(static problem => new Gap("Design data", problem)),
        .. TextCheck.Problems(GameTexts.Languages, GameTexts.All.Values).Select(static problem => new Gap("Texts", problem)),
    ];

    /// <summary>What stands in the city on the first morning.</summary>
    static List<QVEntityTypeContainer> FirstThings()
    {
        // Without a city template the design data is checked against an empty list instead of
        // failing.
        var city = Templates.Copy(ObjectPoolManager._PathOf(Key.QVPfCity1));
        if (city is null) return [];
        var things = city.GetAllBelow<QVPfDefaultInstallMarker>(inactive: true).ConvertAll(static marker => marker._installEntityType);
        // ConvertAll has filled the list by now, so nothing reads the copy once it is gone.
        city.Destroy();
        return things;
    }

    /// <summary>
    /// What templates must have, from one key to another: named parts like "_center", rows like "_areaEdges 4" with at least
    /// four, and components by their class like "Collider" or "Door or Gate". With Under, each child of that part, or each part
    /// of that row, must have them. With If, every thing that has all of this must have them too, wherever it stands in the template.
    /// </summary>
    sealed record Need(Key First, Key Last, string Parts, string Under = "", string If = "")
    {
        /// <summary>
        /// The range is wide because the condition does the choosing. It still goes by the numbers
        /// of the keys: a template whose key lies outside these two is not searched.
        /// </summary>
        public static Need Everywhere(string parts, string @if) => new(Key.QVPfCity1, Key.TutorialEnd, parts, If: @if);
    }

    /// <summary>
    /// The three ways to name a part meet here: "_pointCenter" is found by its name, "_areaEdges 4"
    /// is a row of at least four, and "Collider", without an underscore, is a class. Look tells
    /// them apart by the space and the first character.
    /// </summary>
    const string Installed =
        "_pointCenter, _areaEdges 4, _rootNavMeshObstacles, _rootVisualRenderer 1, _pointIndicator, Collider, QVPfInstallArea, QVOutlineBase";
    /// <summary>
    /// Pieces must join with exactly a comma and one space, since Look splits there. Without the
    /// space at the end of the first piece, two names would run into one that no template has.
    /// </summary>
    const string Machine = "_viewCameraForPlayer, _staffPoints_Working, _staffPoints_Ready, _effectProcessing 1, "
        + "_visualRootForHasCompletedItem, QVPfUnInstallableArea";
    /// <summary>
    /// This is a single need with four answers: one component of one of these classes is enough. A
    /// comma in place of an "or" would ask for them separately.
    /// </summary>
    const string Movement = "ObstacleRotationByOffset or ObstacleMoveByOffset or ObstacleScaleByOffset or QVUnitWorkingVisualBase";

    /// <summary>
    /// Each row whose range covers a key applies to it, so needs add up. QVPfServingStation is
    /// named by three rows: for the parts of installed things, for its eight points, and for what
    /// lies under each point. Ranges compare the numbers of the enumeration, so a key put between
    /// two ends takes on their needs, and moving a key can drop it out of them.
    /// </summary>
    static readonly Need[] needs =
    [
        // Without it two of the staff would work on one spot.
        Need.Everywhere("QVPfEntityOccupier", @if: "QVPfEntityBase, _staffPoints_Working"),
        Need.Everywhere("VirtualCamera", @if: "QVPfEntityOccupier, _viewCameraForPlayer"),
        Need.Everywhere("QVCustomerWaitLine", @if: "QVPfEntityBase, _waitPoints_0"),

        // People
        Need.Everywhere("QVPfDoorDetectorCollider", @if: "QVPfNPCBase"),
        Need.Everywhere("_leftHand, _rightHand, _waist, _rootTray, _paymentMethod, _rootCredit, _rootCash, _rootForEatingFoodDisert, "
            + "_rootForEatingFoodDrink", @if: "QVPfNPCCustomer"),
        Need.Everywhere("_leftHand, _rightHand, _waist, _rootTool, _uiRemainedTime, Collider, WalkAgent, StepsAside, Animator, QVAnimStaff, "
            + "QVPfNPCBodyPointManager, QVPfStaffToolObjectManager, QVPfStaffRemainedTime", @if: "QVPfNPCStaffAgent"),
        Need.Everywhere("_staffPoints_Working", @if: "QVPfEntityOccupier"),

        // Plants and animals
        new(Key.QVPfFarmSourceCropWheat, Key.QVPfFarmSourceFruitCoffee,
            "_scaleRootForGrowing 1, _visualNormal 1, _visualWithered 1, _spawnPointForFarmProduces 1"),
        new(Key.QVPfFarmSourceCropWheat, Key.QVPfFarmSourceCropWheat, "_on, _off", Under: "_ripeVisual"),
        new(Key.QVPfFarmSourceAnimalChicken, Key.QVPfFarmSourceAnimalPig,
            "_skinnedMeshRenderer, _eyeBoneBabyLeft, _eyeBoneBabyRight, _eyeBoneAdultLeft, _eyeBoneAdultRight, "
            + "_indicatorPoint, _visualSlaughterIndicator"),
        new(Key.QVPfFarmSourceAnimalCow, Key.QVPfFarmSourceAnimalCow, "_milkBasketPoint, _roomForMilker, _milkingEffectPoints 1"),
        new(Key.QVPfFarmProduceFishMackerel, Key.QVPfFarmProduceFishTuna, "_pointMouth"),

        new(Key.QVPfFarmSourceCropWheat, Key.QVPfFarmSourceAnimalPig, "QVPfFarmSourceBase"),
        new(Key.QVPfFarmSourceAnimalChicken, Key.QVPfFarmSourceAnimalPig,
            "_sizeRoot, _leftEye, _rightEye, Animator, CharacterController, QVAnimationAnimals, QVSimpleAnimalMovements"),
        new(Key.QVPfFarmProduceFishMackerel, Key.QVPfFarmProduceFishTuna, "Animator, QVAnimationFish, QVPfFarmProduceFishBase"),

        // Furniture and machines
        new(Key.QVPfTableTableAnd2Chair_1, Key.QVPfFarmSprinkler, Installed),
        new(Key.QVPfServingStation, Key.QVPfServingStation, Installed),
        new(Key.QVPfDecoratorPot_1, Key.QVPfDecoratorPot_5, Installed),
        Need.Everywhere($"{Installed}, {Machine}", @if: "QVPfFarmProcessUnitBase"),
        // Idle and at work it would look the same.
        Need.Everywhere(Movement, @if: "QVPfFarmProcessUnitBase"),
        new(Key.QVPfTableTableAnd2Chair_1, Key.QVPfTableTableAnd2Chair_1, "_allChairs 2"),
        new(Key.QVPfTableTableAnd4Chair_1, Key.QVPfTableTableAnd4Chair_2, "_allChairs 4"),
        new(Key.QVPfTableTableAnd2Chair_1, Key.QVPfTableTableAnd4Chair_2,
            "_foodPoint, _enteringTablePoint, _sittingPoint, _cleaningPoint", Under: "_allChairs"),
        new(Key.QVPfBoxShelf, Key.QVPfBoxShelf, "_storages 6, _rootRaycastBlocker, _staffPoint, QVPfUnInstallableArea"),
        new(Key.QVPfFarmSilo, Key.QVPfFarmSilo, "_visualObjectFlyTarget, _grain, _staffPoint, QVPfUnInstallableArea"),
        new(Key.QVPfFarmSprinkler, Key.QVPfFarmSprinkler, "_rotator, _rootsWateringEffect 1, _rootRadiusPreview"),
        new(Key.QVPfServingStation, Key.QVPfServingStation, "_servingStationPoints 8, QVPfUnInstallableArea"),
        new(Key.QVPfServingStation, Key.QVPfServingStation, "_pivot, _emptyPlate", Under: "_servingStationPoints"),
        new(Key.QVPfBoxShelf, Key.QVPfBoxShelf, "_parentBox, _rootCanvas, _iconContents, _textContents, Collider", Under: "_storages"),

        // Fields and boxes
        new(Key.QVPfFarmFieldCrops, Key.QVPfFarmFieldCagePig,
            "_center, _pointsFarmSources, _pointsFarmProduce, _farmFeedBin, _farmFieldSourceSign, _staffPoints_Working, "
            + "_staffPoints_Ready, _staffPoints_Visiting"),
        new(Key.QVPfFarmFieldCrops, Key.QVPfFarmFieldCagePig,
            "QVPfFarmFieldBase, QVPfFarmFeedBinBase, QVPfFarmFeedSpecialQuantityBase, QVPfFarmFieldSourceSign, QVEntityTypePointsBase"),
        new(Key.QVPfFarmFieldCrops, Key.QVPfFarmFieldFruits, "_renderersForWaterTint 1"),
        new(Key.QVPfFarmFieldCageChicken, Key.QVPfFarmFieldCageCow, "_farmProduceBasket"),
        new(Key.QVPfContainerBoxFurniture, Key.QVPfContainerBoxFarmProduce, "_pivot, _parentEntity, _centerPoint, Collider"),

        new(Key.QVPfContainerBoxFurniture, Key.QVPfContainerBoxAnimalPig, "_door 1"),
        new(Key.QVPfFarmProduceBasketEgg, Key.QVPfFarmProduceBasketFish, "_rootMesh, _entityContainer, Collider"),
        new(Key.QVPfFarmMilkBasket, Key.QVPfFarmMilkBasket, "_pivot, _surfaceMilk, _surfacePosFrom, _surfacePosTo"),

        // Service
        new(Key.QVPfCustomerChatDialog, Key.QVPfCustomerChatDialog,
            "_pivot, _rootOrderMenu, _iconMenus 4, _rootTalk, _rootWithEmoji, _rootNoEmoji, _textTalks 1"),
        new(Key.QVPfCustomerTrayTrash, Key.QVPfCustomerTrayTrash, "_pivot, _trashMainFood, _rootCash"),
        new(Key.QVPfMenuServeTableTray, Key.QVPfMenuServeTableTray, "_objTrayMesh, _pointCenter, _pointsForMenu 4"),

        // The city
        new(Key.QVPfCity1, Key.QVPfCity1,
            "_startPosition, _startPositionBeforeConstructStore, _deliveryPoint, _staffSpawnGlobalPosition, "
            + "_staffReadyPoints, _globalBoxDropPoints, _customerSpawnPoints, _customerInitialEntrancePoints"),
        new(Key.QVPfCity1, Key.QVPfCity1,
            "_store, _sectionData 6, _customerMenuWaitingPoints, _counterFront1, _counterFront2, _menuServeTableFront, "
            + "_frontDoor, _backDoor, _openSign, _menuTitle, _rootMenuTag, _fishingNetShop"),
        new(Key.QVPfCity1, Key.QVPfCity1,
            "_trashThrowPoint, _lid, _staffPoints_Working, _staffPoints_Visiting, Collider", Under: "_rootOutdoorTrashCan"),
        new(Key.QVPfCity1, Key.QVPfCity1,
            "_rootVisualLocked, _rootVisualPurchased, _rootInstallableAreaForZone, _taskGuidePathDestinationPoint, "
            + "_zoneSign, _parentFarmField, Collider", Under: "_rootFarmZone"),
        new(Key.QVPfCity1, Key.QVPfCity1,
            "_rootVisualLocked, _rootVisualPurchased, _taskGuidePathDestinationPoint, _zoneSign, _fishingPoint, _basketFish, "
            + "Collider, QVPfZoneFishing, QVPfFishingPointBase, QVPfFarmProduceBasketBase", Under: "_rootFarmZoneFishing"),
        new(Key.QVPfCity1, Key.QVPfCity1,
            "_rootVisualLocked, _rootVisualPurchased, _rootInstallableAreaForZone, _taskGuidePathDestinationPoint, "
            + "_zoneSign, Collider", Under: "_rootTableZone"),
    ];

    /// <summary>The templates that nothing has been registered for.</summary>
    public static IEnumerable<Key> MissingTemplates() =>
        Enum.GetValues<Key>().Where(static key => !IsMark(key) && !Templates.Has(ObjectPoolManager._PathOf(key)));

    // Begin and End only bound a group of the enumeration.
    static bool IsMark(Key key)
    {
        // Goes by the name alone, so a key for a real template must not end in Begin or End:
        // Copies and MissingTemplates would both pass over it.
        string name = key.ToString();
        return key == Key.None || name.EndsWith("Begin", StringComparison.Ordinal) || name.EndsWith("End", StringComparison.Ordinal);
    }

    // These are made for one showing, by who needs them.
    static readonly HashSet<Key> madeDirectly =
    [
        Key.QVPfCity1, Key.QVPfMainCharacter1, Key.QVPfUIInitialIntroductionScreen, Key.QVPfUIInitialIntroductionTaskScreen, Key.QVPfUIInitialIntroductionTapTask,
        Key.QVPfUITutorialInputControlRotate, Key.QVPfUITutorialInputControlMove, Key.QVPfUITutorialMenuButton,
    ];

    /// <summary>The templates whose root is no pool item: the pool makes them and hands out nothing.</summary>
    public static List<Key> TemplatesWithoutClass()
    {
        var found = new List<Key>();
        // Only the key is kept, because the copy is destroyed when the loop asks for the next one.
        foreach (var (key, template) in Copies())
            if (!madeDirectly.Contains(key) && template.Get<QVObjectPoolItemBase>() is null) found.Add(key);
        return found;
    }

    /// <summary>Each template once, for as long as it is looked at. Those that are not there yet are left out.</summary>
    static IEnumerable<(Key, SceneObject)> Copies()
    {
        // Two names with one number come out of GetValues twice; without Distinct their template
        // would be copied and reported twice.
        foreach (var key in Enum.GetValues<Key>().Distinct())
            if (!IsMark(key) && Templates.Copy(ObjectPoolManager._PathOf(key)) is { } template)
            {
                // The reader works with the copy while this method waits here, and the copy is
                // destroyed when the next one is asked for. So a reader must not collect the
                // copies for later, and must go on to the end: if it breaks off, the line after
                // the yield does not run for the last copy.
                yield return (key, template);
                template.Destroy();
            }
    }

    /// <summary>What can be grown, sold or built would be paid for and never seen.</summary>
    static IEnumerable<Gap> ThingsWithoutTemplate()
    {
        // The lists hold different kinds of types; each element becomes a QVEntityTypeContainer
        // here, so that one query can ask KeyOf about all of them.
        IEnumerable<QVEntityTypeContainer> things =
        [
            .. QVFarmSourceType.GetAllTypes(), .. QVFarmProcessedType.GetAllTypes(),
            .. QVFarmProduceType.GetAllCropTypes(), .. QVFarmProduceType.GetAllFruitTypes(), .. QVFarmProduceType.GetAllDairyTypes(),
            .. QVFarmProduceType.GetAllMeatTypes(), .. QVFarmProduceType.GetAllFishTypes(), .. QVInteractableType.Furniture_GetAllTypes(),
            .. QVInteractableType.Decorator_GetAllTypes(),
            .. QVInteractableType.FarmField_GetAllTypes(), .. QVInteractableType.ContainerBox_GetAllTypes(),
        ];
        // A thing is a gap when KeyOf gives Key.None, and IsListed only chooses the wording. A
        // decorator without a key is told to be missing from ObjectPoolManager.Things, because it
        // has an interactable type and is no container box. A crop, a box or a menu without a key
        // is told to have no number. Menus are joined on afterwards as the same kind of tuple,
        // since they come from a list of their own.
        return things.Select(static thing => (Name: $"{thing}", Key: ObjectPoolManager.KeyOf(thing),
                IsListed: thing.InteractableType != 0 && !QVInteractableType.IsTypeContainerBox(thing.InteractableType)))
            .Concat(QVMenuType.GetAllMenuTypes().Select(static menu => (Name: $"{menu}", Key: ObjectPoolManager.KeyOf(menu), IsListed: false)))
            .Where(static thing => thing.Key == Key.None)
            .Select(static thing => new Gap(thing.Name, thing.IsListed ? "is not in ObjectPoolManager.Things" : "has no number in QVObjectPoolItemType"));
    }

    /// <summary>One guest in so many would never appear, and whoever is hired would never come or stand about.</summary>
    static IEnumerable<Gap> PeopleWhoNeverCome() =>
    [
        .. DescriptorElement.GetAllCustomerTypes().Where(static type => !Templates.Has(ObjectPoolManager._PathOf(ObjectPoolManager.KeyOf(type))))
            .Select(static type => new Gap($"{type}", "has no template")),
        .. QVStaffType.GetAllStaffKinds().Where(static role => !Templates.Has(ObjectPoolManager._PathOf(ObjectPoolManager.KeyOf(role))))
            .Select(static role => new Gap($"{role}", "has no template")),
        .. QVStaffType.GetAllStaffKinds().Where(static role => QVPfNPCStaffAgent._CreateBrainForRole(role)?.RoleType != role)
            .Select(static role => new Gap($"{role}", "has no brain")),
        .. QVStaffType.GetAllStaffKinds().Where(static role => QVStaffType.TeamOf(role) == QVStaffType.QVStaffTeam.None)
            .Select(static role => new Gap($"{role}", "belongs to no team")),
    ];

    /// <summary>What can be bought but put up nowhere would stay in its box for good.</summary>
    static IEnumerable<Gap> ThingsWithoutGround() => QVInteractableType.Furniture_GetAllTypes().Concat(QVInteractableType.Decorator_GetAllTypes())
        .Where(static type => !QVInteractableType.CanInstallInteractableTypeAtPlace(type)
            || !InstallGround.Store.Concat(InstallGround.Farm).Contains(QVInteractableType.KindOf(type)))
        .Select(static type => new Gap(type.ToString(), "can be put up nowhere"));

    /// <summary>
    /// Does in one pass all that needs a template in hand: the needs, the empty fields, the keys of
    /// localized texts and, for the city, the ids. A template that does not exist gives no gap
    /// here, because Copies leaves it out.
    /// </summary>
    static List<Gap> MissingParts()
    {
        var gaps = new List<Gap>();
        foreach (var (key, template) in Copies())
        {
            foreach (var need in needs)
            {
                // Both ends belong to the range, so a need for a single template names the same
                // key twice.
                if (key < need.First || key > need.Last) continue;
                // If is asked before Under, so a need that had both would ignore Under. When no
                // thing in the template meets the condition, nothing is looked at and nothing is
                // reported.
                if (need.If != "")
                    foreach (var thing in ThingsWith(template, need.If.Split(", "))) Look(thing, $"{key}, {thing.Name}", need.Parts, gaps);
                else if (need.Under == "") Look(template, key.ToString(), need.Parts, gaps);
                else
                {
                    // Under can mean two things. If a part of that name exists, its children are
                    // the row; otherwise the row is what Parts gives for the name. For
                    // "_allChairs" each chair is then looked at on its own, so one chair without a
                    // "_foodPoint" is reported under its own name.
                    var row = template.Find(need.Under)?.Children ?? template.Parts(need.Under);
                    // An empty row would pass the loop below without a word, so the missing row is
                    // itself the gap.
                    if (row.Count == 0) gaps.Add(new(key.ToString(), need.Under));
                    foreach (var one in row) Look(one, $"{key}, {one.Name}", need.Parts, gaps);
                }
            }
            gaps.AddRange(EmptyFields(template, key.ToString()).Distinct());
            // A term that begins with a brace is not looked up as a key.
            foreach (var text in template.GetAllBelow<QVLocalizeWithParam>(inactive: true))
                if (text.Term is not ("" or ['{', ..]) && !GameTexts.All.ContainsKey(text.Term))
                    gaps.Add(new($"{key}, {text.Object.Name}", $"no text {text.Term}"));
            // Everything else gets its id when it is placed.
            if (key == Key.QVPfCity1) LookAtIds(template, gaps);
        }
        return gaps;
    }

    /// <summary>
    /// Checks one object against a list of parts and adds a gap for each that is missing.
    /// "_areaEdges 4" splits at its space into two pieces and is counted: with three found, the gap
    /// reads "_areaEdges: 3 of 4". "Door or Gate" splits into three pieces, so it goes on to the
    /// second test, where it counts as classes because it does not begin with an underscore. The
    /// second of two pieces must be a whole number, or int.Parse throws.
    /// </summary>
    static void Look(SceneObject thing, string where, string parts, List<Gap> gaps)
    {
        foreach (var part in parts.Split(", "))
            if (part.Split(' ') is [var row, var count])
            {
                // The pattern with var matches whatever the count is; it only keeps the number for
                // the message.
                if (thing.Parts(row).Count is var found && found < int.Parse(count, System.Globalization.CultureInfo.InvariantCulture))
                    gaps.Add(new(where, $"{row}: {found} of {count}"));
            }
            else if (part[0] == '_' ? thing.Find(part) is null : !HasOneOf(thing, part.Split(" or ")))
                gaps.Add(new(where, part));
    }

    /// <summary>
    /// One component of one of the classes is enough, and those on inactive objects count too.
    /// </summary>
    static bool HasOneOf(SceneObject thing, string[] classes) =>
        thing.GetAllBelow<Component>(inactive: true).Exists(one => Array.Exists(classes, name => IsA(one, name)));

    /// <summary>
    /// Climbs the base classes, so a need for a base class is met by whatever derives from it. Only
    /// the bare class name is compared, without its namespace; renaming a class means changing its
    /// name in the needs too.
    /// </summary>
    static bool IsA(Component component, string name)
    {
        for (var type = component.GetType(); type is not null; type = type.BaseType)
            if (type.Name == name) return true;
        return false;
    }

    /// <summary>
    /// Yields each object in the tree that has all the parts itself: a named part must be its
    /// direct child, and a component must sit on the object. This is narrower than Look, which
    /// searches deeper, and it has to be: otherwise the whole city would count as a machine because
    /// one stands somewhere in it.
    /// </summary>
    static IEnumerable<SceneObject> ThingsWith(SceneObject root, string[] parts)
    {
        var components = root.GetAllBelow<Component>(inactive: true);
        // Each part is compared as a whole, so a condition knows neither counts nor "or": "_row 4"
        // would look for a child with exactly that name.
        if (Array.TrueForAll(parts, part => part[0] == '_'
            ? root.Children.Any(child => child.Name == part)
            : components.Exists(one => one.Object == root && IsA(one, part)))) yield return root;
        // The search goes on below a match as well, so a thing that stands inside another is found
        // too.
        foreach (var child in root.Children)
            foreach (var found in ThingsWith(child, parts)) yield return found;
    }

    /// <summary>Saves know the things that stand in a template by ids from 1 to 1000; of two with one id, one is lost.</summary>
    static void LookAtIds(SceneObject template, List<Gap> gaps)
    {
        const ulong LastFixedId = 1000;
        // Holds the first owner of each valid id, so that a second one can be reported with the
        // name of the first. If A and then B have the id 5, the gap is for B and reads "has the id
        // 5 of A".
        var known = new Dictionary<ulong, string>();
        foreach (var entity in template.GetAllBelow<QVPfEntityBase>(inactive: true))
        {
            string name = entity.Object.Name;
            // What has no kind is only shown.
            if (entity.Object == template || !entity.EntityType.HasValue()) continue;
            // An id outside the range is not entered into known, so two things with id 0 give two
            // gaps about the range and none about twins.
            if (entity.EntityID is 0 or > LastFixedId)
                gaps.Add(new(name, $"id {entity.EntityID} is not from 1 to {LastFixedId}"));
            else if (!known.TryAdd(entity.EntityID, name))
                gaps.Add(new(name, $"has the id {entity.EntityID} of {known[entity.EntityID]}"));
        }
        // Markers have ids of their own, apart from those of the entities. Three markers with one
        // id give a single gap that speaks of 3 places.
        foreach (var twins in template.GetAllBelow<QVPfDefaultInstallMarker>(inactive: true).GroupBy(static marker => marker._markerID))
            if (twins.Count() > 1) gaps.Add(new(twins.Key, $"marks {twins.Count()} places, of which only one is furnished"));
    }
}
