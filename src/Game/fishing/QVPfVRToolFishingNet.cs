namespace Game;

public sealed class QVPfVRToolFishingNet : QVPfVRToolFishingBase;
