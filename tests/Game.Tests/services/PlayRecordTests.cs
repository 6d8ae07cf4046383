/*
 * Runs games through the service hub and checks the session record that its analytics manager
 * keeps of them. Levels writes the current session as one line of level, status and time, so a
 * test compares the whole history at once. Session is read anew from the hub at each use, because
 * another session can take its place.
 */
using Engine;
using Status = Game.AnalyticsManager.LevelStatus;

namespace Game.Tests;

public sealed class PlayRecordTests : GameTest
{
    readonly VTManager hub = VTManager.Build();

    public PlayRecordTests() => Frames(11);

    AnalyticsManager.SessionData Session => hub.analyticsManager!.Record.session!;

    string Levels => string.Join(", ", Session.levelsData.levels.Select(static level => $"{level.level} {level.status} {level.playtime / 100 / 10f}"));

    [Fact]
    public void Each_goal_is_told_with_its_time()
    {
        hub.OnGameStarted(4);
        // At 60 frames a second this is 2.016 seconds, which Levels cuts to 2; the one extra frame
        // keeps the sum from falling just short and reading 1.9.
        Frames(121);
        hub.OnGameFinished(true);
        hub.OnGameStarted(5);
        Frames(61);
        Assert.Equal("4 START 0, 4 WIN 2, 5 START 0", Levels);
        Assert.Equal((1, 1, 2), (Session.nb_start, Session.nb_win, Session.levelsData.nb_start));

        string file = Path.Combine(Storage.Folder, "record.json");
        hub.analyticsManager!.Write(file);
        string written = File.ReadAllText(file);
        Assert.Contains("\"device_key\": \"\"", written);
        Assert.Contains("\"fps\": 60", written);
        Assert.Equal(1, Session.games[^1].playtime / 1000);
    }

    [Fact]
    public void A_record_ends_with_a_closed_curtain_and_not_with_a_glance_aside()
    {
        hub.OnGameStarted(7);
        // The session is held by reference here, since Session gives the next one once the window
        // has been minimised.
        var (first, key) = (Session, Session.key);
        Input.Send(InputEvent.Focus(false));
        Frames(2);
        Input.Send(InputEvent.Focus(true));
        Frames(2);
        Assert.Equal(key, Session.key);
        Input.Send(InputEvent.Minimise(true));
        Frames(2);
        Input.Send(InputEvent.Minimise(false));
        Frames(2);
        Assert.NotEqual(key, Session.key);
        Assert.Equal([nameof(Status.START), nameof(Status.PAUSE)], first.levelsData.levels.Select(static level => level.status));
        Assert.Equal($"7 {Status.UNPAUSE} 0", Levels);
    }
}
