namespace Game;

/// <summary>The shop: lists of goods and the cart.</summary>
public sealed class QVPfUIOrderAppPageStore : QVPfUIOrderAppPageBase
{
    public QVPfUIOrderAppCart? _cart;
}
