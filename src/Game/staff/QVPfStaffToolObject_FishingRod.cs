namespace Game;

public sealed class QVPfStaffToolObject_FishingRod : QVPfStaffToolObjectBase
{
    /// <summary>The same rod as the player's.</summary>
    public QVPfVRToolFishingRod? _visualFishingRod;
}
