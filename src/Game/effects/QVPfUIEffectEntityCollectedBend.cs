using System.Numerics;
using Engine;

namespace Game;

/// <summary>The picture of something that was collected flies in an arc to where it is kept.</summary>
public sealed class QVPfUIEffectEntityCollectedBend : PassingEffect
{
    public float DurationMove { get; set; } = 0.5f;

    public void ShowEffect(Image sourceImage, Vector3 posFrom, Vector3 posTo, Action? onComplete) { }

    /// <summary>The same for who waits for its end.</summary>
    public IEnumerator<Wait> ShowEffectAndWait(Image sourceImage, Vector3 posFrom, Vector3 posTo, Action? onComplete)
    {
        yield break;
    }
}
