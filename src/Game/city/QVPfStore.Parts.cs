using Engine;

namespace Game;

/// <summary>What belongs to the building: its desks, boards, doors, places and ground.</summary>
public sealed partial class QVPfStore
{
    public QVPfSignBoardOpen? OpenSign => null;
    public QVPfMenuTitle? MenuTitle => null;
    public QVPfCounterFront? CounterFront1 => null;
    public QVPfCounterFront? CounterFront2 => null;
    public QVPfMenuServeTable? MenuServeTableFront => null;

    /// <summary>What stands in the building from the start and has no record of its own.</summary>
    public List<QVPfInteractableObjectBase> GetAllDefaultInventories() => [];
    public List<QVPfInstallableArea> GetAllFurnitureInstallableAreaInStore() => [];
    public List<QVPfInstallableArea>? GetCurrentStoreSectionInstallableArea() => null;

    public SceneObject? GetStoreRandomInitialEntrancePointForCustomer() => null;
    /// <summary>Where the next customer waits for his food.</summary>
    public SceneObject? GetStoreRandomMenuWaitPointForCustomer() =>
        Object.Part<QVRandomPoints>("_customerMenuWaitingPoints")?.GetNextRandomPoint();
    public SceneObject? GetStoreMenuWaitPointForCustomer(int pointIndex) => null;

    /// <summary>Every tag for the menu None.</summary>
    public void MenuTag_RefreshLockStatus(QVMenuType.QVType menuToRefresh) { }
    public void MenuTag_RefreshPriceFor(QVMenuType.QVType menuType) { }
    public QVPfMenuTag? MenuTag_FindMenuTag(QVMenuType.QVType menuType) => null;
}
