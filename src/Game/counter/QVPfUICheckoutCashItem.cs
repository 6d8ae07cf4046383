/*
 * Hands itself to the drawer when its button is pressed. The drawer asks for the flying picture
 * only once the piece has really been laid out.
 */
using Engine;

namespace Game;

/// <summary>A kind of coin or note in the drawer.</summary>
public sealed class QVPfUICheckoutCashItem : Component
{
    const float ClickEffectRise = 512, ClickEffectDuration = 0.35f;

    public DescriptorElement.QVCashType _cashType;

    public Action<QVPfUICheckoutCashItem>? OnCashItemButtonClicked;

    public QVPfUISimpleButton Button => field ??= Object.Get<QVPfUISimpleButton>()!;

    protected override void OnCreate() => Button.OnButtonClicked = _ => OnCashItemButtonClicked?.Invoke(this);

    /// <summary>Its picture flies up, towards the counter.</summary>
    public void ShowClickMoneyEffect()
    {
        var icon = Button._icon!;
        // A new icon flies, so the button keeps its own; the new one is destroyed when its move
        // ends.
        var flying = icon.Object.Icon("Flying", Look.Middle, default, icon.Object.Rectangle!.Size.Y, icon.Sprite);
        flying.CoverTo(0, ClickEffectDuration).With(Ease.InQuad);
        flying.Object.MoveLocallyTo(new(0, ClickEffectRise, 0), ClickEffectDuration).Then(flying.Object.Destroy);
    }
}
