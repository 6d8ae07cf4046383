/*
 * Lists the goals and pays their rewards in energy. ShowDialogBox looks for the first goal to
 * claim, then redraws; _Fill ties each row to _OnButtonCollectReward, which pays, marks the step
 * as rewarded and looks for the next goal. _FocusOnFirstReward leaves its findings in two fields
 * that _Fill reads, so a redraw has to follow it. The wallet has the reward at once, while the
 * energy counter is told when the effect lands or the dialog closes.
 */
using Engine;
using Hint = Game.QVTutorialID.TutorialID;

namespace Game;

/// <summary>The goals and their rewards.</summary>
public sealed class QVPfUIAchievements : Dialog
{
    public const float RowHeight = 150;

    public RecyclingList? _listScrollView;

    readonly List<int> _allAchievementIDs = [];
    Action<QVPfUIAchievements>? _onExit;
    QVPfUIMoney? _uiEnergy;
    QVPfUITutorialTap? _tutorialTap;
    /// <summary>
    /// In both, -1 stands for no goal.
    /// </summary>
    int _tutorialTargetAchievementID = -1, _nextRewardID = -1;

    static ArchiveAchievements Progress => Saves.Achievements;

    protected override void OnCreate()
    {
        base.OnCreate();
        _allAchievementIDs.AddRange(Design.Achievements.GetAllAchievements().Keys);
        _listScrollView!.SetUp(_allAchievementIDs.Count, static _ => (nameof(QVPfUIAchievementsItem), RowHeight), _Fill);
    }

    /// <summary>The key that opens it closes it, too.</summary>
    protected override void OnFrame()
    {
        if (Input.Take("Goals")) _OnButtonExit();
    }

    /// <param name="uiEnergy">Counts the rewards as they come in.</param>
    public void ShowDialogBox(bool withEffect, QVPfUIMoney? uiEnergy, Action<QVPfUIAchievements>? onExit)
    {
        (_onExit, _uiEnergy) = (onExit, uiEnergy);
        _ShowUI(true, withEffect);
        _uiEnergy?.Raise(true);
        _FocusOnFirstReward();
        _listScrollView!.RedrawShown();
    }

    protected override void _KeepUpToDate() => _listScrollView!.RedrawShown();

    void _Fill(int index, SceneObject row)
    {
        var item = row.Get<QVPfUIAchievementsItem>()!;
        item.OnButtonCollectReward = _OnButtonCollectReward;
        item.SetAchievementID(_allAchievementIDs[index]);
        item.LetKeyTake(item.AchievementID == _nextRewardID);
        if (_tutorialTargetAchievementID != item.AchievementID) return;
        // Forgotten at the first match, or the redraw of each second would ask for the hand again.
        _tutorialTargetAchievementID = -1;
        _ShowHandOnce(Hint.Achievement_ClaimReward, item.GetClaimButtonCenterPoint(), invisibleFor: 1);
    }

    void _ShowHandOnce(Hint hint, SceneObject? target, float invisibleFor)
    {
        if (QVPfUITutorialTap.TryToShowOnce(hint, 1, target, isInWorld: false, endsByTouch: true) is not { } hand) return;
        hand.SetInitialInvisibleTime(invisibleFor);
        _tutorialTap = hand;
    }

    void _ClearHand()
    {
        // The hand may be gone already by itself, hence the check.
        if (_tutorialTap.IsAlive()) _tutorialTap.DestroySelf();
        _tutorialTap = null;
    }

    /// <summary>Brings the first goal that can be claimed to the top.</summary>
    void _FocusOnFirstReward(int claimedID = -1)
    {
        int row = _allAchievementIDs.FindIndex(Progress.IsAchievementCompletedButNotRewarded);
        // Set before the return below, so the key stays with a goal whose next step can be claimed
        // too, and is taken from all rows when nothing is left.
        _nextRewardID = row < 0 ? -1 : _allAchievementIDs[row];
        // Where the next step is done as well, the list stays under the finger.
        if (row < 0 || _nextRewardID == claimedID) return;
        // Only a player who has not yet seen this hint gets the hand; it appears when _Fill next
        // draws that row.
        if (Saves.Tutorial.GetTutorialShowCountForTutorialID(Hint.Achievement_ClaimReward) == 0) _tutorialTargetAchievementID = _allAchievementIDs[row];
        _listScrollView!.ScrollTo(row);
    }

    void _OnButtonCollectReward(QVPfUIAchievementsItem row, int achievementID)
    {
        _ClearHand();
        // Read once before the step is marked, so that the payment and the mark concern the same
        // step.
        int step = Progress.GetCurrentWorkingStepIndexOf(achievementID), reward = Design.Achievements.GetRewardEnergyCountOf(achievementID, step);
        if (reward <= 0) return;
        // Paid and saved before the effect starts, so closing the dialog during the flight costs
        // the player nothing.
        Wallet.Energy += reward;
        Wallet.Save();
        Progress.SetAchievementRewarded(achievementID, step, true);
        _ShowHandOnce(Hint.Achievement_ExitUI, _btnExit?.GetCenterPoint(), invisibleFor: 0);
        // Without a living counter or an effect from the pool there is nothing to wait for, and
        // the reward lands at once.
        if (_uiEnergy.IsAlive() && Pool.PopupObject<QVPfUIEffectEnergyCollected>(QVObjectPoolItemType.QVPfUIEffectEnergyCollected, null) is { } energy)
        {
            Audio.PlaySfxStarRating(0);
            energy.SetPositionInCanvas(row.GetRewardIconPosition());
            energy.ShowEffect(true, _uiEnergy.GetMoneyIconPosition(), false, 1, 1, () => _OnLanded(reward));
        }
        else _OnLanded(reward);
        // The next one can be claimed while this one still flies.
        _FocusOnFirstReward(achievementID);
        _listScrollView!.RedrawShown();
    }

    void _OnLanded(int reward)
    {
        // Closed while it flew: the counter knows already.
        if (!this.IsAlive()) return;
        // The first message carries the new total, the second only the gain: 40 energy and a
        // reward of 5 send 45 and 5.
        Messages.EnergyChanged.Send(Wallet.Energy);
        Messages.EnergyEarningEffect.Send(reward);
    }

    protected override void _OnButtonExit()
    {
        _onExit?.Invoke(this);
        DestroySelf();
    }

    public override void DestroySelf(float delay = 0, float durationEffect = 0)
    {
        _ClearHand();
        // Takes back the Raise(true) of ShowDialogBox; the counter may have been destroyed before
        // this dialog.
        if (_uiEnergy.IsAlive()) _uiEnergy.Raise(false);
        // What still flies is in the wallet.
        Messages.EnergyChanged.Send(Wallet.Energy);
        // The object is destroyed here rather than handed to the base method, so delay and
        // durationEffect play no part. Dialog.OnDestroy then stops the tween and releases the
        // pause.
        Object.Destroy();
    }
}
