/*
 * Tests windows that the services lay over the game: the countdown to a break, the notice for a
 * missing network and the tools behind a code, and also the choice of language. Each test builds
 * its window from a screen template or takes it from the hub, then moves time on or presses a
 * button and looks at what is switched on. The base starts without services, so a test that needs
 * them builds the hub first and then calls BuildServices.
 */
using Engine;

namespace Game.Tests;

public sealed class ServiceWindowTests : GameTest
{
    public ServiceWindowTests() : base(withServices: false)
    {
        new SceneObject("Events").Add<EventSystem>();
    }

    [Fact]
    public void A_break_is_counted_down_even_while_play_stands_still()
    {
        VTManager.Build(new() { InterstitialId = "Spots", InterstitialInterval = 0 });
        SceneStart.BuildServices();
        for (int day = 0; day < 3; day++) QVGameManager.Instance!.DayAndNight.MoveToNextDay(false);
        var display = SceneObject.Build("Break", null, Screens.BreakCountdown).Get<QVPfUIAutomaticADDisplay>()!;
        int breaks = 0;
        display.OnInterstitialAdClosed = () => breaks++;

        // After 29 seconds the window is still off and after 31 it is on, so it opens around the
        // thirtieth.
        for (int second = 0; second < 29; second++) Frames(4, 0.25f);
        Assert.False(display._pivot!.IsSwitchedOn);
        for (int second = 0; second < 2; second++) Frames(4, 0.25f);
        Assert.True(display._pivot.IsSwitchedOn);

        // From here on play is held, and the countdown has to go on regardless.
        Pause.Hold(this);
        List<string> said = [];
        // Each text is noted once, when it differs from the last; the limit of 100 frames, or 25
        // seconds, ends the loop if no break comes.
        for (int frame = 0; breaks == 0 && frame < 100; frame++)
        {
            if (said.Count == 0 || said[^1] != display._textRemainedTime!.Text) said.Add(display._textRemainedTime!.Text);
            Frames(1, 0.25f);
        }
        // Only the last four texts are compared, so whatever the label said before the countdown
        // does not matter.
        Assert.Equal(["Ad break in 4 seconds", "Ad break in 3 seconds", "Ad break in 2 seconds", "Ad break in 1 seconds"], said[^4..]);
        Assert.NotNull(Scenes.Find<SpotCard>());
    }

    [Fact]
    public void Only_who_has_played_for_a_while_is_asked_for_his_network()
    {
        bool isOnline = false;
        var checker = SceneObject.Build("Offline", null, Screens.Offline).Get<QVPfUIInternetChecker>()!;
        (checker._delaySinceGameInstall, checker.IsReachable) = (60, () => isOnline);
        bool Covers() => checker._pivot!.IsSwitchedOn;

        Frames(59, 1);
        Assert.False(Covers());
        Frames(12, 1);
        Assert.True(Covers());
        isOnline = true;
        Frames(1, 1);
        Assert.False(Covers());

        // The next run goes on counting from there, also when the window was never left.
        checker.PauseInternetCheck();
        isOnline = false;
        Run.TellQuit();
        // 59, 12 and 1 frames of a second each make 72 seconds, and the two spent under the cover
        // count as well.
        Assert.Equal(72, float.Parse(Preferences.Get("_rq_in_con_tot_ptime"), System.Globalization.CultureInfo.InvariantCulture), 0.5f);
    }

    [Theory]
    [InlineData("", "", false)]
    [InlineData("bread", "bred", false)]
    [InlineData("bread", "bread", true)]
    public void Only_the_right_code_opens_the_tools_and_an_empty_one_never_does(string code, string typed, bool opens)
    {
        var hub = VTManager.Build(new() { gameVtId = code });
        SceneStart.BuildServices();
        var tools = hub.settingManager!.settingsWindow.debugWindow!;
        tools.Show();
        tools.pwdInput!.Text = typed;
        // The handler is called directly, so no pointer has to hit the button.
        tools._btnCode!.OnButtonClicked!(tools._btnCode);
        Assert.Equal(opens, tools.cheatsWindow!.IsSwitchedOn);
        // Showing the window a second time must neither shut opened tools nor open refused ones.
        tools.Show();
        Assert.Equal(opens, tools.cheatsWindow.IsSwitchedOn);
    }

    /// <summary>
    /// Catalan and Ukrainian are answered with the code of another language, Korean with its own.
    /// </summary>
    [Theory]
    [InlineData("ca", "ES")]
    [InlineData("uk", "RU")]
    [InlineData("ko", "KO")]
    public void The_system_tells_the_language_of_the_services(string system, string code) => Assert.Equal(code, I18nManager._CodeOf(system));
}
