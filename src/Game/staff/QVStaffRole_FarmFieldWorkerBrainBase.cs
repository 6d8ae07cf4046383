namespace Game;

/// <summary>Who works in the beds and pens.</summary>
public abstract class QVStaffRole_FarmFieldWorkerBrainBase : QVStaffRoleBrainBase;
