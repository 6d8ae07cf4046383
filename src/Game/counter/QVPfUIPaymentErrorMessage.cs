using Engine;

namespace Game;

/// <summary>Says what is wrong with a payment.</summary>
public sealed class QVPfUIPaymentErrorMessage : Component
{
    public void ShowErrorMessage(string str) { }
    public void HideErrorMessage(float duration) { }
}
