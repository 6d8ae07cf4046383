/*
 * Switches the scaling on and off through the single flag IsStarted.
 */
namespace Game;

public sealed partial class ObstacleScaleByOffset
{
    public void ResumeScale() => IsStarted = true;
    public void PauseScale() => IsStarted = false;
}
