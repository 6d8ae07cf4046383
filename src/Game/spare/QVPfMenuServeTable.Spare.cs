/*
 * Looks up a tray by order, counts the to-go orders, and picks a waiting point, falling back to
 * the table itself.
 */
using Engine;
using static Game.DescriptorElement;

namespace Game;

public sealed partial class QVPfMenuServeTable
{
    public QVPfMenuServeCustomerTrayOrBag? Tray_PeekTray(ulong orderID) => Tray_PeekTrayFor(orderID);
    public int GetOrderCount_ToGo() => _CountOf(QVCustomerOrderType.ToGo);

    public SceneObject WaitPoint_PeekRandomPoint() => WaitLine?.PeekRandomPoint() ?? Object;
}
