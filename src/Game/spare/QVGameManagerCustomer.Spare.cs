/*
 * Sets and clears the one flag _pauseSpawn, so pauses do not add up.
 */
namespace Game;

public sealed partial class QVGameManagerCustomer
{
    public void PauseSpawn() => _pauseSpawn = true;
    public void ResumeSpawn() => _pauseSpawn = false;
}
