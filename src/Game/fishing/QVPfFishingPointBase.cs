/*
 * Offers the spots that rod and net head for, found by name among its own objects in _SetUp. A
 * spot that is missing, or asked for before _SetUp, is replaced by the point's own object, so
 * callers need no null check. The menu for fishing is given only to hands without box or tool.
 */
using Engine;

namespace Game;

/// <summary>Where somebody stands to fish, and where rod and net go from there.</summary>
public class QVPfFishingPointBase : QVPfEntityBase
{
    public QVPfZoneFishing? ParentFisingZoneRef;

    SceneObject? _fishingTool_Rod_Bobber_CastingPoint, _fishingTool_Rod_Bobber_ReelPoint, _fishingTool_Net_CastingPoint, _indicator;

    protected override void _SetUp()
    {
        base._SetUp();
        _fishingTool_Rod_Bobber_CastingPoint = Object.FindOwn("_fishingTool_Rod_Bobber_CastingPoint");
        _fishingTool_Rod_Bobber_ReelPoint = Object.FindOwn("_fishingTool_Rod_Bobber_ReelPoint");
        _fishingTool_Net_CastingPoint = Object.FindOwn("_fishingTool_Net_CastingPoint");
        _indicator = Object.FindOwn("_indicator");
    }

    /// <summary>
    /// Staff come only once the zone is bought. A point without a zone is closed to them, as null
    /// is not equal to true.
    /// </summary>
    public override bool IsOpenToStaff => base.IsOpenToStaff && ParentFisingZoneRef?.IsPurchased() == true;

    public SceneObject GetCastingPoint_FishingRod() => _fishingTool_Rod_Bobber_CastingPoint ?? Object;
    public SceneObject GetReelingPoint_FishingRod() => _fishingTool_Rod_Bobber_ReelPoint ?? Object;
    public SceneObject GetCastingPoint_FishingNet() => _fishingTool_Net_CastingPoint ?? Object;
    public override SceneObject GetIndicatorPoint() => _indicator ?? Object;

    /// <summary>Also on a pier that is not bought: who tries is told so.</summary>
    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        holdingBox is not null || VRToolBox?.IsAnyToolActive() == true ? null : [(QVActionMenuType.QVType.Farm_FishingPoint_Occupy, default)];
}
