using Engine;

namespace Game;

/// <summary>Blinks from colour to colour.</summary>
public sealed class ObstacleColorChange : Component
{
    public readonly record struct ColorFrameKey(Colour from, Colour to, float duration = 1, Curve? pattern = null) : IKeyframe;

    public Image[] _targetImages = [];
    public bool _startAtAwake = true, _isPingPongLoop = true;
    public float _delayTime;
    public ColorFrameKey[] _frame = [];

    readonly KeyframeWalk _walk = new();

    public bool IsStarted { get; private set; }

    protected override void OnCreate() => IsStarted |= _startAtAwake;

    protected override void OnFrame()
    {
        if (IsStarted) _Show(Time.Delta, _delayTime);
    }

    void _Show(float seconds, float delay)
    {
        if (!_walk.GoOn(seconds, delay, _frame, _isPingPongLoop)) return;
        var colour = Colour.Blend(_frame[_walk.Index].from, _frame[_walk.Index].to, _walk.Part);
        foreach (var image in _targetImages) image.Colour = colour;
    }

    public void StartColorChange() => IsStarted = true;
    public void StopColorChange() => IsStarted = false;

    /// <summary>Shows the first colour, and waits again before it goes on.</summary>
    public void ResetColor()
    {
        _walk.Restart();
        _Show(0, 0);
        _walk.RestartDelay();
    }
}
