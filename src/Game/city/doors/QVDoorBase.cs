using Engine;

namespace Game;

/// <summary>A lid that something opens and closes.</summary>
public abstract partial class QVDoorBase : Component
{
    public abstract void Cleanup();
    public abstract bool IsOpened();
    public abstract void OpenDoor(bool withAnimation, Action? onComplete = null);
    public abstract void CloseDoor(bool withAnimation, Action? onComplete = null);
}
