using System.Numerics;
using Engine;

namespace Game;

/// <summary>The keys for the total.</summary>
public sealed class QVPfUICheckoutCard : QVPfUICheckoutMethodBase
{
    public List<QVPfUICheckoutCardItem> _cardButtons = [];
    public QVPfUISimpleButton? _btnConfirm, _btnReset;
    public Label? _textCurrentValue;

    public override void StartCheckout(SceneObject? posFromInWorld, SceneObject? posToInWorld, Vector2 cashPositionHalfRange) { }
    public override void StopCheckout() => DestroySelf();
    public override void StartCheckoutTutorial() { }
    public override void StopCheckoutTutorial() { }
}
