using System.Numerics;
using Engine;

namespace Game;

/// <summary>What was ordered arrives as boxes that drop onto the painted mark.</summary>
public sealed partial class QVTaskMyGameMain
{
    /// <summary>Everything is saved before the box is there: whatever happens, it will lie there the next time.</summary>
    bool _OnHandleOrder(QVDataTypeOrderInfo order)
    {
        if (_city is null) return false;
        if (order.OrderProcessedCount >= order.OrderItems.Count) return true;
        var stock = order.OrderItems[order.OrderProcessedCount];
        if (_PackBox(stock, QVEntityTypeContainerUtility.GetUnitCountInBoxFor(stock)) is not { } packed)
        {
            // A later version may know it; until then it must not hold up all others.
            Log.Write($"there is no box for {stock}");
            return true;
        }
        Stock.CreateNewContainerBoxAt(packed, packed.Position, packed.Rotation, packed.EntityIdentifier.EntityID)?.StartTrackingTransform();
        UserTask_ProcessComplete(QVTaskType.QVType.Task_WaitOrderOrUseEnergy, stock);
        _RefreshGuide();
        Audio.PlaySfxOrderDelivered();
        return true;
    }

    /// <summary>Saves a closed box somewhere over the mark; none for what comes in no box.</summary>
    QVArchiveTypeContainerBox? _PackBox(QVEntityTypeContainer stock, int count)
    {
        var boxType = QVEntityTypeContainerUtility.GetDeliveryBoxType(stock);
        if (!boxType.HasValue()) return null;
        var box = new QVArchiveTypeContainerBox { StockType = stock, LocalScale = Vector3.One };
        (box.Position, box.Rotation) = (_city!.GetDeliveryPoint(), _city.GetDeliveryBoxRotation());
        for (int i = 0; i < count; i++) box.PushStock(new(Saves.ID._GetNextID(ArchiveID._QVIDType.Common, saveArchive: false), stock));
        // The last id writes the counter for all. An id that is taken would cost the player the box.
        do box.EntityIdentifier = new(Saves.ID.GetNextCommonID(), boxType);
        while (!CityRecord.StockContainerBox.AddNewBox(box, true));
        return box;
    }
}
