using Engine;

namespace Game;

/// <summary>Explains at the till what to type, with a line to the amount.</summary>
public sealed class QVPfUITutorialCheckoutChatDialog : QVObjectPoolItemBase
{
    public SceneObject? _pivot;
    public Image? _iconPaymentType;
    public Label? _textDescription, _textPrice;

    public void SetPaymentIcon(Sprite? sprite) { }
    public void SetDescription(string text) { }
    public void SetPriceText(string text) { }
    public void ShowDialog(SceneObject? posDestination) { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
