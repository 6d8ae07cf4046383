/*
 * Shows what a tip jar holds and offers to empty it after a video. The opener hears true once the
 * video was watched and false when the player leaves, each time with the jar; taking the money is
 * left to him. _tipBox is also the sign that the dialog is still in use, because cleanup sets it
 * to null.
 */
using Engine;

namespace Game;

/// <summary>Empties a tip jar for a postcard.</summary>
public sealed class QVPfUIQueryCollectTipBox : Dialog
{
    public QVPfUISimpleButton? _btnCollectByAD;
    public Label? _textTotalTips, _textMaxTips;

    Action<bool, QVPfTipBox>? _onExit;
    QVPfTipBox? _tipBox;

    protected override void OnCreate()
    {
        base.OnCreate();
        // The dialog may have been closed meanwhile.
        _btnCollectByAD?.OnButtonClicked = _ => Managers.Instance!.UtilWatchVideo(QVRewardElement.QVRewardADType.CollectTipBox, () =>
        {
            if (_tipBox is not null) _ProcessExit(success: true);
        });
    }

    public void ShowDialogBox(float currentTip, float maxTip, QVPfTipBox tipbox, bool withEffect, Action<bool, QVPfTipBox>? onExit)
    {
        // Without a listener nobody could act on the answer, so the dialog gives up before it
        // shows.
        if (onExit is null)
        {
            DestroySelf();
            return;
        }
        (_tipBox, _onExit) = (tipbox, onExit);
        var texts = QVLocaleHandler.Instance;
        _textTotalTips?.Text = texts.NamedValue("TextTotalTip", $"<#f39a1f>{AfxGlobal.PriceToString(currentTip, false, true, true)}</color>");
        // Guests give on when the jar is full, and nothing is lost.
        _textMaxTips?.Text = currentTip < maxTip ? texts.NamedValue("TextMAX", AfxGlobal.PriceToString(maxTip, false, true, true)) : "";
        _ShowUI(true, withEffect);
    }

    protected override void _OnButtonExit() => _ProcessExit(success: false);

    void _ProcessExit(bool success)
    {
        _onExit?.Invoke(success, _tipBox!);
        DestroySelf();
    }

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        (_onExit, _tipBox) = (null, null);
    }
}
