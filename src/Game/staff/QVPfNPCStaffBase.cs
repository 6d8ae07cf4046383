using Engine;

namespace Game;

/// <summary>Somebody who works in the store.</summary>
public abstract class QVPfNPCStaffBase : Component;
