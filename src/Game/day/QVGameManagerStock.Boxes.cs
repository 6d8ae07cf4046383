/*
 * Answers null to each request for a delivery box, whether to make one or to find one by id,
 * contents or emptiness, so callers must handle null.
 */
using System.Numerics;

namespace Game;

/// <summary>Delivery boxes.</summary>
public sealed partial class QVGameManagerStock
{
    public QVPfContainerBoxBase? CreateNewContainerBoxAt(QVArchiveTypeContainerBox boxInfo, Vector3 spawnAt, Quaternion boxRotation,
        ulong idForBoxName) => null;
    public QVPfContainerBoxBase? ContainerBox_FindWithID(ulong boxID) => null;
    public QVPfContainerBoxBase? ContainerBox_FindWithContentsType(QVEntityTypeContainer type) => null;
    public QVPfContainerBoxBase? ContainerBox_FindEmptyBox() => null;
}
