namespace Game;

/// <summary>Asks before something is sold.</summary>
public sealed class QVPfUIQuerySellBack : YesNoDialog
{
    public void ShowDialog(
        bool withEffect, QVEntityTypeContainer entityToSell, IReadOnlyList<QVPurchaseMethodAmount> sellBackPrice, Action<bool>? onExit)
    {
    }
}
