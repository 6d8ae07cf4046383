using Engine;

namespace Game;

/// <summary>One goal.</summary>
public sealed class QVPfUIAchievementsItem : Component
{
    public QVPfUIAchievementsItemStarCount[] _stars = [];

    public int AchievementID { get; private set; } = -1;
    public Action<QVPfUIAchievementsItem, int>? OnButtonCollectReward { get; set; }

    public void SetAchievementID(int id) => AchievementID = id;
    public SceneObject GetClaimButtonCenterPoint() => Object;
    public void SetRewardButtonEnabled(bool enable) { }
}
