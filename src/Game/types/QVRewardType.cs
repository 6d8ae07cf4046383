/*
 * Names what a reward can consist of, with zero for none.
 */
namespace Game;

public static class QVRewardType
{
    public enum QVReward { None = 0, Money = 101, Energy = 102, Gem = 103 }
}
