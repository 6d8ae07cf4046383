/*
 * Builds a kitchen with five things in a row and registers script lines that work its machines.
 * Build sets up services, floor and camera, and leaves the rest to Start, which calls Furnish in
 * its first frame. Furnish puts each thing into the stock under a new ID, and gives every machine
 * a queue, a button and an entry in a dictionary. The script lines find machines there by name and
 * act on the city's processing data, which the bench screen shows.
 */
using Engine;
using Place = Game.QVInteractableType.QVType;

namespace Game;

/// <summary>
/// Work at an oven, a mill and a pan, with a silo that holds all it can and a serving station. "work Pan 7" goes there and
/// queues so much of the first thing, "finish" ends all that is queued, "booster 20" speeds the machines up for so many seconds, and
/// "silo" shows what is stored. "locks" lets the longer queue wait for the store's level.
/// </summary>
static class WorkbenchGallery
{
    public const string Scene = "gallery_workbench";

    public static void Build()
    {
        SceneStart.BuildServices();
        var root = new SceneObject("Kitchen");
        root.Still(new MeshBuilder("Floor").Paint(Palette.Linen).Box(0, -0.4f, 0, 40, 0.4f, 40, 0).Build(0));
        var camera = new SceneObject("Camera") { Position = new(0, 1.6f, -6) };
        camera.Add<Camera>();
        camera.Add<CameraBrain>();
        camera.Add<SoundListener>();
        new SceneObject("Events").Add<EventSystem>();
        root.Add<Start>();
    }

    // The services wake with the scene.
    sealed class Start : Component
    {
        protected override void OnFirstFrame() => Furnish(Object);
    }

    static void Furnish(SceneObject root)
    {
        var city = CityRecord;
        // Only the day is replaced; the time of day stays as it was.
        Clock.ResetGameTimeWith(Clock.GetCurrentGameTime() with { Day = 2 });
        Saves.Tutorial.AddTutorialShowCountForTutorialID(QVTutorialID.TutorialID.MenuButton_OrderApp, 1, false);
        foreach (var menu in (ReadOnlySpan<QVMenuType.QVType>)[QVMenuType.QVType.Bread, QVMenuType.QVType.CornBread, QVMenuType.QVType.FriedEgg]) Saves.MenuPrice.AcquireMenu(menu, false);
        var bench = Screens.Workbench(root);
        Place[] places = [Place.Cooker_Oven, Place.FarmProcessUnit_Mill, Place.Cooker_Pan, Place.FarmSilo_Silo, Place.ServingStation_ServingStation];
        var screen = new SceneObject("Screen").Screen(Look.Hud);
        // Keyed by the button's name, the part of the type after the underscore: "Cooker_Pan"
        // becomes "Pan". Only machines get in, so "work Silo 1" fails on the lookup.
        var machines = new Dictionary<string, (Action Work, ulong ID, QVEntityTypeContainer Type)>();
        for (int i = 0; i < places.Length; i++)
        {
            // This one ID ties together the thing in the scene, its stock record, its queue and
            // the bench screen.
            ulong id = Saves.ID.GetNextCommonID();
            var thing = Pool.PopupEntity<QVPfInstallableObjectBase>(places[i], root)!;
            (thing.EntityID, thing.Position) = (id, new(i * 4 - 6, 0, 0));
            Stock.AddOrUpdateInstallableInventoryItem(thing, true, false);
            // The silo and the serving station have no queue to work on. They stop here, the
            // station after its pantry is made sure of.
            if (thing is not QVPfFarmProcessUnitBase)
            {
                if (places[i] == Place.ServingStation_ServingStation) city.Pantry_Ensure(id, false);
                continue;
            }
            city.StockEtcInCity.AddOrUpdateStock(new() { ItemID = id, SelfType = places[i], ProcessingQueueCount = 3 }, false);
            var open = screen.Button(places[i].ToString().Split('_')[^1], Look.Buy, Look.TopLeft, new(40 + i * 240, -40), new(220, 80));
            (open.MainTitle, open.OnButtonClicked) = (open.Object.Name, _ => Work());
            machines[open.Object.Name] = (Work, id, places[i]);

            void Work()
            {
                // All views drop to 0 before the chosen one is raised to 10, so one machine's view
                // at most stands out, whichever was open before. A thing without a view of its own
                // raises none.
                foreach (var view in root.GetAllBelow<VirtualCamera>()) view.Priority = 0;
                thing.Occupier_GetVirtualCameraForPlayer()?.Priority = 10;
                bench.ShowUI(true);
                bench.ResetForStart(id, thing.EntityType);
            }
        }
        Stock.StartGame();
        // Runs after the loop, since the limit is asked of the stock, where the silo has been
        // entered by then. Farm produce and processed goods are filled up to that limit.
        foreach (var record in Design.EntityWrapper.All)
            if (record.EntityType.Category is QVEntityTypeContainer.QVEntityTypeContainerCategory.FarmProduceType or QVEntityTypeContainer.QVEntityTypeContainerCategory.FarmProcessedType)
                city.Silo_AddItem(record.EntityType, Stock.FarmSilo_Util_GetMaxCountForItemInAllSilo(record.EntityType), false);

        Script.Commands["work"] = words =>
        {
            // The machine is opened first, because the item to queue is read from the bench, which
            // has just been reset for this machine.
            var (work, id, type) = machines[words[0]];
            work();
            var first = bench._processingTargetManager!.GetItemAt(0)!.EntityType;
            // Each item gets an ID of its own. "work Pan 7" queues seven, 0 queues none, and a
            // fraction counts up: 2.5 gives three.
            for (int i = 0; i < Script.Number(words[1]); i++)
                city.ProcessingData.Util_AddQueueItem(id, type, Saves.ID.GetNextCommonID(), first, Design.Util_GetProcessingDurationFor(first), false);
        };
        Script.Commands["finish"] = static _ =>
        {
            // The items stay in their queues; only the time they have left is set to 0.
            foreach (var queue in CityRecord.ProcessingData.GetAllProcessingData().Values)
                foreach (var item in queue.GetAllWaitingItems()) item.RemainingBaseSeconds = 0;
        };
        Script.Commands["silo"] = static _ => Pool.PopupObject<QVPfUIAimUISilo>(QVObjectPoolItemType.QVPfUIAimUISilo, null)?.SetTargetSiloID(1);
        Script.Commands["locks"] = static _ => GameState.ABTest_EnoughMoneyAndUseUnlock = true;
        Script.Commands["booster"] = static words =>
        {
            CityRecord.ProcessingData.Util_ApplyFarmProcessingAndCookerBooster(false);
            // The booster starts at its full length and is then run down by all but the wanted
            // seconds: "booster 20" takes off the duration less 20. The number should not exceed
            // the duration, or the step turns negative.
            CityRecord.ProcessingData.Util_TickProcessingUnitBoosterWorldSeconds(Define.RV_CookerBoosterDuration - Script.Number(words[0]), false);
        };
    }
}
