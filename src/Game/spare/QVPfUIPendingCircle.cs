/*
 * Shows a description during a wait and blanks it on cleanup, so that the pooled object does not
 * carry old text to its next user.
 */
using Engine;

namespace Game;

/// <summary>Turns while the player waits for something.</summary>
public sealed class QVPfUIPendingCircle : QVObjectPoolItemBase
{
    public Label? _textDescription;

    public void SetDescription(string text) => _textDescription?.Text = text;

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => SetDescription("");
}
