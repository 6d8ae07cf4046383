using Engine;

namespace Game;

/// <summary>A streak of light that runs over a button now and then.</summary>
public sealed class QVPfUIButtonShiningEffect : BehaviourProperty
{
    public Image? _sourceImage, _imgShiningLight;
    public bool _beginAtAwake = true;
    /// <summary>In seconds, as is the time that the streak takes.</summary>
    public float _shiningEffectPeriod = 1, _shiningLightMoveDuration = 1;

    public void StartEffect() { }
    public void StopEffect() { }
    public void SetSourceImageSprite(Sprite? sprite) { }
}
