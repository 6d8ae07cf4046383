/*
 * Fills a city with records and measures writing, changing and loading them. FillCity makes the
 * stock, and Run then saves twelve records again and again, first unmeasured and then with a wait
 * for the disk before each burst. The later measurements work on the same city and undo their own
 * changes in the untimed part, so that each round finds the same state.
 */
using Engine;
using Game;
using static Game.Shortcuts;

/// <summary>What saving costs in the middle of play: a dozen records of a large city, written one after the other.</summary>
static class Saving
{
    const int Fields = 20, SourcesOfField = 16, Things = 300;

    public static void Run()
    {
        Engine.Run.Start(new RunOptions());
        SceneStart.BuildServices();
        var saves = Saves;
        var city = saves.CurrentCityData()!;
        FillCity(saves, city);
        // The keys are copied once, so that the growth measurement does not pay for collecting
        // them.
        var fields = city.StockFarmProduce.FarmField_GetAll().Keys.ToArray();
        FileArchiveBase[] dozen =
        [
            saves.ID, saves.Items, saves.Statictics, saves.Status, saves.Achievements, saves.DailyReport,
            city.StockEtcInCity, city.StockFarmProduce, city.ProcessingData, city.StockContainerBox, city.CustomerWaitingMenu, city.TrashInTable,
        ];
        // Seldom called code takes long to become fast.
        for (int i = 0; i < 200; i++) SaveDozen();
        // Saved records may still wait to be written; without this the sum of the file sizes could
        // come out too small.
        Storage.Flush();
        long bytes = new DirectoryInfo(Storage.Folder).EnumerateFiles("abadata_*").Sum(file => file.Length);
        Console.WriteLine($"Saving: {Things} things, {Fields} fields with {SourcesOfField} plants each; all files together {bytes / 1024} kB");
        Measure.Median("a burst of a dozen records", 200, SaveDozen, before: Written);
        // Eight portions are taken out before each round and put in during it, so the pantry does
        // not fill up over the rounds.
        Measure.Median("a portion cooked: eight slots filled", 200, () => city.Pantry_AddMenuAuto(QVMenuType.QVType.Bread, 8, true), before: () =>
        {
            city.Pantry_ConsumeMenuAuto(QVMenuType.QVType.Bread, 8, false);
            Written();
        });
        var clock = Clock;
        // Before each round the clock moves on by 0.03 seconds, about two frames at 60 per second,
        // and all growth is set to 0. So there is always something to compute, and no plant gets
        // further than one step.
        Measure.Median("growth of all fields after a frame", 500, () =>
        {
            foreach (ulong field in fields) city.StockFarmProduce.Util_UpdateFeeding(field, out _);
        }, before: () =>
        {
            clock._runtimeTotalPlayedWorldSeconds += 0.03;
            foreach (ulong field in fields)
                foreach (var plant in city.StockFarmProduce.FarmSource_GetAll(field)!.Values) plant.CurrentGrowthSeconds = 0;
        });
        // A new wrapper for each round, so that no round finds what an earlier one has loaded.
        Measure.Median("loading a city", 20, () => new ArchiveCityWrapper().Load("abadata_city_101"));
        Engine.Run.End();

        void SaveDozen()
        {
            foreach (var record in dozen) record.Save();
        }

        // In play a burst finds the disk at rest.
        static void Written() => Storage.WaitUntilWritten();
    }

    /// <summary>
    /// Things, fields and plants draw their IDs from one source, so none of them share a number.
    /// All is added first and the city is saved once at the end.
    /// </summary>
    static void FillCity(ArchiveManager saves, ArchiveCityWrapper city)
    {
        var zone = new QVEntityTypeContainer(QVInteractableType.QVType.FarmZone_1);
        ulong NextID() => saves.ID._GetNextID(ArchiveID._QVIDType.Common, false);
        for (int i = 0; i < Things; i++)
            city.StockEtcInCity.AddNewStock(new() { ItemID = NextID(), SelfType = new(QVInteractableType.QVType.Table_TableAnd2Chair_1), ParentZoneType = zone }, false);
        for (int i = 0; i < Fields; i++)
        {
            // The field's ID is kept because its 16 plants and its resource are filed under it;
            // the field is therefore added before them. 20 fields make 320 plants.
            ulong field = NextID();
            city.StockFarmProduce.FarmField_AddOrUpdate(zone, field, QVInteractableType.QVType.FarmField_Crop, default, QVDirectionType.QVRotation.Rotation0, false);
            for (int k = 0; k < SourcesOfField; k++) city.StockFarmProduce.FarmSource_SafelyAdd(field, NextID(), QVFarmSourceType.QVType.Crops_Wheat, false);
            city.StockFarmProduce.FarmField_SafelyAddResourceAmount(field, 1000, false);
        }
        city.Pantry_Ensure(NextID(), false);
        city.Save();
    }
}
