/*
 * Lets callers read the tip amount now in the box.
 */
namespace Game;

public sealed partial class QVPfTipBox
{
    public float GetCurrentTip() => _currentTip;
}
