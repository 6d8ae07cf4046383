/*
 * Moves _movePivot along a curve, measured from the local position it had on creation. StartAction
 * sets _remainedCount, which lets OnFrame work; at the end of each cycle _repeat decides whether
 * another one follows.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Bobs up and down in cycles, two dips and a rest each.</summary>
public sealed class QVFunActionShakeUpDown : Component
{
    public SceneObject? _movePivot;
    public float _duration = 0.5f;
    public Curve _movePattern = new(new(0, 0), new(0.125f, -0.2f), new(0.25f, 0), new(0.375f, -0.2f), new(0.5f, 0), new(1, 0));
    public bool _autoStart, _repeat = true;

    Vector3 _originalLocalPos;
    int _remainedCount;
    float _elapsed;

    public bool IsAutoStart => _autoStart;

    protected override void OnCreate() => _originalLocalPos = _movePivot?.LocalPosition ?? default;

    protected override void OnFirstFrame()
    {
        if (_autoStart) StartAction();
    }

    protected override void OnFrame()
    {
        if (_remainedCount == 0 || _movePivot is null) return;
        _elapsed += Time.Delta;
        float part = Math.Clamp(_elapsed / _duration, 0, 1);
        _movePivot.LocalPosition = _originalLocalPos + new Vector3(0, _movePattern.At(part), 0);
        if (part < 1) return;
        _remainedCount = _repeat ? 1 : 0;
        // Carries over the time beyond the end, so that cycles keep their pace: 0.52 s of 0.5
        // leaves 0.02 for the next.
        _elapsed -= _duration;
    }

    /// <summary>
    /// Leaves _elapsed alone, so a call during a cycle does not begin it again.
    /// </summary>
    public void StartAction() => (_repeat, _remainedCount) = (true, 1);
    /// <summary>The running cycle goes on to its end.</summary>
    public void StopAction() => _repeat = false;
}
