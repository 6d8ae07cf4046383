/*
 * Puts the icon, title and name of one unlocked thing on screen, with each setter skipping a part
 * that is null.
 */
using Engine;

namespace Game;

/// <summary>Something that a new level opens.</summary>
public sealed class QVPfUILevelUpUnlockItem : Component
{
    public Image? _imageIcon;
    public Label? _textTitle, _textName;

    public void SetIcon(Sprite? sprite) => _imageIcon?.Show(sprite);
    public void SetTitle(string text) => _textTitle?.Text = text;
    public void SetName(string text) => _textName?.Text = text;
}
