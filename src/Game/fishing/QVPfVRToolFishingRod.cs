namespace Game;

public sealed class QVPfVRToolFishingRod : QVPfVRToolFishingBase;
