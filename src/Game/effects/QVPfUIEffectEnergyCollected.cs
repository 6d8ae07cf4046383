using System.Numerics;
using Engine;

namespace Game;

/// <summary>Energy that flies to its counter.</summary>
public sealed class QVPfUIEffectEnergyCollected : PassingEffect
{
    public float DurationMove { get; set; } = 0.5f;
    public float DurationText { get; set; } = 1.7f;

    public void SetPositionInWorld(Vector3 posInWorld) { }
    public void SetPositionInCanvas(Vector3 position) { }

    public void ShowEffect(
        bool applyDestination, Vector3 posDestinationInScreen, bool bShowCoinText, int maxEffectImageCount, float money, Action? onComplete)
    {
    }

    /// <summary>The same for who waits for its end.</summary>
    public IEnumerator<Wait> ShowEffectAndWait(
        bool applyDestination, Vector3 posDestinationInScreen, bool bShowCoinText, int maxEffectImageCount, float money, Action? onComplete)
    {
        yield break;
    }
}
