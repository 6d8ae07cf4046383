/*
 * Moves _moveObject, which must be assigned: world points become screen points for Position,
 * canvas points go straight into LocalPosition.
 */
using System.Numerics;

namespace Game;

public sealed partial class QVPfUIHandSimulator
{
    public void SetPositionInWorld(Vector3 worldPoint) => _moveObject!.Position = MyHelper.WorldToScreenPoint(worldPoint);

    public void SetPositionInCanvas(Vector3 point) => _moveObject!.LocalPosition = point;

    public void SetPositionToCenter() => SetPositionInScreen(Vector3.Zero);
}
