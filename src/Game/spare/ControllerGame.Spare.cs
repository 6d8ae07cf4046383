/*
 * Leaves a level for the main menu: state, level cleanup, preparation, then interface.
 */
using Engine;

namespace Game;

public sealed partial class ControllerGame
{
    public void OnButtonMainMenu()
    {
        GameState.ClearForLevel();
        _CleanupCurrentLevel();
        PrepareGame();
        UI?.SetUIMode(ControllerUI.UIMode.Main);
    }

    public SceneObject? MapRoot => _mapRoot;
}
