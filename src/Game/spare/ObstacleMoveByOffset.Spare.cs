/*
 * Sets the started flag and nothing else, so progress isn't reset here.
 */
namespace Game;

public sealed partial class ObstacleMoveByOffset
{
    public void ResumeMove() => _started = true;
}
