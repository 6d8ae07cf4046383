/*
 * Starts the idle animation, or does nothing while _anim is null.
 */
namespace Game;

public sealed partial class QVPfFarmProduceFishBase
{
    public void Anim_Idle() => _anim?.AnimIdle();
}
