/*
 * Writes log text into the settings' label, if there is one.
 */
using Engine;

namespace Game;

public sealed partial class QVPfUISetting
{
    public Label? _textLog;

    public void SetDebugLog(string text) => _textLog?.Text = text;
}
