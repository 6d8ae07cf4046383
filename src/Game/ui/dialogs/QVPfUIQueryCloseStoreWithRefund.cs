/*
 * Asks whether to close although orders are open, and shows the number of customers, the refund
 * and the loan needed for it. The buttons and the exit all end in _ProcessExit, which passes the
 * answer to the opener and then destroys the dialog. No money moves here; that is left to the
 * opener.
 */
using Engine;

namespace Game;

/// <summary>Guests still wait for their food: closing now pays them back.</summary>
public sealed class QVPfUIQueryCloseStoreWithRefund : Dialog
{
    public QVLocalizeWithParam? _textDescriptionOrderCountParam, _textDescriptionRefundAmountParam, _textDescriptionLoanAmountParam;
    public SceneObject? _rootLoanAmount;
    public QVPfUISimpleButton? _btnYes, _btnNo;

    Action<bool>? _OnExit;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (_btnYes is not null) _btnYes.OnButtonClicked = _ => _ProcessExit(true);
        if (_btnNo is not null) _btnNo.OnButtonClicked = _ => _ProcessExit(false);
    }

    public void ShowDialogBox(int customerCountToRefund, float totalMoneyToRefund, float loanNeededAmount, bool withEffect, Action<bool> onExit)
    {
        _OnExit = onExit;
        _textDescriptionOrderCountParam?.SetParamString(customerCountToRefund);
        _textDescriptionRefundAmountParam?.SetParamString(AfxGlobal.PriceToString(totalMoneyToRefund, false, true, true));
        _textDescriptionLoanAmountParam?.SetParamString(AfxGlobal.PriceToString(loanNeededAmount, false, true, true));
        // The loan row appears only above zero, so with a loan of 0 its text is filled in but
        // hidden.
        _rootLoanAmount?.SetActive(loanNeededAmount > 0);
        _ShowUI(true, withEffect);
    }

    protected override void _OnButtonExit() => _ProcessExit(false);

    void _ProcessExit(bool yes)
    {
        // The answer goes out first, because cleanup clears the callback.
        _OnExit?.Invoke(yes);
        DestroySelf();
    }

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        _OnExit = null;
    }
}
