/*
 * Obliges each concrete effect to offer both ways of resetting it.
 */
namespace Game;

public abstract partial class QVFXBase
{
    public abstract void ResetFX();
    public abstract void ResetToOriginal();
}
