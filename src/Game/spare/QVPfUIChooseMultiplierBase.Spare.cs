/*
 * Stops the spin with its time rewound to zero; not paused means spinning.
 */
namespace Game;

public abstract partial class QVPfUIChooseMultiplierBase
{
    public void StopSpin() => (_elapsed, _pause) = (0, true);
    public bool IsSpinning() => !_pause;
}
