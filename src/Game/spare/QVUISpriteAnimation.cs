/*
 * Shows sprites in turn on an image. StartAnimation shows the first at once, and OnFrame shows the
 * next whenever a time period has passed. After the last sprite of a round the pause has to run
 * out before the first returns.
 */
using Engine;

namespace Game;

/// <summary>Leafs through pictures, with a pause after each round.</summary>
public sealed class QVUISpriteAnimation : Component
{
    public Image? _imageSprite;
    public Sprite[] _sprites = [];
    /// <summary>How many rounds; 0 goes on for ever.</summary>
    public int _iteration;
    public float _duration = 0.2f, _pauseTimeIteration = 0.3f;
    public bool _autoStart, _useUnscaleTime;

    bool _started;
    int _remainedCount, _nextSpriteIndex;
    float _timePeriod, _elapsedForPause, _elapsed;

    /// <summary>
    /// _started stays set when the rounds are used up, so a replay needs StopAnimation before
    /// StartAnimation.
    /// </summary>
    public bool IsPlaying() => _started && (_iteration <= 0 || _remainedCount > 0);

    protected override void OnFirstFrame()
    {
        if (_autoStart) StartAnimation();
    }

    public void StartAnimation()
    {
        if (_started || _sprites.Length == 0) return;
        (_started, _remainedCount, _elapsed, _elapsedForPause) = (true, _iteration, 0, _pauseTimeIteration);
        // The duration is that of a whole round: four sprites in 0.2 seconds get 0.05 each.
        _timePeriod = _duration / _sprites.Length;
        _nextSpriteIndex = 0;
        _ShowNext();
        // Matters for a single sprite, where the index is already 1 and has to return to 0.
        _nextSpriteIndex %= _sprites.Length;
    }

    public void StopAnimation() => _started = false;

    protected override void OnFrame()
    {
        if (!IsPlaying()) return;
        float seconds = _useUnscaleTime ? Time.UnscaledDelta : Time.Delta;
        _elapsedForPause += seconds;
        // StartAnimation sets this to the full pause, so the first round does not wait.
        if (_elapsedForPause < _pauseTimeIteration) return;
        _elapsed += seconds;
        if (_elapsed < _timePeriod) return;
        // Keeping the remainder holds the pace when frames do not fit the period.
        _elapsed -= _timePeriod;
        _ShowNext();
        if (_nextSpriteIndex < _sprites.Length) return;
        (_nextSpriteIndex, _elapsedForPause) = (0, 0);
        _remainedCount--;
    }

    void _ShowNext() => _imageSprite?.Sprite = _sprites[_nextSpriteIndex++];
}
