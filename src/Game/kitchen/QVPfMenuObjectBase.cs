/*
 * Offers to discard a dish when the player aims at it without a box or an active tool, and
 * remembers its station and place until Cleanup.
 */
namespace Game;

/// <summary>A dish.</summary>
public class QVPfMenuObjectBase : QVPfEntityBase
{
    /// <summary>
    /// One menu serves all dishes, as it holds nothing of a single one.
    /// </summary>
    static readonly ActionMenus discard = [(QVActionMenuType.QVType.ServingStation_DiscardMenu, QVActionMenuTypeParam.None)];

    /// <summary>Where it stands ready, and on which place; none and -1 elsewhere.</summary>
    public QVPfServingStationBase? ParentServingStationRef;
    public int IndexInServingStation = -1;

    public override void Cleanup()
    {
        base.Cleanup();
        (ParentServingStationRef, IndexInServingStation) = (null, -1);
    }

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        holdingBox is not null || VRToolBox?.IsAnyToolActive() == true ? null : discard;
}
