/*
 * Plays the achievements screen and the hiring dialog with clicks and keys, and compares the
 * wallet, the counter on show and the saved counts. The constructor builds the energy counter and
 * ties it to the wallet through the EnergyChanged message. Tests of goals first bring them to
 * their targets in the save and then open the screen. Tests of hiring set the energy first, as it
 * decides which payments succeed.
 */
using Engine;
using Key = Game.QVObjectPoolItemType;
using Kind = Game.QVStaffType.QVKind;

namespace Game.Tests;

/// <summary>Goals, people and the evening's stars: each pays or costs exactly once.</summary>
public sealed class RewardTests : GameTest
{
    /// <summary>
    /// What this counter shows may lag behind Wallet.Energy while a reward is on its way, so tests
    /// read both.
    /// </summary>
    readonly QVPfUIMoney energy;

    public RewardTests()
    {
        new SceneObject("Events").Add<EventSystem>();
        energy = new SceneObject("Hud").Screen(Look.Hud).Counter("Energy", Look.TopRight, default, 220, QVPurchaseMethodType.QVType.ByEnergy, hasPlus: true);
        Messages.EnergyChanged.Listen(total => energy.Money = total);
        Frames(2);
        Saves.Status.BusinessLevel_SetCurrentLevel(1, false);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_goal_pays_once_also_when_the_player_leaves_while_the_energy_flies(bool waits)
    {
        Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByPlayer, QVAchievementType.QVType.ServeCustomers, false, 1, null, true, false);
        int goal = Design.Achievements.GetAllAchievementIDsForType(QVAchievementType.QVType.ServeCustomers)![0], reward = Design.Achievements.GetRewardEnergyCountOf(goal, 0);
        Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByPlayer, QVAchievementType.QVType.ServeCustomers, false, Design.Achievements.GetAchievementTargetValueOf(goal, 0), null, true, false);
        // ChangeEnergy takes a difference, so subtracting what is there leaves exactly 5.
        Wallet.ChangeEnergy(5 - Wallet.Energy);
        var screen = Pop<QVPfUIAchievements>(Key.QVPfUIAchievements);
        screen.ShowDialogBox(true, energy, null);
        Frames(40);
        var row = screen.Object.GetAllBelow<QVPfUIAchievementsItem>().Single(row => row.AchievementID == goal);
        row._buttonCollectReward!._btnNormal!.Click();
        Assert.False(row._buttonCollectReward.GetEnabled());
        // The wallet has the reward at the moment of the click, so leaving early cannot lose it.
        // The counter still shows 5.
        Assert.Equal((5 + reward, 5), (Wallet.Energy, energy.Money));
        Frames(waits ? 120 : 5);
        screen._btnExit!._btnNormal!.Click();
        Frames(120);
        // The counter has caught up, and the reward was added once: a second payment would give 5
        // plus twice the reward.
        Assert.Equal((5 + reward, 5 + reward), (Wallet.Energy, energy.Money));
        // The counter hangs where it was.
        Assert.Equal("Hud", energy.Object.Parent!.Name);
        Assert.Null(Scenes.FindNamed("Raised counter"));
    }

    [Theory]
    [InlineData("E")]
    [InlineData("Return")]
    public void Each_press_takes_one_reward_wherever_it_is_in_the_list(string key)
    {
        List<int> goals = [.. Design.Achievements.GetAllAchievements().Keys];
        // Five goals from the beginning and the end of the list. They are five different ones only
        // if there are at least seven goals; with six, the fourth would be named twice.
        foreach (int goal in (ReadOnlySpan<int>)[goals[1], goals[3], .. goals[^3..]]) Reach(goal);
        Pop<QVPfUIAchievements>(Key.QVPfUIAchievements).ShowDialogBox(false, energy, null);
        Frames(5);
        // The count is checked before each press: 5 at first, 0 after five presses. The sixth
        // press finds nothing left to take.
        for (int left = 5; left >= 0; left--)
        {
            Assert.Equal(left, Saves.Achievements.GetNotRewardedAchievementCount());
            // The key has to go down and come up again, with frames between, for the next round to
            // be a new press.
            foreach (bool isDown in (ReadOnlySpan<bool>)[true, false])
            {
                Input.Send(InputEvent.Key(key, isDown));
                Frames(3);
            }
        }
    }

    [Fact]
    public void The_list_stays_under_the_finger_while_the_same_goal_pays_again()
    {
        int goal = Design.Achievements.GetAllAchievementIDsForType(QVAchievementType.QVType.ServeCustomers)![0];
        // Step 1 is the second target, so the goal still has a reward due after the first one is
        // collected, and its row stays of use.
        Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByPlayer, QVAchievementType.QVType.ServeCustomers, false, Design.Achievements.GetAchievementTargetValueOf(goal, 1), null, true, false);
        var screen = Pop<QVPfUIAchievements>(Key.QVPfUIAchievements);
        screen.ShowDialogBox(false, energy, null);
        Frames(5);
        // The position of the goal among the keys serves as its row number, so the rows must stand
        // in the same order as the keys.
        screen._listScrollView!.ScrollTo(Design.Achievements.GetAllAchievements().Keys.ToList().IndexOf(goal), above: QVPfUIAchievements.RowHeight);
        var place = screen._listScrollView.View!.Moved;
        screen.Object.GetAllBelow<QVPfUIAchievementsItem>().Single(row => row.AchievementID == goal)._buttonCollectReward!._btnNormal!.Click();
        Frames(5);
        Assert.Equal(place, screen._listScrollView.View.Moved);
    }

    /// <summary>
    /// Brings a goal to its first target knowing only its number; the type, the target value and
    /// the menu are looked up in the design data.
    /// </summary>
    static void Reach(int goal) => Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByPlayer, Design.Achievements.GetAchievementTypeOf(goal), false,
        Design.Achievements.GetAchievementTargetValueOf(goal, 0), new() { [Design.Achievements.GetAchievementTargetMenuOf(goal)] = 10 }, false, false);

    [Fact]
    public void People_come_for_free_then_for_energy_and_the_dialog_tells_when_it_runs_out()
    {
        var (hired, missing, left) = (new List<QVStaffType.QVHiringStatus>(), new List<QVPurchaseMethodType.QVType>(), 0);
        // Leaves just enough energy for one temporary hire, so that the next payment must fail.
        Wallet.ChangeEnergy(Design.StaffInfo.TemporaryHirePriceOf(Kind.Cleaner, 0) - Wallet.Energy);
        int free = Design.StaffInfo.GetStaffMaxFreeHireCount(Kind.Cleaner);
        var dialog = Pop<QVPfUIQueryHireStaff>(Key.QVPfUIQueryHireStaff);
        // The callbacks record each hire, each time the dialog is left, and each kind of payment
        // that was lacking.
        dialog.ShowDialogBox(Kind.Cleaner, true, (_, _, status, _) => hired.Add(status), null, _ => left++, missing.Add);
        for (int i = 0; i < free; i++)
        {
            // The free button has to be there before each free hire and gone after the last one.
            Assert.True(dialog._btnHireFree!.Object.IsActive);
            dialog._btnHireFree._btnNormal!.Click();
        }
        Assert.False(dialog._btnHireFree!.Object.IsActive);
        dialog._btnHireTempByEnergy!._btnNormal!.Click();
        Assert.Equal(0, Wallet.Energy);
        Assert.Equal(free + 1, hired.Count);
        // Spending the last energy is no shortage yet; only the attempt after it is reported.
        Assert.Empty(missing);
        dialog._btnHirePermanently!._btnNormal!.Click();
        Assert.Equal([QVPurchaseMethodType.QVType.ByEnergy], missing);
        // The refused hire added nobody, and the dialog closed once, by itself, with no click on
        // an exit button.
        Assert.Equal((free + 1, 1), (Saves.Staff.Util_GetAllStaffKindCount(Kind.Cleaner, true, true), left));
        Assert.True(dialog.IsObjectPooled());
    }

    [Fact]
    public void Each_payment_brings_somebody_new_until_the_team_is_full()
    {
        Wallet.ChangeEnergy(1000);
        int most = Design.StaffInfo.GetStaffMaxHireCount(Kind.Cleaner);
        var dialog = Pop<QVPfUIQueryHireStaff>(Key.QVPfUIQueryHireStaff);
        List<ulong> hired = [];
        dialog.ShowDialogBox(Kind.Cleaner, true, (_, id, _, _) => hired.Add(id), null, _ => { }, null);
        // Takes the free hires while their button is on show and pays with energy after that,
        // until the team is full.
        for (int i = 0; i < most; i++) (dialog._btnHireFree!.Object.IsActive ? dialog._btnHireFree : dialog._btnHireTempByEnergy)!._btnNormal!.Click();
        // As many different numbers as hires: nobody was hired twice, and no payment was taken
        // without bringing a person.
        Assert.Equal((most, most), (Saves.Staff.Util_GetAllStaffKindCount(Kind.Cleaner, true, true), hired.Distinct().Count()));
        // Both paid buttons must be disabled, since either one enabled makes the condition true.
        Assert.False(dialog._btnHireTempByEnergy!.GetEnabled() || dialog._btnHirePermanently!.GetEnabled());
    }
}
