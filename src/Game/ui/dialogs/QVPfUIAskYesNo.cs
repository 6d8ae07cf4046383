/*
 * Asks a question whose title, message and button texts the opener sets. InitializeObjectPool puts
 * the standard texts back, so the opener's own must be set after the pool hands the dialog out and
 * before ShowDialogBox, which leaves the asking to _Ask of the base class.
 */
using Engine;

namespace Game;

/// <summary>The general question. Without an answer's receiver it simply closes.</summary>
public class QVPfUIAskYesNo : YesNoDialog
{
    public Label? _textTitle, _textMessage;

    public void SetTitle(string text) => _textTitle?.Text = text;
    public void SetMessage(string text) => _textMessage?.Text = text;

    public void SetButtonTextYes(string text) => _btnYes?.MainTitle = text;

    public void SetButtonTextNo(string text) => _btnNo?.MainTitle = text;

    public void SetButtonMode(bool showYes, bool showNo)
    {
        _btnYes?.Object.SetActive(showYes);
        _btnNo?.Object.SetActive(showNo);
    }

    public void ShowDialogBox(bool withEffect, Action<bool>? onExit) => _Ask(withEffect, onExit);

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        // SetButtonMode may have hidden a button for this question; the next opener expects both.
        SetButtonMode(true, true);
    }

    /// <summary>The language may have changed since the last question.</summary>
    public override void InitializeObjectPool() => _ResetTexts();

    protected virtual void _ResetTexts()
    {
        // Without a language handler, or without a text from it, the English words are used.
        var texts = QVLocaleHandler.HasInstance() ? QVLocaleHandler.Instance : null;
        SetButtonTextYes(texts?.GetLocalizedString(QVLocaleHandler.TextYES) ?? "YES");
        SetButtonTextNo(texts?.GetLocalizedString(QVLocaleHandler.TextNO) ?? "NO");
        SetTitle("");
        SetMessage("");
    }
}
