/*
 * Checks when the running city announces a new level: not while the player is at work or carries
 * something, but as soon as he is free or the day ends. Each test earns far more than a level
 * needs, then looks for the announcement in the scene.
 */
using Engine;

namespace Game.Tests;

public sealed class NewLevelTests : RunningCityTest
{
    public NewLevelTests()
    {
        // The game greets twice.
        Press("Return");
        Press("Return");
    }

    /// <summary>
    /// The commands in first run before the key, though they come after it in the call.
    /// </summary>
    static void Press(string key, params string[] first)
    {
        Do(first);
        Frames(30);
        Tap(key);
        Frames(180);
    }

    static void Tap(string key)
    {
        // Held for 3 frames and released for 2, so a tap takes 5 in all.
        Input.Send(InputEvent.Key(key, true));
        Frames(3);
        Input.Send(InputEvent.Key(key, false));
        Frames(2);
    }

    [Fact]
    public void It_is_announced_when_the_angler_has_left_his_pier()
    {
        Press("E", "piers 1", "face FishingPoint 1.5");
        Assert.IsAssignableFrom<QVPfFishingPointBase>(Scenes.Find<QVPfCharacterPlayer>()!.Workplace);
        Scenes.Find<QVTaskMyGameMain>()!.AddStoreExpByServing(QVWorkedByType.ByStaff, 1000);
        Frames(300);
        Assert.Null(Scenes.Find<QVPfUIStoreLevelUpgraded>());
        // Leaves the pier, which is all that the announcement has waited for.
        Press("Escape");
        Assert.NotNull(Scenes.Find<QVPfUIStoreLevelUpgraded>());
    }

    [Fact]
    public void It_is_announced_at_the_end_of_the_day_when_his_hands_were_full_until_then()
    {
        Press("E", "face ContainerBox_Entity_Wheat 1.2");
        Assert.NotNull(Scenes.Find<QVPfCharacterPlayer>()!.GetHoldingContainerBox());
        Scenes.Find<QVTaskMyGameMain>()!.AddStoreExpByServing(QVWorkedByType.ByStaff, 1000);
        Frames(300);
        Assert.Null(Scenes.Find<QVPfUIStoreLevelUpgraded>());
        Assert.True(Scenes.Find<QVTaskMyGameMain>()!.TryToCloseCurrentCityAndShowDailyReport());
        Frames(10);
        Assert.NotNull(Scenes.Find<QVPfUIStoreLevelUpgraded>());
    }

    [Fact]
    public void Whoever_presses_for_something_else_gets_to_read_it_and_its_button_answers_once_it_shows()
    {
        Scenes.Find<QVTaskMyGameMain>()!.AddStoreExpByServing(QVWorkedByType.ByStaff, 1000);
        Frames(2);
        var button = Scenes.Find<QVPfUIStoreLevelUpgraded>()!._btnOK!.Object;
        int presses = 0;
        for (; !button.IsActive; presses++) Tap("E");
        // 10 to 20 taps of 5 frames: the button stays away for 50 to 100 frames, and no tap closes
        // the announcement meanwhile.
        Assert.InRange(presses, 10, 20);
        Frames(3);
        Tap("E");
        Assert.Null(Scenes.Find<QVPfUIStoreLevelUpgraded>());
    }
}
