/*
 * Empties _pendingTip before _Refresh, so that the refresh already finds it empty.
 */
namespace Game;

public sealed partial class QVPfUIGameTip
{
    public void RemoveAllTips()
    {
        _pendingTip.Clear();
        _Refresh();
    }
}
