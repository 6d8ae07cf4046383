/*
 * Passes the clearing on to the rod's visual, if there is one.
 */
namespace Game;

public sealed partial class QVPfStaffToolObject_FishingRod
{
    public override void ClearFishingPointBinding() => _visualFishingRod?.ClearActiveFishingPointRef();
}
