using System.Numerics;
using Engine;

namespace Game;

/// <summary>Glides to one place when work begins and to another when it ends.</summary>
public sealed class QVUnitWorkingVisualUpAndDown : QVUnitWorkingVisualBase
{
    /// <summary>Metres from where it rests.</summary>
    public Vector3 _offsetWorking, _offsetNotWorking;
    /// <summary>Seconds.</summary>
    public float _durationWorking = 1, _durationNotWorking = 1;

    Vector3? _originalLocalPosition;

    public override void StartVisual() => _GoTo(_offsetWorking, _durationWorking);
    public override void StopVisual() => _GoTo(_offsetNotWorking, _durationNotWorking);

    void _GoTo(Vector3 offset, float duration)
    {
        _originalLocalPosition ??= Object.LocalPosition;
        Tweens.StopOf(Object);
        Object.MoveLocallyTo(_originalLocalPosition.Value + offset, duration).With(Ease.Linear);
    }
}
