/*
 * Accepts a living dish only on a for-here tray and refuses others before anything changes. The
 * layout comes after the taking, so that it includes the new dish.
 */
using Engine;
using static Game.DescriptorElement;

namespace Game;

public sealed partial class QVPfMenuServeTableTray
{
    /// <summary>One more dish; the others make room.</summary>
    public bool PushForHereMenu(QVPfMenuObjectBase? menu, bool withEffect)
    {
        if (!menu.IsAlive() || OrderTypeOnTray != QVCustomerOrderType.ForHere) return false;
        _VerifyAwake();
        _Take(menu);
        _LayOut(withEffect);
        return true;
    }
}
