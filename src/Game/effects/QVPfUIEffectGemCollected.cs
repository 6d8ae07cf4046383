using System.Numerics;
using Engine;

namespace Game;

/// <summary>Gems that fly to their counter.</summary>
public sealed class QVPfUIEffectGemCollected : PassingEffect
{
    public float DurationMove { get; set; } = 0.5f;
    public float DurationText { get; set; } = 1.7f;

    public void ShowEffect(bool applyDestination, Vector3 posDestinationInScreen, bool bShowCoinText, float money, Action? onComplete) { }

    /// <summary>The same for who waits for its end.</summary>
    public IEnumerator<Wait> ShowEffectAndWait(
        bool applyDestination, Vector3 posDestinationInScreen, bool bShowCoinText, float money, Action? onComplete)
    {
        yield break;
    }
}
