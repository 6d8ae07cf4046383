using System.Numerics;
using Engine;

namespace Game;

/// <summary>Pictures of the ingredients that fall into a slot, one after another.</summary>
public sealed class QVPfUIEffectProcessingObjectAdded : PassingEffect
{
    public void SetPositionInCanvas(Vector3 position) { }
    public void ShowEffect(List<Sprite> sprites, bool randomOrder, Action? onComplete) { }

    /// <summary>The same for who waits for its end.</summary>
    public IEnumerator<Wait> ShowEffectAndWait(List<Sprite> sprites, bool randomOrder, Action? onComplete)
    {
        yield break;
    }
}
