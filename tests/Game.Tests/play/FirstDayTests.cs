namespace Game.Tests;

public sealed class FirstDayTests : GameTest
{
    public FirstDayTests() : base(withServices: false) { }

    [Fact]
    public void Who_follows_the_goals_has_a_green_bed_within_half_a_minute()
    {
        var player = new Newcomer();
        player.Begin();
        player.PlayUntil(7);
        Assert.True(Hands.Seconds < 30, player.Diary);
    }
}
