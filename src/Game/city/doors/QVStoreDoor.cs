using Engine;

namespace Game;

/// <summary>Opens by itself for everybody who may come in, and closes when the last one has gone on.</summary>
public sealed partial class QVStoreDoor : Component
{
    /// <summary>Whom a door lets in, and which doors somebody opens: they fit when they share a bit.</summary>
    [Flags]
    public enum QVDoorType { None = 0, StaffOnly = 1, Store = 2, Everything = -1 }

    public QVDoorType _doorType = QVDoorType.StaffOnly;
    public QVStoreDoorRotator[] _doorRotator = [];
    /// <summary>What is there only while it is closed.</summary>
    public SceneObject? _closed;
    /// <summary>Seconds that it stays open for nobody.</summary>
    public float _autoCloseDuration = 2;

    readonly HashSet<SceneObject> _objectsInDoor = [];
    bool _isOpened;
    float _remainedTimeToClose;

    public QVDoorType DoorType => _doorType;

    public void EnterObject(SceneObject? t, bool playSfx)
    {
        if (t is null) return;
        _objectsInDoor.Add(t);
        _Turn(true, playSfx);
        _remainedTimeToClose = _autoCloseDuration;
    }

    public void ExitObject(SceneObject? t, bool playSfx)
    {
        if (t is null || !_objectsInDoor.Remove(t)) return;
        if (_autoCloseDuration <= 0 && _objectsInDoor.Count == 0) _Turn(false, playSfx);
        _remainedTimeToClose = _autoCloseDuration;
    }

    void _Turn(bool open, bool playSfx)
    {
        if (_isOpened == open || _doorRotator.Length == 0) return;
        if (playSfx) Audio.PlaySfxDoorOpen(Object.Position);
        foreach (var leaf in _doorRotator)
            if (open) leaf.OpenDoor(true);
            else leaf.CloseDoor(true);
        _closed?.SetActive(!open);
        _isOpened = open;
    }

    protected override void OnFrame()
    {
        if (!_isOpened || _autoCloseDuration <= 0 || _objectsInDoor.Count > 0) return;
        _remainedTimeToClose -= Time.Delta;
        if (_remainedTimeToClose <= 0) _Turn(false, false);
    }
}
