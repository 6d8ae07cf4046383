using System.Numerics;
using Engine;

namespace Game;

/// <summary>A basket. What came last is taken first.</summary>
public class QVPfFarmProduceBasketBase : QVPfInteractableObjectBase
{
    /// <summary>The field or the pier that it belongs to.</summary>
    public QVPfEntityBase? ParentEntityRef;

    readonly HashSet<QVPfEntityBase> _entityObjects = [];
    SceneObject? _rootMesh;
    QVEntityTypePointsBase? _entityContainer;

    protected override void _SetUp()
    {
        base._SetUp();
        _rootMesh = Object.FindOwn("_rootMesh");
        _entityContainer = Object.FindOwn("_entityContainer")?.Get<QVEntityTypePointsBase>();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        _entityContainer?.Cleanup();
        QVPfEntityBase[] all = [.. _entityObjects];
        _entityObjects.Clear();
        foreach (var thing in all) thing.DestroySelf();
    }

    public virtual bool Util_IsEmpty() => _entityContainer?.IsEmpty() ?? true;
    public virtual bool Util_IsFull() => _entityContainer?.IsFull() ?? true;
    public virtual int Util_GetTotalPointCount() => _entityContainer?.GetTotalPointCount() ?? 0;
    public virtual int Util_GetOccupiedPointCount() => _entityContainer?.GetOccupyingObjectCount() ?? 0;

    /// <summary>The place, or -1.</summary>
    public virtual int Util_TryToOccupyPoint(QVPfEntityBase? occupyingObject, bool occupyRandomly, bool allowDuplicatePoints)
    {
        if (Util_IsFull() || _entityContainer!.TryToOccupyPoint(occupyingObject, occupyRandomly, allowDuplicatePoints) is not (>= 0 and var index)) return -1;
        _entityObjects.Add(occupyingObject!);
        return index;
    }

    public virtual int Util_TryToUnoccupyPoint(QVPfEntityBase? occupyingObject, SceneObject? parentTo)
    {
        int index = _entityContainer?.TryToUnoccupyPoint(occupyingObject, parentTo) ?? -1;
        if (index >= 0) _entityObjects.Remove(occupyingObject!);
        return index;
    }

    public virtual QVPfEntityBase? Util_TryToUnoccupyPoint(int occupyingPointIndex, SceneObject? parentTo)
    {
        var thing = _entityContainer?.TryToUnoccupyPoint(occupyingPointIndex, parentTo);
        if (thing is not null) _entityObjects.Remove(thing);
        return thing;
    }

    public virtual QVPfEntityBase? Util_PeekOccupyingObject()
    {
        if (_entityContainer?.PeekOccupyingObject() is { } top)
            foreach (var thing in top) return thing;
        return null;
    }

    public virtual int Util_PeekOccupyingObjectIndex() => _entityContainer?.PeekOccupyingObjectIndex() ?? -1;
    /// <summary>What it counts as holding: pails are milk.</summary>
    public virtual QVEntityTypeContainer Util_PeekLogicalOccupyingObjectType() => Util_PeekOccupyingObject()?.EntityType ?? QVEntityTypeContainer.None;
    public virtual Vector3 Util_GetLocalPositionOfIndex(int index, QVEntityTypeContainer entityType) =>
        _entityContainer?.GetLocalPositionOfIndex(index, entityType) ?? default;
    public virtual Quaternion Util_GetLocalRotationOfIndex(int index, QVEntityTypeContainer entityType) =>
        _entityContainer?.GetLocalRotationOfIndex(index, entityType) ?? Quaternion.Identity;
    public virtual void Visual_SetTransparent(bool transparent) => _rootMesh?.SetActive(!transparent);

    /// <summary>Also when it is empty: whoever collects is told so.</summary>
    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        VRToolBox?.IsAnyToolActive() == true ? null : [(QVActionMenuType.QVType.Farm_Collect_FarmProduce, new(EntityType))];
}
