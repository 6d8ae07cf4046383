using System.Globalization;
using Engine;
using Xunit.Abstractions;

namespace Game.Tests;

public sealed class FirstDayTests(ITestOutputHelper output) : GameTest(withServices: false)
{
    [Fact]
    public void Who_follows_the_goals_serves_his_first_bread_in_three_minutes_and_has_three_crops_before_the_evening()
    {
        var player = new Newcomer();
        player.Begin();
        player.PlayUntil(7);
        Assert.True(Hands.Seconds < 35, player.Diary);
        // The price is set in the phone, where a hand shows the way.
        player.PlayUntil(9);
        // By how his first guest pays: change takes ten seconds longer than a card.
        Assert.True(Hands.Seconds < 65, player.Diary);
        // Some take another order first.
        player.PlayUntil(17);
        Assert.True(Hands.Seconds < 180, player.Diary);
        player.PlayUntil(32);
        // Between nine and twelve minutes by what the guests order; the store closes after thirteen.
        Assert.True(Hands.Seconds < 780, player.Diary);
    }

    [Fact]
    public void Two_thumbs_bake_and_serve_the_first_bread_as_well_where_screens_begin_at_the_right()
    {
        QVLocaleHandler.Instance.ChangeLocale(QVLocaleHandler.QVLanguageType.Arabic);
        var player = new Newcomer(hasThumbsOnly: true);
        player.Begin();
        player.PlayUntil(17);
        Assert.True(Hands.Seconds < 240, player.Diary);
        Assert.Equal(Engine.InputDevice.Finger, Engine.Input.Device);
    }

    /// <summary>PLAY_UNTIL names the goal at which it ends; without it nobody has the time.</summary>
    [Fact]
    public void The_goals_lead_on_from_day_to_day()
    {
        if (!int.TryParse(Environment.GetEnvironmentVariable("PLAY_UNTIL"), CultureInfo.InvariantCulture, out int goal)) return;
        var player = new Newcomer();
        player.Begin();
        player.PlayUntil(goal, longestGoal: 5000);
        output.WriteLine(player.Diary);
    }

    /// <summary>PLAY_DAYS says how many; they take some seconds each.</summary>
    [Fact]
    public void Weeks_go_by_and_nobody_gets_stuck()
    {
        if (!int.TryParse(Environment.GetEnvironmentVariable("PLAY_DAYS"), CultureInfo.InvariantCulture, out int days)) return;
        PlayDays(new Newcomer { Frame = 1 / 30f }, days);
    }

    /// <summary>
    /// PLAY_SAVES names the folder of a game that was begun; it stays as it is. The same three days as always, with work but nothing new, and without work.
    /// </summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(false, false)]
    [InlineData(true, false)]
    public void What_a_player_does_himself_shows_in_the_table(bool rests, bool invests)
    {
        if (Environment.GetEnvironmentVariable("PLAY_SAVES") is not { Length: > 0 } saves) return;
        Copy(saves, Storage.Folder);
        Restart();
        PlayDays(new Newcomer { Frame = 1 / 30f, Rests = rests, Invests = invests }, 3);
    }

    void PlayDays(Newcomer player, int days)
    {
        player.Begin();
        var book = new SceneObject("Guest book");
        book.Keep();
        var guests = book.Add<GuestBook>();
        var idle = book.Add<IdleHands>();
        player.PlayDays(days, guests, line =>
        {
            output.WriteLine(line);
            Keep();
        });
        Assert.Empty(guests.Stuck);
        Assert.True(idle.LeftUndone.Count == 0, string.Join('\n', idle.LeftUndone));
    }

    /// <summary>PLAY_KEEP names a folder that gets the saves of each morning.</summary>
    static void Keep()
    {
        if (Environment.GetEnvironmentVariable("PLAY_KEEP") is not { Length: > 0 } folder) return;
        Storage.Flush();
        Copy(Storage.Folder, Directory.CreateDirectory(Path.Combine(folder, $"day-{Clock.GetCurrentGameTime().Day}")).FullName);
    }

    static void Copy(string saves, string to)
    {
        foreach (string file in Directory.GetFiles(saves))
            if (Path.GetFileName(file) is var name && name != "in-use") File.Copy(file, Path.Combine(to, name), overwrite: true);
    }
}
