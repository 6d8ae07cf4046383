/*
 * Tests how a reward is asked for, shown as a card and paid. Ask sends a request through the
 * managers and notes each answer in answers, together with whether play was held at that moment;
 * Thank presses and lets go the key that closes the card. The order matters: a request, some
 * frames for the card, then the thanks. The last test leaves the card out and counts how often
 * loading is tried.
 */
using Engine;
using static Game.QVRewardElement;

namespace Game.Tests;

public sealed class SpotTests : GameTest
{
    readonly List<(bool, bool, QVRewardADType)> answers = [];
    bool wasHeldWhenTold;

    public SpotTests()
    {
        new SceneObject("Events").Add<EventSystem>();
    }

    void Ask(QVRewardADType gift) => Managers.Instance!.ShowRewardADWrapper(gift, null, (success, complete, type, _) =>
    {
        wasHeldWhenTold = Pause.IsHeld;
        answers.Add((success, complete, type));
    });

    static void Thank()
    {
        Input.Send(InputEvent.Key("E", true));
        Frames(2);
        Input.Send(InputEvent.Key("E", false));
        Frames(2);
    }

    [Fact]
    public void A_greeting_card_waits_until_the_player_thanks_for_it_and_pays()
    {
        // Single also demands that exactly one front of the card shows its greeting.
        static string Greeting() => Scenes.Find<SpotCard>()!._fronts.Single(static front => front.Greeting.IsActive).Greeting.Get<Label>()!.Text;
        Ask(QVRewardADType.CollectTipBox);
        string first = Greeting();
        Frames(600);
        Assert.True(Pause.IsHeld);
        Assert.Empty(answers);
        Thank();
        Assert.Equal([(true, true, QVRewardADType.CollectTipBox)], answers);
        // Whoever hears of it opens dialogs and lets things fly.
        Assert.False(wasHeldWhenTold);
        // The card takes a moment to go, and the next reward has to be ready by then.
        Frames(60);
        Assert.Null(Scenes.FindNamed("Spot"));
        Assert.True(Managers.Instance!.AD.IsRewardLoaded());
        Ask(QVRewardADType.CollectTipBox);
        Assert.NotEqual(first, Greeting());
    }

    [Fact]
    public void A_second_request_changes_nothing_and_the_key_for_back_thanks_too()
    {
        Ask(QVRewardADType.FreeMoneyInBank);
        Frames(60);
        Ask(QVRewardADType.SpeedUpDelivery);
        // The second request is refused at once, with its own kind in the answer, while the first
        // card stays open.
        Assert.Equal([(false, false, QVRewardADType.SpeedUpDelivery)], answers);
        Input.Send(InputEvent.Key("Escape", true));
        Frames(2);
        Input.Send(InputEvent.Key("Escape", false));
        // No frame runs after the key is let go, so the answer came with the press.
        Assert.Equal((true, true, QVRewardADType.FreeMoneyInBank), answers[^1]);
        Frames(400);
        Assert.Equal(2, answers.Count);
    }

    [Fact]
    public void A_card_that_goes_with_its_scene_pays_nothing()
    {
        Ask(QVRewardADType.FreeMoneyInBank);
        Frames(60);
        Scenes.FindNamed("Spot")!.Destroy();
        Frames(2);
        Assert.Equal([(false, false, QVRewardADType.FreeMoneyInBank)], answers);
        // A card that paid nothing must not start the waiting time for its kind either.
        Assert.Equal(0, Managers.Instance!.AD.SecondsUntilReward(QVRewardADType.FreeMoneyInBank));
    }

    [Fact]
    public void After_a_gift_the_bank_has_no_other_of_its_kind_for_three_minutes_of_play()
    {
        var watch = new SceneObject("Screen").Screen(Look.Hud).VideoButton("Watch", Look.Middle, default, new(290, 80));
        var waiting = watch.Object.Get<QVPfUIADLoadChecker>()!;
        // The button shows either its title or the time left for this kind of gift, and Shown
        // reads both.
        waiting._gift = QVRewardADType.FreeMoneyInBank;
        (bool, string) Shown() => (watch._textMainTitle!.Enabled, waiting._textRemainedTime!.Text);
        Ask(QVRewardADType.FreeMoneyInBank);
        Frames(60);
        Thank();
        Ask(QVRewardADType.FreeMoneyInBank);
        Assert.Equal([(true, true, QVRewardADType.FreeMoneyInBank), (false, false, QVRewardADType.FreeMoneyInBank)], answers);
        // Nothing else waits for that, and nothing shortens it.
        foreach (var gift in (QVRewardADType[])[QVRewardADType.FreeEnergyInBank, QVRewardADType.SpeedUpDelivery, QVRewardADType.CollectTipBox])
        {
            Ask(gift);
            Frames(60);
            Thank();
            Assert.Equal((true, true, gift), answers[^1]);
        }
        // This is 179.5 seconds, so half a second is left and is shown rounded up to 00:01. The
        // three cards before stood open for 60 frames each; had those 3 seconds counted, the wait
        // would be over by now.
        Frames(1795, 0.1f);
        Assert.Equal((false, "00:01"), Shown());
        Frames(10, 0.1f);
        Assert.Equal((true, ""), Shown());

        // A ticket pays at once.
        Wallet.ChangeVideoTicket(1);
        Ask(QVRewardADType.FreeEnergyInBank);
        // Neither a frame nor a thank-you comes between request and answer, so no card was waited
        // for.
        Assert.Equal((true, true, QVRewardADType.FreeEnergyInBank), answers[^1]);
    }

    /// <summary>
    /// Has nothing to show and counts how often it is asked for a rewarded spot; questions about
    /// other kinds are left out, as they would blur the rhythm.
    /// </summary>
    sealed class NothingOn : Spots
    {
        public int Asked;

        public override bool IsReady(Kind kind)
        {
            if (kind == Kind.Rewarded) Asked++;
            return false;
        }
    }

    [Fact]
    public void What_does_not_load_is_tried_again_after_growing_pauses()
    {
        var spots = new SceneObject("Others").Add<NothingOn>();
        spots.Object.Add<ADManagerMediation>().Initialize();
        List<int> seconds = [];
        for (int second = 1; second <= 200; second++)
        {
            int before = spots.Asked;
            Frames(4, 0.25f);
            if (spots.Asked > before) seconds.Add(second);
        }
        // The pauses are 4, 8, 16, 32, 64 and 64 seconds: they double up to 64 and stay there,
        // which is why the test runs on to 200.
        Assert.Equal([2, 6, 14, 30, 62, 126, 190], seconds);
    }
}
