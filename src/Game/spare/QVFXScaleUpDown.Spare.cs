/*
 * Resets by stopping the effect first and then putting the original scale back.
 */
namespace Game;

public sealed partial class QVFXScaleUpDown
{
    public override void ResetFX()
    {
        StopFX();
        ResetToOriginal();
    }

    public override void ResetToOriginal() => LocalScale = _originalScale;
}
