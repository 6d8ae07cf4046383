/*
 * Checks what a new player starts with, which files a first start writes, and how a later start
 * copes with lost, cut or outdated ones. The tests change records through Saves and CityRecord,
 * tamper with the files through Storage and then call Restart to load them again. Files takes a
 * snapshot of the folder by file name. One rule comes back in several tests: an id that a stored
 * thing already bears must not be given out again.
 */
using Engine;

namespace Game.Tests;

public sealed class FirstStartTests : GameTest
{
    // The sizes follow from the layouts, which old saves rely on.
    static readonly Dictionary<string, int> sizes = new()
    {
        ["abadata_m_id"] = 32,
        ["abadata_m_itm"] = 69,
        ["abadata_m_glb_itm"] = 56,
        ["abadata_m_menu_p"] = 44,
        ["abadata_m_daytime"] = 48,
        ["abadata_m_work_s"] = 32,
        ["abadata_m_stf"] = 44,
        ["abadata_m_lvlc"] = 44,
        ["abadata_m_lh"] = 40,
        ["abadata_m_ch"] = 48,
        ["abadata_m_bs"] = 40,
        ["abadata_m_opt"] = 50,
        ["abadata_m_st"] = 44,
        ["abadata_m_stat"] = 36,
        ["abadata_m_ptask"] = 36,
        ["abadata_m_rv"] = 60,
        ["abadata_m_ulocks"] = 28,
        ["abadata_m_dailyr"] = 32,
        ["abadata_m_tutorial"] = 48,
        ["abadata_m_lvllog"] = 32,
        ["abadata_m_noti"] = 36,
        ["abadata_city_101_gd"] = 65,
        ["abadata_city_101_gd_item"] = 44,
        ["abadata_city_101_s_cbox"] = 32,
        ["abadata_city_101_s_boxshelf"] = 32,
        ["abadata_city_101_s_etc"] = 36,
        ["abadata_city_101_odr"] = 36,
        ["abadata_city_101_trashtbl"] = 32,
        ["abadata_city_101_tipbox"] = 32,
        ["abadata_city_101_farmproduce"] = 32,
        ["abadata_city_101_fishproduce"] = 32,
        ["abadata_city_101_farmsilo"] = 32,
        ["abadata_city_101_servingstation"] = 32,
        ["abadata_city_101_processing"] = 40,
        ["abadata_city_101_customerwaitingmenu"] = 36,
    };

    static Dictionary<string, byte[]> Files()
    {
        // Without this wait a write still under way could leave a file missing or outdated in the
        // snapshot.
        Storage.WaitUntilWritten();
        return Directory.GetFiles(Storage.Folder, "abadata_*").Order().ToDictionary(path => Path.GetFileName(path), File.ReadAllBytes);
    }

    [Fact]
    public void A_new_player_finds_a_small_store_and_something_to_begin_with()
    {
        Assert.Equal((500f, 120, 0), (Saves.Items.Money, Saves.Items.Energy, Saves.Items.Gem));
        Assert.True(Saves.Items.CanUseItemSpeedUp());
        Assert.Equal([QVMenuType.QVType.Bread], Saves.MenuPrice.GetAllAcquiredMenus());
        Assert.True(CityRecord.GlobalItems.FarmZone_IsPurchased(QVInteractableType.QVType.FarmZone_1));
        Assert.Equal((1, 1), (CityRecord.GlobalData.Counter_GetOpenedCount(), CityRecord.GlobalData.MenuServeTable_GetOpenedCount()));
        Assert.Equal(30, Saves.LifeHeart.GetRemainedHeartCount(false));

        var files = Files();
        // The name is compared along with the length so that a failure says which file is wrong. A
        // listed file that is missing ends the test with a KeyNotFoundException.
        foreach (var (name, size) in sizes) Assert.Equal((name, size), (name, files[name].Length));
        Assert.Equal(44 + 6, files["abadata_m_appinfo"].Length);
    }

    [Fact]
    public void A_second_start_changes_nothing()
    {
        var before = Files();
        Restart();
        Assert.Equal(before, Files());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(24)]   // the end of the city's file is lost too
    public void Only_the_lost_record_begins_anew_and_no_id_is_given_twice(int lostBytes)
    {
        // The oven is saved with this id, so the id lives on in the city's record when the
        // counters are deleted below. The next id has to follow from what is in use.
        ulong oven = Saves.ID.GetNextCommonID();
        CityRecord.StockEtcInCity.AddNewStock(new() { ItemID = oven, SelfType = new(QVInteractableType.QVType.Cooker_Oven) }, true);
        Saves.Items.Money = 1234;
        Saves.Items.Save();
        Storage.Delete("abadata_m_id");
        Storage.Delete("abadata_m_st");
        // With 0 the range keeps the whole file, with 24 it drops the last 24 bytes. The oven must
        // be found either way.
        Storage.Write("abadata_city_101_s_etc", Storage.Read("abadata_city_101_s_etc")![..^lostBytes]);
        Restart();

        Assert.Equal(1234, Saves.Items.Money);
        Assert.Equal(1, Saves.Status.BusinessLevel_GetCurrentLevel());
        Assert.True(CityRecord.StockEtcInCity.HasStockItem(oven));
        Assert.Equal(oven + 1, Saves.ID.GetNextCommonID());
    }

    [Fact]
    public void Counters_that_are_older_than_the_things_give_no_id_twice()
    {
        // Read before the id is given out, so putting it back leaves a file that is whole but
        // behind by one id. Looking only for a missing or broken file would not notice that.
        byte[] older = Storage.Read("abadata_m_id")!;
        ulong oven = Saves.ID.GetNextCommonID();
        CityRecord.StockEtcInCity.AddNewStock(new() { ItemID = oven, SelfType = new(QVInteractableType.QVType.Cooker_Oven) }, true);
        Storage.Write("abadata_m_id", older);
        Restart();
        Assert.Equal(oven + 1, Saves.ID.GetNextCommonID());
    }

    [Fact]
    public void A_game_that_was_killed_in_its_first_start_reports_the_first_level_at_the_next()
    {
        // Kept in a local because the run is ended before the folder is emptied and started on
        // again.
        string folder = Storage.Folder;
        Run.End();
        foreach (string path in Directory.GetFiles(folder)) File.Delete(path);
        Run.Start(new RunOptions(folder, Utc: Start));
        // This first start gets no further than its services before the next one follows.
        SceneStart.BuildServices();
        Restart();
        var goals = Design.Achievements.GetAllAchievementIDsForType(QVAchievementType.QVType.StoreLevel)!;
        Assert.All(goals, id => Assert.Equal(1, Saves.Achievements.GetAchievementCurrentProgressValue(id)));
    }

    [Fact]
    public void Play_time_counts_while_the_game_is_not_paused()
    {
        Run.Step(4);
        Pause.Hold(this);
        Run.Step(4);
        Pause.Release(this);
        // Four seconds have been played, but the file still says 0, as the time is not written at
        // every step. The next two bring it to 4 + 2 = 6; with the paused four it would be 10.
        Assert.Equal(0, BitConverter.ToDouble(Storage.Read("abadata_m_appinfo")!, 16));
        Run.Step(2);
        Assert.Equal(6, BitConverter.ToDouble(Storage.Read("abadata_m_appinfo")!, 16));
    }
}
