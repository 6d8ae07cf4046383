/*
 * Draws one goal from its design and the player's saved progress. SetAchievementID does all the
 * drawing and can be repeated at will: it reads everything afresh, and the row itself remembers
 * only the ID and the callback. A click on the claim button passes both row and ID to
 * OnButtonCollectReward; paying is the receiver's work.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

/// <summary>One goal: how far it is, a star for each step that is done, and the reward of the next.</summary>
public sealed class QVPfUIAchievementsItem : Component
{
    public Label? _textAchievementDescription, _textRewardCount;
    public QVPfUIProgressBarMaskFill? _progressBar;
    public QVPfUIAchievementsItemStarCount[] _stars = [];
    public SceneObject? _rootAllCompleted, _rootNotCompleted;
    public Image? _imgRewardIcon;
    public QVPfUISimpleButton? _buttonCollectReward;

    public int AchievementID { get; private set; } = -1;
    public Action<QVPfUIAchievementsItem, int>? OnButtonCollectReward { get; set; }

    protected override void OnCreate() => _buttonCollectReward?.OnButtonClicked = _ => OnButtonCollectReward?.Invoke(this, AchievementID);

    public void SetAchievementID(int id)
    {
        AchievementID = id;
        var (design, progress) = (Design.Achievements, Saves.Achievements);
        // Steps count from 0, so with three steps 2 is the last one and 3 means that all are
        // behind the player.
        int step = progress.GetCurrentWorkingStepIndexOf(id), steps = design.GetTotalAchievementStepCount(id);
        bool isOver = step >= steps, isCompleted = progress.IsAchievementCompleted(id);
        // Past the last step its goal stays written.
        float goal = design.GetAchievementTargetValueOf(id, isOver ? step - 1 : step), reached = isOver ? goal : progress.GetAchievementCurrentProgressValue(id);
        var type = design.GetAchievementTypeOf(id);
        // Money gets the price format; other values lose their fraction, so 7.9 is written as 7.
        string Written(float value) => type == QVAchievementType.QVType.EarnMoney ? AfxGlobal.PriceToString(value, false, true, true) : ((int)value).ToString(CultureInfo.InvariantCulture);

        _textAchievementDescription?.Text = QVLocaleHandler.Instance.GetAchievementDescription(type, goal, design.GetAchievementTargetMenuOf(id));
        for (int i = 0; i < _stars.Length; i++)
        {
            _stars[i].Object.SetActive(i < steps);
            // A finished step lights its star before its reward is claimed. With three steps,
            // working step 1 and that one completed, stars 0 and 1 are lit and star 2 is not.
            _stars[i].SetStarOn(i < step || i == step && isCompleted);
        }
        // A goal of 0 gives an empty bar instead of a division by zero.
        _progressBar?.SetValue(goal > 0 ? reached / goal : 0, progressively: false);
        // Progress beyond the goal is capped in the text: 130 of 100 reads 100 / 100.
        _progressBar?.SetCustomText($"{Written(MathF.Min(reached, goal))} / {Written(goal)}");
        _textRewardCount?.Text = string.Create(CultureInfo.InvariantCulture, $"x{design.GetRewardEnergyCountOf(id, step)}");
        // Open only between finishing a step and claiming it, so a redraw after the claim closes
        // it again.
        SetRewardButtonEnabled(isCompleted && !progress.IsAchievementRewarded(id));
        _rootAllCompleted?.SetActive(isOver);
        _rootNotCompleted?.SetActive(!isOver);
    }

    /// <summary>
    /// Without a button the hand points at the row itself.
    /// </summary>
    public SceneObject GetClaimButtonCenterPoint() => _buttonCollectReward?.GetCenterPoint() ?? Object;
    public Vector3 GetRewardIconPosition() => (_imgRewardIcon?.Object ?? Object).Rectangle?.Centre ?? Vector3.Zero;
    /// <summary>Of all rewards in view the key takes only this one.</summary>
    public void LetKeyTake(bool takes) => _buttonCollectReward?.Object.Get<ActionKey>()?.Enabled = takes;
    public void SetRewardButtonEnabled(bool enable) => _buttonCollectReward?.SetEnabled(enable);
}
