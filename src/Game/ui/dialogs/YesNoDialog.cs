/*
 * Holds one answer callback per question: _Ask stores it, and both buttons and the exit button end
 * in _ProcessExit, which hands on the answer and then destroys the dialog.
 */
namespace Game;

/// <summary>A dialog that is answered with yes or no; closing it means no.</summary>
public abstract class YesNoDialog : Dialog
{
    public QVPfUISimpleButton? _btnYes, _btnNo;

    Action<bool>? _onExit;

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnYes?.OnButtonClicked = _ => _ProcessExit(true);
        _btnNo?.OnButtonClicked = _ => _ProcessExit(false);
    }

    protected void _Ask(bool withEffect, Action<bool>? onExit)
    {
        _onExit = onExit;
        _ShowUI(true, withEffect);
    }

    protected override void _OnButtonExit() => _ProcessExit(false);

    void _ProcessExit(bool yes)
    {
        _onExit?.Invoke(yes);
        DestroySelf();
    }

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        // A pooled dialog that is used again must not answer its former caller.
        _onExit = null;
    }
}
