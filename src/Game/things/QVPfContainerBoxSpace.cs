using System.Numerics;

namespace Game;

/// <summary>The units in a box, of which the top one is shown.</summary>
public sealed class QVPfContainerBoxSpace : BehaviourProperty
{
    public bool _canContainDifferentItemTypes;
    public int _maxCount = 12;
    public Vector3 _localOffset;

    public bool CanPushItem(QVEntityIdentifier entityToPush) => false;
    public bool IsFull() => false;
    public bool IsEmpty() => true;
    public bool CanContainDifferentType() => _canContainDifferentItemTypes;
    public int GetRemainedSpaceCount() => 0;
    public int GetCurrentOccupyCount() => 0;
    public QVEntityTypeContainer PeekInventoryItemType() => QVEntityTypeContainer.None;
    public bool TryToPushInventoryItem(QVEntityIdentifier entity, float delay, float duration, bool useSpawnPoint, Vector3 spawnPoint,
        Quaternion spawnRotation) => false;
    public List<QVEntityIdentifier>? TryToPopupEntityItem(int countToPopup) => null;
    public void Cleanup() { }
}
