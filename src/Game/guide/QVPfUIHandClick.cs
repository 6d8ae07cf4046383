using Engine;

namespace Game;

/// <summary>A hand inside a panel that points at one of its buttons, and scrolls along with it.</summary>
public sealed class QVPfUIHandClick : QVObjectPoolItemBase
{
    public SceneObject? _pivot;
    public Image? _imageHand;

    public void StartHandClick(SceneObject? point) { }
    public void SetFlip(bool flip) { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
