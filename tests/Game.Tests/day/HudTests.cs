using Engine;

namespace Game.Tests;

public sealed class HudTests : GameTest
{
    readonly QVPfUIMenuPlaying hud;

    public HudTests()
    {
        GameContent.Register();
        hud = Screens.Hud(new SceneObject("screen").Screen(Look.Hud));
        hud.ShowAllUI(true);
        Frames(1);
    }

    [Theory]
    [InlineData(9 * 3600 + 5 * 60, "09:05", "AM")]
    [InlineData(11 * 3600 + 59 * 60, "11:59", "AM")]
    [InlineData(12 * 3600 + 30 * 60, "00:30", "PM")]
    [InlineData(21 * 3600, "09:00", "PM")]
    public void The_clock_has_twelve_hours(int seconds, string time, string half)
    {
        Clock.ResetGameTimeWith(new(3, seconds));
        Frames(1);
        Assert.Equal((time, half, "Day 3"), (hud.UIDayAndTime!._textTime!.Text, hud.UIDayAndTime._textTimeAmPm!.Text, hud.UIDayAndTime._textDay!.Object.Get<Label>()!.Text));
    }

    [Fact]
    public void Counters_follow_the_wallet()
    {
        new QVPriceCondition(priceAmount: 120).Util_Consume(default, 1);
        Assert.Equal("380", hud.UIMoney!._textMoney!.Text);
    }
}
