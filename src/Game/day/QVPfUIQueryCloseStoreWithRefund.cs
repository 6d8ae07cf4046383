/*
 * Fills a yes-or-no question with what closing early costs: the orders, the refund and the loan.
 * ShowDialogBox writes the amounts before it asks, and ShowAmounts alone renews them while the
 * question stands.
 */
using Engine;

namespace Game;

/// <summary>Guests still wait for their food: closing now pays them back.</summary>
public sealed class QVPfUIQueryCloseStoreWithRefund : YesNoDialog
{
    public QVLocalizeWithParam? _textDescriptionOrderCountParam, _textDescriptionRefundAmountParam, _textDescriptionLoanAmountParam;
    public SceneObject? _rootLoanAmount, _rootNobodyWaits;

    public void ShowDialogBox(int customerCountToRefund, float totalMoneyToRefund, float loanNeededAmount, bool withEffect, Action<bool> onExit)
    {
        ShowAmounts(customerCountToRefund, totalMoneyToRefund, loanNeededAmount);
        _Ask(withEffect, onExit);
    }

    /// <summary>Guests go on taking their food while the player thinks.</summary>
    public void ShowAmounts(int customerCountToRefund, float totalMoneyToRefund, float loanNeededAmount)
    {
        _textDescriptionOrderCountParam?.SetParamString(customerCountToRefund);
        _textDescriptionRefundAmountParam?.SetParamString(AfxGlobal.PriceToString(totalMoneyToRefund, false, true, true));
        _textDescriptionLoanAmountParam?.SetParamString(AfxGlobal.PriceToString(loanNeededAmount, false, true, true));
        // A loan of 0 hides its part. With 0 orders the order and refund lines give way to
        // _rootNobodyWaits, so a question that began with 2 orders changes its text once both are
        // served.
        _rootLoanAmount?.SetActive(loanNeededAmount > 0);
        _rootNobodyWaits?.SetActive(customerCountToRefund == 0);
        _textDescriptionOrderCountParam?.Object.SetActive(customerCountToRefund > 0);
        _textDescriptionRefundAmountParam?.Object.SetActive(customerCountToRefund > 0);
    }
}
