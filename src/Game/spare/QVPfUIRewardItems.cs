using Engine;

namespace Game;

/// <summary>The rewards of a level in rows. Its owner hangs them into the grid.</summary>
public sealed class QVPfUIRewardItems : Component
{
    public QVUILayoutGrid? _layoutGrid;

    public void SetRewards(IReadOnlyCollection<QVRewardDataInfo> rewards)
    {
        if (rewards.Count > 0) _layoutGrid?.RefreshLayout();
    }
}
