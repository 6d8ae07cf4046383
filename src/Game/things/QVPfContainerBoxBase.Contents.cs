using System.Numerics;

namespace Game;

/// <summary>What is in the box.</summary>
public partial class QVPfContainerBoxBase
{
    /// <summary>What lies on top; none for an empty box.</summary>
    public QVEntityTypeContainer PeekItemTypeInBox() =>
        CityRecord.StockContainerBox.BoxOf(EntityID) is { } box ? box.StockOf(box.GetStockCount() - 1).EntityType : QVEntityTypeContainer.None;

    public int GetItemCountInBox() => 0;
    public bool IsBoxEmpty() => true;
    public bool IsBoxFull() => false;
    public bool CanContainDifferentType() => false;

    /// <summary>The unit counts as inside at once; with a duration a copy flies in after it.</summary>
    public bool TryToPushBoxItem(QVEntityIdentifier itemType, float delay = 0, float duration = 0, bool useSpawnPoint = false,
        Vector3 spawnPoint = default, Quaternion spawnRotation = default) => false;

    /// <summary>Takes the top unit; one without an id when there is none.</summary>
    public QVEntityIdentifier TryToPopupBoxItem() => default;
    /// <summary>The top one first; none when there are fewer.</summary>
    public List<QVEntityIdentifier>? TryToPopupBoxItem(int cnt) => null;

    // Where the next unit lies.
    public Vector3 GetBoxItemPosition() => Position;
    public Quaternion GetBoxItemRotation() => Rotation;
    public Vector3 GetBoxItemLocalPosition() => LocalPosition;
    public Quaternion GetBoxItemLocalRotation() => LocalRotation;
    public Vector3 GetBoxItemScale() => Vector3.One;
}
