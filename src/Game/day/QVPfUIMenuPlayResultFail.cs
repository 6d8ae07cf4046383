/*
 * Carries a link to the game's controller and a level number, which is 1 until someone sets it.
 */
using Engine;

namespace Game;

/// <summary>Shown when a level was lost.</summary>
public sealed class QVPfUIMenuPlayResultFail : Component
{
    public ControllerGame? _controller;

    public int levelNumber { get; set; } = 1;

    public void SetResultInformation(int failedRealLevelIndex, GameStateResult result, float previousMoney, float previousGem, float totalBonus) { }
}
