using Engine;

namespace Game;

/// <summary>The heading of a shelf in the shop.</summary>
public sealed class QVPfUIWindowShopTitle : Component
{
    public Label? _textTitle;

    public void SetTitle(string title) => _textTitle?.Text = title;
}
