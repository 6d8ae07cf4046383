/*
 * Keeps things on the numbered places of a basket and hands them out again. The places themselves
 * are run by _EntityContainer; this class adds a set of the things inside, so that Cleanup can
 * destroy them. Both must change together, which is why things should come and go only through the
 * occupy and unoccupy methods. Peeking changes nothing.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A basket. What came last is taken first.</summary>
public partial class QVPfFarmProduceBasketBase : QVPfInteractableObjectBase
{
    /// <summary>The field or the pier that it belongs to.</summary>
    public QVPfEntityBase? ParentEntityRef;

    /// <summary>
    /// Holds what lies in the basket now: added once a place is found, removed once the place is
    /// given up.
    /// </summary>
    readonly HashSet<QVPfEntityBase> _entityObjects = [];

    // It may be asked before its own creation.
    QVEntityTypePointsBase _EntityContainer => field ??= Object.FindOwn("_entityContainer")!.Get<QVEntityTypePointsBase>()!;

    public override void Cleanup()
    {
        base.Cleanup();
        _EntityContainer.Cleanup();
        // Copied and cleared first, so that nothing set off by DestroySelf can change the set
        // while it is being walked.
        QVPfEntityBase[] all = [.. _entityObjects];
        _entityObjects.Clear();
        foreach (var thing in all) thing.DestroySelf();
    }

    public virtual bool Util_IsEmpty() => _EntityContainer.IsEmpty();
    public virtual bool Util_IsFull() => _EntityContainer.IsFull();
    public virtual int Util_GetTotalPointCount() => _EntityContainer.GetTotalPointCount();
    public virtual int Util_GetOccupiedPointCount() => _EntityContainer.GetOccupyingObjectCount();

    /// <summary>The place, or -1.</summary>
    public virtual int Util_TryToOccupyPoint(QVPfEntityBase? occupyingObject, bool occupyRandomly, bool allowDuplicatePoints)
    {
        // A full basket answers -1 without asking the container, and a thing enters the set only
        // with a place of 0 or higher.
        if (Util_IsFull() || _EntityContainer.TryToOccupyPoint(occupyingObject, occupyRandomly, allowDuplicatePoints) is not (>= 0 and var index)) return -1;
        _entityObjects.Add(occupyingObject!);
        return index;
    }

    public virtual int Util_TryToUnoccupyPoint(QVPfEntityBase? occupyingObject, SceneObject? parentTo)
    {
        int index = _EntityContainer.TryToUnoccupyPoint(occupyingObject, parentTo);
        // Once out of the set, the thing is the taker's: a later Cleanup of the basket no longer
        // destroys it.
        if (index >= 0) _entityObjects.Remove(occupyingObject!);
        return index;
    }

    public virtual QVPfEntityBase? Util_TryToUnoccupyPoint(int occupyingPointIndex, SceneObject? parentTo)
    {
        var thing = _EntityContainer.TryToUnoccupyPoint(occupyingPointIndex, parentTo);
        if (thing is not null) _entityObjects.Remove(thing);
        return thing;
    }

    public virtual QVPfEntityBase? Util_PeekOccupyingObject()
    {
        // The container answers with a group, of which the first is taken; an empty group gives
        // null, like no group.
        if (_EntityContainer.PeekOccupyingObject() is { } top)
            foreach (var thing in top) return thing;
        return null;
    }

    public virtual int Util_PeekOccupyingObjectIndex() => _EntityContainer.PeekOccupyingObjectIndex();
    public virtual QVEntityTypeContainer Util_PeekOccupyingObjectType() => Util_PeekOccupyingObject()?.EntityType ?? QVEntityTypeContainer.None;
    /// <summary>What it counts as holding: pails are milk.</summary>
    public virtual QVEntityTypeContainer Util_PeekLogicalOccupyingObjectType() => Util_PeekOccupyingObjectType();
    public virtual Vector3 Util_GetLocalPositionOfIndex(int index, QVEntityTypeContainer entityType) =>
        _EntityContainer.GetLocalPositionOfIndex(index, entityType);
    public virtual Quaternion Util_GetLocalRotationOfIndex(int index, QVEntityTypeContainer entityType) =>
        _EntityContainer.GetLocalRotationOfIndex(index, entityType);

    /// <summary>Also when it is empty: whoever collects is told so.</summary>
    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        VRToolBox?.IsAnyToolActive() == true ? null : [(QVActionMenuType.QVType.Farm_Collect_FarmProduce, new(EntityType))];
}
