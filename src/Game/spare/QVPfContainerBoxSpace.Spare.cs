/*
 * Tells how many units still fit, at least 0, and where the top one lies; without a valid top unit
 * the parent's own position and turn stand in.
 */
using System.Numerics;

namespace Game;

public sealed partial class QVPfContainerBoxSpace
{
    public int GetRemainedSpaceCount() => Math.Max(_maxCount - _currentItemTypes.Count, 0);

    // Where the top unit lies, seen from the box.
    public Vector3 PeekLocalPosition() => _Top.IsEntityValid() ? LocalPositionOf(_Top.EntityType) : _Parent.LocalPosition;
    public Quaternion PeekLocalRotation() => _Top.IsEntityValid() ? LocalRotationOf(_Top.EntityType) : _Parent.LocalRotation;
    public Vector3 PeekLocalScale() => _Top.IsEntityValid() ? LocalScaleOf(_Top.EntityType) : Vector3.One;
}
