/*
 * SetProgress starts a timed move of the milk surface, OnFrame carries it on, and _Show places the
 * surface between its two end marks and remembers the level.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The pail that fills while a cow is milked.</summary>
public sealed class QVPfFarmMilkBasket : QVPfFarmProduceBase
{
    SceneObject? _surfaceMilk, _surfacePosFrom, _surfacePosTo;
    float _startFactor, _currentFactor, _targetFactor, _duration, _elapsed;

    protected override void _SetUp()
    {
        base._SetUp();
        (_surfaceMilk, _surfacePosFrom, _surfacePosTo) = (Object.FindOwn("_surfaceMilk"), Object.FindOwn("_surfacePosFrom"), Object.FindOwn("_surfacePosTo"));
        _Show(0);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        SetProgress(0, 0);
    }

    /// <summary>From 0 to 1, over so many seconds.</summary>
    public void SetProgress(float factor, float duration)
    {
        (_startFactor, _targetFactor, _duration, _elapsed) = (_currentFactor, factor, duration, 0);
        // Without a duration the level is shown at once, and OnFrame rests because 0 >= 0.
        if (duration <= 0) _Show(factor);
    }

    protected override void OnFrame()
    {
        if (_elapsed >= _duration) return;
        _elapsed += Time.Delta;
        // Half a second into a two-second move from 0.2 to 1 gives 0.4. The clamp makes a late
        // last frame end on the target.
        _Show(float.Lerp(_startFactor, _targetFactor, Math.Clamp(_elapsed / _duration, 0, 1)));
    }

    void _Show(float factor)
    {
        _currentFactor = factor;
        if (_surfacePosFrom is { } empty && _surfacePosTo is { } full) _surfaceMilk?.LocalPosition = Vector3.Lerp(empty.LocalPosition, full.LocalPosition, factor);
    }
}
