using Engine;

namespace Game;

/// <summary>Opens the doors that somebody comes to.</summary>
public sealed class QVPfDoorDetectorCollider : Component
{
    public Collider? _collider;
    public QVStoreDoor.QVDoorType _detectionDoorType = QVStoreDoor.QVDoorType.Everything;
    public bool _playSfxOnDoorOpen = true, _playSfxOnDoorClose = true;

    public void EnableCollider(bool bEnable) => _collider?.Object.SetActive(bEnable);

    protected override void OnTriggerEnter(Collider other)
    {
        if (_DoorOf(other) is { } door && (door.DoorType & _detectionDoorType) != 0) door.EnterObject(Object, _playSfxOnDoorOpen);
    }

    // A door that never let it in does not know it.
    protected override void OnTriggerExit(Collider other) => _DoorOf(other)?.ExitObject(Object, _playSfxOnDoorClose);

    static QVStoreDoor? _DoorOf(Collider? other) =>
        other is { Object.Tag: TagName.TagDoor } ? UtilComponentFinder.FindComponent<QVStoreDoor>(other.Object) : null;
}
