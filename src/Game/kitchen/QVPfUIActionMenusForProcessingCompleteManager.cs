using System.Numerics;
using Engine;

namespace Game;

/// <summary>What a machine has finished; the player sweeps it into the store.</summary>
public sealed class QVPfUIActionMenusForProcessingCompleteManager : Component
{
    public QVPfUIActionMenusForProcessingCompleteItem[] _completedItems = [];

    /// <summary>Where collected pictures fly to.</summary>
    public SceneObject? VisualTargetForCollectedItem { get; set; }
    /// <summary>Answers whether the store took it.</summary>
    public Func<ulong, bool>? OnCollectByEntityID { get; set; }
    public Action<QVEntityTypeContainer>? OnCollectBlockedByStorageFull { get; set; }
    public Action<QVPfUIActionMenusForProcessingCompleteItem>? OnButtonRemoveCompletedItem { get; set; }
    public Action<ulong>? OnCompletedItemArrivedAtSlot { get; set; }
    public Action? OnCollectDragSessionFinalized { get; set; }

    public void ApplyCompletedSnapshot(
        List<QVArchiveTypeProcessingData.QVArchiveTypeProcessingDataQueueItem> completedItems, HashSet<ulong> newlyArrivedEntityIDs)
    {
    }

    public void PlayIncomingFromWorking(
        ulong completedEntityID, QVEntityTypeContainer completedEntityType, Vector3 fromWorldPos, Vector2 iconSize, float duration)
    {
    }

    public void SetCanShowTrashButton(bool canShow) { }
    public QVPfUIActionMenusForProcessingCompleteItem? GetItemAt(int index) => null;
    public void Cleanup() { }
}
