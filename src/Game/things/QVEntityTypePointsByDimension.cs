using System.Numerics;
using Engine;

namespace Game;

/// <summary>A computed grid: x runs fastest, then the rows of a layer, then the layers.</summary>
public sealed class QVEntityTypePointsByDimension : QVEntityTypePointsBase
{
    public enum _QVDimensionLayoutMode { LayoutByDimension = 0, LayoutByTransformPoint = 1 }
    public enum _QVDimensionLayoutStyleHorizontal { IsBaseLeft = 0, IsBaseRight = 1, IsBaseCenterRightToLeft = 2, IsBaseCenterLeftToRight = 3 }
    public enum _QVDimensionLayoutStyleVertical { IsBaseTop = 0, IsBaseBottom = 1, IsBaseCenterTopToBottom = 2, IsBaseCenterBottomToTop = 3 }
    public enum _QVShiftMode { None = 0, ShiftYDown = 1, ShiftZForward = 2 }

    /// <summary>The frame of the grid and the parent of what it holds.</summary>
    public SceneObject? _root;
    public _QVDimensionLayoutMode _layoutMode;
    public _QVDimensionLayoutStyleHorizontal _layoutStyleHorizontal = _QVDimensionLayoutStyleHorizontal.IsBaseCenterLeftToRight;
    public _QVDimensionLayoutStyleVertical _layoutStyleVertical = _QVDimensionLayoutStyleVertical.IsBaseCenterTopToBottom;
    public int _dimensionGridX = 3, _dimensionGridZ = 3;
    /// <summary>Metres from one place to the next along x, z and y.</summary>
    public float _dimensionWidth = 0.25f, _dimensionDepth = 0.25f, _dimensionHeight = 0.25f;
    /// <summary>Which of the others close a gap.</summary>
    public _QVShiftMode _dimensionShiftMode;
    public SceneObject[] _pointLayoutPoints = [];

    public override void Cleanup() { }
    public override bool IsEmpty() => true;
    public override bool IsFull() => true;
    public override int TryToOccupyPoint(QVPfEntityBase? occupyingObject, bool occupyRandomly, bool allowDuplicatePoints) => -1;
    public override int TryToUnoccupyPoint(QVPfEntityBase? occupyingObject, SceneObject? parentTo) => -1;
    public override QVPfEntityBase? TryToUnoccupyPoint(int occupyingPointIndex, SceneObject? parentTo) => null;
    public override int GetOccupyedPointIndex(QVPfEntityBase? occupyingObject) => -1;
    public override int GetTotalPointCount() => 0;
    public override HashSet<QVPfEntityBase>? PeekOccupyingObjectAt(int index) => null;
    public override HashSet<QVPfEntityBase>? PeekOccupyingObject() => null;
    public override int PeekOccupyingObjectIndex() => -1;
    public override Dictionary<int, HashSet<QVPfEntityBase>>? GetAllOccupyingObjects() => null;
    public override int GetOccupyingObjectCount() => 0;
    public override Vector3 GetLocalPositionOfIndex(int index, QVEntityTypeContainer entityType) => default;
    public override Quaternion GetLocalRotationOfIndex(int index, QVEntityTypeContainer entityType) => Quaternion.Identity;
    public override Vector3 GetPositionOfIndex(int index, QVEntityTypeContainer entityType) => Object.Position;
    public override Quaternion GetRotationOfIndex(int index, QVEntityTypeContainer entityType) => Object.Rotation;
}
