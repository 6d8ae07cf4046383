namespace Game;

/// <summary>Asks whether the store shall close, in the words of its template.</summary>
public sealed class QVPfUIDialogQueryCloseBranch : QVPfUIAskYesNo
{
    protected override void _ResetTexts()
    {
        var (title, message) = (_textTitle?.Text, _textMessage?.Text);
        base._ResetTexts();
        SetTitle(title ?? "");
        SetMessage(message ?? "");
    }
}
