/*
 * Answers every question about places with a fixed value and keeps no record of things. It reports
 * itself empty and full at once, so a holder that asks first offers nothing, and one that tries
 * anyway gets -1. Positions do not depend on the index: they are those of the object itself.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Places set by hand, and rows beside them for what finds none free.</summary>
public sealed class QVEntityTypePointsByPoint : QVEntityTypePointsBase
{
    public QVPointOfEntityType[] _pointAllPoints = [];
    public bool _useRandomPosition, _useRandomRotation, _enableOverflow;
    /// <summary>The most to either side; turns in degrees.</summary>
    public Vector3 _randomPositionOffsetSize, _randomRotationOffsetAngleSize;
    /// <summary>Below 0 there is no end.</summary>
    public int _overflowMaxCount = -1;
    public SceneObject? _overflowRoot;
    public Vector3 _overflowStartLocalPosition, _overflowStepLocalPosition = new(0.12f, 0, 0), _overflowStepPerRowLocalPosition = new(0, 0,
        -0.12f);
    public Vector3 _overflowLocalEulerAngles;
    public int _overflowRowSize = 6;

    /// <summary>
    /// There is no record to clear, so calling it at any time changes nothing.
    /// </summary>
    public override void Cleanup() { }
    public override bool IsEmpty() => true;
    public override bool IsFull() => true;
    /// <summary>
    /// -1 is the base class's answer for no place. The thing is neither recorded nor given a new
    /// parent, so it stays with the caller.
    /// </summary>
    public override int TryToOccupyPoint(QVPfEntityBase? occupyingObject, bool occupyRandomly, bool allowDuplicatePoints) => -1;
    public override int TryToUnoccupyPoint(QVPfEntityBase? occupyingObject, SceneObject? parentTo) => -1;
    /// <summary>
    /// Null means that nothing was taken, so callers must check before using the result.
    /// </summary>
    public override QVPfEntityBase? TryToUnoccupyPoint(int occupyingPointIndex, SceneObject? parentTo) => null;
    public override int GetOccupyedPointIndex(QVPfEntityBase? occupyingObject) => -1;
    public override int GetTotalPointCount() => 0;
    public override HashSet<QVPfEntityBase>? PeekOccupyingObjectAt(int index) => null;
    public override HashSet<QVPfEntityBase>? PeekOccupyingObject() => null;
    public override int PeekOccupyingObjectIndex() => -1;
    /// <summary>
    /// Null and not an empty dictionary: check before looping over it.
    /// </summary>
    public override Dictionary<int, HashSet<QVPfEntityBase>>? GetAllOccupyingObjects() => null;
    public override int GetOccupyingObjectCount() => 0;
    public override Vector3 GetLocalPositionOfIndex(int index, QVEntityTypeContainer entityType) => default;
    public override Quaternion GetLocalRotationOfIndex(int index, QVEntityTypeContainer entityType) => Quaternion.Identity;
    /// <summary>
    /// Agrees with the local answers above: a zero offset and no turn, seen from this object, are
    /// its own position and rotation in the world.
    /// </summary>
    public override Vector3 GetPositionOfIndex(int index, QVEntityTypeContainer entityType) => Object.Position;
    public override Quaternion GetRotationOfIndex(int index, QVEntityTypeContainer entityType) => Object.Rotation;
}
