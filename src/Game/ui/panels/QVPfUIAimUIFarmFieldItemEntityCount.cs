using Engine;

namespace Game;

/// <summary>A thing and how many there are of it.</summary>
public sealed class QVPfUIAimUIFarmFieldItemEntityCount : BehaviourProperty
{
    public Image? _icon;
    public Label? _textName;

    public void SetIcon(Sprite? sprite) => _icon?.Sprite = sprite;
    public void SetText(string text) => _textName?.Text = text;
}
