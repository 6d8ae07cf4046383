using System.Numerics;

namespace Game;

using ServeTable = QVInteractableType.QVType;

/// <summary>Guests who wait elsewhere than at the hand-off table.</summary>
public sealed partial class ArchiveCityCustomerWaitingMenu
{
    public void SetCustomerWaitingMenuWaitingPoint(ServeTable menuServeTable, ulong orderID, int waitingPointIndex, bool updateArchive) =>
        _Change(menuServeTable, orderID, updateArchive, order => order.WaitingPointIndex = waitingPointIndex);

    /// <summary>How far his car has come.</summary>
    public void SetCustomerWaitingMenuMovedDistance(ServeTable menuServeTable, ulong orderID, float movedDistance, bool updateArchive) =>
        _Change(menuServeTable, orderID, updateArchive, order => order.CustomerCarMovedDistance = movedDistance);

    public void SetCustomerWaitingMenuLocalTransform(ServeTable menuServeTable, ulong orderID, bool useLocalEulerAngle,
        Vector3 localEulerAngle, bool updateArchive) => _Change(menuServeTable, orderID, updateArchive,
            order => (order.UseLocalEulerAngle, order.LocalEulerAngle) = (useLocalEulerAngle, localEulerAngle));

    void _Change(ServeTable menuServeTable, ulong orderID, bool updateArchive, Action<QVMenuWaitingCustomerData> change)
    {
        if (GetCustomerWaitingMenuOf(menuServeTable, orderID) is not { } order) return;
        change(order);
        SaveIf(updateArchive);
    }
}
