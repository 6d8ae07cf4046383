/*
 * Hands out indexes for entities: those below the length of _pointAllPoints are places set by
 * hand, those from there on are spots in rows beside them. _FindPoint tries the places through
 * FindTail and then, if overflow is on, the rows; _TakeIn hangs the thing on its place or on the
 * overflow root. The position and rotation methods split the indexes in the same way and add a
 * random offset on request.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Places set by hand, and rows beside them for what finds none free.</summary>
public sealed class QVEntityTypePointsByPoint : QVEntityTypePointsBase
{
    const int Swaps = 5;

    public QVPointOfEntityType[] _pointAllPoints = [];
    public bool _useRandomPosition, _useRandomRotation, _enableOverflow;
    /// <summary>The most to either side; turns in degrees.</summary>
    public Vector3 _randomPositionOffsetSize, _randomRotationOffsetAngleSize;
    /// <summary>Below 0 there is no end.</summary>
    public int _overflowMaxCount = -1;
    public SceneObject? _overflowRoot;
    public Vector3 _overflowStartLocalPosition, _overflowLocalEulerAngles;
    public Vector3 _overflowStepLocalPosition = new(0.12f, 0, 0), _overflowStepPerRowLocalPosition = new(0, 0, -0.12f);
    public int _overflowRowSize = 6;

    /// <summary>
    /// What is left of the current round of Draw; it lives on between calls of PeekRandomPoint,
    /// whichever entity type they ask for.
    /// </summary>
    readonly List<int> _remainedPointIndexForRandomPeek = [];

    SceneObject _OverflowRoot => _overflowRoot ?? Object;
    SceneObject? _PointAt(int index, QVEntityTypeContainer entityType) => _pointAllPoints.ElementAtOrDefault(index)?.PointOf(entityType);

    public int GetEmptyPointInFrontOf(int index) => index > 0 && _IsFree(index - 1) ? index - 1 : -1;
    /// <summary>
    /// The lower index wins a tie. Without places MinBy gives null, which is not found, so the
    /// result is -1.
    /// </summary>
    public int GetNearestPointIndex(Vector3 posFrom) =>
        Array.IndexOf(_pointAllPoints, _pointAllPoints.MinBy(point => Vector3.DistanceSquared(point.Object.Position, posFrom)));

    /// <summary>Where a newcomer might go.</summary>
    public SceneObject? PeekPoint(QVEntityTypeContainer entityType) =>
        IsFull() ? null : _PointAt(FindTail(_pointAllPoints.Length, _IsFree, occupyRandomly: true, allowDuplicatePoints: false), entityType);

    /// <summary>Goes through all places in a mixed order, taken or not.</summary>
    public SceneObject PeekRandomPoint(QVEntityTypeContainer entityType) =>
        _PointAt(Draw(_remainedPointIndexForRandomPeek, _pointAllPoints.Length), entityType) ?? Object;

    /// <summary>The rows beside them do not count.</summary>
    public override int GetTotalPointCount() => _pointAllPoints.Length;

    public override bool IsFull()
    {
        // A capacity of 0 or more leaves the answer to the base class; the places and rows are
        // then not looked at here.
        if (_maxCapacity >= 0) return base.IsFull();
        for (int index = 0; index < _pointAllPoints.Length; index++)
            if (_IsFree(index)) return false;
        // With every place taken, only the rows can have room: a maximum below 0 never fills up,
        // and a maximum of 3 is full once three spots in them are taken.
        return !_enableOverflow || _overflowMaxCount >= 0 && _CountOverflow() >= _overflowMaxCount;
    }

    int _CountOverflow()
    {
        int count = 0;
        // Goes down to the first index behind the places and leaves out free spots, so gaps in the
        // rows do not count. With 4 places and a start at 6 it looks at 6, 5 and 4.
        for (int index = PeekOccupyingObjectIndex(); index >= _pointAllPoints.Length; index--)
            if (!_IsFree(index)) count++;
        return count;
    }

    protected override int _FindPoint(bool occupyRandomly, bool allowDuplicatePoints)
    {
        // Duplicates skip this check, since a taken place may then be given again.
        if (!allowDuplicatePoints && IsFull()) return -1;
        int found = FindTail(_pointAllPoints.Length, _IsFree, occupyRandomly, allowDuplicatePoints);
        if (found >= 0 || !_enableOverflow) return found;
        // Unlike FindTail, this takes the first gap in the rows. With 4 places and a maximum of 3
        // it accepts indexes 4 to 6; reaching 7 gives -1.
        found = _pointAllPoints.Length;
        while (!_IsFree(found)) found++;
        return _overflowMaxCount < 0 || found < _pointAllPoints.Length + _overflowMaxCount ? found : -1;
    }

    /// <summary>Behind the last one that is taken. With duplicates allowed, the last place takes as many as come.</summary>
    internal static int FindTail(int count, Predicate<int> isFree, bool occupyRandomly, bool allowDuplicatePoints)
    {
        if (count == 0) return -1;
        var order = UtilShuffler.GetShuffledListInt(0, count, occupyRandomly ? Swaps : 0);
        int free = count;
        while (free > 0 && isFree(order[free - 1])) free--;
        return free < order.Count ? order[free] : allowDuplicatePoints ? order[^1] : -1;
    }

    /// <summary>One index after the other in a mixed order, then a new round; -1 without any.</summary>
    internal static int Draw(List<int> left, int count)
    {
        // The caller owns the list and must keep it between calls. A count of 0 leaves it empty
        // even after the refill, hence the -1 below.
        if (left.Count == 0) left.AddRange(UtilShuffler.GetShuffledListInt(0, count, Swaps));
        if (left is not [var next, ..]) return -1;
        left.RemoveAt(0);
        return next;
    }

    protected override void _TakeIn(QVPfEntityBase thing, int index)
    {
        bool isBeside = index >= _pointAllPoints.Length;
        thing.SetObjectParent(isBeside ? _OverflowRoot : _pointAllPoints[index].PointOf(thing.EntityType));
        // The parent is set first, because these values are measured from the overflow root. On a
        // place set by hand only the parent changes here.
        if (isBeside) (thing.LocalPosition, thing.LocalRotation) = (_OverflowPosition(index), Maths.Euler(_overflowLocalEulerAngles));
    }

    protected override void _LetGo(QVPfEntityBase thing, int index, SceneObject? parentTo)
    {
        // Without a new parent the thing stays where it hangs.
        if (parentTo is not null) thing.SetObjectParent(parentTo);
    }

    Vector3 _OverflowPosition(int index)
    {
        // With 4 places and rows of 6, index 11 is spot 7, so row 1 and column 1. The lower bound
        // of 1 keeps a row size of 0 from dividing by zero.
        var (row, column) = Math.DivRem(index - _pointAllPoints.Length, Math.Max(_overflowRowSize, 1));
        return _overflowStartLocalPosition + _overflowStepLocalPosition * column + _overflowStepPerRowLocalPosition * row;
    }

    /// <summary>
    /// Drawn anew at each read, so two calls for the same index can differ; keep the result if it
    /// must stay the same.
    /// </summary>
    Vector3 _RandomPosition => _useRandomPosition ? _Random(_randomPositionOffsetSize) : default;
    Vector3 _RandomTurn => _useRandomRotation ? _Random(_randomRotationOffsetAngleSize) : default;

    static Vector3 _Random(Vector3 size)
    {
        var random = RandomGenerator.Instance;
        return new(random.GetRange(-size.X, size.X), random.GetRange(-size.Y, size.Y), random.GetRange(-size.Z, size.Z));
    }

    /// <summary>What lies at one of the places hangs on it, so it belongs at its origin.</summary>
    public override Vector3 GetLocalPositionOfIndex(int index, QVEntityTypeContainer entityType) =>
        (index < _pointAllPoints.Length ? default : _OverflowPosition(index)) + _RandomPosition;

    public override Quaternion GetLocalRotationOfIndex(int index, QVEntityTypeContainer entityType) =>
        Maths.Euler((index < _pointAllPoints.Length ? default : _overflowLocalEulerAngles) + _RandomTurn);

    /// <summary>
    /// The random offset is added along the world's axes here, not along those of the place or the
    /// overflow root.
    /// </summary>
    public override Vector3 GetPositionOfIndex(int index, QVEntityTypeContainer entityType) => _RandomPosition + (index < _pointAllPoints.Length
        ? _pointAllPoints[index].PointOf(entityType).Position : _OverflowRoot.ToWorld(_OverflowPosition(index)));

    public override Quaternion GetRotationOfIndex(int index, QVEntityTypeContainer entityType)
    {
        var turn = index < _pointAllPoints.Length
            ? _pointAllPoints[index].PointOf(entityType).Rotation : _OverflowRoot.Rotation * Maths.Euler(_overflowLocalEulerAngles);
        // The random degrees are added to the Euler angles; without them the turn is returned as
        // it is and spared the conversion.
        return _useRandomRotation ? Maths.Euler(Maths.ToEuler(turn) + _RandomTurn) : turn;
    }
}
