/*
 * Gives access to the main menu screen, which may be null.
 */
namespace Game;

public sealed partial class ControllerUI
{
    public QVPfUIMenuMain? MenuMain => _menuMain;
}
