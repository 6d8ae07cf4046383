using Engine;

namespace Game;

/// <summary>A kind of coin or note in the drawer.</summary>
public sealed class QVPfUICheckoutCashItem : Component
{
    public DescriptorElement.QVCashType _cashType;
    public Action<QVPfUICheckoutCashItem>? OnCashItemButtonClicked;
}
