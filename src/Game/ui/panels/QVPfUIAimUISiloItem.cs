/*
 * Passes an icon and ready-made text to one silo row, skipping absent parts.
 */
using Engine;

namespace Game;

public sealed class QVPfUIAimUISiloItem : Component
{
    public Image? _imageIcon;
    public Label? _textName;

    public void SetIcon(Sprite? sprite) => _imageIcon?.Sprite = sprite;
    public void SetText(string text) => _textName?.Text = text;
}
