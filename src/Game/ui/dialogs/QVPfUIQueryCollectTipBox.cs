using Engine;

namespace Game;

/// <summary>Empties a tip jar for a postcard.</summary>
public sealed class QVPfUIQueryCollectTipBox : Dialog
{
    public QVPfUISimpleButton? _btnCollectByAD;
    public Label? _textTotalTips;

    Action<bool, QVPfTipBox>? _onExit;
    QVPfTipBox? _tipBox;

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnCollectByAD?.OnButtonClicked = _ =>
        {
            // It is his own money: he need not wait for the next postcard.
            if (Managers.Instance!.AD.SecondsUntilReward > 0) _ProcessExit(success: true);
            else Managers.Instance.UtilWatchVideo(QVRewardElement.QVRewardADType.CollectTipBox, () =>
            {
                // The dialog may have been closed meanwhile.
                if (_tipBox is not null) _ProcessExit(success: true);
            });
        };
    }

    public void ShowDialogBox(float currentTip, QVPfTipBox tipbox, bool withEffect, Action<bool, QVPfTipBox>? onExit)
    {
        if (onExit is null)
        {
            DestroySelf();
            return;
        }
        (_tipBox, _onExit) = (tipbox, onExit);
        _textTotalTips?.Text = QVLocaleHandler.Instance.NamedValue("TextTotalTip",
            $"<#f39a1f>{AfxGlobal.PriceToString(currentTip, false, true, true)}</color>");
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
