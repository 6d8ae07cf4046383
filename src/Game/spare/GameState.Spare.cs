/*
 * Works out a level's coins from those collected, a multiplier and a bonus that grows with
 * accuracy.
 */
namespace Game;

public static partial class GameState
{
    public static string FailReason { get; set; } = "FAIL";

    public static float GetAccuracyBonusRate() => LevelAccuracy + 1;
    /// <summary>
    /// 100 coins, multiplier 2 and accuracy 0.5 give 100; the cast drops fractions.
    /// </summary>
    public static int GetBonusCoinsByAccuracy() => (int)(CollectedOriginalCoins * CollectedCoinMultiplier * (GetAccuracyBonusRate() - 1));
    /// <summary>
    /// The ad multiplier also raises the accuracy bonus.
    /// </summary>
    public static float GetTotalCollectedCoins(bool applyAD) => (CollectedOriginalCoins * CollectedCoinMultiplier + GetBonusCoinsByAccuracy()) * (applyAD ? CollectedCoinADMultiplier : 1);
}
