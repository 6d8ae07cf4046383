namespace Game;

/// <summary>Who feeds machines and takes out what they made.</summary>
public abstract class QVStaffRole_ProcessingWorkerBrainBase : QVStaffRoleBrainBase;
