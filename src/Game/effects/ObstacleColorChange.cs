using Engine;

namespace Game;

/// <summary>Blinks from colour to colour.</summary>
public sealed class ObstacleColorChange : Component
{
    public readonly record struct ColorFrameKey(Colour from, Colour to, float duration = 1, Curve? pattern = null);

    public Image[] _targetImages = [];
    public bool _startAtAwake = true, _isPingPongLoop = true;
    public float _delayTime;
    public ColorFrameKey[] _frame = [];

    public bool IsStarted => false;

    public void StartColorChange() { }
    public void StopColorChange() { }
    public void ResetColor() { }
}
