using Engine;

namespace Game;

/// <summary>A gift for a video, or the time until there is another one.</summary>
public sealed class QVPfUIWindowShopButtonRV : Component
{
    public QVShopItemType.QVType _shopItemType;
    public SceneObject? _rootAD, _rootRemainedTime;
    public Label? _textRemainedTime;

    public void ShowModeAD() { }
    public void ShowModeRemainedTime() { }
    public void SetRemainedTime(string text) => _textRemainedTime?.Text = text;
}
