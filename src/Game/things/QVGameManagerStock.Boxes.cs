/*
 * Puts delivery boxes into the world and finds them again. Both ways of making a box run through
 * CreateNewContainerBoxAt, which takes an object from the pool, fills it from a record and enters
 * it under its id in _interactables and _containerBoxCaches. CreateEmptyContainerBox makes the
 * record first and hands it to the city record once the box exists. The finders that go by
 * contents or emptiness walk the cache, pass over boxes that are not alive, and give null when
 * none fits.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Delivery boxes.</summary>
public sealed partial class QVGameManagerStock
{
    /// <summary>
    /// Keyed by entity id. CreateNewContainerBoxAt adds a box here only after _interactables has
    /// taken it under the same id.
    /// </summary>
    readonly Dictionary<ulong, QVPfContainerBoxBase> _containerBoxCaches = [];

    /// <summary>Sets up a box with all that its record holds.</summary>
    public QVPfContainerBoxBase? CreateNewContainerBoxAt(QVArchiveTypeContainerBox boxInfo, Vector3 spawnAt, Quaternion boxRotation,
        ulong idForBoxName)
    {
        var (id, type) = (boxInfo.EntityIdentifier.EntityID, boxInfo.EntityIdentifier.EntityType);
        if (Pool.PopupEntity<QVPfContainerBoxBase>(type, RootInteractableObject) is not { } box) return null;
        // With zero the object keeps the name it came out of the pool with.
        if (idForBoxName != 0) box.Object.Name = $"{type.InteractableType}-{id}";
        (box.EntityID, box.RotationType) = (id, boxInfo.RotationType);
        box.Object.SetPose(spawnAt, boxRotation);
        // The contents must be back before the lid is set, because the next step peeks at them to
        // choose between open and closed.
        box.RestoreBoxItems(boxInfo);
        // Nobody looks into a box of furniture.
        if (boxInfo.IsOpened && !QVInteractableType.CanInstallInteractableTypeAtPlace(box.PeekItemTypeInBox())) box.OpenBox(false);
        else box.CloseBox(false);
        box.TryToSetInteractable(true);
        box.EnableGravity(true);
        // When the id is already in _interactables, the entry there stays and the cache is left
        // alone.
        if (_interactables.TryAdd(id, box)) _containerBoxCaches[id] = box;
        return box;
    }

    /// <summary>A new one to collect in.</summary>
    public QVPfContainerBoxBase? CreateEmptyContainerBox(QVEntityTypeContainer boxType, Vector3 place, Quaternion turn)
    {
        var record = new QVArchiveTypeContainerBox
        {
            EntityIdentifier = new(Saves.ID.GetNextCommonID(), boxType),
            TransformValue = new() { OriginalPosition = place, OriginalRotation = turn, OriginalScale = Vector3.One },
        };
        // The record is stored only once the box stands, so a pool that gives nothing leaves no
        // record without a box.
        if (CreateNewContainerBoxAt(record, place, turn, record.EntityIdentifier.EntityID) is not { } box) return null;
        CityRecord.StockContainerBox.AddNewBox(record, true);
        return box;
    }

    public Dictionary<ulong, QVPfContainerBoxBase> ContainerBox_GetAll() => _containerBoxCaches;
    public QVPfContainerBoxBase? ContainerBox_FindWithID(ulong boxID) => _containerBoxCaches.GetValueOrDefault(boxID);

    public QVPfContainerBoxBase? ContainerBox_FindWithContentsType(QVEntityTypeContainer type)
    {
        // The first match in the cache wins, not the nearest, and _IsSame turns down a box whose
        // peeked type has no value.
        foreach (var box in _containerBoxCaches.Values)
            if (box.IsAlive() && _IsSame(box.PeekItemTypeInBox(), type)) return box;
        return null;
    }

    /// <summary>The nearest empty one of the type that nobody is after.</summary>
    public QVPfContainerBoxBase? ContainerBox_FindEmptyNear(QVEntityTypeContainer type, Vector3 from, float reach)
    {
        var nearest = new Nearest<QVPfContainerBoxBase>(from);
        // The reach is exclusive: with a reach of 5, a box exactly 5 away is left out.
        foreach (var box in _containerBoxCaches.Values)
            if (box.IsAlive() && box.EntityType == type && box.IsBoxEmpty() && box.CanPickUp(isByPlayer: false) && Vector3.Distance(box.Position, from) < reach) nearest.Offer(box, box.Position);
        return nearest.Best;
    }

    public QVPfContainerBoxBase? ContainerBox_FindEmptyBox()
    {
        foreach (var box in _containerBoxCaches.Values)
            if (box.IsAlive() && box.IsBoxEmpty()) return box;
        return null;
    }
}
