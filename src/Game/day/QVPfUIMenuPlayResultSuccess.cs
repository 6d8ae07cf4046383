/*
 * Keeps the controller and the level number at hand for the screen of a finished level; the number
 * starts at 1.
 */
using Engine;

namespace Game;

/// <summary>Shown when a level was finished.</summary>
public sealed class QVPfUIMenuPlayResultSuccess : Component
{
    public ControllerGame? _controller;

    public int levelNumber { get; set; } = 1;

    public void SetResultInformation(int clearedRealLevelIndex, GameStateResult result, float previousMoney, float previousGem) { }
}
