/*
 * Four totals that start at zero; GameState holds the instance and empties it through Cleanup in
 * ClearForLevel.
 */
namespace Game;

/// <summary>What the current level brought in.</summary>
public sealed class GameStateResult
{
    public float TotalBonusMoney { get; set; }
    public int TotalBonusGem { get; set; }
    public int TotalWaveCount { get; set; }
    public int ClearedWaveCount { get; set; }

    public float GetTotalBonusMoney() => TotalBonusMoney;
    /// <summary>
    /// The whole gem count is widened to float here.
    /// </summary>
    public float GetTotalBonusGem() => TotalBonusGem;
    public void Cleanup() => (TotalBonusMoney, TotalBonusGem, TotalWaveCount, ClearedWaveCount) = (0, 0, 0, 0);
}
