/*
 * Holds things on a grid whose places are computed from an index, or on given points. The base
 * class records who is where and calls in here: _FindPoint picks the index, _TakeIn hangs the
 * thing under its parent, and _LetGo closes the gap once a place is free. GetLocalPositionOfIndex
 * turns an index into a position, also for things that slide into a gap.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A computed grid: x runs fastest, then the rows of a layer, then the layers.</summary>
public sealed partial class QVEntityTypePointsByDimension : QVEntityTypePointsBase
{
    public enum _QVDimensionLayoutMode { LayoutByDimension = 0, LayoutByTransformPoint = 1 }

    /// <summary>
    /// For three places 0.25 apart, x runs 0, 0.25, 0.5 from the left base and 0, -0.25, -0.5 from
    /// the right; centred right to left it runs 0.25, 0, -0.25, and left to right the reverse.
    /// </summary>
    public enum _QVDimensionLayoutStyleHorizontal
    {
        IsBaseLeft = 0, IsBaseRight = 1, IsBaseCenterRightToLeft = 2, IsBaseCenterLeftToRight = 3,
    }

    /// <summary>
    /// The same along z: from the top it falls below 0, from the bottom it rises, and the centred
    /// styles spread evenly around 0.
    /// </summary>
    public enum _QVDimensionLayoutStyleVertical
    {
        IsBaseTop = 0, IsBaseBottom = 1, IsBaseCenterTopToBottom = 2, IsBaseCenterBottomToTop = 3,
    }

    public enum _QVShiftMode { None = 0, ShiftYDown = 1, ShiftZForward = 2 }

    const float ShiftSeconds = 0.25f;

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

    SceneObject _Frame => _root ?? Object;

    public override int GetTotalPointCount() => _maxCapacity < 0 ? int.MaxValue : _maxCapacity;

    /// <summary>The first free one, also beyond the capacity: who minds asks whether it is full.</summary>
    protected override int _FindPoint(bool occupyRandomly, bool allowDuplicatePoints)
    {
        // Gaps are filled first: with 0, 1 and 3 taken, the answer is 2. Both parameters are
        // ignored, so a place found here is never shared.
        int index = 0;
        while (!_IsFree(index)) index++;
        return index;
    }

    protected override void _TakeIn(QVPfEntityBase thing, int index)
    {
        // Without a root the thing keeps its parent. An index beyond the given points falls back
        // to the root.
        if (_root is not null) thing.SetObjectParent(_PointAt(index) ?? _root);
    }

    SceneObject? _PointAt(int index) =>
        _layoutMode == _QVDimensionLayoutMode.LayoutByTransformPoint ? _pointLayoutPoints.ElementAtOrDefault(index) : null;

    protected override void _LetGo(QVPfEntityBase thing, int index, SceneObject? parentTo)
    {
        thing.SetObjectParent(Object);
        // The distance in indices to the neighbour that moves up: a row behind, or a layer above.
        // On a 3 by 3 grid that is 3 or 9.
        int step = _dimensionShiftMode switch
        {
            _QVShiftMode.ShiftZForward => _dimensionGridX,
            _QVShiftMode.ShiftYDown => _dimensionGridX * _dimensionGridZ,
            _ => 0,
        };
        if (step <= 0) return;
        // With step 3 and place 1 freed, 4 moves to 1, 7 to 4, then 10 to 7, across the layer's
        // edge. The first empty place ends the chain.
        for (int free = index; PeekOccupyingObjectAt(free + step)?.First() is { } next; free += step)
        {
            // Must come before _Record: _Forget drops the thing's entry whatever its index, and
            // would wipe out the new one.
            _Forget(next, free + step);
            _Record(next, free);
            next.DO_LocalMove(null, 0, ShiftSeconds, true, GetLocalPositionOfIndex(free, next.EntityType), false, default, false, default);
        }
    }

    public override Vector3 GetLocalPositionOfIndex(int index, QVEntityTypeContainer entityType)
    {
        if (_layoutMode == _QVDimensionLayoutMode.LayoutByTransformPoint) return _PointAt(index)?.LocalPosition ?? default;
        // A heap grows no higher: what is too much lies where the last one does.
        if (_maxCapacity > 0) index = Math.Min(index, _maxCapacity - 1);
        // At least 1, because both are divisors below.
        int across = Math.Max(_dimensionGridX, 1), deep = Math.Max(_dimensionGridZ, 1);
        float x = _dimensionWidth * (index % across), middleX = _dimensionWidth * (across - 1) / 2;
        float z = _dimensionDepth * (index / across % deep), middleZ = _dimensionDepth * (deep - 1) / 2;
        // With the default sizes and styles, index 11 is column 2, row 0, layer 1, which gives
        // (0.25, 0.25, 0.25).
        return new(
            _layoutStyleHorizontal switch
            {
                _QVDimensionLayoutStyleHorizontal.IsBaseLeft => x,
                _QVDimensionLayoutStyleHorizontal.IsBaseRight => -x,
                _QVDimensionLayoutStyleHorizontal.IsBaseCenterRightToLeft => middleX - x,
                _ => x - middleX,
            },
            _dimensionHeight * (index / (across * deep)),
            _layoutStyleVertical switch
            {
                _QVDimensionLayoutStyleVertical.IsBaseTop => -z,
                _QVDimensionLayoutStyleVertical.IsBaseBottom => z,
                _QVDimensionLayoutStyleVertical.IsBaseCenterTopToBottom => middleZ - z,
                _ => z - middleZ,
            });
    }

    public override Quaternion GetLocalRotationOfIndex(int index, QVEntityTypeContainer entityType) => _Frame.LocalRotation;
}
