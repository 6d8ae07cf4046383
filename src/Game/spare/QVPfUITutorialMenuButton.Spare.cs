using Engine;

namespace Game;

public sealed partial class QVPfUITutorialMenuButton
{
    public void SetIcon(Sprite? sprite) => _icon?.Show(sprite);
}
