namespace Game.Tests;

public sealed class FirstDayTests : GameTest
{
    public FirstDayTests() : base(withServices: false) { }

    [Fact]
    public void Who_follows_the_goals_has_a_green_bed_in_half_a_minute_and_serves_his_first_bread_in_four()
    {
        var player = new Newcomer();
        player.Begin();
        player.PlayUntil(7);
        Assert.True(Hands.Seconds < 30, player.Diary);
        // The price is set in the phone, where a hand shows the way.
        player.PlayUntil(9);
        Assert.True(Hands.Seconds < 60, player.Diary);
        player.PlayUntil(18);
        Assert.True(Hands.Seconds < 240, player.Diary);
        // By the next morning he has three beds, two recipes and some money.
        player.PlayUntil(34, longestGoal: 300);
        Assert.Equal((2, true), (Clock.GetCurrentGameTime().Day, Wallet.Money > 500));
    }
}
