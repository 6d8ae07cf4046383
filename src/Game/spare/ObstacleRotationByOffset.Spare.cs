/*
 * Restarts the rotation's walk through its steps and adds up their durations.
 */
namespace Game;

public sealed partial class ObstacleRotationByOffset
{
    public void ResetRotation() => _walk.Restart();

    public float GetDurationForOneTime()
    {
        float seconds = 0;
        foreach (var step in _rotationFrame) seconds += step.duration;
        // There and back counts twice: steps of 1 and 2 seconds give 6.
        return _rotationFrameIsPingPongLoop ? 2 * seconds : seconds;
    }
}
