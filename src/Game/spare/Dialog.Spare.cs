using Engine;

namespace Game;

public abstract partial class Dialog
{
    /// <summary>The day rests until it is closed.</summary>
    public void PauseTimer() => Pause.Hold(this);
}
