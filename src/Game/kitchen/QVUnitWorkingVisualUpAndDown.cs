using System.Numerics;

namespace Game;

/// <summary>Glides to one place when work begins and to another when it ends.</summary>
public sealed class QVUnitWorkingVisualUpAndDown : QVUnitWorkingVisualBase
{
    /// <summary>Metres from where it rests.</summary>
    public Vector3 _offsetWorking, _offsetNotWorking;
    /// <summary>Seconds.</summary>
    public float _durationWorking = 1, _durationNotWorking = 1;

    public override void StartVisual() { }
    public override void StopVisual() { }
}
