/*
 * Lets the move-up duration be set, raising values below _shortest to it.
 */
namespace Game;

public sealed partial class QVPfUIEffectInformMessage
{
    public float MoveUpDuration { get => _moveUpDuration; set => _moveUpDuration = MathF.Max(value, _shortest); }
}
