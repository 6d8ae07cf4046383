/*
 * Keeps the flight's duration from falling below ShortestDuration and offers a flight that a
 * routine can wait for.
 */
using System.Numerics;
using Engine;

namespace Game;

public sealed partial class QVPfUIEffectEntityCollectedBend
{
    public float DurationMove { get => _durationMove; set => _durationMove = MathF.Max(value, ShortestDuration); }

    /// <summary>The same for who waits for its end.</summary>
    public IEnumerator<Wait> ShowEffectAndWait(Image sourceImage, Vector3 posFrom, Vector3 posTo, Action? onComplete)
    {
        // A call during a showing starts no second flight, yet onComplete still runs, at once.
        if (IsShowing) onComplete?.Invoke();
        else yield return Wait.Until(ShowAndWait(_Fly(sourceImage, posFrom, posTo), onComplete));
    }
}
