using Engine;

namespace Game;

/// <summary>Says that energy or money is missing and shows the way to the bank.</summary>
public sealed class QVPfUIGuideNotEnoughEnergy : Dialog
{
    public Label? _textTitle;
    public Label[] _textReason = [];
    public QVPfUISimpleButton? _btnMoveToBank;
    public SceneObject? _rootEnergy, _rootMoney;

    Action<bool>? _OnExit;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (_btnMoveToBank is not null) _btnMoveToBank.OnButtonClicked = _ => _ProcessExit(true);
    }

    public void SetReasonText(string reason)
    {
        foreach (var text in _textReason) text.Text = reason;
    }

    public void ShowDialogBox(bool isEnergy, bool withEffect, Action<bool>? onExit)
    {
        if (onExit is null)
        {
            DestroySelf();
            return;
        }
        _OnExit = onExit;
        _rootEnergy?.SetActive(isEnergy);
        _rootMoney?.SetActive(!isEnergy);
        if (_textTitle is not null && QVLocaleHandler.HasInstance())
            _textTitle.Text = QVLocaleHandler.Instance.GetLocalizedString(isEnergy ? QVLocaleHandler.MessageNoEnergyTitle : QVLocaleHandler.MessageNoMoneyTitle);
        _ShowUI(true, withEffect);
    }

    protected override void _OnButtonExit() => _ProcessExit(false);

    void _ProcessExit(bool goToBank)
    {
        _OnExit?.Invoke(goToBank);
        DestroySelf();
    }

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        _OnExit = null;
        // The next opener may have no reason to give.
        SetReasonText("");
    }
}
