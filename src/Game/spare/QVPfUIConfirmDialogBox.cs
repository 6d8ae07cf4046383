/*
 * Asks the player something with one or two buttons and passes the answer to a callback.
 * ShowDialogBox writes the caption and the answer into each button, may hold the game's pause, and
 * opens the dialog. Both buttons share _OnButton, which releases the pause, reports the answer
 * stored in the pressed button and removes the dialog.
 */
using Engine;

namespace Game;

/// <summary>A message with one or two buttons; it tells which was pressed.</summary>
public sealed class QVPfUIConfirmDialogBox : Dialog
{
    public enum QVButtonStyle { Button_OK = 0, Button_OKCancel = 1, Button_YesNo = 2 }
    public enum QVButtonValue { IDOK = 0, IDCancel = 1, IDYes = 2, IDNo = 3 }

    public Label? _textTitle, _textDescription;
    public QVPfUISimpleButton? _btnOK, _btnCancel;

    Action<QVButtonValue>? _OnExit;

    protected override void OnCreate()
    {
        base.OnCreate();
        _btnOK?.OnButtonClicked = _OnButton;
        _btnCancel?.OnButtonClicked = _OnButton;
    }

    public void SetTitle(string text) => _textTitle?.Text = text;
    public void SetDescription(string text) => _textDescription?.Text = text;

    public void ShowDialogBox(string title, string message, QVButtonStyle buttonStyle, bool pauseTimer, bool withEffect, Action<QVButtonValue>? onExit)
    {
        SetTitle(title);
        SetDescription(message);
        ShowDialogBox(buttonStyle, pauseTimer, withEffect, onExit);
    }

    public void ShowDialogBox(QVButtonStyle buttonStyle, bool pauseTimer, bool withEffect, Action<QVButtonValue>? onExit)
    {
        // Checked before the pause is held, because no press would come to release it.
        if (onExit is null)
        {
            DestroySelf();
            return;
        }
        // The other two styles share OK and Cancel, and differ only in whether the second button
        // is shown.
        bool isQuestion = buttonStyle == QVButtonStyle.Button_YesNo;
        _Caption(_btnOK, isQuestion ? Define.TextButtonCaptionYes : Define.TextButtonCaptionOK, isQuestion ? QVButtonValue.IDYes : QVButtonValue.IDOK);
        _Caption(_btnCancel, isQuestion ? Define.TextButtonCaptionNo : Define.TextButtonCaptionCancel, isQuestion ? QVButtonValue.IDNo : QVButtonValue.IDCancel);
        _btnCancel?.Object.SetActive(buttonStyle != QVButtonStyle.Button_OK);
        _OnExit = onExit;
        if (pauseTimer) Pause.Hold(this);
        _ShowUI(true, withEffect);
    }

    static void _Caption(QVPfUISimpleButton? button, string caption, QVButtonValue value)
    {
        button?.MainTitle = caption;
        // The answer travels as a number: with Button_YesNo the second button carries 3, which
        // _OnButton casts back to IDNo. The numbers of QVButtonValue may change, but the cast must
        // stay reversible.
        button?.CustomDataInt = (int)value;
    }

    void _OnButton(QVPfUISimpleButton button)
    {
        if (_OnExit is not { } tell) return;
        // Released before the callback, so that whatever the answer opens does not run under this
        // dialog's hold. It is called even if pauseTimer was false.
        Pause.Release(this);
        tell((QVButtonValue)button.CustomDataInt);
        DestroySelf();
    }

    // Without a cross it is answered by its buttons alone.
    protected override void _OnButtonExit() { }

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        _OnExit = null;
        SetTitle("");
        SetDescription("");
    }
}
