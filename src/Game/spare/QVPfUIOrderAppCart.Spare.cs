/*
 * Hands out the cart's buy button, null if there is none.
 */
namespace Game;

public sealed partial class QVPfUIOrderAppCart
{
    public QVPfUISimpleButton? GetButtonBuy() => _btnBuy;
}
