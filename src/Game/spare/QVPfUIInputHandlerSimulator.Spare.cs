using System.Numerics;

namespace Game;

public sealed partial class QVPfUIInputHandlerSimulator
{
    Vector2 _currentRotateDelta;

    public void StartMonitorTap() => _monitorTap = true;
    public void StopMonitorTap() => _monitorTap = false;

    /// <summary>From now on the last turn is kept, for who asks each frame instead of listening.</summary>
    public void Initialize() => OnRotatingDelta += (horizontal, vertical) => _currentRotateDelta = new(horizontal, vertical);

    // A turn is told once.
    public float GetRotationAxisHorizontal()
    {
        (float turn, _currentRotateDelta.X) = (_currentRotateDelta.X, 0);
        return turn;
    }

    public float GetRotationAxisVertical()
    {
        (float turn, _currentRotateDelta.Y) = (-_currentRotateDelta.Y, 0);
        return turn;
    }
}
