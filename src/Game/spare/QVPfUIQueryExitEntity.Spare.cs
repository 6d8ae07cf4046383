/*
 * Hides the close button, with or without the effect.
 */
namespace Game;

public sealed partial class QVPfUIQueryExitEntity
{
    public void HideCloseButton(bool withEffect) => _ShowButton(false, withEffect);
}
