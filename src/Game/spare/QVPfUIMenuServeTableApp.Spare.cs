/*
 * Finds the app's centre, preferring its moving pivot to its showing pivot.
 */
using System.Numerics;

namespace Game;

public sealed partial class QVPfUIMenuServeTableApp
{
    public Vector3 GetCenterPosition() => (_pivotMove ?? _pivotShow ?? Object).Rectangle?.Centre ?? Vector3.Zero;
}
