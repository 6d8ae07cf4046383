/*
 * Keeps dirty marks by ID and tells the listeners of an ID about changes. SetDirty stores only
 * true and removes the key when a mark is cleared; the listeners are kept apart in
 * _onNotificationChanged.
 */
namespace Game;

public sealed partial class ArchiveNotification
{
    readonly Dictionary<int, List<Action<int, bool>>> _onNotificationChanged = [];

    public bool GetDirty(int id) => _notifications.GetValueOrDefault(id);

    public void SetDirty(int id, bool dirty)
    {
        if (_notifications.TryGetValue(id, out bool old) && old == dirty) return;
        // Stored before the listeners run, so GetDirty gives them the new value.
        if (dirty) _notifications[id] = true;
        else _notifications.Remove(id);
        if (!_onNotificationChanged.TryGetValue(id, out var listeners)) return;
        // A listener may leave while it is called.
        foreach (var listener in listeners.ToArray()) listener(id, dirty);
    }

    /// <summary>Calls the listener at once when there is a mark.</summary>
    public void AddNotificationListener(int id, Action<int, bool> onEvent)
    {
        if (!_onNotificationChanged.TryGetValue(id, out var listeners)) _onNotificationChanged[id] = listeners = [];
        // A listener added twice is called twice, and it takes two removals to be rid of it.
        listeners.Add(onEvent);
        if (_notifications.TryGetValue(id, out bool dirty)) onEvent(id, dirty);
    }

    public void RemoveNotificationListener(int id, Action<int, bool> onEvent) => _onNotificationChanged.GetValueOrDefault(id)?.Remove(onEvent);

    public void RemoveAllNotificationListener() => _onNotificationChanged.Clear();
}
