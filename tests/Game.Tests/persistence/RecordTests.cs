/*
 * Checks how the records cope with what is in their files: the right bytes, cut or damaged ones,
 * or a disk that refuses to write. Each test starts from the game that PlayedGame plays, so the
 * files are there before it begins. Files pairs a record with the file it writes; LoadDamaged puts
 * other bytes there and loads them into the living record, and PlayOn then uses what came out.
 * Other tests change a file and call Restart, which loads the game anew.
 */
using Engine;

namespace Game.Tests;

public sealed class RecordTests : GameTest
{
    public RecordTests() => PlayedGame.Play(Saves, Start);

    [Fact]
    public void Every_file_holds_what_old_and_new_saves_agree_on_and_survives_a_restart()
    {
        // The first comparison checks what play wrote, the second what is written after reading. A
        // value that is saved but not read back shows only in the second.
        var expected = PlayedGame.Files(Start);
        Compare();
        Restart();
        // Written anew from what was read.
        foreach (var record in Records()) record.Save();
        Compare();

        void Compare()
        {
            Assert.Equal(37, expected.Count);
            foreach (var (name, bytes) in expected) Assert.Equal((name, Convert.ToHexString(bytes)), (name, Convert.ToHexString(Storage.Read(name)!)));
        }
    }

    [Fact]
    public void A_cut_file_never_stops_the_game()
    {
        foreach (var (record, name, whole) in Files())
            for (int length = 0; length < whole.Length; length++) LoadDamaged(record, name, whole[..length]);
    }

    [Fact]
    public void A_damaged_file_never_stops_the_game()
    {
        // The seed is fixed, so a failure comes back on the next run. One to four bytes are
        // changed, but not the first 8 with the kind and the version, so that the damage lies in
        // the data behind them.
        var random = new Random(7);
        var city = CityRecord;
        QVStaticData.Build();
        foreach (var (record, name, whole) in Files())
            for (int i = 0; i < 100; i++)
            {
                byte[] damaged = [.. whole];
                for (int flips = random.Next(1, 5); flips > 0; flips--) damaged[random.Next(8, whole.Length)] = (byte)random.Next(256);
                LoadDamaged(record, name, damaged);
                PlayOn(city);
            }
    }

    [Theory]
    [InlineData(-3)]
    [InlineData(int.MaxValue)]
    public void A_damaged_count_of_boxes_holds_up_no_delivery(int delivered)
    {
        // 4 + 4 + 4 bytes, then 8 for the ID, 4 for the number of boxes and 8 for the type of the
        // box make 32, where the count of delivered boxes lies.
        byte[] orders = Storage.Read("abadata_city_101_odr")!;
        // Behind the file's kind, version and length, the order's id and its one box.
        BitConverter.GetBytes(delivered).CopyTo(orders, 32);
        Storage.Write("abadata_city_101_odr", orders);
        Restart();
        var order = CityRecord.Order.GetFirstDeliveryOrder()!;
        Assert.InRange(order.OrderProcessedCount, 0, order.OrderItems.Count);
        CityRecord.Order.ProcessCurrentOrder(1, false);
        Assert.Equal(0, CityRecord.Order.GetPendingOrderCount());
    }

    [Fact]
    public void A_damaged_place_in_the_chain_of_goals_leads_back_to_its_beginning()
    {
        byte[] chain = Storage.Read("abadata_m_ptask")!;
        // Byte 8 is the first behind the kind and the version, and the place in the chain lies
        // there.
        BitConverter.GetBytes(-3).CopyTo(chain, 8);
        Storage.Write("abadata_m_ptask", chain);
        Restart();
        Assert.NotNull(Design.TaskInfo.TaskOf(Saves.PlayerTask.GetCurrentWorkingTaskIndex()));
    }

    [Theory]
    [InlineData(2)]     // behind the prices
    [InlineData(40)]    // among them
    public void A_cut_list_of_prices_costs_no_recipe(int missing)
    {
        // The recipes stand before the prices in the file, so a cut at its end must leave them
        // readable.
        Storage.Write("abadata_m_menu_p", Storage.Read("abadata_m_menu_p")![..^missing]);
        Restart();
        Run.Step(0.1f);
        Assert.Equal([QVMenuType.QVType.Bread], Saves.Util_GetAllAcquiredMenus());
    }

    [Fact]
    public void A_hostile_file_costs_its_own_record_only()
    {
        foreach (string name in PlayedGame.Files(Start).Keys)
        {
            // Read again in each round, since an earlier round may have changed one of these
            // files.
            var others = PlayedGame.Files(Start).Keys.Where(other => other != name).ToDictionary(other => other, other => Storage.Read(other)!);
            // Its first 8 bytes are kept, so the file still passes as its own kind, and the whole
            // is put back when the round ends.
            byte[] whole = Storage.Read(name)!;
            // Every count claims two billion entries, every number is as large as it gets.
            Storage.Write(name, [.. whole[..8], .. Enumerable.Repeat((byte)0x7F, 4000)]);
            Restart();
            Run.Step(0.1f);
            // The city gives back what every store begins with when a list of it is lost.
            if (name.EndsWith("_s_etc") || name.EndsWith("_s_cbox") || name.EndsWith("_farmproduce")) others.Remove("abadata_city_101_gd");
            foreach (var (other, bytes) in others) Assert.Equal((name, other, Convert.ToHexString(bytes)), (name, other, Convert.ToHexString(Storage.Read(other)!)));
            Storage.Write(name, whole);
        }
    }

    [Fact]
    public void What_cant_be_read_is_kept_beside_the_new_file()
    {
        // Version 2 can't be read, so the file is put aside and the game begins with 500. The file
        // of one byte that follows must not replace the one already kept.
        byte[] future = Layout.Of(0x423F34DB, 2, 99999d);
        Storage.Write("abadata_m_itm", future);
        Restart();
        Assert.Equal(500, Saves.Items.Money);
        Assert.Equal(future, Storage.Read("abadata_m_itm.kept"));
        Storage.Write("abadata_m_itm", [1]);
        Restart();
        Assert.Equal(500, Saves.Items.Money);
        Assert.Equal(future, Storage.Read("abadata_m_itm.kept"));
    }

    [Fact]
    public void What_a_disk_refuses_is_saved_as_soon_as_it_works_again()
    {
        // A folder with the name of the .new file makes the write fail. Earlier writes must be
        // finished first, or they could run into it too.
        string inTheWay = Storage.PathOf("abadata_m_itm.new");
        Storage.WaitUntilWritten();
        Directory.CreateDirectory(inTheWay);
        Saves.Items.Money = 77;
        Saves.Items.Save();
        Storage.WaitUntilWritten();
        // Waiting alone doesn't report the failure; Flush does.
        Assert.False(Storage.HasFailed);
        Storage.Flush();
        Assert.True(Storage.HasFailed);

        Directory.Delete(inTheWay);
        // The clock's save comes every ten seconds.
        QVGameManager.Instance!.StartGame();
        Run.Step(11);
        // Money lies behind 4 + 4 + 13 = 21 bytes. The test doesn't save Items a second time, so
        // the value comes from the write that failed before.
        Assert.Equal(77, (float)BitConverter.ToDouble(Storage.Read("abadata_m_itm")!, 21));
    }

    [Fact]
    public void A_number_that_is_none_costs_no_record()
    {
        // NaN is to come back as 0 and an infinity as the largest or smallest float, while the
        // numbers beside them stay. That no .kept file appears shows that no record was turned
        // away.
        var pose = new QVTransformValue { OriginalPosition = new(float.NaN, 1, float.NegativeInfinity), OriginalRotation = new(float.NaN, 0, 0, 1) };
        Saves.Items.Money = float.PositiveInfinity;
        Saves.DayAndNight.SetTotalPlayedWorldSeconds(double.PositiveInfinity, false);
        Saves.DailyReport.AddIncomeForSales(DescriptorElement.QVCityType.City1, float.NaN, false);
        foreach (ulong id in CityRecord.StockContainerBox.GetAllBoxes().Keys) CityRecord.StockContainerBox.SetTransformValue(id, pose, false);
        CityRecord.TipBox.AddTip(QVInteractableType.QVType.Counter_FrontDesk1, float.NaN, false);
        foreach (var record in Records()) record.Save();
        Restart();
        Assert.Equal((float.MaxValue, 7), (Saves.Items.Money, Saves.Items.Gem));
        Assert.Equal(new(0, 1, float.MinValue), Assert.Single(CityRecord.StockContainerBox.GetAllBoxes()).Value.Position);
        Assert.Empty(Directory.GetFiles(Storage.Folder, "*.kept"));
    }

    static void LoadDamaged(FileArchiveBase record, string name, byte[] bytes)
    {
        Storage.Write(name, bytes);
        // Taken after the write, so that only the load is measured, and only on this thread.
        long before = GC.GetAllocatedBytesForCurrentThread();
        record.Load(name);
        // A count that the file claims may be any number; memory follows what is really there.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000);
    }

    // What looks at the records all the time must cope with whatever numbers they were loaded with.
    static void PlayOn(ArchiveCityWrapper city)
    {
        Run.Step(0.1f);
        foreach (ulong id in city.StockFarmProduce.FarmField_GetAll().Keys)
        {
            city.StockFarmProduce.Util_UpdateFeeding(id, out _);
            city.StockFarmProduce.FarmField_GetStatus(id);
        }
        city.Order.PeekFirstOrderToDelivery();
        city.Order.GetNewOrderDeliveryBaseTime();
        // Goes over a copy of the keys, so a change to the collection while catching up can't
        // break the loop.
        foreach (ulong id in city.ProcessingData.GetAllProcessingData().Keys.ToList())
            city.ProcessingData.Util_CatchUpProcessingItems(id, new(QVInteractableType.QVType.Cooker_Oven), false);
        Saves.Status.BusinessLevel_AddAndTryToUpgrade(QVWorkedByType.ByPlayer, 100, false, out _);
        Saves.LifeHeart.GetRemainedHeartCount(true);
    }

    /// <summary>
    /// The bytes are read before the caller damages the record, and the next record is saved only
    /// when the caller is done with this one.
    /// </summary>
    IEnumerable<(FileArchiveBase Record, string Name, byte[] Bytes)> Files()
    {
        var names = PlayedGame.Files(Start).Keys.ToList();
        foreach (var record in Records())
        {
            // Each record alone knows its file: the one that changes when it is saved.
            Storage.WaitUntilWritten();
            // All files get the same old time once earlier writes are done. Single then demands
            // that this save touches exactly one of them.
            foreach (string name in names) File.SetLastWriteTimeUtc(Storage.PathOf(name), Start);
            record.Save();
            Storage.WaitUntilWritten();
            string own = names.Single(name => File.GetLastWriteTimeUtc(Storage.PathOf(name)) != Start);
            yield return (record, own, Storage.Read(own)!);
        }
    }

    /// <summary>
    /// Found by reflection, so a record is covered as soon as its owner has a private field for it;
    /// the fields behind automatic properties count too.
    /// </summary>
    IEnumerable<FileArchiveBase> Records() => RecordsOf(Saves).Concat(RecordsOf(CityRecord));

    // Everything that the owner hands out, and what it keeps to itself.
    static IEnumerable<FileArchiveBase> RecordsOf(object owner) =>
        owner.GetType().GetFields(System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic).Select(field => field.GetValue(owner)).OfType<FileArchiveBase>();
}
