/*
 * Finds the building's parts by name when first asked for and keeps them, and looks after the tags
 * on the menu board. On the first frame the tags take their prices, then show or hide by licence,
 * and the board fits its grid to those left on. Later changes of price or licence come in through
 * the MenuTag methods.
 */
using Engine;

namespace Game;

/// <summary>What belongs to the building: its desks, boards, doors, places and ground.</summary>
public sealed partial class QVPfStore
{
    /// <summary>
    /// Only a part that was found is kept; after null the next call searches again.
    /// </summary>
    public QVPfSignBoardOpen? OpenSign => field ??= Object.Part<QVPfSignBoardOpen>("_openSign");
    public QVPfMenuTitle? MenuTitle => field ??= Object.Part<QVPfMenuTitle>("_menuTitle");
    public QVPfCounterFront? CounterFront1 => field ??= Object.Part<QVPfCounterFront>("_counterFront1");
    public QVPfCounterFront? CounterFront2 => field ??= Object.Part<QVPfCounterFront>("_counterFront2");
    public QVPfMenuServeTable? MenuServeTableFront => field ??= Object.Part<QVPfMenuServeTable>("_menuServeTableFront");

    QVRandomPoints? _MenuWaitingPoints => field ??= Object.Part<QVRandomPoints>("_customerMenuWaitingPoints");

    /// <summary>
    /// Unlike the single parts, an empty result is kept too, so areas added after the first call do
    /// not appear.
    /// </summary>
    List<QVPfInstallableArea> _FirstFloor => field ??=
        [.. Object.Parts("_rootFurnitureInstallableArea").SelectMany(static root => root.GetAllBelow<QVPfInstallableArea>(inactive: true))];

    /// <summary>The floor of the first day; it is switched off when a section brings a larger one.</summary>
    public List<QVPfInstallableArea> GetAllFurnitureInstallableAreaInStore() => _FirstFloor;

    public List<QVPfInstallableArea> GetCurrentStoreSectionInstallableArea() => GetCurrentStoreSection().GetAllInstallableAreas();

    /// <summary>Where the next customer waits for his food.</summary>
    public SceneObject? GetStoreRandomMenuWaitPointForCustomer() => _MenuWaitingPoints?.GetNextRandomPoint();

    /// <summary>
    /// Includes inactive tags: one hidden for want of a licence must be found again to be shown.
    /// </summary>
    List<QVPfMenuTag> _MenuTags => field ??= Object.Part("_rootMenuTag")?.GetAllBelow<QVPfMenuTag>(inactive: true) ?? [];

    protected override void OnFirstFrame()
    {
        if (Managers.Instance is null) return;
        foreach (var tag in _MenuTags) tag.RefreshPrice();
        MenuTag_RefreshLockStatus(QVMenuType.QVType.None);
    }

    /// <summary>Every tag for the menu None.</summary>
    public void MenuTag_RefreshLockStatus(QVMenuType.QVType menuToRefresh)
    {
        foreach (var tag in _MenuTags)
            if (menuToRefresh == QVMenuType.QVType.None || tag.MenuType == menuToRefresh) tag.RefreshUnlockStatus();
        // Counted after the loop, which has just switched tags on or off.
        MenuTitle?.FitTags(_MenuTags.Count(static tag => tag.Object.IsSwitchedOn));
    }

    public void MenuTag_RefreshPriceFor(QVMenuType.QVType menuType) => MenuTag_FindMenuTag(menuType)?.RefreshPrice();
    /// <summary>
    /// The first match or null, so a dish without a tag is simply passed over when its price
    /// changes.
    /// </summary>
    public QVPfMenuTag? MenuTag_FindMenuTag(QVMenuType.QVType menuType) => _MenuTags.Find(tag => tag.MenuType == menuType);
}
