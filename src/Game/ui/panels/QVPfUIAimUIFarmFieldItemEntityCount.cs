using Engine;

namespace Game;

public sealed class QVPfUIAimUIFarmFieldItemEntityCount : BehaviourProperty
{
    public Image? _icon;
    public Label? _textName;

    public void SetIcon(Sprite? sprite) => _icon?.Sprite = sprite;
    public void SetText(string text) => _textName?.Text = text;
}
