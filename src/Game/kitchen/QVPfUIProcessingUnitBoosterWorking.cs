using Engine;

namespace Game;

/// <summary>Shows that a machine works faster, and for how long.</summary>
public sealed class QVPfUIProcessingUnitBoosterWorking : Component
{
    public void ShowUI(bool bShow, QVEntityTypeContainer unitType) { }
    public void StartTimer(double remainingSeconds) { }
    public void StopTimer() { }
}
