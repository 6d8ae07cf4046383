using System.Numerics;
using Engine;

namespace Game;

/// <summary>A streak of light that runs over a button now and then.</summary>
public sealed class QVPfUIButtonShiningEffect : BehaviourProperty
{
    public Image? _imgShiningLight;
    /// <summary>Seconds from one streak to the next, and how long one takes.</summary>
    public float _shiningEffectPeriod = 1, _shiningLightMoveDuration = 1;
    /// <summary>The least and the most seconds before the first one.</summary>
    public Vector2 _initialDelayRange;

    double _begun;
    bool _started;

    protected override void OnEnable() => StartEffect();
    protected override void OnDisable() => StopEffect();

    public void StartEffect()
    {
        (_started, _begun) = (true, Time.Seconds);
        if (_initialDelayRange != default) _begun += RandomGenerator.Instance.GetRange(_initialDelayRange.X, _initialDelayRange.Y);
    }

    public void StopEffect()
    {
        _started = false;
        _imgShiningLight!.Enabled = false;
    }

    /// <summary>The next streak begins at once.</summary>
    public void Reset() => _begun = Time.Seconds;

    public void SetSourceImageSprite(Sprite? sprite) => Object.Get<Image>()?.Sprite = sprite;

    protected override void OnFrame()
    {
        if (!_started || Time.Seconds < _begun) return;
        float part = (float)((Time.Seconds - _begun) % (_shiningEffectPeriod + _shiningLightMoveDuration)) / _shiningLightMoveDuration;
        _imgShiningLight!.Enabled = part < 1;
        if (part >= 1) return;
        var light = _imgShiningLight.Object.Rectangle!;
        // Softly from beyond one side to beyond the other.
        float way = Object.Rectangle!.Size.X + light.Size.Y, along = part * part * (3 - 2 * part);
        light.Offset = new((along - 0.5f) * way, 0);
    }
}
