using System.Numerics;
using Engine;

namespace Game;

/// <summary>A basket. What came last is taken first.</summary>
public class QVPfFarmProduceBasketBase : QVPfInteractableObjectBase
{
    /// <summary>The field or the pier that it belongs to.</summary>
    public QVPfEntityBase? ParentEntityRef;

    public virtual bool Util_IsEmpty() => true;
    public virtual bool Util_IsFull() => true;
    public virtual int Util_GetTotalPointCount() => 0;
    public virtual int Util_GetOccupiedPointCount() => 0;
    /// <summary>The place, or -1.</summary>
    public virtual int Util_TryToOccupyPoint(QVPfEntityBase? occupyingObject, bool occupyRandomly, bool allowDuplicatePoints) => -1;
    public virtual int Util_TryToUnoccupyPoint(QVPfEntityBase? occupyingObject, SceneObject? parentTo) => -1;
    public virtual QVPfEntityBase? Util_TryToUnoccupyPoint(int occupyingPointIndex, SceneObject? parentTo) => null;
    public virtual QVPfEntityBase? Util_PeekOccupyingObject() => null;
    public virtual int Util_PeekOccupyingObjectIndex() => -1;
    /// <summary>What it counts as holding: pails are milk.</summary>
    public virtual QVEntityTypeContainer Util_PeekLogicalOccupyingObjectType() => QVEntityTypeContainer.None;
    public virtual Vector3 Util_GetLocalPositionOfIndex(int index, QVEntityTypeContainer entityType) => default;
    public virtual Quaternion Util_GetLocalRotationOfIndex(int index, QVEntityTypeContainer entityType) => Quaternion.Identity;
    public virtual void Visual_SetTransparent(bool transparent) { }
}
