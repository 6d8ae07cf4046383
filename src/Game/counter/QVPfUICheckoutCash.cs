using System.Numerics;
using Engine;

namespace Game;

/// <summary>The drawer from which the player gives change.</summary>
public sealed class QVPfUICheckoutCash : QVPfUICheckoutMethodBase
{
    public List<QVPfUICheckoutCashItem> _cashItems = [];
    public QVPfUISimpleButton? _btnBack, _btnConfirm, _btnReset;

    public override void StartCheckout(SceneObject? posFromInWorld, SceneObject? posToInWorld, Vector2 cashPositionHalfRange) { }
    public override void StopCheckout() => DestroySelf();
    public override void StartCheckoutTutorial() { }
    public override void StopCheckoutTutorial() { }
}
