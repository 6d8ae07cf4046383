using System.Numerics;
using Engine;

namespace Game;

/// <summary>A counter at a window of the store. Its shutter rolls up when it opens.</summary>
public sealed class QVPfCounterFront : QVPfCounterBase
{
    const float RollSeconds = 0.8f;

    SceneObject? _Shutter => field ??= Object.FindOwn("_rootClosed");

    protected override void _UpdateVisualForOpened()
    {
        if (_Shutter is not { } shutter) return;
        Tweens.StopOf(shutter);
        shutter.SetActive(true);
        shutter.LocalScale = Vector3.One;
        if (IsFacilityOpened())
            shutter.ScaleTo(new Vector3(1, 0.04f, 1), RollSeconds).With(Ease.InOutSine).Then(() => shutter.SetActive(false));
    }
}
