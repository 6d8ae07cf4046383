/*
 * Checks that saved files survive locked files, refused writes and sudden ends, using real files
 * in the folder of the run. New contents go to a file ending in ".new" first, so a directory of
 * that name makes the write fail. Run.End followed by Run.Start plays the part of a restart.
 * Writes are finished in the background, so tests call Storage.WaitUntilWritten or Flush before
 * they look at the disk. Content files, preferences and the log are checked here too.
 */
namespace Engine.Tests;

public sealed class StorageTests : RunTest
{
    [Fact]
    public void A_second_copy_on_the_same_folder_waits_a_moment_for_the_first_one_to_end()
    {
        string path = Storage.PathOf("in-use");
        // The running game holds this file open, which is what keeps a second copy out.
        Assert.Throws<IOException>(() => new FileStream(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None));
        string folder = Storage.Folder;
        Run.End();
        var other = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        // The file stays held for the whole attempt, so Start has to give up with this message.
        Assert.Equal("The game is already running.", Assert.Throws<IOException>(() => Run.Start(new RunOptions(folder))).Message);
        var ends = new Thread(() =>
        {
            Thread.Sleep(600);
            other.Dispose();
        });
        ends.Start();
        // Must keep trying for longer than the 600 milliseconds until the file is free. It also
        // leaves a run for Dispose to end.
        Run.Start(new RunOptions(folder));
        ends.Join();
    }

    [Fact]
    public void A_file_that_somebody_holds_for_a_moment_is_read_after_all()
    {
        Storage.Write("wallet", [1, 2, 3]);
        Storage.WaitUntilWritten();
        // Shares the file with nobody, so Read has to try again until the other thread lets go.
        var scanner = new FileStream(Storage.PathOf("wallet"), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        var lets = new Thread(() =>
        {
            Thread.Sleep(600);
            scanner.Dispose();
        });
        lets.Start();
        Assert.Equal([1, 2, 3], Storage.Read("wallet"));
        lets.Join();
    }

    [Fact]
    public void A_write_that_fails_leaves_the_old_file_and_is_made_up_for()
    {
        string inTheWay = Storage.PathOf("wallet.new");
        Storage.Write("wallet", [1, 2, 3]);
        Storage.WaitUntilWritten();
        Directory.CreateDirectory(inTheWay);
        Storage.Write("wallet", [4]);
        Storage.Write("wallet", [5]);
        Storage.Write("till", [6]);
        // Returns although the wallet could not be written. The till must have arrived all the
        // same: one refused file does not hold up another.
        Storage.WaitUntilWritten();
        Assert.Equal([1, 2, 3], File.ReadAllBytes(Storage.PathOf("wallet")));
        Assert.Equal([6], File.ReadAllBytes(Storage.PathOf("till")));

        Directory.Delete(inTheWay);
        Storage.Flush();
        // The newest contents are written once the way is free; the 4 in between is dropped.
        Assert.Equal([5], File.ReadAllBytes(Storage.PathOf("wallet")));
    }

    [Theory]
    [InlineData("together boxes", 1, 1)]   // only small files find room
    [InlineData("orders", 3, 2)]           // somebody holds the first, or the game is killed before it
    [InlineData("boxes", 3, 2)]            // or between the two
    public void What_one_frame_saved_is_there_together_or_not_at_all_whatever_the_disk_refuses(string refused, byte orders, byte boxes)
    {
        // The file "together" holds what one frame saved until each part is in its own place. A
        // directory at "together.new" keeps it from being written.
        string folder = Storage.Folder, full = Storage.PathOf("together.new");
        Save(("orders", 1), ("boxes", 1));
        // In the first case neither the common file nor boxes can be written, so orders must stay
        // at 1 too, although its own way is free.
        foreach (string name in refused.Split(' ')) Directory.CreateDirectory(Storage.PathOf(name + ".new"));
        Save(("orders", 2), ("boxes", 2));
        // Alone it would find its place.
        Save(("orders", 3));

        // Killed, and started again while the disk takes nothing at all; later it works.
        Directory.CreateDirectory(full);
        Restart();
        // Nothing can be put in place yet, so the values saved together have to be found by Read
        // even so.
        Assert.Equal([orders, boxes], [.. Storage.Read("orders")!, .. Storage.Read("boxes")!]);
        foreach (string inTheWay in Directory.GetDirectories(folder)) Directory.Delete(inTheWay);
        Restart();
        // With the directories gone, the restart must have moved the values into their own files,
        // read here directly, and removed the common one.
        Assert.Equal([orders, boxes], [.. File.ReadAllBytes(Storage.PathOf("orders")), .. File.ReadAllBytes(Storage.PathOf("boxes"))]);
        Assert.False(File.Exists(Storage.PathOf("together")));

        void Restart()
        {
            Run.End();
            Run.Start(new RunOptions(folder));
        }

        static void Save(params (string Name, byte Value)[] files)
        {
            foreach (var (name, value) in files) Storage.Write(name, [value]);
            Storage.WaitUntilWritten();
        }
    }

    [Fact]
    public void Nothing_half_written_stays_behind()
    {
        string inTheWay = Storage.PathOf("wallet"), folder = Storage.Folder;
        // A directory under the final name lets "wallet.new" be written but not take its place, so
        // the failed write has to clean up after itself.
        Directory.CreateDirectory(inTheWay);
        Storage.Write("wallet", [4]);
        Storage.Flush();
        Assert.Empty(Directory.GetFiles(folder, "*.new"));

        // Killed while it wrote.
        File.WriteAllBytes(Storage.PathOf("till.new"), [1]);
        // This leftover comes from no write of the present run, so the next start has to remove
        // it.
        Run.End();
        Run.Start(new RunOptions(folder));
        Assert.Empty(Directory.GetFiles(folder, "*.new"));
    }

    [Fact]
    public void The_last_frame_before_a_power_cut_is_passed_over_when_it_is_damaged()
    {
        string folder = Storage.Folder, together = Storage.PathOf("together");
        Storage.Write("wallet", [1, 2, 3]);
        Storage.WaitUntilWritten();
        // An empty file and two lengths of nothing but zeros: the file exists, but its contents
        // never arrived. Start must delete it and leave the wallet as it was.
        foreach (byte[] damaged in (byte[][])[[], new byte[8], new byte[4096]])
        {
            File.WriteAllBytes(together, damaged);
            Run.End();
            Run.Start(new RunOptions(folder));
            Assert.Equal([1, 2, 3], Storage.Read("wallet"));
            Assert.False(File.Exists(together));
        }
    }

    [Fact]
    public void Settings_that_can_not_be_read_are_kept_beside_the_new_ones()
    {
        string folder = Storage.Folder;
        // Cut off in the middle, so it can't be parsed. Saving a new setting would overwrite it,
        // hence the copy ending in ".kept".
        File.WriteAllText(Storage.PathOf("preferences.json"), "{\"volume\":");
        Run.End();
        Run.Start(new RunOptions(folder));
        Preferences.Set("language", "de");
        Storage.WaitUntilWritten();
        Assert.Equal("{\"volume\":", File.ReadAllText(Storage.PathOf("preferences.json.kept")));
    }

    [Fact]
    public void Settings_that_were_cleared_stay_away()
    {
        string folder = Storage.Folder;
        Preferences.Set("language", "de");
        // No wait for the disk comes before the end of the run, so ending it must not bring the
        // setting back.
        Preferences.Clear();
        Run.End();
        Run.Start(new RunOptions(folder));
        Assert.False(Preferences.Has("language"));
    }

    [Fact]
    public void The_files_of_a_content_folder_are_named_in_order()
    {
        string folder = ContentFiles.PathOf("tables-of-a-test");
        Directory.CreateDirectory(Path.Combine(folder, "below"));
        try
        {
            foreach (string name in (string[])["fr.tsv", "EN.tsv", "de.tsv"]) File.WriteAllText(Path.Combine(folder, name), name);
            // Capitals sort before small letters, whatever the language of the machine: EN, de,
            // fr. Names carry their folder, and the directory "below" is not listed.
            Assert.Equal(["tables-of-a-test/EN.tsv", "tables-of-a-test/de.tsv", "tables-of-a-test/fr.tsv"], ContentFiles.In("tables-of-a-test"));
            Assert.Equal("fr.tsv", ContentFiles.ReadText(ContentFiles.In("tables-of-a-test")[2]));
            // A folder that does not exist gives an empty list and no exception.
            Assert.Empty(ContentFiles.In("no-such-folder"));
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    [Fact]
    public void The_log_keeps_an_error_that_comes_back_only_once()
    {
        for (int i = 0; i < 3; i++) Log.Write("the oven is on fire");
        // EndsWith leaves room for whatever the log puts before the text.
        Assert.Single(File.ReadAllLines(Storage.PathOf("log.txt")), line => line.EndsWith("the oven is on fire"));
    }
}
