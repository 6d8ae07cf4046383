namespace Game;

public sealed class QVPfStaffToolObject_FishingRod : QVPfStaffToolObjectBase;
