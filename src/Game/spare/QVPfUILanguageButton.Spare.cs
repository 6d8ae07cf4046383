/*
 * Switches the button on or off, and does nothing while _button is null.
 */
namespace Game;

public sealed partial class QVPfUILanguageButton
{
    public void EnableButton(bool enable) => _button?.SetEnabled(enable);
}
