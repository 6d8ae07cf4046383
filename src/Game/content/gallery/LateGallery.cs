/*
 * Starts the normal game with the records of a store that has grown for a long time. Build sets up
 * the services and a lasting object with FullHouse, and then hands over to ScenePlay. On its first
 * frame FullHouse calls Fill, which writes level, staff, plots, furniture and plants into the
 * records through LayOut, Put and Plant. None of these creates an object in the scene; they leave
 * that to the day, which begins with what is saved. On later frames FullHouse keeps the number of
 * customers up.
 */
using System.Numerics;
using Engine;
using static Game.QVInteractableType;
using Source = Game.QVFarmSourceType.QVType;

namespace Game;

/// <summary>A morning after many weeks: every plot is bought and in use, everybody is hired, and the store is always full.</summary>
static class LateGallery
{
    public const string Scene = "gallery_late";

    /// <summary>
    /// Farm plot 1 is left as it is, the next ten carry crops and the six after them pens, so plots
    /// 2 to 11 and 12 to 17; what comes later gets shelves.
    /// </summary>
    const int Level = 50, Guests = 30, PlantsOfBed = 4, BedPlots = 10, PenPlots = 6;

    // On a bought plot one walks between what stands there.
    static readonly float[] rows = [-1.8f, 0, 1.8f];

    /// <summary>
    /// Taken in turn by the pens' plots: chickens on 12, cows on 13, pigs on 14, chickens again on
    /// 15.
    /// </summary>
    static readonly (QVType Pen, Source Animal, int Count)[] pens =
    [
        (QVType.FarmField_CageChicken, Source.Animal_Chicken, 6), (QVType.FarmField_CageCow, Source.Animal_Cow, 3), (QVType.FarmField_CagePig, Source.Animal_Pig, 3),
    ];

    // From the dining room in front to the kitchen at the back.
    static readonly QVType[][] storeRows =
    [
        [QVType.Table_TableAnd2Chair_1], [QVType.Table_TableAnd2Chair_1],
        [QVType.ServingStation_ServingStation, QVType.BoxShelf_BoxShelf],
        [QVType.Cooker_Oven, QVType.Cooker_Pan, QVType.Cooker_CookingPot, QVType.Cooker_Fryer, QVType.Cooker_Juicer, QVType.Cooker_CoffeeMachine],
        [QVType.FarmProcessUnit_Mill, QVType.FarmProcessUnit_CheeseMaker, QVType.FarmProcessUnit_SausageMaker, QVType.FarmProcessUnit_CoffeeMaker],
    ];

    public static void Build()
    {
        SceneStart.BuildServices();
        new SceneObject("Touches").Add<QVPfGlobalTouchHandler>();
        // Before the day, which begins with what is saved, and for all days that follow.
        var house = new SceneObject("Full house");
        house.Add<FullHouse>();
        // Keeps the object when the scene changes, so guests go on coming on later days.
        house.Keep();
        ScenePlay.Build();
    }

    /// <summary>
    /// Writes records alone. It must run before the day reads them, and a second run would add
    /// staff and furniture again, since both get new ids.
    /// </summary>
    static void Fill()
    {
        Saves.Status.BusinessLevel_SetCurrentLevel(Level, false);
        foreach (var hint in (ReadOnlySpan<QVTutorialID.TutorialID>)[QVTutorialID.TutorialID.InitialIntroductionGameScreen,
            QVTutorialID.TutorialID.InitialIntroductionTaskScreen, QVTutorialID.TutorialID.MenuButton_OrderApp])
            Saves.Tutorial.AddTutorialShowCountForTutorialID(hint, 1, false);
        // Hires as many of each role as the design allows; a role with a maximum of 0 gets nobody.
        foreach (var role in QVStaffType.GetAllStaffKinds())
            for (int i = Design.StaffInfo.GetStaffMaxHireCount(role); i > 0; i--) Saves.Staff.HireStaffPermanantly(Saves.ID.GetNextCommonID(), role, false);

        var (city, bought) = (CityRecord, CityRecord.GlobalItems);
        city.GlobalData.SetCurrentStoreSectionLevel(CityPlan.TopStoreLevel, false);
        foreach (var counter in CounterForStaff_GetAllTypes()) city.GlobalData.Counter_SetOpened(counter, true, false);
        foreach (var pier in FishingZone_GetAllTypes()) bought.FishingZone_SetPurchased(pier, false);
        foreach (var goods in QVFarmProduceType.GetAllCropTypes()) city.Silo_AddItem(goods, 60, false);
        // Eight pieces to a row, repeating its kinds: the six cookers are followed by a second
        // oven and pan. They stand from x = -15 to 3.2, and the five rows from z = 4.5 to 16.5.
        // The default zone marks them as standing on no bought plot.
        for (int row = 0; row < storeRows.Length; row++)
            for (int i = 0; i < 8; i++) Put(storeRows[row][i % storeRows[row].Length], default, new(-15 + i * 2.6f, 0, 4.5f + row * 3));
        // Plots are numbered from 1, and the number added to the Begin value gives the plot's
        // type, so those values must follow Begin without a gap.
        for (int number = 1; number <= CityPlan.TableZones; number++)
        {
            var zone = QVType.TableZone_Begin + number;
            bought.TableZone_SetPurchased(zone, false);
            foreach (float z in rows) Put(QVType.Table_TableAnd2Chair_1, zone, CityPlan.TableZone(number) + new Vector3(0, 0, z));
        }
        for (int number = 1; number <= CityPlan.FarmZones; number++)
        {
            bought.FarmZone_SetPurchase(QVType.FarmZone_Begin + number, false);
            // The first plot has had its silo from the beginning.
            if (number > 1) LayOut(number);
        }
    }

    static void LayOut(int number)
    {
        var (zone, middle) = (QVType.FarmZone_Begin + number, CityPlan.FarmZone(number));
        // Negative for crops, 0 to 5 for pens, more for the rest: plot 11 gives -1, plot 12 gives
        // 0 and plot 18 gives 6.
        int pen = number - 2 - BedPlots;
        if (pen is >= 0 and < PenPlots)
        {
            var (type, animal, count) = pens[pen % pens.Length];
            Plant(type, zone, middle, animal, count);
            return;
        }
        // Neighbouring plots get different crops, as long as there is more than one, because the
        // number runs round the list.
        var crops = QVFarmSourceType.GetAllCropTypes();
        foreach (float x in rows)
            foreach (float z in rows)
            {
                var place = middle + new Vector3(x, 0, z);
                // The nine places form a square with the sprinkler in the middle. On crop plots
                // the other eight become beds, and on the last plots the four corners get shelves.
                // Comparing with 0 is exact here, as rows holds a plain 0.
                if (x == 0 && z == 0) Put(QVType.Sprinkler_Sprinkler, zone, place);
                else if (pen < 0) Plant(QVType.FarmField_Crop, zone, place, crops[number % crops.Count], PlantsOfBed);
                else if (x != 0 && z != 0) Put(QVType.BoxShelf_BoxShelf, zone, place);
            }
    }

    static void Put(QVType type, QVType zone, Vector3 place)
    {
        ulong id = Saves.ID.GetNextCommonID();
        // A serving station keeps its dishes in a pantry of the same id, which is ensured before
        // the station is recorded.
        if (IsTypeServingStation(type)) CityRecord.Pantry_Ensure(id, false);
        CityRecord.StockEtcInCity.AddOrUpdateStock(new()
        {
            ItemID = id, SelfType = type, ParentZoneType = zone, Position = place, Rotation = Quaternion.Identity, LocalScale = Vector3.One, ProcessingQueueCount = 3,
        }, false);
    }

    /// <summary>
    /// Records a bed or pen with what lives in it. The field comes first, as the later calls refer
    /// to it by its id; then its kind of source, count plants or animals with ids of their own, and
    /// its supply.
    /// </summary>
    static void Plant(QVType type, QVType zone, Vector3 place, Source source, int count)
    {
        var (farm, field) = (CityRecord.StockFarmProduce, Saves.ID.GetNextCommonID());
        farm.FarmField_AddOrUpdate(zone, field, type, new() { OriginalPosition = place, OriginalRotation = Quaternion.Identity }, default, false);
        farm.DesignatedFarmSource_Set(field, source, false);
        for (int i = 0; i < count; i++) farm.FarmSource_SafelyAdd(field, Saves.ID.GetNextCommonID(), source, false);
        farm.FarmField_SafelyAddResourceAmount(field, 100, false);
    }

    /// <summary>Whoever leaves makes room for the next one.</summary>
    sealed class FullHouse : Component
    {
        /// <summary>
        /// Once for the life of the object, while OnFrame goes on for as long as it is kept.
        /// </summary>
        protected override void OnFirstFrame() => Fill();

        protected override void OnFrame()
        {
            // At most one guest a frame, so the store fills up to 30 over a number of frames.
            // Hub.Customer is read after the test for a running game, and "is var" merely names
            // it, without a test for null.
            if (GameState.IsGamePlaying && Hub.Customer is var guests && guests.GetCustomerCountToVisitStore() < Guests)
                guests.SpawnCustomer();
        }
    }
}
