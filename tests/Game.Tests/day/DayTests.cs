/*
 * Runs the store's clock through a day, a restart and fixed afternoon hours. Open starts the game
 * and resumes the clock; after Restart it has to be called again to get the new clock.
 */
using Engine;

namespace Game.Tests;

public sealed class DayTests : GameTest
{
    const float Hour = 3600;

    static QVGameManagerDayAndNight Open()
    {
        QVGameManager.Instance!.StartGame();
        var clock = QVGameManager.Instance.DayAndNight;
        clock.Resume();
        return clock;
    }

    [Fact]
    public void A_day_runs_from_opening_to_closing_and_ends_once()
    {
        var clock = Open();
        int closings = 0;
        clock.RegisterEvent_StoreClosing(() => closings++);
        Assert.True(QVGameManager.Instance!.Util_IsStoreOperationalNow());

        // One played second is 60 on the clock, so 778 of them after 8:00 make 20:58.
        Frames(778, 1);
        Assert.Equal((0, 20 * Hour + 58 * 60), (closings, clock.GetCurrentGameTime().ElapsedSecond));
        // Five more would make 21:03, but the clock stops at 21:00.
        Frames(5, 1);
        Assert.Equal((1, 21 * Hour), (closings, clock.GetCurrentGameTime().ElapsedSecond));
        Assert.False(QVGameManager.Instance.Util_IsStoreOperationalNow());
        // The store has closed already, so a late listener is called at once.
        clock.RegisterEvent_StoreClosing(() => closings++);
        Assert.Equal(2, closings);

        clock.MoveToNextDay(true);
        Assert.Equal(new QVGameTimeData(2, 8 * Hour), Saves.DayAndNight.GetCurrentGameTime());
        // Played seconds are not game time: the change of day leaves them at 778 + 5.
        Assert.Equal(783, clock.GetTotalPlayedWorldSeconds(), 0.1);
    }

    [Theory]
    [InlineData(12, 0, 1)]
    [InlineData(16, 0, 1)]
    [InlineData(17.5f, 0.5f, 0.5f)]
    [InlineData(20, 1, 0)]
    public void The_sun_goes_in_the_late_afternoon(float hour, float evening, float sun)
    {
        Open().ResetGameTimeWith(new(3, hour * Hour));
        Assert.Equal((evening, sun), (Daylight.Evening, Daylight.SunStrength));
    }

    [Fact]
    public void The_clock_goes_on_where_the_player_left_it()
    {
        Open();
        Frames(105, 1);
        Run.TellQuit();
        Restart();
        var clock = Open();
        // 105 played seconds are 1 h 45 min on the clock, counted from 8:00.
        Assert.Equal((9 * Hour + 45 * 60, 105.0), (clock.GetCurrentGameTime().ElapsedSecond, clock.GetTotalPlayedWorldSeconds()));
    }
}
