/*
 * Checks that the player's place among the levels is stored, goes on to newly added levels and
 * withstands damaged files. Open registers empty level templates and builds a new VirtualLevels on
 * the same two file names, so a second Open within a test acts as a restart. Clear plays levels
 * through from the current one.
 */
using Engine;

namespace Game.Tests;

public sealed class VirtualLevelsTests : GameTest
{
    static VirtualLevels Open(int levels)
    {
        for (int i = 1; i <= levels; i++) Templates.Register($"Levels/Level{i}", static _ => { });
        var opened = new VirtualLevels();
        opened.InitializeFileName(new("order", "status", "Levels", "BonusLevels", "Level"));
        opened.Initialize();
        return opened;
    }

    static void Clear(VirtualLevels levels, int count)
    {
        for (int i = 0; i < count; i++)
        {
            levels.NotifyCurrentLevelCleared();
            levels.MoveToNextVirtualLevel();
        }
    }

    [Fact]
    public void The_way_through_the_levels_survives_a_restart_and_begins_again_at_its_end()
    {
        var levels = Open(3);
        Assert.Equal("Levels/Level1", levels.GetPathOfCurrentPlayingLevel());
        Clear(levels, 2);
        levels = Open(3);
        Assert.Equal((2, "Levels/Level3"), (levels.currentPlayingVirtualLevelIndex, levels.GetPathOfCurrentPlayingLevel()));
        Clear(levels, 1);
        // The index goes on counting to 3 while the path wraps round to the first level.
        Assert.Equal((3, "Levels/Level1"), (levels.currentPlayingVirtualLevelIndex, levels.GetPathOfCurrentPlayingLevel()));
    }

    [Fact]
    public void New_levels_are_played_before_old_ones_come_again()
    {
        Clear(Open(3), 2);
        var levels = Open(4);
        Assert.Equal("Levels/Level3", levels.GetPathOfCurrentPlayingLevel());
        Clear(levels, 1);
        Assert.Equal("Levels/Level4", levels.GetPathOfCurrentPlayingLevel());
    }

    [Theory]
    [InlineData("order")]
    [InlineData("status")]
    public void Damaged_files_never_lead_to_a_level_that_does_not_exist(string file)
    {
        Clear(Open(3), 1);
        var bytes = Storage.Read(file)!;
        // Takes what follows the first 8 bytes as four-byte numbers and spoils the highest byte of
        // one at a time: a 2 becomes -2147483646 with 0x80 and 2130706434 with 0x7f.
        for (int i = 8; i < bytes.Length; i += 4)
            foreach (byte damage in (ReadOnlySpan<byte>)[0x80, 0x7f])
            {
                var damaged = bytes.ToArray();
                damaged[i + 3] = damage;
                Storage.Write(file, damaged);
                Assert.True(Templates.Has(Open(3).GetPathOfCurrentPlayingLevel()), $"byte {i}");
            }
    }

    /// <summary>
    /// For 7 only number 8 is missing and 9 exists again, so a search that leaps over the gap would
    /// count too many.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(7)]
    [InlineData(10000)]
    public void Numbered_files_are_counted_up_to_the_first_gap(int count) => Assert.Equal(count, VirtualLevels.CountNumbered(number => number != count + 1));
}
