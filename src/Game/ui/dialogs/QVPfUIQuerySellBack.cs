/*
 * Fills a yes or no question with the icon and translated name of a thing and the money it brings
 * back. The caller gets the answer through onExit and does the selling himself.
 */
using static Game.QVLocalizeWithParam;

namespace Game;

/// <summary>Asks before something is sold.</summary>
public sealed class QVPfUIQuerySellBack : YesNoDialog
{
    public QVLocalizeWithParam? _textMessageParam;
    public Engine.Image? _icon;

    /// <summary>Only money is named; what else comes back does so quietly.</summary>
    public void ShowDialog(bool withEffect, QVEntityTypeContainer entityToSell, IReadOnlyList<QVPurchaseMethodAmount> sellBackPrice, Action<bool>? onExit)
    {
        if (!entityToSell.HasValue() || sellBackPrice is not { Count: > 0 } || onExit is null)
        {
            DestroySelf();
            return;
        }
        // The first entry in money is the one shown. With 50 in money and 2 of something else the
        // text names only the 50; without money it stays empty.
        string price = "";
        foreach (var (method, amount) in sellBackPrice)
            if (method == QVPurchaseMethodType.QVType.ByMoney && price == "") price = QVPriceCondition.GetLocalizedPrice(method, amount, 1);
        _icon?.Show(Icons.Of(entityToSell));
        _textMessageParam?.SetParamString(new QVParamValue(QVLocaleHandler.KeyOfEntityType(entityToSell), NeedTranslate: true), price);
        _Ask(withEffect, onExit);
    }
}
