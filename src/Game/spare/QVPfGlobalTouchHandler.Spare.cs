/*
 * Returns a fresh list of fingers, empty while events are unregistered.
 */
using Engine;

namespace Game;

public sealed partial class QVPfGlobalTouchHandler
{
    public List<Finger> GetActiveTouchFingers() => _eventRegistered ? [.. Input.Fingers] : [];
}
