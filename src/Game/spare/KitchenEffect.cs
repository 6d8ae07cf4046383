using System.Numerics;
using Engine;

namespace Game;

/// <summary>Something that acts out a short movement in the kitchen and is gone. A second start begins anew.</summary>
public abstract class KitchenEffect : PassingEffect
{
    protected void Begin(IEnumerator<Wait> steps)
    {
        StopRoutines();
        StartRoutine(_Act(steps));
    }

    IEnumerator<Wait> _Act(IEnumerator<Wait> steps)
    {
        yield return Wait.Until(steps);
        ReturnNow();
    }

    /// <summary>Calls with the part of the time that has passed, in each frame and at the end with 1.</summary>
    protected static IEnumerator<Wait> Over(float seconds, Action<float> show)
    {
        for (float elapsed = 0; elapsed < seconds; elapsed += Time.Delta)
        {
            show(elapsed / seconds);
            yield return Wait.Frame;
        }
        show(1);
    }

    /// <summary>Hops from one place to another as goods do that are put away.</summary>
    protected IEnumerator<Wait> Hop(Vector3 from, Vector3 to, float seconds, Action<float>? also = null)
    {
        var curve = Managers.Instance!.AnimCurves.GetAnimationCurveFor(AnimationCurveManager.QVAnimationCurveType.PlaceStock_Level1_LowToHigh);
        return Over(seconds, part =>
        {
            Position = Vector3.Lerp(from, to, part) + new Vector3(0, curve?.At(part) ?? 0, 0);
            also?.Invoke(part);
        });
    }

    protected static Vector3 At(Curve? x, Curve? y, Curve? z, float part) => new(x?.At(part) ?? 0, y?.At(part) ?? 0, z?.At(part) ?? 0);

    protected override void Reset()
    {
        StopRoutines();
        base.Reset();
    }
}
