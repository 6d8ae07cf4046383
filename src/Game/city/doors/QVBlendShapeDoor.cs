namespace Game;

/// <summary>A lid that is a shape of its mesh.</summary>
public sealed class QVBlendShapeDoor : QVDoorBase
{
    public int _blendShapeIndex = -1;
    /// <summary>Weights from 0 to 100.</summary>
    public float _blendShapeValOpened = 100, _blendShapeValClosed;
    /// <summary>Seconds.</summary>
    public float DurationOpen { get; set; } = 0.5f;
    public float DurationClose { get; set; } = 0.5f;

    public override void Cleanup() { }
    public override bool IsOpened() => false;
    public override void OpenDoor(bool withAnimation, Action? onComplete = null) { }
    public override void CloseDoor(bool withAnimation, Action? onComplete = null) { }
}
