/*
 * Turns the local place of an index into a world place through the frame; every index shares the
 * frame's rotation.
 */
using System.Numerics;

namespace Game;

public sealed partial class QVEntityTypePointsByDimension
{
    public override Vector3 GetPositionOfIndex(int index, QVEntityTypeContainer entityType) =>
        _Frame.ToWorld(GetLocalPositionOfIndex(index, entityType));
    public override Quaternion GetRotationOfIndex(int index, QVEntityTypeContainer entityType) => _Frame.Rotation;
}
