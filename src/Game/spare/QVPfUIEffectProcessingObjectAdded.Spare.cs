using Engine;

namespace Game;

public sealed partial class QVPfUIEffectProcessingObjectAdded
{
    /// <summary>The same for who waits for its end.</summary>
    public IEnumerator<Wait> ShowEffectAndWait(List<Sprite> sprites, bool randomOrder, Action? onComplete) =>
        ShowAndWait(_Fall(sprites, randomOrder), onComplete);
}
