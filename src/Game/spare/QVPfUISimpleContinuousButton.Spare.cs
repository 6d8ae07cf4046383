/*
 * Opens the button's three labels to other code; each may be null.
 */
using Engine;

namespace Game;

public sealed partial class QVPfUISimpleContinuousButton
{
    public Label? TextMainTitle => _textMainTitle;
    public Label? TextDescription1 => _textDescription1;
    public Label? TextDescription2 => _textDescription2;
}
