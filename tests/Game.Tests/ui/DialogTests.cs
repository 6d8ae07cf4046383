/*
 * Drives dialogs, banners and buttons through the input they get from a player. The constructor
 * registers the screens and adds the event system, without which a touch would reach nothing. Tap
 * then sends a press and a release at the middle of a named element. Frames have to pass after a
 * dialog is shown, so that it has opened before it is touched, and after input, so that it is
 * handled.
 */
using Engine;

namespace Game.Tests;

public sealed class DialogTests : GameTest
{
    public DialogTests()
    {
        Screens.Register();
        new SceneObject("Events").Add<EventSystem>();
        Frames(2);
    }

    /// <summary>As a finger does it: what lies over the element keeps it from being touched.</summary>
    static void Tap(string name, float heldFor = 0)
    {
        var place = Scenes.FindNamed(name)!.Rectangle!.Centre;
        Input.Send(InputEvent.Pointer(0, true, new(place.X, place.Y)));
        // The time becomes whole frames, rounded down. With 0 no frame passes between press and
        // release.
        Frames((int)(heldFor / Frame));
        Input.Send(InputEvent.Pointer(0, false, new(place.X, place.Y)));
        Frames(2);
    }

    [Fact]
    public void A_question_answers_once_and_is_new_for_the_next_one()
    {
        var answers = new List<bool>();
        Managers.Instance!.UtilShowMessageBox("Hello", "The store is open.", answers.Add);
        Frames(40);
        Tap("_btnYes");
        Assert.Equal([true], answers);
        // The first dialog has to be gone before the next is opened, or Tap could find a button of
        // the old one by its name.
        Assert.Null(Scenes.FindNamed("_rootScale"));

        var question = Pop<QVPfUIAskYesNo>(QVObjectPoolItemType.QVPfUIAskYesNo);
        question.ShowDialogBox(true, answers.Add);
        Frames(40);
        Assert.Equal("YES", question._btnYes!.MainTitle);
        Tap("_btnNo");
        // The list is compared as a whole, so a first question that answered again would be
        // noticed too.
        Assert.Equal([true, false], answers);
    }

    /// <summary>
    /// If Return was already down when the box appeared, the release and the new press that follow
    /// three frames apart count as an echo, and the box stays open. Without that earlier press, the
    /// same two events answer it.
    /// </summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_fresh_press_answers_a_question_at_once_and_the_echo_of_another_does_not(bool hasBroughtIt, bool isAnswered)
    {
        var answers = new List<bool>();
        if (hasBroughtIt) Key(true);
        Managers.Instance!.UtilShowMessageBox("Hello", "The store is open.", answers.Add);
        Frames(3);
        Key(false);
        Key(true);
        Frames(60);
        Assert.Equal(isAnswered, answers.Count > 0);

        static void Key(bool isDown)
        {
            Input.Send(InputEvent.Key("Return", isDown));
            Frames(3);
        }
    }

    [Fact]
    public void Settings_stop_the_game_and_keep_each_change()
    {
        // A scale other than 1 shows that closing brings back the former value and not merely
        // normal speed.
        Time.Scale = 0.5f;
        int left = 0;
        var settings = Pop<QVPfUISetting>(QVObjectPoolItemType.QVPfUISetting);
        settings.ShowUI(true, true, () => left++);
        Frames(40);
        Assert.Equal(0, Time.Scale);
        var option = Saves.Option;
        Tap("_toggleSFX");
        Tap("_trippleToggleQuality");
        Assert.False(option.Sfx);
        Assert.True(option.QualityLevelOverriden);
        Tap("_buttonLanguage");
        Tap("German");
        Assert.Equal(QVLocaleHandler.QVLanguageType.German, QVLocaleHandler.Instance.GetCurrentLocale());
        // Written as soon as the finger is lifted: the game may end with the screen open.
        option.Sensitivity = 0.1f;
        option.Save();
        byte[] before = Storage.Read("abadata_m_opt")!;
        // The slider is brought in line with the option; the tap on its middle then moves it to
        // 0.5.
        settings._sliderSensitivity!.SetQuietly(0.1f);
        Tap("_sliderSensitivity");
        Assert.Equal(0.5f, option.Sensitivity, 0.01f);
        // xUnit compares the content of the arrays. Resume has not been touched yet, so the change
        // was written by the tap itself.
        Assert.NotEqual(before, Storage.Read("abadata_m_opt"));
        Tap("_btnResume");
        Assert.Equal((1, 0.5f), (left, Time.Scale));
    }

    [Fact]
    public void A_banner_that_follows_too_soon_is_left_out_and_a_later_one_takes_its_place()
    {
        // Searches the whole scene, so a banner left over from an earlier message is counted as
        // well.
        static List<QVPfUIEffectInformMessage> All() => [.. Scenes.Current.Roots.SelectMany(root => root.GetAllBelow<QVPfUIEffectInformMessage>())];
        Managers.Instance!.UtilShowInformMessage_NotEnoughMoney();
        Managers.Instance.UtilShowInformMessage_NotEnoughEnergy();
        Frames(2);
        // The second message came in the same frame as the first and was dropped. About 30 frames
        // later a new one is let through and replaces the old, which leaves one again.
        Assert.Single(All());
        Frames(30);
        Managers.Instance.UtilShowInformMessage_MilkingNotReady(2.1f);
        Frames(2);
        // The 2.1 is shown rounded up, as 3.
        Assert.Contains('3', Assert.Single(All()).Message);
        // It does not stay in front of a dialog that holds the game.
        Pause.Hold(this);
        Frames(200);
        Assert.Empty(All());
        Pause.Release(this);

        // It lies over the dialog that it belongs to.
        Managers.Instance.UtilShowMessageBox("Hello", "The store is open.", null);
        Managers.Instance.UtilShowInformMessage_NotEnoughMoney();
        Assert.IsType<QVPfUIEffectInformMessage>(Canvas.Shown[^1].Object.Get<QVObjectPoolItemBase>());
    }

    /// <summary>
    /// 0.56 lies between the repeats at 0.5 and 0.6, so a frame lost in rounding does not change
    /// the count.
    /// </summary>
    [Theory]
    [InlineData(0.2f, 1)]     // a short press clicks when it is let go
    [InlineData(0.56f, 3)]    // a long one at 0.3, 0.4 and 0.5 s, and not once more at its end
    public void A_held_button_repeats(float seconds, int clicks)
    {
        int count = 0;
        var screen = new SceneObject("Screen").Screen(Look.Hud, needsPointer: true);
        screen.RepeatingButton("Feed", Look.Go, Look.Middle, default, new(200)).OnButtonClicked = _ => count++;
        Frames(2);
        Tap("Feed", seconds);
        Assert.Equal(clicks, count);
    }
}
