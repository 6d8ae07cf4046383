using Engine;

namespace Game;

/// <summary>A lid that something opens and closes.</summary>
public abstract partial class QVDoorBase : Component
{
    protected Action? _onComplete;

    public abstract bool IsOpened();
    public abstract void OpenDoor(bool withAnimation, Action? onComplete = null);
    public abstract void CloseDoor(bool withAnimation, Action? onComplete = null);

    /// <summary>Whoever waits for an end is told once, also when something else begins instead.</summary>
    protected void _Tell()
    {
        var told = _onComplete;
        _onComplete = null;
        told?.Invoke();
    }

    public void Cleanup()
    {
        _onComplete = null;
        CloseDoor(false);
    }
}
